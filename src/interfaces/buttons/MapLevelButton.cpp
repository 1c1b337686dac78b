#include "interfaces/buttons/MapLevelButton.h"

#include "TextureManager.h"
#include "Utils.h"
#include "game_utils/LevelItems.h"
#include "game_utils/SaveManager.h"

namespace {
constexpr struct Gate { int level, world, bells; } kGates[] = {{8, 0, 10}, {16, 1, 30}, {24, 2, 60}};

constexpr int kPressDepth = 6;
constexpr int kSignDelay = 4;  // updates before the sign fades in
constexpr double kSignStep = 0.3;

const Gate* closedGate(int level) {
  for (const Gate& gate : kGates)
    if (gate.level == level && !Utils::Slot.worldUnlocked[gate.world]) return &gate;
  return nullptr;
}
}  // namespace

MapLevelButton::MapLevelButton(int level, double x, double y) : index(level), xPos(x), yPos(y) {
  constexpr PictureName kFaces = "mapLevel{,Complete}Button{1..2}"_hud;
  const int look = Utils::Slot.levelPerfect.at(level - 1) ? 2 : 1;
  setFaces(kFaces(look, 1), kFaces(look, 2));
  name = std::to_string(level);

  const Gate* gate = closedGate(level);
  if (!gate) return;
  int number = 2 * gate->world;
  for (Image* sign : {&topImageUp, &topImageDown}) {
    sign->picture = "mapLevelButtonBells_{1..6}"_hud(++number);
    sign->touchable = sign->visible = false;
    sign->alpha = kSignStep;
    addChild(*sign);
  }
  topImageDown.y = kPressDepth;
}

MapLevelButton::Selection MapLevelButton::getSelectionResult() const {
  const Gate* gate = closedGate(index);
  if (!gate) return ENTER;
  return Utils::Slot.playerInventory[LevelItems::ITEM_BELL] >= gate->bells ? OPEN_GATE : REFUSE;
}

void MapLevelButton::openGate() const {
  if (const Gate* gate = closedGate(index)) Utils::Slot.worldUnlocked[gate->world] = true;
  SaveManager::SaveWorlds();
}

void MapLevelButton::setImagesVisible(bool visible) {
  images_visible = topImageUp.visible = topImageDown.visible = visible;
}

void MapLevelButton::update() {
  if (!visible) return;
  topImageUp.visible = images_visible && !isDown();
  topImageDown.visible = images_visible && isDown();
  if (topImageUp.alpha < 1 && ++counter1 > kSignDelay) topImageDown.alpha = topImageUp.alpha += kSignStep;
}
