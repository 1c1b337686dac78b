#include "levels/collisions/FenceExitCollision.h"

#include "SoundSystem.h"
#include "levels/cameras/ScreenCamera.h"
#include "sprites/collisions/ExitCollisionSprite.h"

FenceExitCollision::FenceExitCollision(Level& level, double x, double y, int flip, int dynamic, int invisible)
    : ExitCollision(level, x, y), ADJUST_POSITION_ASAP(dynamic > 0) {
  IS_SX_EXIT = flip <= 0;
  aabb = {IS_SX_EXIT ? 0.0 : -32.0, 0, 32, 16};
  initDoorId();
  show(std::make_unique<ExitCollisionSprite>(), Utils::backWorld);
  sprite->scaleX = IS_SX_EXIT ? 1 : -1;
  sprite->visible = invisible <= 0;
}

void FenceExitCollision::updateScreenPosition(const ScreenCamera& camera) {
  ExitCollision::updateScreenPosition(camera);
  if (!ADJUST_POSITION_ASAP) return;
  ADJUST_POSITION_ASAP = false;
  xPos = camera.xPos() + (IS_SX_EXIT ? 0 : camera.WIDTH);
}

void FenceExitCollision::exitSound() { SoundSystem::PlaySound("fence_exit"); }
