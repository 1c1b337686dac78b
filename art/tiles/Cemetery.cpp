// What stands on the graveyard. All of it stands behind the cats.
#include <cmath>

#include "Album.h"
#include "backgrounds/Motifs.h"
#include "tiles/Details.h"
#include "tiles/Family.h"
#include "tiles/GraveParts.h"
#include "tiles/TownParts.h"

namespace Cemetery { namespace {
using namespace GraveParts;

// A stone cat, upright, that looks at whoever comes.
void guardian(Canvas& c, double x, double foot, Tones stone = kPale) {
  // The tail comes first, so that the body painted after it hides the root. The whole figure is
  // measured upwards from foot, which callers set to the top of whatever it sits on.
  c.over(kLine, [&] {
    c.strip({{x + 8, foot - 2, 2}, {x + 14, foot - 5, 2}, {x + 13, foot - 12, 1.6}}, stone);
  });
  c.over(kLine, [&] {
    c.strip({{x, foot - 5, 8}, {x, foot - 16, 5.5}}, stone), c.rect(x - 8, foot - 4, 16, 4, stone);
  });
  c.over(kLine, [&] {
    // Head and ears share one outline because they are drawn in one go. The ears start at the
    // height of the head's centre, foot - 23, so no gap can open between them and the skull.
    c.ellipse(x, foot - 23, 8, 6.6, stone),
        c.polygon({{x - 8, foot - 23}, {x - 8, foot - 34}, {x - 1, foot - 28}}, stone),
        c.polygon({{x + 8, foot - 23}, {x + 8, foot - 34}, {x + 1, foot - 28}}, stone);
  });
  // Taking 1 off centres each eye, two pixels wide, on its offset, so the pair sits 3.5 to either
  // side of x.
  for (const double side : {-1.0, 1.0}) c.rect(x + side * 3.5 - 1, foot - 24, 2, 2, kLine);
  c.rect(x - 1, foot - 21, 2, 1, kLine), c.rect(x - 1, foot - 9, 1, 9, stone.dark);
}

// An iron bar with a point. The point is painted last and its base lies at top + 5, two pixels
// below the start of the shaft, so the joint is covered. The tip rises one pixel above top: with
// top 58 it reaches 57. It draws no outline of its own.
void spear(Canvas& c, double x, double top, double foot) {
  c.rect(x, top + 3, 2, foot - top - 3, kWrought.base), c.rect(x, top + 3, 1, foot - top - 3, kWrought.light);
  c.polygon({{x - 1.4, top + 5}, {x + 1, top - 1}, {x + 3.4, top + 5}}, kWrought.light);
}

// Open since the last funeral. Its passage is five cells wide.
Drawing gate = [](Canvas& c) {
  for (const bool isRight : {false, true}) {  // its wings, seen from the side
    // The left wing starts at 35 and runs right, the right one starts at 124 and runs left; way
    // carries the sign, so one set of numbers serves both.
    const double x = isRight ? 124 : 35, way = isRight ? -1 : 1;
    for (int i = 0; i < 4; ++i) {
      // Bars farther from the post are shorter at both ends, which gives the depth: tops go 58,
      // 61, 64, 67 while feet go 121, 120, 119, 118.
      const double at = x + way * i * 5, top = 58 + i * 3;
      spear(c, at, top, 121 - i);
    }
    c.over(kLine, [&] {
      // The rails must close in on each other as the bars do. They are 40 apart at the post, 72 to
      // 112, and 32 apart at the free end, 78 to 110.
      c.rod({x, 72}, {x + way * 16, 78}, 1, kWrought), c.rod({x, 112}, {x + way * 16, 110}, 1, kWrought);
    });
    c.over(kLine, [&] {
      c.strip({{x + way * 2, 92, 1}, {x + way * 8, 86, 1}, {x + way * 13, 94, 1}, {x + way * 7, 100, 1}},
              kWrought);
    });
  }
  for (const int x : {4, 132}) {
    // Both slabs stand out 3 pixels on each side of the post: 28 + 2 * 3 = 34. The upper one
    // begins at 46, and that is also the foot given to the cat, whose x + 14 is the middle of the
    // post.
    blocks(c, x, 52, 28, 72, 14), slab(c, x - 3, 46, 34, 7), slab(c, x - 3, 114, 34, 10, kMarble);
    moss(c, x + 2, 53, 17, 9), guardian(c, x + 14, 46);
  }
  c.over(kLine, [&] {
    // Outer and inner arch share the ends at 33 and 131 and the middle at 82. Skull and board are
    // centred there too, so all of them have to move together.
    c.strip({{33, 56, 1.8}, {50, 30, 1.8}, {82, 19, 1.8}, {114, 30, 1.8}, {131, 56, 1.8}}, kWrought);
  });
  c.over(kLine, [&] {
    c.strip({{33, 66, 1.4}, {54, 42, 1.4}, {82, 33, 1.4}, {110, 42, 1.4}, {131, 66, 1.4}}, kWrought);
  });
  // Rings fill the space between the arches. Above x = 42 the outer one passes at about 42 and the
  // inner one at about 56, so 49 is halfway. The first entry has to name Point, since no type can
  // be deduced from bare braces.
  for (const auto& [x, y] : {Point(42, 49), {53, 38}, {111, 38}, {122, 49}})
    c.over(kLine, [&, x = x, y = y] { c.ellipse(x, y, 3, 3, kWrought), c.ellipse(x, y, 1.2, 1.2, kClear); });
  c.over(kLine, [&] {
    c.ellipse(82, 24, 15, 13, kBone), c.polygon({{68, 22}, {67, 6}, {78, 14}}, kBone),
        c.polygon({{96, 22}, {97, 6}, {86, 14}}, kBone);
  });
  // The glint goes on after its socket and one pixel above the centre.
  for (const double side : {-1.0, 1.0})
    c.ellipse(82 + side * 6, 24, 3.4, 4, kLine), c.dot(82 + side * 6, 23, kGhostly.light);
  c.polygon({{80, 28}, {84, 28}, {82, 31}}, kLine);
  // Four gaps between teeth, at 77, 80, 83 and 86. They end at 36, just inside the chin at 24 + 13
  // = 37.
  for (int x = 77; x < 89; x += 3) c.rect(x, 33, 1, 3, kBone.dark);
  // The hangers are drawn before the board, so that the outline of the board closes over their
  // lower ends at 46.
  c.line({74, 40}, {74, 46}, kLine), c.line({90, 40}, {90, 46}, kLine);
  c.over(kLine, [&] { c.rect(64, 46, 36, 12, kBog); });  // opening hours
  // A crescent is a bright disc with a smaller one laid over it, moved right and up. The second
  // disc has to keep the colour of the board, or it shows as a disc and not as a bite. The other
  // moon below is made in the same way.
  c.over(kLine, [&] { c.ellipse(73, 52, 4, 4, kCandle.light), c.ellipse(75, 51, 3.4, 3.4, kBog.base); });
  c.rect(81, 52, 4, 1, kBone.base), c.ellipse(92, 52, 3.5, 3.5, kCandle.light),
      c.ellipse(94, 51, 3, 3, kBog.base);
};

// Goes on without a seam. Somebody comes and goes here.
Canvas fence() {
  return strip(
      128, 46,
      [](Canvas& c) {
        // The bars start before the left edge and go on past the right one, so that both edges cut
        // through a finished pattern. Heights repeat every 32 pixels and 128 is four times that,
        // which is why the ends meet. A new width should stay a multiple of 32.
        for (int x = -8; x < 144; x += 8) {
          // Leaves out the bars that would stand at 75 and 83. The two bent ones below start from
          // the same feet.
          if (x == 72 || x == 80) continue;
          // One bar in four is 2 pixels taller, those at x = 8, 40, 104 and 136. For x = -8 the
          // remainder is -1 and not 3, which does no harm because neither equals 1.
          spear(c, x + 3, 4 + (x / 8 % 4 == 1 ? -2 : 0), 50);
        }
        // Bent apart, they leave 18 pixels at a height of 30, from 71 to 89, where straight bars
        // stand 8 apart.
        c.strip({{75, 50, 1}, {71, 30, 1}, {72, 10, 1}}, kWrought.base),
            c.strip({{83, 50, 1}, {89, 30, 1}, {85, 12, 1}}, kWrought.base);
        // The rails come after all bars, so that they pass in front. They too run beyond both
        // edges.
        for (const int y : {14, 38})
          c.rect(-8, y, 150, 3, kWrought.base), c.rect(-8, y, 150, 1, kWrought.light);
      },
      kLine);
}

// On the roof of the great tomb. Its ledge lies 32 pixels above its foot, its top 80, two cells wide: there
// the bell hangs.
Drawing dome = [](Canvas& c) {
  // Clearing from 74 downwards turns the ellipse into a half dome. Its crown lies at 74 - 49 = 25.
  c.over(kLine, [&] { c.ellipse(88, 74, 62, 49, kMarble.base), c.rect(0, 74, 176, 60, kClear); });
  // Light on the left, shade on the right. The shade alone reaches down to 84 + 50 = 134, far
  // below the dome, so both depend on being held to the marble.
  c.within({kMarble}, [&] {
    c.ellipse(66, 56, 26, 30, mix(kMarble.base, kMarble.light, 0.35)),
        c.ellipse(126, 84, 22, 50, mix(kMarble.base, kMarble.dark, 0.5));
  });
  for (const double x : {-46.0, -24.0, 0.0, 24.0, 46.0})
    c.onArt([&] {
      // Each rib takes its offset times 0.16 at the crown, 0.8 halfway and 1.1 at the foot, so the
      // ribs spread like the seams of an umbrella. The outermost goes from 7.4 to 36.8 to 50.6
      // away from the middle.
      c.strip({{88 + x * 0.16, 25, 0.7}, {88 + x * 0.8, 42, 0.9}, {88 + x * 1.1, 74, 0.9}}, kMarble.dark);
    });
  moss(c, 42, 46, 14, 12), moss(c, 118, 52, 12, 14);
  c.over(kLine, [&] {
    c.ellipse(88, 54, 13, 13, kPale), c.ellipse(88, 54, 10, 10, kVoid);
  });  // somebody has a moon of his own
  eyes(c, 84, 53);
  // These two slabs are the heights promised above. The foot is at 104, so the top at 24 is 80
  // above it and the ledge at 72 is 32 above it. Moving either one moves what can be stood on.
  slab(c, 70, 24, 36, 8);
  slab(c, 4, 72, 168, 8);
  blocks(c, 12, 80, 152, 24, 20);
  // Six niches, from 22 to 152. The dark inside is 2 narrower on each side and ends at the same
  // foot, 102, where the candles stand: one in the second niche and one in the fifth.
  for (int x = 22; x < 160; x += 26)
    c.over(kLine, [&, x] { TownParts::arch(c, x, 84, 12, 18, kPale.base); }),
        TownParts::arch(c, x + 2, 86, 8, 16, kVoid);
  candle(c, 53, 102, 6), candle(c, 131, 102, 7);
};

// The door of the great tomb, shut. 8 cells wide.
Drawing portal = [](Canvas& c) {
  blocks(c, 8, 44, 112, 86, 20);
  c.over(kLine, [&] { c.polygon({{2, 44}, {64, 8}, {126, 44}}, kMarble.base); });
  // The darker triangle lies inside the gable and makes it look hollow. The pale strips that
  // follow run along both slopes and cover the gable's upper edges.
  c.polygon({{20, 40}, {64, 15}, {108, 40}}, mix(kMarble.base, kMarble.dark, 0.55));
  c.over(kLine, [&] {
    c.strip({{3, 43, 2.4}, {64, 8, 2.4}}, kPale), c.strip({{64, 8, 2.4}, {125, 43, 2.4}}, kPale);
  });
  bat(c, 64, 32, 44, kPale.base), c.rect(62, 31, 1, 1, kLine), c.rect(65, 31, 1, 1, kLine);
  slab(c, 0, 42, 128, 8);
  // The colour comes in through d, so the strokes must use it and no fixed tone. The widths make
  // five words with gaps of 3 or 4 pixels, and the second row is one pixel shorter for each word.
  carved(c, kMarble, [&](Color d) {
    for (const auto& [x, width] : {std::pair(34, 13), {50, 5}, {58, 16}, {78, 9}, {90, 6}})
      c.rect(x, 55, width, 1, d), c.rect(x, 57, width - 1, 1, d);
  });
  c.over(kLine, [&] { TownParts::arch(c, 30, 62, 68, 70, kPale.base); });
  c.over(kLine, [&] { TownParts::arch(c, 35, 67, 58, 65, kMossy.base); });
  // Joints between the stones of the arch, eight of them, from 0.3 to 2.82 radians. The radii 29
  // and 34 are half the widths 58 and 68 of the two arches, and 96 is where both half circles have
  // their centre: 67 + 29 = 62 + 34. The sine is subtracted because y grows downwards.
  for (double angle = 0.3; angle < 3; angle += 0.36)
    c.line({64 + 29 * std::cos(angle), 96 - 29 * std::sin(angle)},
           {64 + 34 * std::cos(angle), 96 - 34 * std::sin(angle)}, kPale.dark);
  for (const int x : {39, 67}) {  // bronze, and bolted
    c.over(kLine, [&, x] { c.rect(x, 106, 22, 20, kMossy.dark); });
    c.rect(x, 106, 22, 1, kMossy.light);
  }
  // The crack between the two wings is drawn before the slot, which has to lie across it.
  c.rect(63, 68, 2, 64, kLine), c.rect(65, 69, 1, 63, kMossy.light);
  c.over(kLine, [&] { c.rect(50, 84, 28, 7, kVoid); });  // who is home looks through the slot
  eyes(c, 60, 87);
  for (const int x : {58, 70}) c.over(kLine, [&, x] { c.ellipse(x, 99, 2, 2.6, kCandle.base); });
  column(c, 12, 50, 80), column(c, 102, 50, 80), moss(c, 13, 57, 9, 12), moss(c, 92, 51, 14, 9);
};

// Under it lies somebody who liked to lie.
Drawing sarcophagus = [](Canvas& c) {
  // The tomb is built from the foot upwards; the chest covers the top row of the base.
  slab(c, 2, 42, 108, 10, kMarble), blocks(c, 10, 26, 92, 17, 23);
  // The fish sit in the middle of these panels: 18 + 14 = 32 and 64 + 14 = 78, both at 34.
  for (const int x : {18, 64}) c.over(kLine, [&, x] { c.rect(x, 29, 28, 10, kMarble.dark); });
  fish(c, 32, 34, 17, kPale.base), fish(c, 78, 34, 17, kPale.base);
  slab(c, 5, 20, 102, 7);
  c.over(kLine, [&] {
    // It is drawn before the body, so the hips hide where it begins. It ends at 31, below the lid,
    // which reaches from 20 to 27, and so it hangs over the edge.
    c.strip({{86, 14, 2.4}, {98, 16, 2.4}, {98, 25, 2}, {92, 31, 1.6}}, kPale);
  });  // the tail has slipped
  c.over(kLine, [&] {
    c.strip({{38, 14, 6}, {62, 12, 7.4}, {84, 14, 6}}, kPale), c.rect(30, 17, 60, 3, kPale);
  });
  c.over(kLine, [&] {
    c.ellipse(27, 12, 10, 8, kPale), c.polygon({{18, 10}, {17, 0}, {25, 5}}, kPale),
        c.polygon({{36, 10}, {37, 0}, {29, 5}}, kPale);
  });
  // The middle knot lies 1.4 lower than the ends, which gives the curve of a closed eye.
  for (const double x : {23.0, 31.0}) c.strip({{x - 2, 12, 0.6}, {x, 13.4, 0.8}, {x + 2, 12, 0.6}}, kLine);
  c.rect(26, 15, 2, 1, kLine), moss(c, 70, 28, 22, 8), candle(c, 6, 42, 6);
};

// The shaft is outlined once as a whole. Light and dark faces are then laid inside it without an
// outline, so no line divides them. The base comes last and covers the end of the shaft: its top
// slab starts at 76, the shaft ends at 78.
Drawing obelisk = [](Canvas& c) {
  c.over(kLine, [&] { c.polygon({{13, 78}, {16, 14}, {23, 3}, {30, 14}, {33, 78}}, kPale.base); });
  c.polygon({{14, 78}, {17, 14}, {23, 4}, {22, 14}, {20, 78}}, kPale.light),
      c.polygon({{33, 78}, {30, 14}, {27, 10}, {28, 78}}, kPale.dark);
  // placed moves the origin to the spot and turns it, so the fish is drawn at 0, 0 and stands on
  // end.
  for (const double y : {26.0, 40.0, 54.0})
    c.placed({{23.5, y}, kTurn / 4}, [&] { fish(c, 0, 0, 12, kMarble.dark); });
  slab(c, 9, 76, 28, 7), blocks(c, 4, 83, 38, 15, 19), slab(c, 1, 96, 44, 8, kMarble), moss(c, 10, 84, 15, 9);
};

// She counts who comes in. One is missing.
Drawing angel = [](Canvas& c) {
  const Tones feathers = mix(kPale, kMarble.base, 0.4);
  for (const double side : {-1.0, 1.0}) {
    // Mirrors a point about the middle of the figure, x = 38, so that one list of points makes
    // both wings: at(35, 20) is 73 on the right and 3 on the left.
    const auto at = [=](double x, double y) { return Point(38 + side * x, y); };
    c.over(kLine, [&] {
      c.polygon({at(5, 44), at(11, 24), at(22, 12), at(31, 11), at(35, 20), at(35, 42), at(30, 40),
                 at(30, 56), at(24, 52), at(23, 68), at(17, 62), at(13, 74), at(7, 66)},
                feathers.base);
    });
    // Each feather line ends in a notch of the outline above: 20 + 20 = 40, 22 + 30 = 52 and 28 +
    // 34 = 62. Whoever changes the wing has to change these lengths too.
    for (const auto& [x, y, length] : {std::tuple(30, 20, 20), {24, 22, 30}, {17, 28, 34}})
      c.line(at(x, y), at(x + 0.5, y + length), feathers.dark);
    c.line(at(12, 24), at(22, 13), feathers.light), c.line(at(22, 13), at(30, 12), feathers.light);
  }
  c.over(kLine, [&] { c.polygon({{30, 36}, {46, 36}, {54, 80}, {22, 80}}, kPale); });
  // Folds that spread downwards: at the top they are 4.2 apart, at the hem 7. Adding 0.0 makes a
  // double of x, because braces do not accept an int variable where a double is wanted.
  for (const int x : {31, 38, 45}) c.line({34 + (x - 31) * 0.6, 50}, {x + 0.0, 79}, kPale.dark);
  c.over(kLine, [&] {
    c.ellipse(38, 26, 12, 10, kPale), c.polygon({{27, 24}, {26, 10}, {36, 17}}, kPale),
        c.polygon({{49, 24}, {50, 10}, {40, 17}}, kPale);
  });
  for (const double x : {33.0, 43.0}) c.strip({{x - 2.6, 26, 0.7}, {x, 28, 0.9}, {x + 2.6, 26, 0.7}}, kLine);
  c.rect(37, 30, 2, 1, kLine);
  c.over(kLine, [&] {
    // The tablet comes after the arm and covers its end, so that she seems to hold it from behind.
    c.strip({{32, 44, 3}, {36, 51, 3}, {41, 47, 2}}, kPale), c.rect(37, 43, 14, 9, kBone);
  });
  for (const int y : {45, 47, 49}) c.rect(39, y, 8, 1, kBone.dark);
  slab(c, 17, 79, 43, 7), blocks(c, 20, 86, 37, 12, 18), slab(c, 14, 97, 49, 7, kMarble),
      moss(c, 22, 80, 12, 10);
};

// Two rows up it holds a cat.
Drawing cross = [](Canvas& c) {
  // The origin is the foot of the cross, so it leans about the place where it enters the ground
  // and not about its middle.
  c.placed({{26, 66}, 0.16},
           [&] { c.over(kLine, [&] { c.rect(-5, -58, 11, 60, kPale), c.rect(-19, -44, 39, 10, kPale); }); });
  // The head is not part of the leaning drawing but set by hand where the arms cross. That point
  // is 39 above the foot, and a lean of 0.16 carries it some 6 pixels from 26 to 32. Another lean
  // needs another place for the head.
  catHead(c, 32, 29, 3.4, kPale.light, kLine), moss(c, 17, 22, 12, 8);
  c.over(kLine, [&] { c.strip({{6, 68, 4}, {24, 62, 7}, {46, 68, 4}}, kBog); });
};

// All of one cat.
Drawing nineStones = [](Canvas& c) {
  // From right to left, so that each stone overlaps its right neighbour.
  for (int i = 8; i >= 0; --i) {
    // Heights and leans look thrown but are fixed. 7 and 11 share no divisor, so no two heights
    // are alike: 17, 24, 20, 27, 23, 19, 26, 22, 18. The lean goes round in threes: left, upright,
    // right.
    const double x = 10 + i * 12.4, tall = 17 + i * 7 % 11, lean = (i % 3 - 1) * 0.08;
    c.placed({{x, 38}, lean}, [&] {
      c.over(kLine, [&] {
        c.ellipse(0, -tall, 6, 6, i == 8 ? kPale : kMarble),
            c.rect(-6, -tall, 12, tall + 2, i == 8 ? kPale : kMarble);
      });
      // The ninth stone gets no cross. It is also the pale one, and the two marks after the loop
      // are placed by hand on its top.
      if (i < 8) c.rect(-3, -tall, 7, 1, kLine), c.rect(0, -tall - 3, 1, 8, kLine);
    });
  }
  c.rect(107, 18, 1, 1, kLine), c.ellipse(109.4, 17, 1.6, 2, kMarble.dark);
};

// It yawns. Its mouth is a hollow of three cells, 80 pixels above its foot; a flat branch lies 48 pixels up,
// three cells long, at the left.
Drawing hollowTree = [](Canvas& c) {
  const Tones bark{0x302848, 0x5C4C74, 0x9484A4};
  // The limbs come before the trunk, which hides their roots. Each has an outline of its own, so
  // crossing branches stay apart.
  for (const auto& limb :
       std::vector<std::vector<Knot>>{{{60, 46, 11}, {40, 28, 7}, {30, 8, 4}, {16, 3, 1.4}},
                                      {{34, 20, 4}, {14, 24, 2.6}, {3, 18, 1}},
                                      {{92, 44, 11}, {110, 26, 7}, {122, 10, 4}, {138, 6, 1.4}},
                                      {{114, 22, 4}, {130, 30, 2.6}, {141, 28, 1}},
                                      {{76, 36, 8}, {78, 16, 5}, {70, 3, 1.6}}})
    c.over(kLine, [&] { c.strip(limb, bark); });
  c.over(kLine, [&] {
    c.strip({{76, 158, 30}, {74, 128, 25}, {78, 92, 30}, {77, 58, 29}, {77, 38, 18}}, bark.base);
    c.strip({{56, 142, 10}, {34, 154, 5}, {20, 158, 2}}, bark.base),
        c.strip({{98, 142, 10}, {118, 154, 5}, {134, 158, 2}}, bark.base);
  });
  c.within({bark}, [&] {
    // Light runs down the left side and shade down the right. Both strips are held to the bark, so
    // they may be broader than what can be seen of them.
    c.strip({{50, 150, 4}, {50, 120, 4}, {50, 90, 4}, {52, 50, 4}}, mix(bark.base, bark.light, 0.5));
    c.strip({{102, 150, 7}, {98, 120, 7}, {106, 90, 7}, {104, 50, 7}}, mix(bark.base, bark.dark, 0.6));
    for (const auto& [x, y, length] :
         {std::tuple(62, 112, 32), {72, 124, 24}, {84, 110, 30}, {92, 122, 26}, {66, 34, 8}, {90, 36, 8}})
      c.strip({{x + 0.0, y + 0.0, 0.8}, {x - 2.0, y + length * 0.5, 1.1}, {x + 1.0, y + length + 0.0, 0.7}},
              bark.dark);
  });
  // The upper lip: an ellipse cut off at 75. The dark hollow follows, 3 pixels smaller all round,
  // and is cut off at 74.
  c.over(kLine, [&] { c.ellipse(77, 61, 27, 21, bark.light), c.rect(50, 75, 54, 14, kClear); });
  c.over(kLine, [&] {
    c.ellipse(77, 61, 24, 18, kVoid), c.rect(53, 60, 48, 14, kVoid), c.rect(44, 74, 66, 15, kClear);
  });
  // Fills from behind what the cuts between 74 and 89 left open. It must not be painted on top, or
  // it would cover the lower part of the hollow.
  c.under([&] { c.rect(50, 70, 54, 22, bark.base); });
  // The floor of the mouth. Its upper edge is 77 - 2.6, or about 74, and with the foot at 154 that
  // makes the 80 pixels named above.
  c.over(kLine, [&] { c.strip({{51, 77, 2.6}, {77, 77, 2.6}, {103, 77, 2.6}}, bark.light); });
  for (const double side : {-1.0, 1.0})
    c.over(kLine, [&] { c.ellipse(77 + side * 13, 35, 5, 4, kVoid); }),
        c.rect(76 + side * 13, 34, 2, 2, kGhostly.light);
  c.over(kLine, [&] {
    // Clearing down to 106.4 makes the branch flat on top. That is 48 above the foot at 154, so
    // this number decides where a cat stands.
    c.strip({{56, 112, 5}, {30, 111, 3.6}, {6, 110, 3}}, bark), c.rect(0, 100, 58, 6.4, kClear);
  });
  c.rect(4, 106, 50, 1, bark.light);
  moss(c, 10, 113, 17, 9), moss(c, 84, 81, 13, 10);
};

// Someone has left the light on, and lets nobody in. 11 cells wide; its eaves can be walked on.
Drawing chapel = [](Canvas& c) {
  const Tones tiles{0x3C2C60, 0x644C8C, 0x9C88BC};
  // The belfry is drawn first because the roof has to cover its lower part: the walls go down to
  // 70, the ridge lies at 52.
  blocks(c, 70, 30, 36, 40, 12);  // the belfry
  c.over(kLine, [&] { c.polygon({{64, 32}, {88, 2}, {112, 32}}, tiles); });
  c.over(kLine, [&] { TownParts::arch(c, 79, 36, 18, 22, kVoid); });
  eyes(c, 86, 47);
  blocks(c, 14, 84, 148, 66, 18);
  c.over(kLine, [&] { c.polygon({{6, 86}, {36, 52}, {140, 52}, {170, 86}}, tiles.base); });
  // Tiles, row by row. Each row is 6 lower and 6 longer at both ends, as the roof widens, and
  // every other row is shifted by 4, half a tile. The first runs from 34 to 142, the fifth from 10
  // to 166.
  for (int row = 0; row < 5; ++row)
    for (double x = 34 - row * 6, end = 142 + row * 6; x < end; x += 8)
      c.rect(x + row % 2 * 4, 56 + row * 6, 1, 5, tiles.dark),
          c.rect(x + row % 2 * 4 + 2, 56 + row * 6, 4, 1, tiles.light);
  for (int row = 1; row < 6; ++row)
    c.onArt([&] { c.rect(38 - row * 6, 54 + row * 6, 100 + row * 12, 1, tiles.dark); });
  slab(c, 4, 84, 168, 5);
  for (const int x : {24, 126}) {
    c.over(kLine, [&, x] { TownParts::arch(c, x, 96, 26, 38, kPale.base); });
    TownParts::arch(c, x + 3, 99, 20, 33, kCandle.base);
    c.within({kCandle}, [&, x] {
      c.ellipse(x + 13, 109, 8, 8, kCandle.light), c.rect(x + 3, 118, 20, 14, kShroud.light);
      catHead(c, x + 13, 112, 5, kShroud.base, kCandle.light), c.rect(x + 8, 116, 11, 16, kShroud.base);
    });
    // The bars come after the cat and lie in front of it. The upright one ends at 109 and the
    // upper crossbar is only two stubs of 4 pixels, so that the face stays free.
    c.rect(x + 12, 99, 1, 10, kBog.dark), c.rect(x + 3, 124, 20, 1, kBog.dark),
        c.rect(x + 3, 108, 4, 1, kBog.dark), c.rect(x + 19, 108, 4, 1, kBog.dark);
    slab(c, x - 2, 133, 30, 4);
  }
  c.over(kLine, [&] { TownParts::arch(c, 62, 92, 52, 60, kPale.base); });
  c.over(kLine, [&] { TownParts::arch(c, 67, 97, 42, 55, kBog.base); });
  // Planks and iron bands are drawn as plain rectangles; holding them to the colour of the door
  // gives them its round top.
  c.within({kBog.base}, [&] {
    for (int x = 74; x < 109; x += 7) c.rect(x, 97, 1, 55, kBog.dark);
    for (const int y : {112, 138}) c.rect(67, y, 42, 3, kWrought.base);
  });
  c.rect(87, 98, 2, 54, kCandle.light), c.rect(68, 150, 40, 2, kCandle.base);  // shut, but not tight
  for (const int x : {82, 93}) c.over(kLine, [&, x] { c.ellipse(x + 0.5, 127, 2, 2.4, kBone); });
  moss(c, 18, 90, 20, 8), moss(c, 140, 90, 16, 11);
};

// He asks what time it is.
Drawing sleeper = [](Canvas& c) {
  c.over(kLine, [&] { c.strip({{22, 36, 3}, {22, 22, 3}, {24, 16, 3.4}}, kBone); });
  c.over(kLine, [&] {
    c.ellipse(34, 12, 9, 9, kShroud), c.ellipse(34, 12, 6.4, 6.4, kBone.light),
        c.ellipse(28, 3, 3, 2.4, kShroud), c.ellipse(40, 3, 3, 2.4, kShroud);
  });
  // The long hand points straight up, the short one left and a little up: about ten.
  c.line({34, 12}, {34, 7}, kLine), c.line({34, 12}, {31, 10}, kLine);
  // Three fingers, drawn after the clock, so that they close over its rim, which begins at 34 - 9
  // = 25.
  for (const int y : {12, 15, 18}) c.over(kLine, [&, y] { c.rod({24, y + 0.0}, {28, y + 0.0}, 1, kBone); });
  c.over(kLine, [&] { c.strip({{5, 38, 3}, {22, 33, 6}, {42, 38, 3}}, kBog); });
};

// From a gate to its levers. It goes on without a seam, and ends at a post.
Canvas chain() {
  return strip(
      64, 22,
      [](Canvas& c) {
        // Posts stand every 32 pixels, from -32 to 64. The width of 64 holds the pattern twice, so
        // both edges fit each other.
        for (int x = -32; x < 96; x += 32) {
          for (int i = 0; i <= 32; i += 3)
            c.rect(x + i, 5 + 7 * std::sin(i * kTurn / 64), 2, i % 2 ? 1 : 2,
                   i % 2 ? kWrought.light : kBone.base);
          c.rect(x - 1, 4, 4, 20, kWrought), c.ellipse(x + 1, 4, 2.4, 2.4, kShroud.light);
        }
      },
      kLine);
}

// How many levers a gate wants, and where to look for them.
Drawing signpost(int levers) {
  // The number is copied into the drawing, because that is used after this function has returned.
  return [=](Canvas& c) {
    // One more lever makes the board 13 wider. Its right edge is 16 + width: 43, 56 and 69 for
    // one, two and three levers, which just fits the widths 44, 57 and 70 given at the end.
    const int width = 14 + 13 * levers, middle = (16 + width) / 2;
    c.over(kLine, [&] { c.rect(middle - 2, 20, 4, 24, kBog); });
    c.over(kLine, [&] {
      c.polygon({{0, 12}, {9, 2}, {16.0 + width, 2}, {16.0 + width, 23}, {9, 23}}, kBone);
    });
    c.rect(5, 12, 9, 2, kLine), c.polygon({{3, 13}, {8, 8}, {8, 18}}, kLine);
    for (int i = 0; i < levers; ++i) {
      const double x = 22 + i * 13;
      c.rod({x, 18}, {x + 4, 9}, 0.8, kLine),
          c.over(kLine, [&] { c.ellipse(x + 5, 8, 2.4, 2.4, kShroud.light); });
      // The plate comes last and hides the lower end of the lever.
      c.over(kLine, [&] { c.rect(x - 3, 17, 7, 3, kGhostly.base); });
    }
  };
}

// Look one in the face, wait until it has faded, and all is well; its back has burrs.
Drawing warning = [](Canvas& c) {
  constexpr Color kSheet = 0xF4FCFF, kFaded = 0xB8C4D8, kGood = 0x2C8C5C, kBad = 0xE4003C;
  // The shape of a ghost, 11 wide: a round top and straight sides down to 18. x is its left edge.
  const auto veil = [&](double x, Color color) {
    c.ellipse(x + 5.5, 11, 5.5, 5.5, color), c.rect(x, 11, 11, 7, color);
  };
  c.over(kLine, [&] { c.rect(20, 26, 4, 22, kBog), c.rect(88, 26, 4, 22, kBog); });
  c.over(kLine, [&] { c.rect(1, 2, 61, 29, kBone.light), c.rect(65, 2, 39, 29, kBone.light); });
  for (const int x : {2, 66}) {
    const bool isFace = x == 2;
    catHead(c, x + 9, 13, 5, kLine, kBone.light);
    c.over(kLine, [&] { veil(x + 23, kSheet); });
    // The eyes tell where it looks. On the first board they sit to the left, towards the cat, on
    // the second 3 pixels farther right, away from it.
    for (const int eye : {0, 4}) c.rect(x + (isFace ? 24 : 27) + eye, 10, 2, 3, kLine);
    for (const int y : {10, 15})
      isFace ? c.polygon({{x + 35.0, y - 2.0}, {x + 38.0, y + 0.0}, {x + 35.0, y + 2.0}}, kBad)
             : c.polygon({{x + 21.0, y - 2.0}, {x + 17.0, y + 0.0}, {x + 21.0, y + 2.0}}, kBad);
  }
  for (const int x : {27, 32, 37}) c.rect(x, 24, 2, 2, kLine);
  // Filled with the colour of the board itself, so nothing but a faint outline is left of it.
  c.over(kFaded, [&] { veil(48, kBone.light); });
  for (const int x : {49, 53}) c.rect(x, 10, 2, 3, kFaded);
  c.strip({{49, 25, 1}, {52, 28, 1}, {58, 21, 1}}, kGood);
  c.strip({{81, 22, 1}, {87, 28, 1}}, kBad), c.strip({{87, 22, 1}, {81, 28, 1}}, kBad);
};

// Objects in one file are set up in the order in which they are written. This one names the
// drawings, so it has to stay below them.
const Album::Page pages([] {
  enterThings("grave",
              {standing(166, 124, gate), fence,
               standing(176, 82,
                        [](Canvas& c) {
                          // The dome is drawn with its foot at 104, and the picture is only 82
                          // high. Moving it up by 22 sets the foot on the lower edge and the top
                          // slab at 2.
                          c.placed({{0, -22}}, [&] { dome(c); });
                        }),
               standing(128, 130, portal), standing(112, 52, sarcophagus), standing(46, 104, obelisk),
               standing(76, 104, angel), standing(52, 68, cross), standing(118, 36, nineStones),
               standing(144, 154, hollowTree), standing(176, 148, chapel), standing(48, 38, sleeper), chain,
               standing(44, 44, signpost(1)), standing(57, 44, signpost(2)), standing(70, 44, signpost(3)),
               standing(106, 48, warning)});
});
}}  // namespace Cemetery
