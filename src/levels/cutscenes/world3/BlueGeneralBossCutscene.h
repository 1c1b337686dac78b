#pragma once

#include "levels/cutscenes/GeneralsBeam.h"
#include "levels/cutscenes/StoryCutscene.h"

class BlueGeneralNPC;
class Level3_8_8Camera;
class LunaCatNPC;

// The blue general has found the moon cat. The big cat comes between them, and this time he stays.
class BlueGeneralBossCutscene : public StoryCutscene {
 public:
  explicit BlueGeneralBossCutscene(Level& level);

  void update() override;
  void updateScreenPosition(const ScreenCamera& camera) override;
  void destroy() override;

 private:
  void initState() override;
  Script play() override;
  void overState() override;

  Script::Wait burst(TextName text);
  Script::Wait leapBack();

  Level3_8_8Camera& camera;
  BlueGeneralNPC* blueGeneral = nullptr;
  LunaCatNPC* lunaNPC = nullptr;
  GeneralsBeam beam;
  bool isCharging = false;  // his cannon
};
