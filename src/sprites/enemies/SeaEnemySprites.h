/*
 * Builds three enemies of the water: an urchin, a jellyfish and a monkey asleep on a float.
 */
#pragma once

#include "sprites/enemies/EnemySprite.h"

struct SeaUrchinEnemySprite : EnemySprite {
  enum { stand = 1, hurt };
  SeaUrchinEnemySprite() : EnemySprite({0, 0}, {16, 21}) {
    add({.frames = "seaUrchinEnemyStandAnim_"_sprite, .seconds = {1, 1}});
    addQuick("seaUrchinEnemyHurtAnim_"_sprite);
  }
};

struct JellyfishEnemySprite : EnemySprite {
  enum { stand = 1, turn, pulse, hurt };
  JellyfishEnemySprite() {
    add({.frames = "jellyfishEnemyStandAnim_"_sprite, .loop = false});
    addTurn("jellyfishEnemyTurnAnim_"_sprite);
    // One pulse takes 0.6 seconds and does not loop, so each further pulse has to be started.
    add({.frames = "jellyfishEnemyWalkAnim_"_sprite, .seconds = {0.2, 0.2, 0.2}, .loop = false});
    addQuick("jellyfishEnemyHurtAnim_"_sprite);
  }
};

// On a red float, or with any colour but 0 on a blue one.
struct MonkeyRedEnemySprite : EnemySprite {
  enum { sleep = 1, hurt };
  // Holds only while the empty float is the second picture of both the red and the blue hurt
  // frames.
  static constexpr int kEmptyFloat = 2;  // a frame of `hurt`
  explicit MonkeyRedEnemySprite(int color = 0) {
    constexpr Point kAboveTheFoam{0, -2};
    // The braces count from 1 while colours start at 0, so colours 0, 1 and 3 become kinds 1, 2
    // and 2.
    const int kind = color == 0 ? 1 : 2;
    add({.frames = "monkey{Red,Blue}EnemyFloatAnim_"_sprite(kind), .at = kAboveTheFoam});
    add({.frames = "monkey{Red,Blue}EnemyHurtAnim_"_sprite(kind), .at = kAboveTheFoam, .loop = false});
  }
};
