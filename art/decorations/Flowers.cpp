// Grass and flowers in the colours of their places, and what grows in water and in the desert.
#include "decorations/Kit.h"

namespace Flowers { namespace {
using namespace Kit;

// The leaves and the rim travel together, so that a plant moved to another place changes both at
// once.
struct Green {
  Tones tones;
  Color rim;
};
constexpr Green kDay{kLeaf, kGreen.dark}, kDusk{{0x7E8A3C, 0xB4B84C, 0xF2D08A}, 0x4E4A30},
    kDeep{kGreen, kLeafRim}, kNight{kNightLeaf, kNightRim}, kFrozen{{0x5CAEA0, 0xACE5E0, 0xFFFFFF}, 0x3C7C9A},
    kBurnt{{0x463444, 0x6B5F6E, 0x9A8C98}, kInk.dark};

constexpr const char* kTufts[] = {R"(
  ....3....
  3...3...3
  .3..2..3.
  .23.2.32.
  ..2.2.2..
  ..12121..)",
                                  R"(
  ......3.....
  ..3...3.....
  ..3..32.....
  ..23.32...3.
  ...2.22..32.
  3..2.21..2..
  23.2221.22.3
  .2212212.1.2
  ..1121121111)"};

// It is four rows high: painted from row 12, as under a flower, it ends exactly on the last row of
// a cell. It also stands alone as the foot of a flower.
constexpr const char* kRosette = R"(
  33........33
  2233....3322
  .1222..2221.
  ...112211...)";

Canvas rosette(const Green& green) { return standing(kRosette, green.tones, green.rim); }

// A head of up to 9 by 9 on a stalk.
Canvas flower(const Green& green, const char* head, Tones petals, Color rim, int frame) {
  // Stalk and leaves get their green rim here, while the head is outlined on a canvas of its own
  // and stamped on top. That is how one flower comes to have two rims.
  Canvas c = outlined(
      16, 16,
      [&](Canvas& c) {
        // The stalk starts at row 8, right beneath a head of seven rows such as the poppy, which
        // fills rows 1 to 7. A taller head covers the top of it. Column 8 is the middle of a head
        // 9 wide that starts at 4.
        c.rect(8, 8, 1, 8, green.tones.base);
        paint(c, 2, 12, kRosette, green.tones);
      },
      green.rim);
  c.stamp(outlined(
              16, 16, [&](Canvas& c) { paint(c, 4, 1, head, petals); }, rim),
          0, 0);
  // It sways only when it is whole, so that head and stalk move together.
  return swayed(c, frame, 11);
}

constexpr const char* kPoppy = R"(
  .........
  .33.3.22.
  .3323222.
  .3222221.
  .3222221.
  .2222211.
  ..22111..)";
constexpr const char* kClock = R"(
  ..3.3.3..
  .3333322.
  333132122
  .3313122.
  3111u1112
  .3212122.
  322122121
  .2222221.
  ..2.1.1..)";
constexpr const char* kDaisy = R"(
  ..33.33..
  .3333322.
  .3332222.
  3332tt222
  332tuu221
  .322uU21.
  .2222211.
  ..21.11..)";
constexpr const char* kEmbers = R"(
  ....3....
  .3.332.2.
  .3323222.
  332f2f221
  322foo221
  .222f221.
  .2212211.
  ...111...)";

Canvas weed(Tones tones, Color rim, int frame) {
  return outlined(
      16, 16,
      [&](Canvas& c) {
        // The other frame turns the sign of the swing, and with it every bend of the three blades.
        const double swing = frame ? 1.2 : -1.2;
        // The middle blade is the tallest and comes last, in front of the other two.
        for (const auto [x, top] : {Point{3.5, 7}, {12.5, 5}, {8, 2}})
          c.over(rim, [&] {
            // The knots divide a blade into three equal parts: with its top at 7 the step is 3,
            // and they lie at 16, 13, 10 and 7.
            const double step = (16 - top) / 3;
            // The foot is drawn in by four tenths of the way to the middle, from 3.5 to 5.3, so
            // the blades rise from one clump. The two middle knots swing in opposite directions,
            // which makes the wave.
            c.strip({{x + (8 - x) * 0.4, 16, 0.9},
                     {x + swing, 16 - step, 1.3},
                     {x - swing, 16 - 2 * step, 1.4},
                     {x + swing / 2, top, 0.8}},
                    tones);
          });
      },
      rim);
}

