/*
 * Sorts the markers of a room's layout into lists of records and picks the place where the hero
 * enters. The constructor walks the layout once and offers each marker to the five script tables
 * and to readOwn, which also writes the room's bounds into LevelData. The start is chosen after
 * that walk, because it depends on the number markers, and LevelData is initialised last. pointOf
 * stands apart from this: it needs no instance, and answers from the same class names where in its
 * area a marker's point lies.
 */
#include "levels/ScriptsManager.h"

#include "Utils.h"
#include "levels/LevelData.h"
#include "levels/backgrounds/BackgroundPieces.h"
#include "levels/backgrounds/TileArt.h"
#include "levels/scripts/ObjectTable.h"

namespace {
// Where in its area a marker's point lies, as a part of its size and pixels more. Of the other classes it is
// the corner at which their art begins, and that of a creature makes its area the creature's body.
constexpr struct {
  // The point is width * x across and height * y + dy down: in a BirdScript1 area 30 wide and 40
  // high it lies at 15, 23.
  MarkerClass marker;
  double x = 0, y = 0, dy = 0;
} kPoints[] = {
    {"HeroScript_{0..1}", 0.5},
    {"NumberScript{0..9}", 0.5, 0.5},
    {"DoorSnowScript1", 0.5, 0.5},
    {"AiScript1", 0.5, 0.5},
    {"BirdScript1", 0.5, 1, -17},
    {"MouseScript1", 0.5, 1, -17},
    {"LeverLeftScript", 0, 1, -20},
    {"LeverRightScript", 0, 1, -20},
    {"LeverBigRightScript", 0, 1, -20},
    {"LeverTimedLeftScript", 0, 1, -20},
    {"LeverTimedRightScript", 0, 1, -20},
    {"FlameThrowerScript{0..3}", 0.5, 0.5},
    {"WallCannonScript1", 0.5, 0.5},
    {"CannonHeroScript1", 0.5, 0.5},
    {"CircularCoinsScript", 0.5, 0.5},
    {"CircularEngineScript", 0.5, 0.5},
    {"CircularRayScript", 0.5, 0.5},
    {"CoconutScript1", 0.5, 0.5},
    {"FireBrickScript", 0.5, 0.5},
    {"SeaShellScript{1..4}", 0.5, 0.5},
    {"SeaShellOutsideScript{1..4}", 0.5, 0.5},
    {"TempleShellOutsideScript{1..4}", 0.5, 0.5},
    {"CageDecorationScript1", 0.5},
    {"ShopBannerScript", 0.5},
    {"SeaUrchinScript1", 0.5, 0.5},
    {"BatScript{1..2}", 0.5},
    {"SpiderScript1", 0.5},
};

// Markers without a record. The room's objects look for some of them in the layout.
constexpr MarkerClass kOthers[] = {
    "LevelStartScript",     "LevelEndScript",      "CameraLeftMargin",
    "CameraRightMargin",    "GroupScript",         "ButterflyScript{1..5}",
    "HorPathScript",        "VerPathScript",       "GreenPlatformScript",
    "GreenPlatformScript2", "DarkShadeTile{1..3}", "DarkCollisionEntranceArea",
    "SandLevelScript",      "SceneryScript",       "CrusherDecorationScript1",
    "ParticlesArea",
};

// A marker counts as a square of 8 pixels around its point: one at 100, 50 reaches from 96 to 104
// and from 46 to 54. If several meet the rectangle, the first in layout order wins.
int intersectingId(const std::vector<GenericScript>& areas, const Rectangle& rectangle) {
  for (const GenericScript& area : areas)
    if (rectangle.intersects({area.x - 4, area.y - 4, 8, 8})) return area.type;
  // A marker with the digit 0 gives the same answer, so a caller cannot tell it from none.
  return 0;
}
}  // namespace

ScriptsManager::ScriptsManager(const LayoutClip& levelMap, LevelData& levelData) {
  for (const LayoutClip& marker : levelMap.children) {
    collisionsScripts.read(marker, levelCollisions);
    decorationsScripts.read(marker, levelDecorations);
    enemiesScripts.read(marker, levelEnemies);
    itemsScripts.read(marker, levelItems);
    npcsScripts.read(marker, levelNPCs);
    readOwn(marker, levelData);
  }
  // The shop's banner is painted in English.
  constexpr int kShopBanner = 54;
  if (Utils::Lang != "_en")
    std::erase_if(levelDecorations, [](const GenericScript& record) { return record.type == kShopBanner; });
  // This has to wait for the end of the walk, as a number marker may come later in the layout than
  // the start it lies on.
  evaluateHeroStartPosition();
  levelData.init();
}

