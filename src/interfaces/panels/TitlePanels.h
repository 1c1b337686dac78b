#pragma once

#include <array>
#include <deque>

#include "StringsManager.h"
#include "interfaces/CornerMargin.h"
#include "interfaces/TimedMove.h"
#include "interfaces/panels/BluePanel.h"
#include "interfaces/texts/GameText.h"
#include "platform/Button.h"
#include "sprites/hud/TitleLetterGlintSprite.h"

// The three things that stand before the title's sky.

// The name of the game.
class GameTitlePanel : public Container {
 public:
  GameTitlePanel();

  bool IS_LIGHTED_UP = false;
  std::deque<TitleLetterGlintSprite> letters;

  void update();
  void lightUp();                    // a white flash
  void blink(bool reverse = false);  // glints run along the letters

 private:
  Image titleImage{"game_title_2"_hud};
  std::array<int, 9> delays{};  // updates until each glint starts
  TimedMove flash_{0.25};
};

// The buttons that hang from the upper edge.
class SplashHudPanel : public Container {
 public:
  SplashHudPanel();

  Button settingsButton{"optionsButton1"_hud, "optionsButton2"_hud};
  Button scoresButton{"android1Button1"_hud, "android1Button2"_hud};
  Button googlePlayButton{"googleButton1"_hud, "googleButton2"_hud};
  Button achievementsButton{"android2Button1"_hud, "android2Button2"_hud};
  bool BUTTONS_IN = true;

  void showButtons() { hangAt(settingsButton.y + 1); }  // one step down
  void setbuttonsInside() { hangAt(additional_y_margin); }
  void setButtonsOutside() { hangAt(-settingsButton.height()); }
  void enableButtons() { touchable = true; }
  void disableButtons() { touchable = false; }

 private:
  void hangAt(double top);

  const int additional_x_margin = cornerMargin().x, additional_y_margin = cornerMargin().y;
};

// The blinking invitation. A finger may tap anywhere; it is a button for the keyboard's sake.
class TapToPlayPanel : public Button {
 public:
  TapToPlayPanel();

  const int HEIGHT = std::max(16, int(Utils::HEIGHT * 0.085));
  bool IS_BLINKING = false;
  GameText gameText{"panel_tap_to_play"_text, GameText::TYPE_SMALL_WHITE};

  void update();
  void blink();  // fast, for a second

 private:
  static constexpr int kRim = 3;  // lies outside of HEIGHT
  BluePanel bluePanel{gameText.WIDTH + 48, HEIGHT + 2 * kRim};
  int counter_1 = 0;
};
