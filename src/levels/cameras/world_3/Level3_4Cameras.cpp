/*
 * Chooses the height of the view by whether the cat is beside, inside or on top of a building. All
 * ways down from the climb pass through IS_AREA_2_1_STATE to area 1, which then decides anew.
 */
#include "levels/cameras/world_3/Level3_4Cameras.h"

Level3_4_2Camera::Level3_4_2Camera(Level& level) : RoomCamera(level) {
  constexpr int kStairs = 304;  // above it the view climbs with the cat
  const Condition isAtTheTomb = [this] { return heroX() > 656 && heroX() < 1168; };
  // The order counts: the second exit is left for a cat above the stairs. At x 700, y 310 leads to
  // area 2 and y 290 to area 3.
  yStateMachine.area(IS_AREA_1_STATE, holdY(ground(400)))
      .to(IS_AREA_2_STATE, [=, this] { return isAtTheTomb() && heroY() >= kStairs; })
      .to(IS_AREA_3_STATE, isAtTheTomb);
  // Climbing starts above 272 but ends only at 304, so a cat at 290 changes nothing.
  yStateMachine.area(IS_AREA_2_STATE, tweenY(ground(368), 0.75))
      .to(IS_AREA_2_1_STATE, [this] { return heroX() < 624 || heroX() >= 1184; })
      .to(IS_AREA_3_STATE, [this] { return heroY() < kStairs - 32; });
  yStateMachine.area(IS_AREA_2_1_STATE, tweenY(ground(400), 0.75)).then(IS_AREA_1_STATE);
  yStateMachine.area(IS_AREA_3_STATE, climb())
      .to(IS_AREA_2_1_STATE, [this] { return heroY() >= kStairs; })
      .to(IS_AREA_4_STATE, [this] { return heroX() >= 704 && heroX() <= 1120; });
  yStateMachine.area(IS_AREA_4_STATE, tweenY(ground(208), 0.75)).to(IS_AREA_3_STATE, [this] {
    return heroY() >= 208;
  });
  yStateMachine.setState(IS_AREA_1_STATE);
}
