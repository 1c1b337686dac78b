/*
 * Declares the props that the decoration tables build, and the flying ship, which an owner holds
 * directly. The still ones do all their work in the constructor, where add() places their
 * pictures. Those that move keep references or pointers to what add() returned, along with
 * counters, and override update() or updateScreenPosition(). Constructor shapes matter: marker
 * props take the record, some with a variant, while props with their own place take only the map,
 * as the factories expect.
 */
#pragma once

#include <vector>

#include "interfaces/map/decorations/MapDecoration.h"
#include "levels/GenericScript.h"
#include "sprites/map/MapDecorationSprites.h"

// Props that stand where their marker is.

struct MapPalmDecoration : MapDecoration {
  MapPalmDecoration(WorldMap& map, const GenericScript& record, int variant) : MapDecoration(map) {
    // Variants count from 0 and pictures from 1, so variant 1 shows palm 2.
    add({"map_palm_tile_{1..2}"_hud(1 + variant), {record.x, record.y}});
  }
};

struct MapShellDecoration : MapDecoration {
  MapShellDecoration(WorldMap& map, const GenericScript& record, int variant) : MapDecoration(map) {
    add({"map_shell_{1..3}"_hud(1 + variant), {record.x, record.y}});
  }
};

struct MapRockDecoration : MapDecoration {
  MapRockDecoration(WorldMap& map, const GenericScript& record, int variant) : MapDecoration(map) {
    // These pictures start at 9: variants 0 to 3 show rocks 9 to 12.
    add({"map_rock_tile_{9..12}"_hud(9 + variant), {record.x, record.y}});
  }
};

struct WaterfallMapDecoration : MapDecoration {
  WaterfallMapDecoration(WorldMap& map, const GenericScript& record) : MapDecoration(map) {
    add<WaterfallMapSprite>({record.x, record.y});
  }
};

struct FactoryPipeDecoration : MapDecoration {
  FactoryPipeDecoration(WorldMap& map, const GenericScript& record) : MapDecoration(map) {
    add<MapFactoryPipesSprite>({record.x, record.y});
  }
};

struct MapFlowerDecoration : MapDecoration {
  MapFlowerDecoration(WorldMap& map, const GenericScript& record);
};

struct MapGrassDecoration : MapDecoration {
  MapGrassDecoration(WorldMap& map, const GenericScript& record, int variant);
};

struct MapShoreWaveTileDecoration : MapDecoration {
  MapShoreWaveTileDecoration(WorldMap& map, const GenericScript& record, int variant);
};

struct MapTinBoatDecoration : MapDecoration {
  MapTinBoatDecoration(WorldMap& map, const GenericScript& record);
};

// Sways sideways about the x of its marker. The table uses variants 0 and 2, which give pictures 1
// and 3, the two that the name allows.
class MapWaveDecoration : public MapDecoration {
 public:
  MapWaveDecoration(WorldMap& map, const GenericScript& record, int variant);
  void update() override;

 private:
  Image& image;
  const double xPos;
  // A random start keeps neighbouring waves from swaying together.
  double sinCounter1 = Utils::random.nextNumber();
};

class MapTrainDecoration : public MapDecoration {
 public:
  MapTrainDecoration(WorldMap& map, const GenericScript& record);
  void update() override;

 private:
  // Where the smoke leaves, 38 to the right of the marker.
  const Point funnel_;
  int smoke_counter = 0;
};

// Props that know their place.

struct CrashSiteDecoration : MapDecoration {
  // Its row is kept out of reveal(), so the wreck is there only on a page built later.
  explicit CrashSiteDecoration(WorldMap& map) : MapDecoration(map) {
    add({.picture = "crash_site_tile_4"_hud, .at = {245, 98}, .mirrored = true}).pivotY = 13;  // off the road
    add({"crash_site_tile_4"_hud, {284, 120}});
    add({"crash_site_tile_5"_hud, {290, 99}});
  }
};

struct MajorDecoration : MapDecoration {
  explicit MajorDecoration(WorldMap& map) : MapDecoration(map) {
    add<MajorDecorationSprite>({483, 141});
    // The number tells the records apart: 1 here, 2 beside Laal and 3 on MapRoad22Decoration.
    addTimeRecord(1, {469, 115});
  }
};

// isDecorationAllowed() takes him off the page once level 9 is reached; his remains belong to
// MapRoad8Decoration.
struct GreenGeneralDecoration : MapDecoration {
  explicit GreenGeneralDecoration(WorldMap& map) : MapDecoration(map) {
    add<GreenGeneralDecorationSprite>({704, 200});
  }
};

struct LaalDecoration : MapDecoration {
  explicit LaalDecoration(WorldMap& map) : MapDecoration(map) {
    add<LaalDecorationSprite>({666, 132});
    addTimeRecord(2, {654, 108});
  }
};

struct MapSecretTreeDecoration : MapDecoration {
  explicit MapSecretTreeDecoration(WorldMap& map) : MapDecoration(map) {
    add({"map_secret_tree_decoration_1"_hud, {512, 183}});
    // Comes after add(), for a picture added later would not be there yet when it runs.
    raiseButtons();
  }
};

// The birds on the cats' roof. A marker with a number has none.
class BirdGroupDecoration : public MapDecoration {
 public:
  BirdGroupDecoration(WorldMap& map, const GenericScript& record);
  void update() override;

 private:
  // Empty when the marker has a number.
  std::vector<BirdMapSprite*> birds_;
};

// The top of the pyramid, and the spirits that circle it for a part of the story.
class MapDesertSpiritsDecoration : public MapDecoration {
 public:
  explicit MapDesertSpiritsDecoration(WorldMap& map);
  void update() override;
  void updateScreenPosition(const MapCamera& camera) override;

 private:
  Image& top_;
  // In order around the circle: the index of a spirit gives its share of the turn.
  std::vector<Image*> spirits_;
  // The common angle of the circle. update() advances it and updateScreenPosition() reads it.
  double sin_value = 0;
  int counter_1 = 0;
};

// The army's ship. It is in no list of decorations: its owner moves it and shows it.
class MapFlyingShipDecoration : public MapDecoration {
 public:
  // MapRoad5Decoration creates its ship here and lets it hover about this height.
  static constexpr Point kMooring{632, 155};

  MapFlyingShipDecoration(WorldMap& map, Point at);

  // The owner writes these; they reach the two sprites only in updateScreenPosition().
  double xPos, yPos;
  // Declared before the ship, so it is also initialised and added first. Swapping the two members
  // would swap that order.
  FlyingShipGearMapSprite& gearSprite;
  FlyingShipMapSprite& sprite;

  // Gear and hull are separate sprites and must be hidden together.
  void setVisible(bool visible) { sprite.visible = gearSprite.visible = visible; }
  void updateScreenPosition(const MapCamera& camera) override;
};
