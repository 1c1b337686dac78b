// A ship that has run aground, above and below the water.
#include <cmath>

#include "Album.h"
#include "backgrounds/Motifs.h"
#include "tiles/Details.h"
#include "tiles/Family.h"
#include "tiles/TownParts.h"

namespace Shipwreck { namespace {
constexpr Tones kOak{0x5E3A42, 0x8C5C50, 0xB88468}, kGilt{0xA86848, 0xD8A070, 0xF8D0A0},
    kSail{0xC8B4B0, 0xF4E4D4, 0xFFFAF0}, kHempen{0x98805C, 0xD0B888, 0xF4E4C0};
constexpr Color kWater = 0x2890A4;

std::function<Canvas()> standing(int width, int height, Drawing draw) {
  return [=] { return outlined(width, height + 1, draw).cropped(0, 0, width, height); };
}

// The same under water, which takes away the red.
std::function<Canvas()> sunken(int width, int height, Drawing draw) {
  return [=] {
    Canvas c = hazed(standing(width, height, draw)(), kWater, 0.48);
    c.recolor(mix(kThingOutline, kWater, 0.48), 0x14304E);
    return c;
  };
}

void strakes(Canvas& c, Tones wood, double left, double top, double width, double height) {
  c.within({wood.base}, [&] {
    for (double y = top; y < top + height; y += 7)
      c.rect(left, y, width, 1, wood.dark), c.rect(left, y + 1, width, 1, mix(wood.base, wood.light, 0.45));
    for (double y = top; y < top + height; y += 7)
      for (double x = left + std::fmod(y * 37 + 400, 34); x < left + width; x += 41)
        c.rect(x, y, 1, 7, wood.dark);
  });
}

// She has a fish, and does not share.
void mermaid(Canvas& c) {
  c.over(kThingOutline, [&] { c.strip({{57, -34, 4}, {52, -12, 5}, {42, 8, 4}, {40, 22, 2.4}}, kMint); });
  c.over(kThingOutline, [&] { c.polygon({{40, 18}, {28, 30}, {40, 28}, {50, 32}}, kMint); });
  for (const Point p : {Point(54, -18), {50, -8}, {52, -13}, {46, 0}, {44, 8}})
    c.rect(p.x, p.y, 2, 1, kMint.dark);
  c.over(kThingOutline, [&] { c.strip({{60, -44, 4}, {59, -33, 4.4}}, kGilt); });
  c.over(kThingOutline, [&] {
    for (const double side : {-1.0, 1.0})
      c.polygon({{62 + side * 9, -52}, {62 + side * 8, -67}, {62 + side * 1, -59}}, kGilt);
    c.ellipse(62, -52, 9.5, 8, kGilt);
  });
  c.rect(64, -53, 4, 1, kOak.dark), c.rect(57, -53, 4, 1, kOak.dark), c.rect(62, -50, 2, 1, kPink.dark);
  c.over(kThingOutline, [&] {
    c.ellipse(70, -37, 6, 3.4, kSilver), c.polygon({{75, -37}, {81, -42}, {81, -32}}, kSilver.base),
        c.strip({{60, -38, 2}, {67, -35, 2}}, kGilt);
  });
}

// It has run into the sea floor, 222 pixels below its tip.
Drawing bow = [](Canvas& c) {
  c.placed({{82, 102}, -0.42}, [&] {
    c.over(kThingOutline, [&] { c.rod({34, -36}, {98, -58}, 2.4, kGilt); });
    c.over(kThingOutline, [&] {
      c.polygon({{-110, -34},
                 {10, -34},
                 {40, -42},
                 {62, -56},
                 {54, -18},
                 {38, 14},
                 {12, 40},
                 {-20, 62},
                 {-110, 100}},
                kOak.base);
      strakes(c, kOak, -110, -30, 180, 140);
      c.strip({{-110, -33, 2.6}, {8, -33, 2.6}, {40, -41, 2.6}, {60, -54, 2.6}}, kGilt);
      c.strip({{-110, -16, 1.4}, {10, -16, 1.4}, {52, -26, 1.2}}, kGilt.dark);
    });
    for (const double x : {-62.0, -34.0, -6.0})
      c.over(kThingOutline, [&] { c.rect(x, -10, 13, 11, kGilt.dark), c.rect(x + 2, -8, 9, 7, kWine.dark); });
    c.over(kThingOutline, [&] { c.ellipse(28, -12, 4, 4, kGilt), c.ellipse(28, -12, 2, 2, kWine.dark); });
    mermaid(c);
  });
  // Broken off, plank by plank.
  for (int y = 0; y < c.height(); y += 6) {
    const double ragged = 16 + std::sin(y * 1.9) * 9 + (y - 70) * 0.1;
    c.polygon(
        {{-2.0, y + 0.0}, {ragged, y + 0.0}, {ragged + 6, y + 3.0}, {ragged - 1, y + 6.0}, {-2.0, y + 6.0}},
        kClear);
  }
};

Canvas withChain(Canvas c) {
  for (int y = 83; y < c.height(); y += 5) c.over(kThingOutline, [&] { c.rect(102, y, 3, 4, kIron); });
  return c;
}

// Of a room that is 7 cells wide and 4 high: the sea looks in through its broken panes.
Canvas cabin() {
  Canvas c(112, 64, 0x5C3C48);
  for (int y = 0; y < 64; y += 8) c.rect(0, y, 112, 1, 0x4A3040), c.rect(0, y + 1, 112, 1, 0x68464E);
  for (const int x : {0, 106}) block(c, x, 0, 6, 64, kOak);
  block(c, 0, 0, 112, 5, kOak);
  c.rect(24, 10, 64, 34, kGilt.dark), c.rect(24, 10, 63, 33, kGilt.base), c.rect(24, 10, 63, 1, kGilt.light);
  for (int i = 0; i < 4; ++i)
    for (int j = 0; j < 2; ++j) {
      const int x = 27 + i * 15, y = 13 + j * 15;
      c.rect(x, y, 13, 13, (i + j) % 3 ? Color(0x4F74B0) : kClear);
      if ((i + j) % 3)
        c.line({x + 3.0, y + 9.0}, {x + 8.0, y + 4.0}, 0x8FC4E8);
      else
        c.polygon({{x + 0.0, y + 13.0}, {x + 0.0, y + 8.0}, {x + 5.0, y + 13.0}}, 0x4F74B0);
    }
  const auto frame = [&](int x, int y, int width, int height, Color ground) {
    c.rect(x - 1, y - 1, width + 2, height + 2, kThingOutline), c.rect(x, y, width, height, kGilt.light),
        c.rect(x + 2, y + 2, width - 4, height - 4, ground);
  };
  frame(8, 14, 14, 17, kNavy.light), catHead(c, 15, 25, 4, kGinger.base, kInk.dark),
      c.polygon({{9, 19}, {21, 19}, {15, 15}}, kInk.dark);
  frame(91, 14, 14, 12, kSand.base), c.rect(94, 18, 5, 4, kGreen.light), c.rect(100, 21, 2, 2, kRed.base);
  // His table, as he left it.
  const auto line = [&](int x, int y, int width, int height, Tones tones) {
    c.rect(x - 1, y - 1, width + 2, height + 2, kThingOutline), block(c, x, y, width, height, tones);
  };
  line(34, 50, 44, 4, kOak), line(38, 55, 4, 9, kOak), line(70, 55, 4, 9, kOak);
  c.polygon({{44, 49}, {47, 46}, {64, 46}, {67, 49}}, kSail.base), c.rect(50, 47, 9, 1, kRed.base);
  line(70, 43, 4, 6, kMint);
  return c;
}

Drawing nest = [](Canvas& c) {
  c.rect(29, 0, 6, 48, kOak);
  c.over(kThingOutline, [&] {
    c.polygon({{5, 16}, {59, 16}, {52, 38}, {12, 38}}, kGilt.base);
    c.within({kGilt.base}, [&] {
      for (int x = 8; x < 60; x += 7) c.rect(x, 16, 1, 24, kGilt.dark), c.rect(x + 1, 16, 1, 24, kGilt.light);
    });
    c.rect(8, 27, 48, 2, kIron);
  });
  c.over(kThingOutline, [&] { c.rect(2, 15, 60, 4, kOak), c.rect(2, 15, 60, 1, kGilt.light); });
};

Drawing sail = [](Canvas& c) {
  c.polygon({{8, 7},
             {120, 7},
             {116, 44},
             {106, 68},
             {98, 52},
             {88, 84},
             {74, 62},
             {62, 90},
             {50, 70},
             {38, 76},
             {26, 50},
             {16, 58}},
            kSail);
  c.within({kSail}, [&] {
    for (const int x : {34, 62, 90}) c.rect(x, 8, 1, 80, kSail.dark);
    c.rect(0, 30, 128, 1, kSail.dark);
  });
  fish(c, 62, 36, 44, kPlum.light), c.dot(48, 34, kSail.light);
  c.ellipse(98, 26, 5, 6, kClear), c.ellipse(28, 38, 4, 3, kClear);
  c.over(kThingOutline, [&] { block(c, 80, 44, 12, 10, kMint); });
  c.over(kThingOutline, [&] { c.rod({4, 5}, {124, 5}, 2.6, kOak); });
  for (const int x : {20, 44, 68, 92, 112}) c.rect(x, 2, 2, 7, kHempen.base);
};

// It falls to the right as a gentle slope does, 6 cells long.
Canvas slide() {
  Canvas c = outlined(96, 64, [](Canvas& c) {
    c.polygon({{0, 0}, {96, 48}, {96, 55}, {78, 58}, {60, 50}, {44, 54}, {26, 40}, {12, 42}, {0, 30}},
              kSail.base);
    c.within({kSail.base}, [&] {
      for (const int x : {18, 36, 54, 72, 88}) c.line({x + 0.0, x * 0.5}, {x - 6.0, 66}, kSail.dark);
    });
    c.over(kThingOutline, [&] { block(c, 40, 34, 10, 9, kPink); });
  });
  for (int x = 0; x < c.width(); ++x)  // the cats stand right on the cloth
    c.rect(x, 0, 1, x / 2, kClear), c.rect(x, x / 2, 1, 2, kSail.light), c.dot(x, x / 2 + 3, kSail.dark);
  return c;
}

Drawing mast = [](Canvas& c) {
  c.rect(4, -4, 8, 80, kOak), c.rect(5, -4, 2, 80, kOak.light);
  for (const int y : {14, 46})
    c.rect(3, y, 10, 4, kHempen.base), c.rect(3, y + 1, 10, 1, kHempen.dark),
        c.rect(3, y + 3, 10, 1, kHempen.dark);
};

Drawing wheel = [](Canvas& c) {
  c.polygon({{14, 48}, {19, 24}, {25, 24}, {30, 48}}, kOak);
  c.over(kThingOutline, [&] {
    for (int i = 0; i < 8; ++i) c.rod({22, 22}, around({22, 22}, 19, i * kTurn / 8 + 0.2), 1.3, kGilt);
    c.ellipse(22, 22, 14, 14, kGilt), c.ellipse(22, 22, 10.5, 10.5, kOutline);
  });
  c.recolor(kOutline, kClear);
  for (int i = 0; i < 8; ++i) c.rod({22, 22}, around({22, 22}, 11, i * kTurn / 8 + 0.2), 1, kGilt.base);
  c.ellipse(22, 22, 4, 4, kGilt);
};

Drawing cannon = [](Canvas& c) {
  c.placed({{0, 0}}, [&] {
    c.polygon({{2, 8}, {8, 6}, {34, 3}, {42, 7}, {42, 15}, {34, 18}, {8, 16}, {2, 14}}, kCoal);
  });
  c.rect(8, 6, 2, 10, kCoal.light), c.rect(22, 5, 2, 12, kCoal.light), c.ellipse(44, 11, 2.4, 2.4, kCoal);
  c.over(kThingOutline, [&] { c.polygon({{14, 17}, {40, 14}, {44, 24}, {12, 24}}, kOak); });
  for (const int x : {18, 37})
    c.over(kThingOutline, [&] { c.ellipse(x, 25, 4.4, 4.4, kGilt), c.ellipse(x, 25, 1.4, 1.4, kOak.dark); });
  c.over(kThingOutline, [&] {
    c.ellipse(4, 11, 3.6, 3.6, kGinger), c.strip({{3, 8, 0.8}, {0, 4, 0.8}}, kGinger),
        c.strip({{5, 8, 0.8}, {7, 4, 0.8}}, kGinger);
  });
  c.dot(3, 10, kInk.dark), c.dot(5, 10, kInk.dark);  // a crab has moved in
};

// What a ship looks like from within, when nothing is left but its bones.
Drawing hold = [](Canvas& c) {
  for (int x = 4; x < 180; x += 24)
    c.over(kThingOutline, [&] {
      c.strip({{x + 10.0, 108, 4}, {x + 3.0, 70, 4}, {x + 5.0, 34, 3.6}, {x + 10.0, 6.0 + x * 7 % 23, 2.6}},
              kOak);
    });
  for (const int y : {34, 72})
    c.over(kThingOutline, [&] {
      c.rect(y == 34 ? 8 : 0, y, y == 34 ? 120 : 184, 6, kOak),
          c.rect(y == 34 ? 8 : 0, y, y == 34 ? 120 : 184, 1, kOak.light);
    });
  c.over(kThingOutline, [&] { c.rect(0, 100, 184, 13, kOak), c.rect(0, 100, 184, 2, kOak.light); });
  for (int x = 10; x < 180; x += 24) c.rect(x, 104, 2, 2, kOak.dark), c.rect(x + 4, 104, 2, 2, kOak.dark);
  for (const auto& [x, y, size] :
       {std::tuple(20.0, 34.0, 9.0), {112.0, 34.0, 7.0}, {150.0, 72.0, 10.0}, {60.0, 72.0, 6.0}})
    c.over(kThingOutline, [&, x = x, y = y, size = size] {
      for (const double lean : {-0.7, 0.0, 0.7})
        c.strip({{x, y, 1.6}, {x + lean * size, y - size, 1.8}}, x > 100 ? kPink : kGinger);
    });
};

Drawing porthole = [](Canvas& c) {
  c.ellipse(16, 16, 14.5, 14.5, kGilt), c.ellipse(16, 16, 10.5, 10.5, kWine.dark);
  for (int i = 0; i < 8; ++i) {
    const Point p = around({15.5, 15.5}, 12.4, i * kTurn / 8 + 0.39);
    c.dot(p.x, p.y, kOak.dark);
  }
};

Drawing cargo = [](Canvas& c) {
  const auto barrel = [&](int x, int y) {
    c.over(kThingOutline, [&] {
      c.ellipse(x + 9, y + 11, 9.5, 12, kGilt.base), c.rect(x, y, 18, 2, kGilt.dark);
      c.within({kGilt.base}, [&] {
        for (const int u : {4, 9, 14}) c.rect(x + u, y, 1, 24, kGilt.dark);
        for (const int v : {5, 16}) c.rect(x - 2, y + v, 24, 2, kIron.base);
      });
    });
  };
  barrel(4, 18), barrel(16, 0);
  c.over(kThingOutline, [&] {
    block(c, 32, 18, 28, 23, kOak), block(c, 35, 21, 22, 17, kGilt),
        c.strip({{36, 37, 1}, {56, 22, 1}}, kOak.base);
  });
};

const Album::Page pages([] {
  enterThings("shipwreck",
              {[] { return withChain(standing(160, 222, bow)()); }, cabin, standing(64, 48, nest),
               standing(128, 92, sail), [] { return strip(16, 64, mast); }, standing(46, 48, wheel),
               sunken(50, 30, cannon), sunken(184, 112, hold), sunken(32, 32, porthole),
               sunken(64, 42, cargo), slide});
});
}}  // namespace Shipwreck
