#pragma once

#include <vector>

// Colours are numbers 0xRRGGBB or 0xAARRGGBB.
struct ColorUtil {
  struct Channels {
    int r = 0, g = 0, b = 0, a = 0;
  };
  struct Hsv {
    int h, s, v;  // 0 to 360, 0 to 100, 0 to 100
  };
  struct Transform {  // what each channel is multiplied with, and what is then added
    double redMultiplier = 1, greenMultiplier = 1, blueMultiplier = 1, alphaMultiplier = 1;
    double redOffset = 0, greenOffset = 0, blueOffset = 0, alphaOffset = 0;
  };

  static unsigned RGBToHex(int r, int g, int b) { return r << 16 | g << 8 | b; }
  static unsigned ARGBToHex(unsigned a, int r, int g, int b) { return a << 24 | RGBToHex(r, g, b); }
  static Channels HexToRGB(unsigned color);
  static Channels HexToARGB(unsigned color);
  static Hsv RGBtoHSV(int r, int g, int b);
  static Channels HSVtoRGB(double h, double s, double v);
  static unsigned HSVtoHEX(double h, double s, double v);

  static unsigned getGradientColor(unsigned from, unsigned to, double t);
  static std::vector<unsigned> getGradientSteps(unsigned from, unsigned to, int steps);  // with both ends
  static Transform interpolateColor(const Transform& from, const Transform& to, double t);

  static unsigned randomRBG();
  static unsigned randomARBG();
};
