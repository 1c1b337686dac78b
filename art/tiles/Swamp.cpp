// What grows and hangs in the jungle, what its people have built there, and what lies on its shore.
#include <cmath>

#include "Album.h"
#include "Dice.h"
#include "backgrounds/Motifs.h"
#include "tiles/Details.h"
#include "tiles/Family.h"
#include "tiles/TownParts.h"

namespace Swamp { namespace {
// The three colours of a set run from dark through base to light.
constexpr Tones kTrunk{0x4C2C4C, 0x7C4C5C, 0xB88474}, kVine{0x1C7C50, 0x4CBC58, 0xB8F078},
    kFrond{0x125C58, 0x249068, 0x84D470}, kBamboo{0xA8704C, 0xDCA468, 0xFFDCA0},
    kThatch{0x94604C, 0xC89460, 0xF0C888}, kPetal{0xB03C78, 0xF06C98, 0xFFC0CC};
constexpr Color kLine = 0x2C1830;

// Hands back a function, so nothing is drawn until that is called; the capture is by value because
// the parameters are gone by then. The canvas has one row more than the picture and the crop takes
// it off again, so a shape can run down to the ground without an outline closing it from below.
std::function<Canvas()> standing(int width, int height, Drawing draw) {
  return [=] { return outlined(width, height + 1, draw, kLine).cropped(0, 0, width, height); };
}

// A knot is x, y and thickness. The leaf is thickest halfway out: with side -1 and size 7 from (8,
// 24) it passes (4.5, 24.7) and has its tip at (1, 27.5).
void leaf(Canvas& c, Point from, double side, double size, Tones green) {
  c.strip({{from.x, from.y, 0.8},
           {from.x + side * size * 0.5, from.y + size * 0.1, size * 0.24},
           {from.x + side * size, from.y + size * 0.5, 0.4}},
          green);
}

void flower(Canvas& c, Point at, double size) {
  c.over(kLine, [&] {
    // The petals' centres lie 0.6 of the size from the middle and their radius is 0.5 of it, so
    // neighbours overlap and the flower reaches 1.1 times its size. At size 6 around (8, 22), as
    // in vineEnd, it spans x 1.4 to 14.6 and stays within 16 columns.
    for (int i = 0; i < 5; ++i) {
      const Point petal = around(at, size * 0.6, i * kTurn / 5 - 1.6);
      c.ellipse(petal.x, petal.y, size * 0.5, size * 0.5, kPetal);
    }
    c.ellipse(at.x, at.y, size * 0.32, size * 0.32, kOrange);
  });
}

// The cats hang on it, so it is lighter than all leaves. It goes on in the next one.
Canvas vine() {
  return strip(
      16, 64,
      [](Canvas& c) {
        std::vector<Knot> stem;
        // One full wave in 64 rows, the height of the picture, puts the stem at x 8 at top and
        // bottom alike, so the next copy joins on. The knots begin above the picture and end below
        // it, so neither end of the stem shows. Adding 0.0 makes y a double, since braces refuse
        // an int variable there.
        for (int y = -8; y <= 72; y += 8) stem.push_back({8 + 1.6 * std::sin(y * kTurn / 64), y + 0.0, 1.9});
        c.strip(stem, kVine);
        for (int y = -2; y < 64; y += 7) c.line({6, y + 3.0}, {10, y + 0.0}, kVine.dark);
        // The first element names the type, and the bare braces after it are read as the same.
        for (const auto& [y, side] : {std::pair(8, 1), {24, -1}, {39, 1}, {56, -1}})
          leaf(c, {8, y + 0.0}, side, 7, kVine);
      },
      kLine);
}

Canvas vineEnd() {
  return strip(
             16, 32,
             [](Canvas& c) {
               // Starts above the edge at x 8 with the vine's own thickness, 1.9, and so carries
               // on the stem above it; then it thins towards the flower.
               c.strip({{8, -8, 1.9}, {8.5, 4, 1.9}, {7, 14, 1.7}, {8, 20, 1.3}}, kVine);
               leaf(c, {8, 5}, -1, 7, kVine), flower(c, {8, 22}, 6);
             },
             kLine)
      .cropped(0, 0, 16, 32);
}

// x is the middle of the trunk, and the furrows stand at fixed shares of its radius. They sway
// once in 64 rows, and the grain changes with blocks of 8 rows and comes round after 64, so the
// bark carries on when a trunk of that height repeats. Where the grain is too low, the furrow is
// broken for that block.
void bark(Canvas& c, double x, double radius, int from, int to) {
  c.within({kTrunk}, [&] {
    for (const double u : {-0.5, -0.1, 0.25, 0.6})
      for (int y = from; y < to; ++y)
        if (grain(u * 50, y / 8 % 8) > -0.35)
          c.dot(x + u * radius + 1.3 * std::sin(y * kTurn / 64 + u * 9), y,
                u < 0 ? mix(kTrunk.base, kTrunk.dark, 0.6) : kTrunk.dark);
  });
}

// Repeats downwards.
Canvas trunk() {
  return strip(
      48, 64,
      [](Canvas& c) {
        c.rect(7, -8, 34, 80, kTrunk.base), c.rect(7, -8, 6, 80, kTrunk.light),
            c.rect(33, -8, 8, 80, kTrunk.dark);
        bark(c, 24, 16, -4, 68);
      },
      kLine);
}

// foot is the y of the ground, reach the spread of the longest roots. The long pair comes first
// and the short pair is painted over it, so the near roots cover the far ones. With reach 46 about
// x 48 they span 2 to 94 of 96 columns.
void buttresses(Canvas& c, double x, double foot, double reach) {
  for (const double side : {-1.0, 1.0, -0.55, 0.6})
    c.over(kLine, [&] {
      c.polygon({{x + side * 10, foot - 46 + std::abs(side) * 6},
                 {x + side * reach * 0.62, foot - 12},
                 {x + side * reach, foot + 1},
                 {x + side * (reach - 17), foot + 1},
                 {x + side * 4, foot - 16}},
                kTrunk);
    });
}

Drawing foot = [](Canvas& c) {
  // Same width and shading as in trunk, so a 48-wide trunk set 24 columns in continues it: 24 + 7
  // = 31.
  c.rect(31, -4, 34, 70, kTrunk.base), c.rect(31, -4, 6, 70, kTrunk.light),
      c.rect(57, -4, 8, 70, kTrunk.dark);
  bark(c, 48, 16, 0, 64), buttresses(c, 48, 64, 46);
};

// 4 cells above the ground it has a deck, from edge to edge.
Drawing treeHouse = [](Canvas& c) {
  // Order is depth here: trunk and roots, then struts, ladder and hut, and after them the deck,
  // which passes in front of the struts' upper ends and the ladder.
  c.rect(66, -4, 44, 130, kTrunk.base), c.rect(66, -4, 7, 130, kTrunk.light),
      c.rect(99, -4, 11, 130, kTrunk.dark);
  bark(c, 88, 21, 0, 126), buttresses(c, 88, 126, 62);
  for (const double side : {-1.0, 1.0})
    c.over(kLine, [&] { c.rod({88 + side * 18, 98}, {88 + side * 62, 68}, 2.2, kBamboo); });
  c.over(kLine, [&] {  // the ladder, which they have pulled up
    for (const int x : {140, 152}) c.rect(x, 62, 2, 24, kBamboo.base);
    for (int y = 70; y < 86; y += 7) c.rect(139, y, 16, 2, kBamboo.light);
  });
  for (const int y : {88, 92}) c.over(kLine, [&] { c.ellipse(147, y, 10, 3.4, kBamboo); });
  c.over(kLine, [&] {  // the hut
    c.rect(48, 32, 80, 31, kBamboo.base);
    for (int x = 48; x < 128; x += 5)
      c.rect(x, 32, 1, 31, kBamboo.dark), c.rect(x + 1, 32, 1, 31, kBamboo.light);
    c.rect(48, 44, 80, 2, kBamboo.dark);
  });
  // The second arch is 2 smaller at the top and the sides but ends on the same row, so the frame
  // stays open at the threshold.
  TownParts::arch(c, 76, 38, 22, 25, kLine), TownParts::arch(c, 78, 40, 18, 23, 0x4C2C4C);
  c.over(kLine, [&] {  // thatch
    c.polygon({{36, 38}, {58, 12}, {118, 12}, {140, 38}}, kThatch.base);
    // The straws fan out. Their tops keep 0.55 of the distance from the middle, 88, so the one
    // that ends at x 38 starts at 60.5, just inside the ridge.
    for (int x = 38; x < 140; x += 4)
      c.strip({{88 + (x - 88) * 0.55, 12, 0.6}, {x + 0.0, 40.0 + x * 7 % 4, 1.4}},
              x % 8 < 4 ? kThatch.dark : kThatch.light);
    c.rect(56, 10, 64, 4, kThatch.light);
  });
  for (const int x : {53, 109})
    c.rect(x, 45, 14, 12, kLine), c.rect(x + 1, 46, 12, 10, Color(0xFFD890)), c.rect(x + 6, 46, 2, 10, kLine);
  c.over(kLine, [&] {  // who lives here
    c.ellipse(88, 24, 9, 10, kFrond), c.ellipse(84, 22, 2.6, 2.6, kWhite.base),
        c.ellipse(92, 22, 2.6, 2.6, kWhite.base);
    c.rect(83, 28, 10, 3, kWhite.base);
  });
  c.dot(84, 22, kLine), c.dot(92, 22, kLine);
  for (const int x : {85, 88, 91}) c.rect(x, 28, 1, 3, kLine);
  c.over(kLine, [&] {
    c.rect(1, 64, 174, 6, kBamboo.base), c.rect(1, 64, 174, 2, kBamboo.light),
        c.rect(1, 69, 174, 1, kBamboo.dark);
    for (int x = 12; x < 174; x += 15) c.rect(x, 64, 1, 6, kBamboo.dark);
  });
  // The railings stand beside the hut; from 43 to 134 the deck stays open before its door.
  for (const int x : {6, 40, 134, 168}) c.over(kLine, [&] { c.rect(x, 50, 3, 14, kBamboo); });
  garland(c, {8, 52}, {41, 52}, 5, kBamboo.dark), garland(c, {135, 52}, {169, 52}, 5, kBamboo.dark);
  for (const int x : {22, 152}) {
    c.rect(x, 70, 1, 6, kLine);
    c.over(kLine, [&] { c.ellipse(x + 0.5, 80, 4, 4.5, TownParts::kLamplight); });
  }
};

// Somebody up there has eight of them.
Drawing eyes = [](Canvas& c) {
  c.rect(16, 24, 4, 24, kBamboo), c.polygon({{2, 5}, {33, 2}, {34, 27}, {4, 29}}, kBamboo);
  for (const auto& [x, y, size] :
       {Knot(12, 13, 3.4), {23, 12, 3.4}, {8, 20, 2}, {15, 21, 2}, {21, 20, 2}, {28, 19, 2}})
    c.ellipse(x, y, size, size, kLine), c.dot(x - 1, y - 1, kWhite.light);
  c.rect(17, 0, 1, 8, kLine);
};

// They rise on mud, before the cats.
Canvas blisters(bool isLarge) {
  constexpr Color kMud = 0xA46C68, kRim = 0x5C3450, kSheen = 0xFFDCC8;
  Canvas c(isLarge ? 48 : 24, 12);
  const auto blister = [&](double x, double size) {
    // The centres lie at y 12, just below the last row, so the upper half of the circles shows and
    // makes domes. Rim, mud, shade and glint are painted over one another and need this order.
    c.ellipse(x, 12, size + 1, size + 1, kRim), c.ellipse(x, 12, size, size, kMud);
    c.ellipse(x + size * 0.1, 12 + size * 0.2, size * 0.8, size * 0.9, mix(kMud, kRim, 0.25));
    c.ellipse(x - size * 0.4, 12 - size * 0.5, size * 0.26 + 0.4, size * 0.2 + 0.4, kSheen);
    if (size > 4) c.dot(x + size * 0.55, 12 - size * 0.4, mix(kMud, kSheen, 0.6));
  };
  if (isLarge)
    blister(38, 3), blister(13, 8), blister(27, 5.5);
  else
    blister(17, 3), blister(8, 5);
  return c;
}

// A flower as large as a cat. It smells of fish.
Drawing bloom = [](Canvas& c) {
  for (const auto& [side, size] : {Point(-1, 30), {1, 30}, {-1, 20}, {1, 22}})
    c.over(kLine, [&] {
      c.strip({{36, 47, 2},
               {36 + side * size * 0.6, 34 + (30 - size) * 0.3, 5},
               {36 + side * size * 1.08, 44, 0.8}},
              kFrond);
    });
  c.over(kLine, [&] { c.strip({{36, 48, 3}, {35, 36, 2.4}, {36, 28, 3}}, kFrond); });
  // The outer petals come first and the upright one last, so it lies in front. placed moves the
  // origin to (36, 28) and turns it, so one set of corners serves for all five; unturned, the tip
  // is at y 1.
  for (const double turn : {-1.25, 1.25, -0.65, 0.65, 0.0})
    c.over(kLine, [&] {
      c.placed({{36, 28}, turn}, [&] {
        c.polygon({{-3, 2}, {-8, -14}, {0, -27}, {8, -14}, {3, 2}}, kPetal);
        for (const Point p : {Point(-3, -10), {3, -14}, {0, -19}})
          c.ellipse(p.x, p.y, 1.3, 1.3, kPetal.light);
      });
    });
  c.over(kLine, [&] { c.ellipse(36, 27, 8, 5, kPetal.dark), c.ellipse(36, 26, 5, 2.6, kLine); });
};

// Roots that stand in the water.
Drawing mangrove = [](Canvas& c) {
  // Longest reach first, so the inner roots stand before the outer ones. They run to y 66, past
  // the picture's 64 rows, so their tips are cut off.
  for (const auto& [x, reach] : {Point(48, -42), {48, 42}, {48, -24}, {48, 26}, {48, -7}, {48, 9}})
    c.over(kLine, [&] {
      c.strip({{x, 8, 4}, {x + reach * 0.62, 20, 3.4}, {x + reach * 0.95, 44, 2.6}, {x + reach, 66, 1.8}},
              kTrunk);
    });
  balls(c, {{34, 8, 7}, {62, 8, 7}, {48, 6, 9}}, kFrond, {.scallops = 0.3});
};

// Leaves as long as a cat.
Drawing banana = [](Canvas& c) {
  for (const auto& [lean, height] :
       {Point(-33, 24), {33, 26}, {-8, 36}, {10, 33}, {-22, 36}, {23, 34}, {-30, 9}, {31, 10}}) {
    // Leaves that lean far hang, and upright ones rise: a lean of 33 gives 13.2, which lowers the
    // tip, but a lean of -8 gives -19.3 and puts the tip at 64 - 36 - 19.3 = 8.7.
    const double droop = std::abs(lean) * 0.4 - (33 - std::abs(lean)) * 0.9;
    const auto leaf = [&, lean = lean, height = height](double width) {
      return std::vector<Knot>{{40, 64, 0.5 + width * 0.2},
                               {40 + lean * 0.35, 64 - height * 0.7, 0.5 + width * 0.7},
                               {40 + lean * 0.7, 64 - height, 0.5 + width},
                               {40 + lean * 1.12, 64 - height + droop, 0.5}};
    };
    // The same curve twice: width 5 makes the blade, width 0 the thin rib along its middle.
    c.over(kLine, [&] { c.strip(leaf(5), kFrond); });
    c.strip(leaf(0), kFrond.light);
  }
};

// It floats, more or less.
Drawing raft = [](Canvas& c) {
  c.over(kLine, [&] { c.rect(50, 4, 3, 54, kBamboo); });
  c.over(kLine, [&] { c.polygon({{54, 8}, {88, 16}, {84, 46}, {54, 50}}, kWhite); });
  c.over(kLine, [&] { c.rect(64, 20, 11, 10, kPink.base); });
  fish(c, 68, 39, 18, kRed.dark);
  // Logs 10.5 apart with a radius of 5.6 overlap a little, so no gap shows. The beam that follows
  // hides the foot of the mast.
  for (int i = 0; i < 9; ++i)
    c.over(kLine, [&] {
      c.ellipse(9 + i * 10.5, 62, 5.6, 5.2, kBamboo), c.ellipse(9 + i * 10.5, 62, 2, 1.8, kBamboo.dark);
    });
  c.over(kLine, [&] { c.rect(2, 55, 98, 4, kBamboo); });
  for (const int x : {14, 46, 78}) c.rect(x, 55, 3, 10, kWhite.dark);
};

Drawing bench = [](Canvas& c) {
  constexpr Tones kDriftwood{0x9C8480, 0xD0B8A8, 0xFFF0DC};
  for (const int x : {14, 52})
    c.over(kLine, [&] { c.strip({{x + 0.0, 16, 3}, {x + (x < 30 ? -3.0 : 3.0), 29, 3.4}}, kDriftwood); });
  c.over(kLine, [&] { c.strip({{3, 11, 2.4}, {20, 14, 4.2}, {46, 13, 4}, {66, 9, 2.2}}, kDriftwood); });
  c.over(kLine, [&] { c.strip({{52, 12, 1.8}, {60, 4, 1.4}, {66, 3, 0.8}}, kDriftwood); });
  for (const int x : {16, 30, 42}) c.rect(x, 13, 7, 1, kDriftwood.dark);
};

// It hangs from the leaves; its seat is 52 below them.
Drawing swing = [](Canvas& c) {
  // The ropes begin 4 rows above the picture, so they run out of its top edge.
  for (const int x : {4, 26}) c.over(kLine, [&] { c.rect(x, -4, 2, 58, kFrond); });
  c.over(kLine, [&] { c.rect(1, 52, 30, 4, kBamboo), c.rect(1, 52, 30, 1, kBamboo.light); });
};

// Globals of one file are initialised in the order of their definition, so the drawings above are
// ready when this one is built; keep it last. The banana's highest tip is near y 8, so its crop
// takes 6 empty rows off the top and leaves the foot where it was.
const Album::Page pages([] {
  enterThings("vine", {vine, vineEnd});
  enterThings("swamp", {standing(176, 128, treeHouse), trunk, standing(96, 64, foot), standing(36, 48, eyes),
                        standing(72, 48, bloom), standing(96, 64, mangrove),
                        [] { return standing(80, 64, banana)().cropped(0, 6, 80, 58); },
                        standing(102, 68, raft), standing(70, 32, bench), standing(32, 58, swing)});
  enterThings("blister", {[] { return blisters(true); }, [] { return blisters(false); }});
});
}}  // namespace Swamp
