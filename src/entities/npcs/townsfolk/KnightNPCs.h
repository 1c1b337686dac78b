#pragma once

#include "entities/npcs/TownsfolkNPC.h"

// A guard. Only scenes put him into IS_ATTACKING_STATE, IS_CHARGING_STATE and IS_DEFEATED_STATE; in the last
// one he slides at whatever speed they give him.
class BlueKnightNPC : public TownsfolkNPC {
 public:
  BlueKnightNPC(Level& level, double x, double y, int direction, int stringId = 0);

 protected:
  void updateState() override;
};

// Sits in the tavern until a scene lets him stand up. Once he walks, only a scene stops him.
class BlueUnarmedKnightNPC : public TownsfolkNPC {
 public:
  BlueUnarmedKnightNPC(Level& level, double x, double y, int direction, int stringId = 0);

  bool DO_NOT_TURN = false;

  void standUp();
  void setFastWalk();  // for good; only while he walks

 protected:
  void updateStanding() override;
  void updateWalking() override { xVel = forward() * speed; }
};
