#pragma once

#include "interfaces/ScreenLayer.h"
#include "interfaces/TimedMove.h"
#include "interfaces/texts/GameText.h"
#include "levels/cutscenes/Script.h"

// A large picture of a new cat and its name slide in between two bands, and out again.
class CatUnlockScene {
 public:
  explicit CatUnlockScene(int cat);
  void update();

  const int ID;
  bool DEAD = false;

  ScreenLayer container;
  ScreenQuad whiteQuad{"whiteQuad"_hud};
  Image sxCornerImage, dxCornerImage, catImage, nameImage;
  Container nameContainer;
  GameText nameText;

 private:
  Script play();
  void beginStep();
  bool fade(DisplayObject& picture, double step, double goal);
  void placeBands(double outside);
  bool moveIn();  // whether they have
  bool moveOut();

  Script script_ = play();
  int counter1 = 0;  // frames of this step
  int drift_counter = 0;
  bool CAT_DONE = false;  // it has arrived, and drifts on
  TimedMove move_{0.5};
  double cat_start_x = 0, title_start = 0;
};
