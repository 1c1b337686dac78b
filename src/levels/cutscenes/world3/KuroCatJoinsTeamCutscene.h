#pragma once

#include "levels/cutscenes/StoryCutscene.h"

// Kuro is paid, which has never happened to him before, and joins the cats.
class KuroCatJoinsTeamCutscene : public StoryCutscene {
 public:
  using StoryCutscene::StoryCutscene;

 private:
  void initState() override;
  Script play() override;
  void overState() override;
};
