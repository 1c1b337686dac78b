/*
 * Animates the title's glints and flash, hangs the row of buttons and blinks the invitation to
 * tap. The glints and the blinking count calls of update, so their speed follows the update rate,
 * while the flash runs on a TimedMove. The buttons have no update of their own: their owner lowers
 * them by repeated calls of showButtons until BUTTONS_IN is true.
 */
#include "interfaces/panels/TitlePanels.h"

namespace {
constexpr Point kGlints[] = {{8, 32},   {46, 40},  {89, 44},  {138, 44}, {165, 44},
                             {204, 44}, {229, 40}, {251, 32}, {121, 94}};
constexpr int kGlintsApart = 3;  // updates

// The label winks once and then twice.
constexpr struct { int first, last; } kWinks[] = {{30, 39}, {100, 105}, {112, 118}};
// After 118 the counter goes back to -30, so a round takes 148 updates and the first wink of the
// next one begins 60 updates after the jump.
constexpr int kRhythmEnd = 118, kRhythmRestart = -30;
constexpr int kFastPeriod = 4, kFastFrames = 60;
}  // namespace

GameTitlePanel::GameTitlePanel() {
  touchable = false;
  addChild(titleImage);
  for (const Point place : kGlints) {
    // A deque doesn't move its elements when it grows at the end, so the children added here stay
    // valid.
    GameSprite& glint = letters.emplace_back(letters.size() + 1);
    glint.moveTo(place.x, place.y);
    glint.visible = false;
    addChild(glint);
  }
}

void GameTitlePanel::update() {
  for (int i = 0; GameSprite & glint : letters) {
    // A delay of 0 is idle. The glint starts on the single step from 1 to 0.
    if (int& delay = delays[i++]; delay > 0 && --delay == 0) {
      glint.gfxHandleClip().gotoAndPlay(1);
      glint.visible = true;
    }
    if (glint.gfxHandleClip().isComplete()) glint.visible = false;
    glint.updateScreenPosition();
  }
  if (!IS_LIGHTED_UP) return;
  IS_LIGHTED_UP = !flash_.advance();
  filter = ColorFilter().adjustBrightness(flash_.between(1, 0, Easings::easeInCubic));
  // Drops the filter once the flash has faded, rather than keeping one that changes nothing.
  if (!IS_LIGHTED_UP) filter.reset();
}

void GameTitlePanel::lightUp() {
  if (IS_LIGHTED_UP) return;
  IS_LIGHTED_UP = true;
  flash_.restart();
  filter = ColorFilter().adjustBrightness(1);
}

void GameTitlePanel::blink(bool reverse) {
  // The 1 keeps the first delay from being 0, which would never start. Forward gives 1, 4 ... 25,
  // and reverse gives 28 for the first letter down to 4 for the last.
  for (size_t i = 0; i < delays.size(); ++i) delays[i] = 1 + kGlintsApart * (reverse ? delays.size() - i : i);
}

SplashHudPanel::SplashHudPanel() {
  const auto add = [this](Button& button, const char* buttonName, int left) {
    button.name = buttonName;
    button.x = left;
    addChild(button);
  };
  const double edge = Utils::SCREEN_WIDTH * Utils::GFX_INV_SCALE;
  // The order matters: scores is placed from settings, and achievements from scores.
  add(settingsButton, "settings", edge - settingsButton.width() - additional_x_margin);
  add(scoresButton, "scores", settingsButton.x - scoresButton.width());
  add(googlePlayButton, "google", additional_x_margin + 1);
  add(achievementsButton, "achievements", scoresButton.x - achievementsButton.width() + 8);
  setbuttonsInside();
}

void SplashHudPanel::hangAt(double top) {
  // Stops the row at the margin, so further steps down have no effect.
  BUTTONS_IN = top >= additional_y_margin;
  for (DisplayObject* button : children()) button->y = BUTTONS_IN ? additional_y_margin : top;
}

TapToPlayPanel::TapToPlayPanel() {
  liftsOutside = false;  // a tap that slips off it counts too
  const int lower = !Utils::EnableFontStrings ? 0 : Utils::Lang == "_ru" ? 1 : 2;
  gameText.centerAt(bluePanel.WIDTH / 2, bluePanel.HEIGHT / 2 - 1 + lower);
  bluePanel.addChild(gameText);
  bluePanel.y = -kRim;
  addChild(bluePanel);
}

void TapToPlayPanel::update() {
  ++counter_1;
  if (IS_BLINKING) {
    // Four updates on and four off; from the 60th the text stays visible.
    gameText.visible = counter_1 >= kFastFrames || counter_1 / kFastPeriod % 2 == 0;
    return;
  }
  gameText.visible = std::ranges::none_of(
      kWinks, [this](const auto& wink) { return wink.first <= counter_1 && counter_1 <= wink.last; });
  if (counter_1 == kRhythmEnd) counter_1 = kRhythmRestart;
}

void TapToPlayPanel::blink() {
  IS_BLINKING = gameText.visible = true;
  counter_1 = 0;
}
