// What stands on the ground: mushrooms, clods and the pot.
#include <numbers>

#include "Album.h"

namespace Grounded { namespace {
// A smaller top means a higher cap. The bounce poses fill these fields by position, so their order
// matters.
struct Spring {
  double top = 2, width = 7, lean = 0;  // of the cap
};

// Its stem is pleated like a bellows.
Canvas mushroom(const Spring& pose, bool hasSnow = false) {
  // The brim is six below the top but stops at row 13. Pressed down to a top of 9, the cap is
  // therefore squashed to four rows instead of six.
  const double brim = std::min(pose.top + 6, 13.0), middle = 8 + pose.lean;
  // The cap has a canvas of its own because it is drawn as a whole ellipse, whose lower half must
  // be cut off without harming the stem.
  Canvas c(16, 16), cap(16, 16);
  // Odd rows are narrower and darker, which makes the pleats. Only the three rows below the brim
  // follow the lean, so the foot stays in place.
  for (int y = 14; y >= brim; --y) {
    const int half = y % 2 ? 2 : 3, x = 8 + (y < brim + 3) * pose.lean;
    c.rect(x - half, y, 2 * half, 1, y % 2 ? kPeach.dark : kWhite.base);
  }
  c.rect(4, 14, 8, 1, kPeach.base);

  cap.ellipse(middle, brim - 1, pose.width, brim - 1 - pose.top, kPink.base);
  cap.onArt([&] {
    cap.rect(middle + pose.width - 2.5, 0, 4, 16, kPink.dark);
    for (int x = 0; x < 16; ++x) cap.dot(x, brim - 1, x % 2 ? kPlum.light : kPink.dark);
    cap.ellipse(middle - 2, pose.top + 0.5, 3.5, 1.5, kPink.light);
    for (const auto [x, y] : {Point{-5, -3}, {-1, -3}, {1, -5}, {3, -3}})
      cap.rect(middle + x, brim + y, 2, 1, kWhite.light);
  });
  // The snow drops by one row at columns 3 and 12 and by two at 2 and 13, and hangs one deeper at
  // 5, 9 and 13. Its columns are fixed, which fits the breathing poses, as they neither lean nor
  // change width.
  for (int x = 2; hasSnow && x < 14; ++x) {
    const int top = pose.top - 1 + (x < 4 || x > 11) + (x < 3 || x > 12), depth = 3 + (x % 4 == 1);
    cap.rect(x, top, 1, depth, kSnow.base);
    cap.dot(x, top, kSnow.light);
    cap.dot(x, top + depth - 1, kSnow.dark);
  }
  c.stamp(cap.cropped(0, 0, 16, brim), 0, 0);
  // Outlined after the stamp, so that cap and stem share one contour.
  c.outline(kThingOutline);
  return c;
}

constexpr Spring kBreath[] = {{}, {.top = 3}};
// The swings between low and high get smaller: tops of 9, 1, 6, 1, 3, 2 and 3. The last pose
// equals the second one of the breath.
constexpr Spring kBounce[] = {{9, 7.4}, {1, 5.5}, {6}, {1, 6, -1}, {3, 6, 1}, {2, 6.5, -0.5}, {3}};

void heap(Canvas& c, double x, double width, double height) {
  // The middle is on the bottom edge of a canvas 32 high, so the upper half alone is seen, and a
  // height of 9 peaks at row 23.
  c.ellipse(x, 32, width, height, {kBrown.base, kBrown.light, kWood.base});
}

// The origin is near the tip of the blade, so a place says where the shovel digs and it tilts
// about that point.
void shovel(Canvas& c, const Place& place) {
  c.placed(place, [&] {
    c.rect(-1, -17, 2, 12, kWood.base);
    c.rect(-2.5, -19, 5, 2, kRed.base);
    c.polygon({{-3.5, -7}, {3.5, -7}, {3.5, -2}, {0, 1}, {-3.5, -2}}, kSilver);
  });
}

// Somebody has marked it with a cross, and something glitters in it.
Canvas clod() {
  Canvas c(24, 32);
  heap(c, 6, 5, 4), heap(c, 18, 5, 5), heap(c, 12, 7.5, 9);
  c.specks(kBrown.light, kBrown.base, 0.08, 2);
  c.outline(kThingOutline);
  c.pixels(9, 26, {"ww.ww", ".www.", ".www.", "ww.ww"}, {{'w', kWhite.base}});
  c.pixels(16, 21, {"..y..", "..y..", "yywyy", "..y..", "..y.."}, {{'y', kYellow.base}, {'w', kWhite.light}});
  return c;
}

// The shovel is raised, goes in and throws the earth out. A hole is left.
Canvas digging(int frame) {
  constexpr Place kStrokes[] = {{{10, 21}, 0.3}, {{11, 30}, 0.15}, {{5, 21}, 0.95}};
  Canvas c(24, 32);
  // Drawn before the earth, which then hides the blade. There are three strokes for four frames;
  // the last frame shows the hole alone.
  if (frame < 3) shovel(c, kStrokes[frame]);
  if (frame < 2) {
    // The middle sinks from 9 to 6 while the sides rise by one.
    heap(c, 6, 5, 4 + frame), heap(c, 18, 5, 5 + frame), heap(c, 12, 7.5, 9 - 3 * frame);
  } else {
    c.rect(5, 30, 14, 2, kWine.base);
    heap(c, 4, 3.2, 4), heap(c, 20, 3.2, 3);
  }
  if (frame == 2)
    for (const auto [x, y, size] : {Knot{5, 14, 2.6}, {11, 8, 1.6}, {3, 7, 1.2}, {16, 24, 1.5}})
      c.ellipse(x, y, size, size, kBrown.light);
  c.outline(kThingOutline);
  return c;
}

// Fish soup. The fish is too long for the pot.
Canvas pot(int frame) {
  // Eight frames make a full turn, so whatever follows it loops.
  const double turn = frame * std::numbers::pi / 4, wag = std::sin(turn);
  Canvas c(32, 32);
  c.strip({{7, 30, 1.4}, {25, 29, 1.4}}, kBrown);
  for (const int side : {-1, 1}) {
    c.strip({{16.0 + 8 * side, 22, 1.4}, {16.0 + 11 * side, 30, 1}}, kGrey.dark);
    c.strip({{16.0 + 11 * side, 13, 1}, {16.0 + 14 * side, 15, 1}, {16.0 + 11 * side, 18, 1}}, kGrey.base);
  }
  c.over(kThingOutline, [&] { c.ellipse(16, 17, 11.5, 8.5, {kCoal.light, kGrey.dark, kGrey.base}); });
  c.placed({.at = {20, 10}, .angle = 0.3 + 0.2 * wag}, [&] {
    c.polygon({{-2.5, 0}, {2.5, 0}, {1, -4}, {4, -8}, {0, -6.5}, {-4, -8}, {-1, -4}}, kBlue);
  });
  // The soup covers the root of the tail, and the rim drawn later covers the edge of the soup.
  c.ellipse(15, 10, 9, 2.2, kOrange.base);
  // A bubble grows from 0.6 to 2.7 in four frames, then a new one starts further right.
  const double bubble = frame % 4 * 0.7 + 0.6;
  c.ellipse(frame < 4 ? 10 : 14, 8, bubble, bubble, kOrange.light);
  c.over(kThingOutline, [&] { c.rect(4, 10, 24, 2, kGrey.light), c.rect(4, 11, 24, 1, kGrey.base); });
  c.outline(kThingOutline);
  c.rect(8, 15, 1, 3, kGrey.light);
  // The middle flame comes last, to stand in front of its neighbours. The flames flicker at twice
  // the turn and so repeat after four frames.
  for (const int i : {0, 2, 1}) {
    const double x = 11 + 5 * i, height = 6.5 + (i == 1) * 2 + 1.6 * std::sin(2 * turn + 2.2 * i);
    const double tip = x + std::cos(2 * turn + i);
    c.strip({{x, 27.5, 2.8}, {x, 26, 2.4}, {tip, 29 - height, 0.5}}, kOrange.base);
    c.strip({{x, 28, 1.4}, {tip, 32 - height, 0.5}}, kYellow.base);
  }
  c.rect(11 + wag, 5 - frame * 0.7, 2, 1 + (frame < 5), kWhite.base);
  return c;
}

const Album::Page pages([] {
  clip(Sheet::sprites, "mushroomCollisionSpriteStandAnim_", 2,
       [](int frame) { return mushroom(kBreath[frame]); });
  clip(Sheet::sprites, "mushroomCollisionSpriteStandSnowAnim_", 2,
       [](int frame) { return mushroom(kBreath[frame], true); });
  clip(Sheet::sprites, "mushroomCollisionSpriteBounceAnim_", std::size(kBounce),
       [](int frame) { return mushroom(kBounce[frame]); });
  clip(Sheet::sprites, "clodCollisionStandAnim_", 1, [](int) { return clod(); });
  clip(Sheet::sprites, "clodCollisionShowelAnim_", 4, digging);
  clip(Sheet::sprites, "potCollisionSpriteAnim_", 8, pot);
});
}}  // namespace Grounded
