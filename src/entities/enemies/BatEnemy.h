#pragma once

#include "entities/enemies/Enemy.h"
#include "entities/enemies/Trail.h"
#include "platform/Image.h"

// Sleeps until the cat passes below it or pounds the ground, weaves after it for a while and goes back to
// bed. The dark cat's look scares it off. Its position is its middle.
class BatEnemy : public Enemy {
 public:
  enum Ai { kWakes, kNeverWakes };
  BatEnemy(Level& level, double x, double y, int direction, double radius, int ai = 0);

  void shake() override;
  void updateScreenPosition(const ScreenCamera& camera) override;
  double getMidXPos() const override { return xPos; }
  double getMidYPos() const override { return yPos; }

 private:
  bool allowCatAttack() const override { return isFacedByHero(); }
  bool isFacedByHero() const;
  double distanceTo(Point point) const { return std::hypot(point.x - xPos, point.y - yPos); }
  Point heroMiddle() const;
  void sleep();
  void wake();
  void fly();
  void fetchHero();
  void fetchHome();
  void weaveTo(Point target);

  const double RADIUS;      // how far from home it gives up
  bool FETCH_HERO = false;  // or it is on its way home
  int sleep_counter = 0;    // for so long it does not hear the cat
  Trail trail_{*this};
  Image bat_eyes{"batEyes"_sprite};  // they glow above the darkness
};
