// A dust bunny that is allergic to itself, and a seed that is bald under its down.
#include <cmath>

#include "Parts.h"

namespace Fluff { namespace {
using enum Pose::Eyes;
using enum Pose::Mouth;
constexpr Tones kDust{kLavender.base, kStone.light, kWhite.base};

// A ball with tufts all around.
void fuzz(Canvas& c, Point middle, Point radius, int tufts, double turn, Tones tones) {
  c.ellipse(middle.x, middle.y, radius.x, radius.y, tones.base);
  for (int i = 0; i < tufts; ++i) {
    const double angle = kTurn * (i + turn) / tufts;
    c.ellipse(middle.x + radius.x * std::cos(angle), middle.y + radius.y * std::sin(angle), 1.7, 1.7,
              tones.base);
  }
  c.shade(tones);
}

Canvas dust(const Pose& pose) {
  Figure f(pose, 27);
  Canvas& c = f.c;
  const bool sneezes = pose.mouth == cry;
  f.whole([&] {
    for (const int side : {-1, 1}) {
      const auto ear = whip({side * 3.0 + 1, -10}, {9, -kTurn / 4 + side * 0.15,
                                                    side * (sneezes    ? 2.4
                                                            : side > 0 ? 1.2
                                                                       : 0.2),
                                                    1.3, 1.9, 1.3});
      c.strip(ear, kDust.base);
      c.line({ear[2].x, ear[2].y}, {ear[4].x, ear[4].y}, kPink.light);
    }
    f.soft([&] { fuzz(c, {0, -6}, {7, 5.5}, 10, pose.play, kDust); });
    c.specks(kDust.base, kDust.dark, 0.07, 3, 2);
    f.eyes({-1, -7}, 3, kGrey.dark);
    f.mark({-1, -3}, {"pp", "ww", sneezes ? "ee" : "ww"},
           {{'p', kPink.base}, {'w', kWhite.light}, {'e', kOutline}});
  });
  Canvas picture = f.done();
  const std::initializer_list<Canvas::Key> key{{'r', kRed.base}, {'g', kGrey.light}};
  picture.pixels(23, 22, {"rr..r", "..r.r", "...r."}, key);  // a thread that it has picked up
  if (sneezes) picture.pixels(2, 20, {".g...", "...g.", "g....", "...gg", ".g..."}, key);
  return picture;
}

// `reach` is how far its down has been blown off.
Canvas pollen(const Pose& pose) {
  Figure f(pose, 25, 16, 5);
  Canvas& c = f.c;
  f.whole([&] {
    if (pose.eyes != closed)
      for (const int i : {0, 1})
        c.ellipse((i ? 3 : -2) + pose.feet[i].x, 1 + pose.feet[i].y, 1.4, 1.2, kLeaf.dark);
    f.soft([&] {
      if (pose.reach == 0) fuzz(c, {0, -5.5}, {6.8, 4.6}, 10, pose.play, kPink);
      c.ellipse(f.x(1.5), -5, 5, 4, pose.reach ? kPeach : Tones(kPeach.light));
    });
    f.eyes(f.joint({f.x(1.5), pose.eyes == closed ? -6.5 : -5.5}), 2.5, kPeach.base);
    f.mark({f.x(1.5), -2.5}, {"p..ee..p"}, {{'p', kRed.light}, {'e', kPlum.base}});
    if (pose.reach == 0) return;
    c.sticker(-1, -12, {".g", "g.", "g."}, {{'g', kLeaf.base}});
    for (int i = 0; i < 6; ++i) {
      const double angle = kTurn * i / 6, size = 2.8 - pose.reach / 8;
      c.ellipse(pose.reach * std::cos(angle), -5 + pose.reach * std::sin(angle), size, size, kPink);
    }
  });
  return f.done();
}

// Seen from the side, it comes round in five pictures. In the last one it hangs.
Canvas leaf(int frame) {
  Canvas c(16, 16);
  c.rect(7, 3, 1, 6, kLeaf.dark);
  if (frame == 5) {
    c.strip({{7.5, 3.5, 0.7}, {10.5, 3, 1.8}, {14, 5, 0.6}}, kLeaf);
  } else {
    const double out = 6.4 * std::cos(kTurn / 2 * frame / 5);
    for (const int side : {-1, 1})
      c.strip({{7.5, 3.5, 0.6}, {7.5 + side * out * 0.6, 2.8, 1.6}, {7.5 + side * out, 2.5, 0.6}},
              side > 0 ? kLeaf : kGreen.light);
  }
  c.outline();
  return c;
}

const std::vector<Clip> kPollen{
    {"Sleep", {{.tall = 0.9, .eyes = closed}, {.eyes = closed}}},
    {"Float", {{.feet = {{{-1, 0}, {1, -1}}}}, {.feet = {{{1, -1}, {0, 0}}}, .play = 0.5}}},
    {"Hurt",
     {{.facing = 0, .reach = 7, .eyes = tight},
      {.facing = 0, .reach = 9, .eyes = wide},
      {.facing = 0, .feet = {{{-2, -1}, {1, -1}}}, .reach = 11, .eyes = wide},
      {.facing = 0, .feet = {{{1, 0}, {-2, 0}}}, .reach = 13, .eyes = wide}}}};

const Album::Page page([] {
  enterClips("dustEnemy",
             {{"Float", {{.tall = 1.05}, {.tall = 0.92, .play = 0.5, .eyes = tight, .mouth = cry}}}}, dust);
  enterClips("smallPollenEnemy", kPollen, pollen);
  clip(Sheet::sprites, "smallPollenLeafSpriteAnim_", 6, leaf);
});
}}  // namespace Fluff