// The first branch that fits takes the marker, and tiles are asked first. Most branches use the
// rounded place, but groups and butterflies cut the fraction off instead.
void ScriptsManager::readOwn(const LayoutClip& marker, LevelData& data) {
  const auto is = [&](const MarkerClass& type) { return type.holds(marker.type); };
  const int x = rounded(marker.x), y = rounded(marker.y), number = MarkerClass::numberIn(marker.type);
  if (const int tile = getTileId(marker.type); tile >= 0) {
    // A tile's record borrows two fields: rotation holds the sideways flip as 0 or 1, and ai the
    // upside-down one.
    levelTiles.push_back({.type = tile,
                          .x = double(x),
                          .y = double(y),
                          .width = marker.width,
                          .height = marker.height,
                          .rotation = double(marker.isFlipped),
                          .ai = marker.isFlippedVer});
  } else if (is("HeroScript_{0..1}")) {
    // The marker's point is the middle of its upper edge, so 8 pixels less gives the left side of
    // the 16 by 16 box that evaluateHeroStartPosition tests. The digit of the class becomes the
    // TYPE.
    levelHeroStartPositions.push_back({int(rounded(marker.x - 8)), y, marker.isFlipped, number});
  } else if (is("LevelStartScript")) {
    data.START_X = x, data.START_Y = y;
  } else if (is("LevelEndScript")) {  // it lies on the last cell
    data.END_X = x + Utils::TILE_WIDTH, data.END_Y = y + Utils::TILE_HEIGHT;
  } else if (is("CameraLeftMargin")) {
    data.LEFT_MARGIN = x;
  } else if (is("CameraRightMargin")) {
    // The right margin is the far side of the marker's cell, while the left margin is the near
    // side of its own.
    data.RIGHT_MARGIN = x + Utils::TILE_WIDTH;
  } else if (is("GroupScript")) {
    levelGroups.push_back(
        {0, std::trunc(marker.x), std::trunc(marker.y), std::trunc(marker.width), std::trunc(marker.height)});
  } else if (is("ButterflyScript{1..5}")) {
    // The digits begin at 1 and the slots at 0. A second marker with the same digit replaces the
    // first.
    data.butterflyPositions[number - 1] = {std::trunc(marker.x + 8), std::trunc(marker.y + 8)};
  } else if (is("NumberScript{0..9}")) {
    levelNumberAreas.push_back({number, double(x), double(y)});
  } else if (is("DoorSnowScript1")) {
    levelWeatherAreas.push_back({number, double(x), double(y)});
  }
}

void ScriptsManager::evaluateHeroStartPosition() {
  for (StartPosition& start : levelHeroStartPositions)
    start.INDEX = getIntersectingNumberId(start.x, start.y, 16, 16);
  // A save may name a start that the room lacks: then the one from the map will do, or any.
  const auto fit = [](const StartPosition& start) {
    // The saved digit ranks 2, no digit 1, and a wrong digit 0. With 3 in the save, starts with
    // the digits 0, 3 and 5 rank 1, 2 and 0, so the second is taken.
    return start.INDEX == Utils::Slot.gameVariables[GameSlot::VARIABLE_HERO_POSITION_ID] ? 2
                                                                                         : start.INDEX == 0;
  };
  // max_element keeps the first of equals, and the walk goes backwards, so among equal starts the
  // last in the layout wins.
  const auto start =
      std::ranges::max_element(levelHeroStartPositions.rbegin(), levelHeroStartPositions.rend(), {}, fit);
  // Without a start the initial values stay at 0.
  if (start == levelHeroStartPositions.rend()) return;
  initialXPos = start->x, initialYPos = start->y;
  initialDirection = start->DIRECTION, initialEntryType = start->TYPE;
}

int ScriptsManager::getIntersectingNumberId(int x, int y, int width, int height) const {
  return intersectingId(levelNumberAreas, {double(x), double(y), double(width), double(height)});
}

int ScriptsManager::getIntersectingWeatherId(int x, int y, int width, int height) const {
  return intersectingId(levelWeatherAreas, {double(x), double(y), double(width), double(height)});
}

// The order of the questions matters: a class in kPoints gets that point even if a creature table
// knows it too, and enemies are asked before NPCs.
std::optional<Point> ScriptsManager::pointOf(const LayoutClip& marker) {
  for (const auto& point : kPoints)
    if (point.marker.holds(marker.type))
      return Point{marker.width * point.x, marker.height * point.y + point.dy};
  for (const auto& creature : {enemiesScripts.placeOf(marker.type), npcsScripts.placeOf(marker.type)})
    if (creature) {
      // A creature's point is its shift with the signs turned, so a dy of -4 gives 4. A dy of 3
      // would put the point above the area, and gives 0 instead.
      const bool isShort = creature->dy == 3;  // 13 pixels high: the shift stands it on the floor of its cell
      return Point{-creature->dx, isShort ? 0 : -creature->dy};
    }

  const Point corner = marker.corner();
  if (const int tile = getTileId(marker.type); tile >= 0) {
    // The pivot is measured from the corner. On a flipped axis it is subtracted at full size,
    // whatever the scale: a corner at 16 and a pivot of 4 give 12.
    const Point pivot = kTileArt[tile].pivot;
    return Point{corner.x + pivot.x * (marker.isFlipped ? -1 : marker.scaleX),
                 corner.y + pivot.y * (marker.isFlippedVer ? -1 : marker.scaleY)};
  }
  // A class without a point of its own must be known to one of these tables or stand in kOthers,
  // or the caller gets no point for it.
  const bool known =
      collisionsScripts.placeOf(marker.type) || decorationsScripts.placeOf(marker.type) ||
      itemsScripts.placeOf(marker.type) || BackgroundPiece::find(marker.type) ||
      std::ranges::any_of(kOthers, [&](const MarkerClass& other) { return other.holds(marker.type); });
  return known ? std::optional(corner) : std::nullopt;
}
