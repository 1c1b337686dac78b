#pragma once

#include "levels/cutscenes/world3/TavernTalkCutscene.h"

// Kallio begins to tell of the castle that he used to guard. The room of his memory goes on with it.
class TavernSecondCutscene : public TavernTalkCutscene {
 public:
  using TavernTalkCutscene::TavernTalkCutscene;

 private:
  Script play() override;
  void overState() override;
};
