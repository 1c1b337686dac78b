/*
 * Sets up a crow's five poses, at the default place and pivot of its base.
 */
#pragma once

#include "sprites/enemies/EnemySprite.h"

struct CrowEnemySprite : EnemySprite {
  enum { stand = 1, fly, turn, shoot, hurt };
  CrowEnemySprite() {
    /* Standing borrows its picture from the flight. */
    add({.frames = "crowEnemyFlyAnim_a"_sprite});
    add({.frames = "crowEnemyFlyAnim_"_sprite, .seconds = {0.075, 0.075, 0.075}});
    addTurn("crowEnemyTurnAnim_"_sprite);
    add({.frames = "crowEnemyShootAnim_"_sprite, .seconds = {0.5}, .loop = false});
    addQuick("crowEnemyHurtAnim_"_sprite);
  }
};
