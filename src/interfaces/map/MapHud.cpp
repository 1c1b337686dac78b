#include "interfaces/map/MapHud.h"

#include "interfaces/CornerMargin.h"
#include "interfaces/map/WorldMap.h"

MapHud::MapHud(const WorldMap& worldMap) : pauseButton("pauseButton1"_hud, "pauseButton2"_hud) {
  const Point margin = cornerMargin();
  const double right = Utils::SCREEN_WIDTH * Utils::GFX_INV_SCALE - margin.x;
  pauseButton.name = "pause";
  pauseButton.moveTo(std::trunc(right - pauseButton.width()), margin.y);
  Utils::gameMovie->addChild(pauseButton);
  triggers_ = pauseButton.triggered.listen([&worldMap](Button&) {
    if (worldMap.takesInput()) Utils::PauseOn = true;
  });
  plate.moveTo(margin.x, margin.y);
  plate.touchable = false;
  Utils::gameMovie->addChild(plate);
  mapItemsPanel.moveTo(margin.x + 8, margin.y + 8);
  Utils::gameMovie->addChild(mapItemsPanel);
}
