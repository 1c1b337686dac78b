/*
 * Draws a puff as seven overlapping balls, whose size, distance and wear follow from its age. Each
 * ball is placed by turning its table entry about the middle.
 */
#include "particles/Puff.h"

#include <cmath>

Canvas puff(Tones tones, Color rim, Puff puff) {
  constexpr Knot kBalls[] = {{0.42, -0.3, 0.42}, {-0.08, -0.5, 0.4}, {0.5, 0.22, 0.36}, {-0.5, -0.12, 0.42},
                             {0.02, 0.02, 0.5},  {0.14, 0.5, 0.38},  {-0.38, 0.4, 0.4}};
  const bool small = puff.size <= 16;  // too small for curls, and lit as one body
  const double middle = puff.size / 2.0, reach = middle - 1;
  const double cosine = std::cos(puff.turn), sine = std::sin(puff.turn);
  const double spread = std::min(0.6 + puff.age, 1.0) + std::max(puff.age - 0.5, 0.0) * (small ? 1.1 : 0.3);
  Canvas c(puff.size, puff.size);
  double delay = 0;
  for (const auto [x, y, radius] : kBalls) {
    // The delay grows before it is used: the first ball starts to go at age 0.3, the seventh at
    // 0.6, so at age 1 they are at 1 and 0.8.
    const double gone = std::clamp((puff.age - 0.25 - (delay += 0.05)) / 0.5, 0.0, 1.0);
    const double r = reach * radius * std::min(0.75 + puff.age, 1.0) * (1 - (small ? 0.65 : 0.45) * gone);
    const double ballX = middle + reach * spread * (x * cosine - y * sine),
                 ballY = middle + reach * spread * (x * sine + y * cosine);
    Canvas ball(puff.size, puff.size);
    ball.ellipse(ballX, ballY, r, r, small ? tones.base : tones);
    // Cut from this ball's own canvas, the growing hole leaves a crescent at the upper left.
    if (gone > 0 && !small) ball.ellipse(ballX + 0.35 * r, ballY + 0.35 * r, r * gone, r * gone, kClear);
    c.stamp(ball, 0, 0);
  }
  if (small) c.shade(tones);
  c.outline(rim);
  return c;
}
