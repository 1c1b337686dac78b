#pragma once

#include "interfaces/ScreenLayer.h"

// A colour over the whole room, which comes and goes in steps. Touches go through it.
class Cover : public ScreenQuad {
 public:
  explicit Cover(const TextureRegion& quad) : ScreenQuad(quad) { touchable = visible = false; }

  // At once for 0 frames. Hiding begins from full cover, and takes twice as long as it is told.
  void show(int frames) { start(frames <= 0 ? 1 : 0, frames <= 0 ? 0 : kStep, frames / 10), visible = true; }
  void hide(int frames) { start(1, -kStep, frames / 5), visible = frames > 0; }

  void update() {
    if (!visible || step_ == 0 || ++counter_ < stepFrames_) return;
    counter_ = 0;
    alpha += step_;
    if (alpha == 0) visible = false;
  }

 private:
  static constexpr double kStep = 0.1;

  void start(double from, double step, int stepFrames) {
    alpha = from;
    step_ = step, stepFrames_ = stepFrames, counter_ = 0;
  }

  double step_ = 0;
  int stepFrames_ = 0, counter_ = 0;
};
