#pragma once

#include <array>

#include "levels/collisions/Mechanism.h"
#include "platform/Image.h"

// A skull that spits fireballs straight down while two spirits hover over it. Only ID 1 is haunted.
// Its first shot comes sooner by `delay` updates.
class CemeterySkullCollision : public Mechanism {
 public:
  CemeterySkullCollision(Level& level, double x, double y, int ID, int delay);

  void update() override;
  void updateScreenPosition(const ScreenCamera& camera) override;
  void reset() override;

 private:
  struct Spirit {
    Image back{"spiritBackPart"_sprite}, front{"spiritFrontPart"_sprite};
    Point target, position, phase;
  };

  void initSpirits();
  void updateSpirits();
  void spit();

  const bool isHaunted;
  const int originalDelay;
  int delay;
  std::array<Spirit, 2> spirits;
};
