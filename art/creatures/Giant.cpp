#include "Giant.h"

#include <cmath>
#include <numbers>

void Giant::leg(int which, const Limbs& limbs) {
  const double stand = x(which, which ? -6 : 6, 8);
  const Point hip = joint({stand, -9}), sole{stand + pose.feet[which].x, pose.feet[which].y};
  const Tones skin = which ? limbs.skin : Tones(limbs.skin.dark);
  c.strip({{hip.x, hip.y, 4.5}, {sole.x, sole.y - 3, 3.5}}, skin);
  c.rect(sole.x - 6, sole.y - 5, 11, 5, skin);
  c.rect(sole.x - 6, sole.y - 3, 11, 3, which ? limbs.ends : Tones(limbs.ends.dark));
}

void Giant::arm(int which, const Limbs& limbs) {
  const Point shoulder = joint({x(which, which ? -14 : 14, 17), -19});
  const Point hand{shoulder.x + x(which, 0, 4) + pose.hands[which].x, shoulder.y + 11 + pose.hands[which].y};
  c.strip({{shoulder.x, shoulder.y, 2.5}, {hand.x, hand.y, 2}}, which ? limbs.skin.base : limbs.skin.dark);
  c.ellipse(hand.x, hand.y, limbs.fist, limbs.fist, which ? limbs.ends : Tones(limbs.ends.dark));
}

void Giant::glare(Point middle, Color brows) {
  if (pose.eyes != Pose::Eyes::stern) return eyes(middle, 4, brows);
  const std::initializer_list<Canvas::Key> key{{'b', brows}, {'k', kOutline}, {'w', kWhite.light}};
  c.sticker(middle.x - 7, middle.y - 4, {"bbb...", ".bbbbb", "..wkbb", "..kkk.", "..kkk."}, key);
  c.sticker(middle.x + 1, middle.y - 4, {"...bbb", "bbbbb.", "bbwk..", ".kkk..", ".kkk.."}, key);
}

namespace {
using enum Pose::Eyes;
using enum Pose::Mouth;

Poses stand() {
  Poses poses;
  for (int i = 0; i < 8; ++i) {
    const double breath = std::sin(kTurn * i / 8);
    poses.push_back({.tall = 1 + 0.03 * breath, .wind = {0, -breath}, .eyes = stern});
  }
  return poses;
}

// It sits down on its bottom, and what it wears falls over its face. But it is not beaten: it glares at who
// did that, plants its fists and heaves, higher each time, as long as the stun lasts.
Poses sitDown() {
  constexpr int kFrames = 42, kDazedUntil = 10, kHeave = 8;
  Poses poses{{.tall = 0.72, .hands = {{{-3, -8}, {3, -8}}}, .wind = {0, -4}, .eyes = tight, .mouth = cry},
              {.at = {0, -2},
               .tall = 1.12,
               .hands = {{{-5, -14}, {5, -14}}},
               .wind = {0, 4},
               .eyes = wide,
               .mouth = cry}};
  for (int frame = poses.size(); frame < kFrames; ++frame) {
    const int heaves = (frame - kDazedUntil) / kHeave, beat = (frame - kDazedUntil) % kHeave;
    if (frame < kDazedUntil)
      poses.push_back({.at = {0, 4},
                       .tall = frame % 4 < 2 ? 0.85 : 0.92,
                       .feet = {{{-9, -5}, {-8, -4}}},
                       .hands = {{{0, -4}, {0, -4}}},
                       .wind = {0, 8},
                       .eyes = dizzy});
    else if (beat < kHeave / 2)
      poses.push_back({.at = {0, 4},
                       .tall = 0.85,
                       .feet = {{{-9, -5}, {-8, -4}}},
                       .hands = {{{-3, 0}, {3, 0}}},
                       .wind = {0, 2},
                       .eyes = stern});
    else
      poses.push_back({.at = {beat % 2 * 1.0, 3.0 - heaves},
                       .tall = 0.94 + 0.03 * heaves,
                       .lean = 2,
                       .feet = {{{-5.0 + heaves, -2}, {-4.0 + heaves, -1}}},
                       .hands = {{{-4, 1}, {4, 1}}},
                       .wind = {0, -2},
                       .eyes = stern});
  }
  return poses;
}

// Head over heels.
Poses tumble() {
  Poses poses;
  for (int i = 0; i < 4; ++i)
    poses.push_back({.at = {0, 6},
                     .tip = i * std::numbers::pi / 2 + 0.3,
                     .hands = {{{-4, -12}, {4, -12}}},
                     .reach = 1,
                     .eyes = wide,
                     .mouth = cry});
  return poses;
}

}  // namespace

std::vector<Clip> giantClips() {
  return {{"Stand", stand()},
          {"Walk",
           {{.tall = 0.9,
             .feet = {{{4, 0}, {-4, 0}}},
             .hands = {{{-4, -1}, {4, 0}}},
             .wind = {0, 4},
             .eyes = stern},
            {.at = {0, -2}, .lean = 2, .feet = {{{0, -5}, {0, 2}}}, .wind = {1, -2}, .eyes = stern},
            {.tall = 0.9,
             .feet = {{{-4, 0}, {4, 0}}},
             .hands = {{{4, 0}, {-4, -1}}},
             .wind = {0, 4},
             .eyes = stern},
            {.at = {0, -2}, .lean = 2, .feet = {{{0, 2}, {0, -5}}}, .wind = {1, -2}, .eyes = stern}}},
          {"Turn",
           {{.tall = 0.92, .facing = 0.4, .wind = {3, 2}, .eyes = stern},
            {.at = {0, -2}, .tall = 1.03, .facing = -0.3, .wind = {4, -2}, .eyes = stern},
            {.tall = 0.92, .facing = -1, .wind = {-2, 4}, .eyes = stern}}},
          {"Hit", sitDown()},
          {"Hurt", tumble()}};
}
