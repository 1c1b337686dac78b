#pragma once

#include "entities/npcs/TownsfolkNPC.h"

// In IS_CUTSCENE_STATE he keeps his facing; in IS_DUST_STATE he is burnt, and smokes for ever.
class DragonSellerNPC : public TownsfolkNPC {
 public:
  DragonSellerNPC(Level& level, double x, double y, int direction, int stringId = 0);

  void update() override;
  void setScared();  // until his state changes
};
