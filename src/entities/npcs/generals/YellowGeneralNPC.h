#pragma once

#include "entities/npcs/generals/GeneralNPC.h"

// The loud one. He hovers a little above the ground.
class YellowGeneralNPC : public GeneralNPC {
 public:
  YellowGeneralNPC(Level& level, double x, double y, int direction, int stringId = 0);

  void update() override;
  void updateScreenPosition(const ScreenCamera& camera) override;

 protected:
  void standingAnimation() override { NPC::standingAnimation(); }  // he drifts on

 private:
  double float_counter = 0;  // radians
};
