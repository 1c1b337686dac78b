/*
 * Builds the monkey's nine clips in enum order and sets the moves its particles use.
 */
#pragma once

#include "entities/particles/Moves.h"
#include "sprites/enemies/EnemySprite.h"

struct MonkeyEnemySprite : EnemySprite {
  enum { stand = 1, walk, turn, laugh, surprised, hurt, run, aim, toss };
  MonkeyEnemySprite() {
    particleMoves = Moves::thrownMonkey;
    add({.frames = "monkeyEnemyStandAnim_"_sprite});
    /* Walk goes through its frames once, at 10 a second. Run, the seventh clip, takes the same
       frames at twice the speed and does not turn looping off. */
    add({.frames = "monkeyEnemyWalkAnim_"_sprite, .fps = 10, .loop = false});
    addTurn("monkeyEnemyTurnAnim_"_sprite);
    add({.frames = "monkeyEnemyLaughAnim_"_sprite, .seconds = {0.1}});
    add({.frames = "monkeyEnemySurprisedAnim_"_sprite, .fps = 10, .loop = false});
    addQuick("monkeyEnemyHitAnim_"_sprite);
    add({.frames = "monkeyEnemyWalkAnim_"_sprite, .fps = 20});
    add({.frames = "monkeyEnemyAimAnim_"_sprite, .seconds = {0.25}, .loop = false});
    add({.frames = "monkeyEnemyTossAnim_"_sprite, .seconds = {0.1, 0.2}, .loop = false});
  }
};
