// Sparks, embers and charged lights.
#include "Sketch.h"

namespace Sparks { namespace {
// Letters as sketch() reads them: x is the rim, l and b the light and base tones, W plain white
// whatever the tones. The line break after the opening bracket belongs to the format, as sketch()
// drops one character before it counts.
constexpr std::string_view kHurtStar[] = {R"(
...xx...
...lb...
.xxlbxx.
xlWWWlbx
.xlWlbx.
.xlbbbx.
xlbxxlbx
.xx..xx.
)",
                                          R"(
........
.xx.xx..
.xlxlbx.
.xlWWbx.
xlWWlx..
.xxlbbx.
..xbxbx.
..x..x..
)"};

// The tip leans from left to right between the two frames, so the flame flickers.
constexpr std::string_view kSpark[] = {R"(
...x....
..xlx...
..xlx.x.
.xlWlxx.
xlWWWlx.
xlWWlbx.
.xlbbx..
..xxx...
)",
                                       R"(
....x...
.x..lx..
.xxlbx..
.xlWlbx.
.xlWWlx.
.xlWWlx.
..xlbx..
...xx...
)"};

// Only rim and white occur here, so of the colours handed over for it just the rim shows. The
// second frame is the first one upside down.
constexpr std::string_view kBolt[] = {R"(
...xWx
..xWx.
xWWWWx
.xWx..
xWx...
)",
                                      R"(
xWx...
.xWx..
xWWWWx
..xWx.
...xWx
)"};

constexpr std::string_view kEmber[] = {R"(
..x...
.xlx..
.xWlx.
xlWlx.
xbllx.
.xxx..
)",
                                       R"(
...x..
..xlx.
.xlWx.
.xlWbx
.xblbx
..xxx.
)",
                                       R"(
......
.x.x..
.xlx..
xlWlx.
xbWlx.
.xxx..
)"};
// On the same six by six grid as the big ember, with empty pixels around it instead of a smaller
// canvas.
constexpr std::string_view kSmallEmber[] = {R"(
......
..x...
.xlx..
.xWx..
..x...
......
)",
                                            R"(
......
......
..xx..
..Wlx.
..xx..
......
)",
                                            R"(
......
..x...
..lx..
.xWx..
..x...
......
)"};

// Rays, a compact star and a loose cross take turns, which makes it glitter.
constexpr std::string_view kCrystal[] = {R"(
..x...
x.l.x.
.lWl..
xWWWx.
.lWl..
x.l.x.
)",
                                         R"(
......
..x...
.xlx..
xlWlx.
.xlx..
..x...
)",
                                         R"(
x...x.
.l.l..
..W...
.l.l..
x...x.
......
)"};
// No tones here either: white points with a rim, and in the last frame a single white pixel.
constexpr std::string_view kSmallCrystal[] = {R"(
......
..x...
.xWx..
..x...
......
......
)",
                                              R"(
......
.x.x..
..W...
.x.x..
......
......
)",
                                              R"(
......
......
..W...
......
......
......
)"};

constexpr std::string_view kOrb[] = {R"(
..xxxx..
.xlllbx.
xlWWllbx
xlWWllbx
xllllbbx
xbllbbbx
.xbbbbx.
..xxxx..
)",
                                     R"(
x..xx..x
..xllx..
.xlWWlx.
xlWWWWlx
xlWWWWlx
.xlWWlx.
..xllx..
x..xx..x
)"};
// The star of the second frame is five pixels wide and cannot be centred in eight, so it sits half
// a pixel up and to the left.
constexpr std::string_view kSmallOrb[] = {R"(
........
........
...xx...
..xWlx..
..xllx..
...xx...
........
........
)",
                                          R"(
........
...x....
..xlx...
.xlWlx..
..xlx...
...x....
........
........
)"};

// Its grid is six pixels wide, smaller than the eight of kOrb.
constexpr std::string_view kBigOrb[] = {R"(
.xxxx.
xlWWlx
xWWWWx
xWWWWx
xlWWlx
.xxxx.
)",
                                        R"(
x.xx.x
.xllx.
xlWWlx
xlWWlx
.xllx.
x.xx.x
)"};
constexpr std::string_view kBigSmallOrb[] = {R"(
......
..xx..
.xWlx.
.xllx.
..xx..
......
)",
                                             R"(
......
..x...
.xWx..
..x...
......
......
)"};

const Album::Page pages([] {
  sketches("enemyHurtStarParticleSpriteAnim_", kHurtStar, kYellow, kOrange.dark);
  // Tones go from dark to light, so l becomes yellow and b orange.
  sketches("fireSparkleParticleSpriteAnim_", kSpark, {kOrange.dark, kOrange.base, kYellow.base}, kRed.dark);
  sketches("electroParticleAnim_", kBolt, kYellow, kOrange.base);
  sketches("EmberParticleBigSpriteAnim_", kEmber, {kOrange.dark, kOrange.base, kYellow.base}, kRed.dark);
  sketches("EmberParticleSmallSpriteAnim_", kSmallEmber, {kOrange.dark, kOrange.base, kYellow.base},
           kRed.dark);
  sketches("FreezeParticleBigSpriteAnim_", kCrystal, kSky, kBlue.base);
  sketches("FreezeParticleSmallSpriteAnim_", kSmallCrystal, kSky, kBlue.base);
  sketches("energyParticleBigSpriteAnim_", kOrb, kMint, kTeal.dark);
  sketches("energyParticleSmallSpriteAnim_", kSmallOrb, kMint, kTeal.dark);
  sketches("bigEnergyParticleBigSpriteAnim_", kBigOrb, kSky, kBlue.dark);
  sketches("bigEnergyParticleSmallSpriteAnim_", kBigSmallOrb, kSky, kBlue.dark);
});
}}  // namespace Sparks
