#pragma once

#include "levels/collisions/Collision.h"

// It throws the hero high who falls onto it. Type 1 wears snow, and new snow whenever it was out of sight.
class MushroomCollision : public Collision {
 public:
  MushroomCollision(Level& level, double x, double y, int type);

  void update() override;
  void checkEntitiesCollision() override;
  void updateScreenPosition(const ScreenCamera& camera) override;

 private:
  void blow();

  const int type;
  int anim_start_frame;  // it breathes out of step with its neighbour
  int anim_counter = 0;
};
