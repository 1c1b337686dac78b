#include "levels/collisions/MushroomCollision.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/Chance.h"
#include "levels/Level.h"
#include "sprites/collisions/GroundCollisionSprites.h"

using MushroomLook = MushroomCollisionSprite;

MushroomCollision::MushroomCollision(Level& level, double x, double y, int type)
    : Collision(level, x, y), type(type), anim_start_frame(std::fmod(x, 2) == 0 ? 2 : 1) {
  WIDTH = HEIGHT = 16;
  aabb = {2, 2, 12, 8};
  show(std::make_unique<MushroomLook>(), Utils::topWorld);
  if (type > 0) sprite->gotoAndStop(MushroomLook::snowy);
}

void MushroomCollision::update() {
  if (++anim_counter == 60) anim_counter = 0, anim_start_frame = 3 - anim_start_frame;
  if (sprite->frame == MushroomLook::bounce && sprite->gfxHandleClip().isComplete())
    sprite->gotoAndStop(MushroomLook::stand);
  if (type > 0 && !isInsideScreen()) sprite->gotoAndStop(MushroomLook::snowy);
}

void MushroomCollision::checkEntitiesCollision() {
  Hero& hero = *level.hero;
  const bool isAbove = hero.getAABB().bottom() < getMidYPos();
  if (!hero.is(IS_FALLING_STATE, IS_FALLING_RUNNING_STATE) || !isAbove || !touchesHero()) return;
  hero.bounceCollision();
  if (sprite->frame == MushroomLook::snowy) blow();
  sprite->play(MushroomLook::bounce);
}

// Its snow flies off the way that the hero goes.
void MushroomCollision::blow() {
  SoundSystem::PlaySound("decoration_blown");
  const double side = level.hero->xVel < 0 ? -1.25 : 1.25;
  const int count = Chance::of(0.8) ? 3 : 4;
  for (int i = 0; i < count; ++i) {
    const double xVel = side * (0.5 * i + Chance::between(1, 2)), yVel = -Chance::between(2, 3);
    Particle& flake =
        level.particlesManager->pushParticle(SnowParticleSprite, xPos + 7, yPos + 6, xVel, yVel, 0.98);
    flake.clip().gotoAndStop(1 + i % 2);
  }
}

void MushroomCollision::updateScreenPosition(const ScreenCamera& camera) {
  Collision::updateScreenPosition(camera);
  if (sprite->frame == MushroomLook::stand) sprite->gfxHandleClip().gotoAndStop(anim_start_frame);
}
