// A tulip with a temper and a pilot light. Beaten, it stands there like a spent match.
#include <numbers>

#include "Parts.h"

namespace FirePlant { namespace {
using enum Pose::Eyes;
using enum Pose::Mouth;
constexpr double kUp = -std::numbers::pi / 2;

// `reach` swells its head, `play` is the height of its flame, and `wind.y` lifts its leaves.
Canvas plant(const Pose& pose) {
  Figure f(pose, 25);
  Canvas& c = f.c;
  const bool isSpent = pose.eyes == wide && pose.mouth == still;
  const Tones petal = isSpent          ? Tones{kInk.base, kInk.light, kLavender.dark}
                      : pose.reach > 1 ? kOrange
                                       : kRed;
  const Point head{pose.head.x, pose.head.y - 11};
  const double girth = 6.5 + pose.reach, lips = pose.mouth == cry ? 7 : 4.5;
  f.whole([&] {
    c.strip({{0, 1, 1.4}, {1, -3, 1.2}, {head.x, head.y + 3, 1.2}}, kGreen.light);
    for (const int side : {-1, 1})
      c.strip(whip({side * 1.0, -2}, {10, kUp + side * (1 - 0.3 * pose.wind.y),
                                      side * (0.9 - 0.4 * pose.wind.y), 0.8, 2.1, 0.6}),
              isSpent ? kStone : kLeaf);
    c.placed({.at = head}, [&] {
      c.over(kOutline, [&] {
        c.ellipse(0, 0, girth, 5.2, petal.base);
        for (const double side : {-1, 1})
          c.polygon({{side * girth, 0}, {side * (lips + 1.5), -8}, {0, -3}}, petal.base);
        if (pose.mouth != cry) c.polygon({{-3, -4}, {0, -8}, {3, -4}}, petal.base);
        c.shade(petal);
      });
      if (!isSpent) c.ellipse(f.x(0.5), 0.3, girth - 1, 4, kSand.light);
      f.eyes({f.x(0.5), -0.5}, 2.5, kSand.dark);
      f.mouth({f.x(0.5), 2.5});
      if (pose.reach > 0)
        for (const double side : {-1, 1}) f.mark({side * (girth - 2), 2}, {"rr", "rr"}, {{'r', kRed.light}});
    });
  });
  Canvas picture = f.done();
  picture.under([&] {
    picture.placed({.at = {16 + pose.at.x + head.x, 19 + pose.at.y + head.y}}, [&] {
      if (isSpent) return picture.strip({{0, 0, 1}, {2, -4, 1}, {-1, -6, 1.2}, {-4, -6, 1.6}}, kSilver.base);
      picture.strip({{0, 0, 3.2}, {-pose.wind.x, -pose.play / 2, 2.6}, {pose.wind.x, -pose.play, 0.6}},
                    kOrange.base);
      picture.strip({{0, 0, 2}, {-pose.wind.x / 2, -pose.play * 0.6, 1}}, kYellow.base);
    });
  });
  return buried(picture, kBrown);
}

Pose sunk(double depth, Pose::Eyes eyes) {
  return {.at = {0, depth}, .play = 4, .wind = {0, 2}, .eyes = eyes};
}

Pose straining(double swell, double aside) {
  return {.head = {aside, swell}, .play = 5, .reach = swell, .wind = {aside, -swell / 3}, .eyes = tight};
}

const Album::Page page([] {
  enterClips("firePlantEnemy",
             {{"Stand",
               {{.play = 6, .wind = {0.7, 0}, .eyes = stern},
                {.head = {-1, 0}, .play = 7, .wind = {-1, 1}, .eyes = half},
                {.head = {0, 1}, .play = 5, .wind = {1, 1.5}, .eyes = closed},
                {.head = {1, 0}, .play = 7, .wind = {-1, 0.5}, .eyes = stern}}},
              {"ShootStart",
               {{.head = {0, -1}, .play = 5, .wind = {0, 1}, .mouth = cry},
                straining(0, 0),
                straining(1, 0),
                straining(2, 0)}},
              {"Shake", {straining(2, -1.5), straining(2, 1.5)}},
              {"Shoot",
               {straining(3, 0),
                {.head = {0, -2}, .play = 6, .reach = -1, .wind = {0, 2}, .eyes = tight, .mouth = cry},
                {.head = {0, -1}, .play = 4, .wind = {1, 1}, .eyes = closed, .mouth = cry},
                {.play = 4, .eyes = happy, .mouth = smile}}},
              {"Hide",
               {{.head = {0, -2}, .play = 5, .wind = {0, 1}, .eyes = wide, .mouth = cry},
                sunk(2, tight),
                sunk(7, tight),
                sunk(11, tight),
                sunk(15, tight)}},
              {"Hidden", {sunk(15, closed), sunk(14, closed)}},
              {"Unhide",
               {sunk(11, closed), sunk(7, open), sunk(2, open), {.head = {0, -1}, .play = 7, .eyes = stern}}},
              {"Hurt", {{.head = {-2, 0}, .wind = {0, 0.3}, .eyes = wide}}}},
             plant);
});
}}  // namespace FirePlant
