/*
 * Shares one set of vertical areas among three rooms that differ in floor height and in whether
 * they have a climb. The base constructor starts on the floor, and a derived one may then change
 * the state or add cutscene areas.
 */
#include "levels/cameras/world_1/Level1_8Cameras.h"

CraneHallCamera::CraneHallCamera(Level& level, int floor, bool hasClimb) : RoomCamera(level) {
  // hasClimb is copied into the test, which outlives the constructor's parameter; false shuts off
  // IS_AREA_3_STATE.
  yStateMachine.area(IS_AREA_1_STATE, holdY(ground(floor)))
      .to(IS_AREA_1_2_STATE, [this] { return heroY() >= 280; })
      .to(IS_AREA_3_STATE, [=, this] { return hasClimb && heroY() <= 128 && heroX() >= 864; });
  yStateMachine.area(IS_AREA_1_2_STATE, tweenY(ground(368), 0.75)).then(IS_AREA_2_STATE);
  // The cellar is entered at y 280 and left at 256, so at 270 the present view stays.
  yStateMachine.area(IS_AREA_2_STATE, holdY(ground(368))).to(IS_AREA_2_1_STATE, [this] {
    return heroY() <= 256;
  });
  yStateMachine.area(IS_AREA_2_1_STATE, tweenY(ground(floor), 0.75)).then(IS_AREA_1_STATE);
  yStateMachine.area(IS_AREA_3_STATE, climb()).to(IS_AREA_3_1_STATE, [this] { return heroY() >= 144; });
  yStateMachine.area(IS_AREA_3_1_STATE, tweenY(ground(floor), 0.75)).then(IS_AREA_1_STATE);
  yStateMachine.setState(IS_AREA_1_STATE);
}

Level1_8_1Camera::Level1_8_1Camera(Level& level) : CraneHallCamera(level, 248, false) {
  // Replaces the floor state set by the base constructor.
  if (cameThrough(2)) yStateMachine.setState(IS_AREA_2_STATE);
}

Level1_8_2Camera::Level1_8_2Camera(Level& level) : CraneHallCamera(level, 248, true) {}

Level1_8_3Camera::Level1_8_3Camera(Level& level) : CraneHallCamera(level, 224, true) {
  constexpr int kArenaMiddle = 1296;
  declareVehicleAreas().on(CUTSCENE_ACTION, IS_CUTSCENE_STATE);
  xStateMachine.area(IS_CUTSCENE_STATE, tweenX(centreX(kArenaMiddle), 1)).on(END_ACTION, IS_VEHICLE_STATE);
}
