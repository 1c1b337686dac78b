/*
 * Builds the views of three rooms out of areas with exits. The first has its cutscene areas
 * switched by startCutscene and endCutscene, the second changes one way as the cat goes down, and
 * in the third the vertical areas follow the state of the horizontal ones.
 */
#include "levels/cameras/world_1/Level1_3Cameras.h"

Level1_3_1Camera::Level1_3_1Camera(Level& level) : RoomCamera(level) {
  yStateMachine.area(IS_AREA_1_STATE, holdY(ground(160)));
  yStateMachine.area(IS_CUTSCENE_STATE, holdY(centreY(104)));
  yStateMachine.area(IS_CUTSCENE_END_STATE, tweenY(ground(160), 1)).then(IS_AREA_1_STATE);
  yStateMachine.setState(IS_AREA_1_STATE);
}

void Level1_3_1Camera::startCutscene() {
  lookAhead()();
  yStateMachine.setState(IS_CUTSCENE_STATE);
}

void Level1_3_1Camera::endCutscene() {
  lookAhead()();
  yStateMachine.setState(IS_CUTSCENE_END_STATE);
}

Level1_3_2Camera::Level1_3_2Camera(Level& level) : RoomCamera(level) {
  yStateMachine.area(IS_AREA_1_STATE, followHero()).to(IS_AREA_2_STATE, [this] { return heroY() >= 240; });
  yStateMachine.area(IS_AREA_2_STATE, holdY(ground(288)));
  yStateMachine.setState(cameThrough(2) ? IS_AREA_2_STATE : IS_AREA_1_STATE);
}

Level1_3_4Camera::Level1_3_4Camera(Level& level) : RoomCamera(level) {
  // The climbing view starts from the present y, so the cat is centred before setState enters it.
  y = heroY() - HEIGHT * 0.5;
  xStateMachine.area(IS_AREA_1_STATE, holdX(centreX(256))).to(IS_AREA_2_STATE, [this] {
    // The cat must be above y 240 and within 64 pixels of the right edge of the view as it is now.
    return heroY() < 240 && heroX() >= x + WIDTH - 64;
  });
  xStateMachine.area(IS_AREA_2_STATE, lookAhead()).to(IS_AREA_2_1_TRANSITION_STATE, [this] {
    return heroX() < 304;
  });
  xStateMachine.area(IS_AREA_2_1_TRANSITION_STATE, tweenX(centreX(256), 1)).then(IS_AREA_1_STATE);
  yStateMachine.area(IS_AREA_1_STATE, climb()).to(IS_AREA_2_STATE, [this] {
    return xStateMachine.currentState == IS_AREA_2_STATE;
  });
  yStateMachine.area(IS_AREA_2_STATE, tweenY(ground(240), 1)).to(IS_AREA_1_STATE, [this] {
    return xStateMachine.currentState != IS_AREA_2_STATE;
  });
  xStateMachine.setState(IS_AREA_1_STATE);
  yStateMachine.setState(IS_AREA_1_STATE);
}
