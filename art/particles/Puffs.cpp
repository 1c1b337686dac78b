// Smoke, steam and dust.
#include <cmath>

#include "particles/Puff.h"
#include "particles/Sketch.h"

namespace {
// A puff that curls and thins out.
constexpr std::string_view kWisp[] = {R"(
...xxx..
.xxWWWx.
xWWWWbbx
xWWbWWbx
xWbbWbdx
.xbbbdx.
.xddddx.
..xxxx..
)",
                                      R"(
...xxx..
.xxWWWx.
xWWWbxbx
xWbbxxWx
xWbx.xbx
xbdx..x.
.xbdxxbx
..xxxddx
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

// It swells and stays.
constexpr std::string_view kSmoke[] = {R"(
..........
...xx.....
..xllxx...
.xlllllx..
.xllbbbbx.
.xbbbbbdx.
..xbddddx.
...xxxxx..
..........
..........
)",
                                       R"(
...xxx....
..xlllxx..
.xllllllx.
xllblllbbx
xlbbblbbbx
xbblbbbbdx
.xbbbbdddx
..xddddxx.
...xxxx...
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

// A little soul that fades away.
constexpr std::string_view kSpirit[] = {R"(
............
.......x....
......xlx...
.....xWlx...
....xWllbx..
...xWllllbx.
...xlxllxbx.
...xlxllxbx.
...xllllbbx.
....xbbbbx..
.....xxxx...
............
)",
                                        R"(
....x.......
...xlx......
....xlx.....
...xWlbx....
..xWlllbx...
..xWllllbx..
..xlxllxbx..
..xlxllxbx..
..xllllbbx..
...xbxxbx...
....x..x....
............
)",
                                        R"(
.....x......
....xlx.....
.....x......
....xlx.....
...xWlbx....
...xlxlxx...
...xllbbx...
....xbxx....
.....x......
............
....x.......
............
)"};

// Dust that a jump presses out of a wall at its left.
Canvas wallPuff(int frame) {
  constexpr double kWay[] = {2, 5.5, 9.5, 12.5}, kRadius[] = {4.2, 3.8, 2.6, 1.4};
  Canvas c(18, 24);
  for (int i = -2; i <= 2; ++i)
    c.ellipse(kWay[frame] * std::cos(0.62 * i), 12 + kWay[frame] * std::sin(0.62 * i) * 0.85, kRadius[frame],
              kRadius[frame], kWhite.base);
  c.shade(kWhite);
  c.outline(kLavender.light);
  return c;
}

constexpr Tones kHaze{0xC4DCEA, 0xE4F2F8, 0xFFFFFF}, kHazeBehind{0x98A4C0, 0xB0BED4, 0xCAD8E6},
    kSmog{0x98A2BA, 0xB0BCD0, 0xCED8E4}, kSoot{0x322937, 0x574960, 0x83769C},
    kGhost{0x29ADFF, 0x8FD9F5, 0xE4FFFF};

// Clips of puffs: how old the first one is, how much older each next one, and how far it has turned.
struct PuffClip {
  const char* prefix;
  int frames, size;
  double age, aging, turning;
  Tones tones;
  Color rim;
};
constexpr PuffClip kPuffs[] = {
    {"dustParticleSpriteAnim_", 3, 16, 0.1, 0.35, 0.4, kWhite, kLavender.light},
    {"vaporParticleSpriteAnim_", 2, 12, 0.3, 0.3, 2, kHaze, kGrey.light},
    {"greySmokeParticleSpriteAnim_", 2, 16, 0.35, -0.15, 2, kGrey, kGrey.dark},
    {"slowGreySmokeParticleSpriteAnim_", 2, 32, 0.35, -0.15, 2, kSmog, kLavender.base},
};

const Album::Page pages([] {
  for (const PuffClip& look : kPuffs)
    clip(Sheet::sprites, look.prefix, look.frames, [=](int frame) {
      return puff(look.tones, look.rim, {look.size, look.age + look.aging * frame, look.turning * frame});
    });
  clip(Sheet::sprites, "steamParticleSpriteAnim_", 4, [](int frame) {
    const Puff look{.size = 32, .age = frame % 2 ? 0.2 : 0.35, .turn = 1.9 * frame};
    return frame < 2 ? puff(kHaze, kGrey.light, look) : puff(kHazeBehind, kLavender.base, look);
  });
  clip(Sheet::sprites, "smallSteamParticleSpriteAnim_", 4, [](int frame) {
    return sketch(kThread[frame % 2], frame < 2 ? kHaze : kHazeBehind, frame < 2 ? kGrey.light : kGrey.dark);
  });
  clip(Sheet::sprites, "wallJumpParticleSpriteAnim_", 4, wallPuff);
  clip(Sheet::sprites, "genieParticleSpriteAnim_", 3,
       [](int frame) { return sketch(kWisp[frame], kPink, kPlum.light); });
  sketches("spiritParticlefrontSpriteAnim_", kSpirit, kGhost, kBlue.dark);
  sketches("spiritParticlebackSpriteAnim_", kSpirit, kBlue, kNavy.base);
  sketches("smokeParticleSpriteAnim_", kWisp, kWhite, kLavender.light);
  sketches("chimneySmokeParticleSpriteAnim_", kSmoke, kSilver, kLavender.base);
  sketches("darkGreySmokeParticleSpriteAnim_", kSmoke, kSoot, kInk.dark);
  sketches("candleSmokeParticleSpriteAnim_", kCurl, kSilver, kLavender.base);
  sketches("streamIceParticleSpriteAnim_", kCurl, kHaze, kGrey.light);
  sketches("dirtyDustParticleSpriteAnim_", kCurl, kStone, kInk.light);
});
}  // namespace
