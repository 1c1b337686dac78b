#pragma once

#include "entities/npcs/NPC.h"

// A cat that scenes direct, often as a double of the one that is played. They force its states, and then set
// what the state has reset: speed and gravity_friction. Without gravity it also passes through tiles.
class StoryCatNPC : public NPC {
 public:
  // Clips after those of CatClip. Only the grey cat has pictures for the first three.
  enum { sleepClip = 16, wakeUpClip, yawnClip };

  void update() override;
  void groundCollision() override { stateMachine.performAction(GROUND_COLLISION_ACTION); }
  void noGroundCollision() override { stateMachine.performAction(NO_GROUND_ACTION); }
  void unstun() override { stunHandler->unstun(); }

  void hop();  // one round of its walk, on the spot

 protected:
  StoryCatNPC(Level& level, double x, double y, int direction, int stringId);

  virtual void updateState();
  void turningAnimation() override;
  virtual void walkingAnimation();
  virtual void yawningAnimation();

  void pose(int clipNumber, double gravityFriction);  // starts a state that has a gravity of its own
  void fall();                                        // gravity and speed move it
  void collideIfHeavy();
  void walk(double gravityFactor, bool getsAhead = true);

  int backClip = 16;

 private:
  void runningAnimation();
  void finishHop();

  int run_drift_time = 0;  // a run starts on the spot
  bool IS_HOPPING = false;
  int LAST_FRAME_BEFORE_HOPPING = 0;
};
