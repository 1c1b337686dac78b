// The royals are llamas, who look down on everything. Their king is an old lion.
#include "Folk.h"

namespace Court { namespace {
using enum Pose::Eyes;
using enum Pose::Mouth;

// Draws in head-local coordinates, with the centre of the skull at the origin and `size` as its
// half width. The two callers differ by half a unit (5.5 for the royal, 5 for the child), so an
// offset changed here has to suit both.
void llamaHead(Figure& f, double size, Tones wool) {
  Canvas& c = f.c;
  // Both ears are shifted by the same 1, so at size 5.5 their roots lie at x -2.85 and 4.85.
  // `wind.x` is added to the upper two points but not to the root, so the ears bend without coming
  // loose. They come before the skull, which then covers the roots.
  for (const int side : {-1, 1})
    c.strip({{side * size * 0.7 + 1, -2, 1.2},
             {side * size + 1 + f.pose.wind.x, -size, 1.5},
             {side * size * 0.9 + 1 + f.pose.wind.x, -size - 3, 0.7}},
            wool);
  c.ellipse(0, 0, size, size - 0.8, wool);
  f.eyes({f.x(1), -1}, 2.5, kLavender.light);
  c.over(wool.dark, [&] { c.ellipse(f.x(size - 1.5), 3.2, 3.4, 2.2, kPeach.base); });
  // Every mouth other than `cry` gets the same small sticker, so a new mouth in a pose shows
  // nothing new here until it has its own branch.
  if (f.pose.mouth == cry)
    f.mouth({f.x(size - 2), 2.5});
  else
    c.sticker(f.x(size - 0.5) - 1, 2, {"ee.", "...", ".rr"}, {{'e', kPlum.base}, {'r', kRed.base}});
}

// `play` flutters her fan.
Canvas royal(const Pose& pose) {
  return folk(
      pose,
      [&](Figure& f, Canvas& c) {
        feet(f, 3, kYellow);
        f.soft([&] {
          // The hem and the pearls must move by the same amount. With `wind.x` 0.5 the swing is 1
          // and the hem runs from -10 to 13, while the shoulders stay put.
          const double swing = pose.wind.x * 2;
          // The neck ends at y -31 and the head is hung at -32, so change both together. Its lower
          // end disappears under the gown and collar drawn later.
          c.rod({0, -20}, {-0.5, -31}, 2.6, kWhite);
          part(c, [&] {
            c.polygon({{-3, -15}, {3, -15}, {9, -11}, {12 + swing, -2}, {-11 + swing, -2}, {-8, -11}}, kPink);
          });
          // The panel and pearls are drawn within the pink of the gown, so they must follow it.
          // The collar reaches down to -14 and hides the panel's top edge at -15.
          c.within({kPink}, [&] {
            c.polygon({{f.x(1), -15}, {f.x(3) + 5, -2}, {f.x(3) - 5, -2}}, kPink.light);
            // Eight pearls, from x -10 to 11. A step of 3 against a width of 2.8 keeps them just
            // apart.
            for (int x = -10; x < 13; x += 3) c.ellipse(x + swing, -2.5, 1.4, 1.4, kWhite.light);
          });
          part(c, [&] { c.polygon({{-5, -21}, {5, -21}, {2, -14}, {-2, -14}}, kPlum); });
          part(c, [&] { c.rod({-5, -22}, {5, -22}, 1.4, kSnow); });
          c.rect(-3, -25, 5, 1, kRed.base);
        });
        f.on({-0.5, -32}, pose.head, [&] {
          llamaHead(f, 5.5, kWhite);
          // The skull's half height is 5.5 - 0.8 = 4.7, so -5 sets the crown right on top of it.
          // The child's crown at -4 follows from 4.2 in the same way.
          c.placed({.at = {0.5, -5}}, [&] { crown(c, 3, 4, kYellow); });
        });
        // Fan and hand share this one point, so the fan stays in her grip whatever the pose does
        // with the hand. The hand is drawn last, to close over the handle.
        const Point grip = handAt(f, 0, {-8, -16});
        // The fan's tip is at its own origin, so it turns about the grip: `play` 0 gives an angle
        // of -0.6, 0.5 gives -0.2 and 1 gives 0.2.
        c.placed({.at = grip, .angle = -0.6 + pose.play * 0.8}, [&] {
          part(c, [&] { c.polygon({{0, 0}, {-5, -6}, {-2, -8}, {2, -8}, {5, -6}}, kTeal); });
          // `x * 1.0` is needed because braces refuse to narrow a non-constant int to a double.
          for (const int x : {-2, 2}) c.line({0, -1}, {x * 1.0, -7}, kMint.light);
        });
        hand(f, grip, kWhite);
      },
      44, 20);
}

// Has the signature that `folk` expects, so `childOnFoot` hands it over as it is, while `rider`
// calls it inside the horse's own placement. It must therefore read its pose from `f.pose`.
void child(Figure& f, Canvas& c) {
  feet(f, 2.5, kRed);
  f.soft([&] {
    part(c, [&] { c.polygon({{-3, -11}, {4, -11}, {6, -2}, {-5, -2}}, kBlue); });
    c.rect(-5, -4, 11, 2, kWhite.light);
  });
  f.on({0, -15}, f.pose.head, [&] {
    // The test for `cry` matches the one in `llamaHead`, so the wool reddens in the same frames in
    // which the mouth opens.
    llamaHead(f, 5, f.pose.mouth == cry ? Tones(kRed.light, kPink.base, kPink.light) : kWhite);
    // A `wind.y` of -1 puts the crown at -6 instead of -4, so it jumps off the head in the second
    // angry frame.
    c.placed({.at = {0.5, -4 + 2 * f.pose.wind.y}}, [&] { crown(c, 3, 4, kYellow); });
  });
  for (const int i : {0, 1}) hand(f, handAt(f, i, {i ? 4.0 : -6, -7}), kRed);
}

Canvas childOnFoot(const Pose& pose) { return folk(pose, child); }

// On a rocking horse, which `play` rocks.
Canvas rider(const Pose& pose) {
  return folk(pose, [&](Figure& f, Canvas& c) {
    // Horse and child are both drawn inside this placement, so they tilt as one: by -0.1 and 0.1
    // in the two walking frames.
    c.placed({.at = {0, -1}, .angle = pose.play * 0.1}, [&] {
      // The runner shortens as the horse turns to the front: half its length is 12 at `facing` 1,
      // 8.5 at 0.5 and 5 at 0. The legs are fractions of it, so they stay on the runner.
      const double half = 5 + 7 * pose.facing;
      c.strip({{-half, -3, 0.8}, {0, -0.5, 0.9}, {half, -3, 0.8}}, kRed.base);
      for (const int side : {-1, 1}) c.rod({side * half * 0.4, -6}, {side * half * 0.55, -2}, 1, kWood.dark);
      c.strip({{f.x(-8), -8, 1}, {f.x(-12), -8, 1.5}, {f.x(-13), -5, 0.6}}, kBrown.dark);
      part(c, [&] { c.rod({f.x(6), -7}, {f.x(-7), -7}, 2.5, kWood); });
      // The child goes between the body and the neck of the horse, so that the neck passes in
      // front of the rider.
      c.placed({.at = {f.x(-3), -3}}, [&] { child(f, c); });
      part(c, [&] {
        c.strip({{f.x(6), -7, 2}, {f.x(8), -12, 2.3}}, kWood),
            c.strip({{f.x(8), -13, 2.2}, {f.x(12), -11, 1.6}}, kWood);
      });
      c.dot(f.x(9), -13, kOutline), c.rect(f.x(7), -17, 2, 2, kBrown.dark);
    });
  });
}

// He counts the stars with his sceptre.
Canvas king(const Pose& pose) {
  return folk(pose, [&](Figure& f, Canvas& c) {
    f.soft([&] {
      c.polygon({{-5, -13}, {5, -13}, {9, -5}, {14, 0}, {-7, 0}}, kRed);
      part(c, [&] { c.polygon({{-4, -12}, {1, -12}, {1, -3}, {14, -2}, {14, 0}, {-5, 0}}, kWhite); });
      // The first spot must name its type: the list takes its element type from it, and the bare
      // braces after it convert to that.
      for (const Point spot : {Point{-2, -5}, {-3, -2}, {3, -1}, {8, -1}}) c.dot(spot.x, spot.y, kOutline);
    });
    f.on({1, -16}, pose.head, [&] {
      part(c, [&] {
        // Nine tufts at steps of 0.698 radians make 6.28, a full circle. Each reaches from 3.2 to
        // 9.6 out, and the face drawn next covers the inner ends.
        for (int i = 0; i < 9; ++i)
          c.placed({.angle = i * 0.698}, [&] { c.ellipse(0, 6.4, 2.5, 3.2, kBrown.base); });
      });
      c.ellipse(f.x(1), 0, 6, 5.6, Tones(kOrange.base, kOrange.light, kYellow.light));
      f.eyes({f.x(2), -1}, 2.5, kOrange.base);
      c.sticker(f.x(2) - 3, 1, {"..bb..", "wwwwww", "wweeww", ".wwww.", "..ww.."},
                {{'w', kWhite.light}, {'b', kBrown.dark}, {'e', kStone.base}});
      c.placed({.at = {0, -6}}, [&] { crown(c, 5, 7, kYellow); });
    });
    // `play` raises the grip from y -8 to -12 at 1. Rod and star are placed from the grip, so they
    // rise with it.
    const Point grip = handAt(f, 0, {-10.5, -8 - 4 * pose.play});
    part(c, [&] {
      c.rod({grip.x, grip.y + 3}, {grip.x - 1, grip.y - 9}, 0.6, kYellow.base);
      // The star is 5 wide, so starting at 3.5 left of the grip centres it on the tip of the rod,
      // 1 to the left. Its four rows end at -9, where the rod begins.
      c.sticker(grip.x - 3.5, grip.y - 13, {"..y..", "yyyyy", ".yyy.", ".y.y."}, {{'y', kYellow.light}});
    });
    hand(f, grip, kOrange);
  });
}

const Album::Page page([] {
  Poses fanning, turn = turningRound();
  // `play` runs 0, 1, 0, 1, 0, 1, 0, so the fan rests for two frames where the clip starts over.
  // Her eyes are half open in the first frame and closed in the other six.
  for (int i = 0; i < 7; ++i) fanning.push_back({.play = i % 2 * 1.0, .eyes = i ? closed : half});
  for (Pose& pose : turn) pose.eyes = half;
  // Designated initialisers must keep the order in which `Pose` declares its members, so a new
  // field cannot just go at the end of a line.
  enterFolk("royalNPC", royal,
            {{"Stand", fanning},
             {"Turn", turn},
             {"Walk",
              {{.lean = 1, .feet = {{{-2, 0}, {2, 0}}}, .wind = {0.5, 0}, .eyes = half},
               {.at = {0, -1}, .feet = {{{2, 1}, {-3, 1}}}, .play = 0.5, .wind = {-0.5, 0}, .eyes = half}}}});
  enterStanding("royalChildNPC", childOnFoot);
  enterFolk("royalChildNPC", childOnFoot,
            {{"Angry",
              {{.tall = 0.92, .hands = {{{-2, -3}, {4, 1}}}, .eyes = stern, .mouth = cry},
               {.at = {0, -2},
                .feet = {{{-2, -1}, {2, 0}}},
                .hands = {{{-2, 1}, {4, -4}}},
                .wind = {0, -1},
                .eyes = tight,
                .mouth = cry}}}});
  enterFolk("royalChildNPCRide", rider,
            {{"Walk", {{.play = -1}, {.play = 1, .wind = {1, 0}, .eyes = happy}}}, {"Turn", turningRound()}});
  enterStanding("goldKingNpc", king);
});
}}  // namespace Court
