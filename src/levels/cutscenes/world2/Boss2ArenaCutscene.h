#pragma once

#include "levels/cutscenes/ArenaCutscene.h"

class Boss2Enemy;
class Level2_8_6Camera;

// A scene in the yellow general's arena.
class Boss2ArenaCutscene : public ArenaCutscene {
 public:
  static constexpr double kHeroX = 536;  // the fight begins here

 protected:
  explicit Boss2ArenaCutscene(Level& level);

  static constexpr Brick kBricks[] = {{{464, 144}, 2}, {{464, 176}, 1}, {{784, 144}, 2}, {{784, 176}, 1}};

  Level2_8_6Camera& camera;
  Boss2Enemy& boss;
};
