// The five butterflies of a bottle.
#include "Album.h"

namespace Butterflies { namespace {
// Seen from above: its wings are spread, half raised, and up.
Canvas butterfly(Tones wings, Color spots, int frame) {
  Canvas half(8, 16);
  const std::initializer_list<Canvas::Key> key = {
      {'l', wings.light}, {'b', wings.base}, {'d', wings.dark}, {'s', spots}, {'x', kPlum.base}};
  // The body, x, begins at row 6 in all three frames (3 + 3, or 2 + 4), so the one head drawn
  // below fits each of them.
  if (frame == 0)
    half.pixels(
        1, 3,
        {".lll...", "llbbb..", "lbssbb.", "bbssbbx", ".bbbbdx", "..ddddx", "..lbbbx", "..bsbdx", "..bbd.."},
        key);
  else if (frame == 1)
    half.pixels(
        1, 2,
        {"..ll...", "..lbb..", "..bsbb.", "..bsbb.", "...bbdx", "...dddx", "...lbbx", "...bsdx", "....d.x"},
        key);
  else
    half.pixels(
        1, 2,
        {"....l..", "....lb.", "....sb.", "....bb.", "....bdx", ".....dx", "....lbx", "....bdx", "......x"},
        key);
  Canvas c(16, 16);
  c.stamp(half, 0, 1);
  // The body fills the last column of the half, 7, which the mirror turns into column 0. Stamped
  // at 7, it falls on the same column again and is not doubled.
  c.stamp(half.mirrored(), 7, 1);
  c.dot(7, 6, kPeach.base);
  c.outline();
  // Drawn after the outline, so that the feelers stay single lines.
  for (const int side : {-1, 1}) c.under([&] { c.line({7.0 + side, 4}, {7.0 + 2 * side, 2}, kOutline); });
  return c;
}

const Album::Page pages([] {
  constexpr struct {
    Tones wings;
    Color spots;
  } kLooks[] = {{kPink, kWhite.base},
                {kBlue, kWhite.base},
                {kYellow, kRed.base},
                {kLeaf, kYellow.light},
                {kWhite, kBlue.base}};
  // The look is captured by value, because kLooks ends with the function around it.
  for (int number = 1; const auto& look : kLooks)
    clip(Sheet::sprites, "butterflyItemSprite" + std::to_string(number++) + "Anim_", 3,
         [=](int frame) { return butterfly(look.wings, look.spots, frame); });
});
}}  // namespace Butterflies
