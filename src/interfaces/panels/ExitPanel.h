#pragma once

#include "interfaces/buttons/TextButtons.h"
#include "interfaces/panels/Panel.h"
#include "interfaces/panels/TextPanel.h"
#include "interfaces/texts/GameTextArea.h"

// The question with its two answers.
class ExitTextPanel : public BluePanel {
 public:
  ExitTextPanel(int width, int height);

  BigTextButton yesButton, noButton;
  bool CONTINUE_FLAG = false, QUIT_FLAG = false;  // the last answer: no, yes

  void resetValues() { CONTINUE_FLAG = QUIT_FLAG = false; }

 private:
  GameTextArea question_;
  std::vector<Subscription> presses_;
};

// Asks whether to leave the game.
class ExitPanel : public Panel {
 public:
  ExitPanel();

  void popUp() override;
  void update() override;
  void backButtonAndroid() override { close(); }

  bool EXIT_GAME = false;
  TextPanel title;
  ExitTextPanel exitTextPanel;

 private:
  struct Layout;
  explicit ExitPanel(const Layout& layout);
  void close() { QUIT_FLAG = true, popOut(); }

  bool isAnswered_ = false;  // the first answer counts
};
