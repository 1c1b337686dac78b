/*
 * Blocks the way with solid cells until a vehicle or a shell bursts it. Both ways lead to burst(),
 * which empties the cells and sets IS_DESTROYED, so that neither can happen twice. A crate on top
 * of others is then dead, while one on the ground shows a wreck that smoulders in update().
 */
#include "levels/collisions/vehicles/ArmoredCrateCollision.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/Chance.h"
#include "levels/Level.h"
#include "levels/collisions/vehicles/VehicleCollision.h"
#include "levels/collisions/vehicles/Wreckage.h"
#include "sprites/collisions/barriers/BarrierSprites.h"

ArmoredCrateCollision::ArmoredCrateCollision(Level& level, double x, double y, int stacked)
    : BlockCollision(level, x, y, kBig, TileCode::solid, {2, 0},
                     std::make_unique<ArmoredCrateCollisionSprite>()),
      IS_ON_TOP_OF_OTHER_CRATES(stacked != 0) {}

void ArmoredCrateCollision::update() {
  if (IS_DESTROYED && !dead) Wreckage::smoulder(level, counter1, {getMidXPos(), yPos + HEIGHT});
}

void ArmoredCrateCollision::checkEntitiesCollision() {
  if (IS_DESTROYED || !level.hero->vehicleCollision || !touchesHero()) return;
  burst();
  level.hero->vehicleCollision->addForce(-2);
}

bool ArmoredCrateCollision::isBulletCollision(const Bullet& bullet) {
  return !IS_DESTROYED && Wreckage::isShellOn(bullet, *this);
}

void ArmoredCrateCollision::burst() {
  SoundSystem::PlaySound("crate");
  IS_DESTROYED = true;
  level.camera->shake(3);
  clearTileValue();
  level.particlesManager->createWoodCrateExplosion(xPos, yPos, WIDTH, HEIGHT);
  level.topParticlesManager->createSmallBrickExplosion(getMidXPos(), getMidYPos(), true);
  // An upper crate leaves no wreck, and it must not use up a turn of destroyed_frame.
  dead = IS_ON_TOP_OF_OTHER_CRATES;
  if (dead) return;
  static_cast<BreakableSprite&>(*sprite).showBroken(destroyed_frame);
  // The value goes 1, 2, 1 and so on. It is shared, so crates that burst one after another look
  // different.
  destroyed_frame = 3 - destroyed_frame;
  // With the pivot at WIDTH the mirrored picture covers the same pixels as before.
  if (Chance::of(0.5)) sprite->scaleX = -1, sprite->pivotX = WIDTH;
}
