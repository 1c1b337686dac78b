// What rises in water, and what rises from it.
#include "Sketch.h"
#include "collisions/Molten.h"

namespace Bubbles { namespace {
// Holds two-frame pixel maps of bubbles and hands them to sketches with their tones and edge
// colour, the thin ones for water and streams and the thick ones for lava.
constexpr std::string_view kBubble[] = {R"(
........
........
..xxx...
.xW..x..
.x...x..
.x..lx..
..xxx...
........
)",
                                        R"(
..xxxx..
.xWW..x.
xWW....x
xW.....x
x......x
x.....lx
.x..llx.
..xxxx..
)"};

// The second frame is one pixel smaller each way. Its left and bottom edges stay put, so the
// bubble wobbles at its upper right.
constexpr std::string_view kBigBubble[] = {R"(
....xxxx....
..xxb..bxx..
.xbWWW...bx.
.xWWW.....x.
xbWW......bx
x.W........x
x..........x
xb.......lbx
.x......llx.
.xb...lllbx.
..xxb.lbxx..
....xxxx....
)",
                                           R"(
............
....xxx.....
..xxb.bxx...
.xbWWW..bx..
.xWWW....x..
xbWW.....bx.
x.........x.
xb......lbx.
.x.....llx..
.xb..lllbx..
..xxb.bxx...
....xxx.....
)"};

// Thick bubbles, of hot mud and lava.
constexpr std::string_view kBlister[] = {R"(
........
........
..xxx...
.xWlbx..
.xlbbx..
.xbbdx..
..xxx...
........
)",
                                         R"(
..xxxx..
.xWWlbx.
xWWlbbbx
xWlbbbbx
xlbbbbdx
xbbbbddx
.xbbddx.
..xxxx..
)"};

// No sheet is named here, so sketches uses its default. Lava takes a dark edge, the water bubbles
// a middle tone.
const Album::Page pages([] {
  sketches("waterBubbleParticleSpriteAnim_", kBubble, kSky, kSky.base);
  sketches("streamBubbleParticleSpriteAnim_", kBubble, kSky, kSky.base);
  sketches("waterBigBubbleParticleSpriteAnim_", kBigBubble, kSky, kSky.base);
  sketches("lavaBubbleParticleSpriteAnim_", kBlister, kMolten, kMolten.dark);
});
}}  // namespace Bubbles
