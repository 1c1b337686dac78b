/*
 * Lays out the roads, page by page, from pictures at fixed coordinates. Each class takes only the
 * map, so that the table of fixed decorations can build it, and most are finished when their
 * constructor ends. A piece gives its picture, its place and, where it is stretched, its width and
 * height; the pieces are measured to meet end to end, so moving one means moving its neighbours. A
 * road that leads off one page can share its level with the first road of the next, as at levels 9
 * and 17.
 */
#pragma once

#include "interfaces/map/WorldMap.h"
#include "interfaces/map/decorations/MapProps.h"

// A road keeps on the page what the reveal of its level has shown: the way there, and who stands beside it.

// The first page.

struct MapRoad1Decoration : MapDecoration {
  explicit MapRoad1Decoration(WorldMap& map) : MapDecoration(map) {
    add({"map_road_tile_1"_hud, {184, 163}, {40, 10}});
    add({"map_road_tile_1"_hud, {225, 114}, {23, 10}});
  }
};

struct MapRoad2Decoration : MapDecoration {
  explicit MapRoad2Decoration(WorldMap& map) : MapDecoration(map) {
    // The dots are 12 apart and lead down to the grass, which runs from 184 to 208.
    for (const double y : {149, 161, 173}) add({"map_dot_1"_hud, {261, y}});
    add({"map_grass_tile_4"_hud, {259, 184}, {10, 24}});
    add({"map_canyon_tile_22"_hud, {243, 214}, {42, 40}});
    // Called after the last add(), so that all the pictures are in place when it runs.
    raiseButtons();
  }
};

struct MapRoad3Decoration : MapDecoration {
  explicit MapRoad3Decoration(WorldMap& map) : MapDecoration(map) {
    add({"map_road_tile_1"_hud, {320, 231}, {47, 10}});
  }
};

struct MapRoad4Decoration : MapDecoration {
  explicit MapRoad4Decoration(WorldMap& map) : MapDecoration(map) {
    add({"map_rock_tile_5"_hud, {409, 231}, {70, 10}});
    // The corner piece joins both arms: the flat one ends at x 409 + 70 = 479, and the upright one
    // comes down to y 200 + 31 = 231.
    add({"map_road_tile_12"_hud, {478, 230}});
    add({"map_rock_tile_5"_hud, {479, 200}, {10, 31}});
    add<MapCityFlagSprite>({504, 151});
  }
};

// The flying ship hovers above it.
class MapRoad5Decoration : public MapDecoration {
 public:
  explicit MapRoad5Decoration(WorldMap& map);
  void update() override;
  void updateScreenPosition(const MapCamera& camera) override;

 private:
  // Owned here and not in the list of decorations, so this class must move and place it.
  std::unique_ptr<MapFlyingShipDecoration> ship_;
  double phase_ = 0;
};

struct MapRoad6Decoration : MapDecoration {
  explicit MapRoad6Decoration(WorldMap& map) : MapDecoration(map) {
    add({"map_rock_tile_5"_hud, {600, 179}, {68, 10}});
  }
};

struct MapRoad7Decoration : MapDecoration {
  explicit MapRoad7Decoration(WorldMap& map) : MapDecoration(map) {
    add({"map_rock_tile_5"_hud, {679, 200}, {10, 24}});
  }
};

// Shares level 9 with MapRoad9Decoration, but reveal() leaves it out. It appears when this page is
// next built, with the remains close to where the general stood.
struct MapRoad8Decoration : MapDecoration {
  explicit MapRoad8Decoration(WorldMap& map) : MapDecoration(map) {
    add({"map_rock_tile_5"_hud, {700, 227}, {28, 10}});
    add({"mapGreenGeneralRemains"_hud, {703, 206}});
  }
};

struct SecretLevel1Decoration : MapDecoration {
  explicit SecretLevel1Decoration(WorldMap& map) : MapDecoration(map) {
    add({"map_road_tile_4"_hud, {383, 134}, {10, 84}});
    // The secret roads call this as their last step too, after their pictures.
    raiseButtons();
  }
};

