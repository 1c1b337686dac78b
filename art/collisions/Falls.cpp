// Logs that float, and falls of water and sand. The game puts them together of these pieces.
#include <numbers>

#include "Album.h"

namespace {
// Its sawn end, and the bark that is stretched between the ends.
Canvas trunk(int piece) {
  constexpr Color kBark[] = {kThingOutline, kWood.base,  kBrown.light, kBrown.light, kBrown.base,
                             kBrown.base,   kBrown.base, kBrown.base,  kBrown.base,  kBrown.base,
                             kBrown.dark,   kBrown.dark, kBrown.dark,  kThingOutline};
  Canvas c(16, std::size(kBark));
  for (int y = 0; y < c.height(); ++y) c.rect(piece ? 0 : 5, y, 16, 1, kBark[y]);
  if (piece) return c;
  c.ellipse(5, 7, 5, 7.2, kThingOutline);
  c.ellipse(5, 7, 4, 6.1, kWood.light);
  c.ellipse(5, 7, 2.9, 4.2, kWood.base);
  c.ellipse(5, 7, 1.9, 3, kWood.light);
  c.rect(4, 6, 2, 2, kWood.dark);
  c.rect(11, 5, 4, 1, kBrown.dark);
  c.rect(12, 8, 3, 1, kBrown.light);
  return c;
}

// A furrow with a knot and some moss, which roll over the log from its top to its underside.
Canvas vein(int frame) {
  const double angle = std::numbers::pi * (frame + 0.5) / 22;
  Canvas c(16, 14);
  const auto mark = [&](int x, int length, double ahead, Color color) {
    const double turn = angle + ahead;
    if (0 < turn && turn < std::numbers::pi)
      c.rect(x, std::floor(7 - 5.9 * std::cos(turn)), length, 1, color);
  };
  mark(9, 4, -0.75, kLeaf.base), mark(8, 6, -0.6, kLeaf.dark);
  mark(1, 8, 0.15, kWood.base), mark(0, 10, 0, kThingOutline), mark(9, 5, 0.15, kBrown.dark);
  mark(3, 3, 0.7, kBrown.dark), mark(2, 5, 0.85, kBrown.dark);
  return c;
}

struct Matter {
  Tones body, crest;
  Color rim;
  int streak;  // the length of what is seen falling
};
constexpr Matter kWater{
    {kBlue.base, kSky.dark, kSky.base}, {kSky.light, kSnow.base, kSnow.light}, kBlue.dark, 9};
constexpr Matter kSandy{
    {0xC4844E, kSand.dark, kSand.base}, {kSand.base, kSand.light, kWhite.base}, kBrown.base, 3};

// It boils over at the corner.
Canvas cap(const Matter& matter, int frame) {
  Canvas c(14, 12);
  c.ellipse(4, 4, 4, 4, matter.crest);
  c.ellipse(9, 3, 4 - frame, 3 + frame, matter.crest);
  c.ellipse(2.5, 8 + frame, 2.5 - frame * 0.6, 2.5 - frame * 0.6, matter.crest);
  c.dot(7 + frame, 9 + frame, matter.crest.base);
  return c;
}

// Stripes across it or along it stay the same however it is stretched.
Canvas stripes(std::initializer_list<Color> rows) {
  Canvas c(8, 8);
  for (int y = 0; const Color color : rows) c.rect(0, y++, 8, 1, color);
  return c;
}

Canvas crest(const Matter& matter, int frame) {
  const auto& [body, foam, rim, streak] = matter;
  return stripes({foam.light, foam.light, foam.base, frame ? foam.dark : foam.base, foam.dark, body.light,
                  body.light, frame ? body.light : body.base});
}

Canvas side(const Matter& matter, int frame) {
  const auto& [body, foam, rim, streak] = matter;
  return stripes({kClear, rim, foam.dark, body.light, frame ? body.light : body.base, body.base, body.dark,
                  body.base})
      .turned(1)
      .mirrored();
}

// It goes down by two pixels in each frame.
Canvas wave(const Matter& matter, int frame) {
  constexpr int kSize = 32;
  constexpr struct {
    int x, y, width;
  } kStreaks[] = {{1, 3, 2},   {5, 21, 1}, {8, 11, 2},  {12, 27, 2}, {15, 6, 1},
                  {18, 17, 2}, {22, 0, 2}, {26, 24, 1}, {29, 13, 1}};
  Canvas c(kSize, kSize);
  for (const auto [x, y, width] : kStreaks) {
    const auto paint = [&](int left, int top, int length, Color color) {
      for (int row = top; row < top + length; ++row) c.rect(left, (row + 2 * frame) % kSize, width, 1, color);
    };
    paint(x, y + 15, matter.streak, matter.body.dark);
    paint(x, y, matter.streak, matter.body.light);
    paint(x, y + matter.streak, matter.streak / 3, matter.crest.base);
    c.dot(x + 2, (y + 23 + 2 * frame) % kSize, matter.crest.dark);
  }
  return c;
}

void enterFall(const std::string& name, const Matter& matter) {
  clip(Sheet::sprites, name + "CollisiontopSideSpriteAnim_", 2,
       [&](int frame) { return cap(matter, frame); });
  clip(Sheet::sprites, name + "CollisiontopCenterSpriteAnim_", 2,
       [&](int frame) { return crest(matter, frame); });
  clip(Sheet::sprites, name + "CollisionmiddleSideSpriteAnim_", 2,
       [&](int frame) { return side(matter, frame); });
  clip(Sheet::sprites, name + "CollisionmiddleCenterSpriteAnim_", 1,
       [&](int) { return Canvas(8, 8, matter.body.base); });
  clip(Sheet::sprites, name + "LargeWaveCollisionSpriteAnim_", 16,
       [&](int frame) { return wave(matter, frame); });
}

const Album::Page pages([] {
  clip(Sheet::sprites, "floatingLogCollisionSpriteAnim_", 2, trunk);
  clip(Sheet::sprites, "floatingLogVeinCollisionSpriteAnim_", 22, vein);
  enterFall("waterfall", kWater);
  enterFall("sandfall", kSandy);
});
}  // namespace
