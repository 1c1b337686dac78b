#pragma once

#include <vector>

#include "interfaces/map/cutscenes/MapCutscene.h"

// Plays the cutscenes of a page, and gives the map back to the player when one ends.
class MapCutscenes {
 public:
  explicit MapCutscenes(WorldMap& worldMap) : worldMap(worldMap) {}

  std::vector<std::unique_ptr<MapCutscene>> cutscenes;  // one that has ended leaves its slot empty

  void init();  // starts the reveals that are due
  void startCutscene(std::unique_ptr<MapCutscene> cutscene);
  void update();
  void updateScreenPosition(const MapCamera& camera);

 private:
  WorldMap& worldMap;
};
