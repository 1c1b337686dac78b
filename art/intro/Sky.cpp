// Above the clouds, behind the title.
#include "Album.h"

namespace Sky { namespace {
// It is stretched, so it has only rows. Each colour begins with a thin line of itself.
Canvas sky() {
  constexpr Color kRows[] = {0x45A8FA, 0x52B6FF, 0x61C4FF, 0x78CFFC, kSky.base, 0xAAE3F3, 0xC8ECEE, 0xE6F2E4};
  Canvas c(4, 180, kRows[0]);
  for (int i = 1; i < 8; ++i) {
    // The bands grow thinner towards the horizon: their tops come out at 22, 42, 62, 79, 95, 109
    // and 122. Each rectangle runs past the bottom, and the next one covers the rest of it.
    const int top = 132 - (8 - i) * (20 - i) * 5 / 6;
    c.rect(0, top, 4, 180, kRows[i]), c.rect(0, top - 2, 4, 1, kRows[i]);
  }
  return c;
}

// The far ones are small and blue, the near ones large and warm.
const struct Band {
  int period, repeats;
  Tones tones;
  std::vector<Knot> puffs;  // those behind first
} kBands[] = {{64, 5, {0x96C4EE, 0xA9D2F5, 0xD2ECFB}, {{14, 10, 10}, {46, 13, 9}, {30, 16, 9}, {60, 17, 9}}},
              {128,
               3,
               {0xB2C4F0, 0xC8DAF8, 0xECF6FE},
               {{30, 15, 15}, {92, 17, 14}, {52, 20, 13}, {10, 22, 13}, {112, 23, 14}, {72, 24, 12}}},
              {144,
               3,
               {0xD4C8EC, 0xE9E2F6, 0xFFFAF8},
               {{40, 19, 19}, {112, 19, 16}, {66, 25, 17}, {14, 26, 17}, {90, 27, 15}, {134, 27, 16}}},
              {184,
               2,
               {0xF6D4D4, kWhite.base, kWhite.light},
               {{50, 24, 24}, {140, 24, 21}, {84, 31, 22}, {16, 31, 22}, {112, 32, 20}, {168, 32, 21}}}};

Canvas clouds(const Band& band) {
  constexpr int kSolidFrom = 16, kHeight = 48;
  // The copies from -1 to band.repeats bring in the neighbours beyond both ends, so that the edges
  // match when the strip is repeated. In the first band the puff at 60 also stands at -4 and
  // rounds off the left edge. The puffs are the outer loop, so one order of front and behind holds
  // across the seams.
  Canvas c(band.period * band.repeats, kHeight);
  c.rect(0, kSolidFrom, c.width(), kHeight, band.tones.base);
  for (const auto& [x, y, radius] : band.puffs)
    for (int repeat = -1; repeat <= band.repeats; ++repeat)
      c.placed({.at = {x + repeat * band.period, y}}, [&] {
        // The top ball reaches 0.25 + 0.75 = 1 radius up, so a puff needs a y no smaller than its
        // radius, or the canvas cuts it off.
        const auto puff = [&](Point moved, Color color) {
          for (const Knot ball :
               {Knot{0, -0.25, 0.75}, {-0.75, 0.05, 0.55}, {0.7, -0.02, 0.5}, {1.15, 0.3, 0.4}})
            c.ellipse(moved.x + ball.x * radius, moved.y + ball.y * radius, ball.radius * radius,
                      ball.radius * radius, color);
        };
        // Three puffs, slightly moved, make the rims. The dark one shows at the upper right, and
        // the base, laid lower, leaves light at the upper left. With a radius of 24 they move by
        // 4, -3 and by 2.4, 4.8.
        c.onArt([&] { puff({radius / 6, -radius / 8}, band.tones.dark); });
        puff({}, band.tones.light);
        c.onArt([&] { puff({radius / 10, radius / 5}, band.tones.base); });
        // Hides the round undersides: the balls span -1.3 to 1.55 radii, this -1.5 to 1.9.
        c.rect(-1.5 * radius, radius / 4, 3.4 * radius, kHeight, band.tones.base);
      });
  return c;
}

// The sun stands just outside the corner, and leaves its rings in the lens.
Canvas reflex() {
  Canvas c(200, 170);
  for (const auto& [angle, reach] :
       {std::pair{0.12, 150.0}, {0.45, 120}, {0.8, 175}, {1.12, 110}, {1.42, 130}})
    c.placed({.at = {24, 24}, .angle = angle}, [&] {
      c.polygon({{0, -3}, {reach * 0.6, -7}, {reach, 0}, {reach * 0.6, 7}, {0, 3}},
                veiled(kWhite.light, 0.45));
    });
  c.ellipse(24, 24, 66, 66, veiled(kWhite.light, 0.45)), c.ellipse(24, 24, 52, 52, veiled(kWhite.light, 0.7));
  c.ellipse(24, 24, 40, 40, kYellow.light);
  // The rings lie on one line from the sun's middle: 48 / 80, 63 / 104 and 86 / 142 are all about
  // 0.6.
  for (const Knot ring : {Knot{104, 72, 7}, {128, 87, 4}, {166, 110, 12}})
    c.ellipse(ring.x, ring.y, ring.radius, ring.radius, veiled(kWhite.light, 0.45));
  return c;
}

const Album::Page pages([] {
  picture(Sheet::hud, "splash_sky", sky);
  for (int i = 0; i < 4; ++i) {
    const Band& band = kBands[i];
    picture(Sheet::hud, "splash_cloud_layer_" + std::to_string(i), [&band] { return clouds(band); });
    if (i == 3) break;  // the nearest lies on plain paper
    // The body has the colour that fills the lower part of the strip, so the two join without a
    // seam.
    picture(Sheet::hud, "splash_cloud_body_" + std::to_string(i),
            [&band] { return Canvas(4, 4, band.tones.base); });
  }
  picture(Sheet::intro, "light_reflex_intro", reflex);
});
}}  // namespace Sky
