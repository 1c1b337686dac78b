/*
 * Draws a cloth in two layers, one in topWorld and one in backWorld, which takes its place on the
 * screen from the first. Of the two kinds only the checkered one looks for the hero, and it
 * completes the level when he touches it.
 */
#include "levels/collisions/SpotCollisions.h"

#include "entities/Hero.h"
#include "levels/Level.h"
#include "sprites/collisions/SpotCollisionSprites.h"

SpotCollision::SpotCollision(Level& level, double x, double y, std::unique_ptr<GameSprite> cloth)
    : Collision(level, x, y) {
  Utils::backWorld->addChild(backImage);
  show(std::move(cloth), Utils::topWorld);
}

void SpotCollision::destroy() {
  backImage.removeFromParent();
  Collision::destroy();
}

void SpotCollision::updateScreenPosition(const ScreenCamera& camera) {
  Collision::updateScreenPosition(camera);
  backImage.moveTo(sprite->x, sprite->y);
}

CheckeredSpotCollision::CheckeredSpotCollision(Level& level, double x, double y, int secret, int hidden)
    : SpotCollision(level, x, y, std::make_unique<CheckeredSpotCollisionSprite>(secret != 0)),
      IS_SECRET_EXIT(secret != 0) {
  aabb = {16, -16, 18, 16};
  // A hidden spot loses its pictures but not its box, so touching it still completes the level.
  sprite->visible = backImage.visible = hidden <= 0;
}

void CheckeredSpotCollision::checkEntitiesCollision() {
  // The hero gets the middle of the box, xPos + 16 + 9 = xPos + 25.
  if (touchesHero()) level.hero->levelComplete(xPos + aabb.x + aabb.width / 2, IS_SECRET_EXIT);
}

CatSpotCollision::CatSpotCollision(Level& level, double x, double y)
    : SpotCollision(level, x, y, std::make_unique<CatSpotCollisionSprite>()) {}
