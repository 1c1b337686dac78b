#pragma once

#include "levels/decorations/Decoration.h"

// A shaft of light that sways from side to side.
class SwayingLightDecoration : public Decoration {
 protected:
  static constexpr int kFrames = 6;

  SwayingLightDecoration(Level& level, double x, double y);
  void sway(double radians);

 private:
  double sinCounter1;
};

class SeaLightDecoration : public SwayingLightDecoration {
 public:
  SeaLightDecoration(Level& level, double x, double y, int variant);
  void update() override { sway(0.025); }
};

// Like a reflection, it moves and changes only while the view does.
class IceLightDecoration : public SwayingLightDecoration {
 public:
  IceLightDecoration(Level& level, double x, double y, int variant);
  void update() override;

 private:
  const int index_offset;
  double oldXPos = 0, oldYPos = 0;  // of the camera
};

// Its glow flickers behind everything else.
class StreetLampDecoration : public Decoration {
 public:
  StreetLampDecoration(Level& level, double x, double y, int flip, int theme = 0);

  void update() override;
  void updateScreenPosition(const ScreenCamera& camera) override;

 private:
  Image& light;
  int counter_1 = 0;
};
