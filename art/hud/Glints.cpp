// What catches the eye: the sparkles on the title's letters, and the marks around the keyboard's button.
#include "Album.h"
#include "hud/Look.h"

namespace Glints { namespace {
constexpr int kGlintFrames = 5;

// Four rays that thin out from a white heart.
void sparkle(Canvas& c, int x, int y, int ray) {
  if (ray < 0) return;
  for (int v = -ray; v <= ray; ++v)
    for (int u = -ray; u <= ray; ++u) {
      const int reach = (std::abs(u) * 2 + 1) * (std::abs(v) * 2 + 1);
      if (reach > 2 * ray + 1) continue;
      const bool isHeart = std::abs(u) + std::abs(v) <= ray * 2 / 3;
      c.dot(x + u, y + v, isHeart ? kWhite.light : kYellow.light);
    }
}

// It flares on the letter's upper left shoulder, and a little one answers lower down.
Canvas glint(int letter, int frame) {
  constexpr int kFlare[] = {2, 5, 8, 4, 1}, kAnswer[] = {-1, -1, 1, 4, 2};
  constexpr struct { int x, y; } kAnswers[] = {{22, 16}, {16, 24}, {21, 21}};
  const bool isLast = letter == 9;
  Canvas c(30, 32);
  sparkle(c, 10, 10, kFlare[frame] + (isLast || letter % 2));
  sparkle(c, kAnswers[letter % 3].x, kAnswers[letter % 3].y, kAnswer[frame]);
  return c;
}

Canvas focusCorner() {
  Canvas c(11, 11);
  c.pixels(1, 1,
           {"..lllllll", ".lyyyyyyo", "lyyoooooo", "lyoo.....", "lyo......", "lyo......", "lyo......",
            "lyo......", "loo......"},
           {{'l', kYellow.light}, {'y', kYellow.base}, {'o', kOrange.base}});
  c.outline(kThingOutline);
  return c;
}

const Album::Page pages([] {
  for (int letter = 1; letter <= 9; ++letter)
    clip(Sheet::hud, "titleLetterGlint" + std::to_string(letter) + "Anim_", kGlintFrames,
         [letter](int frame) { return glint(letter, frame); });
  picture(Sheet::hud, "focus_corner", focusCorner);
});
}}  // namespace Glints
