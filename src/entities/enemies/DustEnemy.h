#pragma once

#include "entities/enemies/Dash.h"
#include "entities/enemies/FluffEnemy.h"

// Hovers in the corners of the cats' house. In two of its rooms it flees into a hole when a cat comes.
class DustEnemy : public FluffEnemy {
 public:
  DustEnemy(Level& level, double x, double y, int direction);

  void updateScreenPosition(const ScreenCamera& camera) override;

 private:
  Point nearestHole() const;
  bool isStartled() const;
  void updateState() override;
  void hover();
  void flee();
  void leaveDirt();

  Dash dash_{*this};
  int hide_delay = 0;
  int puffsLeft_ = 0, untilPuff_ = 0;
};
