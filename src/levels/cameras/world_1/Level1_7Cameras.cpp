/*
 * Gives four rooms their vertical areas. In most cases half-second tweens link the low and high
 * views; in the third room some tweens also serve as the resting view. Each way back lies some
 * pixels from the way in, so a cat on a border does not switch the view to and fro. The fourth
 * room is the first with cutscene areas added.
 */
#include "levels/cameras/world_1/Level1_7Cameras.h"

Level1_7_1Camera::Level1_7_1Camera(Level& level) : RoomCamera(level) {
  yStateMachine.area(IS_AREA_1_STATE, holdY(ground(240))).to(IS_AREA_1_2_STATE, [this] {
    return heroX() >= 640 && heroX() <= 1056 && heroY() <= 128;
  });
  yStateMachine.area(IS_AREA_1_2_STATE, tweenY(ground(128), 0.5)).then(IS_AREA_2_STATE);
  // The view rises for a cat at y 128 or above, which then has to sink to 144 before it returns.
  yStateMachine.area(IS_AREA_2_STATE, holdY(ground(128))).to(IS_AREA_2_1_STATE, [this] {
    return heroY() >= 144;
  });
  yStateMachine.area(IS_AREA_2_1_STATE, tweenY(ground(240), 0.5)).then(IS_AREA_1_STATE);
  yStateMachine.setState(cameThrough(2) ? IS_AREA_2_STATE : IS_AREA_1_STATE);
}

Level1_7_2Camera::Level1_7_2Camera(Level& level) : RoomCamera(level) {
  yStateMachine.area(IS_AREA_1_STATE, holdY(ground(240)))
      .to(IS_AREA_1_2_STATE, [this] { return heroX() < 1584 && heroY() <= 136; })
      .to(IS_AREA_3_STATE, [this] { return heroX() >= 1584; });
  yStateMachine.area(IS_AREA_1_2_STATE, tweenY(ground(128), 0.5)).then(IS_AREA_2_STATE);
  yStateMachine.area(IS_AREA_2_STATE, holdY(ground(128))).to(IS_AREA_2_1_STATE, [this] {
    return heroY() >= 152;
  });
  yStateMachine.area(IS_AREA_2_1_STATE, tweenY(ground(240), 0.5)).then(IS_AREA_1_STATE);
  // Climbing begins at x 1584 and ends below 1552; between the two the area last entered stays.
  yStateMachine.area(IS_AREA_3_STATE, climb()).to(IS_AREA_3_1_STATE, [this] { return heroX() < 1552; });
  yStateMachine.area(IS_AREA_3_1_STATE, tweenY(ground(240), 0.5)).then(IS_AREA_1_STATE);
  yStateMachine.setState(cameThrough(2) || cameThrough(3) ? IS_AREA_2_STATE : IS_AREA_1_STATE);
}

Level1_7_3Camera::Level1_7_3Camera(Level& level) : RoomCamera(level) {
  yStateMachine.area(IS_AREA_1_STATE, climb()).to(IS_AREA_2_STATE, [this] { return heroY() > 272; });
  yStateMachine.area(IS_AREA_2_STATE, tweenY(ground(320), 0.5))
      .to(IS_AREA_3_STATE, [this] { return heroX() >= 560; })
      .to(IS_AREA_1_STATE, [this] { return heroY() <= 256; });
  yStateMachine.area(IS_AREA_3_STATE, climb())
      .to(IS_AREA_2_STATE, [this] { return heroX() <= 528; })
      .to(IS_AREA_4_STATE, [this] { return heroX() >= 912 && heroY() >= 208; });
  yStateMachine.area(IS_AREA_4_STATE, tweenY(ground(256), 0.5)).to(IS_AREA_3_STATE, [this] {
    return heroY() <= 192;
  });
  y = ground(cameThrough(4) ? 176 : 192);  // climbing begins from here
  yStateMachine.setState(cameThrough(4) ? IS_AREA_3_STATE : IS_AREA_1_STATE);
}

void Level1_7_3Camera::updateAreas() {
  // Setting y before the areas are updated makes each of the first six updates start from the
  // ground, not from where the one before left the view.
  if (forced_updates > 0) --forced_updates, y = ground(cameThrough(4) ? 176 : 192);
  RoomCamera::updateAreas();
}

Level1_7_4Camera::Level1_7_4Camera(Level& level) : Level1_7_1Camera(level) {
  // The base constructor has already chosen the starting area; these two are entered through
  // startCutscene and endCutscene.
  yStateMachine.area(IS_CUTSCENE_STATE, tweenY(ground(192), 2));
  yStateMachine.area(IS_CUTSCENE_1_STATE, tweenY(ground(240), 0.5)).then(IS_AREA_1_STATE);
}
