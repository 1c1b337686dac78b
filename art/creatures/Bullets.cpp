// What is thrown, dropped, spat and fired. Each has its middle in the middle of its frame.
#include <cmath>

#include "Album.h"

namespace Bullets { namespace {
using Draw = void (*)(Canvas&, double round);  // about (0, 0); `round` goes from 0 to 1 through the clip

void spun(Canvas& c, double rounds, const std::function<void()>& draw) {
  c.placed({.angle = -kTurn * rounds}, draw);
}

void baseball(Canvas& c, double round) {
  c.ellipse(0, 0, 4, 4, kWhite);
  c.onArt([&] {
    spun(c, round / 2, [&] {
      for (const double side : {-1, 1})
        c.strip({{3 * side, -3, 0.5}, {1.5 * side, 0, 0.5}, {3 * side, 3, 0.5}}, kRed.base);
    });
  });
}

void bone(Canvas& c, double round) {
  spun(c, round / 2, [&] {
    c.rect(-5, -1.5, 10, 3, kWhite.base);
    for (const double x : {-5.5, 5.5})
      for (const double y : {-2, 2}) c.ellipse(x, y, 2.2, 2.2, kWhite.base);
  });
  c.shade(kWhite, 1);
}

void vase(Canvas& c, double round) {
  spun(c, 0.03 * std::sin(kTurn * round), [&] {
    c.rect(-2, -5, 4, 4, kBlue.dark);
    c.ellipse(0, 1.5, 5.5, 4.5, kBlue);
    c.rect(-4, -6, 8, 2, kSky);
    c.rect(-3, 5, 6, 1, kBlue.dark);
    c.onArt([&] { c.sticker(-5, 0, {"w..ww..ww.", ".ww..ww..w"}, {{'w', kWhite.base}}); });
  });
}

void egg(Canvas& c, double round) {
  spun(c, 0.05 * std::sin(kTurn * round), [&] {
    c.ellipse(0, 1, 4.5, 4.5, kWhite.base);
    c.ellipse(0, -1, 3.6, 5, kWhite.base);
    c.shade(kWhite);
    for (const Point speck : {Point{1, -3}, {-2, 1}, {2, 2}}) c.dot(speck.x, speck.y, kWood.base);
  });
}

void spikedBall(Canvas& c, double round) {
  for (int i = 0; i < 8; ++i)
    spun(c, (i + round) / 8, [&] { c.polygon({{-2.4, -5}, {0, -11}, {2.4, -5}}, kSilver.light); });
  c.over(kOutline, [&] { c.ellipse(0, 0, 6, 6, kLavender); });
  c.ellipse(0, 0, 2.2, 2.2, round < 0.5 ? kRed.base : kYellow.base);
}

// Balls that are thrown are blue through and through, or nobody tells them from the flakes.
constexpr Tones kPackedSnow{0x2C78D8, 0x50B4F4, 0xFFFFFF};
constexpr Color kPackedOutline = 0x7E2553;

// Its dents roll round with it.
void snow(Canvas& c, double radius, double round, Tones tones = kPackedSnow) {
  c.ellipse(0, 0, radius, radius, tones);
  for (const double at : {0.0, 0.4, 0.7})
    spun(c, round + at,
         [&] { c.ellipse(radius * (0.6 - at / 3), 0, radius / 5, radius / 8 + 0.2, kSky.dark); });
}

void frostyBall(Canvas& c, double round) {
  for (int i = 0; i < 6; ++i)
    spun(c, (i + round) / 6, [&] { c.polygon({{-2.2, -4}, {0, -8.5}, {2.2, -4}}, kPackedSnow.base); });
  snow(c, 5.5, round);
}

// It wobbles after each bounce.
void bigSnowball(Canvas& c, double round) {
  const double wide = 1 + 0.25 * (0.75 - round) * std::cos(2 * kTurn * round);
  c.placed({.scale = {wide, 1 / wide}}, [&] { snow(c, 12, 0.1, kSnow); });
}

// A white-hot core, with tongues that whirl about it.
void fire(Canvas& c, double radius, int tongues, double round) {
  double size = 1;
  for (const Color color : {kRed.base, kOrange.base, kYellow.base}) {
    const double r = radius * size;
    c.ellipse(0, 0, 0.76 * r, 0.76 * r, color);
    for (int i = 0; i < tongues; ++i)
      spun(c, (i + round) / tongues, [&] {
        c.strip({{-0.3 * r, -0.5 * r, 0.28 * r}, {0, -0.78 * r, 0.18 * r}, {0.42 * r, -0.88 * r, 0.4}},
                color);
      });
    size -= 0.25;
  }
  const double core = radius * (round < 0.5 ? 0.3 : 0.22);
  c.ellipse(0, 0, core, core, kWhite.light);
}

void flame(Canvas& c, double round) {
  const double sway = 1.5 * std::sin(kTurn * round), top = -5 + std::fmod(4 * round, 2);
  c.strip({{0, 1, 3.4}, {-sway / 2, -1.5, 2.2}, {sway, top, 0.6}}, kRed.base);
  c.strip({{0, 1.5, 2.3}, {sway / 2, top + 2.5, 0.6}}, kOrange.base);
  c.ellipse(0, 2, 1.4, 1.8, kYellow.light);
}

// A big one and a small one.
void comet(Canvas& c, double round) {
  c.placed({.scale = round == 0 ? Point{1, 1} : Point{0.7, 0.7}}, [&] {
    c.polygon({{-13, -3}, {-8, -11}, {1, -13}, {10, -9}, {13, 0}, {9, 10}, {-1, 13}, {-10, 9}}, kStone);
    c.ellipse(-4, -4, 3, 2.5, kStone.dark);
    c.ellipse(6, -5, 2, 1.5, kStone.dark);
    c.onArt([&] {
      c.ellipse(0, 16, 15, 9, kRed.base);
      c.ellipse(0, 17, 12, 7, kOrange.base);
      c.strip({{-5, 9, 1}, {-3, 4, 0.8}, {-7, 2, 0.5}}, kOrange.base);
      c.strip({{4, 9, 1}, {6, 4, 0.8}, {3, 0, 0.5}}, kOrange.base);
    });
  });
}

void thunder(Canvas& c, double round) {
  c.placed({.scale = {round < 0.5 ? 1.0 : -1.0, 1}}, [&] {
    c.polygon({{-1, -7}, {4, -7}, {1.5, -3}, {4.5, -3}, {-2.5, 5}, {-1, -0.5}, {-4, -0.5}},
              round < 0.5 ? kYellow.base : kYellow.light);
  });
}

void seed(Canvas& c, double round) {
  spun(c, round, [&] {
    c.strip({{1, 0, 2.8}, {-3.5, 0, 0.8}}, kBrown);
    c.line({-1.5, -0.5}, {2, -0.5}, kSand.base);
  });
}

void bubble(Canvas& c, double round) {
  const double wide = round < 0.5 ? 4 : 3.4, tall = 7.4 - wide;
  c.ellipse(0, 0, wide, tall, kSky.light);
  c.ellipse(0, 0, wide - 1, tall - 1, kClear);
  c.dot(-2, -2, kWhite.light);
}

constexpr struct {
  const char* prefix;
  int side, frames;
  Draw draw;
  Color outline = kThingOutline;
} kShots[] = {
    {"baseballBulletSpriteAnim_", 12, 4, baseball},
    {"boneBulletSpriteAnim_", 24, 4, bone},
    {"vaseBulletSpriteAnim_", 16, 4, vase},
    {"eggHelperStandAnim_", 32, 4, egg},
    {"spikedBulletSpriteAnim_", 24, 4, spikedBall},
    {"snowballBulletSpriteAnim_", 16, 6, [](Canvas& c, double round) { snow(c, 6.5, round); },
     kPackedOutline},
    {"snowballFloatingBulletSpriteAnim_", 18, 4, frostyBall, kPackedOutline},
    {"snowballBigBulletSpriteAnim_", 32, 4, bigSnowball, kNavy.light},
    {"firePlantBulletSpriteAnim_", 12, 4, [](Canvas& c, double round) { fire(c, 5.5, 3, round); }, kClear},
    {"fireBallBulletSpriteAnim_", 16, 4, [](Canvas& c, double round) { fire(c, 8, 5, round); }, kClear},
    {"fireBallBigBulletSpriteAnim_", 24, 4, [](Canvas& c, double round) { fire(c, 12, 6, round); }, kClear},
    {"fireFlameBulletSpriteAnim_", 12, 4, flame, kClear},
    {"cometCollisionSpriteAnim_", 32, 2, comet},
    {"thunderHelperBulletSpriteAnim_", 16, 2, thunder, kOrange.dark},
    {"seedHelperBulletSpriteAnim_", 16, 4, seed},
    {"bubbleHelperBulletSpriteAnim_", 8, 2, bubble, kClear},
};

const Album::Page page([] {
  for (const auto& shot : kShots)
    clip(Sheet::sprites, shot.prefix, shot.frames, [&shot](int frame) {
      Canvas c(shot.side, shot.side);
      c.placed({.at = {shot.side / 2.0, shot.side / 2.0}},
               [&] { shot.draw(c, double(frame) / shot.frames); });
      c.outline(shot.outline);
      return c;
    });
});
}}  // namespace Bullets
