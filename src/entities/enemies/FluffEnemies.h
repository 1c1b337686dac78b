#pragma once

#include "entities/enemies/Dash.h"
#include "entities/enemies/Enemy.h"
#include "entities/enemies/Snore.h"

// Weighs next to nothing, and comes apart when it is beaten.
class FluffEnemy : public Enemy {
 public:
  double getMidXPos() const override { return xPos; }

 protected:
  FluffEnemy(Level& level, double x, double y, int direction, int ai = 0)
      : Enemy(level, x, y, direction, ai) {
    gravity_friction = 0;
  }
  void pollenParticle(int side) const;  // -1 to the left
};

// Hovers in the corners of the cats' house. In two of its rooms it flees into a hole when a cat comes.
class DustEnemy : public FluffEnemy {
 public:
  DustEnemy(Level& level, double x, double y, int direction);

  void updateScreenPosition(const ScreenCamera& camera) override;

 private:
  Point nearestHole() const;
  bool isStartled() const;
  void updateState() override;
  void hover();
  void flee();
  void leaveDirt();

  Dash dash_{*this};
  int hide_delay = 0;
  int puffsLeft_ = 0, untilPuff_ = 0;
};

// A seed that sleeps on the ground, or rides up and down its path under a spinning leaf.
class SmallPollenEnemy : public FluffEnemy {
 public:
  enum Ai { kAsleep, kFloating };
  SmallPollenEnemy(Level& level, double x, double y, int direction, int ai);

  void updateScreenPosition(const ScreenCamera& camera) override;
  void destroy() override;

 private:
  void sleep();
  void drift();
  void spinLeaf();

  std::unique_ptr<GameSprite> leaf_;
  double leaf_frame = 0, leaf_speed = 0;
  bool go_up = false;
  double puff_charge = 0;  // what its leaf has gathered towards the next puff of air
  Snore snore_ = Snore::outOfStep();
};
