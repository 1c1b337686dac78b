#pragma once

#include "levels/cutscenes/StoryCutscene.h"

class CageDecoration;

// The grey cat wakes up in a cage on the flying ship. RuVeru breaks both of them out, and is played from
// here on.
class PrisonEscapeCutscene : public StoryCutscene {
 public:
  using StoryCutscene::StoryCutscene;

 private:
  void initState() override;
  Script play() override;
  void overState() override;

  void breakOpen(CageDecoration& cage, Point bar, int flight);  // the bar flies to the left (-1) or right
  static Script::Wait stepOut(Entity& cat, double edge);

  CageDecoration *sxCage = nullptr, *dxCage = nullptr;  // the grey cat's, and RuVeru's
};
