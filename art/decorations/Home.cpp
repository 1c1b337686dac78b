// What people keep in and around their houses: pots, furniture, meals and carpets.
#include "decorations/Kit.h"

namespace Home { namespace {
using namespace Kit;

// A round jar and a tall one, with a painted band.
Canvas pot(int kind, Tones glaze, Color band) {
  return outlined(16, 16 + 16 * kind, [&](Canvas& c) {
    const int lip = kind ? 10 : 4, belly = kind ? 20 : 10;
    if (kind) {
      for (const double side : {-1, 1})
        c.strip({{8 + 3 * side, 13, 0.6}, {8 + 6 * side, 13.5, 0.6}, {8 + 5 * side, 18, 0.6}}, glaze.dark);
      c.polygon({{6, 11},
                 {10, 11},
                 {10, 16},
                 {14, 19},
                 {14, 24},
                 {11, 30},
                 {12, 32},
                 {4, 32},
                 {5, 30},
                 {2, 24},
                 {2, 19},
                 {6, 16}},
                glaze);
    } else {
      c.ellipse(8, 11.5, 6.4, 5.6, glaze);
    }
    c.onArt([&] {
      for (int x = 0; x < 16; ++x) c.dot(x, belly + (x % 4 == 2 ? 2 : x % 2), band);
    });
    paint(c, 4, lip, "33333221 .111111.", glaze);
  });
}

Canvas pottedPlant(int kind) {
  Canvas c = outlined(
      16, 32,
      [&](Canvas& c) {
        if (kind == 0) {
          c.rect(7, 8, 1, 18, kLeaf.dark);  // a rubber tree
          for (const auto [x, y] : {Point{1, 17}, {8, 14}, {1, 10}, {8, 7}, {2, 3}}) {
            Canvas blade(6, 5);
            paint(blade, 0, 0, "hhG... hGGGg. GGgGGg .GGggg ...ggg");
            c.over(kLeafRim, [&] { c.stamp(x > 7 ? blade.mirrored() : blade, x, y); });
          }
          return;
        }
        c.rect(7, 14, 2, 12, kBrown.base);  // clipped like a cat
        c.polygon({{2, 10}, {2, 2}, {7, 7}, {9, 7}, {14, 2}, {14, 10}}, kLeaf.base);
        c.ellipse(8, 12, 6.8, 5.8, kLeaf.base);
        c.shade(kLeaf, 2);
        c.specks(kLeaf.base, kLeaf.dark, 0.14, 3);
      },
      kLeafRim);
  c.stamp(standing("3333333221 2222222211 .11111111. .33222221. .32222221. .32222211. ..222211..",
                   kind ? kMint : kTerracotta),
          0, 16);
  return c;
}

Canvas table() {
  return outlined(48, 16, [](Canvas& c) {
    for (const int x : {5, 39}) paint(c, x, 4, "UUUU tuuU tuuU tuuU tuuU .tU. TtuU .tU. .tU. .tU. .tU. TtuU");
    c.rect(1, 1, 46, 3, kWood);
    for (int x = 10; x < 38; ++x)
      for (int y = 1; y < 8 + ((x - 10) % 4 == 1 || (x - 10) % 4 == 2); ++y) {
        const int checks = x / 2 % 2 + (y + 1) / 2 % 2;
        c.dot(x, y, checks == 2 ? kPink.base : checks ? kPink.light : kWhite.base);
      }
  });
}

Canvas cupboard() {
  return outlined(32, 48, [](Canvas& c) {
    constexpr Color kInside = 0x4E2A30;
    c.rect(3, 6, 26, 40, kTeal.base), c.rect(3, 6, 1, 40, kTeal.light), c.rect(28, 6, 1, 40, kTeal.dark);
    for (const int y : {9, 19}) c.rect(5, y, 22, 8, kInside);
    for (const int x : {6, 13, 20}) paint(c, x, 11, ".WWww. WbBBbv WBwwBv wBwwBv wbBBbv .vvvv.");
    paint(c, 6, 21, R"(
      .ww...ww............
      BrrB.BGGB.......Ss..
      RrrqBhGGg.WWwv.Sszz.
      RwwqBhwwg.WwwvvSbbz.
      RrrqBhGGg.Wwwv.Sszz.
      rqqq.Gggg..wv..szzZ.)");
    for (const int y : {4, 28}) c.over(0x1C4A5E, [&] { c.rect(1, y, 30, 3, kTeal); });
    for (const int x : {5, 17}) {
      c.rect(x, 33, 10, 11, kTeal.dark), c.rect(x + 1, 34, 9, 10, kTeal.light),
          c.rect(x + 1, 34, 8, 9, kTeal.base);
      paint(c, x == 5 ? 12 : 19, 37, "w v");
    }
    for (const int x : {4, 25}) c.rect(x, 46, 3, 2, kTeal.dark);
  });
}

// A fish with its lemon, and a pot of stew.
Canvas meal(int kind) {
  return outlined(24, 16, [&](Canvas& c) {
    paint(c, 1, kind ? 6 : 8,
          kind ? R"(
      ..........Tt..........
      .......hG.tu.Rr.......
      ....OOoGgOtuorqoof....
      ...WWWWWWwwwwwwwwvv...
      .nnBBbbbbbbbbbbbbnnnn.
      .n.BbbwbbbwbbbwbbnnUn.
      ...BbwwwbwwwbwwwbnnU..
      ....bbwbbbwbbbwbnn....
      .....nbbbbbbbbnnn.....
      .......nnnnnnnn.......)"
               : R"(
      .......TTTTt..........
      ....TTTtutuTtt....Tt..
      ...TktTtututtutt.Ttu..
      ..TTttTtututtuttttu...
      .hGtttuuuuuuuuuu.uuuG.
      hGgguuuuuuuuuuGYYgguGg
      WWWWWWWWwwwwwwwwwwwwvv
      ...vvvvvvvvvvvvvvv....)");
  });
}

// What the big cat leaves of a dinner for twelve.
Canvas emptyBowls() {
  return standing(R"(
    ......W.W.W...
    ..W.WWWWWWWWk.
    ......W.W.W...
    .wWWWWWWwwwwv.
    ..BBbbbbbbbn..
    wWWWWWWwwwwv..
    .BBbbbbbbbn...
    .wWWWWWWwwwwv.
    ..BBbbbbbbbn..
    ..wWWWWWwwwwwv
    ...BBbbbbbbbn.
    .wWWWWWWwwwwv.
    ..BBbbbbbbbn..
    ....bbbbbn....)");
}

// A full mug, a jug, and a mug that has been knocked over.
constexpr const char* kJugs[] = {R"(
  .WWW.Ww.....
  WWWWwwwv....
  Wwwvwwvv....
  TwtutuuUsszZ
  SssszzzZ...Z
  TutututU...Z
  TutututU...Z
  SssszzzZszZZ
  TutututU....)",
                                 R"(
  3333221.....
  .33221222221
  ..3221.....1
  ..3221.....1
  .332221....1
  332222211111
  3bbbbbbn....
  32b22b21....
  32222221....
  32222211....
  .222111.....)",
                                 R"(
  .......zzZ...
  .......z.Z...
  .....TSTTTST.
  .....UsuuuSu.
  ....wUztttzt.
  ..WWwUzuuuzu.
  WWwwvvZUUUZU.)"};

