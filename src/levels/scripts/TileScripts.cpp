#include "levels/ScriptsManager.h"
#include "levels/scripts/MarkerTable.h"

// The classes of the tile art, in the order of the tiles' numbers.
// clang-format off
static constexpr MarkerClass kTiles[] = {
    "GrassTile{1..22}", "SignTile1", "WoodTile{1..22}", "(other corners of a ring){1..3}",
    "WoodTile{23..24}", "SandTile{1..5}", "RockTile{1..4}", "WaterTile{1..6}", "SandTile6",
    "WaterTile{7..14}", "RockTile{5..11}", "WaterTile{15..18}", "RockTile12", "SandTile{7..8}",
    "HintTile{1..2}", "WoodTile{25..26}", "WaterTile19", "RoofTile{1..3}", "WallTile{1..12}",
    "WaterTile{20..25}", "ColumnTile{1..3}", "WaterTile26", "SandTile{9..10}", "WaterTile27",
    "CanyonTile{1..21}", "GrassTile{23..25}", "CanyonTile{22..32}", "GrassTile26", "CanyonTile33",
    "RailTile{1..2}", "HintTile3", "CanyonTile34", "SnowTile{1..8}", "IceTile{1..6}", "WaterTile28",
    "SnowTile{9..10}", "WaterTile29", "SnowTile{11..12}", "IceTile{7..9}", "WaterTile30", "HintTile4",
    "SnowTile{13..15}", "IceTile{10..15}", "SnowTile16", "IceTile{16..20}", "SnowTile17", "IceTile21",
    "LavaTile{1..20}", "GrassTile27", "CastleTile{1..11}", "GrassTile28", "SnowTile18",
    "CastleTile{12..19}", "JungleTile{1..16}", "MudTile{1..4}", "JungleTile{17..25}", "HintTile5",
    "VillageTile{1..16}", "TempleTile{1..21}", "ShopTile{1..7}", "KittyRoofTile{1..7}",
    "UmbrellaTile{1..3}", "WindowTile{1..2}", "KittyRoofTile{8..10}", "SignTile3", "PlayhouseTile{1..12}",
    "LegoTile{1..8}", "StairsTile{1..4}", "PlayhouseTile{13..14}", "RopeTile{1..3}", "VillageTile17",
    "GrassTile{29..33}", "CrashSiteTile{1..5}", "GrassTile{34..35}", "RockTile{13..14}",
    "ChainTile{1..4}", "TubeTile{1..3}", "RockTile15", "CrateTile1", "TubeTile{4..7}", "SignTile3Back",
    "RockTile16", "GrassTile{36..38}", "GrassTileTop39", "WoodTile{27..29}", "TreeTile{1..6}",
    "OnionTile{1..4}", "WoodTile{30..33}", "TreeTile{7..13}", "WoodTile34", "WoodTile2Back", "OnionTile5",
    "RockTile{17..21}", "WaterBrickTile{1..2}", "BuildingTile{1..4}", "BuildingBackTile{1..4}",
    "RoofTile{4..5}", "VillageTile{18..19}", "BuildingTile{5..8}", "BuildingBackTile{5..6}", "LampTile1",
    "FactoryTile{1..21}", "RedGooTile{1..2}", "FactoryTile{22..28}", "BuildingTile{9..10}", "WindowTile3",
    "WoodTile{35..37}", "WaterTile{31..33}", "FossilTile{1..12}", "PalmTile{1..5}", "WaterTile34",
    "RockTile22", "WaterTile35", "CruiseTile{1..16}", "WindowTile4", "CruiseTile17", "WoodTile37Back",
    "WoodTile38Back", "CruiseTile{18..19}", "WaterTile{36..40}", "DesertTile{1..6}",
    "PlayhouseTile{15..22}", "WoodTile{38..42}", "CrateTile2", "PalmTile6", "WoodTile43",
    "DarkhouseTile{1..9}", "WaterTile{41..44}", "WoodSpikeTile{1..3}", "BrickTile{1..2}",
    "CanyonBackTile{1..8}", "PyramidTile{1..14}", "BrickTile3", "PyramidTile{15..18}",
    "MountainTile{1..6}", "TreeTile{14..18}", "WoodTile{44..46}", "TreeTile19", "SnowTile{19..20}",
    "BrickTile4", "GrassTile39", "TempleTile22", "DarkBackTile1", "WaterTile{45..57}", "DarkBackTile2",
    "TrainTile{1..22}", "DarkBackTile{3..4}", "RedGooTile{3..4}", "TrainTile{23..30}",
    "GrassTile{40..45}", "TreeTile{20..25}", "NightWoodTile{1..11}", "NightBackWoodTile{1..2}",
    "CemeteryTile1", "IronTile{1..10}", "CastleTile20", "TreeTile26", "CastleTile{21..23}",
    "NightWoodTile12", "NightRockTile1", "DarkhouseTile{10..11}", "HouseTile{1..14}", "CityTile{1..2}",
    "HouseTile{15..16}", "DarkhouseTile{12..16}", "DarkTile1", "DarkBackTile5", "CounterTile{1..2}",
    "BattleTile{1..3}", "TreeTile{27..32}", "HouseTile{17..26}", "SnowTile{21..24}", "StairsTile{5..7}",
    "CityTile{3..4}", "IronTile11", "HouseTile{27..33}", "RockTile23", "NightWoodTile{13..18}",
    "HouseTile{34..35}", "SignTile5", "NightWoodTile19", "IceTile{22..23}", "IceBackTile{1..22}",
    "IceTile{24..25}", "IceBackTile{23..28}", "IceTile{26..27}", "SoftSnowTile{1..5}", "IceBackTile29",
    "MetalTile1", "SnowTile25", "IceBackTile30", "TreeTile33", "SnowTile26", "GrassTile46", "RockTile24",
    "MineTile{1..15}", "RockTile{25..31}", "WaterTile{58..59}", "CastleTile{24..26}",
    "OnionTile{50..72}", "RoofTile{50..72}", "KittyRoofTile{50..69}", "IronTile{50..69}",
    "WallTile{50..68}", "BuildingTile{50..67}", "VillageTile{50..64}", "RedGooTile{50..73}",
    "NightWoodTile{50..60}", "CityTile{50..77}", "OnionTile{80..96}", "RoofTile{80..96}",
    "KittyRoofTile{80..94}", "IronTile{80..93}", "WallTile{80..93}", "BuildingTile{80..96}",
    "VillageTile{80..90}", "FactoryTile{80..94}", "NightWoodTile{80..94}", "CityTile{80..92}",
    "BuildingBackTile{80..90}", "HedgeTile{80..96}", "WindowTile{1..4}Back", "LampTile{1..1}Back",
    "ColumnTile{1..3}Back", "ShopTile{1..7}Back", "CrateTile{1..2}Back", "TubeTile{1..7}Back",
    "ChainTile{1..4}Back", "StairsTile{1..7}Back", "SignTile{1..1}Back", "HomeTile{1..13}",
    "FacadeTile{1..8}", "MonumentTile{1..5}", "ParkTile{1..4}", "StreetTile{1..6}", "OfficeTile{1..9}",
    "FairTile{1..7}", "ClockTowerTile1",
    "BuriedTile{1..15}", "BoulderTile{1..5}", "MachineryTile{1..8}", "BrickworkTile{1..3}", "DrainTile{1..3}",
    "FlatTile{1..5}", "KnotTile{1..3}", "EarthSeamTile{1..3}", "RockSeamTile{1..3}", "IronSeamTile{1..2}",
    "SoftDepthTile{1..15}", "HardDepthTile{1..15}", "OnionDepthTile{1..15}", "CrownTile{1..5}",
    "NightCrownTile{1..5}", "EavesSeamTile{1..2}", "RooftopTile{1..5}", "WreckTile{1..1}", "BulbTile{1..1}",
    "EnamelTile{1..28}", "NightWallTile{1..28}", "NightStreetTile{1..28}", "ShadowTile{1..1}",
    "WorkshopTile{1..7}", "GardenWallTile{1..5}", "FarFlatTile{1..5}", "GrottoTile{1..5}",
    "OnionSkinTile{1..4}", "GirderSeamTile{1..2}", "BushTile{1..5}", "StalkTile{1..3}", "OpeningTile{1..3}",
    "GutterSeamTile{1..2}", "GrottoSeamTile{1..3}", "RiversideTile{1..8}", "TrestleTile{1..2}",
    "SkinSeamTile{1..3}", "EnamelTile{29..45}", "NightWallTile{29..45}", "NightStreetTile{29..45}",
    "FlotsamTile{1..6}", "RelicTile{1..6}", "SnowedInTile{1..6}", "FrozenInTile{1..6}",
    "LodeTile{1..8}", "StuffingTile{1..4}", "LoopholeTile{1..4}", "PortholeTile{1..3}",
    "CompartmentTile{1..3}", "WarmDepthTile{1..15}", "ColdDepthTile{1..15}"
};
// clang-format on

int ScriptsManager::getTileId(std::string_view markerClass) {
  int tile = 0;
  for (const MarkerClass& row : kTiles) {
    if (row.holds(markerClass))
      return tile + (row.first < 0 ? 0 : MarkerClass::numberIn(markerClass) - row.first);
    tile += row.last - row.first + 1;
  }
  return -1;
}

std::string ScriptsManager::getTileClass(int tile) {
  for (const MarkerClass& row : kTiles) {
    const int count = row.last - row.first + 1;
    if (tile < count && row.before[0] == '(') break;
    if (tile < count)
      return std::string(row.before) + (row.first < 0 ? "" : std::to_string(row.first + tile)) +
             std::string(row.after);
    tile -= count;
  }
  return "";
}
