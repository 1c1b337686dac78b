/*
 * Builds the traveller's fourteen clips in enum order, for plain ground, ice and snow. The groups
 * are not alike: ice has just a walk and a jump, while the snow pictures also cover aiming,
 * tossing and making a snowball. Hurt exists once, in the plain pictures.
 */
#pragma once

#include "sprites/enemies/EnemySprite.h"

struct TravelerEnemySprite : EnemySprite {
  enum {
    stand = 1,
    turn,
    walk,
    hurt,
    jump,
    fish,
    iceWalk,
    iceJump,
    snowStand,
    snowTurn,
    snowWalk,
    aim,
    toss,
    makeSnowball
  };
  TravelerEnemySprite() {
    add({.frames = "travelerEnemyStandAnim_"_sprite, .loop = false});
    addTurn("travelerEnemyTurnAnim_"_sprite);
    addQuick("travelerEnemyWalkAnim_"_sprite);
    addQuick("travelerEnemyHurtAnim_"_sprite);
    add({.frames = "travelerEnemyJumpAnim_"_sprite});
    add({.frames = "travelerEnemyFishAnim_"_sprite});
    add({.frames = "travelerEnemyIceWalkAnim_"_sprite, .seconds = {0.1, 0.1, 0.1, 0.1}});
    add({.frames = "travelerEnemyIceJumpAnim_"_sprite});
    add({.frames = "snowTravelerEnemyStandAnim_"_sprite, .loop = false});
    addTurn("snowTravelerEnemyTurnAnim_"_sprite);
    addQuick("snowTravelerEnemyWalkAnim_"_sprite);
    add({.frames = "snowTravelerEnemyAimAnim_"_sprite, .seconds = {0.25}, .loop = false});
    add({.frames = "snowTravelerEnemyTossAnim_"_sprite, .seconds = {0.1}, .loop = false});
    /* Nine frames of 0.1 make 0.9 seconds, played once. */
    add({.frames = "snowTravelerEnemyMakeSnowballAnim_"_sprite,
         .seconds = {0.1, 0.1, 0.1, 0.1, 0.1, 0.1, 0.1, 0.1, 0.1},
         .loop = false});
  }
};
