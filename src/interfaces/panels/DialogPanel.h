#pragma once

#include "interfaces/ScreenLayer.h"
#include "interfaces/panels/BluePanel.h"
#include "interfaces/texts/GameTextArea.h"
#include "platform/Button.h"

// A message over a panel. It waits for a tap anywhere.
class DialogPanel : public Container {
 public:
  DialogPanel();
  void setText(const std::string& text);

  bool DONE = false;

 private:
  ScreenQuad backgroundQuad{"whiteQuad"_hud};
  Button box;  // for the keyboard
  BluePanel bluePanel;
  std::optional<GameTextArea> dialogText;
  std::vector<Subscription> events_;
};
