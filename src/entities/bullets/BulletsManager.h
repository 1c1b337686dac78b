#pragma once

#include "entities/bullets/Bullet.h"
#include "levels/ObjectList.h"

// The shots in a room. Each new one takes the next place in turn, whatever that still holds.
class BulletsManager {
 public:
  explicit BulletsManager(Level& level);
  ~BulletsManager() { bullets.removeAll(); }

  static constexpr int bulletsAmount = 128;
  ObjectList<Bullet> bullets;  // also those that wait

  // Friction is a factor on the speed.
  Bullet& pushBullet(const BulletKind& kind, double x, double y, double xVel = 0, double yVel = 0,
                     double friction = 1, const OwnNumbers& own = {});
  // The same behind everything else in the layer.
  Bullet& pushBackBullet(const BulletKind& kind, auto... values) {
    Bullet& bullet = pushBullet(kind, values...);
    Utils::world->setChildIndex(*bullet.sprite, 0);
    return bullet;
  }
  Bullet& createComet(double x, double y);  // a big or a small one

  void update();
  void updateScreenPositions(const ScreenCamera& camera);

 private:
  int lastUsedBullet = 0;  // the next place
};
