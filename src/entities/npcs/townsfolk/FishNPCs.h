#pragma once

#include "entities/npcs/TownsfolkNPC.h"

// With a path it darts to and fro for good, each time at another pace.
class SmallFishNPC : public TownsfolkNPC {
 public:
  SmallFishNPC(Level& level, double x, double y, int direction, int stringId = 0, int colour = 0);

 protected:
  void walkingAnimation() override;
  void updateWalking() override;
};

// Always tells the same boast, in some languages with a new number each time.
class GreyFishNPC : public TownsfolkNPC {
 public:
  GreyFishNPC(Level& level, double x, double y, int direction, int stringId = 0);

  static std::string boast();
  void heroInteractionStart() override { say(boast()); }
};
