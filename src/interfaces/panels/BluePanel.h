#pragma once

#include <deque>

#include "interfaces/panels/NinePieces.h"

// The ground of a panel's body (TYPE_A) or of its title (TYPE_B).
class BluePanel : public NinePieces {
 public:
  enum Type { TYPE_A = 1, TYPE_B };
  BluePanel(int width, int height, Type type = TYPE_A);

  static constexpr int kMargin = 8;  // between its edge and what lies on it

  void drawLine(int lineX, int lineY, int length);  // a level separator
  void divideAt(int lineY) { drawLine(kMargin, lineY, WIDTH - 2 * kMargin); }

 private:
  std::deque<Image> lines;
};
