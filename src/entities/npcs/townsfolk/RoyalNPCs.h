#pragma once

#include "entities/npcs/TownsfolkNPC.h"

struct SnowmanDecoration;

// Would never turn round for a cat.
class RoyalNPC : public TownsfolkNPC {
 public:
  RoyalNPC(Level& level, double x, double y, int direction, int stringId = 0);
};

// Stands, or as variant 1 rides up and down its path. It doesn't speak to a cat that runs, and keeps its
// first line until its snowman has burst.
class RoyalChildNPC : public TownsfolkNPC {
 public:
  RoyalChildNPC(Level& level, double x, double y, int direction, int stringId = 0, int variant = 0);

  void heroInteractionStart() override;
  void setAngry();  // until its next turn

 protected:
  bool isInteractionAllowed() const override;
  void updateState() override;

 private:
  void fetchSnowman();

  const SnowmanDecoration* snowman = nullptr;
  bool FETCH_SNOWMAN = true;
};
