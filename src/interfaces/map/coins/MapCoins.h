#pragma once

#include <list>
#include <vector>

#include "interfaces/map/MapScenery.h"
#include "levels/GenericScript.h"

class WorldMap;
struct MapCoinSprite;

// A coin that lies on the page until it is tapped.
class MapCoin : public MapScenery {
 public:
  MapCoin(WorldMap& worldMap, double x, double y, int level);

  const double xPos, yPos;
  const int level_index;
  bool dead = false;

  Rectangle getAABB() const { return {xPos - 4, yPos - 8, 20, 28}; }
  void collect();
  void update();

 private:
  WorldMap& worldMap;
  MapCoinSprite& sprite;
};

// The few coins that each visit finds, by chance, near the levels that are open.
class MapCoins {
 public:
  MapCoins(WorldMap& worldMap, const std::vector<GenericScript>& spots);

  std::list<MapCoin> coins;

  void processInput(double x, double y);  // a finger came down at that point of the page
  void update();
  void updateScreenPosition(const MapCamera& camera);
};
