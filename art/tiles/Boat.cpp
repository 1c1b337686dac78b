// The boat of a calm fisherman, whole and in pieces.
#include <cmath>

#include "Album.h"
#include "backgrounds/Motifs.h"
#include "tiles/Details.h"
#include "tiles/Family.h"
#include "tiles/TownParts.h"

namespace Boat { namespace {
constexpr Tones kPaint{0x2C60A8, 0x4488D0, 0x78B8EC}, kTrim{0xD0BCC0, 0xFFF1E8, 0xFFFFFF},
    kKeel{0x803048, 0xB04858, 0xD87874}, kDeck{kBrown.base, kWood.light, kWhite.base};
constexpr int kWidth = 288, kHeight = 200, kFloor = 148, kWater = 172;  // where it floats

// A snail: it is slow.
void snail(Canvas& c, int x, int y) {
  c.pixels(x, y,
           {".....wwwww...w.w",  //
            "....ww...ww..w.w",  //
            "....w.www.w..ww.",  //
            "....w.w.w.w.www.",  //
            "....w.w...w.ww..",  //
            "..w.ww.wwww.ww..",  //
            ".wwwwwwwwwwwww..",  //
            "..wwwwwwwwwww..."},
           {{'w', kTrim.base}});
}

void hull(Canvas& c) {
  c.over(kThingOutline, [&] {
    c.polygon({{4, 142},
               {24, 148},
               {244, 148},
               {266, 142},
               {285, 126},
               {270, 164},
               {252, 184},
               {228, 196},
               {44, 196},
               {20, 184},
               {10, 166}},
              kPaint.base);
    c.within({kPaint.base}, [&] {
      for (int y = 158; y < kWater; y += 6)
        c.rect(0, y, kWidth, 1, kPaint.dark),
            c.rect(0, y + 1, kWidth, 1, mix(kPaint.base, kPaint.light, 0.4));
      c.rect(0, kWater - 4, kWidth, 4, kTrim.base), c.rect(0, kWater, kWidth, 30, kKeel.base);
      c.rect(0, kWater, kWidth, 1, kKeel.dark);
    });
    c.within({kKeel.base}, [&] {
      for (int y = kWater + 7; y < 196; y += 6)
        c.rect(0, y, kWidth, 1, kKeel.dark), c.rect(0, y + 1, kWidth, 1, mix(kKeel.base, kKeel.light, 0.35));
      c.rect(0, 191, kWidth, 9, kKeel.dark);
    });
    // The rail follows the bow upwards.
    c.strip(
        {{5, 144, 1.6}, {24, 150, 1.6}, {130, 150.5, 1.6}, {244, 150, 1.6}, {266, 144, 1.6}, {284, 128, 1.6}},
        kTrim.base);
  });
  c.rect(22, kFloor, 224, 1, kDeck.light), c.rect(22, kFloor + 1, 224, 3, kDeck.base),
      c.rect(22, kFloor + 4, 224, 1, kBrown.dark);
  for (int x = 30; x < 246; x += 16) c.rect(x, kFloor + 1, 1, 3, kBrown.base);
  // It looks where it goes.
  c.ellipse(254, 160, 5.5, 5, kTrim.base), c.ellipse(255.5, 160, 2.5, 3.6, kInk.dark),
      c.dot(254, 158, kTrim.light);
  for (const int i : {0, 1, 2}) c.line({263, 162.0 + i * 2}, {274.0 - i * 2, 158.0 + i * 4}, kTrim.base);
  snail(c, 116, 155);
  for (const int x : {56, 80}) c.ellipse(x, 161, 3.6, 3.6, kTrim.dark), c.ellipse(x, 161, 2.2, 2.2, kNavy);
}

void cabin(Canvas& c) {
  c.over(kThingOutline, [&] {
    block(c, 50, 112, 56, 36, kTrim);
    for (int x = 57; x < 104; x += 7) c.rect(x, 113, 1, 34, kTrim.dark);
    c.rect(50, 142, 55, 5, kPaint.base), c.rect(50, 142, 55, 1, kPaint.light);
  });
  c.over(kThingOutline,
         [&] { c.ellipse(73, 127, 7, 7, kWood), c.ellipse(73, 127, 5, 5, TownParts::kLamplight); });
  c.rect(73, 122, 1, 10, kWood.dark), c.rect(68, 127, 10, 1, kWood.dark);
  c.over(kThingOutline, [&] {  // a lifebuoy
    c.ellipse(93, 128, 7, 7, kTrim);
    c.within({kTrim}, [&] {
      for (int i = 0; i < 4; ++i)
        c.polygon({{93, 128},
                   around({93, 128}, 12, i * kTurn / 4 + 0.4),
                   around({93, 128}, 12, i * kTurn / 4 + 1.2)},
                  kRed.base);
    });
    c.ellipse(93, 128, 3, 3, kTrim.dark);
  });
  c.over(kThingOutline, [&] {
    c.rect(42, 108, 70, 7, kKeel.base), c.rect(42, 108, 70, 2, kKeel.light),
        c.rect(42, 113, 70, 2, kKeel.dark);
    for (int x = 49; x < 112; x += 9) c.rect(x, 110, 1, 3, kKeel.dark);
  });
}

void rigging(Canvas& c) {
  c.over(kThingOutline, [&] {  // the sail is tied up: there is time
    c.rect(176, 8, 4, 140, kWood), c.rect(176, 8, 1, 140, kWood.light);
    c.strip({{181, 116, 2}, {200, 113, 4.4}, {222, 112, 4}, {240, 111, 1.6}}, kTrim);
  });
  c.rod({172, 121}, {246, 115}, 1, kWood.dark);
  for (const int x : {192, 208, 224}) c.rect(x, 109, 2, 11, kKeel.base);
  c.over(kThingOutline, [&] { c.polygon({{181, 10}, {210, 15}, {202, 20}, {210, 27}, {181, 27}}, kPaint); });
  c.pixels(184, 15, {"ww......w.", "wwwwwwwww.", "ww.w.w..w.", "w........."}, {{'w', kTrim.base}});
  // Washing day.
  const auto wash = [&](int x, int y, Drawing draw) {
    c.over(kThingOutline, [&] { c.placed({Point(x, y)}, [&] { draw(c); }); });
  };
  wash(118, 104, [](Canvas& c) { c.polygon({{0, 0}, {12, -3}, {7, 8}}, kRed); });
  wash(135, 98, [](Canvas& c) { c.rect(0, 0, 4, 8, kMint), c.rect(-3, 7, 6, 3, kMint.base); });
  wash(143, 94, [](Canvas& c) { c.rect(0, 0, 4, 8, kMint), c.rect(-3, 7, 6, 3, kMint.base); });
  wash(152, 89, [](Canvas& c) {
    c.rect(2, 0, 10, 13, kTrim), c.rect(-2, 0, 17, 5, kTrim.base);
    for (const int y : {3, 7, 11}) c.rect(2, y, 10, 1, kPaint.base);
  });
}

void gear(Canvas& c) {
  c.strip({{226, 147, 1.1}, {250, 120, 0.9}, {279, 84, 0.5}}, kBrown.dark);  // the rod
  c.ellipse(283.5, 167, 2, 2.5, kRed);
  c.over(kThingOutline, [&] {  // today's catch
    c.ellipse(208, 134, 6, 4, kSky), c.ellipse(216, 133, 5, 4, kPink),
        c.polygon({{218, 130}, {225, 124}, {224, 132}}, kPink.base);
    block(c, 200, 135, 24, 13, kWood);
    for (const int y : {139, 143}) c.rect(201, y, 22, 1, kWood.dark);
  });
  c.dot(205, 133, kInk.dark);
  c.over(kThingOutline, [&] {  // a coil of rope
    for (const int y : {145, 142, 139}) c.ellipse(150, y, 9, 2.6, {0x98805C, 0xD0B888, 0xF4E4C0});
  });
}

Canvas whole() {
  Canvas boat = outlined(kWidth, kHeight, [](Canvas& c) { rigging(c), cabin(c), hull(c), gear(c); });
  boat.under([&] {  // lines are too thin for an outline
    for (const Point end : {Point(282, 127), {8, 143}}) boat.line({178, 14}, end, 0x6B4238);
    for (int x = 104; x < 177; ++x)
      boat.dot(x, 104 - (x - 108) * 0.5 + 7 * std::sin((x - 108) * 3.14 / 69), 0x6B4238);
    boat.line({279, 84}, {283, 166}, 0xE4EEF4);
  });
  return boat;
}

// What the big one has left of it, turned about its middle. He bites round holes.
Canvas piece(int width, int height, Place place, const Drawing& draw, std::initializer_list<Knot> bites) {
  return outlined(width, height + 1,
                  [&](Canvas& c) {
                    c.placed(place, [&] { draw(c); });
                    for (const auto [x, y, radius] : bites) c.ellipse(x, y, radius, radius, kClear);
                  })
      .cropped(0, 0, width, height);
}

Canvas bow() { return piece(80, 88, {{-210, 212}, -1.05}, hull, {{-6, 98, 26}, {24, 92, 9}}); }

Canvas stern() {
  return piece(152, 92, {{17, -106}, 0.14}, [](Canvas& c) { cabin(c), hull(c); },
               {{154, 88, 20}, {148, 62, 13}, {160, 38, 14}});
}

const Album::Page pages([] { enterThings("boat", {whole, bow, stern}); });
}}  // namespace Boat
