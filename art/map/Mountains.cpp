// The third page: windy heights, the frozen lake, the railway, the graveyard at midnight, and snow up to the
// mine.
#include <cmath>

#include "map/Country.h"

namespace Mountains { namespace {
constexpr Hour kMidnight{0x232C68, 0.45}, kFrost{0x6A78C8, 0.15};
constexpr Color kFirLine = 0x0A3A40, kIceLine = 0x3F6CB0;
constexpr Tones kFir{0x0A5C50, 0x14805C, 0x38A868}, kCrag{0x5F5F86, 0x8B86A4, 0xB8B0C4};
constexpr Tones kDrift{0xA8BCE8, 0xE4EEFC, 0xFFFFFF}, kIce{0x4C9AD8, 0x8FD9F5, 0xE0FAFF};

Canvas snowfield(int picture) {
  return joint(picture, [](int x, int y, double inside, Point facing) -> Color {
    if (inside < -1) return kClear;
    if (inside < (facing.y < -0.3 ? 2.2 : 0.4)) return kDrift.dark;
    return inside > 90 && ((y == 5 && x > 2 && x < 6) || (y == 13 && x > 10 && x < 13)) ? 0xC8D8F4
                                                                                        : kDrift.base;
  });
}

Canvas lava(int picture) {
  return joint(picture, [](int x, int y, double inside, Point facing) -> Color {
    const double bank = 1 + 3 * std::max(0.0, facing.y);
    if (inside < -4) return kClear;
    if (inside < bank) return inside < -2.5 ? kCrag.base : inside < 0 ? kInk.light : kWine.base;
    if (inside < bank + 1.3) return kLamp;
    return (y == 4 && x > 2 && x < 8) || (y == 12 && x > 9 && x < 14) ? kOrange.light : 0xFF6A2C;
  });
}

Canvas fir(int tiers, bool snowy, Hour hour) {
  const int width = 10 + 5 * tiers;
  const double middle = width / 2.0;
  return thing(
      width, 7 * tiers + 11,
      [=](Canvas& c) {
        c.rect(middle - 1.5, 7 * tiers, 3, 10, kBrown);
        for (int tier = tiers - 1; tier >= 0; --tier) {
          const double top = 1 + 6 * tier, half = 6 + 2.5 * tier, foot = 12 + 7 * tier;
          c.polygon({{middle - half, foot}, {middle, top}, {middle + half, foot}}, kFir);
          if (snowy)
            c.polygon({{middle - half + 1.5, foot - 2},
                       {middle, top},
                       {middle + half - 2.5, foot - 4},
                       {middle, foot - 3}},
                      kDrift.base);
        }
      },
      kFirLine, hour);
}

Canvas bareTree(bool snowy, Hour hour) {
  return thing(
      28, 32,
      [=](Canvas& c) {
        const std::vector<Knot> boughs[] = {{{14, 29, 2.6}, {13, 17, 1.8}, {16, 9, 1.2}, {13, 2, 0.5}},
                                            {{13, 19, 1.3}, {6, 15, 1}, {3, 8, 0.5}},
                                            {{14, 16, 1.3}, {21, 14, 1}, {25, 6, 0.5}}};
        for (const auto& bough : boughs) c.strip(bough, kStone);
        if (snowy) c.ellipse(8, 14, 3, 1.2, kDrift.light), c.ellipse(20, 12.5, 3, 1.2, kDrift.light);
      },
      kOutline, hour);
}

Canvas stump() {
  return thing(16, 13, [](Canvas& c) {
    c.polygon({{1, 12}, {4, 4}, {12, 4}, {15, 12}}, kBrown), c.ellipse(8, 4, 4.5, 2.4, kPeach.base);
    c.rect(7, 4, 2, 1, kWood.base);
  });
}

// Ridges part its faces, and the light comes from the left. `snow`: the share of it that is white.
void peak(Canvas& c, double x, double top, double half, Tones stone, double snow) {
  const double foot = c.height() - 1, h = foot - top;
  const auto at = [&](double across, double down) { return Point{x + across * half, top + down * h}; };
  Canvas one(c.width(), c.height());
  one.polygon({at(-1, 1), at(-0.74, 0.74), at(-0.52, 0.6), at(-0.3, 0.26), at(-0.04, 0), at(0.05, 0),
               at(0.2, 0.22), at(0.42, 0.46), at(0.68, 0.7), at(1, 1)},
              stone.base);
  one.onArt([&] {
    one.polygon(
        {at(0, 0), at(0.1, 0.26), at(-0.06, 0.44), at(0.16, 0.7), at(0.02, 1.05), at(1.2, 1.05), at(1, 0)},
        stone.dark);
    one.polygon({at(0.42, 0.46), at(0.3, 0.62), at(0.46, 0.8), at(0.34, 1.05), at(0.8, 1.05), at(0.68, 0.7)},
                mix(stone.base, stone.dark, 0.55));
    one.polygon({at(-0.04, 0), at(-0.12, 0.3), at(-0.3, 0.5), at(-0.26, 0.72), at(-0.5, 1.05), at(-1.2, 1.05),
                 at(-1, 0)},
                mix(stone.base, stone.light, 0.6));
    one.polygon({at(-0.52, 0.6), at(-0.42, 0.74), at(-0.62, 1.05), at(-0.86, 1.05), at(-0.74, 0.74)},
                stone.base);
  });
  const auto tongue = [](double along, double period) {
    return std::abs(std::fmod(along, period) - period / 2);
  };
  for (int v = 0; v < c.height(); ++v)
    for (int u = 0; u < c.width(); ++u) {
      const Color rock = one.at(u, v);
      if (rock == kClear || v > top + h * snow + 1.5 * tongue(u, 9) - 3) continue;
      one.dot(u, v, rock == stone.dark ? kDrift.dark : rock == stone.base ? kDrift.base : kDrift.light);
    }
  c.over(0x4A4870, [&] { c.stamp(one, 0, 0); });
}

// A large one has its children around it.
Canvas mountain(int width, int height, double snow, Hour hour) {
  const double w = width;
  return thing(
      width, height,
      [=](Canvas& c) {
        if (width > 60) peak(c, w * 0.74, height * 0.3, w * 0.25, kCrag, snow * 0.8);
        peak(c, w * (width > 60 ? 0.44 : 0.5), 1, w * (width > 60 ? 0.42 : 0.5) - 1, kCrag, snow);
        if (width > 60) peak(c, w * 0.18, height * 0.58, w * 0.17, kCrag, 0);
        if (width > 80) peak(c, w * 0.82, height * 0.66, w * 0.17, kCrag, 0);
      },
      0x3A3860, hour);
}

Canvas mine() {
  return thing(
      112, 80,
      [](Canvas& c) {
        peak(c, 84, 22, 27, kCrag, 0.4), peak(c, 48, 1, 47, kCrag, 0.35);
        c.rect(37, 56, 22, 23, kInk.dark), c.rect(34, 53, 28, 4, kWood);
        c.rect(35, 57, 3, 22, kBrown), c.rect(58, 57, 3, 22, kBrown);
      },
      0x3A3860, kFrost,
      [](Canvas& c) {
        c.ellipse(48, 76, 9, 11, kRed.dark), c.ellipse(48, 77, 6, 7, kGlow), c.rect(30, 80, 40, 10, kClear);
      });
}

Canvas windmill() {
  return thing(38, 46, [](Canvas& c) {
    c.polygon({{11, 45}, {14, 18}, {24, 18}, {27, 45}}, kWhite), c.ellipse(19, 18, 6, 5, kRed),
        c.rect(17, 38, 4, 7, kBrown);
    c.over(kThingOutline, [&] {
      for (int i = 0; i < 4; ++i)
        c.placed({{19, 18}, 0.6 + i * 1.571},
                 [&] { c.rect(0, -1, 17, 2, kBrown.base), c.rect(6, 1, 11, 4, kSand.light); });
    });
  });
}

Canvas crystals(int width, int height, Tones tones, Color line) {
  const double w = width, h = height;
  return thing(
      width + 2, height + 2,
      [=](Canvas& c) {
        for (const auto& [x, top, half] : {Ball{0.24, 0.4, 0.2}, {0.78, 0.3, 0.2}, {0.5, 0, 0.24}}) {
          const Point tip{1 + w * (0.5 + (x - 0.5) * 1.3), 1 + h * top};
          const double left = 1 + w * (x - half), right = 1 + w * (x + half), shoulder = tip.y + h * 0.3;
          c.over(tones.dark, [&] {
            c.polygon({{left + 1, h + 1}, {left, shoulder}, tip, {right, shoulder}, {right - 1, h + 1}},
                      tones.base);
            c.polygon({{left + 1, h + 1}, {left, shoulder}, tip, {1 + w * x - 1, h + 1}}, tones.light);
          });
        }
      },
      line);
}

// Bays, a spit of land, and the tracks of somebody who can skate.
Canvas frozenLake() {
  Canvas c(132, 72);
  const auto sheet = [&](double less, double down, Color color) {
    c.strip({{30, 36 + down, 22 - less},
             {52, 29 + down, 24 - less},
             {78, 36 + down, 25 - less},
             {104, 34 + down, 24 - less},
             {116, 42 + down, 13 - less}},
            color);
    c.strip({{22, 44 + down, 17 - less}, {46, 50 + down, 19 - less}, {66, 46 + down, 15 - less}}, color);
  };
  constexpr Color kSheet = 0x84CCF0;
  sheet(-1, 0, 0x4C8C74), sheet(0, 0, kDrift.base), sheet(3, 0, kDrift.dark), sheet(4, 0.5, kIce.dark),
      sheet(5.5, 1.5, kSheet);
  c.within({kSheet}, [&] {
    for (const double x : {14.0, 22.0, 74.0, 112.0})
      c.strip({{x, 68, x == 22 ? 0.6 : 2}, {x + 34, 4, x == 22 ? 0.6 : 2}}, 0xB8E8FA);
    for (const int shift : {0, 3})
      c.strip({{24, 40.0 + shift, 0.5},
               {34, 50.0 + shift, 0.5},
               {50, 46.0 + shift, 0.5},
               {44, 36.0 + shift, 0.5},
               {34, 44.0 + shift, 0.5},
               {52, 58.0 + shift, 0.5},
               {84, 58.0 + shift, 0.5}},
              kDrift.light);
  });
  return c;
}

Canvas floe() {
  return thing(
      16, 10,
      [](Canvas& c) {
        c.polygon({{1, 5}, {5, 1}, {13, 2}, {15, 6}, {9, 9}}, kDrift);
      },
      kIce.dark);
}

Canvas fishingHole() {
  Canvas c(22, 18);
  c.ellipse(8, 13, 7.5, 4, kDrift.light), c.ellipse(8, 13, 5.5, 2.6, kNavy.light);
  c.line({20, 14}, {8, 1}, kBrown.base), c.rect(8, 2, 1, 10, kWhite.light), c.rect(7, 11, 3, 2, kRed.base);
  return c;
}

Canvas iceCracks() {
  Canvas c(20, 12);
  for (const Point end : {Point{0, 3}, {7, 11}, {19, 8}, {15, 0}}) c.line({9, 5}, end, kDrift.light);
  return c;
}

// Two eyes look up from the bottom.
Canvas darkPond() {
  Canvas c(52, 40);
  c.ellipse(26, 20, 25, 19, Color(0x5A5A92)), c.ellipse(26, 20, 22, 16.5, kNavy.dark),
      c.ellipse(26, 22, 21, 14, kNavy.base);
  c.pixels(22, 20, {"mm...mm", "mm...mm"}, {{'m', kMint.base}});
  return c;
}

Canvas brook() {
  Canvas c(16, 12);
  c.rect(0, 0, 16, 12, Color(0x5CC0F2)), c.rect(0, 0, 16, 3, Color(0x6A6A8C)),
      c.rect(0, 3, 16, 1, kDrift.base);
  c.rect(0, 11, 16, 1, kDrift.base), c.rect(3, 7, 5, 1, kSky.light);
  return c;
}

Canvas rails() {
  Canvas c(16, 10);
  for (int x = 1; x < 16; x += 4) c.rect(x, 0, 2, 10, Color(0x6E4448));
  for (const int y : {2, 7}) c.rect(0, y, 16, 1, kSilver.base), c.rect(0, y + 1, 16, 1, kInk.base);
  return c;
}

Canvas buffer() {
  return thing(12, 16, [](Canvas& c) {
    c.rect(4, 2, 4, 13, kRed), c.rect(4, 6, 4, 3, kWhite.light), c.rect(1, 4, 3, 2, kCoal),
        c.rect(1, 10, 3, 2, kCoal);
  });
}

Canvas tunnel() {
  return thing(
      44, 38,
      [](Canvas& c) {
        c.ellipse(22, 37, 21, 35, kCrag), c.rect(0, 37, 44, 1, kClear);
        c.ellipse(16, 28, 11, 13, kStone.light), c.ellipse(16, 29, 8, 11, kInk.dark),
            c.rect(0, 37, 44, 1, kClear);
      },
      kOutline, kMidnight);
}

Canvas signal() {
  return thing(
      10, 26, [](Canvas& c) { c.rect(4, 10, 2, 15, kSilver), c.rect(2, 1, 6, 11, kCoal); }, kOutline, kNoon,
      [](Canvas& c) { c.rect(4, 3, 2, 3, kRed.base), c.rect(4, 7, 2, 3, kLeaf.base); });
}

Canvas cabin(int width, Tones roof, Hour hour) {
  const double w = width;
  return thing(
      width + 6, 36,
      [=](Canvas& c) {
        c.rect(w - 7, 1, 5, 10, kStone), c.rect(3, 18, w, 17, kBrown);
        for (int y = 22; y < 34; y += 4) c.rect(3, y, w, 1, kBrown.dark);
        c.polygon({{1, 20}, {7, 5}, {w - 1, 5}, {w + 5, 20}}, roof), c.rect(w / 2, 25, 6, 10, kWine.base);
      },
      kThingOutline, hour, [=](Canvas& c) { window(c, 6, 24), window(c, width - 4, 24); });
}

// The knights' castle has become a tavern.
Canvas castle() {
  return thing(
      68, 66,
      [](Canvas& c) {
        c.rect(12, 32, 44, 33, kStone);
        for (int x = 18; x < 52; x += 7) c.rect(x, 28, 4, 5, kStone), c.rect(x, 27, 4, 2, kDrift.light);
        for (const double x : {3, 50})
          c.over(kStone.dark, [&] {
            c.rect(x + 1, 20, 13, 45, kStone),
                c.polygon({{x - 1, 21}, {x + 7.5, 2}, {x + 16, 21}}, kBlue.dark);
            c.polygon({{x + 3, 13}, {x + 7.5, 2}, {x + 12, 13}}, kDrift);
          });
        c.specks(kStone.base, kStone.dark, 0.1, 4, 3);
      },
      kThingOutline, {kMidnight.air, 0.25},
      [](Canvas& c) {
        c.ellipse(34, 56, 7, 7, kGlow), c.rect(27, 56, 14, 9, kGlow), c.rect(30, 54, 8, 11, kLamp);
        for (const int x : {9, 56}) window(c, x, 27, 3, 7), window(c, x, 45, 3, 7);
        c.pixels(30, 37, {"wwwwww..", "wyyyyyoo", ".yyyyy.o", ".yyyyy.o", ".yyyyyoo", ".ooooo.."},
                 {{'w', kWhite.light}, {'y', kLamp}, {'o', kOrange.base}});
      });
}

Canvas street() {
  Canvas c(16, 14, 0x8C94C0);
  for (int y = 0; y < 14; y += 4)
    c.rect(0, y, 16, 1, Color(0x6A70A4)), c.rect(y % 8, y, 1, 4, Color(0x6A70A4)),
        c.rect(8 + y % 8, y, 1, 4, Color(0x6A70A4));
  return c;
}

Canvas stoneBridge() {
  return thing(25, 20, [](Canvas& c) {
    c.rect(1, 1, 23, 18, kStone), c.rect(1, 3, 23, 10, kSilver.base), c.ellipse(12.5, 20, 6, 5, kInk.dark);
  });
}

Canvas grave(bool cross) {
  return thing(14, 18,
               [=](Canvas& c) {
                 if (cross) return c.rect(5, 1, 4, 15, kSilver), c.rect(1, 5, 12, 3, kSilver);
                 c.ellipse(7, 7, 5, 5, kSilver), c.rect(2, 7, 10, 9, kSilver);
                 c.rect(4, 7, 6, 1, kGrey.dark), c.rect(4, 10, 5, 1, kGrey.dark);
               },
               kOutline, {kMidnight.air, 0.3});
}

// Somebody is awake in there.
Canvas crypt() {
  return thing(
      40, 42,
      [](Canvas& c) {
        c.rect(19, 1, 2, 9, kSilver), c.rect(16, 3, 8, 2, kSilver), c.rect(5, 20, 30, 19, kGrey);
        c.polygon({{1, 22}, {20, 8}, {39, 22}}, kSilver), c.rect(3, 38, 34, 3, kSilver);
        for (const int x : {7, 29}) c.rect(x, 22, 4, 16, kSilver);
        c.ellipse(20, 29, 5, 5, kInk.dark), c.rect(15, 29, 10, 9, kInk.dark);
      },
      kOutline, {kMidnight.air, 0.35},
      [](Canvas& c) { c.rect(17, 29, 2, 1, kRed.base), c.rect(21, 29, 2, 1, kRed.base); });
}

Canvas railing() {
  Canvas c(16, 12);
  for (int x = 1; x < 16; x += 4) c.rect(x, 0, 1, 12, kNavy.dark), c.dot(x, 0, kSilver.dark);
  c.rect(0, 3, 16, 1, kNavy.dark), c.rect(0, 9, 16, 1, kNavy.dark);
  return c;
}

Canvas drift() {
  Canvas c(30, 9);
  c.ellipse(15, 6, 14, 3, kDrift.dark), c.ellipse(13, 4.5, 12, 3.5, kDrift.light);
  return c;
}

Canvas igloo() {
  return thing(
      32, 20,
      [](Canvas& c) {
        c.ellipse(17, 18, 14, 16, kDrift);
        c.onArt([&] {
          for (int y = 7; y < 19; y += 4) c.rect(0, y, 32, 1, kDrift.dark);
        });
        c.over(kDrift.dark, [&] { c.ellipse(9, 18, 7, 8, kDrift.light); });
        c.ellipse(9, 18, 3.5, 5, kGlow), c.rect(0, 19, 32, 1, kClear);
      },
      kIceLine);
}

Canvas snowball() {
  return thing(
      18, 18, [](Canvas& c) { c.ellipse(9, 9, 7.5, 7.5, kDrift); }, kIceLine);
}

Canvas vent() {
  Canvas c(20, 26);
  c.polygon({{2, 25}, {7, 16}, {13, 16}, {18, 25}}, kCrag), c.rect(7, 16, 6, 2, kGlow);
  c.outline();
  balls(c, {{10, 11, 3}, {13, 5, 4}}, kWhite);
  return c;
}

Canvas mineCart() {
  return thing(22, 19, [](Canvas& c) {
    balls(c, {{7, 6, 3}, {15, 6, 3}, {11, 5, 3.5}}, kYellow);
    c.polygon({{1, 6}, {21, 6}, {18, 15}, {4, 15}}, kGrey);
    for (const int x : {7, 15}) c.ellipse(x, 15.5, 2.4, 2.4, kCoal);
  });
}

const Album::Page pages([] {
  enter("map_snow_tile_1", [] {
    return dayStrip(992, 22, {"#..", ".##"},
                    {{0, 0xD8CC88},
                     {70, 0xC0CC80},
                     {110, 0xA4CC7C},
                     {160, 0x8CC484},
                     {260, 0x7CB890},
                     {330, 0x6CA094},
                     {360, 0x5C8490},
                     {388, 0x506C8C},
                     {414, 0x465884},
                     {440, 0x3C487C},
                     {560, 0x505C94}});
  });
  enterJoints("map_snow_tile_", {3, 4, 5, 6, 7, 8, 9, 10, 11}, snowfield);
  enterJoints("map_lava_tile_", {1, 2, 3, 4, 5, 6, 7, 8, 10}, lava);
  enter("map_snow_tile_", 12, {drift, igloo, snowball});
  enter("map_lava_tile_", 11,
        {vent, [] { return crystals(16, 16, kPink, kPlum.base); }, mineCart,
         [] { return cabin(28, kDrift, kFrost); }});
  enter("map_pine_tile_", 1,
        {[] { return fir(3, false, kNoon); }, [] { return fir(2, false, kNoon); },
         [] { return fir(4, false, kNoon); }, [] { return fir(3, false, kMidnight); },
         [] { return fir(4, false, kMidnight); }, [] { return bareTree(false, kMidnight); }, stump,
         [] {
           return fir(3, false, {kMidnight.air, 0.22});
         }});
  enter("map_snow_tree_tile_", 1,
        {[] { return fir(3, true, kNoon); }, [] { return fir(2, true, kNoon); },
         [] { return fir(4, true, kNoon); },
         [] {
           return fir(3, true, {kMidnight.air, 0.25});
         },
         [] { return fir(1, true, kNoon); }, [] { return bareTree(true, kFrost); }});
  enter("map_secret_tree_decoration_1", [] { return fir(7, false, kMidnight).cropped(0, 0, 46, 62); });
  enter("map_mountain_tile_", 1,
        {[] { return mountain(64, 48, 0, kNoon); }, [] { return mountain(44, 32, 0, kNoon); },
         [] { return mountain(88, 68, 0.25, kNoon); }, [] { return mountain(68, 52, 0.35, kMidnight); },
         [] { return mountain(56, 42, 0.55, kFrost); }, [] { return mountain(84, 64, 0.5, kFrost); }, mine,
         windmill});
  enter("map_ice_tile_", 1,
        {[] { return crystals(14, 14, kIce, kIceLine); }, [] { return crystals(26, 28, kIce, kIceLine); },
         [] { return crystals(58, 50, kIce, kIceLine); }});
  enter("map_ice_lake_tile_", 1, {frozenLake, floe, fishingHole, iceCracks, darkPond});
  enter("map_rail_tile_", 1, {rails, buffer, tunnel, signal, [] { return cabin(32, kRed, kNoon); }});
  enter("map_graveyard_tile_", 1, {[] { return grave(false); }, [] { return grave(true); }, crypt, railing});
  enter("map_castle_tile_1", castle), enter("map_grass_tile_", 18, {street, brook});
  enter("map_lake_tile_7", stoneBridge);
});
}}  // namespace Mountains
