// What the yellow general goes to war in: a birthday cake, on which everybody has to look up to him. Knives
// spin round its two tiers, and each crash blows out one of its three candles.
#include <cmath>

#include "Parts.h"

namespace CakeStand { namespace {
constexpr double kMiddle = 40, kHeadroom = 8;
constexpr Tones kRaspberry{kPlum.base, kPink.dark, kPink.base};

// It stands on (0, 0). One that is out has got a kink.
void candle(Canvas& c, Point foot, double height, bool isOut) {
  const double kink = isOut ? (foot.x < 0 ? -4 : 4) : 0, top = -height + std::abs(kink);
  c.placed({.at = foot}, [&] {
    c.over(kOutline, [&] { c.strip({{0, 0, 2.2}, {0, top / 2, 2.2}, {kink, top + 2, 2.2}}, kSnow.light); });
    c.within({kSnow.light}, [&] {
      for (double y = -3; y > top; y -= 5) c.strip({{-6, y + 2, 1}, {6, y - 2, 1}}, kBlue.base);
    });
  });
}

// Crashes take bites out of it.
void tier(Canvas& c, double top, double radius, Tones icing, Tones sponge, const std::vector<Point>& bites) {
  Canvas cake(c.width(), 16);
  cake.placed({.at = {kMiddle, 0}}, [&] {
    cake.rect(-radius, 2, 2 * radius, 11, sponge.base);
    cake.rect(radius - 7, 2, 7, 11, sponge.dark);
    cake.rect(-radius + 2, 2, 3, 11, sponge.light);
    cake.strip({{-radius + 1, 2, 2}, {radius - 1, 2, 2}}, icing.base);
    for (int i = 0; i < 9; ++i) {
      const double x = (radius - 1) * std::sin((i - 4) * 0.3) / std::sin(1.2);
      cake.strip({{x, 2, 2.6}, {x, i % 2 ? 3.0 : 5.0, 2}}, icing.base);
    }
    cake.shade(icing, 1);
    for (const Point bite : bites) {
      cake.onArt([&] { cake.ellipse(bite.x, bite.y, 8, 6, kSand); });
      cake.ellipse(bite.x * 1.1, bite.y - 2, 5, 4, kClear);
    }
  });
  c.over(kOutline, [&] { c.stamp(cake, 0, top + kHeadroom); });
}

// It lies behind the general, who would look pale through it.
Canvas bell(int crashes) {
  Canvas c(82, 72);
  c.placed({.at = {kMiddle, kHeadroom}}, [&] {
    for (double rim = 0; const Color color : {kOutline, kSky.light, kSky.dark}) {
      c.ellipse(0, 27, 24 - rim, 20 - rim, color);
      c.rect(-24 + rim, 27, 48 - 2 * rim, 13, color);
      ++rim;
    }
    c.within({kSky.dark}, [&] { c.ellipse(-2, 27, 20, 18, kSky.base); });
    c.strip({{-18, 26, 1.1}, {-16, 19, 1.3}, {-10, 13, 0.8}}, kWhite.light);
    c.rect(-19, 30, 2, 3, kWhite.light);
    c.strip({{19, 33, 0.5}, {19, 25, 0.5}, {17, 20, 0.5}}, kSky.light);
    const auto crack = [&](const std::vector<Point>& bends) {
      for (size_t i = 1; i < bends.size(); ++i)
        c.onArt([&] { c.line(bends[i - 1], bends[i], kWhite.light); });
    };
    const auto hole = [&](const std::vector<Point>& corners) { c.polygon(corners, kClear), crack(corners); };
    if (crashes == 1)
      crack({{-15, 22}, {-11, 27}, {-13, 34}}), crack({{22, 30}, {16, 26}, {17, 20}, {12, 15}});
    if (crashes == 1) hole({{-30, 12}, {-12, 6}, {-15, 16}, {-11, 21}, {-19, 24}, {-30, 22}});
    if (crashes == 2) crack({{22, 33}, {16, 28}, {18, 21}, {12, 17}});
    if (crashes == 2)
      hole({{-30, 0}, {-6, 0}, {-5, 11}, {-12, 17}, {-11, 36}, {-17, 31}, {-21, 35}, {-30, 27}});
    if (crashes == 3)
      hole({{-30, 0}, {30, 0}, {30, 26}, {20, 34}, {17, 30}, {14, 41}, {-15, 41}, {-20, 33}, {-30, 36}});
  });
  return c;
}

Canvas cake(int crashes) {
  Canvas c(82, 72);
  c.placed({.at = {kMiddle, kHeadroom}}, [&] {
    candle(c, {-27, 39}, 15, crashes > 0);
    candle(c, {27, 39}, 15, crashes > 1);
    if (crashes < 3) candle(c, {0, 6}, 7, false), c.over(kOutline, [&] { c.ellipse(0, 7.5, 5, 2, kYellow); });
  });
  std::vector<Point> bites{{-30, 2}, {29, 2}, {-8, 3}};
  bites.resize(crashes);
  tier(c, 48, 33, kWhite, kRaspberry, bites);
  tier(c, 37, 29, kWhite, kPink, crashes > 2 ? std::vector<Point>{{19, 0}} : std::vector<Point>{});
  c.outline();
  return c;
}

// The knives of one tier, seen from the side. Those in the middle point at us.
Canvas knives(int frame) {
  constexpr double kRadius = 29, kLength = 13;
  constexpr int kKnives = 8;
  Canvas c(84, 14);
  for (int i = 0; i < kKnives; ++i) {
    const double turn = kTurn * (i + frame / 4.0) / kKnives;
    const double side = std::abs(std::sin(turn)), ahead = std::cos(turn);
    if (ahead < -0.05) continue;
    const double root = std::round(kRadius * side), heel = root - 1 - 3 * ahead;
    const double point = root + std::max(4.0, kLength * side);
    c.placed({.at = {kMiddle + 2, 8}, .scale = {std::sin(turn) < 0 ? -1.0 : 1.0, 1}}, [&] {
      c.over(kOutline, [&] {
        c.polygon({{heel, 0}, {root, -3.6}, {point, 0}, {root, 3.6}}, kGrey.base);
        c.polygon({{heel, 0}, {root, -3.6}, {point, 0}}, kSilver.light);
      });
    });
  }
  c.outline();
  return c;
}

Canvas flame(int frame) {
  constexpr double kLean[] = {0, 1.5, 0, -1.5};
  Canvas c(10, 11);
  for (double ring = 0; const Color color : {kOrange.base, kYellow.base, kWhite.light}) {
    c.strip({{5, 7.5 + ring / 2, 3 - ring}, {5 + kLean[frame], 1.0 + frame % 2 + 2.5 * ring, 0.6}}, color);
    ++ring;
  }
  return c;
}

Canvas shadow() {
  Canvas c(64, 5);
  c.ellipse(32, 2.5, 32, 2.5, kPlum.dark);
  return c;
}

const Album::Page page([] {
  clip(Sheet::sprites, "yellowBossEnemyBodySpriteAnim_", 4, cake);
  clip(Sheet::sprites, "yellowBossEnemyGlassSpriteAnim_", 4, bell);
  clip(Sheet::sprites, "yellowBossEnemySpikeSpriteAnim_", 4, knives);
  clip(Sheet::sprites, "yellowBossEnemyFlameSpriteAnim_", 4, flame);
  picture(Sheet::sprites, "yellowBossEnemyShadowSprite", shadow);
});
}}  // namespace CakeStand
