// A sea urchin that wants to be left alone. Without its spines it is small, pink and ashamed.
#include <numbers>

#include "Figure.h"

namespace SeaUrchin { namespace {
using enum Pose::Eyes;
using enum Pose::Mouth;

// Draws a sea urchin from a Pose and enters its Stand and Hurt clips. Wide eyes are the switch for
// the plucked look: they change spines, body and face together, and only the Hurt poses set them.
// With its spines on, it is the mouth that picks one of two faces.
constexpr Tones kShell{0x5A2D82, 0x8A4FBF, 0xB98AE0};

// `reach`: how far its spines are out. Its middle is (0, 0).
Canvas urchin(const Pose& pose) {
  Figure f(pose, 21, 16, 0);
  Canvas& c = f.c;
  const bool isBald = pose.eyes == wide;
  f.whole([&] {
    // Nine spines fan out around straight up. The outermost stand at 120 degrees, or about 131
    // when plucked, which leaves the underside bare.
    for (int i = -4; i <= 4; ++i)
      c.placed({.angle = i * std::numbers::pi / (isBald ? 5.5 : 6)}, [&] {
        // Odd spines are 2.5 shorter: at reach 14 the tips lie at -14 and -11.5.
        const double tip = -pose.reach + (i % 2 ? 2.5 : 0);
        // These short spikes start beyond the body's edge, so a growing reach makes them fly off.
        if (isBald) return c.polygon({{-1.3, tip + 4}, {0, tip - 1}, {1.3, tip + 4}}, kShell.light);
        c.polygon({{-2, -5}, {0, tip}, {2, -5}}, kShell.light);
        c.line({0, tip + 4}, {0, tip}, kWhite.base);
      });
    f.soft([&] { isBald ? c.ellipse(0, 1, 6, 5.5, kPink) : c.ellipse(0, 1, 7.5, 7, kShell); });
    const std::initializer_list<Canvas::Key> key{{'w', kWhite.light}, {'k', kOutline}, {'r', kRed.base}};
    if (isBald) {
      f.eyes({0, 0}, 2.5, kPink.dark);
      f.mark({0, 4}, {"rr......rr", "...kkkk..."}, key);
    } else if (pose.mouth == still) {
      // Both faces keep the same 7 rows of 11, blank ones included, so that the eyes stay in place
      // when the mouth changes.
      f.mark({-0.5, 1},
             {"kk......kk.", "wwkk..kkww.", "wkkw..kkww.", "wkkw..kkww.", ".ww....ww..", "...........",
              "...kkkk...."},
             key);
    } else {
      f.mark({-0.5, 1},
             {"...........", "...........", "kkkk..kkkk.", "wkkw..kkww.", ".ww....ww..", "....kk.....",
              "....kk....."},
             key);
    }
  });
  return f.done();
}

const Album::Page page([] {
  Poses plucked;
  for (int i = 0; i < 4; ++i)
    plucked.push_back({.tall = i % 2 ? 0.9 : 1.05, .reach = 12 + 0.7 * i, .eyes = wide});
  enterClips("seaUrchinEnemy",
             {{"Stand", {{.reach = 14}, {.tall = 0.94, .reach = 12.5, .mouth = cry}}}, {"Hurt", plucked}},
             urchin);
});
}}  // namespace SeaUrchin
