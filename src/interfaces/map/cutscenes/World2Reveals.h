/*
 * Declares the reveals of the second page, each of them just a constructor that hands its data to
 * LevelReveal; timing and drawing stay in the base.
 */
#pragma once

#include "interfaces/map/cutscenes/LevelReveal.h"

// The second page.
struct Level9MapCutscene : LevelReveal {
  // Also sets the camera to the far left.
  explicit Level9MapCutscene(WorldMap& map);
};
struct Level10MapCutscene : LevelReveal {
  explicit Level10MapCutscene(WorldMap& map);
};
struct Level11MapCutscene : LevelReveal {
  explicit Level11MapCutscene(WorldMap& map);
};
struct Level12MapCutscene : LevelReveal {
  explicit Level12MapCutscene(WorldMap& map);
};
struct Level13MapCutscene : LevelReveal {
  explicit Level13MapCutscene(WorldMap& map);
};
struct Level14MapCutscene : LevelReveal {
  explicit Level14MapCutscene(WorldMap& map);
};
struct Level15MapCutscene : LevelReveal {
  explicit Level15MapCutscene(WorldMap& map);
};
struct Level16MapCutscene : LevelReveal {
  // Also sends the first step behind the world's other pictures.
  explicit Level16MapCutscene(WorldMap& map);
};
struct SecretLevel2MapCutscene : LevelReveal {
  explicit SecretLevel2MapCutscene(WorldMap& map);
};
