// The farmers are hedgehogs under straw hats: one with a turnip, one with a fork, one with a watering can.
#include <cmath>

#include "Folk.h"

namespace Farmers { namespace {
// `size` is half its width.
void hedgehog(Figure& f, double size, Tones trousers) {
  Canvas& c = f.c;
  // Everything hangs on `size`: at 7 the middle of the body is at y -9 and the face at -10.75.
  const double middle = -size - 2, face = middle - size * 0.25;
  f.soft([&] {
    std::vector<Point> spines;
    // Eleven points from angle -1.7, nearly straight up, to 1.2. Even ones lie on the body's
    // radius and odd ones stick out, which makes the zigzag. The belly drawn later covers the
    // inside.
    for (int i = 0; i <= 10; ++i) {
      // Spines are 5.5 long, but may not reach past 14.5 from the middle: at sizes 5.5 and 7 they
      // keep their full length, at 9.8 they shrink to 4.7.
      const double angle = -1.7 + i * 0.29, reach = size + (i % 2 ? std::min(5.5, 14.5 - size) : 0);
      spines.push_back({0.5 + std::cos(angle) * reach, middle + std::sin(angle) * reach});
    }
    c.polygon(spines, kBrown.base);
    feet(f, size * 0.4, kGreen);
    c.over(kWine.base, [&] { c.ellipse(f.x(1), middle, size - 0.5, size + 0.5, kPeach); });
    // The trousers are a rectangle wider than the belly, cut to shape by drawing within its peach.
    // They must therefore follow the belly directly, before other peach appears.
    c.within({kPeach}, [&] { c.rect(-12, middle + size * 0.45, 24, size, trousers); });
    f.eyes({f.x(size * 0.35), face}, size > 6 ? 3 : 2.5, kPeach.dark);
    c.over(kPeach.dark, [&] {
      c.strip({{f.x(size * 0.5), face + 4, 1.6}, {f.x(size + 2), face + 3, 1}}, kPeach.base);
    });
    c.sticker(f.x(size + 2.5) - 1, face + 1.5, {"ee", "ee"}, {{'e', kOutline}});
  });
  // The hat is moved by `wind`, and not by `head`, so it can shift on its own.
  f.on({f.x(1), face - 3.5}, f.pose.wind, [&] {
    part(c, [&] {
      c.polygon({{-size * 0.7, -1}, {-size * 0.45, -6}, {size * 0.45, -6}, {size * 0.7, -1}}, kSand);
      c.rect(-size * 0.65, -3, size * 1.3, 1, trousers.base);
      c.rod({-size - 1, -1}, {size + 1, -1}, 1, kSand);
    });
  });
}

Canvas smallFarmer(const Pose& pose) {
  return folk(pose, [&](Figure& f, Canvas& c) {
    c.placed({.at = {f.x(-3), 0}}, [&] { hedgehog(f, 5.5, kRed); });
    const double x = f.x(9);
    // Leaf 0 is the bright one in the middle and ends at -14, its neighbours at -12.5. `wind.y`
    // moves the tips alone, and the turnip drawn next hides the roots.
    for (const int leaf : {-3, 0, 3})
      c.strip({{x, -8, 0.6}, {x + leaf + pose.wind.y, -14 + std::abs(leaf) / 2.0, 1.5}},
              leaf ? kLeaf.dark : kLeaf.base);
    part(c, [&] { c.strip({{x, -5, 3.8}, {x, -1, 0.8}}, kWhite); });
    c.within({kWhite}, [&] { c.rect(x - 4, -9, 8, 3, kPlum.light); });
    hand(f, {x + 5, -4}, kPeach);
  });
}

Canvas normalFarmer(const Pose& pose) {
  return folk(pose, [&](Figure& f, Canvas& c) {
    c.placed({.at = {f.x(-2), 0}}, [&] { hedgehog(f, 7, kBlue); });
    // The fork takes `grip.x` but not `grip.y`, so it keeps standing on the ground when the hand
    // slides up or down.
    const Point grip = handAt(f, 0, {-11.5, -6});
    part(c, [&] {
      c.rod({grip.x, -1}, {grip.x, -21}, 0.6, kWood.base);
      c.sticker(grip.x - 2.5, -28, {"s.s.s", "s.s.s", "s.s.s", "s.s.s", "sssss", ".sss.", "..s.."},
                {{'s', kSilver.light}});
    });
    hand(f, grip, kPeach);
  });
}

Canvas bigFarmer(const Pose& pose) {
  return folk(pose, [&](Figure& f, Canvas& c) {
    hedgehog(f, 9.8, kGreen);
    // The hand is placed inside the tilted group, so it stays on the can. A `wind.y` of 1 tilts
    // both by -0.5.
    c.placed({.at = {f.x(6), -5}, .angle = -pose.wind.y / 2}, [&] {
      part(c, [&] {
        c.rod({-2, 1}, {-6.5, -2}, 0.8, kSilver.base), c.rod({-8, -1}, {-6.5, -4}, 0.8, kSilver.light);
        c.rect(-3, -2, 7, 6, kSilver), c.rect(-3, 0, 7, 1, kGrey.base);
      });
      hand(f, {5, -1}, kPeach);
    });
  });
}

const Album::Page page([] {
  enterStanding("smallFarmerNpc", smallFarmer);
  enterStanding("normalFarmerNpc", normalFarmer);
  enterStanding("bigFarmerNpc", bigFarmer);
});
}}  // namespace Farmers
