#pragma once

#include <vector>

#include "levels/cutscenes/StoryCutscene.h"

class BackgroundElement;
class Enemy;
class NPC;

// The grey cat comes to complain about the noise of the crash, and is knocked out from behind. It is all
// that happens in its room.
class IntroCrashSiteCutscene : public StoryCutscene {
 public:
  using StoryCutscene::StoryCutscene;

  void update() override;

 private:
  void initState() override;
  Script play() override;
  void overState() override;

  std::vector<Enemy*> guard() const;  // the soldiers next to the yellow general
  void startleGeneral(State state);

  NPC *yellowGeneralNPC = nullptr, *blueGeneralNPC = nullptr;
  std::vector<Enemy*> soldiers;
  std::vector<BackgroundElement*> flyingBoats;
  bool areBoatsDrifting_ = false;
};
