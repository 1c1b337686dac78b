#pragma once

#include "entities/npcs/generals/GeneralNPC.h"

// The one with the cannon. Broken, he limps and smokes. In IS_FALLING_STATE he falls through everything.
class BlueGeneralNPC : public GeneralNPC {
 public:
  BlueGeneralNPC(Level& level, double x, double y, int direction, int stringId = 0, bool isBroken = false);

  void updateEnergyParticles();  // in each frame while he charges his cannon

 protected:
  void updateState() override;
  void walkingAnimation() override;
  double gravity() const override { return kGravity * gravity_friction; }

 private:
  void fallingAnimation();
  void smoke();

  const bool isBroken;
  int smoke_counter_1 = 0, cannon_counter_1 = 0;
};