// The flame is low in its picture, where its smoke begins.
Canvas candle(int frame) {
  Canvas c = outlined(16, 24, [](Canvas& c) {
    paint(c, 5, 14, "WWwv Wwwv Wvwv Wwwv Wwwv Wwwv Wwvv");
    paint(c, 2, 19, "..........22 ..........2.1 3333322222.1 .322222111 ...2211...", kBrass);
  });
  c.dot(7, 12, kCoal.light);
  if (frame < 2) paint(c, 5, 6, frame ? "..o. .oo. .OOo oOYo oYWO .OO." : ".o.. .oo. oOO. oYOo OWYo .OO.");
  return c;
}

// A lamp of clay: a brass one would seem to hold a genie.
Canvas oilLamp(int frame) {
  Canvas c = standing(R"(
    .......32.....
    32...333221.22
    332.3333222..1
    .33322wbw221.1
    ..22222222111.
    ....222111....
    ......21......
    ....332211....)",
                      kTerracotta);
  paint(c, 1, 3, frame ? "..o .oO oYO OWO .O." : "o.. Oo. OYo OWO .O.");
  return c;
}

// A carpet hangs over the edge of the ground. It is thinner than a goal's cloth and has a fringe.
struct Carpet {
  const char* name;
  int width;
  Tones cloth;
  const char* pattern;  // four rows, repeated
  bool leftEnd = true, rightEnd = true;
};
constexpr const char *kDiamonds = "...w.... ..wOw..3 ..wOw..3 ...w....",
                     *kWaves = "........ .ww...ww w..w.w.. ....w...",
                     *kStripes = "k3..w..3 k3.www.3 k3.www.3 k3..w..3";
