#pragma once

#include "levels/cutscenes/StoryCutscene.h"

class BlueGeneralNPC;
class GiantFireDragonNPC;

// At the train's head the blue general charges his cannon, and the big cat is faster. It wins the level.
class DragonTrainCutscene : public StoryCutscene {
 public:
  static constexpr double kBeginsAt = 1728;

  using StoryCutscene::StoryCutscene;
  void update() override;

 private:
  void initState() override;
  Script play() override;
  void overState() override;

  Script::Wait leapOver();
  void strike();
  Script::Wait dragonFliesOff();

  BlueGeneralNPC* blueGeneralNPC = nullptr;
  GiantFireDragonNPC* dragonNPC = nullptr;
  bool isCharging_ = false;  // his cannon
};
