#pragma once

#include "levels/backgrounds/themes/Weather.h"
#include "sprites/background/BackgroundSprites.h"

// The backgrounds of the first world.

// Pollen drifts through the air.
class PollenBackground : public Background {
 public:
  int pollen_spawn_time;  // the higher, the more; none at -1

  void update() override;

 protected:
  PollenBackground(Level& level, unsigned clearColor, int pollen)
      : Background(level, clearColor), pollen_spawn_time(pollen) {}

 private:
  int pollen_counter_1 = 0;
};

class KittyHouseRoofBackground : public PollenBackground {
 public:
  explicit KittyHouseRoofBackground(Level& level);

  CloudBands clouds{"yellow_cloud_1"_background, "yellow_cloud_2"_background, 0.75};

  void update() override;

 private:
  int smoke_counters[2] = {};  // of the wreck at the crash site
};

struct KittyHouseInsideBackground : PollenBackground {
  explicit KittyHouseInsideBackground(Level& level) : PollenBackground(level, 0xFF77A8, 60) {}
};

// Clouds race past, and on the open decks now and then a giant ship.
class FlyingShipInsideBackground : public Background {
 public:
  explicit FlyingShipInsideBackground(Level& level);

  std::array<Image, 8> clouds;
  GiantSpaceshipBackgroundParticleSprite giantSpaceship;

  void update() override;

 private:
  void flyShip();

  bool SPAWN_GIANT_SHIP;
  int giant_ship_counter = 0;
};

// Leaves fall from the layout's particle areas, and from everywhere after a head pound.
class LeafyBackground : public Background {
 public:
  using Background::Background;
  void shake() override;

 protected:
  void particles(ParticleArea& area) override;
};

struct TurnipGardenBackground : LeafyBackground {
  explicit TurnipGardenBackground(Level& level) : LeafyBackground(level, 0x8FD9F5) {}
};

// For a room whose id names no theme.
struct WoodsBackground : LeafyBackground {
  explicit WoodsBackground(Level& level) : LeafyBackground(level, 0x97D5ED) {}
};

// The clouds are mirrored in the far water, where the layout has any.
class RiverBackground : public Background {
 public:
  explicit RiverBackground(Level& level);

  CloudBands clouds{"sea_cloud_1"_background, "sea_cloud_2"_background};
  CloudBands reflections{"river_cloud_1"_background, "river_cloud_2"_background};

  void update() override;
  void updateScreenPosition(const ScreenCamera& camera) override;
  void shake() override { raiseBubbles(level); }
};

struct CityNightBackground : Background {
  explicit CityNightBackground(Level& level) : Background(level, 0x7888B0) {}
};