constexpr Carpet kCarpets[] = {{"carpetDecoration1", 48, kTeal, kDiamonds},
                               {"carpetDecoration2", 32, kViolet, kWaves},
                               {"carpetDecoration3", 16, kPlum, kDiamonds, true, false},
                               {"carpetDecoration4", 16, kPlum, kDiamonds, false, false},
                               {"carpetDecoration5", 16, kPlum, kDiamonds, false, true},
                               {"redCarpetDecorationSpriteAnim_1",
                                64,
                                {0x7E2553, 0xC02848, 0xE84860},
                                "........ ........ ........ OOOOOOOO"},
                               {"raidersCarpetDecorationSpriteAnim_1", 32, kBrown, kStripes},
                               {"raidersCarpetDecorationSpriteAnim_2", 48, kNavy, kStripes}};

Canvas carpet(const Carpet& look) {
  Canvas c(look.width, 9);
  c.rect(0, 0, look.width, 7, look.cloth.base);
  c.rect(0, 0, look.width, 1, look.cloth.light), c.rect(0, 5, look.width, 1, look.cloth.dark);
  c.rect(0, 6, look.width, 1, kThingOutline);
  for (int x = 0; x < look.width; x += 8) paint(c, x, 1, look.pattern, look.cloth);
  for (int x = 1; x < look.width; x += 2) c.rect(x, 6, 1, 2, kSand.base);
  if (look.leftEnd) c.rect(0, 0, 1, 7, kThingOutline);
  if (look.rightEnd) c.rect(look.width - 1, 0, 1, 7, kThingOutline);
  return c;
}

const Album::Page pages([] {
  clip(Sheet::sprites, "greenPotDecorationSpriteAnim_", 2,
       [](int kind) { return pot(kind, kMoss, kWhite.base); });
  clip(Sheet::sprites, "bluePotDecorationSpriteAnim_", 2, [](int kind) {
    return pot(kind, {0x35498A, 0x3F88CC, 0x8FD9F5}, kWhite.base);
  });
  clip(Sheet::sprites, "yellowPotDecorationSpriteAnim_", 2,
       [](int kind) { return pot(kind, kSand, kBrown.base); });
  clip(Sheet::sprites, "plantPotDecorationSpriteAnim_", 2, pottedPlant);
  picture(Sheet::sprites, "tableDecorationSpriteAnim_01", table);
  picture(Sheet::sprites, "cupboardDecorationSpriteAnim_01", cupboard);
  clip(Sheet::sprites, "foodDecorationSpriteAnim_", 2, meal);
  picture(Sheet::sprites, "food_tile_1", emptyBowls);
  clip(Sheet::sprites, "beerJugDecorationSpriteAnim_", 3,
       [](int kind) { return standing(kJugs[kind], kSilver); });
  clip(Sheet::sprites, "candleDecorationSpriteAnim_", 2, candle);
  picture(Sheet::sprites, "candleOffDecorationSpriteAnim_01", [] { return candle(2); });
  clip(Sheet::sprites, "oilLampDecorationSpriteAnim_", 2, oilLamp);
  for (const Carpet& look : kCarpets) picture(Sheet::sprites, look.name, [&] { return carpet(look); });
});
}}  // namespace Home
