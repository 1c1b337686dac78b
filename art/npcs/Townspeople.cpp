// The mayor's town: two experts on bells, a pig who improves things, and a duck who is a swan.
#include <cmath>

#include "Folk.h"

namespace Townspeople { namespace {
using enum Pose::Eyes;
using enum Pose::Mouth;

// A tortoise who has moved into a bell. `play` swings it.
Canvas bellGuy(const Pose& pose) {
  return folk(pose, [&](Figure& f, Canvas& c) {
    feet(f, 4, kLeaf, 5);
    // The bell hangs from the height of its loop and swings about that point. Play counts in whole
    // swings: 0 and 0.5 are upright, and 0.25 gives the full 0.12 radians.
    c.placed({.at = {f.x(-2), -20}, .angle = std::sin(pose.play * kTurn) * 0.12}, [&] {
      c.ellipse(0, -4, 3, 3, kOrange.dark), c.ellipse(0, -4, 1.2, 1.2, kClear);
      part(c, [&] {
        c.polygon({{-3, -2}, {3, -2}, {6, 1}, {7, 9}, {10, 15}, {-10, 15}, {-7, 9}, {-6, 1}}, kOrange);
      });
      c.line({-6, 10.5}, {7, 10.5}, kOrange.dark), c.line({4.5, 2}, {4.5, 7}, kYellow.light);
      part(c, [&] { c.rod({-9.5, 15.5}, {9.5, 15.5}, 1.3, kYellow); });
    });
    // The head is drawn outside the swinging block, so it keeps still while the bell moves, and it
    // lies in front of the bell.
    f.on({f.x(7), -15}, pose.head, [&] {
      ball(c, 0, 0, 6, 5.3, kLeaf);
      f.eyes({f.x(1), -1}, 2.5, kLeaf.dark);
      f.mouth({f.x(1), 2});
      part(c, [&] { c.rect(-3, -8, 6, 3, kRed), c.rect(-3, -6, 6, 1, kYellow.base); });
    });
  });
}

// He sits. `reach` is how much of his bamboo is left, and `play` how far he has sunk on to his back.
Canvas panda(const Pose& pose) {
  constexpr Tones kFur{kCoal.base, kCoal.light, kGrey.dark};
  return folk(
      pose,
      [&](Figure& f, Canvas& c) {
        const double sunk = pose.play;
        // Centre and half height change by the same amount, so the belly always rests on the
        // ground: -9 + 9 sitting and -7 + 7 lying are both 0.
        f.soft([&] { c.ellipse(0, -9 + 2 * sunk, 10.5 + sunk, 9 - 2 * sunk, kWhite); });
        // The head travels from (-2, -20) to (12, -8). At a sunk of 0.2 it is at (0.8, -17.6).
        const Point head{std::lerp(-2, 12, sunk), std::lerp(-20, -8, sunk)};
        if (sunk < 1)
          part(c, [&] {
            c.strip(
                {{-9 + head.x, head.y + 7, 2.5}, {head.x + 1, head.y + 7, 2.8}, {head.x + 10, head.y + 7, 3}},
                kFur);
          });
        for (const int i : {0, 1}) {
          // The feet draw together as he tips over, from -10 and 5 when sitting to -13 and -7 on
          // his back.
          const double x = i ? 5 - 12 * sunk : -10 - 3 * sunk;
          ball(c, x, -3.8, 3.6, 3.8, kFur);
          c.sticker(x - 2, -6, {"p.p", "...", "ppp", ".p."}, {{'p', kPink.light}});
        }
        f.on(head, pose.head, [&] {
          for (const int side : {-1, 1}) c.ellipse(side * 6.5 + 1, -6, 3, 3, kFur);
          ball(c, 0, 0, 9, 7.2, kWhite);
          for (const int side : {-1, 1}) {
            const double x = side * 4 - 1;
            c.strip({{x - side * 0.5, -1.5, 2.2}, {x + side, 1, 2.2}}, kFur.base);
            // Only open eyes get a pupil. Any other state, happy included, falls to the single
            // pale row.
            if (pose.eyes == open)
              c.sticker(x - 1, -2, {"ww", "ew"}, {{'w', kWhite.light}, {'e', kCoal.dark}});
            else
              c.sticker(x - 1, -1, {"ww"}, {{'w', kWhite.base}});
          }
          c.sticker(-2, 2, {"ee"}, {{'e', kOutline}});
          f.mouth({-1, 4});
        });
        // From the first moment of sinking, the bamboo and the sitting arms are skipped and one
        // arm lies on the belly. It multiplies by pose.tall itself, so it rises with his breath:
        // 1.16 lifts its upper end from -11 to -12.76.
        if (sunk > 0) return part(c, [&] { c.rod({-1, -11 * pose.tall}, {-3, -8 * pose.tall}, 2, kFur); });
        // The tip starts 12 above the paw and comes down by reach, so the last bite, at 7, leaves
        // 5. The leaf grows only on a whole stalk, with reach exactly 0.
        const Point paw = handAt(f, 0, {-13, -11}), tip{paw.x - 2, paw.y - 12 + pose.reach};
        part(c, [&] {
          c.rod({paw.x + 1, paw.y + 3}, tip, 1, kLeaf);
          if (!pose.reach)
            c.strip({{tip.x, tip.y + 2, 0.6}, {tip.x - 3, tip.y - 1, 1.4}, {tip.x - 5, tip.y - 1, 0.5}},
                    kLeaf.base);
        });
        ball(c, paw.x, paw.y, 2.6, 2.6, kFur);
        part(c, [&] { c.rod({9, -13}, {7, -9}, 2.5, kFur); });
      },
      32, 24);
}

// With a bucket of the best mud.
Canvas pig(const Pose& pose) {
  constexpr Tones kSkin{kPink.base, kPink.light, kPeach.light};
  return folk(pose, [&](Figure& f, Canvas& c) {
    c.strip({{7, -7, 0.7}, {11, -7, 0.7}, {12, -10, 0.7}, {10, -10 - pose.play * 2, 0.6}}, kSkin.dark);
    feet(f, 3.5, kBrown);
    f.soft([&] {
      // This ear precedes the body and is half hidden by it; the other comes afterwards and lies
      // in front. The front tip moves twice as far in the wind.
      c.polygon({{-6, -18}, {-9, -25 + pose.wind.y}, {-1, -21}}, kSkin.dark);
      ball(c, 0, -11.5, 8.8, 10, kSkin);
      part(c, [&] { c.polygon({{2, -20}, {8, -25}, {11, -18 + 2 * pose.wind.y}, {6, -18}}, kSkin.dark); });
      c.within({kSkin}, [&] {
        // Height decides the size: the one spot above -9, at (6, -13), is a small speck, and the
        // three near the feet are broad. Being held to skin colours keeps the mud inside his
        // outline.
        for (const Point splash : {Point{-5, -2}, {0, -1}, {5, -3}, {6, -13}})
          c.ellipse(splash.x, splash.y, splash.y < -9 ? 1.4 : 3.4, splash.y < -9 ? 1.4 : 3, kBrown.base);
      });
      f.eyes({f.x(2), -15.5}, 3, kSkin.dark);
      c.over(kPink.dark, [&] { c.ellipse(f.x(4), -10.5, 3.8, 2.5, kPink.base); });
      c.sticker(f.x(4) - 2, -11.5, {"e..e", "e..e"}, {{'e', kPlum.base}});
    });
    const Point grip = handAt(f, 0, {-10.5, -9});
    part(c, [&] {
      // The bucket takes only its x from the hand. Its height is fixed, so it stands on the ground
      // even when the hand is raised.
      c.polygon({{grip.x - 4, -6}, {grip.x + 4, -6}, {grip.x + 3, 0}, {grip.x - 3, 0}}, kBlue);
      c.sticker(grip.x - 4, -7, {".bbbbbb.", "bbbbbbbb", ".b..b...", ".b......"}, {{'b', kBrown.base}});
    });
    hand(f, grip, kSkin);
  });
}

// `reach` stretches the neck, as far as it will go.
Canvas duck(const Pose& pose) {
  constexpr Tones kDown{kCoal.base, kCoal.light, kGrey.dark};
  return folk(pose, [&](Figure& f, Canvas& c) {
    for (const int x : {-2, 3}) c.rect(x, -4, 1, 3, kOrange.dark);
    feet(f, 2.5, kOrange, 5);
    const Point head{f.x(4), -18 - pose.reach};
    f.soft([&] {
      // Tail, body, neck and head are laid down in one flat colour and then shaded together, so
      // they read as a single shape. The white feather has to wait until after the shading.
      c.polygon({{3, -11}, {f.x(-8) + 5, -15 - pose.reach / 2}, {f.x(-4) + 5, -6}}, kDown.base);
      c.ellipse(f.x(-1), -8, 8, 5, kDown.base);
      c.strip({{f.x(4), -9, 3}, {head.x + 1, head.y + 3, 2}}, kDown.base);
      c.ellipse(head.x, head.y, 5, 4.6, kDown.base);
      c.shade(kDown, 1);
      // One white feather, borrowed.
      part(c, [&] {
        c.strip({{f.x(-1), -8, 1.8},
                 {f.x(-5) + 1, -10 - pose.reach / 2, 2},
                 {f.x(-7) + 2, -14 - pose.reach, 0.6}},
                kWhite);
      });
      c.sticker(f.x(4) - 3, -13, {"w.w.w.", ".w.w.w"}, {{'w', kWhite.light}});
      for (const int side : {-1, 1}) {
        const double x = head.x + f.x(1) + side * 2 - 1;
        if (pose.eyes == open)
          c.sticker(x, head.y - 3, {"ww", "ew", "ew"}, {{'w', kWhite.light}, {'e', kCoal.dark}});
        else
          c.sticker(x, head.y - 1, {"ww"}, {{'w', kWhite.light}});
      }
      part(c, [&] {
        // The far end of the beak rises by half the reach, so at the full stretch of 6 it points
        // up by 3.
        c.strip({{head.x + f.x(2), head.y + 2, 1.6}, {head.x + f.x(8.5), head.y + 2 - pose.reach / 2, 1.3}},
                kOrange);
      });
    });
  });
}

Poses chewing() {
  Poses poses{{.hands = {{{4, 0}}}}};
  // The first frame keeps reach 0, the whole stalk. Then i / 2 is an integer division, so each
  // length lasts two frames: 4, 4, 5, 5, up to 7, 7. The head dips on the odd ones. The factor 1.0
  // is needed because braces refuse to narrow an int to a double.
  for (int i = 0; i < 8; ++i)
    poses.push_back({.head = {0, i % 2 * 1.0},
                     .hands = {{{8, 2}}},
                     .reach = 4.0 + i / 2,
                     .eyes = happy,
                     .mouth = i % 2 ? still : cry});
  return poses;
}

const Album::Page page([] {
  enterStanding("bellGuyNpc", bellGuy,
                {{.mouth = smile}, {.head = {0, -1}, .play = 0.25, .eyes = happy, .mouth = smile}});
  enterFolk("bellGuyNpc", bellGuy, {{"Walk", walking(2)}});
  enterFolk("pandaNpc", panda,
            {{"Stand", {{}, {.tall = 1.04, .hands = {{{0, -1}}}, .eyes = closed, .mouth = cry}}},
             {"Eat", chewing()},
             {"GoingToSleep", {{.play = 0.2, .eyes = closed, .mouth = cry}, {.play = 0.6, .eyes = closed}}},
             {"Sleep",
              {{.play = 1, .eyes = closed},
               {.tall = 1.08, .play = 1, .eyes = closed},
               {.tall = 1.16, .head = {0, 1}, .play = 1, .eyes = closed, .mouth = cry}}}});
  enterStanding("pigNpc", pig);
  // Listing the same pose six times holds the stretch for six frames, between one frame at half
  // reach and one where he ducks.
  const Pose swan{.reach = 6, .eyes = closed};
  enterStanding("blackDuckNpc", duck,
                {{}, {.reach = 3, .eyes = closed}, swan, swan, swan, swan, swan, swan, {.tall = 0.92}});
});
}}  // namespace Townspeople
