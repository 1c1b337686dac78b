#pragma once

#include "levels/cutscenes/ArenaCutscene.h"

class Boss3Enemy;
class Level3_8_8Camera;

// A scene in the arena of the blue general's machine.
class Boss3ArenaCutscene : public ArenaCutscene {
 protected:
  explicit Boss3ArenaCutscene(Level& level);

  static constexpr Brick kBricks[] = {{{1312, 192}}, {{1312, 224}}, {{1600, 192}}, {{1600, 224}}};

  Level3_8_8Camera& camera;
  Boss3Enemy& boss;
};
