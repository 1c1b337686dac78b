/*
 * Watches a water surface at yPos and answers those who cross it with a splash. Bullets and
 * enemies are judged by their last move, from oldYPos to yPos. The hero is judged by his depth and
 * his IS_IN_WATER flag, which is switched here as well. Waves and container belong to
 * LiquidCollision; this class chooses their look and keeps them behind the rest of topWorld.
 */
#include "levels/collisions/WaterCollision.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/bullets/BulletsManager.h"
#include "entities/enemies/EnemiesManager.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/Chance.h"
#include "levels/Level.h"
#include "sprites/collisions/LiquidCollisionSprites.h"

// The x is ignored, as only the height of the surface matters to the base.
WaterCollision::WaterCollision(Level& level, double /*x*/, double y, int type)
    : LiquidCollision(level, y, 16, type == 0 ? "water_tile_5"_sprite : "water_tile_35"_sprite,
                      makeLook<WaterCollisionSprite>),
      type(type) {}

void WaterCollision::emitBubbles() {
  const ScreenCamera& camera = *level.camera;
  // They start 4 pixels below the lower edge of the screen, so nobody sees them appear.
  level.particlesManager->createClusterBubbles(camera.xPos() + Chance::between(0, camera.WIDTH),
                                               camera.y + camera.HEIGHT + 4);
}

// The ground before the hero stands in front of the waves.
void WaterCollision::updateScreenPosition(const ScreenCamera& camera) {
  LiquidCollision::updateScreenPosition(camera);
  Utils::topWorld->setChildIndex(container, 0);
}

void WaterCollision::splash(ParticlesManager& particles, double x) {
  particles.pushParticle(type == 0 ? SplashParticleSprite : SplashPinkParticleSprite, x, yPos);
}

void WaterCollision::checkEntitiesCollision() {
  checkHero();
  for (const Bullet& bullet : level.bulletsManager->bullets) {
    // The position of a bullet counts as its middle, so its edges lie half a height above and
    // below; that of an enemy counts as its top.
    if (!bullet.sprite || !isCrossedBy(bullet, -bullet.HEIGHT / 2, bullet.HEIGHT / 2)) continue;
    SoundSystem::PlaySound("water_splash");
    splash(*level.particlesManager, bullet.xPos);
  }
  for (const Enemy& enemy : level.enemiesManager->enemies) {
    if (!enemy.isWaterAllowed() || !isCrossedBy(enemy, 0, enemy.HEIGHT)) continue;
    if (enemy.WIDTH < 32) {
      splash(*level.particlesManager, enemy.getMidXPos());
      if (enemy.isInsideInnerScreen()) SoundSystem::PlaySound("water_splash");
    } else {
      // A wide enemy makes three splashes 24 pixels apart, in the top layer and without a sound.
      for (const int aside : {24, 0, -24}) splash(*level.topParticlesManager, enemy.getMidXPos() + aside);
    }
  }
}

// Going in counts by the lower edge and coming out by the upper one. With the surface at 100 and a
// height of 20, a move from 78 to 82 takes the lower edge from 98 to 102, so it goes in. A move of
// 16 pixels or more does not count.
bool WaterCollision::isCrossedBy(const Entity& entity, double top, double bottom) const {
  const double from = entity.oldYPos, to = entity.yPos;
  const bool goesIn = from + bottom < yPos && to + bottom >= yPos;
  const bool comesOut = from + top >= yPos && to + top < yPos;
  return (goesIn || comesOut) && std::abs(from - to) < 16;
}

// Between -4 and 4 nothing changes, so a hero who bobs at the surface does not switch to and fro
// with a splash each time.
void WaterCollision::checkHero() {
  Hero& hero = *level.hero;
  if (hero.IS_IN_WATER && depthOfHero() < -4) {
    hero.setOutsideWater();
    // The splash waits for the flag, because the call may leave the hero in the water.
    if (!hero.IS_IN_WATER) splash(*level.particlesManager, hero.getMidXPos());
  } else if (!hero.IS_IN_WATER && depthOfHero() > 4) {
    hero.setInsideWater();
    splash(*level.particlesManager, hero.getMidXPos());
  }
}
