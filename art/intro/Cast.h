#pragma once

#include "cats/CatLooks.h"

// The cats of the rooms, as the title and the tapestry quote them.

// Stands with its middle above x, on row y.
inline void putCat(Canvas& c, const CatLook& look, const CatPose& pose, int x, int y,
                   bool facesRight = false) {
  const Canvas cat = drawCat(look, pose);
  c.stamp(facesRight ? cat.mirrored() : cat, x - (facesRight ? kCatWidth - kCatMiddle : kCatMiddle),
          y - kCatFloor);
}

constexpr CatPose kWatching{.view = CatPose::View::front};
constexpr CatPose kWaving{.view = CatPose::View::front,
                          .paws = {{{-6, -10}, {0, 0}, {0, 0}, {0, 0}}},
                          .eyes = CatPose::Eyes::happy,
                          .mouth = CatPose::Mouth::smile};
constexpr CatPose kNapping{
    .body = {0, 3}, .stretch = 1.15, .head = {-1, 4}, .tail = -0.9, .curl = 1, .eyes = CatPose::Eyes::closed};
constexpr CatPose kLeaping{.body = {0, -2},
                           .stretch = 1.25,
                           .head = {-2, 0},
                           .paws = {{{-6, -3}, {-5, -4}, {6, -3}, {5, -4}}},
                           .tail = -0.6,
                           .wind = {2, 1}};
