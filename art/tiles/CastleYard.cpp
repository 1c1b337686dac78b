// The yard of the castle as Kallio remembers it, in colours that time has bleached: whole, and after the
// fire.
#include <cmath>

#include "Album.h"
#include "Dice.h"
#include "backgrounds/Motifs.h"
#include "tiles/Details.h"
#include "tiles/Family.h"
#include "tiles/MinersParts.h"

namespace CastleYard { namespace {
using MinersParts::settled;
// Paints a castle yard in faded colours, partly whole and partly burnt, and enters the ground
// tiles and the things that stand on them. stones, battlements and banner are the shared parts
// from which gate, palace and the cracked wall are put together. Bench and toy take a flag and
// draw their own burnt form, whereas burntDown takes the finished picture of a building and cuts
// it down. It finds the distant view in gate by its exact colours, so the two must agree on them.
constexpr Tones kWall{0x7C7088, 0xA89CA4, 0xD0C4BC}, kPale{0x9C909C, 0xC8BCB8, 0xECE0D0};
constexpr Tones kOldRed{0x8C5464, 0xBC7C80, 0xDCA8A0}, kOldGreen{0x6C8078, 0x98A890, 0xC4CCA8},
    kOldGold{0x94806C, 0xC8B08C, 0xECDCB4};
constexpr Tones kOldWood{0x6C5460, 0x9C8078, 0xC8AC98}, kIron{0x54506C, 0x7C7890, 0xA8A4B4},
    kChar{0x383448, 0x54506C, 0x7C7484};
constexpr Color kLine = 0x544860, kDeep = 0x645870;

// Draws one row more than asked for and cuts it off again. A thing that runs past the bottom, like
// the bench legs ending at 42 in a picture 40 high, thus gets no outline under its feet and seems
// to stand in the ground.
Canvas standing(int width, int height, const Drawing& draw) {
  return outlined(width, height + 1, draw, kLine).cropped(0, 0, width, height);
}

// The blocks go onto a canvas of their own, so that those sticking out at the sides or below end
// at the wall's edge. Odd rows begin at -8, half a block to the left. grain is asked with the
// position in the whole picture, which keeps two walls in it from repeating one pattern.
void stones(Canvas& c, int x, int y, int width, int height) {
  Canvas wall(width, height, kWall.base);
  for (int v = 0, row = 0; v < height; v += 8, ++row)
    for (int u = -(row % 2 * 8); u < width; u += 16) {
      const double look = grain(u + x, v + y);
      wall.rect(u, v, 16, 8,
                look > 0.5    ? mix(kWall.base, kWall.light, 0.3)
                : look < -0.5 ? mix(kWall.base, kWall.dark, 0.25)
                              : kWall.base);
      wall.rect(u, v, 15, 1, mix(kWall.base, kWall.light, 0.5)),
          wall.rect(u, v + 7, 16, 1, mix(kWall.base, kWall.dark, 0.6)),
          wall.rect(u + 15, v, 1, 8, mix(kWall.base, kWall.dark, 0.6));
    }
  c.stamp(wall, x, y);
}

// Merlons are 10 wide with gaps of 6, and only whole ones are set: a width of 44 takes three, at
// 0, 16 and 32. They rise 11 pixels above y, so the caller must leave that room.
void battlements(Canvas& c, int x, int y, int width) {
  for (int u = 0; u + 10 <= width; u += 16) c.over(kLine, [&] { block(c, x + u, y - 11, 10, 12, kPale); });
  c.over(kLine, [&] { block(c, x - 2, y, width + 4, 6, kPale); });
}

void banner(Canvas& c, int x, int y, int width, int height, Tones cloth) {
  c.over(kLine, [&] {
    c.polygon({{x + 0.0, y + 0.0},
               {x + width + 0.0, y + 0.0},
               {x + width + 0.0, y + height + 0.0},
               {x + width / 2.0, y + height - 7.0},
               {x + 0.0, y + height + 0.0}},
              cloth.base);
    c.rect(x, y, 2, height - 4, cloth.light), c.rect(x + width - 2, y, 2, height - 3, cloth.dark),
        c.rect(x - 2, y - 2, width + 4, 3, kOldWood.base);
  });
  catHead(c, x + width / 2.0, y + height * 0.42, width * 0.27, kOldGold.light, cloth.dark);
}

// Somebody large did not wait until it was opened: his outline is still in the left wing.
Canvas gate() {
  return standing(224, 128, [](Canvas& c) {
    stones(c, 40, 36, 144, 93), battlements(c, 44, 36, 136);
    arch(c, 62, 50, 100, 80, kPale.base), arch(c, 66, 54, 92, 76, kLine), arch(c, 67, 55, 90, 76, 0xDCD4CC);
    c.within({Tones(0xDCD4CC)}, [&] {  // the field, and who comes over it
      c.ellipse(100, 124, 70, 22, 0xB8B8B0), c.ellipse(150, 128, 60, 20, 0xA4A8A4);
      for (const int x : {84, 93, 104, 131, 140})
        c.ellipse(x, 105, 3, 4, 0x8C8494), c.rect(x + 2, 92, 1, 14, 0x8C8494);
    });
    for (int x = 74; x < 156; x += 11)  // what is left of the portcullis
      c.over(kLine, [&] {
        // Remainders of x make the bars break off unevenly: the one at 74 leans 2 to the right and
        // ends at 62 + 10 = 72, the one at 96 leans 2 to the left and ends at 62.
        c.strip({{x + 0.0, 54, 1.2}, {x + (x % 3 - 1) * 2.0, 62 + x % 4 * 5.0, 1}}, kIron);
      });
    c.over(kLine, [&] { c.rect(72, 62, 76, 3, kIron.base), c.rect(72, 62, 76, 1, kIron.light); });
    const auto planks = [&](Canvas& wing) {
      for (int x = 0; x < 44; x += 8) block(wing, x, x % 3, 8, 62, kOldWood);
      for (const int y : {10, 46}) wing.rect(0, y, 44, 4, kIron.base), wing.rect(0, y, 44, 1, kIron.light);
    };
    Canvas wing(48, 66);
    planks(wing);
    c.over(kLine, [&] {  // one hangs, one has gone before
      c.placed({{64, 64}, 0.1}, [&] {
        for (int x = 0; x < 30; x += 7)
          c.rect(x, 0, 7, 62, x % 2 ? kOldWood.base : mix(kOldWood.base, kOldWood.light, 0.4)),
              c.rect(x, 0, 1, 62, kOldWood.dark);
        for (const int y : {9, 44}) c.rect(0, y, 30, 4, kIron.base);
      });
    });
    // The list repeats the colours of the hanging wing, mixed shade included; a new plank colour
    // must be added here too. Both dark ellipses come before the pale ones, which overlap, so no
    // rim is left between head and body.
    c.within({kOldWood, Tones(mix(kOldWood.base, kOldWood.light, 0.4)), kIron}, [&] {
      c.ellipse(78, 96, 9, 11, kLine), c.ellipse(79, 82, 6, 6, kLine), c.ellipse(78, 96, 8, 10, 0xB8B8B0),
          c.ellipse(79, 82, 5, 5, 0xDCD4CC);
    });
    c.over(kLine, [&] {
      c.polygon({{124, 122}, {176, 112}, {192, 122}, {184, 129}, {128, 129}}, kOldWood.base);
      for (const int u : {0, 12, 24, 36}) c.line({126.0 + u, 127}, {140.0 + u, 117}, kOldWood.dark);
      c.strip({{150, 128, 1.6}, {164, 113, 1.6}}, kIron.light);
    });
    // The towers come after the wall to cover its ends: it runs from 40 to 184, they fill 6 to 50
    // and 174 to 218.
    for (const int x : {6, 174}) {
      c.over(kLine, [&] {
        stones(c, x, 20, 44, 110);
        c.rect(x, 20, 4, 110, mix(kWall.base, kWall.light, 0.7)),
            c.rect(x + 36, 20, 8, 110, mix(kWall.base, kWall.dark, 0.5));
      });
      battlements(c, x, 20, 44), banner(c, x + 14, 40, 17, 42, x > 9 ? kOldGreen : kOldRed);
      arch(c, x + 18, 96, 9, 18, kLine), arch(c, x + 19, 97, 7, 16, kDeep);
    }
    c.strip({{132, 36, 0.8}, {137, 44, 0.8}, {134, 50, 0.8}, {141, 56, 0.8}}, kLine);
  });
}

Canvas palace() {  // where the banners hang
  return standing(160, 112, [](Canvas& c) {
    stones(c, 4, 16, 152, 98), battlements(c, 6, 16, 148);
    // Windows 28 wide start 48 apart. The middles of the gaps, 56 and 104, are where the two
    // banners hang, 14 wide from 49 and 97.
    for (const int x : {18, 66, 114}) {
      arch(c, x, 44, 28, 42, kPale.light), arch(c, x + 3, 47, 22, 39, kLine),
          arch(c, x + 4, 48, 20, 37, kDeep);
      c.within({Tones(kDeep)},
               [&] {
                 c.line({x + 6.0, 76}, {x + 20.0, 60}, kWall.dark);
               }),
          c.rect(x + 13, 48, 2, 37, kPale.base), c.rect(x + 4, 64, 20, 2, kPale.base);
      c.over(kLine, [&] { block(c, x - 3, 86, 34, 5, kPale); });
      for (int u = 0; u < 30; u += 5)
        c.ellipse(x + u, 84, 3, 3, kOldGreen), c.rect(x + u, 82, 2, 2, u % 2 ? kOldRed.light : kPale.light);
    }
    banner(c, 49, 30, 14, 46, kOldRed), banner(c, 97, 30, 14, 46, kOldGreen);
  });
}

Canvas crackedWall() {
  return standing(144, 96, [](Canvas& c) {
    stones(c, 2, 14, 140, 84), battlements(c, 4, 14, 136);
    const std::vector<Point> hole{{62, 0},  {58, 12}, {66, 22},  {60, 36},  {70, 44}, {78, 60},
                                  {92, 56}, {98, 40}, {108, 34}, {104, 18}, {114, 8}, {112, 0}};
    std::vector<Point> rim;
    // Points left of 85 move left and the others right, all of them 3 down, so (78, 60) becomes
    // (74, 63) and (92, 56) becomes (96, 59). The rim is painted first; the hole then clears its
    // middle and leaves a pale broken edge.
    for (const Point& p : hole) rim.push_back({p.x + (p.x < 85 ? -4 : 4), p.y + 3});
    c.polygon(rim, kPale.light), c.polygon(hole, kClear);
    c.strip({{78, 60, 1.4}, {74, 70, 1}, {80, 78, 1}, {76, 90, 0.6}}, kLine),
        c.strip({{62, 36, 1}, {48, 42, 0.9}, {40, 54, 0.6}}, kLine),
        c.strip({{104, 34, 1}, {118, 44, 0.9}, {122, 58, 0.6}}, kLine);
    for (const Knot k : {Knot{84, 90, 8}, {98, 93, 6}, {72, 94, 5}, {112, 95, 4}})
      c.over(kLine, [&] {
        c.polygon({{k.x - k.radius, k.y + 8},
                   {k.x - k.radius, k.y - 2},
                   {k.x, k.y - k.radius},
                   {k.x + k.radius, k.y},
                   {k.x + k.radius, k.y + 8}},
                  kWall);
      });
  });
}

// Made for two, and for two tails.
Canvas bench(bool isBurnt) {
  const Tones wood = isBurnt ? kChar : kOldWood, iron = isBurnt ? kChar : kIron;
  return standing(64, 40, [=](Canvas& c) {
    for (const int x : {6, 54})
      c.over(kLine, [&] { c.rect(x, 6, 4, 36, iron.base), c.rect(x, 6, 1, 36, iron.light); });
    for (const int y : {8, 14, 20}) {
      // The fire has eaten more of each lower slat: right is 46, 34 and 22 for y 8, 14 and 20,
      // against 60 on the whole bench.
      const int right = isBurnt ? 58 - (y - 2) * 2 : 60;
      c.over(kLine, [&] { c.rect(4, y, right - 4, 4, wood.base), c.rect(4, y, right - 4, 1, wood.light); });
    }
    c.over(kLine, [&] {
      c.rect(1, 28, isBurnt ? 36 : 62, 4, wood.base), c.rect(1, 28, isBurnt ? 36 : 62, 1, wood.light);
    });
    if (isBurnt)
      c.over(kLine, [&] { c.placed({{36, 30}, 0.5}, [&] { c.rect(0, 0, 25, 4, wood); }); });
    else
      c.over(kLine, [&] { catHead(c, 32, 11, 8, kOldGold.base, kLine); });
  });
}

// A cat on wheels, with a string.
Canvas toy(bool isBurnt) {
  const Tones paint = isBurnt ? kChar : kOldRed, wheel = isBurnt ? kChar : kOldGold;
  return standing(48, 32, [=](Canvas& c) {
    c.placed({{22, 30}, isBurnt ? 0.35 : 0}, [&] {
      c.over(kLine, [&] {
        c.rect(-13, -10, 28, 3, wheel), c.strip({{13, -18, 2}, {18, -24, 1.6}, {15, -28, 1.2}}, paint.base);
      });
      c.over(kLine, [&] {
        c.rect(-9, -20, 23, 10, paint), c.rect(-9, -12, 4, 4, paint.base), c.rect(9, -12, 4, 4, paint.base);
      });
      c.over(kLine, [&] { catHead(c, -9, -20, 7, paint.base, kPale.light); });
      if (!isBurnt) c.rect(-1, -20, 8, 10, kPale.base), c.rect(-1, -20, 8, 1, kPale.light);
      // The burnt toy keeps only the wheel at 11; the other lies flat beside it, drawn outside the
      // tilt.
      for (const int x : {-9, 11})
        if (!isBurnt || x > 0)
          c.over(kLine, [&] { c.ellipse(x, -4, 4.5, 4.5, wheel), c.ellipse(x, -4, 1, 1, kLine); });
    });
    if (isBurnt) c.over(kLine, [&] { c.ellipse(41, 28, 5, 3, wheel); });
    if (!isBurnt) c.strip({{9, 23, 0.6}, {5, 29, 0.6}, {1, 28, 0.6}}, kOldWood.dark);
  });
}

// Somebody has slept in it for years, and has only just got up.
Canvas cushion(Tones cloth, double dent) {
  // dent is the x of the hollow's middle and must lie between 20 and 29: the hollow reaches 8 to
  // either side, and past those limits the edge would double back over the corners at 12 and 37.
  return standing(48, 18, [=](Canvas& c) {
    for (const int x : {4, 44}) c.over(kLine, [&] { c.ellipse(x, 14, 2.5, 2.5, kOldGold.light); });
    c.over(kLine, [&] {
      c.polygon(
          {{5, 10}, {12, 5}, {dent - 8, 5}, {dent, 8}, {dent + 8, 5}, {37, 5}, {43, 10}, {42, 18}, {6, 18}},
          cloth.base);
      c.rect(7, 15, 34, 3, cloth.dark), c.strip({{12, 7, 0.8}, {dent - 8, 7, 0.8}}, cloth.light);
      c.strip({{dent - 6, 8, 0.7}, {dent, 11, 0.7}, {dent + 6, 8, 0.7}}, cloth.dark);
    });
    c.rect(14, 12, 2, 1, cloth.light), c.rect(33, 12, 2, 1, cloth.light);
  });
}

Canvas bowl() {  // he ate for three
  return standing(32, 14, [](Canvas& c) {
    c.over(kLine, [&] { c.ellipse(16, 6, 10, 4, kOldWood.base), c.ellipse(12, 4, 4, 3, kOldWood.light); });
    c.over(kLine, [&] { c.polygon({{3, 6}, {29, 6}, {26, 14}, {6, 14}}, kOldGreen); });
    c.rect(3, 6, 26, 2, kOldGreen.light), catHead(c, 16, 11, 3, kPale.light, kOldGreen.dark);
  });
}

// What the fire leaves of a wall: nothing above a ragged line, and soot on the rest.
Canvas burntDown(Canvas whole, int cellsHigh, std::initializer_list<int> heights) {
  // gate paints its distant view, and the hole in its wing, in these colours. They must go before
  // hazed tints the picture, while they can still be matched.
  for (const Color far : {0xDCD4CC, 0xB8B8B0, 0xA4A8A4, 0x8C8494}) whole.recolor(far, kClear);
  const std::vector<int> ends(heights);
  // At least two heights are needed, because each column reads ends[i + 1]. Twelve of them over
  // 224 pixels lie about 20.4 apart; the last column, 223, gives i = 10 and so reads up to index
  // 11.
  const double step = whole.width() / (ends.size() - 1.0);
  Canvas ruin = hazed(whole, 0x484450, 0.5);
  for (int x = 0; x < ruin.width(); ++x) {
    const int i = x / step;
    // The jitter changes every 5 columns and the result is rounded down to a multiple of 4, so the
    // edge breaks in steps: a height of 70, jitter aside, keeps 68 rows.
    const int high = std::lerp(ends[i], ends[i + 1], x / step - i) + 3 * grain(x / 5, 2);
    const int top = ruin.height() - high / 4 * 4;
    ruin.rect(x, 0, 1, std::max(0, top), kClear);
    if (!ruin.empty(x, top)) ruin.rect(x, top, 1, 2, kChar.light);
  }
  ruin.outline(kChar.dark);
  // cellsHigh has to hold the tallest height and its jitter, or the top of the ruin is cut off
  // flat.
  return ruin.cropped(0, ruin.height() - cellsHigh * kCell, ruin.width(), cellsHigh * kCell);
}

Canvas fallenBanner() {
  return standing(80, 32, [](Canvas& c) {
    c.over(kLine, [&] { c.strip({{3, 29, 1.6}, {76, 8, 1.4}}, kChar); });
    c.over(kLine, [&] {
      c.polygon({{24, 23}, {66, 11}, {70, 24}, {62, 22}, {58, 31}, {50, 25}, {44, 33}, {34, 27}, {28, 33}},
                {0x54344C, 0x7C4C5C, 0xA07078});
    });
    c.placed({{50, 20}, -0.3}, [&] { catHead(c, 0, 0, 5, kOldGold.dark, 0x54344C); });
    for (const Point hole : {Point(36, 24), {62, 17}}) c.ellipse(hole.x, hole.y, 2.5, 2, kChar.dark);
  });
}

const Album::Page pages([] {
  const Ground yard{.body = {0x74687C, 0x9C9098, 0xC4B8B4},
                    .edge = kLine,
                    .texture =
                        [](Canvas& cell, const Body& body, int look) {
                          // A look of 0 leaves the stone plain, odd ones are darker and even ones
                          // lighter.
                          if (look)
                            cell.rect(
                                1, 0, 15, 7,
                                look % 2 ? mix(body.base, body.dark, 0.2) : mix(body.base, body.light, 0.25));
                          specks(cell, mix(body.base, body.light, 0.4), 16, {{0, 0}, {0, 8}});
                          masonry(cell, mix(body.base, body.dark, 0.55), 16, 8);
                        },
                    .cover = {0x7C8880, 0xB0B898, 0xDCDCB8},
                    .top = {"..L....L.L...L..",  // a lawn that was cut every day
                            "LLLLLLLLLLLLLLLL",  //
                            "BBBBBLBBBBBBLBBB",  //
                            "BBBBBBBBBBBBBBBB",  //
                            "BBDBBBBDBBDBBBDB",  //
                            "DD.DBDD.DD.DDD.D"},
                    .above = 1,
                    .rim = "1111111111111111",
                    .rarity = 2,
                    .trim = {.depth = "hard_depth"}};
  enter({.name = "old_yard", .front = yard, .back = wall(yard, {0x645870, 0x847888, 0xA89CA4})});
  Ground burnt = yard;
  // The copy keeps the texture, edge and lawn pattern of yard. The texture mixes its shades from
  // the body it is given, so new colours are enough to char the stones.
  burnt.body = Tones(0x58505C, 0x7C7478, 0xA09690), burnt.cover = {0x403C4C, 0x686068, 0x9C9494};
  enter({.name = "burnt_yard", .front = burnt});
  enterThings("castle_yard", {gate, palace, crackedWall, [] { return bench(false); },
                              [] { return toy(false); }, [] { return bench(true); }, [] { return toy(true); },
                              [] {
                                // The lowest height, 8, falls near x 122, inside the gateway,
                                // while 98 and 84 leave the two towers standing highest.
                                return burntDown(gate(), 7, {70, 98, 92, 60, 30, 14, 8, 20, 44, 62, 84, 50});
                              },
                              [] {
                                return burntDown(palace(), 6, {34, 62, 80, 70, 48, 54, 30, 22});
                              },
                              fallenBanner, [] { return cushion(kOldRed, 20); },
                              [] { return cushion(kOldGreen, 29); }, bowl});
});
}}  // namespace CastleYard
