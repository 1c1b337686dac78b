// What lives in the river and beside it.
#include "Album.h"
#include "backgrounds/Motifs.h"
#include "tiles/Details.h"
#include "tiles/Family.h"
#include "tiles/TownParts.h"

namespace Riverside { namespace {
constexpr Color kMurk = 0x1458B0, kTrunkEdge = 0x4E2A30;
constexpr Tones kTrunk{kTrunkEdge, 0x784438, 0x9C6048}, kPaint{0x2C6C88, 0x58A8B4, 0xACE5E0};

// The water darkens downwards. It is stretched along the room.
Canvas depths() {
  return skyColumn(
      112, {{0, kClear}, {30, veiled(kMurk, 0.14)}, {50, veiled(kMurk, 0.28)}, {70, veiled(kMurk, 0.42)}});
}

// Far weeds under slanting light, and perhaps a shoal.
Canvas weeds(int seed, bool hasShoal) {
  Canvas c(96, 96);
  Dice dice(seed);
  for (const auto& [x, wide] : {Point(dice(30, 44), 9), Point(dice(56, 76), 4)})
    c.polygon({{x, 6}, {x + wide, 6}, {x + wide / 2 - 20, 70}}, veiled(0xFFFFFF, 0.14));
  const Color far = veiled(0x0C5C98, 0.3);
  for (double x = 8; x < 90; x += dice(7, 19)) {
    const double top = dice(26, 62), sway = dice(0, 1) ? 3 : -3, third = (96 - top) / 3;
    c.strip(
        {{x, 96, 2}, {x + sway, top + 2 * third, 2.2}, {x - sway, top + third, 1.8}, {x + sway, top, 0.5}},
        far);
  }
  if (hasShoal)
    for (const Point at : {Point(52, 22), {63, 17}, {66, 27}, {77, 21}})
      c.pixels(at.x, at.y, {".fff..f", "fffffff", ".fff..f"}, {{'f', far}});
  return c;
}

// For a trunk of two cells, which begins one cell further right.
Canvas roots() {
  Canvas c(64, 24);
  for (const bool isRight : {false, true})
    c.placed({{isRight ? 64.0 : 0.0, 0}, 0, {isRight ? -1.0 : 1.0, 1}}, [&] {
      c.strip({{19, 2, 2.5}, {18, 13, 4}, {12, 21, 3.5}, {3, 24, 1.5}}, kTrunkEdge);
      c.strip({{21, 1, 2}, {19.5, 13, 3.4}, {12.5, 21.5, 2.5}, {5, 24.5, 1}}, kTrunk.base);
      c.strip({{18.5, 9, 0.5}, {15, 17, 0.7}, {9, 21.5, 0.5}}, isRight ? kTrunk.base : kTrunk.light);
    });
  c.polygon({{24, 24}, {28, 15}, {31, 24}}, kTrunkEdge),
      c.polygon({{37, 24}, {39, 19}, {42, 24}}, kTrunkEdge);
  return c;
}

// The way under a stump of four cells, likewise.
Canvas hollow() {
  Canvas c(96, 32);
  const Canvas foot = roots();
  c.stamp(foot.cropped(0, 0, 24, 24), 0, 8), c.stamp(foot.cropped(40, 0, 24, 24), 72, 8);
  c.ellipse(48, 32, 27, 31, kTrunk.light), c.ellipse(48, 32, 25, 29, kTrunkEdge);
  c.ellipse(50, 34, 21, 25, Color(0x3A2030));
  return c;
}

// The wall of a house of six cells.
Canvas timbered(int height, Tones wall, const Drawing& fittings) {
  Canvas c(96, height, kTrunkEdge);
  c.rect(1, 0, 94, height, wall.base);
  c.specks(wall.base, wall.dark, 0.02, height, 2);
  TownParts::ashlar(c, 1, height - 8, 94, 8, kStone);
  for (const int x : {1, 46, 91})
    c.rect(x, 0, 4, height - 8, kTrunk.base), c.rect(x, 0, 1, height - 8, kTrunk.light);
  c.rect(1, 0, 94, 6, kTrunkEdge), c.rect(1, height - 10, 94, 2, kTrunk.base);
  fittings(c);
  return c;
}

void door(Canvas& c, int x, Tones paint) {
  const int y = c.height() - 31;
  arch(c, x - 1, y - 1, 20, 32, kTrunkEdge), arch(c, x, y, 18, 31, paint.base);
  c.within({paint.base}, [&] {
    for (const int u : {4, 9, 14}) c.rect(x + u, y, 1, 31, paint.dark);
  });
  c.rect(x + 14, y + 16, 2, 2, kSand.base);
}

Canvas fishersHut() {
  return timbered(48, {0x88B0B0, 0xA8CCC4, 0xD6F6EE}, [](Canvas& c) {
    door(c, 38, kPaint);
    c.stamp(pictureNamed("window_tile_1"), 8, 11);
    Canvas net(30, 24);
    net.ellipse(15, 0, 14, 22, kTrunk.light);
    for (int y = 0; y < 24; ++y)
      for (int x = 0; x < 30; ++x)
        if ((x + y) % 5 && (x - y + 25) % 5) net.dot(x, y, kClear);
    c.stamp(net, 60, 6);
    fish(c, 72, 17, 8, kBlue.dark);
    for (const Point cork : {Point(63, 18), {74, 28}, {86, 19}}) c.ellipse(cork.x, cork.y, 2, 2, kRed.light);
  });
}

Canvas cottage() {
  return timbered(64, kPeach, [](Canvas& c) {
    c.rect(1, 19, 94, 2, kTrunk.base);
    for (const double x : {5, 50})
      c.rod({x, 19}, {x + 12, 6}, 1, kTrunk.base), c.rod({x + 41, 19}, {x + 29, 6}, 1, kTrunk.base);
    door(c, 39, kTeal);
    for (const int x : {8, 62}) c.stamp(pictureNamed("window_tile_2"), x, 25);
  });
}

// A sunken boat: the mast and the far side, behind the cats.
Canvas wreckInside() {
  Canvas c(96, 56);
  c.rect(0, 40, 96, 16, 0x245070);
  for (int x = 6; x < 96; x += 14) c.rect(x, 38, 3, 18, kPaint.dark);
  c.rect(0, 40, 96, 2, kPaint.dark);
  c.polygon({{43, 11}, {72, 15}, {64, 21}, {68, 27}, {58, 27}, {56, 34}, {42, 31}}, Color(0x88C8EC));
  c.ellipse(52, 21, 2.5, 3, kClear);
  c.polygon({{35, 56}, {38, 6}, {40, 9}, {43, 3}, {42, 56}}, Tones(0x3C4868, 0x586078, 0x78808C));
  return c;
}

// Its hull, over ten cells by three: a deck of two cells at each end, the hold between them.
Canvas wreck() {
  return outlined(
      168, 52,
      [](Canvas& c) {
        c.polygon({{1, 2},
                   {36, 2},
                   {36, 34},
                   {132, 34},
                   {132, 2},
                   {167, 2},
                   {164, 34},
                   {148, 51},
                   {20, 51},
                   {4, 34}},
                  kPaint.base);
        c.onArt([&] {
          c.rect(0, 12, 168, 6, kWhite.dark), c.rect(0, 42, 168, 10, kPlum.light);
          for (const int y : {11, 18, 26, 41, 47}) c.rect(0, y, 168, 1, y > 42 ? kPlum.base : kPaint.dark);
          for (const auto& [x, y, wide] : {std::tuple(0, 2, 36), {132, 2, 36}, {36, 34, 96}})
            c.rect(x, y, wide, 4, kWood.base), c.rect(x, y, wide, 1, kWood.light),
                c.rect(x, y + 4, wide, 1, kWood.dark);
          c.ellipse(19, 24, 6, 4, kWhite.base), c.ellipse(17, 24, 2, 3.5, kInk.base);  // it has a cat's eye
          c.polygon({{140, 26}, {146, 21}, {149, 25}, {156, 23}, {153, 31}, {148, 37}, {144, 32}},
                    kNavy.base);
          for (const Point at : {Point(24, 48), {31, 51}, {92, 51}, {100, 49}, {142, 50}})
            c.ellipse(at.x, at.y, 6, 4, kMoss);
        });
      },
      kNavy.base);
}

const Album::Page pages([] {
  enterThings("riverside", {depths, [] { return weeds(1, false); }, [] { return weeds(2, true); }, roots,
                            hollow, fishersHut, cottage, wreckInside});
  enterThings("wreck", {wreck});
});
}}  // namespace Riverside
