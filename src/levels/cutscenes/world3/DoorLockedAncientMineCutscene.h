#pragma once

#include "levels/cutscenes/StoryCutscene.h"

// The cats stand before the mine without its key. Nothing is remembered of it.
class DoorLockedAncientMineCutscene : public StoryCutscene {
 public:
  static constexpr double kHeroX = 736;  // it begins here, and here the cat stays

  using StoryCutscene::StoryCutscene;
  void update() override;

 private:
  void initState() override;
  Script play() override;
  void overState() override;

  NPC* otherCatNPC = nullptr;  // who is played, or the grey cat beside the big one
};
