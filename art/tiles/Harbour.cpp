// What stands in a harbour at night. It is drawn in full colour, takes on that of the night, and gets its
// lamps last.
#include <cmath>

#include "Album.h"
#include "backgrounds/Motifs.h"
#include "tiles/Details.h"
#include "tiles/Family.h"
#include "tiles/TownParts.h"

namespace Harbour { namespace {
using namespace TownParts;
constexpr Color kNight = 0x342C64, kLine = 0x1A1430, kLight = 0xFFE4B4;
constexpr Tones kRope{0x98805C, 0xD0B888, 0xF4E4C0}, kRust{0x9C2C4C, 0xD44C60, 0xF48C88};

// With an outline all round but at its foot.
std::function<Canvas()> atNight(
    int width, int height, Drawing draw, Drawing lamps = [](Canvas&) {}) {
  return [=] {
    Canvas c = hazed(outlined(width, height + 1, draw, kLine), kNight, 0.34);
    c.recolor(mix(kLine, kNight, 0.34), kLine);
    lamps(c);
    return c.cropped(0, 0, width, height);
  };
}

// Lamplight on what is there.
void glow(Canvas& c, double x, double y, double radius) {
  const Canvas dark = c;
  for (int v = y - radius; v < y + radius; ++v)
    for (int u = x - radius; u < x + radius; ++u) {
      const double way = std::hypot(u + 0.5 - x, v + 0.5 - y) / radius;
      if (way < 1 && !dark.empty(u, v))
        c.dot(u, v, mix(dark.at(u, v), kLight, way < 0.4 ? 0.5 : way < 0.7 ? 0.3 : 0.14));
    }
}

// Its gallery is 9 cells above the quay.
Drawing lighthouse = [](Canvas& c) {
  const auto half = [](double y) { return 17 + (y - 50) * 0.085; };
  c.polygon({{44 - half(50), 50}, {44 + half(50), 50}, {44 + half(176), 176}, {44 - half(176), 176}},
            kWhite.base);
  c.within({kWhite.base}, [&] {
    for (int y = 50; y < 176; ++y) {
      const Tones paint = (y - 50) / 21 % 2 ? kRust : kWhite;
      const double w = half(y);
      c.rect(44 - w, y, 2 * w, 1, paint.base), c.rect(44 - w, y, w * 0.4, 1, paint.light),
          c.rect(44 + w * 0.45, y, w, 1, paint.dark);
      if ((y - 50) % 7 == 6) c.rect(44 - w, y, 2 * w, 1, mix(paint.base, paint.dark, 0.5));
    }
  });
  c.over(kLine, [&] { ashlar(c, 12, 160, 64, 33, kStone), block(c, 9, 158, 70, 5, kStone); });
  c.over(kLine, [&] { arch(c, 35, 164, 18, 29, kStone.light), arch(c, 37, 166, 14, 27, kBrown.dark); });
  for (const int x : {41, 45}) c.rect(x, 168, 1, 25, kWine.base);
  for (const int y : {74, 116, 140}) c.over(kLine, [&] { arch(c, 41, y, 7, 12, kGlass.dark); });
  c.over(kLine, [&] {  // the gallery
    c.rect(18, 44, 52, 5, kStone), c.polygon({{24, 49}, {64, 49}, {60, 55}, {28, 55}}, kStone.dark);
  });
  for (int x = 19; x < 70; x += 6) c.rect(x, 36, 1, 8, kIron.dark);
  c.rect(18, 35, 52, 1, kIron.light);
  c.over(kLine, [&] { c.rect(32, 22, 24, 22, kGlass.base); });
  c.over(kLine, [&] {
    c.polygon({{27, 23}, {36, 9}, {52, 9}, {61, 23}}, kRust), c.ellipse(44, 6, 3, 3, kRust);
  });
};

Drawing lighthouseLamps = [](Canvas& c) {
  c.rect(33, 23, 22, 20, 0xFFD890), c.rect(38, 25, 12, 16, 0xFFF4DC);
  for (const int x : {40, 47}) c.rect(x, 23, 1, 20, kLine);
  arch(c, 42, 117, 5, 10, 0xFFD890);
};

// Its awning is 4 cells above the quay.
Drawing fishStall = [](Canvas& c) {
  for (const int x : {5, 102}) c.rect(x, 28, 5, 69, kWood);
  c.rect(10, 40, 92, 40, kWine.light), c.rect(10, 40, 92, 9, kWine.base);
  for (const auto& [x, tones] :
       {std::pair(20, kSky), {36, kPink}, {52, kSilver}, {70, kSky}, {86, kPink}}) {  // they dry
    c.rect(x, 45, 1, 5, kRope.base);
    c.ellipse(x + 0.5, 57, 3.4, 7, tones),
        c.polygon({{x - 3.0, 69}, {x + 0.5, 62}, {x + 4.0, 69}}, tones.base);
    c.dot(x - 1, 53, kInk.dark);
  }
  c.over(kLine, [&] {  // ice
    c.rect(2, 76, 108, 21, kTeal), c.rect(2, 76, 108, 3, kTeal.light);
    for (int x = 10; x < 108; x += 9) c.rect(x, 79, 1, 18, kTeal.dark);
  });
  c.over(kLine, [&] {
    for (int x = 8; x < 104; x += 7) c.ellipse(x + 2, 75 + x % 2, 5, 3, kSnow);
  });
  for (const auto& [x, tones] : {std::pair(16, kPink), {38, kSilver}, {60, kGinger}, {84, kSky}})
    c.over(kLine, [&, x = x, tones = tones] {
      c.ellipse(x, 71, 8, 3.6, tones), c.polygon({{x + 6.0, 71}, {x + 13.0, 66}, {x + 13.0, 75}}, tones.base);
    });
  c.over(kLine, [&] { block(c, 33, 8, 46, 19, kWood); });
  fish(c, 56, 17, 30, kNavy.base), c.dot(46, 16, kWood.light);
  awning(c, 1, 28, 110, kBlue);
};

Drawing netRack = [](Canvas& c) {
  for (const int x : {4, 72}) c.rect(x, 3, 4, 50, kWood), c.rect(x - 1, 2, 6, 3, kWood.light);
  c.rect(4, 8, 70, 3, kWood);
  const auto net = [&](double left, double right, double deep, Color line) {
    for (double x = left; x < right; ++x) {
      const double end = 11 + deep * std::sin((x - left) * 3.14 / (right - left));
      for (int y = 11; y < end; ++y)
        if ((int(x) + y) % 5 == 0 || (int(x) - y + 100) % 5 == 0) c.dot(x, y, line);
      if (int(x) % 9 == 4) c.ellipse(x + 0.5, end, 2, 2, kGinger);
    }
  };
  net(8, 44, 34, kMint.dark), net(34, 72, 27, kPeach.base);
};

Drawing pots = [](Canvas& c) {
  const auto pot = [&](double x, double y) {
    c.over(kLine, [&] {
      c.ellipse(x, y, 13, 13, kWood.base), c.rect(x - 14, y + 1, 28, 14, kClear),
          c.rect(x - 13, y, 26, 3, kWood.dark);
      c.ellipse(x, y, 10, 10, kWine.base), c.rect(x - 10, y + 1, 21, 12, kClear),
          c.rect(x - 13, y, 26, 3, kWood);
      for (int u = -8; u < 10; u += 4) c.rect(x + u, y - 9, 1, 9, kRope.base);
      for (int v = -8; v < 0; v += 3) c.rect(x - 9, y + v, 18, 1, kRope.base);
    });
  };
  pot(15, 45), pot(43, 45), pot(29, 31);
  catHead(c, 29, 27, 5, kInk.light, kMint.light);  // somebody has been too curious
  for (int u = -8; u < 10; u += 4) c.rect(29 + u, 22, 1, 9, kRope.base);
};

// For ropes, and for whoever has lost his way.
Drawing bollard = [](Canvas& c) {
  c.polygon({{7, 26}, {9, 10}, {8, 1}, {12, 5}, {18, 5}, {22, 1}, {21, 10}, {23, 26}}, kIron);
  c.rect(11, 9, 2, 2, kIron.dark), c.rect(17, 9, 2, 2, kIron.dark);
  c.over(kLine, [&] {
    for (const int y : {16, 19, 22}) c.ellipse(15, y, 9, 2, kRope);
  });
  c.over(kLine, [&] { c.strip({{23, 20, 1.3}, {30, 25, 1.3}, {40, 24, 1.3}}, kRope); });
};

Drawing rowingBoat = [](Canvas& c) {
  c.ellipse(38, 30, 36, 24, kTeal), c.rect(0, 27, 80, 10, kClear);
  c.within({kTeal}, [&] {
    for (const double rise : {19.0, 14.0, 8.0})
      for (int x = 2; x < 76; ++x)
        c.dot(x, 30 - rise * std::sqrt(std::max(0.0, 1 - std::pow((x - 38) / 36.0, 2))) * 1.0, kTeal.dark);
  });
  c.over(kLine, [&] { c.rect(1, 24, 74, 4, kWood); });
  c.over(kLine, [&] { c.rod({50, 26}, {66, 3}, 1.2, kWood), c.rod({65, 5}, {69, -2}, 2.5, kWood); });
};

Drawing crane = [](Canvas& c) {
  for (const auto& [x, lean] : {std::pair(66.0, -0.02), {84.0, 0.02}})
    c.polygon({{x - 3, 128}, {x - 2 + lean, 44}, {x + 2 + lean, 44}, {x + 3, 128}}, kIron.base);
  for (int y = 50; y < 124; y += 18)
    c.strip({{66, y + 0.0, 1}, {84, y + 17.0, 1}}, kIron.dark),
        c.strip({{84, y + 0.0, 1}, {66, y + 17.0, 1}}, kIron.dark);
  c.over(kLine, [&] { c.strip({{92, 46, 2.4}, {52, 26, 2.4}, {10, 6, 2}}, kOrange.dark); });
  c.over(kLine, [&] {
    block(c, 60, 28, 32, 22, kRust), window(c, 65, 32, 12, 11, kGlass, kWine.base);
    block(c, 92, 34, 10, 14, kIron), c.rect(57, 26, 38, 3, kRust.dark);
  });
  c.rect(11, 7, 1, 46, kIron.light), c.rect(22, 12, 1, 41, kIron.light);
  c.over(kLine, [&] {
    c.ellipse(12, 55, 5, 3.4, kSky), c.ellipse(22, 55, 5, 3.4, kPink), block(c, 3, 56, 28, 17, kWood);
    for (const int y : {61, 66}) c.rect(4, y, 26, 1, kWood.dark);
  });
};

// Under a pier: it goes on downwards.
Canvas piles() {
  Canvas c = hazed(strip(
                       96, 64,
                       [](Canvas& c) {
                         for (const int side : {0, 1})
                           c.strip({{side * 84 + 6.0, -6, 1.6}, {90 - side * 84.0, 70, 1.6}}, kWood.dark);
                         for (const int x : {2, 82}) {
                           c.over(kLine, [&] {
                             c.rect(x, -4, 12, 76, kWood.base), c.rect(x, -4, 3, 76, kWood.light),
                                 c.rect(x + 9, -4, 3, 76, kWood.dark);
                           });
                           for (const int y : {20, 24, 28})
                             c.rect(x - 1, y, 14, 3, kRope.base), c.rect(x - 1, y + 2, 14, 1, kRope.dark);
                           for (const int y : {44, 50, 57}) c.ellipse(x + y % 9 + 2, y, 2, 3, kNavy);
                         }
                       },
                       kLine),
                   kNight, 0.45);
  return c;
}

const Album::Page pages([] {
  enterThings(
      "harbour",
      {atNight(88, 188, lighthouse, lighthouseLamps),
       atNight(112, 92, fishStall,
               [](Canvas& c) { glow(c, 56, 50, 34), c.ellipse(56, 47, 3, 3, Color(0xFFF4DC)); }),
       atNight(80, 52, netRack), atNight(60, 46, pots), atNight(40, 26, bollard), atNight(80, 28, rowingBoat),
       atNight(104, 128, crane,
               [](Canvas& c) { c.rect(66, 33, 10, 9, 0xFFD890), c.rect(71, 33, 1, 9, kLine); }),
       piles});
});
}}  // namespace Harbour
