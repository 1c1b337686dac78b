// What stands on the frozen lake, over it and below it.
#include <cmath>

#include "Album.h"
#include "backgrounds/Motifs.h"
#include "tiles/ColdParts.h"
#include "tiles/Details.h"
#include "tiles/Family.h"

namespace FrozenLake { namespace {
using namespace ColdParts;

void lodgeFront(Canvas& c) {
  c.over(kLine, [&] {  // its porch, with a gable of its own
    c.polygon({{48, 66}, {80, 36}, {112, 66}}, kLog);
  });
  fish(c, 81, 57, 24, kPowder.light);
  snow(c, {{48, 64, 4}, {64, 48, 4.5}, {80, 34, 5}, {96, 48, 4.5}, {112, 64, 4}}, 5);
  icicles(c, 12, 68, 32, 2), icicles(c, 116, 68, 32, 4);
  for (const int x : {50, 105}) c.over(kLine, [&] { c.rect(x, 68, 5, 44, kLog); });
  c.over(kLine, [&] { c.rect(70, 76, 22, 36, kScarlet); });
  c.rect(72, 78, 18, 1, kScarlet.light), c.rect(80, 80, 1, 30, kScarlet.dark),
      c.ellipse(81, 86, 4, 4, TownParts::kLamplight), c.rect(87, 95, 2, 3, kBrass.light);
  pane(c, 23, 76, 20, 20), pane(c, 118, 76, 20, 20);
  c.onArt([&] { c.ellipse(33, 90, 4, 5, kNavy.light), c.ellipse(33, 88, 1, 1, kOrange.base); });
  c.strip({{57, 74, 0.6}, {81, 78, 0.6}, {104, 74, 0.6}}, kLine);
  for (const int x : {63, 98}) c.placed({{x + 0.0, 83}, kTurn / 4}, [&] { fish(c, 0, 0, 12, kSteel.light); });
  c.over(kLine, [&] { c.rect(104, 104, 18, 8, kLog); });  // firewood
  for (int i = 0; i < 3; ++i)
    c.over(kLine, [&] { c.ellipse(142 + i % 2 * 5 - 2, 108 - i * 4.0, 4, 4, kLog.light); });
  snow(c, {{12, 114, 4}, {24, 114, 4}, {36, 115, 3}}, 7),
      snow(c, {{126, 115, 3}, {140, 114, 4}, {152, 114, 4}}, 8);
  snow(c, {{60, 114, 4}, {72, 107, 7}, {84, 102, 9}, {94, 108, 7}, {104, 114, 4}},
       9);  // nobody gets in today
  c.rect(60, 111, 45, 6, kPowder.base);
}

// Who lives here and hurts nobody: the penguins do.
void hare(Canvas& c, double x, double foot, Tones scarf) {
  for (const double u : {-3.5, 3.5}) {
    c.over(kLine, [&] { c.strip({{x + u * 0.8, foot - 18, 1.8}, {x + u * 1.2, foot - 28, 1.8}}, kPowder); });
    c.strip({{x + u * 0.9, foot - 19, 0.7}, {x + u * 1.2, foot - 27, 0.7}}, kPink.light);
  }
  c.over(kLine, [&] { c.ellipse(x, foot - 6, 6.5, 7, kPowder); });
  c.over(kLine, [&] { c.ellipse(x, foot - 14, 7, 6, kPowder.light); });
  for (const double u : {-3.5, 2.5}) c.rect(x + u - 0.5, foot - 16, 2, 3, kOutline);
  c.rect(x - 1, foot - 12, 2, 1, kPink.base);
  c.rect(x - 5, foot - 9, 11, 3, scarf.base);
}

// The anglers' lodge. The fish that got away is on the roof.
Drawing lodge = [](Canvas& c) {
  c.over(kLine, [&] { c.rect(118, 3, 16, 32, kSteel); });
  for (int y = 9; y < 34; y += 6)
    c.rect(119, y, 14, 1, kSteel.dark), c.rect(122 + y % 4 * 2, y - 5, 1, 5, kSteel.dark);
  logs(c, 16, 46, 128, 7);
  c.over(kLine, [&] { c.polygon({{6, 50}, {42, 17}, {118, 17}, {154, 50}}, kPlank); });
  snow(c, {{8, 45, 6}, {26, 28, 7}, {46, 16, 7}, {80, 14, 8}, {114, 16, 7}, {134, 28, 7}, {152, 45, 6}}, 3);
  c.placed({{0, -16}}, [&] { lodgeFront(c); });
};

// It froze within a night. Not everybody had left it.
Drawing waterfall = [](Canvas& c) {
  const auto column = [&](double x, double top, double foot, double radius, Tones ice) {
    c.over(kIceLine, [&] {
      c.strip({{x, top, radius},
               {x + 1, (top + foot) / 2, radius * 0.85},
               {x - 1, foot - radius, radius * 0.5},
               {x, foot, 0.6}},
              ice);
    });
    c.strip({{x - radius * 0.4, top + 6, 0.8}, {x - radius * 0.25, (top + foot) / 2, 0.7}}, ice.light);
  };
  const Tones deep{0x2C68B0, 0x4C9CD4, 0x84D4EC}, middle{0x3C84C4, 0x70C0E4, 0xB4ECF8};
  c.rect(22, 16, 132, 144, deep.dark);
  Dice dice(4);
  for (int x = 24; x < 158; x += 11) column(x, 14, dice(124, 166), 8, deep);
  for (int x = 18; x < 164; x += 17) column(x, 12, dice(60, 150), 9, middle);
  for (const auto& [x, y, turn] : {std::tuple(44, 104, 0.7), {136, 92, 2.4}})  // those in it
    c.placed({{x + 0.0, y + 0.0}, turn}, [&] { fish(c, 0, 0, 22, 0x245090); });
  for (const auto& [x, foot] :
       {std::pair(14, 118), {36, 62}, {62, 46}, {88, 34}, {114, 50}, {138, 78}, {161, 128}})
    column(x, 10, foot, 10, kGlaze);
  for (const auto [x, y, radius] : {Knot(12, 15, 14),
                                    {166, 15, 13},
                                    {40, 10, 19},
                                    {146, 11, 15},
                                    {68, 14, 12},
                                    {120, 12, 16},
                                    {92, 8, 21}})
    c.over(kIceLine, [&, x = x, y = y, radius = radius] { c.ellipse(x, y, radius, radius * 0.42, kGlaze); }),
        c.strip({{x - radius * 0.6, y - 1.0, 0.9}, {x, y - radius * 0.2, 0.9}}, 0xFFFFFF);
  c.placed({{90, 112}, 0.62}, [&] {  // a canoe, and who saw it coming
    c.over(kLine, [&] { c.rect(16, -30, 3, 34, kLog), c.ellipse(17.5, -32, 4, 7, kLog); });
  });
  hare(c, 84, 110, kSpruce);
  c.placed({{90, 112}, 0.62}, [&] {
    c.over(kLine, [&] {
      c.polygon({{-48, -14},
                 {-40, -4},
                 {-24, -1},
                 {24, -1},
                 {40, -4},
                 {48, -14},
                 {46, 2},
                 {34, 12},
                 {-34, 12},
                 {-46, 2}},
                kScarlet);
    });
    c.rect(-40, 1, 80, 2, kPowder.light), c.rect(-34, 8, 68, 1, kScarlet.dark);
  });
  for (const auto& [x, tall] : {std::pair(24, 30), {52, 18}, {152, 34}, {120, 30}, {88, 16}})  // the splash
    for (const double lean : {-0.5, 0.45, 0.0})
      c.placed({{x + lean * 16, 174}, lean}, [&, tall = tall] {
        c.over(kIceLine, [&] {
          c.polygon({{-6, 0}, {-4, -tall * 0.7}, {0, -tall - 6.0}, {4, -tall * 0.7}, {6, 0}}, kGlaze);
        });
      });
  snow(c, {{6, 173, 6}, {40, 172, 6}, {88, 174, 5}, {132, 172, 6}, {170, 173, 6}}, 6);
};

// They have waited all winter for somebody to skate past, and count to the leap.
Drawing judges = [](Canvas& c) {
  c.over(kLine, [&] { c.rect(8, 52, 132, 40, kPlank); });
  for (int x = 8; x < 140; x += 12) c.rect(x, 53, 1, 39, kPlank.dark);
  const auto judge = [&](int x, Tones scarf, std::initializer_list<std::string_view> number) {
    hare(c, x, 53, scarf);
    c.over(kLine, [&] { c.rect(x + 13, 24, 2, 32, kLog.light); });
    c.over(kLine, [&] { c.rect(x + 9, 12, 16, 18, kWhite); });
    c.pixels(x + 15, 17, number, {{'#', kNavy.base}});
  };
  judge(34, kSpruce, {"####", "...#", "...#", ".###", "...#", "...#", "####"});
  judge(74, kScarlet, {"####", "...#", "...#", "####", "#...", "#...", "####"});
  judge(114, kBrass, {".#..", "##..", ".#..", ".#..", ".#..", ".#..", "###."});
  c.over(kLine, [&] { c.rect(4, 50, 140, 7, kLog); });
  snow(c, {{5, 50, 3}, {20, 49, 3}}, 2), snow(c, {{50, 50, 2.5}, {62, 50, 3}}, 3),
      snow(c, {{132, 50, 3}, {143, 50, 3}}, 4);
  garland(c, {8, 62}, {74, 62}, 9, kLine, {kScarlet.base, kPowder.light, kSpruce.light}),
      garland(c, {74, 62}, {140, 62}, 9, kLine, {kScarlet.base, kPowder.light, kSpruce.light});
  snow(c, {{2, 92, 4}, {26, 93, 3}}, 5), snow(c, {{122, 93, 3}, {146, 92, 4}}, 6);
};

constexpr Tones kWet{0x243C6C, 0x3C6490, 0x74A4BC}, kSail{0x7CA0C4, 0xB4D4E4, 0xE4F8F8};

void spar(Canvas& c, double y, double half) {
  c.over(kLine, [&] { c.strip({{88 - half, y + 2, 2.4}, {88, y, 3.6}, {88 + half, y - 3, 2.4}}, kWet); });
  for (double x = 90 - half; x < 86 + half; x += 19)
    c.over(kLine, [&] { c.rect(x, y - 4, 3, 9, kSail.dark); });
}

void mast(Canvas& c, int from, int to) {
  c.over(kLine, [&] { c.rect(82, from, 12, to - from, kWet); });
  for (int y = from + 14; y < to - 4; y += 32)
    c.rect(82, y, 12, 4, kSail.dark), c.rect(82, y, 12, 1, kSail.base);
}

// The mast of a ship that the ice has kept: its top, what goes on for as long as you like, and its bow.
Drawing crowsNest = [](Canvas& c) {
  mast(c, 14, 140);
  c.over(kLine, [&] { c.polygon({{94, 8}, {132, 4}, {122, 12}, {134, 22}, {94, 24}}, kScarlet); });
  c.ellipse(107, 14, 4, 3.4, kSail.light), c.ellipse(103, 11, 1.4, 1.8, kSail.light),
      c.ellipse(107, 9.6, 1.4, 1.8, kSail.light), c.ellipse(111, 11, 1.4, 1.8, kSail.light);
  c.over(kLine, [&] { c.ellipse(88, 12, 5, 4, kBrass); });
  for (const int side : {-1, 1}) c.strip({{88.0 + side * 10, 52, 0.7}, {88.0 + side * 46, 139, 0.7}}, kLine);
  c.over(kLine, [&] { c.polygon({{64, 38}, {112, 38}, {106, 62}, {70, 62}}, kWet); });
  for (int x = 70; x < 110; x += 8) c.rect(x, 40, 1, 21, kWet.dark);
  c.over(kLine, [&] { c.rect(61, 34, 54, 5, kWet.light); });
  c.over(kLine, [&] {  // what is left of the sail
    c.polygon({{26, 92},
               {152, 86},
               {146, 116},
               {132, 108},
               {124, 130},
               {108, 112},
               {96, 122},
               {74, 114},
               {60, 134},
               {46, 112},
               {30, 122}},
              kSail);
  });
  for (const int x : {52, 74, 104, 126}) c.line(Point(x, 92), Point(x + 2, 110), kSail.dark);
  spar(c, 88, 72);
};
Drawing shaft = [](Canvas& c) {
  mast(c, -4, 100);
  for (const int side : {-1, 1}) c.strip({{88.0 + side * 46, -2, 0.7}, {88.0 + side * 56, 98, 0.7}}, kLine);
  for (int y = 8; y < 96; y += 14)
    for (const int side : {-1, 1})
      c.line(Point(88 + side * 8, y), Point(88 + side * (48 + y / 10), y), kWet.dark);
  spar(c, 48, 60);
};
Drawing bow = [](Canvas& c) {
  mast(c, -4, 60);
  const std::vector<Point> hull{{28, 52},  {176, 34}, {186, 40},  {178, 52}, {196, 60}, {184, 72},
                                {199, 84}, {188, 98}, {200, 120}, {64, 120}, {40, 92}};
  c.over(kLine, [&] { c.polygon(hull, kWet.base); });
  c.within({kWet.base}, [&] {
    for (int i = 1; i < 6; ++i)
      c.line({30.0 + i * 6, 52.0 + i * 12}, {199, 40.0 + i * 13}, kWet.dark),
          c.line({30.0 + i * 6, 53.0 + i * 12}, {199, 41.0 + i * 13}, kWet.light);
    c.polygon({{60, 114}, {110, 108}, {200, 112}, {200, 120}, {60, 120}}, kWet.dark);
  });
  c.over(kLine, [&] { c.strip({{24, 52, 3.6}, {100, 44, 3.6}, {182, 35, 3.6}}, kBrass); });
  for (const int x : {108, 136, 162})
    c.over(kLine, [&] { c.ellipse(x, 74 - x / 20, 7, 7, kBrass); }),
        c.ellipse(x, 74 - x / 20, 4.5, 4.5, kNavy.base);
  c.over(kLine, [&] { c.strip({{52, 44, 4}, {24, 28, 3}, {2, 14, 1.6}}, kWet); });
  const Tones gold{0x9C7C6C, 0xD4B48C, 0xF8ECC4};  // the figurehead holds out her paws
  c.over(kLine, [&] { c.strip({{48, 86, 13}, {36, 70, 10}, {30, 56, 8}}, gold); });
  c.over(kLine, [&] {
    c.ellipse(25, 44, 13, 11, gold);
    c.polygon({{14, 40}, {13, 26}, {23, 34}}, gold), c.polygon({{27, 34}, {36, 26}, {37, 40}}, gold);
  });
  c.strip({{15, 44, 0.8}, {18, 46, 0.8}, {21, 44, 0.8}}, kLine),
      c.strip({{26, 44, 0.8}, {29, 46, 0.8}, {32, 44, 0.8}}, kLine), c.rect(22, 48, 3, 2, kScarlet.dark);
  c.over(kLine, [&] { c.strip({{34, 66, 4.4}, {20, 72, 4}, {8, 70, 4.4}}, gold); });
};

// Whatever glitters, and a place to sleep beside it.
Drawing hoard = [](Canvas& c) {
  c.over(kLine, [&] { c.ellipse(31, 40, 29, 10, kLog.dark); });
  c.over(kLine, [&] { c.ellipse(31, 39, 23, 9, kScarlet); });
  c.over(kLine, [&] { c.polygon({{2, 40}, {16, 46}, {46, 46}, {60, 40}, {55, 54}, {7, 54}}, kLog); });
  for (int x = 8; x < 56; x += 6) c.rect(x, 47 + x / 6 % 2 * 3, 3, 3, kLog.dark);
  const Tones tin = kSteel, jewel = kViolet;
  c.over(kLine, [&] { c.polygon({{62, 54}, {74, 36}, {90, 26}, {108, 33}, {124, 54}}, kBrass); });
  Dice dice(5);
  for (int i = 0; i < 26; ++i) {
    const int x = dice(68, 116), y = dice(34 + std::abs(x - 92) / 2, 52);
    c.rect(x, y, 3, 1, kBrass.light), c.rect(x, y + 1, 3, 1, kBrass.dark);
  }
  c.over(kLine, [&] { c.rect(84, 12, 10, 16, tin), c.rect(81, 9, 16, 4, tin); });  // a cup
  c.over(kLine, [&] { c.ellipse(107, 34, 6, 6, kGlaze); });
  c.over(kLine, [&] { c.polygon({{70, 36}, {75, 29}, {80, 36}, {75, 42}}, jewel); });
  c.over(kLine, [&] { c.strip({{112, 40, 1.8}, {124, 26, 1.4}, {130, 14, 3.4}}, tin); });  // a spoon
  c.over(kLine, [&] { c.ellipse(97, 44, 5, 4, kScarlet), c.rect(94, 38, 6, 2, kScarlet.dark); });
};

Drawing sledge = [](Canvas& c) {
  c.over(kLine, [&] { c.strip({{6, 22, 1.4}, {2, 30, 1.4}, {10, 36, 1.6}, {70, 36, 1.6}}, kSteel); });
  for (const int x : {16, 38, 60}) c.over(kLine, [&] { c.rect(x, 24, 3, 12, kLog); });
  c.over(kLine, [&] { c.rect(8, 21, 64, 5, kLog); });
  c.over(kLine, [&] { c.ellipse(24, 14, 10, 8, kSpruce), c.ellipse(20, 7, 3, 2, kSpruce); });
  c.over(kLine, [&] { c.rect(36, 4, 26, 17, kPlank); });
  c.rect(36, 9, 26, 1, kPlank.dark), c.rect(47, 5, 3, 15, kBrass.base);
  fish(c, 49, 15, 14, kPowder.light);
  c.over(kLine, [&] { c.strip({{66, 22, 1.6}, {73, 4, 1.6}}, kLog); });
};

// Somebody is very patient.
Drawing hole = [](Canvas& c) {
  c.over(kLine,
         [&] { c.rect(36, 24, 16, 4, kLog), c.rect(38, 28, 3, 12, kLog), c.rect(47, 28, 3, 12, kLog); });
  c.over(kLine, [&] { c.strip({{35, 26, 1.2}, {20, 10, 1}, {8, 3, 0.8}}, kLog); });
  c.rect(7, 4, 1, 32, kPowder.light);
  c.over(kIceLine, [&] { c.ellipse(9, 38, 9, 2.4, kNavy.light); });
  c.over(kLine, [&] { c.polygon({{57, 26}, {72, 26}, {70, 40}, {59, 40}}, kSteel); });
  c.placed({{62, 24}, -1.2}, [&] { c.over(kLine, [&] { fish(c, 0, 0, 12, kScarlet.light); }); });
};

// A paw as it presses a key, or leaves it.
void pawAndKey(Canvas& c, double x, double key, double lift) {
  c.over(kLine, [&] { c.rect(x - 8, key, 16, 6, kGlaze.base); });
  c.polygon({{x - 2, key + 1}, {x + 3, key + 3}, {x - 2, key + 5}}, kNavy.light);
  const double paw = key - 3 - lift;
  c.ellipse(x, paw, 4.5, 3, kNavy.light);
  for (const auto& [toe, up] : {Point(-5, 4), {0, 6}, {5, 4}})
    c.ellipse(x + toe, paw - up, 1.7, 2, kNavy.light);
}

// Hold the key, it says, and the cat leaps; leave it, and she drops. High enough to run below it.
Drawing warning = [](Canvas& c) {
  for (const int x : {14, 94}) c.over(kLine, [&, x] { c.rect(x, 40, 4, 28, kLog); });
  c.over(kLine, [&] { c.rect(2, 3, 108, 40, kWhite.light); });
  c.rect(55, 6, 2, 34, kGlaze.light);
  for (const int x : {5, 59})
    c.rect(x, 25, 14, 15, kGlaze.dark), catHead(c, x + 7, 20, 5, kNavy.light, kWhite.light);
  c.rect(41, 25, 12, 15, kGlaze.dark), c.rect(73, 37, 34, 3, kGlaze.dark);
  for (const auto& [x, y] : {Point(18, 13), {22, 10}, {27, 8}, {32, 8}, {37, 10}, {41, 13}})
    c.rect(x, y, 3, 3, kFern.base);
  c.polygon({{39, 17}, {50, 17}, {45, 23}}, kFern.base);
  pawAndKey(c, 30, 33, 0);
  for (const auto& [x, y] : {Point(74, 15), {77, 18}, {79, 22}}) c.rect(x, y, 3, 3, kScarlet.base);
  c.polygon({{75, 27}, {86, 27}, {80.5, 34}}, kScarlet.base);
  pawAndKey(c, 97, 28, 8);
  snow(c, {{6, 3, 2.4}, {55, 1, 2.4}, {106, 3, 2.4}}, 3), snow(c, {{12, 67, 3}, {22, 67, 3}}, 2);
};

Drawing snowyPine = [](Canvas& c) {
  c.over(kLine, [&] { c.rect(31, 80, 8, 16, kPlank); });
  for (int tier = 3; tier >= 0; --tier) {
    const double foot = 36 + tier * 17.0, half = 15 + tier * 6.0, top = foot - 24 - tier * 2;
    c.over(kLine, [&] {
      c.polygon({{35, top},
                 {35 + half * 0.6, foot - 9},
                 {35 + half, foot},
                 {35 + half * 0.5, foot - 2},
                 {35, foot + 3},
                 {35 - half * 0.5, foot - 2},
                 {35 - half, foot},
                 {35 - half * 0.6, foot - 9}},
                kSpruce);
    });
    c.within({kSpruce}, [&] {
      c.polygon({{35, top},
                 {35 + half * 0.55, foot - 10},
                 {35 + half * 0.25, foot - 6},
                 {35 + half * 0.05, foot - 11},
                 {35 - half * 0.3, foot - 4},
                 {35 - half * 0.5, foot - 9},
                 {35 - half * 0.9, foot - 2},
                 {35 - half * 0.6, foot - 10}},
                kPowder);
    });
  }
  snow(c, {{20, 96, 4}, {35, 95, 4}, {50, 96, 4}}, 3);
};

Drawing reeds = [](Canvas& c) {
  for (const auto& [x, tall] : {std::pair(8, 22), {14, 34}, {21, 28}, {28, 38}, {35, 24}}) {
    c.over(kLine, [&, x = x, tall = tall] {
      c.strip({{x + 0.0, 42, 1}, {x + (x - 20) * 0.2, 42.0 - tall, 0.8}}, kBrass);
    });
    c.over(kLine, [&, x = x, tall = tall] {
      c.strip({{x + (x - 20) * 0.2, 42.0 - tall, 2}, {x + (x - 20) * 0.15, 50.0 - tall, 2}}, kPlank);
    });
    c.rect(x + (x - 20) * 0.2 - 2, 40 - tall, 4, 2, kPowder.light);
  }
  c.over(kIceLine, [&] {
    c.polygon({{2, 42}, {8, 34}, {14, 38}, {22, 32}, {30, 37}, {38, 35}, {42, 42}}, kGlaze);
  });
};

const Album::Page pages([] {
  enterThings("lake", {standing(164, 100, lodge), standing(178, 176, waterfall), standing(150, 94, judges),
                       standing(178, 136, crowsNest), [] { return strip(178, 96, shaft, kLine); },
                       standing(202, 120, bow), standing(136, 54, hoard), standing(78, 38, sledge),
                       standing(74, 40, hole), standing(112, 68, warning), standing(70, 96, snowyPine),
                       standing(46, 42, reeds)});
});
}}  // namespace FrozenLake
