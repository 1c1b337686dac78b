// Kallio's knights: young dogs in helmets that they have still to grow into.
#include "Folk.h"

namespace Knights { namespace {
using enum Pose::Eyes;

// With none, the hand is still drawn, but empty.
enum class Weapon { none, lance, snowball, spoon };

// `reach` lowers the weapon, from upright at 0 to level at 1. `play` wags the tail.
Canvas knight(const Pose& pose, Tones colours, Weapon weapon) {
  return folk(pose, [&](Figure& f, Canvas& c) {
    // The tail comes first, so the body hides its root. Just the tip answers to play: at 0.5 it
    // moves from 10 to 12.
    c.strip({{4, -5, 1.2}, {9, -6, 1.5}, {10 + 4 * pose.play, -10, 0.7}}, kWood);
    feet(f, 3, kGrey, 5);
    f.soft([&] {
      part(c, [&] { c.polygon({{-4, -12}, {5, -12}, {6, -3}, {-5, -3}}, colours); });
      c.rect(-5, -5, 11, 1, kBrown.dark), c.rect(f.x(1) - 1, -5, 2, 1, kYellow.base);
    });
    f.on({0, -15}, pose.head, [&] {
      // The plume lies behind the helmet, so it is drawn before it. Its root is fixed and the wind
      // carries the loose end.
      c.strip(
          {{0, -8, 1}, {2, -11.5, 2}, {6 + pose.wind.x, -11.5, 2}, {9 + pose.wind.x, -8 + pose.wind.y, 0.8}},
          colours);
      ball(c, 0, -1.5, 7, 7, kSilver);
      c.over(kGrey.dark, [&] { c.ellipse(f.x(2), 1, 5, 4, kWood.base); });
      f.eyes({f.x(2), 0}, 2.5, kWood.dark);
      c.ellipse(f.x(4.5), 3.6, 3.4, 1.8, kWhite.base),
          c.sticker(f.x(7) - 1, 2, {"ee", "e."}, {{'e', kOutline}});
      part(c, [&] {
        c.sticker(f.x(3) - 5.5, -7, {".sssssssss.", "sdsdsdsdsss", "sssssssssyy"},
                  {{'s', kSilver.light}, {'d', kGrey.dark}, {'y', kOrange.base}});
      });
      part(c, [&] { c.strip({{5.5, -1, 1.3}, {7 + pose.wind.x, 4 + pose.wind.y, 1.7}}, kBrown); });
    });
    const Point grip = handAt(f, 0, {-10.5, -7});
    // The weapon is drawn upright round the grip and then turned as a whole, by a quarter turn
    // (1.571 radians) when reach is 1. The hand is painted after it, over the shaft.
    c.placed({.at = grip, .angle = -1.571 * pose.reach}, [&] {
      part(c, [&] {
        if (weapon == Weapon::snowball) c.ellipse(-0.5, -4, 3.4, 3.4, kSnow);
        if (weapon == Weapon::spoon)
          c.rod({0, 2}, {0, -4}, 0.6, kWood.base), c.ellipse(0, -6, 1.8, 2.4, kWood);
        if (weapon != Weapon::lance) return;
        // A levelled lance is shortened from 21 to 16. The stripes follow the length: at 21 they
        // start at -6, -11 and -16, at 16 the last of these falls away.
        const double length = 21 - 5 * pose.reach;
        c.rod({0, 6}, {0, -2}, 0.6, kWood.dark),
            c.polygon({{-2.5, -2}, {0, -length - 2}, {2.5, -2}}, kWhite.base);
        c.within({kWhite.base}, [&] {
          for (int y = -6; y > -length; y -= 5) c.rect(-3, y, 6, 2, colours.base);
        });
      });
    });
    hand(f, grip, kSilver);
  });
}

DrawFolk of(Tones colours, Weapon weapon) {
  return [=](const Pose& pose) { return knight(pose, colours, weapon); };
}

// One lies on his back, the other on his nose.
Canvas beaten(int frame) {
  // The picture is turned by three quarters or by one, then trimmed, so that the placing below
  // goes by the knight himself and not by the empty space round him.
  const Canvas lying =
      knight({.hands = {{{4, 0}}}, .eyes = dizzy}, kBlue, Weapon::none).turned(frame ? 3 : 1).trimmed();
  Canvas c(32, 36);
  // He is centred across the canvas and his lowest row is set at 34, one above the last: a height
  // of 20 gives a top of 15.
  c.stamp(lying, (32 - lying.width()) / 2, 32 - lying.height() + 3);
  return c;
}

const Album::Page page([] {
  enterStanding("redKnightNpc", of(kRed, Weapon::snowball));
  for (const auto& [name, weapon] :
       {std::pair{"blueKnightNpc", Weapon::lance}, {"blueUnarmedKnightNpc", Weapon::spoon}}) {
    // Standing and turning come from here; the walk is entered separately under the same name, and
    // the red knight has none.
    enterStanding(name, of(kBlue, weapon));
    enterFolk(name, of(kBlue, weapon), {{"Walk", walking(1.5)}});
  }
  // Works on its own copy of the poses. The values are set, not added, so the swing of hand 0 from
  // walking is lost and the lance stays steady, while feet and height keep their motion.
  const auto levelled = [](Poses poses) {
    for (Pose& pose : poses) pose.at.x = 3, pose.hands[0] = {9, 1}, pose.reach = 1, pose.eyes = stern;
    return poses;
  };
  enterFolk("blueKnightNpcAttack", of(kBlue, Weapon::lance),
            {{"Stand", levelled({{.tall = 0.9}, {.tall = 0.96}})}, {"Walk", levelled(walking(3))}});
  clip(Sheet::sprites, "blueKnightNpcDeadAnim_", 2, beaten);
});
}}  // namespace Knights
