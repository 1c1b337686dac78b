#pragma once

#include <deque>
#include <optional>

#include "interfaces/buttons/TextButtons.h"
#include "interfaces/panels/BluePanel.h"
#include "interfaces/texts/GameTextArea.h"

// Who made the game: an endless list that moves up by itself and can be dragged.
class SettingsCreditsPanel : public BluePanel {
 public:
  SettingsCreditsPanel(int width, int height);

  std::deque<GameText> texts;
  double yPos = 0;

  void update();
  void reset();  // to its beginning, where it waits a moment

 private:
  void onTouch(const Touch& touch);

  Container maskContainer, textContainer;
  int end_y = 0;  // of the last line
  double yVel = 0;
  std::optional<double> moved_;  // by the finger since the last update, in as many steps as a mouse tells
  double drag_ = 0;              // the finger's last move
  int counter_1 = 0;
  bool IS_TOUCHING = false;
  Subscription touches_;
};

// Asks before the progress is erased, and erases it.
class SettingsResetPanel : public BluePanel {
 public:
  SettingsResetPanel(int width, int height);

  TextButton yesButton, noButton;
  bool IS_DONE = false;

  void reset() { IS_DONE = false; }

 private:
  GameTextArea text1;
  GameText text2;
  Subscription yes_, no_;
};
