// The ice dragon has a cold, for all its scarf. What it throws at the cats are its sneezes.
#include <cmath>
#include <numbers>

#include "Parts.h"

namespace IceDragon { namespace {
using enum Pose::Eyes;
constexpr Tones kScales{0x5A4CB0, 0x8A7CE8, 0xBCB4FA}, kFarScales{kNavy.light, kScales.dark, kScales.dark};

// `reach`: how far the jaw hangs open; `wind.x`: how large the snowball in it has grown.
void head(Figure& f) {
  Canvas& c = f.c;
  const double jaw = f.pose.reach, ball = f.pose.wind.x;
  c.polygon({{-3, -6}, {3, -19}, {3, -5}}, kSnow.dark);
  c.over(kOutline, [&] { c.polygon({{2, -7}, {13, -17}, {8, -3}}, kSnow); });
  c.over(kOutline, [&] { c.polygon({{7, -3}, {16, -4}, {8, 3}}, kSnow); });
  if (jaw > 0) c.polygon({{2, 2}, {-15, 3}, {-11, 4 + jaw / 2}, {-13, 7 + jaw}, {0, 8}}, kWine.base);
  c.over(kOutline, [&] { c.strip({{1, 5.5, 3.5}, {-13, 7 + jaw, 2.2}}, kSnow); });
  if (ball > 0) c.over(kOutline, [&] { c.ellipse(-13, 5 + jaw / 2, ball, ball, kSnow); });
  c.over(kOutline, [&] {
    c.ellipse(0, -1.5, 9.5, 8, kScales.base);
    c.strip({{-5, 1.5, 4.5}, {-14, 1.5, 3.6}}, kScales.base);
    c.shade(kScales, 2);
  });
  for (const int x : {-13, -8}) c.sticker(x, 5, {"www", ".w."}, {{'w', kWhite.light}});
  c.over(kOutline, [&] { c.ellipse(-16, -1.5, 3.6, 3.2, kRed); });
  if (jaw == 0) c.strip({{-19, 2, 1.2}, {-19.5, 7 + f.pose.head.y, 0.6}}, kSnow.light);  // a drip, frozen
  if (f.pose.eyes != stern) return bigEyes(f, {-1, -3}, 3.8, 3, kScales.dark);
  c.sticker(
      -7, -8,
      {"kk........kkk", "kkkk...kkkk..", "kwykk.kkyywk.", "kkyyk.kkkyyk.", "kkyyk.kkkyyk.", ".kkk...kkkk.."},
      {{'k', kOutline}, {'y', kYellow.base}, {'w', kYellow.light}});
}

// `play`: how far the wave in its tail and scarf has got; `lean` tips the head up.
Canvas dragon(const Pose& pose) {
  Figure f(pose, 64, 40);
  Canvas& c = f.c;
  const double sway = std::sin(kTurn * pose.play);
  const auto limbs = [&](int near) {
    const Tones scales = near ? kScales : kFarScales;
    const double x = near ? 6 : -7;
    c.over(kOutline, [&] {
      c.ellipse(x, 12, 5, 5.5, scales.base);
      c.strip({{x, 14, 3}, {x - 2 + sway / 2, 19, 2.8}}, scales.base);
      c.shade(scales, 2);
    });
    c.sticker(x - 4.5 + sway / 2, 20, {"w.w.w", "w.w.w"}, {{'w', kWhite.light}});
    const Point hand{x - 9 + pose.hands[near].x, 5 + pose.hands[near].y};
    c.over(kOutline, [&] { c.strip({{x - 1, 0, 2.6}, {hand.x, hand.y, 2.4}}, scales); });
    c.sticker(hand.x - 3, hand.y - 1, {"w", ".", "w"}, {{'w', kWhite.light}});
  };
  f.whole([&] {
    c.placed({.at = {0, -20}}, [&] {
      const std::vector<Knot> tail = whip({8, 10}, {24, 1.0, -1.9, 5.5, 3, 1.4, 0.5}, pose.play);
      const Knot tip = tail.back();
      c.strip(tail, kScales);
      c.over(kOutline, [&] {
        c.polygon(
            {{tip.x - 4, tip.y - 1}, {tip.x + 5, tip.y - 8}, {tip.x + 4, tip.y + 1}, {tip.x, tip.y + 3}},
            kSnow);
      });
      limbs(0);
      const Point skull{-4 + pose.head.x, -16 + pose.head.y};
      c.over(kOutline, [&] {
        c.ellipse(0, 4, 13, 13, kScales.base);
        c.strip({{0, -3, 7}, {skull.x + 2, skull.y + 4, 5}}, kScales.base);
        c.shade(kScales, 2);
      });
      dye(c, kScales, kSnow, [&](Color color) { c.ellipse(-5, 6, 8, 10, color); });
      c.within({kSnow.base, kSnow.light}, [&] {
        for (int y = 1; y < 16; y += 4)
          c.strip({{-14, y - 1.0, 0.5}, {-5, y + 0.5, 0.5}, {4, y - 1.0, 0.5}}, kSnow.dark);
      });
      limbs(1);
      c.over(kOutline, [&] {
        c.strip({{-8, -6, 2.8}, {0, -4.5, 3}, {7, -7, 2.8}}, kRed);
        c.strip(whip({-8, -5}, {17, 2.3, -0.5, 2, 2.4, 2.6, 0.7}, pose.play), kRed);
      });
      dye(c, kRed, kWhite, [&](Color color) {
        for (const int x : {-4, 3}) c.rect(x, -11, 2, 10, color);
        for (const int y : {-1, 4}) c.rect(-24, y, 17, 2, color);
      });
      c.placed({.at = skull, .angle = pose.lean}, [&] { head(f); });
    });
  });
  return f.done();
}

// From its shoulder to the right: panes of ice between three fingers.
Canvas wing(int frame) {
  constexpr struct {
    Point wrist, tips[3];
  } kBeat[] = {{{5, -19}, {{25, -32}, {29, -15}, {20, -1}}},
               {{9, -13}, {{32, -15}, {29, 1}, {16, 9}}},
               {{10, -1}, {{30, 11}, {20, 21}, {7, 20}}},
               {{6, -11}, {{27, -4}, {22, 9}, {11, 14}}}};
  constexpr Point kShoulder{-5, 0}, kHip{-4, 9};
  const auto& [wrist, tips] = kBeat[frame];
  Canvas c(52, 62);
  c.placed({.at = {16, 38}}, [&] {
    for (int i = 0; i < 3; ++i) {
      const Point from = tips[i], to = i < 2 ? tips[i + 1] : kHip;
      std::vector<Point> pane{wrist};
      for (double t = 0; t <= 1; t += 0.125) {  // its edge hangs in towards the wrist
        const double in = 0.25 * std::sin(std::numbers::pi * t);
        pane.push_back({std::lerp(std::lerp(from.x, to.x, t), wrist.x, in),
                        std::lerp(std::lerp(from.y, to.y, t), wrist.y, in)});
      }
      if (i == 2) pane.push_back(kShoulder);
      c.polygon(pane, i == 0 ? kSnow.light : i == 1 ? kSnow.base : kSnow.dark);
    }
    for (const Point tip : tips) {
      const Knot knuckle{(wrist.x + tip.x) / 2, (wrist.y + tip.y) / 2 - 0.5, 1};
      c.strip({{wrist.x, wrist.y, 1.3}, knuckle, {tip.x, tip.y, 0.6}}, kScales.base);
    }
    c.polygon({{wrist.x - 2, wrist.y}, {wrist.x - 3, wrist.y - 7}, {wrist.x + 2, wrist.y - 1}}, kWhite.light);
    c.strip({{kShoulder.x, kShoulder.y, 2.6}, {wrist.x, wrist.y, 2}}, kScales);
  });
  c.outline();
  return c;
}

const Album::Page page([] {
  Poses hovering, rearing;
  for (int i = 0; i < 4; ++i) hovering.push_back({.head = {0, i / 2 * 1.0}, .play = i / 4.0, .eyes = stern});
  for (const double i : {0, 1})
    rearing.push_back({.lean = 0.55,
                       .head = {5 + i, -3},
                       .hands = {{{-2, -8 - i}, {0, -6 + i}}},
                       .play = i / 2,
                       .reach = 8 + i,
                       .wind = {5.5 + i, 0},
                       .eyes = wide});
  enterClips(
      "giantDragonEnemy",
      {{"Stand", hovering},
       {"Aim", rearing},
       {"Toss",
        {{.lean = 0.8,
          .head = {8, -4},
          .hands = {{{0, -10}, {2, -8}}},
          .reach = 10,
          .wind = {7, 0},
          .eyes = tight},
         {.at = {3, 0},
          .lean = -0.45,
          .head = {-8, 7},
          .hands = {{{6, 2}, {14, -2}}},
          .play = 0.4,
          .reach = 9,
          .eyes = tight},
         {.at = {2, 0}, .lean = -0.2, .head = {-3, 3}, .play = 0.7, .reach = 2, .eyes = closed}}},
       {"Hurt", {{.tip = 0.25, .head = {2, 1}, .hands = {{{-3, -8}, {12, -9}}}, .reach = 5, .eyes = dizzy}}}},
      dragon);
  clip(Sheet::sprites, "giantDragonEnemyWingAnim_", 4, wing);
});
}}  // namespace IceDragon
