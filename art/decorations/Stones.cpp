// Stones of every landscape, what hangs in caves, and what glitters in them.
#include "decorations/Kit.h"

namespace Stones { namespace {
using namespace Kit;

struct Stone {
  Tones body;
  Color rim;
  Tones cover = kClear;  // moss or snow
};
constexpr Stone kField{kStone, 0x4C4658, kLeaf}, kPeak{kGrey, kOutline},
    kReef{{0x2F7494, 0x58A8B4, 0xACE5E0}, 0x14304E, kMoss}, kSnowed{kGrey, 0x4A5878, kFrost},
    kBasalt{{0x463444, 0x6B5F6E, 0x9A8C98}, kNightRim}, kCanyon{kTerracotta, 0x6A2C34},
    kTemple{{0x8C5454, 0xC88C6C, 0xFCD4A0}, 0x3A1C34, kGreen};

// A boulder with a lit face and a face in shadow. It stands on the row `foot`.
void boulder(Canvas& c, double x, double foot, double width, double height, const Stone& stone) {
  c.over(stone.rim, [&] {
    // The shape is given on a unit square with its foot at 0, and the negative height turns it so
    // that 1 is up. With x 1, foot 16, width 14 and height 9 the point {0.35, 1} lands at column
    // 5.9 on row 7.
    c.placed({.at = {x, foot}, .scale = {width, -height}}, [&] {
      c.polygon({{0.03, 0}, {0, 0.4}, {0.15, 0.85}, {0.35, 1}, {0.7, 1}, {0.92, 0.62}, {1, 0}},
                stone.body.base);
      // The patches of light and shade reach to 1.1, past the silhouette, so they rely on onArt to
      // hold them to the stone.
      c.onArt([&] {
        c.polygon({{0, 0.45}, {0.1, 1.1}, {0.68, 1.1}, {0.5, 0.66}, {0.2, 0.56}}, stone.body.light);
        c.polygon({{0.76, 1}, {0.66, 0.5}, {0.72, 0.18}, {0, 0.14}, {0, 0}, {1.1, 0}, {1.1, 1}},
                  stone.body.dark);
      });
    });
    // The patch is three pixels across, so it goes only on the boulders of width 14 and 17; those
    // from 4 to 9 wide stay plain.
    if (width > 10) paint(c, x + width * 0.3, foot - height * 0.45, "11. ..1", stone.body);
  });
}

// Pebbles, a boulder, and a group over two cells.
Canvas rocks(
    const Stone& stone, int kind, const Drawing& more = [](Canvas&) {}) {
  return outlined(
      kind == 2 ? 32 : 16, 16,
      [&](Canvas& c) {
        if (kind == 0) boulder(c, 2, 16, 8, 5, stone), boulder(c, 10, 16, 4, 3, stone);
        if (kind == 1) boulder(c, 1, 16, 14, 9, stone);
        // The big boulder comes first, so that the small ones stand in front of its flanks. It
        // spans columns 7 to 24 and they span 2 to 9 and 21 to 30, which keeps the group inside
        // 32.
        if (kind == 2)
          boulder(c, 7, 16, 17, 11, stone), boulder(c, 2, 16, 7, 4, stone), boulder(c, 21, 16, 9, 6, stone);
        // The cover needs finished stones to lie on. The caller's `more` runs after it, so what it
        // adds is not buried under moss or snow.
        if (stone.cover.base != kClear) cap(c, stone.cover, kind ? 2 : 1, kind == 0 ? 11 : kind == 1 ? 8 : 6);
        more(c);
      },
      stone.rim);
}

Canvas lavaRocks(int kind) {
  return rocks(kBasalt, kind, [=](Canvas& c) {
    // The pattern has four rows. On pebbles it starts at row 13, so its last row falls below the
    // 16 rows of the canvas, and onArt keeps the rest out of the gap between the stones.
    c.onArt([&] { paint(c, kind == 2 ? 13 : 5, kind ? 10 : 13, "..q.. .qf.. .f.q. q...q"); });
  });
}

// Flat stones that somebody has piled up, one cell high or two.
Canvas cairn(const Stone& stone, int kind) {
  return outlined(
      16, 16 + 16 * kind,
      [&](Canvas& c) {
        // Three stones fill one cell and five fill two. The count must stay above 1, because the
        // radius below is divided by count - 1.
        const int count = 3 + 2 * kind;
        // Starting a row below the canvas cuts the round underside of the lowest stone, so the
        // pile does not balance on a point.
        double foot = c.height() + 1;
        for (int i = 0; i < count; ++i) {
          // The radius shrinks from 7 at the bottom to 3.4 at the top, whether there are three
          // stones or five.
          const double radius = 7 - 3.6 * i / (count - 1), half = 2.9 - 0.2 * i + 0.4 * kind;
          c.over(stone.rim, [&] {
            // The lowest stone is centred; above it odd stones shift left and even ones right by
            // 0.7, which makes the pile look stacked by hand.
            c.ellipse(8 + (i % 2 ? -0.7 : i ? 0.7 : 0), foot - half, radius, half, stone.body);
          });
          // Each stone sinks 0.6 into the one beneath, so no gap opens. For kind 0 the foot goes
          // from 17 to 11.8 to 7, and the last stone ends at row 2.
          foot -= 2 * half - 0.6;
        }
        if (stone.cover.base != kClear) cap(c, stone.cover, 2);
      },
      stone.rim);
}

// What is left of a column.
Canvas column(int kind) {
  return outlined(
      16, 16 + 16 * kind,
      [&](Canvas& c) {
        const double top = 5, foot = c.height();
        c.polygon({{3, foot}, {3, top}, {6, top - 1}, {9, top + 2}, {13, top + 2}, {13, foot}},
                  kTemple.body.base);
        c.onArt([&] {
          // The flutes start at row 0, above the broken edge, and onArt trims them to it, so the
          // edge can change without touching them.
          for (const int x : {3, 4, 7}) c.rect(x, 0, 1, foot, kTemple.body.light);
          for (const int x : {6, 9, 11, 12}) c.rect(x, 0, 1, foot, kTemple.body.dark);
          if (kind) c.rect(0, 17, 16, 1, kTemple.rim);
        });
        cap(c, kTemple.cover, 2);
        // The foot is laid after the moss, which therefore does not cover it.
        c.over(kTemple.rim, [&] { c.rect(1, foot - 3, 14, 3, kTemple.body); });
      },
      kTemple.rim);
}

// Red rock in layers: a low slab, and a butte.
Canvas butte(int kind) {
  return outlined(
      32, 16 + 16 * kind,
      [&](Canvas& c) {
        const double foot = c.height();
        const auto tower = [&](double x, double width, double height) {
          c.over(kCanyon.rim, [&] {
            // Rows count downward, so a height of 29 on a foot of 32 puts the top at row 3. The
            // walls splay two pixels outward at the foot.
            const double top = foot - height;
            c.polygon({{x - 2, foot},
                       {x, foot - 5},
                       {x + 1, top + 1},
                       {x + 2, top},
                       {x + width - 1, top},
                       {x + width, foot - 6},
                       {x + width + 2, foot}},
                      kTerracotta.base);
            c.onArt([&] {
              c.rect(x + width - 4, 0, 8, foot, kTerracotta.dark), c.rect(0, top, 32, 2, kTerracotta.light);
              // A layer is a dark row with a half as wide light row under it, every five rows,
              // shifted by three on every second one. The tall tower has its top at 3 and gets
              // layers at rows 9, 14, 19, 24 and 29; the low one gets a single layer at row 10.
              for (int y = top + 6, i = 0; y < foot - 1; y += 5, ++i)
                c.rect(x + 3 * (i % 2), y, width, 1, kTerracotta.dark),
                    c.rect(x + 3 * (i % 2), y + 1, width / 2, 1, kTerracotta.light);
            });
          });
        };
        // The order sets the depth: the narrow tower stands before the wide one, and the boulder
        // before both.
        tower(7, 15, kind ? 29 : 12), tower(21, 8, kind ? 16 : 7);
        boulder(c, 1, foot, 7, 4, kCanyon);
      },
      kCanyon.rim);
}

// Drips of stone or ice under a ceiling: short and blunt, unlike those that fall.
Canvas drips(std::initializer_list<Point> ends, Tones tones, Color rim) {
  return outlined(
      16, 16,
      [&](Canvas& c) {
        for (const auto [x, y] : ends)
          c.over(rim, [&] {
            // The third number is the thickness, and a longer drip is thicker at its root: an end
            // at row 6 gives 2.2, then 1.5, then 1. The root lies at row -1, so the ceiling seems
            // to carry on into it.
            c.strip({{x, -1, 1.2 + y / 6}, {x, y * 0.55, 0.9 + y / 10}, {x, y, 1}}, tones);
          });
      },
      rim);
}

Canvas icicles(int frame) {
  Canvas c = drips({{3, 3}, {12, 4}, {8, 6}}, kSnow, kSnowRim);
  // The glint slides down the longest icicle, from row 2 to row 5, while it grows to size 2 and
  // shrinks again. It is added after the outline and so gets no rim.
  glint(c, 7, 2 + frame, frame == 2 ? 2 : frame ? 1 : 0);
  return c;
}

// A prism that leans by so much.
void prism(Canvas& c, double x, double foot, double half, double height, double lean, Tones tones,
           Color rim) {
  c.over(rim, [&] {
    // The origin is at the foot, so a prism keeps its place on the ground however far it leans.
    c.placed({.at = {x, foot}, .slant = -lean}, [&] {
      // Up is negative here. The shoulders are cut 1.5 below the tip, which is flat and a third as
      // wide as the prism.
      c.polygon({{-half, 0},
                 {-half, 1.5 - height},
                 {-half / 3, -height},
                 {half / 3, -height},
                 {half, 1.5 - height},
                 {half, 0}},
                tones.base);
      c.onArt([&] {
        c.rect(-half, -height, half * 0.7, height, tones.light),
            c.rect(half / 2, 1 - height, half, height, tones.dark);
      });
    });
  });
}

// One size for each of four frames. It swells and fades by single steps, also from the last frame
// back to the first.
constexpr int kGlintSizes[] = {0, 1, 2, 1};

Canvas crystal(int kind, int frame) {
  constexpr Tones kColours[] = {kViolet, kPink, kMint};
  Canvas c = outlined(
      16, 10,
      [&](Canvas& c) {
        // Kind 0 has the left and middle prisms, kind 1 the right and middle, and kind 2 all
        // three.
        if (kind != 1) prism(c, 5, 10, 1.6, 5, -0.5, kColours[kind], kInk.base);
        if (kind != 0) prism(c, 10.5, 10, 1.6, 6, 0.5, kColours[kind], kInk.base);
        // The tallest prism is drawn last, so it stands in front of its neighbours.
        prism(c, 7 + (kind != 1), 10, 2.2, 9, kind ? 0 : 0.25, kColours[kind], kInk.base);
      },
      kInk.base);
  glint(c, 7, 3, kGlintSizes[frame]);
  return c;
}

Canvas diamondRock(int kind, int frame) {
  // The diamond sits higher on bigger rocks: row 12 on pebbles, 10 on one boulder, 8 on the group.
  // The glint below uses the same x and y and so follows it.
  const int x = kind == 2 ? 13 : 5, y = 12 - 2 * kind;
  Canvas c = rocks({kLavender, kInk.dark}, kind, [&](Canvas& c) {
    c.over(kNavy.base, [&] { paint(c, x, y, kind ? ".WWBb. WBBbbn .Bbbn. ..bn.." : "WBb Bbn"); });
  });
  glint(c, x + 1, y, kGlintSizes[frame]);
  return c;
}

Canvas iceLumps(int kind) {
  return rocks({{0x5FB4E0, 0xA0E0FA, 0xE8FAFF}, 0x3F88CC}, kind, [=](Canvas& c) {
    if (kind) paint(c, kind == 2 ? 12 : 4, 10 - kind, "..W..W .W..W. W..W..");
  });
}

// Ore in the face of the rock: copper, silver and jade, a little and much of each. Gold would look like
// coins.
Canvas ore(int kind) {
  // The kind holds two choices: half of it picks the ore and its lowest bit the amount. Kind 3 is
  // much silver, kind 4 a little jade.
  constexpr Tones kOres[] = {{0xAB5236, 0xE8935A, 0xFFCCAA}, kSilver, kMoss};
  return outlined(
      16, 16,
      [&](Canvas& c) {
        // The dotted rows at the top of the smaller picture hold its place: its first ore appears
        // on row 5, not 3.
        paint(c, 2, 3,
              kind % 2 ? R"(
      .........33.
      ....333.3221
      ..33W3221.1.
      .33322211...
      3222111.....
      .111...332..
      .....3332211
      .33..22211..
      3211..11....)"
                       : R"(
      ............
      ............
      ......33....
      ...333221...
      ..322211....
      ...11...32..
      .......3211.)",
              kOres[kind / 2]);
      },
      0x3E2A3A);
}

