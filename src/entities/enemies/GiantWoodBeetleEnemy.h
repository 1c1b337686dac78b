#pragma once

#include <array>

#include "entities/enemies/CrawlerEnemy.h"

// The king of the beetles. It charges at a cat that it sees on its way, and no touch harms it: it is beaten
// by running into a wall, or by being shaken off a ceiling. One that is asleep waits for an END_ACTION.
class GiantWoodBeetleEnemy : public CrawlerEnemy {
 public:
  enum Ai { kAwake, kAsleep };
  GiantWoodBeetleEnemy(Level& level, double x, double y, int direction, int rotation, int ai);

  void updateScreenPosition(const ScreenCamera& camera) override;
  void checkHeroCollisionDetection(Hero& hero) override;
  void shake() override;
  bool isTargetable() const override { return !is(IS_SLEEPING_STATE) && Enemy::isTargetable(); }
  bool isOnHeroPlatform() const override;  // it sees the hero

 private:
  const Way& way() const override;
  void updateState() override;
  SoundId hurtSound() const override { return "big_enemy_hurt"_sound; }

  double& speedAcross() { return SIDE == top || SIDE == bottom ? yVel : xVel; }
  void hop();
  void charge();
  void randomizeUnhiding();
  void peek();
  void crash();
  void drift();

  Rectangle aabb2;  // the great thorn
  Point hopStart_;
  int nextPuff_ = 0;
  std::array<int, 4> blinks_{};  // when its eyes shut and open as it peeks out
  bool EYE_SPRITE_VISIBLE = true;
  bool firstTime = true;  // its music has not begun yet
};
