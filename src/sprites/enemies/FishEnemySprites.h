/*
 * Builds fish in two layers: a swimmer, which supplies swimming and turning, and a fish, which
 * adds being hurt and being stuck.
 */
#pragma once

#include "sprites/enemies/EnemySprite.h"

struct SwimmerEnemySprite : EnemySprite {
  enum { swim = 1, turn, hurt };
  static constexpr double kStrokes[] = {0.1, 0.2, 0.2, 0.1, 0.2, 0.2};  // seconds, at its laziest

  // Adds only clips 1 and 2; a derived sprite has to add hurt next, as clip 3.
  SwimmerEnemySprite(PictureName swimming, PictureName turning) {
    add({.frames = swimming, .seconds = {std::begin(kStrokes), std::end(kStrokes)}});
    addTurn(turning);
  }
};

struct FishEnemySprite : SwimmerEnemySprite {
  // Goes on from the base's numbers, which makes it 4.
  enum { stuck = hurt + 1 };
  enum Kind { sea = 1, river, seaJumper };
  // swimming must be sea or river, as the first two names offer no third choice; stranded may be
  // any of the three.
  FishEnemySprite(Kind swimming, Kind stranded)
      : SwimmerEnemySprite("{sea,river}FishEnemySwimAnim_"_sprite(swimming),
                           "{sea,river}FishEnemyTurnAnim_"_sprite(swimming)) {
    addQuick("{sea,river,seaJumper}FishEnemyHitAnim_"_sprite(stranded));
    add({.frames = "{sea,river,seaJumper}FishEnemyStuckAnim_"_sprite(stranded), .seconds = {0.1, 0.1}});
  }
};

struct SeaFishEnemySprite : FishEnemySprite {
  SeaFishEnemySprite() : FishEnemySprite(sea, sea) {}
};

// In the second secret level those that flop about have come from the sea.
struct RiverFishEnemySprite : FishEnemySprite {
  // The level is read when the sprite is made, and affects only the hurt and stuck pictures.
  RiverFishEnemySprite() : FishEnemySprite(river, Utils::CurrentLevel == 252 ? seaJumper : river) {}
};
