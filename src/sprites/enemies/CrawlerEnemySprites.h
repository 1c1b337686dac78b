/*
 * Gives crawling enemies their poses through one common constructor: the walk, the turns at outer
 * and inner corners, and the tumble. Beetles add hiding and coming out, while the crab and the
 * flame stop at four clips. An owner must therefore send only beetles to hide or unhide.
 */
#pragma once

#include "sprites/enemies/EnemySprite.h"

// One that crawls round the tiles. It turns about the middle of its body.
struct CrawlerEnemySprite : EnemySprite {
  enum { walk = 1, outerTurn, innerTurn, hurt, hide, unhide };
  CrawlerEnemySprite(Clip walking, PictureName outer, PictureName inner, PictureName tumble)
      : EnemySprite({8, 8}) {
    // Replaces whatever fps the caller's clip holds, but leaves its list of frame times as it is.
    walking.fps = 16;
    add(std::move(walking));
    // outer and inner have the same type, so only their order, here and at the calls, ties them to
    // clips 2 and 3.
    add({.frames = outer, .fps = 16, .loop = false});
    add({.frames = inner, .fps = 16, .loop = false});
    addQuick(tumble);
  }
};

struct BeetleEnemySprite : CrawlerEnemySprite {
  enum Kind { wood = 1, cave };
  explicit BeetleEnemySprite(Kind kind)
      : CrawlerEnemySprite({.frames = "{wood,cave}BeetleEnemyWalkAnim_"_sprite(kind)},
                           "{wood,cave}BeetleEnemyRotateAnim_"_sprite(kind),
                           "{wood,cave}BeetleEnemyRotateFrontAnim_"_sprite(kind),
                           "{wood,cave}BeetleEnemyHitAnim_"_sprite(kind)) {
    // The last time holds the hidden shape for a second, 1.3 in all; the clip then stops until the
    // owner chooses another.
    add({.frames = "{wood,cave}BeetleEnemyHideAnim_"_sprite(kind),
         .seconds = {0.1, 0.1, 0.1, 1},
         .loop = false});
    add({.frames = "{wood,cave}BeetleEnemyUnhideAnim_"_sprite(kind), .fps = 5, .loop = false});
  }
};

struct WoodBeetleEnemySprite : BeetleEnemySprite {
  WoodBeetleEnemySprite() : BeetleEnemySprite(wood) {}
};

struct CaveBeetleEnemySprite : BeetleEnemySprite {
  CaveBeetleEnemySprite() : BeetleEnemySprite(cave) {}
};

struct CrabEnemySprite : CrawlerEnemySprite {
  CrabEnemySprite()
      : CrawlerEnemySprite({.frames = "crabEnemyWalkAnim_"_sprite, .seconds = {0.1, 0.1, 0.1, 0.1}},
                           "crabEnemyRotateAnim_"_sprite, "crabEnemyRotateFrontAnim_"_sprite,
                           "crabEnemyHurtAnim_"_sprite) {}
};

struct FireFlameEnemySprite : CrawlerEnemySprite {
  FireFlameEnemySprite()
      : CrawlerEnemySprite({.frames = "fireFlameEnemyWalkAnim_"_sprite, .seconds = {0.1, 0.1, 0.05, 0.1}},
                           "fireFlameEnemyRotateAnim_"_sprite, "fireFlameEnemyRotateFrontAnim_"_sprite,
                           "fireFlameEnemyHurtAnim_"_sprite) {}
};
