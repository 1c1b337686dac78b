// Kallio, an old guard dog. The breastplate has a pale patch where the castle's badge was.
#include <cmath>

#include "creatures/Figure.h"

namespace Kallio { namespace {
using enum Pose::Eyes;

// The stance decides what is drawn besides the pose. Both sitting ones bring the stool, the cup
// and a shorter cloak; sittingAway also leaves out the legs, the breastplate and the near arm;
// hurt adds the stick and the bandage.
enum class Stance { standing, sitting, sittingAway, hurt };
constexpr Tones kCloak{kNavy.base, kNavy.light, kGrey.dark};

void head(Figure& f, bool fromBehind, bool isBandaged) {
  Canvas& c = f.c;
  const Pose& pose = f.pose;
  // The root stays put, the middle takes the wind once and the tip twice, so the ear swings wider
  // towards its end.
  const auto ear = [&](int side) {
    const double x = side * 7 + f.x(-0.5);
    c.over(kOutline, [&] {
      c.strip({{x - side * 1.5, -4.5, 1.8},
               {x + side + pose.wind.x, 0, 2.4},
               {x + side + 2 * pose.wind.x, 3.5 + 2 * pose.wind.y, 2}},
              Tones(kWine.base, kBrown.dark, kBrown.base));
    });
  };
  // One ear is drawn before the skull and the other after it, which puts one behind the head and
  // one in front. A facing of 0 counts as positive. Negative facings do arrive here, as these
  // clips do not go through the mirroring of enterFolk.
  const int near = pose.facing >= 0 ? 1 : -1;
  ear(-near);
  // From behind, the muzzle has to come before the skull, which then hides the part that overlaps
  // and leaves the rest sticking out at the side.
  if (fromBehind) c.ellipse(f.x(10), 2.5, 3.5, 3, kWhite);
  c.over(kOutline, [&] { c.ellipse(0, 0, 7.5, 6.8, Tones(kBrown.light, kWood.base, kSand.base)); });
  c.onArt([&] { c.rect(f.x(fromBehind ? -1 : 2.5) - 1, -6, 2, fromBehind ? 4 : 8, kWhite.base); });
  if (!fromBehind) {
    f.eyes({f.x(2.5), -1}, 3, kBrown.light);
    c.sticker(f.x(2.5) - 4.5, -4, {"www...www"}, {{'w', kWhite.light}});
    c.over(kBrown.dark, [&] { c.ellipse(f.x(5), 4.5, 5.2, 3.4, kWhite); });
    c.sticker(f.x(7.5) - 2, 1.5, {"seee", "eeee", ".ee."}, {{'e', kOutline}, {'s', kGrey.base}});
    c.sticker(f.x(6) - 3, 5, {"..ee..", "ee..ee"}, {{'e', kStone.base}});
  }
  if (isBandaged) c.onArt([&] { c.strip({{-6, -4.5, 1}, {0, -5.5, 1.2}, {7, -3, 1.2}}, kWhite.light); });
  ear(near);
}

Canvas kallio(const Pose& pose, Stance stance = Stance::standing) {
  // Facing away counts as sitting too, so the tests of sits below cover both stances.
  const bool away = stance == Stance::sittingAway, sits = away || stance == Stance::sitting;
  Figure f(pose, 40, 24, 16);
  Canvas& c = f.c;
  // Arm 0 is drawn before the legs and the body, arm 1 after them. The shoulder goes through
  // f.joint, while the hand is placed straight from the pose, so a hand can rest on something
  // while the body leans.
  const auto arm = [&](int i) {
    const Point shoulder = f.joint({f.x(i, i ? -4 : 5, 8), -18});
    const Point hand{f.x(i, i ? -4 : 9, 10) + pose.hands[i].x, -10 + pose.hands[i].y};
    c.over(kOutline, [&] {
      f.limb(shoulder, hand, 9, {pose.facing, 0.3}, 2, i ? kRed.dark : kPlum.base);
      c.ellipse(hand.x, hand.y, 2.2, 2.2, kWhite);
    });
    // What he holds belongs to hand 0, so the near arm is finished here.
    if (i) return;
    if (sits)  // his tea
      c.over(kOutline, [&] {
        c.rect(hand.x - 6, hand.y - 3, 5, 5, kTeal), c.rect(hand.x - 6, hand.y - 2, 5, 1, kMint.light);
      });
    // The lower end takes pose.at.y away again: with at.y at -2 it is drawn at 1.5 instead of
    // -0.5, which makes up for the lift of the body.
    if (stance == Stance::hurt)  // his stick
      c.under([&] {
        c.strip({{hand.x - 1, hand.y - 4, 0.9}, {hand.x - 2, -pose.at.y - 0.5, 0.9}}, kWood.base);
      });
  };
  f.whole([&] {
    if (sits) {
      for (const int side : {-1, 1}) c.strip({{side * 4.0, -6, 1}, {side * 6.0, -0.5, 1}}, kWood.dark);
      c.rect(-7, -7, 14, 2, kWood);
    }
    const double trail = 2 * pose.wind.x;
    // The cloak is a function because it is painted twice when he sits with his back to us: first
    // behind everything else, then again over his body. The hem swings by twice the wind while the
    // shoulders stay.
    const auto cloak = [&] {
      c.polygon({{-6, -22},
                 {6, -22},
                 {9 + f.x(-3) + trail, sits ? -8.0 : -4},
                 {f.x(-5) + trail, sits ? -7.0 : -5},
                 {-9 + f.x(-3) + trail, sits ? -8.0 : -4}},
                kCloak);
    };
    f.soft(cloak);
    arm(0);
    for (const int i : {0, 1}) {
      // From behind, the cloak and the stool fill this space, so no legs are drawn.
      if (away) break;
      const double stand = f.x(i, i ? -3 : 3, 4);
      const Point sole{stand + pose.feet[i].x, pose.feet[i].y};
      f.limb({stand, -9}, {sole.x, sole.y - 2}, 8, {-pose.facing, -0.5}, 2,
             i ? kLavender.base : kLavender.dark);
      f.shoe(sole.x, sole.y, 6, 3, i ? kBrown : Tones(kBrown.dark));
    }
    f.soft([&] {
      // From behind, the cloak covers the body, with the patch and the tail on top. The return
      // leaves just this inner drawing; the head still follows.
      if (away) {
        c.over(kOutline, cloak);
        c.sticker(2, -15, {"p.p.", "pppp", "pppp", ".p.p"}, {{'p', kPlum.light}});  // mended
        c.over(kOutline, [&] { c.strip({{0, -8, 1.5}, {2, -4, 2}, {5, -3, 1}}, kWhite); });
        return;
      }
      c.over(kOutline, [&] { c.ellipse(0, -14.5, 7.8, 7.5, kSilver); });
      c.within({kSilver},
               [&] { c.rect(-9, -10, 18, 2, kBrown.dark), c.rect(f.x(3) - 1, -10, 3, 2, kOrange.base); });
      f.mark({f.x(3), -14}, {"www", "www", ".w."}, {{'w', kWhite.light}});
    });
    if (!away) arm(1);
    f.on({f.x(1), -26}, pose.head, [&] { head(f, away, stance == Stance::hurt); });
  });
  return f.done();
}

// Makes one cycle of steps, walk or run, from a cosine for the stride and a sine for the lift. The
// two feet are half a cycle apart, and hands swing against the foot of the same number.
Poses striding(int frames, double pace, double lean) {
  Poses poses;
  for (int i = 0; i < frames; ++i) {
    const double angle = kTurn * i / frames, swing = pace * std::cos(angle), lift = std::sin(angle);
    // Rounding keeps the body on whole pixels, and adding bounce to the feet puts the standing one
    // back on the ground. At pace 3 with lift 1, the body is at -1, foot 0 at 1 - 3 = -2 and foot
    // 1 at 1, which cancels the rise.
    const double bounce = std::round(std::abs(lift));
    poses.push_back({.at = {0, -bounce},
                     .lean = lean,
                     .feet = {{{swing, bounce - std::max(0.0, pace * lift)},
                               {-swing, bounce + std::min(0.0, pace * lift)}}},
                     .hands = {{{-swing * 0.7, -lean}, {swing * 0.7, -lean}}},
                     .wind = {0.4 * lean + 0.5 * bounce, bounce - 0.5},
                     .eyes = half});
  }
  return poses;
}

// He leans on the stick while he drags the bad leg after him.
Poses limping() {
  // Foot 1 is the bad one: it stays behind, between 2 and 5, and rises by one pixel at most, while
  // foot 0 steps forward with a lift of 2. His eyes screw up in the two poses where foot 1 trails
  // furthest.
  return {{.tall = 0.93,
           .lean = 3,
           .head = {0, 2},
           .feet = {{{0, 0}, {2, 0}}},
           .hands = {{{-4, -1}, {-3, -2}}},
           .eyes = half},
          {.lean = 2,
           .head = {0, 1},
           .feet = {{{-2, -2}, {3, 0}}},
           .hands = {{{-6, -2}, {-3, -3}}},
           .eyes = half},
          {.lean = 3,
           .head = {0, 1},
           .feet = {{{-3, 0}, {5, 0}}},
           .hands = {{{-6, -1}, {-3, -3}}},
           .eyes = tight},
          {.tall = 0.96,
           .lean = 4,
           .head = {0, 2},
           .feet = {{{-1, 0}, {4, -1}}},
           .hands = {{{-5, -1}, {-3, -2}}},
           .eyes = tight}};
}

constexpr Pose kSitting{.feet = {{{-8, -2}, {-10, -2}}}, .hands = {{{-1, -4}, {-4, -1}}}, .eyes = half};

const Album::Page page([] {
  enterClips("kallioNPC",
             {{"Stand", {{.eyes = half}, {.tall = 0.96, .head = {0, 1}, .eyes = closed}}},
              {"Turn", turning()},
              {"Walk", striding(4, 3, 0)},
              {"Run", striding(8, 5, 3)}},
             [](const Pose& pose) { return kallio(pose); });
  // The limp needs the hurt stance, which is no part of a pose, so it is entered apart from the
  // others with its own drawing function.
  enterClips("kallioNPC", {{"SlowWalk", limping()}},
             [](const Pose& pose) { return kallio(pose, Stance::hurt); });
  picture(Sheet::sprites, "kallioNPCCounterAnim_01", [] { return kallio(kSitting, Stance::sitting); });
  clip(Sheet::sprites, "kallioNPCBackCounterAnim_", 3, [](int frame) {
    // In frame 0 he has his back to us with facing 0 and head.y 2; in frame 1 he starts to turn,
    // at 0.6 and 1; in frame 2 he sits towards us with his eyes shut and the plain sitting pose
    // otherwise.
    Pose pose = kSitting;
    if (frame == 2)
      pose.eyes = closed;
    else
      pose.facing = 0.6 * frame, pose.head.y = 2 - frame;
    return kallio(pose, frame == 2 ? Stance::sitting : Stance::sittingAway);
  });
});
}}  // namespace Kallio
