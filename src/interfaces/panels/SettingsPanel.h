#pragma once

#include "game_utils/StateMachine.h"
#include "interfaces/panels/SettingsPages.h"
#include "interfaces/panels/TitledPanel.h"

// Over the title: the credits, and the way to a new game.
class SettingsPanel : public TitledPanel {
 public:
  SettingsPanel();

  void popUp() override;
  void update() override;
  void backButtonAndroid() override { press(QUIT_ACTION); }

  GameButton &resetButton, &continueButton;
  SettingsCreditsPanel creditsPanel;
  SettingsResetPanel resetPanel;
  StateMachine stateMachine;

 private:
  void press(Action action);
  void showCredits();
  void showReset();
};
