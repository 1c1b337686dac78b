#pragma once

#include "entities/bullets/BulletsManager.h"
#include "entities/enemies/EnemiesManager.h"
#include "entities/particles/ParticlesManager.h"
#include "support/Ear.h"
#include "support/HeroRoom.h"

// A flat room for enemies and shots. The cat stands at 100, and sees at least as far as 250.
struct EnemyRoom : HeroRoom {
  explicit EnemyRoom(const std::string& objects = "") : HeroRoom(objects) { updates(60); }

  static constexpr double kWalkerY = 227;  // of one who stands on the ground

  template <class Kind>
  Kind& add(auto... arguments) {
    Kind& enemy = make<Kind>(arguments...);
    enemiesManager->enemies.push_back(enemy);
    return enemy;
  }
  int shots(const BulletKind& kind) const {
    int flying = 0;
    for (const Bullet& bullet : bulletsManager->bullets) flying += bullet.is(kind);
    return flying;
  }
  // The cat is on the enemy, so far to the right of its middle.
  void touch(Enemy& enemy, State doing = IS_STANDING_STATE, double aside = -4) {
    hero->stateMachine.setState(doing);
    hero->xPos = enemy.getMidXPos() - hero->WIDTH / 2 + aside;
    hero->yPos = enemy.getMidYPos() - hero->HEIGHT / 2;
    enemy.checkHeroCollisionDetection(*hero);
  }
  bool isHeroHurt() const { return hero->stunHandler->IS_STUNNED; }

  static constexpr int kBigCat = 1;
  Ear ear;
};
