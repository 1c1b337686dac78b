/*
 * Builds the ghost's seven clips in enum order. The turn and walk with a vase are clips of their
 * own, 6 and 7, with the walk at the same 10 frames a second as clip 3, the one without.
 */
#pragma once

#include "sprites/enemies/EnemySprite.h"

struct GhostEnemySprite : EnemySprite {
  enum { stand = 1, turn, walk, hurt, scared, turnWithVase, walkWithVase };
  GhostEnemySprite() {
    add({.frames = "ghostStandAnim_"_sprite, .fps = 2});
    addTurn("ghostTurnAnim_"_sprite);
    add({.frames = "ghostWalkAnim_"_sprite, .fps = 10});
    addQuick("ghostHurtAnim_"_sprite);
    add({.frames = "ghostScaredAnim_a"_sprite, .seconds = {0.1}});
    addTurn("ghostTurnVaseAnim_"_sprite);
    add({.frames = "ghostWalkVaseAnim_"_sprite, .fps = 10});
  }
};
