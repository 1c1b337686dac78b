#pragma once

#include "levels/cameras/ScreenCamera.h"

// Looks ahead of the hero, the farther the longer it moves that way, and never faster than twice its speed.
class VelShiftHorScrollBehaviour : public CameraBehaviour {
 public:
  using CameraBehaviour::CameraBehaviour;

  double x_focal = 0, MAX_X_FOCAL = 0, old_hero_x = 0;

  void enterBehaviour(ScreenCamera& camera) override;
  void updateBehaviour(ScreenCamera& camera) override;
};
