// A boulder with a wig of moss. Hard outside; cracked open, it is all amethysts.
#include "Parts.h"

namespace Rock { namespace {
using enum Pose::Eyes;
using enum Pose::Mouth;

// Closed eyes make it a plain stone, with its limbs drawn in. `reach` lifts its upper half.
Canvas rock(const Pose& pose) {
  Figure f(pose, 33, 20, 12);
  Canvas& c = f.c;
  const bool isStone = pose.eyes == closed;
  const double sunk = isStone ? 4 : 0;
  const auto fist = [&](int i) {
    const Point at = f.joint({(i ? 11.5 : -11.5), -8});
    c.over(kOutline, [&] { c.ellipse(at.x + pose.hands[i].x, at.y + pose.hands[i].y, 3.4, 3.4, kStone); });
  };
  const auto crown = [&] {
    c.polygon({{-11, -10},
               {-11.5, -15},
               {-8, -22},
               {-2, -24},
               {7, -22.5},
               {11.5, -16},
               {11, -10},
               {7, -12},
               {3, -9.5},
               {-1, -12},
               {-5, -9.5}},
              kStone.base);
  };
  f.whole([&] {
    if (!isStone) {
      for (const int i : {0, 1})
        f.shoe((i ? 5 : -5) + pose.feet[i].x, pose.feet[i].y, 7, 5, i ? kStone : Tones(kStone.dark));
      fist(0);
    }
    for (int i = 0; i < 5 && pose.reach > 0; ++i) {
      const double x = 4 * i - 8, height = i % 2 ? 7 : 5;
      c.over(kPlum.base, [&] {
        c.polygon(
            {{x - 2, -9}, {x - 2.2, -10 - height}, {x, -13 - height}, {x + 2.2, -10 - height}, {x + 2, -9}},
            (i + int(pose.play * 4)) % 2 ? kPink : Tones{0x7B3FC4, 0xB070F0, 0xE6C8FF});
      });
    }
    c.placed({.at = {0, sunk}}, [&] {
      f.soft([&] {
        c.over(kOutline, [&] {
          c.polygon({{-11, -12}, {-6, -10}, {-1, -13}, {3, -10}, {7, -13}, {11.5, -11}, {9, -4}, {-8, -4}},
                    kStone.base);
          c.placed({.at = {0, -pose.reach}}, [&] {
            crown();
            if (pose.reach == 0) c.rect(-10, -14, 20, 6, kStone.base);
          });
        });
        c.shade(kStone, 2);
        c.line({6, -5}, {8, -8}, kStone.dark);
        c.placed({.at = {0, -pose.reach + pose.wind.y}}, [&] {
          for (const Point tuft : {Point{-6, -22}, {-1, -23.5}, {4, -23}, {8, -20.5}})
            c.ellipse(tuft.x, tuft.y, 3.5, 2.2, kLeaf);
          if (pose.reach == 0)
            c.sticker(f.x(-3), -29, {".w.", "wyw", ".w.", ".g."},
                      {{'w', kWhite.light}, {'y', kYellow.base}, {'g', kLeaf.dark}});
        });
      });
      const Point face = f.joint({f.x(3), -15.5 - pose.reach});
      if (isStone) return f.mark(face, {"ddd....ddd", "...d..d..."}, {{'d', kStone.dark}});
      f.eyes(face, 3.5, kStone.dark);
      if (pose.eyes != wide && pose.eyes != dizzy)
        f.mark({face.x, face.y - 2.5}, {"eee......eee", ".eeeeeeeeee."}, {{'e', kInk.light}});
      if (pose.reach == 0)
        f.mark(f.joint({f.x(3), -10}), {".w......w.", "ewwe..ewwe", ".eeeeeeee."},
               {{'e', kOutline}, {'w', kWhite.light}});
    });
    if (!isStone) fist(1);
  });
  return f.done();
}

std::array<Point, 2> fists(double out, double y) { return {{{-out, y}, {out, y}}}; }

Poses plodding() {
  Poses poses = walking(1.5);
  for (Pose& pose : poses) pose.hands = {{{-pose.feet[0].x, 0}, {-pose.feet[1].x, 0}}};
  return poses;
}

Poses cracked() {
  Poses poses;
  for (int i = 0; i < 4; ++i)
    poses.push_back({.at = {0, 5},
                     .facing = 0,
                     .feet = {{{-2, i % 2 * -2.0}, {2, i % 2 * 2.0 - 2}}},
                     .hands = fists(2, i % 2 ? -4 : 0),
                     .play = i / 4.0,
                     .reach = 9.0 + i % 2,
                     .eyes = wide});
  return poses;
}

const Pose kStoneShape{.eyes = closed};
const std::vector<Clip> kClips{
    {"Stand", {{}, {.eyes = half}, {.tall = 0.96, .eyes = tight}, {.eyes = half}}},
    {"Walk", plodding()},
    {"Turn", turning()},
    {"Hurt", cracked()},
    {"PreJump", {{.tall = 0.8, .lean = -2, .feet = {{{-2, 0}, {2, 0}}}, .hands = fists(1, 3), .eyes = wide}}},
    {"Jump",
     {{.tall = 1.08, .feet = {{{-1, 1}, {3, -1}}}, .hands = fists(1, -11)},
      {.tall = 1.08, .feet = {{{2, -1}, {0, 1}}}, .hands = fists(2, -8), .wind = {0, -1}}}},
    {"TransformStart",
     {{.tall = 0.92, .facing = 0, .feet = {{{1, -2}, {-1, -2}}}, .hands = fists(-5, -2), .eyes = tight},
      kStoneShape}},
    {"TransformEnd",
     {{.at = {0, 2}, .feet = {{{0, -2}, {0, -2}}}, .hands = fists(-3, 0), .eyes = half},
      {.tall = 1.08, .hands = fists(2, -6)}}}};
const Album::Page page([] { enterClips("rockEnemy", kClips, rock); });
}}  // namespace Rock
