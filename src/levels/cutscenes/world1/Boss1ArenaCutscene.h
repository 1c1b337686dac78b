#pragma once

#include "levels/cutscenes/ArenaCutscene.h"

class Level1_8_3Camera;
class TankVehicleCollision;

// A scene in the green general's arena. The cat sits in the tank, which stands still meanwhile.
class Boss1ArenaCutscene : public ArenaCutscene {
 public:
  static constexpr double xRef = 1136, yRef = 112, kWidth = 320;
  enum { kBossMet = 1, kBossBeaten };  // steps of Utils::LEVEL_LOCAL_PROGRESSION

  void update() override;

 protected:
  static constexpr Brick kBricks[] = {{{xRef - 32, yRef + 64}},
                                      {{xRef - 32, yRef + 96}},
                                      {{xRef + kWidth, yRef + 64}},
                                      {{xRef + kWidth, yRef + 96}}};

  explicit Boss1ArenaCutscene(Level& level);

  Level1_8_3Camera& camera;
  TankVehicleCollision& tank;
};
