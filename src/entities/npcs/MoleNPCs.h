#pragma once

#include "entities/npcs/TownsfolkNPC.h"

// The miners of world 3.
class BrownMoleNPC : public TownsfolkNPC {
 public:
  BrownMoleNPC(Level& level, double x, double y, int direction, int stringId = 0);
};

// In one room it stands behind the scenery, and never turns there.
class GreyMoleNPC : public TownsfolkNPC {
 public:
  GreyMoleNPC(Level& level, double x, double y, int direction, int stringId = 0);
};
