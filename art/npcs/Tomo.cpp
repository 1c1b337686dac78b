/*
 * Draws a long-eared animal into a figure that the caller has set up, and enters one of them, who
 * plays the flute. Tomo paints from back to front: feet, far ear, body and face, near ear, then
 * the hands and the hat if they are wanted. The flute player calls it with the hands turned off,
 * and adds cheek, flute and a paw of his own on top.
 */
#include "Tomo.h"

#include <cmath>

void tomo(Figure& f, Tones fur, const std::function<void()>& hat, bool hands) {
  Canvas& c = f.c;
  const Pose& pose = f.pose;
  const auto ear = [&](int side) {
    // The root moves with the body through f.joint; the wind is added further down, twice at the
    // tip, so the ears trail behind.
    const Point root = f.joint({side * 5.0, -18});
    c.over(kOutline, [&] {
      c.strip({{root.x, root.y, 1.5},
               {root.x + side * 4 + pose.wind.x, root.y + 2 + pose.wind.y, 2.2},
               {root.x + side * 5 + 2 * pose.wind.x, root.y + 7 + 2 * pose.wind.y, 2}},
              Tones(fur.dark, fur.dark, fur.base));
    });
  };
  // The ear on this side is drawn after the body and the other before it. A facing of 0 counts as
  // positive.
  const int near = pose.facing >= 0 ? 1 : -1;
  for (const int i : {0, 1})
    f.shoe(f.x(i, i ? -3 : 3, 3.5) + pose.feet[i].x, pose.feet[i].y, 5, 2, i ? kPeach.base : kPeach.dark);
  ear(-near);
  f.soft([&] {
    c.over(kOutline, [&] { c.strip({{0, -14, 6.8}, {0, -9.5, 8}}, fur); });
    c.within({fur}, [&] {
      c.ellipse(f.x(2), -4, 4.5, 3, kWhite.base);
      c.ellipse(f.x(2.5), -10.5, 3.5, 2.3, kWhite.base);
    });
    f.eyes({f.x(2), -15}, 3, fur.dark);
    f.mark({f.x(2.5), -12}, {"pp"}, {{'p', kPink.dark}});
    f.mouth({f.x(2.5), -10.5});
  });
  ear(near);
  if (hands)
    for (const int i : {0, 1})
      c.over(fur.dark, [&] {
        c.ellipse(f.x(i, i ? -4 : 7, 7) + pose.hands[i].x, -6 + pose.hands[i].y, 1.7, 1.7, fur.light);
      });
  // An empty function means no hat, and must not be called, so it is tested first.
  if (hat) f.on({0, -20}, pose.head, hat);
}

namespace {
// The flute player. `reach`: how full his cheek is.
Canvas blueTomo(const Pose& pose) {
  Figure f(pose, 31);
  Canvas& c = f.c;
  f.whole([&] {
    tomo(
        f, kBlue,
        [&] {
          c.over(kOutline, [&] { c.ellipse(0, -1.5, 6.5, 3.6, kWhite); });
          c.within({kWhite}, [&] {
            c.line({-5, 0}, {3, -5}, kWhite.dark), c.line({0, 1}, {6, -3}, kWhite.dark);
          });
          c.strip({{-2, -3, 0.7}, {-1 + pose.wind.x, -7, 1.3}, {2 + pose.wind.x, -8, 0.8}}, kPink.base);
          c.sticker(-3, -3, {"rr", "rr"}, {{'r', kRed.base}});
        },
        false);
    // At reach 2 the far end rises from -4 to -10, level with the lips; at reach 0 the flute hangs
    // down.
    const Point lips = f.joint({-3, -10}), end{-13, -4 - 3 * pose.reach};
    if (pose.reach > 0) c.over(kBlue.dark, [&] { c.ellipse(lips.x + 4, lips.y - 1, 2.2, 2, kPink.light); });
    // Gives the point a share t of the way from lips to far end. The paw at 0.4 therefore stays on
    // the flute however it is tilted.
    const auto along = [&](double t) {
      return Point{std::lerp(lips.x, end.x, t), std::lerp(lips.y, end.y, t)};
    };
    c.over(kOutline, [&] {
      c.strip({{lips.x, lips.y, 0.7}, {along(0.8).x, along(0.8).y, 1.1}, {end.x, end.y, 2.2}}, kOrange);
    });
    c.over(kOutline, [&] { c.ellipse(along(0.4).x, along(0.4).y + 2, 1.7, 1.7, kBlue.light); });
  });
  return f.done();
}

const Album::Page page([] {
  enterClips("blueTomoNpc",
             {{"Stand",
               {{.eyes = Pose::Eyes::half},
                {.lean = -1, .reach = 2, .wind = {0.5, -2}, .eyes = Pose::Eyes::closed}}}},
             blueTomo);
});
}  // namespace
