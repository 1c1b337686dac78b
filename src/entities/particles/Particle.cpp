/*
 * Takes a particle through one update: friction, then speed, then the move of its kind, which
 * therefore sees the new place and may set dead. It also turns that place into one on the screen,
 * counted from the entity if there is one.
 */
#include "entities/particles/Particle.h"

#include "entities/Entity.h"
#include "levels/Level.h"
#include "levels/LevelData.h"
#include "sprites/particles/ParticleSprites.h"

void Particle::setEntity(Entity& other) {
  entity = &other;
  // The start stays in originalXPos and originalYPos and serves as the offset from the entity.
  xPos = yPos = 0;
}

void Particle::update() {
  if (!DO_NOT_UPDATE) {
    xVel *= friction, yVel *= friction;
    xPos += xVel, yPos += yVel;
  }
  if (moves) moves(*this);
}

void Particle::updateFreeze() {
  if (is(FireExplosionParticleSprite) || is(FireSmallExplosionParticleSprite)) playOut();
}

void Particle::updateScreenPosition(const ScreenCamera& camera) {
  Point place{xPos, yPos};
  if (entity && !is(BigEnergyParticleSprite))
    place = {entity->xPos + originalXPos + xPos, entity->yPos + originalYPos + yPos};
  place = camera.place(place.x, place.y);
  sprite->moveTo(place.x, place.y);
  sprite->updateScreenPosition();
}

bool Particle::lands(double below) const {
  return yVel > 0 &&
         level->levelData->getTileValueAt(xPos / Utils::TILE_WIDTH, (yPos + below) / Utils::TILE_HEIGHT) != 0;
}

bool Particle::bounce(double below) {
  const bool bounces = lands(below);
  if (bounces) yVel *= -0.8;
  return bounces;
}

bool Particle::isInSea() const { return Utils::SEA_LEVEL > 0 && yPos >= Utils::SEA_LEVEL; }

// With 29, 3 and 7 the first change comes on update 32, and the seventh, which ends it, on update
// 50.
void Particle::blinkOut(double updates, int period, int changes) {
  if (++counter1 <= updates || ++counter2 < period) return;
  counter2 = 0;
  sprite->visible = !sprite->visible;
  dead |= ++counter3 >= changes;
}
