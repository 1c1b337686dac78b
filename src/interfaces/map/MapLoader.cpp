#include "interfaces/map/MapLoader.h"

#include <span>

#include "interfaces/map/MapTileArt.h"
#include "levels/scripts/Marker.h"

namespace {
// The type of a record by its marker's class. In a run of classes both count up together.
struct Run {
  int firstType;
  MarkerClass classes;
};

constexpr Run kLevelScripts[] = {{MapLoader::LEVEL_BUTTON, "MapButtonScript"},
                                 {1, "MapButtonShadowTile{1..12}"},
                                 {MapLoader::LEFT_ARROW, "MapSxButtonScript"},
                                 {MapLoader::RIGHT_ARROW, "MapDxButtonScript"},
                                 {MapLoader::LAST_SHADOW, "MapButtonShadowTile13"}};

constexpr Run kDecorations[] = {
    {0, "Road1DecorationTile"},
    {1, "MapWaveTile1"},
    {2, "MapCrashSiteTile"},
    {3, "MapFlowerTile"},
    {4, "Road{2..4}DecorationTile"},
    {7, "MapMajorSprite"},
    {8, "Road{5..9}DecorationTile"},
    {13, "MapGreenSprite"},
    {14, "MapShore{1..7}Tile"},
    {21, "MapPalmTile1"},
    {23, "MapShellDecoration{1..3}"},
    {26, "Road{10..11}DecorationTile"},
    {28, "MapWaveTile3"},
    {29, "Road12DecorationTile"},
    {30, "MapBoatDecoration"},
    {31, "MapPalmTile2"},
    {32, "MapLaalSprite"},
    {33, "Road{13..16}DecorationTile"},
    {37, "MapPyramidTopScript"},
    {38, "Road{17..25}DecorationTile"},
    {94, "MapWaterfallDecoration"},
    {95, "MapRockTile{10..11}"},
    {97, "GreenGrassScript{1..2}"},
    {99, "BirdScript1"},
    {100, "MapFactoryPipes"},
    {101, "MapRockTile{12..13}"},
    {103, "MapTrainScript1"},
    {104, "MapSecretDecoration1"},
    {250, "SecretRoad{1..3}DecorationTile"},
};

std::optional<int> typeOf(std::span<const Run> runs, const LayoutClip& marker) {
  for (const auto& [firstType, classes] : runs)
    if (classes.holds(marker.type))
      return firstType + (classes.first < 0 ? 0 : MarkerClass::numberIn(marker.type) - classes.first);
  return std::nullopt;
}

std::optional<int> getTileId(const LayoutClip& marker) {
  for (const auto& [id, kind] : mapTileKinds())
    if (kind.editorClass == marker.type) return id;
  return std::nullopt;
}
}  // namespace

LayoutClip MapLoader::layoutOf(double page) {
  const int number = page == 0 ? 1 : page == 1 ? 2 : 3;
  return LayoutClip::load("maps/LevelSelectionMap" + std::to_string(number) + ".tmx",
                          [](const LayoutClip& marker) { return std::optional(marker.corner()); });
}

MapLoader::MapLoader(double page) : MapLoader(layoutOf(page)) {}

MapLoader::MapLoader(const LayoutClip& page) {
  for (const LayoutClip& marker : page.children) {
    const double x = rounded(marker.x), y = rounded(marker.y), number = marker.getParam(1);
    const double mirrored = marker.isFlipped;
    if (const auto tile = getTileId(marker))
      mapTiles.push_back({*tile, x, y, marker.width, marker.height, mirrored, marker.isFlippedVer});
    else if (const auto decoration = typeOf(kDecorations, marker))
      mapDecorations.push_back({*decoration, x, y, number, mirrored, double(marker.isFlippedVer), 0,
                                rounded(marker.width), rounded(marker.height)});
    else if (const auto type = typeOf(kLevelScripts, marker))
      mapLevels.push_back({*type, x, y, number});
    else if (marker.type == "CoinScript")
      mapCoins.push_back({0, x, y, number});
    else if (marker.type == "LevelEndScript")
      mapEndX = marker.x;
  }
}
