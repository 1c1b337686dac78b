// The houses of the miners, each in one picture that stands behind the cats, once bare and once under snow.
// Boards to run on lie 3 cells above the street, on tall ones also 5; the ridges lie 2 cells higher.
#include <cmath>

#include "Album.h"
#include "backgrounds/Motifs.h"
#include "tiles/Details.h"
#include "tiles/Family.h"
#include "tiles/MinersParts.h"

namespace MinersHouses { namespace {
using namespace MinersParts;
// Heights count downwards, and a cell is 16 pixels. The ledge at 144 - 48 = 96 is thus 3 cells
// above the street, and with an upper floor the eaves come to 96 - 32 = 64, which is 5 cells.
constexpr int kStreet = 144, kLedge = kStreet - 48, kUpper = 32;  // an upper floor

constexpr Tones kRust{0x8C4438, 0xC07050, 0xE8A074}, kMossy{0x4C6C58, 0x789878, 0xA8C098};
constexpr Tones kHeather{0x74506C, 0xA87C90, 0xD0A8AC}, kSmoke{0x58647C, 0x8894A0, 0xB4C0C0};
constexpr Tones kTawny{0x9C6848, 0xD09C70, 0xF0C89C};
constexpr Tones kShingle{0x3C2838, 0x644454, 0x94707C}, kFir{0x1C4048, 0x346068, 0x64948C},
    kBrick{0x5C2C34, 0x8C4840, 0xC07858};

// One row of kHouses. front goes through the same steps for each, and work and crown paint what
// only that house has.
struct House {
  int cells;
  Tones plaster, tiles, paint;
  void (*work)(Canvas&, int width, bool isSnowy);  // what they do for a living, left of the door
  void (*crown)(Canvas&, int width, int eaves);    // on the roof, behind who runs there
  int seed;                                        // of its beams
  // lean is by how many pixels the roof is pushed sideways, an upper floor by half of that. A
  // gabled house gets no dormers, whatever number stands here.
  int lean, dormers;
  bool isTall;
  bool isGabled = false;
};

void chimney(Canvas& c, int x, int top, int eaves) {
  c.over(kThingOutline, [&] {
    c.rect(x, top, 13, eaves - top, kSlate.base), c.rect(x, top, 2, eaves - top, kSlate.light),
        c.rect(x + 10, top, 3, eaves - top, kSlate.dark);
    for (int y = top + 5; y < eaves; y += 5)
      c.rect(x, y, 13, 1, kSlate.dark), c.rect(x + 3 + y % 2 * 5, y - 4, 1, 4, kSlate.dark);
    block(c, x - 2, top, 17, 4, kSlate), c.rect(x + 3, top - 5, 7, 5, kRust.base),
        c.rect(x + 3, top - 5, 2, 5, kRust.light);
  });
}

Canvas front(const House& house, bool isSnowy) {
  const int width = house.cells * 16, eaves = kLedge - (house.isTall ? kUpper : 0);
  const Tones &plaster = house.plaster, glass = isSnowy ? kHearth : kDusk;
  // The order is that of depth: lower wall, trade, door, upper floor, roof, then the crown slipped
  // in beneath, and the snow at the end.
  const Canvas whole = standing(width, kStreet, [&](Canvas& c) {
    const auto wall = [&](int x, int y, int high, int shade) {
      c.rect(x, y, width - 2 * x, high, plaster.base);
      c.specks(plaster.base, mix(plaster.base, plaster.light, 0.5), 0.04, width, 4);
      c.specks(plaster.base, mix(plaster.base, plaster.dark, 0.3), 0.04, width + 1, 5);
      c.rect(x, y, width - 2 * x, shade, plaster.dark);
    };
    const auto board = [&](int y) {  // to run on
      c.over(kThingOutline, [&] {
        c.rect(3, y, width - 6, 5, kOak.base), c.rect(3, y, width - 6, 2, kOak.light);
        for (int x = 12; x < width - 4; x += 21) c.rect(x, y + 2, 1, 3, kOak.dark);
      });
      if (isSnowy) drift(c, 3, y, width - 6);
    };
    wall(8, kLedge, 48, 9), beam(c, 8, kLedge, 3, 48), beam(c, width - 11, kLedge, 3, 48);
    // As 11 is odd, x % 2 changes the colour from stone to stone, and x % 3 the height: from x = 8
    // on they are 13, 11, 9 and again 13.
    for (int x = 8; x < width - 16; x += 11) {  // stones, as they came out of the pit
      const int high = 9 + x % 3 * 2;
      block(c, x, kStreet - high, 11, high, x % 2 ? kSlate : Tones(0x283C4C, 0x4C6870, 0x84A4A0));
    }
    // Whatever of the trade reached too far to the right would vanish under the door, which starts
    // at width - 43.
    house.work(c, width, isSnowy);
    roundDoor(c, width - 43, kStreet, house.paint),
        minersLamp(c, width - 47, kLedge + 5, isSnowy ? kHearth : kCopper);
    // The step is about a quarter of the wall, which makes five brackets on each width in kHouses:
    // with 112 pixels they stand at 9, 31, 53, 75 and 97.
    for (int x = 9; x < width - 9; x += (width - 22) / 4)
      c.polygon({{x + 0.0, kLedge + 4.0}, {x + 5.0, kLedge + 4.0}, {x + 3.0, kLedge + 9.0}}, kBeam.dark);
    // Only a tall house needs a board of its own at the ledge; on a low one the ledge is the
    // eaves, and the roof brings the board. Seven cells give four fields, five give two.
    if (house.isTall)  // it stands out over the lower floor
      wall(4, eaves, kUpper, 5), frame(c, 4, eaves, width - 8, kUpper, house.cells - 3, house.seed, glass),
          board(kLedge);
    if (house.isGabled) {
      const double middle = width / 2.0;
      c.over(kThingOutline, [&] {
        c.polygon({{4, eaves + 1.0}, {middle, eaves - 40.0}, {width - 4.0, eaves + 1.0}}, plaster.base);
        beam(c, middle - 1, eaves - 38, 3, 38), beam(c, 8, eaves - 5, width - 16, 3);
        brace(c, {middle, eaves - 6.0}, {middle - 15, eaves - 20.0}),
            brace(c, {middle, eaves - 6.0}, {middle + 15, eaves - 20.0});
      });
      pane(c, middle - 4, eaves - 21, 9, 11, glass);
      for (const double side : {-1.0, 1.0})
        c.over(kThingOutline, [&] {
          // The outer edge ends 1 pixel from the side of the picture, which leaves no room to
          // lean: a shift of 2 would push it past the border, so the gabled house has a lean of 0.
          c.polygon({{middle, eaves - 46.0},
                     {middle + side * (middle - 1), eaves + 2.0},
                     {middle + side * (middle - 9), eaves + 5.0},
                     {middle, eaves - 36.0}},
                    isSnowy ? kDrift.light : house.tiles.base);
          if (!isSnowy)
            c.line({middle, eaves - 46.0}, {middle + side * (middle - 2), eaves + 1.0}, house.tiles.light);
        });
      board(eaves);
    } else {
      shakes(c, 4, eaves - 32, width - 8, 32, 10, house.tiles, isSnowy);
      // A single dormer stands just left of the middle; two are set at 30 and width - 30, so at 30
      // and 98 on 128 pixels. max keeps the divisor from being 0 when there is only one.
      for (int i = 0; i < house.dormers; ++i)
        dormer(c,
               (house.dormers == 1 ? width / 2 - 4 : 30) + i * (width - 60) / std::max(1, house.dormers - 1),
               eaves, plaster, house.tiles, glass, isSnowy);
    }
    // Put beneath what is there, so that the roof hides the lower ends; painted on top, the
    // chimney would run down to the eaves in front of the shingles. On a gabled house it moves to
    // the left, as the pole of scalesCrown needs the right.
    c.under([&] {
      house.crown(c, width, eaves), chimney(c, house.isGabled ? 10 : width - 34, eaves - 44, eaves);
    });
    // Has to be last, because it searches each column for its topmost pixel, and crown and chimney
    // must be there to be found.
    if (isSnowy) snowCap(c);
  });
  const int free = house.isTall ? 0 : kUpper;
  // The cuts lie one row above the boards, so that row moves along with its board. With a lean of
  // -2 a tall house has rows 0 to 62 shifted by -2, 63 to 94 by -1 and the rest by 0. On a low one
  // both cuts are the same line, and the middle strip is empty. Its 32 unused rows then come off
  // the top, so each picture keeps 64 rows above the eaves.
  return settled(whole, {{eaves - 1, house.lean}, {kLedge - 1, house.lean / 2}, {kStreet, 0}})
      .cropped(0, free, width, kStreet - free);
}

// What they live by.
void lamps(Canvas& c, int width, bool isSnowy) {
  // The window ends at 12 + room + 2 = width - 48, short of the door. On 112 pixels room is 50,
  // enough for five lamps in a row.
  const int room = width - 62;
  block(c, 12, kLedge + 9, room + 2, 33, kBeam), c.rect(14, kLedge + 11, room - 2, 29, kDusk.dark);
  const Tones glasses[] = {kCopper, kPink, kSky, kHearth};
  for (const int row : {0, 1}) {
    // The second row starts two colours further on, so no lamp hangs below its like. Snow adds
    // kHearth to the round.
    for (int i = 0; i * 10 < room - 8; ++i)
      minersLamp(c, 18 + i * 10, kLedge + 10 + row * 14, glasses[(i + row * 2) % (isSnowy ? 4 : 3)]);
    c.rect(13, kLedge + 23 + row * 15, room, 2, kOak.light);
  }
}
void lampCrown(Canvas& c, int width, int eaves) {  // the one that the whole street goes by
  const double x = width / 2.0 - 12;
  c.rect(x - 1, eaves - 46, 3, 20, kBeam.base);
  c.over(kThingOutline, [&] {
    c.rect(x - 9, eaves - 42, 19, 6, kBrass.base), c.rect(x - 9, eaves - 42, 19, 1, kBrass.light);
    c.rect(x - 7, eaves - 56, 15, 14, kCopper.base), c.rect(x - 7, eaves - 56, 4, 14, kCopper.light),
        c.rect(x - 1, eaves - 52, 3, 9, 0xE4FFF0);
    // The tip is at eaves - 62, on this low house 96 - 62 = 34. front cuts away 32 rows there, so
    // a taller lamp would lose its top.
    c.polygon({{x - 10, eaves - 56.0}, {x - 4, eaves - 62.0}, {x + 5, eaves - 62.0}, {x + 11, eaves - 56.0}},
              kBrass);
  });
}

void grindstone(Canvas& c, int width, bool) {
  for (int i = 0; i < 3; ++i) pick(c, {20.0 + i * 9, kLedge + 22.0}, 0.12 * (i - 1), 10);
  c.rect(13, kLedge + 16, 32, 2, kBeam.base);
  const double x = width / 2.0 - 4;
  c.over(kThingOutline, [&] {
    c.ellipse(x, kStreet - 14, 11, 11, kPewter), c.ellipse(x, kStreet - 14, 7, 7, kPewter.base),
        c.ellipse(x, kStreet - 14, 2, 2, kBeam.dark);
  });
  brace(c, {x, kStreet - 14.0}, {x - 11, kStreet - 1.0}),
      brace(c, {x, kStreet - 14.0}, {x + 11, kStreet - 1.0});
}
void pickCrown(Canvas& c, int width, int eaves) {  // sharpened for somebody large
  pick(c, {width / 2.0 - 16, eaves - 36.0}, 0.35, 25);
}

// Rails lead in: he takes his cart to bed.
void siding(Canvas& c, int width, bool isSnowy) {
  arch(c, 14, kLedge + 9, 46, 40, kSlate.light), arch(c, 17, kLedge + 12, 40, 37, kThingOutline),
      arch(c, 18, kLedge + 13, 38, 36, 0x1C2434);
  // The glow is held to the dark of the tunnel by its colour, so it has to name the same 0x1C2434
  // as the arch, and to come before the cart.
  if (isSnowy)
    c.within({Tones(0x1C2434)}, [&] {
      c.ellipse(37, kStreet - 12, 17, 20, 0x54343C), c.ellipse(37, kStreet - 12, 11, 13, 0x8C5444);
    });
  c.over(kThingOutline, [&] {
    c.polygon({{20, kStreet - 21.0}, {54, kStreet - 21.0}, {50, kStreet - 6.0}, {24, kStreet - 6.0}},
              kPewter);
    c.ellipse(29, kStreet - 4, 3.5, 3.5, kBeam.base), c.ellipse(45, kStreet - 4, 3.5, 3.5, kBeam.base);
  });
  c.over(kThingOutline,
         [&] { c.ellipse(28, kStreet - 24, 7, 4, kWhite), c.ellipse(43, kStreet - 23, 11, 5, kRust); });
  for (const int x : {38, 44, 50}) c.rect(x, kStreet - 26, 2, 5, kTawny.light);
  c.rect(12, kStreet - 1, width - 56, 1, kPewter.light);
}
void vaneCrown(Canvas& c, int width, int eaves) {  // a mole that shows where the wind comes from
  const double x = width / 2.0 - 10, y = eaves - 50;
  c.rect(x, y, 2, 30, kBeam.dark), c.rect(x - 10, y + 10, 21, 1, kBeam.base);
  c.over(kThingOutline, [&] {
    c.ellipse(x + 1, y, 9, 5, kCopper),
        c.polygon({{x - 7, y - 2.0}, {x - 15, y + 1.0}, {x - 7, y + 4.0}}, kCopper.light),
        c.rect(x - 16, y, 2, 2, kPink.base);
  });
}

void washing(Canvas& c, int, bool isSnowy) {  // who comes home black needs hot water
  c.over(kThingOutline, [&] {
    c.ellipse(31, kStreet - 12, 17, 12, kBrass), c.rect(12, kStreet - 24, 38, 9, kBrass.base),
        c.rect(11, kStreet - 25, 40, 3, kBrass.light);
  });
  c.rect(16, kStreet - 19, 30, 1, kBrass.dark), c.rect(0, kStreet, 60, 2, kClear);
  // The middle number counts upwards from the street, so the foam lies around the rim, which is at
  // 25.
  for (const auto& [x, y, r] : {Knot{18, 27, 4}, {25, 30, 5}, {33, 28, 5}, {41, 29, 4}, {29, 35, 3}})
    c.ellipse(x, kStreet - y, r, r, {0x9CB8CC, 0xE0F0F0, 0xFFFFFF});
  c.over(kThingOutline, [&] {
    c.ellipse(37, kStreet - 34, 5, 4, {0x54404C, 0x7C6068, 0xA08488}),
        c.ellipse(32, kStreet - 33, 1.8, 1.5, kPink);
  });  // the last of the shift
  c.rect(37, kStreet - 36, 2, 1, kOutline);
  if (isSnowy) c.strip({{24, kStreet - 38.0, 1}, {21, kStreet - 43.0, 1.4}}, kWhite.light);
}
void lineCrown(Canvas& c, int width, int eaves) {
  // On 112 pixels the poles stand at 14 and 68, and the clothes have fixed places between them,
  // from 21 to 51.
  for (const int x : {14, width - 44}) c.rect(x, eaves - 52, 2, 30, kBeam.base);
  garland(c, {15, eaves - 50.0}, {width - 43.0, eaves - 50.0}, 3, kBeam.dark);
  c.over(kThingOutline, [&] {  // long johns
    for (const double x : {21.0, 40.0}) {
      const Tones wool = x < 30 ? kPink : kSmoke;
      c.rect(x, eaves - 48, 11, 7, wool.light), c.rect(x, eaves - 42, 4, 12, wool.light),
          c.rect(x + 7, eaves - 42, 4, 12, wool.light), c.rect(x + 5, eaves - 46, 1, 4, wool.dark);
    }
  });
}

void scales(Canvas& c, int, bool isSnowy) {  // who weighs the gold, behind bars
  pane(c, 14, kLedge + 13, 19, 20, isSnowy ? kHearth : kDusk);
  for (const int x : {17, 21, 26, 30}) c.rect(x, kLedge + 13, 1, 20, kPewter.light);
}
void scalesCrown(Canvas& c, int width, int eaves) {
  const double x = width - 20, y = eaves - 36;
  c.rect(x - 1, y - 8, 2, 34, kBeam.base);  // a telescope, for who counts the stars
  c.over(kThingOutline, [&] {
    c.placed({{x, y - 8}, -0.6}, [&] {
      c.rect(-5, -3, 20, 7, kBrass), c.rect(14, -4, 5, 9, kBrass.light), c.rect(-10, -2, 5, 5, kPewter);
    });
  });
}

// Functions with fixed places, such as scales or lineCrown, fit the width of their own row, so
// look at them again when changing its cells or giving them to another house.
constexpr House kHouses[] = {
    {7, kTawny, kFir, kRust, lamps, lampCrown, 0, 2, 1, false},
    {7, kSmoke, kBrick, kMossy, grindstone, pickCrown, 1, -2, 0, true},
    {8, kMossy, kShingle, kHeather, siding, vaneCrown, 2, -2, 2, false},
    {7, kHeather, kFir, kSmoke, washing, lineCrown, 3, 2, 0, false},
    {5, kRust, kShingle, kMossy, scales, scalesCrown, 0, 0, 0, true, true},
};

// Where the street ends at the castle. The passage is 4 cells wide, the walk above it 5 cells over the
// street.
Canvas gate(bool isSnowy) {
  constexpr int kWidth = 176, kWalk = kStreet - 80;
  return standing(
             kWidth, kStreet,
             [=](Canvas& c) {
               stones(c, 36, kWalk, 104, 81);
               c.over(kThingOutline, [&] {
                 arch(c, 50, kStreet - 62, 76, 64, kOak.base), arch(c, 50, kStreet - 62, 76, 3, kOak.light);
               });
               // From half a turn to a full one the angle covers the upper half, as y grows
               // downwards. The lines start in the middle, so they must come before the passage is
               // cut out.
               for (double angle = kTurn / 2; angle < kTurn; angle += kTurn / 26)
                 c.within({kOak.base}, [&] {
                   c.line({88, kStreet - 26.0}, around({88, kStreet - 26.0}, 42, angle), kOak.dark);
                 });
               // kClear leaves a real hole, 64 pixels wide, so that whatever is behind the picture
               // shows through the passage.
               arch(c, 55, kStreet - 57, 66, 60, kThingOutline), arch(c, 56, kStreet - 56, 64, 60, kClear);
               for (int x = 61; x < 118; x += 10) {  // it is only let down for the generals
                 // The tops follow the round of the arch: at x = 81 the drop is 25 / 42 = 0, at x
                 // = 61 it is 625 / 42 = 14.
                 const int top = kStreet - 57 + std::abs(x - 86) * std::abs(x - 86) / 42;
                 c.rect(x - 1, top, 5, 13, kThingOutline), c.rect(x, top, 3, 11, kPewter.base),
                     c.rect(x, top, 1, 11, kPewter.light);
               }
               for (const int x : {4, 128}) {
                 c.over(kThingOutline, [&] { stones(c, x, kWalk - 4, 44, 86); });
                 c.rect(x + 38, kWalk, 6, 82, kSlate.dark), c.rect(x, kWalk, 2, 82, kSlate.light);
                 c.over(kThingOutline, [&] {  // a guard's room of wood, which stands out all round
                   c.rect(x - 3, kWalk - 24, 50, 26, kRust.base),
                       c.rect(x - 3, kWalk - 24, 50, 5, kRust.dark);
                 });
                 // Seed 1 gives cross, window and slanting pair, seed 3 the same from right to
                 // left. So the two towers mirror each other, with the window in the middle.
                 frame(c, x - 3, kWalk - 24, 50, 26, 3, x > 9 ? 3 : 1, isSnowy ? kHearth : kDusk);
                 shakes(c, x - 3, kWalk - 45, 50, 20, 17, kShingle, isSnowy);
                 c.over(kThingOutline, [&] {
                   c.polygon({{x + 13.0, kWalk + 14.0},
                              {x + 31.0, kWalk + 14.0},
                              {x + 31.0, kWalk + 50.0},
                              {x + 22.0, kWalk + 43.0},
                              {x + 13.0, kWalk + 50.0}},
                             kPlum.base);
                   c.rect(x + 11, kWalk + 12, 22, 3, kOak.light);
                 });
                 c.rect(x + 13, kWalk + 15, 2, 32, kPlum.light),
                     catHead(c, x + 22, kWalk + 29, 6, kBrass.light, kPlum.dark);
               }
               c.over(kThingOutline,
                      [&] { c.rect(44, kWalk, 88, 5, kOak.base), c.rect(44, kWalk, 88, 2, kOak.light); });
               if (isSnowy) drift(c, 47, kWalk, 81);
               pick(c, {80, kWalk + 13.0}, -0.8, 10), pick(c, {97, kWalk + 13.0}, 0.8, 10),
                   minersLamp(c, 88, kWalk + 5, isSnowy ? kHearth : kCopper);
               if (isSnowy) snowCap(c);
             })
      .cropped(0, 16, kWidth, kStreet - 16);
}

const Album::Page pages([] {
  std::vector<std::function<Canvas()>> all;
  // The list runs from bare houses, 0 to 4, over snowy ones, 5 to 9, to the gates, 10 and 11.
  // house refers to an entry of kHouses, which outlives the loop, so the function may keep the
  // reference; isSnowy ends with the loop and is copied.
  for (const bool isSnowy : {false, true})
    for (const House& house : kHouses) all.push_back([=, &house] { return front(house, isSnowy); });
  for (const bool isSnowy : {false, true}) all.push_back([=] { return gate(isSnowy); });
  enterThings("miners_house", all);
});
}}  // namespace MinersHouses
