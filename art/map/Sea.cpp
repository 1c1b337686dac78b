// The first half of the second page: the sea from dawn to noon, and the island with its jungle.
#include <cmath>

#include "map/Country.h"

namespace Sea { namespace {
constexpr Color kFoam = 0xD6F6FF, kSeaLine = 0x1C5AA8, kJungleLine = 0x0A4A44;
constexpr Tones kJungle{0x076A52, 0x0E8C58, 0x2FB45E}, kLime{0x2A9A48, 0x58C24A, 0x9CE05A};
constexpr Tones kTemple{0x5C7A6E, 0x8FAE92, 0xC4D8B0};

Canvas beach(int picture) {
  return joint(picture, [](int x, int y, double inside, Point facing) -> Color {
    if (inside < -6) return kClear;
    if (inside < -1.4) return inside < -5 && (x + y) % 2 ? kClear : 0x62D6EE;
    if (inside < 0) return kWhite.light;
    if (inside < (facing.y < -0.3 ? 3.2 : 1.6)) return 0xE0B478;
    return inside > 90 && ((x == 3 && y == 4) || (x / 2 == 5 && y == 11)) ? 0xE8C484 : 0xF6DC9A;
  });
}

Canvas undergrowth(int picture) {
  return joint(picture, [](int x, int y, double inside, Point facing) -> Color {
    const double edge = inside + (x % 4 == 1 || x % 4 == 2 ? 0.9 : -0.4);
    if (edge < 0) return kClear;
    if (edge < 1.6) return facing.y < 0 ? 0x2A8C4C : 0x8ADA62;
    return (x % 8 == 2 && y % 16 / 2 == 2) || (x % 8 == 6 && y / 2 == 6) ? 0x3CA850 : 0x52BE58;
  });
}

// What stands in the water has foam around its foot.
Canvas afloat(const Canvas& body) {
  Canvas c(body.width() + 8, body.height() + 3);
  c.ellipse(c.width() / 2.0, body.height() - 1.5, body.width() / 2.0 + 3, 4, kFoam);
  c.stamp(body, 4, 0);
  return c;
}

void leaf(Canvas& c, Point from, double reach, double rise, double width, Tones tones) {
  c.strip({{from.x, from.y, 0.8},
           {from.x + reach * 0.55, from.y - rise, width},
           {from.x + reach, from.y - rise + std::abs(reach) * 0.45, 0.5}},
          tones);
}

Canvas palm(double height, double lean) {
  return thing(
      40, height + 14,
      [=](Canvas& c) {
        const Point top{20 + lean, 11};
        c.strip({{20, height + 10, 2.4}, {20 + lean * 0.2, height * 0.6 + 6, 1.8}, {top.x, top.y, 1.5}},
                kWood);
        c.onArt([&] {
          for (int y = 15; y < c.height(); y += 4) c.rect(0, y, 40, 1, kWood.dark);
        });
        for (const double side : {-1, 1}) leaf(c, top, side * 11, 0, 2, kJungle);
        for (const double side : {-1, 1})
          leaf(c, top, side * 8, 8, 1.8, kLime), leaf(c, top, side * 14, 4, 2.2, kLime);
        c.ellipse(top.x - 1.5, 14, 1.8, 1.8, kBrown.dark), c.ellipse(top.x + 2, 13.5, 1.8, 1.8, kBrown.base);
      },
      kJungleLine);
}

Canvas jungleTree(Tones leaves) {
  return thing(
      42, 36,
      [=](Canvas& c) {
        c.strip({{21, 18, 2}, {20, 28, 2}, {21, 32, 3}}, kBrown);
        for (const int x : {8, 31}) c.rect(x, 18, 1, 8 + x % 5, kLime.base);
        balls(c, {{10, 16, 8.5}, {32, 16, 8.5}, {21, 12, 12}}, leaves, {.texture = 0.08, .flat = 0.8});
      },
      kJungleLine);
}

Canvas fern() {
  return thing(
      26, 16,
      [](Canvas& c) {
        for (const double reach : {-5, 5, -11, 11})
          leaf(c, {13, 14}, reach, 15 - std::abs(reach) * 0.8, 1.6, kLime);
      },
      kJungleLine);
}

// It has a face, and the door is its yawn.
Canvas temple() {
  return thing(
      60, 52,
      [](Canvas& c) {
        for (int step = 2; step >= 0; --step)
          c.over(kTemple.dark, [&] { c.rect(3 + 8 * step, 36 - 14 * step, 54 - 16 * step, 15, kTemple); });
        for (const double x : {19.0, 33.0}) c.polygon({{x, 9}, {x + 4, 1}, {x + 8, 9}}, kTemple);
        c.ellipse(30, 40, 7, 8, kInk.dark), c.rect(23, 40, 14, 11, kInk.dark);
        for (const int x : {25, 33}) c.rect(x, 34, 2, 3, kWhite.base);
        for (const int x : {17, 37}) c.rect(x, 26, 6, 4, kInk.dark), c.rect(x + 2, 27, 2, 2, kMint.light);
        for (const Point moss : {Point{9, 37}, {50, 37}, {22, 9}, {44, 22}})
          c.ellipse(moss.x, moss.y, 5, 1.8, kLime), c.rect(moss.x, moss.y, 1, 7, kLime.base);
      },
      kJungleLine);
}

Canvas totem() {
  return thing(20, 32, [](Canvas& c) {
    c.polygon({{1, 5}, {19, 5}, {14, 10}, {6, 10}}, kYellow);
    for (int y = 2; const Tones paint : {kRed, kTeal, kOrange}) {
      c.rect(5, y, 10, 9, paint);
      c.pixels(7, y + 2, {"wk..wk", "......", ".kkkk."}, {{'w', kWhite.light}, {'k', kOutline}});
      y += 9;
    }
  });
}

Canvas swamp() {
  Canvas c(36, 18);
  c.ellipse(15, 8, 14, 7, Color(0x2F6E4E)), c.ellipse(24, 12, 11, 5.5, Color(0x2F6E4E));
  c.ellipse(15, 9, 12, 5, Color(0x7A6A48)), c.ellipse(24, 12.5, 9, 3.5, Color(0x7A6A48));
  c.pixels(10, 6, {"ww.ww", "wk.wk"}, {{'w', kYellow.light}, {'k', kOutline}});
  c.rect(23, 11, 4, 1, Color(0xA8945C));
  return c;
}

Canvas stinkFlower() {
  return thing(18, 14, [](Canvas& c) {
    for (int i = 0; i < 5; ++i)
      c.ellipse(9 + 4.5 * std::sin(i * 1.257), 7 - 3 * std::cos(i * 1.257), 3.2, 2.6, kRed);
    c.specks(kRed.base, kPink.light, 0.15, 2), c.ellipse(9, 7, 2.4, 1.8, kYellow.base);
  });
}

Canvas hut() {
  return thing(32, 28, [](Canvas& c) {
    c.rect(7, 14, 18, 12, kWood), c.rect(13, 19, 6, 7, kInk.dark);
    c.polygon({{1, 17}, {16, 1}, {31, 17}}, kSand);
    for (const double x : {6, 12, 20, 26}) c.line({16 + (x - 16) * 0.4, 9}, {x, 16}, kSand.dark);
  });
}

Canvas volcano() {
  constexpr Tones kRock{0x6A4A5C, 0x966A6C, 0xC09480};
  return thing(76, 50, [&](Canvas& c) {
    c.polygon({{1, 48}, {18, 28}, {28, 5}, {48, 5}, {58, 28}, {75, 48}}, kRock);
    c.onArt([&] {
      for (const double x : {-20, -6, 14}) c.line({38 + x * 0.4, 16}, {38 + x, 42}, kRock.dark);
      balls(c, {{8, 50, 9}, {24, 52, 9}, {40, 53, 9}, {55, 52, 9}, {68, 50, 9}}, kJungle);
    });
    c.ellipse(38, 5, 10, 3.5, kRock.light), c.ellipse(38, 5, 7.5, 2.2, kGlow);
    c.strip({{41, 6, 1.6}, {43, 14, 1.2}, {42, 20, 1.6}}, kGlow);
  });
}

Canvas rock(int width, int height, Tones stone, Color line) {
  const double w = width, h = height;
  return thing(
      width + 2, height + 2,
      [=](Canvas& c) {
        c.polygon({{1, h + 1}, {w * 0.15, h * 0.4}, {w * 0.42, 1}, {w * 0.72, h * 0.2}, {w + 1, h + 1}},
                  stone);
        c.line({w * 0.5, h * 0.35}, {w * 0.62, h * 0.85}, stone.dark);
      },
      line);
}

Canvas lighthouse() {
  return afloat(thing(
      40, 62,
      [](Canvas& c) {
        c.polygon({{12, 52}, {15, 18}, {25, 18}, {28, 52}}, kWhite);
        c.onArt([&] { c.rect(0, 24, 40, 7, kRed.base), c.rect(0, 38, 40, 7, kRed.base); });
        c.rect(12, 16, 16, 3, kNavy), c.rect(15, 8, 10, 8, kNavy),
            c.polygon({{13, 9}, {20, 1}, {27, 9}}, kRed);
        c.stamp(rock(36, 13, kStone, kThingOutline), 1, 47);
      },
      kThingOutline, {kEvening.air, 0.1},
      [](Canvas& c) { window(c, 17, 10, 6, 5), window(c, 19, 33, 2, 3); }));
}

Canvas mast() {
  return afloat(thing(28, 32, [](Canvas& c) {
    c.strip({{11, 30, 1.5}, {17, 2, 1}}, kBrown), c.strip({{7, 7, 0.8}, {25, 11, 0.8}}, kBrown.base);
    c.polygon({{8, 9}, {24, 12}, {21, 23}, {17, 18}, {14, 23}, {11, 17}, {6, 20}}, kWhite);
    c.polygon({{3, 31}, {5, 25}, {20, 28}, {22, 31}}, kWood);
  }));
}

// Only its fin is out of the water.
Canvas giantFish() {
  constexpr Color kDeep = 0x2A6CC0;
  Canvas c(76, 38);
  c.ellipse(30, 25, 28, 11, kDeep), c.polygon({{52, 25}, {74, 13}, {69, 25}, {74, 37}}, kDeep);
  c.ellipse(13, 22, 2.6, 2.6, Color(0xC8D890)), c.rect(12, 21, 1, 3, kNavy.base);
  c.stamp(afloat(thing(24, 17,
                       [](Canvas& c) {
                         c.polygon({{1, 16}, {7, 5}, {16, 1}, {16, 6}, {20, 7}, {19, 11}, {23, 16}}, kOrange);
                         for (const double x : {7, 12, 16}) c.line({x, 15}, {x + 3, 7}, kOrange.dark);
                       })),
          16, 2);
  return c;
}

Canvas sailboat() {
  return afloat(thing(30, 32, [](Canvas& c) {
    c.rect(14, 1, 2, 24, kBrown), c.polygon({{13, 3}, {13, 21}, {2, 21}}, kWhite);
    c.polygon({{17, 6}, {27, 21}, {17, 21}}, kPink), c.polygon({{1, 23}, {29, 23}, {24, 31}, {7, 31}}, kWood);
  }));
}

// The army's pleasure boat. The game turns a screw behind its left end.
Canvas cruiseShip() {
  return thing(70, 42, [](Canvas& c) {
    for (const int x : {22, 37}) c.rect(x, 2, 8, 12, kRed), c.rect(x, 2, 8, 3, kCoal);
    c.rect(16, 11, 36, 7, kWhite), c.rect(8, 18, 50, 8, kWhite), c.rect(8, 18, 50, 1, kSilver.dark);
    c.polygon({{1, 25}, {69, 23}, {60, 40}, {4, 40}}, kSilver);
    c.onArt([&] { c.rect(0, 36, 70, 4, kRed.dark), c.rect(0, 26, 70, 1, kYellow.base); });
    for (int x = 11; x < 56; x += 6)
      c.rect(x, 21, 3, 3, kBlue.dark), c.ellipse(x + 1.5, 31, 1.5, 1.5, kNavy.base);
    for (int x = 20; x < 50; x += 6) c.rect(x, 13, 3, 3, kBlue.dark);
  });
}

Canvas shoal() {
  Canvas c(28, 14);
  for (const Point at : {Point{0, 5}, {10, 0}, {11, 9}, {20, 4}})
    c.pixels(at.x, at.y, {".fff.f", "ffffff", ".fff.f"}, {{'f', 0x2A7CCC}});
  return c;
}

Canvas sandCastle() {
  return thing(
      30, 28,
      [](Canvas& c) {
        c.rect(14, 1, 1, 8, kBrown.base), c.polygon({{15, 1}, {22, 3.5}, {15, 6}}, kRed.base);
        c.rect(4, 18, 22, 9, kWood.base);
        for (const Point tower : {Point{2, 14}, {11, 9}, {21, 14}})
          c.rect(tower.x, tower.y, 7, 27 - tower.y, kPeach), c.rect(tower.x + 2, tower.y, 1, 2, kClear),
              c.rect(tower.x + 4, tower.y, 1, 2, kClear);
        c.rect(13, 22, 3, 5, kBrown.base);
      },
      kBrown.base);
}

Canvas parasol() {
  return thing(26, 26, [](Canvas& c) {
    c.rect(8, 21, 16, 4, kBlue), c.rect(12, 8, 1, 15, kWhite.dark);
    c.ellipse(12.5, 10, 11, 8.5, kRed), c.within({kRed}, [&] { c.ellipse(12.5, 11, 4, 10, kWhite.light); });
    c.rect(0, 10, 12, 10, kClear), c.rect(13, 10, 13, 10, kClear);
  });
}

Canvas shell(int kind) {
  return thing(
      12, 11,
      [=](Canvas& c) {
        if (kind == 0)
          c.ellipse(6, 5, 4.5, 3.5, kPink), c.rect(4, 8, 4, 2, kPink.dark), c.rect(5, 3, 1, 5, kPink.light);
        if (kind == 1) c.strip({{4, 6, 3}, {10, 3, 0.6}}, kWhite), c.rect(3, 6, 2, 2, kPink.base);
        if (kind == 2)
          for (int arm = 0; arm < 5; ++arm)
            c.strip({{6, 5.5, 1.5}, {6 + 4 * std::sin(arm * 1.257), 5.5 - 4 * std::cos(arm * 1.257), 0.6}},
                    kGlow);
      },
      kBrown.base);
}

// Foam that runs out and comes back: along a shore to its left (1) or above it (2), round a corner (3, 4),
// around something small (5) or long (6), and behind a ship (7).
Canvas surf(int kind, int frame) {
  static constexpr double kOut[] = {0, 1.5, 3, 4, 2};
  const double out = kOut[frame];
  Canvas c(kind == 6 ? 80 : 32, 32);
  const auto distance = [&](double x, double y) {
    switch (kind) {
      case 1: return x - 1 + std::sin(y * 0.393);
      case 2: return y - 1 + std::sin(x * 0.393);
      case 3: return std::hypot(x, y) - 16;
      case 4: return 26 - std::hypot(x - 32, y - 32);
      case 5: return std::hypot(x - 16, (y - 16) * 1.6) - 10;
      case 6: return std::hypot(std::max(0.0, std::abs(x - 40) - 25), (y - 16) * 1.6) - 10;
      default: return std::abs(y - 16) * 2 - (32 - x) * 0.5;
    }
  };
  for (int y = 0; y < c.height(); ++y)
    for (int x = 0; x < c.width(); ++x)
      if (std::abs(distance(x + 0.5, y + 0.5) - out) < 0.8 && (frame < 3 || (x + y) / 3 % 2))
        c.dot(x, y, frame == 4 ? 0x9CDCF8 : kFoam);
  return c;
}

Canvas wave(Color color) {
  Canvas c(11, 4);
  c.pixels(0, 0, {"..w.....w..", ".w.w...w.w.", "w...www...w"}, {{'w', color}});
  return c;
}

const Album::Page pages([] {
  enter("low_water_tile_", 2,
        {[] {
           return dayStrip(704, 24, {".###", "###."},
                           {{0, 0xF0A0A8},
                            {48, 0xD8A0C4},
                            {76, 0xAC9CD8},
                            {104, 0x7C9CE4},
                            {132, 0x549CE8},
                            {164, 0x38A4EE},
                            {560, 0x3C98E4},
                            {600, 0x488CDC}});
         },
         shoal, sailboat});
  enterJoints("map_desert_tile_", {1, 2, 3, 4, 5, 6, 7, 8, 9}, beach);
  enterJoints("map_jungle_tile_", {1, 2, 4, 5, 6, 7, 8, 9, 10}, undergrowth);
  enter("map_jungle_tile_", 11,
        {[] { return jungleTree(kJungle); }, [] { return jungleTree(kLime); }, fern, temple, totem, swamp,
         stinkFlower, hut});
  enter("map_jungle_tile_20", volcano), enter("lighthouse_tile_1", lighthouse);
  enter("map_pond_tile_", 2,
        {[] { return afloat(rock(22, 18, kStone, kSeaLine)); }, mast, giantFish, [] { return palm(20, 2); }});
  enter("map_palm_tile_", 1, {[] { return palm(26, -4); }, [] { return palm(18, 4); }});
  enter("map_sand_tile_", 6, {sandCastle, parasol}), enter("boatMapSpriteAnim_a", cruiseShip);
  enter(
      "map_rock_tile_", 9,
      {[] { return afloat(rock(14, 10, kStone, kSeaLine)); }, [] { return rock(16, 11, kWood, kBrown.dark); },
       [] { return rock(18, 13, kStone, kThingOutline); }, [] { return rock(16, 11, kSnow, kGrey.dark); }});
  enter("map_wave_tile_1", [] { return wave(kFoam); }),
      enter("map_wave_tile_3", [] { return wave(0x8C90D8); });
  for (int kind = 0; kind < 3; ++kind)
    enter("map_shell_" + std::to_string(kind + 1), [=] { return shell(kind); });
  for (int kind = 1; kind <= 7; ++kind)
    clip(Sheet::hud, "mapShore" + std::to_string(kind) + "SpriteAnim_", 5,
         [=](int frame) { return surf(kind, frame); });
});
}}  // namespace Sea
