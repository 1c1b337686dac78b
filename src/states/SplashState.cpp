#include "states/SplashState.h"

#include <utility>

#include "Game.h"
#include "SoundSystem.h"
#include "game_utils/Chance.h"
#include "game_utils/SaveManager.h"
#include "interfaces/panels/ExitPanel.h"
#include "interfaces/panels/SettingsPanel.h"
#include "platform/GamesService.h"

namespace {
constexpr int kTapDelay = 10, kMusicStart = 30, kIdleFrames = 900, kPlayFrames = 60;
constexpr int kCornerWidth = 80, kCornerHeight = 32;  // a tap that narrowly misses the buttons starts nothing
constexpr int kBounce = 16;
constexpr double kFadeStep = 0.2;
constexpr int kNeverAsked = 0, kSignedIn = 1, kSignedOut = 2;  // as the save has it

int glintPause() { return Chance::oneOf({60, 120, 180}); }
TweenClock& realTime() { return Utils::rootStage->clock; }
}  // namespace

void SplashState::enterState(Game& game) {
  game.enterSplashState();
  menuBackground = std::make_unique<MenuBackground>();
  container.toFront();
  layOut();
  initStateMachine();
  listen();
  if (GamesService::supported()) listenToGamesService();
}

void SplashState::exitState(Game&) {
  events_.clear();
  stateMachine.destroy();
  menuBackground.reset();
  container.removeFromParent();
}

void SplashState::layOut() {
  y_margin = int((Utils::HEIGHT * 0.55 - (gameTitle.height() + playPanel.HEIGHT) / 2) / 2);
  gameTitle.pivotX = int(gameTitle.width() / 2), gameTitle.pivotY = int(gameTitle.height() / 2);
  gameTitle.moveTo(Utils::WIDTH / 2, titleRest());
  playPanel.pivotX = int(playPanel.width() / 2), playPanel.pivotY = playPanel.HEIGHT / 2;
  playPanel.moveTo(Utils::WIDTH / 2, Utils::HEIGHT - y_margin - 8);
  light.moveTo(-32, -32);
  light.alpha = 0;
  light.visible = light.touchable = whiteFadeImage.visible = false;
  splashHudPanel.disableButtons();
  container.addChild(gameTitle);
  container.addChild(playPanel);
  container.addChild(light);
  container.addChild(splashHudPanel);
  container.addChild(whiteFadeImage);
  focus_.select(playPanel);
  focus_.isActive = false;
}

void SplashState::initStateMachine() {
  stateMachine = {{{IS_INTRO_STATE, END_ACTION, IS_NORMAL_STATE},
                   {IS_INTRO_STATE, TOUCH_ACTION, IS_INTRO_SHORTCUT_STATE},
                   {IS_INTRO_SHORTCUT_STATE, END_ACTION, IS_NORMAL_STATE},
                   {IS_NORMAL_STATE, SETTINGS_ACTION, IS_SETTINGS_STATE},
                   {IS_SETTINGS_STATE, END_ACTION, IS_NORMAL_STATE},
                   {IS_NORMAL_STATE, SCORES_ACTION, IS_SCORES_STATE},
                   {IS_SCORES_STATE, END_ACTION, IS_NORMAL_STATE},
                   {IS_NORMAL_STATE, BACK_BUTTON_ACTION, IS_EXIT_PANEL_STATE},
                   {IS_EXIT_PANEL_STATE, END_ACTION, IS_NORMAL_STATE},
                   {IS_NORMAL_STATE, TOUCH_ACTION, IS_PLAY_STATE},
                   {IS_PLAY_STATE, QUIT_ACTION, IS_QUIT_STATE},
                   {IS_NORMAL_STATE, QUIT_ACTION, IS_QUIT_STATE}},
                  {{IS_INTRO_STATE, [this] { introState(); }},
                   {IS_INTRO_SHORTCUT_STATE, [this] { introShortcutState(); }},
                   {IS_NORMAL_STATE, [this] { normalState(); }},
                   {IS_SETTINGS_STATE, [this] { openPanel(std::make_unique<SettingsPanel>()); }},
                   {IS_EXIT_PANEL_STATE, [this] { openPanel(std::make_unique<ExitPanel>()); }},
                   {IS_PLAY_STATE, [this] { playState(); }},
                   {IS_QUIT_STATE, [this] { GET_OUT_FLAG = true; }}}};
}

// --- Entering the states.

