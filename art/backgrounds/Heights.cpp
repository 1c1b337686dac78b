// High up in the mountains: towers of rock, a pass over the clouds, the last station before them, and the
// frozen peak by night.
#include <cmath>

#include "Album.h"
#include "backgrounds/Backdrop.h"
#include "backgrounds/Motifs.h"
#include "tiles/Crag.h"

namespace Heights { namespace {
// Paints mountain scenery for several times of day and lays it out as eight backdrops. The helpers
// draw on a canvas that they are given: tower grows rock from noise that a seed fixes, and
// cloudSea, aurora, moon and bridge add what surrounds it. The lambda of pages numbers 33 pieces
// under one stem, changing the air colour from group to group, and kLegend gives them letters in
// that same order. The rows in backdrops then name pieces by these letters, so numbers, letters
// and rows have to change together.
constexpr Color kAir = 0xC4E8EC, kRose = 0xF4CCC8, kEvening = 0xF0A48C, kBlueNight = 0x345CAC,
                kLamp = 0xFFD08C;
constexpr Tones kRock{0x44548C, 0x7488B4, 0xD0D0D8}, kShadedRock{0x3C4C84, 0x586CA0, 0x8498C4},
    kAlp{0x2C7C68, 0x54A868, 0xA4D880}, kPine{0x0C5450, 0x1C7C60, 0x4CA868},
    kGlow{0x6C5C9C, 0xB07CA4, 0xFFC8B0}, kFrost{0x3C5CB4, 0x7498DC, 0xB8D0F4},
    kNightRock{0x101C5C, 0x203C88, 0x5078C0}, kNightPine{0x0C1C50, 0x18387C, 0x3468B0};

// A tower of broken rock. Without a top it goes on upwards and downwards.
struct Tower {
  // Half is the plain distance from the middle to an edge. Noise changes it, scaled to a fifth of
  // half but to no more than 11 pixels: 10 for a half of 50, and 11 for one of 62.
  double middle, half;
  int seed;
  Tones rock, cover;
  Tones trees = kPine;
  // Any negative value means a tower without a top, at full width in all its rows.
  double top = -1;
  double grows = 90;  // so far below its top it is as wide as it gets
};
// A sheet of facets is painted first, then the tower is cut from it row by row with its light and
// shade, and ledges are noted on the way for the trees that come last.
void tower(Canvas& c, const Tower& tower) {
  // An endless tower needs a height that both numbers divide, or its lower edge will not meet its
  // upper one. The 384 used here gives 16 rows of facets and 24 steps.
  constexpr int kFace = 24, kStep = 16;
  const int height = c.height();
  const auto reach = [&](int y, int side) {
    // Rows wrap round, so y = -1, which the first row asks for as its predecessor, belongs to the
    // last step.
    const int step = (y + height) % height / kStep;
    // The power makes the tower widen quickly at first: with 90 rows to grow, it has about 0.62 of
    // its width after 45 of them, not a half.
    const double share =
        tower.top < 0 ? 1 : std::pow(std::clamp((y - tower.top) / tower.grows, 0.0, 1.0), 0.7);
    // Ledges lie flat; below them the rock runs in aslant.
    const double own = grain(tower.seed + side * 9, step),
                 next = grain(tower.seed + side * 9, (step + 1) % (height / kStep)),
                 under = std::clamp((y + height) % kStep / 10.0 - 0.6, 0.0, 1.0);
    // If the next step is narrower, the edge starts to run in after row 6 of 16, reaches the next
    // width at row 10 and goes on past it. From own 0.8 and next 0.4 it comes to -0.1 at row 15,
    // and the next step juts out again from there to 0.4. This undercut is what makes a ledge. If
    // the next step is wider, the edge stays as it is.
    return share * (tower.half + std::min(tower.half * 0.2, 11.0) *
                                     (next < own ? std::lerp(own, next, 2.5 * under) : own));
  };
  const double widest = tower.half * 1.25;
  std::vector<Crag::Tip> tips;
  for (int row = -1; row <= height / kFace; ++row)
    for (int column = 0; column < 2 * widest / kFace + 1; ++column) {
      // One row of facets lies beyond each end, and it borrows the noise of the row that it
      // continues: with 16 rows, -1 becomes 15 and 16 becomes 0. The facets cut by the top edge
      // thus match those at the bottom.
      const int same = (row + height / kFace) % (height / kFace);
      const double u = grain(column + tower.seed, same), v = grain(same + 31, column + tower.seed);
      tips.push_back({(column + 0.5 + 0.4 * u + same % 2 * 0.5) * kFace, (row + 0.5 + 0.4 * v) * kFace,
                      17 + 6 * u, 0.5 * v});
    }
  Canvas faces(2 * widest + 2, height);
  Crag::paint(faces, tips, tower.rock, 0.5);
  std::vector<Point> ledges;
  for (int y = std::max(tower.top, 0.0); y < height; ++y) {
    // The spine parts the lit side from the shaded one, some way right of the middle. Its noise
    // changes once in seven rows, which gives the edge its jags.
    const double left = tower.middle - reach(y, 0), right = tower.middle + reach(y, 1),
                 spine = std::lerp(left, right, 0.62 + 0.08 * grain(tower.seed, y / 7));
    for (int x = left; x < right; ++x) {
      const Color face = faces.at(x - tower.middle + widest, y);
      // Light falls from the left: two bright pixels at the edge, plain rock up to the spine, and
      // darker rock behind it.
      const Color color = x < left + 2 ? mix(face, tower.rock.light, 0.6)
                          : x > spine  ? mix(face, tower.rock.dark, 0.55)
                                       : face;
      seamless(c, [&] { c.dot(x, y, color); });
    }
    // A ledge grows where the edge has moved out by more than two pixels since the row above, and
    // just at the start of a step. The slope further down cannot set one off.
    const double leftBefore = tower.middle - reach(y - 1, 0), rightBefore = tower.middle + reach(y - 1, 1);
    const auto ledge = [&](double from, double to) {
      seamless(c, [&] {
        c.rect(from, y - 1, to - from, 2, tower.cover.light),
            c.rect(from, y + 1, to - from, 2, tower.cover.base),
            c.rect(from + 2, y + 3, to - from - 3, 1, tower.cover.dark);
      });
      // Ledges of seven pixels or less stay bare, as a pine would find no room there.
      if (to - from > 7) ledges.push_back({(from + to) / 2, y + 0.0});
    };
    if (leftBefore - left > 2 && y % kStep == 0) ledge(left, leftBefore + 2);
    if (right - rightBefore > 2 && y % kStep == 0) ledge(rightBefore - 2, right);
  }
  // The trees wait until all the rock is painted, so that no later row covers them. Their height
  // comes from the place itself and is the same each time the picture is made.
  for (const Point& at : ledges)
    seamless(c, [&] { pine(c, at.x, at.y, 13 + 5 * grain(at.x, at.y), tower.trees); });
}

// A bridge of ropes that joins its other end at the far side of the picture.
void bridge(Canvas& c, Point from, Point to, Tones wood) {
  garland(c, {from.x, from.y - 9}, {to.x, to.y - 9}, 12, wood.dark);
  garland(c, from, to, 14, wood.dark);
  for (int x = from.x; x < to.x; x += 4) {
    // Sag is a parabola, 0 at both ends and 1 in the middle. The hand rope hangs 12 at most and
    // the planks 14, so a post is 9 + 2 * sag long: in the middle it goes from 3 to 14 below the
    // start.
    const double t = (x - from.x) / (to.x - from.x), sag = 4 * t * (1 - t);
    c.rect(x, from.y + 14 * sag - 1, 3, 2, wood.base);
    if (x % 3 == 0) c.rect(x, from.y - 9 + 12 * sag, 1, 9 + 2 * sag, wood.dark);
  }
}

void moon(Canvas& c, double x, double y, double radius, Color sky) {
  // The wide, faint ring has to come before the narrow, stronger one, and the disc after both.
  for (const auto& [more, share] : {std::pair(9, 0.14), {5, 0.26}})
    c.ellipse(x, y, radius + more, radius + more, mix(sky, 0xE0E8FF, share));
  c.ellipse(x, y, radius, radius, {0xB4BCE4, 0xE0E6F8, 0xFFFFFF});
  // Craters are given in shares of the radius and grow with the moon. For a radius of 19 the first
  // lies 5.7 to the right and 3.8 up, and is 3.8 in radius.
  for (const auto& [u, v, size] : {std::tuple(0.3, -0.2, 0.2), {-0.25, 0.35, 0.16}, {0.15, 0.45, 0.1}})
    c.ellipse(x + u * radius, y + v * radius, size * radius, size * radius, 0xC4CCEC);
}

// Curtains of light. They join at both ends.
void aurora(Canvas& c, double line, double tall, Color low, Color high, double phase) {
  const double width = c.width();
  for (int x = 0; x < width; ++x) {
    // Every wave fits a whole number of times into the width: once, three times and five times. A
    // broken factor would leave a step where the two ends meet. Three columns out of nine are
    // shortened to look like folds.
    const double t = kTurn * x / width, foot = line + 11 * std::sin(t + phase) + 6 * std::sin(3 * t - phase),
                 length = tall * (0.7 + 0.3 * std::sin(5 * t + phase)) * (x / 3 % 3 ? 1 : 0.84);
    for (int y = foot - length; y < foot; ++y) {
      // The light thins out in four steps from the foot upwards, and the colour changes once, at
      // 45 percent of the length.
      const double up = (foot - y) / length;
      c.dot(x, y, veiled(up < 0.45 ? low : high, up < 0.12 ? 0.62 : up < 0.3 ? 0.46 : up < 0.6 ? 0.3 : 0.14));
    }
  }
}

void cloudSea(Canvas& c, int line, Tones clouds, int seed) {
  Dice dice(seed);
  for (const int row : {0, 1, 2}) {
    std::vector<Ball> all;
    for (int x = 0; x < c.width() - 12; x += 26)
      all.push_back({x + dice(0, 10) + row * 9.0, line + row * 15.0 + dice(-3, 4), dice(15, 24) + row * 2.0});
    cloudRow(c, all, clouds, 0.55);
    // A flat body below the puffs hides the row behind. Each row lies 15 lower than the last, so
    // the front one has to come last.
    c.rect(0, line + row * 15 + 10, c.width(), c.height(), clouds.base);
  }
}

const Album::Page pages([] {
  // The chimney lies in the shade, so that white winds stand out.
  const Pieces shade{"alpine_bg_", 0x4C7CB4};
  shade(1, [] {
    return skyColumn(260,
                     panes({{0, 0x3C74B0}, {26, 0x4C88BC}, {52, 0x609CC8}, {80, 0x78ACD0}}, kDaySky, 0.2));
  });
  shade(2, 384, 260, 0.6, [](Canvas& c) {  // towers that stand in the clouds
    // The three slim towers stand behind the two broad ones and are therefore painted first. The
    // fields go by position, as in Tower, with the top and the 60 rows of growth at the end.
    for (const auto& [x, half, top, seed] :
         {std::tuple(40, 15, 96, 3), {196, 20, 74, 5}, {318, 14, 110, 8}, {110, 25, 30, 2}, {268, 30, 12, 7}})
      tower(c, {double(x), double(half), seed, kShadedRock, kAlp, kPine, double(top), 60});
    // The clouds come after the towers and bury their feet, which would otherwise run down to the
    // edge of the picture.
    cloudSea(c, 190, {0x8CB4D8, 0xA4C4E0, 0xB8D4E8}, 4);
  });
  shade(3, 384, 384, 0.42, [](Canvas& c) {  // and near ones, without an end
    tower(c, {74, 46, 4, kShadedRock, kAlp}), tower(c, {262, 62, 11, kShadedRock, kAlp});
    // Before noise the towers end at 74 + 46 = 120 and begin at 262 - 62 = 200. The ropes start at
    // 118 and stop at 206, so they are tied to rock and not to air.
    bridge(c, {118, 150}, {206, 158}, kWood);
    garland(c, {118, 330}, {204, 322}, 16, kWood.dark,
            {kRed.light, kWhite.base, kSky.dark, kLeaf.base, kPink.base});
    Canvas hut(34, 26);
    cottage(hut, 6, 26, {22, 13, kWood, kRed, kNavy.light, false, 0.5});
    // The hut is 26 high, and set at 186 it stands on 212, where the beam begins; the struts start
    // below that at 215. These numbers move together.
    c.stamp(hut, 76, 186), c.rect(70, 212, 46, 3, kWood.dark);
    for (const int x : {78, 104}) c.line(Point(x, 215), Point(x - 6, 224), kWood.dark);
  });
  // The stem stays the same and the air changes. As all groups share the stem, the numbers run on
  // from one to the next and none may be used twice.
  const Pieces day{shade.stem, kAir};
  day(4, 88, 384, 0.6, [](Canvas& c) {  // a needle over the meadows, and who has climbed it
    // With its top at 14 and 240 rows to grow, the needle reaches its full width at y 254 and
    // keeps it down to the edge.
    tower(c, {42, 30, 6, kRock, kAlp, kPine, 14, 240});
    c.ellipse(42, 17, 9, 3, kAlp);
    c.ellipse(43, 10, 5, 3, kWhite.base), c.rect(39, 11, 1, 5, kWhite.dark),
        c.rect(46, 11, 1, 5, kWhite.dark), c.ellipse(38, 7, 2, 2, kWhite.base),
        c.strip({{38, 5, 0.6}, {41, 3, 0.6}, {42, 6, 0.6}}, kBark.base);
  });
  day(5, 72, 240, 0.64, [](Canvas& c) { tower(c, {35, 22, 9, kRock, kAlp, kPine, 2, 120}); });

  const Pieces pass{day.stem, kRose};
  pass(6, [] {
    return skyColumn(
        260, panes({{0, 0x7CA4DC}, {24, 0xA4B4E0}, {46, 0xD0C0DC}, {70, 0xF4CCC8}, {84, 0xFCDCC4}}, kDaySky));
  });
  pass(7, [] { return horizon({{50, 0xFFECD0}}, 0xF0E4EC); });
  pass(8, 384, 150, 0.36, [](Canvas& c) {  // the summits, near enough to touch
    mountains(c, {{60, 40, 0.8}, {330, 34, 0.9}, {196, 4, 0.75}, {120, 58, 1}, {280, 62, 1}}, kGlow, 62,
              {0x98A0E0, 0xFFDCD4, 0xFFF4E8});
  });
  pass(9, 384, 120, 0, [](Canvas& c) { cloudSea(c, 22, {0xD8B8D8, 0xF4DCE0, 0xFFF4EC}, 9); });
  pass(10, 200, 60, 0.3, [](Canvas& c) {  // who has been here before has left a flag and a stone
    for (const int x : {10, 96, 182}) c.rect(x, x == 96 ? 4 : 12, 2, 60, kBark.base);
    const std::vector<Color> flags{0x5C9CD8, 0xFFF4EC, 0xE86C7C, 0x6CB890, 0xFFC088};
    // The ropes are tied to the middle of the posts, which are two wide: 11, 97 and 183 for posts
    // at 10, 96 and 182.
    garland(c, {11, 13}, {97, 6}, 9, kBark.base, flags), garland(c, {97, 6}, {183, 13}, 9, kBark.base, flags);
  });

  const Pieces station{day.stem, kEvening};
  station(11, [] {
    return skyColumn(260, {{0, 0x503C84}, {22, 0x74488C}, {44, 0xA4588C}, {66, 0xD87484}, {88, 0xF49C80}});
  });
  station(12, [] {
    return horizon({{88, 0xF49C80}, {66, 0xFFB888}, {44, 0xFFD09C}, {24, 0xFFE4B4}}, 0xA85C6C);
  });
  station(13, 72, 72, 0, [](Canvas& c) {  // the sun goes with Laal
    for (const auto& [radius, color] : {std::pair(35, 0xF8AC84), {29, 0xFFC08C}, {23, 0xFFE8C0}})
      c.ellipse(36, 36, radius, radius, color);
    for (const int y : {42, 48, 53}) c.rect(10, y, 52, y / 20, 0xFFC08C);
  });
  station(14, 384, 96, 0.42, [](Canvas& c) {  // where the rails go
    mountains(c, {{300, 18, 0.9}, {352, 6, 0.8}, {250, 34, 1}, {24, 28, 0.9}}, {0x5C3C80, 0x885090, 0xD08098},
              40, {0x9C78B8, 0xF0B4B4, 0xFFE0CC});
    c.rect(0, 76, 384, 20, 0x9C5484), c.rect(0, 76, 384, 2, 0xF0987C);
  });
  station(15, 384, 70, 0.2, [](Canvas& c) {
    dunes(c, {{60, 14, 5}, {240, 6, 4.8}, {330, 20, 5}}, {0x74386C, 0xB0587C, 0xF09480});
    for (const auto& [x, y, tall] : {std::tuple(96, 40, 24), {180, 34, 16}, {296, 36, 28}}) {  // cacti
      // The numbers in the list are ints, and adding 0.0 makes doubles of them, since braces do
      // not allow that narrowing by themselves.
      c.strip({{x + 0.0, y + 0.0, 2.4}, {x + 0.0, y - tall + 0.0, 2.2}}, 0x5C3468);
      c.strip(
          {{x + 0.0, y - tall * 0.4, 1.6}, {x + 7.0, y - tall * 0.45, 1.6}, {x + 7.0, y - tall * 0.8, 1.5}},
          0x5C3468);
      c.strip(
          {{x + 0.0, y - tall * 0.3, 1.6}, {x - 6.0, y - tall * 0.35, 1.6}, {x - 6.0, y - tall * 0.6, 1.5}},
          0x5C3468);
    }
  });
  station(16, 160, 90, 0.12, [](Canvas& c) {
    // The wire starts at the post at 20 and ends at 180, twenty pixels past the edge, where the
    // post of the next copy stands. Drawn seamlessly, the overhang comes back on the left.
    for (const int y : {5, 13}) seamless(c, [&] { garland(c, Point(20, y), Point(180, y), 9, 0x6C3868); });
    c.rect(18, 0, 4, 90, 0x5C3060), c.rect(11, 5, 18, 2, 0x5C3060), c.rect(11, 13, 18, 2, 0x5C3060);
  });

  // On the train, the next morning: what is near comes again every 80 pixels, and what is nearer every 160.
  constexpr Color kMorning = 0xF8D4C0;
  const Pieces trip{day.stem, kMorning};
  trip(17, [] {
    return skyColumn(
        260, panes({{0, 0x6CB0D8}, {24, 0x94C4DC}, {48, 0xC4D4D8}, {72, 0xF0DCC8}, {92, 0xFFE4BC}}, kDaySky));
  });
  trip(18, 384, 130, 0.4, [](Canvas& c) {
    mountains(c, {{50, 20, 0.9}, {260, 6, 0.8}, {140, 34, 1}, {344, 28, 0.9}}, {0x4C6CA0, 0x8890B4, 0xFFBCA0},
              40, {0x8CA8DC, 0xFFDCC8, 0xFFF8E8});
  });
  trip(19, 80, 120, 0.42, [](Canvas& c) {
    range(c, {80, 96, {7, 3}, 1}, kAlp);
    // The foot lies lower by a fifth of the height: a tree of 40 stands at 42, one of 24 at 38.8.
    // Taller trees thus also look nearer.
    for (const auto& [x, tall] : {Point(12, 34), {26, 24}, {61, 40}, {74, 26}})
      seamless(c, [&, x = x, tall = tall] { pine(c, x, 34 + tall * 0.2, tall, kPine); });
  });
  trip(20, 160, 150, 0.2, [](Canvas& c) {
    for (const int y : {5, 13}) seamless(c, [&] { garland(c, Point(30, y), Point(190, y), 9, kRock.dark); });
    c.rect(28, 0, 5, 150, kBark.base), c.rect(28, 0, 1, 150, kBark.light), c.rect(20, 5, 21, 3, kBark.dark),
        c.rect(20, 13, 21, 3, kBark.dark);
    balls(c, {{96, 108, 12}, {112, 102, 15}, {128, 109, 11}}, kAlp);
    c.rect(0, 112, 160, 38, kAlp.dark), c.rect(0, 112, 160, 2, kAlp.light);
    // Posts stand 20 apart, which divides 160, and a rail of 20 meets the next one exactly. The
    // fence therefore goes on without a break from copy to copy.
    for (int x = 3; x < 160; x += 20) c.rect(x, 99, 3, 14, kWood), c.rect(x - 3, 103, 20, 2, kWood.base);
  });

  // The frozen peak by night.
  const Pieces night{day.stem, kBlueNight};
  night(21, [] {
    return skyColumn(
        260,
        panes(
            {{0, 0x101C5C}, {22, 0x162668}, {42, 0x1E3880}, {60, 0x2C4C9C}, {92, 0x3C60B0}, {132, 0x5478C0}},
            kSnowSky));
  });
  night(22, [] {
    return horizon({{62, 0x3458A8}, {50, 0x5074BC}, {36, 0x809CD0}, {22, 0xB4B4DC}, {10, 0xE4C4D0}},
                   0x1C3478);
  });
  // The halo is mixed from 0x162668, a colour of the night sky above. If the sky changes, this
  // should follow, or the moon will sit in a ring of the wrong blue.
  night(23, 96, 72, 0, [](Canvas& c) { moon(c, 48, 36, 19, 0x162668); });
  night(24, 512, 150, 0.2, [](Canvas& c) {  // the peak that we shall climb, and a light on its shoulder
    mountains(c, {{80, 78, 1.1}, {420, 70, 1}, {256, 4, 0.95}, {340, 84, 1.1}, {170, 96, 1}}, kNightRock, 74,
              kFrost);
    c.rect(222, 68, 9, 6, kNightRock.dark), c.polygon({{220, 68}, {226, 63}, {233, 68}}, kFrost.light),
        c.rect(225, 70, 2, 3, kLamp);
  });
  night(25, 384, 80, 0.16,
        [](Canvas& c) { pineWoods(c, 24, 26, kNightPine, 8, Tones(0x1C3880, 0x3458A8, 0x5078C0)); });
  night(26, 384, 110, 0, [](Canvas& c) {
    aurora(c, 80, 62, 0x58E0C0, 0x70A0F0, 0.4), aurora(c, 56, 44, 0x70E0B0, 0xB090F0, 2.6);
  });
  night(27, 352, 400, 0.26, [](Canvas& c) {  // beside the wall one mountain stands from foot to summit
    // The growth of 420 is more than the canvas holds. At the foot the mountain has about 0.95 of
    // its half width, some 122 pixels before noise, and so it widens all the way down.
    Tower peak{176, 128, 7, kNightRock, kFrost, kNightPine, 8, 420};
    tower(c, peak);
    Canvas snow(352, 400);
    // The second tower differs in nothing but its rock colours. With the same seed and shape, its
    // pixels fit the first one exactly and can be copied over it.
    peak.rock = kFrost, tower(snow, peak);
    // Two zigzags, 18 and 47 pixels long, set the lower edge of the snow, and together they do not
    // repeat within the 352 columns. At x = 9 they add 0 and 25.2, so the snow ends near 145,
    // before the noise.
    for (int x = 0; x < 352; ++x)  // it lies from the summit down into the gullies
      for (int y = 0; y < 120 + std::abs(x % 18 - 9) * 3 + std::abs(x % 47 - 23) * 1.8 + 14 * grain(x / 5, 3);
           ++y)
        if (!snow.empty(x, y)) c.dot(x, y, snow.at(x, y));
    c.rect(176, 0, 1, 12, kNightRock.dark), c.polygon({{177, 0}, {186, 3}, {177, 6}}, 0xE8607C);
  });
  night(28, 160, 384, 0.1, [](Canvas& c) { tower(c, {60, 50, 4, kNightRock, kFrost, kNightPine}); });
  night(29, 384, 150, 0, [](Canvas& c) {  // clouds, seen from above and from below
    constexpr Tones clouds{0x34589C, 0x4468B0, 0x6C90CC};
    const auto puffs = [&](double x, double y, double high, Color color) {
      for (const auto& [u, radius] :
           {Point(14, 26), {64, 34}, {120, 24}, {176, 36}, {240, 28}, {300, 38}, {356, 26}})
        seamless(c, [&, u = u, radius = radius] { c.ellipse(u + x, y, radius, radius * high, color); });
    };
    // Each line of puffs is drawn twice, three pixels apart, so that a rim of the first colour
    // stays. Above, the light rim looks upwards; at the bottom, dark comes first and shows below.
    puffs(0, 32, 0.8, clouds.light), puffs(0, 35, 0.8, mix(clouds.base, clouds.light, 0.4));
    puffs(30, 52, 0.7, clouds.light), puffs(30, 55, 0.7, clouds.base);
    c.rect(0, 55, 384, 48, clouds.base);
    puffs(0, 105, 0.6, clouds.dark), puffs(0, 102, 0.6, clouds.base);
  });
  night(30, 384, 120, 0.3, [](Canvas& c) {  // the lights of those who live below
    range(c, {384, 84, {9, 6, 4}, 2}, kNightRock);
    Dice dice(6);
    for (int i = 0; i < 30; ++i) {
      const int x = 150 + dice(0, 110), y = 56 + dice(0, 34);
      c.polygon({{x - 5.0, y + 0.0}, {x + 0.0, y - 5.0}, {x + 5.0, y + 0.0}}, kFrost.base);
      c.rect(x - 4, y, 8, 5, kNightRock.dark), c.rect(x - 1, y + 1, 2, 2, kLamp);
    }
  });
  constexpr Color kDawn = 0x7C84C0;
  const Pieces dawn{day.stem, kDawn};
  dawn(31, [] { return skyColumn(260, {{0, 0x283C88}, {24, 0x405498}, {48, 0x6C70B0}, {72, 0xA48CBC}}); });
  dawn(32, [] {
    return horizon({{80, 0xA48CBC}, {62, 0xD8A4B8}, {44, 0xF4BCB0}, {26, 0xFFD4B4}}, 0x505C9C);
  });
  dawn(33, 384, 130, 0.3, [](Canvas& c) {  // a black hole in the mountain, and smoke over it
    constexpr Tones rock{0x2C3478, 0x4C589C, 0xA8A4CC};
    mountains(c, {{60, 20, 1}, {330, 30, 1.1}, {200, 8, 1.2}}, rock, 46, {0x8894D4, 0xD4CCEC, 0xFFF0EC});
    // A disc and a rectangle make the arch. The black one is three pixels narrower on either side
    // and leaves the light stone as a frame, so it must follow.
    c.ellipse(204, 72, 19, 18, rock.light), c.rect(185, 72, 38, 16, rock.light),
        c.ellipse(204, 73, 16, 16, 0x080C2C), c.rect(188, 72, 32, 16, 0x080C2C),
        c.rect(170, 88, 68, 3, rock.light);
    for (const int x : {187, 217}) c.rect(x, 62, 4, 26, kBark);
    c.rect(183, 58, 42, 5, kBark), c.rect(203, 63, 3, 5, kLamp);
    std::vector<Ball> smoke;
    // The smoke rises evenly but drifts ever faster, as the way to the right grows with the square
    // of i. It starts at 212, 54 with radius 3.5, and the last ball lies at 302, 12 with radius
    // 9.5.
    for (int i = 0; i < 11; ++i)
      smoke.push_back({212 + i * i * 0.9, 54 - i * 4.2 + i % 2 * 3, 3.5 + i * 0.6});
    billow(c, smoke, {0x8488B8, 0xB0A4C8, 0xECCCD0});
  });
});

// The strings join into 33 letters, one for each piece in the order of its number: s is 1, T is 2,
// H is 33. A new piece needs its letter in the same place. The 21 dots skip pictures of the city,
// so that the digits 1 to 4 stand for the 22nd to the 25th.
const Backdrop::Legend kLegend = {{"AlpineBackground",
                                   "sTtNn"
                                   "pPMcf"
                                   "eEoRdw"
                                   "ruhl"
                                   "kKmGWABbCL"
                                   "xXH"},
                                  {"CityNightBackground", std::string(21, '.') + "1234"}};
// Four of the backdrops share these stars and add them right after their sky, before anything that
// should hide them.
const Backdrop::Rows kStars = {{kSkyLayer, 7, "1...3..2...1.....3..1...."},
                               {kSkyLayer, 21, "..2...1...3...4...1....3.."},
                               {kSkyLayer, 38, "3...1....1.......1..3...2"}};

// A list begins with the sky and goes on to what is nearer; after the sky rows the layer number
// stays or rises. The letters must be in kLegend. Where stars are added, the lists are spelled out
// as Backdrop::Rows, because bare braces cannot be joined with a plus.
const Backdrop::Page backdrops{
    {"chimney", BackgroundIds::MOUNTAIN, kLegend, {{kSkyLayer, 0, "s"}, {0, -90, "T"}, {1, -60, "t", 384}}},
    {"pass",
     BackgroundIds::MOUNTAIN,
     kLegend,
     {{kSkyLayer, 0, "p"}, {0, kDeep, "P"}, {0, -34, "M"}, {0, -66, "c"}, {1, -2, "...f.................."}}},
    {"last_station",
     BackgroundIds::WASTELAND,
     kLegend,
     {{kSkyLayer, 0, "e"},
      {0, kDeep, "E"},
      {0, 8, "...........o...................."},
      {0, -24, "R"},
      {1, -34, "d"},
      {1, -8, "w"}}},
    {"mountain_line",
     BackgroundIds::MOUNTAIN_TRAIN,
     kLegend,
     {{kSkyLayer, 0, "r"}, {0, -30, "u"}, {1, -60, "h"}, {2, -43, "l"}}},
    {"night_peak", BackgroundIds::SNOW_PLAINS, kLegend,
     Backdrop::Rows{{kSkyLayer, 0, "k"}} + kStars +
         Backdrop::Rows{{0, kDeep, "K"},
                        {0, 46, "...m............................"},
                        {0, -22, "G"},
                        Backdrop::downwards(1, -50, "W", 40)}},
    {"wind_wall", BackgroundIds::SNOW_STORM, kLegend,
     Backdrop::Rows{{kSkyLayer, 0, "k"}} + kStars +
         Backdrop::Rows{{kSkyLayer, 84, "m..............................."},
                        {0, kDeep, "K"},
                        {0, -60, ".....B.................................."},
                        {1, -60, "..b.................b<..................", 384}}},
    {"long_descent", BackgroundIds::SNOW_STORM, kLegend,
     Backdrop::Rows{{kSkyLayer, 0, "k"}} + kStars +
         Backdrop::Rows{{kSkyLayer, 112, "A"}, {0, kDeep, "K"}, {0, -14, "L"}, {0, 64, "C"}}},
    {"mine_dawn", BackgroundIds::SNOW_PLAINS, kLegend,
     Backdrop::Rows{{kSkyLayer, 0, "x"}} + kStars +
         Backdrop::Rows{{0, kDeep, "X"}, {0, -24, "H"}, Backdrop::downwards(1, -50, "W", 40)}}};
}}  // namespace Heights
