// Wrecking balls on chains. The biggest one hatches the green general's cabin: a grab for the moon.
#include "collisions/Ironwork.h"

namespace Cranes { namespace {
using namespace Kit;
using namespace Ironwork;
constexpr Tones kRust{0x8C2C3C, 0xD8503C, 0xFF9468};

// Shows 14 rows of a longer run. The links repeat after 14 rows, so the 14 frames loop without a
// jump and move down by a pixel each time. The window starts between rows 28 and 15, clear of the
// contour at both ends of the run.
Canvas chain(int shift) {
  Canvas run = outlined(
      14, 56,
      [](Canvas& c) {
        for (int y = 0; y < 56; y += 14)
          paint(c, 3, y, ".SSssss. Sszzzzsz Ss....sz Ss....sz Ss....sz Ss....sz Ss....sz Sssssssz .zzzzzZ.");
        for (int y = 6; y < 56; y += 14)
          c.over(kOutline,
                 [&] { c.rect(6, y + 1, 1, 9, kSilver.light), c.rect(7, y + 1, 1, 9, kSilver.dark); });
      },
      kOutline);
  return run.cropped(0, 28 - shift, 14, 14);
}

Canvas hook() {
  return outlined(
      16, 12,
      [](Canvas& c) {
        c.polygon({{1, 0}, {15, 0}, {15, 4}, {11, 10}, {5, 10}, {1, 4}}, kSteel);
        warning(c, 1, 0, 14, 3);
        ball(c, {8, 6}, 2, kSilver);
      },
      kOutline);
}

// A ball that is lit in broad bands, with a reflection from the floor.
void globe(Canvas& c, Point m, double r, Tones tones, Color shine) {
  ball(c, m, r, tones.base);
  c.within({tones.base}, [&] { ball(c, m, r, tones.dark); });
  // A ball drawn within a tone replaces that tone and leaves the others alone, so the order
  // matters. Shifted to the upper left, this one leaves a dark crescent at the lower right; the
  // last one cuts the light disc down to a crescent in the same way.
  c.within({tones.dark}, [&] { ball(c, {m.x - r * 0.14, m.y - r * 0.18}, r * 0.93, tones.base); });
  c.within({tones.base}, [&] { ball(c, {m.x - r * 0.3, m.y - r * 0.36}, r * 0.5, tones.light); });
  c.within({tones.light}, [&] { ball(c, {m.x - r * 0.16, m.y - r * 0.18}, r * 0.5, tones.base); });
  // The angle is in radians and y points down, so -2.3 lies up and to the left. For a radius of
  // 17.5 that is about 9 left of the middle and 10 above it.
  const Point spot = around(m, r * 0.78, -2.3);
  c.ellipse(spot.x, spot.y, r * 0.1, r * 0.08, shine);
}

// Joins neighbouring points; a path of none or one draws nothing.
void crack(Canvas& c, const std::vector<Point>& path, Color color) {
  c.onArt([&] {
    for (size_t i = 1; i < path.size(); ++i) c.line(path[i - 1], path[i], color);
  });
}

// It grits its teeth, as red as it is angry.
Canvas boulder(bool isWrecked) {
  constexpr Point m{24, 27};
  return outlined(
      48, 48,
      [&](Canvas& c) {
        // The spikes go clockwise by eighths from the upper right and leave out the one straight
        // up, where the brass eye sits. The one for i = 2 points down and stops at 21, since 27 +
        // 21 is the canvas height of 48. A wrecked ball lacks those for i = 0 and 3.
        for (int i = -1; i < 6; ++i)
          if (!isWrecked || i % 3) spike(c, m, i * pi / 4, 15, i == 2 ? 21 : 24, 0.26, kSilver);
        c.rect(19, 1, 10, 11, kBrass), c.rect(22, 4, 4, 4, kClear);
        c.over(kOutline,
               [&] { globe(c, m, 17.5, isWrecked ? kCoal : kRust, isWrecked ? kGrey.dark : kPeach.light); });
        if (isWrecked) {
          for (const int x : {15, 28}) paint(c, x, 21, "s...s .s.s. ..s.. .s.s. s...s");
          c.ellipse(24, 35, 5, 4, kInk.dark), c.ellipse(24, 36, 3, 2, kOrange);
          crack(c, {{26, 10}, {23, 15}, {26, 19}, {23, 25}, {25, 31}}, kOrange.base);
          return;
        }
        // Half a face is mirrored about column 24, the middle of the ball. The teeth reach column
        // 23, so the halves meet without a gap.
        Canvas half(24, 48);
        paint(half, 12, 19, "kkk....... kkkkkk.... .kWwkkkkkk .kWwwwrrkk .kwwwwrrk. ..kvvvvk.. ...kkkk...");
        paint(half, 14, 31, ".kkkkkkkkk kWwkWwwkWw kwvkwwvkww kkkkkkkkkk .kwkWwwkWw ..kkkkkkkk");
        c.stamp(half, 0, 0), c.stamp(half.mirrored(), 24, 0);
      },
      kOutline);
}

// The window is the grab's jaws: the general sits between its teeth, below its two lamps.
Canvas cabin(bool isWrecked) {
  // Later steps find the hull by these tones, so the globe has to be painted with the same set.
  const Tones paintwork = isWrecked ? Tones{kCoal.base, kGreen.dark, kGreen.base} : kArmyGreen;
  const auto window = [](Canvas& c, double grow, Tones tones) {
    c.ellipse(34, 34, 19 + grow, 15 + grow, tones);
  };
  Canvas c = outlined(
      68, 68,
      [&](Canvas& c) {
        c.rect(29, 1, 10, 6, kBrass);
        for (const double x : {26, 34, 42}) c.polygon({{x - 4, 58}, {x + 4, 58}, {x, 68}}, kSilver);
        c.over(kOutline, [&] { globe(c, {34, 33}, 28, paintwork, kLeaf.light); });
        c.within({paintwork}, [&] { c.rect(0, 53, 68, 1, kOutline); });
        // Tested pixel by pixel, so that the striped band follows the round hull and spares the
        // contour.
        for (int y = 54; y < 59; ++y)
          for (int x = 8; x < 60; ++x)
            if (paintwork.has(c.at(x, y))) warning(c, x, y, 1, 1);
        c.over(kOutline, [&] { window(c, 3, kBrass); });
        for (int bolt = 0; bolt < 12; ++bolt)
          c.dot(34 + 20.6 * std::cos(bolt * pi / 6 + 0.26), 34 + 16.6 * std::sin(bolt * pi / 6 + 0.26),
                kBrown.dark);
        // Cut after the frame, which would fill it again, and before the teeth, which it would
        // erase.
        window(c, 0, kClear);
        for (const int side : {-1, 1})
          c.placed({.at = {34, 0}, .scale = {double(side), 1}}, [&] {
            // Measured from the middle, column 34, and mirrored for side -1. As x is positive
            // here, a wrecked cabin keeps just the two teeth on its right.
            for (const double x : {4, 11})
              if (!isWrecked || x * side > 0)
                c.polygon({{x - 3.2, 50 - x / 5}, {x, 43 - x / 3}, {x + 3.2, 49 - x / 3}}, kWhite);
            c.over(kOutline, [&] {
              // The tip of the claw bends in to 16 from the middle; on a wrecked cabin it hangs at
              // 27.
              c.strip({{27, 38, 3}, {29.5, 48, 3.4}, {26, 58, 3.2}, {isWrecked ? 27.0 : 16, 66, 0.8}},
                      kSilver);
            });
            c.over(kOutline, [&] { c.rect(26, 47, 7, 3, kRed); });
            c.over(kOutline, [&] { ball(c, {28, 36}, 4.8, kSteel); });
            ball(c, {28, 36}, 2, kOrange);
            c.over(kOutline, [&] { ball(c, {17, 12}, 6, isWrecked ? kCoal : kYellow); });
            if (!isWrecked) ball(c, {15.5, 13.5}, 2.4, kRed.base), c.dot(14, 12, kWhite.light);
            c.over(kOutline, [&] { c.polygon({{8, 11}, {9, 7}, {23, 1}, {25, 5}}, kSteel); });
          });
        if (isWrecked) {
          crack(c, {{34, 6}, {37, 9}, {33, 13}}, kOrange.base);
          crack(c, {{24, 51}, {28, 55}, {25, 59}}, kOrange.base);
        }
      },
      kOutline);
  // The glass goes beneath the finished picture, so it shows only where the window is still clear,
  // and it gets no contour of its own.
  c.under([&] {
    if (isWrecked) {
      c.polygon({{16, 28}, {27, 27}, {20, 18}}, veiled(kSky.light, 0.7));
      c.polygon({{53, 36}, {43, 33}, {51, 24}}, veiled(kSky.light, 0.7));
    } else {
      c.strip({{17.5, 34, 0.6}, {19, 28, 0.9}, {23, 23.5, 0.6}}, veiled(kWhite.light, 0.85));
    }
  });
  return c;
}

// The cabin from inside: pink plush.
Canvas seat() {
  Canvas c(44, 36);
  c.ellipse(22, 15, 21, 17, kNavy.light);
  c.ellipse(22, 20, 15, 15, kPink);
  for (const double x : {10, 34})
    for (const double y : {14, 20}) c.dot(x, y, kOrange.light);
  paint(c, 38, 10, "G . r . b");
  return c;
}

// The left half of a huge ball that sleeps. It cracks, and its pieces fly apart.
Canvas shell(int frame) {
  // The ball's middle is at column 32 of a canvas 32 wide, so its right half falls outside and the
  // seam lies on the last column. Frame 0 sleeps; frame 1 has its eye open, with glowing cracks.
  Canvas whole = outlined(
      32, 65,
      [&](Canvas& c) {
        globe(c, {32, 32}, 31.5, kSteel, kSilver.light);
        for (const int y : {17, 46}) {
          c.onArt([&] { c.rect(0, y, 32, 1, kOutline), c.rect(0, y + 1, 32, 1, kSteel.light); });
          for (int x = 9; x < 30; x += 6) rivet(c, {double(x), y + (y < 32 ? -3.0 : 3)}, kSteel);
        }
        warning(c, 0, 40, 32, 6);
        paint(c, 11, 26,
              frame ? "kkkk........ .kkkkkkk.... .kYYYkkkkkkk .kYYYYrrYYk. ..kYYYrrYk.. ...kkkkkk..."
                    : "............ ............ kk........kk .kkk....kkk. ..kkkkkkkk.. ...k.kk.k...");
        c.rect(31, 0, 1, 64, frame ? kYellow.base : kOutline);
        if (frame)
          crack(c, {{31, 22}, {24, 19}, {19, 23}, {9, 12}}, kYellow.base),
              crack(c, {{31, 38}, {22, 42}, {17, 37}, {6, 48}}, kYellow.base);
      },
      kOutline);
  if (frame < 2) return whole;
  Canvas c(32, 65);
  const double size = frame == 2 ? 0.75 : 0.4;
  // These angles all have a negative cosine, which keeps the pieces in the left half. From frame 2
  // to 3 they move from 21 to 27 away, shrink from 0.75 to 0.4 and turn by one radian.
  for (const double angle : {1.95, 2.7, 3.55, 4.3}) {
    const Point at = around({32, 32}, frame == 2 ? 21 : 27, angle);
    c.placed({.at = at, .angle = angle + frame, .scale = {size, size}}, [&] {
      c.polygon({{-11, -6}, {2, -12}, {11, -2}, {6, 11}, {-7, 8}}, kSteel);
    });
  }
  c.outline();
  return c;
}

const Album::Page pages([] {
  clip(Sheet::sprites, "craneChainCollisionSpriteAnim_", 14, chain);
  picture(Sheet::sprites, "craneTopHook", hook);
  // The frame number becomes the flag here and for the cabin: 0 is whole, 1 is wrecked.
  clip(Sheet::sprites, "craneBoulderCollisionSpriteAnim_", 2, boulder);
  clip(Sheet::sprites, "craneBossBoulderCollisionSpriteAnim_", 2, cabin);
  clip(Sheet::sprites, "craneBossBoulderShellCollisionSpriteAnim_", 4, shell);
  picture(Sheet::sprites, "craneBossBoulderCollisionBackImage", seat);
});
}}  // namespace Cranes
