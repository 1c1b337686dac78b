// The vehicle deck of the cruise ship.
#include "Album.h"
#include "backgrounds/Motifs.h"
#include "tiles/Details.h"
#include "tiles/Family.h"
#include "tiles/LinerParts.h"

namespace LinerHold { namespace {
using namespace LinerParts;
constexpr Color kLine = 0x1C1434;
constexpr Tones kFrame{0x3C5878, 0x5C84A0, 0x94BCCC};

std::function<Canvas()> indoors(int width, int height, Drawing draw) {
  return [=] { return outlined(width, height + 1, draw, kLine).cropped(0, 0, width, height); };
}

// The bow stands open. There is a jetty, and somebody who waits for the ferry.
Drawing gate = [](Canvas& c) {
  constexpr Color kAir = 0xFFE8D0;
  c.over(kLine, [&] { c.polygon({{4, 112}, {4, 24}, {30, 4}, {178, 4}, {204, 24}, {204, 112}}, kFrame); });
  c.over(kLine, [&] { c.polygon({{18, 114}, {18, 30}, {40, 14}, {168, 14}, {190, 30}, {190, 114}}, kAir); });
  c.within({kAir}, [&] {  // from the front to the back
    for (int y = 76; y < 114; ++y) {
      const double half = 26 + (y - 76) * 1.4;
      c.rect(104 - half, y, 2 * half, 1, y % 7 ? 0xB4A4B8 : 0x8C8098);
    }
    c.ellipse(119, 67, 5, 4, kLavender.base), c.polygon({{114, 66}, {114, 60}, {118, 64}}, kLavender.base),
        c.polygon({{124, 66}, {124, 60}, {120, 64}}, kLavender.base), c.rect(114, 70, 10, 8, kClaret.base),
        c.rect(104, 71, 7, 7, kWood.base);
    for (int y = 70; y < 114; y += 5)
      for (int x = 20 + y * 7 % 13; x < 190; x += 29) c.rect(x, y, 11, 1, 0xD0F4F0);
    c.rect(0, 66, 208, 50, 0x7CC8D4), c.rect(0, 65, 208, 1, 0x58A4C0);
    c.ellipse(62, 67, 30, 13, 0x88B8B0), c.ellipse(88, 68, 22, 8, 0x9CC8B8);
    c.ellipse(148, 52, 12, 12, 0xFFF8F0), c.rect(46, 44, 40, 4, 0xFFF8F0), c.rect(56, 41, 22, 3, 0xFFF8F0);
    c.rect(0, 53, 208, 12, 0xFFDCC0);
  });
  for (const double side : {-1.0, 1.0})
    c.placed({{104, 0}, 0, {side, 1}}, [&] {
      c.over(kLine, [&] { c.rod({80, 96}, {64, 50}, 4, kPaint), c.rod({67, 60}, {54, 24}, 2.2, kBrass); });
      c.over(kLine, [&] { c.ellipse(80, 96, 6, 6, kClaret); });
      for (int y = 38; y < 110; y += 14) c.rect(92, y, 3, 3, kFrame.light);
    });
  c.over(kLine, [&] {  // the tip of the bow, folded up: a beak
    c.polygon({{40, 5}, {168, 5}, {146, 26}, {104, 36}, {62, 26}}, kPaint.base);
    c.within({kPaint.base}, [&] {
      c.rect(0, 16, 208, 5, kClaret.base);
      c.polygon({{104, 0}, {180, 0}, {146, 30}, {104, 40}}, mix(kPaint.base, kPaint.dark, 0.4));
      c.rect(40, 5, 130, 2, kPaint.light);
    });
  });
  for (const int x : {80, 122}) c.rect(x, 10, 7, 2, kNavy.light);
  for (const int x : {24, 183})
    c.over(kLine, [&] { c.ellipse(x, 18, 5, 5, kClaret); }), c.rect(x - 2, 15, 2, 2, kWhite.light);
};

// His car for parades.
Drawing parade = [](Canvas& c) {
  const Tones tin{0x7484AC, 0xB4C4DC, 0xF4FCFF};
  c.over(kLine, [&] {
    c.strip({{50, 52, 4}, {58, 21, 4.4}, {126, 21, 4.4}, {134, 52, 4}}, {0x201830, 0x3C3454, 0x6C6488});
  });
  c.over(kLine, [&] {
    c.polygon({{48, 78}, {10, 40}, {4, 48}, {22, 82}, {44, 100}}, tin), c.ellipse(8, 43, 8, 5, kBrass);
  });
  c.over(kLine, [&] { c.ellipse(94, 74, 64, 40, tin), c.rect(20, 100, 150, 30, kClear); });
  c.over(kLine, [&] { c.ellipse(92, 41, 28, 6, tin), c.ellipse(92, 33, 5, 5, kClaret); });
  c.over(kLine, [&] {  // its door and its window
    c.rect(70, 56, 34, 42, tin), c.rect(73, 59, 28, 18, 0x4C88B4);
  });
  c.line({76, 74}, {88, 61}, kSky.light), c.line({77, 75}, {90, 61}, kSky.light),
      c.rect(96, 82, 5, 2, kBrass.dark);
  c.over(kLine, [&] { c.ellipse(130, 68, 13, 13, kClaret), c.ellipse(130, 68, 10, 10, kPaint); });
  c.pixels(125, 62,
           {"..r..r..r..", "..rr.r.rr..", "..rrrrrrr..", "..rrrrrrr..", "...........", "..rrrrrrr.."},
           {{'r', kClaret.base}});
  c.over(kLine, [&] {
    c.rect(20, 94, 150, 11, kClaret.base), c.rect(20, 94, 150, 2, kClaret.light),
        c.rect(20, 102, 150, 3, kClaret.dark);
    c.rect(14, 98, 10, 6, kBrass), c.rect(166, 98, 9, 6, kBrass);
  });
  for (int x = 30; x < 164; x += 12) c.ellipse(x, 99, 1.7, 1.7, kBrass.light);
  for (const int x : {48, 142}) {
    c.over(kLine, [&] { c.ellipse(x, 108, 18, 18, {0x201830, 0x3C3454, 0x6C6488}); });
    c.ellipse(x, 108, 12, 12, kPaint), c.ellipse(x, 108, 4, 4, kBrass);
    for (int i = 0; i < 6; ++i)
      c.line(around({x + 0.0, 108}, 4, i * kTurn / 6), around({x + 0.0, 108}, 11, i * kTurn / 6),
             kPaint.dark);
  }
  for (const auto& [x, cloth] : {std::pair(158, kCloth), {166, kClaret}})
    c.over(kLine, [&, x = x, cloth = cloth] {
      c.rect(x, 50 + (x - 158), 2, 48, kBrass),
          c.polygon({{x + 2.0, 51.0 + x - 158}, {x + 16.0, 55.0 + x - 158}, {x + 2.0, 60.0 + x - 158}},
                    cloth);
    });
};

// 7 x 4 cells, to stand on.
Canvas container(Tones paint, const Drawing& badge) {
  return outlined(
             114, 66,
             [&](Canvas& c) {
               c.rect(1, 1, 112, 64, paint.base);
               for (int x = 7; x < 108; x += 8)
                 c.rect(x, 6, 2, 54, paint.light), c.rect(x + 4, 6, 2, 54, mix(paint.base, paint.dark, 0.6));
               c.rect(1, 2, 112, 4, paint.light), c.rect(1, 5, 112, 1, paint.dark),
                   c.rect(1, 59, 112, 6, paint.dark), c.rect(1, 59, 112, 1, paint.light);
               for (const int x : {1, 108})
                 c.rect(x, 1, 5, 64, paint.base), c.rect(x, 1, 1, 64, paint.light),
                     c.rect(x + 4, 6, 1, 53, paint.dark);
               for (const int x : {1, 108})
                 for (const int y : {1, 60}) c.rect(x, y, 5, 5, kSilver);
               c.rect(36, 15, 42, 35, paint.base), c.rect(36, 15, 42, 1, paint.dark);
               badge(c);
               c.rect(1, 1, 112, 1, kLine), c.rect(1, 64, 112, 1, kLine), c.rect(1, 1, 1, 64, kLine),
                   c.rect(112, 1, 1, 64, kLine);
             },
             kLine)
      .cropped(1, 1, 112, 64);
}

// The trolley of a crane. Its rope is 4 cells long and goes on upwards.
Drawing hook = [](Canvas& c) {
  for (const int x : {20, 27}) c.rect(x, 0, 2, 62, kHemp.base), c.rect(x, 0, 1, 62, kHemp.dark);
  c.over(kLine, [&] { c.rect(12, 60, 25, 14, kClaret), c.ellipse(24, 67, 4, 4, kPaint); });
  c.over(kLine, [&] {
    c.strip({{24, 75, 2.4}, {24, 80, 3}, {32, 86, 3.4}, {26, 94, 3.6}, {16, 92, 3}, {14, 86, 1.4}}, kSilver);
  });
};

// Half a tank, and half a mechanic.
Drawing repair = [](Canvas& c) {
  const Tones green{0x3C6C6C, 0x609890, 0x98CCB8};
  c.over(kLine, [&] { c.strip({{34, 18, 3.4}, {6, 14, 3.4}}, green), c.rect(2, 10, 6, 9, green); });
  c.over(kLine, [&] { c.ellipse(52, 20, 21, 13, green), c.rect(30, 22, 46, 8, green); });
  c.over(kLine, [&] { c.polygon({{18, 28}, {88, 28}, {96, 40}, {12, 40}}, green); });
  c.over(kLine, [&] { c.polygon({{72, 14}, {86, 2}, {88, 5}, {76, 17}}, green); });  // the hatch
  c.ellipse(52, 19, 6, 6, kPaint.base), kettle(c, 52, 20, 0.4, green.dark);
  for (const int x : {24, 44, 64, 84})
    c.over(kLine, [&] { c.ellipse(x, 44, 6, 6, kSilver), c.ellipse(x, 44, 2, 2, kSilver.dark); });
  for (const int x : {16, 92})
    c.over(kLine, [&] { c.polygon({{x - 5.0, 64}, {x + 5.0, 64}, {x + 2.0, 42}, {x - 2.0, 42}}, kClaret); });
  c.over(kLine, [&] {
    c.rect(34, 59, 62, 3, kWood), c.ellipse(42, 63, 2, 2, kInk.base), c.ellipse(88, 63, 2, 2, kInk.base);
  });
  c.over(kLine, [&] {
    c.strip({{60, 56, 3}, {84, 56, 3}, {100, 57, 2.6}}, kNavy.light), c.rect(100, 48, 5, 12, kInk.light);
  });
  c.over(kLine,
         [&] { c.rect(116, 40, 26, 24, kClaret), c.rect(114, 38, 30, 4, kClaret.light); });  // his tools
  for (const int y : {46, 54}) c.rect(118, y, 22, 1, kClaret.dark), c.rect(126, y + 2, 6, 1, kPaint.light);
  c.over(kLine, [&] { c.rod({122, 34}, {138, 30}, 1.5, kSilver), c.ellipse(139, 30, 3, 3, kSilver); });
};

Drawing drums = [](Canvas& c) {
  for (const auto& [x, y, paint] :
       {std::tuple(28, 4, kCloth), {4, 26, kClaret}, {30, 26, Tones(0x3C5CA0, 0x5878B8, 0x86A6D8)}})
    c.over(kLine, [&, x = x, y = y, paint = paint] {
      if (y == 4) return;
      c.rect(x, y, 22, 30, paint), c.rect(x, y + 9, 22, 1, paint.dark), c.rect(x, y + 19, 22, 1, paint.dark),
          c.rect(x, y, 22, 2, paint.light);
    });
  for (const int y : {47, 37, 27})
    c.over(kLine, [&] { c.rod({62, y + 4.0}, {82, y + 4.0}, 4.4, {0x201830, 0x3C3454, 0x6C6488}); });
  c.over(kLine, [&] { c.ellipse(28, 18, 9, 7, kHemp), c.ellipse(28, 17, 4, 3, kInk.base); });
};

const Album::Page pages([] {
  enterThings("car_deck",
              {indoors(208, 112, gate), [] { return indoors(184, 126, parade)().cropped(0, 14, 184, 112); },
               [] { return container(kClaret, [](Canvas& c) { kettle(c, 58, 34, 1.4, kPaint.base); }); },
               [] {
                 return container(
                     kCloth, [](Canvas& c) { fish(c, 57, 33, 34, kPaint.base), c.dot(46, 31, kCloth.dark); });
               },
               [] {
                 return container({0x3C5CA0, 0x5878B8, 0x86A6D8}, [](Canvas& c) {
                   c.ellipse(57, 38, 9, 7, kPaint.base);
                   for (const Point toe : {Point(45, 31), {52, 24}, {62, 24}, {69, 31}})
                     c.ellipse(toe.x, toe.y, 3.6, 4.2, kPaint.base);
                 });
               },
               indoors(48, 100, hook), indoors(146, 64, repair), indoors(88, 56, drums)});
});
}}  // namespace LinerHold
