// An armadillo in a shell of stone. Out of it, it is thin and wears spotted pants.
#include <cmath>

#include "Parts.h"

namespace Boulder { namespace {
using enum Pose::Eyes;
using enum Pose::Mouth;
constexpr int kFloor = 33, kMiddle = 20;

// Around (0, 0). The bands turn; the light stays.
void shell(Canvas& c, double radius, double angle) {
  c.over(kOutline, [&] { c.ellipse(0, 0, radius, radius, kStone); });
  c.placed({.angle = angle}, [&] {
    for (const double way : {-2.5, -1.9, -1.25, -0.6, 0.0, 0.7})
      c.within({kStone}, [&] {
        const double x = std::cos(way), y = std::sin(way);
        c.strip({{-3 + 3 * x, 6 + 3 * y, 0.5},
                 {-3 + 11 * x + y, 6 + 11 * y - x, 0.6},
                 {-3 + 19 * x, 6 + 19 * y, 0.7}},
                kInk.light);
      });
    dye(c, kStone, kLeaf, [&](Color moss) { c.ellipse(3, -radius, 5, 2.6, moss); });
  });
}

void head(Figure& f) {
  Canvas& c = f.c;
  c.over(kOutline, [&] {
    for (const int i : {0, 1})
      c.strip(whip({f.x(i, i ? -2.5 : 1.5, 3), -3},
                   {6, -kTurn / 4 + (i ? 0.35 : -0.2) + f.pose.wind.x * 0.4, 0, 1, 1.7, 0.8}),
              i ? kPink.base : kPink.dark);
    c.ellipse(0, 0, 5.5, 4.8, kPeach);
    c.strip({{f.x(2), 2, 2.6}, {f.x(8), 3, 1.4}}, kPeach.base);
  });
  c.ellipse(f.x(8.5), 2.6, 1.5, 1.5, kPlum.base);
  f.eyes({f.x(1), -0.5}, 2.5, kPeach.dark);
  if (f.pose.eyes == wide) f.mark({f.x(-1), 2.5}, {"rrr"}, {{'r', kRed.light}});
}

// `reach`: how far head, legs and tail are drawn in.
Canvas armadillo(const Pose& pose) {
  Figure f(pose, kFloor, kMiddle);
  Canvas& c = f.c;
  const double in = pose.reach;
  f.whole([&] {
    c.strip(whip({f.x(-11 + in), -6},
                 {(6 - in) * std::abs(pose.facing) + 1, pose.facing > 0 ? 0.5 : kTurn / 2 - 0.5,
                  -(1 + pose.wind.x) * pose.facing, 2.2, 1.6, 0.6}),
            kPeach.dark);
    for (const int i : {0, 1}) {
      f.shoe(f.x(i, i ? -7 : -4, 6) + pose.feet[i].x, pose.feet[i].y, 4, 6, i ? kPeach : Tones(kPeach.dark));
      f.shoe(f.x(i, i ? 3 : 7, 6) + pose.feet[1 - i].x, pose.feet[1 - i].y, 4, 6,
             i ? kPeach : Tones(kPeach.dark));
    }
    Canvas back(2 * kMiddle, kFloor);
    back.placed({.at = {kMiddle, 20}}, [&] { shell(back, 11.5, 0); });
    back = back.cropped(0, 0, back.width(), 28 + in);
    c.over(kOutline, [&] {
      c.stamp(pose.facing < 0 ? back.mirrored() : back, rounded(f.x(-2)) - kMiddle,
              rounded(1 + 20 * (1 - pose.tall) + in / 4) - kFloor);
    });
    f.on({f.x(8 - in), -9 + in / 2}, pose.head, [&] { head(f); });
  });
  return f.done();
}

Canvas ball(double angle) {
  Figure f({}, kFloor, kMiddle);
  Canvas& c = f.c;
  f.whole([&] {
    c.placed({.at = {0, -12}}, [&] {
      shell(c, 12, angle);
      c.placed({.angle = angle}, [&] {  // it looks out of the gap
        c.ellipse(-3.5, 5.5, 4.2, 3.6, kOutline);
        for (const double x : {-5.3, -1.7}) c.ellipse(x, 5.5, 1.1, 1.4, kWhite.light);
      });
    });
  });
  return f.done();
}

Canvas stripped(int frame) {
  const double kick = frame % 2 * 2;
  Figure f({.facing = 0.6, .wind = {kick / 2, 0}, .eyes = wide}, kFloor, kMiddle);
  Canvas& c = f.c;
  f.whole([&] {
    c.placed({.at = {7, -20.0 - frame % 2}}, [&] { shell(c, 10.5, frame * kTurn / 4); });
    c.over(kOutline, [&] {
      for (const int side : {-1, 1}) {
        f.limb({-6.0 + 2 * side, -1}, {-6.0 + 4 * side, 6 - (side > 0 ? kick : 2 - kick)}, 8, {1.0 * side, 0},
               1.1, kPeach.base);
        f.limb({-6.0 + 2 * side, -8}, {-6.0 + 8 * side, -5 - (side > 0 ? 2 - kick : kick)}, 7, {0, 1}, 1,
               kPeach.base);
      }
      c.strip({{-6, -9, 2.4}, {-6, -3, 3}}, kPeach);
      c.sticker(-10, -3, {"rwrrrwrr", "rrrwrrrw", "wrrrrwrr", "rrw..rrr"},
                {{'r', kRed.base}, {'w', kWhite.light}});
    });
    f.on({-6, -13}, {}, [&] { head(f); });
  });
  return f.done();
}

const Album::Page page([] {
  Poses walk = walking(2.5);
  for (Pose& pose : walk) pose.eyes = stern, pose.head = {0, -pose.at.y};
  enterClips("boulderEnemy",
             {{"Stand",
               {{},
                {.tall = 0.95, .eyes = half},
                {.tall = 0.95, .head = {0, 1}, .wind = {1, 0}, .eyes = closed},
                {.head = {0, -1}}}},
              {"Walk", walk},
              {"Turn", turning()}},
             armadillo);
  const Pose ducked{.tall = 0.95, .reach = 4, .wind = {2, 0}, .eyes = tight};
  enterClips("boulder",
             {{"TransformStart",
               {{.at = {0, -2}, .head = {0, -3}, .eyes = wide},
                {.reach = 2, .wind = {1, 0}, .eyes = tight},
                ducked}},
              {"TransformEnd",
               {ducked,
                {.reach = 2, .eyes = half},
                {.head = {0, -1}, .eyes = dizzy},
                {.head = {-1, 0}, .wind = {1, 0}, .eyes = dizzy},
                {.head = {0, 1}, .eyes = dizzy},
                {.eyes = half}}}},
             armadillo);
  clip(Sheet::sprites, "boulderEnemyRollAnim_", 8, [](int frame) { return ball(-frame * kTurn / 8); });
  clip(Sheet::sprites, "boulderEnemyHurtAnim_", 4, stripped);
});
}}  // namespace Boulder
