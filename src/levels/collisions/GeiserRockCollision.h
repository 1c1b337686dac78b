#pragma once

#include "game_utils/StateMachine.h"
#include "interfaces/TimedMove.h"
#include "levels/collisions/CarrierCollision.h"
#include "sprites/collisions/MachineCollisionSprites.h"

// A rock on a geyser. It rumbles, is thrown up by so many tiles (one at least), dances there and falls back.
// The column hurts.
class GeiserRockCollision : public HeroCarrierCollision {
 public:
  GeiserRockCollision(Level& level, double x, double y, double heightInTiles);

  StateMachine stateMachine;

  void destroy() override;
  void update() override;
  void checkEntitiesCollision() override;
  void updateScreenPosition(const ScreenCamera& camera) override;
  void reset() override;
  bool isInsideScreen() const override;  // its column

 protected:
  bool carries(const Hero& hero) const override;

 private:
  void downAnimation();
  void shakingAnimation(), rumble();
  void goingUpAnimation(), erupt();
  void upAnimation(), dance();
  void goingDownAnimation(), fall();
  void createBubble(double x, double y);
  double top() const { return originalYPos - GEISER_HEIGHT; }

  const double GEISER_HEIGHT;
  TimedMove rise;
  double yVel = 0;
  bool hasSettled = false;  // on the column, after it was tossed above it
  double geiserHeadYPos;
  double geiserYShift = 0;  // how far the column has drained away below the rock
  GeiserHeadCollisionSprite geiserHeadSprite;
  Image geiserBodyImage{"geiserBody"_sprite};
};
