#pragma once

#include <deque>
#include <vector>

#include "levels/GenericScript.h"
#include "platform/Container.h"
#include "platform/Image.h"

class MapCamera;

// The ground of a page and all on it that never changes. It moves as one.
class MapTiles {
 public:
  explicit MapTiles(const std::vector<GenericScript>& records);

  Container container;

  void updateScreenPosition(const MapCamera& camera);

 private:
  std::deque<Image> images;
};
