#pragma once

#include "game_utils/StateMachine.h"
#include "interfaces/TimedMove.h"
#include "levels/collisions/Collision.h"
#include "sprites/Assembly.h"

// A block of rock that slides up and down by so many tiles, and takes its cells along. It crushes a hero who
// is caught between it and the ground. It starts at its upper end, or if it `isDown` at its lower one.
class CrusherCollision : public Collision {
 public:
  CrusherCollision(Level& level, double x, double y, double width, double height, int isDown, int tiles);

  StateMachine stateMachine;

  void destroy() override;
  void update() override;
  void checkPostUpdateEntitiesCollision() override;
  void updateScreenPosition(const ScreenCamera& camera) override;
  void reset() override;
  bool isInsideScreen() const override;  // where it strikes

 private:
  void initImages();
  void slideOn(bool isDownwards);
  void land();
  void setCollisionValues();
  void pressDown();
  void turnBack();

  const bool startsDown;
  const double travel, top;  // in pixels
  TimedMove slide;
  Assembly container;
};
