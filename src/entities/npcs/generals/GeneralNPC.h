#pragma once

#include "entities/npcs/WalkingActorNPC.h"

// One of the four who lead the tin army. They ignore the cat, and know neither love nor questions.
class GeneralNPC : public WalkingActorNPC {
 public:
  void setEmotionParticle(int kind) override;
  int getBalloonYOffset() const override { return -32; }

 protected:
  GeneralNPC(Level& level, double x, double y, int direction, int stringId);

  void standingAnimation() override;

  Point glimpseAt[2] = {{1, -4}, {15, -4}};  // where a shock shows, by his direction
};
