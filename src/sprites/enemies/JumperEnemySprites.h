/*
 * Adds a jump to swimming enemies, for two fish and a flame. The swimming and turning frames go to
 * the base, then the beaten clip and the jump are added here.
 */
#pragma once

#include "sprites/enemies/FishEnemySprites.h"

struct JumperEnemySprite : SwimmerEnemySprite {
  /* Numbered right after the base's hurt, so the jump has to be added straight after the beaten
     clip. */
  enum { jump = hurt + 1 };
  /* The beaten clip comes as a whole Clip and not as a name, because its timing differs: the fish
     set a frame rate, the flame turns looping off. */
  JumperEnemySprite(PictureName swimming, PictureName turning, Clip beaten, PictureName jumping)
      : SwimmerEnemySprite(swimming, turning) {
    add(std::move(beaten));
    add({.frames = jumping, .seconds = {0.1, 0.1}});
  }
};

struct JumperFishEnemySprite : JumperEnemySprite {
  enum Kind { sea = 1, angler };
  /* Kind 2 picks anglerFishEnemySwimAnim_ and its fellows. The rate 1 / 0.075 means 0.075 seconds
     a frame. */
  explicit JumperFishEnemySprite(Kind kind)
      : JumperEnemySprite("{seaJumper,angler}FishEnemySwimAnim_"_sprite(kind),
                          "{seaJumper,angler}FishEnemyTurnAnim_"_sprite(kind),
                          {.frames = "{seaJumper,angler}FishEnemyHitAnim_"_sprite(kind), .fps = 1 / 0.075},
                          "{seaJumper,angler}FishEnemyJumpAnim_"_sprite(kind)) {}
};

struct SeaJumperFishEnemySprite : JumperFishEnemySprite {
  SeaJumperFishEnemySprite() : JumperFishEnemySprite(sea) {}
};

struct AnglerFishEnemySprite : JumperFishEnemySprite {
  AnglerFishEnemySprite() : JumperFishEnemySprite(angler) {}
};

struct FlameJumperEnemySprite : JumperEnemySprite {
  FlameJumperEnemySprite()
      : JumperEnemySprite("fireJumperFlameEnemySwimAnim_"_sprite, "fireJumperFlameEnemyTurnAnim_"_sprite,
                          {.frames = "fireJumperFlameEnemyHurtAnim_"_sprite, .loop = false},
                          "fireJumperFlameEnemyJumpAnim_"_sprite) {}
};
