#pragma once

#include "levels/collisions/SinkingCollision.h"
#include "sprites/Assembly.h"

// It bobs where it lies, and begins to roll under whoever stands still on it.
class FloatingLogCollision : public SinkingCollision {
 public:
  FloatingLogCollision(Level& level, double x, double y, double width);

  void destroy() override;
  void update() override;
  void checkEntitiesCollision() override;
  void checkPostUpdateEntitiesCollision() override;
  void updateScreenPosition(const ScreenCamera& camera) override;

 protected:
  bool carries(const Entity& entity) const override;
  void sink(Entity& rider) override;

 private:
  // A mark in the bark, which goes round with it.
  struct Vein {
    GameSprite* sprite;
    double phase;
  };

  Assembly picture;
  std::vector<Vein> veins;
  double floatSinCounter = 0;
  double log_speed = 0, log_rotation = 0;  // in radians
  double sound_counter = 0;                // how far it has rolled since it creaked
};
