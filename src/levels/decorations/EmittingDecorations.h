#pragma once

#include "levels/decorations/Decoration.h"

// It gives off something from time to time, whether anybody sees it or not.
class EmittingDecoration : public Decoration {
 public:
  EmittingDecoration(Level& level, double x, double y, int firstAfter)
      : Decoration(level, x, y), wait_(firstAfter) {}

  void update() override {
    if (--wait_ == 0) wait_ = emit();
  }

 protected:
  virtual int emit() = 0;  // tells after how many updates it is due again

 private:
  int wait_;
};

// A dish that steams while it is seen.
class FoodDecoration : public EmittingDecoration {
 public:
  FoodDecoration(Level& level, double x, double y, int flip, int variant);
  void update() override;

 private:
  int emit() override;
};

class SleepingGuardDecoration : public EmittingDecoration {
 public:
  SleepingGuardDecoration(Level& level, double x, double y);

 private:
  int emit() override;
};

// Its two jets swing apart and together.
class SprinklerDecoration : public EmittingDecoration {
 public:
  SprinklerDecoration(Level& level, double x, double y);
  void update() override;

 private:
  int emit() override;

  double sin_counter = 0;
};

class ChimneyDecoration : public EmittingDecoration {
 public:
  enum Kind { house, boat };
  ChimneyDecoration(Level& level, double x, double y, int flip, Kind kind = house, int on = 1);
  void update() override;

 private:
  int emit() override;

  const bool isOn;
};

// It keeps behind everything else in its layer, even behind its own drops.
class FountainDecoration : public EmittingDecoration {
 public:
  FountainDecoration(Level& level, double x, double y);
  void update() override;
  void updateScreenPosition(const ScreenCamera& camera) override;

 private:
  int emit() override;

  Image *sxSideImage, *dxSideImage;
  Image* glints[3];  // on the water, which the basin lets shine through
  int counter_1 = 0;
};

// It goes out under the desert's sand, and lights again when that has sunk.
class TorchStandDecoration : public Decoration {
 public:
  TorchStandDecoration(Level& level, double x, double y);

  void destroy() override;
  void update() override;
  void updateScreenPosition(const ScreenCamera& camera) override;

 private:
  void litParticles();

  std::unique_ptr<GameSprite> light;  // a hole in the darkness
  bool IS_OFF = false;
  int counter_1 = 0;
};
