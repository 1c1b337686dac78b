#pragma once

#include "entities/npcs/cats/StoryCatNPC.h"

// One of the cats that guarded the castle.
class FightingCatNPC : public StoryCatNPC {
 public:
  // Dashes through that point and as far beyond it, and hangs there until it is given another state.
  void attackTarget(double x, double y);

 protected:
  FightingCatNPC(Level& level, double x, double y, int direction, int stringId);

  void updateState() override;
  void holdWeightless(int clipNumber);

  void startLunge(Point way, State state);
  bool advanceLunge();  // whether its time is up
  void placeOnLunge(Easing easing);

  Point lungeStart;
  bool strikesAhead = false;  // the impact shows where the update takes it, not where it was

 private:
  void attack();

  Point lungeWay;
  double t_tick = 0;  // seconds
  bool particleFlag = false;
};

// The glide cat. In IS_IN_IRIDIUM_HANDS_STATE he stays wherever the scene puts him.
class OlliCatNPC : public FightingCatNPC {
 public:
  OlliCatNPC(Level& level, double x, double y, int direction, int stringId = 0);
};

// In IS_DEFEATED_STATE he lies, and slides as far as his speed and friction take him.
class SoldierCatNPC : public FightingCatNPC {
 public:
  SoldierCatNPC(Level& level, double x, double y, int direction, int stringId = 0);

 protected:
  void updateState() override;
};
