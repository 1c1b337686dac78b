// Things that are thrown or dropped at the hero.
#include "SoundSystem.h"
#include "entities/bullets/Bullet.h"
#include "entities/particles/ParticlesManager.h"
#include "levels/Level.h"

namespace {
void glanceOff(Bullet& b) {
  BulletKind::reverse(b);
  b.blinkOutFromNow();
}

void burst(Bullet& b) {
  b.leave(EnemyHurtParticleSprite);
  b.dead = true;
}

void smashVase(Bullet& b) {
  SoundSystem::PlaySound("coconut_bullet_impact");
  burst(b);
}

void sinkSlowly(Bullet& b) {
  if (b.isInSea()) b.yVel *= 0.75;
}

void destroyEgg(Bullet& b) {
  if (!b.isInSea()) SoundSystem::PlaySound("egg_impact");
  b.level.particlesManager->eggExplosion(b.xPos, b.yPos);
  b.dead = true;
}

void stomp(Bullet& b) {
  b.yVel = -3;
  SoundSystem::PlaySound("ground_stomp");
  b.level.camera->shake(2);
}

// From the second wall it drops through the floor.
void countWalls(Bullet& b) {
  BulletKind::reverse(b);
  if (++b.bounces < 2) return;
  b.xVel = 0, b.yVel += 2;
  b.AVOID_COLLISION_DETECTION = true;
}
}  // namespace

constinit const BulletKind BaseballBulletSprite{
    .frames = "baseballBulletSpriteAnim_"_sprite,
    .half = 6,
    .box = {-3.5, -3.5, 7, 6.5},
    .gravity = 0.1,
    .life = 90,
    .passesTiles = 31,
    .ground = [](Bullet& b) { b.bounce(3 - 0.5 * ++b.bounces, "ground_impact"_sound); },
    .hero = glanceOff,
};

constinit const BulletKind BoneBulletSprite{
    .frames = "boneBulletSpriteAnim_"_sprite,
    .half = 12,
    .box = {-6, -6, 12, 12},
    .gravity = 0.1,
    .life = 90,
    .passesTiles = 16,
    .ground = [](Bullet& b) { b.bounce(3, "seed_impact"_sound); },
    .hero = glanceOff,
};

constinit const BulletKind VaseBulletSprite{
    .frames = "vaseBulletSpriteAnim_"_sprite,
    .half = 8,
    .box = {-6, -6, 12, 12},
    .gravity = 0.1,
    .endsOffScreen = false,
    .ground = smashVase,
    .hero = burst,
};

constinit const BulletKind EggBulletSprite{
    .frames = "eggHelperStandAnim_"_sprite,
    .half = 16,
    .seconds = {0.2, 0.2, 0.2, 0.2},
    .box = {-5, -5, 10, 10},
    .gravity = 0.1,
    .step = sinkSlowly,
    .ground = destroyEgg,
    .hero = destroyEgg,
};

constinit const BulletKind SpikedBulletSprite{
    .frames = "spikedBulletSpriteAnim_"_sprite,
    .half = 12,
    .box = {-6, -6, 12, 12},
    .gravity = 0.1,
    .step = [](Bullet& b) { b.yVel = std::min(b.yVel, b.bounces < 2 ? 2.0 : 4.0); },
    .ground = stomp,
    .wall = countWalls,
    .hero = burst,
};
