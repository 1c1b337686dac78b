#pragma once

#include <array>

#include "entities/enemies/Enemy.h"

struct GiantEyeEnemySprite;

// A wall of eyes that drives the cat to the right. Its owner wakes it with an END_ACTION, and with another
// during the chase puts an end to it.
class GiantEyeEnemy : public Enemy {
 public:
  GiantEyeEnemy(Level& level, double x, double y, int direction);

  void checkHeroCollisionDetection(Hero& hero) override;
  void hit(double = 0, double = 0, bool = false) override {}
  void updateScreenPosition(const ScreenCamera& camera) override;
  bool isTargetable() const override { return false; }

 private:
  GiantEyeEnemySprite& look() const;
  void integratePositionAndCollisionDetection() override { xPos += xVel, sinCounter1 += 0.1; }

  void approach();
  void openEyes();
  void chase();
  void blinkEyes();
  void showEyes(int clip);
  void perish();

  std::array<double, 6> blinkCounters;  // updates until each eye blinks
};
