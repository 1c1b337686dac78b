// A yeti in earmuffs. Most of it is coat: beaten, it is left in its spotted pants.
#include <cmath>

#include "Parts.h"

namespace Yeti { namespace {
using enum Pose::Eyes;
using enum Pose::Mouth;

// Both bodies share this face, drawn in the head's own frame. Any mouth but a smile ends at the
// teeth, so the tongue shows in "Jump" alone.
void face(Figure& f) {
  Canvas& c = f.c;
  c.ellipse(f.x(2), 0.5, 5.4, 4.2, kBlue.light);
  f.eyes({f.x(2), -1}, 2.5, kBlue.base);
  f.mark({f.x(2), 3}, {"w...w", "eeeee"}, {{'w', kWhite.light}, {'e', kNavy.base}});
  if (f.pose.mouth != smile) return;
  // The tongue's tip swings by 1.5 and its middle by a third of that, 0.5, so it bends instead of
  // sliding.
  const double flap = f.pose.play ? 1.5 : -1.5;
  c.over(kPlum.base, [&] {
    c.strip({{f.x(2), 4, 1.6}, {f.x(2) + flap / 3, 7, 1.8}, {f.x(2) + flap, 9, 1.6}}, kPink);
  });
}

// The muff on the averted side is left out: facing 1 gives -1 for the left one, which fails the
// test. Turning also draws the other in, from 7.5 to 6.5.
void earmuffs(Figure& f, double apart) {
  for (const int side : {-1, 1})
    if (side * f.pose.facing > -0.5)
      f.c.over(kOutline, [&] { f.c.ellipse(side * (apart - std::abs(f.pose.facing)), -1, 2, 2.6, kPink); });
}

Canvas yeti(const Pose& pose) {
  Figure f(pose, 25);
  Canvas& c = f.c;
  const auto arm = [&](int i) {
    const Point shoulder = f.joint({f.x(i, i ? -5 : 5, 7), -10});
    const Point hand{shoulder.x + (i ? 2 : -3) + pose.hands[i].x, -3.5 + pose.hands[i].y};
    c.strip({{shoulder.x, shoulder.y, 2}, {hand.x, hand.y - 1, 2.2}}, i ? kWhite : Tones(kWhite.dark));
    // A hand raised by more than 6 carries its mitten above the wrist: at -13 it is drawn 2
    // higher, at 0 it hangs 1 lower.
    c.ellipse(hand.x, hand.y + (pose.hands[i].y < -6 ? -2 : 1), 2, 1.8, kBlue.base);
  };
  f.whole([&] {
    // Arm 0 must come before the coat, which covers its shoulder; arm 1 follows the coat and lies
    // upon it.
    arm(0);
    for (const int i : {0, 1})
      f.shoe(f.x(i, i ? -1 : 3, 4) + pose.feet[i].x, pose.feet[i].y, 6, 2, i ? kBlue.base : kBlue.dark);
    f.soft([&] {
      c.ellipse(0, -11, 8, 8.5, kWhite.base);
      for (const double x : {-5, -1, 3}) c.polygon({{x - 2.5, -8}, {x + 0.5, -1}, {x + 4, -8}}, kWhite.base);
      for (const double x : {-3, 1})
        c.polygon({{x - 2, -18}, {x + 2 + pose.wind.x, -22}, {x + 3, -18}}, kWhite.base);
      c.shade(kWhite);
    });
    c.over(kLavender.light, [&] { arm(1); });
    f.on({0, -13}, pose.head, [&] {
      face(f);
      earmuffs(f, 7.5);
    });
  });
  return f.done();
}

Canvas shorn(const Pose& pose) {
  Figure f(pose, 25);
  Canvas& c = f.c;
  f.whole([&] {
    for (const int side : {-1, 1}) {
      c.strip({{side * 2.0, -4, 0.8}, {side * (pose.play ? 0.8 : 1.6), -1, 0.8}, {side * 3.0, 1, 0.8}},
              kBlue.light);
      f.shoe(side * 4, 3, 5, 2, kBlue.base);
      for (const double y : {-8, 5}) {  // its coat, in tufts
        // With a reach of 11 the left tufts fly to x -10, at heights -19 and -6.
        const Point tuft{side * (pose.reach - 1), -10 + y * pose.reach / 11 + side};
        c.strip({{tuft.x - side * 2, tuft.y - y / 3, 0.5}, {tuft.x + side, tuft.y, 2.6}}, kWhite);
      }
    }
    c.rect(-2, -11, 4, 6, kBlue.light);
    c.rect(-4, -6, 8, 4, kRed.base);
    f.mark({0, -4}, {"w...w.", "..w..w", "w...w."}, {{'w', kWhite.light}});
    f.on({0, -14}, pose.head, [&] {
      face(f);
      earmuffs(f, 6.5);
    });
  });
  return f.done();
}

std::array<Point, 2> arms(double out, double y) { return {{{-out, y}, {out, y}}}; }

Poses lumbering() {
  Poses poses = walking(1.5);
  // Each hand goes against the foot of its own number. A foot at 2 puts hand 0 at -2, but hand 1
  // at -3.
  for (Pose& pose : poses) pose.hands = {{{-pose.feet[0].x, 0}, {-1.5 * pose.feet[1].x, 0}}};
  return poses;
}

Poses shivering() {
  Poses poses;
  // Head and knees alternate between two places while the tufts go through 11, 12, 13 and 11.
  for (int i = 0; i < 4; ++i)
    poses.push_back(
        {.facing = 0, .head = {i % 2 * 1.0, 0}, .play = i % 2 * 1.0, .reach = 11.0 + i % 3, .eyes = wide});
  return poses;
}

const std::vector<Clip> kClips{
    {"Stand", {{}}},
    {"Turn", turning()},
    {"Walk", lumbering()},
    {"Frozen",
     {{.at = {0, 2},
       .facing = 0,
       .feet = {{{-1, -2}, {1, 0}}},
       .hands = {{{-1, -12}, {1, -1}}},
       .eyes = wide}}},
    {"Jump",
     {{.facing = 0, .feet = {{{-2, 0}, {2, -2}}}, .hands = arms(3, -13), .eyes = tight, .mouth = smile},
      {.facing = 0,
       .feet = {{{-2, -2}, {2, 0}}},
       .hands = arms(4, -10),
       .play = 1,
       .eyes = tight,
       .mouth = smile}}}};

// A call takes one painter for all its clips, so "Hurt" is entered separately, under the same
// name.
const Album::Page page([] {
  enterClips("yetiEnemy", kClips, yeti);
  enterClips("yetiEnemy", {{"Hurt", shivering()}}, shorn);
});
}}  // namespace Yeti
