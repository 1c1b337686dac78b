// Living fire. The one that walks is a match in boots, as everybody sees once it is blown out. The one that
// swims in lava does so in goggles.
#include <cmath>
#include <numbers>

#include "Crawler.h"
#include "Parts.h"

namespace Flames { namespace {
using enum Pose::Eyes;
using enum Pose::Mouth;
constexpr double kUp = -std::numbers::pi / 2;

// A ball of fire round (0, 0), whose three tongues lick towards that angle.
void blaze(Canvas& c, double radius, double length, double angle, double phase) {
  constexpr struct {
    Color color;
    double inset, reach;
  } kLayers[] = {{kRed.base, 0, 1}, {kOrange.base, 1, 0.8}, {kYellow.base, 2, 0.5}};
  for (const auto& [color, inset, reach] : kLayers) {
    const double r = radius - inset;
    c.ellipse(0, 0, r, r, color);
    c.strip(whip({}, {length * reach, angle, 0, r, r * 0.55, 0.5, 0.8}, phase), color);
    if (inset > 1) continue;
    for (const int side : {-1, 1}) {
      const Point root{-side * std::sin(angle) * radius * 0.6, side * std::cos(angle) * radius * 0.6};
      const double lick = 0.62 + 0.12 * side * std::sin(kTurn * phase);
      c.strip(
          whip(root, {length * reach * lick, angle + side * 0.3, 0, r * 0.4, r * 0.3, 0.4, 0.6}, phase + 0.4),
          color);
    }
  }
}

void smoke(Canvas& c, Point from, double length, double phase) {
  c.strip(whip(from, {length, kUp, 0, 0.6, 0.9, 1.5, 2}, phase), kSilver.base);
}

void boots(Figure& f) {
  for (const int i : {0, 1})
    f.c.over(kOutline, [&] {
      f.shoe((i ? 3 : -3) + f.pose.feet[i].x, f.pose.feet[i].y, 5, 3, i ? kBrown : Tones(kBrown.dark));
    });
}

Canvas walker(const Pose& pose) {
  Crawler f(pose);
  Canvas& c = f.c;
  f.whole([&] {
    f.on({0, -8.5}, pose.head, [&] {
      blaze(c, 7, 14, kUp + 0.2 - pose.tip, pose.play);
      f.eyes({-1, -0.5}, 2.5, kOrange.base);
      f.mark({-1, 3}, {"k...k", ".kkk."}, {{'k', kOutline}});
    });
    boots(f);
  });
  return f.done(kWine.base);
}

Canvas burntMatch(const Pose& pose) {
  Crawler f(pose);
  Canvas& c = f.c;
  f.whole([&] {
    c.rect(-1.5, -10, 3, 9, kSand);
    c.rect(-1.5, -10, 3, 3, kBrown.dark);
    c.ellipse(0, -13, 5, 5, kInk.light);
    c.shade({kInk.base, kInk.light, kStone.dark});
    f.eyes({0, -13}, 2.5, kInk.light);
    boots(f);
  });
  c.outline();
  f.whole([&] { smoke(c, {1, -19}, 9, pose.play); });
  return c;
}

// `tip` points its tail. `reach`: how far its fire has burnt down, up to 1.
Canvas swimmer(const Pose& pose) {
  Figure f({.at = pose.at, .facing = pose.facing, .eyes = pose.eyes, .mouth = pose.mouth}, 22);
  Canvas& c = f.c;
  const bool isOut = pose.reach >= 1;
  const std::initializer_list<Canvas::Key> key{
      {'b', kBlue.dark}, {'g', kSky.light}, {'k', kOutline}, {'w', kWhite.light}};
  f.whole([&] {
    f.on({f.x(2), -6}, {}, [&] {
      if (isOut) {
        c.ellipse(0, 0, 6, 5.5, {kInk.base, kInk.light, kStone.dark});
        f.eyes({-1, 1}, 2.5, kInk.light);
        c.sticker(-5, -9, {".......bbb.", ".bbb..bgwgb", "bgwgbbbgggb", "bgggb..bbb.", ".bbb......."}, key);
        return;
      }
      blaze(c, 7.5 - pose.reach, 17 * (1 - pose.reach), kUp + pose.facing * 1.2 + pose.tip, pose.play);
      c.onArt([&] { c.rect(-8, -2, 16, 1, kBlue.dark); });
      for (const int side : {-1, 1}) {
        const auto glass = [&](std::initializer_list<std::string_view> rows) {
          c.sticker(f.x(2) + side * 2.5 - 3, -4, rows, key);
        };
        pose.eyes == wide  ? glass({".bbbb.", "bwwwwb", "bwkwwb", "bwwwwb", ".bbbb."})
        : pose.facing >= 0 ? glass({".bbbb.", "bkkwgb", "bkkggb", "bggggb", ".bbbb."})
                           : glass({".bbbb.", "bgwkkb", "bggkkb", "bggggb", ".bbbb."});
      }
      f.mouth({f.x(2), 2});
    });
  });
  c.outline(isOut ? kOutline : kWine.base);
  if (isOut) f.whole([&] { smoke(c, {1, -15}, 4 + 4 * pose.play, pose.play); });
  return c;
}

const Album::Page page([] {
  std::vector<Clip> walks = crawlerClips();
  for (Clip& walk : walks)
    for (Pose& pose : walk.poses) pose.eyes = stern;
  enterClips("fireFlameEnemy", walks, walker);
  Poses blownOut, strokes;
  for (int i = 0; i < 4; ++i) blownOut.push_back({.at = {0, 5}, .play = i / 4.0, .eyes = wide});
  enterClips("fireFlameEnemy", {{"Hurt", blownOut}}, burntMatch);

  for (int i = 0; i < 6; ++i) strokes.push_back({.play = i / 6.0, .mouth = smile});
  enterClips("fireJumperFlameEnemy",
             {{"Swim", strokes},
              {"Turn", {{.facing = 0.3}, {.facing = -0.3, .play = 0.3}, {.facing = -1, .play = 0.6}}},
              {"Jump",
               {{.at = {0, 2}, .tip = -0.7, .play = 0, .mouth = cry},
                {.at = {0, 2}, .tip = -0.7, .play = 0.5, .mouth = cry}}},
              {"Hurt",
               {{.tip = -1, .reach = 0.2, .eyes = wide, .mouth = cry},
                {.tip = -1, .play = 0.5, .reach = 0.5, .eyes = wide},
                {.reach = 1, .eyes = closed},
                {.play = 0.5, .reach = 1, .eyes = wide}}}},
             swimmer);
});
}}  // namespace Flames
