#pragma once

#include "levels/collisions/CarrierCollision.h"
#include "levels/collisions/PlatformTrack.h"

// A platform that rolls along its track to the side on which the hero stands. Without a level track it stays.
class RedPlatformCollision : public HeroCarrierCollision {
 public:
  RedPlatformCollision(Level& level, double x, double y);

  void destroy() override;
  void update() override;
  void checkEntitiesCollision() override { checkHero(); }
  void updateScreenPosition(const ScreenCamera& camera) override;
  void reset() override;

 private:
  void press(int side);
  void roll();
  void turnGear();

  PlatformTrack track;
  RedPlatformCollisionSprite spriteDX;  // the right half
  WoodGearCollisionSprite woodGear;
  int pressedSide = 0;  // -1 left, 1 right
  double xxPos;         // with its fraction
  double xVel = 0;
  double gearFrame = 0;
};
