// Smoke, steam and dust.
#include <cmath>

#include "Sketch.h"
#include "particles/Puff.h"

namespace Puffs { namespace {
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

// Smoke or steam that keeps its shape on a long way up: lobes, each lit by itself.
Canvas billow(int size, Tones tones, Color rim, int variant) {
  constexpr Knot kLobes[2][5] = {
      {{0.4, 0.3, 0.21}, {0.72, 0.42, 0.2}, {0.22, 0.56, 0.16}, {0.66, 0.68, 0.17}, {0.43, 0.62, 0.21}},
      {{0.6, 0.27, 0.19}, {0.28, 0.42, 0.21}, {0.78, 0.55, 0.15}, {0.3, 0.74, 0.13}, {0.54, 0.6, 0.21}}};
  Canvas c(size, size);
  for (const auto [x, y, radius] : kLobes[variant]) {
    c.ellipse(size * x, size * y, size * radius, size * radius, tones.dark);
    c.ellipse(size * x - 0.6, size * y - 0.8, size * radius - 0.6, size * radius - 0.8, tones.base);
    c.ellipse(size * (x - radius / 3), size * (y - radius / 2.5), size * radius / 2, size * radius / 2.6,
              tones.light);
  }
  c.outline(rim);
  return c;
}

constexpr Tones kHaze{0xC4DCEA, 0xE4F2F8, 0xFFFFFF}, kHazeBehind{0x98A4C0, 0xB0BED4, 0xCAD8E6},
    kSmog{0x98A2BA, 0xB0BCD0, 0xCED8E4}, kGhost{0x29ADFF, 0x8FD9F5, 0xE4FFFF};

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
    {"slowGreySmokeParticleSpriteAnim_", 2, 32, 0.35, -0.15, 2, kSmog, kLavender.base},
};

// Two streaks of wind that rise side by side, with a dark side for white clouds. The longer one of every
// other pair curls at its tip.
Canvas updraft(int frame) {
  Canvas c(14, 58);
  const auto streak = [&](double x, int top, int length, double phase) {
    for (int y = 0; y < length; ++y) {
      const int at = std::lround(x + 1.5 * std::sin(y * 0.1 + phase));
      const bool isThick = y > length / 6 && y < length * 3 / 5;
      c.rect(at, top + y, 1 + isThick, 1, kWhite.light);
      c.dot(at - 1, top + y, 0x4C80B8), c.dot(at + 1 + isThick, top + y, 0x4C80B8);
    }
  };
  streak(frame ? 4 : 9, 3, 52, frame * 2), streak(frame ? 11 : 2, frame ? 24 : 10, 22, 1);
  if (frame)
    c.pixels(3, 0,
             {"..www..",  //
              ".w...w.",  //
              "ww.w.w.",  //
              "w...w.."},
             {{'w', kWhite.light}});
  return c;
}

const Album::Page pages([] {
  for (const PuffClip& look : kPuffs)
    clip(Sheet::sprites, look.prefix, look.frames, [=](int frame) {
      return puff(look.tones, look.rim, {look.size, look.age + look.aging * frame, look.turning * frame});
    });
  clip(Sheet::sprites, "greySmokeParticleSpriteAnim_", 2,
       [](int frame) { return billow(16, kSmog, kGrey.base, frame); });
  clip(Sheet::sprites, "steamParticleSpriteAnim_", 4, [](int frame) {
    // Only the one behind has a rim, so that neighbours merge.
    return frame < 2 ? billow(32, kHaze, kClear, frame) : billow(32, kHazeBehind, kGrey.base, frame - 2);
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
  clip(Sheet::sprites, "streamIceParticleSpriteAnim_", 2, updraft);
  sketches("dirtyDustParticleSpriteAnim_", kCurl, kStone, kInk.light);
});
}}  // namespace Puffs
