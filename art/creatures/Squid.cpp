// It glides with its arms spread like an umbrella. Beaten, it gets its own ink in the face.
#include <cmath>
#include <numbers>

#include "Parts.h"

namespace Squid { namespace {
using enum Pose::Eyes;
using enum Pose::Mouth;
// Draws a squid from a Pose and enters five clips. The four arms go in first, the body covers
// their roots, and the face comes last. Wide eyes together with a crying mouth mean that it is
// inked, which adds the ink and lets drawing continue below the floor. Happy eyes mean that it is
// in the air.
constexpr Tones kSkin = kOrange;
constexpr int kFloor = 25;
constexpr double kDown = std::numbers::pi / 2;

// `reach` spreads its arms, and `wind.x` trails them.
Canvas squid(const Pose& pose) {
  Figure f(pose, kFloor);
  Canvas& c = f.c;
  const bool isInked = pose.eyes == wide && pose.mouth == cry;
  f.whole([&] {
    for (const double arm : {-0.4, 0.4, -1.0, 1.0}) {
      // The angle away from straight down, mirrored by the sign of arm. For an outer arm, reach -1
      // gives 0.05, almost shut, and reach 5 gives 1.25. wind.x is the same for all four and so
      // sweeps them to one side.
      const double out = arm * (0.25 + 0.2 * pose.reach);
      c.over(kBrown.dark, [&] {
        c.strip(
            whip(f.joint({arm * 4, -6}), {5.5 + std::abs(arm) * 2 + pose.reach / 2, kDown - out - pose.wind.x,
                                          -arm * (1.6 - pose.wind.y), 1.6, 1.3, 0.9}),
            std::abs(arm) < 1 ? kSkin.light : kSkin.base);
      });
    }
    f.soft([&] {
      c.polygon({{0, -22}, {8.5, -14}, {0, -12}, {-8.5, -14}}, kSkin.dark);
      c.strip({{0, -19.5, 1.5}, {0, -14, 4.3}, {0, -10.5, 5.6}}, kSkin.base);
      c.ellipse(0, -8.5, 6.5, 3.6, kSkin.base);
      c.shade(kSkin);
    });
    f.mark(f.joint({f.x(-0.5), -16}), {".w..", "...w", "w..."}, {{'w', kWhite.base}});
    const Point face = f.joint({f.x(1.5), -9.5});
    c.within({kSkin}, [&] { c.ellipse(face.x, face.y + 0.5, 5, 3.2, kPeach.light); });
    if (isInked) {
      c.ellipse(face.x, face.y, 6, 4.5, kNavy.base);
      // Five drops, 1.26 apart, make a full circle. Each flies from 7 out to 13 and starts again,
      // and the 0.4 keeps them out of step: at play 0.75 drop 0 is at 11.5 and drop 1 back at 7.9.
      for (int drop = 0; drop < 5; ++drop) {
        const double way = drop * 1.26 + 0.3, far = 7 + 6 * std::fmod(pose.play + drop * 0.4, 1);
        c.ellipse(face.x + far * std::cos(way), face.y + far * std::sin(way), 1.2, 1.2, kNavy.light);
      }
    }
    f.eyes(face, 2.5, kSkin.dark);
    c.sticker(face.x - 1, face.y + 2, {"rr", "rr"}, {{'r', kRed.base}});
  });
  const bool isOnGround = !isInked && pose.eyes != happy;
  // Cuts off what hangs below the floor, then brings the picture back to its old height. c still
  // has that height while the right side is worked out.
  if (isOnGround) c = c.cropped(0, 0, c.width(), kFloor).cropped(0, 0, c.width(), c.height());
  return f.done();
}

Poses inked() {
  Poses poses;
  // Four quarters of play carry the drops once around their cycle, while reach switches between 3
  // and 5.
  for (int i = 0; i < 4; ++i)
    poses.push_back(
        {.at = {0, 1}, .facing = 0, .play = i / 4.0, .reach = 3.0 + i % 2 * 2, .eyes = wide, .mouth = cry});
  return poses;
}

const Album::Page page([] {
  enterClips("squidEnemy",
             {{"Walk",
               {{.reach = 1},
                {.tall = 0.85, .lean = -1, .reach = 3, .eyes = half},
                {.tall = 0.72, .lean = -2, .reach = 4, .eyes = tight},
                {.tall = 1.08, .lean = 4, .wind = {0.6, 0.6}, .eyes = stern}}},
              {"Turn", turning()},
              {"Jump",
               {{.tall = 1.05, .lean = 1, .reach = -1, .wind = {0.15, 1.4}, .eyes = happy},
                {.tall = 0.92, .lean = 1, .reach = 5, .wind = {0, 2.6}, .eyes = happy}}},
              {"Ground", {{.tall = 0.7, .reach = 4, .eyes = tight}, {.tall = 0.88, .reach = 3}}},
              {"Hurt", inked()}},
             squid);
});
}}  // namespace Squid
