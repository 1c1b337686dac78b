#pragma once

#include "levels/cutscenes/StoryCutscene.h"
#include "levels/worlds/Rails.h"
#include "platform/Image.h"

class ShinjiCatNPC;

// On the train the big cat tells of his friend, though not all. Then the cats see their stop, and leap.
class TrainTripCutscene : public StoryCutscene {
 public:
  using StoryCutscene::StoryCutscene;
  void update() override;
  void updateScreenPosition(const ScreenCamera& camera) override;
  void destroy() override;

 private:
  void initState() override;
  Script play() override;
  void overState() override;

  static Script::Wait runToEdge(Entity& cat);
  static void leap(Entity& cat);

  ShinjiCatNPC* shinjiNPC = nullptr;
  Rails rails{level};
  Image catRockImage{"cat_rock_bg_1"_background};
  double catRockXPos = Utils::WIDTH;
};
