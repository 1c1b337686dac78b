#pragma once

#include "interfaces/texts/GameText.h"
#include "interfaces/texts/GameTextArea.h"
#include "platform/Button.h"

// The offer to go on after a game over: a large balloon that can be pressed.
struct BalloonButton : Button {
  BalloonButton();

  GameText title;
  GameTextArea textBody;
  Image adImage;
};
