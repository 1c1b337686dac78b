// On board the cruise ship: its ballroom, its vehicle deck, and the evening round its sun deck.
#include "Album.h"
#include "backgrounds/Backdrop.h"
#include "backgrounds/Motifs.h"

namespace Cruise { namespace {
// ballroom, pillar and hold return finished canvases and mix in their haze themselves, the first
// two with kCandlelight, hold with kHold.
constexpr Color kCandlelight = 0x6C3C64, kHold = 0x24405C;
constexpr Tones kPlaster{0x6C3C60, 0x804C6C, 0xA07084}, kGilding{0x98605C, 0xC08C70, 0xE8B890},
    kSteel{0x28486C, 0x3C6484, 0x5C88A0};
constexpr Tones kEveningSea{0x5088B0, 0x6CA0BC, 0xFFD8B4};

// Two who dance; they know each other well.
void couple(Canvas& c, double x, double foot, Color one, Color other) {
  c.polygon({{x - 9, foot}, {x - 3, foot - 15}, {x, foot - 15}, {x + 1, foot}}, one);
  // The arm comes last, in the colour of the other, so that it lies across the dress.
  c.rect(x + 1, foot - 15, 5, 15, other), catHead(c, x - 3, foot - 18, 4, one, one),
      catHead(c, x + 4, foot - 19, 4, other, other), c.rect(x - 7, foot - 13, 13, 2, other);
}

// Tall windows below, boxes above, and so on to the top.
Canvas ballroom() {
  // kSky is also the mask for the view below, so nothing else painted before that may have this
  // colour.
  constexpr Color kSky = 0xFFD0B0, kBox = 0x442048;
  Canvas c(256, 256, kPlaster.base);
  for (const int x : {0, 128}) {
    arch(c, x + 24, 136, 80, 84, kGilding.base), arch(c, x + 28, 140, 72, 78, kSky);
    // Paint lands only where kSky is still there, so what is painted first stays in front. The sea
    // from 188 down therefore hides the lower half of the sun, which is centred on 188.
    c.within({kSky}, [&] {  // from the front to the back
      for (int y = 192; y < 220; y += 4) c.rect(x + 60 - y % 5 * 4, y, 20 + y % 7 * 3, 1, 0xFFE8D0);
      c.rect(x, 188, 128, 32, 0xB088A8), c.rect(x, 187, 128, 1, 0x9878A4);
      c.ellipse(x + 76, 188, 15, 15, 0xFFF4E0);
      c.rect(x + 24, 166, 34, 3, 0xFFE4CC), c.rect(x, 136, 128, 22, 0xF0A8A8);
    });
    c.rect(x + 63, 140, 2, 78, kGilding.base), c.rect(x + 28, 170, 72, 2, kGilding.base);
    // One curtain is drawn for the right side and mirrored by a scale of -1 about x + 64, the
    // middle of the window.
    for (const double side : {-1.0, 1.0})
      c.placed({{x + 64.0, 0}, 0, {side, 1}}, [&] {
        c.polygon({{14, 138}, {42, 138}, {42, 222}, {33, 222}, {36, 190}, {30, 164}}, 0xA03C5C);
        c.line({30, 142}, {38, 184}, 0x7C2C50), c.line({36, 142}, {39, 220}, 0x7C2C50);
        c.rect(34, 189, 8, 2, kGilding.light);
      });
    pipe(c, x + 20, 218, 88, 4, kGilding);
  }
  for (int x = 0; x < 256; x += 64) {  // calm, where the cats walk
    c.rect(x + 4, 230, 56, 20, kPlaster.dark),
        c.rect(x + 5, 231, 55, 19, mix(kPlaster.base, kPlaster.dark, 0.4));
    arch(c, x + 8, 30, 48, 62, kGilding.base), arch(c, x + 11, 33, 42, 59, kBox);
  }
  // Dancers and guests are painted before the rail and its bars, which then hide them from 80
  // down. The places fall within the boxes: 34 in the first, 90 and 102 in the second, 160 in the
  // third, 226 in the last.
  couple(c, 34, 84, 0xB87890, 0x7C4870), couple(c, 226, 84, 0x8C6C98, 0xC08C88);
  for (const int x : {90, 102, 160})
    catHead(c, x, 72, 6, 0x9C6888, 0x9C6888), c.ellipse(x, 86, 8, 9, 0x9C6888);
  for (int x = 0; x < 256; x += 8) c.rect(x + 2, 84, 3, 16, kGilding.base);
  pipe(c, 0, 80, 256, 4, kGilding), pipe(c, 0, 100, 256, 8, kGilding);
  // Each garland ends at the height where the next begins. Like the other distances here, 64
  // divides 256, so the pattern also joins across the edge of the canvas.
  for (int x = 0; x < 256; x += 64)
    c.strip({{x + 0.0, 109, 2}, {x + 32.0, 121, 3}, {x + 64.0, 109, 2}}, 0xA03C5C);
  pipe(c, 0, 2, 256, 5, kGilding), pipe(c, 0, 224, 256, 3, kGilding);
  return hazed(c, kCandlelight, 0.24);
}

// As tall as the ballroom, 256, since both stand in rows of that height.
Canvas pillar() {
  Canvas c(44, 256);
  block(c, 8, 0, 28, 256, {0x7C5880, 0x9C789C, 0xC8A8BC});
  for (const int x : {15, 21, 27}) c.rect(x, 0, 1, 256, 0x7C5880);
  for (const int y : {108, 236}) block(c, 4, y, 36, 8, kGilding);
  return hazed(c, kCandlelight, 0.38);
}

// Ribs and portholes; the evening falls in.
Canvas hold() {
  Canvas c(256, 192, kSteel.base);
  for (int y = 24; y < 192; y += 48)
    c.rect(0, y, 256, 1, kSteel.dark), c.rect(0, y + 1, 256, 1, mix(kSteel.base, kSteel.light, 0.4));
  for (const int x : {0, 64, 128, 192}) {
    block(c, x, 0, 14, 192, kSteel);
    for (int y = 8; y < 192; y += 16) c.rect(x + 6, y, 2, 2, kSteel.dark);
  }
  for (const int x : {40, 168})
    c.ellipse(x, 60, 15, 15, kSteel.dark), c.ellipse(x, 60, 12, 12, 0xF8D0B4),
        c.within({Color(0xF8D0B4)}, [&] { c.rect(x - 12, 64, 24, 12, 0x8CB4C0); });
  pipe(c, 0, 8, 256, 6, kGilding), pipe(c, 0, 17, 256, 4, {0x3C7C80, 0x5CA09C, 0x8CC8B8});
  // The haze comes before the rays, or it would dull them too.
  Canvas hazy = hazed(c, kHold, 0.5);
  // A stencil only: its colour is not copied, it just tells which pixels get light. It must have
  // the size of hazy, as both are read at the same x and y.
  Canvas rays(256, 192);
  for (const int x : {40, 168})
    rays.polygon({{x - 11.0, 66}, {x + 11.0, 54}, {x + 84.0, 150}, {x + 40.0, 150}}, 0xF8D0B4);
  for (int y = 0; y < 192; ++y)
    for (int x = 0; x < 256; ++x)
      if (!rays.empty(x, y))
        hazy.dot(x, y, mix(hazy.at(x, y), 0xF8D0B4, y < 90 ? 0.16 : y < 122 ? 0.11 : 0.06));
  return hazy;
}

// x is the left end of the hull; the barrel sticks out 8 further and the tracks lie below. The
// hull is painted after the turret and covers its lower part.
void tank(Canvas& c, double x, double foot, Tones paint) {
  c.strip({{x + 20, foot - 32, 2}, {x - 8, foot - 36, 2}}, paint),
      c.ellipse(x + 34, foot - 30, 18, 11, paint);
  c.polygon({{x + 6, foot - 25}, {x + 64, foot - 25}, {x + 72, foot - 12}, {x, foot - 12}}, paint);
  c.strip({{x + 6, foot - 7, 6}, {x + 66, foot - 7, 6}}, paint.dark);
  for (int i = 0; i < 5; ++i) c.ellipse(x + 8 + i * 14, foot - 7, 4, 4, paint.base);
}

// Who guards a holiday has none.
Drawing escort = [](Canvas& c) {
  c.strip({{50, 12, 3}, {62, 7, 4}, {78, 5, 6}}, kWhite.dark), c.rect(42, 13, 9, 17, kRed.dark),
      c.rect(42, 13, 9, 4, kNavy.light);
  pipe(c, 26, 26, 40, 8, kWhite), c.rect(20, 32, 52, 6, kWhite.dark), c.rod({22, 34}, {6, 27}, 1.6, kGrey);
  c.polygon({{6, 37}, {90, 37}, {80, 52}, {14, 52}}, kGrey), c.rect(8, 46, 80, 2, kRed.dark), foam(c);
};

// They know when lunch is.
Drawing gulls = [](Canvas& c) {
  for (const auto& [x, y, size] : {std::tuple(22, 30, 1.0), {64, 12, 0.8}, {104, 34, 1.2}})
    c.placed({Point(x, y), 0, Point(size, size)}, [&] {
      // Each gull is drawn round 0, 0 and scaled as a whole, so the largest spans 104 - 18 to 104
      // + 18 and stays within the 128 pixels.
      c.strip({{-15, -5, 0.8}, {-7, -7, 1.8}, {0, 0, 2}, {7, -7, 1.8}, {15, -5, 0.8}}, kWhite);
      c.ellipse(0, 1, 3, 4, kWhite), c.rect(-1, 4, 2, 2, kOrange.dark);
      for (const int side : {-1, 1}) c.rect(side * 14 - 1, -6, 3, 2, kGrey.dark);
    });
};

const Album::Page pages([] {
  const Pieces inside{"liner_bg_", kCandlelight};
  inside(1, ballroom), inside(2, pillar), inside(3, hold);
  // A set made for one piece: the same stem, but the tint of the hold, where the tanks stand.
  Pieces{"liner_bg_", kHold}(4, 256, 60, 0.6, [](Canvas& c) {  // the army's tanks, asleep under sheets
    tank(c, 14, 60, {0x2C4C60, 0x54808C, 0x84B0AC}), tank(c, 156, 60, {0x2C4C60, 0x54808C, 0x84B0AC});
    c.ellipse(118, 52, 20, 24, {0x5C7C9C, 0x8CA8BC, 0xB8CCD8}),
        c.rect(98, 50, 42, 10, {0x5C7C9C, 0x8CA8BC, 0xB8CCD8});
  });

  // The evening. Nobody on board wants to go to bed.
  const Pieces evening{"liner_bg_", 0xFFD8BC};
  evening(5, [] { return skyColumn(256, panes({{0, 0x5C88C4}, {32, 0x7CA4D0}, {66, 0xA4BCD8}}, kDaySky)); });
  evening(6, [] {
    return horizon(
        panes({{148, 0xC4C4D8}, {122, 0xE0CCD0}, {98, 0xF8D0C0}, {74, 0xFFDCB8}, {50, 0xFFECC8}}, kDaySky),
        kEveningSea.base, 20);
  });
  evening(7, 128, 72, 0, [](Canvas& c) { water(c, 0, kEveningSea); });
  evening(8, 128, 108, 0, [](Canvas& c) {  // the sun, and its way on the water
    for (const auto& [radius, color] :
         {std::pair(56.0, veiled(0xFFFAF0, 0.22)), {44.0, veiled(0xFFFAF0, 0.36)}, {32.0, 0xFFFAF0u}})
      c.ellipse(64, 58, radius, radius, color);
    // Cuts the sun and its glow off at 64, so that the water of piece 7 can show there. It has to
    // come after the discs and before the glitter.
    c.rect(0, 64, 128, 44, kClear);
    for (int y = 66; y < 108; y += 3)
      c.rect(64 - (18 - y / 9) - y * 7 % 9, y, 32 + y * 5 % 13 - y / 5, 1, 0xFFF0DC);
  });
  evening(9, 176, 44, 0.2, [](Canvas& c) {
    billow(c, {{30, 30, 11}, {52, 22, 16}, {78, 18, 17}, {104, 22, 15}, {130, 27, 12}, {150, 32, 8}},
           {0xD8A4B8, 0xF8C8C4, 0xFFE8D8}, 0.8);
  });
  // The same drawing twice with different tints: 10 for the sun deck in the evening, 12 for the
  // cruise page. The gulls below do likewise.
  evening(10, 96, 52, 0.5, escort), Pieces{"liner_bg_", 0xC4EEF0}(12, 96, 52, 0.42, escort);
  evening(11, 128, 48, 0.3, gulls), Pieces{"liner_bg_", 0xC4EEF0}(13, 128, 48, 0.3, gulls);
});

// Letters go by piece number, so e and g are 10 and 11, 0 and G are 12 and 13. The second sheet
// lends the cruise page its s, w, d and i. No letter occurs in both strings, and it should stay so
// to keep each one clear.
const Backdrop::Legend kLegend = {{"LinerBackground", "123456789eg0G"},
                                  {"BackgroundPalmtree", "PpqsViQRBJTwd"}};

const Backdrop::Page backdrops{{"cruise",
                                BackgroundIds::BOAT,
                                kLegend,
                                {{0, kDeep, "s"},
                                 {0, -40, "w"},
                                 Backdrop::downwards(0, -88, "d", 48),
                                 {0, 27, "........................i................"},
                                 {0, 16, "....0..............0................"},
                                 {1, 74, "G................."}}},
                               {"ballroom",
                                BackgroundIds::BOAT,
                                kLegend,
                                {{0, 0, "1", 256}, {1, 0, "....2..............2.......", 256}}},
                               {"car_deck", BackgroundIds::BOAT, kLegend, {{0, 0, "3", 192}, {1, 0, "4"}}},
                               {"sun_deck",
                                BackgroundIds::BOAT,
                                kLegend,
                                {{0, 148, "5"},
                                 {0, kDeep, "6"},
                                 {0, 84, "..9.................9<......."},
                                 {0, -40, "7"},
                                 {0, -12, "...........8.........................."},
                                 {0, 16, "....................e........................."},
                                 {1, 66, ".....g............"}}}};
}}  // namespace Cruise
