// The town by the sea at dusk, the wasteland and the canyon.
#include <cmath>

#include "Album.h"
#include "backgrounds/Backdrop.h"
#include "backgrounds/Motifs.h"

namespace Desert { namespace {
constexpr Color kAir = 0xFFB8A0;
constexpr Tones kSea{0xB874A0, 0xCC84A4, 0xF4A8A8}, kClay{0x9A4A60, 0xC87868, 0xEEA880},
    kDune{0xB86460, 0xE89468, 0xFCBC80}, kRedRock{0x7E3552, 0xAB5252, 0xD47C60},
    kCactus{0x3C5458, 0x4C7864, 0x84A070}, kDome{0x104C9C, 0x0888BC, 0x48C8D4};

void onion(Canvas& c, double x, double foot, double radius, Tones tones) {
  // The bulge reaches 0.15 of the radius below the foot, so walls painted afterwards hide its
  // round underside. The pole ends 2.1 radii and 3 pixels above the foot: with radius 17 and foot
  // 40 that is y = 1.3, just within the picture.
  c.ellipse(x, foot - radius * 0.7, radius, radius * 0.85, tones);
  c.polygon({{x - radius * 0.55, foot - radius * 1.35},
             {x, foot - radius * 2.1},
             {x + radius * 0.55, foot - radius * 1.35}},
            tones.base);
  c.rect(x - 0.5, foot - radius * 2.1 - 3, 1, 5, tones.dark);
}

// Flat roofs from edge to edge; the lanes between them show the sea.
void quarter(Canvas& c, int foot, int size, int seed) {
  Dice dice(seed);
  // A roll of 0 leaves a lane one and a half sizes wide; otherwise the next house overlaps the
  // last by 2 pixels. The loop ends early enough for the widest house to fit: at size 28 in 384
  // pixels x stays below 342 and the width at most 42, so the edge of the picture cuts no house.
  for (int x = 2, width; x < c.width() - size * 3 / 2; x += width + (dice(0, 2) ? -2 : size * 3 / 2)) {
    width = dice(size, size * 3 / 2);
    const int top = foot - dice(size / 2, size * 3 / 2), look = dice(0, 3);
    // Look 0 carries a dome and look 1 battlements, and the rest stay flat. Both come before the
    // block, which covers the underside of the dome.
    if (look == 0) onion(c, x + width / 2.0, top, width * 0.3, kDome);
    for (int u = 0; look == 1 && u < width - 2; u += 6) c.rect(x + u, top - 3, 3, 3, kClay.light);
    block(c, x, top, width, c.height(), kClay), c.rect(x, top, width, 1, kClay.light);
    for (int u = 4; u < width - 3; u += 5) c.rect(x + u, top + 3, 2, 1, kRedRock.dark);
    // A new row of windows begins every 15 pixels, and one in which the roll is 0 is lit. The
    // lowest may hang over the foot, but the ground painted at the end covers that part.
    for (int y = top + 8; y < foot; y += 15)
      for (int u = 5; u < width - 7; u += 10)
        arch(c, x + u, y, size / 5, size / 3, dice(0, 3) ? kRedRock.dark : kSand.light);
  }
  // This has to come last: the houses were drawn far past the foot, and here everything from the
  // foot down becomes one plain surface.
  c.rect(0, foot, c.width(), c.height(), kClay.base), c.rect(0, foot, c.width(), 1, kClay.light);
}

// A tower of layered rock.
void mesa(Canvas& c, int x, int top, int half, double flare) {
  // The position is the seed, so a tower keeps its outline however often it is drawn and whatever
  // is drawn before it. Moving a tower therefore changes its shape as well.
  Dice dice(x);
  for (int y = top, left = 0, right = 0; y < c.height(); ++y) {
    // The ledges at both sides are rolled anew only every fifth row, which gives layers of rock
    // instead of a ragged edge.
    if ((y - top) % 5 == 0) left = dice(0, 2), right = dice(0, 2);
    // The first two rows widen by a pixel each to round the shoulders, and below row 18 the foot
    // spreads. With half 24 and flare 0.3, row 28 is 24 + 2 + 6.7 = 32.7 wide to each side. The
    // max is needed, as a negative number to the power of 1.35 is not a number.
    const double wide = half + std::min(y - top, 2) + std::pow(std::max(0, y - top - 18), 1.35) * flare;
    // Seams go by the row of the picture and not of the tower, so they run level through all the
    // towers of one picture.
    const bool isSeam = y % 13 == 0 || y % 13 == 3;
    c.rect(x - wide - left, y, 2 * wide + left + right, 1,
           y < top + 2 ? kRedRock.light
           : isSeam    ? mix(kRedRock.base, kRedRock.dark, 0.5)
                       : kRedRock.base);
    // The light comes from the left: a narrow bright edge there, and shade on the outer half of
    // the right side. The shade ends at x + wide + right, exactly where the row itself ends.
    c.rect(x - wide - left, y, 3 + right, 1, kRedRock.light),
        c.rect(x + wide * 0.5 + left, y, wide * 0.5 + right - left, 1, kRedRock.dark);
  }
}

void cactus(Canvas& c, double x, double height) {
  const double foot = c.height(), thick = 1 + height / 20;
  for (const double side : {-1.0, 1.0}) {
    // The arms leave the trunk at different heights, 0.35 of the height on the left and 0.55 on
    // the right. For a height of 46 with the foot at 54 the elbows lie at 37.9 and 28.7. The trunk
    // follows later and covers the joints.
    const double elbow = foot - height * (0.45 + side * 0.1);
    c.strip({{x, elbow, thick * 0.7},
             {x + side * thick * 2.6, elbow - 2, thick * 0.7},
             {x + side * thick * 3, elbow - height * 0.3, thick * 0.7}},
            kCactus);
  }
  c.strip({{x, foot, thick}, {x, foot - height, thick}}, kCactus),
      c.ellipse(x, foot - height - thick, 1.5, 1.2, kPink.base);
}

const Album::Page pages([] {
  const Pieces desert{"desert_bg_", kAir};
  const std::vector<std::pair<int, Color>> glow = {{84, 0xFFB49C}, {68, 0xFFC8A4}, {54, 0xFFDCB0}};
  desert(1, 128, 72, 0, [](Canvas& c) { water(c, 0, kSea); });
  // Captures by value, so that the painter has its own copy of the list and does not need the
  // local one to live on.
  desert(2, [=] { return horizon(glow, mix(kClay.base, kAir, 0.4), -30); });
  desert(3, 160, 65, 0, [](Canvas& sun) {
    // The centre lies at 80 but the picture ends at 65, so only the upper part of the disc is
    // kept, without its widest row. The bars that cross it get thicker downwards; they span all
    // 160 pixels and leave it to onArt to hold them within the disc.
    sun.ellipse(80, 80, 80, 79, 0xFFDCAC), sun.ellipse(80, 80, 78, 75, 0xFFECC4);
    for (const auto& [y, thick] : {std::pair(38, 1), {46, 1}, {53, 2}, {60, 2}})
      sun.onArt([&] { sun.rect(0, y, 160, thick, 0xFFDCAC); });
  });
  desert(4, 384, 40, 0.62, [](Canvas& c) { quarter(c, 36, 14, 2); });
  desert(5, 384, 124, 0.4, [](Canvas& c) { quarter(c, 66, 28, 5); });
  desert(6, 22, 110, 0.48, [](Canvas& c) {  // a tower
    // The dome goes first and the narrow upper part after it, then the wide shaft; the two rings
    // follow, the upper one over the joint at 42.
    onion(c, 11, 22, 7, kDome), block(c, 6, 22, 10, 20, kClay, 1), block(c, 4, 42, 14, 68, kClay),
        arch(c, 9, 26, 4, 8, kSand.light);
    for (const int y : {38, 70}) pipe(c, 1, y, 20, 5, kClay), arch(c, 9, y + 12, 3, 8, kRedRock.dark);
  });
  desert(7, 80, 84, 0.52, [](Canvas& c) {  // a palace
    onion(c, 40, 40, 17, kDome), block(c, 24, 39, 32, 10, kClay), block(c, 4, 48, 72, 36, kClay);
    for (const int x : {10, 70}) onion(c, x, 48, 7, kDome);
    for (int x = 10; x < 70; x += 13) arch(c, x, 55, 8, 18, kRedRock.dark);
  });
  desert(8, 72, 80, 0.4, [](Canvas& c) { palm(c, 32, 80, 58, 5, kCactus); });
  desert(9, 48, 34, 0.36, [](Canvas& c) {  // a stall
    for (const int x : {4, 42}) c.rect(x, 6, 2, 28, kBark.dark);
    for (int i = 0; i < 8; ++i)
      c.rect(i * 6, 2, 6, 7, i % 2 ? kWhite.base : kPlum.light),
          c.ellipse(i * 6 + 3, 9, 3, 2.5, i % 2 ? kWhite.base : kPlum.light);
    // The heaps are whole balls around y = 25. The counter painted after them begins at that row
    // and hides their lower halves.
    for (const auto& [x, spice] : {std::pair(13, kRed), {24, kLeaf}, {35, kPlum}})
      c.ellipse(x, 25, 5, 5, spice);
    pipe(c, 3, 25, 42, 9, kBrown);
  });
  desert(10, 384, 90, 0.64, [](Canvas& c) {
    dunes(c, {{200, 8, 4}, {60, 2, 3.4}, {320, 10, 3.6}, {130, 20, 4}}, kDune);
  });
  desert(11, 384, 90, 0.42, [](Canvas& c) {
    dunes(c, {{110, 6, 4.6}, {290, 2, 4.2}, {10, 16, 5}, {200, 18, 5}}, kDune),
        c.specks(kDune.base, kDune.light, 0.03, 2, 5);
  });
  desert(12, 170, 76, 0.62, [](Canvas& c) {  // pyramids
    for (const auto& [x, top] : {std::pair(126.0, 34.0), {68.0, 10.0}}) {
      // As wide to each side as it is high, so the slopes are at 45 degrees. The smaller pyramid
      // is painted first and the larger one overlaps it.
      const double half = 76 - top;
      c.polygon({{x - half, 76}, {x, top}, {x + half, 76}}, kRedRock.base),
          c.polygon({{x - half, 76}, {x, top}, {x + half / 3, 76}}, kDune.base);
      // Courses are drawn across the full width, but within keeps them to the colour of the lit
      // face, so the shaded side stays plain. The tops lie 24 pixels apart, a multiple of 6, which
      // puts the courses of both pyramids on the same rows.
      c.within({kDune.base}, [&] {
        for (int y = top + 10; y < 76; y += 6) c.rect(x - half, y, 2 * half, 1, kDune.dark);
      });
      c.onArt([&] { c.rect(x - 8, top, 16, 7, kSand.light); });
    }
  });
  desert(13, 36, 54, 0.42, [](Canvas& c) { cactus(c, 18, 46); });
  desert(14, 20, 26, 0.56, [](Canvas& c) { cactus(c, 10, 20); });
  desert(15, [=] { return horizon(glow, mix(kDune.dark, kAir, 0.42)); });
  desert(16, [] { return Canvas(4, 4, 0xFFDCB4); });  // the sun on the water
  desert(17, [] { return skyColumn(64, {{0, 0x9A68A4}, {12, 0xBC78A4}, {26, 0xDC8CA0}, {42, 0xFFA497}}); });
  for (const int width : {120, 64})
    desert(width == 120 ? 18 : 19, width, 12, 0, [=](Canvas& c) {
      // Each pool is a light ellipse with a darker one over it that is 2 pixels narrower to each
      // side and one higher, which leaves a bright rim along the lower edge. At a width of 120 the
      // larger pool spans 1.2 to 118.8 and just fits.
      for (const auto& [x, y, share] : {std::tuple(0.42, 4, 0.26), {0.5, 8, 0.49}})
        c.ellipse(width * x, y + 1, width * share, 3, 0xFFD0B0),
            c.ellipse(width * x, y, width * share - 2, 2.5, 0xEC98A0);
    });
  desert(20, 130, 50, 0.3, [](Canvas& c) {  // the bones of something huge
    for (int i = 0; i < 6; ++i) {
      // A parabola for the back: ribs 1 and 2 are the highest at 6.4, rib 0 starts at 9.6 and the
      // last one at 25.6, so the body falls away to the right.
      const double x = 46 + i * 13, top = 6 + (i - 1.5) * (i - 1.5) * 1.6;
      c.strip({{x + 4, top, 2}, {x - 4, top + 14, 2}, {x, 50, 1.2}}, kPeach.light),
          c.ellipse(x + 5, top, 7, 3, kPeach);
    }
    c.polygon({{0, 46}, {4, 32}, {24, 20}, {38, 24}, {38, 48}}, kPeach),
        c.ellipse(24, 31, 4, 4, kRedRock.dark),
        c.strip({{32, 22, 2.5}, {36, 10, 1.5}, {32, 3, 0.6}}, kPeach.light);
    for (int x = 5; x < 24; x += 4) c.rect(x, 41, 2, 4, kRedRock.dark);
  });
  desert(21, 384, 110, 0.68, [](Canvas& c) {
    // The feet spread past the edge and have to come in again at the other side. The tower at 320
    // is about 14 + 2 + 117 = 133 wide to the right in the lowest row and reaches 453, while the
    // picture ends at 384.
    seamless(c, [&] {
      mesa(c, 50, 14, 26, 0.3), mesa(c, 104, 4, 4, 0.25), mesa(c, 210, 22, 38, 0.4), mesa(c, 320, 8, 14, 0.3);
    });
  });
  desert(22, 256, 124, 0.48, [](Canvas& c) {
    seamless(c, [&] { mesa(c, 40, 6, 24, 0.3), mesa(c, 190, 22, 18, 0.4), mesa(c, 120, 52, 40, 0.5); });
  });
  desert(23, 44, 70, 0.42, [](Canvas& c) { mesa(c, 22, 12, 2, 0.05), c.ellipse(21, 8, 15, 6, kRedRock); });
  desert(24, 110, 64, 0.54, [](Canvas& c) {
    // The second arch cuts the hole with kClear. It begins 3 pixels further right and 2 lower than
    // the dark one but ends at the same right edge, so a rim of shade stays at the left and the
    // top.
    mesa(c, 55, 2, 36, 0.07), arch(c, 32, 14, 46, 60, kRedRock.dark), arch(c, 35, 16, 43, 60, kClear);
  });
  desert(25, 84, 64, 0.52, [](Canvas& c) {  // what is left of a road
    block(c, 22, 16, 12, 48, kStone), c.polygon({{0, 10}, {56, 10}, {52, 14}, {57, 19}, {4, 19}}, kStone);
    c.placed({{60, 20}, 1.1}, [&] { pipe(c, 0, -4, 50, 8, kStone); });
    c.rect(2, 4, 46, 1, kStone.dark);
    for (int x = 4; x < 50; x += 7) c.rect(x, 4, 1, 6, kStone.dark);
  });
  desert(26, 54, 14, 0.55, [](Canvas& c) {  // a caravan
    // A letter without an entry in the colour list, here the dot, is a gap. The animals are 14
    // pixels wide and 19 apart, so the last one ends at 52 of 54.
    for (const int x : {0, 19, 38})
      c.pixels(x, 2,
               {"cc............", "ccc...c..c....", "..c..cccccc...", "..ccccccccccc.", "...cccccccccc.",
                ".....cccccc.c.", ".....c.c..cc..", ".....c.c..c.c.", "....c..c..c.c.", "....c..c..c..c"},
               {{'c', kRedRock.dark}});
  });
  stars("desertStarBackground", 0xE4F4FF, 0xFFE0F0, 0xBC78A4);

  // The storm blows in front of the cats, so they show through it. Its edge tells how high it has risen.
  const Pieces storm{"sand_wind_"};
  constexpr Color kVeil = veiled(0xE8A078, 0.16), kCrest = 0x8C3C50;
  storm(1, 320, 24, 0, [](Canvas& c) {
    const Ridge front{320, 9, {0, 0, 3, 0, 2, 1}, 2}, behind{320, 5, {0, 1, 0, 3, 0, 1}, 1};
    // The bands of the front ridge take 2, 4 and 18 - top rows, which always ends at the lower
    // edge of 24. The lowest band has the colour that fills piece 2, so the storm can go on below
    // without a change of tone; top must not exceed 18.
    for (int x = 0; x < 320; ++x) {
      const int top = front.at(x), far = behind.at(x);
      c.rect(x, far, 1, 24 - far, veiled(kCrest, 0.12));
      c.rect(x, top, 1, 2, veiled(kCrest, 0.62)), c.rect(x, top + 2, 1, 4, veiled(0xB85C54, 0.36)),
          c.rect(x, top + 6, 1, 18 - top, kVeil);
    }
    Dice dice(2);
    for (int i = 0; i < 30; ++i) {
      // Rolled outside the lambda, so that however often seamless runs it, it draws the same
      // streak. This matters at the edge: a streak may start near 320 and be up to 26 long, and
      // its two parts must match.
      const Rectangle streak(dice(0, 320), dice(2, 23), dice(6, 26), 1);
      seamless(c,
               [&] { c.rect(streak.x, streak.y, streak.width, 1, veiled(i % 3 ? 0xFFE8C0 : kCrest, 0.6)); });
    }
  });
  storm(2, [] { return Canvas(4, -kDeep, kVeil); });
  clip(Sheet::background, "dragonBackgroundDesertSpriteAnim_", 3, [](int frame) {
    Canvas c(32, 32);
    // The wing tip goes from 3 over 14 to 25, from above the body to below it, while the body
    // rises by a pixel per frame as if lifted by the beat. One wing is painted before the body and
    // one after it, which sets them behind and in front.
    const double tip = 3 + frame * 11, y = 17 - frame;
    c.polygon({{12, y}, {12, tip + 1}, {18, y}}, kWine.light);
    c.strip({{5, y - 4, 1.6}, {9, y - 2, 1}, {15, y + 1, 2.8}, {23, y + 1, 1}, {30, y - 2 + frame * 2, 0.5}},
            kRed.dark);
    c.rect(1, y - 4, 4, 2, kRed.dark), c.line({6, y - 6}, {8, y - 8}, kSand.light),
        c.dot(4, y - 5, kYellow.light);
    c.polygon({{12, y}, {16, tip}, {25, (tip * 2 + y) / 3}, {21, (tip + y) / 2}, {20, y}}, kPlum.light);
    return hazed(c, kAir, 0.25);
  });

  const Pieces home{"desert_house_background_", 0xD8988C};
  home(1, 64, 64, 0.72, [](Canvas& c) { masonry(c, 32, 16, kClay, 3); });
  home(2, 44, 62, 0.15, [](Canvas& c) {  // a window on the evening
    // The frame is a clay dome and wall, and the opening is the same shape painted smaller on top,
    // which leaves 4 pixels of frame at each side.
    onion(c, 22, 44, 20, kClay.light), c.rect(4, 34, 36, 26, kClay.light), onion(c, 22, 42, 16, 0xE890A0),
        c.rect(8, 32, 28, 26, 0xFFC8A4);
    // The sun is a full disc around y = 48; the sea begins at that row and covers its lower half.
    c.ellipse(22, 48, 8, 8, 0xFFECC4), c.rect(8, 48, 28, 10, kSea.base), c.rect(16, 50, 12, 1, 0xFFDCB4),
        pipe(c, 0, 58, 44, 4, kClay);
  });
  home(3, 36, 56, 0.42, [](Canvas& rug) {
    rug.rect(3, 2, 30, 50, kPlum.base), rug.rect(5, 4, 26, 46, kSand.dark),
        rug.rect(6, 5, 24, 44, kPlum.light), pipe(rug, 0, 0, 36, 3, kBrown);
    // The rings must go from the largest to the smallest, as each diamond is filled and would bury
    // those inside it.
    for (const double y : {16.0, 38.0})
      for (const auto& [r, color] : {std::pair(10.0, kNavy.light), {6.0, kSand.base}, {3.0, kTeal.base}})
        rug.polygon({{18 - r, y}, {18, y - r}, {18 + r, y}, {18, y + r}}, color);
    for (int x = 3; x < 33; x += 2) rug.rect(x, 52, 1, 4, kSand.base);
  });
  home(4, 56, 28, 0.42, [](Canvas& c) {  // jars and peppers
    for (const auto& [x, r, glaze] :
         {std::tuple(9, 6, kDome), {23, 4, kSand}, {35, 5, kBrown}, {48, 4, kTeal}})
      c.ellipse(x, 17 - r, r, r, glaze), c.rect(x - 2, 14 - 2 * r, 4, 4, glaze.dark);
    pipe(c, 0, 17, 56, 3, kBrown);
    for (int x = 12; x < 48; x += 7)
      c.dot(x, 20, kGreen.base), c.strip({{x + 0.5, 22, 1.4}, {x + 1.5, 27, 0.5}}, kRed.dark);
  });
  home(5, 64, 84, 0.5, [](Canvas& tiles) {
    tiles.rect(0, 0, 64, 84, kDome.base), pipe(tiles, 0, 0, 64, 4, kSand);
    // Four tiles of 16 fill the width of 64 exactly, so the pattern goes on when the piece is laid
    // side by side. The diamonds reach 7 of the 8 pixels to the edge of their tile, which leaves a
    // joint of 2.
    for (double y = 12; y < 84; y += 16)
      for (double x = 8; x < 64; x += 16)
        tiles.polygon({{x - 7, y}, {x, y - 7}, {x + 7, y}, {x, y + 7}}, kDome.light),
            tiles.rect(x - 2, y - 2, 4, 4, kDome.dark);
  });
  home(6, 64, 24, 0.38, [](Canvas& c) {  // tea among cushions
    c.ellipse(12, 19, 12, 5, kPlum), c.ellipse(11, 12, 9, 4, kOrange), c.ellipse(54, 19, 10, 5, kRed),
        pipe(c, 24, 15, 20, 3, kBrown), c.rect(32, 18, 4, 6, kBrown.dark);
    // The dome shape serves as the teapot here; its foot at 15 is the upper edge of the table.
    onion(c, 34, 15, 4, kSilver), c.line({30, 12}, {27, 8}, kSilver.base);
  });
  clip(Sheet::background, "desertLightBackgroundSpriteAnim_", 2, [](int frame) {
    Canvas c(32, 48);
    // The glow is painted first so that chain and lantern lie over it. It grows by one pixel in
    // the second frame, when the glass brightens as well, and the lamp flickers.
    c.ellipse(16, 31, 14 + frame, 14 + frame, veiled(0xFFE8B0, 0.22)), c.rect(15, 0, 1, 24, kBark.dark),
        onion(c, 15.5, 28, 4, kBrown.dark);
    c.polygon({{10, 28}, {21, 28}, {18, 38}, {13, 38}}, kBrown.dark),
        c.polygon({{12, 29}, {19, 29}, {17, 36}, {14, 36}}, frame ? kSand.light : kOrange.light);
    return c;
  });
});

// The three strings join into one, so 1 to 4 get the numbers 21 to 24 and M to v get 25 to 30. New
// letters belong at the end, since one put in between would shift the number of each letter after
// it. The dot holds place 16, which no row can ask for.
const Backdrop::Legend kLegend = {{"DesertBackground",
                                   "wsSqQTKPmdDYCcz.ULlB"
                                   "1234"
                                   "MRHAEv"},
                                  {"DeserthouseBackground", "hFrJtu"},
                                  {"DeserthouseLightBackground", "i"}};
// The star rows are 20 and 19 letters long, which makes periods of 320 and 304 pixels. Both repeat
// within a wide view, but out of step, so the sky does not look tiled.
const Backdrop::Rows kEvening = {{kSkyLayer, 0, "U"},
                                 {kSkyLayer, 5, ".1...4..2....3...2.."},
                                 {kSkyLayer, 18, "2..4.....2.1....4.."},
                                 {kSkyLayer, 37, ".L...........l.........."}};

// The 255 dots after a letter stretch its row to 256 * 16 = 4096 pixels, so a second sun shows
// only in rooms wider than 3904. The downward rows overlap on purpose: with Q 124 pixels high and
// repeated every 46, each storey covers all but the upper 46 of the one before, since later
// storeys are added later. kEvening has to stand first in its sums to remain behind the land, and
// above this definition in the file to be filled in time.
const Backdrop::Page backdrops{
    // The sun stays in the middle of the view where layer 0 does not scroll sideways.
    {"desert", BackgroundIds::DESERT, kLegend,
     kEvening + Backdrop::Rows{{0, kDeep, "s"},
                               {0, -36, "w"},
                               {0, 36, "S" + std::string(255, '.')},
                               {1, -12, "..T.......................K......T...."},
                               Backdrop::downwards(1, -62, "Q", 46),
                               {2, -2, "P.....m......P<...............m.."}}},
    {"bazaar", BackgroundIds::DESERT, kLegend,  // the town climbs its hill
     kEvening + Backdrop::Rows{{0, kDeep, "s"},
                               {0, 44, "S" + std::string(255, '.')},
                               {0, 26, "......K.............T.........K<......"},
                               {0, 10, "q"},
                               {1, 0, "T............K..............T<....K....."},
                               Backdrop::downwards(1, -50, "Q", 46),
                               {2, -2, "..........P............m............P<"}}},
    {"desert_edge", BackgroundIds::DESERT, kLegend,  // the last palms, and where the road leads
     kEvening + Backdrop::Rows{{0, kDeep, "z"},
                               {0, 28, "S" + std::string(255, '.')},
                               {0, 12, ".........Y" + std::string(246, '.')},
                               {0, -54, "d"},
                               {0, 14, ".....v" + std::string(60, '.')},
                               Backdrop::downwards(1, -76, "D", 44),
                               {1, -6, "P........c..................P<.......C......"}}},
    {"desert_house",
     BackgroundIds::DESERT,
     kLegend,
     {{0, 0, "h", 64},
      {0, -62, "t"},
      {0, 30, "..F......r......F......."},
      {0, 52, "............J.......J..."},
      {1, 128, "......i.......i..."},
      {1, 0, "....u..........u<..."}}},
    {"wasteland", BackgroundIds::WASTELAND, kLegend,
     kEvening + Backdrop::Rows{{0, kDeep, "z"},
                               {0, 14, "...........Y...................A......"},
                               {0, -52, "d"},
                               {0, 12, "..v....c..........c......"},
                               {1, -4, "....E...................B..............."},
                               Backdrop::downwards(1, -68, "D", 44),
                               Backdrop::downwards(1, -70, ".......c..........H......c.", 88),
                               {1, -4, "C...............C<...H......"}}},
    {"canyon", BackgroundIds::WASTELAND, kLegend,
     kEvening + Backdrop::Rows{{0, kDeep, "z"},
                               {0, -30, "M"},
                               {0, -66, "d"},
                               {1, -60, "R"},
                               {1, -4, ".......H.....C.........c.."},
                               Backdrop::downwards(1, -86, "D", 44)}}};
}}  // namespace Desert
