/*
 * Builds a fire and an ice lizard that share six clips and their timing, and differ in their
 * pictures alone.
 */
#pragma once

#include "sprites/enemies/EnemySprite.h"

struct LizardEnemySprite : EnemySprite {
  enum { stand = 1, walk, turn, hurt, aim, toss };

 protected:
  enum Kind { fire = 1, ice };
  /* Kind counts from 1 through the braces, so ice = 2 gives iceDragonEnemyWalkAnim_. The clips go
     in by enum order, with hurt fourth, before aim and toss. */
  explicit LizardEnemySprite(Kind kind) {
    add({.frames = "{fire,ice}DragonEnemyStandAnim_"_sprite(kind), .fps = 5});
    add({.frames = "{fire,ice}DragonEnemyWalkAnim_"_sprite(kind), .fps = 10});
    addTurn("{fire,ice}DragonEnemyTurnAnim_"_sprite(kind));
    add({.frames = "{fire,ice}DragonEnemyHitAnim_"_sprite(kind), .loop = false});
    add({.frames = "{fire,ice}DragonEnemyAimAnim_"_sprite(kind), .seconds = {0.25}, .loop = false});
    add({.frames = "{fire,ice}DragonEnemyTossAnim_"_sprite(kind), .seconds = {0.1}, .loop = false});
  }
};

struct FireLizardEnemySprite : LizardEnemySprite {
  FireLizardEnemySprite() : LizardEnemySprite(fire) {}
};

struct IceLizardEnemySprite : LizardEnemySprite {
  IceLizardEnemySprite() : LizardEnemySprite(ice) {}
};
