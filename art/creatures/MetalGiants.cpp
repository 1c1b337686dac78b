// The giants of the tin army: a stockpot in uniform, and a pressure cooker on treads. Both still have soup in
// them.
#include <cmath>

#include "Giant.h"

namespace MetalGiants { namespace {
using enum Pose::Eyes;
using enum Pose::Mouth;

// A tin with a moustache. Its chin is at (0, 0).
void head(Giant& f) {
  Canvas& c = f.c;
  c.over(kOutline, [&] { c.rect(-10, -14, 20, 14, kSilver); });
  f.glare({f.x(2), -8}, kBrown.base);
  const double droop = f.pose.eyes == stern ? -2 : 3;
  if (f.pose.mouth == cry) c.rect(f.x(2) - 2, -3, 4, 3, kWine.base);
  for (const double side : {-1, 1})
    c.strip(
        {{f.x(2) + side, -3.5, 1.1}, {f.x(2) + 6 * side, -2.5, 1.5}, {f.x(2) + 13 * side, -3 + droop, 0.7}},
        kBrown.base);
}

// What flies out of the pot, wherever that has turned to.
Canvas spilled(const Giant& f, Canvas picture) {
  if (!f.isBeaten()) return picture;
  Canvas soup(picture.width(), picture.height());
  for (int i = 0; i < 6; ++i) {
    const double angle = f.pose.tip / 6 + kTurn * i / 6;
    soup.placed(
        {.at = {Giant::kMiddle + 32 * std::cos(angle), 42 + 32 * std::sin(angle)}, .angle = f.pose.tip + i},
        [&] {
          if (i % 2) return soup.ellipse(0, 0, 2.2, 2.2, kLeaf);
          soup.strip({{0, -3, 0.8}, {0, -5, 1.2}}, kLeaf.base);
          soup.strip({{0, -1.5, 2}, {0, 4.5, 0.6}}, kOrange);
        });
  }
  soup.outline();
  picture.stamp(soup, 0, 0);
  return picture;
}

Canvas stockpot(const Pose& pose) {
  Giant f(pose);
  Canvas& c = f.c;
  constexpr Giant::Limbs kArms{kGrey, kWhite, 5}, kLegs{kWhite, kCoal};
  f.whole([&] {
    f.arm(0, kArms);
    for (const int i : {0, 1}) f.leg(i, kLegs);
    f.soft([&] {
      c.over(kOutline, [&] {
        c.polygon({{-17, -27}, {17, -27}, {17, -10}, {14, -7}, {-14, -7}, {-17, -10}}, kRed);
      });
      c.within({kRed}, [&] {
        c.rect(-18, -13, 36, 3, kWhite.base);
        for (const double y : {-21, -17}) c.rect(f.x(5) - 5, y, 10, 1, kYellow.base);
      });
      c.rect(f.x(5) - 2, -14, 5, 5, kYellow);
      c.over(kOutline, [&] { c.rect(-19, -28, 38, 3, kSilver); });
    });
    f.on({f.x(4), -24}, {0, f.isBeaten() ? -4.0 : 0}, [&] {
      head(f);
      c.placed({.at = {0, -14 + pose.wind.y / 5}, .angle = pose.wind.x / 25}, [&] {
        c.over(kOutline, [&] {
          c.strip(whip({f.x(4), -9}, {9, -kTurn / 4, 1.4 * pose.facing, 1, 2.6, 1.2}), kWhite);
          c.polygon({{-10, 0}, {-11, -10}, {11, -10}, {10, 0}}, kNavy);
          c.rect(-10, -2, 20, 2, kCoal.base);
          c.sticker(f.x(3) - 2.5, -8, {"..y..", "yyyyy", ".yyy.", ".y.y."}, {{'y', kYellow.base}});
        });
      });
    });
    c.over(kOutline, [&] { f.arm(1, kArms); });
  });
  return spilled(f, f.done());
}

void treads(Giant& f) {
  Canvas& c = f.c;
  const double half = 11 + 5 * std::abs(f.pose.facing);
  c.over(kOutline, [&] { c.strip({{-half, -5.5, 5.5}, {half, -5.5, 5.5}}, kCoal.light); });
  c.strip({{-half, -5.5, 3.5}, {half, -5.5, 3.5}}, kCoal.dark);
  c.within({Tones(kCoal.light)}, [&] {
    for (int x = -24; x < 24; x += 4) {
      c.rect(x - 4 * f.pose.play, -11, 1, 2, kSilver.base);
      c.rect(x + 4 * f.pose.play, -2, 1, 2, kSilver.base);
    }
  });
  for (const double place : {-1.0, -1 / 3.0, 1 / 3.0, 1.0})
    c.placed({.at = {rounded(place * half) + 0.5, -5.5}}, [&] {
      c.ellipse(0, 0, 3.4, 3.4, kGrey);
      c.dot(2 * std::cos(-kTurn * f.pose.play), 2 * std::sin(-kTurn * f.pose.play), kYellow.base);
    });
}

// Its shield: nobody runs into a grater twice.
void grater(Giant& f) {
  Canvas& c = f.c;
  const double x = f.x(21), half = 3.5 + 7 * (1 - std::abs(f.pose.facing)), side = f.pose.facing < 0 ? 1 : -1;
  c.over(kOutline, [&] {
    c.strip({{x - 2, -25, 1}, {x, -29, 1}, {x + 2, -25, 1}}, kRed.base);
    c.polygon({{x - half + 1, -25}, {x + half - 1, -25}, {x + half + 1, -2}, {x - half - 1, -2}}, kSilver);
    if (std::abs(f.pose.facing) > 0.5)
      for (double y = -22; y < -4; y += 5)
        c.polygon({{x + 2 * side, y - 2}, {x + 8 * side, y + 2}, {x + 2 * side, y + 2}}, kSilver.light);
  });
  for (double y = -22; y < -4; y += 3)
    for (double across = 2 - half; across < half - 1; across += 3) c.dot(x + across, y, kGrey.dark);
}

Canvas cooker(const Pose& pose) {
  Giant f(pose);
  Canvas& c = f.c;
  f.whole([&] {
    f.on({0, -25}, {0, f.isBeaten() ? -3 : pose.head.y}, [&] {
      head(f);
      c.placed({.at = {0, -14 + pose.wind.y / 5}, .angle = pose.wind.x / 25}, [&] {
        c.over(kOutline, [&] {
          c.rect(-2, -10, 4, 3, kRed);
          c.polygon({{-12, 0}, {-10, -4}, {-5, -7}, {5, -7}, {10, -4}, {12, 0}}, kGreen);
        });
      });
    });
    f.soft([&] {
      c.over(kOutline, [&] {
        c.polygon({{-18, -8}, {-19, -18}, {-16, -23}, {16, -23}, {19, -18}, {18, -8}}, kGreen);
        c.rect(-17, -25, 34, 3, kSilver);
      });
      for (int x = -14; x <= 14; x += 4) c.dot(x, -20, kLeaf.light);
    });
    f.on({f.x(-5), -15}, {}, [&] {  // the gauge
      c.over(kOutline, [&] { c.ellipse(0.5, 0.5, 3.6, 3.6, kWhite.base); });
      c.line({0.5, 0.5}, {pose.eyes == stern ? -1.5 : 2.5, -1.5}, kRed.base);
    });
    treads(f);
    grater(f);
  });
  return spilled(f, f.done());
}

// It rolls where the others walk, and has no bottom to sit down on.
std::vector<Clip> cookerClips() {
  std::vector<Clip> clips = giantClips();
  for (Clip& clip : clips)
    for (int frame = 0; Pose & pose : clip.poses) {
      if (clip.stem == std::string_view("Walk"))
        pose = {.head = {0, frame % 2 * 1.0},
                .play = frame / 4.0,
                .wind = {0, frame == 2 ? -3.0 : 0},
                .eyes = stern};
      if (clip.stem == std::string_view("Hit")) pose.at = {};
      ++frame;
    }
  return clips;
}

Canvas gear(int frame) {
  Canvas c(20, 20);
  c.placed({.at = {10, 10}}, [&] {
    for (int tooth = 0; tooth < 6; ++tooth)
      c.placed({.angle = kTurn * (tooth + frame / 4.0) / 6}, [&] { c.rect(-2, -8.7, 4, 4, kOrange.base); });
    c.ellipse(0, 0, 6.3, 6.3, kOrange.base);
    c.shade(kOrange, 1);
    c.ellipse(0, 0, 3, 3, kBrown.dark);
    c.ellipse(0, 0, 1.5, 1.5, kSilver.base);
  });
  c.outline();
  return c;
}

const Album::Page page([] {
  enterClips("giantTinSoldierEnemy", giantClips(), stockpot);
  enterClips("giantTankSoldierEnemy", cookerClips(), cooker);
  clip(Sheet::sprites, "giantEnemyGearSpriteAnim_", 4, gear);
});
}}  // namespace MetalGiants
