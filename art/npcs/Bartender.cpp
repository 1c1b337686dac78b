// The bartender, a walrus. All that matters of him is above the bar.
#include "Folk.h"

namespace {
Canvas bartender(const Pose& pose) {
  constexpr Tones kHide{kBrown.base, kBrown.light, kWood.base};
  return folk(
      pose,
      [&](Figure& f, Canvas& c) {
        feet(f, 4, kHide, 7);
        f.soft([&] {
          part(c, [&] { c.strip({{3, -19, 8}, {2, -11.5, 10}}, kGreen); });
          c.within({kGreen}, [&] { c.rect(-9, -12, 17, 11, kWhite), c.rect(0, -16, 1, 1, kYellow.base); });
        });
        f.on({3, -29}, pose.head, [&] {
          c.strip({{0, -6, 0.6}, {2, -7.5, 0.6}}, kBrown.dark);
          ball(c, 0, 0, 7.5, 6.3, kHide);
          f.eyes({-1.5, -1.5}, 3, kHide.dark);
          for (const int x : {-5, 1})
            part(c, [&] { c.strip({{x * 1.0, 5, 1.1}, {x * 1.0, 11, 0.8}}, kWhite.light); });
          part(c, [&] {
            for (const int x : {-5, 1}) c.ellipse(x, 4, 3.6, 2.4, kSand);
          });
          c.sticker(-3.5, 1, {"eee", ".e."}, {{'e', kOutline}});
        });
        part(c, [&] {
          c.sticker(-15, -27, {"..wwwww", "sswbbbs", "s.wbbbs", "sswbbbs", "..wbbbs", "..sssss"},
                    {{'w', kWhite.light}, {'s', kSky.dark}, {'b', kSky.light}});
        });
        ball(c, -9.5, -19.5, 3, 1.7, kHide);
        const Point cloth = handAt(f, 1, {11, -19});
        part(c, [&] {
          c.sticker(cloth.x - 2, cloth.y - 2, {"rwrw", "wrwr", "rwrw", "wrw.", "rw.."},
                    {{'r', kRed.base}, {'w', kWhite.light}});
        });
        ball(c, cloth.x + 1, cloth.y - 2, 2.2, 1.8, kHide);
      },
      38);
}

const Album::Page page([] {
  using enum Pose::Eyes;
  enterFolk("bartenderNPCSprite", bartender,
            {{"Stand", {{}, {.head = {0, 1}, .eyes = closed}}},
             {"Clean",
              {{.head = {-1, 1}, .hands = {{{}, {-22, -8}}}, .eyes = half},
               {.head = {-1, 0}, .hands = {{{}, {-20, -6}}}, .eyes = half}}}});
});
}  // namespace
