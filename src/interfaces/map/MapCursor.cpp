#include "interfaces/map/MapCursor.h"

#include "SoundSystem.h"
#include "interfaces/map/MapCamera.h"
#include "interfaces/map/MapLevels.h"
#include "interfaces/map/WorldMap.h"
#include "platform/Stage.h"

namespace {
constexpr double kButtonMiddle = 16;
}

MapCursor::MapCursor(WorldMap& worldMap) : worldMap(worldMap) {
  pointer_.visible = false;
  Utils::topWorld->addChild(pointer_);
}

std::vector<Button*> MapCursor::choices() const {
  const MapLevels& levels = *worldMap.mapLevels;
  std::vector<Button*> all(levels.buttons.begin(), levels.buttons.end());
  all.insert(all.end(), levels.pageButtons.begin(), levels.pageButtons.end());
  std::erase_if(all, [](const Button* button) { return !button->visible; });
  std::ranges::stable_sort(all, {}, &Button::x);
  return all;
}

// The level that was played last, if it is in sight; else the one nearest to the middle of the view.
Button* MapCursor::firstChoice() const {
  const MapCamera& camera = *worldMap.mapCamera;
  const double half = camera.WIDTH * 0.5, middle = std::min(camera.x + half, camera.RIGHT_MARGIN - half);
  const auto distance = [&](const MapLevelButton* button) {
    return std::abs(button->xPos + kButtonMiddle - middle);
  };
  MapLevelButton* nearest = nullptr;
  for (MapLevelButton* button : worldMap.mapLevels->buttons) {
    if (!button->visible) continue;
    if (button->index == Utils::CurrentLevel && distance(button) < half) return button;
    if (!nearest || distance(button) < distance(nearest)) nearest = button;
  }
  if (nearest) return nearest;
  return choices().empty() ? nullptr : choices().front();
}

void MapCursor::keyPressed(int code) {
  if (!worldMap.takesInput() || !chosen_) return;
  isWanted_ = true;
  if (code == Key::left || code == Key::a || code == Key::up) move(-1);
  if (code == Key::right || code == Key::d || code == Key::down) move(1);
  if (code == Key::enter || code == Key::space) chosen_->triggered.send(*chosen_);
}

void MapCursor::move(int steps) {
  const std::vector<Button*> all = choices();
  const int from = std::ranges::find(all, chosen_) - all.begin();
  const int to = std::clamp(from + steps, 0, int(all.size()) - 1);
  if (to != from) SoundSystem::PlaySound("map_advance");
  chosen_ = all[to];
  worldMap.mapCamera->glideTo(worldMap.mapCamera->xPos() + chosen_->x + kButtonMiddle);
}

void MapCursor::update() {
  if (!chosen_ && worldMap.takesInput()) chosen_ = firstChoice();
  pointer_.visible = chosen_ && isWanted_ && worldMap.stateMachine.currentState != IS_CUTSCENE_STATE;
}

void MapCursor::updateScreenPosition() {
  if (chosen_) pointer_.moveTo(chosen_->x, chosen_->y);
}
