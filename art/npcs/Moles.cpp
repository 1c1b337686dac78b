// The miners: a nose, two spades of hands, and a lamp that they don't need.
#include "creatures/Figure.h"

namespace Moles { namespace {
// The brown one carries a pick; the grey one reads plans, through spectacles.
Canvas mole(const Pose& pose, bool isGrey) {
  const Tones fur = isGrey ? kLavender : kBrown, helmet = isGrey ? kRed : kOrange;
  Figure f(pose, 31);
  Canvas& c = f.c;
  f.whole([&] {
    // The pick is on his back, so it comes before the body, which hides the lower part of the
    // handle.
    if (!isGrey) {
      // Its upper end lies at 10 when he is well turned to the side, and is drawn in to 8
      // otherwise.
      const double back = pose.facing > 0.5 ? 1 : 0.8;
      c.strip({{4, -6, 0.9}, {10 * back, -21, 0.9}}, kWood.base);
      c.strip({{10 * back - 6, -24, 0.5}, {10 * back, -22, 1.5}, {10 * back + 4, -17, 0.5}}, kSilver);
    }
    // The feet ignore pose.feet, so a walking pose would slide him along without a step.
    for (const int i : {0, 1}) f.shoe(f.x(i, i ? -3 : 3, 3.5), 0, 5, 2, i ? kPink.base : kPink.dark);
    f.soft([&] {
      c.over(kOutline, [&] { c.strip({{0, -13, 6.5}, {0, -9, 7.5}}, fur); });
      c.within({fur}, [&] {  // dungarees
        c.rect(-9, -5, 18, 5, isGrey ? kGreen : Tones(kNavy.light, kBlue.dark, kBlue.dark));
      });
      const double face = f.x(2);
      if (isGrey)
        c.sticker(face - 5, -16, {".ww...ww..", "wsew.wsew.", "weewwweew.", ".ww...ww.."},
                  {{'w', kSky.light}, {'s', kWhite.light}, {'e', kOutline}});
      else
        c.sticker(face - 4, -14, {"ee...ee"}, {{'e', kOutline}});
      // Play raises the tip of the snout but not its root: at 1.5 the tip goes from -11 to -12.5,
      // while the root stays at -10. The pink nose rises by the same amount.
      const double nose = f.x(8), up = pose.play;
      c.over(fur.dark, [&] { c.strip({{face, -10, 2.4}, {nose, -11 - up, 1.4}}, kPeach.base); });
      c.ellipse(nose + f.x(1), -11.5 - up, 2.1, 2, kPink);
      c.sticker(face + f.x(1) - 1, -8, {"ww"}, {{'w', kWhite.light}});
    });
    // The helmet goes on after the body, and the lamp after the helmet. The lamp hangs on f.x, so
    // it moves round the helmet as he turns, while the dome keeps its shape.
    f.on({0, -17}, pose.head, [&] {
      c.over(kOutline, [&] {
        c.polygon({{-7, 0}, {-6, -4}, {-3, -6}, {3, -6}, {6, -4}, {7, 0}}, helmet);
        c.rect(-8 + f.x(1), -1, 16, 1, helmet.dark);
      });
      c.over(kOutline, [&] { c.ellipse(f.x(5), -4, 2.1, 2.1, kYellow.light); });
    });
    // The hands come last, in front of the rest. They take the height from pose.hands and ignore
    // its x.
    for (const int i : {0, 1}) {
      const double x = f.x(i, i ? -4 : 8, 8);
      c.over(kOutline, [&] {
        c.sticker(x - 2, -7 + pose.hands[i].y, {".pp.", "pppp", "pppp", "w.w."},
                  {{'p', kPink.light}, {'w', kWhite.light}});
      });
    }
  });
  return f.done();
}

// `play` lifts the nose, which sniffs.
const std::vector<Clip> kClips{{"Stand", {{}, {.tall = 1.05, .hands = {{{0, -1}, {0, -1}}}, .play = 1.5}}},
                               {"Turn", {{.tall = 0.95, .facing = 0}}, true}};
// Both moles share kClips, so a change there shows in the two of them. It is a vector filled at
// start-up, and has to be defined before this.
const Album::Page page([] {
  enterClips("brownMoleNpc", kClips, [](const Pose& pose) { return mole(pose, false); });
  enterClips("greyMoleNpc", kClips, [](const Pose& pose) { return mole(pose, true); });
});
}}  // namespace Moles
