#pragma once

#include "levels/cutscenes/StoryCutscene.h"

class BrownMoleNPC;
class GreyMoleNPC;

// Two miners guard the end of the street, where it rains stones, and send the cat to the tavern. They do so
// as often as it comes.
class WorkersCutscene : public StoryCutscene {
 public:
  static constexpr double kHeroX = 1712;  // it begins here, and here the cat stops
  static constexpr double kUpperStreet = 208;

  using StoryCutscene::StoryCutscene;
  void update() override;

 private:
  void initState() override;
  Script play() override;

  GreyMoleNPC* greyMole = nullptr;
  BrownMoleNPC* brownMole = nullptr;
};
