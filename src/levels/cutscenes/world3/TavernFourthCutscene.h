#pragma once

#include "levels/cutscenes/world3/TavernTalkCutscene.h"

// The morning after. Kallio tells where Iridium went, and looks at the big cat for a long time.
class TavernFourthCutscene : public TavernTalkCutscene {
 public:
  using TavernTalkCutscene::TavernTalkCutscene;

 private:
  Script play() override;
  void overState() override;
};
