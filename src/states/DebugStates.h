#pragma once

#include <deque>

#include "interfaces/KeyFocus.h"
#include "interfaces/ScreenLayer.h"
#include "interfaces/texts/GameText.h"
#include "platform/Quad.h"
#include "states/IState.h"

// Screens for us, not for players: nothing in the game leads there, only Game::jumpTo.

// A button for each level, and three to reset the save, to back it up and to bring the backup back.
class DemoLevelSelectionState : public IState {
 public:
  bool GET_OUT_FLAG = false;
  std::deque<Button> buttons;  // named by their numbers

  void enterState(Game& game) override;
  void updateState(Game& game) override;
  void exitState(Game& game) override;

 private:
  void addButton(int number, const PictureName& face, int x, int y, std::function<void()> act);
  void choose(int level);

  ScreenLayer world;
  Quad background{double(Utils::WIDTH), double(Utils::HEIGHT), 0x292C33};
  KeyFocus focus_{world};
  std::vector<Subscription> presses_;
};

// The texts of the language in use, in the device's font. The arrow keys move the list.
class StringsDebugState : public IState {
 public:
  StringsDebugState() { Utils::EnableFontStrings = true; }

  ScreenLayer container;

  void enterState(Game& game) override;
  void updateState(Game&) override {}
  void exitState(Game&) override {}

 private:
  std::deque<GameText> lines_;
  Subscription keys_;
};
