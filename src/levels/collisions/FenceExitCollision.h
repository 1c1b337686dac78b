#pragma once

#include "levels/collisions/ExitCollision.h"

// An opening at the edge of the room.
class FenceExitCollision : public ExitCollision {
 public:
  // A dynamic one moves to the edge of the first view.
  FenceExitCollision(Level& level, double x, double y, int flip, int dynamic = 0, int invisible = 0);

  void updateScreenPosition(const ScreenCamera& camera) override;

 protected:
  void exitSound() override;

 private:
  bool ADJUST_POSITION_ASAP;
};
