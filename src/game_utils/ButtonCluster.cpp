/*
 * Builds one balloon for each special item of a level and moves them around the level's button.
 * The constructor picks their faces and hides those already taken, and update() then turns the
 * circle a little at each call.
 */
#include "game_utils/ButtonCluster.h"

#include "game_utils/LevelItems.h"
#include "sprites/hud/HudSprites.h"

namespace {
constexpr double kMiddle = 16, kRadius = 24;
constexpr double kSpeed = 0.02, kSpacing = 0.4;  // radians

int faceOf(int item) { return item == LevelItems::ITEM_KEY ? 1 : item == LevelItems::ITEM_PEPPER ? 3 : 2; }
}  // namespace

ButtonCluster::ButtonCluster(const DisplayObject& button, int level_index) : button(button) {
  for (int slot = 0; const int item : LevelItems::Items[level_index]) {
    GameSprite& icon = *icons.emplace_back(std::make_unique<MapBalloonHudSprite>());
    icon.gfxHandleClip().gotoAndStop(faceOf(item));
    // The slot advances with each item, so levelItems 5 (binary 101) hides the first and third
    // balloons.
    icon.visible = !(Utils::Slot.levelItems[level_index] >> slot++ & 1);
    Utils::world->addChild(icon);
  }
}

void ButtonCluster::update() {
  if ((sin -= kSpeed) < 0) sin += kTurn;
  for (int shown = 0; const auto& icon : icons) {
    const double angle = sin + kSpacing * shown;
    icon->moveTo(std::trunc(button.x + kMiddle + std::sin(angle) * kRadius),
                 std::trunc(button.y + kMiddle + std::cos(angle) * kRadius));
    Utils::world->addChild(*icon);
    // A hidden balloon takes up no angle, so the visible ones follow each other without gaps.
    shown += icon->visible;
  }
}
