// The giant fire dragon: round, homesick, and good with children. The cats ride on its back, behind the neck.
#include <cmath>

#include "creatures/Parts.h"

namespace Dragon { namespace {
using enum Pose::Eyes;

// The far tones are for the arm and leg on the far side, and give way to the normal ones when the
// dragon faces front and has no far side.
constexpr Tones kScales{kRed.dark, 0xE83858, kRed.light}, kFarScales{kPlum.base, kRed.dark, kRed.dark};
constexpr int kMiddle = 48;  // of its frames, both ways

// `at` is the middle of the top edge: the sticker is 7 wide, hence the 3.5.
void claws(Canvas& c, Point at) { c.sticker(at.x - 3.5, at.y, {"w..w..w", "w..w..w"}, {{'w', kWhite.base}}); }

// `reach`: how far the jaw hangs open.
void head(Figure& f) {
  Canvas& c = f.c;
  const Pose& pose = f.pose;
  const double jaw = pose.reach;
  // The horns come before the skull, which covers their roots. Horn 0 is in plain dark sand, so
  // that it falls behind horn 1.
  for (const int i : {0, 1}) {
    const double x = f.x(i, i ? -6 : 2, 6), back = f.x(i, -1, 0.7);
    c.strip({{x, -6, 2.6}, {x + 3 * back, -12, 1.9}, {x + 2 * back, -17, 0.6}},
            i ? kSand : Tones(kSand.dark));
  }
  // The inside of the mouth is painted first and then framed by the lower jaw and the muzzle. With
  // `jaw` at 0 there is no gap to fill, so it is left out, as is the tongue.
  if (jaw > 0)
    c.polygon({{f.x(-3), 3}, {f.x(16), 4}, {f.x(11), 5 + jaw / 2}, {f.x(14), 8 + jaw}, {0, 9}}, kWine.base);
  // The jaw opens both ways: at 8 the tip of the lower jaw drops from y 8 to 16, while the muzzle
  // rises by a quarter of that, 2.
  c.over(kOutline, [&] { c.strip({{f.x(-1), 7, 4}, {f.x(14), 8 + jaw, 2.6}}, kSand); });
  if (jaw > 0) c.strip({{f.x(3), 5, 1.2}, {f.x(11), 4.5 + jaw * 0.8, 1.5}}, kPink.base);
  // Skull, muzzle and nostrils are laid down in one flat colour and then shaded once, so they read
  // as a single shape without seams.
  c.over(kOutline, [&] {
    c.ellipse(0, -1.5, 11.5, 10, kScales.base);
    c.ellipse(f.x(11), 2.5 - jaw / 4, 9.5, 5.5, kScales.base);
    for (const int side : {-1, 1}) c.ellipse(f.x(14) + side * 3, -2.5 - jaw / 4, 2.4, 2.2, kScales.base);
    c.shade(kScales, 2);
  });
  // Nostril holes and teeth use the same `jaw / 4` as the muzzle. Change it in one place alone and
  // they slide off.
  for (const int side : {-1, 1}) {
    c.sticker(f.x(14) + side * 3 - 1, -2.5 - jaw / 4, {"ee", "ee"}, {{'e', kWine.base}});
    c.sticker(f.x(11) + side * 4 - 1.5, 7.5 - jaw / 4, {"www", ".w."}, {{'w', kWhite.light}});
  }
  const double eyes = f.x(1.5);
  bigEyes(f, {eyes, -3}, 4, 3, kScales.dark);
  // The brows fall from -9 at the inner ends to -7.5 at the outer ones, which makes the sad look.
  // Closed or tight eyes go without them.
  if (pose.eyes == Pose::Eyes::open)  // homesick brows
    for (const int side : {-1, 1}) c.line({eyes + side * 2.5, -9}, {eyes + side * 6.5, -7.5}, kWine.base);
  c.within({kScales}, [&] { c.ellipse(f.x(-4), 3, 2.5, 1.5, kPink.base); });
}

// `play`: how far the wave in its tail has got.
Canvas dragon(const Pose& pose) {
  constexpr int kFloor = 85;
  Figure f(pose, kFloor, kMiddle);
  Canvas& c = f.c;
  // Between -1 and 1. Tail and feet take their movement from this one number, so they keep time
  // with each other.
  const double sway = std::sin(kTurn * pose.play);
  // The exact comparison is sound because the turning clip gives `facing` as a literal 0; a
  // computed value close to 0 would count as a side view.
  const bool isFrontal = pose.facing == 0;
  // Leg 0 is the far one in a side view. The foot moves by half the sway and the thigh not at all,
  // so the leg dangles from the hip; the claws repeat the foot's offset.
  const auto leg = [&](int i) {
    const double x = f.x(i, i ? -9 : 9, 12);
    const Tones scales = i || isFrontal ? kScales : kFarScales;
    c.over(kOutline, [&] {
      c.ellipse(x, 19, 7.5, 8, scales.base);
      c.ellipse(x + f.x(2) + sway / 2, 28, 6, 3.6, scales.base);
      c.shade(scales, 2);
    });
    claws(c, {x + f.x(3) + sway / 2, 30});
  };
  // `hands` moves the hand from its resting place, and the arm stretches after it. In the roar
  // hand 0 has y -8, which lifts it from 5 to -3.
  const auto arm = [&](int i) {
    const double x = f.x(i, i ? 0 : 15, 14);
    const Point hand{x + f.x(7) + pose.hands[i].x, 5 + pose.hands[i].y};
    c.over(kOutline, [&] {
      c.strip({{x, -2, 3.4}, {x + f.x(2), hand.y - 1, 3}, {hand.x, hand.y, 3}},
              i || isFrontal ? kScales : kFarScales);
    });
    c.sticker(hand.x - 2.5, hand.y + 2, {"w.w.w"}, {{'w', kWhite.base}});
  };
  f.whole([&] {
    // With the floor at 85, moving up by 85 - 48 = 37 puts the origin in the middle of the frame.
    // Everything below is measured from there and not from the floor.
    c.placed({.at = {0, kMiddle - kFloor}}, [&] {
      const Point tip{f.x(-40) + sway, 10 + 2 * sway};
      c.polygon({{tip.x - 5, tip.y + 2}, {tip.x + sway, tip.y - 8}, {tip.x + 5, tip.y + 2}}, kOrange);
      // The root of the tail is fixed, the third point moves by `sway` and the tip by twice that
      // in height, so the wave grows towards the end.
      c.strip({{f.x(-14), 15, 8}, {f.x(-28), 23, 4.5}, {f.x(-38), 20 + sway, 2.6}, {tip.x, tip.y + 2, 1.4}},
              kScales);
      // Angles run over the back, from nearly upright at -1.25 to below the middle at 0.35. Each
      // spike stands on radius 19 and ends at 26. The body, about 21 in radius, is drawn later and
      // hides the feet of the spikes.
      for (const double angle : {-1.25, -0.85, -0.45, -0.05, 0.35}) {  // the crest
        const auto at = [&](double turn, double radius) {
          return Point{f.x(-1 - radius * std::cos(angle + turn)), 4 + radius * std::sin(angle + turn)};
        };
        c.polygon({at(-0.17, 19), at(0.05, 26), at(0.17, 19)}, kOrange);
      }
      leg(0);
      if (!isFrontal) arm(0);
      // Neck, throat and head all start from this point, so when `pose.head` moves the skull the
      // neck stretches along and no gap opens.
      const Point skull{f.x(13) + pose.head.x, -26 + pose.head.y};
      c.over(kOutline, [&] {
        c.ellipse(f.x(-1), 4, 21, 20.5, kScales.base);
        c.strip({{f.x(5), -6, 11}, {skull.x, skull.y + 4, 7}}, kScales.base);
        c.shade(kScales, 3);
      });
      dye(c, kScales, kSand, [&](Color color) {
        c.ellipse(f.x(9), 8, 13, 16, color);
        c.strip({{f.x(10), -2, 7}, {skull.x + f.x(3), skull.y + 8, 4}}, color);
      });
      // Eight creases, from y -14 to 21, each sagging by 2 in the middle to make the belly look
      // round. Drawing within the sand keeps the overlong ends off the scales.
      c.within({kSand.base, kSand.light}, [&] {
        for (int y = -14; y < 24; y += 5)
          c.strip({{f.x(9) - 14, y - 1.5, 0.5}, {f.x(9), y + 0.5, 0.5}, {f.x(9) + 14, y - 1.5, 0.5}},
                  kSand.dark);
      });
      c.within({kScales.base}, [&] {
        for (const Point at : {Point{8, -9}, {14, -4}, {9, -1}, {16, 3}, {10, 6}})
          c.sticker(f.x(-at.x) - 2, at.y, {"d..d", ".dd."}, {{'d', kScales.dark}});
      });
      // Facing front, limbs 0 belong before the belly just like limbs 1. In a side view they stay
      // behind the body, where they were drawn before it.
      if (isFrontal) leg(0), arm(0);
      leg(1);
      arm(1);
      c.placed({.at = skull, .angle = pose.lean}, [&] { head(f); });
    });
  });
  return f.done();
}

// From its shoulder to the right: up, spread, down, and folded on the way back.
Canvas wing(int frame) {
  // `wrist` is measured from the shoulder, `first` and `last` from the wrist. The shoulder sits at
  // (8, 32) of a 48 by 60 canvas: in the second frame the wing tip lies at -12 - 18 = -30, so just
  // 2 from the top edge.
  constexpr struct {
    Point wrist, first, last;
  } kBeat[] = {{{9, -9}, {19, -13}, {9, 13}},
               {{6, -12}, {9, -18}, {17, 7}},
               {{11, -4}, {22, -3}, {1, 16}},
               {{10, 4}, {18, 13}, {-5, 15}}};
  const auto& [wrist, first, last] = kBeat[frame];
  Canvas c(48, 60);
  c.placed({.at = {8, 32}}, [&] {
    // The skin between shoulder and wrist goes under the feathers of the fan. The bones come after
    // both, so they lie on top.
    c.polygon({{-1, 0},
               wrist,
               {wrist.x + last.x, wrist.y + last.y},
               {wrist.x / 2 + last.x / 4, wrist.y / 2 + last.y / 2 + 2}},
              kOrange.dark);
    fan(c, wrist, {.first = first, .last = last, .rays = 4, .notch = 0.72}, kOrange, kRed.dark);
    c.strip({{-3, 2, 2.6}, {wrist.x, wrist.y, 1.8}}, kScales);
    c.strip({{wrist.x, wrist.y, 1.8}, {wrist.x + first.x, wrist.y + first.y, 0.7}}, kScales);
    c.polygon({{wrist.x - 2, wrist.y - 1}, {wrist.x - 1.5, wrist.y - 5}, {wrist.x + 1, wrist.y - 1}},
              kWhite.base);
  });
  c.outline();
  return c;
}

// Draws `count` + 1 links, both ends included. `count` must be above 0, since it divides.
void links(Canvas& c, Point from, Point to, double sag, int count) {
  // The even links, seen flat with a hole, are all drawn first. The odd ones, seen edge on, then
  // go over them, so each seems to pass through its neighbours.
  for (const int edgewise : {0, 1})
    for (int i = edgewise; i <= count; i += 2) {
      const double t = double(i) / count;
      // The term `4 * sag * t * (1 - t)` is 0 at both ends and `sag` halfway. For the belly chain
      // link 6 of 12 has t 0.5 and lands at (26, 10), 6 below the ends.
      const double x = rounded(std::lerp(from.x, to.x, t)),
                   y = rounded(std::lerp(from.y, to.y, t) + 4 * sag * t * (1 - t));
      if (edgewise) {
        c.ellipse(x, y, 1.6, 1.6, kGrey.base);
      } else {
        c.ellipse(x, y, 2.6, 2.6, kSilver);
        c.rect(x - 1, y - 1, 2, 2, kOutline);
      }
    }
}

// Around the belly and down to the stake, with a padlock and the price.
Canvas chain() {
  Canvas c(64, 36);
  links(c, {5, 4}, {47, 4}, 6, 12);
  links(c, {33, 11}, {44, 29}, 2, 6);
  // The padlock covers the place where the second chain leaves the first, so it must come after
  // both.
  c.over(kOutline, [&] { c.rect(28, 10, 8, 7, kYellow); });
  c.sticker(31, 12, {"ee", "ee", "e."}, {{'e', kOutline}});
  c.line({17, 10}, {17, 14}, kWhite.dark);
  c.over(kOutline, [&] { c.polygon({{17.5, 13}, {21, 16}, {21, 22}, {14, 22}, {14, 16}}, kWhite.base); });
  c.sticker(15, 17, {"r.rrr", "r.r.r", "r.rrr"}, {{'r', kRed.base}});
  c.outline();
  return c;
}

Canvas stake() {
  Canvas c(16, 14);
  c.ellipse(6, 4.5, 3.8, 3.5, kSilver);
  // Clears the hole of the ring. It has to follow the silver and come before the outline.
  c.ellipse(6, 4.5, 1.6, 1.4, kClear);
  c.polygon({{3, 7}, {10, 7}, {12, 13}, {1, 13}}, kGrey);
  c.rect(4, 10, 1, 1, kSilver.light), c.rect(8, 10, 1, 1, kSilver.light);
  c.outline();
  return c;
}

Poses hovering() {
  Poses poses;
  for (int i = 0; i < 6; ++i) {
    // 1 in frames 2 to 4 and 0 otherwise, so head and hands dip together. `play` stops at 5/6, so
    // that the first frame is not shown twice when the clip repeats.
    const double sink = i >= 2 && i <= 4;
    poses.push_back({.head = {0, sink}, .hands = {{{0, sink}, {0, sink}}}, .play = i / 6.0});
  }
  return poses;
}

// It draws breath, and then its head shakes with the noise. `lean` tips the head up.
Poses roaring() {
  Poses poses{{.lean = -0.15, .head = {4, 1}, .eyes = closed}};
  // Odd frames pull the head back by 1 and open the jaw by 1 more. `play` rises by a quarter each
  // frame, so the tail goes faster than in `hovering`, where it rises by a sixth.
  for (int i = 0; i < 8; ++i)
    poses.push_back({.lean = 0.25,
                     .head = {-1.0 - i % 2, -2},
                     .hands = {{{-2, -8}, {-1, -7}}},
                     .play = i / 4.0,
                     .reach = 8.0 + i % 2,
                     .eyes = tight});
  poses.push_back({.reach = 2, .eyes = closed});
  return poses;
}

const Album::Page page([] {
  enterClips("fireDragonNPC",
             {{"Stand", hovering()},
              {"Roar", roaring()},
              {"Turn", {{.facing = 0.5}, {.facing = 0, .head = {0, 2}}, {.facing = -0.5}}}},
             dragon);
  // The 4 must match the rows of `kBeat`, which `wing` indexes without a check.
  clip(Sheet::sprites, "giantFireDragonEnemyWingAnim_", 4, wing);
  picture(Sheet::sprites, "fireDragonChainImage1", chain);
  picture(Sheet::sprites, "fireDragonChainImage2", stake);
});
}}  // namespace Dragon
