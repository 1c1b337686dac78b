#include "levels/collisions/LavaCollision.h"

#include "entities/Hero.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/Chance.h"
#include "levels/Level.h"
#include "sprites/collisions/LiquidCollisionSprites.h"

LavaCollision::LavaCollision(Level& level, double /*x*/, double y)
    : LiquidCollision(level, y, 8, "lava_tile_7"_sprite, makeLook<LavaCollisionSprite>) {
  Utils::IS_LAVA = true;
}

void LavaCollision::setOnTop() { Utils::topWorld->addChild(container); }

void LavaCollision::emitBubbles() {
  const ScreenCamera& camera = *level.camera;
  level.topParticlesManager->pushParticle(LavaSurfaceBubbleParticleSprite,
                                          camera.xPos() + Chance::between(0, camera.WIDTH), yPos);
  setOnTop();
}

void LavaCollision::splash() {
  level.particlesManager->pushParticle(SplashLavaParticleSprite, level.hero->getMidXPos(), yPos);
}

void LavaCollision::checkEntitiesCollision() {
  Hero& hero = *level.hero;
  const auto burn = [&] { hero.hurt(hero.getMidXPos(), hero.yPos + hero.HEIGHT, nullptr); };
  if (hero.IS_IN_WATER) {
    if (depthOfHero() >= -4) return burn();
    hero.setOutsideWater();
    if (!hero.IS_IN_WATER) splash();
  } else if (depthOfHero() > 4) {
    const bool wasStunned = hero.stunHandler->IS_STUNNED;
    if (!wasStunned) burn();
    hero.setInsideWater();
    splash();
    if (wasStunned) burn();
  }
}
