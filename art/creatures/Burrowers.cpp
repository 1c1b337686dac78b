// Those who wait in the ground. The turnip ends in slices, the sand worm in a knot, and the sand
// castle surrenders.
#include <cmath>

#include "Parts.h"

namespace Burrowers { namespace {
using enum Pose::Eyes;
using enum Pose::Mouth;
constexpr int kFloor = 25;

Canvas turnip(const Pose& pose) {
  Figure f(pose, kFloor);
  Canvas& c = f.c;
  f.whole([&] {
    for (const int i : {0, 1})
      f.shoe(f.x(i, i ? -3 : 3, 3) + pose.feet[i].x, pose.feet[i].y, 4, 3, i ? kBrown : Tones(kBrown.dark));
    f.on({0, -14}, {}, [&] {
      for (const double lean : {-0.75, 0.75, 0.0})
        c.over(kGreen.dark, [&] {
          c.strip(whip({lean, 1}, {9, lean - kTurn / 4 + pose.wind.x * 0.3, lean * (1.2 + pose.wind.y * 0.6),
                                   1, 2.8, 1.2}),
                  lean == 0 ? kLeaf : Tones(kLeaf.dark));
        });
    });
    f.soft([&] {
      c.over(kPlum.dark, [&] {
        c.strip({{f.x(-5), -5, 1.5}, {f.x(-9), -4, 0.7}, {f.x(-10), -6, 0.5}}, kWhite.base);
        c.ellipse(0, -8.5, 8, 6.5, kWhite);
      });
      dye(c, kWhite, kPlum, [&](Color color) { c.ellipse(0, -18, 13, 7, color); });
    });
    const Point face = f.joint({f.x(2), -8});
    f.eyes(face, 3, kWhite.dark);
    f.mouth({face.x, face.y + 3});
  });
  return f.done();
}

// The slices slide to and fro.
Canvas sliced(int frame) {
  const Canvas whole = turnip({.wind = {0, 1}, .eyes = dizzy, .mouth = cry});
  constexpr int kCuts[] = {0, 14, 19, 36};
  Canvas c(whole.width(), whole.height());
  for (int slice = 0; slice < 3; ++slice) {
    const int top = kCuts[slice], aside = std::lround(3 * std::sin(kTurn * (frame / 4.0 + slice / 3.0)));
    c.stamp(whole.cropped(0, top, c.width(), kCuts[slice + 1] - top), aside, top + 4 * slice);
  }
  for (int y = 1; y + 1 < c.height(); ++y)  // the cuts get their outline
    for (int x = 0; x < c.width(); ++x)
      for (const int beside : {y - 1, y + 1})
        if (c.empty(x, y) && !c.empty(x, beside) && c.at(x, beside) != kOutline) c.dot(x, y, kOutline);
  return c;
}

// A worm's head under a sun hat.
void wormHead(Figure& f) {
  Canvas& c = f.c;
  c.over(kPlum.base, [&] { c.ellipse(0, 0, 6, 5, kPink); });
  f.eyes({f.x(1.5), 0}, 2.5, kPink.dark);
  if (f.pose.mouth == cry) f.mouth({f.x(1.5), 2.5});
  c.placed({.at = {f.pose.wind.x, -4 + f.pose.wind.y}}, [&] {
    c.over(kOutline, [&] {
      c.polygon({{-4, 0}, {-3, -5}, {3, -5}, {4, 0}}, kSand);
      c.rect(-4, -2, 8, 1, kTeal.dark);
      c.rect(-8, -1, 16, 1, kSand.base);
    });
  });
}

void wormBody(Canvas& c, const std::vector<Knot>& knots) {
  c.over(kOutline, [&] { c.strip(knots, kPink); });
  c.within({kPink}, [&] {
    for (std::size_t i = 1; i + 1 < knots.size(); ++i)
      c.placed({.at = {knots[i].x, knots[i].y},
                .angle = std::atan2(knots[i + 1].y - knots[i - 1].y, knots[i + 1].x - knots[i - 1].x)},
               [&] {
                 c.line({0, -3}, {0, 3}, kPlum.light);
               });
  });
}

// It humps its back to get on.
Canvas worm(const Pose& pose) {
  Figure f(pose, kFloor);
  const double hump = 1.5 - 1.5 * std::cos(kTurn * pose.play);
  const Point neck = f.joint({f.x(3), -12});
  f.whole([&] {
    if (pose.eyes == dizzy) {
      wormBody(
          f.c,
          {{14, -5 + hump, 0.8}, {10, -1, 1.6}, {3, 0, 1.8}, {-6, -2, 1.8}, {-10, 2, 1.8}, {-6, 7, 1.8}});
      wormBody(f.c,
               {{-9, 5, 1.8}, {-5, 7.5, 1.8}, {2, 7, 1.8}, {5, 2, 1.8}, {1, -4, 2}, {neck.x, neck.y, 2.5}});
    } else {
      wormBody(f.c, {{f.x(-12 + hump), -2, 1.2},
                     {f.x(-8 + hump / 2), -2.5 - hump / 3, 2.3},
                     {f.x(-4), -3 - hump, 2.8},
                     {f.x(1), -3.2, 3.2},
                     {f.x(4), -6, 3.3},
                     {neck.x, neck.y, 3.3}});
    }
    f.on({f.x(3), -12}, pose.head, [&] { wormHead(f); });
  });
  return f.done();
}

void pennant(Canvas& c, double flutter, double back, Tones cloth) {
  c.rect(-0.5, -8, 1, 9, kBrown.base);
  c.polygon({{back * 0.5, -8.5}, {back * 7.5, -6 + flutter}, {back * 0.5, -3.5}}, cloth);
}

// Its gate is its mouth. An armed one has a scallop for a shield and a spade for a lance.
Canvas castle(const Pose& pose, bool isArmed) {
  Figure f(pose, kFloor);
  Canvas& c = f.c;
  f.whole([&] {
    for (const int i : {0, 1})
      f.shoe(f.x(i, i ? -3 : 3, 3) + pose.feet[i].x, pose.feet[i].y, 4, 3, i ? kSand.dark : kBrown.light);
    f.on({0, -15}, {0, std::max(0.0, -pose.at.y)}, [&] {
      pennant(c, 2 * pose.wind.x + pose.wind.y - 0.5, pose.facing < 0 ? -1 : 1, isArmed ? kRed : kBlue);
    });
    f.soft([&] {
      c.over(kBrown.base, [&] {
        c.polygon({{-7.5, -2}, {-6, -13}, {6, -13}, {7.5, -2}}, kSand.base);
        c.rect(-7, -15, 14, 3, kSand.base);
        for (const auto& [x, width] : {std::pair{-7, 3}, {-2, 4}, {4, 3}})
          c.rect(x, -17, width, 2, kSand.base);
        c.shade(kSand);
      });
      c.onArt([&] { c.rect(-7, -12, 14, 1, kSand.dark); });
    });
    const Point face = f.joint({f.x(1.5), -8.5});
    f.eyes(face, 2.5, kSand.dark);
    f.mark({face.x, face.y + 5}, {".bb.", "bkkb", "bkkb"}, {{'b', kBrown.light}, {'k', kBrown.dark}});
    f.mark(f.joint({f.x(-5), -4.5}), {".p.", "ppp", "p.p"}, {{'p', kPink.base}});
    if (!isArmed) return;
    f.on({f.x(8), -6}, {}, [&] {
      c.over(kOutline, [&] {
        c.sticker(f.x(3) - 2.5, -15,
                  {"..l..", ".lrr.", "lrrrd", "lrdrd", "lrdrd", "rrddd", "..r..", "..r..", "..r..", "..r..",
                   "..r..", "..r..", "..r.."},
                  {{'l', kRed.light}, {'r', kRed.base}, {'d', kRed.dark}});
      });
      c.over(kOutline, [&] { c.ellipse(f.x(2.5), 2, 3.5, 3.5, kPink); });
      f.mark({f.x(2.5), 2}, {"w.w.w", "w.w.w", "w.w.w", ".www.", "..w.."}, {{'w', kWhite.base}});
    });
  });
  return f.done();
}

Canvas ruin(int frame) {
  Figure f({.eyes = dizzy, .mouth = cry}, kFloor);
  Canvas& c = f.c;
  const double wave = std::sin(kTurn * frame / 4);
  f.whole([&] {
    c.placed({.at = {1, -12}, .angle = 0.45 * wave - 0.1, .scale = {1.2, 1.3}},
             [&] { pennant(c, -wave, 1, kWhite.light); });
    c.over(kBrown.base, [&] {
      c.strip({{-10, -2, 1.5}, {0, -3, 3.5}, {10, -2, 1.5}}, kSand.base);
      c.ellipse(0, -6, 7, 6, kSand.base);
      c.shade(kSand);
    });
    for (const int side : {-1, 1})
      c.placed({.at = {side * 10.0 - 1, -12 + 2 * side * wave}, .angle = side * frame * kTurn / 8},
               [&] { c.rect(-1.5, -1.5, 3, 3, kSand); });
    f.eyes({-0.5, -7}, 2.5, kSand.dark);
    f.mouth({0, -4});
  });
  return f.done();
}

std::vector<Clip> clips() {
  Poses walk = walking(1.5);
  for (Pose& pose : walk) pose.eyes = stern;
  return {{"Stand",
           {{},
            {.tall = 0.95, .eyes = half},
            {.tall = 0.9, .wind = {0, 1}, .eyes = closed},
            {.tall = 1.03, .wind = {0, -1}}}},
          {"Turn", turning()},
          {"Walk", walk},
          {"Unhide",
           {{.at = {0, 3}, .tall = 1.2, .wind = {0, 1}, .eyes = tight},
            {.feet = {{{-2, -1}, {2, -1}}}, .wind = {0, -1}, .eyes = wide, .mouth = cry}}}};
}

const Album::Page page([] {
  enterClips("turnipEnemy", clips(), turnip);
  clip(Sheet::sprites, "turnipEnemyHurtAnim_", 4, sliced);
  clip(Sheet::sprites, "turnipEnemyHiddenAnim_", 12, [](int frame) {
    return buried(turnip({.at = {0, 10}, .wind = {0.5 * std::sin(kTurn * frame / 12), 0}}), kBrown);
  });
  enterClips("sandWormEnemy", clips(), worm);
  clip(Sheet::sprites, "sandWormEnemyHurtAnim_", 4, [](int frame) {
    return worm({.head = {frame % 2 * 1.0, 1},
                 .play = frame / 4.0,
                 .wind = {frame - 1.5, -3},
                 .eyes = dizzy,
                 .mouth = cry});
  });
  // Only a hat lies there, until it begins to hop.
  clip(Sheet::sprites, "sandWormEnemyHiddenAnim_", 2, [](int frame) {
    return buried(worm({.at = {3, 13.0 - 6 * frame}, .eyes = stern}), kSand);
  });
  for (const Clip& one : clips())
    for (const bool isArmed : {false, true})
      enterClips("sandCastleEnemy", {{(one.stem + std::string(isArmed ? "Armed" : "")).c_str(), one.poses}},
                 [=](const Pose& pose) { return castle(pose, isArmed); });
  clip(Sheet::sprites, "sandCastleEnemyHurtAnim_", 4, ruin);
  clip(Sheet::sprites, "sandCastleHiddenAnim_", 6, [](int frame) {
    return buried(
        castle({.at = {0, 10}, .wind = {0, 1.5 * std::sin(kTurn * frame / 6)}, .eyes = closed}, false),
        kSand);
  });
});
}}  // namespace Burrowers
