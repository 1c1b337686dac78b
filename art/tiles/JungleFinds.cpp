// What lies between the roots of the jungle, and what is cut into the stones of its temple.
#include <cmath>

#include "Album.h"
#include "backgrounds/Motifs.h"
#include "tiles/Family.h"
#include "tiles/Finds.h"

namespace JungleFinds { namespace {
void spiral(Canvas& c, Point middle, double turns, double step, Color color) {
  for (double turn = 0; turn < turns; turn += 0.01) {
    const Point p = around(middle, 1 + turn * step, turn * kTurn);
    c.rect(p.x, p.y, 2, 2, color);
  }
}

// A face with a wide mouth and large ears, as they are found all over the island.
void mask(Canvas& c, double x, double y, double size, Color line, Color hollow) {
  for (const double side : {-1.0, 1.0}) c.ellipse(x + side * size, y, size * 0.36, size * 0.5, line);
  c.rect(x - size * 0.8, y - size, size * 1.6, size * 1.9, line);
  for (const double side : {-1.0, 1.0})
    c.ellipse(x + side * size * 0.36, y - size * 0.3, size * 0.26, size * 0.26, hollow);
  c.rect(x - size * 0.5, y + size * 0.35, size, size * 0.34, hollow);
  for (const double u : {-0.3, 0.1}) c.rect(x + u * size, y + size * 0.35, 1, size * 0.34, line);
}

std::vector<Find> jungle() {
  constexpr Color kSoil = 0x6C4046;
  const auto stones = [](std::initializer_list<Knot> all) {
    return [places = std::vector<Knot>(all)](Canvas& c) {
      for (const auto [x, y, radius] : places) {
        c.ellipse(x, y, radius * 1.25, radius * 0.9, {0x6C505C, 0x98747C, 0xCCA49C});
        c.strip({{x - radius * 0.7, y - radius * 0.6, 0.8}, {x + radius * 0.3, y - radius * 0.75, 1.2}},
                kMoss.dark);
      }
    };
  };
  return {lying(kSoil, 0.24, 2, 1, stones({{11, 7, 5.5}, {25, 9, 3.4}})),
          lying(kSoil, 0.24, 3, 2, stones({{15, 14, 9}, {34, 20, 6}, {6, 25, 3}})),
          lying(kSoil, 0.2, 2, 2,
                [](Canvas& c) {  // somebody forgot his idol
                  mask(c, 15, 16, 10, 0xC49080, 0x4C2838);
                  c.rect(5, 6, 20, 2, kMoss.dark), c.rect(8, 8, 3, 3, kMoss.dark);
                }),
          lying(kSoil, 0.25, 2, 1,
                [](Canvas& c) {  // a beetle in its chamber
                  c.ellipse(15, 8, 13, 6.5, Color(0x341C30));
                  c.ellipse(16, 10, 6, 3.6, kTeal), c.ellipse(9, 10.5, 2.6, 2.2, kTeal.dark);
                  c.strip({{8, 8, 0.5}, {5, 5, 0.5}}, kTeal.dark), c.rect(16, 7, 1, 6, kTeal.dark);
                }),
          lying(kSoil, 0.22, 2, 2,
                [](Canvas& c) {  // mushrooms that need no light
                  c.ellipse(16, 19, 14, 10, Color(0x341C30));
                  for (const auto& [x, tall] : {Point(8, 6), {23, 8}, {15, 13}})
                    c.rect(x - 1, 27 - tall, 2, tall, 0xD8BCA8),
                        c.ellipse(x, 27 - tall, 3 + tall * 0.2, 2 + tall * 0.1,
                                  {0x3C8078, 0x68C0A0, 0xC8F8C8});
                }),
          lying(kSoil, 0.3, 1, 1,
                [](Canvas& c) {
                  spiral(c, {7, 7}, 2, 2.6, 0xC49080);
                }),
          lying(kSoil, 0.28, 2, 2,
                [](Canvas& c) {  // a jar that a root has found
                  c.placed({{17, 17}, 0.7}, [&] {
                    c.rect(-4, -13, 8, 6, kTerracotta.base), c.rect(-6, -14, 12, 2, kTerracotta.light);
                    c.ellipse(0, 0, 9, 9, kTerracotta);
                    c.onArt([&] { c.rect(-10, -3, 20, 2, kSand.base), c.rect(-10, 2, 20, 1, kSand.base); });
                  });
                  c.strip({{1, 9, 1}, {10, 12, 1.6}, {16, 22, 1.5}, {28, 27, 0.8}}, Color(0x946054));
                }),
          lying(kSoil, 0.3, 3, 1, [](Canvas& c) {  // a lizard, long ago
            const Color bone = 0xE8C8B4;
            c.ellipse(8, 7, 6, 3.6, bone), c.dot(6, 6, 0x4C2838), c.dot(7, 6, 0x4C2838);
            c.strip({{13, 7, 0.9}, {28, 9, 0.9}, {44, 5, 0.5}}, bone);
            for (int x = 16; x < 30; x += 3) c.rect(x, 5, 1, 7, bone);
          })};
}

std::vector<Find> idols(Tones stone, bool isLarge) {
  std::vector<Find> all = {
      carved(2, 2, stone, [=](Canvas& c, Color color) { mask(c, 15, 16, 10, color, stone.base); }),
      carved(3, 1, stone,
             [](Canvas& c, Color color) {  // a meander
               for (int x = 2; x < 42; x += 10)
                 c.rect(x, 3, 8, 2, color), c.rect(x + 6, 3, 2, 8, color), c.rect(x + 3, 9, 5, 2, color),
                     c.rect(x, 3, 2, 10, color), c.rect(x - 2, 11, 4, 2, color);
             }),
      carved(2, 2, stone, [](Canvas& c, Color color) {  // the sun
        c.ellipse(15.5, 15.5, 6, 6, color);
        for (int i = 0; i < 8; ++i) {
          const double angle = i * kTurn / 8;
          c.rod(around({15.5, 15.5}, 9, angle), around({15.5, 15.5}, 12.5, angle), 1.1, color);
        }
      })};
  if (!isLarge) {
    all.push_back(carved(1, 1, stone, [](Canvas& c, Color color) { spiral(c, {7, 7}, 1.9, 2.8, color); }));
    all.push_back([] {  // a fern has split the joint
      Canvas c(32, 32);
      for (const double lean : {-1.0, -0.45, 0.1, 0.6, 1.1})
        for (double t = 0; t < 1; t += 0.04) {
          const double x = 16 + lean * 13 * t, y = 25 - (18 - std::abs(lean) * 8) * t + 7 * t * t;
          c.rect(x, y, 1 + (1 - t) * 2, 2, lean < 0.2 ? kMoss.dark : kGreen.dark);
        }
      c.rect(12, 25, 9, 2, kBed);
      return c;
    });
    all.push_back(carved(2, 1, stone, [](Canvas& c, Color color) { fish(c, 15, 8, 22, color); }));
    return all;
  }
  all.push_back([=] {  // a niche with a lamp that somebody lights
    Canvas c(32, 48);
    arch(c, 3, 2, 26, 46, stone.light), arch(c, 5, 4, 22, 44, mix(stone.dark, 0x140C20, 0.5));
    mask(c, 16, 27, 8, stone.light, stone.dark);
    c.rect(3, 44, 26, 4, stone.light), c.rect(3, 47, 26, 1, stone.dark);
    return c;
  });
  all.push_back(carved(4, 2, stone, [=](Canvas& c, Color color) {  // monkeys hand on a nut
    for (const int x : {12, 44}) {
      const double side = x < 30 ? 1 : -1;
      c.ellipse(x, 9, 5, 5, color), c.ellipse(x, 20, 5, 7, color);
      c.strip({{x + side * 3, 18, 1.4}, {x + side * 10, 14, 1.2}}, color);
      c.strip({{x - side * 4, 24, 1.2}, {x - side * 9, 20, 1.1}, {x - side * 7, 13, 1}}, color);
      c.ellipse(x + side * 2, 9, 1.4, 1.4, stone.base);
    }
    c.ellipse(28, 12, 3, 3, color);
  }));
  return all;
}

const Album::Page pages([] {
  enterThings("jungle_find", jungle());
  enterThings("idol", idols({0x8C5454, 0xC08468, 0xECBC90}, false));
  enterThings("far_idol", idols({0x342240, 0x4C3448, 0x70505C}, true));
});
}}  // namespace JungleFinds
