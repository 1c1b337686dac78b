#pragma once

#include "states/fading/LevelCard.h"

// After a won level: what was found, and the time, which blinks if it is a record. It is made before the win
// is saved.
class LevelCompleteFadeState : public LevelCard {
 public:
  LevelCompleteFadeState();
  void updateState(Game& game) override;

  GameText perfectText;

 private:
  bool isReadyToCover() override { return ++progression > 2; }
  bool hasHeldLongEnough() const override;

  int progression = 0, record_counter1 = 0;
};
