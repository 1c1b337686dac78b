#pragma once

#include "levels/LevelObject.h"

// A prop that touches nobody.
class Decoration : public LevelObject {
 public:
  using LevelObject::LevelObject;

  int level_index = -1;  // its place in LEVEL_DECORATION_ITEMS, if it is of a kind that can hold a coin

  void destroy() override;
  bool isOutsideScreen() const;  // by 32 pixels or more

 protected:
  // A still picture besides the sprite, in front of a layer. It goes when the decoration goes.
  Image& addImage(const TextureRegion& picture, Container* layer);

  GameMovieClip& clip() const { return sprite->gfxHandleClip(); }
  void play(int animation);  // from its beginning
  void mirror(bool flip) { sprite->scaleX = flip ? -1 : 1; }

  int column() const { return xPos / Utils::TILE_WIDTH; }
  void swayByColumn();  // neighbours lean in turns

 private:
  std::vector<std::unique_ptr<Image>> images_;
};
