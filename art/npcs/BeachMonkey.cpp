// The monkeys of the beach throw nothing. They are on holiday, in a swimming ring, and point at us.
#include "Folk.h"

namespace BeachMonkey { namespace {
using enum Pose::Eyes;
using enum Pose::Mouth;

Canvas monkey(const Pose& pose) {
  constexpr Tones kFur{kOrange.dark, kOrange.base, kOrange.light};
  return folk(pose, [&](Figure& f, Canvas& c) {
    const double x = f.x(-4) + 5;
    c.strip({{4, -7, 0.9},
             {x + 3, -10, 0.9},
             {x + 2, -18, 0.9},
             {x + 3, -22 + pose.wind.y, 0.9},
             {x + 5, -19, 0.7}},
            kFur.dark);
    for (const int i : {0, 1})
      c.rod({i ? 2.0 : -2, -6}, {(i ? 3 : -3) + pose.feet[i].x, pose.feet[i].y - 2}, 1.1, kFur.dark);
    feet(f, 3, kPeach);
    f.soft([&] {
      c.ellipse(0, -10, 4, 4, kFur);
      part(c, [&] { c.rod({-5.5, -6.5}, {5.5, -6.5}, 2.3, kWhite); });
      c.within({kWhite}, [&] { c.rect(-6, -9, 3, 5, kRed), c.rect(2, -9, 3, 5, kRed); });
    });
    f.on({0, -18}, pose.head, [&] {
      for (const int side : {-1, 1}) c.ellipse(side * 7.5, 0, 2.3, 2.5, kPeach);
      c.polygon({{-3, -5}, {-2, -9}, {0, -6}, {2, -9 + pose.wind.y}, {3, -5}}, kFur.base);
      ball(c, 0, 0, 6.6, 6.3, kFur);
      for (const int side : {-1, 1}) c.ellipse(f.x(1) + side * 2.4, -1, 2.9, 3.2, kPeach.light);
      c.ellipse(f.x(1.5), 3, 4.6, 3, kPeach.light);
      f.eyes({f.x(1), -1}, 2.5, kPeach.dark);
      if (pose.mouth == cry)
        c.sticker(f.x(1.5) - 3, 1, {"eeeeee", "ewwwwe", "eerree", ".eeee."},
                  {{'e', kOutline}, {'w', kWhite.light}, {'r', kRed.base}});
      else
        c.sticker(f.x(1.5) - 3, 2, {"e....e", ".eeee."}, {{'e', kOutline}});
    });
    hand(f, handAt(f, 1, {7, -9}), kPeach);
    if (!pose.reach) hand(f, handAt(f, 0, {-7, -9}), kPeach);
    if (pose.reach)
      part(c, [&] {
        c.rod({-4, -10.5}, {-10, -11 - pose.reach}, 1, kFur.base);
        c.sticker(-15, -13 - pose.reach, {"ppppp", "..ppp", "..ppp"}, {{'p', kPeach.base}});
      });
  });
}

const Album::Page page([] {
  enterStanding("monkeyNPC", monkey);
  enterFolk("monkeyNPC", monkey,
            {{"Walk",
              {{.tall = 0.92, .lean = 2, .feet = {{{3, 0}, {-3, 0}}}, .wind = {0, 1}},
               {.at = {0, -3}, .lean = 2, .feet = {{{-3, -1}, {3, -1}}}, .wind = {0, -1}, .eyes = happy},
               {.at = {0, -1}, .lean = 1, .feet = {{{-2, 1}, {1, -1}}}}}},
             {"Laugh",
              {{.tall = 0.92, .reach = 0.5, .wind = {0, 1}, .eyes = happy, .mouth = cry},
               {.lean = -1, .reach = 1.5, .wind = {0, -1}, .eyes = happy, .mouth = cry}}}});
});
}}  // namespace BeachMonkey
