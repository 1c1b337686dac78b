#pragma once

#include "game_utils/StateMachine.h"
#include "levels/collisions/StreamCollision.h"

class Entity;

// An updraft. It lifts most along its middle, and ever more while the hero is below its ground line, which
// lies so many tiles under its first row.
class AirCollision : public StreamCollision {
 public:
  AirCollision(Level& level, double x, double y, double width, double height, int groundTiles);

  void update() override;
  void checkEntitiesCollision() override;

 protected:
  virtual bool isBlowing() const { return true; }
  virtual void lift(double power);

  double multiplier = 1;  // of its lift; at 0 a pause lets go of the hero

 private:
  double evaluateCenterDistance(const Entity& entity) const;  // 1 in the middle, 0 at the sides

  const Rectangle outer_aabb;  // it holds on a little beyond where it catches
  const double ground_level;
  double additional_power = 0;
};

// A vent: an updraft that comes in bursts. Mode 0 begins with a pause, 1 with a burst, and 2 never pauses.
class SteamCollision : public AirCollision {
 public:
  SteamCollision(Level& level, double x, double y, double width, double height, int groundTiles, int mode);

  StateMachine stateMachine;

  void update() override;

 protected:
  bool isBlowing() const override { return stateMachine.currentState == IS_ON_STATE; }
  void lift(double power) override;

 private:
  void puff();

  const int ai_index;
};
