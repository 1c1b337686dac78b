#pragma once

#include <memory>

#include "sprites/GameSprite.h"

class Level;
class ScreenCamera;

// A piece of a background. Its place counts within its layer: the layer scrolls, the piece does not.
class BackgroundElement {
 public:
  // Without a name it has no image. A width or height above 0 stretches the image to it.
  BackgroundElement(Level& level, double x, double y, std::string_view imageName, Container& container,
                    bool flipped = false, bool flippedVer = false, int width = -1, int height = -1);
  virtual ~BackgroundElement() = default;

  std::unique_ptr<Image> image;
  const double originalXPos, originalYPos;
  double xPos, yPos;
  double xVel = 0, yVel = 0;
  Container& container;

  virtual void update() {}
  virtual void updateScreenPosition(const ScreenCamera& camera);

 protected:
  // Puts a picture at the element's place, or so far from it.
  void place(DisplayObject& picture, double dx = 0, double dy = 0) const {
    picture.moveTo(std::floor(xPos + dx), std::floor(yPos + dy));
  }

  Level& level;
};

// An element that shows a sprite, in front of its image if it has one.
class SpriteElement : public BackgroundElement {
 public:
  SpriteElement(Level& level, double x, double y, Container& container, std::unique_ptr<GameSprite> sprite,
                std::string_view imageName = "");

  const std::unique_ptr<GameSprite> sprite;

  void updateScreenPosition(const ScreenCamera& camera) override;
};
