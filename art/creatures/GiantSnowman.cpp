// The giant snowman: really two small ones, one on top of the other. A blow wakes the one below.
#include "Giant.h"

namespace GiantSnowman { namespace {
using enum Pose::Eyes;
using enum Pose::Mouth;

void carrot(Figure& f, Point root, double length) {
  const double tip = root.x + f.x(length), thick = length / 5;
  f.c.over(kOutline, [&] {
    f.c.ellipse(root.x, root.y, thick, thick, kOrange.base);
    f.c.polygon({{root.x, root.y - thick}, {root.x, root.y + thick}, {tip, root.y + 1}}, kOrange);
  });
}

Canvas snowman(const Pose& pose) {
  Giant f(pose);
  Canvas& c = f.c;
  constexpr Giant::Limbs kArms{kBrown, kRed, 4.8}, kLegs{kSnow, kNavy};
  const bool isFoundOut = pose.eyes != stern;
  f.whole([&] {
    f.arm(0, kArms);
    for (const int i : {0, 1}) f.leg(i, kLegs);
    f.soft([&] {
      c.over(kNavy.light, [&] { c.ellipse(0, -17, 19, 13.5, kSnow); });
      c.within({kSnow}, [&] {
        for (const Point dent : {Point{-12, -11}, {9, -9}, {5, -20}}) c.rect(dent.x, dent.y, 3, 1, kSky.dark);
      });
    });
    const Point belly = f.joint({f.x(7), -15});
    if (isFoundOut) {
      f.eyes(belly, 4, kSnow.dark);
      carrot(f, {belly.x, belly.y + 5}, 7);
    } else {
      for (const double y : {-1, 5})
        f.mark({belly.x, belly.y + y}, {".kk.", "kgkk", ".kk."}, {{'k', kCoal.base}, {'g', kGrey.base}});
    }
    f.on({f.x(3), -25}, {0, f.isBeaten() ? -3.0 : 0}, [&] {
      c.over(kNavy.light, [&] { c.ellipse(0, -9, 13, 10, kSnow); });
      c.over(kOutline, [&] {
        c.strip(
            {{f.x(-9), 0, 2.5}, {f.x(-15), 1 - pose.wind.y / 3, 2.5}, {f.x(-20), 3 - pose.wind.y / 2, 2.5}},
            kGreen);
        c.strip({{-11, -1, 2.3}, {0, 1.5, 2.5}, {11, -1, 2.3}}, kGreen);
        c.within({kGreen}, [&] {
          for (int x = -21; x < 21; x += 6) c.rect(x, -6, 2, 16, kLeaf.light);
        });
      });
      f.glare({f.x(3), -10}, kNavy.light);
      carrot(f, {f.x(4), -4.5}, 12);
      c.placed({.at = {f.x(-1), -16 + pose.wind.y / 4}, .angle = (0.15 + pose.wind.x / 20) * pose.facing},
               [&] {
                 c.over(kOutline, [&] {
                   c.polygon({{-9, 0}, {-7, -10}, {7, -10}, {9, 0}}, kRed);
                   c.rect(-10, -2, 20, 2, kSilver);
                 });
               });
    });
    c.over(kOutline, [&] { f.arm(1, kArms); });
  });
  return f.done();
}

const Album::Page page([] { enterClips("giantSnowmanEnemy", giantClips(), snowman); });
}}  // namespace GiantSnowman
