// A wasp that carries its sting before it, like a lance. Beaten, it is left with a corkscrew.
#include <cmath>

#include "Parts.h"

namespace Wasp { namespace {
using enum Pose::Eyes;

constexpr double kCocked = 4;

// `play` beats its wings, `reach` is how far the sting has curled. Who leans back raises the sting.
Canvas wasp(const Pose& pose) {
  Figure f(pose, 24, 16, 8);
  Canvas& c = f.c;
  const bool frontal = std::abs(pose.facing) < 0.5;
  const double raised = std::max(-pose.lean, 0.0);
  const Point tail{f.x(raised / 2), -2 - raised / 4},
      sting{f.x(8 + raised), 0.5 + 4 * frontal - 1.5 * raised};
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
    if (pose.reach == 0) c.polygon({{tail.x, tail.y - 1.5}, {tail.x, tail.y + 2}, sting}, kSilver.light);
    c.strip({{f.x(-3), -9, 2.5}, {f.x(-4), -5, 4.6}, {tail.x, tail.y, 2.4}}, kYellow);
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
  if (raised >= kCocked && pose.play == 0)  // the point flashes
    picture.pixels(16 + sting.x - 2, 24 + sting.y - 3, {"..r..", ".rwr.", "rwwwr", ".rwr.", "..r.."},
                   {{'r', kRed.base}, {'w', kWhite.light}});
  for (int turn = 0; turn < pose.reach; ++turn)
    picture.pixels(12 - 3 * turn, 21 + turn % 2, {".ee.", "ewwe", "eswe", "ewee", ".e.."},
                   {{'e', kOutline}, {'w', kSilver.light}, {'s', kSilver.dark}});
  return picture;
}

// The clip begins anew with each course that it takes, and so when it has seen a cat: it rears for as long
// as it takes aim, and then charges with its lance lowered until it is back home.
Poses rearingAndCharging() {
  Poses poses{{.lean = -1, .head = {1, 0}, .eyes = wide},
              {.lean = -3, .head = {2, -1}, .play = 1, .wind = {-1, 0}, .eyes = wide},
              {.lean = -kCocked, .head = {3, -1}, .wind = {-2, 0}, .eyes = stern, .mouth = Pose::Mouth::cry},
              {.lean = -kCocked,
               .head = {3, -1},
               .play = 1,
               .wind = {-2, 0},
               .eyes = stern,
               .mouth = Pose::Mouth::cry},
              {.lean = -kCocked, .head = {3, -1}, .wind = {-2, 0}, .eyes = stern, .mouth = Pose::Mouth::cry}};
  for (int beat = 1; beat <= 15; ++beat) poses.push_back({.play = beat % 2 * 1.0, .eyes = stern});
  return poses;
}

const std::vector<Clip> kClips{{"Stand", rearingAndCharging()},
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
}}  // namespace Wasp
