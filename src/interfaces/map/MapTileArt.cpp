/*
 * Turns a compact table of runs into a map from tile id to editor class and picture name. Each run
 * gives a first id and two name patterns, and a lambda unrolls it into one entry per id. The map
 * is built on the first call and shared by all later ones. MapTiles looks up a picture here for
 * each tile it draws, so an id that the table lacks makes its at() throw.
 */
#include "interfaces/map/MapTileArt.h"

#include "TextureManager.h"
#include "levels/scripts/Marker.h"

// Ids, class numbers and picture numbers may differ within an entry, so none can be worked out
// from another. Id 132 is MapGrassTile14 but shows map_grass_tile_13, and id 35 is MapSeaTile2 but
// shows map_road_tile_4.
const std::map<int, MapTileKind>& mapTileKinds() {
  // In each run the id, the class and the picture count up together.
  static constexpr struct {
    // The id of the run's first tile; the rest follow without a gap. A run of five that starts at
    // 27 takes 27 to 31, so the next may start at 32 at the earliest. Gaps between runs are
    // allowed: 34, 150 and 151 have no entry.
    int firstId;
    // Its range alone decides how many ids the run fills.
    MarkerClass classes;
    // Its range must be as long as that of the class, though it may start elsewhere: {14..15} goes
    // with {13..14} at id 208.
    PictureName pictures;
  } kRuns[] = {
      {0, "MapGrassTile{1..11}", "map_grass_tile_{1..11}"_hud},
      {11, "MapTreeTile{1..7}", "map_tree_tile_{1..7}"_hud},
      {18, "MapLakeTile{1..7}", "map_lake_tile_{1..7}"_hud},
      {25, "MapGrassTile12", "map_road_tile_1"_hud},
      {26, "MapGrassTile13", "map_grass_tile_12"_hud},
      {27, "MapSandTile{1..5}", "map_sand_tile_{1..5}"_hud},
      {32, "MapSandTile7", "map_sand_tile_7"_hud},
      {33, "MapSandTile6", "map_sand_tile_6"_hud},
      {35, "MapSeaTile{2..3}", "map_road_tile_{4..5}"_hud},
      {37, "MapRockTile{1..5}", "map_rock_tile_{1..5}"_hud},
      {42, "LighthouseTile1", "lighthouse_tile_1"_hud},
      {43, "MapRockTile{6..7}", "map_rock_tile_{6..7}"_hud},
      {45, "MapRockTile9", "map_rock_tile_8"_hud},
      {46, "MapCanyonTile{1..6}", "map_canyon_tile_{1..6}"_hud},
      {52, "MapCanyonTile{8..16}", "map_canyon_tile_{8..16}"_hud},
      {61, "MapCactusTile{1..3}", "map_cactus_tile_{1..3}"_hud},
      {64, "MapPondTile{1..5}", "map_pond_tile_{1..5}"_hud},
      {69, "MapCanyonTile{17..22}", "map_canyon_tile_{17..22}"_hud},
      {75, "MapSnowTile{1..2}", "map_snow_tile_{1..2}"_hud},
      {77, "MapSnowTreeTile{1..6}", "map_snow_tree_tile_{1..6}"_hud},
      {83, "MapSnowTile3", "map_snow_tile_3"_hud},
      {84, "MapIceTile{1..3}", "map_ice_tile_{1..3}"_hud},
      {87, "MapSnowTile{4..11}", "map_snow_tile_{4..11}"_hud},
      {95, "MapLavaTile{1..7}", "map_lava_tile_{1..7}"_hud},
      {102, "MapLavaTile8", "map_road_tile_8"_hud},
      {103, "MapLavaTile9", "map_lava_tile_8"_hud},
      {104, "MapLavaTile{10..14}", "map_lava_tile_{10..14}"_hud},
      {109, "MapSnowTile{12..14}", "map_snow_tile_{12..14}"_hud},
      {112, "MapJungleTile{1..16}", "map_jungle_tile_{1..16}"_hud},
      {128, "MapSeaTile5", "map_road_tile_10"_hud},
      {129, "MapJungleTile{17..18}", "map_jungle_tile_{17..18}"_hud},
      {131, "MapJungleTile19", "map_jungle_tile_20"_hud},
      {132, "MapGrassTile{14..16}", "map_grass_tile_{13..15}"_hud},
      {135, "MapFence1", "map_fence_1"_hud},
      {136, "MapTreeTile8", "map_tree_tile_8"_hud},
      {137, "MapGrassTile{17..21}", "map_grass_tile_{16..20}"_hud},
      {142, "MapRiverTile{1..8}", "map_river_tile_{1..8}"_hud},
      {152, "BlackBackground1", "blackQuad"_hud},
      {153, "MapCityTile{1..4}", "map_city_tile_{1..4}"_hud},
      {157, "MapCityTile{7..11}", "map_city_tile_{7..11}"_hud},
      {162, "MapCityTile{5..6}", "map_city_tile_{5..6}"_hud},
      {164, "MapRiverTile9", "map_river_tile_9"_hud},
      {165, "MapCityTile{12..15}", "map_city_tile_{12..15}"_hud},
      {169, "MapBridgeTile{1..2}", "map_bridge_tile_{1..2}"_hud},
      {171, "MapLowWaterTile{1..4}", "low_water_tile_{1..4}"_hud},
      {175, "MapSandTile8", "map_road_tile_13"_hud},
      {176, "MapDesertTile{1..13}", "map_desert_tile_{1..13}"_hud},
      {189, "MapPotTile1", "map_pot_tile_1"_hud},
      {190, "MapCanyonTile23", "map_road_tile_15"_hud},
      {191, "MapPyramidTile{1..9}", "map_pyramid_tile_{1..9}"_hud},
      {200, "MapRailTile5", "map_rail_tile_5"_hud},
      {201, "MapRailTile4", "map_rail_tile_4"_hud},
      {202, "MapRailTile3", "map_rail_tile_3"_hud},
      {203, "MapRailTile2", "map_rail_tile_2"_hud},
      {204, "MapRailTile1", "map_rail_tile_1"_hud},
      {205, "MapPineTile{1..3}", "map_pine_tile_{1..3}"_hud},
      {208, "MapRockTile{14..15}", "map_rock_tile_{13..14}"_hud},
      {210, "MapIceLakeTile{1..3}", "map_ice_lake_tile_{1..3}"_hud},
      {213, "MapMountainTile{1..3}", "map_mountain_tile_{1..3}"_hud},
      {216, "MapIceLakeTile{4..5}", "map_ice_lake_tile_{4..5}"_hud},
      {218, "MapMountainTile{4..6}", "map_mountain_tile_{4..6}"_hud},
      {221, "MapGraveyardTile{1..4}", "map_graveyard_tile_{1..4}"_hud},
      {225, "MapPineTile{4..5}", "map_pine_tile_{4..5}"_hud},
      {227, "MapCastleTile1", "map_castle_tile_1"_hud},
      {228, "MapMountainTile7", "map_mountain_tile_7"_hud},
      {229, "MapPineTile{6..8}", "map_pine_tile_{6..8}"_hud},
      {232, "MapMountainTile8", "map_mountain_tile_8"_hud},
      {233, "MapBedTile{1..11}", "map_bed_tile_{1..11}"_hud},
      {244, "MapHighlandTile{1..11}", "map_highland_tile_{1..11}"_hud},
  };
  // A static local is initialised once, even if several threads arrive together, and lives until
  // the program ends. The names are put together here because the table holds only patterns.
  static const auto kinds = [] {
    // Gives the name at step n of a pattern. With "MapSeaTile{2..3}" step 0 gives MapSeaTile2 and
    // step 1 gives MapSeaTile3. A negative first number stands for a name without a range, which
    // is used as it is.
    const auto nth = [](const MarkerClass& names, int n) {
      return std::string(names.before) + (names.first < 0 ? "" : std::to_string(names.first + n));
    };
    std::map<int, MapTileKind> all;
    // The end of the range is included, so {2..3} takes two passes, and a pattern whose first and
    // last are equal takes one. If two runs claimed the same id, the later one would silently
    // replace the earlier.
    for (const auto& run : kRuns)
      for (int n = 0; n <= run.classes.last - run.classes.first; ++n)
        all[run.firstId + n] = {nth(run.classes, n), nth(run.pictures.pattern, n)};
    return all;
  }();
  // Callers may hold on to this reference, since the map never changes or moves.
  return kinds;
}
