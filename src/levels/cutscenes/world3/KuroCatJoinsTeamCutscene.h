#pragma once

#include "levels/cutscenes/Cutscene.h"

// Kuro takes his coins and joins the cats. So far the scene is over as soon as it begins.
class KuroCatJoinsTeamCutscene : public Cutscene {
 public:
  using Cutscene::Cutscene;
  void update() override { stateMachine.performAction(END_ACTION); }
};
