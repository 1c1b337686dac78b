/*
 * Builds the six poses of enemies that can hide in the ground and come out. Turnip and sand worm
 * pass their kind and standing times to one constructor, which fills in the picture names. The
 * sand castle, armed or not, adds its own clips in the same order, so that one enum serves for
 * them all.
 */
#pragma once

#include "sprites/enemies/EnemySprite.h"

// One that may wait in the ground.
struct BurrowerEnemySprite : EnemySprite {
  enum { stand = 1, turn, walk, hurt, hidden, unhide };

 protected:
  // Counted from 1, as the choices in the braces are.
  enum Kind { turnip = 1, sandWorm };
  // For a derived sprite that adds all six clips itself, in the order of the enum above.
  BurrowerEnemySprite() = default;
  BurrowerEnemySprite(Kind kind, std::vector<double> standing) {
    add({.frames = "{turnip,sandWorm}EnemyStandAnim_"_sprite(kind),
         .seconds = std::move(standing),
         .loop = false});
    addTurn("{turnip,sandWorm}EnemyTurnAnim_"_sprite(kind));
    addQuick("{turnip,sandWorm}EnemyWalkAnim_"_sprite(kind));
    addQuick("{turnip,sandWorm}EnemyHurtAnim_"_sprite(kind));
    add({.frames = "{turnip,sandWorm}EnemyHiddenAnim_"_sprite(kind)});
    add({.frames = "{turnip,sandWorm}EnemyUnhideAnim_"_sprite(kind),
         .seconds = {0.075, 0.075},
         .loop = false});
  }
};

struct TurnipEnemySprite : BurrowerEnemySprite {
  TurnipEnemySprite() : BurrowerEnemySprite(turnip, {0.5, 0.1, 0.1, 0.1}) {}
};

struct SandWormEnemySprite : BurrowerEnemySprite {
  // The empty list gives the standing frames no times of their own.
  SandWormEnemySprite() : BurrowerEnemySprite(sandWorm, {}) {}
};

struct SandCastleEnemySprite : BurrowerEnemySprite {
  explicit SandCastleEnemySprite(bool armed = false) {
    const int kind = armed ? 2 : 1;
    add({.frames = "sandCastleEnemy{Stand,StandArmed}Anim_"_sprite(kind),
         .seconds = {0.5, 0.1, 0.1, 0.1},
         .loop = false});
    addTurn("sandCastleEnemy{Turn,TurnArmed}Anim_"_sprite(kind));
    addQuick("sandCastleEnemy{Walk,WalkArmed}Anim_"_sprite(kind));
    // Armed or not, it tumbles and hides with the same pictures, so kind is left out here and in
    // the next clip.
    addQuick("sandCastleEnemyHurtAnim_"_sprite);
    add({.frames = "sandCastleHiddenAnim_"_sprite});
    add({.frames = "sandCastleEnemy{Unhide,UnhideArmed}Anim_"_sprite(kind),
         .seconds = {0.075, 0.075},
         .loop = false});
  }
};
