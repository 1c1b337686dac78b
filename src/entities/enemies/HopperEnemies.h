#pragma once

#include "entities/enemies/Enemy.h"

// Has a single leg: it crouches, trembles and leaps, again and again.
class HopperEnemy : public Enemy {
 public:
  enum Ai { kOnTheSpot, kStill, kForward };

  void reset() override;

 protected:
  struct Rhythm {
    int standsFor, tremblesFor;
  };
  HopperEnemy(Level& level, double x, double y, int direction, int ai, int delay,
              std::unique_ptr<GameSprite> look, Rhythm rhythm);

  bool isWaiting() const { return ai_index == kStill || counter1 == 0; }  // its rhythm has not begun

 private:
  void tremble();
  void leap();

  const int jump_delay_original_value;
  int jump_delay = jump_delay_original_value;  // before its first leap
  double pre_jump_x_pos = 0;
};

class SpringSoldierEnemy : public HopperEnemy {
 public:
  // Its feet never come below a floor that is not 0, tiles or no tiles.
  SpringSoldierEnemy(Level& level, double x, double y, int direction, int ai, int delay, int floor = 0);

  void hit(double sourceX = 0, double sourceY = 0, bool byAttack = false) override;

 private:
  SoundId hurtSound() const override { return "enemy_metal_hurt"_sound; }
  void updateState() override;
  bool isBelowFloor() const { return floor_forced_y > 0 && getAABBPhysics().bottom() > floor_forced_y; }

  const double floor_forced_y;
};

// Takes its time, and scares even the big cat.
class ScarecrowEnemy : public HopperEnemy {
 public:
  ScarecrowEnemy(Level& level, double x, double y, int direction, int ai, int delay);

 private:
  bool allowCatAttack() const override { return false; }
};
