// The train from outside. It travels to the right. What the cats run on is each picture's upper edge unless
// told.
#include <cmath>

#include "Album.h"
#include "backgrounds/Motifs.h"
#include "tiles/Details.h"
#include "tiles/Family.h"
#include "tiles/TownParts.h"
#include "tiles/TrainParts.h"

namespace Wagons { namespace {
using namespace TrainParts;

void pane(Canvas& c, double x, double y, double width, double height, int who) {
  c.over(kLine, [&] { c.rect(x, y, width, height, kBrass); });
  c.rect(x + 1, y + 1, width - 2, height - 2, kPane.base), c.rect(x + 1, y + 1, width - 2, 2, kPane.dark);
  passenger(c, x + 1, y + 1, width - 2, height - 2, who);
}

// A coach of that height. On a low one the cats run; before a tall one they stand.
Drawing coach(int width, int height) {
  return [=](Canvas& c) {
    const int tall = height - 12, band = tall / 2 + 2;
    sheet(c, 4, 5, width - 8, tall, kLacquer);
    c.rect(5, 8, width - 10, band - 4, kCream.base), c.rect(5, 8, width - 10, 1, kCream.dark),
        c.rect(5, 4 + band, width - 10, 1, kLacquer.dark), c.rect(5, 6 + band, width - 10, 1, kCream.base);
    c.over(kLine, [&] { c.rect(1, 0, width - 2, 5, kSheet); });
    c.rect(1, 0, width - 2, 1, kSheet.light);
    for (int x = 12; x < width - 8; x += 24) c.rect(x, 1, 1, 4, kSheet.dark);
    for (const int x : {9, width - 27}) {
      sheet(c, x, 9, 18, tall - 5, kLacquer);
      c.rect(x + 3, 12, 12, band - 8, kPane.base), c.rect(x + 3, 12, 12, 2, kPane.dark),
          c.line({x + 5.0, band + 1.0}, {x + 12.0, 13}, kPane.light);
      c.rect(x + 3, band + 7, 12, tall - band - 7, kLacquer.dark),
          c.rect(x + 14, band + 5, 2, 2, kBrass.light);
      c.over(kLine, [&] { c.rect(x - 1, height - 3, 20, 2, kSteel); });
    }
    const int fields = (width - 60) / 25;
    const double step = (width - 60.0) / fields;
    for (int i = 0; i < fields; ++i) {
      const int x = 30 + i * step + (step - 17) / 2;
      pane(c, x, 10, 18, band - 7, i * 5 + width / 8);
      c.rect(x + 1, band + 9, 16, tall - band - 7, mix(kLacquer.base, kLacquer.dark, 0.35)),
          c.rect(x + 1, band + 9, 16, 1, kLacquer.dark);
    }
    underframe(c, 8, height - 8, width - 16);
  };
}

// Cheese. It has been let in the sun once, and rolls by itself since.
Drawing goodsWagon = [](Canvas& c) {
  sheet(c, 4, 5, 232, 36, kBoards);
  for (int x = 5, i = 0; x < 235; x += 6 + i % 2, ++i)
    c.rect(x, 6, 1, 34, kBoards.dark), c.rect(x + 1, 6, 1, 34, mix(kBoards.base, kBoards.light, 0.3));
  for (const int x : {10, 160})
    for (const bool isDown : {false, true}) {
      const double from = isDown ? 10 : 37, to = isDown ? 37 : 10;
      c.over(kLine, [&] { c.strip({{x + 2.0, from, 1.6}, {x + 66.0, to, 1.6}}, kSteel); });
    }
  c.over(kLine, [&] { c.rect(84, 6, 72, 35, kLine); });
  c.rect(85, 7, 70, 33, 0x2C2440);
  const Tones rind{0xB05C44, 0xE49468, 0xFCD0A0};
  for (const auto& [x, y] : {Point(100, 30), {120, 30}, {110, 15}})
    c.over(kLine,
           [&, x = x, y = y] {
             c.ellipse(x, y, 10, 9, rind), c.polygon({{x, y}, {x + 11, y - 6}, {x + 11, y + 4}}, 0x2C2440);
           }),
        c.rect(x - 5, y - 2, 3, 3, rind.dark), c.rect(x - 2, y + 3, 2, 2, rind.dark);
  c.over(kLine, [&] {  // the guard has tried it
    c.ellipse(142, 33, 9, 7, kFur), c.ellipse(138, 25, 6, 5, kFur), c.ellipse(133, 20, 3, 3, kFur),
        c.ellipse(143, 20, 3, 3, kFur);
  });
  c.rect(135, 25, 2, 1, kLine), c.rect(140, 25, 2, 1, kLine), c.dot(138, 27, kPink.base);
  c.over(kLine, [&] { c.rect(156, 8, 34, 32, kBoards); });  // its door
  for (int x = 160; x < 188; x += 6) c.rect(x, 9, 1, 30, kBoards.dark);
  c.rect(157, 13, 32, 2, kSteel.base), c.rect(157, 33, 32, 2, kSteel.base), fish(c, 173, 24, 20, kCream.base);
  c.rect(80, 5, 114, 2, kSteel.light);
  c.over(kLine, [&] { c.rect(1, 0, 238, 5, kTimber); });
  c.rect(1, 0, 238, 1, kTimber.light);
  for (int x = 16; x < 236; x += 16) c.rect(x, 1, 1, 4, kTimber.dark);
  underframe(c, 8, 44, 224);
};

// Fresh milk, for the whole country. 14 cells.
Drawing milkTank = [](Canvas& c) {
  for (const int x : {30, 180})
    c.over(kLine, [&] { c.polygon({{x - 4.0, 46}, {x + 2.0, 30}, {x + 16.0, 30}, {x + 22.0, 46}}, kSteel); });
  c.over(kLine, [&] {
    c.ellipse(22, 24, 16, 17, kCream.base), c.ellipse(202, 24, 16, 17, kCream.base),
        c.rect(22, 7, 180, 35, kCream.base);
  });
  c.rect(20, 10, 184, 4, kCream.light), c.rect(18, 33, 188, 5, mix(kCream.base, kCream.dark, 0.6)),
      c.rect(22, 38, 180, 3, kCream.dark);
  for (const int x : {44, 176}) c.over(kLine, [&] { c.rect(x, 7, 4, 35, kSteel); });
  c.over(kLine, [&] {  // who wouldn't lick it
    c.ellipse(112, 28, 22, 16, kFur), c.polygon({{92, 22}, {91, 6}, {105, 14}}, kFur),
        c.polygon({{132, 22}, {133, 6}, {119, 14}}, kFur);
  });
  c.ellipse(112, 33, 12, 8, kCream.light);
  for (const double side : {-1.0, 1.0})
    c.strip({{112 + side * 14, 25, 0.8}, {112 + side * 10, 22, 0.9}, {112 + side * 6, 25, 0.8}}, kLine),
        c.strip({{112, 33, 0.7}, {112 + side * 4, 35, 0.7}, {112 + side * 7, 33, 0.7}}, kLine);
  c.polygon({{109, 29}, {115, 29}, {112, 32}}, kPink.dark), c.ellipse(114, 38, 3, 3, kPink.base);
  c.over(kLine, [&] { c.rect(1, 0, 222, 4, kSheet); });
  c.rect(1, 0, 222, 1, kSheet.light);
  for (int x = 8; x < 220; x += 8) c.rect(x, 2, 4, 1, kSheet.dark);
  for (const int x : {8, 212}) c.over(kLine, [&] { c.rect(x, 4, 3, 40, kSteel); });
  underframe(c, 4, 44, 216);
};

// One sinks in up to the rim, which is a cell wide at both ends. 14 cells.
Drawing coalWagon = [](Canvas& c) {
  c.rect(15, 3, 194, 16, 0x302438), c.rect(15, 3, 194, 2, kTimber.dark);
  for (int x = 24; x < 208; x += 12) c.rect(x, 5, 1, 14, kLine);
  coalHeap(c, 14, 16, 196, 4);
  c.over(kLine, [&] { c.rect(3, 22, 218, 20, kTimber); });
  for (const int y : {28, 35})
    c.rect(4, y, 216, 1, kTimber.dark), c.rect(4, y + 1, 216, 1, mix(kTimber.base, kTimber.light, 0.4));
  for (const int x : {1, 209}) {
    c.over(kLine, [&] { c.rect(x, 0, 14, 42, kTimber); });
    c.rect(x, 0, 14, 1, kTimber.light), c.rect(x, 8, 14, 3, kSteel.base), c.rect(x, 31, 14, 3, kSteel.base);
  }
  for (const int x : {44, 88, 132, 176})
    c.over(kLine, [&] { c.rect(x, 21, 5, 22, kSteel); }), rivets(c, x + 2, 24, 1, 1, kSteel),
        rivets(c, x + 2, 37, 1, 1, kSteel);
  c.over(kLine, [&] { c.rect(96, 25, 32, 14, kCream); }), fish(c, 112, 32, 20, kLine);
  underframe(c, 4, 44, 216);
};

// For guns and for who drives them. 14 cells, on a low track.
Drawing flatCar = [](Canvas& c) {
  c.over(kLine, [&] { c.rect(1, 0, 222, 8, kTimber); });
  c.rect(1, 0, 222, 1, kTimber.light);
  for (int x = 12; x < 222; x += 11) c.rect(x, 1, 1, 3, kTimber.dark);
  c.rect(2, 4, 220, 1, kTimber.dark);
  c.over(kLine, [&] { c.rect(1, 8, 222, 6, kSteel); }), rivets(c, 8, 10, 210, 8, kSteel);
  for (int x = 20; x < 210; x += 36) c.over(kLine, [&] { c.rect(x, 3, 5, 9, kSteel); });
  c.over(kLine, [&] { c.rect(28, 14, 168, 4, kSteel.dark); });
};

// Coal for the engine, which eats a lot. So many rows above the deck.
Drawing tender(int rows) {
  return [=](Canvas& c) {
    const int deck = rows * 16;
    sheet(c, 3, 6, 154, deck + 2, kEnamel);
    c.rect(4, 12, 152, 2, kBrass.base), c.rect(4, deck, 152, 2, kBrass.base);
    rivets(c, 8, 17, 144, 8, kEnamel), rivets(c, 8, deck - 5, 144, 8, kEnamel);
    if (rows > 2) {
      c.over(kLine, [&] { c.ellipse(80, 38, 17, 13, kCream); });
      c.strip({{68, 36, 0.9}, {76, 31, 1}, {80, 35, 1}, {84, 31, 1}, {92, 36, 0.9}}, kLine),
          catHead(c, 80, 42, 6, kLacquer.base, kCream.base);
    } else
      fish(c, 80, 24, 34, kCream.base);
    c.over(kLine, [&] { c.rect(1, 0, 158, 7, kSteel); });
    c.rect(1, 0, 158, 1, kSheet.light);
    for (int x = 6; x < 156; x += 6) c.rect(x, 2, 3, 3, kPitch.dark);
    c.over(kLine, [&] { c.rect(1, deck + 8, 158, 6, kLacquer); });
    for (const int x : {6, 146}) c.over(kLine, [&] { c.rect(x, 10, 3, deck - 2, kSteel.light); });
  };
}

// The pride of the blue general. Its roof, 32 pixels below the upper edge, is flat from the 2nd cell to the
// 7th and from the 11th to the 16th; between them a crown waits for the funnel.
Drawing engine = [](Canvas& c) {
  // Its wheels, solid as those of all wagons.
  for (const int x : {50, 92, 134}) {
    c.over(kLine, [&] { c.ellipse(x, 126, 18, 18, kSteel), c.ellipse(x, 126, 14, 14, kLacquer); });
    c.ellipse(x, 126, 5, 5, kSteel.base), c.ellipse(x, 126, 2, 2, kSteel.light);
  }
  for (const int x : {196, 230}) {
    c.over(kLine, [&] { c.ellipse(x, 132, 12, 12, kSteel), c.ellipse(x, 132, 9, 9, kLacquer); });
    c.ellipse(x, 132, 3, 3, kSteel.light);
  }
  c.over(kLine, [&] {  // the plough
    c.polygon({{256, 108}, {306, 108}, {334, 143}, {262, 143}}, kLacquer);
  });
  for (int i = 0; i < 6; ++i)
    c.line({264 + i * 8.0, 110}, {268 + i * 12.0, 142}, kLacquer.dark),
        c.line({265 + i * 8.0, 110}, {269 + i * 12.0, 142}, kLacquer.light);
  // The boiler.
  c.over(kLine, [&] { c.rect(104, 36, 178, 70, kEnamel.base); });
  c.rect(104, 40, 178, 9, mix(kEnamel.base, kEnamel.light, 0.5)), c.rect(104, 43, 178, 3, kEnamel.light);
  c.rect(104, 84, 178, 12, mix(kEnamel.base, kEnamel.dark, 0.5)), c.rect(104, 96, 178, 10, kEnamel.dark);
  for (const int x : {118, 162, 206, 250})
    c.over(kLine, [&] { c.rect(x, 36, 5, 70, kBrass); }), c.rect(x, 43, 5, 3, kBrass.light);
  c.over(kLine, [&] { c.rect(156, 32, 104, 5, kSheet); });  // one can walk here
  c.rect(156, 32, 104, 1, kSheet.light);
  for (int x = 162; x < 258; x += 8) c.rect(x, 34, 4, 1, kSheet.dark);
  c.over(kLine, [&] { c.rect(140, 66, 118, 3, kSheet); });  // a rail to hold on to
  for (const int x : {146, 184, 228}) c.over(kLine, [&] { c.ellipse(x, 67, 2.6, 2.6, kBrass); });
  c.over(kLine,
         [&] { c.ellipse(184, 85, 14, 11, kBrass), c.ellipse(184, 85, 11, 8, kCream); });  // a moustache: his
  c.strip({{175, 86, 0.8}, {179, 82, 1.6}, {184, 84, 1.4}, {189, 82, 1.6}, {193, 86, 0.8}}, kLine);
  // The funnel, which smokes, stands in a crown.
  c.over(kLine, [&] {
    c.polygon(
        {{116, 37}, {112, 20}, {121, 27}, {127, 17}, {136, 26}, {145, 17}, {151, 27}, {160, 20}, {156, 37}},
        kBrass);
  });
  c.rect(116, 32, 40, 2, kLacquer.base);
  // Its face.
  c.over(kLine, [&] {
    c.polygon({{266, 52}, {268, 22}, {286, 38}}, kPitch),
        c.polygon({{318, 52}, {318, 22}, {300, 38}}, kPitch);
  });
  c.polygon({{271, 42}, {272, 31}, {280, 39}}, kLacquer.base),
      c.polygon({{314, 42}, {314, 31}, {306, 39}}, kLacquer.base);
  c.over(kLine, [&] { c.ellipse(292, 70, 34, 36, kPitch); });
  c.over(kLine, [&] { c.ellipse(294, 71, 28, 30, kSteel); });
  for (double angle = 0.2; angle < 6.2; angle += 0.52)
    c.dot(293 + 31 * std::cos(angle), 70 + 33 * std::sin(angle), kPitch.light);
  for (const double x : {281.0, 306.0}) {
    c.over(kLine, [&] { c.ellipse(x, 63, 10, 11, kBrass), c.ellipse(x, 63, 7.6, 8.6, 0xFFF4D8); });
    c.ellipse(x + 2, 63, 2.4, 6, kLine), c.rect(x - 4, 58, 3, 3, 0xFFFFFF);
  }
  c.over(kLine, [&] {
    c.strip({{270, 52, 1.8}, {288, 57, 2}}, kPitch), c.strip({{317, 52, 1.8}, {300, 57, 2}}, kPitch);
  });
  c.over(kLine, [&] { c.polygon({{289, 77}, {299, 77}, {294, 83}}, kLacquer); });
  c.over(kLine, [&] { c.rect(279, 87, 30, 9, kCream); });  // teeth, or a grill
  for (int x = 284; x < 308; x += 5) c.rect(x, 87, 1, 9, kLine);
  c.rect(279, 91, 30, 1, kCream.dark);
  for (const double side : {-1.0, 1.0})
    for (const double y : {0.0, 5.0})
      c.over(kLine, [&] {
        c.rod({294 + side * 15, 81 + y}, {294 + side * 35, 77 + y * 2}, 0.6, kSheet.light);
      });
  // The cab.
  sheet(c, 16, 38, 94, 72, kEnamel);
  c.rect(20, 80, 86, 1, kBrass.base), c.rect(20, 104, 86, 1, kBrass.base), c.rect(20, 80, 1, 25, kBrass.base),
      c.rect(105, 80, 1, 25, kBrass.base);
  for (const int x : {24, 66}) {
    c.over(kLine, [&] { TownParts::arch(c, x, 46, 34, 28, kBrass.base); });
    TownParts::arch(c, x + 2, 48, 30, 25, 0x2C2440), c.rect(x + 2, 73, 30, 1, kBrass.light);
  }
  c.within({0x2C2440}, [&] { c.ellipse(84, 74, 14, 11, 0x8C3C48); });
  c.within({0x8C3C48}, [&] { c.ellipse(84, 75, 9, 7, 0xDC7C54); });
  c.over(kLine, [&] {
    c.ellipse(41, 66, 10, 9, kFur), c.rect(31, 55, 20, 6, kEnamel), c.rect(28, 60, 14, 2, kLine);
  });  // he drives
  c.rect(34, 65, 2, 3, kLine), c.rect(41, 65, 2, 3, kLine), c.rect(24, 74, 34, 5, kEnamel.base),
      c.rect(24, 73, 34, 1, kBrass.light);
  c.polygon({{55, 96}, {59, 87}, {62, 92}, {66, 87}, {69, 92}, {73, 87}, {75, 96}}, kBrass.base),
      c.rect(55, 98, 20, 2, kBrass.base);
  c.over(kLine, [&] { c.rect(8, 32, 106, 7, kSheet); });
  c.rect(8, 32, 106, 1, kSheet.light), c.rect(8, 36, 106, 1, kLacquer.base);
  c.over(kLine, [&] { c.rect(10, 108, 262, 7, kLacquer); }), rivets(c, 16, 110, 250, 10, kLacquer);
  c.over(kLine, [&] { c.rect(1, 112, 12, 5, kSteel); });
};

constexpr Tones kRoyal{0x48286C, 0x74489C, 0xB490D4}, kVelvet{0x74243C, 0xA83C50, 0xD87070};

// Two storeys, as the court eats above and talks below. Goes on mirrored. 15 cells wide, 5 rows above the
// others.
Drawing royalCar = [](Canvas& c) {
  sheet(c, 4, 6, 232, 64, kRoyal), sheet(c, 4, 74, 232, 48, kRoyal);
  for (const int y : {12, 60, 80, 112}) c.rect(5, y, 230, 1, kBrass.base);
  for (int x = 4; x < 236; x += 8)  // a valance
    c.over(kLine, [&, x] {
      c.polygon({{x + 0.0, 5}, {x + 8.0, 5}, {x + 8.0, 9}, {x + 4.0, 13}, {x + 0.0, 9}},
                x % 16 == 4 ? kVelvet.base : kCream.base);
    });
  for (int i = 0; i < 5; ++i) {
    const int x = 13 + i * 44;
    c.over(kLine, [&] { TownParts::arch(c, x, 17, 38, 40, kBrass.base); });
    TownParts::arch(c, x + 2, 19, 34, 38, 0x34244C);
    c.within({0x34244C}, [&] { c.ellipse(x + 19, 34, 15, 14, 0x4C3058); });
    if (i == 0 || i == 3) {  // they take tea, and see nothing of the fight on the roof
      const Tones fur = i ? kFur : Tones{0x9C5C54, 0xD08C74, 0xF4C4A4};
      c.over(kLine, [&] { c.ellipse(x + 19, 50, 11, 9, kVelvet), c.ellipse(x + 19, 38, 9, 8, fur); });
      c.over(kLine, [&] {
        c.polygon({{x + 12.0, 32},
                   {x + 11.0, 24},
                   {x + 15.0, 28},
                   {x + 19.0, 23},
                   {x + 23.0, 28},
                   {x + 27.0, 24},
                   {x + 26.0, 32}},
                  kBrass);
      });
      c.rect(x + 14, 38, 3, 1, kLine), c.rect(x + 21, 38, 3, 1, kLine), c.rect(x + 18, 41, 2, 1, kPink.dark);
      c.over(kLine, [&] { c.rect(x + 26, 43, 6, 5, kCream); }), c.rect(x + 24, 44, 2, 1, kLine);
    } else if (i == 2) {  // a cake as tall as the king
      for (const auto& [y, half] : {std::pair(49, 13), {42, 10}, {35, 7}})
        c.over(kLine, [&, y = y, half = half] { c.rect(x + 19 - half, y, 2 * half, 7, kCream); }),
            c.rect(x + 19 - half, y, 2 * half, 2, kPink.base);
      c.ellipse(x + 19, 32, 2.4, 2.4, kLacquer.base);
    } else {
      c.over(kLine, [&] { TownParts::teapot(c, x + 12, 45, kMint); });
    }
    for (const int side : {0, 1}) {  // curtains
      const double in = side ? x + 36 : x + 2, way = side ? -1 : 1;
      c.within({0x34244C, 0x4C3058}, [&] {
        c.polygon({{in, 19}, {in + way * 13, 19}, {in + way * 6, 36}, {in + way * 4, 57}, {in, 57}},
                  kVelvet.base),
            c.polygon({{in, 19}, {in + way * 4, 19}, {in + way * 2, 57}, {in, 57}}, kVelvet.dark);
      });
    }
    c.over(kLine, [&] { c.rect(x - 1, 56, 40, 3, kBrass); });
  }
  c.over(kLine, [&] { c.rect(1, 68, 238, 6, kSheet); });
  c.rect(1, 68, 238, 1, kSheet.light);
  for (const int x : {16, 62, 150, 196}) {
    pane(c, x, 85, 28, 20, x / 9);
    c.over(kLine, [&] { c.rect(x - 1, 105, 30, 4, kTimber); }), TownParts::flowers(c, x, 105, 28);
  }
  c.over(kLine, [&] { TownParts::arch(c, 104, 80, 32, 42, kBrass.base); });
  TownParts::arch(c, 107, 83, 26, 39, kVelvet.base), c.rect(119, 84, 1, 38, kVelvet.dark),
      c.rect(120, 84, 1, 38, kVelvet.light);
  for (const int x : {111, 124})
    c.over(kLine, [&, x] { c.rect(x, 92, 5, 12, kPane); }),
        c.rect(x + (x < 120 ? 5 : -1), 108, 1, 3, kBrass.light);
  c.over(kLine, [&] { c.rect(100, 122, 40, 3, kVelvet); });
  c.over(kLine, [&] { c.rect(1, 0, 238, 6, kSheet); });
  c.rect(1, 0, 238, 1, kSheet.light);
  for (int x = 12; x < 236; x += 24) c.rect(x, 1, 1, 5, kSheet.dark);
  underframe(c, 8, 124, 224);
};

// To drink, and to climb: from the deck, 80 pixels below the upper edge, up crates and a pump to the vat. 13
// cells.
Drawing waterWagon = [](Canvas& c) {
  const auto crate = [&](double x, double y, double width, double height) {
    c.over(kLine, [&] { c.rect(x, y, width, height, kTimber.base); });
    c.rect(x, y, width, 1, kTimber.light), c.rect(x, y + 4, width, 1, kTimber.dark),
        c.rect(x, y + height - 5, width, 1, kTimber.dark);
    c.strip({{x + 4, y + height - 7, 1.4}, {x + width - 5, y + 7, 1.4}}, kTimber.dark);
    for (const double u : {x, x + width - 4})
      c.rect(u, y + 1, 4, height - 1, mix(kTimber.base, kTimber.light, 0.35)),
          c.rect(u + 3, y + 1, 1, height - 1, kTimber.dark);
  };
  crate(17, 48, 46, 32);
  sheet(c, 65, 20, 46, 60, kBoards);  // the pump, and who works it
  c.over(kLine, [&] { c.rect(63, 16, 50, 5, kSheet); }), c.rect(63, 16, 50, 1, kSheet.light);
  c.over(kLine, [&] { c.ellipse(88, 44, 14, 14, kBrass), c.ellipse(88, 44, 11, 11, 0x2C2440); });
  c.over(kLine, [&] {
    c.ellipse(88, 48, 8, 7, kFur), c.ellipse(81, 41, 3, 3, kFur), c.ellipse(95, 41, 3, 3, kFur);
  });
  c.rect(85, 47, 2, 2, kLine), c.rect(90, 47, 2, 2, kLine), c.rect(87, 50, 3, 1, kPink.dark);
  c.over(kLine, [&] { c.ellipse(88, 68, 7, 7, kSheet); }), c.line({88, 68}, {92, 64}, kLacquer.base);
  c.over(kLine, [&] { c.rect(114, 4, 91, 76, kTimber.base); });  // the vat
  c.rect(115, 4, 14, 76, mix(kTimber.base, kTimber.light, 0.4)),
      c.rect(190, 4, 14, 76, mix(kTimber.base, kTimber.dark, 0.6));
  for (int x = 121; x < 204; x += 9) c.rect(x, 5, 1, 75, kTimber.dark);
  for (const int y : {14, 62}) c.over(kLine, [&] { c.rect(113, y, 93, 4, kSteel); });
  c.over(kLine, [&] { c.ellipse(160, 40, 24, 14, kCream); }), fish(c, 160, 40, 32, kBoards.base);
  c.over(kLine, [&] { c.strip({{112, 62, 3}, {106, 62, 3}, {106, 72, 3}}, kSteel); });
  c.over(kLine, [&] { c.rect(112, 0, 95, 5, kSheet); }), c.rect(112, 0, 95, 1, kSheet.light);
  sheet(c, 3, 84, 202, 38, kBoards);
  for (int x = 12; x < 200; x += 12) c.rect(x, 86, 1, 34, kBoards.dark);
  for (const int x : {30, 100, 170})
    c.over(kLine, [&, x] { c.rect(x, 85, 6, 38, kSteel); }), rivets(c, x + 2, 90, 1, 1, kSteel),
        rivets(c, x + 2, 114, 1, 1, kSteel);
  c.over(kLine, [&] { c.rect(1, 80, 206, 5, kTimber); }), c.rect(1, 80, 206, 1, kTimber.light);
  underframe(c, 6, 124, 196);
};

// It lifts what has fallen off. One runs along its arm, 48 pixels above its foot, from the 4th cell on.
Drawing crane = [](Canvas& c) {
  c.over(kLine, [&] {
    c.rod({118, 18}, {118, 34}, 0.7, kSteel.dark),
        c.strip({{118, 34, 1.4}, {123, 39, 1.4}, {118, 43, 1.4}, {113, 40, 1.2}}, kSteel);
  });
  for (int x = 48; x < 134; x += 14)
    c.over(kLine, [&, x] { c.strip({{x + 0.0, 20, 1}, {x + 7.0, 16, 1}, {x + 14.0, 20, 1}}, kLacquer); });
  c.over(kLine, [&] { c.rect(40, 20, 100, 3, kLacquer); });
  c.over(kLine, [&] { c.rect(40, 12, 104, 5, kLacquer); }), c.rect(40, 12, 104, 1, kLacquer.light);
  sheet(c, 6, 16, 40, 38, kLacquer);
  c.over(kLine, [&] { c.rect(24, 21, 18, 15, kPane); }), passenger(c, 24, 21, 18, 15, 4);
  for (int x = 8; x < 44; x += 8)
    c.polygon({{x + 0.0, 49}, {x + 4.0, 44}, {x + 8.0, 44}, {x + 4.0, 49}}, kCream.base);
  c.over(kLine, [&] { c.rect(3, 11, 46, 5, kSheet); }), c.rect(3, 11, 46, 1, kSheet.light);
  c.over(kLine, [&] { c.ellipse(26, 57, 18, 5, kSteel); });
};

// Before the cats: over it they look. 8 cells, and on without a seam.
Canvas sideboard() {
  return strip(
      128, 22,
      [](Canvas& c) {
        c.rect(-4, 0, 140, 20, kTimber.base), c.rect(-4, 0, 140, 1, kTimber.light);
        for (const int y : {6, 13})
          c.rect(-4, y, 140, 1, kTimber.dark),
              c.rect(-4, y + 1, 140, 1, mix(kTimber.base, kTimber.light, 0.4));
        for (int x = 12; x < 128; x += 32)
          c.over(kLine, [&, x] { c.rect(x, -1, 5, 22, kSteel); }), rivets(c, x + 2, 3, 1, 1, kSteel),
              rivets(c, x + 2, 16, 1, 1, kSteel);
      },
      kLine);
}

// Heads down: a beam of the tunnels. It goes on without a seam; its bells hang 14 pixels below it.
Canvas lowBeam() {
  return strip(
      128, 30,
      [](Canvas& c) {
        c.rect(-4, 1, 140, 14, kSteel.base), c.rect(-4, 1, 140, 1, kSheet.light),
            c.rect(-4, 13, 140, 2, kSteel.dark);
        for (int x = -8; x < 136; x += 16)
          c.polygon({{x + 4.0, 4}, {x + 12.0, 4}, {x + 8.0, 11}, {x + 0.0, 11}}, kLacquer.base),
              c.polygon({{x + 12.0, 4}, {x + 20.0, 4}, {x + 16.0, 11}, {x + 8.0, 11}}, kCream.base);
        for (const int x : {16, 48, 80, 112}) {
          c.rect(x, 15, 1, 4, kSteel.dark);
          c.over(kLine,
                 [&, x] {
                   c.polygon({{x - 4.0, 26}, {x - 2.5, 19}, {x + 3.5, 19}, {x + 5.0, 26}}, kBrass);
                 }),
              c.rect(x, 27, 2, 2, kSteel.dark);
        }
      },
      kLine);
}

// Somebody has slept here until just now.
Drawing straw = [](Canvas& c) {
  const Tones hay{0xA8685C, 0xD8A478, 0xF4D4A4};
  c.over(kLine, [&] {
    c.strip({{6, 24, 5}, {22, 16, 8}, {48, 14, 10}, {70, 20, 7}, {78, 25, 4}}, hay),
        c.rect(4, 20, 76, 6, hay);
  });
  for (int x = 8; x < 76; x += 5)
    c.line({x + 0.0, 14.0 + x * 7 % 9}, {x + 6.0, 11.0 + x * 7 % 9}, x % 2 ? hay.dark : hay.light);
  c.over(kLine, [&] { c.ellipse(50, 6, 9, 2.4, kLacquer), c.rect(45, 1, 10, 5, kLacquer); }),
      c.rect(45, 4, 10, 1, kCream.base);
};

const Album::Page pages([] {
  enterThings("wagon", {car(240, 50, coach(240, 50)), car(240, 50, goodsWagon), car(224, 50, milkTank),
                        car(224, 50, coalWagon), car(224, 20, flatCar), car(160, 46, tender(2)),
                        car(160, 78, tender(4)), standing(336, 145, engine),
                        standing(192, 84, coach(192, 84)), car(240, 130, royalCar), car(208, 130, waterWagon),
                        standing(146, 60, crane), sideboard, standing(84, 26, straw), lowBeam});
});
}}  // namespace Wagons
