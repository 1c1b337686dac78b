/*
 * Builds the mountain goat's seven clips in enum order, with or without a rider.
 */
#pragma once

#include "sprites/enemies/EnemySprite.h"

struct MountainGoatEnemySprite : EnemySprite {
  enum { stand = 1, walk, turn, jump, fall, brake, hurt };
  explicit MountainGoatEnemySprite(bool with_rider = false) : EnemySprite({8, -4}, {20, 24}) {
    add({.frames = "mountainGoatEnemyStandAnim_"_sprite, .seconds = {0.2, 0.2}});
    /* The braces count from 1, hence the + 1: false picks the empty choice,
       mountainGoatEnemyWalkAnim_, and true picks mountainGoatEnemyWalkRiderAnim_. Stand and hurt
       have one set of pictures for both goats. */
    add({.frames = "mountainGoatEnemyWalk{,Rider}Anim_"_sprite(with_rider + 1), .seconds = {0.1, 0.1, 0.1}});
    addTurn("mountainGoatEnemyTurn{,Rider}Anim_"_sprite(with_rider + 1));
    add({.frames = "mountainGoatEnemyJump{,Rider}Anim_"_sprite(with_rider + 1), .loop = false});
    add({.frames = "mountainGoatEnemyFall{,Rider}Anim_"_sprite(with_rider + 1), .loop = false});
    add({.frames = "mountainGoatEnemyBrake{,Rider}Anim_"_sprite(with_rider + 1), .loop = false});
    add({.frames = "mountainGoatEnemyHurtAnim_"_sprite,
         .seconds = {0.075, 0.075, 0.075, 0.075},
         .loop = false});
  }
};
