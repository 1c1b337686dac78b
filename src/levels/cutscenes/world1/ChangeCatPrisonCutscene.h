#pragma once

#include "levels/cutscenes/StoryCutscene.h"

// Before a wall that is too high for RuVeru, the grey cat takes over again.
class ChangeCatPrisonCutscene : public StoryCutscene {
 public:
  using StoryCutscene::StoryCutscene;

 private:
  void initState() override;
  Script play() override;
  void overState() override;
};
