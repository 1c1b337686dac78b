#pragma once

#include "interfaces/map/MapScenery.h"

class WorldMap;

// A scripted sequence on the map, during which the player can only watch. Its constructor sets the stage,
// update() plays the script and ends it by setting `dead`. Its pictures go with it.
class MapCutscene : public MapScenery {
 public:
  explicit MapCutscene(WorldMap& worldMap) : worldMap(worldMap) {}

  WorldMap& worldMap;
  bool dead = false;

  virtual void update() = 0;

 protected:
  // A number that slows down on its way to its goal, one frame at a time.
  struct Glide {
    double start = 0, change = 0, seconds = 0;
    double elapsed = 0;

    double advance();
    bool isOver() const { return elapsed >= seconds; }
  };

  int counter1 = 0, counter2 = 0;  // frames
  int PROGRESSION = 0;             // the step of the script
};
