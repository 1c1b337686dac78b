/*
 * Chases the hero's middle plus a sideways offset, which starts at full size on the side the hero
 * faces. Each update adds three quarters of the hero's move, so turning round swings the offset
 * across gradually.
 */
#include "levels/cameras/behaviours/VelShiftHorScrollBehaviour.h"

#include "entities/Hero.h"
#include "levels/Level.h"

void VelShiftHorScrollBehaviour::enterBehaviour(ScreenCamera& camera) {
  MAX_X_FOCAL = camera.getMaxXFocal();
  old_hero_x = level.hero->getMidXPos();
  x_focal = level.hero->DIRECTION == Entity::RIGHT ? MAX_X_FOCAL : -MAX_X_FOCAL;
}

void VelShiftHorScrollBehaviour::updateBehaviour(ScreenCamera& camera) {
  const Hero& hero = *level.hero;
  const double heroX = hero.getMidXPos(), moved = heroX - old_hero_x;
  old_hero_x = heroX;
  if (!hero.is(IS_HEAD_POUND_STATE)) x_focal += 0.75 * moved;
  x_focal = std::clamp(x_focal, -MAX_X_FOCAL, MAX_X_FOCAL);
  const double target = heroX - camera.HALF_WIDTH + x_focal;
  // The floor of 1 lets the view settle at up to 2 pixels a frame while the hero stands.
  const double limit = 2 * std::max(1.0, std::abs(hero.xVel));
  camera.x += std::clamp(target - camera.x, -limit, limit);
}
