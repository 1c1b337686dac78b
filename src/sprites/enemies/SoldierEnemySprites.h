/*
 * Builds the soldiers: tin, tank and fire soldiers share one constructor for four clips, and the
 * wall soldier has its own. The offset for larger frames is kept here too.
 */
#pragma once

#include "sprites/enemies/EnemySprite.h"

// Where a head pops up, a flame burns or a spring stretches, the frames are higher and wider.
constexpr Point kRoomyFrames{-4, -12};

struct SoldierEnemySprite : EnemySprite {
  // The shared constructor stops at hurt. Of these soldiers only the fire soldier adds attackStart
  // and attack, so the other two must not be asked for them.
  enum { stand = 1, turn, walk, hurt, attackStart, attack };

 protected:
  enum Kind { tin = 1, fire, tank };
  explicit SoldierEnemySprite(Kind kind) {
    add({.frames = "{tin,fire,tank}SoldierStandAnim_"_sprite(kind), .loop = false});
    addTurn("{tin,fire,tank}SoldierTurnAnim_"_sprite(kind));
    addQuick("{tin,fire,tank}SoldierWalkAnim_"_sprite(kind));
    addQuick("{tin,fire,tank}SoldierHurtAnim_"_sprite(kind), kRoomyFrames);
  }
};

struct TinSoldierEnemySprite : SoldierEnemySprite {
  TinSoldierEnemySprite() : SoldierEnemySprite(tin) {}
};

struct TankSoldierEnemySprite : SoldierEnemySprite {
  TankSoldierEnemySprite() : SoldierEnemySprite(tank) {}
};

struct FireSoldierEnemySprite : SoldierEnemySprite {
  // The base has added clips 1 to 4 by now, so these two become 5 and 6.
  FireSoldierEnemySprite() : SoldierEnemySprite(fire) {
    add({.frames = "fireSoldierAttackStartAnim_"_sprite, .seconds = {0.1, 0.1, 0.1, 0.25}, .loop = false});
    addQuick("fireSoldierAttackAnim_"_sprite, kRoomyFrames);
  }
};

// Its position lies on the wall.
struct WallSoldierEnemySprite : EnemySprite {
  enum { stand = 1, turn, walk, hurt };
  WallSoldierEnemySprite() : EnemySprite({0, 0}) {
    add({.frames = "wallSoldierStandAnim_"_sprite, .at = {-4, 0}, .loop = false});
    add({.frames = "wallSoldierTurnAnim_"_sprite, .at = {-4, 0}, .seconds = {0.2}, .loop = false});
    addQuick("wallSoldierWalkAnim_"_sprite, {-4, 0});
    // The hurt frames start as far left as the other three clips, but 12 higher.
    addQuick("wallSoldierHurtAnim_"_sprite, kRoomyFrames);
  }
};
