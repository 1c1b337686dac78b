#pragma once

#include "entities/enemies/Dash.h"
#include "entities/enemies/StrollerEnemy.h"

// Plods along, leaps over a cat that it sees, and drops as a stone that nothing harms.
class RockEnemy : public StrollerEnemy {
 public:
  RockEnemy(Level& level, double x, double y, int direction);

  void wallCollision(int = 1) override { perform(HOP_ACTION); }
  void noGroundCollision() override;
  void setEmotionParticle(int kind) override;

 private:
  bool allowCatAttack() const override { return !is(IS_FALLING_STATE, IS_ROCK_ON_GROUND_STATE); }
  void updateState() override;
  void attackStates();
  void seesHeroCheck();
  void leap();
  void smashBlocks() const;
  void thud();

  Dash dash_{*this};
  Point top_;              // of its leap
  int attack_counter = 0;  // updates since it last was a stone
  int fall_counter = 0;    // until it may be nudged over the next ledge
};
