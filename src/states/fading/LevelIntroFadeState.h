#pragma once

#include "states/fading/LevelCard.h"

// Before a level: its number and name, what was found there so far, and the best time.
class LevelIntroFadeState : public LevelCard {
 public:
  LevelIntroFadeState();
  static std::string numberOf(int level);  // "1-3"

  GameText levelTitleText;

 private:
  bool hasHeldLongEnough() const override;

  Image houseImage;
};
