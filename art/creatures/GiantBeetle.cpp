// The king of the beetles: a whole chestnut in its burr, with his crown stuck on the longest thorn. Under it
// he is as pink as his subjects.
#include <cmath>

#include "Parts.h"

namespace {
using enum Pose::Eyes;
constexpr Tones kNut{kBrown.dark, 0xC0562E, 0xE88A48}, kBurr{kGreen.dark, kGreen.base, kLeaf.base};
constexpr Tones kFace = kSand, kLeg = kLavender;

// Around (0, 0). The game lays them on the face while he is on his feet.
void eyes(Canvas& c, Pose::Eyes look) {
  const std::initializer_list<Canvas::Key> key{
      {'k', kOutline}, {'w', kWhite.light}, {'s', kWhite.dark}, {'r', kRed.base}, {'y', kYellow.base}};
  if (look == stern)
    c.sticker(-7, -4,
              {"kk..........kk", "kkkk......kkkk", "kyykkk..kkkyyk", "kyrrykkkkrryyk", "kyrryykkrryyyk",
               "kyyyyykkyyyyyk", ".kkkkk..kkkkk.", ".............."},
              key);
  else if (look == dizzy)
    c.sticker(-7, -4,
              {"..............", ".k...k..k...k.", "..k.k....k.k..", "...k......k...", "..k.k....k.k..",
               ".k...k..k...k.", "..............", ".............."},
              key);
  else
    c.sticker(-7, -4,
              {"..............", "..kkk....kkk..", ".kwwwk..kwwwk.", "kwkkwwkkwkkwwk", "kwkkwwkkwkkwwk",
               ".kwwsk..kwwsk.", "..kkk....kkk..", ".............."},
              key);
}

void crown(Canvas& c) {
  c.over(kOutline, [&] {
    c.polygon({{-5, 0}, {-7, -7}, {-3, -4}, {0, -8}, {3, -4}, {7, -7}, {5, 0}}, kYellow);
  });
  c.sticker(-4, -2, {"o..rr..o", "oooooooo"}, {{'r', kRed.base}, {'o', kOrange.base}});
}

// It lies on (0, 0). Shut, it has a dark doorway where the head went in.
void shell(Canvas& c, bool isShut) {
  c.over(kOutline, [&] {
    for (const double angle : {-1.0, -0.55, 0.5, 0.95, 1.4})
      c.placed({.at = {0, -3}, .angle = angle}, [&] {
        c.polygon({{-3.5, -14}, {0, -23}, {3.5, -14}}, kWhite);
      });
    c.polygon({{-5, -17}, {0, -34}, {5, -17}}, kWhite);
  });
  c.over(kOutline, [&] {
    c.polygon({{-17, 0}, {-17, -7}, {-14, -14}, {-8, -19}, {0, -21}, {8, -19}, {14, -14}, {17, -7}, {17, 0}},
              kNut.base);
    c.shade(kNut, 3);
  });
  c.within({kNut}, [&] {
    for (const double x : {3.0, 9.0})
      c.strip({{x / 3, -20, 0.5}, {x, -14, 0.5}, {x * 1.3, -5, 0.5}}, kNut.dark);
    c.strip({{-10, -13, 0.7}, {-7, -16, 1.2}, {-3, -17.5, 0.7}}, kPeach.base);
  });
  c.over(kNut.dark, [&] {
    std::vector<Point> burr{{18.5, 0}, {-18.5, 0}};
    for (int i = 0; i <= 14; ++i) burr.push_back({-18.2 + 2.6 * i, (i % 2 ? -4.0 : -8.0) - i * 0.25});
    c.polygon(burr, kBurr);
  });
  c.within({kBurr}, [&] {
    for (int x = -14; x < 17; x += 5) c.sticker(x, -4, {"l.", "ld"}, {{'l', kBurr.light}, {'d', kBurr.dark}});
  });
  if (!isShut) return;
  c.over(kOutline, [&] {
    for (const double angle : {-1.3, -0.8, -0.3, 0.2, 0.7})
      c.placed({.at = {-13, -5}, .angle = angle}, [&] { c.polygon({{-3, -8}, {0, -14}, {3, -8}}, kBurr); });
    c.ellipse(-13, -5, 11.5, 11, kBurr);
    c.ellipse(-14, -5, 8, 8, kInk.dark);
    c.rect(-26, 0, 26, 8, kClear);
  });
}

// `play`, when he is dizzy: how far the horn is crumpled.
void head(Canvas& c, const Pose& pose, bool hasEyes) {
  const double bent = pose.eyes == dizzy ? pose.play : 0;
  c.over(kOutline, [&] {
    c.strip({{-4, -5, 3.6},
             {-9 + bent, -9, 2.8},
             {-11 + 5 * bent, -14 + bent, 2},
             {-9 - 4 * bent, -20 + 3 * bent, 0.7}},
            kWood);
    c.strip({{-10 + 4 * bent, -13, 1.6}, {-6 + 4 * bent, -15, 0.7}}, kWood.base);
  });
  c.over(kOutline, [&] {
    c.ellipse(0, 0, 9, 7.5, kFace.base);
    c.shade(kFace, 2);
  });
  for (const int side : {-1, 1})  // his moustache
    c.over(kOutline, [&] {
      c.strip({{side - 1.0, 4.5, 1.1}, {side * 5 - 1.0, 5.5, 1.5}, {side * 9 - 1.0, 3.5, 0.6}}, kWhite.base);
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
      const double x = -3 + 9 * leg - (near ? 0 : 4);
      const Point foot = pose.feet[(leg + near) % 2];
      c.over(kOutline, [&] {
        c.strip({{x, -8, 2}, {x + 2 + foot.x / 2, foot.y - 4.5, 1.7}, {x + foot.x, foot.y - 1.5, 1.4}},
                near ? kLeg : Tones(kLeg.dark));
        c.rect(x + foot.x - 3, foot.y - 2, 4, 2, near ? kLeg.light : kLeg.dark);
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
        c.placed({.at = {0, -22 - pose.hands[0].y}, .angle = pose.hands[0].x}, [&] { crown(c); });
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
}  // namespace
