#pragma once

#include "levels/collisions/Critter.h"

// A bird flies off the screen, and glides back some seconds later unless the hero is on its spot.
// A cutscene directs it by forcing its states; IS_CHIRPING_STATE and IS_OFF_STATE are only for that.
class BirdCollision : public Critter {
 public:
  // A tame one never leaves by itself. A scripted one does not turn or walk away either, leaves slowly to the
  // left, and does not come back.
  static constexpr int kWild = 0, kTame = 1, kScripted = 2;

  BirdCollision(Level& level, double x, double y, double radius);

  int MODE;

  void update() override;
  void checkEntitiesCollision() override;
  bool isInsideInnerScreen() const override;

 private:
  void stand(), decide();
  void walk();
  void hop();
  void flyingAnimation(), fly();
  void outsideScreenAnimation(), stayAway();
  void landingAnimation(), land();
  void takeOff();
  void chirp();

  bool isOnGround;  // and not on a perch, where it neither pecks nor hops on landing
  double xVel = 0, yVel = 0;
  double flight = 0;  // the time of a flight, landing or take-off
  double landingXPos, fleeFromThis_xPos = 0;
  Point takeOffPos;
  bool isSomeEntityOnMySpot = false;
  int chirp_counter;
};
