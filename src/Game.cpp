#include "Game.h"

#include <utility>

#include "Settings.h"
#include "SoundSystem.h"
#include "StringsManager.h"
#include "TextureManager.h"
#include "Utils.h"
#include "game_utils/SaveManager.h"
#include "levels/Level.h"
#include "orvane/OrvaneServices.h"
#include "platform/VideoAds.h"
#include "states/CrossPromotionState.h"
#include "states/DebugStates.h"
#include "states/GameEntryState.h"
#include "states/IntroState.h"
#include "states/LevelState.h"
#include "states/LogoState.h"
#include "states/MapState.h"
#include "states/SplashState.h"
#include "states/fading/ColorFadeState.h"
#include "states/fading/LevelCompleteFadeState.h"
#include "states/fading/LevelIntroFadeState.h"

namespace {
constexpr int kEntryFrames = 10;
constexpr int kLogoFrames = 180;
constexpr int kShortMapDelay = 60, kLongMapDelay = 120;  // before a reveal; the long one after a level

void forgetPanels() {
  Utils::ResetFlags();
  Utils::RateOn = Utils::GameOverOn = false;
}
}  // namespace

Game::Game(Stage& stage) : stage_(stage) {
  stage.addChild(*this);
  SaveManager::Init();
  TextureManager::Init();
  Utils::Init(stage);
  stage.pixelSize = Utils::GFX_SCALE;
  SaveManager::LoadSlot();
  StringsManager::Init();
  Utils::rootMovie = this;
  OrvaneServices::getInstance().Init();
  SoundSystem::InitSounds();
  if (VideoAds::supported()) VideoAds::gameId = Settings::videoAdsGameId;
  ++Utils::Slot.gameVariables[GameSlot::VARIABLE_GAME_SESSIONS];
  SaveManager::SaveGameVariables();
  frames_ = stage.frame.listen([this] { update(); });
  // The back key never ends the game by itself: the title asks first.
  keys_ = stage.keyPressed.listen([](KeyEvent& key) { key.defaultPrevented = true; });
  changeState(std::make_unique<GameEntryState>());
}

Game::~Game() {
  OrvaneServices::getInstance().Close();
  SaveManager::Close();
}

void Game::update() {
  if (!Utils::isPanelOpen()) {
    if (!Utils::FreezeOn) Utils::juggler.advanceTime(TIME_PER_FRAME);
    Utils::freeze_juggler.advanceTime(TIME_PER_FRAME);
  }
  currentState->updateState(*this);
  if (currentFadeState) currentFadeState->updateState(*this);
  SoundSystem::Update();
  SaveManager::TellOfTrouble();
}

void Game::changeState(std::unique_ptr<IState> next) {
  if (currentState) {
    currentState->exitState(*this);
    stage_.retire(std::move(currentState));
  }
  currentState = std::move(next);
  currentState->enterState(*this);
}

template <class Fade>
void Game::fadeOut() {
  if (currentFadeState) removeFader();
  currentFadeState = std::make_unique<Fade>();
  fadingOut = true;
  currentFadeState->enterState(*this);
}

void Game::fadeIn() {
  fadingOut = false;
  currentFadeState->enterState(*this);
}

void Game::removeFader() {
  currentFadeState->exitState(*this);
  stage_.retire(std::move(currentFadeState));
}

bool Game::covered() { return std::exchange(FADE_OUT_FLAG, false); }

void Game::enterGameEntryState() { counter = 0; }

void Game::updateGameEntryState() {
  if (counter++ == kEntryFrames) fadeOut<BlackFadeState>();
  if (covered()) changeState(std::make_unique<LogoState>());
}

void Game::enterLogoState() {
  counter = 0;
  fadeIn();
}

void Game::updateLogoState() {
  if (counter >= 0 && (++counter == kLogoFrames || current<LogoState>().GET_OUT_FLAG)) {
    counter = -1;
    fadeOut<BlackFadeState>();
  }
  if (!covered()) return;
  if (CrossPromotionState::IsTimeForCrossPromotion())
    return changeState(std::make_unique<CrossPromotionState>());
  changeState(std::make_unique<IntroState>());
}

void Game::enterCrossPromotionState() {
  fadeIn();
  SoundSystem::PlayMusic("outside_mountain_background");
}

void Game::updateCrossPromotionState() {
  if (std::exchange(current<CrossPromotionState>().GET_OUT_FLAG, false)) {
    SoundSystem::StopMusic();
    fadeOut<BlackFadeState>();
  }
  if (!covered()) return;
  playMenuMusicFlag = true;
  changeState(std::make_unique<IntroState>());
}

void Game::enterIntroState() {
  OrvaneServices::getInstance().Close();
  fadeIn();
  SoundSystem::PlayMusic("intro");
}

