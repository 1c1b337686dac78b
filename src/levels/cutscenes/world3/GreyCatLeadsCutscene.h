#pragma once

#include "levels/cutscenes/StoryCutscene.h"

// A scene that wants the grey cat. He takes over from the water or the dark cat, who comes along as an actor.
class GreyCatLeadsCutscene : public StoryCutscene {
 protected:
  using StoryCutscene::StoryCutscene;
  void initState() override;
  void overState() override;

  NPC* otherCat = nullptr;  // there is none if any other cat is played
};
