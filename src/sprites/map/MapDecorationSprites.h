/*
 * Builds the moving decorations of the map. Most are a sprite within a sprite: the outer one holds
 * an Inner with the clips, and clip() reaches through it, so the picture can be mirrored or
 * shifted while the outer sprite keeps its place. The figures hand one two-picture clip up through
 * MapFigureSprite to that nest, while flag, waterfall, pipes, grass, shore and bird hold their
 * clips directly. The bird alone retimes its clip later, and goes on pecking only while
 * keepPecking() is called again and again.
 */
#pragma once

#include "game_utils/Chance.h"
#include "sprites/GameSprite.h"

// A sprite whose clips lie in a sprite of their own, which can be mirrored inside it.
class NestedMapSprite : public GameSprite {
 public:
  // Goes through Inner to the clip that is current there. With several clips, as in the flower,
  // the answer changes with the chosen clip, so fetch it anew after a change.
  GameMovieClip& clip() const { return gfxHandle().gfxHandleClip(); }

 protected:
  // An initializer_list only points at its clips, which are gone once the constructor call is
  // over, so Inner has to add them at once and can't keep the list.
  explicit NestedMapSprite(std::initializer_list<Clip> clips) { add(std::make_unique<Inner>(clips)); }

 private:
  struct Inner : GameSprite {
    explicit Inner(std::initializer_list<Clip> clips) {
      touchable = false;
      for (const Clip& clip : clips) add(clip);
    }
  };
};

// What idles on the map changes between two pictures, once a second.
inline Clip idling(const PictureName& frames) { return {.frames = frames, .seconds = {1, 1}}; }

struct MapFigureSprite : NestedMapSprite {
  explicit MapFigureSprite(const PictureName& frames) : NestedMapSprite({idling(frames)}) {}
};

struct MapGoatSprite : MapFigureSprite {
  MapGoatSprite() : MapFigureSprite("mapGoatSpriteAnim_"_hud) {}
};
struct MapMonkeyDecorationSprite : MapFigureSprite {
  // With the pivot at 9, column 9 of the picture lies on the clip's place: the monkey is drawn 9
  // pixels further left than with a pivot of 0, and a flip turns him about that column.
  MapMonkeyDecorationSprite() : MapFigureSprite("mapMonkeySpriteAnim_"_hud) { clip().pivotX = 9; }
};
struct MapTrainSprite : MapFigureSprite {
  MapTrainSprite() : MapFigureSprite("mapTrainSpriteAnim_"_hud) {}
};
struct BlueGeneralDecorationSprite : MapFigureSprite {
  BlueGeneralDecorationSprite() : MapFigureSprite("mapBlueGeneralSpriteAnim_"_hud) {}
};
struct YellowGeneralDecorationSprite : MapFigureSprite {
  YellowGeneralDecorationSprite() : MapFigureSprite("mapYellowGeneralSpriteAnim_"_hud) {}
};
struct GreenGeneralDecorationSprite : MapFigureSprite {
  GreenGeneralDecorationSprite() : MapFigureSprite("mapGreenGeneralSpriteAnim_"_hud) {}
};
struct MapRaiderSprite : MapFigureSprite {
  MapRaiderSprite() : MapFigureSprite("mapRaiderSpriteAnim_"_hud) {}
};
struct KallioDecorationSprite : MapFigureSprite {
  KallioDecorationSprite() : MapFigureSprite("mapKallioSpriteAnim_"_hud) {}
};
struct LaalDecorationSprite : MapFigureSprite {
  LaalDecorationSprite() : MapFigureSprite("mapLaalSpriteAnim_"_hud) {}
};
struct MajorDecorationSprite : MapFigureSprite {
  MajorDecorationSprite() : MapFigureSprite("mapMajorSpriteAnim_"_hud) {}
};
struct MapSnowmanDecorationSprite : MapFigureSprite {
  MapSnowmanDecorationSprite() : MapFigureSprite("mapSnowmanSpriteAnim_"_hud) {}
};

struct FlyingShipGearMapSprite : NestedMapSprite {
  FlyingShipGearMapSprite()
      : NestedMapSprite({{.frames = "flyingShipGearMapSpriteAnim_"_hud,
                          .at = {0, -12},
                          .seconds = std::vector(4, 0.075)}}) {}
};
struct FlyingShipMapSprite : NestedMapSprite {
  FlyingShipMapSprite()
      : NestedMapSprite(
            {{.frames = "flyingShipMapSpriteAnim_"_hud, .at = {-20, -20}, .seconds = {0.05, 0.05}}}) {}
};

struct MapFlowerSprite : NestedMapSprite {
  // These are clip numbers and follow the order of the list below. The first two clips run once,
  // the last one loops.
  enum { BLOOM = 1, GROW, STAND };
  MapFlowerSprite()
      : NestedMapSprite({{.frames = "mapFlowerBloomAnim_"_hud, .loop = false},
                         {.frames = "mapFlowerGrowAnim_"_hud, .loop = false},
                         idling("mapFlowerStandAnim_"_hud)}) {}
};

// It sits still for a while of its own, then pecks.
struct BirdMapSprite : GameSprite {
  enum { STAND = 1, FLY };
  BirdMapSprite() {
    // The first rest is drawn here, when the bird is built, so several birds don't peck in step.
    // With a rest of 2.5 seconds the run takes 2.5 + 3 * 0.15 = 2.95 seconds.
    add({.frames = "birdMapAStandAnim_"_hud,
         .at = {-12, 0},
         .seconds = {rest(), 0.15, 0.15, 0.15},
         .loop = false});
    add({.frames = "birdMapAFlyAnim_"_hud, .at = {-12, 0}, .seconds = {0.1, 0.1}});
  }

  // Call it regularly while the bird stands. It does nothing until the clip has run out, then
  // draws a new rest and starts over; the clip doesn't loop, as a loop would repeat the same rest.
  void keepPecking() {
    if (!gfxHandleClip().isComplete()) return;
    // Durations count frames from 0, gotoAndPlay() counts them from 1: both lines mean the first
    // frame.
    gfxHandleClip().setFrameDuration(0, rest());
    gfxHandleClip().gotoAndPlay(1);
  }

 private:
  static double rest() { return Chance::between(1, 4); }
};

struct MapCityFlagSprite : GameSprite {
  MapCityFlagSprite() { add(idling("mapCityFlagSpriteAnim_"_hud)); }
};
struct WaterfallMapSprite : GameSprite {
  WaterfallMapSprite() { add({.frames = "mapWaterfallSpriteAnim_"_hud, .seconds = {0.1, 0.1}}); }
};
struct MapFactoryPipesSprite : GameSprite {
  MapFactoryPipesSprite() { add(idling("mapFactoryPipesSpriteAnim_"_hud)); }
};
struct GrassMapSprite : GameSprite {
  GrassMapSprite() {
    // The kind picks the pictures and, as the clips are added in this order, is also the clip's
    // number.
    for (const int kind : {1, 2}) add(idling("mapGrassSpriteAnim{1..2}_"_hud(kind)));
  }
};
struct MapShoreSprite : GameSprite {
  // The number picks one of the seven shores and has to be from 1 to 7.
  explicit MapShoreSprite(int number) {
    add({.frames = "mapShore{1..7}SpriteAnim_"_hud(number), .seconds = std::vector(5, 0.5)});
  }
};
