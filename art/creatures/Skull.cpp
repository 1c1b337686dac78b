// A dreadful skull, and the very small hermit crab who lives in it.
#include "Parts.h"

namespace Skull { namespace {
using enum Pose::Eyes;
using enum Pose::Mouth;

// Its teeth end at (0, 0).
void skull(Figure& f) {
  Canvas& c = f.c;
  const Pose& pose = f.pose;
  c.over(kOutline, [&] {
    c.ellipse(f.x(-0.5), -8, 7.5, 6, kWhite.base);
    // The rounding keeps the jaw on whole columns when a half-turned facing makes f.x a fraction.
    // It ends at y 0, which is what lets walker set the skull down by its teeth.
    c.rect(rounded(f.x(2)) - 4, -4, 9, 4, kWhite.base);
    c.shade(kWhite);
  });
  f.mark({f.x(2) + 0.5, -1}, {".k.k.k.", ".k.k.k."}, {{'k', kLavender.dark}});
  f.mark({f.x(2) + 0.5, -4}, {".k.", "kkk"}, {{'k', kOutline}});
  f.mark({f.x(-3), -12}, {"..k", ".k.", "..k"}, {{'k', kLavender.base}});
  // Half eyes light the lower row of a socket and open eyes fill a square of four. Other eyes
  // leave it dark, which is how the empty or sleeping skull is made.
  for (const int side : {-1, 1}) {
    const Point socket{f.x(2) + 0.5 + side * 3, -7.5};
    f.mark(socket, {".kk.", "kkkk", "kkkk", ".kk."}, {{'k', kOutline}});
    if (pose.eyes == half) f.mark(socket, {"..", "oo"}, {{'o', kOrange.dark}});
    if (pose.eyes == open) f.mark(socket, {"yy", "yo"}, {{'y', kYellow.base}, {'o', kOrange.base}});
  }
}

void pincer(Canvas& c, Point at, bool isOpen) {
  c.over(kOutline, [&] {
    // Only the top row differs between an open and a shut claw.
    c.sticker(at.x - 2, at.y - 2, {isOpen ? "l..r" : ".lr.", "lr.r", "lrrr", ".rr."},
              {{'r', kRed.base}, {'l', kRed.light}});
  });
}

// `reach`: how high its legs carry it.
Canvas walker(const Pose& pose) {
  Figure f(pose, 25);
  Canvas& c = f.c;
  f.whole([&] {
    // At reach 0 no legs are drawn and the skull rests on the ground.
    if (pose.reach > 0)
      for (const int leg : {0, 1, 2, 3}) {
        const double x = -7.5 + 5 * leg;
        // Legs 0 and 2 follow the first foot, 1 and 3 the second, so neighbours step in turn.
        const Point step = pose.feet[leg % 2];
        f.limb({x / 2, -pose.reach - 2}, {x * 1.1 + step.x, step.y - 0.8}, 7.5, {x, -2}, 0.9,
               leg % 2 ? kRed.base : kRed.light);
      }
    f.on({0, -pose.reach}, pose.head, [&] {
      skull(f);
      // The claw needs a full side view and a reach above 2, so WakeUp shows it in its last pose
      // alone. There wind 1 opens it and raises it from -3 to -5.
      if (pose.reach > 2 && std::abs(pose.facing) == 1)
        pincer(c, {f.x(10), -3 - 2 * pose.wind.x}, pose.wind.x > 0);
    });
  });
  return f.done();
}

Canvas evicted() {
  // skull reads its eyes from the Figure's pose, so closed is set here to keep the sockets dark
  // once the crab is outside.
  Figure f({.eyes = closed}, 25);
  Canvas& c = f.c;
  f.whole([&] {
    c.placed({.at = {5, -9}}, [&] { skull(f); });
    c.over(kOutline, [&] {
      for (const double x : {-8, -6, -3, -1}) c.line({x, -2}, {x + (x < -4 ? -1 : 1), -0.5}, kRed.dark);
      c.ellipse(-4.5, -3, 4, 2.5, kRed);
      for (const double x : {-8, -4})
        c.sticker(x, -9, {"www", "wkw", "www", ".r."},
                  {{'w', kWhite.light}, {'k', kOutline}, {'r', kRed.base}});
    });
    pincer(c, {-12, -6}, true), pincer(c, {3, -5}, true);
  });
  return f.done();
}

const Album::Page page([] {
  Poses walk = walking(2);
  // The same height as in Stand, so that the skull does not drop when it starts to walk.
  for (Pose& pose : walk) pose.reach = 4;
  enterClips("caveSkull",
             {{"Stand", {{.reach = 4}}},
              {"Turn", {{.facing = 0.3, .reach = 4}, {.facing = -0.5, .reach = 5}}},
              {"Walk", walk},
              {"Sleep", {{.eyes = closed}}},
              {"WakeUp", {{.eyes = half}, {.reach = 2}, {.reach = 6, .wind = {1, 0}}}}},
             walker);
  clip(Sheet::sprites, "caveSkullHurtAnim_", 1, [](int) { return evicted(); });
});
}}  // namespace Skull
