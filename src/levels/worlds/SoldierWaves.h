#pragma once

#include "levels/GenericScript.h"

class BarrierCollision;
class Level;

// Tin soldiers who come at a tank one after another, never too many at a time. A room makes this after its
// init().
class SoldierWaves {
 protected:
  SoldierWaves(Level& level, int highest) : level(level), highest_(highest) {}
  ~SoldierWaves() = default;

  bool sendSoldier();                         // tells whether it was time for one
  virtual GenericScript nextSoldier() const;  // just beyond the view

  Level& level;

 private:
  const int highest_;  // y at which they appear
  int enemies_counter_1 = 0;
};

// When the tank has shot its way through the gate, the alarm calls them.
class GateWaves : public SoldierWaves {
 public:
  explicit GateWaves(Level& level);

  void update();

 private:
  void raiseAlarm();
  GenericScript nextSoldier() const override;

  BarrierCollision* barrier = nullptr;
  enum { none, atGate, inHall, over } wave = none;
};

// They come as soon as the cat sits in the tank, until the end of the flat cars is in sight.
class TrainWaves : public SoldierWaves {
 public:
  explicit TrainWaves(Level& level) : SoldierWaves(level, 112) {}

  void update();

 private:
  enum { none, onTrain, over } wave = none;
};
