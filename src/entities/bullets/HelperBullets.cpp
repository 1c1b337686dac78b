// Shots on the hero's side.
#include "entities/bullets/Bullet.h"
#include "entities/particles/ParticlesManager.h"
#include "levels/Level.h"

namespace {
void smoulder(Bullet& b) {
  if (b.age % 3 == 0)
    b.level.particlesManager->pushBackParticle(FireBallBigBulletParticleSprite, b.xPos, b.yPos);
}

void discharge(Bullet& b) {
  b.dead = true;
  for (const int side : {1, -1}) {
    const Particle& spark = b.level.particlesManager->pushParticle(ElectroParticleSprite, b.xPos + 2 * side,
                                                                   b.yPos, 2 * side, -1, 0.8);
    spark.sprite->scaleX = side, spark.sprite->scaleY = -1;
  }
}

void dischargeInSea(Bullet& b) {
  if (b.isInSea()) discharge(b);
}

void bounceAsSeed(Bullet& b) {
  const double speed = 3 - 0.5 * ++b.bounces;
  b.bounce(speed, speed < 0 ? SoundId() : "seed_impact"_sound);
}

// foo1: how far it has spun, in frames. It hits to the end, also while it blinks.
void flyAsSeed(Bullet& b) {
  constexpr int kBlinks = 240, kGone = 300;
  b.foo1 = std::fmod(b.foo1 + 0.1 * std::hypot(b.xVel, b.yVel), 4);
  b.clip().gotoAndStop(1 + static_cast<int>(b.foo1));
  b.DIRECTION = b.xVel > 0 ? Entity::RIGHT : Entity::LEFT;
  if (b.isInSea(4) && Utils::IS_LAVA) {
    b.dead = true;
    b.fireBulletImpact();
  } else if (b.isInSea(4)) {
    bounceAsSeed(b);
    b.yVel = 0;
  }
  b.yVel = std::min(b.yVel + 0.2, 8.0);
  if (b.age >= kBlinks) b.sprite->visible = (b.age - kBlinks) % 6 < 4;
  if (b.age >= kGone) b.dead = true;
}

// foo1: 0 for one that is blown into the air, else it lives under water.
void drift(Bullet& b) {
  const bool isSunk = b.yPos > Utils::SEA_LEVEL;
  const bool isFar = std::hypot(b.xPos - b.originalXPos, b.yPos - b.originalYPos) > 56;
  if (b.foo1 == 0 ? isFar || (Utils::SEA_LEVEL > 0 && isSunk) : !isSunk) b.dead = true;
}
}  // namespace

constinit const BulletKind TankBulletSprite{
    .frames = "fireBallBigBulletSpriteAnim_"_sprite,
    .half = 12,
    .box = {-12, -12, 24, 24},
    .power = 20,
    .passesTiles = BulletKind::kForEver,
    .step = smoulder,
};

constinit const BulletKind ThunderHelperBulletSprite{
    .frames = "thunderHelperBulletSpriteAnim_"_sprite,
    .half = 8,
    .box = {-4, -7, 8, 9},
    .power = 2,
    .step = dischargeInSea,
    .ground = discharge,
};

constinit const BulletKind SeedHelperBulletSprite{
    .frames = "seedHelperBulletSpriteAnim_"_sprite,
    .half = 8,
    .box = {-3, -3, 6, 5},
    .power = 1,
    .step = flyAsSeed,
    .ground = bounceAsSeed,
};

constinit const BulletKind BubbleHelperBulletSprite{
    .frames = "bubbleHelperBulletSpriteAnim_"_sprite,
    .half = 4,
    .box = {-4, -4, 8, 8},
    .tileBox = {-1, -1, 2, 2},
    .power = 0.5,
    .endsOffScreen = false,
    .step = drift,
    .ground = BulletKind::end,
    .wall = BulletKind::end,
    .ceiling = BulletKind::end,
};
