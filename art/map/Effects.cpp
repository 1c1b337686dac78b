// Coins, sparks, smoke and splinters on the map.
#include <cmath>

#include "map/Country.h"
#include "particles/Puff.h"

namespace Effects { namespace {
// It hops and turns round once. The first frame is the coin at rest.
Canvas coin(int frame) {
  const double turn = std::cos(frame * 0.5236), half = 1.2 + 4.3 * std::abs(turn);
  const double y = 16 - std::round(5 * std::sin(frame * 0.2618));
  Canvas c(28, 26);
  c.ellipse(14, y, half, 6, turn < 0 ? kOrange : kYellow);
  if (half > 3) c.rect(13, y - 3, 2, 6, turn < 0 ? kOrange.dark : kOrange.base);
  c.outline(kBrown.dark);
  if (frame == 11) c.pixels(16, 7, {"..w..", "..w..", "wwwww", "..w..", "..w.."}, {{'w', kWhite.light}});
  return c;
}

Canvas star(int size, int points, double reach, double waist, double turn) {
  Canvas c(size, size);
  const std::vector<Point> corners = starCorners({size / 2.0, size / 2.0}, points, reach, waist, turn);
  c.polygon(corners, kYellow.base), c.ellipse(size / 2.0, size / 2.0, waist * 0.8, waist * 0.8, kWhite.light);
  c.outline(kOrange.dark);
  return c;
}

Canvas splinter(int frame) {
  Canvas c(16, 16);
  c.placed({{8, 8}, frame * 0.785}, [&] { c.polygon({{-6, -2}, {6, -2}, {4, 0}, {6, 2}, {-5, 2}}, kWood); });
  c.outline(kThingOutline);
  return c;
}

// A quarter of a ring, running out to the lower right.
Canvas ripple(Tones tones, int frame) {
  Canvas c(16, 16);
  for (int y = 0; y < 16; ++y)
    for (int x = 0; x < 16; ++x)
      if (std::abs(std::hypot(x + 4, y + 4) - 12 - 3 * frame) < 1.6 - 0.45 * frame)
        c.dot(x, y, frame < 2 ? tones.light : tones.base);
  return c;
}

// A flash, a ball of fire, then smoke that comes apart.
Canvas explosion(int frame) {
  if (frame == 0) return star(52, 8, 20, 10, 0.2);
  if (frame > 3) return puff(kSilver, kGrey.dark, {.size = 52, .age = 0.15 * frame + 0.05});
  Canvas c = puff(frame < 3 ? kOrange : kWhite, frame < 3 ? kRed.dark : kGrey.dark,
                  {.size = 52, .age = 0.14 * frame});
  c.stamp(puff(kYellow, kOrange.base, {.size = 32, .age = 0.22 * frame, .turn = 1}), 10, 10);
  return c;
}

const Album::Page pages([] {
  const auto effect = [](const char* name, int frames, const std::function<Canvas(int)>& draw) {
    clip(Sheet::hud, name, frames, draw);
  };
  effect("mapCoinSpriteAnim_", 12, coin);
  effect("mapYellowSparkleParticleSpriteAnim_", 2,
         [](int frame) { return star(11, 4, 5 - 1.4 * frame, 1.7, 0); });
  effect("mapStarParticleSpriteAnim_", 2, [](int frame) { return star(15, 5, 6.5, 3, frame * 0.63); });
  effect("woodParticleMapSpriteAnim_", 4, splinter);
  effect("mapWaveParticleSpriteAnim_", 3, [](int frame) { return ripple(kSnow, frame); });
  effect("mapLavaWaveParticleSpriteAnim_", 3, [](int frame) { return ripple(kOrange, frame); });
  effect("mapSmallExplosionParticleSpriteAnim_", 4,
         [](int frame) { return puff(kWhite, kGrey.base, {.size = 24, .age = 0.1 + 0.24 * frame}); });
  effect("mapExplosionParticleSpriteAnim_", 6, explosion);
  effect("mapSmokeParticleSpriteAnim_", 2, [](int frame) {
    Canvas c(10, 10);
    c.ellipse(5, 5, 4.4 - 1.4 * frame, 4.4 - 1.4 * frame, kWhite);
    return c;
  });
  effect("mapSandParticleSpriteAnim_", 2, [](int frame) {
    Canvas c(10, 10);
    c.rect(2 + frame, 4, 3 - frame, 2, kSand.light), c.rect(6, 4, 4 - 2 * frame, 1, kSand.base);
    return c;
  });
});
}}  // namespace Effects
