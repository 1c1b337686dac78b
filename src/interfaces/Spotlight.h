#pragma once

#include "interfaces/ScreenLayer.h"
#include "platform/Quad.h"
#include "sprites/GameSprite.h"

// Darkens the screen but for a button in its upper left corner. From fadeIn() to fadeOut() it takes every
// touch.
class Spotlight {
 public:
  Spotlight(std::unique_ptr<GameSprite> corner, int frame);  // the dark corner with the hole

  void fadeIn() { fade(true); }
  void fadeOut() { fade(false); }
  void update();

 private:
  void fade(bool darkens);

  ScreenLayer container;
  std::unique_ptr<GameSprite> darkCircleSprite;
  Image darkPanel1, darkPanel2;  // beside the corner, and below it
  Quad overHole_;
  int alpha_counter1 = 0;
};
