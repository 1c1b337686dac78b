#pragma once

#include "entities/npcs/TownsfolkNPC.h"

// Runs the length of its path and laughs at the end of it; without a path it only laughs.
class MonkeyNPC : public TownsfolkNPC {
 public:
  MonkeyNPC(Level& level, double x, double y, int direction, int stringId = 0);

 protected:
  void standingAnimation() override;
  void updateStanding() override;
  void updateWalking() override;

 private:
  int endsReached = 0;  // on this walk
};

// Somebody in the costume of an enemy: 0 a squid, 1 a monkey, 2 a wood beetle.
class MinionEnemyNPC : public NPC {
 public:
  MinionEnemyNPC(Level& level, double x, double y, int direction, int enemy_index = 0);
};
