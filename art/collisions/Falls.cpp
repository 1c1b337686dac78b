// Logs that float, and falls of water and sand. The game puts them together of these pieces.
#include <cmath>
#include <numbers>

#include "Album.h"

namespace Falls { namespace {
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

// Lumps of foam as one body, with its shadow below.
void froth(Canvas& c, const Matter& matter, const std::vector<Knot>& lumps) {
  for (const auto [x, y, radius] : lumps) c.ellipse(x, y, radius, radius, matter.body.light);
  for (const auto [x, y, radius] : lumps)
    c.ellipse(x, y - 0.8, radius - 0.5, radius - 0.5, matter.crest.dark);
  for (const auto [x, y, radius] : lumps)
    c.ellipse(x - 0.4, y - 1.4, radius - 1.3, radius - 1.3, matter.crest.light);
}

// 0 … 1 … 0 in so many frames.
double swell(int frame, int frames, double ahead) {
  return 0.5 + 0.5 * std::sin(kTurn * (1.0 * frame / frames + ahead));
}

// It boils over at the corner.
Canvas cap(const Matter& matter, int frame) {
  Canvas c(14, 24);
  const double out = swell(frame, 4, 0);
  froth(c, matter,
        {{5, 5, 5}, {10, 4, 4}, {3.5, 9 + out, 3.5}, {2.5, 13.0 + frame * 2.5, 2.8 - frame * 0.5}});
  return c;
}

// Stripes across it or along it stay the same however it is stretched.
Canvas stripes(std::initializer_list<Color> rows) {
  Canvas c(8, rows.size());
  for (int y = 0; const Color color : rows) c.rect(0, y++, 8, 1, color);
  return c;
}

// Smooth and deep where it bends over the edge.
Canvas crest(const Matter& matter, int) {
  const auto& [body, foam, rim, streak] = matter;
  const Color deep = mix(rim, body.dark, 0.55);
  return stripes({foam.light, foam.light, foam.base, foam.dark, deep,      deep,      deep,      deep,
                  deep,       deep,       deep,      body.dark, deep,      body.dark, body.dark, body.dark,
                  body.dark,  body.base,  body.dark, body.base, body.base, body.dark});
}

// Bulges run down its edge.
Canvas side(const Matter& matter, int frame) {
  const auto& [body, foam, rim, streak] = matter;
  Canvas c(8, 96, body.base);
  for (int y = 0; y < c.height(); ++y) {
    const int edge = std::lround(2.4 * swell(y - 6 * frame, 24, 0)),
              white = 1 + std::lround(2 * swell(y - 6 * frame, 24, 0.6));
    c.rect(0, y, edge, 1, kClear), c.dot(edge, y, rim), c.rect(edge + 1, y, white, 1, foam.base);
    c.rect(edge + 1 + white, y, 2, 1, body.light);
  }
  return c;
}

// Ropes of it, side by side.
Canvas middle(const Matter& matter, int) {
  const Tones body = matter.body;
  const Color lit = mix(body.base, body.light, 0.45), shaded = mix(body.base, body.dark, 0.55);
  return stripes({body.base, lit, lit, body.base, lit, body.base, body.base, body.base, shaded, body.base,
                  body.base, shaded, shaded, body.dark, shaded, body.base})
      .turned(1)
      .mirrored();
}

// It goes down by two pixels in each frame.
Canvas wave(const Matter& matter, int frame) {
  constexpr int kSize = 32;
  Canvas c(kSize, kSize);
  const auto paint = [&](int x, int top, int length, Color color) {
    for (int row = top; row < top + length; ++row) c.dot(x, (row + kSize + 2 * frame) % kSize, color);
  };
  for (const auto& [x, y] : {std::pair(3, 3), {14, 22}, {18, 9}, {29, 27}})
    paint(x, y, matter.streak + x % 5, matter.body.light);
  for (const auto& [x, y, half] : {std::tuple(8, 24, 5), {24, 11, 3}})  // ripples that run ahead
    for (int u = -half; u <= half; ++u) {
      const int tip = y - 3 * u * u / (half * half), tail = matter.streak * (1 + (u + half) * 2 % 3) / 3;
      paint(x + u, tip - tail, tail, veiled(matter.body.light, 0.45)),
          paint(x + u, tip, 1, matter.crest.dark);
    }
  paint(11, 6, 2, matter.crest.light), paint(21, 25, 2, matter.crest.light);
  return c;
}

// The foam that hangs from its lip, and that which it beats up at its foot. Each overlaps the next.
Canvas lip(const Matter& matter, int frame) {
  Canvas c(24, 16);
  std::vector<Knot> lumps;
  for (int i = 0; i < 4; ++i)
    lumps.push_back({4.5 + i * 5, 2 + 2.5 * swell(frame, 6, i * 0.37), 3.6 + i % 2 * 0.6});
  froth(c, matter, lumps);
  c.rect(2, 0, 20, 2, matter.crest.light);
  for (const int x : {7, 16}) c.rect(x, 8 + (frame + x) % 6, 1, 2, matter.crest.dark);
  return c;
}

Canvas foot(const Matter& matter, int frame) {
  Canvas c(32, 24);
  const auto up = [&](double ahead) { return swell(frame, 6, ahead); };
  froth(c, matter, {{12, 17 - 3 * up(0), 5 + up(0)}, {20, 18 - 3 * up(0.5), 4.5 + up(0.5)}});
  froth(c, matter,
        {{6.5 - up(0.2), 21, 4 + up(0.2)}, {16, 22, 4 + up(0.8)}, {25.5 + up(0.6), 21, 4 + up(0.6)}});
  for (const int side : {-1, 1}) {  // spray
    const int age = (frame + (side > 0) * 3) % 6, size = age < 4 ? 2 : 1;
    c.rect(15 + side * (4 + age * 2), 9 - age * (7 - age) * 0.6, size, size, matter.crest.light);
  }
  return c;
}

void enterFall(const std::string& name, const Matter& matter) {
  const auto piece = [&](const char* part, int frames, Canvas (*draw)(const Matter&, int)) {
    clip(Sheet::sprites, name + part + "SpriteAnim_", frames,
         [&matter, draw](int frame) { return draw(matter, frame); });
  };
  piece("CollisiontopSide", 4, cap);
  piece("CollisiontopCenter", 1, crest);
  piece("CollisionmiddleSide", 4, side);
  piece("CollisionmiddleCenter", 1, middle);
  piece("LargeWaveCollision", 16, wave);
  piece("LipCollision", 6, lip);
  piece("FootCollision", 6, foot);
}

const Album::Page pages([] {
  clip(Sheet::sprites, "floatingLogCollisionSpriteAnim_", 2, trunk);
  clip(Sheet::sprites, "floatingLogVeinCollisionSpriteAnim_", 22, vein);
  enterFall("waterfall", kWater);
  enterFall("sandfall", kSandy);
});
}}  // namespace Falls
