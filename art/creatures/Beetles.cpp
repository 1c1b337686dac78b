// Beetles. The one of the woods wears a chestnut's burr, the one of the caves a miner's lamp. Under the shell
// both are pink, in spotted shorts.
#include "Crawler.h"

namespace Beetles { namespace {
using enum Pose::Eyes;

struct BeetleLook {
  Tones shell, skin;
  bool thorns = false;
};
constexpr BeetleLook kWoodBeetle{kBrown, kSand, true}, kCaveBeetle{kBlue, kMint};

// It lies on (0, 0).
void shell(Canvas& c, const BeetleLook& look) {
  c.over(kOutline, [&] {
    if (look.thorns)
      for (const double angle : {-0.75, -0.1, 0.55, 1.2})
        c.placed({.at = {0, -2}, .angle = angle}, [&] {
          c.polygon({{-2.3, -6}, {0, -12}, {2.3, -6}}, kWhite.base);
        });
    c.polygon({{-8, 0}, {-7.5, -5}, {-4, -9}, {0, -10}, {4, -9}, {7.5, -5}, {8, 0}}, look.shell);
    c.rect(-8, -2, 16, 2, look.shell.dark);
    if (look.thorns) return c.sticker(-2, -8, {".ll.", "l..."}, {{'l', kPeach.base}});
    c.sticker(-2, -8, {"ll....", "ll..ll", "....ll", ".l...."}, {{'l', kMint.light}});
  });
}

// `reach`: how far it has pulled itself in, up to 3.
Canvas beetle(const BeetleLook& look, const Pose& pose) {
  Crawler f(pose);
  Canvas& c = f.c;
  const bool isBare = pose.eyes == dizzy;
  f.whole([&] {
    if (pose.reach < 2)
      for (int leg = 0; leg < 3; ++leg) {
        const double x = -3 + 4.5 * leg;
        const Point foot = pose.feet[leg % 2];
        c.strip({{x, -4, 0.9}, {x + foot.x - 0.5, foot.y - 1, 0.9}}, kLavender.base);
      }
    if (isBare) {
      c.ellipse(2, -6, 6, 3.8, kPink);
      c.onArt([&] {
        c.sticker(3, -10, {"wwwww", "wrwww", "wwwrw", "wwwww", "wrwww", "wwwrw", "wwwww"},
                  {{'w', kWhite.base}, {'r', kRed.base}});
      });
    }
    const auto head = [&] {
      f.on({-5.5 + pose.reach * pose.reach / 2, -6.5 + pose.reach * 1.2}, pose.head, [&] {
        if (pose.reach == 0 && look.thorns)
          c.strip({{-2, -3, 1.3}, {-5, -6, 1}, {-4, -9, 0.6}}, kBrown.light);
        c.over(kOutline, [&] { c.ellipse(0, 0, 5.5, 4.8, look.skin); });
        f.eyes({0, 0}, 2.5, look.skin.dark);
        if (pose.reach == 0 && !look.thorns)
          c.over(kOutline, [&] {
            c.polygon({{-5, -4}, {-4, -7}, {-2, -8}, {2, -8}, {4, -7}, {5, -4}}, kRed);
            c.over(kOutline, [&] { c.ellipse(-4, -7, 2, 2, kYellow.light); });
          });
      });
    };
    if (pose.reach == 2) head();
    f.soft([&] {
      c.placed({.at = {2 + pose.wind.x, -3 + pose.reach + pose.wind.y}, .angle = pose.wind.x / 8},
               [&] { shell(c, look); });
    });
    if (pose.reach < 2) head();
  });
  return f.done();
}

std::vector<Clip> clips() {
  Poses bared;
  for (int i = 0; i < 4; ++i) {
    const double kick = i % 2 ? 2 : -2;
    bared.push_back({.at = {0, 6},
                     .feet = {{{kick, 1}, {-kick, 1}}},
                     .wind = {i == 1   ? 2.0
                              : i == 3 ? -2.0
                                       : 0,
                              -10.0 - i % 2},
                     .eyes = dizzy});
  }
  std::vector<Clip> all = crawlerClips();
  all.push_back({"Hit", bared});
  all.push_back({"Hide",
                 {{.at = {0, -1}, .wind = {0, -2}, .eyes = wide},
                  {.reach = 1, .eyes = tight},
                  {.tall = 0.85, .reach = 3},
                  {.reach = 3}}});
  // It lifts its shell, looks, thinks better of it, and dares.
  all.push_back({"Unhide",
                 {{.reach = 3, .wind = {1, -1}},
                  {.reach = 1, .eyes = wide},
                  {.reach = 2, .eyes = closed},
                  {.reach = 1},
                  {.eyes = half}}});
  return all;
}

const Album::Page page([] {
  enterClips("woodBeetleEnemy", clips(), [](const Pose& pose) { return beetle(kWoodBeetle, pose); });
  enterClips("caveBeetleEnemy", clips(), [](const Pose& pose) { return beetle(kCaveBeetle, pose); });
});
}}  // namespace Beetles
