#include "interfaces/map/MapHud.h"

#include "TextureManager.h"
#include "Utils.h"
#include "interfaces/map/WorldMap.h"

namespace {
constexpr Point kMargin{-4, -3}, kNotchMargin{16, -2};
}

MapHud::MapHud(const WorldMap& worldMap) : pauseButton("pauseButton1"_hud, "pauseButton2"_hud) {
  const Point margin = Utils::IS_IPHONE_X ? kNotchMargin : kMargin;
  const double right = Utils::SCREEN_WIDTH * Utils::GFX_INV_SCALE - margin.x;
  pauseButton.name = "pause";
  pauseButton.moveTo(std::trunc(right - pauseButton.width()), margin.y);
  Utils::gameMovie->addChild(pauseButton);
  triggers_ = pauseButton.triggered.listen([&worldMap](Button&) {
    if (worldMap.takesInput()) Utils::PauseOn = true;
  });
  mapItemsPanel.moveTo(margin.x + 8, margin.y + 8);
  Utils::gameMovie->addChild(mapItemsPanel);
}