Canvas fossil(int kind) {
  return outlined(
      16, 16,
      [&](Canvas& c) {
        paint(c, 1, 4,
              kind ? R"(
      ....33332....
      ..331.1.222..
      .33.3332.12..
      .31.3..2.22..
      .32.21...21..
      .21.222211...
      ..221.......)"
                   : R"(
      ......3.3.....
      ..33..3.3.3..3
      .333..2.2.2.32
      33.2222222222.
      3222..2.2.2.21
      .221..2.2.1..1
      ..11..1.1.....)",
              kBone);
      },
      kBrown.dark);
}

const Album::Page pages([] {
  const std::pair<const char*, Stone> fields[] = {
      {"grass_rock_", kField}, {"mountain_rock_", kPeak}, {"water_rock_", kReef}, {"snow_rock_", kSnowed}};
  // The callback captures by value, so it holds its own copy of the pair and does not depend on
  // this local array.
  for (const auto& field : fields)
    clip(Sheet::sprites, field.first, 3, [=](int kind) { return rocks(field.second, kind); });
  clip(Sheet::sprites, "lavaRockDecorationSpriteAnim_", 3, lavaRocks);
  clip(Sheet::sprites, "canyonRockDecorationSpriteAnim_", 2, butte);

  const std::pair<const char*, Stone> piles[] = {
      {"grass_spike_", kField}, {"snow_spike_", kSnowed}, {"lava_spike_", kBasalt}};
  for (const auto& pile : piles)
    clip(Sheet::sprites, pile.first, 2, [=](int kind) { return cairn(pile.second, kind); });
  clip(Sheet::sprites, "temple_spike_", 2, column);

  // These two frames are two arrangements of drips, not steps of a movement.
  clip(Sheet::sprites, "rockIcicleDecorationAnim_", 2, [](int kind) {
    return kind ? drips({{3, 4}, {12, 6}, {7, 9}}, kTemple.body, kTemple.rim)
                : drips({{11, 4}, {6, 8}}, kTemple.body, kTemple.rim);
  });
  picture(Sheet::sprites, "rockSmallIcycleDecorationSpriteAnim_a", [] {
    return drips({{5, 2}, {10, 4}}, kTemple.body, kTemple.rim);
  });
  clip(Sheet::sprites, "smallIcycleDecorationSpriteAnim_", 4, icicles);

  for (const int kind : {0, 1, 2}) {
    const std::string number = std::to_string(kind + 1);
    clip(Sheet::sprites, "crystalDecoration" + number + "SpriteAnim_", 4,
         [=](int frame) { return crystal(kind, frame); });
    clip(Sheet::sprites, "iceDecorationSpriteAnim_Rock" + number + "Anim_", 4,
         [=](int frame) { return diamondRock(kind, frame); });
    // The names of the diamonds begin like these, but come after them.
    picture(Sheet::sprites, "iceDecorationSpriteAnim_0" + number, [=] { return iceLumps(kind); });
  }
  clip(Sheet::sprites, "nuggetDecorationSpriteAnim_", 6, ore);
  clip(Sheet::sprites, "canyonBoneDecorationSpriteAnim_", 2, fossil);
});
}}  // namespace Stones
