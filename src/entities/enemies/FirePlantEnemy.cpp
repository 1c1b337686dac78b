/*
 * Runs the plant as two loops that begin and end in standing: one winds up, shakes and shoots, the
 * other hides, waits underground and comes out again. stand() chooses between them on every step,
 * and asks about the hero first, so a near hero always wins over a due shot. isHeroClose() serves
 * both that choice and the wait underground, and a bullet that strikes asks for the same hiding
 * action.
 */
#include "entities/enemies/FirePlantEnemy.h"

#include "entities/Hero.h"
#include "entities/bullets/BulletsManager.h"
#include "entities/particles/ParticlesManager.h"
#include "levels/Level.h"
#include "sprites/enemies/FirePlantEnemySprite.h"

namespace {
using Look = FirePlantEnemySprite;
constexpr int kStandsFor = 180, kShakesFor = 60, kHidesFor = 180;
constexpr double kClose = 64;
constexpr Point kSpit{0.75, -2.5};
}  // namespace

FirePlantEnemy::FirePlantEnemy(Level& level, double x, double y, int direction)
    : Enemy(level, x, y, direction) {
  appear(std::make_unique<Look>(),
         {.contact = {1, -1, 14, 13}, .tiles = {0, 3, 16, 10}, .fliesInFront = false});
  Utils::topWorld->addChild(*sprite);
  state(IS_STANDING_STATE, Look::stand)
      .step([this] { stand(); })
      .on(SHOOT_ACTION, IS_SHOOTING_START_STATE)
      .on(HIDE_ACTION, IS_HIDING_STATE);
  state(IS_SHOOTING_START_STATE, Look::windUp).playsOut().then(IS_SHAKING_STATE);
  state(IS_SHAKING_STATE, Look::shake).lasts(kShakesFor).then(IS_SHOOTING_STATE);
  state(IS_SHOOTING_STATE, Look::shoot)
      .atFrame(2, [this] { shootBullets(); })
      .playsOut()
      .then(IS_STANDING_STATE);
  state(IS_HIDING_STATE, Look::hide)
      .atFrame(3, [this] { throwUp(DirtParticleSprite); })
      .playsOut()
      .then(IS_HIDDEN_STATE);
  // Both conditions must hold in the same step: after 180 steps it still stays down for as long as
  // the hero is close.
  state(IS_HIDDEN_STATE, Look::hidden)
      .until([this] { return state_time >= kHidesFor && !isHeroClose(); })
      .then(IS_UNHIDING_STATE);
  state(IS_UNHIDING_STATE, Look::unhide)
      .enter([this] { throwUp(DirtParticleSprite); })
      .playsOut()
      .then(IS_STANDING_STATE);
  // These states are described above; this adds to them what the three have in common.
  for (const State safe : {IS_HIDING_STATE, IS_HIDDEN_STATE, IS_UNHIDING_STATE})
    state(safe).harmless().shotproof();
  blinkOutState(Look::hurt).holds().shotproof();
  start(IS_STANDING_STATE);
}

void FirePlantEnemy::stand() {
  fidget({2, 3});
  if (isHeroClose())
    perform(HIDE_ACTION);
  else if (state_time >= kStandsFor)
    perform(SHOOT_ACTION);
}

void FirePlantEnemy::shootBullets() {
  playSoundNearView("fire_bullet");
  // The two shots mirror each other: x speeds of -0.75 and 0.75, both starting upwards at 2.5.
  for (const int side : {-1, 1})
    level.bulletsManager->pushBullet(FirePlantBulletSprite, getMidXPos(), yPos, side * kSpit.x, kSpit.y);
}

// A hero well below does not count: with the plant at yPos 100, one at 123 can be close and one at
// 124 cannot.
bool FirePlantEnemy::isHeroClose() const {
  const Hero& hero = *level.hero;
  return hero.yPos < yPos + 24 && heroDistance() < kClose;
}

// Only standing is given a way out on this action, so a shot already being wound up has no such
// transition.
void FirePlantEnemy::bulletImpact(const Bullet& bullet) {
  Enemy::bulletImpact(bullet);
  perform(HIDE_ACTION);
}
