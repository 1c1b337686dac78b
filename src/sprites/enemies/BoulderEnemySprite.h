/*
 * Sets up the seven poses of an enemy that changes into a rolling form and back, in the order of
 * the enum.
 */
#pragma once

#include "sprites/enemies/EnemySprite.h"

struct BoulderEnemySprite : EnemySprite {
  enum { stand = 1, walk, turn, hurt, transformStart, roll, transformEnd };
  /* Point (20, 20) of the pictures is put on (12, 10) of the body, so their corner falls at (-8,
     -10). */
  BoulderEnemySprite() : EnemySprite({12, 10}, {20, 20}) {
    add({.frames = "boulderEnemyStandAnim_"_sprite, .seconds = {1, 0.2, 0.2, 0.1}});
    add({.frames = "boulderEnemyWalkAnim_"_sprite, .fps = 12.5});
    addTurn("boulderEnemyTurnAnim_"_sprite);
    addQuick("boulderEnemyHurtAnim_"_sprite);
    add({.frames = "boulderTransformStartAnim_"_sprite, .loop = false});
    add({.frames = "boulderEnemyRollAnim_"_sprite, .fps = 10});
    add({.frames = "boulderTransformEndAnim_"_sprite, .seconds = {0.2, 0.1}, .loop = false});
  }
};
