#pragma once

#include <array>

#include "platform/DisplayObject.h"

// A plain rectangle. Its corners may differ in colour and alpha; their order is upper left, upper right,
// lower left, lower right.
class Quad : public DisplayObject {
 public:
  Quad(double width, double height, unsigned color = 0xFFFFFF) : width_(width), height_(height) {
    setColor(color);
  }

  void setColor(unsigned color) { colors.fill(color); }
  std::array<unsigned, 4> colors;
  std::array<double, 4> alphas{1, 1, 1, 1};

  Rectangle bounds(const Matrix& matrix) const override { return matrix * Rectangle{0, 0, width_, height_}; }
  void draw(Renderer& renderer, const Matrix& matrix, double alpha) const override;

 private:
  double width_, height_;
};
