#pragma once

#include "levels/cutscenes/StoryCutscene.h"

class CruiseBoatElement;
class NPC;

// From the headland the cat sees a cruise ship, far out. It goes on drifting there.
class BoatDistanceCutscene : public StoryCutscene {
 public:
  static constexpr double kBeginsAt = 896;

  using StoryCutscene::StoryCutscene;

  void update() override;

 private:
  void initState() override;
  Script play() override;
  void overState() override;

  NPC& makePlayedCat();

  NPC* catNPC = nullptr;
  CruiseBoatElement* cruiseBoat = nullptr;
  double highest_ = 0;  // that it rises
};
