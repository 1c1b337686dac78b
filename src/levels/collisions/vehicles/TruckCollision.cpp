/*
 * Moves a truck by a velocity set from outside and lets a spring trail behind it. The distance
 * between xPos and the spring's end, oldXPos, tilts the body one way and the cab the other.
 */
#include "levels/collisions/vehicles/TruckCollision.h"

#include "entities/Entity.h"

TruckCollision::TruckCollision(Level& level, double x, double y, int direction)
    : Mechanism(level, x, y), DIRECTION(direction), oldXPos(x) {
  WIDTH = 112;
  attach(container, Utils::topWorld);
  // With the pivot in the middle, a negative scaleX mirrors the truck on the spot.
  container.pivotX = WIDTH / 2;
  const struct {
    DisplayObject& picture;
    Point at;
  } pieces[] = {{gearSprite, {-20, 0}},      {backWheelsImage, {37, 48}}, {bottomImage, {1, 39}},
                {bodyImage, {0, 0}},         {sxWheelImage, {2, 43}},     {dxWheelImage, {43, 43}},
                {driversContainer, {0, 10}}, {headImage, {48, 10}},       {lightImage, {73, 39}}};
  for (const auto& [picture, at] : pieces) {
    attach(picture, &container);
    picture.moveTo(at.x, at.y);
  }
  lightImage.alpha = 0.3;
}

void TruckCollision::update() {
  // Only xVel fades, by a fifth an update, so whoever drives the truck has to keep renewing it.
  xVel *= 0.8;
  xPos += xVel, yPos += yVel;
  engineSpringForce = (engineSpringForce + 0.05 * (xPos - oldXPos)) * 0.7;
  oldXPos += engineSpringForce;
  lightImage.alpha = ++counter1 / 2 % 2 ? 0.2 : 0.3;
  gear_frame_speed = (gear_frame_speed + std::abs(xVel * 0.00125)) * 0.98;
  gearSprite.turnBy(gear_frame_speed);
}

void TruckCollision::updateScreenPosition(const ScreenCamera& camera) {
  place(container, camera, xPos, yPos);
  container.scaleX = DIRECTION == Entity::LEFT ? -1 : 1;
  const double lean = std::clamp(xPos - oldXPos, -1.5, 1.5);
  // A lean of 1.5 puts the body at 1 and the cab at 8.
  gearSprite.y = bodyImage.y = std::floor(lean);
  driversContainer.y = headImage.y = std::floor(10 - lean);
}
