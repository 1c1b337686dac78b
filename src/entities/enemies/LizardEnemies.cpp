#include "entities/enemies/LizardEnemies.h"

#include <utility>

#include "SoundSystem.h"
#include "entities/bullets/BulletsManager.h"
#include "levels/Level.h"
#include "sprites/enemies/LizardEnemySprites.h"

namespace {
using Look = LizardEnemySprite;
constexpr EnemyBody kBody{.size = {16, 14},
                          .contact = {1, -1, 14, 13},
                          .tiles = {0, 3, 16, 10},
                          .maxYVel = INFINITY,
                          .energy = 2,
                          .fliesInFront = false};
constexpr double kWalk = 1, kGravity = 0.8, kBeatenGravity = 0.2;
constexpr double kNearest = 48, kFarthest = 160;  // at which it spits
constexpr int kStandsFor = 32, kReloadsFor = 60;
}  // namespace

LizardEnemy::LizardEnemy(Level& level, double x, double y, int direction,
                         std::unique_ptr<LizardEnemySprite> look)
    : Enemy(level, x, y, direction) {
  appear(std::move(look), kBody);
  x_friction = 0.8, gravity_friction = 0;
  state(IS_STANDING_STATE, Look::stand)
      .stops()
      .enter([this] { stand_time = 0; })
      .step([this] { stand(); })
      .on(TURN_ACTION, IS_TURNING_STATE)
      .on(WALK_ACTION, IS_WALKING_STATE)
      .on(AIM_ACTION, IS_AIMING_STATE);
  state(IS_TURNING_STATE, Look::turn)
      .enter([this] { MOVE_ASAP = true, HAS_SEEN_HERO = false; })
      .turnsAbout()
      .then(IS_STANDING_STATE);
  state(IS_WALKING_STATE, Look::walk)
      .falls(kGravity)
      .step([this] { xVel = kWalk * forward(), stopAtPathEnds(); })
      .then(IS_STANDING_STATE);
  state(IS_AIMING_STATE, Look::aim)
      .enter([this] { HAS_SEEN_HERO = true, attack_counter = kReloadsFor; })
      .playsOut()
      .then(IS_TOSSING_STATE);
  state(IS_TOSSING_STATE, Look::toss)
      .enter([this] { spit(getMidXPos() + 4 * forward(), throwSpeed(2, 2.5)); })
      .playsOut()
      .then(IS_STANDING_STATE);
  blinkOutState(Look::hurt).holds().falls(kBeatenGravity);
  start(IS_STANDING_STATE);
}

void LizardEnemy::stand() {
  if (std::exchange(MOVE_ASAP, false)) return perform(WALK_ACTION);
  const double ahead = heroAhead();
  if (HAS_SEEN_HERO ? ahead < 0 : ++stand_time >= kStandsFor) return perform(TURN_ACTION);
  if (attack_counter-- >= 0) return;
  HAS_SEEN_HERO = false;
  if (kNearest < ahead && ahead < kFarthest) perform(AIM_ACTION);
}

FireLizardEnemy::FireLizardEnemy(Level& level, double x, double y, int direction)
    : LizardEnemy(level, x, y, direction, std::make_unique<FireLizardEnemySprite>()) {}

void FireLizardEnemy::spit(double x, double shotXVel) {
  level.bulletsManager->pushBullet(FireballBulletSprite, x, yPos + 2, shotXVel);
}

IceLizardEnemy::IceLizardEnemy(Level& level, double x, double y, int direction)
    : LizardEnemy(level, x, y, direction, std::make_unique<IceLizardEnemySprite>()) {}

void IceLizardEnemy::spit(double x, double shotXVel) {
  SoundSystem::PlaySound("ice_dragon_shoot");
  level.bulletsManager->pushBullet(SnowballBulletSprite, x, yPos, shotXVel);
}
