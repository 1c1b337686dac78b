// The tin army's flying ships: from inside, from the deck and from afar.
#include <cmath>

#include "Album.h"
#include "backgrounds/Backdrop.h"
#include "backgrounds/Motifs.h"

namespace Airship { namespace {
constexpr Color kAir = 0x8C9CC0;
constexpr Tones kHull{0x62709C, 0x7482AC, 0x8694BA}, kBrass{0x9A6A50, 0xD09C68, 0xF2D08A};

// A ship that is `size` times 50 pixels long, about the origin.
void airship(Canvas& c, double size, Tones skin, int beat) {
  const auto fin = [&](double side) {
    c.polygon({{12 * size, side * 3 * size},
               {21 * size, side * 12 * size},
               {24.5 * size, side * 12 * size},
               {23 * size, 0}},
              kPlum);
  };
  fin(-1), fin(1);
  for (const double x : {-9.0, -2.0, 5.0, 10.0})
    c.line({x * size * 1.3, 5 * size}, {x * size, 12 * size}, kInk.light);
  c.polygon({{-13 * size, 11 * size}, {12 * size, 11 * size}, {10 * size, 15 * size}, {-9 * size, 15 * size}},
            kBrown);
  for (double x = -8 * size; x < 9 * size; x += 2 + 1.6 * size)
    c.ellipse(x, 12.8 * size, 0.5 + size * 0.35, 0.5 + size * 0.35, kSand.light);
  c.ellipse(0, 0, 24 * size, 9.5 * size, skin.dark);
  c.within({skin.dark}, [&] { c.ellipse(-size, -1.5 * size, 23.5 * size, 8.6 * size, skin.base); });
  c.within({skin.base}, [&] { c.ellipse(-4 * size, -6 * size, 15 * size, 2.4 * size, skin.light); });
  c.within({skin}, [&] {
    const int apart = size > 1 ? 4 : 8;
    for (double x = -14; x < 20; x += apart)
      c.strip(
          {{x * size * 0.9, -10 * size, 0.5}, {x * size * 1.05, 0, 0.5}, {x * size * 0.9, 10 * size, 0.5}},
          skin.dark);
    c.rect(-25 * size, -10 * size, 5 * size, 20 * size, kRed.dark),
        c.rect(-25 * size, size, 50 * size, 1.6 * size, kRed.dark);
  });
  size > 1 ? gear(c, -8 * size, 0, 2.6 * size, kBrass) : c.ellipse(-8, 1, 3, 3, kBrass);
  c.rect(-size, -12.5 * size, 1, 3.2 * size, kInk.light),
      c.polygon({{1 - size, -12.5 * size}, {3.5 * size, (-12 + beat) * size}, {1 - size, -10.3 * size}},
                kRed.base);
}

Canvas propeller(int frame, Tones blades) {
  Canvas c(24, 24);
  const double reach = 1.5 + 9.5 * std::abs(std::cos(frame * 0.628));
  c.rect(4, 11, 9, 2, kInk.light);
  for (const double side : {-1.0, 1.0})
    c.ellipse(12, 12 + side * reach / 2, 1.8, reach / 2,
              (side > 0) == (frame < 3) ? blades.dark : blades.light);
  c.ellipse(12.5, 12, 2, 1.5, kBrass.base);
  return c;
}

const Album::Page pages([] {
  const Pieces ship{"background_flying_ship_", kAir};
  ship(1, 128, 128, 0, [](Canvas& c) {  // the hull; clouds pass behind its portholes
    for (int y = 0; y < 128; y += 32)
      for (int x = -(y / 32 % 2) * 32; x < 128; x += 64) {
        c.rect(x, y, 64, 32, kHull.dark), c.rect(x, y, 63, 31, kHull.light),
            c.rect(x + 1, y + 1, 62, 30, kHull.base);
        for (int u = 4; u < 64; u += 8) c.dot(x + u, y + 3, kHull.dark), c.dot(x + u, y + 27, kHull.dark);
      }
    const Tones rim = mix(kBrass, kAir, 0.5);
    c.ellipse(65, 66, 24, 24, kHull.dark), c.ellipse(64, 64, 23, 23, rim),
        c.ellipse(64, 64, 18, 18, rim.dark), c.ellipse(64, 64, 17, 17, kClear);
    for (int i = 0; i < 8; ++i)
      c.dot(64 + std::sin(i * 0.785) * 20.5, 64 + std::cos(i * 0.785) * 20.5, kHull.dark);
  });
  ship(2, 20, 64, 0.35, [](Canvas& rib) {
    block(rib, 0, 0, 20, 64, {0x343C64, 0x48527C, 0x68749C});
    for (const int y : {8, 24, 40, 56})
      rib.ellipse(10, y, 4, 5, 0x68749C), rib.ellipse(9.5, y - 0.5, 4, 5, kClear);
  });
  ship(3, 128, 26, 0.5, [](Canvas& c) {
    pipe(c, 0, 2, 128, 8, kBrass), pipe(c, 0, 14, 128, 5, kTeal);
    for (const int x : {20, 84}) block(c, x, 0, 4, 12, kBrass, 1), block(c, x + 22, 13, 3, 7, kTeal, 1);
    c.ellipse(60, 17, 6, 6, kRed.dark), c.ellipse(60, 17, 4, 4, kHull.dark), c.rect(55, 16, 10, 2, kRed.dark),
        c.rect(59, 12, 2, 10, kRed.dark);
  });
  ship(4, 60, 104, 0.5, [](Canvas& c) {  // a boiler
    block(c, 24, 0, 10, 40, kBrass), c.ellipse(29, 46, 25, 16, kBrass), block(c, 4, 46, 50, 58, kBrass, 5);
    for (const int y : {46, 72, 98}) {
      pipe(c, 2, y, 54, 5, kGrey);
      for (int x = 6; x < 54; x += 6) c.dot(x, y + 2, kInk.base);
    }
    c.ellipse(20, 61, 7, 7, kInk.light), c.ellipse(20, 61, 6, 6, kWhite.base),
        c.line({20, 61}, {23, 57}, kRed.base);
    arch(c, 19, 80, 20, 17, kInk.base);
    for (int x = 22; x < 37; x += 4) c.rect(x, 87, 2, 9, kRed.light);
  });
  ship(5, 84, 70, 0.55, [](Canvas& c) {
    gear(c, 62, 24, 15, kBrass), gear(c, 30, 44, 24, {0x343C64, 0x56608C, 0x8894BC});
  });
  const Pieces deck{ship.stem, 0xC0E4F4};
  deck(6, 64, 88, 0.4, [](Canvas& c) {  // a railing on the ship's side
    for (const int x : {6, 38})
      block(c, x, 2, 3, 24, kGrey, 1), c.ellipse(x + 1.5, 2.5, 2.5, 2.5, kBrass.base);
    pipe(c, 0, 6, 64, 3, kWood), c.rect(0, 15, 64, 1, kGrey.dark), pipe(c, 0, 22, 64, 6, kGrey);
  });
  deck(7, 256, 240, 0.45, [](Canvas& c) {  // the ropes from the balloon
    seamless(c, [&] {
      for (const int x : {0, 128})
        for (const int side : {-1, 1}) c.line(Point(x + side * 2, 0), Point(x + side * 18, 240), kBark.dark);
      for (int y = 6; y < 240; y += 9) c.rect(126 - y / 15, y, 4 + y / 15 * 2, 1, kBark.base);
    });
    garland(c, {11, 140}, {117, 140}, 14, kBark.dark, {kRed.base, kWhite.base, kBlue.dark});
  });
  deck(8, 256, 84, 0, [](Canvas& c) {  // the clouds below
    cloudRow(c,
             {{10, 28, 20},
              {46, 22, 22},
              {86, 32, 20},
              {124, 26, 18},
              {160, 34, 22},
              {200, 20, 20},
              {232, 32, 18}},
             {0xB4E0F2, 0xC8EAF6, 0xDCF4FA}, 0.8);
    cloudRow(c, {{24, 52, 26}, {70, 56, 24}, {112, 48, 26}, {156, 58, 26}, {196, 50, 24}, {236, 56, 24}},
             {0xDCF2FA, 0xEEFAFD, 0xFFFFFF}, 0.8);
    c.rect(0, 62, 256, 22, 0xFFF6DC);
    cloudRow(c, {{0, 68, 22}, {40, 64, 24}, {84, 70, 26}, {130, 64, 24}, {176, 70, 26}, {220, 64, 24}},
             0xFFF6DC, 0.5);
  });
  deck(9, 76, 92, 0.45, [](Canvas& c) {  // a funnel and a ventilator
    c.polygon({{8, 92}, {14, 4}, {42, 4}, {40, 92}}, kWhite);
    c.onArt([&] {
      c.rect(0, 0, 60, 12, kNavy.light), c.rect(0, 20, 60, 12, kRed.base), c.rect(0, 35, 60, 2, kRed.base);
    });
    gear(c, 26, 56, 5, kBrass);
    c.strip({{66, 92, 4}, {66, 70, 4}, {60, 60, 7}}, kWhite), c.ellipse(57, 60, 4, 6, kRed.dark);
  });
  for (const int beat : {0, 1})
    picture(Sheet::background, std::string("background_flying_ship_10") + (beat ? "b" : ""), [=] {
      Canvas c(300, 164);
      c.placed({{146, 74}}, [&] { airship(c, 5.8, kGrey, beat); });
      for (const int x : {112, 190})
        c.ellipse(x, 118, 13, 6, kBrass), c.ellipse(x + 15, 118, 2, beat ? 17 : 8, kWhite.base);
      return hazed(c, 0xA8DCF0, 0.45);
    });

  clip(Sheet::background, "flyingBoatBackgroundSpriteAnim_", 2, [](int beat) {
    Canvas c(50, 50);
    c.placed({{25, 24.0 + beat}}, [&] { airship(c, 1, kGrey, beat); });
    return hazed(c, 0xFFD8BE, 0.25);
  });
  clip(Sheet::background, "flyingBoatWindEngineBackgroundSpriteAnim_", 5,
       [](int frame) { return hazed(propeller(frame, kBrown), 0xFFD8BE, 0.25); });
  clip(Sheet::background, "flyingBoatBlueWindEngineBackgroundSpriteAnim_", 5,
       [](int frame) { return hazed(propeller(frame, kBlue), 0xC4EEF4, 0.35); });
});

const Backdrop::Legend kLegend = {{"FlyingShipBackground", "HRPBGrOCF"}};

const Backdrop::Rows kSky = {
    {0, -44, "C"}, {0, -84, ".....C.........."}, {0, -124, "..........C....."}, {0, -208, "C", 0, true}};

const Backdrop::Page backdrops{
    {"ship",
     BackgroundIds::FLYING_SHIP_INSIDE,
     kLegend,
     {{0, 0, "H", 128},
      {0, 92, "P", 256},
      {1, 0, "R.........", 64},
      {1, -6, "..........B...............G.....", 256}}},
    {"sky", BackgroundIds::FLYING_SHIP_INSIDE, kLegend, kSky},
    {"deck", BackgroundIds::FLYING_SHIP_INSIDE, kLegend,
     kSky + Backdrop::Rows{{1, 4, "O"}, {1, 0, "...........F...................."}, {1, -62, "r"}}}};
}}  // namespace Airship