void Game::updateIntroState() {
  IntroState& intro = current<IntroState>();
  const bool isSkipped = intro.choice == IntroState::SKIPPED;
  if (std::exchange(intro.GET_OUT_FLAG, false)) {
    if (isSkipped) {
      SoundSystem::StopMusic();
      playMenuMusicFlag = true;
    }
    isSkipped ? fadeOut<WhiteQuickFadeState>() : fadeOut<WhiteFadeState>();
  }
  if (covered()) showTitle(isSkipped ? IS_INTRO_SHORTCUT_STATE : IS_INTRO_STATE);
}

void Game::showTitle(State first) {
  changeState(std::make_unique<SplashState>());
  current<SplashState>().stateMachine.setState(first);
}

void Game::updateSplashState() {
  SplashState& title = current<SplashState>();
  const bool isIdle = title.choice == SplashState::IDLE;
  if (std::exchange(title.GET_OUT_FLAG, false)) {
    SoundSystem::StopMusic();
    isIdle ? fadeOut<BlackFadeState>() : fadeOut<WhiteFadeState>();
  }
  if (!covered()) return;
  if (isIdle) return changeState(std::make_unique<IntroState>());
  startPlaying();
  playMenuMusicFlag = true;
}

void Game::updateDemoLevelSelectionState() {
  if (std::exchange(current<DemoLevelSelectionState>().GET_OUT_FLAG, false)) {
    SoundSystem::StopMusic();
    playMenuMusicFlag = true;
    fadeOut<LevelIntroFadeState>();
  }
  if (covered()) changeState(std::make_unique<LevelState>());
}

void Game::jumpTo(std::unique_ptr<IState> state) {
  fadeOut<BlackFadeState>();
  changeState(std::move(state));
}

void Game::startPlaying() {
  Utils::CutsceneDelayTime = kShortMapDelay;
  Utils::SpeedUpMapMusic = true;
  changeState(std::make_unique<MapState>());
}

void Game::enterMap() {
  fadeOut<BlackFadeState>();
  startPlaying();
}

void Game::enterMapState() {
  forgetPanels();  // one that a room asked for as it was left would hold the map's clock for ever
  fadeIn();
  playMenuMusicFlag = false;
}

void Game::updateMapState() {
  MapState& map = current<MapState>();
  if (std::exchange(map.GET_OUT_FLAG, false)) {
    if (map.choice != MapState::OTHER_PAGE) {
      SoundSystem::StopMusic();
      playMenuMusicFlag = true;
    }
    map.choice == MapState::LEVEL ? fadeOut<LevelIntroFadeState>() : fadeOut<BlackFadeState>();
  }
  if (!covered()) return;
  if (map.choice == MapState::LEVEL) return changeState(std::make_unique<LevelState>());
  if (map.choice == MapState::TITLE) return showTitle(IS_NORMAL_STATE);
  Utils::CutsceneDelayTime = kShortMapDelay;
  auto page = std::make_unique<MapState>();
  page->doNotForceMusic = true;
  changeState(std::move(page));
}

void Game::exitMapState() { forgetPanels(); }

void Game::enterRoom(int room, int position) {
  Utils::Slot.gameVariables[GameSlot::VARIABLE_LEVEL] = room;
  Utils::Slot.gameVariables[GameSlot::VARIABLE_HERO_POSITION_ID] = position;
  Utils::CurrentLevel = std::max(1, LevelState::levelOf(room));
  Utils::LEVEL_LOCAL_PROGRESSION = 0;
  Utils::RESET_LEVEL_STATS = true;
  Utils::Slot.gameVariables[GameSlot::VARIABLE_DOOR] = position;  // as a rule they have one number
  jumpTo(std::make_unique<LevelState>());
}

void Game::enterLevelState() {
  counter = 0;
  if (std::exchange(playMenuMusicFlag, false)) {
    Utils::CutsceneDelayTime = kLongMapDelay;
    SoundSystem::PlayLevelMusic();
  }
  fadeIn();
}

void Game::updateLevelState() {
  LevelState& room = current<LevelState>();
  if (std::exchange(room.GET_OUT_FLAG, false)) {
    if (room.choice == LevelState::CHANGE_ROOM) {
      fadeOut<BlackFadeState>();
    } else if (room.choice == LevelState::WON) {
      fadeOut<LevelCompleteFadeState>();
      room.updateSlotDataAndSave();
    } else {
      SoundSystem::StopMusic();
      room.level->GAME_OVER_FLAG ? fadeOut<BlackFadeState>() : fadeOut<WhiteFadeState>();
    }
  }
  if (!covered()) return;
  if (room.choice == LevelState::RESTART) Utils::RESET_LEVEL_STATS = true;  // but not the story
  if (room.choice == LevelState::CHANGE_ROOM || room.choice == LevelState::RESTART)
    return changeState(std::make_unique<LevelState>());
  if (room.choice != LevelState::WON) playMenuMusicFlag = Utils::SpeedUpMapMusic = true;
  changeState(std::make_unique<MapState>());
}

void Game::exitLevelState() {
  if (current<LevelState>().choice == LevelState::WON) SoundSystem::StopMusic();
}
