/*
 * Runs one page of the world map: it builds the layers and parts, updates them each frame and
 * decides when the player may act. The state machine is the hub. Input is on in the normal state
 * and off during a cutscene, and the two leaving states save where the camera should start next
 * time. Parts report back through levelSelected(), pageSelected() and endCutscene(), which set
 * their data and perform an action. A counter delays the music.
 */
#include "interfaces/map/WorldMap.h"

#include <utility>

#include "SoundSystem.h"
#include "Utils.h"
#include "game_utils/SaveManager.h"
#include "interfaces/map/MapCamera.h"
#include "interfaces/map/MapCursor.h"
#include "interfaces/map/MapHud.h"
#include "interfaces/map/MapLevels.h"
#include "interfaces/map/MapLoader.h"
#include "interfaces/map/MapTiles.h"
#include "interfaces/map/coins/MapCoins.h"
#include "interfaces/map/cutscenes/MapCutscenes.h"
#include "interfaces/map/decorations/MapDecorations.h"
#include "interfaces/map/particles/MapParticlesManager.h"
#include "states/MapState.h"

namespace {
// The music starts when its counter has reached kMusicStart.
constexpr int kMusicStart = 60, kMusicAfterCutscene = 30, kMusicHeldBack = -100000000;
constexpr double kRightEnd = 99999;  // of any page: the camera pulls it in
}  // namespace

WorldMap::WorldMap(const MapState& mapState) : mapState(mapState) {
  gameMovie_.setScale(Utils::GFX_SCALE);
  // The layers are published in Utils before any part is built, because the parts add their
  // pictures through these pointers.
  Utils::rootMovie->addChild(*(Utils::gameMovie = &gameMovie_));
  gameMovie_.addChild(*(Utils::backWorld = &backWorld_));
  gameMovie_.addChild(*(Utils::world = &world_));
  gameMovie_.addChild(*(Utils::topWorld = &topWorld_));

  // A level can be chosen only from the normal state, while the page can also change during a
  // cutscene.
  stateMachine = {{{IS_NORMAL_STATE, START_CUTSCENE_ACTION, IS_CUTSCENE_STATE},
                   {IS_CUTSCENE_STATE, END_CUTSCENE_ACTION, IS_NORMAL_STATE},
                   {IS_NORMAL_STATE, LEVEL_SELECTION_ACTION, IS_QUIT_STATE},
                   {IS_NORMAL_STATE, CHANGE_MAP_ACTION, IS_CHANGE_MAP_STATE},
                   {IS_CUTSCENE_STATE, CHANGE_MAP_ACTION, IS_CHANGE_MAP_STATE}},
                  {{IS_NORMAL_STATE, [this] { enableInput(true); }},
                   {IS_CUTSCENE_STATE, [this] { enableInput(false); }},
                   {IS_QUIT_STATE, [this] { leave(mapCamera->xPos()); }},
                   {IS_CHANGE_MAP_STATE, [this] { leave(pageXPos); }}}};

  // The loader comes first, as the parts below are built from its records.
  mapLoader = std::make_unique<MapLoader>(Utils::Slot.gameVariables[GameSlot::VARIABLE_WORLD_MAP_ID]);
  mapTiles = std::make_unique<MapTiles>(mapLoader->mapTiles);
  mapLevels = std::make_unique<MapLevels>(*this);
  mapDecorations = std::make_unique<MapDecorations>(*this);
  // The decorations were added after the buttons and would otherwise cover them.
  mapLevels->setOnTop();
  mapParticlesManager = std::make_unique<MapParticlesManager>(topWorld_);
  mapCamera = std::make_unique<MapCamera>(*this);
  mapCutscenes = std::make_unique<MapCutscenes>(*this);
  mapCoins = std::make_unique<MapCoins>(*this, mapLoader->mapCoins);
  mapCursor = std::make_unique<MapCursor>(*this);
  mapHud = std::make_unique<MapHud>(*this);

  // The callback of this state uses mapLevels and mapHud, so both must exist by now.
  stateMachine.setState(IS_NORMAL_STATE);
  mapCutscenes->init();
  // A cutscene that init() started holds the music back until endCutscene() resets the counter.
  if (!takesInput())
    music_counter = kMusicHeldBack;
  else if (std::exchange(Utils::SpeedUpMapMusic, false))
    playMapMusic();
}

// The members are destroyed after this body, so no part may reach a layer through Utils in its
// destructor.
WorldMap::~WorldMap() { Utils::gameMovie = Utils::backWorld = Utils::world = Utils::topWorld = nullptr; }

// Levels count from 1, so level 1 reads entry 0. Zero and below give false instead of reaching
// at().
bool WorldMap::isOpened(int level) { return level > 0 && Utils::Slot.levelSeqUnlocked.at(level - 1); }
bool WorldMap::isRevealed(int level) { return level > 0 && Utils::Slot.levelUnlocked.at(level - 1); }

bool WorldMap::isCovered() const { return mapState.isCovered(); }

void WorldMap::update() {
  // The request is cleared before input is checked, so one that arrives during a cutscene is
  // dropped, not kept for later.
  if (Utils::IS_ANDROID && std::exchange(Utils::CheckPause, false) && takesInput()) Utils::PauseOn = true;
  // The old value is compared: from 0 the music starts in the 61st update, and from 30 in the
  // 31st.
  if (justOnce && music_counter++ == kMusicStart) playMapMusic();
  mapLevels->update();
  mapDecorations->update();
  mapCutscenes->update();
  mapCoins->update();
  mapParticlesManager->update();
  mapCursor->update();
  mapCamera->update();
  // Comes last, so that everything is placed by the camera's position of this same frame.
  updateScreenPositions();
}

void WorldMap::updateScreenPositions() {
  mapTiles->updateScreenPosition(*mapCamera);
  mapLevels->updateScreenPosition(*mapCamera);
  mapDecorations->updateScreenPosition(*mapCamera);
  mapCutscenes->updateScreenPosition(*mapCamera);
  mapCoins->updateScreenPosition(*mapCamera);
  mapParticlesManager->updateScreenPosition(*mapCamera);
  mapCursor->updateScreenPosition();
}

void WorldMap::levelSelected(int level) {
  levelIndex = level;
  stateMachine.performAction(LEVEL_SELECTION_ACTION);
}

void WorldMap::pageSelected(bool toLeft) {
  // Must be set before the action, whose callback passes it to leave().
  pageXPos = toLeft ? kRightEnd : 0;
  stateMachine.performAction(CHANGE_MAP_ACTION);
}

void WorldMap::endCutscene() {
  stateMachine.performAction(END_CUTSCENE_ACTION);
  // Has no effect once the music has started, since justOnce is false by then.
  music_counter = kMusicAfterCutscene;
}

void WorldMap::enableInput(bool enabled) {
  enabled ? mapLevels->enableButtons() : mapLevels->disableButtons();
  enabled ? mapHud->enableInput() : mapHud->disableInput();
}

// The next visit of the map begins with the camera there.
void WorldMap::leave(double cameraX) {
  enableInput(false);
  Utils::Slot.gameVariables[GameSlot::VARIABLE_MAP] = cameraX;
  SaveManager::SaveGameVariables();
}

void WorldMap::playMapMusic() {
  SoundSystem::PlayMusic("map", -1, !mapState.doNotForceMusic);
  // Also stops the counter from starting the music again after an early start.
  justOnce = false;
}
