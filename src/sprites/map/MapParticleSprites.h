/*
 * Describes the map's short-lived effects as data. Each type passes its motion, pictures, offset
 * and frame times to MapParticleSprite, which builds the single clip and keeps the motion for
 * whoever moves the particle. Nothing here moves or removes anything; a new effect needs only a
 * constructor, unless it moves in a new way and wants another Motion.
 */
#pragma once

#include "sprites/GameSprite.h"

// An effect of the map: one clip around the sprite's origin, and how its particle moves and ends.
struct MapParticleSprite : GameSprite {
  enum Motion { playsOut, smoke, star, sparkle, wood, sand };
  // The clip's looping is derived from it in the constructor, so it is const: a later change would
  // leave the two at odds.
  const Motion motion;

 protected:
  MapParticleSprite(Motion motion, const PictureName& frames, Point at, std::vector<double> seconds = {})
      : motion(motion) {
    // Stars and wood go round for as long as they live. The others run once, so that a playsOut
    // clip comes to an end at all. Empty seconds leave the frames at the clip's own rate.
    add({.frames = frames, .at = at, .seconds = seconds, .loop = motion == star || motion == wood});
  }
};

struct MapYellowSparkleParticleSprite : MapParticleSprite {
  MapYellowSparkleParticleSprite()
      : MapParticleSprite(sparkle, "mapYellowSparkleParticleSpriteAnim_"_hud, {-5, -5}) {}
};
struct MapStarParticleSprite : MapParticleSprite {
  MapStarParticleSprite() : MapParticleSprite(star, "mapStarParticleSpriteAnim_"_hud, {-7, -7}, {0.1, 0.1}) {}
};
struct MapWoodParticleSprite : MapParticleSprite {
  MapWoodParticleSprite()
      : MapParticleSprite(wood, "woodParticleMapSpriteAnim_"_hud, {-8, -8}, std::vector(4, 0.075)) {}
};
struct MapButtonAppearingParticleSprite : MapParticleSprite {
  // The picture's top edge lies 32 pixels above the origin, so it grows upwards from there. Eleven
  // frames of 0.07 seconds take 0.77 seconds.
  MapButtonAppearingParticleSprite()
      : MapParticleSprite(playsOut, "mapButtonAppearingParticleSpriteAnim_"_hud, {-16, -32},
                          std::vector(11, 0.07)) {}
};
struct WaveMapParticleSprite : MapParticleSprite {
  WaveMapParticleSprite()
      : MapParticleSprite(playsOut, "mapWaveParticleSpriteAnim_"_hud, {-4, -4}, {0.1, 0.1, 0.2}) {}
};
struct LavaWaveMapParticleSprite : MapParticleSprite {
  LavaWaveMapParticleSprite()
      : MapParticleSprite(playsOut, "mapLavaWaveParticleSpriteAnim_"_hud, {-4, -4}, {0.1, 0.1, 0.2}) {}
};
struct MapSmallWhiteExplosionParticleSprite : MapParticleSprite {
  MapSmallWhiteExplosionParticleSprite()
      : MapParticleSprite(playsOut, "mapSmallExplosionParticleSpriteAnim_"_hud, {-12, -12},
                          std::vector(4, 0.05)) {}
};
struct MapExplosionParticleSprite : MapParticleSprite {
  // Two quick frames and three slower ones: 2 * 0.05 + 3 * 0.1 = 0.4 seconds, twice as long as the
  // small explosion's 4 * 0.05.
  MapExplosionParticleSprite()
      : MapParticleSprite(playsOut, "mapExplosionParticleSpriteAnim_"_hud, {-26, -26},
                          {0.05, 0.05, 0.1, 0.1, 0.1}) {}
};
struct SmokeMapParticleSprite : MapParticleSprite {
  SmokeMapParticleSprite()
      : MapParticleSprite(smoke, "mapSmokeParticleSpriteAnim_"_hud, {-5, -5}, {0.1, 0.1}) {}
};
struct MapSandParticleSprite : MapParticleSprite {
  MapSandParticleSprite() : MapParticleSprite(sand, "mapSandParticleSpriteAnim_"_hud, {-5, -5}) {}
};