// The reed is 8 wide: its head, and below that a stem that is stretched, with leaves on it.
Canvas stem(int height) {
  // Every row is the same, so that pieces of any height join. The columns 3 and 4 are also those
  // of the reed's head, and must stay so.
  Canvas c(8, height);
  c.rect(3, 0, 1, height, kLeaf.base), c.rect(4, 0, 1, height, kGreen.base);
  return c;
}

Canvas caneHead(int frame) {
  Canvas c = outlined(8, 20, [](Canvas& c) { paint(c, 3, 1, "T. T. tu tu tu tu tu uu uu uU"); });
  // The stem goes under the finished head, whose rim stays whole in front of it. It is longer than
  // needed: only the rows 11 to 19 fall on this canvas.
  c.under([&] { c.stamp(stem(20), 0, 11); });
  paint(c, 5, 13, "..h .hG .Gd Gd. d..");
  return swayed(c, frame, 12);
}

Canvas caneLeaf() {
  Canvas c(8, 8);
  paint(c, 0, 0, "h....... Gh...... dGG....h .dG...hG ..d..GGd .....Gd. .....d..");
  return c;
}

// Plump and without spines, so that nobody is afraid of it.
void limb(Canvas& c, const std::vector<Knot>& knots) {
  // The rim goes around this limb alone, so a trunk drawn after its arms keeps a dark edge where
  // it crosses them.
  c.over(kMoss.dark, [&] { c.strip(knots, kMoss); });
}
// The point is the middle of the bottom row, not a corner: the 6 by 4 picture covers x - 3 to x +
// 2 and y - 3 to y. The two frames differ just in the top petals.
void blossom(Canvas& c, int x, int y, int frame) {
  paint(c, x - 3, y - 3, frame ? "PP..pp PPYYpp .pppe. ..ee.." : ".PPpp. PPYYpp .pppe. ..ee..");
}

Canvas cactus(int size, int frame) {
  // Both tables go by `size`, which must be 0, 1 or 2.
  constexpr int kWidths[] = {16, 16, 32}, kHeights[] = {16, 32, 38};
  return outlined(
      kWidths[size], kHeights[size],
      [&](Canvas& c) {
        // Ribs run down to the bottom of the canvas, with a light dot in every fourth row. Since x
        // counts too, columns are out of step: for the small cactus column 6 is light at rows 10
        // and 14, column 9 at 11 and 15.
        const auto ribs = [&](std::initializer_list<int> columns, int top) {
          for (const int x : columns)
            for (int y = top; y < c.height(); ++y) c.dot(x, y, (y + x) % 4 ? kMoss.dark : kMoss.light);
        };
        if (size == 0) {
          c.ellipse(8, 12, 5.5, 5.5, kMoss);
          ribs({6, 9}, 9);
          blossom(c, 8, 7, frame);
        } else if (size == 1) {
          // The arms move against each other: in frame 1 this tip sinks from 16 to 17 while the
          // other rises from 20 to 19. The trunk is drawn after both and hides where they begin.
          limb(c, {{7, 23, 1.6}, {3, 22, 1.6}, {2.5, 16. + frame, 1.6}});
          limb(c, {{9, 26, 1.6}, {13, 25, 1.6}, {13.5, 20. - frame, 1.6}});
          limb(c, {{8, 32, 3}, {8, 12, 3}});
          ribs({7}, 12);
          blossom(c, 8, 10, frame);
        } else {
          limb(c, {{14, 23, 2.6}, {7, 22, 2.6}, {6, 12. + frame, 2.6}});
          limb(c, {{18, 28, 2.6}, {25, 27, 2.6}, {26, 18. - frame, 2.6}});
          limb(c, {{16, 38, 4.4}, {16, 8, 4.4}});
          ribs({14, 17}, 8);
          // The second blossom rides on the right arm, and so moves by the same `frame` as its
          // tip. It is given the opposite frame, so that the two open in turn.
          blossom(c, 16, 5, frame), blossom(c, 26, 16 - frame, 1 - frame);
        }
      },
      kLeafRim);
}

