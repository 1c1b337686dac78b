#pragma once

#include "levels/cameras/ScreenCamera.h"

// These keep the hero in the middle of the view, or a shift away from it.

class CenteredHorScrollBehaviour : public CameraBehaviour {
 public:
  using CameraBehaviour::CameraBehaviour;
  void updateBehaviour(ScreenCamera& camera) override;
};

// At three pixels a frame.
class CenteredVerScrollBehaviour : public CameraBehaviour {
 public:
  explicit CenteredVerScrollBehaviour(Level& level, double shift = 0)
      : CameraBehaviour(level), y_shift(shift) {}
  void updateBehaviour(ScreenCamera& camera) override;

 protected:
  double y_shift;
};

// From standstill: each frame covers a larger part of the way, after 200 frames all of it.
class ProgressiveBehaviour : public CameraBehaviour {
 public:
  using CameraBehaviour::CameraBehaviour;
  void enterBehaviour(ScreenCamera&) override { multiplier = 0; }

 protected:
  int step(double way);
  double multiplier = 0;
};

// Follows the vehicle while the hero sits in one.
class CenteredProgressiveHorScrollBehaviour : public ProgressiveBehaviour {
 public:
  explicit CenteredProgressiveHorScrollBehaviour(Level& level, double shift = 0)
      : ProgressiveBehaviour(level), x_shift(shift) {}
  void updateBehaviour(ScreenCamera& camera) override;

 protected:
  double x_shift;
};

class CenteredProgressiveVerScrollBehaviour : public ProgressiveBehaviour {
 public:
  explicit CenteredProgressiveVerScrollBehaviour(Level& level, double shift = 0)
      : ProgressiveBehaviour(level), y_shift(shift) {}

  double y_shift;

  void updateBehaviour(ScreenCamera& camera) override;

 protected:
  double wayToHero(const ScreenCamera& camera) const;
};

// Follows the hero down the stairs and not up again, unless it climbs more than 48 pixels.
class GoingDownTheStairsVerScrollBehaviour : public CenteredProgressiveVerScrollBehaviour {
 public:
  using CenteredProgressiveVerScrollBehaviour::CenteredProgressiveVerScrollBehaviour;
  void enterBehaviour(ScreenCamera& camera) override;
  void updateBehaviour(ScreenCamera& camera) override;

 protected:
  double MAX_HERO_Y = 0;  // the lowest place that it has reached
  bool IS_GOING_UP = false;
};
