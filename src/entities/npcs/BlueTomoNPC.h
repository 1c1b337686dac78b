#pragma once

#include "entities/npcs/NPC.h"

// The flute player of the desert. His first line offers a tune, and he moves only while he plays it.
class BlueTomoNPC : public NPC {
 public:
  BlueTomoNPC(Level& level, double x, double y, int direction, int stringId = 0);

  void heroInteractionStart() override;

 protected:
  void standingAnimation() override;

 private:
  void play();  // for five coins, if the cat still has them
};
