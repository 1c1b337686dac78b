/*
 * Keeps a fixed ring of shots, so that none has to be made during play. pushBullet fills the next
 * place, and update moves each shot that has a picture, checks its hits and frees it if it is
 * dead.
 */
#include "entities/bullets/BulletsManager.h"

#include "game_utils/Chance.h"
#include "levels/Level.h"

BulletsManager::BulletsManager(Level& level) {
  for (int i = 0; i < bulletsAmount; ++i) bullets.push_back(level.make<Bullet>());
}

Bullet& BulletsManager::pushBullet(const BulletKind& kind, double x, double y, double xVel, double yVel,
                                   double friction, const OwnNumbers& own) {
  Bullet& bullet = *bullets[lastUsedBullet];
  lastUsedBullet = (lastUsedBullet + 1) % bulletsAmount;
  bullet.assignNewValues(kind, {x, y}, {xVel, yVel}, friction);
  // This must follow assignNewValues, which leaves the own numbers of the last shot in place.
  bullet.own() = own;
  return bullet;
}

Bullet& BulletsManager::createComet(double x, double y) {
  Bullet& comet = pushBullet(CometBulletSprite, x, y);
  comet.clip().gotoAndStop(Chance::oneOf({1, 2}));
  comet.updateScreenPosition(*comet.level.camera);
  return comet;
}

void BulletsManager::update() {
  // A deed may push new shots during this loop; those in later places get their first update in
  // the same pass.
  for (Bullet& bullet : bullets) {
    if (!bullet.sprite) continue;
    bullet.update();
    bullet.checkEntitiesCollision();
    bullet.checkCollisionsCollision();
    if (bullet.dead) bullet.removeSprite();
  }
}

void BulletsManager::updateScreenPositions(const ScreenCamera& camera) {
  for (Bullet& bullet : bullets)
    if (bullet.sprite) bullet.updateScreenPosition(camera);
}
