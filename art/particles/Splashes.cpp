// What springs up where something falls into water or lava, and the bubbles that burst on them.
#include <cmath>
#include <span>

#include "Album.h"

namespace {
struct Liquid {
  Tones tones;
  Color rim, foam;
};
constexpr Liquid kWater{kSky, kBlue.dark, 0xFFFFFF}, kDawn{kPink, kPlum.light, 0xFFFFFF},
    kLava{{kRed.base, kOrange.base, kYellow.base}, kRed.dark, kYellow.light};

// What lies below the surface is not seen, and the surface has no outline.
void emerge(Canvas& c, int surface, Color rim) {
  const auto sink = [&] { c.rect(0, surface + 1, c.width(), c.height(), kClear); };
  sink();
  c.outline(rim);
  sink();
}

// Drops leave the middle of the surface together; each is thrown on its own way and falls back. Time and the
// ways are counted so that the highest drop is up at 0.5 and back at 1.
Canvas splash(int width, int height, int surface, double time, const Liquid& liquid) {
  struct Throw {
    double way, rise, size;
  };
  constexpr Throw kThrows[] = {{-1, 0.62, 0.8}, {1, 0.56, 0.8},     {-0.5, 0.9, 0.9}, {0.55, 0.82, 0.9},
                               {0.05, 1, 1},    {-0.25, 0.66, 0.7}, {0.3, 0.74, 0.7}};
  const double middle = width / 2.0, unit = width / 18.0;
  Canvas c(width, height);
  const double length = 0.14 - 0.11 * time;  // of what each drop draws after it
  std::vector<Knot> heads;
  for (const auto [way, rise, size] : std::span(kThrows).first(unit > 1 ? 7 : 5)) {
    const auto place = [&](double t) {
      return Point{middle + way * (middle - 2.2 * unit) * (1 - std::pow(1 - t, 3)),
                   surface + 1 - (surface - 2 * unit) * 4 * t * (rise - t) / rise};
    };
    const Point head = place(time), bend = place(std::max(0.0, time - length)),
                tail = place(std::max(0.0, time - 2 * length));
    const double radius = unit * size * (1.5 - 0.6 * time);
    if (head.y > surface + 1) continue;
    c.strip({{tail.x, tail.y, radius * 0.4}, {bend.x, bend.y, radius * 0.7}, {head.x, head.y, radius}},
            liquid.tones.base);
    heads.push_back({head.x, head.y, radius});
  }
  const double spread = (0.35 + 0.55 * time) * middle;
  if (time < 0.95) c.ellipse(middle, surface + 1, spread, 3 * unit * (1 - time * 0.7), liquid.tones.base);
  if (time > 0.55) c.ellipse(middle, surface + 1, spread * (time - 0.3), 9, kClear);
  emerge(c, surface, kClear);
  c.shade(liquid.tones, unit);
  for (const auto [x, y, radius] : heads)
    c.ellipse(x - radius * 0.2, y - radius * 0.2, radius * 0.6, radius * 0.6, liquid.foam);
  emerge(c, surface, liquid.rim);
  return c;
}

void splashes(const char* prefix, int size, const Liquid& liquid) {
  clip(Sheet::sprites, prefix, 9,
       [=](int frame) { return splash(18 * size, 20 * size, 18 * size, (frame + 1) / 10.0, liquid); });
}

// A bubble swells out of the surface and bursts.
Canvas blister(int width, int height, int surface, int frame, int last, const Liquid& liquid) {
  const double middle = width / 2.0, size = (frame + 1.0) / last;
  Canvas c(width, height);
  if (frame < last) {
    c.ellipse(middle, surface - 3.5 * size + 1, 6.3 * size, 5.6 * size, liquid.tones);
    emerge(c, surface, liquid.rim);
    if (size > 0.4)
      c.ellipse(middle - 2.5 * size, surface - 5.5 * size + 1, 1.6 * size, 1.2 * size, liquid.foam);
    return c;
  }
  const double open = frame - last + 1;
  for (const int side : {-1, 1})
    c.strip(
        {{middle + side * 5.5, surface + 0.5, 1.5}, {middle + side * (6 + open), surface - 4 / open, 0.8}},
        liquid.tones.base);
  c.ellipse(middle, surface + 1, 5, 1.2, liquid.tones.dark);
  emerge(c, surface, liquid.rim);
  return c;
}
}  // namespace

const Album::Page splashPage([] {
  splashes("splashParticleSpriteAnim_", 1, kWater);
  splashes("splashPinkParticleSpriteAnim_", 1, kDawn);
  splashes("splashLavaParticleSpriteAnim_", 1, kLava);
  splashes("splashBigLavaParticleSpriteAnim_", 2, kLava);
  clip(Sheet::sprites, "lavaSurfaceBubbleParticleSpriteAnim_", 6,
       [](int frame) { return blister(18, 12, 11, frame, 4, kLava); });
  clip(Sheet::sprites, "mudSurfaceBubbleParticleSpriteAnim_", 4, [](int frame) {
    return blister(18, 17, 16, frame, 3, {kBrown, kWine.base, kBrown.light});
  });
});
