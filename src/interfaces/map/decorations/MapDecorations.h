#pragma once

#include <vector>

#include "interfaces/map/decorations/MapDecoration.h"
#include "levels/GenericScript.h"

// The roads and props of a page: those of its markers that the story has reached, and what a reveal adds.
class MapDecorations {
 public:
  explicit MapDecorations(WorldMap& worldMap);

  std::vector<std::unique_ptr<MapDecoration>> decorations;

  void createDecorationScript(int id, const GenericScript& record);
  // One that knows its own place. A reveal forces it, for its level is not yet saved as revealed.
  void createDecoration(int id, bool force = false);
  void reveal(int level);  // what its reveal leaves there for good

  void update();
  void updateScreenPosition(const MapCamera& camera);

 private:
  WorldMap& worldMap;
};
