#pragma once

#include <vector>

#include "levels/cutscenes/Cutscene.h"
#include "levels/cutscenes/Script.h"

class ExitCollision;

// The cat enters the room: it stands at its place, or runs in through the nearest exit.
class LevelIntroCutscene : public Cutscene {
 public:
  LevelIntroCutscene(Level& level, int type);  // of StartPosition

  void update() override;

 protected:
  void initState() override;
  void overState() override;
  bool isShowHideCatButtonCutscene() const override { return false; }

 private:
  struct Cell {
    int x, y, code;
  };
  bool isUnderWater() const;
  Script stand();
  Script runIn();

  Script script_;  // none under water
  ExitCollision* exitCollision = nullptr;
  const int TYPE;
  const bool IS_FROM_MAP;
  std::vector<Cell> openedCells;  // of the wall at the room's edge, closed again at the end
};
