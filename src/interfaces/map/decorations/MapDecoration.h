#pragma once

#include "interfaces/map/MapScenery.h"

class WorldMap;

// A road or a prop on a page. Most only name their pictures in their constructor.
class MapDecoration : public MapScenery {
 public:
  explicit MapDecoration(WorldMap& worldMap) : worldMap(worldMap) {}

  virtual void update() {}

 protected:
  // Once the chapter is won, its time is shown there.
  void addTimeRecord(int chapter, Point at);
  void raiseButtons();
  static double turn(double& phase, double step);  // gives the sine of the new phase

  WorldMap& worldMap;
};
