#pragma once

#include "levels/collisions/LiquidCollision.h"

class Entity;
class ParticlesManager;

// Whoever crosses its surface splashes.
class WaterCollision : public LiquidCollision {
 public:
  WaterCollision(Level& level, double x, double y, int type = 0);

  const int type;  // 0 plain, 1 pink

  void checkEntitiesCollision() override;
  void updateScreenPosition(const ScreenCamera& camera) override;

 protected:
  void emitBubbles() override;

 private:
  void checkHero();
  // In its last move, which was no leap to another place. Its edges count from its position.
  bool isCrossedBy(const Entity& entity, double top, double bottom) const;
  void splash(ParticlesManager& particles, double x);
};
