/*
 * Keeps a block's cells in the level's tile map filled while it stands, and empties them when it
 * breaks.
 */
#include "levels/collisions/BlockCollision.h"

#include "SoundSystem.h"
#include "entities/particles/ParticlesManager.h"
#include "levels/Level.h"
#include "levels/LevelData.h"

BlockCollision::BlockCollision(Level& level, double x, double y, int size, int code, Point reach,
                               std::unique_ptr<GameSprite> picture)
    : Collision(level, x, y) {
  WIDTH = HEIGHT = size;
  // Relative to the block: a size of 16 and a reach of {1, 2} give 18 by 20 from (-1, -2).
  aabb = {-reach.x, -reach.y, size + 2 * reach.x, size + 2 * reach.y};
  fill(code);
  show(std::move(picture), Utils::topWorld);
}

void BlockCollision::fill(int code) {
  level.levelData->setTileValueToArea({xPos, yPos, WIDTH, HEIGHT}, code);
}

void BlockCollision::explode(bool immediate) {
  SoundSystem::PlaySound("brick_destroyed");
  dead = true;
  level.camera->shake(3);
  // The cells are the level's, not the block's, and would go on stopping the hero.
  clearTileValue();
  level.topParticlesManager->createSmallBrickExplosion(xPos + 8, yPos + 8, immediate);
}
