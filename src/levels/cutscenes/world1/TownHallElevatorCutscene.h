#pragma once

#include "levels/cutscenes/StoryCutscene.h"

// The cat walks to the middle of the town hall's lift, and rides to the other floor.
class TownHallElevatorCutscene : public StoryCutscene {
 public:
  enum Way { up, down };

  TownHallElevatorCutscene(Level& level, Way index);

 private:
  void initState() override;
  Script play() override;
  void overState() override;
  bool isShowHideCatButtonCutscene() const override { return false; }

  const Way index;
};
