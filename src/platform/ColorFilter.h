#pragma once

#include <array>

// A change of colours: each channel becomes a mix of red, green, blue and a constant. Changes add up.
class ColorFilter {
 public:
  ColorFilter& adjustBrightness(double change);      // -1 black … 1 white
  ColorFilter& adjustSaturation(double change);      // -1 grey, 0 as it is, above 0 stronger
  ColorFilter& tint(unsigned color, double amount);  // towards the colour in the picture's own light and dark
  ColorFilter& combine(const std::array<float, 12>& rows);  // after what was set so far

  unsigned of(unsigned color) const;  // 0xRRGGBB

  // Three rows of red, green, blue and constant, for channels from 0 to 1.
  const std::array<float, 12>& rows() const { return rows_; }
  bool operator==(const ColorFilter&) const = default;

 private:
  std::array<float, 12> rows_{1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0};
};
