/*
 * Declares a Hero that owns a light image and a counter, and hooks into its updating, screen
 * placing, hiding and destruction.
 */
#pragma once

#include "entities/Hero.h"
#include "platform/Image.h"

// Kuro carries a light through dark rooms.
class DarkCatHero : public Hero {
 public:
  DarkCatHero(Level& level, double x, double y, int direction);

  void destroy() override;
  void update() override;
  void updateScreenPosition(const ScreenCamera& camera) override;
  void setInvisible() override;

 private:
  Image light{"darkCatLight"_sprite};
  int light_counter = 0;
};
