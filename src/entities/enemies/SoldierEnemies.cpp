/*
 * Three kinds of soldier share the standing, walking and turning states that the SoldierEnemy
 * constructor builds. Each subclass then asks for the walking state again to add to it, or adds
 * nothing, and calls start() last, once its graph is complete. The counters of the tin and fire
 * soldiers advance only in the walking state, so a guard neither hops nor sprays until something
 * makes it walk.
 */
#include "entities/enemies/SoldierEnemies.h"

#include "entities/bullets/BulletsManager.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/Chance.h"
#include "levels/Level.h"
#include "sprites/enemies/SoldierEnemySprites.h"

namespace {
using Look = SoldierEnemySprite;
constexpr double kPace = 1, kTankPace = 0.75;
constexpr int kAttackDelay = 120, kSpraysFor = 92, kSparkEvery = 16, kSmokesAt = 15, kCoolsFor = 61;

State postOf(int ai) { return ai == SoldierEnemy::kPatrol ? IS_WALKING_STATE : IS_STANDING_STATE; }
}  // namespace

SoldierEnemy::SoldierEnemy(Level& level, double x, double y, int direction, bool patrols,
                           std::unique_ptr<SoldierEnemySprite> look, double pace)
    : TinEnemy(level, x, y, direction) {
  appear(std::move(look), kWalkerBody);
  state(IS_STANDING_STATE, Look::stand).halts().on(WALK_ACTION, IS_WALKING_STATE);
  state(IS_WALKING_STATE, Look::walk)
      .halts()
      .enter([this, pace] { stride(0), speed = pace, x_friction = 0.8; })
      .step([this] {
        xVel = speed * forward();
        stride(0.2);
        turnAtPathEnds();
      })
      .on(STOP_ACTION, IS_STANDING_STATE);
  // Turning leads back to the post. One built without patrol that is made to walk therefore stands
  // again after its first turn.
  const State post = patrols ? IS_WALKING_STATE : IS_STANDING_STATE;
  state(post).turnsAtWalls();
  state(IS_TURNING_STATE, Look::turn).halts().turnsAbout().then(post);
  knockOutState(Look::hurt);
}

TinSoldierEnemy::TinSoldierEnemy(Level& level, double x, double y, int direction, int ai)
    : SoldierEnemy(level, x, y, direction, ai == kPatrol, std::make_unique<TinSoldierEnemySprite>(), kPace),
      small_jump_counter(Chance::oneOf({60, 120})) {
  state(IS_WALKING_STATE)
      .when([this] { return small_jump_counter-- < 0 && speed >= kPace; }, HOP_ACTION, IS_HOPPING_STATE);
  state(IS_HOPPING_STATE)
      .halts()
      .enter([this] {
        yVel = -2, gravity_friction = 0.5;
        small_jump_counter = Chance::oneOf({60, 120, 180});
      })
      .step([this] { stride(0.4); })
      .lands(IS_WALKING_STATE);
  start(postOf(ai));
}

FireSoldierEnemy::FireSoldierEnemy(Level& level, double x, double y, int direction, int ai)
    : SoldierEnemy(level, x, y, direction, true, std::make_unique<FireSoldierEnemySprite>(), kPace) {
  // Patrol is passed as true for each ai, so a turn leads to walking even for a guard; only the
  // start below tells the two apart.
  state(IS_WALKING_STATE)
      .when([this] { return attack_counter++ > kAttackDelay; }, ATTACK_ACTION, IS_ATTACK_START_STATE);
  state(IS_ATTACK_START_STATE, Look::attackStart).stops().playsOut().then(IS_ATTACKING_STATE);
  state(IS_ATTACKING_STATE, Look::attack)
      .holds()
      .stops()
      .step([this] { spray(); })
      .lasts(kSpraysFor)
      .then(IS_ATTACK_END_STATE);
  state(IS_ATTACK_END_STATE, Look::attack)
      .holds()
      .stops()
      .enter([this] { attack_counter = 0; })
      .at(kSmokesAt, [this] { smokeParticles(); })
      .lasts(kCoolsFor)
      .then(IS_WALKING_STATE);
  start(postOf(ai));
}

void FireSoldierEnemy::spray() {
  // Changes between frames 1 and 2 every three updates.
  hold(Look::attack, 1 + state_time / 3 % 2);
  // Sparks fly when state_time is 1, 17, 33, 49, 65 and 81, which makes six in the 92 updates of
  // the attack.
  if (state_time % kSparkEvery != 1) return;
  playSoundInView("fire_shoot");
  // Each spark leans left or right by the same 0.3 and flies up at 2 to 2.5.
  const Point way{Chance::oneOf({-0.3, 0.3}), -Chance::between(2, 2.5)};
  level.bulletsManager->pushBullet(FirePlantBulletSprite, xPos + 8, yPos, way.x, way.y);
}

void FireSoldierEnemy::smokeParticles() const { level.particlesManager->smokeOut(*this); }

TankSoldierEnemy::TankSoldierEnemy(Level& level, double x, double y, int direction, int ai)
    : SoldierEnemy(level, x, y, direction, ai == kPatrol, std::make_unique<TankSoldierEnemySprite>(),
                   kTankPace) {
  start(postOf(ai));
}
