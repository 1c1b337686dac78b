#include "levels/collisions/PlatformTrack.h"

#include "levels/Level.h"

PlatformTrack::PlatformTrack(const Level& level, int x, int y) {
  const Way way = findPaths(level.levelMap, Rectangle(x, y, 64, Utils::TILE_HEIGHT));
  IS_STILL = way == Way::none, IS_HORIZONTAL = way == Way::across;
  if (IS_STILL) return;

  constexpr int kDistance = 32;
  const int count = (end() - start()) / kDistance + (IS_HORIZONTAL ? 2 : 1);
  for (int i = 0; i < count; ++i) {
    Gear& gear = *gears_.emplace_back(std::make_unique<Gear>());
    gear.place = IS_HORIZONTAL ? Point(start() + i * kDistance + 16, y + 4)
                               : Point(x + 32, start() + i * kDistance + 4);
    Utils::world->addChild(gear.sprite);
  }
}

void PlatformTrack::updateScreenPosition(const ScreenCamera& camera) {
  for (const auto& gear : gears_) {
    const Point place = camera.place(gear->place.x, gear->place.y);
    gear->sprite.moveTo(place.x, place.y);
    gear->sprite.updateScreenPosition();
    Utils::world->setChildIndex(gear->sprite, 0);
  }
}
