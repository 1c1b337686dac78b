#pragma once

#include <deque>

#include "interfaces/panels/NinePieces.h"

// The ground of a panel's body (TYPE_A) or of its title (TYPE_B).
class BluePanel : public NinePieces {
 public:
  enum Type { TYPE_A = 1, TYPE_B };
  BluePanel(int width, int height, Type type = TYPE_A);

  void drawLine(int lineX, int lineY, int length);  // a level separator

 private:
  std::deque<Image> lines;
};
