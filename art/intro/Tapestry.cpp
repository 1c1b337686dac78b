// What Laal's grandmother wove: the legend of the stone, from left to right. It is drawn in stitches, each of
// which becomes two pixels by two. The ochre ground stays calm, for the story is told upon it.
#include <cmath>

#include "Album.h"
#include "intro/Cast.h"

namespace Tapestry { namespace {
// kWidth counts stitches in the pattern and pixels in a finished half: 608 stitches become 1216
// pixels, cut into two parts of 608.
constexpr int kWidth = 608, kHeight = 104, kGround = 72;
// The halves mark the middle of a stitch, so that a stone eleven stitches wide comes out even. The
// glow, the rays and the beads turn about the same point.
constexpr Point kStonePlace{475.5, 32.5};
// kEarth and kDusk also serve as masks in within(), so a new value must not match a colour that
// should stay untouched.
constexpr Color kEarth = 0xC98A52, kEarthPattern = 0xBE7E4A, kDusk = 0x27386C;

void star(Canvas& c, int x, int y, Color color = kSand.light) {
  c.rect(x - 1, y, 3, 1, color), c.rect(x, y - 1, 1, 3, color);
}

void stars(Canvas& c, int from, int to, std::initializer_list<Tones> sky) {
  c.within(sky, [&] {
    for (int x = from, i = from; x < to; x += 7, ++i) {
      // i starts at from, so the two skies are scattered differently, and y stays between 13 and
      // 53. At x 240 in theWatch(), i is 228, a multiple of 4, and makes a star at y 26; the other
      // steps make dots.
      const int y = 13 + i * i * 7 % 41;
      i % 4 ? c.dot(x, y, kSky.dark) : star(c, x, y);
    }
  });
}

void diamond(Canvas& c, double x, double y, double radiusX, double radiusY, Color color) {
  c.polygon({{x - radiusX, y}, {x, y - radiusY}, {x + radiusX, y}, {x, y + radiusY}}, color);
}

// Eleven stitches by fifteen.
void stone(Canvas& c, Point at, Tones tones) {
  c.placed({.at = at}, [&] {
    c.polygon({{0, -7.6}, {5.6, -2}, {5.6, 2}, {0, 7.6}, {-5.6, 2}, {-5.6, -2}}, tones.base);
    c.polygon({{0, -7.6}, {0, 0}, {-5.6, 2}, {-5.6, -2}}, tones.light);
    c.polygon({{0, 7.6}, {0, 0}, {5.6, -2}, {5.6, 2}}, tones.dark);
    diamond(c, 0, 0, 2.6, 3.6, tones.base);
    c.rect(-2.5, -3.5, 1, 2, kWhite.light);
  });
}

void moon(Canvas& c, double x, double y) {
  c.ellipse(x, y, 13, 13, kNavy.light);
  c.ellipse(x, y, 10, 10, Tones{kSand.base, kYellow.light, kWhite.light});
  c.pixels(x - 6, y - 2, {"k..k....k..k", ".kk......kk.", "pp........pp", "....k..k....", ".....kk....."},
           {{'k', kBrown.base}, {'p', kPink.light}});
}

void house(Canvas& c, int x, int width, int height, Color wall, Color roof, Color window) {
  const double top = kGround - height;
  c.rect(x, top, width, height, wall);
  c.rect(x + width - 5, top - width / 2, 3, 7, wall);
  c.polygon({{x - 2.0, top + 1}, {x + width / 2.0, top - width / 2 - 1}, {x + width + 2.0, top + 1}}, roof);
  // A width of 20 gives windows at 3, 9 and 15, a width of 14 only at 3 and 9.
  for (int left = x + 3; left < x + width - 4; left += 6) c.rect(left, top + 4, 3, 4, window);
}

// Parts one picture from the next.
void treeOfLife(Canvas& c, int x) {
  c.rect(x - 1, 8, 3, kGround - 8, kBrown.base), c.rect(x - 1, 8, 1, kGround - 8, kBrown.light);
  for (int y = 16, side = 1; y < kGround - 2; y += 6, side = -side) {
    c.strip({{x + 0.5, y + 2.0, 0.5}, {x + side * 4 + 0.5, y - 1.0, 2.2}, {x + side * 7 + 0.5, y - 4.0, 0.5}},
            Tones{kGreen.base, kGreen.light, kLeaf.base});
    // The berry is two stitches wide, so on the left it needs one step more to match the right: it
    // fills x - 4 and x - 3, or x + 3 and x + 4.
    c.rect(x - side * 3 - (side > 0), y - 1, 2, 2, kRed.base);
  }
}

void ornament(Canvas& c) {
  c.rect(0, 0, 40, kHeight, kPlum.base);
  for (const int y : {16, 88})
    for (int ring = 0; const Color color : {kOrange.base, kWine.base, kTeal.base, kWhite.base})
      diamond(c, 20.5, y + 0.5, 14 - 3 * ring, 14 - 3 * ring, color), ++ring;
  diamond(c, 20.5, 52.5, 20, 23, kOrange.base), diamond(c, 20.5, 52.5, 17, 20, kWine.base);
  const Canvas head = drawCatHead(kLuna, kWatching).trimmed();
  c.stamp(head, 21 - head.width() / 2, 51 - head.height() / 2);
  for (const int x : {0, 38}) c.rect(x, 0, 2, kHeight, kSand.base);
}

// Once the night was so dark that cats walked into tables.
void darkNight(Canvas& c) {
  c.rect(40, 0, 152, kGround, kNavy.dark);
  for (const auto& [x, width, height] : {std::array{44, 20, 30}, {68, 15, 20}, {112, 21, 36}, {164, 20, 28}})
    house(c, x, width, height, kNavy.base, kDusk, kNavy.dark);
  for (const auto& [x, y] : {std::array{47, 47}, {58, 22}, {88, 28}, {115, 41}, {146, 20}, {171, 49}})
    c.pixels(x, y, {"yy...yy", "yk...yk", "yy...yy"}, {{'y', kYellow.base}, {'k', kOutline}});

  c.over(kOutline, [&] {
    c.rect(106, 54, 34, 4, kWood);
    for (const int x : {108, 135}) c.rect(x, 58, 3, 14, kBrown);
    c.polygon({{113, 54}, {133, 54}, {133, 59}, {123, 65}, {113, 59}}, kWhite.base);
  });
  // The stripes run to y 66 but show only on the white cloth, whose tip ends at 65.
  c.within({kWhite.base}, [&] {
    for (int x = 114; x < 133; x += 4) c.rect(x, 54, 2, 12, kRed.light);
  });
  c.over(kOutline, [&] {
    c.placed({.at = {132, 42}, .angle = 0.8}, [&] {
      c.ellipse(0, 2, 4.5, 4.5, kTeal), c.rect(-2, -6, 4, 5, kTeal.base), c.rect(-3, -7, 6, 2, kTeal.light);
    });
  });
  for (const Knot milk : {Knot{142, 37, 1.6}, {147, 38, 1.4}, {151, 42, 1.2}, {153, 47, 1}})
    c.ellipse(milk.x, milk.y, milk.radius, milk.radius, kWhite.base);
  putCat(
      c, kRuVeru,
      {.lean = 0.4, .stretch = 0.85, .tail = 0.6, .eyes = CatPose::Eyes::tight, .mouth = CatPose::Mouth::cry},
      91, kGround, true);
  for (const auto& [x, y] : {std::array{95, 36}, {103, 34}, {109, 43}}) star(c, x, y, kYellow.base);
  // The next one is on her way.
  putCat(c, kAmy, {.paws = {{{-3, -3}, {1, 0}, {2, 0}, {-2, 0}}}, .tail = 0.4, .eyes = CatPose::Eyes::happy},
         158, kGround);
}

// Then a stone fell, full of moonlight. Eight cats kept watch. One slept.
void theWatch(Canvas& c) {
  // The glow and the stone follow kRest, and so does the way each guard is turned. The trail and
  // the hill have numbers of their own and must be moved by hand.
  constexpr Point kRest{266, 30};
  c.rect(192, 0, 144, kGround, kNavy.base);
  c.ellipse(kRest.x, kRest.y, 44, 40, kDusk), c.ellipse(kRest.x, kRest.y, 17, 16, kNavy.light);
  // The bright disc behind the stone is kNavy.light, which is not on the list, so no star falls
  // into it.
  stars(c, 226, 312, {kNavy.base, kDusk});
  moon(c, 213, 26);
  c.strip({{225, 17, 0.5}, {243, 15, 1.3}, {256, 20, 2.4}, {264, 28, 3.4}}, kSky.dark);
  c.strip({{240, 15, 0.4}, {250, 17, 0.8}, {257, 21, 1.2}, {264, 28, 1.8}}, kSnow.base);
  // The dark ellipse lies a little lower than the light one, which leaves a bright rim along the
  // hill. On the right the hill runs past the end of the picture at 336, where theWorks() paints
  // over it.
  c.ellipse(266, 80, 76, 26, kGreen.light), c.ellipse(266, 81, 76, 25, kGreen.dark);
  c.ellipse(266.5, 62, 17, 25, kGreen.light), c.ellipse(266.5, 63, 16, 24.5, kGreen.dark);
  c.over(kOutline, [&] { stone(c, {kRest.x + 0.5, kRest.y + 0.5}, kSnow); });
  // They are painted in this order, the two on the hill first and those in front of them later.
  const struct {
    const CatLook& look;
    int x, y;
  } guards[] = {{kOlli, 243, 48}, {kBrutus, 293, 47}, {kShinji, 212, 72}, {kRuVeru, 237, 73},
                {kKuro, 296, 73}, {kLuna, 277, 73},   {kAmy, 258, 73}};
  for (const auto& guard : guards) putCat(c, guard.look, kWatching, guard.x, guard.y, guard.x < kRest.x);
  putCat(c, kAlex, kNapping, 321, kGround);
  for (const auto& [x, y] : {std::array{318, 42}, {323, 35}})
    c.pixels(x, y, {"zzzz", "..z.", ".z..", "zzzz"}, {{'z', kWhite.base}});
}

void tinSoldier(Canvas& c, int x) {
  c.rect(x + 6, 44, 1, 28, kSand.base), diamond(c, x + 6.5, 43.5, 2, 4, kSilver.light);
  c.over(kOutline, [&] {
    // Nineteen rows, so the boots end on the ground line.
    c.pixels(x - 4, kGround - 19,
             {"...rr....", "..bbbbb..", "..bbbbb..", "..bbbbb..", "..bbbbb..", "..yyyyyy.", "..lssss..",
              "..lsksk..", "..lssss..", "...sss...", "..rrrrr..", "y.rwrrrss", "yyrrwrr..", "y.rrrwr..",
              "..yyyyy..", "..ss.ss..", "..ss..ss.", ".ss...ss.", ".bbb..bbb"},
             {{'r', kRed.base},
              {'b', kNavy.light},
              {'y', kOrange.light},
              {'s', kSilver.base},
              {'l', kSilver.light},
              {'k', kOutline},
              {'w', kWhite.base}});
  });
}

// A man of metal wanted it: a lamp that never goes out.
void theWorks(Canvas& c) {
  c.rect(336, 0, 124, kGround, kWine.base);
  c.rect(336, 44, 124, 28, kPlum.base);
  for (int x = 336; x < 460; x += 6) diamond(c, x + 0.5, 44, 3.5, 4, kPlum.base);
  for (const auto& [x, top] : {std::array{347, 30}, {359, 36}}) {
    c.rect(x, top, 6, 40, kInk.dark), c.rect(x - 1, top, 8, 2, kInk.dark);
    for (int puff = 0; puff < 3; ++puff)
      c.ellipse(x + 3 + puff * 3, top - 4 - puff * 6, 2.5 + puff, 2 + puff * 0.6, kInk.light);
  }
  for (double x = 338; x < 410; x += 12) c.polygon({{x, 72}, {x, 56}, {x + 12, 48}, {x + 12, 72}}, kInk.dark);
  for (const int x : {350, 365, 380, 395}) tinSoldier(c, x);
  // What he dreams of.
  for (int ray = 0; ray < 8; ++ray)
    c.placed({.at = {389.5, 25.5}, .angle = ray * kTurn / 8}, [&] {
      // Ray 2 is a quarter turn and would point straight down into the socket of the lamp.
      if (ray != 2) c.line({9, 0}, {12, 0}, kOrange.light);
    });
  c.over(kOutline, [&] { c.ellipse(389.5, 25.5, 6.5, 6.5, kYellow), c.rect(387, 32, 5, 5, kGrey.base); });
  c.rect(387, 33, 5, 1, kSilver.light), c.rect(387, 35, 5, 1, kSilver.light);
  c.pixels(387, 24, {"o.o.o", ".o.o.", ".o.o.", "..o.."}, {{'o', kOrange.dark}});
}

void manOfMetal(Canvas& c) {
  // Each part gets an outline of its own, so the order of the calls decides what lies in front,
  // from the cloak at the back to the shoulders.
  const auto part = [&](const std::function<void()>& draw) { c.over(kOutline, draw); };
  part([&] { c.polygon({{414, 32}, {424, 32}, {420, 66}, {412, 64}, {408, 68}, {402, 63}}, kCoal); });
  for (const double step : {-5, 6})
    part([&] {
      c.strip({{424, 54, 2.6}, {424 + step, 62, 2.4}, {424 + step, 68, 2.4}}, kGrey);
      c.rect(421 + step, 68, 9, 4, kInk.light);
    });
  part([&] {
    c.polygon({{413, 32}, {435, 32}, {432, 57}, {416, 57}}, Tones{kPlum.base, kRed.dark, kRed.base});
  });
  c.rect(419, 41, 10, 9, kOutline), c.rect(420, 42, 8, 7, kOrange.base), c.rect(420, 46, 8, 3, kYellow.base);
  for (const int x : {422, 425}) c.rect(x, 42, 1, 7, kOutline);
  c.rect(416, 53, 16, 2, kOrange.light);
  part([&] { c.rect(421, 13, 5, 6, kGrey), c.rect(420, 12, 7, 2, kGrey.light); });
  part([&] { c.rect(417, 19, 15, 13, kSilver); });
  c.pixels(421, 22,
           {"kkkkkkkkkk", "kkrrkkkrrk", "kkkrkkkrkk", "..........", "..........", "..kkkkkkk.", "..k.k.k.k."},
           {{'k', kOutline}, {'r', kRed.base}});
  part([&] { c.strip({{431, 36, 2.6}, {442, 41, 2.4}, {453, 36, 2.2}}, kSilver); });
  // The upper two fingers have their joint one stitch above the tip, the lower one has it one
  // below. The longest ends near 465 and the stone begins at 470, so a gap remains.
  part([&] {
    for (const Point tip : {Point{461, 27}, {464, 33}, {461, 40}})
      c.strip({{454, 35, 2.4}, {tip.x - 4, tip.y - (tip.y < 38 ? 1 : -1), 1.1}, {tip.x, tip.y, 0.8}},
              kSilver);
  });
  for (const int x : {414, 433}) part([&] { c.ellipse(x, 34, 4, 2.6, kOrange); });
}

// If he ever touches it, the light will run away. On four paws.
void theStone(Canvas& c) {
  c.rect(452, 0, kWidth - 452, kGround, kNavy.base);
  // The glow reaches left to 433, into the picture before, so manOfMetal() has to come later to
  // stand in front of it.
  c.ellipse(kStonePlace.x, kStonePlace.y, 42, 42, kDusk);
  // The rays are 44 long and the disc only 42; the mask trims them to its round edge.
  c.within({kDusk}, [&] {
    for (int ray = 0; ray < 12; ++ray)
      c.placed({.at = kStonePlace, .angle = ray * kTurn / 12}, [&] {
        c.polygon({{0, 0}, {44, -5}, {44, 5}}, kNavy.light);
      });
  });
  // Beads 12 to 18 are left out. Bead 12 would lie at 32.5 + 42 * sin 72 degrees = 72.4, below the
  // ground line, and as orange is not among the colours that groundAndBorders() repaints, it would
  // show through the earth.
  for (int bead = 0; bead < 60; ++bead)
    if (std::abs(bead - 15) > 3)
      c.placed({.at = kStonePlace, .angle = bead * kTurn / 60},
               [&] { c.ellipse(42, 0, 1, 1, kOrange.light); });
  c.ellipse(kStonePlace.x, kStonePlace.y, 13, 13, kNavy.light);
  stars(c, 520, kWidth, {kNavy.base});
  moon(c, 578, 28);
  for (const auto& [x, width, height] :
       {std::array{523, 14, 11}, {540, 15, 15}, {566, 20, 13}, {590, 14, 17}})
    house(c, x, width, height, kLavender.dark, kPlum.light, kOrange.light);
  c.over(kOutline, [&] {
    c.rect(471, 46, 9, 20, kSand), c.rect(467, 42, 17, 4, kSand), c.rect(467, 64, 17, 4, kSand);
    c.rect(463, 68, 25, 4, kSand);
  });
  for (const int x : {473, 477}) c.rect(x, 48, 1, 14, kSand.dark);
  c.over(kOutline, [&] { stone(c, kStonePlace, {kLavender.base, kSky.dark, kSky.light}); });
  for (const auto& [x, y] : {std::array{486, 33}, {494, 39}, {502, 34}, {510, 38}})
    c.pixels(x, y, {".w.w.", "w...w", "..w..", ".www."}, {{'w', kYellow.light}});
  putCat(c, kLuna, kLeaping, 535, 43, true);
}

void groundAndBorders(Canvas& c) {
  // Only these colours turn to earth, so paws and boots that hang below the ground line stay in
  // front. kClear is listed because the backgrounds stop at kGround, and kGreen because the hill
  // runs on beneath it. The pattern is then bound to kEarth, so it has to follow.
  c.within({kNavy, kDusk, kGreen, kPlum, kInk.dark, kClear},
           [&] { c.rect(40, kGround, kWidth, kHeight, kEarth); });
  c.within({kEarth}, [&] {
    c.rect(40, kGround, kWidth, 1, kSand.base);
    for (int x = 48; x < kWidth; x += 16) diamond(c, x + 0.5, 84.5, 7, 7, kEarthPattern);
    for (int x = 48; x < kWidth; x += 16) diamond(c, x + 8.5, 84.5, 1.5, 1.5, kEarthPattern);
  });
  // There is no mask here: the borders cover what reaches into them, such as the tops of the
  // trees, which begin at y 8.
  for (const int top : {0, kHeight - 11}) {
    c.rect(40, top, kWidth, 11, kSand.base), c.rect(40, top + 1, kWidth, 9, kWine.base);
    c.rect(40, top + 2, kWidth, 7, kRed.dark);
    for (int x = 44; x < kWidth; x += 8) {
      // x runs 44, 52, 60 and x % 16 gives 12, 4, 12, so teal and orange take turns.
      diamond(c, x + 0.5, top + 5.5, 3.5, 3.5, x % 16 == 4 ? kOrange.light : kTeal.light);
      c.dot(x, top + 5, kWine.base);
    }
  }
}

// Each stitch slants: one of its corners lies in shadow.
Canvas stitched(const Canvas& pattern) {
  Canvas c = pattern.scaled(2);
  // Darkens the lower right pixel of each filled stitch by an eighth in every channel. The mask
  // drops the bits that the shift pushes in from the channel above: 0xC98A52 becomes 0xB07948.
  // Empty stitches stay empty.
  for (int y = 0; y < pattern.height(); ++y)
    for (int x = 0; x < pattern.width(); ++x)
      if (const Color thread = pattern.at(x, y); thread != kClear)
        c.dot(2 * x + 1, 2 * y + 1, thread - (thread >> 3 & 0x1F1F1F));
  return c;
}

Canvas tapestry() {
  Canvas c(kWidth, kHeight);
  // manOfMetal() is the last of these, since his hand reaches into the next picture, which
  // theStone() must have painted by then.
  darkNight(c), theWatch(c), theWorks(c), theStone(c), manOfMetal(c);
  // The trees stand on the seams at 192 and 336 and hide them.
  treeOfLife(c, 191), treeOfLife(c, 336);
  groundAndBorders(c);
  ornament(c);
  // Stitching comes last, because the masks above look for plain colours and it darkens some of
  // the pixels.
  return stitched(c);
}

// No thread: real light.
Canvas stoneLight() {
  Canvas c(11, 15);
  // The same stone in other tones. Doubled, it is 22 by 30 pixels and fits over the woven one,
  // whose corner lies at 940, 50 in the whole cloth, or 332, 50 in the second part.
  stone(c, {5.5, 7.5}, {kYellow.base, kYellow.light, kWhite.light});
  return c.scaled(2);
}

Canvas ray() {
  Canvas c(64, 22);
  // From the longest and faintest to the shortest and strongest, so the ray is brightest at its
  // origin on the left. The widest fan opens 64 / 6 = 10.7 to either side and just fits the 22
  // rows.
  for (const auto& [reach, opacity] : {std::pair{64.0, 0.25}, {54, 0.45}, {42, 0.7}, {28, 0.9}})
    c.polygon({{0, 11}, {reach - 2, 11 - reach / 6}, {reach, 11}, {reach - 2, 11 + reach / 6}},
              veiled(kYellow.light, opacity));
  return c;
}

Canvas bricks() {
  Canvas c(96, 96, kInk.dark);
  for (int row = 0; row < 8; ++row)
    for (int x = row % 2 * -16; x < 96; x += 32) {
      // Odd rows begin at -16, so one brick is split between the edges, at -16 and at 80. The
      // remainder gives both halves the same number, 80 / 16 = 5. In row 1 that makes 5 + 1 = 6, a
      // warm brick at either end, and the pattern can be tiled.
      const bool isWarm = ((x + 96) % 96 / 16 + row * row) % 3 == 0;
      c.rect(x + 1, row * 12 + 1, 30, 10,
             Tones{kWine.dark, isWarm ? kWine.base : Color(0x443448), kInk.light});
    }
  c.specks(kWine.base, kWine.dark, 0.03, 1, 2), c.specks(0x443448, kWine.dark, 0.03, 2, 2);
  return c;
}

const Album::Page pages([] {
  // half is captured by value, so the function does not depend on the loop. Each part weaves the
  // whole cloth and keeps its own 608 pixels.
  for (const int half : {0, 1})
    picture(Sheet::intro, "tapestry_part_" + std::to_string(half + 1),
            [half] { return tapestry().cropped(half * kWidth, 0, kWidth, 2 * kHeight); });
  picture(Sheet::intro, "intro_stone_light", stoneLight);
  picture(Sheet::intro, "intro_ray", ray);
  picture(Sheet::intro, "bricks_pattern", bricks);
  picture(Sheet::intro, "intro_black_color_1", [] { return Canvas(4, 4, 0x000000); });
  picture(Sheet::intro, "intro_white_color_1", [] { return Canvas(4, 4, kWhite.base); });
});
}}  // namespace Tapestry