void SplashState::introState() {
  SoundSystem::PlaySound("wind_breeze");
  music_counter = -160;
  normal_delay = kTapDelay;
  gameTitle.visible = false;
  gameTitle.y = Utils::HEIGHT / 2;
  playPanel.alpha = 0;
  menuBackground->startIntro();
  splashHudPanel.setButtonsOutside();
}

void SplashState::introShortcutState() {
  counter1 = 0;
  if (music_counter <= kMusicStart) music_counter = 0;
  normal_delay = kTapDelay;
  whiteFadeImage.visible = true;
  realTime().removeTweens(gameTitle);
  gameTitle.y = titleRest();
  setFinalPositions();
}

void SplashState::normalState() {
  // Stored before the request, so that who says no is not asked again.
  if (GamesService::supported() &&
      Utils::Slot.gameVariables[GameSlot::VARIABLE_GOOGLE_SIGN_IN] == kNeverAsked) {
    storeSignIn(kSignedOut);
    GamesService::signIn();
  }
  music_counter = std::max(music_counter, kMusicStart);
  counter1 = glintPause();
  normal_counter = 0;
  splashHudPanel.enableButtons();
  setFinalPositions();
}

void SplashState::openPanel(std::unique_ptr<Panel> opened) {
  SoundSystem::PlaySound("select");
  focus_.isActive = false;
  panel = std::move(opened);
  panel->popUp();
}

void SplashState::playState() {
  SoundSystem::StopMusic();
  counter1 = 0;
  realTime().removeTweens(gameTitle);  // after the entrance it may still be rising
  gameTitle.y = titleRest() - kBounce;
  realTime().tween(gameTitle, 0.5, {.y = titleRest(), .easing = Easings::easeOutBounce});
  splashHudPanel.disableButtons();
  playPanel.blink();
  gameTitle.lightUp();
}

void SplashState::setFinalPositions() {
  gameTitle.visible = light.visible = true;
  playPanel.alpha = alpha_mult = 1;
  menuBackground->endIntro();
  splashHudPanel.setbuttonsInside();
}

int SplashState::titleRest() const { return y_margin + gameTitle.pivotY; }

// --- Each frame.

void SplashState::updateState(Game& game) {
  if (music_counter++ == kMusicStart) SoundSystem::PlayMusic("splash");
  menuBackground->update();
  gameTitle.update();
  if (!is(IS_INTRO_STATE)) playPanel.update();
  switch (stateMachine.currentState) {
    case IS_INTRO_STATE: updateEntrance(); break;
    case IS_INTRO_SHORTCUT_STATE: updateShortcut(); break;
    case IS_NORMAL_STATE: updateNormal(); break;
    case IS_SETTINGS_STATE:
    case IS_EXIT_PANEL_STATE: updatePanel(); break;
    case IS_SCORES_STATE: stateMachine.performAction(END_ACTION); break;
    case IS_PLAY_STATE:
      if (++counter1 == kPlayFrames) stateMachine.performAction(QUIT_ACTION);
      break;
    default: break;
  }
  focus_.isActive = is(IS_NORMAL_STATE);
  updateLight();
  game.updateSplashState();
}

void SplashState::updateEntrance() {
  if (PROGRESSION <= titleFlashes) menuBackground->updateIntro();
  switch (PROGRESSION) {
    case skyRises:
      if (menuBackground->INTRO_ALMOST_OVER) PROGRESSION = titleAppears;
      break;
    case titleAppears:
      gameTitle.visible = true;
      gameTitle.lightUp();
      SoundSystem::PlaySound("title_appear");
      PROGRESSION = titleFlashes;
      break;
    case titleFlashes:
      if (menuBackground->INTRO_OVER && !gameTitle.IS_LIGHTED_UP) PROGRESSION = titleWaits;
      break;
    case titleWaits:
      if (counter1++ < 60) break;
      counter1 = 0;
      light.visible = true;
      realTime().tween(gameTitle, 1,
                       {.y = titleRest(), .easing = Easings::easeOutCubic, .wholePixels = true});
      PROGRESSION = buttonsCome;
      break;
    case buttonsCome:
      splashHudPanel.showButtons();
      if (++counter1 % 4 != 0) break;
      playPanel.alpha += kFadeStep;
      if (playPanel.alpha == 1 && splashHudPanel.BUTTONS_IN) PROGRESSION = complete;
      break;
    case complete: stateMachine.performAction(END_ACTION); break;
  }
}

void SplashState::updateShortcut() {
  if (++counter1 < 10 || counter1 % 3 != 0) return;
  whiteFadeImage.alpha -= kFadeStep;
  if (whiteFadeImage.alpha > 0) return;
  whiteFadeImage.visible = false;
  stateMachine.performAction(END_ACTION);
}

