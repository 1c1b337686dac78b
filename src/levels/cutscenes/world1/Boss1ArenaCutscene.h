#pragma once

#include "levels/cutscenes/StoryCutscene.h"
#include "platform/Geometry.h"

class Level1_8_3Camera;
class TankVehicleCollision;

// A scene in the green general's arena. The cat sits in the tank, which stands still meanwhile.
class Boss1ArenaCutscene : public StoryCutscene {
 public:
  static constexpr double xRef = 1136, yRef = 112, kWidth = 320;
  enum { kBossMet = 1, kBossBeaten };  // steps of Utils::LEVEL_LOCAL_PROGRESSION

  void update() override;

 protected:
  // The blocks that shut the arena, in the order in which they come and go.
  static constexpr Point kBricks[] = {
      {xRef - 32, yRef + 64}, {xRef - 32, yRef + 96}, {xRef + kWidth, yRef + 64}, {xRef + kWidth, yRef + 96}};
  static constexpr int kFramesPerBrick = 16;

  explicit Boss1ArenaCutscene(Level& level);

  Level1_8_3Camera& camera;
  TankVehicleCollision& tank;
};