const Album::Page pages([] {
  const std::pair<std::string, Green> grasses[] = {{"greenGrass", kDay},
                                                   {"greenGrassDusk", kDusk},
                                                   {"darkGreenGrass", kDeep},
                                                   {"greenGrassNight", kNight},
                                                   {"snowGrass", kFrozen}};
  // Each grass gives two clips, one for each tuft, numbered from 1 although the tufts count from
  // 0.
  for (const auto& grass : grasses)
    for (const int kind : {0, 1})
      clip(Sheet::sprites, grass.first + "DecorationSpriteAnim" + std::to_string(kind + 1) + "_", 2,
           [=](int frame) {
             return swayed(standing(kTufts[kind], grass.second.tones, grass.second.rim), frame, 12);
           });

  const std::pair<std::string, Green> feet[] = {{"flowerBase", kDay},
                                                {"flowerBaseDusk", kDusk},
                                                {"snowFlowerBase", kFrozen},
                                                {"burnedFlowerBase", kBurnt}};
  for (const auto& foot : feet)
    clip(Sheet::sprites, foot.first + "DecorationSpriteAnim_", 1, [=](int) { return rosette(foot.second); });

  const struct Flower {
    std::string name;
    Green green;
    const char* head;
    Tones petals;
    Color rim;
  } flowers[] = {
      {"redFlower", kDay, kPoppy, kRed, kPlum.base},
      {"dandelionFlower", kDay, kClock, kWhite, kLavender.base},
      {"dandelionDuskFlower", kDusk, kClock, {kPink.light, kPeach.light, kWhite.base}, kPlum.light},
      {"yellowDandelionFlower", kDay, kDaisy, {kSand.dark, kSand.base, kYellow.light}, kSandRim},
      {"ashFlower", kBurnt, kEmbers, kStone, kInk.dark}};
  for (const Flower& f : flowers)
    clip(Sheet::sprites, f.name + "DecorationSpriteAnim_", 2,
         [=](int frame) { return flower(f.green, f.head, f.petals, f.rim, frame); });

  clip(Sheet::sprites, "waterPlantDecorationSpriteAnim_", 2,
       [](int frame) { return weed(kMoss, 0x1C4A5E, frame); });
  clip(Sheet::sprites, "waterPlantSunsetDecorationSpriteAnim_", 2,
       [](int frame) { return weed(kPink, kPlum.base, frame); });
  clip(Sheet::sprites, "caneFlowerSpriteAnim_", 2, caneHead);
  // These are two pieces and not a movement: first the bare stem, then the leaf.
  clip(Sheet::sprites, "caneFlowerBodySpriteAnim_", 2,
       [](int frame) { return frame ? caneLeaf() : stem(8); });
  // The counter rises once for each name, and each painter keeps the value it was made with: small
  // 0, medium 1, big 2. The names must therefore stay in the order of the widths and heights in
  // `cactus`.
  int size = 0;
  for (const std::string name : {"small", "medium", "big"})
    clip(Sheet::sprites, name + "CactusDecorationSpriteAnim_", 2,
         [size = size++](int frame) { return cactus(size, frame); });
});
}}  // namespace Flowers
