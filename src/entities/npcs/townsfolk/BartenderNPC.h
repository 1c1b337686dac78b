#pragma once

#include "entities/npcs/TownsfolkNPC.h"

// Stands behind the bar, and polishes a jug now and then. His feet are 32 pixels below his place.
class BartenderNPC : public TownsfolkNPC {
 public:
  BartenderNPC(Level& level, double x, double y, int direction, int stringId = 0);

  void setEmotionParticle(int kind) override;

 protected:
  void standingAnimation() override;
  void updateState() override;
};
