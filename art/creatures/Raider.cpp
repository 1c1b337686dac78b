// A jackal in a mask. It throws bones, but at heart it would rather fetch them.
#include <cmath>

#include "Parts.h"

namespace Raider { namespace {
using enum Pose::Eyes;
using enum Pose::Mouth;

constexpr Tones kFur{kBrown.base, kBrown.light, kWood.base};

void bone(Canvas& c, Point middle, Point half) {
  c.over(kOutline, [&] {
    c.strip({{middle.x - half.x, middle.y - half.y, 1}, {middle.x + half.x, middle.y + half.y, 1}},
            kWhite.light);
    const double length = std::hypot(half.x, half.y);
    for (const int end : {-1, 1})
      for (const double side : {-1.2, 1.2})
        c.ellipse(middle.x + end * half.x - side * half.y / length,
                  middle.y + end * half.y + side * half.x / length, 1.4, 1.4, kWhite.light);
  });
}

// With `reach` it has drawn a bone; `play` wags its tail.
Canvas raider(const Pose& pose) {
  Figure f(pose, 29);
  Canvas& c = f.c;
  const bool fetches = pose.mouth == smile;
  const auto foot = [&](int i) {
    f.shoe(f.x(i, i ? -1 : 2, 3) + pose.feet[i].x, pose.feet[i].y, 4, 3, i ? kFur.base : kFur.dark);
  };
  f.whole([&] {
    const Point rump = f.joint({fetches ? 4 : f.x(-3), -4});
    const Point tip{rump.x + (fetches ? 7 : f.x(-7)), rump.y - 3 - 3 * std::sin(kTurn * pose.play)};
    c.strip({{rump.x, rump.y, 1}, {(rump.x + tip.x) / 2, (rump.y + tip.y) / 2 + 1, 2.2}, {tip.x, tip.y, 1.4}},
            kFur);
    c.ellipse(tip.x, tip.y, 1.5, 1.5, kWhite.base);
    foot(0), foot(1);
    f.soft([&] {
      c.polygon({{-3.5, -9}, {3.5, -9}, {6, -3}, {0, -1.5}, {-6, -3}}, kTeal);
      c.onArt([&] { c.rect(-6, -5, 12, 1, kYellow.light); });
    });
    f.on({f.x(1), -8}, pose.head, [&] {
      for (const int side : {-1, 1}) {
        const Point top{side * (fetches ? 9 : 5.5) + 2 * pose.wind.x,
                        (fetches ? -10 : -15) + pose.wind.y + std::abs(pose.wind.x)};
        c.polygon({{side * 0.5, -7}, top, {side * 6.0, -4}}, kFur);
        c.line({side * 3.5, -8}, {(side * 3.5 + top.x) / 2, (top.y - 8) / 2}, kPlum.light);
      }
      c.ellipse(0, -4, 6, 4.6, kFur);
      c.strip({{f.x(2), -1.5, 2}, {f.x(7), -1.5, 1.6}}, kSand.light);
      c.ellipse(f.x(8), -2.5, 1.4, 1.2, kInk.base);
      if (fetches) {
        f.eyes({0, -5.5}, 3, kFur.dark);
        bone(c, {0, 0.5}, {8, pose.wind.y / 3});
        c.ellipse(0, -1.5, 3, 1.6, kSand.light);
        return c.rect(-1, -3, 2, 2, kInk.base);
      }
      c.within({kFur}, [&] { c.rect(-7, -7, 14, 4, kPlum.base); });
      c.sticker(f.x(-7) - 1, -7, {".p.", "pp.", "..p"}, {{'p', kPlum.base}});
      const std::initializer_list<Canvas::Key> key{{'w', kWhite.light}, {'e', kOutline}};
      if (pose.eyes == wide)
        f.mark({f.x(1), -5.5}, {"www..www", "wew..wew", "www..www"}, key);
      else if (pose.eyes == open)
        f.mark({f.x(1), -5.5}, {"ww....ww", "wew..wew", "www..www"}, key);
      else
        f.mark({f.x(1), -5}, {"www..www"}, key);
    });
    if (pose.hands[1].x == 0) return;
    const Point shoulder = f.joint({f.x(1, 0, 4), -6.5}),
                paw{shoulder.x + f.x(4) + pose.hands[1].x, shoulder.y + 2 + pose.hands[1].y};
    if (pose.reach > 0) bone(c, {paw.x + 0.5, paw.y - 2}, {0.5, -4.5});
    c.under([&] { c.strip({{shoulder.x, shoulder.y, 1}, {paw.x, paw.y, 1.2}}, kFur.base); });
    c.ellipse(paw.x, paw.y, 1.6, 1.6, kSand.light);
  });
  return f.done();
}

std::array<Point, 2> paw(double x, double y) { return {{{}, {x, y}}}; }

Poses goodDog() {
  Poses poses;
  for (int i = 0; i < 4; ++i) {
    const double up = i % 2 ? -3 : 1;
    poses.push_back({.facing = 0,
                     .feet = {{{-1, std::min(up, 0.0) / 2}, {1, -1 - up / 3}}},
                     .play = i % 2 ? 0.25 : 0.75,
                     .wind = {0, up},
                     .eyes = happy,
                     .mouth = smile});
  }
  return poses;
}

const std::vector<Clip> kClips{
    {"Stand",
     {{},
      {.play = 0.05},
      {.play = 0.15},
      {.tall = 0.9, .play = 0.25},
      {.tall = 0.9, .play = 0.15, .wind = {0.5, 0}},
      {.tall = 0.9, .play = 0.05}}},
    {"Walk", walking(2)},
    {"Turn", turning()},
    {"Hit", goodDog()},
    {"Aim", {{.lean = -5, .feet = {{{-3, -2}, {1, 0}}}, .hands = paw(12, -6), .reach = 1, .wind = {-1, 0}}}},
    {"Toss",
     {{.lean = 6,
       .feet = {{{-1, 0}, {4, -2}}},
       .hands = paw(-5, 0),

       .wind = {2, 0},
       .eyes = tight},
      {.lean = 3, .hands = paw(-1, 2), .play = 0.25, .eyes = wide}}},
    {"PreJump", {{.tall = 0.6, .feet = {{{-2, 0}, {2, 0}}}, .play = 0.25, .wind = {2.5, 1}, .eyes = wide}}},
    {"Jump", {{.tall = 1.2, .feet = {{{1, 1}, {3, 0}}}, .play = 0.75, .wind = {1, 0}}}}};
const Album::Page page([] { enterClips("raiderEnemy", kClips, raider); });
}}  // namespace Raider
