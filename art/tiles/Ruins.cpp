// Stones of the jungle's old people: their totem, the beast that guards their temple, and a giant that
// sleeps.
#include <cmath>

#include "Album.h"
#include "backgrounds/Motifs.h"
#include "tiles/Details.h"
#include "tiles/Family.h"
#include "tiles/TownParts.h"

namespace Ruins { namespace {
constexpr Tones kStone{0x8C5454, 0xC88C6C, 0xFCD4A0}, kFar{0x44304C, 0x6C4C60, 0x9C7074},
    kMoss{0x1C6C58, 0x34A068, 0xA0E078}, kPetal{0xB03C78, 0xF06C98, 0xFFC0CC};
constexpr Color kLine = 0x3A1C34, kHollow = 0x24142C, kGlow = 0xFFE4A8;

std::function<Canvas()> standing(int width, int height, Drawing draw) {
  return [=] { return outlined(width, height + 1, draw, kLine).cropped(0, 0, width, height); };
}

// Joints of large blocks, upon that stone only.
void joints(Canvas& c, Tones stone, int width, int height) {
  const Color joint = mix(stone.base, stone.dark, 0.7), lit = mix(stone.base, stone.light, 0.4);
  c.within({stone}, [&] {
    for (int y = height, row = 0; y < c.height(); y += height, ++row) {
      c.rect(0, y, c.width(), 1, joint), c.rect(0, y + 1, c.width(), 1, lit);
      for (int x = row % 2 * width / 2 + 9; x < c.width(); x += width + row * 5 % 9)
        c.rect(x, y, 1, height, joint), c.rect(x + 1, y + 1, 1, height - 1, lit);
    }
  });
}

void carve(Canvas& c, std::vector<Knot> line, Color color = kLine) {
  std::vector<Knot> lower = line;
  for (Knot& knot : lower) knot.y += 1.4;
  c.strip(lower, kStone.light), c.strip(line, color);
}

// Moss that hangs over an edge.
void moss(Canvas& c, int from, int to, int y) {
  for (int x = from; x < to; ++x) {
    const int depth =
        std::min({x - from + 1, to - x, 4 + int(2.5 * std::sin(x * 0.7) + 2 * grain(x / 3, y))});
    c.rect(x, y, 1, std::max(depth, 1), kMoss.base), c.dot(x, y, kMoss.light),
        c.dot(x, y + std::max(depth, 1), kMoss.dark);
  }
}

void flowers(Canvas& c, std::initializer_list<Point> all) {
  for (const Point p : all)
    c.over(kLine, [&] {
      for (const Point petal : {Point(-2.2, 0), {2.2, 0}, {0, -2.2}, {0, 2.2}})
        c.ellipse(p.x + petal.x, p.y + petal.y, 2, 2, int(p.x) % 3 ? kPetal : kWhite);
      c.ellipse(p.x, p.y, 1.3, 1.3, kOrange.base);
    });
}

// Its crown is a ledge, 6 cells wide and 2 high. The cats pass its face.
Canvas totem() {
  Canvas c(96, 80);
  block(c, 16, 30, 64, 50, kFar, 4);
  for (const int x : {32, 64}) {
    c.ellipse(x, 46, 11, 9, kHollow), c.ellipse(x, 46, 8, 6.5, Color(0xE08850)),
        c.ellipse(x, 46, 5.5, 4.5, kGlow);
    c.rect(x - 1, 42, 3, 8, kHollow);
  }
  c.polygon({{44, 48}, {52, 48}, {56, 60}, {40, 60}}, kFar.light), c.rect(41, 58, 3, 2, kHollow),
      c.rect(52, 58, 3, 2, kHollow);
  c.rect(24, 65, 48, 11, kHollow);
  for (int x = 26; x < 70; x += 9) c.rect(x, 65, 7, 5, kFar.light), c.rect(x + 4, 72, 7, 4, kFar.light);
  const Canvas crown = standing(96, 33, [](Canvas& top) {
    top.rect(1, 1, 94, 31, kStone.base), top.rect(1, 1, 94, 3, kStone.light),
        top.rect(1, 28, 94, 4, kStone.dark);
    for (int x = 4; x < 92; x += 11) {
      top.polygon({{x + 0.0, 25}, {x + 5.0, 9}, {x + 10.0, 25}}, x % 2 ? kTeal : kRed),
          top.ellipse(x + 5, 20, 1.6, 1.6, kStone.light);
    }
    top.rect(1, 6, 94, 1, kStone.dark), top.rect(1, 26, 94, 1, kStone.dark);
  })();
  c.stamp(crown.cropped(0, 0, 96, 32), 0, 0);
  moss(c, 2, 22, 1), moss(c, 70, 90, 1);
  return c;
}

// The beast looks left. Its eye and its jaws are two pictures of the same width: a floor may part them.
Canvas beastEye() {
  Canvas c(112, 64);
  c.polygon({{0, 64}, {6, 30}, {26, 10}, {60, 0}, {112, 0}, {112, 64}}, kFar);
  joints(c, kFar, 30, 15);
  for (const double x : {72.0, 86.0, 100.0})  // a crest
    c.strip({{x, 34, 2.5}, {x + 3, 18, 4}, {x + 12, 4, 4.5}}, kFar);
  c.ellipse(46, 38, 24, 18, kHollow), c.ellipse(46, 38, 19, 14, Color(0xE08850)),
      c.ellipse(46, 38, 15, 11, kGlow);
  c.ellipse(43, 38, 4, 11, kHollow);
  c.strip({{16, 30, 2}, {34, 17, 4}, {62, 15, 4.5}, {76, 26, 2}}, kFar.light);
  for (const int x : {6, 13}) c.ellipse(x, 54, 2.4, 3, kHollow);
  return c;
}

Canvas beastJaws() {
  Canvas c(112, 64);
  c.polygon({{0, 0}, {112, 0}, {112, 64}, {10, 64}, {6, 52}, {2, 20}}, kFar);
  joints(c, kFar, 30, 15);
  c.polygon({{10, 16}, {30, 10}, {112, 8}, {112, 64}, {16, 64}, {20, 40}}, kHollow);
  for (const auto& [x, share] : {Point(58, 0.25), {80, 0.5}, {98, 0.8}})
    c.rect(x, 10, 112 - x, 54, mix(kHollow, 0x0C0814, share));
  for (int x = 18; x < 104; x += 13) {  // worn by many hands
    const double long_ = x < 30 ? 17 : 9;
    c.ellipse(x + 5, 10 + long_ * 0.6, 5, long_ * 0.7, kStone), c.rect(x, 5, 11, 6, kFar.light);
  }
  c.rect(12, 5, 100, 4, kFar.light), c.rect(12, 8, 100, 1, kFar.dark);
  c.strip({{12, 62, 3}, {40, 61, 3.4}, {112, 60, 3.4}}, Color(0xB04C5C)),
      c.rect(14, 59, 98, 1, 0xE88080);  // a carpet for a tongue
  return c;
}

// It sleeps since somebody has brought it flowers. A slope of 4 cells leads up its back, which is 15 cells
// long and lies 8 pixels below the upper edge.
Drawing giant = [](Canvas& c) {
  c.polygon({{-1, 73}, {64, 8}, {298, 8}, {303, 13}, {303, 73}}, kStone);
  joints(c, kStone, 46, 21);
  c.polygon({{0, 72}, {64, 8}, {68, 8}, {5, 72}}, kStone.light), c.rect(64, 8, 236, 3, kStone.light);
  c.over(kLine, [&] {  // a knee
    c.ellipse(76, 56, 32, 24, kStone), c.rect(30, 73, 100, 10, kClear);
  });
  c.over(kLine, [&] { c.strip({{48, 68, 7}, {80, 67, 7}, {104, 67, 7}}, kStone); });
  for (const int x : {47, 55}) c.rect(x, 63, 1, 9, kStone.dark);
  c.over(kLine, [&] { c.ellipse(176, 38, 26, 25, kStone); });  // a shoulder, with its band
  c.within({kStone}, [&] {
    c.over(kLine, [&] { c.rect(151, 41, 50, 9, kStone.light); });
    for (int x = 152; x < 200; x += 8)
      c.polygon({{x + 0.0, 50}, {x + 4.0, 42}, {x + 8.0, 50}}, x % 16 ? kTeal : kRed.dark);
  });
  c.over(kLine, [&] { c.strip({{142, 64, 8}, {176, 63, 10}, {214, 65, 8}}, kStone); });
  c.over(kLine, [&] {  // an ear
    c.ellipse(212, 40, 11, 14, kStone), c.ellipse(212, 40, 5, 8, kStone.dark);
  });
  c.over(kLine, [&] {
    c.polygon({{218, 8}, {297, 8}, {303, 16}, {303, 62}, {294, 72}, {226, 72}, {215, 60}, {215, 14}}, kStone);
    c.rect(218, 8, 80, 3, kStone.light);
  });
  for (const int x : {212, 220, 228})  // it sleeps on its hand
    c.over(kLine, [&] { c.rect(x, 62, 7, 11, kStone), c.ellipse(x + 3.5, 63, 3.5, 3, kStone); });
  c.rect(222, 24, 74, 5, kStone.light), c.rect(222, 29, 74, 2, kStone.dark);  // its brow
  for (const double x : {238.0, 280.0}) {
    carve(c, {{x - 11, 37, 1.2}, {x, 43, 2}, {x + 11, 37, 1.2}});
    for (const double lash : {-6.0, 0.0, 6.0}) carve(c, {{x + lash, 43, 0.7}, {x + lash * 1.3, 47, 0.7}});
  }
  c.over(kLine, [&] { c.polygon({{254, 30}, {264, 30}, {270, 52}, {248, 52}}, kStone); });
  carve(c, {{238, 58, 1.2}, {250, 63, 1.8}, {268, 63, 1.8}, {280, 57, 1.2}});
  c.rect(228, 50, 8, 4, Color(0xE08870)), c.rect(284, 50, 8, 4, Color(0xE08870));
  moss(c, 72, 106, 8), moss(c, 124, 176, 8), moss(c, 190, 214, 8), moss(c, 282, 300, 8);
  flowers(c, {{224, 13},
              {234, 15},
              {245, 14},
              {256, 16},
              {267, 14},
              {278, 15},
              {289, 13},
              {120, 44},
              {140, 22},
              {96, 24},
              {30, 66}});
};

// It is held out flat: a ledge, 5 cells wide and 2 high. The cats pass the arm.
Canvas hand() {
  Canvas c(80, 80);
  c.polygon({{26, 26}, {56, 26}, {53, 54}, {57, 80}, {23, 80}, {29, 54}}, kFar), joints(c, kFar, 22, 13);
  c.rect(25, 50, 32, 5, kFar.light), c.rect(25, 55, 32, 1, kFar.dark);
  const Canvas palm = standing(80, 33, [](Canvas& top) {
    top.rect(1, 1, 78, 14, kStone), top.rect(1, 1, 78, 3, kStone.light);
    top.over(kLine, [&] { top.strip({{74, 6, 4.5}, {73, 16, 5}, {66, 25, 5}}, kStone); });  // the thumb
    for (const auto& [x, length] : {Point(2, 22), {17, 26}, {32, 27}, {47, 23}})
      top.over(kLine, [&] {
        top.rect(x, 4, 14, length - 5, kStone), top.ellipse(x + 7, length - 2, 7, 5, kStone);
        top.rect(x + 1, 4, 12, 1, kStone.light), top.rect(x + 2, 12, 9, 1, kStone.dark);
        top.ellipse(x + 7, length - 3, 3.6, 3, kStone.light);
      });
    top.rect(1, 1, 78, 3, kStone.light);
  })();
  c.stamp(palm.cropped(0, 0, 80, 32), 0, 0), moss(c, 8, 26, 1);
  return c;
}

Drawing column = [](Canvas& c) {
  c.over(kLine, [&] {
    c.rect(8, 8, 18, 98, kFar.base), c.rect(8, 8, 3, 98, kFar.light), c.rect(21, 8, 5, 98, kFar.dark);
  });
  joints(c, kFar, 60, 14);
  for (const int y : {1, 102}) c.over(kLine, [&] { block(c, 3, y, 28, 9, kFar, 2); });
  c.over(kLine, [&] {
    c.strip({{6, 14, 1.4}, {24, 36, 1.4}, {8, 58, 1.4}, {25, 82, 1.4}, {12, 104, 1.4}}, kMoss);
  });
  for (const auto& [x, y] : {Point(14, 23), {22, 42}, {9, 60}, {23, 76}}) c.ellipse(x, y, 3.5, 2.2, kMoss);
};

Drawing archway = [](Canvas& c) {
  TownParts::arch(c, 2, 2, 108, 100, kFar.base), joints(c, kFar, 26, 13);
  TownParts::arch(c, 24, 24, 64, 90, kClear);
  c.polygon({{84, 0}, {112, 0}, {112, 34}, {102, 26}, {96, 30}, {92, 16}}, kClear);  // broken
  c.over(kLine, [&] { block(c, 46, 0, 20, 25, kFar, 3); });
  catHead(c, 56, 14, 6, kFar.light, kHollow);
  for (const int x : {0, 86}) c.over(kLine, [&] { block(c, x, 88, 26, 9, kFar, 2); });
  c.over(kLine, [&] { c.strip({{10, 30, 1.4}, {6, 54, 1.4}, {16, 72, 1.4}, {10, 90, 1}}, kMoss); });
  balls(c, {{14, 22, 7}, {24, 12, 8}, {36, 6, 6}}, kMoss, {.scallops = 0.3});
};

Drawing idol = [](Canvas& c) {
  c.over(kLine, [&] { c.rect(4, 34, 32, 6, kStone); });
  c.over(kLine, [&] { c.ellipse(20, 28, 13, 9, kStone), c.rect(4, 34, 32, 1, kStone.dark); });
  for (const double side : {-1.0, 1.0})
    c.over(kLine, [&] { c.ellipse(20 + side * 13, 13, 4.5, 5.5, kStone); });
  c.over(kLine, [&] { c.rect(8, 3, 24, 22, kStone); });
  for (const int x : {14, 26}) c.ellipse(x, 11, 3, 3, kLine), c.rect(x - 1, 10, 2, 2, kGlow);
  c.rect(13, 18, 14, 4, kLine);
  for (const int x : {15, 19, 23}) c.rect(x, 18, 2, 3, kStone.light);
  moss(c, 9, 24, 3);
};

// It has looked out to sea for a thousand years. Somebody took pity on its eyes.
Drawing watcher = [](Canvas& c) {
  c.polygon({{14, 121}, {10, 60}, {14, 20}, {24, 6}, {62, 4}, {74, 16}, {78, 58}, {84, 121}}, kStone);
  joints(c, kStone, 90, 37);
  for (const int x : {6, 72})
    c.over(kLine, [&] { c.strip({{x + 6.0, 34, 4}, {x + 6.0, 54, 5}, {x + 6.0, 74, 4}}, kStone); });
  c.over(kLine, [&] { c.polygon({{12, 26}, {16, 20}, {70, 19}, {76, 26}, {75, 34}, {13, 35}}, kStone); });
  c.over(kLine, [&] { c.polygon({{38, 34}, {48, 34}, {55, 72}, {50, 78}, {34, 78}, {30, 72}}, kStone); });
  for (const int x : {36, 47}) c.ellipse(x + 0.5, 75, 2, 1.5, kLine);
  carve(c, {{26, 92, 1.4}, {43, 89, 2}, {62, 92, 1.4}});
  c.over(kLine, [&] { c.strip({{16, 112, 6}, {44, 117, 8}, {76, 112, 6}}, kStone); });
  c.over(kLine, [&] {  // the glasses
    for (const int x : {27, 60}) c.ellipse(x, 42, 13, 9, kNavy), c.rect(x - 14, 31, 28, 5, kNavy.base);
    c.rect(12, 35, 64, 3, kNavy.base);
  });
  for (const int x : {20, 53})
    c.line({x + 0.0, 46}, {x + 8.0, 38}, kSky.light), c.line({x + 3.0, 47}, {x + 11.0, 39}, kSky.base);
  moss(c, 24, 48, 5);
  c.over(kLine, [&] {  // a gull, as a hat
    c.pixels(50, 0, {"..www.....", "okwww.....", "..wwwggg..", "...wwwwggk"},
             {{'w', kWhite.light}, {'g', kSilver.base}, {'k', kLine}, {'o', kOrange.dark}});
  });
};

// How the tribes began to quarrel: everybody wanted to hold the door open.
Canvas mural() {
  Canvas c(160, 64, kFar.dark);
  block(c, 0, 0, 160, 64, kFar, 3), c.rect(6, 6, 148, 52, mix(kFar.base, kHollow, 0.35));
  const auto person = [&](double x, double y, Tones tones, bool facesRight) {
    const double side = facesRight ? 1 : -1;
    c.ellipse(x, y - 14, 6, 7, tones), c.rect(x - 3, y - 8, 6, 9, tones), c.rect(x - 4, y, 3, 4, tones.dark),
        c.rect(x + 1, y, 3, 4, tones.dark);
    c.strip({{x, y - 5, 1}, {x + side * 9, y - 8, 1}}, tones.base);
    c.rect(x + side * 2 - 1, y - 16, 2, 2, kHollow), c.rect(x + side * 2 - 2, y - 11, 4, 1, kHollow);
    for (const int u : {-4, 0, 4}) c.strip({{x + u, y - 20, 1}, {x + u * 1.4, y - 25, 0.6}}, tones.light);
  };
  const Tones purple{0x5C4088, 0x8C64B0, 0xC09CD8}, red{0x94384C, 0xCC5C58, 0xF09880},
      green{0x2C6C54, 0x4C9C6C, 0x94D08C};
  c.rect(69, 16, 22, 38, kFar.light), c.rect(72, 19, 16, 35, kHollow);
  person(56, 50, purple, true), person(104, 50, red, false), person(36, 50, purple, true),
      person(124, 50, red, false);
  person(17, 50, green, true), person(143, 50, green, false);
  c.rect(8, 54, 144, 2, kFar.light);
  for (int x = 10; x < 150; x += 10) c.rect(x, 9, 6, 2, kFar.light), c.rect(x + 4, 9, 2, 4, kFar.light);
  c.polygon({{130, 6}, {154, 6}, {154, 26}, {146, 18}, {142, 20}, {138, 10}},
            kFar.dark);  // a piece has fallen
  return c;
}

const Album::Page pages([] {
  enterThings("ruin", {totem, beastEye, beastJaws, standing(304, 72, giant), hand, standing(34, 112, column),
                       standing(112, 98, archway), standing(40, 40, idol),
                       [] { return hazed(standing(90, 121, watcher)(), 0xE4ECEC, 0.16); }, mural});
});
}}  // namespace Ruins
