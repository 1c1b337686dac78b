#pragma once

#include "levels/cutscenes/StoryCutscene.h"

// The cats have come without the key, and the big one tries the door in his own way. Nothing is remembered
// of it.
class DoorLockedIndustrialAreaCutscene : public StoryCutscene {
 public:
  using StoryCutscene::StoryCutscene;

 private:
  void initState() override;
  Script play() override;
  void overState() override;
};
