/*
 * Converts colours between packed numbers, separate channels and HSV, and blends or randomizes
 * them. The packed forms hold one byte per channel, so shifts and masks take them apart, and the
 * RGBToHex() and ARGBToHex() helpers put them together again. HSVtoHEX() and the gradients build
 * on these conversions.
 */
#include "game_utils/ColorUtil.h"

#include <algorithm>
#include <cmath>

#include "game_utils/NumberUtil.h"
#include "platform/Geometry.h"

namespace {
int whole(double value) { return static_cast<int>(rounded(value)); }
int randomChannel() { return NumberUtil::randomIntegerWithinRange(0, 255); }
}  // namespace

ColorUtil::Channels ColorUtil::HexToRGB(unsigned color) {
  return {static_cast<int>(color >> 16 & 0xFF), static_cast<int>(color >> 8 & 0xFF),
          static_cast<int>(color & 0xFF)};
}

ColorUtil::Channels ColorUtil::HexToARGB(unsigned color) {
  Channels channels = HexToRGB(color);
  channels.a = static_cast<int>(color >> 24);
  return channels;
}

// The strongest channel picks a third of the colour circle, and the difference of the other two
// gives the place within it. For 255, 0, 128 the sector is -0.5, which wraps to 5.5 and gives hue
// 330. Greys get hue 0, and black skips the division by max. Rounding can yield 360 as well as 0.
ColorUtil::Hsv ColorUtil::RGBtoHSV(int r, int g, int b) {
  const int max = std::max({r, g, b}), range = max - std::min({r, g, b});
  double sector = 0;
  if (range > 0)
    sector = max == r   ? static_cast<double>(g - b) / range
             : max == g ? 2 + static_cast<double>(b - r) / range
                        : 4 + static_cast<double>(r - g) / range;
  return {whole(60 * (sector < 0 ? sector + 6 : sector)), max ? whole(100.0 * range / max) : 0,
          whole(100.0 * max / 255)};
}

// One formula serves all three channels, each shifted along the circle. For hue 120 at full
// saturation and value, the sectors are 1, 5 and 3: red and blue lose everything, green nothing,
// which gives 0, 255, 0.
ColorUtil::Channels ColorUtil::HSVtoRGB(double h, double s, double v) {
  const auto channel = [&](int shift) {
    const double sector = std::fmod(shift + h / 60, 6);
    return whole(255 * v / 100 * (1 - s / 100 * std::clamp(std::min(sector, 4 - sector), 0.0, 1.0)));
  };
  return {channel(5), channel(3), channel(1)};
}

unsigned ColorUtil::HSVtoHEX(double h, double s, double v) {
  const auto [r, g, b, a] = HSVtoRGB(h, s, v);
  return RGBToHex(r, g, b);
}

// Blends each channel by itself, since blending the packed numbers would carry over between bytes.
// Fractions are cut off, and a top alpha byte is dropped.
unsigned ColorUtil::getGradientColor(unsigned from, unsigned to, double t) {
  const auto blend = [&](int shift) {
    return static_cast<int>(NumberUtil::interpolate(t, from >> shift & 0xFF, to >> shift & 0xFF));
  };
  return RGBToHex(blend(16), blend(8), blend(0));
}

// Both ends go in unchanged, so they keep an alpha byte that the blended colours between them
// lose.
std::vector<unsigned> ColorUtil::getGradientSteps(unsigned from, unsigned to, int steps) {
  std::vector<unsigned> colors{from};
  for (const double t : NumberUtil::createStepsBetween(0, 1, steps))
    colors.push_back(getGradientColor(from, to, t));
  colors.push_back(to);
  return colors;
}

ColorUtil::Transform ColorUtil::interpolateColor(const Transform& from, const Transform& to, double t) {
  const auto blend = [&](double Transform::*field) {
    return NumberUtil::interpolate(t, from.*field, to.*field);
  };
  // The order must match the declaration of Transform, because the values are assigned by
  // position.
  return {blend(&Transform::redMultiplier),  blend(&Transform::greenMultiplier),
          blend(&Transform::blueMultiplier), blend(&Transform::alphaMultiplier),
          blend(&Transform::redOffset),      blend(&Transform::greenOffset),
          blend(&Transform::blueOffset),     blend(&Transform::alphaOffset)};
}

unsigned ColorUtil::randomRBG() { return RGBToHex(randomChannel(), randomChannel(), randomChannel()); }

unsigned ColorUtil::randomARBG() { return ARGBToHex(randomChannel(), 0, 0, 0) | randomRBG(); }