// The second page.

struct MapRoad9Decoration : MapDecoration {
  explicit MapRoad9Decoration(WorldMap& map) : MapDecoration(map) {
    for (const double x : {139, 154, 169}) add({"map_dot_2"_hud, {x, 229}});
  }
};

struct MapRoad10Decoration : MapDecoration {
  explicit MapRoad10Decoration(WorldMap& map) : MapDecoration(map) {
    for (const double x : {225, 240, 255}) add({"map_dot_3"_hud, {x, 229}});
    auto& monkey = add<MapMonkeyDecorationSprite>({294, 211});
    monkey.scaleX = -1;
    // Begins on another frame than the second monkey, so they are out of step.
    monkey.clip().gotoAndPlay(2);
    add<MapMonkeyDecorationSprite>({362, 237});
  }
};

struct MapRoad11Decoration : MapDecoration {
  explicit MapRoad11Decoration(WorldMap& map) : MapDecoration(map) {
    add({"map_road_tile_3"_hud, {323, 190}, {10, 32}});
    // The corner above the upright piece, which starts at y 190; the flat piece then leaves from x
    // 347 at the corner's own height.
    add({"map_road_tile_14"_hud, {323, 166}});
    add({"map_road_tile_3"_hud, {347, 166}, {53, 10}});
  }
};

struct MapRoad12Decoration : MapDecoration {
  explicit MapRoad12Decoration(WorldMap& map) : MapDecoration(map) {
    for (const double x : {460, 475, 490}) add({"map_dot_3"_hud, {x, 169}});
  }
};

struct MapRoad13Decoration : MapDecoration {
  explicit MapRoad13Decoration(WorldMap& map) : MapDecoration(map) {
    for (const double x : {558, 573, 588}) add({"map_dot_2"_hud, {x, 168}});
    add<MapCityFlagSprite>({602, 139});
  }
};

// Sand blows along it.
class MapRoad14Decoration : public MapDecoration {
 public:
  explicit MapRoad14Decoration(WorldMap& map);
  void update() override;

 private:
  // Updates still to skip before the next grain. It drops below zero before a grain is sent, so it
  // must stay signed.
  int countdown_ = 0;
};

struct MapRoad15Decoration : MapDecoration {
  explicit MapRoad15Decoration(WorldMap& map) : MapDecoration(map) {
    add({"map_pyramid_tile_5"_hud, {694, 227}, {80, 10}});
  }
};

// Two generals wait at its end until their level is won. The yellow one hovers.
class MapRoad16Decoration : public MapDecoration {
 public:
  explicit MapRoad16Decoration(WorldMap& map);
  void update() override;

 private:
  // Set in the constructor, and update() uses it without a check.
  GameSprite* yellow_;
  double phase_ = 0;
};

// Shares level 17 with MapRoad18Decoration on the next page, and only that one is added by the
// reveal. The remains lie near the spot where MapRoad16Decoration had the general hover.
struct MapRoad17Decoration : MapDecoration {
  explicit MapRoad17Decoration(WorldMap& map) : MapDecoration(map) {
    for (const double x : {814, 829, 844, 859}) add({"map_dot_1"_hud, {x, 169}});
    add({"mapYellowGeneralRemains"_hud, {813, 179}});
  }
};

struct SecretLevel2Decoration : MapDecoration {
  explicit SecretLevel2Decoration(WorldMap& map) : MapDecoration(map) {
    add({"map_sand_tile_5"_hud, {344, 227}, {35, 10}});
    add({"map_sand_tile_3"_hud, {375, 227}, {2, 10}});
    raiseButtons();
  }
};

// The third page.

struct MapRoad18Decoration : MapDecoration {
  explicit MapRoad18Decoration(WorldMap& map) : MapDecoration(map) {
    for (const double x : {141, 156, 171}) add({"map_dot_4"_hud, {x, 169}});
  }
};

