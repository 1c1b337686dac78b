// A wasp that carries its sting before it, like a lance. Beaten, it is left with a corkscrew.
#include <cmath>

#include "Parts.h"

namespace {
using enum Pose::Eyes;

// `play` beats its wings, `reach` is how far the sting has curled.
Canvas wasp(const Pose& pose) {
  Figure f(pose, 24, 16, 8);
  Canvas& c = f.c;
  const bool frontal = std::abs(pose.facing) < 0.5;
  f.whole([&] {
    for (const int i : {0, 1}) {
      const double side = frontal ? 2 * i - 1 : pose.facing,
                   lift = pose.play * 0.7 + (frontal ? 0.5 : 0.5 * i);
      const Point root{f.x(-2), -12}, way{side * std::sin(0.25 + lift), -std::cos(0.25 + lift)};
      c.over(kSky.dark, [&] {
        c.strip({{root.x, root.y, 1}, {root.x + way.x * 8, root.y + way.y * 8, 2.4}},
                i ? kSnow.light : kSnow.base);
      });
    }
    if (pose.reach == 0) c.polygon({{f.x(0), -3.5}, {f.x(0), 0}, {f.x(8), 0.5 + 4 * frontal}}, kSilver.light);
    c.strip({{f.x(-3), -9, 2.5}, {f.x(-4), -5, 4.6}, {f.x(0), -2, 2.4}}, kYellow);
    dye(c, kYellow, kInk, [&](Color color) {
      c.strip({{f.x(2), -6, 0.9}, {f.x(-10), -8.5, 0.9}}, color);
      c.strip({{f.x(1), -5.5, 0.9}, {f.x(-7), 0, 0.9}}, color);
    });
    f.on({f.x(3), -11.5}, pose.head, [&] {
      for (const int side : {-1, 1}) {
        const Point tip{side * 3 + f.x(2) + side * pose.wind.x, -7.5 + pose.wind.y};
        c.strip({{side * 1.5, -3, 0.5}, {tip.x, tip.y, 0.5}}, kInk.base);
        c.dot(tip.x, tip.y, kOrange.base);
      }
      c.over(kOutline, [&] { c.ellipse(0, 0, 5.5, 4.5, kYellow); });
      f.eyes({f.x(1), -0.5}, 2.5, kOrange.dark);
      f.mouth({f.x(1), 2.4});
    });
  });
  Canvas picture = f.done();
  for (int turn = 0; turn < pose.reach; ++turn)
    picture.pixels(12 - 3 * turn, 21 + turn % 2, {".ee.", "ewwe", "eswe", "ewee", ".e.."},
                   {{'e', kOutline}, {'w', kSilver.light}, {'s', kSilver.dark}});
  return picture;
}

const std::vector<Clip> kClips{{"Stand", {{.eyes = stern}, {.play = 1, .eyes = stern}}},
                               {"Turn",
                                {{.facing = 0.2, .eyes = stern},
                                 {.facing = -0.2, .play = 1, .eyes = stern},
                                 {.facing = -1, .eyes = stern}}},
                               {"Hit",
                                {{.head = {1, -2}, .reach = 1, .eyes = wide},
                                 {.head = {0, -1}, .play = 1, .reach = 2, .wind = {1, 1}, .eyes = wide},
                                 {.play = 1.5, .reach = 4, .wind = {2, 2}, .eyes = tight},
                                 {.head = {0, 1}, .play = 2, .reach = 3, .wind = {3, 3}, .eyes = dizzy}}}};
const Album::Page page([] { enterClips("waspEnemy", kClips, wasp); });
}  // namespace
