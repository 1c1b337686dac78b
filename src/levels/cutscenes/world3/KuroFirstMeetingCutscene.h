#pragma once

#include "levels/cutscenes/StoryCutscene.h"

// On the pass a stranger inspects the coins, and has to take them along.
class KuroFirstMeetingCutscene : public StoryCutscene {
 public:
  static constexpr double kBeginsAt = 296;  // from the right

  using StoryCutscene::StoryCutscene;
  void update() override;

 private:
  void initState() override;
  Script play() override;
  void overState() override;

  void takeCoins(const Entity& thief);
};
