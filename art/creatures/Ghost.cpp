// A bed sheet in a nightcap. When the sheet flies up there is nothing under it but a pair of socks.
#include <cmath>

#include "Parts.h"

namespace Ghost { namespace {
using enum Pose::Eyes;
using enum Pose::Mouth;

// `play` ripples its hem, and `wind.y` stands its cap on end.
void sheet(Figure& f) {
  Canvas& c = f.c;
  const Pose& pose = f.pose;
  f.soft([&] {
    c.ellipse(0, -10, 7, 6.5, kSnow.base);
    c.polygon({{-7, -10}, {7, -10}, {7.5 + f.x(-1.5), -3}, {-7.5 + f.x(-1.5), -3}}, kSnow.base);
    for (int fold = 0; fold < 3; ++fold) {
      const double x = f.x(-1.5) - 5 + 5 * fold, lift = std::sin(kTurn * (pose.play - fold / 3.0));
      c.strip({{x, -4, 2.6}, {x + f.x(-1.5), -1.5 + lift, 1.2}}, kSnow.base);
    }
    c.shade(kSnow);
  });
  const Point face = f.joint({f.x(2), -10});
  if (pose.eyes == wide)
    bigEyes(f, face, 3, 2, kSnow.dark);
  else
    f.eyes(face, 2.5, kSnow.dark);
  if (pose.mouth == cry)
    f.mark({face.x, face.y + 5}, {".kk.", "kkkk", "kkkk", "krrk", ".kk."},
           {{'k', kOutline}, {'r', kRed.light}});
  else
    f.mark({face.x, face.y + 3.5}, {"kk", "kk"}, {{'k', kOutline}});
  f.on({f.x(-1), -16}, {}, [&] {
    const double back = pose.facing < 0 ? -1 : 1;
    const Point tip{back * (9.5 + 2 * pose.wind.y), 1.5 + 2.4 * pose.wind.y + pose.wind.x};
    c.over(kOutline, [&] {
      c.strip(
          {{f.x(-0.5), -1.5, 3}, {back * (5 + pose.wind.y), -3 + pose.wind.y / 2, 2}, {tip.x, tip.y, 0.8}},
          kPlum.light);
      c.strip({{back * -4, -0.8, 1.1}, {back * 4.5, 0.5, 1.1}}, kPink.light);
      c.ellipse(tip.x, tip.y + 0.5, 1.7, 1.7, kPink.light);
    });
  });
}

// Burrs stick to its back, where it can't reach them: nobody should come from there.
void burrs(Figure& f) {
  const double back = -f.x(1);
  f.c.over(kOutline, [&] {
    for (const double y : {-9.0, -4.5})
      f.c.polygon({{back * 5, y - 3}, {back * 13.5, y - 1}, {back * 5, y + 2}}, kRed.base);
  });
}

Canvas ghost(const Pose& pose, bool hasVase) {
  Figure f(pose, 25);
  const auto arm = [&](int i) {
    const Point from{f.x(i, i ? -5 : 5, 6), -7};
    f.c.strip({{from.x, from.y, 1.6},
               {from.x + f.x(i, i ? -4 : 5, 3) + pose.hands[i].x, -6 + pose.hands[i].y, 1.2}},
              kSnow.base);
  };
  f.whole([&] {
    burrs(f), arm(0), arm(1);
    sheet(f);
  });
  Canvas picture = f.done();
  if (hasVase) picture.stamp(pictureNamed("vaseBulletSpriteAnim_01"), rounded(8 + f.x(7)), 17);
  return picture;
}

Canvas unveiled(int frame) {
  Figure f({.at = {0, -1},
            .tall = 0.85,
            .facing = 0.3,
            .play = frame / 4.0,
            .wind = {frame % 2 * 1.0, -1},
            .eyes = dizzy},
           25);
  f.whole([&] {
    f.c.placed({.at = {0, -3}}, [&] { sheet(f); });
    for (const int i : {0, 1})
      f.c.sticker(-7 + 8 * i, 1 + (frame + i) % 2 * 2, {"..www", "..rrr", "..www", "..rrr", "wwwww", "rwwrr"},
                  {{'w', kWhite.base}, {'r', kRed.base}});
  });
  return f.done();
}

Poses floating(Pose::Eyes eyes) {
  Poses poses;
  for (const double round : {0.0, 0.25, 0.5, 0.75}) {
    const double wave = std::sin(kTurn * round);
    poses.push_back(
        {.lean = 1, .hands = {{{0, wave - 1}, {0, -wave}}}, .play = round, .wind = {wave, 0}, .eyes = eyes});
  }
  return poses;
}

const Album::Page page([] {
  const auto empty = [](const Pose& pose) { return ghost(pose, false); };
  enterClips("ghost",
             {{"Stand", {{}, {.play = 0.5, .wind = {1, 0}}}}, {"Turn", turning()}, {"Walk", floating(open)}},
             empty);
  enterClips("ghost",
             {{"Scared",
               {{.tall = 1.05,
                 .lean = -2,
                 .hands = {{{0, -7}, {3, -7}}},
                 .wind = {0, -3},
                 .eyes = wide,
                 .mouth = cry}},
               true}},
             empty);
  enterClips("ghost", {{"TurnVase", turning()}, {"WalkVase", floating(half)}},
             [](const Pose& pose) { return ghost(pose, true); });
  clip(Sheet::sprites, "ghostHurtAnim_", 4, unveiled);
});
}}  // namespace Ghost
