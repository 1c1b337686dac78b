// The bartender, a walrus. All that matters of him is above the bar.
#include "Folk.h"

namespace Bartender { namespace {
Canvas bartender(const Pose& pose) {
  constexpr Tones kHide{kBrown.base, kBrown.light, kWood.base};
  return folk(
      pose,
      [&](Figure& f, Canvas& c) {
        feet(f, 4, kHide, 7);
        f.soft([&] {
          part(c, [&] { c.strip({{3, -18, 9}, {2, -11.5, 10}}, kGreen); });
          c.within({kGreen}, [&] {
            c.rect(-9, -10, 17, 9, kWhite), c.rect(8, -10, 5, 1, kWhite.dark);
            for (const int y : {-15, -12}) c.rect(-1, y, 2, 1, kYellow.base);
          });
          c.sticker(-4, -7, {"sssssss", "s.....s", ".sssss."}, {{'s', kWhite.dark}});  // the apron's pocket
        });
        f.on({2, -28}, pose.head, [&] {
          part(c, [&] { c.ellipse(0, -1, 9, 8, kHide), c.ellipse(1, 3, 10, 5.5, kHide); });
          f.eyes({-2, -4.5}, 4, kHide.dark);
          cheeks(f, {-2, -1}, 8.5);
          // Nose, whiskers and tusks.
          c.sticker(-10, -1.5,
                    {"......kkkk......", "...wwwkgkkwww...", ".wwwwwwkkwwwwww.", "wwwwwwwwwwwwwwww",
                     "wwswwswsswswwsww", "wswwswskkswswwsw", "kskskskrrksksksk", ".k.kttkkkkttk.k.",
                     "...kttk..kttk...", "...kttk..kttk...", "...ktuk..ktuk...", "...ktuk..ktuk...",
                     "....kuk..kuk....", ".....k....k....."},
                    {{'k', kOutline},
                     {'g', kLavender.base},
                     {'w', kSand.light},
                     {'s', kSand.dark},
                     {'r', kPink.dark},
                     {'t', kWhite.light},
                     {'u', kWhite.dark}});
        });
        part(c, [&] {
          c.sticker(-15, -26, {"..wwwww", "sswbbbs", "s.wbbbs", "sswbbbs", "..wbbbs", "..sssss"},
                    {{'w', kWhite.light}, {'s', kSky.dark}, {'b', kSky.light}});
        });
        ball(c, -9.5, -18.5, 3, 1.7, kHide);
        const Point cloth = handAt(f, 1, {11, -17});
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
              {{.head = {-1, 1}, .hands = {{{}, {-22, -9}}}, .eyes = half},
               {.head = {-1, 0}, .hands = {{{}, {-21, -6}}}, .eyes = half}}}});
});
}}  // namespace Bartender
