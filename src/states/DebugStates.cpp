/*
 * Runs two screens for development. The first is a grid of level buttons with three save tools
 * below; a press resets the level's progress, then acts, and choosing a level prepares it and
 * raises GET_OUT_FLAG. The second lists the strings of the current language and scrolls them by
 * key.
 */
#include "states/DebugStates.h"

#include <SDL_log.h>

#include <pugixml.hpp>

#include "Game.h"
#include "game_utils/SaveManager.h"
#include "levels/RoomIds.h"
#include "platform/Embedded.h"
#include "states/MapState.h"

namespace {
constexpr int kLevels = 24, kColumns = 8, kMargin = 8, kApart = 40, kToolsY = 160, kToolHeight = 32;
constexpr int kScroll = 30;

// Where the map would begin, the picker goes straight on to the end.
constexpr struct {
  int from, room, position;
} kShortcuts[] = {
    {RoomIds::LEVEL_1_7_1, RoomIds::LEVEL_1_7_4, 4}, {RoomIds::LEVEL_1_8_1, RoomIds::LEVEL_1_8_3, 2},
    {RoomIds::LEVEL_2_1_3, RoomIds::LEVEL_2_1_5, 4}, {RoomIds::LEVEL_2_8_1, RoomIds::LEVEL_2_8_6, 5},
    {RoomIds::LEVEL_3_2_1, RoomIds::LEVEL_3_2_3, 2}, {RoomIds::LEVEL_3_8_1, RoomIds::LEVEL_3_8_9, 5}};
}  // namespace

void DemoLevelSelectionState::enterState(Game& game) {
  world.addChild(background);
  // Button 10 has i = 9: column 1, row 1, so it stands at 48, 48.
  for (int i = 0; i < kLevels; ++i)
    addButton(i + 1, "mapLevelButton1"_hud, kMargin + i % kColumns * kApart, kMargin + i / kColumns * kApart,
              [this, i] { choose(i + 1); });
  // Keeps the tools on a low screen: with a height of 180 they move up from 160 to 148.
  const int toolsY = std::min(kToolsY, Utils::HEIGHT - kToolHeight);
  addButton(64, "mapLevelButton1"_hud, kMargin, toolsY, SaveManager::Reset);
  addButton(65, "mapSaveLevelButton1"_hud, 168, toolsY, SaveManager::SaveBackupSlot);
  addButton(66, "mapLoadLevelButton1"_hud, 208, toolsY, SaveManager::LoadBackupSlot);
  game.enterDebugState();
}

void DemoLevelSelectionState::addButton(int number, const PictureName& face, int x, int y,
                                        std::function<void()> act) {
  // A deque does not move its elements when it grows at the end, so references to earlier buttons
  // stay valid.
  Button& button = buttons.emplace_back(face, "mapLevelButton2"_hud);
  button.name = std::to_string(number);
  button.moveTo(x, y);
  world.addChild(button);
  // The act is copied into the listener because the parameter ends with this call.
  presses_.push_back(button.triggered.listen([act](Button&) {
    Utils::LEVEL_LOCAL_PROGRESSION = 0;
    Utils::RESET_LEVEL_STATS = true;
    act();
  }));
}

void DemoLevelSelectionState::choose(int level) {
  auto& variables = Utils::Slot.gameVariables;
  MapState::prepareLevel(level);
  for (const auto& shortcut : kShortcuts) {
    // Must follow prepareLevel, which sets up the level compared here. No target room is also a
    // starting room, so at most one shortcut applies.
    if (variables[GameSlot::VARIABLE_LEVEL] != shortcut.from) continue;
    variables[GameSlot::VARIABLE_LEVEL] = shortcut.room;
    variables[GameSlot::VARIABLE_HERO_POSITION_ID] = shortcut.position;
  }
  GET_OUT_FLAG = true;
  // Stops touch and keys at once, so no second level can be chosen while the screen is leaving.
  world.touchable = focus_.isActive = false;
}

void DemoLevelSelectionState::updateState(Game& game) { game.updateDemoLevelSelectionState(); }

void DemoLevelSelectionState::exitState(Game& game) {
  world.removeFromParent();
  game.exitMapState();
}

void StringsDebugState::enterState(Game& game) {
  Utils::rootStage->color = 0x0066CC;
  // English has no suffix in its file name; a language of "_fr" would read StringXML_fr.xml.
  const auto file = embeddedFile("strings/StringXML" + (Utils::Lang == "_en" ? "" : Utils::Lang) + ".xml");
  pugi::xml_document table;
  table.load_buffer(file.data(), file.size());
  int top = 0;
  for (auto text = table.child("strings").child("string"); (text = text.next_sibling("string"));) {
    GameText& line = lines_.emplace_back(text.attribute("value").value(), Font::TYPE_SMALL_WHITE);
    line.moveTo(kMargin, top);
    container.addChild(line);
    // Half a line of space, cut to a whole number: a height of 9 advances by 13.
    top += line.HEIGHT * 3 / 2;
  }
  SDL_LogDebug(SDL_LOG_CATEGORY_APPLICATION, "amount = %zu", lines_.size());
  keys_ = Utils::rootStage->keyPressed.listen([this](KeyEvent& key) {
    container.y += key.code == Key::up ? -kScroll : key.code == Key::down ? kScroll : 0;
  });
  game.enterDebugState();
}
