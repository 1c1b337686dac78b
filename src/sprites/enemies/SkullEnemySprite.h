/*
 * Builds the skull's six clips in enum order. Asleep, it shows each picture for a second; wakeUp
 * goes through its frames once at 10 a second.
 */
#pragma once

#include "sprites/enemies/EnemySprite.h"

struct SkullEnemySprite : EnemySprite {
  enum { stand = 1, turn, walk, sleep, wakeUp, hurt };
  SkullEnemySprite() {
    add({.frames = "caveSkullStandAnim_"_sprite, .loop = false});
    add({.frames = "caveSkullTurnAnim_"_sprite, .seconds = {0.05}, .loop = false});
    addQuick("caveSkullWalkAnim_"_sprite);
    add({.frames = "caveSkullSleepAnim_"_sprite, .seconds = {1}});
    add({.frames = "caveSkullWakeUpAnim_"_sprite, .fps = 10, .loop = false});
    add({.frames = "caveSkullHurtAnim_"_sprite, .loop = false});
  }
};
