#pragma once

#include "levels/backgrounds/themes/Weather.h"

// The backgrounds of the third world.

// A sea of clouds fills the lower half of the screen.
class FrozenLakeBackground : public Background {
 public:
  explicit FrozenLakeBackground(Level& level, unsigned clearColor = 0x8FD9F5);

  CloudBand clouds;

  void update() override;

 private:
  Image cloud_base_image{"mountain_cloud_2"_background};
};

// The same with leaves in the wind.
class MountainBackground : public FrozenLakeBackground {
 public:
  explicit MountainBackground(Level& level);
  void update() override;

 protected:
  MountainBackground(Level& level, int leafPause) : FrozenLakeBackground(level), leafPause(leafPause) {}

 private:
  const int leafPause = 60;
  int pollen_counter_1 = 0;
};

// Layers 1 and 2 rush past. Their pieces repeat every 80 and 160 pixels.
class MountainTrainBackground : public MountainBackground {
 public:
  explicit MountainTrainBackground(Level& level) : MountainBackground(level, 40) {}
  void update() override;

 protected:
  void placeLayers(const ScreenCamera& camera) override;

 private:
  int travelled = 0;
};

struct GraveyardBackground : Background {
  explicit GraveyardBackground(Level& level);
};

class MountainNightBackground : public Background {
 public:
  explicit MountainNightBackground(Level& level) : Background(level, 0x6868B0) {}
  void update() override;

 private:
  int snow_counter = 0;
};

class SnowPlainsBackground : public Background {
 public:
  explicit SnowPlainsBackground(Level& level) : Background(level, 0xACE5E0) {}
  void update() override;

 private:
  int snow_counter = 0;
};

// Flurries behind the room and in front of it, in gusts. Utils::WIND_X_VEL tells how strong they are.
class BlizzardBackground : public Background {
 public:
  void update() override;

 protected:
  struct Blizzard {
    double calm, gust;  // what the wind gains at least and at most
    int pause;          // between two flurries
    bool hasHeavyFlurries;
  };
  BlizzardBackground(Level& level, unsigned clearColor, Blizzard blizzard);

 private:
  void blow();
  void flurry(Point inView, bool mayBeHeavy);

  const Blizzard blizzard;
  int snow_counter = 0, wind_counter;
  bool INIT_SNOW = true, WIND_GO_FASTER = true;
  double wind_extra_force = 0;
};

struct MountainSnowNightBackground : BlizzardBackground {
  explicit MountainSnowNightBackground(Level& level)
      : BlizzardBackground(level, 0xB992C8, {.calm = 0, .gust = 2, .pause = 3, .hasHeavyFlurries = true}) {}
};

// The sky grows lighter and darker.
class SnowStormBackground : public BlizzardBackground {
 public:
  explicit SnowStormBackground(Level& level);
  void update() override;

 private:
  double sky_sin_value;
};

struct IcyCaveBackground : Background {
  explicit IcyCaveBackground(Level& level) : Background(level, 0x29ADFF) {}
};

struct MineralCaveBackground : Background {
  explicit MineralCaveBackground(Level& level) : Background(level, 0x383B64) {}
};
