// It finds everything funny, until the banana peel lands on its own head.
#include "Monkey.h"

#include "Parts.h"

using enum Pose::Eyes;
using enum Pose::Mouth;

static void head(Figure& f, Tones fur) {
  Canvas& c = f.c;
  c.over(kOutline, [&] {
    for (const int side : {-1, 1}) {
      c.ellipse(side * 7 + f.x(-0.5), 0, 2.6, 2.8, fur.base);
      c.ellipse(side * 7.3 + f.x(-0.5), 0.3, 1.3, 1.5, kPeach.dark);
    }
    c.strip({{0, -5, 1.5}, {f.x(1), -7, 0.9}, {f.x(3), -7.5, 0.5}}, fur.base);
    c.ellipse(0, 0, 6.5, 5.8, fur);
  });
  for (const double side : {-2.3, 2.3}) c.ellipse(f.x(1.5) + side, -1, 2.8, 3, kPeach.base);
  c.ellipse(f.x(2), 3, 5, 3, kPeach.base);
  f.eyes({f.x(1.5), -1}, 2.5, kPeach.dark);
  const std::initializer_list<Canvas::Key> key{{'k', kPlum.dark}, {'w', kWhite.light}, {'r', kRed.light}};
  if (f.pose.mouth == cry)
    c.sticker(f.x(2) - 3, 2, {"kwwwwk", "kkkkkk", ".krrk.", "..kk.."}, key);
  else if (f.pose.mouth == smile)
    c.sticker(f.x(2) - 3, 2, {"kwwwwk", ".kkkk."}, key);
  else
    c.sticker(f.x(2) - 1, 3, {"kk", "kk"}, key);
}

void monkey(Figure& f, Tones fur) {
  Canvas& c = f.c;
  const Pose& pose = f.pose;
  const auto arm = [&](int i) {
    const Point shoulder = f.joint({f.x(i, i ? -2 : 2, 3), -7});
    const Point hand{f.x(i, i ? -4 : 5, 6) + pose.hands[i].x, -3.5 + pose.hands[i].y};
    f.limb(shoulder, hand, 6, {i ? 1.0 : -0.3, 1}, 1.1, i ? fur.base : fur.dark);
    c.ellipse(hand.x, hand.y, 1.6, 1.6, kPeach.base);
  };
  const double curl = pose.wind.x;
  c.strip({{f.x(-3), -3, 1},
           {f.x(-9), -3, 1},
           {f.x(-12.5), -6 - curl, 1},
           {f.x(-12.5), -10 - curl, 0.9},
           {f.x(-10.5), -9.5 - curl, 0.8}},
          fur.base);
  arm(0);
  for (const int i : {0, 1})
    f.shoe(f.x(i, i ? -2 : 3, 3) + pose.feet[i].x, pose.feet[i].y, 4, 2, i ? kPeach.base : kPeach.dark);
  f.soft([&] {
    c.ellipse(0, -5.5, 4.5, 4, fur);
    c.ellipse(f.x(1), -4.5, 2.4, 2.2, kPeach.base);
  });
  f.on({f.x(1), -13}, pose.head, [&] { head(f, fur); });
  c.over(fur.dark, [&] { arm(1); });
}

namespace Monkey { namespace {
// `reach`: it holds a ball.
Canvas prankster(const Pose& pose) {
  Figure f(pose, 25);
  Canvas& c = f.c;
  f.whole([&] {
    monkey(f, kBrown);
    if (pose.reach > 0) {
      const Point ball{4 + pose.hands[1].x, pose.hands[1].y - 7};
      c.over(kOutline, [&] { c.ellipse(ball.x, ball.y, 3.5, 3.5, kWhite); });
      f.mark(ball, {"r..r", ".rr.", ".rr.", "r..r"}, {{'r', kRed.base}});
    }
    if (pose.eyes != dizzy) return;
    f.on({0, -20}, {}, [&] {
      c.over(kOutline, [&] {
        for (const double side : {-1, 1})
          c.strip({{0, -2, 1.6}, {side * 4, 0, 1.7}, {side * 8, 1 - side * pose.wind.x, 0.7}}, kYellow);
        c.strip({{0.5, -4, 1}, {0, -1, 2}, {0, 2, 0.8}}, kYellow);
      });
    });
  });
  return f.done();
}

Poses tumbling() {
  Poses poses;
  for (const double kick : {-2, 0, 2, 0})
    poses.push_back({.at = {0, 3},
                     .facing = 0.3,
                     .feet = {{{-3, kick / 2 - 1}, {3, -kick / 2 - 1}}},
                     .hands = {{{-5, -3 + kick}, {5, -3 - kick}}},
                     .wind = {kick, 0},
                     .eyes = dizzy});
  return poses;
}

// It points at the cat, and holds its belly.
Pose laughing(double shake) {
  return {.tall = 1 - 0.07 * shake,
          .head = {1.0 * (shake == 0), 0},
          .hands = {{{-7, -3 + shake / 2}, {-3, 0}}},
          .wind = {shake, 0},
          .eyes = happy,
          .mouth = shake > 1 ? smile : cry};
}

Pose staring(Pose::Eyes eyes) {
  return {.tall = 1.1, .hands = {{{-4, -2}, {5, -2}}}, .wind = {3, 0}, .eyes = eyes};
}

Pose hopping(double up, double step) {
  return {.at = {0, -up},
          .lean = 1,
          .feet = {{{step, 0}, {-step, 0}}},
          .hands = {{{-2, -2 - step}, {2, -1 + step}}},
          .wind = {up, 0},
          .mouth = smile};
}

const Album::Page page([] {
  enterClips("monkeyEnemy",
             {{"Stand", {{.mouth = smile}}},
              {"Walk", {hopping(0, 2.5), hopping(2, 0), hopping(1, -2.5)}},
              {"Turn", turning()},
              {"Laugh", {laughing(0), laughing(1), laughing(2)}},
              {"Surprised", {staring(closed), staring(wide), staring(closed), staring(wide)}},
              {"Hit", tumbling()},
              {"Aim",
               {{.lean = -2,
                 .feet = {{{-2, -4}, {}}},
                 .hands = {{{-4, -2}, {7, -11}}},
                 .reach = 1,
                 .eyes = stern,
                 .mouth = smile}}},
              {"Toss",
               {{.lean = 4,
                 .feet = {{{-2, 0}, {3, -2}}},
                 .hands = {{{4, 0}, {-15, -4}}},
                 .wind = {3, 0},
                 .eyes = tight,
                 .mouth = cry},
                {.lean = 2,
                 .feet = {{{-2, 0}, {2, -1}}},
                 .hands = {{{3, 0}, {-10, 1}}},
                 .wind = {1, 0},
                 .mouth = smile}}}},
             prankster);
});
}}  // namespace Monkey
