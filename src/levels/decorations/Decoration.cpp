#include "levels/decorations/Decoration.h"

#include "levels/Level.h"

void Decoration::destroy() {
  for (const auto& image : images_) image->removeFromParent();
  LevelObject::destroy();
}

bool Decoration::isOutsideScreen() const {
  return !level.camera->getCameraOuterRect().intersects({xPos, yPos, WIDTH, HEIGHT});
}

Image& Decoration::addImage(const TextureRegion& picture, Container* layer) {
  Image& image = *images_.emplace_back(std::make_unique<Image>(picture));
  image.touchable = false;
  layer->addChild(image);
  return image;
}

void Decoration::play(int animation) { sprite->play(animation); }

void Decoration::swayByColumn() {
  if (column() % 2 == 0) clip().gotoAndPlay(2);
}
