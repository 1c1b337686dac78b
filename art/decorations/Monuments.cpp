// Old places: graves, statues, the castle's banner and its stone, torches, and the houses of the desert.
#include "decorations/Kit.h"

namespace Monuments { namespace {
using namespace Kit;

// Here lies a fish; and a cat, for the first time.
constexpr const char* kGraves[] = {R"(
  ...333322...
  .3332222221.
  332222222221
  322222222221
  321122121211
  311111111121
  321122121211
  322222222221
  322111111221
  322222222211
  d22211112d11
  dd222222ddd1)",
                                   R"(
  33........21
  332......221
  332233332221
  322222222221
  321122221121
  322221122221
  322212212221
  .3222222221.
  ..32222211..
  .3322122221.
  .3221122211.
  .322212221d.
  3d2211122dd1
  ddd22222ddd1)"};

// It sits on its plinth and guards.
Canvas dragon() {
  constexpr Tones kJade{0x4A5878, 0x7E86A6, 0xB0C0D3};
  return outlined(
      32, 48,
      [&](Canvas& c) {
        const auto part = [&](const std::function<void()>& draw) { c.over(0x383C58, draw); };
        c.strip({{22, 36, 2.5}, {28, 34, 1.8}, {29, 28, 0.9}}, kJade);
        part([&] {
          c.polygon({{16, 23}, {20, 11}, {27, 6}, {30, 12}, {30, 21}, {27, 19}, {25, 24}, {22, 22}, {20, 27}},
                    kJade);
        });
        c.line({26, 9}, {26, 18}, kJade.dark), c.line({25, 10}, {22, 20}, kJade.dark);
        part([&] { c.strip({{17, 32, 6.5}, {14, 23, 4.5}, {14, 14, 3.5}}, kJade); });
        c.within({kJade}, [&] {
          for (int y = 20; y < 32; y += 3) c.rect(9, y, 5, 1, kJade.dark);
        });
        part([&] { c.ellipse(20, 34, 4.5, 4.5, kJade), c.rect(15, 36, 6, 2, kJade); });
        part([&] { c.strip({{13, 27, 2}, {10, 35, 1.7}}, kJade), c.rect(6, 36, 6, 2, kJade); });
        part([&] {
          paint(c, 1, 2, R"(
        ..........3....32
        .........32...321
        .........32..321.
        .......33333221..
        ......3333222221.
        .33..33111222221.
        31333322ok2222211
        33222222222222221
        3222222222212221.
        .111111111122211.
        ..W.W.W.1222211..
        ...22222222111...
        ....1111111......)",
                kJade);
        });
        part([&] { c.rect(4, 41, 24, 7, kLavender); });
        part([&] { c.rect(2, 38, 28, 3, kLavender); });
        for (int x = 8; x < 24; x += 4) paint(c, x, 43, ".1. 131 .1.", kLavender);
        c.specks(kJade.base, kJade.dark, 0.04, 2);
      },
      kInk.dark);
}

Canvas castleBanner(int frame) {
  return outlined(16, 32, [&](Canvas& c) {
    constexpr Tones kVelvet{0x7E2553, 0xB02850, 0xD4477F};
    Canvas cloth(16, 32);
    cloth.polygon({{3, 3}, {14, 3}, {14, 30}, {8.5, 25}, {3, 30}}, kVelvet.base);
    cloth.shade(kVelvet, 1);
    paint(cloth, 5, 7,
          "3..3..2 33.3.22 3332222 3222221 ....... wwwwwww ....... .3...2. ..3.2.. ...2... ..3.2.. .3...2.",
          kBrass);
    c.stamp(swayed(cloth.flipped(), frame, 11).flipped(), 0, 0);
    paint(c, 1, 1, "32..........32 21tttttttttt21", kBrass);
  });
}

// In a ring on the wall.
Canvas wallTorch(int frame) {
  Canvas c = outlined(
      16, 32,
      [](Canvas& c) {
        paint(c, 4, 10,
              "33322221 .3k2k21. .322211. ..tuuU.. ...tU... .332221. .2.tU.1. ...tU... ...tU... ...uU...",
              kIron);
      },
      kInk.dark);
  flame(c, 5, 10, frame);
  return c;
}

// The third frame has gone out.
Canvas torchStand(int frame) {
  Canvas c = outlined(16, 32, [](Canvas& c) {
    c.rect(7, 13, 1, 16, kBrass.base), c.rect(8, 13, 1, 16, kBrass.dark);
    paint(c, 2, 9, "...kKkkKk... 333332222221 .3b22b22b21. ..32222111.. ....2111....", kBrass);
    paint(c, 6, 19, "3321 2211", kBrass);
    paint(c, 3, 28, "...3221... ..322211.. .32.21.21. 321.21.211", kBrass);
  });
  if (frame < 2) flame(c, 5, 10, frame);
  return c;
}

