/*
 * Declares the reveals of the third page. All but the last are just constructors with data for
 * LevelReveal; the last also acts on every update.
 */
#pragma once

#include "interfaces/map/cutscenes/LevelReveal.h"

// The third page.
struct Level17MapCutscene : LevelReveal {
  explicit Level17MapCutscene(WorldMap& map);
};
struct Level18MapCutscene : LevelReveal {
  explicit Level18MapCutscene(WorldMap& map);
};
struct Level19MapCutscene : LevelReveal {
  explicit Level19MapCutscene(WorldMap& map);
};
struct Level20MapCutscene : LevelReveal {
  explicit Level20MapCutscene(WorldMap& map);
};
struct Level21MapCutscene : LevelReveal {
  explicit Level21MapCutscene(WorldMap& map);
};
struct Level22MapCutscene : LevelReveal {
  explicit Level22MapCutscene(WorldMap& map);
};
struct Level23MapCutscene : LevelReveal {
  explicit Level23MapCutscene(WorldMap& map);
};
struct Level24MapCutscene : LevelReveal {
  explicit Level24MapCutscene(WorldMap& map);
};

// The tree that hid the way fades while the way appears.
class SecretLevel3MapCutscene : public LevelReveal {
 public:
  explicit SecretLevel3MapCutscene(WorldMap& map);
  void update() override;

 private:
  // Bound once in the constructor to the picture that add returns, and faded by update from the
  // opacity of the last road piece.
  Image& tree_;
};
