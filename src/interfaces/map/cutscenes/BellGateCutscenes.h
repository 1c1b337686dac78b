#pragma once

#include "interfaces/map/cutscenes/MapCutscene.h"

class GameSprite;
class MapLevelButton;

// A gate opens: its bell rings, sinks onto the button and bursts.
class EnoughBellsMapCutscene : public MapCutscene {
 public:
  EnoughBellsMapCutscene(WorldMap& map, MapLevelButton& button);
  void update() override;

 private:
  const MapLevelButton& levelButton;
  GameSprite& bellSprite;
  Glide sinking_;
};

// A gate stays shut: its button shakes its head.
class NotEnoughBellsMapCutscene : public MapCutscene {
 public:
  NotEnoughBellsMapCutscene(WorldMap& map, MapLevelButton& button);
  void update() override;

 private:
  MapLevelButton& levelButton;
  const double originalXPos;
};
