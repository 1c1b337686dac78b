// The king of the beetles: a chestnut trimmed with ermine, with his crown stuck on the longest thorn. Under
// it he is as pink as his subjects.
#include <cmath>

#include "Parts.h"

namespace GiantBeetle { namespace {
using enum Pose::Eyes;
constexpr Tones kNut{kPlum.base, 0xC8323C, 0xF2704E}, kFace = kPink, kLeg = kLavender, kHorn = kSand;

// Around (0, 0). The game lays them on the face while he is on his feet.
void eyes(Canvas& c, Pose::Eyes look) {
  const std::initializer_list<Canvas::Key> key{
      {'k', kOutline}, {'w', kWhite.light}, {'s', kWhite.dark}, {'r', kRed.base}, {'y', kYellow.base}};
  if (look == stern)
    c.sticker(-7, -4,
              {"kk..........kk", "kkkk......kkkk", "kyykkk..kkkyyk", "kyyyykkkkyyyyk", "kyrryykkyrryyk",
               "kyrryykkyrryyk", ".kyyyk..kyyyk.", "..kkk....kkk.."},
              key);
  else if (look == dizzy)
    c.sticker(-7, -4,
              {"..............", ".k...k..k...k.", "..k.k....k.k..", "...k......k...", "..k.k....k.k..",
               ".k...k..k...k.", "..............", ".............."},
              key);
  else
    c.sticker(-7, -4,
              {"..............", "kkkk......kkkk", ".kkkkk..kkkkk.", ".wkkww..wkkww.", ".wkkww..wkkww.",
               ".wkkww..wkkww.", "..sss....sss..", ".............."},
              key);
}

void crown(Canvas& c) {
  c.over(kOutline, [&] {
    c.polygon({{-5, 0}, {-7, -7}, {-3, -4}, {0, -8}, {3, -4}, {7, -7}, {5, 0}}, kYellow);
  });
  c.sticker(-4, -2, {"o..rr..o", "oooooooo"}, {{'r', kRed.base}, {'o', kOrange.base}});
}

void ermine(Canvas& c, const std::vector<Knot>& band, std::initializer_list<Point> tails) {
  c.over(kOutline, [&] { c.strip(band, kWhite); });
  for (const Point at : tails) c.sticker(at.x, at.y, {"k", "k"}, {{'k', kOutline}});
}

// It lies on (0, 0). Shut, it has a dark doorway where the head went in.
void shell(Canvas& c, bool isShut) {
  c.over(kOutline, [&] {
    for (const double angle : {-0.6, 0.55, 1.05})
      c.placed({.at = {0, -4}, .angle = angle}, [&] { c.polygon({{-4, -15}, {0, -26}, {4, -15}}, kHorn); });
    c.polygon({{-4, -19}, {0, -36}, {4, -19}}, kHorn);
  });
  c.over(kOutline, [&] {
    std::vector<Point> dome;
    for (int i = 0; i <= 16; ++i) dome.push_back({18.5 * std::cos(i * 0.196), -3 - 20 * std::sin(i * 0.196)});
    c.polygon(dome, kNut.base);
    c.shade(kNut, 3);
  });
  c.within({kNut}, [&] {
    c.strip({{2, -22, 0.5}, {7, -15, 0.5}, {9, -5, 0.5}}, kNut.dark);
    c.strip({{-11, -14, 0.7}, {-8, -17.5, 1.3}, {-3, -19.5, 0.7}}, kPeach.light);
  });
  ermine(c, {{-16, -3, 2.8}, {0, -2.6, 2.8}, {17, -3, 2.8}},
         {{-10, -4}, {-4, -4}, {2, -4}, {8, -4}, {14, -4}});
  if (!isShut) return;
  c.ellipse(-14, -5, 10, 9, kInk.dark);
  ermine(c, {{-24, -2, 2}, {-22, -10, 2}, {-14, -14, 2}, {-6, -10, 2}, {-4, -2, 2}},
         {{-23, -9}, {-14, -15}, {-6, -9}});
  c.rect(-28, 0, 28, 8, kClear);
}

// `play`, when he is dizzy: how far the horn is crumpled.
void head(Canvas& c, const Pose& pose, bool hasEyes) {
  const double bent = pose.eyes == dizzy ? pose.play : 0;
  c.over(kOutline, [&] {
    const Point fork{-13 + 6 * bent, -15 + bent};
    c.strip({{-3, -5, 4.2},
             {-10 - bent, -9, 3.2},
             {fork.x, fork.y, 2.3},
             {fork.x + 0.5 - 4 * bent, fork.y - 6 + 2 * bent, 1.5},
             {fork.x + 4 - 13 * bent, fork.y - 12 + 11 * bent, 0.5}},
            kHorn.base);
    c.strip({{fork.x, fork.y + 2, 2}, {fork.x - 4, fork.y, 1.3}, {fork.x - 6, fork.y - 4 + 9 * bent, 0.5}},
            kHorn.base);
    c.shade(kHorn, 1);
  });
  c.over(kOutline, [&] {
    c.ellipse(0, 0, 10, 8.5, kFace.base);
    c.shade(kFace, 2);
  });
  c.over(kOutline, [&] {  // his moustache
    for (const double side : {-1, 1})
      c.strip({{side * 2 - 1, 5.5, 1.5},
               {side * 6 - 1, 6.5, 1.9},
               {side * 10 - 1, 5.5, 1.2},
               {side * 12 - 1, 2 + 7 * bent, 0.6}},
              kWhite.base);
    c.shade(kWhite, 1);
  });
  if (hasEyes) eyes(c, pose.eyes);
}

// `reach`: how far he has pulled himself in, up to 3. `wind` lifts the shell off him.
Canvas king(Pose pose, bool hasEyes) {
  pose.at.y -= 12;  // round a corner his back swings below the floor
  Figure f(pose, 68, 44, 0);
  Canvas& c = f.c;
  const auto legs = [&](int near) {
    for (int leg = 0; leg < 3 && pose.reach < 2; ++leg) {
      const double x = -3 + 9 * leg - (near ? 0 : 3);
      const Point foot = pose.feet[(leg + near) % 2];
      const std::vector<Knot> bones{{x, -8, 1.4}, {x + 2, foot.y - 4.5, 1.1}, {x + foot.x, foot.y - 1.5, 1}};
      if (!near) {
        c.strip(bones, kInk.light);
        continue;
      }
      c.over(kOutline, [&] {
        c.strip(bones, kLeg.light);
        c.rect(x + foot.x - 3, foot.y - 3, 4, 3, kYellow);
      });
    }
  };
  const auto face = [&] {
    c.placed({.at = {-13 + 2 * pose.reach + pose.head.x, -10 + pose.reach + pose.head.y}},
             [&] { head(c, pose, hasEyes); });
  };
  f.whole([&] {
    legs(0);
    legs(1);
    if (pose.eyes == dizzy) {
      c.over(kOutline, [&] { c.ellipse(3, -11, 13, 6.5, kPink); });
      dye(c, kPink, kWhite, [&](Color color) { c.rect(5, -20, 14, 18, color); });
      c.within({kWhite}, [&] {
        for (const Point at : {Point{6, -15}, {11, -13}, {7, -10}})
          c.sticker(at.x, at.y, {"r.r", "rrr", ".r."}, {{'r', kRed.base}});
      });
    }
    if (pose.reach == 2) face();
    f.soft([&] {
      const double y = -6 + 2 * pose.reach + pose.head.y + pose.wind.y;
      c.placed({.at = {1 + pose.wind.x, y}, .angle = pose.wind.x / 12}, [&] {
        shell(c, pose.reach >= 2);
        c.placed({.at = {0, -24 - pose.hands[0].y}, .angle = pose.hands[0].x}, [&] { crown(c); });
      });
    });
    if (pose.reach < 2) face();
  });
  return f.done();
}

// The first hand is the crown: x tilts it, y lifts it.
const Album::Page page([] {
  enterClips("giantWoodBeetleEnemy",
             {{"Walk",
               {{.feet = {{{2, 0}, {-2, 0}}}},
                {.head = {0, -1}, .feet = {{{0, -2}, {0, 0}}}, .hands = {{{0.15, -1}}}},
                {.feet = {{{-2, 0}, {2, 0}}}},
                {.head = {0, -1}, .feet = {{{0, 0}, {0, -2}}}, .hands = {{{-0.15, -1}}}}}}},
             [](const Pose& pose) { return king(pose, false); });
  Poses round, bared;
  for (int i = 0; i < 5; ++i) {
    const double tip = 1.3 - 0.26 * i, kick = i % 2 ? 2 : -2;
    round.push_back({.at = {-2 * tip, 0}, .tip = tip, .feet = {{{kick, 0}, {-kick, 0}}}});
    bared.push_back({.at = {0, 4},
                     .feet = {{{kick, -1}, {-kick, 0}}},
                     .hands = {{{0.1 * i, 0.8 * i}}},
                     .play = 1,
                     .wind = {1.0 + i, -std::min(6.0 + 3 * i, 14.0)},
                     .eyes = dizzy});
  }
  enterClips("giantWoodBeetleEnemy",
             {{"Rotate", round},
              {"Hit", bared},
              {"Hide",
               {{.hands = {{{0, 3}}}, .wind = {0, -3}},
                {.hands = {{{0.2, 5}}}, .reach = 1},
                {.tall = 0.9, .hands = {{{-0.2, 6}}}, .reach = 3},
                {.reach = 3}}}},
             [](const Pose& pose) { return king(pose, true); });
  clip(Sheet::sprites, "giantWoodBeetleEnemyEyesSpriteAnim_", 2, [](int frame) {
    Canvas c(14, 8);
    c.placed({.at = {7, 4}}, [&] { eyes(c, frame == 0 ? stern : open); });
    return c;
  });
});
}}  // namespace GiantBeetle
