#pragma once

#include "levels/cameras/ScreenCamera.h"

// Rises with a climbing hero and looks ahead of it. It goes down only when the hero is about to leave the
// view below, and then until the hero moves up again. Jumps and short falls do not move it.
class TunnelVelShiftVerScrollBehaviour : public CameraBehaviour {
 public:
  using CameraBehaviour::CameraBehaviour;

  double y_focal = 0, MAX_Y_FOCAL = 0, old_hero_y = 0;
  double top_y = 0;  // the view does not go below it

  void enterBehaviour(ScreenCamera& camera) override;
  void updateBehaviour(ScreenCamera& camera) override;

 protected:
  bool isStateAllowed() const;

  bool IS_GOING_DOWN = false;
  int fall_counter = 0;
};
