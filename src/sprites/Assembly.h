#pragma once

#include <memory>
#include <vector>

#include "platform/Container.h"

// A picture that is put together of pieces, all seen at once. It holds them.
class Assembly : public Container {
 public:
  // In front of the others: put<Image>({16, 0}, "canyon_tile_2"_sprite)
  template <class Piece, class... Arguments>
  Piece& put(Point at, Arguments&&... arguments) {
    auto piece = std::make_unique<Piece>(std::forward<Arguments>(arguments)...);
    Piece& added = *piece;
    added.moveTo(at.x, at.y);
    addChild(added);
    pieces_.push_back(std::move(piece));
    return added;
  }

  void placeAt(Point place) { moveTo(place.x, place.y); }
  void destroy() {
    removeFromParent();
    pieces_.clear();
  }

 private:
  std::vector<std::unique_ptr<DisplayObject>> pieces_;
};
