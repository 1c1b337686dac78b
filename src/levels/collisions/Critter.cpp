/*
 * Common parts of small animals: looks, facing, a pause of random length, and a test for the
 * hero's approach. standingAnimation() must run before idle(), which counts down the pause it has
 * drawn.
 */
#include "levels/collisions/Critter.h"

#include "entities/Hero.h"
#include "game_utils/Chance.h"
#include "levels/Level.h"

Critter::Critter(Level& level, double x, double y, double radius, int direction,
                 std::unique_ptr<GameSprite> look)
    : Mechanism(level, x, y), DIRECTION(direction) {
  RADIUS = radius;
  aabb = {-48, -32, 96, 64};
  show(std::move(look));
}

void Critter::updateScreenPosition(const ScreenCamera& camera) {
  Mechanism::updateScreenPosition(camera);
  poses().scaleX = -forward();
}

int Critter::forward() const { return DIRECTION == Entity::LEFT ? -1 : 1; }

void Critter::standingAnimation() {
  play(1);
  counter1 = Chance::between(60, 180);
}

void Critter::turningAnimation() {
  DIRECTION = DIRECTION == Entity::LEFT ? Entity::RIGHT : Entity::LEFT;
  perform(END_ACTION);
}

bool Critter::idle() {
  if (clip().isComplete()) {
    // The first frame gets a new length in each round, so that the movement doesn't look
    // mechanical.
    clip().setFrameDuration(0, Chance::between(1, 3));
    play(1);
  }
  return --counter1 <= 0;
}

// It sees the hero's next step coming.
bool Critter::isHeroNear(Point place) const {
  return level.hero->getAABB().intersects(
      {place.x + aabb.x - level.hero->xVel, place.y + aabb.y, aabb.width, aabb.height});
}
