/*
 * Sets up a plant's eight poses, from standing through shooting to hiding, in the order of the
 * enum.
 */
#pragma once

#include "game_utils/Chance.h"
#include "sprites/enemies/EnemySprite.h"

struct FirePlantEnemySprite : EnemySprite {
  enum { stand = 1, windUp, shake, shoot, hide, hidden, unhide, hurt };
  FirePlantEnemySprite() {
    /* The time is drawn once for each sprite, so plants made together need not keep step. */
    add({.frames = "firePlantEnemyStandAnim_"_sprite,
         .seconds = {Chance::oneOf({2.0, 3.0})},
         .fps = 10,
         .loop = false});
    add({.frames = "firePlantEnemyShootStartAnim_"_sprite, .fps = 20, .loop = false});
    /* Unlike the clips before and after it, this one is not told to stop at its end, so the owner
       decides how long the shaking lasts. */
    add({.frames = "firePlantEnemyShakeAnim_"_sprite, .fps = 20});
    add({.frames = "firePlantEnemyShootAnim_"_sprite, .fps = 10, .loop = false});
    add({.frames = "firePlantEnemyHideAnim_"_sprite, .fps = 10, .loop = false});
    add({.frames = "firePlantEnemyHiddenAnim_"_sprite, .seconds = {1}});
    add({.frames = "firePlantEnemyUnhideAnim_"_sprite, .fps = 10, .loop = false});
    add({.frames = "firePlantEnemyHurtAnim_"_sprite, .seconds = {1}, .loop = false});
  }
};
