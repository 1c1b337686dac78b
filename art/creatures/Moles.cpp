// The moles of the canyon look tough, as long as their sunglasses stay on.
#include "Parts.h"

namespace Moles { namespace {
using enum Pose::Eyes;
using enum Pose::Mouth;
constexpr Tones kFur{kNavy.light, kGrey.dark, kGrey.base};

// `reach` lifts the glasses; behind them are two pinheads.
void face(Figure& f) {
  Canvas& c = f.c;
  const Pose& pose = f.pose;
  c.onArt([&] { c.ellipse(f.x(2), 1, 5, 4.5, kPeach.base); });
  if (pose.eyes == dizzy)
    f.eyes({f.x(1.5), -0.5}, 2.5, kPeach.dark);
  else
    c.sticker(f.x(2) - 3, -2, {"ww..ww", "we..ew"}, {{'w', kWhite.light}, {'e', kOutline}});
  c.sticker(f.x(3) - 2, 3, {"kkkk", "kwwk", pose.mouth == cry ? "krrk" : "kwwk"},
            {{'k', kPlum.dark}, {'w', kWhite.light}, {'r', kRed.base}});
  c.strip({{f.x(3), 1.8, 1.6}, {f.x(7), 1 - pose.play, 1.3}}, kPeach.base);
  c.ellipse(f.x(8), 0.8 - pose.play, 2.2, 1.9, kPink);
  const Point glasses = pose.eyes == dizzy ? Point{-8, -12} : Point{f.x(2), -3 - pose.reach};
  c.sticker(glasses.x - 6, glasses.y, {"kkkkkkkkkkkk", ".kskk..kskk.", ".kkkk..kkkk.", "..kk....kk.."},
            {{'k', kCoal.dark}, {'s', kSky.light}});
}

void paw(Canvas& c, Point at) {
  c.sticker(at.x - 3, at.y - 3, {"..kk..", ".kppk.", "kppppk", "kwpwpk", ".kkkk."},
            {{'p', kPink.base}, {'w', kWhite.light}, {'k', kOutline}});
}

void body(Figure& f, double bottom) {
  f.soft([&] { f.c.over(kOutline, [&] { f.c.strip({{0, -10.5, 6.5}, {0, bottom - 7, 7}}, kFur); }); });
  f.on({0, -10}, f.pose.head, [&] { face(f); });
}

// It rests its paws on the rim. A blow leaves a bump.
Canvas inHole(const Pose& pose) {
  Figure f(pose, 25);
  f.whole([&] {
    if (pose.eyes == dizzy) {
      f.c.strip({{1, -12, 2}, {2, -18, 2.6}}, kPink);
      f.c.sticker(-1, -18, {"wwpww", "wwpww"}, {{'w', kSand.light}, {'p', kSand.dark}});
    }
    body(f, 7);
  });
  Canvas c = buried(f.done(), kBrown);
  if (pose.at.y < 9)
    for (const int i : {0, 1}) paw(c, {(i ? 22 : 10) + pose.hands[i].x, 23 + pose.hands[i].y});
  return c;
}

Canvas onFoot(const Pose& pose) {
  Figure f(pose, 31);
  Canvas& c = f.c;
  f.whole([&] {
    c.strip({{f.x(-5), -4, 1.2}, {f.x(-9), -5 - pose.wind.x, 0.8}}, kPink.base);
    for (const int i : {0, 1})
      f.shoe(f.x(i, i ? -2 : 3, 3) + pose.feet[i].x, pose.feet[i].y, 5, 3, i ? kPink.base : kPink.dark);
    body(f, -2);
    const Point hand = f.joint({f.x(1, -3, 8), -4});
    paw(c, {hand.x + pose.hands[1].x, hand.y + pose.hands[1].y});
    f.on({0, -16}, {pose.wind.x, pose.wind.y}, [&] {
      c.placed({.angle = pose.wind.x * 0.1}, [&] {
        c.over(kOutline, [&] {
          c.polygon({{-4, 0}, {-3.5, -5}, {-1, -5}, {0, -4}, {1, -5}, {3.5, -5}, {4, 0}}, kWhite);
          c.rect(-4, -2, 8, 1, kRed.base);
          c.strip({{-9, -2.5, 0.7}, {-6, -0.3, 0.9}, {6, -0.3, 0.9}, {9, -2.5, 0.7}}, kWhite.base);
        });
      });
    });
  });
  return f.done();
}

const Poses kSniffing{{}, {.tall = 1.04, .play = 1.5}, {.play = -0.3}, {.tall = 1.04, .play = 1.5}};

Poses running() {
  Poses poses = walking(4);
  for (Pose& pose : poses) {
    pose.lean = 3, pose.mouth = cry;
    pose.hands[1] = {3, -4 + 2 * pose.at.y}, pose.wind = {5, -1 + pose.at.y}, pose.play = 0;
  }
  return poses;
}

const Album::Page page([] {
  enterClips(
      "canyonMole",
      {{"Stand", kSniffing},
       {"Turn", turning()},
       {"Scared", {{.tall = 1.15, .hands = {{{-1, -3}, {2, -7}}}, .reach = 7, .mouth = cry}}},
       {"Hide",
        {{.at = {0, 3}, .reach = 10, .mouth = cry},
         {.at = {0, 11}, .reach = 15},
         {.at = {0, 18}, .reach = 12}}},
       {"Unhide", {{.at = {0, 12}}, {.at = {0, 9}, .reach = -1}}},
       {"Peak", {{.at = {0, 5}, .reach = 4}}},
       {"Hit",
        {{.at = {0, 1}, .tall = 0.9, .hands = {{{-3, 0}, {3, 0}}}, .reach = 0, .eyes = dizzy, .mouth = cry},
         {.at = {0, 40}}},
        true}},
      inHole);
  enterClips(
      "canyonWalkingMole",
      {{"Stand", kSniffing},
       {"Turn", turning()},
       {"Walk", walking(2)},
       {"Scared", {{.tall = 1.1, .hands = {{{}, {5, -5}}}, .reach = 6, .wind = {0, -6}, .mouth = cry}}},
       {"Run", running()},
       {"Hurt",
        {{.at = {0, 2},
          .tall = 0.85,
          .feet = {{{-5, -3}, {-3, -2}}},
          .wind = {3, -6},
          .eyes = dizzy,
          .mouth = cry}}}},
      onFoot);
});
}}  // namespace Moles