struct MapRoad19Decoration : MapDecoration {
  explicit MapRoad19Decoration(WorldMap& map) : MapDecoration(map) {
    add({"map_grass_tile_4"_hud, {218, 167}, {67, 10}});
    // Turned both ways, the bend reaches left and up from its place, so {295, 178} is its far
    // corner: x 295 is the right edge of the grass below it, 285 + 10.
    add({.picture = "map_jungle_tile_19"_hud, .at = {295, 178}, .mirrored = true, .upsideDown = true});
    add({"map_grass_tile_4"_hud, {285, 177}, {10, 12}});
    add({"map_wood_tile_1"_hud, {282, 189}});
    // Goes on below the plank in the same column, x 285, down to y 225.
    add({"map_road_tile_3"_hud, {285, 201}, {10, 24}});
    add<MapGoatSprite>({237, 139});
    auto& goat = add<MapGoatSprite>({231, 188});
    goat.scaleX = -1;
    goat.clip().gotoAndPlay(2);
  }
};

struct MapRoad20Decoration : MapDecoration {
  explicit MapRoad20Decoration(WorldMap& map) : MapDecoration(map) {
    add({"map_road_tile_3"_hud, {306, 227}, {33, 10}});
  }
};

struct MapRoad21Decoration : MapDecoration {
  explicit MapRoad21Decoration(WorldMap& map) : MapDecoration(map) {
    add({"map_grass_tile_4"_hud, {395, 201}, {10, 22}});
    // Only upside down, so it reaches up from y 202 to the height of the flat grass at 191.
    add({.picture = "map_jungle_tile_19"_hud, .at = {395, 202}, .upsideDown = true});
    add({"map_grass_tile_4"_hud, {405, 191}, {46, 10}});
    // Mirrored, so it reaches left from x 461 to where the flat grass ends, at 405 + 46 = 451.
    add({.picture = "map_jungle_tile_19"_hud, .at = {461, 190}, .mirrored = true});
    add({"map_grass_tile_4"_hud, {451, 146}, {10, 45}});
    // A small cap: from y 143 it is 3 high and meets the grass at 146.
    add({"map_jungle_tile_3"_hud, {451, 143}, {10, 3}});
  }
};

struct MapRoad22Decoration : MapDecoration {
  explicit MapRoad22Decoration(WorldMap& map) : MapDecoration(map) {
    add({"map_rock_tile_5"_hud, {473, 119}, {22, 10}});
    // The way is broken here: the rock ends at x 495 and this piece starts at 512.
    add({"map_lake_tile_6"_hud, {512, 119}, {26, 10}});
    add<MapCityFlagSprite>({526, 91});
    add<KallioDecorationSprite>({598, 134});
    addTimeRecord(3, {586, 110});
  }
};

struct MapRoad23Decoration : MapDecoration {
  explicit MapRoad23Decoration(WorldMap& map) : MapDecoration(map) {
    add({"map_lake_tile_6"_hud, {660, 147}, {10, 52}});
    add<MapSnowmanDecorationSprite>({636, 167});
    // Starts on another frame, so that the two snowmen differ.
    add<MapSnowmanDecorationSprite>({612, 187}).clip().gotoAndPlay(2);
  }
};

struct MapRoad24Decoration : MapDecoration {
  explicit MapRoad24Decoration(WorldMap& map) : MapDecoration(map) {
    add({"map_lake_tile_6"_hud, {681, 203}, {85, 10}});
  }
};

struct MapRoad25Decoration : MapDecoration {
  explicit MapRoad25Decoration(WorldMap& map) : MapDecoration(map) {
    add({"map_lake_tile_6"_hud, {801, 140}, {10, 21}});
    // He is still created when level 25 is open, but hidden.
    add<BlueGeneralDecorationSprite>({825, 84}).visible = !WorldMap::isOpened(25);
  }
};

struct SecretLevel3Decoration : MapDecoration {
  explicit SecretLevel3Decoration(WorldMap& map) : MapDecoration(map) {
    for (const double x : {507, 523}) add({"map_dot_4"_hud, {x, 229}});
    raiseButtons();
  }
};
