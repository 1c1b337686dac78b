/*
 * Builds two moles: one that hides in its hole and looks out again, and one that walks and runs.
 * Their enums differ after turn, so a clip number of one does not fit the other.
 */
#pragma once

#include "sprites/enemies/EnemySprite.h"

struct CanyonMoleSprite : EnemySprite {
  enum { stand = 1, turn, scared, hide, hidden, unhide, peek, hurt };
  CanyonMoleSprite() {
    // A wait of 1 second, then three frames of 0.1. It does not loop, so it has to be started
    // again for another round.
    add({.frames = "canyonMoleStandAnim_"_sprite, .seconds = {1, 0.1, 0.1, 0.1}, .loop = false});
    addTurn("canyonMoleTurnAnim_"_sprite);
    add({.frames = "canyonMoleScaredAnim_"_sprite, .seconds = {0.2}, .loop = false});
    add({.frames = "canyonMoleHideAnim_"_sprite, .seconds = {0.1, 0.1, 0.1}, .loop = false});
    // Hidden shows the empty hole, which is the second picture of the hit frames that hurt uses
    // below.
    add({.frames = "canyonMoleHitAnim_b"_sprite, .loop = false});
    add({.frames = "canyonMoleUnhideAnim_"_sprite, .seconds = {0.1}, .loop = false});
    add({.frames = "canyonMolePeakAnim_"_sprite, .loop = false});
    add({.frames = "canyonMoleHitAnim_"_sprite, .loop = false});  // the mole, and its empty hole
  }
};

struct CanyonWalkingMoleSprite : EnemySprite {
  enum { stand = 1, turn, walk, scared, run, hurt };
  // Hurt is clip 6 here and clip 8 for the mole in the hole.
  CanyonWalkingMoleSprite() : EnemySprite({8, 4}, {16, 22}) {  // room for its hat to fly
    add({.frames = "canyonWalkingMoleStandAnim_"_sprite, .seconds = {1, 0.1, 0.1, 0.1}, .loop = false});
    addTurn("canyonWalkingMoleTurnAnim_"_sprite);
    add({.frames = "canyonWalkingMoleWalkAnim_"_sprite, .fps = 10});
    add({.frames = "canyonWalkingMoleScaredAnim_"_sprite, .seconds = {0.25}, .loop = false});
    addQuick("canyonWalkingMoleRunAnim_"_sprite);
    add({.frames = "canyonWalkingMoleHurtAnim_"_sprite, .loop = false});
  }
};
