#pragma once

#include <deque>

#include "levels/backgrounds/Background.h"

// What several themes have in common.

// A row of one picture that drifts to the left over the screen, without end.
class CloudBand : public Container {
 public:
  CloudBand(Container& sky, PictureName picture, int step, double y, double speed);

  void update();

 private:
  std::deque<Image> clouds;
  std::vector<double> places;
  const int step;
  const double speed;
};

// A band of big clouds and one of small ones in front of it.
struct CloudBands : Container {
  CloudBands(PictureName bigClouds, PictureName smallClouds, double pace = 1)
      : big(*this, bigClouds, 128, -4, 0.5 * pace), small(*this, smallClouds, 96, 32, 0.375 * pace) {}

  CloudBand big, small;

  void update() { big.update(), small.update(); }
};

// Glints on the sea below the horizon; the lower ones are nearer.
class SeaReflections {
 public:
  template <class Sprite>
  void spread(Container& layer, double horizon) {
    for (int i = 0; i < 32; ++i) add(std::make_unique<Sprite>(), layer, horizon);
  }
  void update(double viewLeft);  // where the view begins in their layer
  void updateScreenPosition(const ScreenCamera& camera);

 private:
  void add(std::unique_ptr<GameSprite> sprite, Container& layer, double horizon);

  struct Glint {
    std::unique_ptr<GameSprite> sprite;
    double nearness;
    double x = 0, countdown = 0;
  };
  std::vector<Glint> glints;
};

// Counts down. True when the counter was below the threshold: then it starts again, from one of so many
// numbers that begin with the least.
bool isDue(int& counter, int threshold, int least, int numbers = 1);
// A leaf or a seed that the wind brings from below the view or from the right of it.
void blowIn(const ParticleKind& kind, ParticlesManager& pool, const ScreenCamera& camera);
// Bubbles rise from below the view, where there is water. Like its own they lie behind the ground.
void raiseBubbles(Level& level);
