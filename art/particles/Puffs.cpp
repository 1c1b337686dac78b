// Smoke, steam and dust.
#include <cmath>

#include "particles/Puff.h"
#include "particles/Sketch.h"

namespace {
// A puff that curls and thins out.
constexpr std::string_view kWisp[] = {R"(
..xxxx..
.xWWWbx.
xWWWbbbx
xWWbbbdx
xWbbbddx
xbbbdddx
.xbdddx.
..xxxx..
)",
                                      R"(
..xxxx..
.xWWWbx.
xWWbbxbx
xWbx.xbx
xWbx..x.
xbbbxxx.
.xbdddbx
..xxxxx.
)",
                                      R"(
...xxx..
.xxWWbx.
xWbxx.x.
xWx.....
xbx...x.
.xbx.xbx
..x..xdx
......x.
)",
                                      R"(
...x....
..xWx...
...x..x.
.x...xbx
xbx...x.
.x......
....x...
...xbx..
)"};

constexpr std::string_view kSmoke[] = {R"(
...xxxx...
.xxWWlbx..
xWWWllbbx.
xWWlllbbbx
xWllddllbx
xllbbbblbx
xlbbbbbddx
.xbbddddx.
..xxxxxx..
..........
)",
                                       R"(
...xxxx...
.xxWllbxx.
xWllbxxbbx
xWlbx..xbx
xlbbx.xbdx
xlbbbxbdx.
.xbbbdxxx.
..xxdddbdx
....xxxxx.
..........
)"};

// Two thin threads before, two behind.
constexpr std::string_view kThread[] = {R"(
...xx...
..xWlx..
..xlx...
.xWbx...
.xWlbx..
..xWlbx.
...xlbx.
....xx..
)",
                                        R"(
........
....xx..
...xlWx.
....xlx.
...xlbx.
..xlbx..
..xbx...
...x....
)"};

constexpr std::string_view kCurl[] = {R"(
.xxx..
xlWlx.
xlxbbx
xbxxbx
.xbbx.
..xx..
)",
                                      R"(
......
.xxx..
xlbbx.
.xxbx.
.xbx..
..x...
)"};

// Dust that a jump presses out of a wall at its left.
Canvas wallPuff(int frame) {
  Canvas c(18, 24);
  for (const int i : {0, 4, 1, 3, 2}) {
    const double angle = (i - 2) * 0.62, way = 3 + 2.6 * frame, radius = 3.6 - 0.55 * frame + (i % 2) * 0.4;
    Canvas ball(18, 24);
    const double x = 0.5 + way * std::cos(angle) * 0.9, y = 12 + way * std::sin(angle) * 1.05;
    ball.ellipse(x, y, radius, radius, kWhite);
    if (frame > 1) ball.ellipse(x - 1.2, y, radius * 0.4 * (frame - 1), radius * 0.4 * (frame - 1), kClear);
    c.stamp(ball, 0, 0);
  }
  c.outline(kLavender.light);
  return c;
}

constexpr Tones kHaze{0xC4DCEA, 0xE4F2F8, 0xFFFFFF}, kHazeBehind{0x98A4C0, 0xB0BED4, 0xCAD8E6},
    kSmog{0x98A2BA, 0xB0BCD0, 0xCED8E4}, kSoot{0x322937, 0x574960, 0x83769C},
    kGhost{0x29ADFF, 0x8FD9F5, 0xE4FFFF};
}  // namespace

const Album::Page puffs([] {
  const auto puffs = [](const char* prefix, int frames, Tones tones, Color rim, auto look) {
    clip(Sheet::sprites, prefix, frames, [=](int frame) { return puff(tones, rim, look(frame)); });
  };
  sketches("smokeParticleSpriteAnim_", kWisp, kWhite, kLavender.light);
  sketches("chimneySmokeParticleSpriteAnim_", kSmoke, kSilver, kLavender.dark);
  sketches("darkGreySmokeParticleSpriteAnim_", kSmoke, kSoot, kInk.dark);
  sketches("candleSmokeParticleSpriteAnim_", kCurl, kSilver, kLavender.base);
  sketches("streamIceParticleSpriteAnim_", kCurl, kHaze, kGrey.light);
  sketches("dirtyDustParticleSpriteAnim_", kCurl, kStone, kInk.light);
  clip(Sheet::sprites, "genieParticleSpriteAnim_", 3,
       [](int frame) { return sketch(kWisp[frame], kPink, kPlum.light); });
  clip(Sheet::sprites, "smallSteamParticleSpriteAnim_", 4, [](int frame) {
    return sketch(kThread[frame % 2], frame < 2 ? kHaze : kHazeBehind, frame < 2 ? kGrey.light : kGrey.dark);
  });
  clip(Sheet::sprites, "steamParticleSpriteAnim_", 4, [](int frame) {
    const Puff look{.size = 32, .age = frame % 2 ? 0.2 : 0.35, .turn = 1.9 * frame};
    return frame < 2 ? puff(kHaze, kGrey.light, look) : puff(kHazeBehind, kLavender.base, look);
  });
  puffs("vaporParticleSpriteAnim_", 2, kHaze, kGrey.light,
        [](int frame) { return Puff{.size = 12, .age = 0.3 + 0.3 * frame, .turn = 2.0 * frame}; });
  puffs("greySmokeParticleSpriteAnim_", 2, kGrey, kGrey.dark,
        [](int frame) { return Puff{.size = 16, .age = 0.35 - 0.15 * frame, .turn = 2.0 * frame}; });
  puffs("slowGreySmokeParticleSpriteAnim_", 2, kSmog, kLavender.base,
        [](int frame) { return Puff{.size = 32, .age = 0.35 - 0.15 * frame, .turn = 2.0 * frame}; });
  puffs("dustParticleSpriteAnim_", 3, kWhite, kLavender.light,
        [](int frame) { return Puff{.size = 16, .age = 0.1 + 0.35 * frame, .turn = 0.4 * frame}; });
  puffs("spiritParticlefrontSpriteAnim_", 3, kGhost, kBlue.dark,
        [](int frame) { return Puff{.size = 12, .age = 0.1 + 0.35 * frame, .turn = 0.6 * frame}; });
  puffs("spiritParticlebackSpriteAnim_", 3, kBlue, kNavy.base,
        [](int frame) { return Puff{.size = 12, .age = 0.1 + 0.3 * frame, .turn = 2 - 0.6 * frame}; });
  clip(Sheet::sprites, "wallJumpParticleSpriteAnim_", 4, wallPuff);
});
