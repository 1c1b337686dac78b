/*
 * Shifts the level's tile images at one height together, each from its remembered first x, so the
 * images must outlive this object.
 */
#include "levels/worlds/Rails.h"

#include "levels/Level.h"
#include "levels/backgrounds/BackgroundsManager.h"

static constexpr int kRailsY = 193, kPeriod = 64, kSpeed = 3;

Rails::Rails(const Level& level) {
  for (const auto& image : level.backgroundsManager->tiles.images)
    if (image && image->y == kRailsY) tiles_.push_back({*image, image->x});
}

void Rails::roll() {
  rails_shift_x -= kSpeed;
  // From -63 the shift falls to -66 and wraps to -2, keeping the remainder so that the motion
  // stays even.
  if (rails_shift_x < -kPeriod) rails_shift_x += kPeriod;
  for (const Tile& tile : tiles_) tile.image.x = tile.x + rails_shift_x;
}
