/*
 * Sets up the poses of a bat and a spider, and tells where the bat's open eyes lie.
 */
#pragma once

#include <optional>

#include "game_utils/Chance.h"
#include "sprites/enemies/EnemySprite.h"

struct BatEnemySprite : EnemySprite {
  enum { sleep = 1, wakeUp, fly, turn, hurt, scared };
  BatEnemySprite() : EnemySprite({0, 0}) {
    add({.frames = "batEnemySleepAnim_"_sprite, .seconds = {1, 1}});
    add({.frames = "batEnemyWakeUpAnim_"_sprite, .seconds = {0.2, 0.2, 0.2, 0.5}, .loop = false});
    add({.frames = "batEnemyFlyAnim_"_sprite, .seconds = {0.1, 0.1, 0.1}});
    addTurn("batEnemyTurnAnim_"_sprite);
    addQuick("batEnemyHurtAnim_"_sprite);
    add({.frames = "batEnemyScaredAnim_"_sprite, .seconds = {0.1}, .loop = false});
  }

  // Where they glow in a frame (from 0) of a clip, if they do.
  static std::optional<Point> openEyes(int clip, int frame, bool isMirrored) {
    // Counted from 0, frames 1 and 3 of waking up have open eyes; 0 and 2 fall through to the
    // empty result.
    if (clip == wakeUp && frame % 2) return Point{-4, -3};
    // In frames 0 and 1 the eyes lie at y = 1, in frame 2 at -1; mirroring moves them 4 pixels to
    // the right.
    if (clip == fly) return Point{isMirrored ? -2.0 : -6.0, frame < 2 ? 1.0 : -1.0};
    if (clip == turn) return Point{-4, 0};
    return {};
  }
};

struct SpiderEnemySprite : EnemySprite {
  enum { stand = 1, move, hurt };
  SpiderEnemySprite() : EnemySprite({0, 0}) {
    // The first time is drawn for each sprite, so a round takes 1.3 or 2.3 seconds and neighbours
    // need not keep step.
    add({.frames = "spiderEnemyStandAnim_"_sprite, .seconds = {Chance::oneOf({1.0, 2.0}), 0.1, 0.1, 0.1}});
    add({.frames = "spiderEnemyMoveAnim_"_sprite, .seconds = {0.2, 0.2}});
    add({.frames = "spiderEnemyHurtAnim_"_sprite, .seconds = {0.075, 0.075, 0.075, 0.075}, .loop = false});
  }
};
