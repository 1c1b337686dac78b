#include "levels/collisions/PlatformTrack.h"

#include "levels/Level.h"

PlatformTrack::PlatformTrack(const Level& level, int x, int y) {
  const Rectangle platform(x, y, 64, Utils::TILE_HEIGHT);
  for (const LayoutClip& path : level.levelMap.children) {
    const Rectangle area(path.x, path.y, path.width, path.height);
    if (!area.intersects(platform)) continue;
    if (path.type == "VerPathScript") {
      IS_STILL = IS_HORIZONTAL = false;
      path_start_y = area.y, path_end_y = area.bottom();
    } else if (path.type == "HorPathScript") {
      IS_STILL = false, IS_HORIZONTAL = true;
      path_start_x = area.x, path_end_x = area.right();
    }
  }
  if (IS_STILL) return;

  constexpr int kDistance = 32;
  const int count = IS_HORIZONTAL ? (path_end_x - path_start_x) / kDistance + 2
                                  : (path_end_y - path_start_y) / kDistance + 1;
  for (int i = 0; i < count; ++i) {
    Gear& gear = *gears_.emplace_back(std::make_unique<Gear>());
    gear.place = IS_HORIZONTAL ? Point(path_start_x + i * kDistance + 16, y + 4)
                               : Point(x + 32, path_start_y + i * kDistance + 4);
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
