#pragma once

#include "levels/collisions/Collision.h"

struct ParticleKind;

// An area through which water or air flows. Only what drifts in it is seen.
class StreamCollision : public Collision {
 protected:
  StreamCollision(Level& level, double x, double y, double width, double height, Point flow);

  bool isParticleDue();                  // every 6 to 15 frames
  void drift(const ParticleKind& kind);  // one of them, from end to end

  const Point flow;  // one step along an axis
};

// It pushes the harder the longer the hero stays in it. The water cat does not mind.
class CurrentCollision : public StreamCollision {
 public:
  void update() override;
  void checkEntitiesCollision() override;

 protected:
  using StreamCollision::StreamCollision;

 private:
  double intersection_counter = 0;  // its strength
};

// These flow to the left and upwards. A mirrored one flows the other way, and has its place at the far end.
struct WaterStreamCollision : CurrentCollision {
  WaterStreamCollision(Level& level, double x, double y, double width, double height, bool isMirrored)
      : CurrentCollision(level, x, y, width, height, {isMirrored ? 1.0 : -1.0, 0}) {}
};
struct WaterVerticalStreamCollision : CurrentCollision {
  WaterVerticalStreamCollision(Level& level, double x, double y, double width, double height, bool isMirrored)
      : CurrentCollision(level, x, y, width, height, {0, isMirrored ? 1.0 : -1.0}) {}
};
