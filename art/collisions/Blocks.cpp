// Bricks that break, bricks that glow, and blocks of ice.
#include "Album.h"

namespace Blocks { namespace {
// A square with a dark rim, lit at two edges.
Canvas block(int size, Tones tones, Color rim = kThingOutline) {
  // Each rect covers part of the one before. For size 16, dark fills 1 to 14, light 1 to 13 and
  // base 2 to 13, which leaves light along the top and left, dark along the bottom and right.
  Canvas c(size, size, rim);
  c.rect(1, 1, size - 2, size - 2, tones.dark);
  c.rect(1, 1, size - 3, size - 3, tones.light);
  c.rect(2, 2, size - 4, size - 4, tones.base);
  return c;
}

// Whatever it is made of, its crack says that it will not last.
Canvas smallBrick(int look) {
  constexpr Tones kLooks[] = {{kBrown.base, kOrange.dark, kWood.base}, kStone, kSand, kGrey};
  const Tones tones = kLooks[look];
  Canvas c = block(16, tones);
  c.pixels(1, 1,
           {".......dx.....",  //
            ".......xl.....",  //
            "......dxl.....",  //
            "..d...xl......",  //
            "......xxd..dd.",  //
            ".......lxd....",  //
            "dddddddxxxdddd",  //
            "llldllxlllxlll",  //
            "...dlxxl..lx..",  //
            "...dxll....xl.",  //
            "...xl.........",  //
            "...dl...d.....",  //
            "...dl........."},
           {{'x', kThingOutline}, {'d', tones.dark}, {'l', tones.light}});
  return c;
}

void rivet(Canvas& c, Tones iron) {
  // Size 16 gives one-pixel rivets at 2 and 13, size 32 two-pixel ones at 3 and 27.
  const int near = c.width() / 16 + 1, size = c.width() / 16, far = c.width() - near - size;
  for (const int x : {near, far})
    for (const int y : {near, far}) {
      c.rect(x, y, size, size, iron.dark);
      if (size > 1) c.dot(x, y, iron.light);
    }
}

// A stove with a face. It sleeps while it is cold; then its eyes open and there is fire behind its teeth.
Canvas hotBrick(int size, int heat, int flicker = 0) {
  // heat indexes this table, so it must stay within 0 to 4; row 0 is the sleeping face.
  constexpr struct {
    Tones iron;
    Color inside, flame;
  } kHeats[] = {{kLavender, kInk.base, kWine.light},
                {kPlum, kRed.dark, kRed.base},
                {{kPlum.base, kRed.dark, kRed.light}, kOrange.dark, kOrange.base},
                {{kRed.dark, kRed.base, kOrange.base}, kOrange.base, kYellow.light},
                {{kRed.base, 0xFF5A2E, kYellow.base}, kYellow.base, kWhite.light}};
  const auto& [iron, inside, flame] = kHeats[heat];
  Canvas c = block(size, iron);
  rivet(c, iron);
  const double unit = size / 16.0;
  const auto hollow = [&](const std::function<void()>& draw) {
    c.over(heat ? kThingOutline : iron.dark, draw);
  };

  // Eyes are written in sixteenths of the block, measured from its middle line; the negative scale
  // mirrors them to the other side.
  for (const int side : {-1, 1})
    c.placed({.at = {size / 2.0, 0}, .scale = {side * unit, unit}}, [&] {
      if (heat == 0) return c.strip({{1.8, 5, 0.5}, {3.3, 6, 0.55}, {4.8, 5, 0.5}}, inside);
      hollow([&] { c.polygon({{1.5, 5.5}, {5, 3.5}, {5, 7}, {1.5, 7}}, flame); });
    });

  const int left = 4 * unit, top = 9 * unit, width = 8 * unit, height = 4 * unit;
  hollow([&] { c.rect(left, top, width, height, inside); });
  for (int x = 0; x < width; ++x) {
    // The remainder grows by one per column, so tongues repeat every four columns, and each
    // flicker shifts them one to the right. A height of 4 gives lengths 1, 1, 2 and 3, which never
    // fill the mouth.
    const int tongue = heat ? 1 + (x * 5 + flicker * 3) % 4 * height / 5 : 1;
    c.rect(left + x, top + height - tongue, 1, tongue, flame);
  }
  for (const int bar : {2, 5})
    c.rect(left + bar * unit, top, unit, height, heat ? kThingOutline : iron.light);
  return c;
}

// What is left of it when the fire is out: a plain block of iron, which walls are built of.
Canvas melting(int size, int frame) {
  constexpr Tones kCooling[] = {kYellow, kOrange, kPlum, kGrey};
  const Tones iron = kCooling[frame];
  Canvas c = block(size, iron);
  const int inset = size / 5, span = size - 2 * inset;
  c.rect(inset, inset, span, span, iron.light);
  // One pixel short, so light remains at the bottom and right, the reverse of block(), and the
  // panel looks sunken.
  c.rect(inset, inset, span - 1, span - 1, iron.dark);
  for (const int way : {-1, 1})
    for (int i = 1; i < span - 2; ++i) {
      // Two diagonals cross here. For size 16, i runs from 1 to 7: x goes from 4 to 10 one way and
      // from 10 to 4 the other, meeting at 7.
      const int x = size / 2 - 1 + way * (i - span / 2 + 1);
      c.rect(x - 1, inset + i, size / 8, 1, iron.base);
      c.dot(x - 1, inset + i, iron.light);
    }
  rivet(c, iron);
  return c;
}

// Turning on ends at heat 3, where the glow begins; the glow holds 3 and 4 for two frames each,
// and turning off passes 2 and 1 towards the cold 0.
void enterHotBrick(const std::string& name, int size) {
  clip(Sheet::sprites, name + "NormalAnim_", 1, [=](int) { return hotBrick(size, 0); });
  clip(Sheet::sprites, name + "TurnOnAnim_", 3, [=](int frame) { return hotBrick(size, 1 + frame, frame); });
  clip(Sheet::sprites, name + "GlowingAnim_", 4,
       [=](int frame) { return hotBrick(size, 3 + frame / 2, frame); });
  clip(Sheet::sprites, name + "TurnOffAnim_", 2, [=](int frame) { return hotBrick(size, 2 - frame, frame); });
  clip(Sheet::sprites, name + "MeltAnim_", 4, [=](int frame) { return melting(size, frame); });
}

// Clear enough to show what is frozen in it.
Canvas ice(int size, int frame) {
  constexpr Color kClearIce = kBlue.light, kFrost = kSnow.base, kDeep = kBlue.base;
  Canvas c = block(size, {kSky.dark, kClearIce, kWhite.light}, kBlue.dark);
  const int facet = size / 4;
  c.within({kClearIce}, [&] {
    c.polygon({{2, 2}, {3.0 + facet, 2}, {2, 3.0 + facet}}, kFrost);
    c.rect(2, size - 2 - size / 16, size, 2, kDeep);
    c.rect(size - 2 - size / 16, 2, 2, size, kDeep);
    // Dividing by 3 leaves 0 or 1, so two columns in five hang lower: for size 32, three pixels
    // instead of one.
    for (int x = 2; x < size - 2; ++x) c.rect(x, 2, 1, 1 + x * 7 % 5 / 3 * size / 16, kWhite.light);
    // The slanted streak starts at the top left; for size 16 it moves two pixels a frame and
    // reaches the opposite corner at frame 15.
    const int glint = frame * size / 8;
    for (int y = 0; y < size; ++y) {
      c.rect(glint - y, y, size / 8 + 1, 1, kFrost);
      c.dot(glint - y + size / 8 + 3, y, kFrost);
    }
  });
  const int border = size / 8 + 1;
  // This has to follow the painting above, because plain ice is told from frost by its exact
  // colour and gets a veil of its own.
  for (int y = border; y < size - border; ++y)
    for (int x = border; x < size - border; ++x) {
      // Corners keep their solid colour. For size 16 the limit is 8: (3, 4) sums to 7 and stays,
      // (3, 5) is veiled.
      const bool isCorner = std::min(x, size - 1 - x) + std::min(y, size - 1 - y) < 2 * border + size / 8;
      if (!isCorner)
        c.dot(x, y, c.at(x, y) == kClearIce ? veiled(kSky.light, 0.5) : veiled(c.at(x, y), 0.75));
    }
  c.line({size - 4.0 - facet / 2, size - 4.0}, {size - 4.0, size - 4.0 - facet / 2}, kWhite.light);
  for (const int x : {0, size - 1})
    for (const int y : {0, size - 1}) c.dot(x, y, kClear);
  return c;
}

// The 4 for the small brick is the length of kLooks: its frames are materials, not movement.
const Album::Page pages([] {
  clip(Sheet::sprites, "smallBrickCollisionSpriteAnim_", 4, smallBrick);
  enterHotBrick("hotSmallBrick", 16);
  enterHotBrick("hotBigBrick", 32);
  clip(Sheet::sprites, "iceSmallBlockCollisionSpriteAnim_", 16, [](int frame) { return ice(16, frame); });
  clip(Sheet::sprites, "iceBigBlockCollisionSpriteAnim_", 16, [](int frame) { return ice(32, frame); });
});
}}  // namespace Blocks
