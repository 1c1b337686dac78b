#pragma once

#include "entities/npcs/cats/FightingCatNPCs.h"

// The big cat, who breaks things. Injured, he stands bent and shivers now and then.
class RuVeruCatNPC : public FightingCatNPC {
 public:
  enum { eatClip = 19, hissClip, injuredClip };

  RuVeruCatNPC(Level& level, double x, double y, int direction, int stringId = 0, bool isInjured = false);

  // Lunges to that point, where the blow lands with IS_HITTING_END_STATE. Then he stands where he was.
  void hitTarget(double x, double y);
  void hiss() { playClip(hissClip); }  // until his state changes

 protected:
  void updateState() override;
  void standingAnimation() override;
  void walkingAnimation() override;

 private:
  void hit();
  void recoil();
  void shiver();

  const bool isInjured;
  double restX = 0;
};
