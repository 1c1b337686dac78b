/*
 * Gets the hero aboard in two timed moves: a jump into the hatch, then, after a wait inside, a
 * rise to the seat. The derived class starts its own turning on in startHeroInteraction() and
 * watches HERO_PROGRESSION to learn when the cat is seated.
 */
#include "levels/collisions/vehicles/VehicleCollision.h"

#include "entities/Hero.h"
#include "levels/Level.h"

VehicleCollision::VehicleCollision(Level& level, double x, double y) : Mechanism(level, x, y) {
  attach(getInSprite, Utils::world);
}

void VehicleCollision::checkEntitiesCollision() {
  if (!is(IS_READY_STATE) || level.hero->vehicleCollision || !touchesHero()) return;
  level.hero->setVehicle(this);
  startHeroInteraction();
}

void VehicleCollision::startHeroInteraction() {
  IS_ON = true;
  HERO_PROGRESSION = kJumpingIn;
  startHeroMove(CatClip::fall, hatch, 0.25);
}

void VehicleCollision::startHeroMove(int clip, Point goal, double seconds) {
  level.hero->play(clip);
  heroFrom_ = {level.hero->xPos, level.hero->yPos};
  // The goal is fixed here, so the vehicle must not move until the cat has arrived.
  heroTo_ = {xPos + goal.x, yPos + goal.y};
  heroMove_ = {seconds};
}

void VehicleCollision::checkPostUpdateEntitiesCollision() {
  if (!IS_ON || !is(IS_TURNING_ON_STATE)) return;
  if (HERO_PROGRESSION == kInside) {
    HERO_PROGRESSION = kRising;
    return startHeroMove(CatClip::stand, seat, 0.5);
  }
  const bool hasArrived = heroMove_.advance();
  level.hero->xPos = heroMove_.between(heroFrom_.x, heroTo_.x);
  if (HERO_PROGRESSION == kJumpingIn) {
    level.hero->yPos = heroMove_.between(heroFrom_.y, heroTo_.y);
    // This counts only after the arrival, on top of whatever the derived class adds to counter1.
    if (hasArrived && counter1++ > 30) HERO_PROGRESSION = kInside;
  } else {
    level.hero->yPos = heroMove_.between(heroFrom_.y, heroTo_.y, Easings::easeOutBack);
    if (hasArrived) HERO_PROGRESSION = kSeated;
  }
}
