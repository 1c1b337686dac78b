#pragma once

#include "Figure.h"

// One that crawls round the tiles. The game has turned it to its new side before a corner's clip begins:
// round an outer corner it swings about its feet, into an inner one about its middle.
struct Crawler : Figure {
  explicit Crawler(const Pose& pose) : Figure(pose, 24, 16, pose.tip > 0 ? 0 : 8) {}
};

// Walk, Rotate and RotateFront.
inline std::vector<Clip> crawlerClips() {
  Poses outer, inner;
  for (const double tip : {1.2, 0.8, 0.4})
    outer.push_back({.at = {-2 * tip, 0}, .tip = tip}), inner.push_back({.tip = -tip});
  return {{"Walk",
           {{.feet = {{{1.5, 0}, {-1.5, 0}}}, .play = 0},
            {.head = {0, -1}, .feet = {{{0, -1}, {0, 0}}}, .play = 0.25},
            {.feet = {{{-1.5, 0}, {1.5, 0}}}, .play = 0.5},
            {.feet = {{{0, 0}, {0, -1}}}, .play = 0.75, .wind = {0, -1}}}},
          {"Rotate", outer},
          {"RotateFront", inner}};
}
