#pragma once

#include "entities/npcs/cats/StoryCatNPC.h"

// The grey cat. He is heard when he wakes up.
class AlexCatNPC : public StoryCatNPC {
 public:
  AlexCatNPC(Level& level, double x, double y, int direction, int stringId = 0);

 protected:
  void updateState() override;
  void walkingAnimation() override;
  void yawningAnimation() override;

 private:
  int blinks = 0;  // that were heard since he last walked
};

// The water cat.
class ShinjiCatNPC : public StoryCatNPC {
 public:
  ShinjiCatNPC(Level& level, double x, double y, int direction, int stringId = 0);
};

// The small cat, who counts her kittens.
class AmyCatNPC : public StoryCatNPC {
 public:
  AmyCatNPC(Level& level, double x, double y, int direction, int stringId = 0);
};
