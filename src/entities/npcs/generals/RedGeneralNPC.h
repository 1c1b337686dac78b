#pragma once

#include "entities/npcs/generals/GeneralNPC.h"

// Iridium, the giant. The room shakes with each of his steps.
class RedGeneralNPC : public GeneralNPC {
 public:
  RedGeneralNPC(Level& level, double x, double y, int direction, int stringId = 0);

  int getBalloonYOffset() const override { return -48; }

  // A punch is held until his state changes.
  void punchA();
  void punchB();
  void setToKnees(bool shake, int frames);  // until IS_KNEE_STAND_UP_STATE
  void onStep();                            // a single step; then he stands

 protected:
  void updateState() override;
  void walkingAnimation() override;

 private:
  void punch(int clipNumber);
  void timeWalk(const std::array<double, 4>& seconds, bool loop);
  void stride();
  void footfall();
  void jitter();

  bool quakeJustOnce = true;  // a foot is about to come down
  bool ONE_STEP = false;
  bool isShake = false;  // for counter2 more updates, around the x in counter3
};
