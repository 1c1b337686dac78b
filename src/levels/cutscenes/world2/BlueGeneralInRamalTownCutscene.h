#pragma once

#include <vector>

#include "levels/cutscenes/StoryCutscene.h"

class BlueGeneralNPC;
class Enemy;
class LaalNPC;

// Soldiers march into the bazaar, and Laal calls the cats into her house. It leads there.
class BlueGeneralInRamalTownCutscene : public StoryCutscene {
 public:
  static constexpr double kBeginsAt = 960;

  using StoryCutscene::StoryCutscene;

  void update() override;

 private:
  void initState() override;
  Script play() override;
  void overState() override;

  NPC& makeOtherCat();
  Script::Wait heroStands(int frames);
  void setPace(double generals, double soldiers);
  StateMachine& laalsDoor() const;

  bool isHeroHeld_ = true;  // at its place, however it came there
  LaalNPC* laalNPC = nullptr;
  BlueGeneralNPC* blueGeneralNPC = nullptr;
  std::vector<Enemy*> troop;
};
