#pragma once

#include "levels/cutscenes/world2/Boss2ArenaCutscene.h"

// The machine bursts and the arena opens. The first time, the general has a last question.
class Boss2DeadCutscene : public Boss2ArenaCutscene {
 public:
  explicit Boss2DeadCutscene(Level& level) : Boss2ArenaCutscene(level) {}

 private:
  Script play() override;
  void overState() override;
};
