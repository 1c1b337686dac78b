// Laal, a desert fox who hears everything. She wove her dress herself, and never puts down the ladle.
#include "creatures/Figure.h"

namespace Laal { namespace {
Canvas laal(const Pose& pose) {
  Figure f(pose, 31);
  Canvas& c = f.c;
  f.whole([&] {
    // A sideways wind moves the tail up or down, the tip twice as far as the middle: at 0.5 they
    // go from -9 to -8 and from -5 to -4.5. The root stays where it is, and the body, drawn later,
    // covers it.
    c.strip({{f.x(-5), -4, 1.5}, {f.x(-10), -5 + pose.wind.x, 2.8}, {f.x(-13), -9 + 2 * pose.wind.x, 1}},
            kSand);
    for (const int i : {0, 1})
      f.shoe(f.x(i, i ? -2 : 2, 2.5) + pose.feet[i].x, pose.feet[i].y, 4, 2, i ? kRed.base : kRed.dark);
    f.soft([&] {
      c.over(kOutline, [&] {
        c.polygon({{-4, -13}, {4, -13}, {7, -6}, {7, -2}, {-7, -2}, {-7, -6}}, kTeal);
      });
      c.within({kTeal}, [&] {
        // Odd columns sit one pixel higher than even ones, which makes a zigzag. The & also works
        // for the negative columns: -7 & 1 is 1.
        for (int x = -7; x < 7; ++x) c.dot(x + 0.5, -3.5 - (x & 1), kYellow.base);
        c.rect(f.x(3) - 3, -10, 6, 5, kWhite);
      });
    });
    f.on({f.x(0.5), -16}, pose.head, [&] {
      for (const int side : {-1, 1}) {
        // Both ears lean the same way in the wind: at {0.5, 1} the tips go from 11 and -11 to 11.5
        // and -10.5, and drop half a pixel. The pink inside is measured from the same tip, so it
        // follows.
        const Point tip{side * 11 + pose.wind.x, -13 + pose.wind.y / 2};
        c.polygon({{side * 1.5, -5}, {side * 5.0, -11}, tip, {side * 10.5, -6}, {side * 6.0, -1}}, kSand);
        c.polygon({{side * 4.0, -5}, {tip.x - side * 1.8, tip.y + 2.5}, {side * 8.5, -6}, {side * 6.0, -3}},
                  kPink.light);
      }
      // The order matters here: the scarf covers the roots of the ears, and the smaller face then
      // leaves a rim of scarf round it.
      c.over(kOutline, [&] { c.ellipse(0, 0, 7.5, 6.3, kPink); });  // her headscarf
      c.within({kPink}, [&] {
        for (const Point dot : {Point{-3, -5}, {1, -5}, {f.x(-5), -3}, {f.x(-6), 1}})
          c.dot(dot.x, dot.y, kWhite.light);
      });
      c.ellipse(f.x(1.5), 1, 6, 4.8, kSand.base);
      c.strip({{f.x(2), 3.5, 2.3}, {f.x(7.5), 2.5, 1.3}}, kWhite.base);
      f.eyes({f.x(2), 0}, 2.5, kSand.dark);
      c.sticker(f.x(8) - 1, 1.5, {"ee"}, {{'e', kOutline}});
      c.sticker(f.x(3) - 1.5, 3.5, {"..e", "ee."}, {{'e', kBrown.base}});
    });
    // The ladle is placed from this point, so it goes wherever hand 0 goes. It is drawn after the
    // head, and so passes in front of it, with the paw last to close round the handle.
    const Point hand{f.x(0, 9, 8) + pose.hands[0].x, -7 + pose.hands[0].y};
    c.over(kOutline, [&] {
      c.strip({{hand.x - f.x(1), hand.y + 3, 0.6}, {hand.x + f.x(3), hand.y - 5, 0.6}}, kBrown.light);
      c.sticker(hand.x + f.x(3.5) - 2, hand.y - 9, {".ll.", "lddl", "ldds", "ldds", ".ss."},
                {{'l', kSilver.light}, {'s', kSilver.base}, {'d', kGrey.base}});
      c.ellipse(hand.x, hand.y, 1.6, 1.6, kSand.base);
    });
    // This hand stays on the dress and takes no offset, so hands[1] of a pose has no effect on
    // her.
    c.over(kTeal.dark, [&] { c.ellipse(f.x(1, -3, 6), -7.5, 1.6, 1.6, kSand.base); });
  });
  return f.done();
}

const Album::Page page([] {
  // Turns and steps go through enterClips, not enterFolk, so she is drawn at negative facings as
  // well, and f.x has to carry her features across.
  enterClips("laalNpc",
             {{"Stand", {{}, {.head = {0, 1}, .hands = {{{0, 1}}}, .wind = {0.5, 1}}}},
              {"Turn", turning()},
              {"Walk", walking(2.5)}},
             laal);
});
}}  // namespace Laal
