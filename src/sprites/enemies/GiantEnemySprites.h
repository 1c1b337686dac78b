/*
 * Builds four walking giants from one list of five clips, and a separate gear. Each giant only
 * passes its kind to the protected constructor, which picks the pictures.
 */
#pragma once

#include "sprites/enemies/EnemySprite.h"

// A giant that walks. Its frames have room for its hat, also while it tumbles.
struct WalkingGiantSprite : EnemySprite {
  enum { stand = 1, walk, turn, stunned, tumble };

 protected:
  enum Kind { snowman = 1, turnip, tinSoldier, tankSoldier };
  explicit WalkingGiantSprite(Kind kind) : EnemySprite({15, 12}, {40, 48}) {
    // The first number picks from the first braces and the second from the second, both counted
    // from 1: kFrames(turnip, turn) is (2, 3) and gives giantTurnipEnemyTurnAnim_. So both enums
    // must keep the order of the names in the braces.
    constexpr PictureName kFrames =
        "giant{Snowman,Turnip,TinSoldier,TankSoldier}Enemy{Stand,Walk,Turn,Hit,Hurt}Anim_"_sprite;
    // The tank soldier is the one giant whose stand does not loop.
    add({.frames = kFrames(kind, stand), .loop = kind != tankSoldier});
    add({.frames = kFrames(kind, walk), .fps = 10});
    addTurn(kFrames(kind, turn));
    add({.frames = kFrames(kind, stunned), .loop = false});
    addQuick(kFrames(kind, tumble));
  }
};

struct GiantSnowmanEnemySprite : WalkingGiantSprite {
  GiantSnowmanEnemySprite() : WalkingGiantSprite(snowman) {}
};

struct GiantTurnipEnemySprite : WalkingGiantSprite {
  GiantTurnipEnemySprite() : WalkingGiantSprite(turnip) {}
};

struct GiantTinSoldierEnemySprite : WalkingGiantSprite {
  GiantTinSoldierEnemySprite() : WalkingGiantSprite(tinSoldier) {}
};

struct GiantTankSoldierEnemySprite : WalkingGiantSprite {
  GiantTankSoldierEnemySprite() : WalkingGiantSprite(tankSoldier) {}
};

struct GiantEnemyGearSprite : GameSprite {
  GiantEnemyGearSprite() { add({.frames = "giantEnemyGearSpriteAnim_"_sprite, .fps = 10}); }
};
