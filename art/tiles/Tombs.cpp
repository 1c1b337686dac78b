// What stands inside the pyramid, by torchlight. All stand behind the cats but for what lies in the floor.
#include <cmath>

#include "Album.h"
#include "Dice.h"
#include "backgrounds/Motifs.h"
#include "tiles/Details.h"
#include "tiles/Family.h"
#include "tiles/PyramidParts.h"
#include "tiles/TownParts.h"

namespace Tombs { namespace {
using namespace PyramidParts;
// kLine draws outlines and fine marks; kHollow fills openings such as eye sockets, the oven's
// mouth and the niches.
constexpr Color kLine = 0x24122C, kHollow = 0x1C1028;
// Between the walls and the ground, so that cats and coins stand out before it.
constexpr Tones kStoneOf{0x56344C, 0x84585C, 0xB8846C}, kPaint{0x24505C, 0x3C7C80, 0x74ACA0},
    kRose{0x6C2844, 0x9C4450, 0xCC7468}, kBandage{0x9C8078, 0xCCB4A0, 0xF0DCC4},
    kEmber{0x98303C, 0xDC5C3C, 0xFFA060}, kPlan{0x2C4878, 0x40649C, 0xA8D0E4};

// Works as in Swamp, but with the kLine of this namespace. The row that the crop takes off is
// where a piece can overrun the ground: the base of column covers rows 114 to 128 of a picture
// with 128 rows, numbered from 0, and loses the last.
std::function<Canvas()> standing(int width, int height, Drawing draw) {
  return [=] { return outlined(width, height + 1, draw, kLine).cropped(0, 0, width, height); };
}

// Makes a groove. A copy of the line, 1.4 lower, is painted in the light tone and then the dark
// line over it, so a lit edge is left below the cut. The other way round the light copy would
// cover most of the groove.
void carve(Canvas& c, std::vector<Knot> line, Tones stone) {
  std::vector<Knot> lower = line;
  for (Knot& knot : lower) knot.y += 1.4;
  c.strip(lower, stone.light), c.strip(line, kLine);
}

// Light falls from above: two light rows on top, two dark ones at the bottom and three dark
// columns on the right, which start under the light rows so that these stay whole. Heights must be
// above 4 for any base colour to remain; the thinnest in use, 5, keeps one row of it.
void slab(Canvas& c, double x, double y, double width, double height, Tones tones) {
  c.over(kLine, [&] {
    c.rect(x, y, width, height, tones.base), c.rect(x, y, width, 2, tones.light),
        c.rect(x, y + height - 2, width, 2, tones.dark),
        c.rect(x + width - 3, y + 2, 3, height - 2, tones.dark);
  });
}

// Coloured bands, as on everything that these masons loved.
void ribbon(Canvas& c, double x, double y, double width) {
  c.over(kLine, [&] { c.rect(x, y, width, 9, kPaint), c.rect(x, y + 3, width, 3, kRose); });
  // The ticks sit in the middle rows of the upper and the lower band. The limit keeps a tick of 3
  // inside the width: at 24 they start at 2, 8, 14 and 20, and the last ends at 22.
  for (int u = 2; u < width - 3; u += 6)
    c.rect(x + u, y + 1, 3, 1, kPaint.light), c.rect(x + u, y + 7, 3, 1, kPaint.dark);
}

// The oven that heats the hall. It has a cat's taste for warmth.
Drawing idol = [](Canvas& c) {
  // side mirrors a part about x 96, the middle of the picture: the paws are centred on 96 - 72 =
  // 24 and 96 + 72 = 168.
  for (const double side : {-1.0, 1.0}) {  // paws beside the steps
    c.over(kLine, [&] {
      c.rect(96 + side * 72 - 17, 96, 34, 50, kStoneOf), c.ellipse(96 + side * 72, 136, 21, 12, kStoneOf);
    });
    for (const int x : {-8, 0, 8})
      carve(c, {{96 + side * 72 + x, 132, 1}, {96 + side * 72 + x, 145, 1}}, kStoneOf);
  }
  c.over(kLine, [&] {
    // The ears come before the head within the same shape, so the head covers their lower corners.
    for (const double side : {-1.0, 1.0})
      c.polygon({{96 + side * 70, 60}, {96 + side * 64, 2}, {96 + side * 20, 32}}, kStoneOf);
    c.ellipse(96, 82, 78, 60, kStoneOf), c.rect(34, 100, 124, 46, kStoneOf.base);
  });
  // Comes after the large stone shapes and before the inner ears, eyes and mouth, so these are
  // painted over the joints and not crossed by them.
  joints(c, kStoneOf, 44, 22);
  for (const double side : {-1.0, 1.0})
    c.polygon({{96 + side * 62, 46}, {96 + side * 58, 16}, {96 + side * 34, 36}}, kRose.dark);
  for (const double side : {-1.0, 1.0}) {
    c.over(kLine, [&] { c.ellipse(96 + side * 38, 68, 17, 12, kHollow); });
    c.ellipse(96 + side * 38, 69, 12, 7, kEmber.dark), c.ellipse(96 + side * 38, 70, 8, 4, kEmber.base),
        c.ellipse(96 + side * 38, 69, 2.4, 7, kHollow);
    c.strip({{96 + side * 58, 56, 2}, {96 + side * 38, 53, 3}, {96 + side * 18, 62, 2}}, kLine);
    // The whiskers spread outwards: near the nose they are at y 92.5 and 95.5, 3 apart, and at
    // their far ends at 90 and 100.
    for (const double y : {92.0, 102.0})
      carve(c, {{96 + side * 46, 94 + (y - 97) * 0.3, 0.9}, {96 + side * 76, y - 2, 0.8}}, kStoneOf);
  }
  for (const int x : {82, 96, 110}) carve(c, {{x + 0.0, 27, 1.6}, {96 + (x - 96) * 0.7, 44, 1}}, kStoneOf);
  c.over(kLine, [&] { c.polygon({{84, 78}, {108, 78}, {96, 90}}, kRose); });
  c.over(kLine, [&] { c.ellipse(96, 122, 40, 27, kHollow), c.rect(56, 122, 80, 24, kHollow); });  // its mouth
  // Largest and darkest first, since a larger ellipse would hide the smaller ones. They are
  // centred on y 146, the lower edge, so the upper half shows as a heap of embers.
  for (const auto& [size, color] :
       {std::pair(1.0, mix(kEmber.dark, kHollow, 0.45)), {0.75, kEmber.dark}, {0.4, kEmber.base}})
    c.ellipse(96, 146, 37 * size, 20 * size, color);
  for (int x = 62; x < 132; x += 9) c.over(kLine, [&] { c.ellipse(x + 1, 144, 6, 4, kInk); });
  for (const int x : {66, 84, 102, 120}) c.rect(x, 141, 4, 1, kEmber.light);
  for (const int x : {66, 117})
    c.over(kLine, [&] { c.polygon({{x - 1.0, 98.0}, {x + 12.0, 96.0}, {x + 5.0, 117}}, kBandage); });
  // A fish has been put on to grill.
  c.rect(60, 128, 72, 2, kIron.dark), fish(c, 96, 124, 26, kPaint.base), c.dot(86, 123, kHollow);
};

// Its lid never shuts: the tail is too long. 12 cells.
Drawing coffin = [](Canvas& c) {
  // The feet come first, and the slab then covers their upper ends.
  for (const int x : {18, 152})
    c.over(kLine, [&] { c.rect(x, 74, 12, 26, kStoneOf), c.ellipse(x + 4, 100, 12, 6, kStoneOf); });
  slab(c, 6, 70, 180, 10, kStoneOf);
  c.over(kLine, [&] { c.rect(12, 46, 168, 25, kRose), c.rect(12, 46, 168, 3, kRose.light); });
  // Whole-number division makes every third panel stone: x 18, 30 and 42 give 1, 2 and 3, and the
  // last leaves no remainder.
  for (int x = 18; x < 176; x += 12)
    c.rect(x, 52, 8, 14, (x / 12) % 3 ? kPaint.base : kStoneOf.light), c.rect(x, 52, 8, 2, kPaint.light);
  c.over(kLine, [&] {
    c.strip({{168, 48, 5}, {182, 56, 5}, {184, 78, 4.6}, {174, 92, 4}, {182, 102, 3}}, kBandage);
  });
  // The wrappings go on while the tail is still the one thing here in bandage colours. Later the
  // lines could also catch other parts that use those tones.
  c.within({kBandage}, [&] {
    for (int y = 40; y < 110; y += 5) c.line({160, y + 4.0}, {192, y - 2.0}, kBandage.dark);
  });
  c.over(kLine, [&] {  // the lid: a cat on its back
    c.strip({{64, 32, 15}, {112, 34, 14}, {170, 42, 8}}, kStoneOf), c.rect(44, 42, 136, 6, kStoneOf);
  });
  // The stripes run from y 14 to 46, well above the lid's edge, and within keeps them to the
  // stone. They must come before the paws and the head, which share its tones and would be striped
  // too, and they end above the slab at y 70.
  for (int x = 88; x < 172; x += 13)
    c.within({kStoneOf}, [&] {
      c.strip({{x + 0.0, 14, 1.8}, {x + 4.0, 46, 1.8}}, kPaint.base),
          c.strip({{x + 4.0, 14, 1}, {x + 8.0, 46, 1}}, kRose.base);
    });
  c.over(kLine, [&] { c.strip({{82, 31, 3}, {104, 24, 4}, {100, 34, 3}}, kStoneOf.light); });
  c.over(kLine, [&] {
    c.polygon({{20, 22}, {16, 0}, {34, 11}}, kStoneOf.light),
        c.polygon({{58, 22}, {62, 0}, {44, 11}}, kStoneOf.light);
    // These tones start one step lighter than kStoneOf, its base serving as the dark, so the face
    // stands out from the lid.
    c.ellipse(39, 28, 25, 19, {kStoneOf.base, kStoneOf.light, kBandage.base});
  });
  for (const double side : {-1.0, 1.0}) {
    carve(c, {{39 + side * 17, 25, 0.9}, {39 + side * 12, 29, 1.5}, {39 + side * 6, 25, 0.9}}, kStoneOf);
    c.strip({{39, 37, 0.9}, {39 + side * 4, 40, 1}, {39 + side * 9, 37, 0.9}}, kLine);
  }
  c.polygon({{35, 32}, {43, 32}, {39, 36}}, kRose.base);
  c.over(kLine, [&] { c.strip({{68, 16, 3}, {71, 30, 3.4}, {68, 44, 3}}, kPaint); });
};

// A niche of the story. What is in it stands on its sill, at y 70.
std::function<Canvas()> niche(std::function<void(Canvas&)> draw) {
  // Returns a function that paints the frame, then calls draw, then adds the sill and the candles,
  // so these stand before the figures. draw works in the coordinates of the whole 80 by 88 canvas,
  // where the opening spans x 9 to 70. The canvas has its own dark edge, so the niches are entered
  // without standing.
  return [=] {
    Canvas c(80, 88);
    // Each arch leaves a rim of the one before. The last is inset by 2 more at the left and the
    // top but not at the right or the bottom, so the light rim shows on the lit sides.
    TownParts::arch(c, 0, 0, 80, 88, kLine), TownParts::arch(c, 1, 1, 78, 86, kStoneOf.light),
        TownParts::arch(c, 3, 3, 76, 84, kStoneOf.base);
    // Ten joints, a tenth of a half turn apart, point at (40, 40), the centre of the arch. The
    // sine is subtracted because y grows downwards.
    for (double angle = 0.15; angle < 3.1; angle += 0.314)
      c.line({40 + 31 * std::cos(angle), 40 - 31 * std::sin(angle)},
             {40 + 39 * std::cos(angle), 40 - 39 * std::sin(angle)}, kStoneOf.dark);
    // Without braces the loop's body is one statement, and the comma keeps the right-hand joint in
    // it. A semicolon there would put that joint outside the loop, where y is unknown.
    for (int y = 48; y < 76; y += 12) c.rect(1, y, 8, 1, kStoneOf.dark), c.rect(71, y, 8, 1, kStoneOf.dark);
    TownParts::arch(c, 8, 8, 64, 68, kLine), TownParts::arch(c, 9, 9, 62, 67, kHollow);
    // Two paler ellipses make a glow behind the figure. moon paints with the inner colour,
    // 0x442C4C, so change it in both places.
    c.ellipse(40, 44, 27, 29, 0x30203C), c.ellipse(40, 46, 20, 23, 0x442C4C);
    draw(c);
    slab(c, 3, 72, 74, 15, kStoneOf), signs(c, 16, 76, 5, kLine);
    for (const int x : {14, 62}) {  // candles that somebody still lights
      c.over(kLine, [&] { c.rect(x, 64, 4, 8, kBandage); });
      c.rect(x + 1, 59, 2, 4, kEmber.light), c.dot(x + 1, 58, kEmber.base);
    }
    return c;
  };
}

void bigFish(Canvas& c) {
  c.over(kLine, [&] {
    c.polygon({{52, 42}, {68, 28}, {64, 42}, {68, 56}}, kPaint), c.ellipse(38, 42, 20, 13, kPaint),
        c.polygon({{32, 31}, {46, 24}, {48, 33}}, kPaint.dark);
  });
  // The scales start at x 34, behind the head, and within keeps their ends from running over the
  // outline.
  for (const int x : {34, 42, 50})
    c.within({kPaint}, [&] {
      c.strip({{x + 0.0, 32, 0.8}, {x + 3.0, 42, 0.8}, {x + 0.0, 52, 0.8}}, kPaint.dark);
    });
  c.ellipse(26, 39, 3.4, 3.4, kBandage.light), c.ellipse(25, 39, 1.4, 1.6, kLine),
      c.strip({{19, 47, 0.8}, {26, 48, 0.8}}, kLine);
  for (const auto& [x, y] : {Point(18, 28), {22, 22}, {17, 18}}) c.ellipse(x, y, 1.6, 1.6, kPaint.light);
}

void moon(Canvas& c) {
  // The clear disc lies 9 to the right of the bandage disc and 5 above it, and bites out of it,
  // which leaves a crescent open to the right.
  c.over(kLine, [&] { c.ellipse(38, 40, 19, 19, kBandage), c.ellipse(47, 35, 16, 16, kClear); });
  // Fills the bite with the colour of the glow in niche, one smaller in radius than the cut, so
  // the crescent's inner edge is left alone.
  c.ellipse(47, 35, 15, 15, 0x442C4C);
  for (const Point p : {Point(50, 28), {56, 42}, {44, 36}})
    c.polygon(starCorners(p, 5, 4, 1.8), kBandage.light);
  c.strip({{22, 40, 0.8}, {25, 42, 1}, {28, 40, 0.8}}, kLine);
}

void cats(Canvas& c) {
  for (const auto& [x, size, color] :
       {std::tuple(38, 46, kPaint.light), {24, 26, kBandage.base}, {56, 26, kRose.light}}) {
    // Each cat gets a canvas of its own, so that outline goes round that cat and not round the
    // whole niche. The canvas has the size of the niche, so the coordinates agree and it is
    // stamped at 0, 0. The large cat comes first and the small ones sit in front.
    Canvas cat(c.width(), c.height());
    sittingCat(cat, x, 71, size, color), cat.outline(kLine), c.stamp(cat, 0, 0);
  }
}

void greatEye(Canvas& c) {
  // Twelve rays, a twelfth of a turn apart; 6.2 stops the loop before a thirteenth would fall on
  // the first. They start 17 from the middle: at the sides the eye, 21 wide, covers their roots,
  // while above and below, where it is 14 high, they stand clear.
  for (double angle = 0; angle < 6.2; angle += 0.5236)
    c.strip({{40 + 17 * std::cos(angle), 42 + 17 * std::sin(angle), 2},
             {40 + 27 * std::cos(angle), 42 + 27 * std::sin(angle), 0.6}},
            kRose.base);
  c.over(kLine, [&] { c.ellipse(40, 42, 21, 14, kBandage); }), c.ellipse(40, 42, 10, 12, kRose.base),
      c.ellipse(40, 42, 3, 11, kLine), c.ellipse(36, 37, 2, 2, kWhite.light);
}

// What lifts the platforms: a wheel, and who runs in it.
Drawing wheel = [](Canvas& c) {
  for (const double side : {-1.0, 1.0})
    c.over(kLine, [&] { c.strip({{72 + side * 6, 70, 5}, {72 + side * 52, 150, 6}}, kBrown); });
  // The clear ellipse cuts the disc down to a rim 11 wide, from radius 55 to 66.
  c.over(kLine, [&] { c.ellipse(72, 70, 66, 66, kWood.dark), c.ellipse(72, 70, 55, 55, kClear); });
  // The rungs are drawn from radius 54 to 68, a little beyond both edges of the rim, and onArt
  // keeps them to what is already painted. The limit of 6.28 is just short of a full turn, so
  // rounding cannot add a second line over the first.
  c.onArt([&] {
    for (double angle = 0; angle < 6.28; angle += kTurn / 24)
      c.line({72 + 54 * std::cos(angle), 70 + 54 * std::sin(angle)},
             {72 + 68 * std::cos(angle), 70 + 68 * std::sin(angle)}, kBrown.dark);
  });
  // Six spokes are painted beneath what is there, so the rim covers their ends at radius 58 and
  // the legs stay in front.
  for (double angle = 0.3; angle < 6.28; angle += kTurn / 6)
    c.under([&] {
      c.strip({{72, 70, 3}, {72 + 58 * std::cos(angle), 70 + 58 * std::sin(angle), 2.4}}, kBrown);
    });
  c.over(kLine, [&] { c.ellipse(72, 70, 11, 11, kIron), c.ellipse(72, 70, 4, 4, kIron.dark); });
  c.over(kLine, [&] {  // a mummy in running shoes
    c.strip({{72, 112, 3}, {62, 118, 3}}, kBandage), c.strip({{80, 112, 3}, {90, 117, 3}}, kBandage);
    c.ellipse(77, 107, 12, 8, kBandage), c.ellipse(62, 99, 9, 8, kBandage);
    c.polygon({{55, 94}, {54, 86}, {61, 91}}, kBandage), c.polygon({{69, 94}, {70, 86}, {63, 91}}, kBandage);
    c.strip({{88, 104, 2}, {97, 98, 1.6}, {98, 90, 1.2}}, kBandage);
  });
  // The lines slant across the whole runner, and within holds them to the bandages. The eyes and
  // shoes come afterwards and so stay free of them.
  c.within({kBandage}, [&] {
    for (int x = 50; x < 100; x += 5) c.line({x + 0.0, 118}, {x + 5.0, 90}, kBandage.dark);
  });
  c.rect(56, 98, 3, 3, kHollow), c.rect(63, 98, 3, 3, kHollow);
  // The shoes cover the ends of the legs. Their soles end at y 121, close above the inside of the
  // rim, which is about y 124 at x 62.
  for (const int x : {58, 88}) c.over(kLine, [&] { c.rect(x, 118, 9, 4, kRed); });
};

// He bakes what he goes to war in. 13 cells.
Drawing workshop = [](Canvas& c) {
  c.over(kLine, [&] { c.rect(8, 4, 84, 58, kPlan.base), c.rect(8, 4, 84, 2, kPlan.light); });  // the plan
  for (int x = 14; x < 90; x += 8) c.rect(x, 6, 1, 55, mix(kPlan.base, kPlan.dark, 0.5));
  for (int y = 12; y < 60; y += 8) c.rect(9, y, 82, 1, mix(kPlan.base, kPlan.dark, 0.5));
  // Draws a frame one pixel thin. The lower line is one longer than w because the right-hand line
  // stops a row above it, and the corner would otherwise be missing.
  const auto draft = [&](double x, double y, double w, double h) {
    c.rect(x, y, w, 1, kWhite.base), c.rect(x, y + h, w + 1, 1, kWhite.base), c.rect(x, y, 1, h, kWhite.base),
        c.rect(x + w, y, 1, h, kWhite.base);
  };
  // Both tiers are centred on x 43, as 22 + 21 and 30 + 13. The upper one ends on y 40, where the
  // lower one begins, so they share a line.
  draft(22, 40, 42, 12), draft(30, 28, 26, 12);
  for (const int x : {35, 43, 51}) c.rect(x, 20, 1, 8, kWhite.base), c.rect(x, 17, 1, 2, kRed.light);
  for (int x = 23; x < 62; x += 6)
    c.strip({{x + 0.0, 41, 0.6}, {x + 3.0, 44, 0.6}, {x + 6.0, 41, 0.6}}, kWhite.base);
  for (const double side : {-1.0, 1.0})
    c.polygon({{43 + side * 22, 45}, {43 + side * 35, 43}, {43 + side * 22, 49}}, kWhite.base);
  c.rect(68, 17, 7, 1, kRed.light), c.rect(71, 14, 1, 7, kRed.light);  // more candles
  for (const int x : {78, 82, 86}) c.rect(x, 14, 1, 8, kRed.light);
  for (const Point p : {Point(11, 7), {87, 7}}) c.rect(p.x, p.y, 2, 2, kRed.base);
  // The oven.
  c.over(kLine, [&] {
    c.rect(166, 2, 14, 40, kIron.dark), c.ellipse(172, 66, 34, 34, kBrown), c.rect(138, 66, 68, 47, kBrown);
  });
  // Every other row is shifted by 7, half a brick of 14: the first has joints from x 138, the
  // second from 145. The lines run wider than the oven, and within trims them to the brown and
  // spares the iron chimney.
  c.within({kBrown}, [&] {
    for (int y = 36, row = 0; y < 112; y += 8, ++row) {
      c.rect(130, y, 80, 1, kBrown.dark);
      for (int x = 138 + row % 2 * 7; x < 208; x += 14) c.rect(x, y - 7, 1, 7, kBrown.dark);
    }
  });
  // The plain brown block from y 94 covers the lower half of the embers and the brick joints
  // there, so the glow seems to lie on a level floor. The bright core must come after it, for it
  // reaches down to y 97.
  c.over(kLine, [&] { TownParts::arch(c, 150, 60, 44, 34, kHollow); }),
      c.ellipse(172, 94, 20, 12, kEmber.dark), c.rect(150, 94, 44, 14, kBrown.base),
      c.ellipse(172, 92, 13, 5, kEmber.base);
  c.over(kLine, [&] { c.rect(158, 78, 28, 14, kWood), c.ellipse(172, 78, 14, 4, kPink); }),
      slab(c, 146, 93, 52, 5, kIron);
  // His bench: icing, a whisk, a hammer.
  slab(c, 4, 82, 122, 7, kWood);
  for (const int x : {10, 112}) c.over(kLine, [&] { c.rect(x, 89, 7, 24, kWood.dark); });
  c.over(kLine, [&] {
    c.polygon({{12, 64}, {26, 64}, {21, 80}, {17, 80}}, kWhite), c.rect(12, 61, 14, 3, kPink);
  });
  // The bowl is an ellipse whose upper part, down to y 72, is cleared away; the bar at y 71 then
  // makes its rim. The icing and the whisk go on last.
  c.over(kLine,
         [&] {
           c.ellipse(46, 74, 13, 9, kSilver), c.rect(32, 62, 30, 11, kClear), c.rect(32, 71, 29, 3, kSilver);
         }),
      c.ellipse(46, 71, 11, 3, kPink.light), c.strip({{50, 70, 1}, {60, 58, 1}}, kIron.light);
  c.over(kLine, [&] {
    c.ellipse(76, 76, 6, 5, kGrey), c.rect(73, 69, 7, 3, kGrey), c.strip({{82, 75, 1.4}, {86, 71, 1}}, kGrey);
  });  // a small kettle: his son's
  c.over(kLine, [&] {
    c.strip({{96, 80, 1.6}, {112, 70, 1.6}}, kWood), c.strip({{108, 66, 3}, {114, 74, 3}}, kIron);
  });
  for (const auto& [x, tones] : {std::pair(28, kRed), {44, kMint}, {60, kPink}})
    c.over(kLine,
           [&, x = x, tones = tones] { c.rect(x, 98, 13, 14, kSand), c.rect(x + 2, 102, 9, 5, tones); });
  c.over(kLine, [&] { c.rect(100, 18, 22, 30, kBandage); });  // a list, and what is done of it
  // The marks at y 23, 28 and 33 are red and those at 38 and 43 are dull: three things are done
  // and two are left.
  for (int y = 23; y < 44; y += 5)
    c.rect(108, y, 11, 1, kLine), c.rect(103, y - 1, 3, 3, y < 38 ? kRed.base : kBandage.dark);
};

// Somebody has watched the machine, and chalked down how to get the better of it: when it revs up, leap from
// the wall onto the bridge, and go on before that goes out; it rushes by below, and into the bricks.
Drawing lesson = [](Canvas& c) {
  constexpr Color chalk = 0xDCD0EC, way = 0xFFC870, harm = 0xFF8478, bridge = 0x5CC8F0, slate = 0x2C3454;
  // floor is the y of the ground line within a picture, height that of the bridge. The heights in
  // machine and cat are written out and not taken from these, so whoever moves one has to move the
  // others as well.
  constexpr int floor = 39, height = 19;
  const auto machine = [&](double x) {
    // Two boxes, the smaller on the larger. The fifth knot repeats the first, which closes the
    // outline.
    for (const auto& [half, top, bottom] : {std::tuple(12.0, 31.0, 37.0), {8.0, 25.0, 31.0}})
      c.strip({{x - half, top, 0.7},
               {x + half, top, 0.7},
               {x + half, bottom, 0.7},
               {x - half, bottom, 0.7},
               {x - half, top, 0.7}},
              chalk);
    for (const int u : {-5, 0, 5}) c.rect(x + u, 21, 1, 4, chalk), c.rect(x + u, 19, 1, 1, way);
    for (const int u : {-3, 3}) c.rect(x + u, 27, 2, 2, chalk);
  };
  const auto cat = [&](double x, double y) {
    c.ellipse(x - 5, y + 5, 4, 2.2, chalk), catHead(c, x, y, 4, chalk, slate);
    for (const int u : {-8, -2}) c.rect(x + u, y + 6, 1, 3, chalk);
  };
  for (const int x : {14, 156}) c.over(kLine, [&] { c.rect(x, 8, 6, 98, kWood); });
  c.over(kLine, [&] { c.rect(1, 3, 174, 50, kWood); });
  c.over(kLine, [&] { c.rect(5, 7, 166, 42, slate); });
  // Two pictures side by side, 84 apart. placed puts the origin at the upper left corner of the
  // picture, so both use the same coordinates: x 28 on the bridge is 35 on the board in the first
  // and 119 in the second.
  for (const int picture : {0, 1})
    c.placed({{7.0 + 84 * picture, 7}}, [&] {
      c.rect(0, floor, 78, 1, chalk), c.rect(0, 2, 1, floor - 2, chalk);
      // An arrowhead is two strokes from its tip. The tip repeats the last knot of the path before
      // it, so the two have to be moved together.
      const auto arrow = [&](Point tip, Point left, Point right) {
        for (const Point side : {left, right}) c.strip({{tip.x, tip.y, 0.8}, {side.x, side.y, 0.8}}, way);
      };
      if (picture == 0) {
        machine(64), catHead(c, 7, 25, 4, chalk, slate), c.ellipse(5, 32, 2.2, 4, chalk);
        c.strip({{12, 19, 0.8}, {18, 9, 0.8}, {25, 5, 0.8}, {32, 8, 0.8}, {35, 15, 0.8}}, way);
        arrow({35, 15}, {30, 11}, {39, 11});
        for (const int x : {28, 42}) c.rect(x, height, 12, 2, bridge);
      } else {
        machine(15), cat(46, 9), c.strip({{55, 11, 0.8}, {70, 11, 0.8}}, way),
            arrow({70, 11}, {66, 7}, {66, 15});
        // Three short dashes take the place of the first whole plank, which the other picture has
        // at x 28; the planks from 42 on stay whole.
        for (const int x : {28, 32, 36}) c.rect(x, height, 2, 2, bridge);  // goes out
        for (const int x : {42, 56}) c.rect(x, height, 12, 2, bridge);
        for (const int y : {27, 31, 35}) c.rect(31, y, 14 + y % 4 * 3, 1, chalk);
        for (const Point spark : {Point{8, 17}, {3, 14}, {13, 13}}) c.line({2, 23}, spark, harm);
        c.strip({{10, 26, 0.8}, {14, 29, 0.8}, {11, 32, 0.8}, {15, 36, 0.8}}, harm);
      }
    });
};

// Icing runs down the walls of the arena. It holds nobody for long.
Drawing icing = [](Canvas& c) {
  c.rect(0, 0, 5, 60, 0xF090B0), c.ellipse(2.5, 60, 2.5, 3, 0xF090B0);
  // onArt keeps the slanting stripes to the strip and its rounded end. They start at y -4, so that
  // the pattern is already running at the top edge, and the two bands there are painted over them.
  c.onArt([&] {
    for (int y = -4; y < 64; y += 10) c.strip({{0, y + 5.0, 1.8}, {5, y + 1.0, 1.8}}, 0xFFCCD8);
    c.rect(0, 0, 5, 2, 0xFFF1E8), c.rect(0, 2, 5, 2, 0x5CC8F0);
  });
};

// The masons' store. Not every cat turns out well.
Drawing store = [](Canvas& c) {
  const Tones fresh{0x9C6058, 0xD09C7C, 0xF4CCA0};
  // The blocks have an outline each, and the upper one ends where the lower begins, at y 40, so
  // they read as a stack.
  c.over(kLine, [&] { TownParts::ashlar(c, 2, 40, 34, 20, fresh); }),
      c.over(kLine, [&] { TownParts::ashlar(c, 8, 22, 24, 18, fresh); });
  c.over(kLine, [&] {
    c.strip({{10, 21, 1.4}, {24, 10, 1.4}}, kWood), c.strip({{20, 7, 3}, {27, 14, 3}}, kIron);
  });
  c.over(kLine, [&] {
    c.rect(46, 36, 34, 25, fresh), c.strip({{64, 36, 13}, {62, 26, 12}}, fresh);
  });  // half a cat, with three ears
  for (const double x : {50.0, 60.0, 71.0})
    c.over(kLine, [&] { c.polygon({{x - 4, 16}, {x, 3}, {x + 5, 16}}, fresh); });
  c.over(kLine, [&] { c.ellipse(62, 22, 15, 12, fresh); });
  c.ellipse(56, 21, 2.5, 3, kLine), c.ellipse(69, 23, 1.6, 2, kLine),
      c.strip({{56, 29, 0.8}, {62, 27, 0.9}, {69, 30, 0.8}}, kLine);
  joints(c, fresh, 200, 22);
  c.over(kLine, [&] {
    c.rect(90, 26, 3, 35, kWood), c.rect(114, 26, 3, 35, kWood), c.rect(86, 24, 36, 4, kWood),
        c.rect(90, 42, 27, 3, kWood);
  });
  // The jars end at y 23, just above the table top at 24. The handle is painted outside the lambda
  // but, thanks to the comma, still inside the loop.
  for (const auto& [x, tones] : {std::pair(93, kPaint), {101, kRose}, {109, kBandage}})
    c.over(kLine, [&, x = x, tones = tones] { c.rect(x, 15, 6, 9, tones); }),
        c.rect(x + 1, 12, 1, 4, kWood.light);
  c.over(kLine, [&] { c.rect(95, 33, 17, 9, kBandage); }), signs(c, 96, 35, 1, kLine, 4);
  c.over(kLine, [&] { c.ellipse(104, 56, 9, 5, kBandage.dark), c.rect(94, 56, 20, 5, kBandage.dark); });
};

// Here he lands. It lies in the floor, over two rows of it.
Canvas sunSign() {
  Canvas c(64, 24);
  // Called twice: first light and one pixel down and to the right, then dark over it, which leaves
  // a light edge as if the sign were cut into the floor. Clearing the top three rows makes half a
  // sun of the circle centred on y 3. The seven rays reach y 22, so the shifted copy still fits
  // into 24 rows.
  const auto draw = [&](Color color) {
    c.ellipse(32, 3, 10, 10, color), c.rect(0, 0, 64, 3, kClear);
    for (double angle = 0.25; angle < 3.1; angle += 0.44)
      c.strip({{32 + 14 * std::cos(angle), 3 + 13 * std::sin(angle), 1.7},
               {32 + 28 * std::cos(angle), 3 + 19 * std::sin(angle), 0.8}},
              color);
    c.rect(0, 0, 64, 3, kClear);
  };
  c.placed({{1, 1}}, [&] { draw(kWarm.light); }), draw(kRed.dark);
  // within looks for the colour of the second draw, so both must name the same one, or the inner
  // disc would not appear.
  c.within({kRed.dark}, [&] { c.ellipse(32, 3, 7, 7, kRed.base); });
  return c;
}

// A paw: here the floor stays cold.
Canvas coldFoot() {
  return outlined(
      16, 12,
      [](Canvas& c) {
        c.rect(1, 1, 14, 10, kMint.light), c.ellipse(8, 7.5, 3, 2.2, kTeal.dark);
        // The middle toe sits one row higher than the other two.
        for (const int x : {3, 7, 11}) c.rect(x, x == 7 ? 2 : 3, 2, 2, kTeal.dark);
      },
      kTeal.dark);
}

// From a lever to its gates, whose colours it has. It lies in the ground before the cats' feet, end to end.
Canvas pipe() {
  return outlined(
             188, 9,
             [](Canvas& c) {
               c.rect(0, 1, 188, 5, kLavender.base), c.rect(0, 1, 188, 1, kLavender.light),
                   c.rect(0, 5, 188, 1, kLavender.dark);
               // The collars stand 46 apart, and 184, the width after the crop, is four times
               // that. So the distance holds across a seam: the last collar is at 156 of the
               // cropped picture and the next copy's first at 184 + 18 = 202. The crop also takes
               // 2 columns off both ends, so no outline closes the pipe there.
               for (int x = 20; x < 184; x += 46) {
                 c.over(kLine, [&] { c.rect(x, 0, 12, 7, kYellow.base); });
                 for (int stripe = 1; stripe < 12; stripe += 4) c.rect(x + stripe, 0, 2, 7, kLine);
               }
             },
             kLine)
      .cropped(2, 0, 184, 9);
}

// Here it comes up to a gate or a lever.
Canvas pipeEnd() {
  return outlined(
      15, 18,
      [](Canvas& c) {
        // The collar is painted over the pipe and covers its upper end; its stripes are 4 apart,
        // like those on the collars of pipe.
        c.over(kLine, [&] { c.rect(5, 3, 5, 14, kLavender), c.rect(1, 1, 13, 4, kYellow.base); });
        for (int x = 2; x < 14; x += 4) c.rect(x, 1, 2, 4, kLine);
      },
      kLine);
}

Drawing column = [](Canvas& c) {
  // The shaft runs from y 24 to 115. The capital and the two slabs come later and cover both its
  // ends.
  c.over(kLine, [&] {
    c.rect(9, 24, 22, 92, kStoneOf), c.rect(9, 24, 5, 92, kStoneOf.light),
        c.rect(25, 24, 6, 92, kStoneOf.dark);
  });
  // The last argument runs from 4 to 9, a different number for each of the six rows.
  for (int y = 44; y < 100; y += 10) signs(c, 16, y, 1, kStoneOf.dark, y / 10);
  ribbon(c, 8, 30, 24), ribbon(c, 8, 100, 24);
  c.over(kLine, [&] { c.polygon({{10, 26}, {2, 9}, {38, 9}, {30, 26}}, kPaint); });
  for (const double x : {-12.0, -4.0, 4.0, 12.0})
    c.strip({{20 + x * 0.6, 25, 0.8}, {20 + x, 10, 1.2}}, kRose.base);
  slab(c, 1, 1, 38, 8, kStoneOf), slab(c, 4, 114, 32, 15, kStoneOf);
};

Drawing stump = [](Canvas& c) {
  c.over(kLine, [&] {
    c.polygon({{9, 8}, {15, 13}, {21, 4}, {26, 12}, {31, 9}, {31, 40}, {9, 40}}, kStoneOf);
  });
  // The ribbon has the same x and width as those of column, one pixel wider than the shaft on both
  // sides, so the stump looks like the rest of such a column. The slab's last row falls away in
  // the crop.
  ribbon(c, 8, 24, 24), slab(c, 4, 36, 32, 13, kStoneOf);
  c.over(kLine, [&] { c.ellipse(52, 39, 11, 9, kStoneOf), c.ellipse(50, 39, 6, 6, kStoneOf.light); });
};

Drawing jars = [](Canvas& c) {
  // Three jars, 24 apart. shut chooses what is on top: a lid with ears and eyes, or on the open
  // third jar a small grey head that looks out.
  for (const auto& [x, clay, shut] :
       {std::tuple(12, kBandage, true), {36, kPaint, true}, {60, kRose, false}}) {
    // The rectangle squares off the round belly below, so the jar stands on a flat foot.
    c.over(kLine, [&, x = x, clay = clay] {
      c.ellipse(x, 32, 10, 12, clay), c.rect(x - 6, 36, 12, 9, clay), c.rect(x - 7, 18, 14, 5, clay);
    });
    c.rect(x - 7, 30, 14, 1, kLine), c.rect(x - 7, 33, 14, 1, clay.dark);
    if (shut)
      c.over(kLine,
             [&, x = x, clay = clay] {
               c.ellipse(x, 12, 7, 6, clay), c.polygon({{x - 7.0, 10}, {x - 6.0, 2}, {x - 1.0, 7}}, clay),
                   c.polygon({{x + 7.0, 10}, {x + 6.0, 2}, {x + 1.0, 7}}, clay);
             }),
          c.rect(x - 4, 11, 2, 2, kLine), c.rect(x + 2, 11, 2, 2, kLine);
    else
      c.over(kLine,
             [&, x = x] {
               c.ellipse(x, 14, 3, 3, kGrey.light), c.ellipse(x - 3, 10, 2, 2, kGrey),
                   c.ellipse(x + 3, 10, 2, 2, kGrey);
             }),
          c.dot(x - 1, 14, kLine), c.dot(x + 1, 14, kLine);
  }
};

Drawing mummy = [](Canvas& c) {
  c.over(kLine, [&] {
    c.polygon({{9, 79}, {3, 34}, {10, 22}, {38, 22}, {45, 34}, {39, 79}}, kRose),
        c.polygon({{9, 24}, {8, 2}, {21, 11}}, kRose), c.polygon({{39, 24}, {40, 2}, {27, 11}}, kRose),
        c.ellipse(24, 21, 18, 14, kRose);
  });
  c.ellipse(24, 22, 13, 9, kBandage.base), c.rect(17, 20, 4, 3, kLine), c.rect(27, 20, 4, 3, kLine),
      c.polygon({{22, 25}, {26, 25}, {24, 27}}, kRose.dark);
  // The bands cross the full width, and within cuts them to the shape of the case. They begin at y
  // 50, below the face, and the arms are laid on afterwards.
  for (int y = 50; y < 78; y += 8) c.within({kRose}, [&] { c.rect(0, y, 48, 3, kPaint.base); });
  c.over(kLine, [&] {
    c.strip({{8, 36, 3}, {30, 46, 3}}, kStoneOf.light), c.strip({{40, 36, 3}, {18, 46, 3}}, kStoneOf.light);
  });
};

// It hangs from its rod.
Drawing banner = [](Canvas& c) {
  c.over(kLine, [&] {
    // The lower edge hangs in one long point at y 84 between two notches at 74.
    c.polygon({{5, 6}, {43, 6}, {43, 80}, {34, 74}, {24, 84}, {14, 74}, {5, 80}}, kRose);
  });
  for (const int x : {9, 37}) c.rect(x, 7, 2, 68, kPaint.light);
  sittingCat(c, 23, 66, 30, kBandage.base), c.ellipse(24, 20, 6, 6, kEmber.dark);
  c.over(kLine, [&] { c.rect(1, 2, 46, 4, kWood); });
};

Drawing lion = [](Canvas& c) {
  // Tail, body, mane and head follow from back to front, and each has an outline of its own where
  // it overlaps the one before.
  c.over(kLine, [&] { c.strip({{62, 40, 3}, {74, 36, 3}, {74, 24, 4}}, kStoneOf); });
  c.over(kLine, [&] {
    c.ellipse(52, 40, 17, 13, kStoneOf), c.strip({{50, 36, 13}, {28, 36, 13}}, kStoneOf),
        c.rect(8, 42, 56, 9, kStoneOf);
  });
  c.over(kLine, [&] {
    // Eleven tufts of radius 6 lie on a ring about (24, 22), the centre of the head. The head,
    // painted next, covers their inner parts and leaves a fringe.
    for (double angle = 0; angle < 6.2; angle += 0.6)
      c.ellipse(24 + 15 * std::cos(angle), 22 + 14 * std::sin(angle), 6, 6, kRose);
  });
  c.over(kLine, [&] {
    c.ellipse(24, 22, 14, 12, kStoneOf), c.ellipse(13, 11, 4, 4, kStoneOf), c.ellipse(35, 11, 4, 4, kStoneOf);
  });
  for (const double x : {18.0, 30.0}) carve(c, {{x - 3, 19, 0.8}, {x, 21, 1.2}, {x + 3, 19, 0.8}}, kStoneOf);
  c.polygon({{21, 24}, {27, 24}, {24, 28}}, kRose.dark),
      c.strip({{19, 29, 0.8}, {24, 30, 0.9}, {29, 29, 0.8}}, kLine);
  slab(c, 2, 50, 76, 11, kStoneOf);
};

// The drawings above are copied into standing here, so this stays below them, as in Swamp. The
// banner hangs and goes straight to outlined, with no row cut off; the niches, the sun sign, the
// paw and the pipes make their own canvases and are entered as they are.
const Album::Page pages([] {
  enterThings("tomb", {standing(192, 146, idol),
                       standing(194, 106, coffin),
                       niche(bigFish),
                       niche(moon),
                       niche(cats),
                       niche(greatEye),
                       standing(144, 156, wheel),
                       standing(208, 112, workshop),
                       standing(40, 128, column),
                       standing(66, 48, stump),
                       standing(72, 44, jars),
                       standing(48, 80, mummy),
                       [] { return outlined(48, 88, banner, kLine); },
                       standing(80, 60, lion),
                       sunSign,
                       coldFoot,
                       standing(124, 60, store),
                       standing(176, 106, lesson),
                       pipe,
                       pipeEnd,
                       standing(7, 64, icing)});
});
}}  // namespace Tombs
