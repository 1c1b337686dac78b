#include "levels/collisions/FenceExitCollision.h"

#include <algorithm>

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
  // Rooms are drawn for a view of 320 pixels. In a narrower one the exit begins outside, or who comes in
  // would stand in it and leave at once.
  constexpr int kUsualWidth = 320;
  const double outside = std::max(kUsualWidth - camera.WIDTH, 0) / 2.0;
  xPos = camera.xPos() + (IS_SX_EXIT ? -outside : camera.WIDTH + outside);
}

void FenceExitCollision::exitSound() { SoundSystem::PlaySound("fence_exit"); }
