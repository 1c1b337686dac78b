// What breaks off and flies: it spins.
#include <cmath>

#include "Sketch.h"
#include "items/Items.h"

namespace Debris { namespace {
// A thing that turns by so many steps to a full turn, drawn about its middle.
void spinning(const char* prefix, int size, int frames, int steps, Color rim, const Drawing& draw) {
  clip(Sheet::sprites, prefix, frames, [=](int frame) {
    Canvas c(size, size);
    c.placed({.at = {size / 2.0, size / 2.0}, .angle = kTurn * frame / steps}, [&] { draw(c); });
    c.outline(rim);
    return c;
  });
}

// One that also tips over, so that it is seen from its edge in between.
void tumbling(const char* prefix, int size, int frames, Color rim, const Drawing& draw) {
  clip(Sheet::sprites, prefix, frames, [=](int frame) {
    const double tip = std::cos(kTurn * frame / frames);
    Canvas c(size, size);
    c.placed({.at = {size / 2.0, size / 2.0},
              .angle = kTurn / 12 * std::sin(kTurn * frame / frames),
              .scale = {1, std::max(std::abs(tip), 0.35)}},
             [&] { draw(c); });
    c.outline(rim);
    return c;
  });
}

void nut(Canvas& c, double radius, Tones tones) {
  std::vector<Point> corners;
  for (int i = 0; i < 6; ++i)
    corners.push_back({radius * std::cos(kTurn * i / 6), radius * std::sin(kTurn * i / 6)});
  c.polygon(corners, tones);
  c.ellipse(0, 0, radius * 0.42, radius * 0.42, kClear);
}

void bolt(Canvas& c) {
  c.rect(-1.1, -2, 2.2, 6.5, kSilver);
  c.rect(-3, -4.5, 6, 3, kGrey);
}

void shell(Canvas& c) {
  c.rect(-3.5, -8, 7, 15, kOrange);
  c.rect(-4.5, 6, 9, 2.5, kOrange.dark);
  c.rect(-3.5, -8, 7, 2, kBrown.dark);
}

void plank(Canvas& c) {
  c.polygon({{-6, -2.5}, {5, -2.5}, {6.5, -0.5}, {5, 0.5}, {6, 2.5}, {-5, 2.5}, {-6.5, 1}}, kWood);
  c.rect(-4, -0.5, 7, 1, kWood.dark);
}

void rod(Canvas& c) {
  c.rect(-15, -1.5, 30, 3, kGrey);
  c.rect(-15, -1.5, 3, 3, kSilver.light);
  c.rect(12, -1.5, 3, 3, kSilver.light);
}

void bone(Canvas& c) {
  c.rect(-4.5, -1, 9, 2, kWhite);
  for (const int side : {-1, 1})
    for (const double y : {-2.0, 2.0}) c.ellipse(side * 4.8, y, 1.8, 1.8, kWhite);
}

void plate(Canvas& c) {
  c.rect(-7, -6, 14, 12, kGrey);
  c.rect(-7, -2.5, 14, 5, kYellow.base);
  for (const double x : {-5.0, 0.0, 5.0})
    c.polygon({{x - 2.5, 2.5}, {x - 0.5, 2.5}, {x + 2.5, -2.5}, {x + 0.5, -2.5}}, kInk.base);
}

// The sign that teaches to drive, when a tank has driven through it.
void board(Canvas& c) {
  c.polygon({{-9, -5}, {6, -5}, {8, -2}, {5, 0}, {9, 2}, {6, 5}, {-9, 5}}, kWood);
  c.within({kWood}, [&] {
    c.polygon({{-7, 0}, {-3, -4}, {-3, -1}, {3, -1}, {3, 1}, {-3, 1}, {-3, 4}}, kRed.base);
  });
}

// Of a tin officer: his head, his body, an arm and a leg. The frames lie over each other where he stood.
Canvas officer(int part) {
  Canvas c(32, 28);
  if (part == 0) {
    c.ellipse(16, 9, 7, 5.5, kSilver);
    c.rect(8, 1, 16, 5, kGreen);
    c.rect(6, 6, 11, 1, kCoal.base);
    c.rect(12, 2, 2, 3, kYellow.base);
    c.rect(11, 8, 2, 2, kRed.base);
    c.polygon({{7, 11}, {12, 11}, {17, 10}, {15, 13}, {8, 13}}, kCoal.base);
  } else if (part == 1) {
    c.rect(7, 4, 18, 13, Tones{kGreen.base, kGreen.light, kLeaf.base});
    c.polygon({{12, 4}, {8, 1}, {24, 1}, {20, 4}}, kOrange);
    c.strip({{9, 5, 0.9}, {24, 9, 0.9}}, kYellow.base);
    c.rect(11, 11, 8, 4, kOutline);  // where his drawer was
  } else if (part == 2) {
    c.strip({{18, 5, 1.2}, {14, 9, 1.2}}, kSilver.base);
    c.ellipse(13, 11, 2.4, 2.4, kOrange);
  } else {
    c.rect(20, 8, 2, 6, kSilver.base);
    c.rect(16, 14, 7, 4, kCoal);
  }
  c.outline();
  return c;
}

// The left half of an eggshell; the right one is its mirror image.
Canvas eggshell(int frame) {
  Canvas c(16, 16);
  c.ellipse(9, 8, 6, 6.5, kWhite);
  c.polygon({{10, 0}, {11, 4}, {8, 6}, {11, 8}, {8, 10.5}, {11, 13}, {10, 16}, {16, 16}, {16, 0}}, kClear);
  c.within({kWhite}, [&] {
    c.dot(5, 6, kSand.dark);
    c.dot(4, 10, kSand.dark);
  });
  c.outline(kLavender.dark);
  return frame ? c.mirrored() : c;
}

// A splinter of glass that flashes for a moment.
void glass(const char* prefix, const std::vector<Point>& corners) {
  clip(Sheet::sprites, prefix, 2, [=](int frame) {
    Canvas c(16, 16);
    c.placed({.at = {8, 8}}, [&] { c.polygon(corners, frame ? Tones(kWhite.light) : kSky); });
    c.outline(frame ? kSky.light : kBlue.dark);
    return c;
  });
}

void key(Canvas& c) {
  c.placed({.at = {0, 9}}, [&] { drawKey(c); });
}

const Album::Page pages([] {
  tumbling("metalNutParticleSpriteAnim_", 12, 8, kInk.base, [](Canvas& c) { nut(c, 4.4, kSilver); });
  tumbling("metalBigNutParticleSpriteAnim_", 16, 8, kInk.base, [](Canvas& c) { nut(c, 6.6, kSilver); });
  spinning("metalBoltParticleSpriteAnim_", 12, 8, 8, kInk.base, bolt);
  spinning("metalRodParticleSpriteAnim_", 34, 4, 8, kInk.base, rod);
  spinning("emptyShellParticleSpriteAnim_", 24, 3, 6, kWine.base, shell);
  spinning("woodParticleSpriteAnim_", 16, 4, 8, kWine.base, plank);
  spinning("boneParticleSpriteAnim_", 16, 2, 8, kLavender.dark, bone);
  spinning("destroyedBarrierParticleSpriteAnim_", 18, 2, 8, kInk.base, plate);
  spinning("spinningKeyParticleSpriteAnim_", 20, 8, 8, kWine.base, key);
  spinning("tutorialVehicleParticleSpriteAnim_", 24, 8, 8, kWine.base, board);
  clip(Sheet::sprites, "brokenGreenGeneralParticleSpriteAnim_", 4, officer);
  clip(Sheet::sprites, "eggParticleSpriteAnim_", 2, eggshell);
  glass("glass1ParticleSpriteAnim_", {{-5, 3}, {1, -5}, {4, 4}});
  glass("glass2ParticleSpriteAnim_", {{-3, -4}, {4, -2}, {1, 5}, {-2, 2}});
  glass("glass3ParticleSpriteAnim_", {{-4, 0}, {0, -3}, {4, 1}, {-1, 3}});
});
}}  // namespace Debris
