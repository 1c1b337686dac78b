#include "levels/backgrounds/BackgroundElement.h"

BackgroundElement::BackgroundElement(Level& level, double x, double y, std::string_view imageName,
                                     Container& container, bool flipped, bool flippedVer, int width,
                                     int height)
    : originalXPos(x), originalYPos(y), xPos(x), yPos(y), container(container), level(level) {
  if (imageName.empty()) return;
  image = std::make_unique<Image>(PictureName(Sheet::background, imageName));
  const auto scale = [](bool mirrored, int size, double own) {
    return (mirrored ? -1 : 1) * (size > 0 && own > 0 ? size / own : 1);
  };
  image->scaleX = scale(flipped, width, image->picture.width);
  image->scaleY = scale(flippedVer, height, image->picture.height);
  container.addChild(*image);
}

void BackgroundElement::updateScreenPosition(const ScreenCamera&) {
  if (image) place(*image);
}

SpriteElement::SpriteElement(Level& level, double x, double y, Container& container,
                             std::unique_ptr<GameSprite> shown, std::string_view imageName)
    : BackgroundElement(level, x, y, imageName, container), sprite(std::move(shown)) {
  container.addChild(*sprite);
}

void SpriteElement::updateScreenPosition(const ScreenCamera&) {
  place(*sprite);
  sprite->updateScreenPosition();
}
