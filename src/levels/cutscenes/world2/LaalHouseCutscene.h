#pragma once

#include <deque>

#include "interfaces/panels/cutscenes/TapestryCutscenePanel.h"
#include "levels/cutscenes/StoryCutscene.h"

class ShinjiCatNPC;

// Laal takes the cats in. They eat, hear the legend of the stone before her grandmother's tapestry, and are
// sent for three peppers.
class LaalHouseCutscene : public StoryCutscene {
 public:
  using StoryCutscene::StoryCutscene;
  void update() override;
  void updateScreenPosition(const ScreenCamera& camera) override;
  void destroy() override;

 private:
  void initState() override;
  Script play() override;
  void overState() override;

  Script::Wait laalWalksIn();
  Script::Wait emptyBowl();
  void layTable(bool isLaid);
  void showTapestry(bool isShown);
  void unrollTapestry();
  void tell(int page);

  ShinjiCatNPC* shinjiNPC = nullptr;
  Image foodTile1{"food_tile_1"_sprite}, foodTile2{"food_tile_1"_sprite};
  std::deque<Image> bowls;
  TapestryCutscenePanel tapestryPanel;
  int tapestry_delay = 0;  // frames for which it has been shown
  double tapestry_xPos = 0, tapestry_xVel = 0;
};
