// The garden and its trees: fences, vegetables, leaves, vines, and what is tied to a trunk or grown into it.
#include <cmath>
#include <numbers>

#include "decorations/Kit.h"

namespace Garden { namespace {
using namespace Kit;

// Fences join from cell to cell.
Canvas picketFence() {
  constexpr Color kRim = 0x9A8068;
  Canvas c(16, 16);
  // The rails bring their rim with them as the wider stripe beneath: the upper one has it in rows
  // 6 and 9, and wood in 7 and 8. An outline around the whole would be a poor substitute where the
  // rails run on into the next cell.
  for (const int y : {6, 11}) c.rect(0, y, 16, 4, kRim), c.rect(0, y + 1, 16, 2, kBone.dark);
  // The pickets stand 8 apart, half a cell, so the spacing continues next door: 1, 9, then 17.
  for (const int x : {1, 9})
    c.stamp(outlined(
                6, 14,
                [&](Canvas& c) {
                  c.rect(2, 1, 2, 1, kBone.light);
                  // The wood takes columns 1 to 4 of 6, which leaves one on either side for the
                  // rim.
                  c.rect(1, 2, 4, 12, kBone.base), c.rect(1, 2, 1, 12, kBone.light),
                      c.rect(4, 2, 1, 12, kBone.dark);
                  c.dot(2, 5, kRim), c.dot(2, 10, kRim);
                },
                kRim),
            x, 2);
  return c;
}

Canvas ironFence() {
  return outlined(
      16, 16,
      [](Canvas& c) {
        // The rails cross the whole cell and the bars stand 8 apart, so this fence too goes on
        // without a gap.
        for (const int y : {7, 13}) c.rect(0, y, 16, 1, kLavender.dark);
        for (const int x : {3, 11}) {
          c.rect(x, 3, 1, 13, kLavender.base);
          // The spearhead is 3 wide and starts one column before the bar, which puts its point
          // right above it.
          paint(c, x - 1, 1, ".3. 321 .1.", kLavender);
        }
        paint(c, 5, 9, ".222. .2.2.", kLavender);
      },
      kNightRim);
}

Canvas signpost() {
  return outlined(16, 16, [](Canvas& c) {
    paint(c, 1, 2, R"(
      ......tu......
      TTTTTTTTTTTTTt
      TtttttttUttttu
      TtttttttUUtttu
      TttUUUUUUUUttu
      TtttttttUUtttu
      TtttttttUttttu
      tuuuuuuuuuuuuu
      ......UU......
      ......tu......
      ......tu......
      ......tu......
      ....G.tu.G....
      ....gGtuGg....)");
  });
}

Canvas sprinkler(int frame) {
  // One turn seen from the side: the arms span 8 pixels, then 6, then 2, then 6 again with their
  // ends exchanged. The foot is the same in all four frames.
  constexpr const char* kArms[] = {"Ss....sz .sSSssz.", ".Ss..sz. ..SSsz..", "...Ss... ...Sz...",
                                   ".sz..Ss. ..sSSz.."};
  return outlined(
      16, 16,
      [&](Canvas& c) {
        paint(c, 4, 9, kArms[frame]);
        paint(c, 3, 11, "....zZ.... ...Bbbn... .BBbbbbbn. Bbbbbbbnnn nnnnnnnnnn");
      },
      kNavy.base);
}

Canvas vegetable(int kind) {
  if (kind == 0)
    return standing(R"(
      ......Gg.hG..
      .....gd.GGg..
      ..OOf.dfoo...
      .OOofOoofoof.
      OOofOoooofoof
      OoofOoooofoof
      Ooofooooofoff
      ooofooooofoff
      .oofoooofoff.
      ..ffffffff...)",
                    kStone, kBrown.dark);
  return outlined(
      16, 16,
      [](Canvas& c) {  // strawberries
        // The leaves fan out from one point on the ground, each with its own rim, and come first
        // so that the berries lie in front.
        for (const Point tip : {Point{2, 6}, {14, 7}, {6, 3}, {11, 3}})
          c.over(kGreen.dark, [&] { leaf(c, {8, 16}, tip, 1.9, kLeaf); });
        for (const auto [x, y] : {Point{2, 10}, {10, 11}})
          c.over(kLeafRim, [&] { paint(c, x, y, ".hG. Rrrr rYrq rrqq .qq."); });
      },
      kLeafRim);
}

// All leaves spring from `root`, and a later one lies over those before it, so the order of the
// tips decides what is in front. The root may lie outside the canvas, as it does for jungle leaves
// at row 17 or -1; the leaves then come in from beyond the edge.
Canvas bunch(int width, int height, Point root, std::initializer_list<Point> tips, double leafWidth,
             Tones tones) {
  return outlined(
      width, height,
      [&](Canvas& c) {
        for (const Point tip : tips) c.over(kLeafRim, [&] { leaf(c, root, tip, leafWidth, tones); });
      },
      kLeafRim);
}

Canvas gardenLeaves(int kind) {
  if (kind == 0) return bunch(16, 16, {8, 16}, {{2.5, 10}, {13.5, 9}}, 1.8, kLeaf);
  if (kind == 1) return bunch(16, 16, {8, 16}, {{2, 8}, {14, 8}, {8, 3}}, 2.1, kLeaf);
  // The cabbage is built from back to front: two spread leaves, a round one, and the head.
  Canvas c = bunch(16, 16, {8, 16}, {{2, 10}, {14, 10}}, 2.2, kGreen);  // a cabbage
  c.over(kLeafRim, [&] { c.ellipse(8, 12.5, 4, 4.5, kLeaf); });
  // The head has a canvas of its own to get a closed rim against the leaves behind it. Its nine
  // rows from 7 on reach the bottom of the cell.
  c.stamp(outlined(
              16, 16,
              [](Canvas& c) {
                paint(c, 4, 7,
                      "..hhhG.. .hhgGGg. hhgGGgGg hGgGgGGg hGGgGGGg GGGgGGgg .GGgGgg. .gggggg. ..gggg..");
              },
              kLeafRim),
          0, 0);
  return c;
}

// Twigs: from a wall on the right, from one on the left, hanging and standing.
Canvas twig(int kind) {
  // One twig is drawn, growing from the right, and the other three are made from it. A change here
  // changes all four.
  Canvas c = bunch(16, 16, {10, 9}, {{5, 2.5}, {5, 14}, {2, 9}}, 1.7, kLeaf);
  // The wood begins at x 17, beyond the edge, so that no gap is left at the wall.
  c.over(kLeafRim, [&] { c.strip({{17, 10, 1.3}, {10, 9, 0.7}}, kBrown.base); });
  // Mirroring brings the foot of the twig to the left, three quarter turns bring it to the top,
  // and one brings it to the bottom.
  return kind == 0 ? c : kind == 1 ? c.mirrored() : c.turned(kind == 2 ? 3 : 1);
}

// Two that stand, two that hang.
Canvas jungleLeaves(int kind) {
  if (kind == 0) return bunch(16, 16, {8, 17}, {{2, 12}, {14, 11}, {3, 4}, {13, 3}}, 2.3, kFern);
  if (kind == 1) return bunch(32, 16, {16, 17}, {{10, 3}, {23, 3}, {2, 12}, {30, 12}}, 3.1, kFern);
  if (kind == 2) return bunch(16, 16, {8, -1}, {{2.5, 9}, {13.5, 8}, {8, 14}}, 2.6, kFern);
  return bunch(32, 16, {16, 0}, {{2, 8}, {30, 7}, {9, 13}, {23, 13}, {16, 14}}, 2.9, kFern);
}

// Pieces that join: plain, in leaf, in flower, and the end.
Canvas vine(int piece) {
  return outlined(
      16, 16,
      [&](Canvas& c) {
        // The end piece stops after 10 columns, where its curl takes over.
        const int length = piece == 3 ? 10 : 16;
        // One full wave fits into 16 columns. It is at 4.5 both at 0 and at 16, so any piece joins
        // any other; in between it goes down to 6.1 at column 4 and up to 2.9 at column 12.
        // Another period or cell width would break the joints.
        for (int x = 0; x < length; ++x) c.dot(x, 4.5 + 1.6 * std::sin(x * std::numbers::pi / 8), kLeaf.dark);
        paint(c, 2, 7, piece == 1 ? ".hG. hGGg hGGg .Gg. .g.." : "hGg GGg .g.");
        if (piece == 1) paint(c, 11, 4, ".hG hGg Gg.");
        if (piece == 2) paint(c, 9, 4, ".P.P. PPPpp .PYp. Ppppe .p.e.");
        if (piece == 3) paint(c, 10, 2, "GGG. ...G .h.G ..G.");
      },
      kLeafRim);
}

Canvas root() {
  Canvas c = outlined(
      16, 16,
      [](Canvas& c) {
        // It starts above the cell, so that it seems to come out of the ground overhead.
        c.strip({{7, -1, 2.4}, {8, 3, 1.6}, {6.5, 7, 1.1}, {8, 11, 0.6}}, kWood);
      },
      kBrown.dark);
  // These fine roots are added after the outline, and so have no rim, and beneath the thick root,
  // which stays in front.
  c.under([&] {
    paint(c, 1, 3,
          "..UUU......... .U.......UU... .U.........U.. U..........U.. ....U.......U. ...U.......... "
          "...U....UU.... ..........U... .............. .......U...... ......U....... ......U.......");
  });
  return c;
}

// Somebody lives in it.
Canvas knothole() {
  Canvas c(16, 16);
  // From the outside in, each ellipse leaves a ring of the last one visible. The outermost serves
  // as the rim, so nothing is outlined here.
  c.ellipse(8, 8, 7, 8, 0x6B3430);
  c.ellipse(8, 8, 6, 7, kBrown);
  c.ellipse(8, 8, 4, 5, kInk.dark);
  paint(c, 5, 7, "Ww..Ww kw..kw");
  return c;
}

// A straw rope around a trunk: its middle, its left and its right end.
Canvas strawRope(int piece) {
  const Canvas c = outlined(
      16, 16,
      [&](Canvas& c) {
        // The middle piece runs from edge to edge; an end begins at column 3, where its knot and
        // tassel are painted over it.
        for (int x = piece ? 3 : 0; x < 16; ++x)
          for (int y = 0; y < 3; ++y)
            c.dot(x, 3 + y, (x + y) % 4 == 0 ? kSand.dark : y ? kSand.base : kSand.light);
        if (piece) paint(c, 1, 3, ".332. 33221 32211 ..q.. ..q.. .Rrq. .Rrq. RRrqq R.r.q", kSand);
      },
      kBrown.dark);
  // The right end is the left one mirrored.
  return piece == 2 ? c.mirrored() : c;
}

// A wish, hung on such a rope: a fish.
Canvas wish() {
  return outlined(
      16, 16,
      [](Canvas& c) {
        paint(c, 3, 3, R"(
      ....rq....
      ....q.....
      WWWWqwwwww
      Wwwwwwwwwv
      Wwwnnnwwnv
      Wwnwnnnnnv
      Wwnnnnnnnv
      Wwwnnnwwnv
      Wwwwwwwwwv
      wvvvvvvww.
      .......v..)");
      },
      kBrown.dark);
}

// The grain of wood or of an onion, which may be stretched to any length.
Canvas vein(int kind, Color dark, Color light) {
  Canvas c(32, 16);
  // A run is half a wave: it leaves `y` and comes back to it at the far end, and a negative `wave`
  // bends it upwards.
  const auto run = [&](int from, int to, int y, double wave) {
    for (int x = from; x < to; ++x) {
      const double down = y + wave * std::sin((x - from) * std::numbers::pi / (to - from));
      c.dot(x, down, dark);
      // The light line below is shorter at both ends, so the vein tapers off: a run from 0 to 26
      // has it from 3 to 21.
      if (x > from + 2 && x < to - 4) c.dot(x, down + 1, light);
    }
  };
  if (kind == 0) run(0, 26, 6, -1.5), run(9, 32, 10, 1.5);
  // The first two runs part and meet again like an eyelid, reaching 3 and 13 in the middle, with a
  // short straight one between them.
  if (kind == 1) run(0, 32, 7, -4), run(0, 32, 9, 4), run(11, 21, 8, 0);
  return c;
}

Canvas onionShoots() {
  return outlined(
      16, 32,
      [](Canvas& c) {
        for (const Point tip : {Point{2, 9}, {14, 5}, {6, 2}})
          c.over(kGreen.base, [&] {
            // The middle knot lies halfway between foot and tip: a tip at 2 bends through 5, one
            // at 14 through 11.
            c.strip({{8, 30, 1.6}, {(tip.x + 8) / 2, 17, 1.5}, {tip.x, tip.y, 0.5}}, kLeaf);
          });
        // The bulb comes last, to cover the feet of the shoots at row 30. Its eight rows from 24
        // on fill the canvas to the bottom.
        paint(c, 3, 24,
              "...hhGG... ...hwhh... ..Wwwwwv.. .WWwPwwPv. WWwPwwwPvv WwwPwwwPvv WwwPwwwPvv .wwwPwPvv.");
      },
      kGreen.dark);
}

const Album::Page pages([] {
  picture(Sheet::sprites, "grassFenceDecorationSpriteAnim_a", picketFence);
  picture(Sheet::sprites, "grassFenceDecorationSpriteAnim_b", ironFence);
  picture(Sheet::sprites, "woodSignDecorationSpriteAnim_01", signpost);
  clip(Sheet::sprites, "sprinklerDecorationSpriteAnim_", 4, sprinkler);
  clip(Sheet::sprites, "gardenFruitsDecorationSpriteAnim_", 2, vegetable);
  clip(Sheet::sprites, "gardenLeavesDecorationSpriteAnim_", 3, gardenLeaves);
  clip(Sheet::sprites, "woodLeafDecorationSpriteAnim_", 4, twig);
  clip(Sheet::sprites, "jungleLeafDecorationSpriteAnim_", 4, jungleLeaves);
  clip(Sheet::sprites, "vineHorizontalDecorationSpriteAnim_", 4, vine);
  // The turn and the mirroring together swap x and y. What was the left end becomes the top, so
  // the end piece finishes below, and the joints at 4.5 fit just as they do lengthwise.
  clip(Sheet::sprites, "vineVerticalDecorationSpriteAnim_", 4,
       [](int piece) { return vine(piece).turned(1).mirrored(); });
  picture(Sheet::sprites, "grass_root_01", root);
  picture(Sheet::sprites, "wood_hole_01", knothole);
  clip(Sheet::sprites, "tree_rope_", 3, strawRope);
  picture(Sheet::sprites, "tree_paper_01", wish);
  // The three kinds of vein share their drawing and differ only in the two colours.
  lettered(Sheet::sprites, "woodVeinDecorationSpriteAnim_", 2,
           [](int kind) { return vein(kind, 0x6B3430, kBrown.base); });
  lettered(Sheet::sprites, "woodVeinNightDecorationSpriteAnim_", 2,
           [](int kind) { return vein(kind, 0x2A2140, 0x6A5478); });
  lettered(Sheet::sprites, "onionVeinDecorationSpriteAnim_", 2,
           [](int kind) { return vein(kind, 0xD8A0B8, kWhite.light); });
  picture(Sheet::sprites, "onionLeafDecorationSpriteAnim_a", onionShoots);
});
}}  // namespace Garden
