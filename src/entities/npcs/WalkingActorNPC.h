#pragma once

#include "entities/npcs/NPC.h"

// Somebody on two legs whom scenes walk about. A walk pushes by `speed` in each update and settles at four
// times as much; a scene sets another speed after it has started the walk.
class WalkingActorNPC : public NPC {
 public:
  void update() override;

 protected:
  static constexpr double kFriction = 0.8;

  WalkingActorNPC(Level& level, double x, double y, int direction, int stringId);

  virtual void updateState();
  virtual void walkingAnimation();
  virtual double gravity() const { return kGravity; }
  void push() { xVel += forward() * speed; }
};
