// Hits, flashes and fire.
#include <cmath>

#include "Sketch.h"
#include "particles/Puff.h"

namespace Bursts { namespace {
// Colours from the outside in.
using Glow = std::vector<Color>;
const Glow kHit = {kOrange.dark, kOrange.base, kYellow.base, kYellow.light, kWhite.light};
const Glow kPain = {kRed.dark, kRed.base, kPink.base, kPink.light, kWhite.light};

// A star whose rays are long and short in turns, in rings of its colours. Sizes are shares of half the
// picture.
struct Star {
  double reach = 1, waist = 0.45;
  double hole = 0;  // as a share of the star
  double turn = 0;
};

// Each colour is a complete star painted over the one before, so the glow must run from the
// outermost colour to the core.
void star(Canvas& c, const Glow& glow, Star star) {
  constexpr double kRays[] = {1, 0, 0.78, 0};
  const double middle = c.width() / 2.0;
  const auto shape = [&](double size, Color color) {
    std::vector<Point> corners;
    // Sixteen corners make four long and four short rays. The zeros in kRays are raised to the
    // waist, which forms the notches, and a larger waist gives a rounder star. Angle 0 points
    // straight up.
    for (int i = 0; i < 16; ++i) {
      const double angle = star.turn + kTurn * i / 16;
      const double way = middle * star.reach * size * std::max(kRays[i % 4], star.waist);
      corners.push_back({middle + way * std::sin(angle), middle - way * std::cos(angle)});
    }
    c.polygon(corners, color);
  };
  const double rings = double(glow.size());
  // Sizes step evenly from 1 towards the hole. With five colours and a hole of 0.45 they are 1,
  // 0.89, 0.78, 0.67 and 0.56, and then the hole itself is cleared.
  for (int ring = 0; ring < rings; ++ring) shape(1 - (1 - star.hole) * ring / rings, glow[ring]);
  if (star.hole > 0) shape(star.hole, kClear);
}

// What is left of it: the tips fly on.
void tips(Canvas& c, double from, double to, double width) {
  const double middle = c.width() / 2.0;
  for (int i = 0; i < 8; ++i)
    c.placed({.at = {middle, middle}, .angle = 0.15 + kTurn * i / 8}, [&] {
      const double part = middle * (i % 2 ? 0.75 : 1);
      const auto tip = [&](double far, double near, double side, Color color) {
        // The widest place lies nearer the inner end. A tip from 8.8 to 16 is thickest at 11.68.
        const double thick = far * 0.4 + near * 0.6;
        c.polygon({{0, -far}, {side, -thick}, {0, -near}, {-side, -thick}}, color);
      };
      tip(part * to, part * from, width, kOrange.base);
      // Shorter by 0.8 at both ends and 1 narrower at the half width, the pale tip leaves an
      // orange rim. The width must therefore stay above 1.
      tip(part * to - 0.8, part * from + 0.8, width - 1, kYellow.light);
    });
}

Canvas knockOut(int size, int frame) {
  // Four star frames open up into a ring, and frames 4 and 5 are loose tips. The last star is
  // turned by 0.15, as the tips are, so they fly on along its rays.
  constexpr Star kStars[] = {{0.6, 0.7}, {1, 0.45}, {1, 0.55, 0.45, 0.1}, {1, 0.68, 0.74, 0.15}};
  Canvas c(size, size);
  if (frame < 4) star(c, kHit, kStars[frame]);
  if (frame == 4) tips(c, 0.55, 1, 1.8);
  if (frame == 5) tips(c, 0.75, 1, 1.3);
  return c;
}

// One body of a burst, as large as that share of it.
struct Ball {
  Tones tones;
  Color rim;
  double age, share = 1;
};
using Frames = std::vector<std::vector<Ball>>;  // the last ball lies on top

constexpr Tones kWhiteHot{kYellow.base, kYellow.light, kWhite.light},
    kHot{kOrange.base, kYellow.base, kYellow.light}, kRedHot{kRed.dark, kOrange.dark, kOrange.base},
    kGloom{kInk.base, kPlum.dark, kPlum.base}, kGlow{kPlum.base, kPlum.light, kPink.base};
// Each list is one frame of a burst, from the largest and coolest body to the smallest and
// hottest, because later ones cover earlier ones. The ages rise from flash to smoke.
const std::vector<Ball> kFlash = {{kHot, kOrange.dark, 0.1, 0.7}, {kWhiteHot, kWhite.light, 0.3, 0.4}},
                        kFireball = {{kRedHot, kRed.dark, 0.3},
                                     {kHot, kYellow.base, 0.3, 0.8},
                                     {kWhiteHot, kWhite.light, 0.3, 0.5}},
                        kCooler = {{kRedHot, kWine.base, 0.42}, {kHot, kOrange.base, 0.5, 0.7}},
                        kSmoking = {{kSoot, kWine.base, 0.55}, {kRedHot, kRed.dark, 0.7, 0.75}},
                        kSmoke = {{kSoot, kWine.base, 0.85}}, kEmbers = {{kRedHot, kRed.dark, 0.8}};

void burst(const char* prefix, int size, const Frames& frames) {
  // The lambda copies the frames so that it can outlive the caller's table, whose length also sets
  // the number of frames.
  clip(Sheet::sprites, prefix, int(frames.size()), [=](int frame) {
    Canvas c(size, size);
    for (const Ball& ball : frames[frame]) {
      // Rounding down to an even size keeps a ball centred on whole pixels: 0.7 of 16 is 11.2,
      // which becomes 10 with a corner at 3. This relies on size being even.
      const int own = int(size * ball.share) / 2 * 2, corner = (size - own) / 2;
      c.stamp(puff(ball.tones, ball.rim, {.size = own, .age = ball.age, .turn = 0.5 * frame + ball.share}),
              corner, corner);
    }
    return c;
  });
}

// A blow cuts through the air, from the lower left to the upper right.
Canvas slash(int frame) {
  struct Blade {
    double from, to, width;
  };
  static const std::vector<Blade> kFrames[] = {
      {{-9, 9, 5}}, {{-21, 21, 5.5}}, {{-22, 22, 2.6}}, {{-22, -9, 2}, {9, 22, 2}}};
  Canvas c(32, 32);
  c.placed({.at = {16, 16}, .angle = kTurn / 8}, [&] {
    for (const auto [from, to, width] : kFrames[frame])
      for (std::size_t ring = 0; ring < kHit.size(); ++ring) {
        // Each inner colour is thinner, but its length shrinks less, so the core stays long. In
        // frame 0 the innermost is 1 wide and 4.68 long from the middle, against 5 and 9 outside.
        const double less = 1 - ring / double(kHit.size()), middle = (from + to) / 2,
                     half = (to - from) / 2 * (0.4 + 0.6 * less);
        c.polygon({{0, middle - half}, {width * less, middle}, {0, middle + half}, {-width * less, middle}},
                  kHit[ring]);
      }
  });
  return c;
}

Canvas brickHit(int frame) {
  constexpr double kAges[] = {0, 0.35, 0.62, 0.9};
  Canvas c(24, 24);
  // The cloud goes in first so that in frame 1 the shrunken star still shows in front of it. Frame
  // 0 is the star alone, and the last two are the cloud alone.
  if (frame)
    c.stamp(puff(kWhite, kLavender.light, {.size = 24, .age = kAges[frame], .turn = 0.4 * frame}), 0, 0);
  if (frame < 2) star(c, kHit, {.reach = frame ? 0.7 : 0.9});
  return c;
}

// A ring that breaks into twinkling lights.
Canvas pop(int frame) {
  constexpr Point kRings[] = {{7, 0}, {12, 3}, {15, 10}, {17, 15}};  // outer and inner radius
  Canvas c(40, 40);
  const auto disc = [&](double radius, Color color) { c.ellipse(20, 20, radius, radius, color); };
  if (frame < 4) {
    const auto [outer, inner] = kRings[frame];
    // Discs are stacked from large to small and the middle is cleared last. Frame 1 has radii 12,
    // 11 and 9 around a hole of 3. The lights come after this, or the clearing could wipe them.
    disc(outer, kOrange.base);
    disc(outer - 1, kYellow.base);
    disc((outer * 2 + inner) / 3, kWhite.light);
    disc(inner, kClear);
  }
  // Lights begin at frame 2, while the ring is still there. They sit between the eight main
  // directions, the odd ones at three quarters of the way, and end at 19 from the centre with
  // shorter rays.
  for (int i = 0; frame > 1 && i < 8; ++i) {
    constexpr Color kLights[] = {kPink.base, kYellow.base, kSky.base, kYellow.base};
    const double angle = kTurn * (i + 0.5) / 8, way = (i % 2 ? 0.75 : 1) * (8 + 2.2 * frame),
                 ray = frame == 5 ? 1 : 2;
    const double x = 20 + way * std::cos(angle), y = 20 + way * std::sin(angle);
    c.line({x - ray, y}, {x + ray, y}, kLights[i % 4]);
    c.line({x, y - ray}, {x, y + ray}, kLights[i % 4]);
    c.dot(x, y, kWhite.light);
  }
  return c;
}

Canvas hurt(int frame) {
  constexpr double kReach[] = {0.6, 1, 0.85};
  Canvas c(14, 14);
  star(c, kPain, {.reach = kReach[frame], .waist = 0.55});
  return c;
}

// The gun of a tank, which points to the right.
Canvas muzzle(int frame) {
  constexpr Knot kFlames[] = {{13, 20, 12}, {26, 20, 8}, {35, 20, 5}};
  Canvas c(40, 40);
  // The bodies are the outer loop, so one colour is laid on all three flames before the next. The
  // other way round, the red edge of one flame would cover the hot core of its neighbour.
  for (const Ball& ball : frame ? kSmoking : kFireball)
    for (const auto [x, y, radius] : kFlames) {
      const int half = int(radius * ball.share);
      c.stamp(puff(ball.tones, ball.rim, {.size = 2 * half, .age = ball.age, .turn = x + frame}),
              int(x) - half, int(y) - half);
    }
  return c;
}

// The counts must suit the tables that the functions index by frame: 4 for slash and brickHit, 3
// for hurt. A larger count would read past their ends. The bursts count their own frames.
const Album::Page pages([] {
  clip(Sheet::sprites, "enemyHurtParticleSpriteAnim_", 6, [](int frame) { return knockOut(32, frame); });
  clip(Sheet::sprites, "enemyBigHurtParticleSpriteAnim_", 6, [](int frame) { return knockOut(48, frame); });
  clip(Sheet::sprites, "impactParticleSpriteAnim_", 4, slash);
  clip(Sheet::sprites, "explosionParticleSpriteAnim_", 4, brickHit);
  clip(Sheet::sprites, "itemExplosionParticleSpriteAnim_", 6, pop);
  clip(Sheet::sprites, "hurtImpactParticleSpriteAnim_", 3, hurt);
  clip(Sheet::sprites, "tankShootExplosionParticleSpriteAnim_", 2, muzzle);
  burst("fireExplosionParticleSpriteAnim_", 64, {kFlash, kFireball, kCooler, kSmoking, kSmoke});
  burst("fireSmallExplosionParticleSpriteAnim_", 32, {kFlash, kFireball, kSmoking, kSmoke});
  burst("fireBallBigBulletParticleSpriteAnim_", 24, {kFlash, kFireball, kEmbers});
  burst("fireBallBulletParticleSpriteAnim_", 16, {kFlash, kCooler, kEmbers});
  burst("firePlantBulletParticleSpriteAnim_", 12, {kFlash, kCooler, kEmbers});
  burst("darkExplosionParticleSpriteAnim_", 32,
        {{{kGlow, kWine.base, 0.1, 0.7}, {kPink, kWhite.light, 0.3, 0.3}},
         {{kGloom, kInk.base, 0.35}, {kGlow, kPlum.base, 0.3, 0.7}, {kPink, kPink.base, 0.3, 0.4}},
         {{kGloom, kInk.base, 0.6}, {kGlow, kPlum.base, 0.7, 0.7}},
         {{kGlow, kInk.base, 0.85}}});
});
}}  // namespace Bursts
