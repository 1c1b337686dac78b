// What springs up where something falls into water or lava, and the bubbles that burst on them.
#include "Album.h"
#include "collisions/Molten.h"

namespace Splashes { namespace {
// The tones fill the body and the rim goes round it; foam is used by blister() alone, for the
// gleam on a bubble.
struct Liquid {
  Tones tones;
  Color rim, foam;
};
constexpr Liquid kWater{{kSky.base, kSky.light, kWhite.light}, kBlue.base, kWhite.light},
    kDawn{kPink, kPlum.light, kWhite.light},
    kLava{{kMolten.base, kMolten.light, kWhiteHot.base}, kMolten.dark, kWhiteHot.light};

// What lies below the surface is not seen, and the surface has no outline.
void emerge(Canvas& c, int surface, Color rim) {
  // It has to run twice: the first cut gives the outline the visible body to follow, the second
  // removes the rim that was drawn along the cut.
  const auto sink = [&] { c.rect(0, surface + 1, c.width(), c.height(), kClear); };
  sink();
  c.outline(rim);
  sink();
}

// A crown springs up, opens and falls back, while drops leave its tips.
Canvas splash(int size, int frame, const Liquid& liquid) {
  // Measures are those of the small splash; the scale in placed() enlarges them, while emerge()
  // below works in real pixels and needs the surface times size.
  constexpr double kMiddle = 9, kSurface = 18;
  struct Crown {
    double height, opening, thickness, jet;
  };
  // One entry for each of the first seven frames. The jet is highest in the third, at 15, and the
  // crown goes on opening while it already falls.
  constexpr Crown kCrowns[] = {{2, 3, 2, 3},     {8, 4, 2.2, 10}, {12, 5.5, 2, 15}, {10, 7, 1.6, 9},
                               {6, 7.5, 1.4, 5}, {3, 7, 1.3, 2},  {1, 6.5, 1.2, 0}};
  struct Drop {
    double from, way, force, weight;
  };
  // A start beside the middle, a drift per frame, a speed upwards and a pull that grows with the
  // square of time. The third drop has 3.2 and 0.8: after two frames it is 3.2 higher, after four
  // back at its start.
  constexpr Drop kDrops[] = {
      {5, 0.7, 1.6, 0.7}, {-5, -0.7, 1.9, 0.7}, {1, 0.5, 3.2, 0.8}, {-1, -0.45, 2.7, 0.8}};

  Canvas c(18 * size, 20 * size);
  c.placed({.scale = {1.0 * size, 1.0 * size}}, [&] {
    const auto spout = [&](double foot, double tip, double height, double thick) {
      c.strip({{kMiddle + foot, kSurface + 1, thick},
               {kMiddle + foot * 0.4 + tip * 0.6, kSurface - height * 0.5, thick * 0.7},
               {kMiddle + tip, kSurface - height, thick * 0.4}},
              liquid.tones.base);
    };
    // The last two of the nine frames have no crown left, only drops.
    if (frame < int(std::size(kCrowns))) {
      const auto [height, opening, thick, jet] = kCrowns[frame];
      spout(0, 0, jet, thick);
      for (const int side : {-1, 1}) spout(side * opening * 0.6, side * opening, height, thick);
    }
    // Drops leave from the fourth frame on, when time is 1.
    const double time = frame - 2;
    for (const auto [from, way, force, weight] : kDrops)
      if (time > 0)
        c.ellipse(kMiddle + from + way * time, kSurface - 12 - (force - weight * time) * time,
                  1.3 - 0.1 * time, 1.4 - 0.1 * time, liquid.tones.base);
  });
  // The hidden part goes before shade() so that it has no share in the light, and the rim comes
  // after it so that it keeps its colour.
  emerge(c, kSurface * size, kClear);
  c.shade(liquid.tones, size);
  emerge(c, kSurface * size, liquid.rim);
  return c;
}

void splashes(const char* prefix, int size, const Liquid& liquid) {
  clip(Sheet::sprites, prefix, 9, [=](int frame) { return splash(size, frame, liquid); });
}

// A bubble swells out of the surface and bursts.
Canvas blister(int width, int height, int surface, int frame, int last, const Liquid& liquid) {
  // With last = 4 the bubble grows through 0.25, 0.5, 0.75 and 1; frames from last on show it
  // burst.
  const double middle = width / 2.0, size = (frame + 1.0) / last;
  Canvas c(width, height);
  if (frame < last) {
    c.ellipse(middle, surface - 3.5 * size + 1, 6.3 * size, 5.6 * size, liquid.tones);
    emerge(c, surface, liquid.rim);
    // The smallest bubble has no room for a gleam. It is drawn after emerge(), so it gets no rim.
    if (size > 0.4)
      c.ellipse(middle - 2.5 * size, surface - 5.5 * size + 1, 1.6 * size, 1.2 * size, liquid.foam);
    return c;
  }
  // The torn sides sink outwards: at 1 their tips are 7 out and 4 up, at 2 they are 8 out and 2
  // up.
  const double open = frame - last + 1;
  for (const int side : {-1, 1})
    c.strip(
        {{middle + side * 5.5, surface + 0.5, 1.5}, {middle + side * (6 + open), surface - 4 / open, 0.8}},
        liquid.tones.base);
  c.ellipse(middle, surface + 1, 5, 1.2, liquid.tones.dark);
  emerge(c, surface, liquid.rim);
  return c;
}

const Album::Page pages([] {
  splashes("splashParticleSpriteAnim_", 1, kWater);
  splashes("splashPinkParticleSpriteAnim_", 1, kDawn);
  splashes("splashLavaParticleSpriteAnim_", 1, kLava);
  splashes("splashBigLavaParticleSpriteAnim_", 2, kLava);
  clip(Sheet::sprites, "lavaSurfaceBubbleParticleSpriteAnim_", 6,
       [](int frame) { return blister(18, 12, 11, frame, 4, kLava); });
  clip(Sheet::sprites, "mudSurfaceBubbleParticleSpriteAnim_", 4, [](int frame) {
    return blister(18, 17, 16, frame, 3, {{0x68404C, 0x90605C, 0xC89084}, 0x341C34, 0xFFD0B8});
  });
});
}}  // namespace Splashes
