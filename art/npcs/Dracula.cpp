// Dracula in his coffin, which stands upright so that he can hang in it. He has the bat's nightcap.
#include "Folk.h"

namespace Dracula { namespace {
using enum Pose::Eyes;
// Shared by `coffin` and `count`, so that both pictures have the same floor and middle and
// `inCoffin` can lay one on the other without working out an offset.
constexpr int kFloor = 48, kMiddle = 18;
constexpr Tones kPale{kLavender.light, 0xD8D0EA, kWhite.base};

// The origin is the middle of the brim's top edge. The tassel at (8, -3) sits by the end of the
// cap at (7, -4), so move them together.
void nightcap(Canvas& c) {
  part(c, [&] { c.strip({{0, -2, 3}, {3, -5, 2}, {7, -4, 1}}, kBlue), c.rect(-4, 0, 8, 2, kWhite); });
  ball(c, 8, -3, 1.6, 1.6, kWhite);
}

Canvas coffin() {
  return folk(
      {},
      [](Figure&, Canvas& c) {
        c.polygon({{-8, -47}, {8, -47}, {16, -34}, {11, 0}, {-11, 0}, {-16, -34}}, kBrown);
        part(c, [&] {
          c.polygon({{-6, -44}, {6, -44}, {13, -33}, {8.5, -3}, {-8.5, -3}, {-13, -33}}, kPink.dark);
        });
        // The dots cover a plain rectangle, wider than the lining at its narrow ends. Drawing
        // within the lining's pink keeps them off the wood.
        c.within({kPink.dark}, [&] {
          // `y / 4` goes -10, -9, -8 and so on, so its lowest bit alternates and every other row
          // starts at -9 instead of -12. That is half the step of 6, which gives the quilted
          // pattern.
          for (int y = -42; y < -2; y += 4)
            for (int x = -12 + (y / 4 & 1) * 3; x < 13; x += 6) c.dot(x, y, kPlum.base);
        });
      },
      kFloor, kMiddle);
}

// `reach` opens his cape.
Canvas count(const Pose& pose) {
  constexpr Tones kCape{kCoal.dark, kNavy.base, kNavy.light};
  return folk(
             pose,
             [&](Figure& f, Canvas& c) {
               feet(f, 2, kGrey);
               f.soft([&] {
                 // Half the width of the hem: 9 with `reach` 4 and 4 with -1. The scallops use
                 // `hem / 2`, so they spread evenly with it.
                 const double hem = 5 + pose.reach;
                 // The points of the collar come first, so that the cape covers their roots and
                 // the head stands in front of them.
                 for (const int side : {-1, 1})
                   c.polygon({{0, -15}, {side * 12.0, -27}, {side * 7.0, -15}}, kCape);
                 part(c, [&] {
                   c.polygon(
                       {{-7, -17}, {7, -17}, {hem, -2}, {hem / 2, -4}, {0, -2}, {-hem / 2, -4}, {-hem, -2}},
                       kCape);
                 });
                 c.polygon({{-3, -17}, {2, -17}, {-0.5, -7}}, kWhite.base), c.rect(-2, -15, 3, 1, kRed.base);
                 part(c, [&] {
                   c.strip({{-0.5, -13, 1.6}, {-0.5, -11, 2.6}}, kYellow),
                       c.rect(-4, -10, 7, 1, kOrange.base);
                 });
               });
               f.on({0, -22}, pose.head, [&] {
                 ball(c, 0, 0, 7.5, 6.6, kPale);
                 // The hairline is drawn within the pale face, so it cannot spill past the edge.
                 // It must come before the eyes and the nightcap.
                 c.within({kPale}, [&] {
                   c.polygon({{-8, -7}, {8, -7}, {8, -1}, {4, -5}, {-1, -2.5}, {-5, -5}, {-8, -2}},
                             kCape.base);
                 });
                 f.eyes({-1, 0}, 3, kPale.dark);
                 c.sticker(-4, 3, {"eeeeee", "eweewe", ".w..w."}, {{'e', kPlum.base}, {'w', kWhite.light}});
                 c.placed({.at = {0, -6}}, [&] { nightcap(c); });
               });
             },
             kFloor, kMiddle)
      .cropped(0, 0, 2 * kMiddle, kFloor + 1);
}

// Each call starts from a fresh coffin, so nothing is left over from the frame before. `count`
// crops to the shared middle and floor, hence x 0; `y` moves him up when negative.
Canvas inCoffin(const Canvas& who, int y) {
  Canvas c = coffin();
  c.stamp(who, 0, y);
  return c;
}

const Album::Page page([] {
  // Here he stands with the cape open, 3 higher than drawn. The frame number changes nothing but
  // his eyes, open in the first and half shut in the second.
  clip(Sheet::sprites, "draculaNpcStandAnim_", 2,
       [](int frame) { return inCoffin(count({.reach = 4, .eyes = frame ? half : open}), -3); });
  // Asleep he breathes: `tall` goes from 1 to 1.05. Flipping comes after the crop in `count`, so
  // he turns over within the cropped frame, and the 3 then moves him down in the coffin.
  clip(Sheet::sprites, "draculaNpcSleepAnim_", 2, [](int frame) {
    return inCoffin(count({.tall = 1 + 0.05 * frame, .reach = -1, .eyes = closed}).flipped(), 3);
  });
  picture(Sheet::sprites, "draculaNpcDisappearAnim_a", coffin);
});
}}  // namespace Dracula
