#pragma once

#include "game_utils/Chance.h"
#include "sprites/GameSprite.h"

// What moves in the distance.

struct FlyingDragonBackgroundSprite : GameSprite {
  FlyingDragonBackgroundSprite() {
    add({.frames = "dragonBackgroundDesertSpriteAnim_"_background,
         .at = {-16, -16},
         .seconds = {0.2, 0.2, 0.2}});
  }
};

struct FlyingBoatWindEngineBackgroundSprite : GameSprite {
  explicit FlyingBoatWindEngineBackgroundSprite(int type = 0) {
    add({.frames = "{flyingBoat,flyingBoatBlue}WindEngineBackgroundSpriteAnim_"_background(type ? 2 : 1),
         .at = {-12, -12}});
  }
};

struct FlyingBoatBackgroundSprite : GameSprite {
  FlyingBoatBackgroundSprite() {
    add({.frames = "flyingBoatBackgroundSpriteAnim_"_background, .at = {-25, -25}, .seconds = {0.1, 0.1}});
  }
};

struct GiantSpaceshipBackgroundParticleSprite : GameSprite {
  GiantSpaceshipBackgroundParticleSprite() {
    add({.frames = "background_flying_ship_10"_background, .at = {-150, -82}});
  }
};

struct WaterfallBackgroundSprite : GameSprite {
  WaterfallBackgroundSprite() {
    add({.frames = "waterfallBackgroundSpriteAnim_"_background, .seconds = {0.1, 0.1, 0.1, 0.1}});
  }
};

// Two looks. Each rests for a while and sparkles once.
struct CaveDiamondBackgroundSprite : GameSprite {
  CaveDiamondBackgroundSprite() {
    for (const int type : {1, 2})
      add({.frames = "caveDiamondBackgroundType{1..2}Anim_"_background(type),
           .seconds = {Chance::between(1, 3), 0.25, 0.25, 0.25},
           .loop = false});
  }
};

struct DawnDesertStarBackgroundSprite : GameSprite {
  DawnDesertStarBackgroundSprite() {
    for (const int star : {1, 2, 3, 4})
      add({.frames =
               "desertStarBackground{BlueBig,BlueSmall,PurpleBig,PurpleSmall}StarAnim_"_background(star),
           .seconds = {0.4, 0.4, 0.4, 0.4},
           .loop = false});
  }
};

struct NightStarBackgroundSprite : GameSprite {
  NightStarBackgroundSprite() {
    for (const int star : {1, 2, 3, 4})
      add({.frames = "starBackground{BlueSmall,BlueBig,PurpleSmall,PurpleBig}StarAnim_"_background(star),
           .seconds = {0.2, 0.2, 0.2, 0.2},
           .loop = false});
  }
};

struct FactoryNeonBackgroundSprite : GameSprite {
  FactoryNeonBackgroundSprite() {
    add({.frames = "factoryLightBackgroundSpriteAnim_"_background, .seconds = {0.075, 0.075}});
  }
};

// Of any type but 0 it has snow on it; so has the guard.
struct NightFlagBackgroundSprite : GameSprite {
  explicit NightFlagBackgroundSprite(int type = 0) {
    add({.frames = "{mountain,mountainSnow}NightBackgroundFlagSpriteAnim_"_background(type ? 2 : 1),
         .seconds = {0.25, 0.25, 0.25, 0.25}});
  }
};

struct CastleGuardBackgroundSprite : GameSprite {
  explicit CastleGuardBackgroundSprite(int type) {
    constexpr PictureName kClips =
        "{castle,castleSnow}GuardBackgroundSprite{Stand,Turn,Walk}Anim_"_background;
    const int look = type ? 2 : 1;
    add({.frames = kClips(look, 1), .at = {-6, 0}});
    add({.frames = kClips(look, 2), .at = {-6, 0}, .loop = false});
    add({.frames = kClips(look, 3), .at = {-6, 0}, .seconds = {0.5, 0.5}});
  }
};

struct NightLampBackgroundSprite : GameSprite {
  NightLampBackgroundSprite() {
    add({.frames = "mountainNightBackgroundLampSpriteAnim_"_background, .seconds = {0.5, 0.5}});
  }
};

struct DesertLightBackgroundSprite : GameSprite {
  DesertLightBackgroundSprite() {
    add({.frames = "desertLightBackgroundSpriteAnim_"_background, .seconds = {0.15, 0.15}});
  }
};

struct PurpleFogBackgroundSprite : GameSprite {
  PurpleFogBackgroundSprite() {
    add({.frames = "purpleFogBackgroundSpriteAnim_"_background, .at = {-24, -11}});
  }
};

// A glint on the sea, for one second.
struct SeaReflectionBackgroundSprite : GameSprite {
  explicit SeaReflectionBackgroundSprite(
      PictureName frames = "seaReflectionBackgroundSpriteAnim_"_background) {
    add({.frames = frames, .seconds = {0.2, 0.2, 0.2, 0.2, 0.2}, .loop = false});
  }
};

struct SeaDawnReflectionBackgroundSprite : SeaReflectionBackgroundSprite {
  SeaDawnReflectionBackgroundSprite()
      : SeaReflectionBackgroundSprite("seaDawnReflectionBackgroundSpriteAnim_"_background) {}
};
