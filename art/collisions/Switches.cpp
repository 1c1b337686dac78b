// Signs, levers and gates.
#include "collisions/Ironwork.h"

namespace Switches { namespace {
using namespace Kit;
using namespace Ironwork;

// Its question mark hops.
Canvas sign(int frame) {
  return outlined(16, 16, [&](Canvas& c) {
    c.rect(7, 11, 2, 5, kBrown.base);
    c.rect(1, 1, 14, 11, kWood), c.rect(2, 2, 12, 9, kWhite.base);
    // Seven rows high, the mark covers rows 3 to 9 at rest and 2 to 8 in its hop, so it stays on
    // the white field of rows 2 to 10 both times.
    paint(c, 5, 3 - frame, ".2222. 22..22 ...221 ..221. ..11.. ...... ..22..", frame ? kRed : kPlum);
  });
}

Canvas roadSign(int frame) {
  return outlined(24, 32, [&](Canvas& c) {
    c.rect(10, 4, 4, 28, kBrown);
    c.over(kThingOutline, [&] { c.rect(1, 7, 22, 13, kWood); });
    // The arrow's points are relative to this spot, so the one added pixel nudges it as a whole.
    c.placed({.at = {11.0 + frame, 13.5}}, [&] {
      c.polygon({{8, 0}, {2, -5}, {2, -1.5}, {-7, -1.5}, {-7, 1.5}, {2, 1.5}, {2, 5}}, kRed.base);
    });
    for (const double x : {2, 21}) c.dot(x, 9, kBrown.dark), c.dot(x, 17, kBrown.dark);
  });
}

// Same canvas size as the road sign, and its left edge is that of the post, so it can take the
// sign's place without a shift.
Canvas stump() {
  return outlined(24, 32, [](Canvas& c) {
    c.polygon({{10, 32}, {10, 22}, {12, 26}, {15, 23}, {14, 32}}, kBrown);
    paint(c, 10, 23, "T.... Tt..T .ttT.");
  });
}

struct Lever {
  const char* name;
  int width, knob, top;  // the knob's size, and its top when it rests
  Tones base;
};
constexpr Lever kPlain{"lever", 32, 9, 4, kOrange}, kBig{"leverBig", 42, 12, 5, kPink},
    kTimed{"leverTimed", 32, 9, 4, kBlue};

Canvas knob(int size, Tones glass) {
  return outlined(
      size, size,
      [&](Canvas& c) {
        // The 0.9 leaves room for the outline within the square: a knob of 9 gets a radius of 3.6.
        ball(c, {size / 2.0, size / 2.0}, size / 2.0 - 0.9, glass);
        c.dot(size / 3, size / 3, kWhite.light);
      },
      kOutline);
}

// It leans to side -1, 0 or 1.
Canvas lever(const Lever& kind, int side) {
  const double middle = kind.width / 2.0;
  // The knob travels over the full width that it leaves free: with 32 and 9 it starts at column 0,
  // 11 or 23. Upright it reaches row 0, and leaning it sinks to the kind's own top.
  const int left = (kind.width - kind.knob) * (side + 1) / 2, top = side ? kind.top : 0;
  Canvas c = outlined(
      kind.width, 20,
      [&](Canvas& c) {
        // The rod goes first, since the base has to cover its foot.
        c.rod({middle, 17}, {left + kind.knob / 2.0, top + kind.knob / 2.0}, 1.2, kSilver);
        c.over(kOutline, [&] { c.ellipse(middle, 18, kind.width / 5.0, 6.5, kind.base); });
        c.over(kOutline, [&] { c.rect(middle - kind.width / 3, 18, kind.width / 3 * 2, 2, kGrey.base); });
        // Compares addresses, not contents, so the clock face appears only if the caller passes
        // kTimed itself; a copy of it would get the plain mark.
        paint(c, middle - 2, 13, &kind == &kTimed ? ".WkW. WWkWW WWkkW .WWW." : ".... .Ss. .sz.");
      },
      kOutline);
  // The knob brings its own outline, so it is stamped on the finished picture, over the end of the
  // rod.
  c.stamp(knob(kind.knob, kRed), left, top);
  return c;
}

// The upper half. Its teeth meet those of its mirror image.
Canvas gate(int width, int height, Tones steel) {
  return outlined(
      width, height,
      [&](Canvas& c) {
        c.rect(1, 0, width - 2, height - 1, steel);
        for (int x = 6; x < width - 6; x += 5)
          c.rect(x, 0, 1, height - 8, steel.dark), c.rect(x + 1, 0, 1, height - 8, steel.light);
        // A rivet takes two rows, and the limit keeps it above the dividing line. Height 16 has
        // rivets at row 2 only, height 24 at rows 2, 8 and 14.
        for (int y = 2; y < height - 9; y += 6)
          rivet(c, {3, double(y)}, steel), rivet(c, {width - 4.0, double(y)}, steel);
        c.rect(1, height - 7, width - 2, 1, kOutline);
        warning(c, 1, height - 6, width - 2, 5);
      },
      kOutline);
}

const Album::Page pages([] {
  clip(Sheet::sprites, "tutorialSignCollisionSpriteAnim_", 2, sign);
  clip(Sheet::sprites, "tutorialVehicleSignCollisionSpriteAnim_", 2, roadSign);
  picture(Sheet::sprites, "tutorialVehicleSignCollisionSpriteBrokenAnim_a", stump);
  // Pointers, because lever() knows the timed kind by its address. The lambdas copy the pointer,
  // which stays good as the constants last for the whole run.
  for (const Lever* kind : {&kPlain, &kBig, &kTimed}) {
    const std::string name = kind->name;
    clip(Sheet::sprites, name + "CollisionLeftAnim_", 3, [=](int frame) { return lever(*kind, frame - 1); });
    // The same three poses in reverse: this clip starts where the left one ends.
    clip(Sheet::sprites, name + "CollisionRightAnim_", 3, [=](int frame) { return lever(*kind, 1 - frame); });
    clip(Sheet::sprites, name + "KnobAnim_", 3, [=](int frame) {
      return knob(kind->knob, frame == 0   ? kLeaf
                              : frame == 1 ? Tones{kLeaf.light, kYellow.light, kWhite.light}
                                           : kMint);
    });
  }
  picture(Sheet::sprites, "leverKnobOffAnim_a", [] { return knob(9, kSilver); });
  picture(Sheet::sprites, "gateCollisionSprite", [] { return gate(24, 16, kGrey); });
  picture(Sheet::sprites, "bigGateCollisionSprite", [] { return gate(32, 24, kLavender); });
});
}}  // namespace Switches
