#pragma once

#include "levels/collisions/SinkingCollision.h"
#include "sprites/Assembly.h"

// A column that pours down. Its top is firm near its sides.
class FallCollision : public SinkingCollision {
 public:
  void destroy() override;
  void update() override;
  void updateScreenPosition(const ScreenCamera& camera) override;

 protected:
  struct Kind;
  FallCollision(Level& level, const Rectangle& area, const Kind& kind);

  bool isFirmUnder(const Entity& rider) const override;
  void release(Entity& entity) override;

 private:
  void initSprites();
  void initWaves();

  const Kind& kind;
  Assembly body, waves, caps;
  int wave_counter = 0, particle_counter = 0;
};

class SandfallCollision : public FallCollision {
 public:
  SandfallCollision(Level& level, double x, double y, double width, double height);

 private:
  static const Kind kSand;
};

class WaterfallCollision : public FallCollision {
 public:
  WaterfallCollision(Level& level, double x, double y, double width, double height);

 private:
  static const Kind kWater;
};
