/*
 * Moves a shot, lets it hit things and runs the deeds of its BulletKind on the way.
 * assignNewValues fills a used or waiting object anew; then update moves it, and the two collision
 * checks look for the hero or for enemies and objects, depending on IS_HELPER. Hits mostly just
 * set dead, and the owner takes the picture away afterwards, so a deed can still work with the
 * shot.
 */
#include "entities/bullets/Bullet.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/enemies/EnemiesManager.h"
#include "entities/enemies/GiantEnemy.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/Chance.h"
#include "game_utils/LevelItems.h"
#include "levels/Level.h"
#include "levels/LevelPhysics.h"
#include "levels/collisions/CollisionsManager.h"

namespace {
struct BulletSprite : GameSprite {
  explicit BulletSprite(const BulletKind& kind) {
    add({.frames = kind.frames, .at = {-kind.half, -kind.half}, .seconds = kind.seconds, .loop = kind.loop});
  }
};
}  // namespace

void BulletKind::reverse(Bullet& bullet) { bullet.xVel = -bullet.xVel; }
void BulletKind::end(Bullet& bullet) { bullet.dead = true; }

// The object is used again and again, so what the last shot changed has to be set here. The four
// own numbers are not touched; whoever calls this must set them.
void Bullet::assignNewValues(const BulletKind& kind, Point place, Point velocity, double friction) {
  kind_ = &kind;
  show(std::make_unique<BulletSprite>(kind), &kind == &CometBulletSprite ? Utils::topWorld : Utils::world);
  aabb = kind.box;
  aabbPhysics = kind.tileBox.empty() ? kind.box : kind.tileBox;
  IS_HELPER = kind.power > 0;
  if (IS_HELPER) POWER = kind.power;
  age = bounces = last_update = 0;
  life = kind.life;
  dead = IS_DISAPPEARING = AVOID_COLLISION_DETECTION = false;
  DIRECTION = LEFT;
  xPos = originalXPos = place.x, yPos = originalYPos = oldYPos = place.y;
  xVel = velocity.x, yVel = velocity.y;
  x_friction = y_friction = friction;
}

void Bullet::update() {
  xVel *= x_friction, yVel *= x_friction;
  oldYPos = yPos;
  xPos += xVel, yPos += yVel;

  ++age;
  // Gravity comes after the move and so counts from the next update on. The step deed follows and
  // can still change the speed.
  yVel += kind_->gravity;
  react(&BulletKind::step);
  if (life && age > life) blinkOut(age - life);
  // age is at least 1 here, so a last_update of 0 never matches.
  if (age == last_update || (kind_->endsOffScreen && !isInsideScreen())) dead = true;
  if (age > kind_->passesTiles) level.levelPhysics->collisionDetectionMap(*this);
}

void Bullet::react(BulletKind::Deed BulletKind::*deed) {
  // kind_ is null until the first assignNewValues, so the picture is asked for first. A kind
  // without this deed does nothing.
  if (sprite && kind_->*deed) (kind_->*deed)(*this);
}

// Four updates seen, two not.
void Bullet::blinkOut(int updates) {
  IS_DISAPPEARING = true;
  sprite->visible = updates % 6 < 4;
  // With a life of 120, blinking starts at age 121 and the shot is dead at age 142.
  if (updates >= 22) dead = true;
}

void Bullet::checkEntitiesCollision() {
  if (dead || IS_DISAPPEARING) return;
  IS_HELPER ? hitEnemies() : hitHero();
  if (!dead) react(&BulletKind::afterHits);
}

// A tank's shell goes through all but giants.
void Bullet::hitEnemies() {
  const bool isShell = is(TankBulletSprite);
  for (Enemy& enemy : level.enemiesManager->enemies) {
    // dead is tested for each enemy, so a common shot hits only the first one that it touches.
    if (dead || !enemy.getAABB().intersects(getAABB())) continue;
    if (isShell && enemy.energy > 0) level.camera->shake(8);
    enemy.bulletImpact(*this);
    dead = !isShell || dynamic_cast<GiantEnemy*>(&enemy);
  }
}

void Bullet::hitHero() {
  if (!level.hero->getAABB().intersects(getAABB())) return;
  // The shield helps only on the side the hero looks to. The shot's own deed follows in both
  // cases.
  if (LevelItems::IsEquipped(LevelItems::ITEM_SHIELD) && isHeroFacingBullet())
    level.particlesManager->shieldItemParticle(*level.hero, xPos, yPos);
  else
    level.hero->hurt(xPos, yPos, this);
  react(&BulletKind::hero);
}

bool Bullet::isHeroFacingBullet() const {
  const Hero& hero = *level.hero;
  return hero.DIRECTION == LEFT ? xPos <= hero.getMidXPos() : xPos >= hero.getMidXPos();
}

void Bullet::checkCollisionsCollision() {
  if (dead || IS_DISAPPEARING || !IS_HELPER) return;
  for (Collision& collision : level.collisionsManager->collisions) {
    if (!collision.isBulletCollision(*this)) continue;
    // This comes before bulletCollision, so a setDead(false) from there would still let a shell
    // fly on.
    setDead();
    collision.bulletCollision(*this);
  }
}

void Bullet::setDead(bool kill) {
  if (is(TankBulletSprite))
    last_update = kill ? age + 3 : 0;
  else
    dead = true;
}

void Bullet::bounce(double speed, SoundId sound) {
  SoundSystem::PlaySound(sound);
  yVel = -std::max(speed, 0.0);
  xVel *= 0.75;
}

Particle& Bullet::leave(const ParticleKind& effect) const {
  return level.particlesManager->pushParticle(effect, xPos, yPos);
}

void Bullet::fireBulletImpact() const {
  for (const int side : {-1, 1})
    if (Chance::of(0.75))
      level.particlesManager->pushBackParticle(FireSparkleParticleSprite, xPos, yPos,
                                               side * Chance::between(0, 1), -Chance::between(1, 2));
}

bool Bullet::isInsideScreen() const { return level.camera->isInsideScreen(getAABBPhysics(), 8); }

void Bullet::updateScreenPosition(const ScreenCamera& camera) {
  sprite->scaleX = DIRECTION == LEFT ? 1 : -1;
  LevelObject::updateScreenPosition(camera);
}
