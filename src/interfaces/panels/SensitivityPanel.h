#pragma once

#include "platform/Button.h"
#include "sprites/tutorials/TutorialSprite.h"

// A slider for how quick a double tap has to be, with a film of one beside it. Its origin is the middle of
// the bar. No screen shows it yet.
class SensitivityPanel : public Container {
 public:
  SensitivityPanel();

  int POSITION;  // 0 low, 1 normal, 2 high

  void exit();  // stores the setting

 private:
  void onTouch(const Touch& touch);
  void showPosition();

  Image bar{"sensitivityBar"_hud};
  TutorialSprite demo{TutorialSprite::run};
  Button knob{"sensitivityButton1"_hud, "sensitivityButton2"_hud};
  Subscription touches_;
};
