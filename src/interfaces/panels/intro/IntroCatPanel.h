#pragma once

#include "interfaces/TimedMove.h"
#include "interfaces/texts/GameText.h"
#include "platform/Quad.h"

// A strip across the screen that opens and presents one cat. The odd ones come in from the right.
class IntroCatPanel : public Container {
 public:
  static constexpr int kCount = 8;
  static constexpr double TWEEN_TIME = 0.333;

  IntroCatPanel(int number, int width, int height);  // from 1

  const int WIDTH, HEIGHT;
  const bool isOdd;

  void startScene();
  void update();
  void setMaskPercentage(double open);

 private:
  Quad background_1, background_2, background_3;
  Container catContainer;
  Image catImage;
  GameText catName;
  std::optional<TimedMove> opening_;
};
