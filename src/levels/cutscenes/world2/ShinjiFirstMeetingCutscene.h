#pragma once

#include "levels/cutscenes/StoryCutscene.h"

class ShinjiCatNPC;

// In the harbour the cats look for a boat, and find Shinji, who has one. It leads on to the sea.
class ShinjiFirstMeetingCutscene : public StoryCutscene {
 public:
  static constexpr double kBeginsAt = 248;

  using StoryCutscene::StoryCutscene;

 private:
  void initState() override;
  Script play() override;
  void overState() override;

  Script::Wait lookOut();
  Script::Wait leapAshore();

  ShinjiCatNPC* shinjiNPC = nullptr;
};
