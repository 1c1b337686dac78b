#pragma once

#include "levels/backgrounds/Tiles.h"

class Level;
class ScreenCamera;

// What lies behind a room: its tile art and its themed background.
class BackgroundsManager {
 public:
  static constexpr int KITTY_HOUSE_ROOF = 0, MOUNTAIN = 12, MOUNTAIN_TRAIN = 13;

  explicit BackgroundsManager(Level& level);

  Tiles tiles;

  void update() {}
  void updateScreenPositions(const ScreenCamera& camera);
  void shake() {}
};
