#pragma once

#include "levels/cutscenes/world3/Boss3ArenaCutscene.h"

// The machine bursts, and the arena opens. No bar hides its fall.
class Boss3DeadCutscene : public Boss3ArenaCutscene {
 public:
  explicit Boss3DeadCutscene(Level& level) : Boss3ArenaCutscene(level) { IS_BLACK_BANDS = false; }

 private:
  Script play() override;
  void overState() override;
};
