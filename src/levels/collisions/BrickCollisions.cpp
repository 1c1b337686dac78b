/*
 * Two bricks that differ in what affects them. The small one tests the hero in each collision
 * check and explodes when he runs or is shot into it. The big one reacts to tank bullets, which it
 * swallows with a shake of the camera while it stays whole; its explode is public, for callers
 * that want it gone.
 */
#include "levels/collisions/BrickCollisions.h"

#include "entities/Hero.h"
#include "entities/bullets/Bullet.h"
#include "levels/Level.h"
#include "sprites/collisions/BlockCollisionSprites.h"

SmallBrickCollision::SmallBrickCollision(Level& level, double x, double y, int look, bool topOnly)
    : BlockCollision(level, x, y, kSmall, topOnly || look == 1 ? TileCode::topOnly : TileCode::solid, {2, 0},
                     std::make_unique<SmallBrickCollisionSprite>()) {
  sprite->gfxHandleClip().gotoAndStop(look);
}

void SmallBrickCollision::checkEntitiesCollision() {
  const Hero& hero = *level.hero;
  if (dead || !hero.is(IS_RUNNING_STATE, IS_CANNON_SHOOT_STATE) || !touchesHero()) return;
  const Rectangle body = hero.getAABB();
  // Compares the two middles: a hero whose middle is left of the brick's must face right. One who
  // touches it while heading away breaks nothing.
  const bool isAtLeft = body.x + body.width / 2 < getMidXPos();
  if (hero.DIRECTION != (isAtLeft ? Entity::RIGHT : Entity::LEFT)) return;
  explode(true);
  level.headPound();
  level.freezeAction(8);
}

BigBrickCollision::BigBrickCollision(Level& level, double x, double y, bool topOnly, int look)
    : BlockCollision(level, x, y, kBig, topOnly ? TileCode::topOnly : TileCode::solid, {2, 0},
                     std::make_unique<HotBigBrickCollisionSprite>()) {
  sprite->gotoAndStop(HotBrickSprite::melt + look);
  sprite->gfxHandleClip().gotoAndStop(look == 0 ? 4 : 1);
}

bool BigBrickCollision::isBulletCollision(const Bullet& bullet) {
  return bullet.is(TankBulletSprite) && getAABB().intersects(bullet.getAABB());
}

void BigBrickCollision::bulletCollision(Bullet& bullet) {
  bullet.dead = true;
  level.camera->shake();
}
