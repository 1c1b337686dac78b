#pragma once

#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "levels/GenericScript.h"
#include "levels/StartPosition.h"
#include "platform/LayoutClip.h"

class LevelData;

// Reads the markers of a room's layout, in their order, for whoever makes objects of them.
class ScriptsManager {
 public:
  ScriptsManager(const LayoutClip& levelMap, LevelData& levelData);

  // Where the hero starts this time.
  int initialXPos = 0, initialYPos = 0, initialDirection = 0, initialEntryType = 0;

  std::vector<GenericScript> levelTiles, levelCollisions, levelDecorations, levelItems, levelEnemies,
      levelGroups, levelNPCs;
  std::vector<GenericScript> levelNumberAreas, levelWeatherAreas;  // the type is the digit, or the weather
  std::vector<StartPosition> levelHeroStartPositions;

  // The digit of the number marker that lies on a rectangle, and the weather (1 snow); 0 for none.
  int getIntersectingNumberId(int x, int y, int width, int height) const;
  int getIntersectingWeatherId(int x, int y, int width, int height) const;

  static int getTileId(std::string_view markerClass);  // -1 for a class that is no tile
  static std::string getTileClass(int id);             // none for the tiles that a ring adds

  // Tells the layout reader where a marker's own point lies in its area.
  static std::optional<Point> pointOf(const LayoutClip& marker);

 private:
  void readOwn(const LayoutClip& child, LevelData& levelData);
  void evaluateHeroStartPosition();
};
