/*
 * Makes a light circle a siren by swinging it sideways on a sine and changing its place among the
 * children of Utils::world. setOn starts and stops it, update moves the angle and the flicker, and
 * updateScreenPosition turns the angle into a place.
 */
#include "levels/collisions/AlarmCollision.h"

#include <numbers>

#include "game_utils/Chance.h"
#include "sprites/collisions/barriers/BarrierSprites.h"

using std::numbers::pi;

AlarmCollision::AlarmCollision(Level& level, double x, double y) : Mechanism(level, x, y) {
  WIDTH = HEIGHT = 16;
  show(std::make_unique<AlarmCollisionSprite>());
  attach(light_image, Utils::world);
  light_image.pivotX = std::trunc(light_image.width() / 2), light_image.pivotY = 1;
  setOn(false);
}

void AlarmCollision::setOn(bool on) {
  IS_ON = light_image.visible = on;
  if (!on) return hold(1);
  play(1);
  // A random start, so that several sirens do not circle in step.
  light_image_sin = Chance::phase();
  counter1 = 0;
}

void AlarmCollision::update() {
  if (!IS_ON) return;
  if (++counter1 % 2 == 0) light_image.visible = !light_image.visible;
  light_image_sin = std::fmod(light_image_sin + 0.125, kTurn);
}

void AlarmCollision::updateScreenPosition(const ScreenCamera& camera) {
  Mechanism::updateScreenPosition(camera);
  light_image.moveTo(sprite->x + 8 + std::trunc(std::sin(light_image_sin) * 20), sprite->y);
  // In this half of the turn the light goes from right to left, from +20 to -20.
  const bool isBehind = pi / 2 <= light_image_sin && light_image_sin < 3 * pi / 2;
  // Taken out first, so that it does not count in the index of the sprite. With that at 5, adding
  // at 5 puts the light behind it, and at 6 in front.
  light_image.removeFromParent();
  Utils::world->addChildAt(light_image, Utils::world->indexOf(*sprite) + !isBehind);
}
