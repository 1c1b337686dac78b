#pragma once

#include "levels/cutscenes/FluteCutscene.h"
#include "sprites/enemies/CaveEnemySprites.h"

// The flute wakes Dracula, who sees that it is a cat that plays. A bat flies off, and loses a bell.
class DraculaFluteCutscene : public FluteCutscene {
 public:
  static constexpr double kBeginsAt = 288;
  static constexpr double kBellX = 376;
  static constexpr int kBellSlot = 2;

  using FluteCutscene::FluteCutscene;
  void updateScreenPosition(const ScreenCamera& camera) override;
  void destroy() override;

 private:
  void initState() override;
  Script play() override;

  Script::Wait batFliesOff();

  BatEnemySprite batSprite;
  double batXPos = 0, batYPos = 0, batSin = 0;
};
