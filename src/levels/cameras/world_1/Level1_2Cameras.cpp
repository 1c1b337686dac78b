/*
 * Sets up the vertical areas of two rooms and the cutscene view of a third, and makes them sway.
 * The constructors give areas their views and exits and choose the first state; updateAreas
 * applies the sway and, in the first two rooms, has the base update the areas.
 */
#include "levels/cameras/world_1/Level1_2Cameras.h"

namespace {
constexpr double kSwayStep = 0.025, kSway = 2;
}

Level1_2_2Camera::Level1_2_2Camera(Level& level) : RoomCamera(level) {
  // The climb starts at x 800 and ends at 768, so a cat at 780 keeps the area it is in and the
  // view does not flicker.
  yStateMachine.area(IS_AREA_1_STATE, holdY(ground(224))).to(IS_AREA_2_STATE, [this] {
    return heroX() >= 800;
  });
  yStateMachine.area(IS_AREA_2_STATE, climb()).to(IS_AREA_2_1_TRANSITION_STATE, [this] {
    return heroX() <= 768;
  });
  yStateMachine.area(IS_AREA_2_1_TRANSITION_STATE, tweenY(ground(224), 1)).then(IS_AREA_1_STATE);
  yStateMachine.setState(cameThrough(2) ? IS_AREA_2_STATE : IS_AREA_1_STATE);
}

void Level1_2_2Camera::updateAreas() {
  sway(yStateMachine.currentState == IS_AREA_2_STATE ? 2 * kSwayStep : kSwayStep, kSway);
  RoomCamera::updateAreas();
}

Level1_2_3Camera::Level1_2_3Camera(Level& level) : RoomCamera(level) {
  constexpr double kShelf = 112;  // above the engine, which can be climbed
  yStateMachine.area(IS_AREA_1_STATE, holdY(ground(272)))
      .to(IS_AREA_2_STATE, [this] { return heroX() >= 896; })
      .to(IS_AREA_1_2_STATE, [this] { return heroY() <= kShelf; });
  yStateMachine.area(IS_AREA_1_2_STATE, tweenY(centreY(kShelf), 0.5)).then(IS_AREA_2_STATE);
  // Both must hold: a cat at x 850 that is still above y 128 keeps the climbing view.
  yStateMachine.area(IS_AREA_2_STATE, climb()).to(IS_AREA_2_1_TRANSITION_STATE, [this] {
    return heroX() <= 864 && heroY() >= 128;
  });
  yStateMachine.area(IS_AREA_2_1_TRANSITION_STATE, tweenY(ground(272), 0.25)).then(IS_AREA_1_STATE);
  yStateMachine.area(IS_CUTSCENE_STATE, tweenY(centreY(176), 1)).on(END_ACTION, IS_AREA_2_STATE);
  yStateMachine.setState(cameThrough(3) ? IS_AREA_2_STATE : IS_AREA_1_STATE);
}

void Level1_2_3Camera::updateAreas() {
  RoomCamera::updateAreas();
  sway(kSwayStep, kSway);
}

Level1_2_5Camera::Level1_2_5Camera(Level& level) : RoomCamera(level) {
  declareVehicleAreas();
  xStateMachine.area(IS_CUTSCENE_STATE, tweenX(1192, 1));
  // The trailing call applies the view at once instead of storing it for an area.
  holdY(ground(272))();
}

void Level1_2_5Camera::updateAreas() {
  xStateMachine.currentState == IS_CUTSCENE_STATE ? sway(1, 1.5) : sway(kSwayStep, kSway);
}
