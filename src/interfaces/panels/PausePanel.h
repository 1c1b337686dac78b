#pragma once

#include "interfaces/panels/TitledPanel.h"

// CONTINUE_FLAG: the game goes on. QUIT_FLAG without it: from a room to the map, from the map to the title.
class PausePanel : public TitledPanel {
 public:
  enum Type { inRoom, onMap };
  explicit PausePanel(Type type = inRoom);

  void backButtonAndroid() override { continuePanel(); }
  void continuePanel();
  void quitPanel();

  GameButton continueButton;
  GameButton &musicOnButton, &musicOffButton, &soundOnButton, &soundOffButton, &levelSelectButton;
  const std::unique_ptr<BluePanel> body;

 private:
  void setMusic(bool on);
  void setSound(bool on);
  void saveSettings();
  void showSettings();
};
