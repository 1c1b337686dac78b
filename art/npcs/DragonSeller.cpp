// The dragon seller, a desert rat with a fez. There is a price tag on everything, also on his tail.
#include "creatures/Figure.h"

namespace DragonSeller { namespace {
using enum Pose::Eyes;
using enum Pose::Mouth;

// Burnt, he is all soot, but for his eyes and what is left of the tag.
Canvas seller(const Pose& pose, bool isBurnt) {
  // When he is burnt the colours passed in are ignored and everything comes out in the same soot.
  // Whatever should keep a colour of its own, such as the tag and the tassel, has to pick it
  // without `paint`.
  const auto paint = [&](Tones tones) {
    return isBurnt ? Tones(kInk.base, kCoal.light, kStone.dark) : tones;
  };
  const Tones fur = paint({kStone.base, kStone.light, kWhite.base}), skin = paint(kPink.light);
  Figure f(pose, 31);
  Canvas& c = f.c;
  f.whole([&] {
    // Tail and tag both start from this point, so the tag stays tied on when `wind.y` lifts the
    // tail.
    const Point tip{f.x(-12), -12 + pose.wind.y};
    c.strip({{f.x(-4), -4, 0.8}, {f.x(-9), -5, 0.7}, {f.x(-8), -11, 0.6}, {tip.x, tip.y, 0.5}}, skin);
    c.sticker(tip.x - 1.5 + f.x(-0.5), tip.y + 1, {".w.", "www", "wrw", "www"},
              {{'w', isBurnt ? kOrange.base : kWhite.light}, {'r', kRed.base}});
    for (const int i : {0, 1})
      f.shoe(f.x(i, i ? -2.5 : 2.5, 3), 0, 5, 2, paint(i ? kOrange.base : kOrange.dark));
    f.soft([&] {
      c.over(kOutline, [&] { c.ellipse(0, -7.5, 5.8, 6, paint(kPlum)); });
      // This leaves the body's lambda alone: a burnt seller loses his shirt front and belt, but
      // head and hands are still drawn.
      if (isBurnt) return;
      c.within({kPlum}, [&] { c.rect(f.x(2) - 2, -13, 4, 8, kWhite.base), c.rect(-7, -5, 14, 2, kYellow); });
    });
    f.on({f.x(1), -16.5}, pose.head, [&] {
      // Ears first, so that the head covers their inner edges.
      for (const int side : {-1, 1}) {
        c.ellipse(side * 6 + f.x(-1), -4.5, 3.4, 3.4, fur);
        c.ellipse(side * 6 + f.x(-1), -4.5, 1.9, 1.9, skin);
      }
      c.over(kOutline, [&] {
        c.ellipse(0, 0, 6, 5, fur.base);
        c.strip({{f.x(2), 2, 3}, {f.x(9), 2, 1.2}}, fur.base);
        c.shade(fur, 1);
      });
      c.ellipse(f.x(10), 1.5, 1.5, 1.5, paint(kPink.base));
      f.eyes({f.x(1.5), -0.5}, 2.5, fur.dark);
      // A cry shows even through the soot, but the grin is for the unburnt. Burnt and not crying,
      // as in the ash poses, he has no mouth at all.
      if (pose.mouth == cry)
        f.mouth({f.x(3), 2.5});
      else if (!isBurnt)
        c.sticker(f.x(4) - 2.5, 2.5, {"....e", "eeee.", ".y..."}, {{'e', kOutline}, {'y', kYellow.base}});
      // The fez takes the same wind as the tail: a `wind.y` of -3 puts it at -7, so it hops 3 off
      // his head in a fright.
      c.placed({.at = {pose.wind.x, pose.wind.y - 4}}, [&] {
        c.over(kOutline, [&] { c.polygon({{-3.5, 0}, {-2.5, -5}, {2.5, -5}, {3.5, 0}}, paint(kRed)); });
        c.line({0, -5}, {f.x(-3), -2}, isBurnt ? kOrange.base : kYellow.base);
      });
    });
    for (const int i : {0, 1})
      c.over(kOutline, [&] {
        c.ellipse(f.x(i, i ? 1 : 7, 6) + pose.hands[i].x, -8 + pose.hands[i].y, 1.6, 1.6, skin);
      });
  });
  return f.done();
}

// Must stay above `page`: objects at this level are initialised in the order of their definition,
// and the function given to `page` reads this one.
const std::vector<Clip> kClips{
    // He rubs his hands.
    {"Stand",
     {{},
      {.hands = {{{1, 1}, {-2, -1}}}, .eyes = half},
      {.tall = 0.96, .hands = {{{1, -1}, {-2, 1}}}, .eyes = happy},
      {.hands = {{{1, 1}, {-2, -1}}}, .eyes = half}}},
    {"Turn", turning()},
    {"Scared",
     {{.lean = -2, .hands = {{{-4, -4}, {9, -5}}}, .wind = {1, -3}, .eyes = wide, .mouth = cry},
      {.tall = 0.94,
       .lean = -2,
       .hands = {{{-4, -3}, {9, -4}}},
       .wind = {1, -2},
       .eyes = wide,
       .mouth = cry}}}};
const Album::Page page([] {
  enterClips("dragonSellerNpc", kClips, [](const Pose& pose) { return seller(pose, false); });
  // Same name as the call above, but with its own clip and `isBurnt` set. The flag is bound in the
  // lambda because the drawing function gets nothing but a pose.
  enterClips("dragonSellerNpc",
             {{"Ash",
               {{.hands = {{{-4, -4}, {9, -5}}}, .wind = {1, -3}, .eyes = wide},
                {.tall = 0.9, .hands = {{{0, 2}, {5, 2}}}, .wind = {2, 1}, .eyes = wide}}}},
             [](const Pose& pose) { return seller(pose, true); });
});
}}  // namespace DragonSeller
