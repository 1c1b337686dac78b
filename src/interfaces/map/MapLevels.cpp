#include "interfaces/map/MapLevels.h"

#include "SoundSystem.h"
#include "interfaces/map/MapCursor.h"
#include "interfaces/map/MapLoader.h"
#include "interfaces/map/WorldMap.h"
#include "interfaces/map/cutscenes/BellGateCutscenes.h"
#include "interfaces/map/cutscenes/MapCutscenes.h"

namespace {
// The arrow on a page shows once the first level of the next page is open.
bool leadsOn(int page) {
  return (page == 0 && WorldMap::isOpened(9)) || (page == 1 && WorldMap::isOpened(17));
}
}  // namespace

MapLevels::MapLevels(WorldMap& worldMap) : worldMap(worldMap) {
  for (const GenericScript& record : worldMap.mapLoader->mapLevels) {
    const Point at{record.x, record.y};
    switch (record.type) {
      case MapLoader::LEVEL_BUTTON: addButton(record.width, at); break;
      case MapLoader::LEFT_ARROW: addArrow(true, at); break;
      case MapLoader::RIGHT_ARROW: addArrow(false, at).visible = leadsOn(record.width); break;
      default: addShadow(record);
    }
  }
}

void MapLevels::addButton(int level, Point at) {
  auto& button = add<MapLevelButton>(at, level, at.x, at.y);
  button.visible = WorldMap::isRevealed(level);
  if (button.visible) buttonClusters.emplace_back(button, level - 1);
  onTrigger(button, [this, &button] { selectLevel(button); });
  buttons.push_back(&button);
  buttonsData[level] = at;
}

Button& MapLevels::addArrow(bool toLeft, Point at) {
  constexpr PictureName kFaces = "{sx,dx}MapButton_{1..2}"_hud;
  const int side = toLeft ? 1 : 2;
  auto& arrow = add<Button>(at, kFaces(side, 1), kFaces(side, 2));
  arrow.name = toLeft ? "sx" : "dx";
  onTrigger(arrow, [this, toLeft] { turnPage(toLeft); });
  return *pageButtons.emplace_back(&arrow);
}

void MapLevels::addShadow(const GenericScript& record) {
  const int look = record.type == MapLoader::LAST_SHADOW ? 13 : record.type, level = record.width;
  shadows[level] = &add({"button_shadow_tile_{1..13}"_hud(look), {record.x, record.y}});
  shadows[level]->visible = !WorldMap::isRevealed(level);
}

// A finger that came down in time may lift too late, after another one has chosen.
void MapLevels::onTrigger(Button& button, std::function<void()> act) {
  triggers_.push_back(button.triggered.listen([this, act](Button&) {
    if (worldMap.takesInput()) act();
  }));
}

void MapLevels::selectLevel(MapLevelButton& button) {
  const MapLevelButton::Selection result = button.getSelectionResult();
  SoundSystem::PlaySound(result == MapLevelButton::REFUSE ? "error" : "select");
  if (result == MapLevelButton::ENTER)
    worldMap.levelSelected(button.index);
  else if (result == MapLevelButton::OPEN_GATE)
    worldMap.mapCutscenes->startCutscene(std::make_unique<EnoughBellsMapCutscene>(worldMap, button));
  else
    worldMap.mapCutscenes->startCutscene(std::make_unique<NotEnoughBellsMapCutscene>(worldMap, button));
}

void MapLevels::turnPage(bool toLeft) {
  Utils::Slot.gameVariables[GameSlot::VARIABLE_WORLD_MAP_ID] += toLeft ? -1 : 1;
  SoundSystem::PlaySound("select");
  worldMap.pageSelected(toLeft);
}

void MapLevels::update() {
  for (ButtonCluster& cluster : buttonClusters) cluster.update();
  for (MapLevelButton* button : buttons) button->update();
}

void MapLevels::updateScreenPosition(const MapCamera& camera) {
  for (const MapLevelButton* button : buttons) placeOf(*button) = {button->xPos, button->yPos};
  MapScenery::updateScreenPosition(camera);
}

Point MapLevels::getLevelButtonCoordinates(int level) const {
  return buttonsData.contains(level) ? buttonsData.at(level) : Point{};
}

Image* MapLevels::getShadow(int level) const { return shadows.contains(level) ? shadows.at(level) : nullptr; }

void MapLevels::setLevelButtonVisible(int level) {
  for (MapLevelButton* button : buttons) {
    if (button->index != level) continue;
    button->visible = true;
    Utils::world->addChild(*button);
    worldMap.mapCursor->pointAt(*button);
  }
}

void MapLevels::setOnTop() {
  for (MapLevelButton* button : buttons) Utils::world->addChild(*button);
}

void MapLevels::setTouchable(bool touchable) {
  for (Button* button : buttons) button->touchable = touchable;
  for (Button* arrow : pageButtons) arrow->touchable = touchable;
}
