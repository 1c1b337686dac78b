#include "levels/collisions/Collision.h"

#include "levels/Level.h"
#include "levels/cameras/ScreenCamera.h"

bool Collision::isInsideInnerScreen() const {
  return level.camera->isInsideScreen({xPos, yPos, WIDTH, HEIGHT}, -16);
}
