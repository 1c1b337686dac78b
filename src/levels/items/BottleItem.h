#pragma once

#include <array>

#include "levels/items/ButterflyItem.h"
#include "platform/Image.h"

// A jar of butterflies. When it is touched the world stands still until they have whirled out of the view;
// then they are about in the room, to be caught.
class BottleItem : public Item {
 public:
  BottleItem(Level& level, double x, double y);

  void destroy() override;
  void updateFreeze() override;
  void updateScreenPosition(const ScreenCamera& camera) override;

 protected:
  void collectedAnimation() override;
  void deadAnimation() override;

 private:
  void open();
  void whirl();
  Point placeOf(int butterfly) const;

  enum { kClosed, kWhirling, kEmpty } stage = kClosed;
  bool hasPopped = false;  // its cork
  std::array<Image, ButterflyItem::kCount> butterfly_images;
  double radius = 0, angle = 0, radius_speed = 0.1;  // of their spiral
};
