#pragma once

#include "levels/backgrounds/themes/Weather.h"

// The backgrounds of the second world.

// The sea glints, where the layout has a horizon.
class GlintingBackground : public Background {
 public:
  using Background::Background;
  void update() override;
  void updateScreenPosition(const ScreenCamera& camera) override;

 protected:
  // On the water that this piece of the layout begins.
  template <class Sprite>
  void glitter(std::string_view horizon) {
    const Line line = lineOf(horizon);
    if (line.layer) reflections.spread<Sprite>(*line.layer, rounded(line.y));
    seaFactor = line.layer == &layer_1 ? mult1.x : mult0.x;
  }

 private:
  SeaReflections reflections;
  double seaFactor = 0;  // how much of the camera's way the sea goes along
};

class BoatBackground : public GlintingBackground {
 public:
  explicit BoatBackground(Level& level);

  CloudBands clouds{"sea_cloud_1"_background, "sea_cloud_2"_background};
  double cloud_y_shift = 0;  // a cutscene lifts the clouds
  const double horizon = lineOf("BackgroundPalmtree12").y;

  void sendBehindHorizon(DisplayObject& ship);  // of layer_0

  void update() override;
  void updateScreenPosition(const ScreenCamera& camera) override;
};

struct SeasideBackground : BoatBackground {
  using BoatBackground::BoatBackground;
  void shake() override { raiseBubbles(level); }
};

struct DesertBackground : GlintingBackground {
  explicit DesertBackground(Level& level);
};

struct CaveBackground : Background {
  explicit CaveBackground(Level& level) : Background(level, 0x694639) {}
};

struct WatercaveBackground : CaveBackground {
  using CaveBackground::CaveBackground;
  void shake() override { raiseBubbles(level); }
};

// Blown sand in front of the room, which rises and falls. Utils::SAND_LEVEL tells how high it is.
class WastelandBackground : public Background {
 public:
  explicit WastelandBackground(Level& level);

  Container sandContainer;

  void update() override;
  void updateScreenPosition(const ScreenCamera& camera) override;

 private:
  void storm();

  std::deque<Image> sandWind;
  Image sandBaseImage{"sand_wind_2"_background};
  double DESERT_Y_POS = sandLevel();
  int sandXPos = 0;
  int sand_counter_1 = 0;    // to the next grain
  int sand_counter_3 = 300;  // to the next rise or fall
  bool isHigh = false;
  double t_start = DESERT_Y_POS, t_tick = 0;
};
