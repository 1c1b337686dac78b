/*
 * Fixes the height of two rooms and, in one, switches the sideways view by the cat's x.
 */
#include "levels/cameras/world_1/Level1_5Cameras.h"

Level1_5_2Camera::Level1_5_2Camera(Level& level) : RoomCamera(level) {
  const auto isAtTheHall = [this] { return heroX() >= 864 && heroX() <= 1216; };
  xStateMachine.area(IS_AREA_1_STATE, lookAhead()).to(IS_AREA_2_STATE, isAtTheHall);
  // The exact opposite of the way in: 864 and 1216 still count as inside, 1217 does not.
  xStateMachine.area(IS_AREA_2_STATE, centreOnHero()).to(IS_AREA_1_STATE, std::not_fn(isAtTheHall));
  xStateMachine.setState(IS_AREA_1_STATE);
  holdY(ground(160))();
}

Level1_5_4Camera::Level1_5_4Camera(Level& level) : RoomCamera(level) { holdY(ground(288))(); }
