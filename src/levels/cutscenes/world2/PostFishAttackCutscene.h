#pragma once

#include "levels/cutscenes/StoryCutscene.h"

class ShinjiCatNPC;

// The cats are washed ashore, without a boat. Shinji joins them, and is played from here on.
class PostFishAttackCutscene : public StoryCutscene {
 public:
  using StoryCutscene::StoryCutscene;

 private:
  void initState() override;
  Script play() override;
  void overState() override;

  ShinjiCatNPC* shinjiNPC = nullptr;
};
