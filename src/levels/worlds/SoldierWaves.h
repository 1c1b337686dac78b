#pragma once

#include "levels/GenericScript.h"

class BarrierCollision;
class Level;

// The road of a tank. When it has shot its way through the gate, the alarm calls waves of soldiers. A room
// makes this after its init().
class SoldierWaves {
 public:
  explicit SoldierWaves(Level& level);

  void update();

 private:
  void raiseAlarm();
  void sendSoldiers();
  GenericScript nextSoldier() const;

  Level& level;
  BarrierCollision* barrier = nullptr;
  enum { none, atGate, inHall, over } wave = none;
  int enemies_counter_1 = 0;
};
