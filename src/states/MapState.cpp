#include "states/MapState.h"

#include <optional>

#include "Game.h"
#include "SoundSystem.h"
#include "Utils.h"
#include "game_utils/Cat.h"
#include "game_utils/LevelItems.h"
#include "game_utils/SaveManager.h"
#include "game_utils/Story.h"
#include "interfaces/map/MapCursor.h"
#include "interfaces/map/WorldMap.h"
#include "interfaces/panels/PausePanel.h"
#include "levels/RoomIds.h"
#include "states/fading/LevelCard.h"

namespace {
// Where a level begins: the first of its rows that fits the story. A scene that was seen is left out.
constexpr struct {
  int level, room, position = 0;
  std::optional<Story::Flag> unseen{}, seen{};
} kStarts[] = {
    {1, RoomIds::LEVEL_1_1_1},
    {2, RoomIds::LEVEL_1_2_1, 0, Story::crashSite},
    {2, RoomIds::LEVEL_1_2_2},
    {3, RoomIds::LEVEL_1_3_1},
    {4, RoomIds::LEVEL_1_4_1},
    {5, RoomIds::LEVEL_1_5_1},
    {6, RoomIds::LEVEL_1_6_1},
    {7, RoomIds::LEVEL_1_7_1},
    {8, RoomIds::LEVEL_1_8_1},
    {9, RoomIds::LEVEL_2_1_1, 0, Story::shinjiMet},
    {9, RoomIds::LEVEL_2_1_2, 1, Story::bigFin},
    {9, RoomIds::LEVEL_2_1_3, 2},
    {10, RoomIds::LEVEL_2_2_1},
    {11, RoomIds::LEVEL_2_3_1},
    {12, RoomIds::LEVEL_2_4_1},
    {13, RoomIds::LEVEL_2_5_1},
    {14, RoomIds::LEVEL_2_6_1},
    {15, RoomIds::LEVEL_2_7_1},
    {16, RoomIds::LEVEL_2_8_1},
    {17, RoomIds::LEVEL_3_1_4, 0, Story::laalsFarewell},
    {17, RoomIds::LEVEL_3_1_5, 4, Story::trainTrip},
    {17, RoomIds::LEVEL_3_1_1},
    {18, RoomIds::LEVEL_3_2_1},
    {19, RoomIds::LEVEL_3_3_1},
    {20, RoomIds::LEVEL_3_4_1},
    {21, RoomIds::LEVEL_3_5_2, 9, Story::tavernLeft, Story::tavernReached},
    {21, RoomIds::LEVEL_3_5_1},
    {22, RoomIds::LEVEL_3_6_1},
    {23, RoomIds::LEVEL_3_7_1},
    {24, RoomIds::LEVEL_3_8_1},
    {251, RoomIds::LEVEL_1_SECRET_1},
    {252, RoomIds::LEVEL_2_SECRET_1},
    {253, RoomIds::LEVEL_3_SECRET_1},
};
}  // namespace

void MapState::prepareLevel(int level) {
  GameSlot& slot = Utils::Slot;
  Utils::LEVEL_LOCAL_PROGRESSION = 0;
  Utils::RESET_LEVEL_STATS = true;
  // The flying ship only lends the big cat. Who has left it early has no button to change back with.
  if (Cat::played() == Cat::big && !LevelItems::HasItem(LevelItems::ITEM_BIG_CAT))
    slot.gameVariables[GameSlot::VARIABLE_CAT] = Cat::grey;
  for (const auto& start : kStarts) {
    if (start.level != level) continue;
    if (start.unseen && Story::get(*start.unseen)) continue;
    if (start.seen && !Story::get(*start.seen)) continue;
    Utils::CurrentLevel = level;
    slot.gameVariables[GameSlot::VARIABLE_LEVEL] = start.room;
    slot.gameVariables[GameSlot::VARIABLE_HERO_POSITION_ID] = start.position;
    return;
  }
}

MapState::MapState() = default;
MapState::~MapState() = default;

bool MapState::isCovered() const { return dynamic_cast<const LevelCard*>(game_->overlay()); }

void MapState::enterState(Game& game) {
  game_ = &game;
  Utils::CheckPause = false;
  worldMap = std::make_unique<WorldMap>(*this);
  stateMachine = {{{IS_INIT_STATE, END_ACTION, IS_UPDATING_STATE},
                   {IS_UPDATING_STATE, QUIT_ACTION, IS_QUIT_STATE},
                   {IS_UPDATING_STATE, PAUSE_ACTION, IS_PAUSED_STATE},
                   {IS_PAUSED_STATE, END_ACTION, IS_UPDATING_STATE},
                   {IS_PAUSED_STATE, QUIT_ACTION, IS_QUIT_STATE}},
                  {{IS_INIT_STATE, [this] { stateMachine.performAction(END_ACTION); }},
                   {IS_PAUSED_STATE, [this] { openPausePanel(); }},
                   {IS_QUIT_STATE, [this] { GET_OUT_FLAG = true; }}}};
  stateMachine.setState(IS_INIT_STATE);
  game.enterMapState();
  keys_ = Utils::rootStage->keyPressed.listen([this](KeyEvent& key) {
    if (!isCovered()) onKeyDown(key);
  });
}

void MapState::exitState(Game& game) {
  keys_.reset();
  pausePanel.reset();
  stateMachine.destroy();
  worldMap.reset();
  game.exitMapState();
}

void MapState::updateState(Game& game) {
  if (stateMachine.currentState == IS_UPDATING_STATE)
    updateMap();
  else if (stateMachine.currentState == IS_PAUSED_STATE)
    updatePausePanel();
  game.updateMapState();
}

void MapState::updateMap() {
  worldMap->update();
  if (Utils::PauseOn) {
    stateMachine.performAction(PAUSE_ACTION);
  } else if (worldMap->stateMachine.currentState == IS_CHANGE_MAP_STATE) {
    quit(OTHER_PAGE);
  } else if (worldMap->stateMachine.currentState == IS_QUIT_STATE) {
    prepareLevel(worldMap->levelIndex);
    SaveManager::SaveGameVariables();  // so that the pointer stands there after a new start, too
    quit(LEVEL);
  }
}

void MapState::openPausePanel() {
  SoundSystem::PlaySound("select");
  pausePanel = std::make_unique<PausePanel>(PausePanel::onMap);
  pausePanel->popUp();
}

void MapState::updatePausePanel() {
  pausePanel->update();
  if (!pausePanel->GET_OUT_FLAG) return;
  if (pausePanel->CONTINUE_FLAG) {
    pausePanel->hide();
    Utils::PauseOn = false;
    stateMachine.performAction(END_ACTION);
  } else if (pausePanel->QUIT_FLAG) {  // the panel stays on the screen under the fade
    quit(TITLE);
  }
}

void MapState::quit(Choice next) {
  choice = next;
  stateMachine.performAction(QUIT_ACTION);
}

void MapState::onKeyDown(KeyEvent& key) {
  const bool isUpdating = stateMachine.currentState == IS_UPDATING_STATE;
  if (key.code != Key::back) {
    if (isUpdating) worldMap->mapCursor->keyPressed(key.code);
    return;
  }
  if (isUpdating) Utils::PauseOn = true;
  if (stateMachine.currentState == IS_PAUSED_STATE) pausePanel->continuePanel();
}
