#pragma once

#include "entities/npcs/TownsfolkNPC.h"

// The miners of world 3. One of them keeps a door, and asks in only the dark cat.
class BrownMoleNPC : public TownsfolkNPC {
 public:
  BrownMoleNPC(Level& level, double x, double y, int direction, int stringId = 0);

 protected:
  bool isInteractionAllowed() const override;
};

// In one room it stands behind the scenery, and never turns there.
class GreyMoleNPC : public TownsfolkNPC {
 public:
  GreyMoleNPC(Level& level, double x, double y, int direction, int stringId = 0);
};
