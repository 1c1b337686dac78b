// A genie that grants no wishes. Beaten, it is bald, and on its way back into a lamp that is much too small.
#include <numbers>

#include "Parts.h"

namespace Genie { namespace {
using enum Pose::Eyes;

constexpr Tones kSkin = kBlue, kFace = kSky;

// It rests on (0, 0).
void turban(Figure& f) {
  Canvas& c = f.c;
  c.over(kOutline, [&] {
    c.strip(whip({f.x(2), -3}, {5.5, -std::numbers::pi / 2, f.x(-1.6), 1, 1.5, 0.7, 0.5}, f.pose.play),
            kPink);
    c.ellipse(0, -2.5, 7, 3, kWhite);
    c.rect(-6, -3, 12, 3, kWhite.base);
  });
  c.within({kWhite}, [&] {
    c.line({f.x(2), -1}, {6, -5}, kWhite.dark);
    c.line({f.x(2), -1}, {-6, -4}, kWhite.dark);
  });
  c.sticker(f.x(2) - 2, -4, {".yy.", "yrry", "yrry", ".yy."}, {{'y', kOrange.base}, {'r', kRed.base}});
}

void lamp(Canvas& c) {
  c.over(kOutline, [&] {
    c.strip({{-3, 4, 1.3}, {-7, 3, 1}, {-8.5, 1, 0.7}}, kYellow);
    c.strip({{4, 2.5, 0.7}, {7.5, 2, 0.7}, {7.5, 4.5, 0.7}, {4, 5, 0.7}}, kOrange.base);
    c.rect(-2, 6, 5, 2, kOrange.base);
    c.ellipse(0.5, 4, 5, 2.8, kYellow);
  });
}

// `play`: the wave in its smoke. Its waist is at 0.
Canvas genie(const Pose& pose) {
  Figure f(pose, 28);
  Canvas& c = f.c;
  const bool isBeaten = pose.eyes == dizzy;
  f.whole([&] {
    if (isBeaten) {
      c.strip({{0, -6, 4}, {pose.wind.x / 2, -2, 2}, {0, 2, 1}}, kSkin);
      lamp(c);
      for (const int side : {-1, 1})
        c.strip({{side * 3.0, -6, 1.5}, {side * 8.0, -6, 1.3}, {side * 11.0, -9 + side * pose.wind.x, 1.6}},
                kSkin);
    } else {
      c.strip(whip({0, -4}, {15, std::numbers::pi / 2, f.x(2.4), 4, 2.2, 0.6, 0.9}, pose.play), kSky);
      c.ellipse(0, -5, 7.5, 3.5, kSkin);
      c.onArt([&] { c.rect(-5, -1, 10, 1, kRed.base); });
      for (const int side : {-1, 1})  // its arms are folded
        c.over(kNavy.base, [&] {
          c.strip({{side * 6.5, -4.5, 1.8}, {f.x(1) - side * 1.5, -3, 1.4}}, kSkin);
          c.rect(side * 3 + f.x(1) - 1, -5, 2, 3, kYellow.base);
        });
    }
    f.on({f.x(1), -12}, pose.head, [&] {
      for (const int side : {-1, 1})
        c.polygon({{side * 5.0, -2}, {side * 9.5, -3.5}, {side * 6.0, 2}}, kFace.base);
      c.over(kNavy.base, [&] { c.ellipse(0, 0, 6.5, 6, kFace); });
      f.eyes({f.x(1), -1}, 2.5, kFace.dark);
      const std::initializer_list<Canvas::Key> key{{'k', kNavy.base}, {'r', kRed.base}};
      isBeaten ? f.mark({f.x(1), 3.5}, {"..kkkk..", ".k.rr.k.", ".k....k."}, key)
               : f.mark({f.x(1), 3}, {"k..kkkk..k", ".kkk..kkk."}, key);
      c.placed({.at = {isBeaten ? pose.wind.x : 0, -4 + pose.wind.y}}, [&] { turban(f); });
    });
  });
  return f.done();
}

const Album::Page page([] {
  Poses drifting, sinking;
  for (int i = 0; i < 4; ++i) {
    drifting.push_back({.play = i / 4.0, .eyes = stern});
    sinking.push_back(
        {.at = {0, 2}, .play = i / 4.0, .wind = {i % 2 ? 0.0 : 2 - 2.0 * i, -4.5}, .eyes = dizzy});
  }
  enterClips("genieEnemy",
             {{"Walk", drifting, true},
              {"Turn",
               {{.facing = 0.3, .eyes = half},
                {.facing = -0.3, .play = 0.3, .eyes = half},
                {.facing = -1, .play = 0.6, .eyes = stern}}},
              {"Hurt", sinking}},
             genie);
});
}}  // namespace Genie
