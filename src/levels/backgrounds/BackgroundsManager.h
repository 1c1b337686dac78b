#pragma once

#include <memory>

#include "levels/backgrounds/BackgroundIds.h"
#include "levels/backgrounds/Tiles.h"

class Background;
class Level;
class ScreenCamera;

// What lies behind a room: its tile art and its themed background.
class BackgroundsManager : public BackgroundIds {
 public:
  explicit BackgroundsManager(Level& level);
  ~BackgroundsManager();

  Tiles tiles;
  std::unique_ptr<Background> background;

  void update();
  void updateScreenPositions(const ScreenCamera& camera);
  void shake();
};
