// A temple on the ground of the sea. Most is seen by the light of a fish that swims by: large, plain shapes.
#include <cmath>

#include "Album.h"
#include "backgrounds/Motifs.h"
#include "tiles/Details.h"
#include "tiles/Family.h"
#include "tiles/TownParts.h"

namespace SunkenTemple { namespace {
constexpr Tones kTemple{0x2C6480, 0x58A0A8, 0xA4DCC8}, kWeed{0x1C6C64, 0x2F947C, 0x74CCA0},
    kBronze{0x2C5C64, 0x4C8C84, 0x94CCAC};
constexpr Color kLine = 0x10203C, kCut = 0x24506C, kHollow = 0x0C1C38;

std::function<Canvas()> standing(int width, int height, Drawing draw) {
  return [=] { return outlined(width, height + 1, draw, kLine).cropped(0, 0, width, height); };
}

// For what the cats pass.
std::function<Canvas()> beyond(int width, int height, Drawing draw) {
  return [=] {
    Canvas c = hazed(standing(width, height, draw)(), 0x1F4A6C, 0.4);
    c.recolor(mix(kLine, 0x1F4A6C, 0.4), kLine);
    return c;
  };
}

// Joints of large blocks, upon the stone only.
void joints(Canvas& c, int width, int height) {
  c.within({kTemple}, [&] {
    for (int y = height - 1, row = 0; y < c.height(); y += height, ++row) {
      for (int x = 0; x < c.width(); ++x)
        if (grain(x / 5, y) < 0.55) c.dot(x, y, kCut);
      for (int x = row % 2 * width / 2 + 5; x < c.width(); x += width)
        for (int v = y - height + 1; v < y; ++v)
          if (grain(x, v / 4) < 0.5) c.dot(x, v, kCut);
    }
  });
}

void weed(Canvas& c, double x, double foot, double height) {
  c.over(kLine, [&] {
    std::vector<Knot> stem;
    for (double up = 0; up <= height; up += 9)
      stem.push_back({x + std::sin(up * 0.11 + x) * 4, foot - up, 2.3 - 1.5 * up / height});
    c.strip(stem, kWeed);
    for (int i = 1; i + 1 < int(stem.size()); ++i) {
      const double side = i % 2 ? 1 : -1;
      c.strip({{stem[i].x, stem[i].y, 1},
               {stem[i].x + side * 5, stem[i].y - 4, 1.8},
               {stem[i].x + side * 9, stem[i].y - 4, 0.5}},
              kWeed);
    }
  });
}

void crystals(Canvas& c, double x, double foot, double size) {
  for (const auto& [lean, length, gem] : {std::tuple(-0.85, 0.5, kViolet),
                                          {0.8, 0.6, kMint},
                                          {-0.35, 0.85, kMint},
                                          {0.3, 0.8, kViolet},
                                          {0.0, 1.0, kSky}})
    c.over(kLine, [&, lean = lean, length = length, gem = gem] {
      c.placed({{x + lean * size * 0.3, foot + 1}, lean}, [&] {
        const double tall = -size * length, half = size * 0.12 + 1;
        c.polygon({{-half, 0}, {-half, tall * 0.75}, {0, tall}, {half, tall * 0.75}, {half, 0}}, gem.base);
        c.polygon({{-half, 0}, {-half, tall * 0.75}, {0, tall}, {0, 0}}, gem.light);
      });
    });
}

// 20 cells long. It smiles. Its heart is a hollow in the middle, 4 cells wide and 3 high.
Canvas sleeper() {
  return standing(320, 136, [](Canvas& c) {
    c.over(kLine, [&] {
      c.strip({{262, 118, 13}, {302, 112, 12}, {306, 90, 10}, {290, 78, 8}, {276, 84, 6}}, kTemple);
    });
    c.over(kLine, [&] {
      c.strip({{116, 96, 34}, {150, 66, 48}, {200, 62, 54}, {246, 86, 46}, {262, 112, 26}}, kTemple),
          c.rect(108, 104, 166, 34, kTemple.base);
    });
    c.over(kLine, [&] { c.ellipse(238, 112, 38, 32, kTemple); });  // the thigh
    c.over(kLine, [&] { c.strip({{206, 130, 8}, {238, 130, 9}, {258, 130, 8}}, kTemple); });
    c.over(kLine, [&] { c.strip({{130, 128, 10}, {90, 128, 11}, {24, 127, 11}}, kTemple); });
    c.over(kLine, [&] {  // head and ears, turned to who comes down
      for (const double side : {-1.0, 1.0})
        c.polygon({{76 + side * 46, 62}, {76 + side * 43, 16}, {76 + side * 10, 44}}, kTemple);
      c.ellipse(76, 84, 54, 42, kTemple);
    });
    for (const double side : {-1.0, 1.0})
      c.polygon({{76 + side * 40, 48}, {76 + side * 39, 28}, {76 + side * 24, 42}}, kCut);
    joints(c, 42, 21);
    const auto carve = [&](const std::vector<Knot>& line) {
      std::vector<Knot> lower = line;
      for (Knot& knot : lower) knot.y += 1.5;
      c.strip(lower, kTemple.light), c.strip(line, kLine);
    };
    for (const double side : {-1.0, 1.0}) {
      carve({{76 + side * 38, 78, 1}, {76 + side * 27, 86, 1.7}, {76 + side * 15, 80, 1}});
      carve({{76, 98, 1}, {76 + side * 9, 105, 1.5}, {76 + side * 20, 99, 1}});
      for (const double y : {93.0, 101.0})
        carve({{76 + side * 30, 95 + (y - 97) * 0.5, 0.7}, {76 + side * 48, y, 0.7}});
    }
    c.polygon({{69, 90}, {83, 90}, {76, 98}}, kPink), c.rect(70, 90, 12, 1, kPink.light);
    for (const int x : {68, 75, 82}) carve({{x + 0.0, 46, 1}, {x + (x - 75) * 0.2, 58, 1}});  // stripes
    for (const int x : {16, 27, 38}) carve({{x + 0.0, 126, 0.9}, {x - 1.0, 137, 0.9}});
    for (const int x : {208, 217}) carve({{x + 0.0, 128, 0.8}, {x - 1.0, 137, 0.8}});
    // Its heart.
    TownParts::arch(c, 126, 86, 68, 50, kLine), TownParts::arch(c, 128, 88, 64, 49, kHollow);
    c.polygon({{148, 136}, {156, 104}, {164, 104}, {172, 136}}, 0x14304E);
    crystals(c, 138, 137, 22), crystals(c, 182, 137, 20);
    for (const auto& [x, y] : {Point(150, 96), {168, 99}, {158, 92}})
      c.over(kLine, [&] { c.polygon({{x - 3, y - 6}, {x + 3, y - 6}, {x, y + 6}}, kMint); });
    // The sea has moved in.
    weed(c, 292, 138, 30), weed(c, 302, 138, 46);
    balls(c, {{214, 12, 9}, {228, 14, 7}, {200, 12, 6}}, kWeed, {.scallops = 0.35});
    for (const auto& [x, y, tones] : {std::tuple(246, 40, kPink), {112, 46, kGinger}, {268, 66, kViolet}})
      c.over(kLine, [&, x = x, y = y, tones = tones] {
        for (const double lean : {-0.8, 0.0, 0.8})
          c.strip({{x + 0.0, y + 4.0, 1.8}, {x + lean * 8, y - 8.0, 2}}, tones);
      });
  })();
}

// What waits at the bottom of the shaft, 12 × 11 cells. Its eyes are holes, for a lamp to pass behind them,
// and the way leads through its grin.
Canvas idol() {
  return standing(192, 176, [](Canvas& c) {
    c.over(kLine, [&] {
      for (const double side : {-1.0, 1.0})
        c.polygon({{96 + side * 95, 60}, {96 + side * 94, 1}, {96 + side * 88, 1}, {96 + side * 52, 36}},
                  kTemple.base),
            c.ellipse(96 + side * 78, 156, 17, 19, kTemple.base);
      c.rect(1, 34, 190, 122, kTemple.base), c.rect(18, 150, 156, 25, kTemple.base);
    });
    for (const double side : {-1.0, 1.0})
      c.polygon({{96 + side * 88, 38}, {96 + side * 88, 12}, {96 + side * 66, 34}}, kCut);
    c.shade(kTemple, 5);
    joints(c, 36, 18);
    // Brows and eyes
    for (const double side : {-1.0, 1.0}) {
      c.strip({{96 + side * 16, 58, 2}, {96 + side * 40, 44, 3.4}, {96 + side * 70, 47, 2}}, kTemple.light);
      c.polygon({{96 + side * 16, 66},
                 {96 + side * 34, 50},
                 {96 + side * 56, 47},
                 {96 + side * 73, 56},
                 {96 + side * 62, 74},
                 {96 + side * 42, 82},
                 {96 + side * 24, 77}},
                kLine);
      c.polygon({{96 + side * 19, 66},
                 {96 + side * 35, 53},
                 {96 + side * 56, 50},
                 {96 + side * 70, 57},
                 {96 + side * 60, 72},
                 {96 + side * 42, 79},
                 {96 + side * 26, 75}},
                kClear);
    }
    c.over(kLine, [&] {
      c.polygon({{84, 88}, {108, 88}, {96, 100}}, kPink), c.rect(86, 88, 20, 2, kPink.light);
    });
    for (const int x : {82, 95, 108})  // stripes
      c.strip({{x + 0.0, 35, 1.4}, {x + (x - 95) * 0.2, 46, 1.4}}, kCut);
    // The grin, from ear to ear, and its teeth
    const auto upper = [](double x) { return 117 - std::abs(x - 96) * 0.05; };
    const auto lower = [](double x) { return 159 - (x - 96) * (x - 96) * 0.0012; };
    for (int x = 0; x < 192; ++x) {
      const double u = std::abs(std::remainder(x - 96, 24.0)) / 12;  // 0 at a tip, 1 between two teeth
      const double fang = std::abs(std::abs(x - 96) - 48) < 12 ? 17 : 10;
      const double top = upper(x) + (1 - u) * fang, foot = lower(x) - u * 8;
      c.rect(x, upper(x) - 2, 1, lower(x) - upper(x) + 4, kLine);
      c.rect(x, upper(x), 1, top - upper(x) - 1, kWhite.base),
          c.rect(x, foot + 1, 1, lower(x) - foot - 1, kWhite.base);
      c.rect(x, top, 1, foot - top, kClear);
    }
    for (const double side : {-1.0, 1.0})
      for (const double y : {96.0, 106.0})
        c.strip({{96 + side * 52, 99 + (y - 101) * 0.4, 0.9}, {96 + side * 88, y, 0.9}}, kLine);
    weed(c, 176, 176, 22), weed(c, 14, 176, 30);
  })();
}

void shaft(Canvas& c, int x, int top, int foot) {
  c.rect(x, top, 20, foot - top, kTemple.base), c.rect(x, top, 3, foot - top, kTemple.light),
      c.rect(x + 15, top, 5, foot - top, kTemple.dark);
  for (const int u : {6, 11})
    c.rect(x + u, top, 1, foot - top, kCut), c.rect(x + u + 1, top, 1, foot - top, kTemple.light);
  for (int y = top + 24; y < foot; y += 28) c.rect(x, y, 20, 1, kCut);
}

void slab(Canvas& c, int x, int y, int width, int height) {
  c.over(kLine, [&] { c.rect(x, y, width, height, kTemple), c.rect(x, y, width, 1, kTemple.light); });
}

Drawing column = [](Canvas& c) {
  shaft(c, 6, 10, 104), slab(c, 1, 1, 30, 5), slab(c, 3, 6, 26, 5), slab(c, 3, 101, 26, 5),
      slab(c, 1, 106, 30, 7);
  weed(c, 27, 106, 34);
};

Drawing stump = [](Canvas& c) {
  shaft(c, 10, 4, 56);
  c.polygon({{9, 3}, {9, 20}, {15, 12}, {20, 16}, {25, 6}, {31, 10}, {31, 3}}, kClear);
  slab(c, 7, 53, 26, 5), slab(c, 5, 58, 30, 7);
  c.over(kLine, [&] { c.ellipse(46, 58, 8, 7, kTemple), c.ellipse(45, 57, 4, 3.4, kTemple.light); });
  weed(c, 8, 58, 26);
};

Drawing gate = [](Canvas& c) {
  for (const int x : {4, 100}) {
    shaft(c, x + 2, 44, 122), slab(c, x - 2, 38, 28, 7), slab(c, x - 2, 120, 28, 9);
  }
  c.over(kLine, [&] {
    c.ellipse(64, 46, 58, 42, kTemple), c.ellipse(64, 50, 38, 26, kClear), c.rect(0, 46, 128, 50, kClear);
    joints(c, 24, 12);
  });
  for (const int x : {4, 100})
    shaft(c, x + 2, 46, 122), slab(c, x - 2, 38, 28, 7), slab(c, x - 2, 120, 28, 9);
  c.over(kLine, [&] {
    c.ellipse(64, 17, 15, 13, kTemple), c.polygon({{50, 13}, {52, 0}, {61, 7}}, kTemple),
        c.polygon({{78, 13}, {76, 0}, {67, 7}}, kTemple);
  });
  for (const int x : {56, 67}) c.rect(x, 16, 6, 2, kLine);
  c.polygon({{61, 21}, {67, 21}, {64, 25}}, kPink);
  weed(c, 118, 122, 50), weed(c, 6, 122, 30);
};

// The fish that the well is sacred to. Somebody has polished its belly.
Canvas relief() {
  Canvas c(144, 80, kTemple.dark);
  c.rect(0, 0, 144, 1, kLine), c.rect(0, 79, 144, 1, kLine), c.rect(0, 0, 1, 80, kLine),
      c.rect(143, 0, 1, 80, kLine);
  block(c, 1, 1, 142, 78, {kCut, kTemple.dark, kTemple.base});
  c.rect(7, 7, 130, 66, kLine), c.rect(8, 8, 129, 65, kHollow);
  for (int x = 12; x < 134; x += 12)
    for (const int y : {12, 66}) c.rect(x, y, 7, 2, kTemple.dark), c.rect(x + 5, y - 2, 2, 2, kTemple.dark);
  c.over(kLine, [&] {
    c.polygon({{92, 40}, {126, 18}, {118, 40}, {126, 62}}, kTemple);
    c.ellipse(60, 40, 42, 22, kTemple);
    c.polygon({{52, 20}, {84, 14}, {78, 24}}, kTemple.dark);
  });
  for (int column = 0; column < 5; ++column)
    for (int row = 0; row < 4; ++row) {
      const int x = 54 + column * 9, y = 27 + row * 8 - column % 2 * 4;
      c.within({kTemple}, [&] {
        c.rect(x, y, 5, 1, kCut), c.rect(x + 5, y + 1, 1, 4, kCut), c.rect(x, y + 5, 5, 1, kCut);
      });
    }
  c.ellipse(34, 35, 5, 5, kLine), c.ellipse(33, 34, 2.6, 2.6, kMint.light);
  c.strip({{20, 46, 0.9}, {28, 50, 1.1}, {38, 48, 0.9}}, kLine),
      c.strip({{46, 24, 0.9}, {50, 40, 1}, {46, 56, 0.9}}, kLine);
  for (const int x : {100, 108, 116}) c.line({x + 0.0, 40}, {x + 6.0, 40.0 + (x - 108)}, kCut);
  return c;
}

// It hangs before who swims behind it.
Canvas grille() {
  Canvas c(96, 64);
  for (int x = 6; x < 96; x += 16)
    c.rect(x - 1, 0, 5, 64, kLine), c.rect(x, 0, 3, 64, kBronze.base), c.rect(x, 0, 1, 64, kBronze.light);
  for (const int y : {6, 54})
    c.rect(0, y - 1, 96, 6, kLine), c.rect(0, y, 96, 4, kBronze.base), c.rect(0, y, 96, 1, kBronze.light);
  return c;
}

// Somebody comes here often.
Drawing bath = [](Canvas& c) {
  c.over(kLine,
         [&] { c.rect(3, 12, 2, 29, kWood), c.rect(27, 12, 2, 29, kWood), c.rect(1, 11, 30, 2, kWood); });
  c.over(kLine, [&] {
    c.rect(7, 10, 17, 21, kWhite), c.rect(7, 10, 17, 2, kWhite.light);
    for (const int y : {20, 25}) c.rect(7, y, 17, 2, kPink.base);
  });
  c.over(kLine, [&] {
    c.rect(38, 30, 34, 4, kWood), c.rect(41, 34, 3, 7, kWood.dark), c.rect(66, 34, 3, 7, kWood.dark);
  });
  for (const auto& [x, tones] : {std::pair(41, kMint), {50, kPink}})
    c.over(kLine,
           [&, x = x, tones = tones] { block(c, x, 24, 6, 6, tones), c.rect(x + 6, 25, 2, 3, tones.dark); });
  c.over(kLine, [&] {
    c.rect(62, 16, 7, 2, kBronze), c.rect(61, 28, 9, 2, kBronze),
        c.rect(62, 18, 7, 10, TownParts::kLamplight);
  });
  c.rect(65, 20, 2, 6, kWhite.light), c.rect(65, 12, 1, 4, kBronze.light);
};

// As large as a cupboard.
Canvas alcove() {
  Canvas c(64, 64);
  TownParts::arch(c, 0, 0, 64, 64, kLine), TownParts::arch(c, 1, 1, 62, 63, kTemple.base),
      TownParts::arch(c, 2, 2, 61, 62, kTemple.dark);
  TownParts::arch(c, 7, 7, 50, 57, kLine), TownParts::arch(c, 8, 8, 48, 56, kHollow);
  for (double angle = 0.2; angle < 3.1; angle += 0.3)
    c.line({32 + 25 * std::cos(angle), 32 - 25 * std::sin(angle)},
           {32 + 30 * std::cos(angle), 32 - 30 * std::sin(angle)}, kCut);
  for (int y = 40; y < 64; y += 10) c.rect(2, y, 5, 1, kCut), c.rect(57, y, 5, 1, kCut);
  catHead(c, 32, 30, 6, 0x1C3C5C, kHollow);
  return c;
}

Drawing tallWeed = [](Canvas& c) { weed(c, 12, 97, 92), weed(c, 28, 97, 66), weed(c, 40, 97, 40); };

Drawing clam = [](Canvas& c) {
  c.over(kLine, [&] {
    c.ellipse(34, 24, 32, 23, {0x9C5C9C, 0xD88CC0, 0xFFC4DC}), c.rect(0, 28, 68, 30, kClear);
  });
  for (const double lean : {-1.1, -0.66, -0.22, 0.22, 0.66, 1.1})
    c.strip({{34 + lean * 6, 28, 0.7}, {34 + lean * 25, 6 + std::abs(lean) * 8, 0.7}}, Color(0x9C5C9C));
  c.over(kLine, [&] { c.ellipse(34, 30, 31, 6, {0x7C3C70, 0xA85090, 0xC870A8}); });
  c.over(kLine, [&] { c.ellipse(34, 25, 6.5, 6.5, {0xB8C0D8, 0xF0F0F8, 0xFFFFFF}); });
  c.over(kLine, [&] {
    c.ellipse(34, 31, 33, 15, {0x9C5C9C, 0xD88CC0, 0xFFC4DC}), c.ellipse(34, 24, 36, 8, kClear);
  });
};

Drawing gems = [](Canvas& c) { crystals(c, 26, 41, 36), crystals(c, 48, 41, 20); };

const Album::Page pages([] {
  enterThings("sunken", {sleeper, beyond(128, 128, gate), beyond(34, 112, column), beyond(56, 64, stump),
                         relief, standing(76, 42, bath), alcove, standing(52, 96, tallWeed),
                         standing(70, 48, clam), standing(64, 42, gems), grille, idol});
});
}}  // namespace SunkenTemple