void SplashState::updateNormal() {
  ++normal_delay;
  if (counter1-- <= 0) {
    counter1 = glintPause();
    gameTitle.blink(std::exchange(lastWay, !lastWay));
  }
  if (++normal_counter < kIdleFrames) return;
  choice = IDLE;
  stateMachine.performAction(QUIT_ACTION);
}

void SplashState::updatePanel() {
  panel->update();
  if (!panel->GET_OUT_FLAG) return;
  if (is(IS_EXIT_PANEL_STATE) && static_cast<ExitPanel&>(*panel).EXIT_GAME) Runtime::exit();
  panel.reset();
  stateMachine.performAction(END_ACTION);
}

// The sun in the lens: it comes slowly, and flickers.
void SplashState::updateLight() {
  if (!light.visible) return;
  if (++lightCounter % 2 == 0) light.alpha = alpha_mult * (lightCounter % 4 ? 0.3 : 0.4);
  if (lightCounter % 4 == 0) alpha_mult = std::min(alpha_mult + 0.1, 1.0);
}

// --- Fingers and keys.

void SplashState::listen() {
  Stage& stage = *Utils::rootStage;
  events_ = {stage.touched.listen([this](const Touch& touch) { onClick(touch); }),
             stage.keyPressed.listen([this](KeyEvent& key) { onKeyDown(key); }),
             playPanel.triggered.listen([this](Button&) { tap(); }),
             focus_.moved.listen([this](Button&) { normal_counter = 0; })};
  onPress(splashHudPanel.settingsButton, [this] { stateMachine.performAction(SETTINGS_ACTION); });
  onPress(splashHudPanel.scoresButton, [this] { showView(GamesService::showLeaderboards); });
  onPress(splashHudPanel.achievementsButton, [this] { showView(GamesService::showAchievements); });
  onPress(splashHudPanel.googlePlayButton, [] {
    SoundSystem::PlaySound("select");
    if (GamesService::supported())
      GamesService::isSignedIn() ? GamesService::signOut() : GamesService::signIn();
  });
}

void SplashState::onPress(Button& button, std::function<void()> act) {
  events_.push_back(button.triggered.listen([this, act](Button&) {
    if (is(IS_NORMAL_STATE)) act();
  }));
}

void SplashState::onClick(const Touch& touch) {
  if (touch.phase != TouchPhase::ended || isOnButton(touch)) return;
  const Rectangle touch_area_1(Utils::WIDTH - kCornerWidth, 0, kCornerWidth, kCornerHeight);
  if (!is(IS_NORMAL_STATE) || !touch_area_1.contains(container.globalToLocal(touch.position))) tap();
}

void SplashState::tap() {
  if (normal_delay < kTapDelay) return;
  if (is(IS_INTRO_STATE)) SoundSystem::PlaySound("confirmShort");
  if (is(IS_NORMAL_STATE)) SoundSystem::PlaySound("confirmLong");
  stateMachine.performAction(TOUCH_ACTION);
  Runtime::keepAwake(false);
}

void SplashState::onKeyDown(const KeyEvent& key) {
  if (KeyFocus::presses(key.code) && is(IS_INTRO_STATE)) tap();
  if (key.code != Key::back) return;
  panel ? panel->backButtonAndroid() : stateMachine.performAction(BACK_BUTTON_ACTION);
}

// --- The games service.

void SplashState::listenToGamesService() {
  const auto on = [this](Signal<>& event, std::function<void()> act) {
    events_.push_back(event.listen(act));
  };
  on(GamesService::signInSucceeded, [this] { storeSignIn(kSignedIn), setGoogleSignedIn(true); });
  on(GamesService::signInFailed, [this] { setGoogleSignedIn(false); });
  on(GamesService::signedOut, [this] { storeSignIn(kSignedOut), setGoogleSignedIn(false); });
  setGoogleSignedIn(GamesService::isSignedIn());
}

void SplashState::showView(void (*show)()) {
  SoundSystem::PlaySound("select");
  if (!GamesService::supported()) return;
  if (!GamesService::isSignedIn()) return GamesService::signIn();
  show();
  stateMachine.performAction(SCORES_ACTION);
}

void SplashState::storeSignIn(int value) {
  Utils::Slot.gameVariables[GameSlot::VARIABLE_GOOGLE_SIGN_IN] = value;
  SaveManager::SaveGameVariables();
}

void SplashState::setGoogleSignedIn(bool on) {
  splashHudPanel.scoresButton.alpha = splashHudPanel.achievementsButton.alpha = on ? 1 : 0.5;
}
