#include "interfaces/Hud.h"

#include "levels/Level.h"

namespace {
constexpr int kContinueAfter = 240, kContinueShown = 30, kContinueHidden = 11;  // frames
}

Hud::Hud(Level& level)
    : dialogsManager(std::make_unique<DialogsManager>(level)),
      catUnlockManager(std::make_unique<CatUnlocksManager>()),
      continueText("continue"_text, GameText::TYPE_SMALL_WHITE),
      level(level),
      BAR_HEIGHT(Utils::IS_IPHONE_X ? 28 : 26) {
  for (Image* bar : {&topBar, &bottomBar}) {
    bar->setHeight(BAR_HEIGHT);
    container.addChild(*bar);
  }
  placeBars(0);
  setCutsceneBarsVisible(false);

  continueText.pivotX = continueText.WIDTH, continueText.pivotY = continueText.HEIGHT;
  continueText.moveTo(Utils::WIDTH - 4 - Utils::X_SCREEN_MARGIN,
                      Utils::HEIGHT - (Utils::IS_IPHONE_X ? 8 : 4) - Utils::Y_SCREEN_MARGIN);
  continueText.visible = false;
  if (Utils::EnableFontStrings) {  // its letters have no shadow to stand out from snow
    continueShade_.setColor(Font::kDark);
    continueShade_.moveTo(0.5, 0.75);
    continueText.addChildAt(continueShade_, 0);
  }
  top_container.addChild(darkFade);
  top_container.addChild(whiteFade);
  top_container.addChild(continueText);
}

void Hud::update() {
  darkFade.update();
  IS_DARK_FADE_ON &= darkFade.visible;
  whiteFade.update();
  updateBars();
  updateContinueText();
  dialogsManager->update();
  dialogsManager->updateScreenPositions(*level.camera);
  catUnlockManager->update();
  top_container.toFront();
}

void Hud::showDarkFade(int frames) {
  IS_DARK_FADE_ON = true;
  darkFade.show(frames);
}

void Hud::hideDarkFade(int frames) {
  darkFade.hide(frames);
  IS_DARK_FADE_ON &= darkFade.visible;
}

void Hud::startCutscene() {
  bars_ = movingIn;
  barMove_.restart();
  placeBars(0);
  setCutsceneBarsVisible(true);
  continue_timer = -1;
}

void Hud::endCutscene() {
  bars_ = movingOut;
  barMove_.restart();
}

void Hud::updateBars() {
  if (bars_ == still) return;
  const bool isOver = barMove_.advance();
  placeBars(bars_ == movingIn ? barMove_.between(0, BAR_HEIGHT) : barMove_.between(BAR_HEIGHT, 0));
  if (!isOver) return;
  if (bars_ == movingOut) setCutsceneBarsVisible(false);
  bars_ = still;
}

// On a long phone they come in less far: scenes need that much of the view's height.
void Hud::placeBars(double shown) {
  constexpr double kStageHeight = 128;
  shown = std::min(shown, (Utils::HEIGHT - kStageHeight) / 2);
  topBar.y = std::floor(shown - BAR_HEIGHT);
  bottomBar.y = std::floor(Utils::HEIGHT - shown);
}

void Hud::updateContinueText() {
  if (level.stateMachine.currentState != IS_CUTSCENE_STATE) return endContinue();  // no tap would end it
  if (continue_timer < 0 || !ALLOW_CONTINUE_TEXT || ++continue_timer < kContinueAfter) return;
  continueText.visible =
      (continue_timer - kContinueAfter) % (kContinueShown + kContinueHidden) < kContinueShown;
}

void Hud::endContinue() {
  continue_timer = -1;
  continueText.visible = false;
}
