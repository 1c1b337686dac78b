#pragma once

#include "game_utils/Chance.h"
#include "sprites/npcs/NPCSprite.h"

// The frames are 24 pixels wide and high, with the feet on their lower edge.
struct CritterSprite : NPCSprite {
  explicit CritterSprite(std::initializer_list<Clip> clips) : NPCSprite(clips, {0, -8}, {12, 0}) {}
  static Clip fidgeting(PictureName frames) {
    return once(frames, {Chance::between(1, 4), 0.15, 0.15, 0.15});
  }
};

struct BirdCollisionSprite : CritterSprite {
  enum { stand = 1, walk, jump, fly, chirp };
  BirdCollisionSprite()
      : CritterSprite({fidgeting("birdCollisionSpriteAStandAnim_"_sprite),
                       steady("birdCollisionSpriteAWalkAnim_"_sprite, 0.1),
                       steady("birdCollisionSpriteAJumpAnim_"_sprite, 0.15),
                       steady("birdCollisionSpriteAFlyAnim_"_sprite, 0.1),
                       once("birdCollisionSpriteAChirpAnim_"_sprite, {0.3, 0.15, 0.15, 0.15})}) {}
};

struct MouseCollisionSprite : CritterSprite {
  enum { stand = 1, walk, raise };
  MouseCollisionSprite()
      : CritterSprite({fidgeting("mouseCollisionSpriteAStandAnim_"_sprite),
                       steady("mouseCollisionSpriteAWalkAnim_"_sprite, 1 / 16.0),
                       once("mouseCollisionSpriteARaiseAnim_"_sprite, {0.075, 0, 0.075})}) {}
};