// A house with a dome and a tower with an awning. They have no doors, so that nobody tries one.
Canvas adobe(int kind) {
  constexpr Tones kPlaster{0xD89880, 0xFFCCAA, 0xFFE8D6};
  return outlined(
      48, 48,
      [&](Canvas& c) {
        const auto block = [&](int x, int top, int width) {
          c.over(kSandRim, [&] {
            c.rect(x, top, width, 48, kPlaster.base);
            c.rect(x + width - 4, top, 4, 48, kPlaster.dark),
                c.rect(x - 1, top, width + 2, 2, kPlaster.light);
            c.rect(x, top + 2, width, 1, kPlaster.dark);
            for (int beam = x + 3; beam < x + width - 3; beam += 6) paint(c, beam, top + 5, "tu uU");
          });
        };
        const auto window = [&](int x, int y) {
          paint(c, x, y, "..111.. .1xxx1. 1x2x2x1 12x2x21 1x2x2x1 12x2x21 3333333", kTeal);
        };
        if (kind == 0) {
          c.ellipse(24, 20, 14, 14, kTeal);
          paint(c, 23, 2, "32 21 21 21", kBrass);
          block(4, 20, 40);
          window(10, 31), window(29, 31);
        } else {
          block(23, 5, 22), block(3, 24, 26);
          window(30, 15), window(10, 37);
          for (int x = 5; x < 23; ++x)
            c.rect(x, 32, 1, 4 + (x % 3 == 0), (x - 5) / 3 % 2 ? kWhite.base : kPink.dark);
        }
        for (const int x : {kind ? 31 : 5, 35})
          paint(c, x, x == 35 ? 44 : 40 - 10 * kind, "111.11 ...... .111..", kPlaster);
      },
      0x96402E);
}

// What the cats of the castle slept around. It is full of moonlight, and hangs over its plinth.
Canvas moonStone() {
  return outlined(
      18, 24,
      [](Canvas& c) {
        c.polygon({{9, 1}, {16, 9}, {16, 15}, {9, 23}, {2, 15}, {2, 9}}, kSky.light);
        c.polygon({{9, 1}, {9, 12}, {2, 15}, {2, 9}}, kWhite.light);
        c.polygon({{9, 23}, {9, 12}, {16, 9}, {16, 15}}, kSky.dark);
        c.polygon({{9, 7}, {12, 12}, {9, 17}, {6, 12}}, kSnow.base);
        c.rect(5, 7, 1, 4, kSnow.dark), c.rect(6, 6, 1, 1, kSnow.dark);
      },
      kNavy.light);
}

Canvas moonStonePlinth() {
  return outlined(40, 20, [](Canvas& c) {
    const auto part = [&](const std::function<void()>& draw) { c.over(kStone.dark, draw); };
    part([&] { c.rect(9, 4, 22, 10, kStone); });
    for (int x = 12; x < 30; x += 4) c.rect(x, 6, 1, 6, kStone.dark), c.rect(x + 1, 6, 1, 6, kStone.light);
    part([&] { c.rect(6, 1, 28, 4, kStone); });
    part([&] { c.rect(2, 13, 36, 6, kStone); });
    paint(c, 17, 15, "1.1.1.1 .111113", kStone);
  });
}

const Album::Page pages([] {
  clip(Sheet::sprites, "cemeteryGraveDecorationSpriteAnim_", 2,
       [](int kind) { return standing(kGraves[kind], kLavender, kNightRim); });
  // The game does not mirror it: the second looks the other way.
  clip(Sheet::sprites, "dragonStatueDecorationSpriteAnim_", 2,
       [](int kind) { return kind ? dragon().mirrored() : dragon(); });
  clip(Sheet::sprites, "bannerCastleDecorationSpriteAnim_", 2, castleBanner);
  picture(Sheet::sprites, "moon_stone", moonStone);
  picture(Sheet::sprites, "moon_stone_plinth", moonStonePlinth);
  clip(Sheet::sprites, "torchDecorationSpriteAnim_", 2, wallTorch);
  clip(Sheet::sprites, "torchStandDecorationSpriteAnim_", 2, torchStand);
  picture(Sheet::sprites, "torchStandOffDecorationSpriteAnim_01", [] { return torchStand(2); });
  clip(Sheet::sprites, "desertHouseDecorationSpriteAnim_", 2, adobe);
});
}}  // namespace Monuments
