/*
 * Brings the view to the hero in one of three ways: at once, at a limited speed, or by a growing
 * part of the remaining way. The last kind shares a multiplier that entering sets to 0 and step
 * raises, so step must run once a frame.
 */
#include "levels/cameras/behaviours/CenteredBehaviours.h"

#include "entities/Hero.h"
#include "levels/Level.h"
#include "levels/collisions/vehicles/VehicleCollision.h"

namespace {
constexpr double kScrollSpeed = 3;
constexpr double kMultiplierStep = 0.005;
constexpr double kClimb = 48;
}  // namespace

void CenteredHorScrollBehaviour::updateBehaviour(ScreenCamera& camera) {
  camera.x = level.hero->getMidXPos() - camera.HALF_WIDTH;
}

void CenteredVerScrollBehaviour::updateBehaviour(ScreenCamera& camera) {
  const double target = level.hero->getMidYPos() - camera.HALF_HEIGHT + y_shift;
  camera.y += std::clamp(target - camera.y, -kScrollSpeed, kScrollSpeed);
}

int ProgressiveBehaviour::step(double way) {
  // Uses the multiplier before raising it, so the first frame stands still. A way of 90 at 0.05
  // gives 4.5, cut to 4; the rest stays in the way measured next frame.
  const int pixels = static_cast<int>(way * multiplier);
  multiplier = std::min(1.0, multiplier + kMultiplierStep);
  return pixels;
}

void CenteredProgressiveHorScrollBehaviour::updateBehaviour(ScreenCamera& camera) {
  // Without a vehicle the pointer is null and the hero itself is followed.
  const LevelObject* followed = level.hero->vehicleCollision;
  if (!followed) followed = level.hero;
  const double center = followed->xPos + followed->WIDTH * 0.5;
  camera.x += step(center - camera.HALF_WIDTH + x_shift - camera.xPos());
}

double CenteredProgressiveVerScrollBehaviour::wayToHero(const ScreenCamera& camera) const {
  return level.hero->getMidYPos() - camera.HALF_HEIGHT + y_shift - camera.y;
}

void CenteredProgressiveVerScrollBehaviour::updateBehaviour(ScreenCamera& camera) {
  camera.y += step(wayToHero(camera));
}

void GoingDownTheStairsVerScrollBehaviour::enterBehaviour(ScreenCamera& camera) {
  ProgressiveBehaviour::enterBehaviour(camera);
  MAX_HERO_Y = level.hero->yPos;
  IS_GOING_UP = false;
}

void GoingDownTheStairsVerScrollBehaviour::updateBehaviour(ScreenCamera& camera) {
  const double way = wayToHero(camera);
  // Called even when the pixels go unused, so that the pace keeps growing while the view waits.
  const int pixels = step(way);
  const double heroY = level.hero->yPos;
  if (IS_GOING_UP) {
    camera.y += pixels;
    if (std::abs(way) > 1) return;
    IS_GOING_UP = false;
    MAX_HERO_Y = heroY;
  } else if (heroY < MAX_HERO_Y - kClimb) {
    IS_GOING_UP = true;
    // Starts the way up from standstill. With the lowest place at 300, a jump to 260 leaves the
    // view alone, and 251 sets it going until it is within a pixel of its goal.
    multiplier = 0;
  } else if (heroY >= MAX_HERO_Y) {
    camera.y += pixels;
    MAX_HERO_Y = heroY;
  }
}
