// The three tribes, who never take their masks off, and a diary that somebody left on the island.
#include <cmath>

#include "Folk.h"

namespace Islanders { namespace {
using enum Pose::Eyes;

// Two legs and a grass skirt. `mask` draws round the point between its eyes.
DrawFolk masked(void (*mask)(Figure&, Canvas&), Tones paint) {
  // The mask and paint are copied into the returned function, because it is called long after
  // masked has returned. The inner drawing can use references, since folk runs it before it
  // returns.
  return [=](const Pose& pose) {
    return folk(pose, [&](Figure& f, Canvas& c) {
      feet(f, 3, kWood);
      part(c, [&] { c.polygon({{-3, -9}, {4, -9}, {7, -3}, {-6, -3}}, kSand); });
      for (int x = -4; x < 6; x += 2) c.rect(x, -5, 1, 2, kSand.dark);
      for (const int i : {0, 1}) hand(f, handAt(f, i, {i ? 9.0 : -10, -8}), kWood);
      f.on({f.x(1), -16}, pose.head, [&] {
        // The mask comes before the eyes, which are painted on top of it. The whites and the
        // pupils both hang on f.x(1), so they shift together when the head turns.
        mask(f, c);
        for (const int side : {-1, 1}) c.ellipse(f.x(1) + side * 3, 0, 2.6, 3, kWhite.base);
        f.eyes({f.x(1), 0}, 3, paint.dark);
      });
    });
  };
}

void leafMask(Figure& f, Canvas& c) {
  // Wind moves the tip alone; the three lower points are fixed, so the leaf bends instead of
  // sliding off the face.
  part(c, [&] { c.strip({{f.pose.wind.x + 2, -13, 0.6}, {0, -7, 4}, {0, 0, 7.3}, {0, 7, 2.5}}, kLeaf); });
  c.sticker(f.x(1) - 2, -10, {"..d..", "d.d.d", ".ddd.", "d.d.d", ".ddd.", "..d.."}, {{'d', kGreen.base}});
  c.sticker(f.x(1) - 2, 5, {"eeee"}, {{'e', kOutline}});
}

void sunMask(Figure& f, Canvas& c) {
  // Seven rays stand about 30 degrees apart, from -1.56 to 1.56 radians, and a wind of 1 turns the
  // whole fan by another 0.125. Odd ones are yellow, the negative ones too, since -3 % 2 is -1 and
  // counts as true. The face is drawn afterwards and hides their roots.
  for (int i = -3; i <= 3; ++i)
    c.placed({.angle = i * 0.52 + f.pose.wind.x / 8}, [&] {
      c.polygon({{-2.5, -6}, {0, -13}, {2.5, -6}}, i % 2 ? kYellow.base : kPink.base);
    });
  ball(c, 0, 0.5, 7.8, 7.5, Tones(0x6B3A96, 0x9A5CC8, 0xC493E8));
  c.sticker(f.x(1) - 2, 4, {".ee.", "erre", ".ee."}, {{'e', kOutline}, {'r', kPink.base}});
}

void hornedMask(Figure& f, Canvas& c) {
  // The horns start at 5 either side, inside the mask's edge at 7, so the mask has to follow them
  // to cover the joins.
  for (const int side : {-1, 1})
    c.strip({{side * 5.0, -6, 1.9}, {side * 9.5, -8, 1.5}, {side * 9.0, -13, 0.5}}, kWhite);
  part(c, [&] { c.polygon({{-7, -8}, {7, -8}, {7, 4}, {5, 9}, {-5, 9}, {-7, 4}}, kRed); });
  c.sticker(f.x(1) - 5, -6, {"yy......yy", ".yyy..yyy."}, {{'y', kYellow.base}});
  c.sticker(f.x(1) - 4, 4, {"eeeeeeee", "ewweewwe", "eeeeeeee"}, {{'e', kOutline}, {'w', kWhite.light}});
}

// It lies open, and the wind turns a page now and then.
Canvas diary(int frame) {
  Canvas c(32, 32);
  c.placed({.at = {16, 31}}, [&] {
    c.polygon({{-9, -11}, {9, -11}, {11, 0}, {-11, 0}}, kRed);
    for (const int side : {-1, 1}) {
      c.polygon({{0, -11}, {side * 3.0, -13}, {side * 8.0, -12}, {side * 9.5, -2}, {side * 3.0, -3}, {0, -1}},
                side < 0 ? kWhite.light : kWhite.base);
    }
    c.rect(0, -11, 1, 10, kWhite.dark);
    c.sticker(-7, -10, {"bbb.b", ".....", "b.bbb", ".....", "bbb.."}, {{'b', kBlue.dark}});
    c.sticker(2, -10, {".p.p.", "p...p", "..p..", ".ppp.", ".ppp."}, {{'p', kPink.base}});
    // The page shows in frames 0 to 5; the other 24 of the 30 lie still. This return leaves just
    // the inner drawing, so the outline below is still added.
    if (frame >= 6) return;
    // The page's outer edge travels along a flat arc: x goes from about 8 at frame 0 to about -8
    // at frame 5, and y lifts it by nearly 6 in the middle.
    const double angle = (frame + 1) * 0.45, x = 9 * std::cos(angle), y = -6 * std::sin(angle);
    c.over(kStone.base, [&] {
      c.polygon({{0, -1}, {0, -11}, {x + 1, y - 12}, {x - 1, y - 3}}, kWhite.light);
    });
  });
  c.outline(kThingOutline);
  return c;
}

// A few steps of their dance, after which they rest.
void enterTribe(const std::string& name, const DrawFolk& draw) {
  // In left, foot 0 and hand 0 go up; in right, foot 1 and hand 1 do. The lean and the wind change
  // sign with them.
  const Pose left{.at = {0, -1},
                  .lean = 2,
                  .feet = {{{-1, -2}, {0, 1}}},
                  .hands = {{{0, -6}, {}}},
                  .wind = {-1, 0},
                  .eyes = happy},
      right{.at = {0, -1},
            .lean = -2,
            .feet = {{{0, 1}, {1, -2}}},
            .hands = {{{}, {2, -6}}},
            .wind = {1, 0},
            .eyes = happy},
      down{.tall = 0.92, .eyes = happy};
  // Listing a step twice holds it for two frames, and down stands between the sides so that they
  // never follow each other directly. The empty pose at the end is the rest.
  const Poses dance{down, left, left, down, right, right, down, {}};
  // This clip calls draw itself, past the mirroring in enterFolk, so a pose with a negative facing
  // would not be flipped here.
  clip(Sheet::sprites, name + "StandAnim_a", dance.size(), [=](int frame) { return draw(dance[frame]); });
  enterFolk(name, draw, {{"Turn", {{.tall = 0.92, .facing = 0}}, true}});
}

const Album::Page page([] {
  // The tones given here reach no further than the eyes, through paint.dark. The masks carry their
  // own colours, so a change of tribe colour has to be made in the mask function as well.
  enterTribe("greenTribeNpc", masked(leafMask, kLeaf));
  enterTribe("purpleTribeNpc", masked(sunMask, kLavender));
  enterTribe("redTribeNpc", masked(hornedMask, kRed));
  clip(Sheet::sprites, "diaryNpcStandAnim_", 30, diary);
});
}}  // namespace Islanders
