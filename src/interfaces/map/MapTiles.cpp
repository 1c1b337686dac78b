/*
 * Builds the ground of a page from its records and moves it as a single container.
 */
#include "interfaces/map/MapTiles.h"

#include "TextureManager.h"
#include "Utils.h"
#include "interfaces/map/MapCamera.h"
#include "interfaces/map/MapTileArt.h"

MapTiles::MapTiles(const std::vector<GenericScript>& records) {
  for (const GenericScript& tile : records) {
    // The container refers to the images, so they sit in a deque, where growth doesn't move them.
    Image& image = images.emplace_back(PictureName(Sheet::hud, mapTileKinds().at(tile.type).picture));
    image.moveTo(tile.x, tile.y);
    // A mirrored tile ignores the recorded width.
    image.scaleX = tile.rotation == 1 ? -1 : rounded(tile.width) / image.picture.width;
    image.scaleY = tile.ai == 1 ? -1 : rounded(tile.height) / image.picture.height;
    container.addChild(image);
  }
  Utils::backWorld->addChild(container);
}

void MapTiles::updateScreenPosition(const MapCamera& camera) { camera.place(container, {}); }
