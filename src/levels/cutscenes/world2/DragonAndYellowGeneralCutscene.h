/*
 * Declares a scene whose actors are kept as plain pointers, empty until initState() fills them;
 * play() and update() then direct them, and overState() marks all but the yellow general dead.
 */
#pragma once

#include "levels/cutscenes/GeneralsBeam.h"
#include "levels/cutscenes/StoryCutscene.h"

class BlueGeneralNPC;
class DragonSellerNPC;
class Enemy;
class GiantFireDragonNPC;
class Level2_8_6Camera;
class YellowGeneralNPC;

// The yellow general buys a dragon, and pays with light. That opens its chains, too.
class DragonAndYellowGeneralCutscene : public StoryCutscene {
 public:
  explicit DragonAndYellowGeneralCutscene(Level& level);

  void update() override;
  void updateScreenPosition(const ScreenCamera& camera) override;
  void destroy() override;

 private:
  void initState() override;
  Script play() override;
  void overState() override;

  // Lasts exactly as long as the given speech.
  Script::Wait chargeDuring(const Script::Wait& laugh);

  Level2_8_6Camera& camera;
  YellowGeneralNPC* yellowNPC = nullptr;
  GiantFireDragonNPC* dragonNPC = nullptr;
  DragonSellerNPC* sellerNPC = nullptr;
  BlueGeneralNPC* blueGeneral = nullptr;
  // The level's enemies list holds these soldiers too.
  std::vector<Enemy*> troops;
  GeneralsBeam beam;
};
