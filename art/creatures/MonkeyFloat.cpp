// A monkey on holiday, asleep in a rubber blowfish, whose spines say what a touch is like. The fish is not
// sorry to lose it.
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
  const auto spine = [&](double x, double y, double tipX, double tipY) {
    c.polygon({{x - 1.5, y}, {tipX, tipY}, {x + 1.5, y + 1}}, kWhite.base);
  };
  f.whole([&] {
    c.ellipse(2, -6, 10, 3.5, rubber);
    c.ellipse(2, -7, 6, 1.5, kOutline);
    if (!isEmpty) c.placed({.at = {3.5, -2 - pose.reach}}, [&] { monkey(f, kBrown); });
    c.over(isEmpty ? rubber.dark : kOutline, [&] {
      for (const double x : {-2, 3, 8}) spine(x, -5, x + 0.5, -11);
      c.polygon({{10, -7}, {17, -10}, {12, -3}}, kWhite.base);
      c.strip({{-7, -5, 2.4}, {2, -3.5, 2.6}, {11, -5, 2.2}}, rubber);
    });
    if (isEmpty) c.polygon({{10, -6}, {14, -11}, {13.5, -4}}, rubber);
    c.over(kOutline, [&] {
      spine(-8, -11, -7, -18);
      spine(-11, -10, -14, -16);
      spine(-6, -9, -2, -15);
      c.ellipse(-9, -8, 5, 4.8, rubber);
    });
    c.sticker(-15, -7, {"yyy", "ooo"}, {{'y', kYellow.base}, {'o', kOrange.base}});
    const std::initializer_list<Canvas::Key> key{{'w', kWhite.light}, {'k', kOutline}};
    isEmpty ? c.sticker(-11, -10, {".k.", "k.k"}, key)
            : c.sticker(-12, -11, {"k...k", ".k.k.", "wk.kw"}, key);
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
