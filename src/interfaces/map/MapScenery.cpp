/*
 * Keeps pictures in the order they were added and passes each one to the camera with its place on
 * the page.
 */
#include "interfaces/map/MapScenery.h"

#include "interfaces/map/MapCamera.h"
#include "sprites/GameSprite.h"

void MapScenery::updateScreenPosition(const MapCamera& camera) {
  for (const auto& [picture, at] : pictures_) {
    camera.place(*picture, at);
    // A GameSprite takes a further step of its own, after the camera has placed it.
    if (auto* sprite = dynamic_cast<GameSprite*>(picture.get())) sprite->updateScreenPosition();
  }
}

Image& MapScenery::add(const MapPiece& piece) {
  Image& image = add<Image>(piece.at, piece.picture);
  if (piece.size != Point{}) image.setWidth(piece.size.x), image.setHeight(piece.size.y);
  // Set after the size, so a mirrored piece ends with a scaleX of exactly -1.
  if (piece.mirrored) image.scaleX = -1;
  if (piece.upsideDown) image.scaleY = -1;
  return image;
}

Point& MapScenery::placeOf(const DisplayObject& picture) {
  // Finds by address, so the picture must be one that this same object keeps.
  return std::ranges::find(pictures_, &picture, [](const Standing& one) { return one.picture.get(); })->at;
}

DisplayObject& MapScenery::keep(std::unique_ptr<DisplayObject> picture, Container& layer, Point at) {
  picture->touchable = false;
  layer.addChild(*picture);
  // A deque that grows at its end leaves its elements where they are, so a reference from
  // placeOf() outlasts later additions.
  pictures_.push_back({std::move(picture), at});
  return *pictures_.back().picture;
}
