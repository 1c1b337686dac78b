// What drifts before and behind the landscapes, and through the intro.
#include <cmath>
#include <numbers>

#include "Sketch.h"

namespace Backdrop { namespace {
// Makes the small pictures that drift in the air: glows, seeds, motes, rocks, dust, snow, sand and
// leaves. Some are pixel maps, one string for each frame, which sketches colours with a set of
// tones. The rest are functions that draw a frame from its number alone, and clip is told how many
// frames to ask for. Since nothing is random, a frame comes out the same each time. The page at
// the end sends them all to the background sheet.
constexpr std::string_view kGlow[] = {R"(
........
........
...xx...
..xlbx..
..xbbx..
...xx...
........
........
)",
                                      R"(
........
...xx...
..xllx..
.xlWWlx.
.xlWWlx.
..xllx..
...xx...
........
)",
                                      R"(
........
...xx...
..xlbx..
.xlWlbx.
..xlbx..
...xx...
........
........
)"};

constexpr std::string_view kSeed[] = {R"(
........
.x.x.x..
..xWx...
.xWWWx..
..xWx...
...b....
...b....
....b...
)",
                                      R"(
........
..x.x...
.xWxWx..
..xWWx..
..xWx...
....b...
....b...
...b....
)"};

constexpr std::string_view kMote[] = {R"(
........
........
...xx...
..xWlx..
..xlbx..
...xx...
........
........
)",
                                      R"(
........
........
...x....
..xWx...
...xx...
........
........
........
)"};

constexpr std::string_view kBoulder[] = {R"(
........
........
..xxx...
.xlbbx..
.xbbdx..
..xxx...
........
........
)",
                                         R"(
...xxx..
..xllbx.
.xlllbbx
xlbbbbdx
xbbbdbdx
.xbbdddx
..xxddx.
....xx..
)"};

constexpr std::string_view kDust[] = {R"(
Wl
..
)",
                                      R"(
lW
.l
)"};

// These maps have no x, the letter that edges the other pictures except the dust, and their
// entries pass kClear as the edge colour.
constexpr std::string_view kFlake[] = {R"(
.l..
lWl.
.l..
....
)",
                                       R"(
....
.W..
....
....
)",
                                       R"(
.WW.
.Wl.
....
....
)",
                                       R"(
....
.Wl.
....
....
)"};

// Flakes that a storm drives along together: near ones, and far ones in between.
Canvas flurry(int frame) {
  const bool near = frame % 2 == 0;
  Canvas c(64, 64);
  for (int i = 0; i < (near ? 5 : 9); ++i) {
    // The multipliers scatter the flakes without chance: flake 2 of frame 1 lands at (33, 11). The
    // remainder keeps centres between 4 and 59, so even the largest flake, of radius 2.1, stays
    // inside the 64 pixels.
    const double x = 4 + (i * 37 + frame * 11) % 56, y = 4 + (i * 23 + frame * 17) % 56,
                 size = near ? 1.1 + i % 3 * 0.5 : 0.8;
    c.ellipse(x, y, size, size, kSnow.light);
  }
  return c;
}

// Grains that whirl in the wind.
Canvas whirl(int frame) {
  Canvas c(20, 20);
  for (int i = 0; i < 5; ++i) {
    // The grains stand a fifth of a turn apart and move a twentieth per frame, so four frames
    // bring each to where its neighbour's angle began.
    const double angle = kTurn * (i / 5.0 + frame / 20.0), far = 5 + i % 3 * 2;
    // The path is flattened to 0.6 of its width. The widest grain, at 9 from the centre, reaches
    // from 0 to 19 with its streak and just fits the 20 pixels.
    const Point at{9 + far * std::cos(angle), 10 + 0.6 * far * std::sin(angle)};
    c.line(at, {at.x + 1 + i % 2, at.y}, i % 2 ? kSand.light : kSand.dark);
  }
  return c;
}

// A leaf that tumbles through the air.
Canvas leaf(int frame, Tones tones, Color rim) {
  // One height for each of the six frames. Below zero the leaf is turned over, which begins at
  // frame 3, the same point where the colours switch to the lighter side. More frames would need
  // more entries here.
  constexpr double kTip[] = {1, 0.7, 0.3, -0.4, -1, -0.5};
  Canvas c(8, 8);
  c.placed({.at = {4, 4},
            .angle = 0.35 + 0.25 * std::sin(std::numbers::pi * frame / 3),
            .scale = {1, kTip[frame]}},
           [&] {
             c.polygon({{-3.4, 0.4}, {-1.5, -1.9}, {1, -2}, {3.4, 0}, {1, 1.8}, {-1.5, 1.7}},
                       frame > 2 ? tones.light : tones.base);
             c.line({-3, 0}, {3, 0}, frame > 2 ? tones.base : tones.dark);
           });
  // The rim is added after the squeezing, so it does not get thinner along with the leaf.
  c.outline(rim);
  return c;
}

const Album::Page pages([] {
  sketches("fireAmberBackgroundSpriteAnim_", kGlow, kOrange, kRed.dark, Sheet::background);
  sketches("pollenBackgroundSpriteAnim_", kSeed, kWhite, kGrey.light, Sheet::background);
  sketches("pollenIntroBackgroundSpriteAnim_", kMote, kYellow, kOrange.light, Sheet::background);
  sketches("rockBackgroundSpriteAnim_", kBoulder, {0x322937, 0x5E5276, 0x83769C}, kInk.dark,
           Sheet::background);
  sketches("windDustIntroParticleSpriteAnim_", kDust, kWhite, kWhite.dark, Sheet::background);
  sketches("cityNightSnowBackgroundParticleSpriteAnim_", kFlake, kSnow, kClear, Sheet::background);
  sketches("frozenSnowBackgroundParticleSpriteAnim_", kFlake, kWhite, kClear, Sheet::background);
  clip(Sheet::background, "snowBackgroundParticleSpriteAnim_", 4, flurry);
  clip(Sheet::background, "sandBackgroundSpriteAnim_", 4, whirl);
  clip(Sheet::background, "greenLeafBackgroundSpriteLightAnim_", 6,
       [](int frame) { return leaf(frame, kLeaf, kGreen.dark); });
  clip(Sheet::background, "greenLeafBackgroundSpriteDarkAnim_", 6,
       [](int frame) { return leaf(frame, kGreen, kGreen.dark); });
});
}}  // namespace Backdrop
