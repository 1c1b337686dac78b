// What is too big for the town's streets, what throws cats over it, and the sign of the key.
#include "Album.h"
#include "backgrounds/Motifs.h"
#include "tiles/Details.h"
#include "tiles/Family.h"
#include "tiles/TownParts.h"

namespace Market { namespace {
using namespace TownParts;

// With an outline all round but at its foot.
Canvas standing(int width, int height, const Drawing& draw) {
  // The extra row takes the outline of the foot and is then cut off. A drawing should therefore
  // reach down to the last row that stays or into the extra one: the planter of the mushroom bed
  // fills rows 40 to 48 of a picture that ends with row 47.
  return outlined(width, height + 1, draw).cropped(0, 0, width, height);
}

// It is stuck. 5 cells wide between the 2nd and the 6th, and 4 high.
Canvas hugeTurnip() {
  constexpr Tones kPeel{0xA8447C, 0xD870A0, 0xF8A8C4};
  return standing(112, 112, [&](Canvas& c) {
    // The outer leaves come first and the middle one last, so that it lies on top. Each bends at
    // half its distance from the stalk at 56: the leaf with x 14 and y 22 goes from (56, 54) over
    // (35, 34) to its tip at (14, 30), where it has half its width.
    for (const auto& [x, y, width] : {Knot{14, 22, 6}, {98, 20, 6}, {34, 8, 7}, {78, 7, 7}, {56, 4, 7}})
      c.over(kGreen.dark, [&, x = x, y = y, width = width] {
        c.strip({{56, 54, 4}, {56 + (x - 56) * 0.5, y + 12, width}, {x, y + 8, width * 0.5}}, kLeaf);
        c.line({56, 50}, {56 + (x - 56) * 0.5, y + 12}, kLeaf.light);
        c.line({56 + (x - 56) * 0.5, y + 12}, {x, y + 8}, kLeaf.light);
      });
    const auto body = [&](Tones tones) {
      c.polygon({{26, 48},
                 {86, 48},
                 {94, 54},
                 {97, 68},
                 {96, 94},
                 {90, 108},
                 {87, 113},
                 {25, 113},
                 {22, 108},
                 {16, 94},
                 {15, 68},
                 {18, 54}},
                tones);
    };
    c.over(kPlum.dark, [&] { body(kWhite); });
    // The body is laid down white, and the peel is then painted only where white is found. So
    // these wide strokes may run past the turnip without touching the leaves. The order matters:
    // body, peel, then the shading, which looks for the colours of the peel in turn.
    c.within({kWhite}, [&] {
      c.rect(0, 44, 112, 22, kPeel.base);
      // The drips look uneven because x % 4 changes with each step of 9: those at 20, 29, 38 and
      // 47 end at 70, 72, 74 and 76, and then it begins again.
      for (int x = 20; x < 96; x += 9)
        c.strip({{x + 0.0, 62, 3.4}, {x + 1.0, 70 + x % 4 * 2.0, 0.8}}, kPeel.base);
      for (const auto& [x, y, length] : {std::tuple{24, 84, 9}, {70, 80, 12}, {30, 100, 14}, {76, 98, 8}})
        c.rect(x, y, length, 1, kLavender.light);
    });
    c.within({kPeel}, [&] {
      c.rect(15, 48, 74, 3, kPeel.light), c.rect(15, 51, 9, 18, kPeel.light),
          c.rect(87, 44, 10, 30, kPeel.dark);
    });
    // It has been sold.
    c.over(kThingOutline, [&] { c.rect(42, 76, 28, 17, kSand), c.rect(42, 76, 28, 2, kSand.light); });
    catHead(c, 56, 85, 5, kBrown.base, kBrown.base);
  });
}

void planter(Canvas& c, int x, int y, int width) {
  c.over(kThingOutline, [&] { block(c, x, y, width, 9, kWood); });
  // Joints stop short of the right end: at x 8 and width 71 they stand at 18, 30, 42, 54 and 66,
  // and 78 is too far.
  for (int joint = x + 10; joint < x + width - 2; joint += 12) c.rect(joint, y + 1, 1, 7, kWood.dark);
}

// Four mushrooms stand on it. The board tells what they do.
Canvas mushroomBed() {
  return standing(80, 48, [](Canvas& c) {
    c.over(kThingOutline, [&] { c.rect(4, 24, 3, 24, kWood); });
    c.over(kThingOutline, [&] { c.rect(1, 1, 28, 23, kWhite), c.rect(1, 1, 28, 2, kRed.base); });
    // The dots fall to the mushroom and rise again on its other side, up to the arrowhead.
    for (const auto& [x, y] : {std::pair(4, 5), {6, 8}, {8, 11}, {14, 12}, {16, 9}, {18, 7}})
      c.rect(x, y, 2, 2, kBlue.base);
    c.polygon({{19, 4}, {27, 7}, {20, 11}}, kBlue.base);
    c.ellipse(12, 17, 5, 2.4, kPink.base), c.rect(11, 18, 3, 4, kSand.base);
    planter(c, 8, 40, 71);
  });
}

// This is to be the mayor. So far there is a drawing: 3 cells wide, and 4 high.
Canvas marble() {
  return standing(48, 64, [](Canvas& c) {
    c.rect(1, 1, 46, 64, {0xB4A8C4, 0xE4DCEC, 0xFFFFFF});
    // A negative reach leans the vein to the left. Adding 0.0 turns the ints into doubles, since
    // braces don't allow that conversion by themselves.
    for (const auto& [x, y, reach] : {std::tuple{6, 52, 9}, {36, 8, 7}, {30, 58, 12}, {8, 12, -5}})
      c.line({x + 0.0, y + 0.0}, {x + reach + 0.0, y - 6.0}, 0xC8BCD8);
    const Color chalk = kBlue.base;
    // The drawing is mirrored about the middle of the 48 columns: 17 answers 30, and 14 answers
    // 33. Whatever is moved on one side needs its partner moved too.
    c.rect(17, 10, 14, 1, chalk), c.rect(17, 10, 1, 11, chalk), c.rect(30, 10, 1, 11, chalk);
    c.rect(12, 21, 24, 1, chalk), c.rect(14, 22, 1, 14, chalk), c.rect(33, 22, 1, 14, chalk);
    for (const int x : {19, 27}) c.rect(x, 26, 2, 3, chalk);
    c.rect(17, 33, 6, 2, chalk), c.rect(25, 33, 6, 2, chalk), c.rect(17, 39, 14, 1, chalk);
    for (const int x : {15, 31}) c.rect(x, 37, 2, 2, chalk);
    for (const int y : {44, 47}) c.rect(1, y, 46, 2, kWood.base), c.rect(1, y + 1, 46, 1, kWood.dark);
  });
}

// Somebody scrubs the wall beside it, 3 cells high: it is too slippery to climb.
Canvas suds() {
  return standing(32, 64, [](Canvas& c) {
    // The column and its bubbles are one drawing, so that a single edge runs round them all and
    // none between them.
    const auto foam = [&] {
      c.rect(18, 18, 10, 42, kSnow.light);
      for (const auto& [x, y, radius] : {Knot{20, 18, 4},
                                         {26, 20, 4},
                                         {19, 27, 3},
                                         {27, 31, 4},
                                         {19, 38, 4},
                                         {28, 43, 3},
                                         {20, 49, 4},
                                         {27, 54, 5},
                                         {20, 59, 6},
                                         {28, 61, 3}})
        c.ellipse(x, y, radius, radius, kSnow.light);
    };
    c.over(kSky.dark, foam);
    for (const auto& [x, y] :
         {std::pair(19, 24), {25, 27}, {20, 34}, {26, 38}, {19, 45}, {25, 49}, {19, 56}, {26, 58}})
      c.ellipse(x, y, 2, 1.4, kSnow.base), c.rect(x - 1, y - 1, 2, 1, kSky.base);
    // The smaller disc leaves a ring one pixel wide, so a radius has to be more than 1.
    for (const auto& [x, y, radius] : {Knot{12, 34, 3}, {8, 22, 2}, {14, 12, 2}})
      c.ellipse(x, y, radius, radius, kSky.base), c.ellipse(x, y, radius - 1, radius - 1, kSnow.base),
          c.rect(x - 1, y - 1, 1, 1, kWhite.light);
    c.over(kThingOutline, [&] { c.polygon({{1, 50}, {15, 50}, {13, 65}, {3, 65}}, kBlue); });
    c.over(kSky.dark, [&] {
      for (const int x : {4, 8, 12}) c.ellipse(x, 49, 2.6, 2.6, kSnow.light);
    });
  });
}

// The point given is the middle of the ring; the shaft runs to the right as far as x + 17.
void key(Canvas& c, int x, int y) {
  c.over(kBrown.dark, [&] {
    c.ellipse(x, y, 5.5, 5.5, kOrange), c.rect(x + 4, y - 1, 14, 3, kOrange);
    c.rect(x + 11, y + 2, 2, 4, kOrange), c.rect(x + 15, y + 2, 2, 5, kOrange);
  });
  // The hole is painted white and not cut out, so the key belongs on a white board.
  c.ellipse(x, y, 2, 2, kWhite.base);
}

// Where the factory's key is: 2 cells wide, and 3 high.
Canvas keySign(bool isUp) {
  return standing(36, 48, [=](Canvas& c) {
    c.over(kThingOutline, [&] { c.rect(16, 30, 4, 18, kWood); });
    c.over(kThingOutline, [&] { c.rect(1, 1, 34, 30, kWhite), c.rect(1, 1, 34, 2, kWhite.light); });
    key(c, 10, 9);
    // Not up means to the left: the arrow has its tip at (7, 23) and its shaft to the right of it.
    if (isUp)
      c.polygon({{18, 17}, {25, 23}, {11, 23}}, kRed.base), c.rect(16, 22, 4, 6, kRed.base);
    else
      c.polygon({{7, 23}, {14, 17}, {14, 29}}, kRed.base), c.rect(13, 21, 14, 4, kRed.base);
  });
}

const Album::Page page([] {
  // The planter without mushrooms begins in row 8 and is 9 high, so that here too its lowest row
  // is the one cut off.
  enterThings("market",
              {hugeTurnip, mushroomBed, [] { return keySign(true); }, [] { return keySign(false); },
               [] { return standing(48, 16, [](Canvas& c) { planter(c, 1, 8, 46); }); }, marble, suds});
});
}}  // namespace Market
