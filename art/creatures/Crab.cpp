// A crab that is all claw. Beaten, it turns out to have kept a white flag in there.
#include <cmath>

#include "Crawler.h"

namespace Crab { namespace {
using enum Pose::Eyes;

// It points upwards from its wrist at (0, 0).
void claw(Canvas& c, double size, double gape) {
  c.over(kOutline, [&] {
    c.ellipse(0, -size, size * 0.85, size * 1.1, kOrange);
    c.polygon({{0, -size * 0.9}, {-gape - 0.6, -size * 2.3}, {gape + 0.6, -size * 2.3}}, kClear);
  });
}

void whiteFlag(Canvas& c, double flutter) {
  c.rect(-0.5, -15, 1, 10, kWood.base);
  c.polygon({{0, -15}, {4, -15 + flutter}, {9, -15}, {9, -9}, {4, -9 + flutter}, {0, -9}}, kWhite);
}

// `play`: the snap of its claws.
Canvas crab(const Pose& pose) {
  Crawler f(pose);
  Canvas& c = f.c;
  const bool givesUp = pose.eyes == dizzy;
  const double snap = std::sin(kTurn * pose.play);
  f.whole([&] {
    for (const int side : {-1, 1})
      for (const int leg : {0, 1}) {
        const Point foot = pose.feet[leg];
        const double x = 1 + side * (3.5 + 4 * leg);
        c.strip({{1 + side * 3.0, -5, 1}, {x + foot.x / 2, -3.5, 0.9}, {x + foot.x, foot.y - 0.5, 0.7}},
                leg ? kRed.base : kRed.dark);
      }
    for (const int side : {-1, 1}) c.rect(1.5 + side * 3 - 1, -13, 2, 5, kRed.dark);
    c.strip({{-4, -6, 1}, {-9, -7, 1.1}}, kRed.dark);
    c.strip({{7, -6, 1}, {10.5, -8, 0.9}}, kRed.dark);
    c.over(kOutline, [&] { c.ellipse(1.5, -6.5, 7.5, 4.3, kRed); });
    c.rect(-2, -3, 7, 1, kPeach.base);
    const std::initializer_list<Canvas::Key> key{{'w', kWhite.light}, {'k', kOutline}};
    givesUp ? f.mark({1, -6}, {".k.k.", "k.k.k"}, key) : f.mark({1, -6}, {".kkkk.", "k....k"}, key);
    for (const int side : {-1, 1}) {
      const Point eye{1.5 + side * 3, -14 + (side < 0 ? pose.head.y : pose.wind.y)};
      const auto draw = [&](std::initializer_list<std::string_view> rows) {
        c.sticker(eye.x - 2.5, eye.y - 2, rows, key);
      };
      givesUp ? draw({".www.", "wkwkw", "wwkww", "wkwkw", ".www."})
              : draw({".www.", "wkkww", "wkkww", ".www."});
    }
    c.placed({.at = {10, -7.5}, .angle = 0.3 - std::max(0.0, pose.tip)},
             [&] { claw(c, 2.7, 0.6 - snap * 0.6); });
    c.placed({.at = {-8.5, -6}, .angle = givesUp ? snap * 0.15 : -0.25}, [&] {
      if (givesUp) whiteFlag(c, snap);
      claw(c, givesUp ? 3.5 : 4.8, givesUp ? 0 : 1.6 + 1.4 * snap);
    });
  });
  return f.done();
}

const Album::Page page([] {
  Poses surrender;
  for (int i = 0; i < 4; ++i) {
    const double kick = i % 2 ? 1.5 : -1.5;
    surrender.push_back({.at = {0, 3},
                         .head = {0, 2},
                         .feet = {{{kick, 1}, {-kick, 1}}},
                         .play = i / 4.0,
                         .wind = {0, 3},
                         .eyes = dizzy});
  }
  std::vector<Clip> clips = crawlerClips();
  clips.push_back({"Hurt", surrender});
  enterClips("crabEnemy", clips, crab);
});
}}  // namespace Crab
