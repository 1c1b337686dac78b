#pragma once

#include "entities/npcs/cats/StoryCatNPC.h"

// The moon cat. In IS_FLYING_STATE she floats among sparkles, wherever the scene puts her.
class LunaCatNPC : public StoryCatNPC {
 public:
  LunaCatNPC(Level& level, double x, double y, int direction, int stringId = 0);

  void updateScreenPosition(const ScreenCamera& camera) override;
  int getBalloonXOffset() const override { return DIRECTION == LEFT ? 6 : 10; }

 protected:
  void updateState() override;

 private:
  void sparkle();

  double fly_sin_counter = 0;
  double y_offset = 0;  // of her picture
  int sparkle_counter_1 = 0;
};
