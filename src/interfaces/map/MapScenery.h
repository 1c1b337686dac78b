#pragma once

#include <deque>
#include <memory>

#include "TextureManager.h"
#include "Utils.h"
#include "platform/Container.h"
#include "platform/Image.h"

class MapCamera;

// A still picture on a page. Mirrored, it lies left of its place or above it.
struct MapPiece {
  PictureName picture;
  Point at;
  Point size = {};  // none: its own
  bool mirrored = false, upsideDown = false;
};

// Holds pictures that stand at their places on a page, and shows them where the camera sees them.
class MapScenery {
 public:
  virtual ~MapScenery() = default;

  virtual void updateScreenPosition(const MapCamera& camera);

 protected:
  // Each comes on top of what its layer holds.
  Image& add(const MapPiece& piece);
  template <class Picture, class... Arguments>
  Picture& add(Point at, Arguments&&... arguments) {
    return addOn<Picture>(*Utils::world, at, std::forward<Arguments>(arguments)...);
  }
  template <class Picture, class... Arguments>
  Picture& addOn(Container& layer, Point at, Arguments&&... arguments) {
    auto picture = std::make_unique<Picture>(std::forward<Arguments>(arguments)...);
    return static_cast<Picture&>(keep(std::move(picture), layer, at));
  }

  Point& placeOf(const DisplayObject& picture);

 private:
  DisplayObject& keep(std::unique_ptr<DisplayObject> picture, Container& layer, Point at);

  struct Standing {
    std::unique_ptr<DisplayObject> picture;
    Point at;
  };
  std::deque<Standing> pictures_;
};
