#pragma once

#include "entities/enemies/Enemy.h"

struct ParticleKind;

// A soldier of metal. Each blow clanks, and shakes nuts and bolts out of it.
class TinEnemy : public Enemy {
 public:
  using Enemy::Enemy;

  void hit(double sourceX = 0, double sourceY = 0, bool byAttack = false) override;
  static void scatterPieces(const Enemy& enemy, double sourceX, const ParticleKind& nut);

 protected:
  SoundId hurtSound() const override { return "enemy_metal_hurt"_sound; }
};
