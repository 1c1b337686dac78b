#pragma once

#include "levels/cutscenes/StoryCutscene.h"

class BrownMoleNPC;

// The doorkeeper of the miners' own tavern lets in only miners, and the dark cat. Every other one he sends
// away, as often as it comes.
class MinersTavernCutscene : public StoryCutscene {
 public:
  static constexpr double kHeroX = 240;  // it begins here, and here the cat stops
  static constexpr double kLowerLane = 224;

  using StoryCutscene::StoryCutscene;
  void update() override;

 private:
  void initState() override;
  Script play() override;

  BrownMoleNPC* brownMole = nullptr;
};
