// What harms an enemy: touches, shots, and the flight that ends it.
#include "SoundSystem.h"
#include "entities/BigCatHero.h"
#include "entities/Easings.h"
#include "entities/bullets/Bullet.h"
#include "entities/enemies/Enemy.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/Chance.h"
#include "game_utils/LevelItems.h"
#include "levels/Level.h"

void Enemy::checkHeroCollisionDetection(Hero& hero) {
  if (!isTouchedBy(hero)) return;
  // The mask makes an attack only in water, unless the kind of enemy allows it on land.
  const bool dives =
      LevelItems::IsEquipped(LevelItems::ITEM_SCUBA_MASK) && (hero.IS_IN_WATER || allowScubaMaskAttack());
  const bool isAttack = isChargedBy(hero) || dives || hero.isInsideVehicle();
  // Not getMidXPos(), which is the left edge of some.
  const Point centre{xPos + WIDTH / 2.0, yPos + HEIGHT / 2.0};
  if (isAttack)
    hero.attack(centre.x, centre.y, *this);
  else
    hero.hurt(centre.x, centre.y, this);
  // Asked after the blow above, so a hero whose game is over no longer knocks the enemy out.
  if (!hero.is(IS_GAME_OVER_STATE)) hit(hero.getMidXPos(), hero.getMidYPos(), isAttack);
}

bool Enemy::canTouch(const Hero& hero) const {
  if (dead || is(IS_HIT_STATE, IS_DEAD_STATE) || isIn(&EnemyState::harmless_)) return false;
  // A stunned hero passes through until the stun has counted to 10.
  return !hero.stunHandler->IS_STUNNED || hero.stunHandler->stun_counter_1 >= 10;
}

bool Enemy::isTouchedBy(const Hero& hero) const {
  return canTouch(hero) && hero.getAABB().intersects(getAABB());
}

bool Enemy::isChargedBy(const Hero& hero) const {
  return dynamic_cast<const BigCatHero*>(&hero) &&
         hero.is(IS_RUNNING_STATE, IS_JUMPING_STATE, IS_FALLING_RUNNING_STATE, IS_HOPPING_STATE) &&
         allowCatAttack();
}

bool Enemy::isTargetable() const { return !dead && !isIn(&EnemyState::shotproof_) && isInsideInnerScreen(); }

void Enemy::bulletImpact(const Bullet& bullet) {
  // One without energy takes no more shots, so a second bullet cannot knock it out again.
  if (energy > 0 && !isIn(&EnemyState::shotproof_)) takeShot(bullet);
}

void Enemy::takeShot(const Bullet& bullet) {
  energy -= bullet.POWER;
  // With an energy of 2, a shot of power 1 makes it blink and the next one calls hit(). That call
  // names no source, so the blow counts as coming from 0, 0.
  if (energy <= 0) {
    hit();
  } else {
    SoundSystem::PlaySound("enemy_hurt_bullet");
    BULLET_HIT_FLAG = true;
    bullet_hit_counter = 0;
  }
  level.particlesManager->hurtImpactParticle(*this, bullet.xPos, bullet.yPos);
}

void Enemy::blinkAfterShot() {
  // Blinks for 28 updates. The 29th clears the flag and passes 0, a time at which the sprite is
  // shown.
  BULLET_HIT_FLAG = ++bullet_hit_counter < 29;
  blink(BULLET_HIT_FLAG ? bullet_hit_counter : 0);
}

void Enemy::hit(double sourceX, double sourceY, bool) {
  if (!is(IS_HIT_STATE)) SoundSystem::PlaySound(hurtSound());
  // Stored before HIT_ACTION, because entering the hit state may already compute the arc from it.
  hit_source_x = sourceX, hit_source_y = sourceY;
  if (!isIn(&EnemyState::invulnerable_)) perform(HIT_ACTION);
  counter1 = 0;
  BULLET_HIT_FLAG = false;
  // The blow may have come while a blink had hidden it.
  sprite->visible = true;
}

EnemyState& Enemy::knockOutState(int clip) {
  state(IS_DEAD_STATE).enter([this] { dead = true; });
  return state(IS_HIT_STATE, clip)
      .enter([this] {
        setHitVariables();
        setZeroVelocity();
      })
      .step([this] { flyAway(); })
      .then(IS_DEAD_STATE);
}

// There is no arc and no flash here: the blinking runs for its fixed time, and its end leads to
// death.
EnemyState& Enemy::blinkOutState(int clip) {
  state(IS_DEAD_STATE).enter([this] { dead = true; });
  return state(IS_HIT_STATE, clip).stops().blinksOut().then(IS_DEAD_STATE);
}

// It looks at where the blow came from.
void Enemy::setHitVariables() {
  // 16 stands twice to come up half the time.
  const auto distance = [] { return Chance::oneOf({16.0, 16.0, 24.0, 8.0}); };
  DIRECTION = hit_source_x > getMidXPos() ? RIGHT : LEFT;
  t_hurt_start = {xPos, yPos};
  // Backwards and up: a blow from the right turns it right, so from xPos 100 a distance of 16
  // takes it to 84.
  t_hurt_diff = {-forward() * distance(), -distance()};
  t_hurt_tick = 0;
  t_hurt_time = Chance::oneOf({0.25, 0.35, 0.45});
}

void Enemy::flyAway() {
  // The arc sets the position, and this keeps gravity from building up meanwhile.
  setZeroVelocity();
  t_hurt_tick = std::min(t_hurt_tick + 1 / 60.0, t_hurt_time);
  // Where a kind leaves the time at 0, it stays in place and the flight ends in its first step.
  if (t_hurt_time > 0) {
    xPos = Easings::easeOutSine(t_hurt_tick, t_hurt_start.x, t_hurt_diff.x, t_hurt_time);
    yPos = Easings::easeOutBack(t_hurt_tick, t_hurt_start.y, t_hurt_diff.y, t_hurt_time, 3);
  }
  // Ends 0.05 seconds, or three updates, before the arc is complete: one of 0.25 seconds lasts
  // about 12 updates.
  if (t_hurt_tick < t_hurt_time - 0.05) return;
  flash();
  perform(END_ACTION);
}

void Enemy::flash() { level.particlesManager->pushParticle(EnemyHurtParticleSprite, xPos + 8, yPos + 8); }
