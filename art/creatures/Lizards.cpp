// Frilled lizards: the frill opens before they spit. Beaten, they do what lizards do, and drop their tail.
#include <cmath>

#include "Parts.h"

namespace Lizards { namespace {
using enum Pose::Eyes;
using enum Pose::Mouth;

struct Kind {
  Tones skin, belly, frill;
  bool feelsTheCold;
};
constexpr Kind kFire{kRed, kSand, kYellow, false}, kIce{kBlue, kSnow, kSnow, true};

// `reach`: how far its frill is open.
void head(Figure& f, const Kind& kind) {
  Canvas& c = f.c;
  const Pose& pose = f.pose;
  const double back = pose.facing < 0 ? -1 : 1, length = 7.5 + pose.reach, spread = 0.5 + pose.reach * 0.07;
  c.over(kOutline, [&] {
    for (const double ray : {-2.4, -1.4, -0.4, 0.6}) {
      const double way = ray * spread + pose.wind.y;
      const Point out{back * std::cos(way), std::sin(way)};
      c.strip({{out.x * 3, out.y * 3, 2.8}, {out.x * (length + 1), out.y * (length + 1), 0.5}}, kind.frill);
    }
  });
  c.over(kOutline, [&] {
    c.ellipse(0, 0, 5, 4.5, kind.skin.base);
    c.strip({{f.x(2), 1, 3.2}, {f.x(7), pose.mouth == cry ? 0 : 1.5, 2.5}}, kind.skin.base);
    if (pose.mouth == cry) c.strip({{f.x(1), 3.5, 1.5}, {f.x(7), 6, 1.2}}, kind.belly.base);
    c.ellipse(f.x(2), -3, 3.2, 3, kind.skin.base);
    c.shade(kind.skin);
  });
  if (pose.mouth == cry)
    c.polygon({{f.x(1), 2.5}, {f.x(9), 1.8}, {f.x(8), 5.2}}, kPlum.dark);
  else
    c.onArt([&] { c.line({f.x(8), 2.5}, {f.x(1), 2.5}, kOutline); });
  if (pose.eyes == tight && pose.mouth == still)
    c.over(kind.skin.dark, [&] { c.ellipse(f.x(1), 3, 3.4, 3, kind.belly); });
  f.mark({f.x(7), 0}, {"k"}, {{'k', kOutline}});
  const std::initializer_list<Canvas::Key> key{{'k', kOutline}, {'w', kWhite.light}};
  const Point eye{f.x(2), -2.5};
  if (pose.eyes == dizzy)
    f.mark(eye, {".www.", "wkwkw", "wwkww", "wkwkw", ".www."}, key);
  else if (pose.eyes == tight || pose.eyes == half)
    f.mark(eye, {"..kk", "kk..", "..kk"}, key);
  else
    f.mark(eye, {".ww.", "kkww", "kkww", ".ww."}, key);
}

Canvas lizard(const Pose& pose, const Kind& kind) {
  Figure f(pose, 25);
  Canvas& c = f.c;
  f.whole([&] {
    if (pose.eyes == dizzy)
      c.strip({{12, -3, 2.2}, {16, -6, 1.7}, {15, -10, 1.2}, {17.5, -14, 0.6}}, kind.skin);
    else
      c.strip({{f.x(-3), -4.5, 2.8},
               {f.x(-8), -3, 1.9},
               {f.x(-12), -4 - pose.wind.x, 1.2},
               {f.x(-13), -7.5 - pose.wind.x, 0.6}},
              kind.skin);
    for (const int i : {0, 1})
      f.shoe(f.x(i, i ? -2 : 3, 3) + pose.feet[i].x, pose.feet[i].y, 5, 2,
             i ? kind.skin.base : kind.skin.dark);
    f.soft([&] {
      c.ellipse(f.x(-0.5), -6, 5, 5, kind.skin);
      c.onArt([&] { c.ellipse(f.x(2.5), -5, 2.8, 3.5, kind.belly.base); });
    });
    f.on({f.x(2), -13}, pose.head, [&] {
      head(f, kind);
      if (!kind.feelsTheCold || pose.mouth == cry) return;
      c.over(kOutline, [&] {
        c.strip({{f.x(2), 5.5, 1.1}, {f.x(-4), 4.8, 1.2}, {f.x(-5), 8.5 - pose.wind.x, 1.1}}, kPink.base);
      });
    });
  });
  return f.done();
}

const Album::Page page([] {
  const std::vector<Clip> clips{
      {"Stand", {{}, {.tall = 0.93, .reach = 0.8, .wind = {1.5, 0}}}},
      {"Walk", walking(2.4)},
      {"Turn", turning()},
      {"Hit",
       {{.at = {-4, 0},
         .feet = {{{-2, -2}, {1, 0}}},
         .reach = 1,
         .wind = {0, 0.5},
         .eyes = dizzy,
         .mouth = cry}}},
      {"Aim", {{.tall = 0.92, .lean = -3, .reach = 3, .wind = {3, 0}, .eyes = tight}}},
      {"Toss",
       {{.tall = 0.9, .lean = 3, .reach = 3.5, .wind = {4, 0}, .mouth = cry},
        {.lean = 1, .reach = 1, .wind = {2, 0}, .mouth = cry}}}};
  enterClips("fireDragonEnemy", clips, [](const Pose& pose) { return lizard(pose, kFire); });
  enterClips("iceDragonEnemy", clips, [](const Pose& pose) { return lizard(pose, kIce); });
});
}}  // namespace Lizards
