// A monkey on holiday, asleep in a rubber duck. The duck is not sorry to lose it.
#include "Monkey.h"

namespace MonkeyFloat { namespace {
using enum Pose::Eyes;
using enum Pose::Mouth;

constexpr Tones kDeepBlue{kNavy.light, kBlue.dark, kBlue.base};  // or it is lost in the water

// The water stands at -1. `reach`: how high the monkey has been bounced; below 0 it is gone.
Canvas afloat(Tones rubber, const Pose& pose) {
  Figure f(pose, 25);
  Canvas& c = f.c;
  const bool isEmpty = pose.reach < 0;
  f.whole([&] {
    c.ellipse(2, -6, 10, 3.5, rubber);
    c.ellipse(2, -7, 6, 1.5, kOutline);
    if (!isEmpty) c.placed({.at = {3.5, -2 - pose.reach}}, [&] { monkey(f, kBrown); });
    c.over(isEmpty ? rubber.dark : kOutline, [&] {
      c.strip({{-7, -5, 2.4}, {2, -3.5, 2.6}, {11, -5, 2.2}}, rubber);
      c.within({rubber}, [&] {
        for (const int x : {-2, 5}) c.rect(x, -8, 3, 8, kWhite.base);
      });
    });
    if (isEmpty) c.polygon({{10, -6}, {14, -11}, {13.5, -4}}, rubber);
    c.over(kOutline, [&] {
      c.strip({{-8, -5, 2.2}, {-8.5, -10, 1.8}}, rubber.base);
      c.ellipse(-9, -12, 3.5, 3.3, rubber);
    });
    c.sticker(-15, -12, {"yyyy", ".ooo"}, {{'y', kYellow.base}, {'o', kOrange.base}});
    const std::initializer_list<Canvas::Key> key{{'w', kWhite.light}, {'k', kOutline}};
    isEmpty ? c.sticker(-11, -14, {".k.", "k.k"}, key) : c.sticker(-11, -14, {"kkk", "wkw"}, key);
  });
  return f.done();
}

const Album::Page page([] {
  const std::vector<Clip> clips{
      {"Float", {{.facing = 0.5, .head = {1, 0}, .hands = {{{0, -3}, {2, -4}}}, .eyes = closed}}},
      {"Hurt",
       {{.facing = 0.5, .hands = {{{-4, -6}, {3, -8}}}, .reach = 2, .eyes = wide, .mouth = cry},
        {.reach = -1}}}};
  enterClips("monkeyRedEnemy", clips, [](const Pose& pose) { return afloat(kRed, pose); });
  enterClips("monkeyBlueEnemy", clips, [](const Pose& pose) { return afloat(kDeepBlue, pose); });
});
}}  // namespace MonkeyFloat
