/*
 * Ties an object's place in the room to its picture, which the camera's view of that place
 * positions on the screen.
 */
#include "levels/LevelObject.h"

#include "levels/Level.h"
#include "levels/cameras/ScreenCamera.h"

void LevelObject::destroy() {
  dead = true;
  if (sprite) sprite->destroy();
}

void LevelObject::updateScreenPosition(const ScreenCamera& camera) {
  if (!sprite) return;
  const Point place = camera.place(xPos, yPos);
  sprite->moveTo(place.x, place.y);
  sprite->updateScreenPosition();
}

void LevelObject::reset() { xPos = originalXPos, yPos = originalYPos; }

bool LevelObject::isInsideScreen() const {
  return level.camera->isInsideScreen({xPos, yPos, WIDTH, HEIGHT}, 48);
}

void LevelObject::show(std::unique_ptr<GameSprite> picture, Container* layer) {
  sprite = std::move(picture);
  // The move has emptied picture, so the layer gets the sprite from its new owner.
  layer->addChild(*sprite);
}
