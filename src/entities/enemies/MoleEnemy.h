#pragma once

#include "entities/enemies/Enemy.h"

// What the two moles of the canyon share: a short sight, and a start at what they see.
class MoleEnemy : public Enemy {
 public:
  bool isOnHeroPlatform() const override;  // it sees the hero along the ground

 protected:
  using Enemy::Enemy;

  bool isHeroBeforeIt() const;  // near enough, whatever lies between
  GameSprite& glimpse(Point at);
  void glimpseAhead(double y);  // before its face, at that height
};
