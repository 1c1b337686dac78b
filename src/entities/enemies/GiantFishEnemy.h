#pragma once

#include "entities/enemies/Enemy.h"

struct GiantFishEnemySprite;

// The sea's hunter; its position is its middle. It follows the cat, dives, shoots up under it and crashes
// down on it; as a prop it is a scene's to move. Nothing beats it.
class GiantFishEnemy : public Enemy {
 public:
  enum Ai { kProp, kHunter };
  GiantFishEnemy(Level& level, double x, double y, int direction, int ai);

  void checkHeroCollisionDetection(Hero& hero) override;
  void hit(double = 0, double = 0, bool = false) override;
  void updateScreenPosition(const ScreenCamera& camera) override;
  bool isTargetable() const override { return false; }
  double getMidXPos() const override { return xPos; }
  double getMidYPos() const override { return yPos; }

 private:
  GiantFishEnemySprite& look() const;
  GameSprite& mouth() const;
  void integratePositionAndCollisionDetection() override;

  void swim();
  void roarRoutine();
  void roarBubbles();
  void playRoar() const;
  void dive();
  void pounce(int after, double speed);
  void fall();

  bool CHASE_HERO = true;
  double targetRandomX;  // where it wanders otherwise
  int swim_counter = 0;  // updates since the last dive
  int lastRoar = 0;      // updates until it may roar
  double antenna_frame = 0, float_sin = 0;
};
