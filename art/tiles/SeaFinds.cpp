// What lies in the ground at the sea and in the walls below it. Like all inlays it has no outline.
#include <cmath>

#include "Album.h"
#include "Dice.h"
#include "backgrounds/Motifs.h"
#include "tiles/Family.h"
#include "tiles/Finds.h"

namespace SeaFinds { namespace {
constexpr Color kGleam = veiled(0xFFF8E8, 0.42);

void mussels(Canvas& c, std::initializer_list<Point> all) {
  for (const Point p : all)
    c.over(0x1C2040, [&] {
      c.placed({p, std::fmod(p.x * 0.7, 1.4) - 0.7}, [&] {
        c.ellipse(0, 0, 2, 3.6, {0x28305C, 0x44548C, 0x8CA4CC});
      });
    });
}

void barnacles(Canvas& c, std::initializer_list<Knot> all) {
  for (const auto [x, y, radius] : all) {
    c.ellipse(x, y, radius, radius * 0.85, {0xA89CA0, 0xDCD0C8, 0xFFF8EC});
    c.ellipse(x, y - 0.5, radius * 0.42, radius * 0.35, Color(0x4C3C5C));
  }
}

std::vector<Find> skerry() {
  constexpr Color kRock = 0x78607C;
  return {lying(kRock, 0.2, 2, 1,
                [](Canvas& c) {
                  mussels(c, {{5, 9}, {10, 6}, {14, 10}, {19, 7}, {24, 10}});
                }),
          lying(kRock, 0.3, 2, 1,
                [](Canvas& c) {
                  barnacles(c, {{6, 9, 4}, {13, 6, 3}, {19, 10, 4.5}, {26, 6, 2.5}, {12, 12, 2}});
                }),
          lying(kRock, 0.36, 2, 2,
                [](Canvas& c) {  // a crab sleeps in its hole
                  c.ellipse(16, 18, 13, 11, Color(0x4C3C5C)), c.ellipse(16, 19, 11.5, 9.5, Color(0x281C38));
                  for (const double side : {-1.0, 1.0})
                    c.strip({{16 + side * 5, 24, 1}, {16 + side * 9, 21, 1}}, kGinger.base),
                        c.ellipse(16 + side * 8, 18, 3, 2.6, kGinger),
                        c.rect(16 + side * 3, 17, 1, 4, kGinger.dark);
                  c.ellipse(16, 24, 7.5, 4.6, kGinger);
                  for (const int x : {11, 18}) c.rect(x, 23, 3, 1, kPlum.dark);
                }),
          lying(kRock, 0.35, 1, 1,
                [](Canvas& c) {  // an ammonite
                  c.ellipse(7.5, 7.5, 6.5, 6, kPeach.dark);
                  for (double turn = 0; turn < 2.2; turn += 0.02) {
                    const Point p = around({7.5, 7.5}, 0.6 + turn * 2.4, turn * kTurn);
                    c.dot(p.x, p.y, kBrown.dark);
                  }
                }),
          lying(kRock, 0.3, 3, 1, [](Canvas& c) {  // a column that has fallen
            c.rect(6, 2, 38, 11, {0x5C4868, 0x8C7488, 0xC0A8A8}), c.rect(6, 5, 38, 1, Color(0xB49CA0)),
                c.rect(6, 9, 38, 1, Color(0x5C4868)), c.rect(26, 2, 1, 11, Color(0x5C4868));
            c.polygon({{6, 2}, {10, 4}, {10, 11}, {6, 13}, {2, 11}, {2, 4}}, Color(0xDCC8BC));
          })};
}

std::vector<Find> seabed() {
  constexpr Color kSandBelow = 0x68ACA8;
  return {lying(kSandBelow, 0.3, 1, 1,
                [](Canvas& c) {
                  c.polygon(starCorners({7.5, 7.5}, 5, 7, 2.8, 0.3), kGinger), c.dot(7, 7, kPeach.light);
                }),
          lying(kSandBelow, 0.35, 2, 2,
                [](Canvas& c) {  // an anchor
                  c.placed({{16, 15}, 0.5}, [&] {
                    c.ellipse(0, -10, 3.5, 3.5, kIron.base), c.ellipse(0, -10, 1.5, 1.5, kClear);
                    c.rod({0, -6}, {0, 11}, 1.5, kIron), c.rod({-5, -4}, {5, -4}, 1.2, kIron);
                    c.strip({{-10, 3, 0.8}, {-7, 9, 1.8}, {0, 11, 2}, {7, 9, 1.8}, {10, 3, 0.8}}, kIron);
                  });
                }),
          lying(kSandBelow, 0.3, 2, 2,
                [](Canvas& c) {  // a jar
                  c.placed({{15, 16}, 0.9}, [&] {
                    c.rect(-3, -12, 6, 6, kBrown.base), c.rect(-5, -13, 10, 2, kBrown.light),
                        c.ellipse(0, 1, 8, 10, kTerracotta);
                    c.onArt([&] { c.rect(-9, -2, 18, 3, kSand.base), c.rect(-9, 3, 18, 1, kPeach.base); });
                  });
                }),
          lying(kSandBelow, 0.3, 3, 1,
                [](Canvas& c) {  // what a cat has left of a fish
                  const Color bone = kWhite.base;
                  c.ellipse(8, 8, 6, 5, bone), c.dot(6, 7, kInk.dark), c.rect(12, 8, 25, 1, bone);
                  for (int i = 0; i < 5; ++i) c.rect(16 + i * 4, 3 + i, 1, 11 - 2 * i, bone);
                  c.polygon({{35, 8}, {44, 2}, {41, 8}, {44, 14}}, bone);
                }),
          lying(kSandBelow, 0.25, 2, 1,
                [](Canvas& c) {  // scallops
                  for (const double x : {8.0, 22.0})
                    for (const double turn : {-0.9, 0.9, -0.45, 0.45, 0.0})
                      c.over(kPink.dark, [&] {
                        c.placed({{x, 12}, turn}, [&] { c.strip({{0, 0, 0.8}, {0, -7, 1.8}}, kPink.light); });
                      });
                }),
          lying(kSandBelow, 0.25, 2, 2,
                [](Canvas& c) {  // half a wheel
                  for (int i = 0; i < 8; ++i)
                    c.rod({16, 17}, around({16, 17}, 14, i * kTurn / 8 + 0.2), 1, kBrown.light);
                  c.ellipse(16, 17, 10, 10, kBrown), c.ellipse(16, 17, 7.5, 7.5, kClear);
                  for (int i = 0; i < 8; ++i)
                    c.rod({16, 17}, around({16, 17}, 8, i * kTurn / 8 + 0.2), 0.8, kBrown.light);
                  c.ellipse(16, 17, 2.5, 2.5, kWood.base);
                }),
          lying(kSandBelow, 0.3, 1, 1,
                [](Canvas& c) {  // a tin, once full of sardines
                  c.rect(2, 5, 12, 7, kSilver), c.rect(2, 3, 12, 2, kSilver.light);
                  c.ellipse(7, 8, 3, 1.6, kBlue.base), c.polygon({{9, 8}, {12, 6}, {12, 10}}, kBlue.base);
                }),
          lying(kSandBelow, 0.5, 2, 1, [](Canvas& c) {  // stones, worn round
            c.ellipse(9, 8, 6.5, 4.5, kStone), c.ellipse(22, 10, 5, 3.2, kGrey);
          })};
}

void board(Canvas& c, int x, int y, int width, Tones wood) {
  c.rect(x, y, width, 7, wood.dark), c.rect(x, y, width, 6, wood.base), c.rect(x, y, width, 1, wood.light);
  for (const int u : {x + 1, x + width - 2}) c.dot(u, y + 3, wood.dark);
}

std::vector<Find> mooring() {
  constexpr Color kWoodBelow = 0x8C6C78;
  const Tones rope{0x98805C, 0xD0B888, 0xF4E4C0};
  return {lying(kWoodBelow, 0.15, 1, 2,
                [=](Canvas& c) {  // a ring with a rope
                  c.strip({{7, 10, 1.2}, {12, 18, 1.2}, {9, 29, 1.2}}, rope), c.ellipse(7.5, 7, 5, 5, kIron);
                  c.ellipse(7.5, 7, 3, 3, Color(0x483858)), c.rect(5, 1, 5, 4, kIron.dark);
                }),
          lying(kWoodBelow, 0.1, 2, 2,
                [=](Canvas& c) {  // a lifebuoy
                  c.ellipse(16, 16, 12, 12, kWhite);
                  c.within({kWhite}, [&] {
                    for (int i = 0; i < 4; ++i)
                      c.polygon({{16, 16},
                                 around({16, 16}, 20, i * kTurn / 4 + 0.5),
                                 around({16, 16}, 20, i * kTurn / 4 + 1.1)},
                                kRed.base);
                  });
                  c.ellipse(16, 16, 6.5, 6.5, Color(0x483858));
                }),
          lying(kWoodBelow, 0.3, 2, 1,
                [](Canvas& c) {  // mended
                  board(c, 1, 1, 30, kWood), board(c, 4, 9, 24, {0x7E5048, 0xB08068, 0xD8AC8C});
                }),
          lying(kWoodBelow, 0.1, 2, 2,
                [](Canvas& c) {  // an old tyre, so that boats don't bump
                  for (const int x : {9, 21}) c.rect(x, 0, 2, 8, kIron.dark);
                  c.ellipse(16, 17, 12, 12, kCoal), c.ellipse(16, 17, 6, 6, Color(0x382848));
                  for (int i = 0; i < 12; ++i) {
                    const Point p = around({15.5, 16.5}, 10.5, i * kTurn / 12);
                    c.dot(p.x, p.y, kCoal.light);
                  }
                }),
          lying(kWoodBelow, 0.1, 2, 1,
                [](Canvas& c) {  // someone lives here
                  c.ellipse(12, 15, 8, 12, Color(0x281C38)), c.rect(0, 15, 32, 1, kClear);
                  for (const int x : {9, 14}) c.rect(x, 10, 2, 2, kMint.light);
                  c.rect(22, 12, 7, 1, kWhite.base), c.rect(24, 10, 1, 4, kWhite.dark),
                      c.rect(26, 11, 1, 3, kWhite.dark);
                }),
          lying(kWoodBelow, 0.25, 2, 1,
                [](Canvas& c) {
                  mussels(c, {{5, 10}, {10, 7}}), barnacles(c, {{17, 9, 3.5}, {24, 6, 3}, {26, 12, 2}});
                }),
          lying(kWoodBelow, 0.45, 2, 2, [](Canvas& c) {  // a berth for cats
            c.ellipse(16, 20, 7, 5.5, kWhite.base);
            for (const auto& [x, y] : {Point(7, 13), {12, 8}, {20, 8}, {25, 13}})
              c.ellipse(x, y, 2.6, 3.2, kWhite.base);
            c.specks(kWhite.base, kClear, 0.16, 4, 2);
          })};
}

// In the planks of a ship that has lain there long.
std::vector<Find> hulk() {
  constexpr Color kPlanks = 0x687060;
  return {
      lying(kPlanks, 0.3, 2, 1,
            [](Canvas& c) {
              barnacles(c, {{6, 9, 4}, {13, 6, 3}, {19, 10, 4.5}, {26, 6, 2.5}}),
                  mussels(c, {{12, 12}, {27, 11}});
            }),
      lying(kPlanks, 0.15, 2, 2,
            [](Canvas& c) {  // a porthole, and who lives behind it
              c.ellipse(16, 16, 12, 12, {0x5C7468, 0x94A488, 0xD0D0A4}), c.ellipse(16, 16, 8.5, 8.5, kNavy);
              c.within({kNavy},
                       [&] { c.ellipse(20, 17, 8, 5, kPink), c.ellipse(15.5, 15.5, 2, 2, kWhite.light); });
              c.dot(15, 15, kInk.dark);
            }),
      lying(kPlanks, 0.2, 1, 1,
            [](Canvas& c) {
              c.polygon(starCorners({7.5, 7.5}, 5, 7, 2.8, 0.3), kGinger), c.dot(7, 7, kPeach.light);
            }),
      lying(kPlanks, 0.1, 2, 1,
            [](Canvas& c) {  // stove in
              c.polygon({{2, 7}, {8, 2}, {13, 4}, {20, 1}, {29, 6}, {25, 13}, {17, 11}, {9, 14}},
                        Color(0x0C2038));
              for (const int x : {12, 18}) c.rect(x, 6, 2, 2, kMint.light);
            }),
      lying(kPlanks, 0.25, 1, 2, [](Canvas& c) {
        for (const int x : {4, 8, 12}) kelp(c, x, 31, 12 + x * 7 % 15, kMoss);
      })};
}

void waves(Canvas& c, int y, int width, Color color) {
  for (int x = 2; x + 14 <= width; x += 15) {
    c.strip(
        {{x + 0.0, y + 9.0, 0.8}, {x + 4.0, y + 3.0, 1}, {x + 9.0, y + 3.0, 0.9}, {x + 10.0, y + 7.0, 0.7}},
        color);
    c.rect(x, y + 10, 14, 1, color);
  }
}

void carvedCat(Canvas& c, double x, double y, double size, Color line, Color eyes) {
  catHead(c, x, y, size, line, eyes);
}

std::vector<Find> reliefs(Tones stone, bool isLarge) {
  std::vector<Find> all = {
      carved(3, 1, stone, [](Canvas& c, Color color) { waves(c, 1, 48, color); }),
      carved(2, 2, stone, [=](Canvas& c, Color color) { carvedCat(c, 16, 18, 9, color, stone.base); })};
  if (!isLarge) {
    all.push_back(carved(2, 1, stone, [](Canvas& c, Color color) { fish(c, 15, 8, 22, color); }));
    all.push_back(carved(2, 2, stone, [](Canvas& c, Color color) {  // a shell
      for (double turn = 0; turn < 2.6; turn += 0.01) {
        const Point p = around({16, 16}, 1 + turn * 4.4, turn * kTurn);
        c.rect(p.x, p.y, 2, 2, color);
      }
    }));
    all.push_back([] {  // a crack in which weed has taken root
      Canvas c(16, 32);
      for (const auto& [x, top] : {std::pair(5, 8), {8, 2}, {11, 12}})
        for (int y = 28; y > top; --y)
          c.rect(x + std::sin(y * 0.5 + x) * 1.4, y, y < top + 5 ? 1 : 2, 1, y % 4 ? kMoss.dark : kMoss.base);
      c.rect(3, 28, 11, 1, kBed);
      return c;
    });
    return all;
  }
  all.push_back(carved(4, 2, stone, [=](Canvas& c, Color color) {  // the fish of the temple
    fish(c, 30, 15, 50, color);
    for (int x = 16; x < 36; x += 6) c.rect(x, 10 + x % 4, 2, 9, stone.base);
  }));
  all.push_back([=] {  // a niche
    Canvas c(32, 48);
    arch(c, 3, 2, 26, 46, stone.light), arch(c, 5, 4, 22, 44, mix(stone.dark, 0x060C20, 0.5));
    c.ellipse(16, 38, 6, 8, stone.light), catHead(c, 16, 25, 6, stone.light, stone.dark);
    c.rect(3, 44, 26, 4, stone.light), c.rect(3, 47, 26, 1, stone.dark);
    return c;
  });
  all.push_back(carved(3, 2, stone, [](Canvas& c, Color color) {  // moon, cat and fish
    c.ellipse(10, 9, 6, 6, color), c.ellipse(13, 8, 5, 5, kClear);
    fish(c, 32, 10, 18, color), waves(c, 18, 48, color);
  }));
  return all;
}

std::vector<Find> abyss() {
  constexpr Color kDark = 0x163A62;
  const auto weed = [](int columns, int rows, int seed) {
    return [=] {
      Canvas c(columns * kCell, rows * kCell);
      Dice dice(seed);
      for (int x = 3; x < c.width() - 3; x += dice(4, 7))
        for (int y = c.height() - 1, top = dice(1, c.height() / 2); y >= top; --y)
          c.rect(x + std::lround(std::sin(y * 0.22 + x) * 1.6), y, y < top + 5 ? 1 : 2 + (y / 5 + x) % 2, 1,
                 x % 2 ? 0x1F5C70 : 0x1A4C68);
      return c;
    };
  };
  return {weed(1, 3, 2),
          weed(2, 3, 5),
          weed(2, 2, 8),
          lying(kDark, 0.62, 3, 2,
                [](Canvas& c) {  // the ribs of a boat
                  c.strip({{2, 26, 2}, {24, 28, 2.4}, {46, 24, 1.6}}, kWood);
                  for (int x = 7; x < 44; x += 8)
                    c.strip({{x + 0.0, 27, 1.6}, {x - 2.0, 16, 1.4}, {x + 2.0, 7.0 + x % 5, 1}}, kWood);
                }),
          lying(kDark, 0.4, 2, 1,
                [](Canvas& c) {  // anemones that glow
                  for (const auto& [x, tones] : {std::pair(8, kPink), {22, kMint}}) {
                    for (int i = -2; i <= 2; ++i)
                      c.strip({{x + 0.0, 14, 1}, {x + i * 2.6, 5.0 + std::abs(i), 0.8}}, tones);
                    c.rect(x - 2, 12, 5, 3, tones.dark);
                  }
                }),
          lying(kDark, 0.3, 1, 1, [](Canvas& c) {  // somebody looks
            c.ellipse(4.5, 8, 2.4, 2.8, kMint.light), c.ellipse(11.5, 8, 2.4, 2.8, kMint.light);
            c.rect(4, 7, 1, 3, kInk.dark), c.rect(11, 7, 1, 3, kInk.dark);
          })};
}

const Album::Page pages([] {
  enterThings("skerry_find", skerry());
  enterThings("seabed_find", seabed());
  enterThings("mooring", mooring());
  enterThings("hulk_find", hulk());
  enterThings("relief", reliefs({0x2C6484, 0x5098A4, 0x90CCC4}, false));
  enterThings("far_relief", reliefs({0x122E50, 0x1A4060, 0x2C6078}, true));
  enterThings("abyss", abyss());
});
}}  // namespace SeaFinds
