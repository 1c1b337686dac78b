// What lights the industrial town by night. Floors on these houses lie whole cells above the street.
#include <cmath>

#include "Album.h"
#include "Dice.h"
#include "backgrounds/Motifs.h"
#include "tiles/Details.h"
#include "tiles/Family.h"
#include "tiles/TownParts.h"

namespace NightTown { namespace {
constexpr Color kLine = 0x140F30;
// The three values in each Tones climb from dark to light, here and in the tones written inline
// further down. Bricks and panes pick them by name for light and shade, so new tones should climb
// the same way.
constexpr Tones kBrick{0x4C3060, 0x744C78, 0xA07898}, kSlate{0x2C3C78, 0x4460A4, 0x7C9CD8};
constexpr Tones kSteel{0x34386C, 0x545C98, 0x8C9CD0}, kPale{0x7C78A8, 0xB0B0D4, 0xE0E4F8};
constexpr Tones kLit{0xE88C68, 0xFFC890, 0xFFECC8}, kDoor{0x24506C, 0x347C8C, 0x6CB8B0};
constexpr Color kNeonPink = 0xFF88B4, kNeonBlue = 0x7CE8F8, kNeonWhite = 0xFFF0F8;

// The picture is drawn one row taller than asked and that row is then cut off. Walls reach right
// down to the edge: the bricks of the works start at y 84 and are 92 high, ending at 176 in a
// picture of 176. Whatever line falls beneath them lands in the spare row, so a house meets the
// street without a stroke under it.
Canvas standing(int width, int height, const Drawing& draw) {
  return outlined(width, height + 1, draw, kLine).cropped(0, 0, width, height);
}

// The wall gets a canvas of its own, exactly its size, and is stamped into the picture afterwards.
// Courses may start at -4 or run past the right end, and the small canvas keeps those cut bricks
// from painting over what stands beside the wall.
void bricks(Canvas& c, int x, int y, int width, int height, Tones stone) {
  Canvas wall(width, height, stone.base);
  // Odd courses begin 4 pixels to the left, half a brick, so the bricks of neighbouring courses
  // overlap: row 1 starts at -4, row 2 at 0 again.
  for (int v = 0, row = 0; v < height; v += 4, ++row)
    for (int u = -(row % 2 * 4); u < width; u += 8) {
      // The grain is asked for by the place in the picture, not in the wall, so two posts of equal
      // size and tones need not show the same bricks. Anything from -0.55 to 0.55 keeps the plain
      // base.
      const double look = grain(u + x, v + y);
      if (look > 0.55) wall.rect(u, v, 8, 4, mix(stone.base, stone.light, 0.25));
      if (look < -0.55) wall.rect(u, v, 8, 4, mix(stone.base, stone.dark, 0.4));
    }
  // The joints have to follow the bricks, since a tinted brick fills all 4 rows of its course and
  // would paint over the joint in the last one.
  for (int v = 3; v < height; v += 4) wall.rect(0, v, width, 1, mix(stone.base, stone.dark, 0.4));
  wall.rect(0, 0, 2, height, mix(stone.base, stone.light, 0.5)),
      wall.rect(width - 4, 0, 4, height, stone.dark);
  c.stamp(wall, x, y);
}

void pane(Canvas& c, int x, int y, int width, int height, bool isLit) {
  c.over(kLine, [&] { c.rect(x, y, width, height, isLit ? kLit.base : kSteel.dark); });
  // The commas hold both calls together as one statement, which the else below relies on. The
  // bright lower part takes whatever the rounded two thirds leave, so no row is missed: a pane 14
  // high splits into 9 and 5.
  if (isLit)
    c.rect(x, y + height * 2 / 3, width, height - height * 2 / 3, kLit.light),
        c.rect(x, y, width, 2, kLit.dark);
  else
    c.line({x + 1.0, y + height - 2.0}, {x + width - 2.0, y + 1.0}, kSteel.light);
  // Bars fall at 5, 11 and 17 in a pane 22 wide. Stopping at width - 2 keeps a bar from sticking
  // to the right edge.
  for (int u = 5; u < width - 2; u += 6) c.rect(x + u, y, 1, height, kLine);
  c.rect(x, y + height / 2, width, 1, kLine);
  c.rect(x - 2, y + height + 1, width + 4, 2, kPale.base);
}

// The radius in the caller's knots is overwritten in both copies, so the 1 written there has no
// effect. The coloured strip goes first and the thin white core on top; the other way round the
// colour would bury the core.
void tube(Canvas& c, const std::vector<Knot>& knots, Color color) {  // of neon
  std::vector<Knot> wide = knots, thin = knots;
  for (Knot& k : wide) k.radius = 1.9;
  for (Knot& k : thin) k.radius = 0.6;
  c.strip(wide, color), c.strip(thin, kNeonWhite);
}

// The sizes are radii, not full extents: 27 and 20 around (128, 40) reach from x 101 to 155 and
// from y 20 to 60.
void ring(Canvas& c, double x, double y, double wide, double high, Color color) {
  std::vector<Knot> knots;
  // Sixteen steps need seventeen knots: the last one falls on the first again, at the foot of the
  // ring, and closes it.
  for (int i = 0; i <= 16; ++i)
    knots.push_back({x + wide * std::sin(i * kTurn / 16), y + high * std::cos(i * kTurn / 16), 1});
  tube(c, knots, color);
}

// A bulb may start anywhere below width and is 3 pixels wide, so a row can run up to 2 pixels
// over. Width 70 ends at 69, but 67 would end there too.
void bulbs(Canvas& c, int x, int y, int width) {
  for (int at = 0; at < width; at += 6)
    c.rect(x + at, y, 3, 3, kLit.base), c.rect(x + at, y, 2, 2, kLit.light);
}

void bracket(Canvas& c, int x, int y) {
  c.over(kLine, [&] { c.rect(x, y, 3, 40, kSteel); });
}

// The teapot works. A canopy goes along the whole front, 3 cells above the yard, the roof lies 6 above it.
Canvas teapotWorks() {
  // A cell is 16 pixels, counted up from the bottom edge: the canopy's top at y 128 is 48 pixels
  // up, or 3 cells, and the roof's at 80 is 96, or 6. Moving either one breaks the heights given
  // above.
  return standing(256, 176, [](Canvas& c) {
    // Starting at 44 and 40 long, the brackets end at 84, just where the wall begins. The pot and
    // the wall are painted later and cover their ends.
    for (const int x : {88, 164}) bracket(c, x, 44);
    for (const int y : {52, 66}) c.over(kLine, [&] { c.rect(76, y, 104, 3, kSteel); });
    c.over(kLine, [&] {  // it boils day and night
      c.ellipse(128, 40, 40, 30, 0x3C2C64), c.rect(90, 40, 76, 18, 0x3C2C64);
    });
    ring(c, 128, 40, 27, 20, kNeonPink);
    tube(c, {{102, 46, 1}, {88, 42, 1}, {80, 24, 1}, {74, 22, 1}}, kNeonPink);
    tube(c, {{153, 30, 1}, {172, 24, 1}, {174, 40, 1}, {154, 48, 1}}, kNeonPink);
    tube(c, {{108, 22, 1}, {128, 17, 1}, {148, 22, 1}}, kNeonBlue), ring(c, 128, 11, 4, 3, kNeonBlue);
    catHead(c, 128, 42, 9, kNeonPink, 0x3C2C64);

    c.over(kLine, [&] { bricks(c, 4, 84, 248, 92, kBrick); });
    // Seven windows, from x 14 to 206. Of these x / 32 % 3 leaves two dark, the ones at 46 and
    // 142.
    for (int x = 14; x < 236; x += 32) pane(c, x, 96, 22, 18, x / 32 % 3 != 1);
    c.over(kLine, [&] { c.rect(0, 80, 256, 6, kPale); });
    for (int x = 8; x < 250; x += 16) c.rect(x, 83, 8, 3, kPale.dark);
    // The gates mirror each other about x 128. Their middles are at 64 and 192, which is where the
    // two teapot signs are centred.
    for (const int x : {22, 150})  // the gates of the store
      c.over(kLine, [&] {
        c.rect(x, 136, 84, 40, kDoor);
        for (int y = 141; y < 176; y += 6)
          c.rect(x + 1, y, 82, 1, kDoor.dark), c.rect(x + 1, y + 1, 82, 1, kDoor.light);
      });
    c.rect(56, 154, 16, 12, kPale.light), TownParts::teapot(c, 57, 155, kTeal);
    c.rect(184, 154, 16, 12, kPale.light), TownParts::teapot(c, 185, 155, kRed);
    c.over(kLine, [&] { TownParts::arch(c, 118, 144, 20, 32, kLit.base); });
    c.rect(127, 144, 2, 32, kLine), c.rect(118, 158, 20, 1, kLine);
    c.over(kLine, [&] { c.rect(2, 128, 252, 6, kSteel), c.rect(2, 128, 252, 2, kPale.light); });
    // Adding 0.0 turns the int into a double, because braces refuse to narrow a variable int to a
    // floating-point coordinate.
    for (const int x : {10, 110, 142, 240}) c.strip({{x + 0.0, 128, 0.6}, {x + 5.0, 118, 0.6}}, kSteel.light);
    for (const int x : {62, 190})
      c.over(kLine, [&] {
        c.polygon({{x - 7.0, 138}, {x + 7.0, 138}, {x + 4.0, 134}, {x - 4.0, 134}}, kLit);
      });
  });
}

// Tonight: a fish. The marquee lies 3 cells above the street, the roof 7.
Canvas cinema() {
  return standing(144, 160, [](Canvas& c) {
    c.over(kLine, [&] { bricks(c, 8, 52, 128, 108, {0x442C6C, 0x684488, 0x9C74B4}); });
    for (const int x : {14, 112})
      c.over(kLine, [&] { c.rect(x, 56, 18, 104, kSlate), c.rect(x - 2, 56, 22, 5, kPale); });
    for (const int x : {40, 64, 88}) pane(c, x, 66, 15, 22, x != 64);
    c.over(kLine, [&] { c.rect(4, 48, 136, 7, kPale); });
    c.over(kLine, [&] {
      c.polygon({{34, 48}, {34, 36}, {46, 36}, {46, 28}, {98, 28}, {98, 36}, {110, 36}, {110, 48}}, kSlate);
    });
    bulbs(c, 38, 41, 70), bulbs(c, 50, 31, 46);
    // The sign comes after the windows, gable and bulbs, as it hangs in front of them. It covers
    // the dark middle window down to y 82, so just the foot of that one shows.
    c.over(kLine, [&] { c.rect(60, 2, 24, 80, 0x341C54), c.rect(58, 0, 28, 4, kPale); });  // the sign
    // The body starts and ends at (72, 24), then the stroke runs on to one corner of the tail. The
    // next tube draws the other two sides, so the fish stands nose up.
    tube(
        c,
        {{72, 24, 1}, {65, 17, 1}, {67, 9, 1}, {72, 7, 1}, {77, 9, 1}, {79, 17, 1}, {72, 24, 1}, {66, 30, 1}},
        kNeonBlue);
    tube(c, {{72, 24, 1}, {78, 30, 1}, {66, 30, 1}}, kNeonBlue), c.rect(69, 11, 2, 2, kNeonWhite);
    for (const int y : {40, 52, 64}) {
      const Point star{72, y + 2.0};
      c.polygon(starCorners(star, 5, 5.5, 2.4), kNeonPink), c.ellipse(star.x, star.y, 1.2, 1.2, kNeonWhite);
    }
    c.over(kLine, [&] { c.rect(36, 124, 72, 36, kLine), c.rect(38, 124, 68, 36, kLit.base); });
    // The pool of light is centred at y 162, below the picture, so its upper part alone rises from
    // the floor. Naming the lit colour keeps the glow on the glass and off the frame, which is why
    // the glass must be painted first.
    c.within({kLit.base}, [&] { c.ellipse(72, 162, 34, 22, kLit.light), c.rect(38, 124, 68, 5, kLit.dark); });
    for (const int x : {54, 71, 88}) c.rect(x, 124, 2, 36, kLine);
    for (const int x : {60, 78}) c.rect(x, 142, 6, 2, kBrown.base);
    // Here x > 20 simply means the right-hand poster: cat on pink there, fish on teal at the left.
    for (const int x : {14, 112}) {  // now showing
      c.over(kLine, [&] { c.rect(x + 1, 130, 16, 22, x > 20 ? kPink.base : kTeal.base); });
      x > 20 ? catHead(c, x + 9, 141, 5, kWhite.base, kLine) : fish(c, x + 9, 141, 11, kWhite.base);
      c.rect(x + 3, 148, 12, 1, kWhite.base);
    }
    c.over(kLine, [&] { c.rect(1, 112, 142, 13, kPale), c.rect(1, 112, 142, 2, kPale.light); });
    c.rect(5, 117, 134, 5, 0x341C54), bulbs(c, 7, 118, 132);
  });
}

// Open all night. The awning lies 3 cells above the street, the roof 5.
Canvas laundry() {
  return standing(128, 112, [](Canvas& c) {
    c.over(kLine, [&] { bricks(c, 4, 36, 120, 76, {0x2C4470, 0x446898, 0x7CA4C8}); });
    c.over(kLine, [&] { c.rect(9, 78, 84, 34, kPale), c.rect(11, 78, 80, 31, kLit.base); });
    c.within({kLit.base}, [&] { c.rect(11, 78, 80, 10, kLit.dark), c.ellipse(51, 112, 46, 18, kLit.light); });
    const Tones wash[] = {kRed, kBlue, kLeaf};
    // Machines are 23 wide and stand 26 apart, at 14, 40 and 66. The last ends at 89, inside the
    // glass that ends at 91.
    for (int i = 0; i < 3; ++i) {
      const int x = 14 + i * 26;
      c.over(kLine, [&] { c.rect(x, 86, 23, 24, kWhite); });
      c.rect(x + 3, 88, 4, 2, wash[i].base), c.rect(x + 18, 88, 2, 2, kSteel.base);
      c.over(kLine, [&] { c.ellipse(x + 11.5, 101, 7.5, 7.5, kSilver); });
      // The water sits 2 lower than the glass and is flatter, yet both end at y 106.5, so the drum
      // looks partly filled, with dark glass above.
      c.ellipse(x + 11.5, 101, 5.5, 5.5, kNavy.light), c.ellipse(x + 11.5, 103, 5, 3.5, kSky.base);
      if (i == 1)
        catHead(c, x + 11.5, 101, 3.6, kOrange.base, kLine);  // he wants his sock back
      else
        c.strip({{x + 8.0, 102, 1.4}, {x + 12.0, 104, 1.6}, {x + 14.0, 99, 1.2}}, wash[i].base);
    }
    c.over(kLine, [&] { c.rect(99, 80, 19, 32, kDoor), c.rect(102, 84, 13, 14, kLit.base); });
    c.rect(101, 103, 3, 2, kLit.light);
    for (const int x : {16, 98}) pane(c, x, 42, 14, 14, x > 20);
    c.over(kLine, [&] { c.rect(40, 40, 48, 20, 0x341C54); });
    // The middle bubble, at x 64, is larger, pink and set higher; the tests on x pick it out from
    // its two neighbours.
    for (const int x : {50, 64, 78})
      ring(c, x, 50 + (x == 64 ? -2 : 1), x == 64 ? 6 : 4, x == 64 ? 6 : 4, x == 64 ? kNeonPink : kNeonBlue);
    TownParts::awning(c, 1, 64, 126, {0x2C7890, 0x4CA8B8, 0x94E0E0});
    c.over(kLine, [&] { c.rect(0, 32, 128, 6, kPale); });
    c.over(kLine, [&] { c.rect(92, 16, 14, 16, kSteel), c.rect(90, 14, 18, 4, kPale); });
    c.strip({{18, 31, 0.6}, {42, 26, 0.6}, {72, 30, 0.6}}, kPale.base);
    // The first entry names the pair type and the others are converted to it. Copying x and cloth
    // by name in the capture is needed because C++17 does not let a lambda capture structured
    // bindings directly.
    for (const auto& [x, cloth] : {std::pair(28, kRed), {40, kWhite}, {54, kBlue}})
      c.over(kLine, [&, x = x, cloth = cloth] { c.rect(x, 20, 8, 9, cloth); });
    c.over(kLine, [&] { c.rect(17, 16, 2, 16, kSteel), c.rect(72, 16, 2, 16, kSteel); });
  });
}

// The way into the works, under the arms of the tin army.
Canvas worksGate() {
  return standing(176, 128, [](Canvas& c) {
    for (const int x : {4, 148}) {
      c.over(kLine, [&] {
        bricks(c, x, 48, 24, 80, kBrick), c.rect(x - 3, 44, 30, 6, kPale), c.rect(x - 2, 120, 28, 8, kPale);
      });
      c.over(kLine, [&] { c.ellipse(x + 12, 36, 8, 8, kLit); }), c.rect(x + 8, 32, 3, 3, kLit.light);
    }
    c.over(kLine, [&] {
      c.strip({{22, 50, 2.6}, {44, 28, 2.6}, {88, 18, 2.6}, {132, 28, 2.6}, {154, 50, 2.6}}, kSteel);
    });
    c.over(kLine, [&] {
      c.strip({{26, 62, 1.8}, {48, 42, 1.8}, {88, 33, 1.8}, {128, 42, 1.8}, {150, 62, 1.8}}, kSteel);
    });
    for (int x = 36; x < 142; x += 13) {
      // A parabola that lets the braces follow the sag of the two arms. At x 88 the lift is 0 and
      // the brace runs from y 20 to 34; at x 36 it is about 19.7, giving 39.7 to 53.7.
      const double lift = std::pow((x - 88) / 62.0, 2) * 28;
      c.line({x + 0.0, 20 + lift}, {x + 5.0, 34 + lift}, kSteel.light);
    }
    c.over(kLine, [&] { gear(c, 88, 28, 22, kSteel); });
    c.over(kLine, [&] { c.ellipse(88, 28, 15, 15, kPale); });
    TownParts::teapot(c, 81, 24, kRed);
    for (const double side : {-1.0, 1.0})  // both wings stand open
      c.placed({{88, 0}, 0, {side, 1}}, [&] {
        // Each bar starts 2 pixels lower than the one before it, going outward. All are 64 long,
        // so the outer ones run past the ground and are cut by the picture's edge.
        for (int x = 34; x < 60; x += 6)
          c.over(kLine, [&] {
            c.rect(x, 62 + (x - 34) / 3, 2, 64, kSteel), c.ellipse(x + 1, 61 + (x - 34) / 3, 2, 3, kSteel);
          });
        for (const int y : {76, 112}) c.over(kLine, [&] { c.rect(33, y, 28, 3, kSteel); });
      });
  });
}

// She has waved at the rooftops for years. Boards lie 2 cells above its foot, its upper edge 6.
Canvas billboard() {
  return standing(128, 96, [](Canvas& c) {
    for (const int x : {16, 62, 108}) c.over(kLine, [&] { c.rect(x, 60, 4, 36, kSteel); });
    // Each cross fills the gap between two posts: 20 to 62, then 66 to 108. Shifting a post means
    // shifting these ends as well.
    for (const int x : {20, 66})
      c.line({x + 0.0, 92}, {x + 42.0, 72}, kSteel.light),
          c.line({x + 0.0, 72}, {x + 42.0, 92}, kSteel.light);
    c.over(kLine, [&] { c.rect(4, 3, 120, 58, 0x341C54); });
    for (const int y : {7, 53}) bulbs(c, 9, y, 112);
    c.over(kLine, [&] { c.rect(0, 0, 128, 5, kPale); });
    ring(c, 40, 34, 15, 11, kNeonPink);
    // Multiplying by side mirrors the ear about x 40. Its inner end at y 23 is level with the top
    // of the face ring, 34 less 11.
    for (const double side : {-1.0, 1.0})
      tube(c, {{40 + side * 14, 29, 1}, {40 + side * 14, 15, 1}, {40 + side * 5, 23, 1}}, kNeonPink);
    for (const int x : {33, 45}) c.rect(x, 31, 3, 5, kNeonWhite);
    tube(c, {{37, 39, 1}, {40, 41, 1}, {43, 39, 1}}, kNeonWhite);
    tube(c, {{62, 44, 1}, {60, 30, 1}, {64, 20, 1}}, kNeonPink), ring(c, 64, 18, 4, 4, kNeonPink);
    tube(c,
         {{78, 34, 1},
          {90, 23, 1},
          {106, 31, 1},
          {114, 24, 1},
          {114, 44, 1},
          {106, 37, 1},
          {90, 45, 1},
          {78, 34, 1}},
         kNeonBlue);
    c.rect(86, 31, 3, 3, kNeonWhite);
    c.over(kLine, [&] { c.rect(0, 64, 128, 5, kWood); });
    for (int x = 12; x < 124; x += 16) c.rect(x, 64, 1, 5, kWood.dark);
  });
}

// It never closes, and never has any news. Its roof lies 3 cells above the street.
Canvas kiosk() {
  return standing(64, 64, [](Canvas& c) {
    c.over(kLine, [&] { c.rect(5, 20, 54, 44, kDoor); });
    c.over(kLine, [&] { c.rect(10, 26, 44, 20, kLit.base); });
    c.within({kLit.base}, [&] { c.ellipse(32, 48, 22, 12, kLit.light); });
    for (const int x : {13, 41})
      c.rect(x, 28, 10, 8, kPale.light), c.rect(x + 1, 30, 8, 1, kSteel.base),
          c.rect(x + 1, 33, 6, 1, kSteel.base);
    catHead(c, 32, 41, 6, kSteel.dark, kLit.light);
    // The counter is painted after the cat, whose chin it overlaps, so she sits behind it.
    c.over(kLine, [&] { c.rect(7, 46, 50, 4, kPale); });
    for (const int x : {12, 28, 44})
      c.rect(x, 52, 10, 9, kPale.base), c.rect(x + 1, 54, 8, 1, kSteel.dark),
          c.rect(x + 1, 57, 5, 1, kSteel.dark);
    c.over(kLine, [&] { c.rect(1, 16, 62, 6, kTeal), c.rect(1, 16, 62, 2, kPale.light); });
    c.over(kLine, [&] {
      c.polygon({{14, 16}, {20, 8}, {44, 8}, {50, 16}}, kTeal), c.ellipse(32, 5, 4, 4, kLit);
    });
  });
}

// For walls that lack a way in. Somebody is expected: the lamp is lit, and there is milk on the steps.
Canvas doorway() {
  return standing(48, 64, [](Canvas& c) {
    c.over(kLine, [&] { c.rect(6, 8, 36, 56, kPale), c.rect(3, 4, 42, 6, kPale); });
    c.over(kLine, [&] { TownParts::arch(c, 12, 14, 24, 44, kDoor.base); });
    // The fanlight is a plain rectangle with square corners; limiting it to the door's colour
    // trims it to the round head of the arch.
    c.within({kDoor.base}, [&] {
      c.rect(12, 14, 24, 14, kLit.base), c.rect(12, 14, 24, 4, kLit.dark), c.rect(23, 14, 2, 14, kLine),
          c.rect(12, 28, 24, 2, kLine);
      for (const int x : {15, 26})
        for (const int y : {33, 45}) c.rect(x, y, 8, 9, kDoor.dark), c.rect(x, y, 8, 1, kDoor.light);
    });
    c.rect(32, 42, 2, 3, kLit.light), c.rect(18, 41, 5, 1, kLit.light);
    // The steps come after the door, which reaches down to y 58, and hide its foot. The milk ends
    // at 55, the top of the upper step.
    c.over(kLine, [&] { c.rect(8, 55, 32, 4, kPale), c.rect(4, 59, 40, 5, kPale); });
    c.over(kLine, [&] { c.rect(37, 47, 4, 8, kWhite), c.rect(38, 45, 2, 2, kSky.base); });
    c.over(kLine, [&] { c.rect(22, 5, 4, 4, kSteel), c.ellipse(24, 11, 4, 4, kLit); });
  });
}

// A shop that has closed. Only the goldfish is in. The board over it lies 3 cells above the street.
Canvas shopWindow() {
  return standing(96, 64, [](Canvas& c) {
    c.over(kLine, [&] { c.rect(4, 18, 88, 46, kDoor); });
    c.over(kLine, [&] { c.rect(9, 26, 54, 26, 0x30406C), c.rect(69, 24, 18, 40, kSteel); });
    for (int y = 28; y < 62; y += 4)
      c.rect(70, y, 16, 1, kSteel.dark), c.rect(70, y + 1, 16, 1, kSteel.light);
    c.rect(9, 46, 54, 6, 0x48588C);
    for (const int x : {14, 24}) c.line({x + 0.0, 44}, {x + 12.0, 28}, 0x5870A4);
    c.over(kLine, [&] { c.ellipse(44, 40, 8, 7, kSky), c.rect(38, 31, 12, 3, kSky.light); });
    fish(c, 44, 41, 9, kOrange.base), c.rect(39, 46, 10, 1, kSand.base);
    c.over(kLine, [&] { c.rect(14, 32, 14, 9, kWhite.base); });
    catHead(c, 21, 37, 3.4, kSteel.dark, kWhite.base);
    c.over(kLine, [&] { c.rect(7, 54, 58, 3, kPale); });
    c.over(kLine, [&] { c.rect(0, 16, 96, 6, kPale), c.rect(0, 16, 96, 2, kPale.light); });
    c.over(kLine, [&] { c.rect(14, 4, 68, 12, 0x341C54); });
    // The odd step of 13 flips the parity of x each time, so the five fish alternate from blue at
    // 22 to pink at 35 and so on. An even step would give them all one colour.
    for (int x = 22; x < 76; x += 13) fish(c, x + 2, 10, 9, x % 2 ? kNeonPink : kNeonBlue);
  });
}

// Tall windows with a rail, for the upper floors.
Canvas frenchWindow() {
  return standing(32, 48, [](Canvas& c) {
    c.over(kLine, [&] { TownParts::arch(c, 5, 3, 22, 45, kPale.base); });
    TownParts::arch(c, 8, 6, 16, 42, kLit.base);
    // Both curtains are triangles mirrored about x 16, held to the lit glass so that they follow
    // its arch. The bars and the rail are painted afterwards, in front of them.
    c.within({kLit.base}, [&] {
      c.rect(8, 6, 16, 8, kLit.dark), c.ellipse(16, 50, 12, 16, kLit.light);
      c.polygon({{8, 6}, {13, 6}, {8, 44}}, kPink.dark), c.polygon({{24, 6}, {19, 6}, {24, 44}}, kPink.dark);
    });
    c.rect(15, 6, 2, 42, kLine), c.rect(8, 22, 16, 1, kLine);
    for (int x = 2; x < 31; x += 4) c.rect(x, 34, 1, 14, kLine), c.rect(x + 1, 34, 1, 14, kSteel.light);
    c.over(kLine, [&] { c.rect(1, 32, 30, 2, kSteel); });
  });
}

// Nothing else here uses the drawings, so a new one has to be added to this list to be entered.
// The entries carry no names of their own: within night_town, their place in the list is all that
// tells them apart.
const Album::Page pages([] {
  enterThings("night_town",
              {teapotWorks, cinema, laundry, worksGate, billboard, kiosk, doorway, shopWindow, frenchWindow});
});
}}  // namespace NightTown
