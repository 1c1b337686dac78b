#include "entities/enemies/CrowEnemy.h"

#include "entities/bullets/BulletsManager.h"
#include "levels/Level.h"
#include "sprites/enemies/CrowEnemySprite.h"

namespace {
using Look = CrowEnemySprite;
constexpr EnemyBody kBody{.contact = {2, 0, 12, 11}, .tiles = {1, 0, 14, 13}, .maxXVel = 2, .screenInset = 0};
constexpr double kSpeed = 0.8;
constexpr int kEggDelay = 180, kLaysAt = 10, kLaysFor = 41;
}  // namespace

CrowEnemy::CrowEnemy(Level& level, double x, double y, int direction, int firstEggDelay)
    : Enemy(level, x, y, direction), firstEggDelay_(firstEggDelay) {
  appear(std::make_unique<Look>(), kBody);
  gravity_friction = 0;
  const auto wave = [this] { bob(4, 0.1); };
  state(IS_FLYING_STATE, Look::fly)
      .step(wave)
      .step([this] { fly(); })
      .turnsAtWalls()
      .on(SHOOT_ACTION, IS_SHOOTING_STATE);
  state(IS_TURNING_STATE, Look::turn).halts().step(wave).turnsAbout().then(IS_FLYING_STATE);
  state(IS_SHOOTING_STATE, Look::shoot)
      .step([this] { xVel *= 0.95; })
      .at(kLaysAt, [this] { layEgg(); })
      .step(wave)
      .lasts(kLaysFor)
      .then(IS_FLYING_STATE);
  knockOutState(Look::hurt);
  start(IS_FLYING_STATE);
}

// At the end of its path it drifts on while it turns.
void CrowEnemy::fly() {
  turnAtPathEnds();
  xVel = kSpeed * forward();
  trail_.update();
  if (shooting_counter-- >= 0) return;
  shooting_counter = kEggDelay;
  if (isInsideScreen()) perform(SHOOT_ACTION);
}

void CrowEnemy::layEgg() {
  level.bulletsManager->pushBackBullet(EggBulletSprite, getMidXPos(), getMidYPos());
}

void CrowEnemy::reset() {
  Enemy::reset();
  shooting_counter = firstEggDelay_;
}
