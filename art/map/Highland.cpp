// What makes the third page a country of its own: water that falls, a cable car, a chapel, and life in the
// snow.
#include "map/Country.h"

namespace Highland { namespace {
constexpr Hour kMidnight{0x232C68, 0.35};
constexpr Tones kDrift{0xA8BCE8, 0xE4EEFC, 0xFFFFFF}, kRock{0x5F5F86, 0x8B86A4, 0xB8B0C4};
constexpr Color kWater = 0x5CC0F2, kFoam = 0xD6F6FF;

// It falls from the heights, passes below the bridge and feeds the lake.
Canvas brook() {
  Canvas c(110, 98);
  const auto bed = [&](double wider, double down, Color color) {
    c.strip({{90, 14 + down, 7 + wider},
             {94, 34 + down, 6 + wider},
             {92, 54 + down, 6 + wider},
             {80, 68 + down, 6.3 + wider},
             {60, 71 + down, 6 + wider},
             {40, 71 + down, 6 + wider},
             {24, 78 + down, 6.5 + wider},
             {16, 96 + down, 8 + wider}},
            color);
  };
  bed(2, 0, 0x4E9060), bed(1, -0.5, 0x7E6A58), bed(0, 0, kFoam), bed(-1, 0.8, 0x4C9AD8),
      bed(-1.4, 1.6, kWater);
  c.within({kWater}, [&] {
    for (const Point at :
         {Point(90, 40), {94, 50}, {82, 66}, {66, 71}, {46, 73}, {30, 74}, {18, 86}, {92, 32}})
      c.rect(at.x - 3, at.y, 6, 1, 0xA8E4FC);
  });
  c.over(0x5A5478, [&] { c.polygon({{74, 24}, {76, 4}, {84, 0}, {98, 0}, {106, 6}, {108, 24}}, kRock); });
  c.rect(83, 1, 15, 26, kFoam);
  for (int x = 83; x < 98; x += 3) c.rect(x, 2 + x % 4, 1, 22, kWater);
  for (const Knot k : {Knot(82, 27, 4), {90, 29, 5}, {99, 27, 4}}) c.ellipse(k.x, k.y, k.radius, 3, kFoam);
  return c;
}

// Its cabins have ears. Nobody has ever seen who runs it.
Canvas cableCar() {
  return thing(148, 78, [](Canvas& c) {
    c.strip({{8, 58, 0.5}, {44, 48, 0.5}, {74, 30, 0.5}, {108, 22, 0.5}, {140, 6, 0.5}}, kInk.light);
    for (const auto& [x, y] : {std::pair(74, 30), {140, 6}}) {
      c.rect(x - 1, y, 3, 26, kSilver), c.rect(x - 6, y - 1, 13, 3, kRed),
          c.rect(x - 4, y + 24, 9, 3, kStone);
    }
    for (const auto& [x, y] : {std::pair(44, 48), {108, 22}})
      c.over(kThingOutline, [&, x = x, y = y] {
        c.rect(x - 0.5, y, 1, 6, kInk.base);
        c.polygon({{x - 8.0, y + 9.0},
                   {x - 7.0, y + 3.0},
                   {x - 3.0, y + 7.0},
                   {x + 3.0, y + 7.0},
                   {x + 7.0, y + 3.0},
                   {x + 8.0, y + 9.0}},
                  kRed);
        c.rect(x - 8, y + 7, 16, 12, kRed), c.rect(x - 6, y + 9, 5, 5, kSky),
            c.rect(x + 1, y + 9, 5, 5, kSky);
      });
    c.over(kThingOutline, [&] {
      c.rect(1, 58, 22, 19, kWood), c.polygon({{0, 59}, {5, 50}, {19, 50}, {25, 59}}, kRed),
          c.rect(8, 65, 7, 12, kWine.base);
    });
  });
}

Canvas chapel() {
  return thing(
      46, 70,
      [](Canvas& c) {
        c.rect(14, 42, 29, 27, kStone), c.polygon({{12, 44}, {18, 30}, {40, 30}, {45, 44}}, kLavender);
        c.over(kThingOutline, [&] {
          c.rect(3, 28, 14, 41, kStone), c.polygon({{1, 29}, {12, 4}, {19, 29}}, kLavender),
              c.rect(11, 0, 2, 7, kSilver), c.rect(9, 2, 6, 1, kSilver);
        });
        c.rect(7, 33, 6, 7, kInk.dark);
      },
      kOutline, kMidnight,
      [](Canvas& c) {
        c.rect(8, 34, 4, 3, kLamp), c.rect(9, 37, 2, 1, kGlow);
        for (const int x : {21, 29, 37}) window(c, x, 50, 3, 8);
        c.rect(7, 60, 6, 9, kGlow);
      });
}

// Three houses under one blanket.
Canvas hamlet() {
  return thing(
      76, 42,
      [](Canvas& c) {
        for (const auto& [x, y, wall] : {std::tuple(26, 4, kWood), {2, 12, kBrown}, {48, 12, kTerracotta}})
          c.over(kThingOutline, [&, x = x, y = y, wall = wall] {
            c.rect(x + 3, y + 11, 20, 42 - y - 12, wall);
            c.polygon({{x + 0.0, y + 14.0}, {x + 7.0, y + 1.0}, {x + 19.0, y + 1.0}, {x + 26.0, y + 14.0}},
                      kDrift);
            c.rect(x + 17, y - 3, 4, 6, kStone);
          });
      },
      kThingOutline, {0x6A78C8, 0.15},
      [](Canvas& c) {
        for (const auto& [x, y] : {std::pair(32, 20), {41, 20}, {8, 29}, {17, 29}, {54, 29}, {63, 29}})
          window(c, x, y);
      });
}

// A cat of snow, as high as a house. It took all winter.
Canvas snowCat() {
  return thing(
      44, 50,
      [](Canvas& c) {
        c.strip({{32, 44, 4}, {41, 36, 3.4}, {39, 25, 2.6}}, kDrift), c.ellipse(20, 37, 15, 13, kDrift);
        c.over(kDrift.dark, [&] {
          c.polygon({{6, 16}, {7, 1}, {17, 9}}, kDrift), c.polygon({{34, 16}, {33, 1}, {23, 9}}, kDrift),
              c.ellipse(20, 17, 14, 11, kDrift);
        });
        c.rect(13, 15, 3, 4, kOutline), c.rect(24, 15, 3, 4, kOutline),
            c.polygon({{18, 20}, {22, 20}, {20, 23}}, kOrange.base);
        c.rect(9, 26, 22, 3, kRed), c.rect(26, 28, 4, 9, kRed);
      },
      0x3F6CB0);
}

// Where it comes out of the mountain it is too hot to freeze.
Canvas hotSpring() {
  Canvas c(56, 34);
  c.ellipse(28, 21, 27, 12, Color(0x8498D0)), c.ellipse(28, 20, 26, 11, kRock),
      c.ellipse(28, 21, 22, 8.5, Color(0x3C8CB0)), c.ellipse(28, 22, 21, 7, Color(0x6CD0D0));
  c.over(kThingOutline, [&] { c.ellipse(20, 19, 4.5, 4, kBrown), c.ellipse(20, 20, 3, 2.6, kPeach.base); });
  c.dot(18, 19, kOutline), c.dot(21, 19, kOutline), c.rect(17, 14, 6, 2, kWhite.light);
  for (const Knot k : {Knot(34, 12, 3), {38, 6, 2.4}, {12, 9, 2.2}})
    c.ellipse(k.x, k.y, k.radius * 1.5, k.radius, kDrift.light);
  return c;
}

// Down the slope, round every tree but one.
Canvas piste() {
  Canvas c(96, 62);
  for (const int shift : {0, 4})
    c.strip({{86.0 + shift, 0, 0.6},
             {70.0 + shift, 12, 0.6},
             {84.0 + shift, 24, 0.6},
             {54.0 + shift, 34, 0.6},
             {58.0 + shift, 46, 0.6},
             {22.0 + shift, 52, 0.6},
             {4.0 + shift, 60, 0.6}},
            0x9CB0E0);
  for (const auto& [x, y, cloth] :
       {std::tuple(64, 10, kRed), {92, 20, kBlue}, {48, 32, kRed}, {68, 42, kBlue}, {20, 44, kRed}})
    c.rect(x, y - 8, 1, 9, kInk.base), c.rect(x + 1, y - 8, 5, 4, cloth);
  return c;
}

// The wind has made it; in its shadow the snow is blue.
Canvas dune() {
  Canvas c(72, 20);
  c.strip({{2, 17, 0.5}, {22, 13, 3}, {40, 8, 5}, {56, 12, 5}, {70, 18, 0.8}}, 0xB8C8F0);
  c.strip({{2, 16, 0.4}, {22, 10, 2.6}, {38, 5, 3}, {50, 7, 2.4}, {62, 13, 0.8}}, kDrift.light);
  return c;
}

Canvas iceFall() {
  return thing(
      52, 58,
      [](Canvas& c) {
        c.polygon({{1, 57}, {4, 22}, {12, 6}, {24, 1}, {40, 5}, {48, 20}, {51, 57}}, kRock);
        c.polygon({{10, 8}, {24, 1}, {42, 6}, {46, 14}, {6, 16}}, kDrift);
        for (const auto& [x, length] : {std::pair(14, 34), {20, 46}, {26, 50}, {32, 44}, {38, 30}})
          c.over(0x4C9AD8, [&, x = x, length = length] {
            c.polygon({{x - 3.0, 9}, {x + 4.0, 9}, {x + 2.0, 8.0 + length}, {x + 0.0, 8.0 + length}},
                      Tones(0x70B8E8, 0x9CDCF8, 0xE8FCFF));
          });
        c.ellipse(26, 56, 18, 4, kDrift);
      },
      0x3A3860);
}

// The cheese is turned every day, which takes two.
Canvas dairy() {
  return thing(62, 40, [](Canvas& c) {
    c.rect(4, 20, 34, 19, kWood), c.rect(4, 32, 34, 7, kRock);
    c.over(kThingOutline, [&] { c.polygon({{0, 22}, {8, 6}, {34, 6}, {42, 22}}, kBrown); });
    for (int x = 8; x < 36; x += 7) c.ellipse(x, 12 + x % 3 * 3, 1.6, 1.4, kRock);
    window(c, 9, 25), window(c, 28, 25), c.rect(18, 26, 6, 13, kWine.base);
    c.over(kThingOutline, [&] { c.ellipse(50, 30, 9, 9, kSand); });
    for (const Point hole : {Point(47, 27), {53, 31}, {48, 34}})
      c.ellipse(hole.x, hole.y, 1.6, 1.6, kSand.dark);
  });
}

Canvas pasture() {  // a fence with a gap, and who has found it
  return thing(84, 30, [](Canvas& c) {
    for (const int x : {2, 14, 26, 58, 70, 80}) c.rect(x, 12, 3, 16, kWood);
    for (const int y : {15, 21}) c.rect(2, y, 27, 2, kWood), c.rect(58, y, 25, 2, kWood);
    c.over(kThingOutline, [&] {
      c.ellipse(43, 17, 8, 6, kWhite), c.rect(37, 21, 2, 7, kInk.base), c.rect(47, 21, 2, 7, kInk.base);
    });
    c.over(kThingOutline, [&] { c.ellipse(34, 13, 4, 3.5, kInk.light); });
    c.dot(33, 12, kWhite.light);
  });
}

const Album::Page pages([] {
  enter("map_highland_tile_", 1,
        {brook, cableCar, chapel, hamlet, snowCat, hotSpring, piste, dune, iceFall, dairy, pasture});
});
}}  // namespace Highland
