// The island of the monkeys: its bay, its stacks, the grotto below, and three sunsets.
#include <cmath>

#include "Album.h"
#include "backgrounds/Backdrop.h"
#include "backgrounds/Motifs.h"
#include "backgrounds/SeaFloor.h"

namespace Island { namespace {
// Paints twenty pictures of a bay by day, a grotto and a sunset, and sets them up as six scenes.
// stack does most of the work for the day: it builds a rock row by row from its foot and plants
// bushes on it, and the headland, the cliffs and the gate are made of such rocks. The pictures
// share one stem, and their numbers run on through day, plain and evening. legend gives them their
// characters and adds those of the sea; the rows in backdrops are spelled with both.
constexpr Color kAir = 0xD0E8EC;
constexpr Tones kLimestone{0xA06C88, 0xE0AC98, 0xFFE8C0}, kFrond{0x0C6C54, 0x1C9C5C, 0x6BD14F};

// A tower of limestone that goes down to that line. The sea has eaten into its foot, woods grow on its head.
void stack(Canvas& c, double x, int foot, int width, int height, int seed, Tones rock = kLimestone,
           Tones green = kFrond) {
  Dice dice(seed);
  const double bulge = dice(10, 20) * 0.01, lean = dice(-8, 8);
  // Half the width, up rows above the foot. The notch takes 16 percent at the lowest row and is
  // gone at the seventh; the 0.22 term narrows the rock upwards. Above 0.8 of the height a curve
  // closes the head, but since it divides by 0.22 and not by 0.2, about 0.42 of the width is left
  // at the very top, a flat crown for the woods.
  const auto half = [&](int up) {
    const double share = double(up) / height;
    const double notch = up < 7 ? 0.16 * (7 - up) / 7.0 : 0;
    const double dome = share > 0.8 ? std::sqrt(std::max(0.0, 1 - std::pow((share - 0.8) / 0.22, 2))) : 1;
    return width / 2.0 *
           (1 - notch + bulge * std::sin(share * 5 + seed) - 0.22 * share + 0.05 * grain(up / 7, seed)) *
           dome;
  };
  const auto middle = [&](int up) { return x + lean * up / height; };
  std::vector<std::pair<double, int>> flutes;  // hollows that the rain has washed out
  for (int at = -9; at < 10; at += dice(2, 4)) flutes.push_back({at * 0.1, dice(0, 9)});
  for (int up = 0; up < height; ++up) {
    const double reach = half(up);
    for (int u = std::lround(middle(up) - reach); u < std::lround(middle(up) + reach); ++u) {
      // Runs from -1 at the left edge to 1 at the right, taken at the pixel's middle. Light,
      // hollows and layers go by this and not by u, so they follow the outline as it swells and
      // leans.
      const double across = (u + 0.5 - middle(up)) / reach;
      Color color = across < -0.62 + 0.12 * grain(up / 9, seed + 1)   ? rock.light
                    : across > 0.45 + 0.16 * grain(up / 11, seed + 2) ? rock.dark
                                                                      : rock.base;
      // A hollow shows where the pixel is less than one column away from it. Rows count in fives,
      // and four fives out of seven are dark: 20 rows of groove, then 15 of plain rock, with start
      // shifting where that begins.
      for (const auto& [flute, start] : flutes)
        if (std::abs(across - flute) * reach < 1 && (up / 5 + start) % 7 < 4)
          color = mix(color, rock.dark, 0.5);
      // Layers come every 23 rows. up counts upwards, so remainder 22 is the row just below the
      // dark line and gets the light edge. int(4 * across) goes from -3 to 3, which makes the
      // layers step down towards the right.
      if ((up + seed * 5 + int(4 * across)) % 23 == 0) color = mix(color, rock.dark, 0.6);
      if ((up + seed * 5 + int(4 * across)) % 23 == 22) color = mix(color, rock.light, 0.5);
      c.dot(u, foot - 1 - up, color);
    }
  }
  std::vector<Ball> woods;
  const double size = 4 + width * 0.06;
  // Multiplied by width * 0.4, this step comes to 0.6 of a bush's size, so neighbours overlap at
  // any width: for 100 the size is 10 and they stand 6 apart. The outer ones sit lower.
  for (double u = -0.9; u <= 0.95; u += 1.5 * size / width)
    woods.push_back({x + lean + u * width * 0.4, foot - height + 5 + std::abs(u) * height * 0.1 + dice(-2, 2),
                     size + dice(-1, 1)});
  for (int i = 0; i < 3; ++i) {
    const int up = height * dice(30, 75) / 100, side = i % 2 ? 1 : -1;
    woods.push_back({middle(up) + side * half(up) * 0.8, foot - up + 0.0, size * 0.7}),
        woods.push_back({middle(up) + side * half(up) * 0.55, foot - up + 3.0, size * 0.5});
  }
  balls(c, woods, green, {.scallops = 0.25});
}

void waterfall(Canvas& c, double x, int top, int foot, int width) {
  for (int y = top; y < foot; ++y)
    for (int u = 0; u < width; ++u)
      c.dot(x + u, y, (u * 5 + y / 9 + u * y / 40) % 4 ? Color(0xE4F8FF) : 0xA4DCF0);
  for (int u = -4; u < width + 4; u += 4) c.ellipse(x + u + 1, foot - 2, 4, 4, kWhite.light);
}

constexpr Color kSunsetAir = 0xF4A498;
constexpr Tones kEveningSea{0x9C5C94, 0xC8749C, 0xFFC0A0}, kEveningLand{0x6C4484, 0x845090, 0xB8709C},
    kNearLand{0x583874, 0x6C4480, 0x985C90};

// Strokes of light that widen on the way down. Remainders of y stand in for dice, so the same rows
// give the same strokes: at y 102 with top 102, half is 12 and the stroke runs from 94 to 118
// around a middle of 100.
void glints(Canvas& c, int middle, int top, int bottom, Color color) {
  for (int y = top; y < bottom; y += 3) {
    const int half = 10 + (y - top) * 2 / 5 + y * 7 % 8;
    c.rect(middle - half + y * 5 % 7, y, 2 * half - y * 3 % 9, 1, color);
  }
}

const Album::Page pages([] {
  const Pieces day{"island_bg_", kAir};
  day(1, 250, 124, 0.42, [](Canvas& c) {  // a headland, with what it rained yesterday
    stack(c, 208, 124, 62, 70, 3), stack(c, 36, 124, 72, 84, 5), stack(c, 158, 124, 84, 96, 8);
    stack(c, 96, 124, 100, 114, 2), waterfall(c, 104, 24, 121, 9), foam(c);
  });
  day(2, 384, 62, 0.62, [](Canvas& c) {  // the ring of cliffs, far off
    // x is the seed as well, so a cliff that is moved also changes its shape. The outer ones stand
    // closer to the side than half their width, which is what seamless is for.
    for (const auto& [x, width, height] : {std::tuple(20, 50, 40),
                                           {58, 44, 30},
                                           {96, 60, 50},
                                           {140, 46, 34},
                                           {176, 40, 24},
                                           {246, 36, 20},
                                           {280, 50, 36},
                                           {318, 56, 46},
                                           {360, 50, 34}})
      seamless(c, [&] { stack(c, x, 62, width, height, x); });
  });
  day(3, 84, 170, 0.42, [](Canvas& c) { stack(c, 42, 170, 64, 160, 7), foam(c); });
  day(4, 100, 112, 0.5,
      [](Canvas& c) { stack(c, 30, 112, 44, 74, 4), stack(c, 66, 112, 48, 104, 9), foam(c); });
  day(5, 150, 120, 0.46, [](Canvas& c) {  // a gate in the sea
    stack(c, 32, 120, 54, 100, 6), stack(c, 116, 120, 56, 108, 12);
    // Painted after the towers and yet beneath them, so the bridge seems to grow out of their
    // sides.
    c.under([&] {
      c.polygon({{20, 30}, {40, 18}, {110, 16}, {128, 30}, {120, 62}, {92, 44}, {74, 40}, {56, 46}, {34, 62}},
                kLimestone);
    });
    balls(c, {{52, 20, 8}, {66, 18, 8}, {80, 17, 8}, {95, 18, 8}}, kFrond, {.scallops = 0.25}), foam(c);
  });
  day(6, 64, 30, 0.3, [](Canvas& c) {  // gulls
    for (const auto& [x, y, wing] : {Knot(14, 12, 9), {36, 6, 6}, {50, 18, 7}})
      c.strip({{x - wing, y - wing * 0.3, 0.6},
               {x - wing * 0.5, y - wing * 0.5, 1},
               {x, y, 1.2},
               {x + wing * 0.5, y - wing * 0.5, 1},
               {x + wing, y - wing * 0.3, 0.6}},
              kWhite.light);
  });
  day(7, 80, 62, 0.4, [](Canvas& c) {  // some of them went for a sail
    c.rect(8, 52, 58, 5, kWood), c.rect(36, 6, 2, 46, kBrown.base);
    c.polygon({{39, 8}, {66, 40}, {39, 46}}, kPink), c.polygon({{35, 12}, {14, 44}, {35, 46}}, kWhite);
    for (const int x : {16, 50})
      c.ellipse(x, 47, 5, 6, kBrown), c.ellipse(x, 40, 4.5, 4, kBrown.light),
          c.ellipse(x - 1, 41, 3, 2.6, kPeach.light);
    foam(c);
  });

  // The grotto: the rock is dark, and the light falls in.
  const Pieces plain{"island_bg_"};
  plain(8, 384, 168, 0, [](Canvas& c) { cavern(c, 102, 0x48ACB8, 0x1C5478, 5); });
  plain(9, 320, 400, 0, [](Canvas& c) {  // rays that widen
    // The left edge moves out by 0.06 a row and the width grows by 0.12, so a ray widens evenly
    // around its axis: the first is 64 wide around column 160, and at row 300 it is 100 wide
    // around the same column.
    for (const auto& [x, wide, lean, length, light] : {std::tuple(128, 64, 0.0, 390, 0.14),
                                                       {132, 20, -0.22, 350, 0.26},
                                                       {150, 18, -0.04, 390, 0.3},
                                                       {170, 16, 0.16, 340, 0.26},
                                                       {184, 6, 0.3, 280, 0.24}})
      for (int y = 0; y < length; ++y) {
        // Every other pair of rows counts as 14 rows further down. With a length of 280 the first
        // step is due at row 112, yet row 98 already takes 0.8 while row 100 keeps 1, so the two
        // strengths interlock instead of meeting in a hard edge.
        const double far = double(y + (y / 2 % 2 ? 14 : 0)) / length;  // lines soften the steps
        const double share = far < 0.4 ? 1 : far < 0.55 ? 0.8 : far < 0.7 ? 0.6 : far < 0.85 ? 0.4 : 0.2;
        c.rect(x + y * lean - y * 0.06, y, wide + y * 0.12, 1, veiled(0xE0FFF0, light * share));
      }
  });

  // At sunset.
  plain(10, [] { return skyColumn(256, panes({{0, 0x6C4A98}, {20, 0x84509A}, {44, 0x9C5A9C}}, kDaySky)); });
  plain(11, [] {
    return horizon(
        panes({{150, 0xB0609C}, {124, 0xD87498}, {98, 0xF49090}, {74, 0xFFB08C}, {52, 0xFFD09C}}, kDaySky),
        kEveningSea.base, 20);
  });
  plain(12, 128, 72, 0, [](Canvas& c) { water(c, 0, kEveningSea); });
  plain(13, 200, 150, 0, [](Canvas& c) {  // the sun goes to bed
    for (const auto& [radius, color] : {std::pair(96.0, veiled(0xFFE8B8, 0.16)),
                                        {78.0, veiled(0xFFE8B8, 0.24)},
                                        {60.0, 0xFFE4B0u},
                                        {57.0, 0xFFF0C8u}})
      c.ellipse(100, 100, radius, radius, color);
    for (const int y : {66, 72, 80, 83, 90, 93}) c.rect(40, y, 120, 1, 0xFFD4A0);
    c.within({Color(0xFFD4A0)}, [&] {});
    // The lower half of the sun is wiped away and the glints take its place; coming first, they
    // would be wiped too.
    c.rect(0, 100, 200, 50, kClear), glints(c, 100, 102, 150, 0xFFDCA8);
    // The bars were drawn 120 wide, wider than the disc. Farther than 58 from the centre a pixel
    // takes the colour of the one above it, which brings back the halo: in row 66 the bar shrinks
    // to 94. This list must match the one that drew the bars, and no two rows may be neighbours,
    // or one bar would be copied into the next.
    for (const int y : {66, 72, 80, 83, 90, 93})  // only upon the sun
      for (int x = 0; x < 200; ++x)
        if (std::hypot(x + 0.5 - 100, y + 0.5 - 100) > 58) c.dot(x, y, c.at(x, y - 1));
  });
  plain(14, 256, 56, 0, [](Canvas& c) {  // clouds, drawn out by the wind
    for (const auto& [x, y, half, thick] :
         {std::tuple(70, 12, 62, 4), {110, 20, 80, 5}, {190, 34, 56, 4}, {60, 42, 44, 3}, {150, 48, 70, 3}})
      for (int row = -thick; row <= thick; ++row) {
        // thick + 1.0 keeps the outermost rows from shrinking to nothing: with thick 4 and half 62
        // the last one still reaches about 37 to each side before grain roughens it.
        const double reach = half * std::sqrt(1 - std::pow(row / (thick + 1.0), 2)) + 7 * grain(x, row);
        seamless(c, [&] {
          c.rect(x - reach + row * 3, y + row, 2 * reach, 1,
                 row < -thick / 2  ? Color(0xFFDCB4)
                 : row < thick / 2 ? 0xE07C9C
                                   : 0xA8609C);
        });
      }
  });
  const Pieces evening{"island_bg_", kSunsetAir};
  evening(15, 224, 84, 0.2, [](Canvas& c) {  // the volcano, from behind
    billow(c, {{92, 14, 5}, {102, 8, 6}, {114, 8, 7}}, {0xD0789C, 0xF49C98, 0xFFC4A4});
    Canvas cone(224, 66);
    // The mountain gets a canvas of its own so that its top can be cut off: eight rows go, and the
    // remaining 58, set at 26, end at 84, the lower edge.
    mountains(cone, {{150, 38, 1.7}, {92, 0, 1.2}}, kEveningLand),
        c.stamp(cone.cropped(0, 8, 224, 58), 0, 26);
    std::vector<Ball> jungle;
    for (int x = 12; x < 214; x += 7) jungle.push_back(Ball(x, 82 - x * 7 % 4, 4 + x * 5 % 3));
    balls(c, jungle, kNearLand), c.rect(0, 83, 224, 1, kClear);
  });
  evening(16, 384, 40, 0, [](Canvas& c) {  // what the sea has left: banks, and the sky in their pools
    for (const auto& [x, y, half, high] :
         {std::tuple(236, 16, 66, 4), {60, 22, 88, 6}, {330, 26, 76, 6}, {180, 34, 100, 7}})
      seamless(c, [&] {
        c.ellipse(x, y - 1, half, high, Color(0xF0A8A0)), c.ellipse(x, y, half, high, Color(0xB0688C));
        c.ellipse(x + half * 0.2, y + 1, half * 0.5, high * 0.35, Color(0xFFC8A4)),
            c.ellipse(x + half * 0.2 + 2, y + 2, half * 0.46, high * 0.3, Color(0xE48C98));
      });
  });
  evening(17, 150, 110, 0.34, [](Canvas& c) {  // palms that have seen some weather
    palm(c, 34, 110, 78, 34, kNearLand), palm(c, 58, 110, 54, 40, kNearLand),
        palm(c, 16, 110, 46, 22, kNearLand);
  });
  evening(18, 384, 56, 0.22, [](Canvas& c) {  // dunes with grass
    const Ridge dune{384, 26, {7, 5, 3}, 2};
    Dice dice(5);
    for (int x = 0; x < 384; x += dice(2, 4) + (grain(x / 26, 4) > 0 ? 0 : 14)) {
      const double top = c.height() - dune.at(x), tall = dice(6, 15);
      seamless(c, [&] {
        c.strip({{x + 0.0, top + 4, 1}, {x + 1.0, top - tall * 0.6, 0.8}, {x + tall * 0.7, top - tall, 0.4}},
                x % 2 ? Color(0x985C90) : 0x7C4C88);
      });
    }
    // Comes after the grass, whose blades begin 4 below the ridge, so the sand hides their lower
    // ends.
    range(c, dune, {0x6C4480, 0x8C5488, 0xE090A0});
  });
  evening(19, 110, 74, 0, [](Canvas& c) {  // kites
    for (const auto& [x, y, size, tones] :
         {std::tuple(24.0, 16.0, 13.0, kMint), {74.0, 30.0, 10.0, kPink}, {52.0, 8.0, 7.0, kWhite}}) {
      c.strip({{x + size * 0.4, y + size, 0.6},
               {x + size, y + size * 2, 0.6},
               {x + size * 0.8, y + size * 3, 0.6}},
              mix(tones.base, kSunsetAir, 0.3));
      c.polygon({{x - size, y}, {x, y - size}, {x + size, y - size * 0.2}, {x + size * 0.2, y + size}},
                mix(tones, kSunsetAir, 0.3));
    }
  });
  evening(20, 240, 84, 0.3, [](Canvas& c) {  // where the island's people live: supper is ready
    for (const int x : {62, 176}) palm(c, x, 40, 30, x % 20 - 4, kEveningLand);
    std::vector<Ball> hill;
    // Three arcs of bushes, 40, 24 and 10 high, fill the hill from the crest down. 196 is the way
    // from 24 to 220, so the sine is back near 0 at the far side.
    for (const double size : {1.0, 0.6, 0.25})
      for (int x = 24; x < 220; x += 9)
        hill.push_back(Ball(x, 72 - size * 40 * std::sin((x - 24) * 3.14 / 196) + x * 7 % 5, 10 + x % 4));
    balls(c, hill, kEveningLand);
    for (const auto& [x, y, size] :
         {std::tuple(44, 66, 12), {82, 61, 15}, {124, 57, 18}, {166, 62, 15}, {200, 67, 11}}) {
      c.rect(x - size * 0.7, y, size * 1.4, size * 0.7, kNearLand.light),
          c.polygon({{x - size * 1.1, y + 1.0}, {x + 0.0, y - size * 1.1}, {x + size * 1.1, y + 1.0}},
                    kNearLand);
      c.rect(x - 2, y + 3, 4, 5, 0xFFE8B8);
      for (const double u : {-0.6, 0.6}) c.rect(x + u * size, y + size * 0.7, 2, 84 - y, kNearLand.dark);
    }
    foam(c);
  });
});

// The rows below also use s and w, which are not in the entry added here and come with kSeaLegend.
// In that entry 0 is the tenth picture and a the eleventh; a new piece needs its character at the
// place of its number.
Backdrop::Legend legend() {
  Backdrop::Legend all = kSeaLegend;
  all.push_back({"IslandBackground", "1234567890acegjlotuv"});
  return all;
}

// Both have to stand above backdrops, which adds its own rows to them while it is being set up.
const Backdrop::Rows kDay = {{0, kDeep, "s"}}, kEvening = {{0, 150, "0"}, {0, kDeep, "a"}};

const Backdrop::Page backdrops{
    {"bay", BackgroundIds::SEASIDE, legend(),
     nearer(kDay +
            Backdrop::Rows{{0, 31, "2"},
                           {0, -40, "w"},
                           {0, 22, "....7..................................."},
                           {1, 6, "1.........................1<................4......"}} +
            kSeaFloor)},
    {"stacks", BackgroundIds::SEASIDE, legend(),
     nearer(kDay +
            Backdrop::Rows{{0, 32, "..............V................................"},
                           {0, 150, "......6..............6<...."},
                           {0, -40, "w"},
                           {0, 22, "4............5...............4<........"},
                           {1, 6, "....3.......................4......................3<........"}} +
            kSeaFloor)},
    {"grotto",
     BackgroundIds::WATER_CAVE,
     legend(),
     {{0, 0, "8", 168}, {1, -64, "........9..........................................."}}},
    {"low_tide", BackgroundIds::SEASIDE, legend(),
     kEvening + Backdrop::Rows{{0, 118, "g"},
                               {0, 32, "........................j..............."},
                               {0, -40, "c"},
                               {0, -18, "....e..................................."},
                               {1, -14, "l"}}},
    {"evening_wind", BackgroundIds::SEASIDE, legend(),
     kEvening + Backdrop::Rows{{0, 84, "g"},
                               {0, 150, "g"},
                               {0, -40, "c"},
                               {0, -18, "........................e..............."},
                               {1, 90, "..........u..................u<........."},
                               {1, 4, "..o.............o................"},
                               {1, -20, "t"}}},
    {"last_light", BackgroundIds::SEASIDE, legend(),
     kEvening + Backdrop::Rows{{0, 126, "g"},
                               {0, -40, "c"},
                               {0, -18, "...............e........................"},
                               {0, 20, "v...................................v<.."}}},
};
}}  // namespace Island
