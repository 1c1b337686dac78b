// What stands in the wasteland: a road that nobody mends, somebody huge who has stayed, and the raiders.
#include <cmath>

#include "Album.h"
#include "backgrounds/Motifs.h"
#include "tiles/Details.h"
#include "tiles/Family.h"
#include "tiles/TownParts.h"

namespace Wasteland { namespace {
constexpr Color kLine = 0x34122C;
// Tones are given from dark to light, and the drawings pick them as .dark, .base and .light.
constexpr Tones kSlab{0x7C5C78, 0xB89CA8, 0xECDCD8}, kBone{0xB48C84, 0xECD8BC, 0xFFF8E8},
    kCave{0x74586C, 0xB09490, 0xE0C8B4}, kTimber{0x6C3440, 0xA45C48, 0xD89060},
    kSea{0x2C5C74, 0x448C94, 0x88C4B8}, kBerry{0x742450, 0xA83C60, 0xDC6C78},
    kLinen{0xC8A098, 0xF4DCC4, 0xFFF8E8}, kRust{0x7C3C44, 0xB0604C, 0xE09468};

// The drawing gets one row more than asked for, and that row is cut off again. A pillar that fills
// rows 40 to 115 of a picture 116 high has its outline below it in row 116, which goes, so things
// stand on the ground without a dark line under their feet. The lambda copies its arguments, as it
// is run after this function has returned.
std::function<Canvas()> standing(int width, int height, Drawing draw) {
  return [=] { return outlined(width, height + 1, draw, kLine).cropped(0, 0, width, height); };
}

// The radius must be well above 3, as the rim is 3 wide and the rest is cleared out of the disc.
// Four rods make eight spokes: a rod runs through the hub, since the radius 2 - radius is negative
// and so lands on the opposite side. Their ends at radius - 2 lie within the rim.
void wheel(Canvas& c, double x, double y, double radius) {
  c.over(kLine, [&] {
    c.ellipse(x, y, radius, radius, kTimber), c.ellipse(x, y, radius - 3, radius - 3, kClear);
    for (int i = 0; i < 4; ++i)
      c.rod(around({x, y}, radius - 2, i * kTurn / 8 + 0.2), around({x, y}, 2 - radius, i * kTurn / 8 + 0.2),
            0.9, kTimber);
    c.ellipse(x, y, 3, 3, kRust);
  });
}

// Here x is the middle column and y the top of the glass. With its cap and base the lantern takes
// rows y - 2 to y + 10, so whatever it hangs from should end near y - 2.
void lantern(Canvas& c, double x, double y) {
  c.over(kLine,
         [&] { c.rect(x - 3, y, 7, 9, TownParts::kLamplight.base), c.rect(x - 4, y - 2, 9, 2, kRust.dark); });
  c.rect(x - 1, y + 2, 3, 5, TownParts::kLamplight.light), c.rect(x - 4, y + 9, 9, 2, kRust.dark);
}

// A skull of our size.
void face(Canvas& c, double x, double y, Tones bone) {
  // It has no outline of its own, so it is meant to be painted onto something, like the cloth on
  // the tower.
  c.ellipse(x, y, 6, 5, bone), c.rect(x - 3, y + 3, 7, 4, bone);
  for (const double u : {-4, 2}) c.rect(x + u, y - 1, 3, 3, kLine);
}

// The highway ends here. Somebody still hangs out his washing.
Drawing viaduct = [](Canvas& c) {
  // The pillars reach row 115, the last one of the picture. Change their height and the size given
  // to standing() together.
  for (const int x : {22, 112}) {
    c.over(kLine, [&] { c.rect(x, 40, 24, 76, kSlab), c.rect(x - 5, 36, 34, 8, kSlab); });
    for (int y = 52; y < 112; y += 15) c.rect(x + 1, y, 22, 1, kSlab.dark);
    // Adding 24.0 rather than 24 turns the int into a double, as braces allow no narrowing from an
    // int variable. The + 0.0 further down is there for the same reason.
    c.polygon({{x + 24.0, 74}, {x + 17.0, 82}, {x + 21.0, 90}, {x + 24.0, 92}}, kSlab.dark);
  }
  c.over(kLine, [&] {  // a piece of it leans there
    c.polygon({{166, 44}, {178, 40}, {216, 104}, {214, 115}, {196, 115}}, kSlab);
  });
  c.line({174, 46}, {206, 108}, kSlab.dark);
  // The road markings step 8.5 across for 15 down, which nearly follows the right edge of the
  // leaning piece, 38 across for 64 down.
  for (int i = 0; i < 4; ++i) c.rect(178 + i * 8.5, 52 + i * 15, 3, 5, kLinen.light);
  // The first entry spells out std::tuple and so sets the type of the list. The others can then be
  // written in bare braces.
  for (const auto& [x, y, u, v] : {std::tuple(158, 26, 169, 30), {157, 31, 166, 38}, {150, 35, 156, 44}})
    c.strip({{x + 0.0, y + 0.0, 0.7}, {u + 0.0, v + 0.0, 0.7}}, kRust.base);
  // The deck comes after the pillars and lies over the upper rows of their heads. Its ends zigzag,
  // as it is broken off on both sides.
  c.over(kLine, [&] {
    c.polygon({{7, 22}, {158, 22}, {151, 28}, {159, 33}, {148, 38}, {9, 38}, {3, 32}, {10, 28}}, kSlab);
  });
  c.rect(8, 22, 148, 3, kSlab.light), c.rect(6, 33, 143, 1, kSlab.dark);
  // The joints fill rows 25 to 32, between the light edge above and the dark line in row 33.
  for (int x = 20; x < 150; x += 32) c.rect(x, 25, 1, 8, kSlab.dark);
  c.line({72, 26}, {78, 30}, kSlab.dark), c.line({78, 30}, {75, 36}, kSlab.dark);
  // Posts at 122 and 136 are shorter, 9 instead of 13, but start 4 lower, so they all end in row
  // 22 on the road. The rail drawn next drops after x 104 and ends at 114, before it gets to them.
  for (int x = 10; x < 142; x += 14)  // the railing
    c.over(kLine, [&] { c.rect(x, x > 110 ? 14 : 10, 3, x > 110 ? 9 : 13, kRust); });
  c.strip({{2, 13, 1}, {10, 10, 1}, {104, 10, 1}, {114, 18, 1}}, kRust.base);
  c.over(kLine, [&] {  // a lamp that has seen better days
    c.strip({{88, 22, 1.6}, {88, 6, 1.4}, {95, 1, 1.4}, {102, 4, 1.2}}, kRust),
        c.polygon({{98, 4}, {108, 4}, {106, 9}, {100, 9}}, kRust);
  });
  // The line runs from x 46, where the first pillar ends, to 112, where the second begins. It sags
  // to y 65 in the middle, and the washing has its upper edges along that curve.
  c.strip({{46, 60, 0.6}, {79, 65, 0.6}, {112, 60, 0.6}}, kLine);  // the washing
  c.over(kLine, [&] {
    c.polygon({{54, 62}, {66, 64}, {67, 80}, {54, 78}}, kBerry), c.rect(72, 65, 5, 12, kLinen),
        c.rect(79, 65, 5, 12, kLinen),
        c.polygon({{90, 64}, {105, 62}, {104, 72}, {99, 72}, {99, 76}, {91, 76}}, kSea);
  });
  // The feet are 7 wide under legs of 5, so the toes point right. The first ends at column 78,
  // just before the other leg.
  c.rect(72, 75, 7, 3, kLinen.base), c.rect(79, 75, 7, 3, kLinen.base);
  c.over(kLine, [&] { c.polygon({{130, 62}, {146, 62}, {152, 69}, {146, 76}, {130, 76}}, kSea); });
  fish(c, 140, 69, 13, kLinen.light);
};

// The carpet dealer drove too fast.
Drawing cart = [](Canvas& c) {
  // The shaft comes first, so that the body covers its upper end.
  c.over(kLine, [&] { c.strip({{100, 36, 1.8}, {118, 54, 1.8}}, kTimber); });
  c.over(kLine, [&] { c.polygon({{16, 26}, {98, 20}, {104, 44}, {22, 55}}, kTimber); });
  // The left side of the body is 29 high and the right one 24, so the boards step by 9 on the left
  // and by 8 on the right.
  for (int i = 1; i < 3; ++i)
    c.line({17.0 + i * 2, 26.0 + i * 9}, {99.0 + i * 2, 20.0 + i * 8}, kTimber.dark);
  c.over(kLine, [&] { c.strip({{20, 25, 2}, {58, 22, 2}, {98, 19, 2}}, kRust); });
  // The cart lies upside down: its wheels are centred at y 15 and 13, above the body, which starts
  // at 20.
  wheel(c, 38, 15, 14), wheel(c, 84, 13, 13);
  // Three rolls seen from the end, of radius 7. The lower two are 15 apart, and the third rests on
  // them midway, at 16.5, so it has to come last.
  for (const auto& [x, y, cloth] :
       {std::tuple(9.0, 49.0, kBerry), {24.0, 49.0, kSea}, {16.5, 38.0, kLinen}}) {
    // The bindings are copied into the lambda by name, because not every compiler lets a lambda
    // capture structured bindings by reference.
    c.over(kLine, [&, x = x, y = y, cloth = cloth] { c.ellipse(x, y, 7, 7, cloth); });
    c.ellipse(x, y, 3.6, 3.6, cloth.dark), c.ellipse(x, y, 1.8, 1.8, cloth.light);
  }
  c.over(kLine, [&] { c.polygon({{52, 44}, {88, 40}, {101, 56}, {58, 56}}, kBerry); });
  c.within({kBerry}, [&] {
    c.polygon({{60, 46}, {84, 43}, {92, 54}, {64, 54}}, kLinen.base),
        c.polygon({{65, 48}, {82, 46}, {86, 52}, {68, 52}}, kSea.base);
  });
};

Drawing signpost = [](Canvas& c) {
  c.over(kLine, [&] { c.rect(20, 6, 5, 60, kTimber); });
  for (const auto& [y, isLeft, wood] :
       {std::tuple(10, true, kLinen), {26, false, kSea}, {41, true, kBerry}}) {
    // The tip of the board. The right-hand shape mirrors the left one about x 24, the middle of
    // the picture: 2 becomes 46, and 34 becomes 14. Either way the board crosses the post at 20 to
    // 24.
    const double end = isLeft ? 2 : 46;
    c.over(kLine, [&, y = y, wood = wood] {
      if (isLeft)
        c.polygon({{end, y + 6.0}, {end + 7, y + 0.0}, {34, y + 0.0}, {34, y + 12.0}, {end + 7, y + 12.0}},
                  wood);
      else
        c.polygon({{end, y + 6.0}, {end - 7, y + 0.0}, {14, y + 0.0}, {14, y + 12.0}, {end - 7, y + 12.0}},
                  wood);
    });
  }
  // The signs come after the boards and have to stay within their 12 rows. The fish is at y 16,
  // the middle of the board that starts at 10.
  fish(c, 20, 16, 14, kSea.base);  // food, the pyramid, and better not
  c.polygon({{20, 36}, {27, 28}, {34, 36}}, kLinen.light);
  c.ellipse(19, 46, 4, 3.4, kLinen.light), c.rect(17, 48, 5, 3, kLinen.light), c.rect(16, 45, 2, 2, kLine),
      c.rect(20, 45, 2, 2, kLine);
};

// Of something that was much too large. It held its breath for the storm.
void giantSkull(Canvas& c, Tones bone) {
  // Painted from back to front. This dark patch is the inside of the mouth and shows between the
  // jaws and the teeth.
  c.polygon({{12, 84}, {130, 80}, {124, 108}, {16, 108}}, kLine);
  c.over(kLine, [&] { c.strip({{118, 34, 8}, {142, 10, 6}, {166, 6, 3.4}, {176, 14, 1}}, bone); });  // horns
  c.over(kLine, [&] { c.polygon({{8, 112}, {20, 92}, {84, 96}, {126, 74}, {142, 88}, {128, 112}}, bone); });
  c.over(kLine, [&] {
    c.polygon({{4, 70},
               {16, 52},
               {56, 44},
               {78, 22},
               {110, 16},
               {136, 30},
               {146, 56},
               {138, 82},
               {116, 90},
               {60, 90},
               {10, 88}},
              bone);
  });
  // The near horn comes after the skull and so grows out in front of it, while the far pair above
  // has its root hidden behind the bone.
  c.over(kLine, [&] { c.strip({{88, 32, 8}, {82, 14, 6}, {62, 6, 3.6}, {46, 12, 1}}, bone); });
  // The eye socket. Both the nest and the lit window are placed by these numbers, so if it moves,
  // they have to move too.
  c.over(kLine, [&] { c.ellipse(96, 50, 17, 15, kLine); });
  c.strip({{76, 40, 2.6}, {92, 31, 3.4}, {114, 38, 2.4}}, bone.light);
  c.ellipse(19, 64, 5, 3.6, kLine), c.ellipse(128, 60, 5, 9, bone.dark);
  c.strip({{34, 62, 1}, {54, 58, 1.2}, {72, 64, 0.8}}, bone.dark), c.line({118, 22}, {112, 30}, bone.dark),
      c.line({112, 30}, {118, 36}, bone.dark);
  // The tips hang unevenly: x % 3 * 2 adds 2, 4 and 0 in turn. The tooth at 10 ends at y 102, the
  // one at 23 at 104, the one at 36 at 100.
  for (int x = 10; x < 104; x += 13) {
    c.over(kLine, [&] {
      c.polygon({{x + 0.0, 86}, {x + 10.0, 86}, {x + 5.0, 100.0 + x % 3 * 2}}, bone.light);
    });
  }
  // The lower teeth point up between the upper ones: the first has its tip at x 21, and its
  // neighbours above have theirs at 15 and 28.
  for (int x = 17; x < 90; x += 13)
    c.over(kLine, [&] { c.polygon({{x + 0.0, 104}, {x + 8.0, 104}, {x + 4.0, 95}}, bone); });
}

// By daylight, with a nest in its eye.
Drawing skull = [](Canvas& c) {
  giantSkull(c, kBone);
  // The nest lies in the lower part of the socket. The bird is drawn after it and so sits in front
  // of its far rim, and the straws come last.
  c.over(kLine, [&] { c.ellipse(97, 60, 14, 5, kTimber); });
  c.over(kLine, [&] {
    c.ellipse(96, 50, 7, 7, kSea), c.polygon({{88, 50}, {81, 53}, {89, 55}}, kOrange.dark);
  });
  c.rect(91, 48, 2, 3, kLine), c.strip({{95, 43, 0.8}, {97, 38, 0.8}}, kSea.light);
  c.strip({{86, 61, 0.8}, {97, 64, 0.8}, {108, 61, 0.8}}, kTimber.light);
};

// In the cave somebody has moved in, and put a lamp in the window.
Drawing home = [](Canvas& c) {
  giantSkull(c, kCave);
  // Smaller than the socket by 4 on either side, so a dark frame remains around the light.
  c.over(kLine, [&] { c.ellipse(96, 51, 13, 11, TownParts::kLamplight.dark); });
  // The bars cross at the middle of the window and come after the brighter glow, or it would cover
  // them.
  c.ellipse(96, 53, 10, 8, TownParts::kLamplight.base), c.rect(95, 39, 2, 24, kTimber.dark),
      c.rect(83, 50, 26, 2, kTimber.dark);
  c.polygon({{84, 42}, {92, 39}, {86, 58}}, kBerry.base),
      c.polygon({{108, 42}, {100, 39}, {106, 58}}, kBerry.base);
  c.over(kLine, [&] {
    c.rect(81, 64, 30, 5, kTimber), c.rect(84, 60, 5, 4, kSea), c.rect(94, 60, 5, 4, kBerry),
        c.rect(103, 60, 5, 4, kSea);
  });
  // The plants are centred over the three pots and touch their upper edges, so they move with
  // them.
  for (const int x : {86, 96, 105}) c.ellipse(x, 58, 2.4, 2.4, kMoss);
};

// Its ribs stand like a hall. 15 cells wide; the cats walk through.
Drawing ribs = [](Canvas& c) {
  // The far ribs are drawn first, mixed with a dark violet to push them back, and bend to the
  // right. The near ones bend to the left.
  for (int i = 0; i < 5; ++i) {  // the far side
    const double x = 28 + i * 38;
    c.over(kLine, [&] {
      c.strip({{x + 4, 18, 3.4}, {x + 20, 40, 3.4}, {x + 17, 76, 2.8}, {x + 8, 112, 2}},
              mix(kCave, 0x3C2844, 0.45));
    });
  }
  for (int i = 0; i < 6; ++i) {
    // The row of ribs is highest in the middle: the top is at y 14.75 for the two middle ones and
    // at 17.75 for the outermost. It needs std::abs for doubles, from <cmath>, as a whole number
    // would lose the half.
    const double x = 24 + i * 38, top = 14 + std::abs(i - 2.5) * 1.5;
    c.over(kLine, [&] {
      c.strip({{x + 2, top, 5}, {x - 17, 44, 5}, {x - 15, 82, 4.2}, {x - 6, 112, 3}}, kCave);
    });
  }
  // The spine follows the same arch and covers the upper ends of the ribs, so it comes after them.
  // Twelve joints 18.6 apart and 18 wide nearly touch, and the last ends at about x 225 of 228.
  for (int i = 0; i < 12; ++i) {
    const double x = 11 + i * 18.6, y = 12 + std::abs(i - 5.5) * 0.9;
    c.over(kLine, [&] { c.polygon({{x - 3, y - 5}, {x + 3, y - 13}, {x + 5, y - 4}}, kCave); });
    c.over(kLine, [&] { c.ellipse(x, y, 9, 7, kCave); });
    c.ellipse(x + 3, y + 2, 2, 1.4, kCave.dark);
  }
};

// One paw has stayed out. It was never allowed to have the fish.
Drawing paw = [](Canvas& c) {
  c.over(kLine, [&] { c.strip({{46, 92, 7}, {44, 70, 6}, {48, 58, 8}}, kBone); });
  // The first pair is the knuckle, the second the end of the toe. A bone runs from the palm to the
  // knuckle and another from there to the end.
  for (const auto& [x, y, u, v] :
       {std::tuple(22, 44, 12, 22), {36, 34, 30, 8}, {55, 34, 56, 8}, {70, 46, 78, 26}}) {
    c.over(kLine, [&, x = x, y = y] { c.strip({{48, 56, 4}, {x + 0.0, y + 0.0, 4}}, kBone); });
    c.over(kLine, [&, x = x, y = y, u = u, v = v] {
      c.strip({{x + 0.0, y + 0.0, 4.2}, {u + 0.0, v + 0.0, 3.4}}, kBone);
    });
    c.over(kLine, [&, x = x, u = u, v = v] {
      // The claws lean towards the middle at 48: a toe with its knuckle at 22 has the claw bent
      // 4.16 to the right, the one at 70 has it bent 3.52 to the left. Two tips end at y 0, so
      // there is no room above them.
      c.strip({{u + 0.0, v + 0.0, 3}, {u + (48 - x) * 0.16, v - 8.0, 0.6}}, kSlab);
    });
  }
  // The palm comes last and hides where the arm and the four toes meet.
  c.over(kLine, [&] { c.ellipse(48, 58, 13, 11, kBone); });
  c.ellipse(44, 55, 4, 3, kBone.dark), c.ellipse(53, 60, 3, 2.4, kBone.dark);
};

// A tent of stripes: its cloth ends in two poles.
void tent(Canvas& c, double x, double foot, double half, double height, Tones cloth, Tones stripe) {
  const double top = foot - height;
  // Each pole starts 2 pixels on the other side of the middle, so the two cross above the cloth.
  // They are drawn first, and the cloth hides their lower ends.
  for (const double side : {-1.0, 1.0})
    c.strip({{x - side * 2, top + 4, 1.3}, {x + side * 5, top - 8, 1.1}}, kTimber);
  c.over(kLine, [&] {
    // The sides are drawn in: at 0.44 of the height a straight side would still be 0.56 of half
    // away from the middle, but this one is at 0.42. For the large tent that is 23.5 pixels
    // instead of 31.4.
    c.polygon({{x, top},
               {x + half * 0.42, foot - height * 0.44},
               {x + half, foot},
               {x - half, foot},
               {x - half * 0.42, foot - height * 0.44}},
              cloth);
  });
  // The stripes are cut to the cloth, as they reach beyond it above and below. The last one also
  // does so at the side: with a half of 56 it runs from 49.8 to 62.2.
  c.within({cloth}, [&] {
    for (int i = -4; i < 5; i += 2) {
      const double u = i * half / 4.5, w = half / 4.5;
      c.polygon({{x, top - 2}, {x + u + w, foot + 1}, {x + u, foot + 1}}, stripe.base);
    }
  });
  c.over(kLine, [&] {
    c.polygon({{x, foot - height * 0.62}, {x + half * 0.26, foot}, {x - half * 0.26, foot}}, kLine);
  });
  // The flap shares its top and one foot with the opening, so it looks folded back from that edge.
  // Change both together.
  c.over(kLine, [&] {
    c.polygon({{x, foot - height * 0.62},
               {x - half * 0.26, foot},
               {x - half * 0.5, foot},
               {x - half * 0.3, foot - height * 0.3}},
              stripe);
  });
}

Drawing largeTent = [](Canvas& c) {
  tent(c, 60, 88, 56, 74, kSea, kLinen);
  c.over(kLine, [&] { c.ellipse(60, 28, 7, 6, kBone), c.rect(56, 31, 8, 5, kBone); });
  c.rect(56, 27, 3, 3, kLine), c.rect(62, 27, 3, 3, kLine);
  for (const int x : {14, 106}) {
    // The posts run on to y 92, below the picture of 88 rows, so that they are cut off straight at
    // the ground.
    c.over(kLine, [&] { c.rod({x + 0.0, 92}, {x + 0.0, 48}, 1.2, kTimber); });
    lantern(c, x, 50);
  }
  c.ellipse(60, 84, 3, 2, kMint.light);
};
// Two eyes, and it is not asleep.
Drawing smallTent = [](Canvas& c) {
  tent(c, 38, 60, 36, 46, kBerry, kLinen);
  // The eyes lie evenly about x 38, the middle of the tent, and must fit the dark opening, which
  // is about 11 wide at this height.
  for (const int x : {34, 40})
    c.rect(x, 49, 3, 4, TownParts::kLamplight.light), c.rect(x + 1, 50, 1, 3, kLine);
};

// Three floors of what the road has left. The flag is a fish that got away, with its head.
Drawing tower = [](Canvas& c) {
  // The legs lean inwards: those at 22 and 98 on the ground have come to 32.6 and 87.4 at y 36.
  for (const double x : {22.0, 98.0})
    c.over(kLine, [&] { c.strip({{x, 192, 4}, {60 + (x - 60) * 0.72, 36, 3.4}}, kTimber); });
  // Two braces cross below each of the two lower floors. They start under the boards at y + 6 and
  // end at y + 44, above whatever comes next.
  for (const double y : {96.0, 144.0})
    for (const double side : {-1.0, 1.0})
      c.over(kLine, [&] { c.rod({60 - side * 30, y + 44}, {60 + side * 28, y + 6}, 1.8, kRust); });
  // The floors narrow upwards with the legs, by 4 on either side from one to the next.
  for (const auto& [y, half] : {std::pair(144.0, 46.0), {96.0, 42.0}, {40.0, 38.0}}) {
    c.over(kLine, [&, y = y, half = half] { c.rect(60 - half, y, 2 * half, 8, kTimber); });
    for (double x = 60 - half + 7; x < 60 + half; x += 12) c.rect(x, y + 2, 1, 6, kTimber.dark);
  }
  c.over(kLine, [&] {  // cloth against the wind
    c.polygon({{30, 104}, {58, 104}, {56, 132}, {48, 128}, {40, 134}, {32, 129}}, kSea);
  });
  face(c, 44, 116, kLinen.light);
  c.over(kLine, [&] {  // somebody's hammock
    c.strip({{32, 56, 1}, {44, 70, 3}, {60, 75, 5}, {76, 70, 3}, {88, 56, 1}}, kBerry);
  });
  c.over(kLine, [&] {  // the roof: a boat
    c.polygon({{4, 34}, {22, 14}, {44, 5}, {82, 5}, {100, 13}, {112, 34}}, kSlab);
  });
  // The planks rise by 6 in the middle and widen downwards with the hull, from 18 to 102 and then
  // from 11 to 109.
  for (const auto& [y, out] : {std::pair(20.0, 42.0), {29.0, 49.0}})
    c.strip({{60 - out, y, 0.7}, {60, y - 6, 0.7}, {60 + out, y, 0.7}}, kSlab.dark);
  c.over(kLine, [&] {
    c.strip({{30, 10, 1.6}, {62, 4, 1.8}, {96, 10, 1.6}}, kBerry),
        c.strip({{3, 34, 1.6}, {60, 36, 1.6}, {113, 34, 1.6}}, kBerry);
  });
  // They hang right under the floors at y 40 and 144, which are 8 thick.
  lantern(c, 28, 48), lantern(c, 92, 154);
  // The ladder goes from the underside of the middle floor at 104 to the ground at 192. It comes
  // last, as it passes in front of the lowest floor.
  c.over(kLine, [&] {  // a ladder
    for (const int x : {66, 78}) c.rect(x, 104, 2, 88, kTimber.light);
    for (int y = 110; y < 190; y += 9) c.rect(66, y, 14, 2, kTimber.light);
  });
};

Drawing flag = [](Canvas& c) {
  c.over(kLine, [&] { c.rod({6, 5}, {6, 70}, 1.8, kTimber), c.ellipse(6, 4, 3, 3, kBone); });
  c.over(kLine, [&] { c.polygon({{8, 8}, {52, 10}, {44, 22}, {52, 36}, {8, 34}}, kBerry); });
  c.ellipse(20, 21, 5, 4.4, kLinen.light), c.rect(18, 20, 2, 2, kLine), c.rect(24, 20, 17, 2, kLinen.light);
  // The bones of the fish get shorter towards the tail but stay centred on row 21. Whole division
  // gives rows 17 to 25 at x 27, 18 to 24 at 31, and 19 to 23 at 35.
  for (const int x : {27, 31, 35}) c.rect(x, 17 + (x - 27) / 4, 1, 9 - (x - 27) / 2, kLinen.light);
  c.polygon({{39, 21}, {45, 16}, {45, 26}}, kLinen.light);
};

Drawing palisade = [](Canvas& c) {
  for (int i = 0; i < 10; ++i) {
    // This reads as ((i * 7) % 5) * 2, so the tops lie at 8, 12, 16, 10 and 14 and then start
    // again: uneven, but the same in each picture.
    const double x = 5 + i * 9.6, top = 8 + i * 7 % 5 * 2;
    c.over(kLine, [&] {
      c.polygon({{x - 5, top + 8}, {x, top}, {x + 5, top + 8}, {x + 4, 48}, {x - 4, 48}}, kTimber);
    });
  }
  c.over(kLine, [&] { c.strip({{0, 26, 1.8}, {48, 28, 1.8}, {96, 25, 1.8}}, kLinen); });
  c.over(kLine, [&] { c.ellipse(43, 22, 7, 6, kBone), c.rect(39, 25, 8, 5, kBone); });
  c.rect(39, 21, 3, 3, kLine), c.rect(44, 21, 3, 3, kLine);
};

// Soup, again. A sock is in it.
Drawing kitchen = [](Canvas& c) {
  for (const double x : {6.0, 66.0})
    c.over(kLine, [&] {
      c.strip({{x, 56, 2}, {x, 14, 2}}, kTimber), c.strip({{x, 15, 1.6}, {x - 4, 7, 1.2}}, kTimber);
    });
  c.over(kLine, [&] { c.rod({3, 13}, {69, 13}, 1.6, kTimber); });
  // The chains and the flames come before the pot, which hides the ends of the chains and the tips
  // of the flames.
  for (const int x : {24, 48}) c.line({x + 0.0, 14}, {x + 0.0, 28}, kLine);
  for (const double x : {26.0, 36.0, 46.0})
    c.strip({{x, 55, 5}, {x - 1, 48, 2.4}, {x + 1, 43, 0.6}}, kGinger.light);
  c.over(kLine, [&] { c.ellipse(36, 35, 17, 14, kInk), c.rect(16, 20, 40, 7, kInk.dark); });
  // The brim, and inside it the soup. The sock follows, so that it hangs out over both.
  c.over(kLine, [&] { c.ellipse(36, 25, 18, 5, kInk), c.ellipse(36, 25, 14, 3, kMoss.dark); });
  c.strip({{24, 33, 1}, {23, 40, 1}}, kInk.light);
  c.over(kLine,
         [&] {
           c.strip({{42, 24, 2.4}, {43, 16, 2.4}, {50, 14, 2}}, kLinen);
         }),
      c.rect(41, 18, 4, 2, kBerry.base);
  c.over(kLine, [&] { c.rod({20, 57}, {52, 55}, 2.4, kTimber), c.rod({22, 54}, {50, 58}, 2.2, kTimber); });
};

Drawing throne = [](Canvas& c) {
  // The side turns one horn into two, mirrored about x 30. The back of the seat covers their
  // roots.
  for (const double side : {-1.0, 1.0})
    c.over(kLine, [&] {
      c.strip({{30 + side * 14, 40, 3}, {30 + side * 22, 20, 2.6}, {30 + side * 16, 3, 0.8}}, kBone);
    });
  c.over(kLine, [&] { c.rect(16, 18, 28, 46, kBerry), c.ellipse(30, 18, 14, 10, kBerry); });
  catHead(c, 30, 24, 6, kLinen.light, kBerry.base);
  c.over(kLine, [&] { c.rect(10, 44, 40, 8, kLinen); });
  c.rect(14, 47, 32, 2, kSea.base);
  // The arms cover the ends of the cushion, so they come after it. They reach row 71, the last
  // one, and are what the throne stands on.
  for (const int x : {9, 45})
    c.over(kLine, [&] { c.rect(x, 42, 6, 30, kBone), c.ellipse(x + 3, 41, 5, 4, kBone); });
  c.over(kLine, [&] { c.rect(14, 52, 32, 8, kTimber); });
};

Drawing well = [](Canvas& c) {
  for (const int x : {6, 40}) c.over(kLine, [&] { c.rect(x, 14, 4, 44, kTimber); });
  c.over(kLine, [&] { c.polygon({{0, 18}, {12, 3}, {38, 3}, {50, 18}}, kSea); });
  // The lines draw together towards the ridge, to 0.55 of their distance from the middle: the one
  // at 10 below starts at 16.75 above.
  for (int x = 10; x < 44; x += 8) c.line({25 + (x - 25) * 0.55, 4}, {x + 0.0, 17}, kSea.dark);
  c.line({25, 18}, {25, 32}, kLine), c.over(kLine, [&] { c.rect(20, 30, 10, 9, kRust); });
  // The wall comes last and hides the feet of the posts. Its rim starts at row 39, right below the
  // bucket, which ends at 38.
  c.over(kLine, [&] { TownParts::ashlar(c, 3, 42, 44, 23, kSlab), c.rect(1, 39, 48, 5, kSlab.light); });
};

// This must stay below the drawings: standing() copies them while this object is initialised, and
// that happens in the order of definition. The sizes belong to the coordinates used in the
// drawings, whose feet are at the given height.
const Album::Page pages([] {
  enterThings("wasteland", {standing(220, 116, viaduct), standing(120, 58, cart), standing(48, 66, signpost),
                            standing(180, 112, skull), standing(180, 112, home), standing(228, 112, ribs),
                            standing(92, 92, paw), standing(120, 88, largeTent), standing(76, 60, smallTent),
                            standing(120, 192, tower), standing(56, 70, flag), standing(96, 48, palisade),
                            standing(72, 60, kitchen), standing(60, 72, throne), standing(50, 64, well)});
});
}}  // namespace Wasteland
