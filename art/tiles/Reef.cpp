// What grows on the sea bed. The cats swim past it, so its outline is that of the water.
#include <cmath>

#include "Album.h"
#include "backgrounds/Motifs.h"
#include "tiles/Details.h"
#include "tiles/Family.h"

namespace Reef { namespace {
constexpr Color kLine = 0x1C4C7C, kWater = 0x3C94C0;

std::function<Canvas()> growing(int width, int height, Drawing draw) {
  return [=] {
    Canvas c = hazed(outlined(width, height + 1, draw, kLine), kWater, 0.16);
    c.recolor(mix(kLine, kWater, 0.16), kLine);
    return c.cropped(0, 0, width, height);
  };
}

void clownFish(Canvas& c, int x, int y) {
  c.over(kLine, [&] {
    c.pixels(x, y, {"...ooo....", ".owooowo.o", "okwooowooo", "oowooowooo", ".owooowo.o", "...ooo...."},
             {{'o', kGinger.base}, {'w', kWhite.light}, {'k', kInk.dark}});
  });
}

void anemone(Canvas& c, double x, double foot, double size, Tones tones) {
  for (int i = -4; i <= 4; ++i) {
    const double lean = i * size * 0.16, tall = size * (1 - std::abs(i) * 0.07);
    c.over(tones.dark, [&] {
      c.strip({{x + i * size * 0.08, foot, 1.6},
               {x + lean, foot - tall * 0.6, 1.6},
               {x + lean * 1.3 + std::sin(i * 2.0) * 2, foot - tall, 1.8}},
              tones.base);
    });
    c.ellipse(x + lean * 1.3 + std::sin(i * 2.0) * 2, foot - tall, 1.6, 1.6, tones.light);
  }
}

Drawing diver = [](Canvas& c) {  // a helmet. A fish looks out
  c.ellipse(20, 17, 15, 15, kWood), c.rect(6, 26, 28, 9, kWood.dark), c.rect(6, 26, 28, 2, kWood.light);
  for (const int x : {9, 19, 29}) c.rect(x, 30, 2, 2, kWood.light);
  c.over(kLine, [&] { c.ellipse(16, 17, 9, 9, kWood.light), c.ellipse(16, 17, 6.5, 6.5, kNavy); });
  c.within({kNavy}, [&] {
    c.ellipse(19, 18, 6, 3.6, kPink), c.ellipse(15.5, 17, 1.5, 1.5, kWhite.light), c.dot(15, 17, kInk.dark);
  });
  c.rect(18, 0, 5, 3, kWood.light), c.over(kLine, [&] { c.rect(31, 14, 5, 7, kWood); });
};

Drawing archway = [](Canvas& c) {
  const Tones rock{0x2C6C90, 0x4494AC, 0x84CCC8};
  c.strip({{16, 100, 16}, {20, 60, 15}, {44, 26, 14}, {84, 22, 13}, {112, 48, 14}, {122, 100, 17}}, rock);
  c.specks(rock.base, rock.dark, 0.02, 3, 5), c.specks(rock.base, rock.light, 0.015, 4, 3);
  const auto grows = [&](int kind, double x, double foot, double size, Tones tones) {
    c.over(kLine, [&] { coral(c, kind, x, foot, size, tones); });
  };
  grows(0, 62, 16, 11, kPink), grows(2, 30, 28, 15, kGinger), grows(1, 98, 20, 22, kViolet),
      grows(3, 12, 50, 11, kMint), grows(0, 126, 46, 9, kMoss);
  c.over(kLine, [&] { kelp(c, 30, 98, 36, kMoss), kelp(c, 108, 98, 26, kMoss); });
};

const Album::Page pages([] {
  enterThings(
      "reef",
      {growing(64, 56, [](Canvas& c) { coral(c, 1, 32, 57, 46, kPink); }),
       growing(52, 34,
               [](Canvas& c) {
                 coral(c, 0, 30, 35, 22, kViolet);
                 c.over(kLine, [&] { coral(c, 0, 11, 35, 11, kMint); });
               }),
       growing(52, 52,
               [](Canvas& c) {
                 coral(c, 2, 28, 53, 44, kGinger);
                 c.over(kLine, [&] { coral(c, 2, 10, 53, 18, kPeach); });
               }),
       growing(76, 44,
               [](Canvas& c) {
                 coral(c, 3, 42, 45, 32, kPeach);
                 c.over(kLine, [&] { coral(c, 3, 20, 45, 17, kPink); });
               }),
       growing(60, 44,
               [](Canvas& c) { anemone(c, 30, 45, 28, kPink), clownFish(c, 10, 6), clownFish(c, 38, 20); }),
       growing(56, 120,
               [](Canvas& c) {
                 for (const auto& [x, tall] : {Point(14, 112), {30, 92}, {42, 60}})
                   kelp(c, x, 121, tall, kMoss);
               }),
       growing(140, 100, archway), growing(38, 36, diver)});
});
}}  // namespace Reef
