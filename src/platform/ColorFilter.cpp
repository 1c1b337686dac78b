#include "platform/ColorFilter.h"

#include <algorithm>

namespace {
// How much each channel adds to what the eye takes for light.
constexpr double kLight[3] = {0.299, 0.587, 0.114};
}  // namespace

ColorFilter& ColorFilter::combine(const std::array<float, 12>& rows) {
  const auto old = rows_;
  for (int row = 0; row < 3; ++row)
    for (int column = 0; column < 4; ++column) {
      float sum = column == 3 ? rows[row * 4 + 3] : 0;
      for (int i = 0; i < 3; ++i) sum += rows[row * 4 + i] * old[i * 4 + column];
      rows_[row * 4 + column] = sum;
    }
  return *this;
}

ColorFilter& ColorFilter::adjustBrightness(double change) {
  const float c = static_cast<float>(change);
  return combine({1, 0, 0, c, 0, 1, 0, c, 0, 0, 1, c});
}

ColorFilter& ColorFilter::adjustSaturation(double change) {
  const double kept = change + 1;
  std::array<float, 12> rows{};
  for (int row = 0; row < 3; ++row)
    for (int i = 0; i < 3; ++i)
      rows[row * 4 + i] = static_cast<float>((1 - kept) * kLight[i] + (row == i ? kept : 0));
  return combine(rows);
}

ColorFilter& ColorFilter::tint(unsigned color, double amount) {
  std::array<float, 12> rows{};
  for (int row = 0; row < 3; ++row) {
    const double target = (color >> (16 - 8 * row) & 255) / 255.0;
    for (int i = 0; i < 3; ++i)
      rows[row * 4 + i] = static_cast<float>(amount * target * kLight[i] + (row == i ? 1 - amount : 0));
  }
  return combine(rows);
}

unsigned ColorFilter::of(unsigned color) const {
  unsigned filtered = 0;
  for (int row = 0; row < 3; ++row) {
    float channel = rows_[row * 4 + 3] * 255;
    for (int i = 0; i < 3; ++i) channel += rows_[row * 4 + i] * (color >> (16 - 8 * i) & 255);
    filtered = filtered << 8 | std::clamp(static_cast<int>(channel + 0.5F), 0, 255);
  }
  return filtered;
}
