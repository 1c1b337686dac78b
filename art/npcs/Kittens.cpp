// Amy's four: all head. One loves the fair, one old statues, one attics, one the wind.
#include <cmath>
#include <numbers>

#include "Album.h"
#include "cats/CatRig.h"

namespace Kittens { namespace {
using enum CatPose::Eyes;
using enum CatPose::Mouth;
using Poses = std::vector<CatPose>;

// The build is written over whatever the look brought along, so a head or leg size given in the
// list below would be lost. Colours and markings pass through.
constexpr CatLook kitten(CatLook look) {
  look.head = {6.5, 5.2};
  look.body = {4.8, 2.8};
  look.neck = {0, 0.5};
  look.legs = 2.5;
  look.paw = 2;
  look.earSize = 0.75;
  look.tail = CatLook::Tail::sprig;
  return look;
}
constexpr CatLook kKittens[] = {
    kitten({.coat = kOrange, .mark = kOrange.dark, .stripes = true}),
    kitten({.coat = kSilver, .mark = kGrey.dark, .stripes = true}),
    kitten({.coat = kLavender, .mark = kWhite.base}),
    kitten({.coat = kWhite, .mark = kBrown.base, .bib = kWhite.light, .patch = kBrown.light})};

Poses toddling() {
  Poses poses;
  for (int i = 0; i < 4; ++i) {
    // Over the four frames swing is 2, 0, -2, 0 and lift 0, -1, 0, -1: the body rises when the
    // legs pass each other. Wind gets the opposite sign, so loose parts lag behind.
    const double swing = 2 * std::cos(i * std::numbers::pi / 2), lift = i % 2 ? -1 : 0;
    // One pair of paws lifts in frame 1, the other in frame 3. The first and last paw share a
    // motion, and so do the middle two.
    const Point one{swing, i == 1 ? -2.0 : 0}, other{-swing, i == 3 ? -2.0 : 0};
    poses.push_back(
        {.body = {0, lift}, .paws = {one, other, other, one}, .tail = 0.15 * swing, .wind = {0, -lift}});
  }
  return poses;
}

const struct {
  const char* stem;
  Poses poses;
} kClips[] = {
    {"Stand", {{}, {.tail = 0.2, .eyes = half}, {.tail = 0.4, .eyes = closed}, {.tail = 0.2, .eyes = half}}},
    {"Walk", toddling()},
    {"Meow",
     {{.stretch = 1.1, .head = {0, 1}, .wind = {0, 1}, .eyes = closed},
      {.body = {0, -1}, .lean = 0.3, .head = {0, -1}, .eyes = closed, .mouth = smile},
      {.lean = 0.35, .head = {1, -1}, .tail = 0.3, .wind = {1, 0}, .eyes = tight, .mouth = cry}}}};

// This reads kClips, whose vectors are filled at start-up in the order of definition, so it has to
// stay below them.
const Album::Page page([] {
  for (int i = 0; i < std::ssize(kKittens); ++i) {
    const CatLook& look = kKittens[i];
    // The number comes from the place in kKittens, giving kitty1Npc to kitty4Npc. A kitten put in
    // between would rename those after it.
    const std::string name = "kitty" + std::to_string(i + 1) + "Npc";
    for (const auto& one : kClips)
      clip(Sheet::sprites, name + one.stem + "Anim_", one.poses.size(),
           [&](int frame) { return drawCat(look, one.poses[frame]); });
    picture(Sheet::sprites, name + "TurnAnim_a",
            [&] { return drawCat(look, {.view = CatPose::View::front}); });
  }
});
}}  // namespace Kittens
