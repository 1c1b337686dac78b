#pragma once

#include <array>

#include "levels/collisions/Mechanism.h"
#include "sprites/collisions/CannonSprites.h"

// A barrel that swallows the hero, turns through its directions, and shoots when the player taps.
// Its position is its middle.
class CannonHeroCollision : public Mechanism {
 public:
  static constexpr int DIRECTION_UP = 1, DIRECTION_DX = 2, DIRECTION_DOWN = 3, DIRECTION_SX = 4;

  // The directions end at the first 0.
  CannonHeroCollision(Level& level, double x, double y, int d1 = 0, int d2 = 0, int d3 = 0, int d4 = 0);

  int cannon_frame = 0;  // where it points: 0 up, 2 right, 4 down, 6 left; it turns through the others

  void update() override;
  void checkEntitiesCollision() override;
  void updateScreenPosition(const ScreenCamera& camera) override;

  void setHeroInside(bool inside);
  virtual void heroInput();  // fires as soon as it rests

 private:
  GameSprite& poses() const override { return *cannonBase; }
  void planTurn();
  void turn();
  void shoot();

  const std::array<int, 4> directions;
  int direction_index = 0, next_direction_index = 0;
  int steps_left = 0;  // eighths of a turn, clockwise
  bool SHOOT_ASAP = false;
  const std::unique_ptr<GameSprite> cannonBase = std::make_unique<CannonHeroBaseCollisionSprite>();
};
