/*
 * Guides the view through three rooms by the cat's position and by their scenes. In the first room
 * a scene sets states of yStateMachine directly, in the second it sends actions that move
 * xStateMachine on, and in the third it takes over both axes and later gives them back. Areas
 * without an exit stay until a state is set from outside.
 */
#include "levels/cameras/world_2/Level2_5Cameras.h"

Level2_5_1Camera::Level2_5_1Camera(Level& level) : RoomCamera(level) {
  yStateMachine.area(IS_AREA_1_STATE, holdY(ground(208))).to(IS_AREA_2_STATE, [this] {
    return heroY() >= 224;
  });
  yStateMachine.area(IS_AREA_2_STATE, tweenY(ground(304), 0.75)).to(IS_AREA_2_1_STATE, [this] {
    return isOutOfWater();
  });
  yStateMachine.area(IS_AREA_2_1_STATE, tweenY(ground(208), 0.75)).then(IS_AREA_1_STATE);

  // None of the three scene states leads on by itself, so the scene has to set each one and finish
  // with endCutscene.
  yStateMachine.area(IS_CUTSCENE_STATE, holdY(32));
  yStateMachine.area(IS_CUTSCENE_2_STATE, tweenY(ground(240), 6));
  yStateMachine.area(IS_CUTSCENE_3_STATE, tweenY(ground(208), 0.75));

  yStateMachine.area(IS_AREA_FLUTE_STATE, tweenY(ground(144), 2));
  yStateMachine.area(IS_AREA_FLUTE_1_STATE, tweenY(ground(208), 0.75)).then(IS_AREA_1_STATE);
  yStateMachine.setState(IS_AREA_1_STATE);
}

void Level2_5_1Camera::endCutscene() {
  // The areas of this room set only the height, so the sideways view is given back to the cat
  // here.
  lookAhead()();
  yStateMachine.setState(IS_AREA_1_STATE);
}

Level2_5_2Camera::Level2_5_2Camera(Level& level) : RoomCamera(level) {
  const View rise = [this] {
    constexpr double kOverLaal = 66;  // so that what she says has room above her, on long phones too
    // Rises by at least 16 and at least up to 66: from y 100 to 66, from y 70 to 54. It has to be
    // worked out when it runs, as y isn't set yet while the areas are declared.
    tweenY(std::min(y - 16, kOverLaal), 0.75)();
  };
  // Each action counts only in the area that names it, so the scene must send them in order.
  xStateMachine.area(IS_AREA_1_STATE, lookAhead()).on(GETS_INTO_AREA_2_ACTION, IS_AREA_2_STATE);
  xStateMachine.area(IS_AREA_2_STATE, tweenX(centreX(960), 0.75))
      .on(GETS_INTO_AREA_3_ACTION, IS_AREA_3_STATE);
  xStateMachine.area(IS_AREA_3_STATE, tweenX(400, 1.5)).on(GETS_INTO_AREA_4_ACTION, IS_AREA_4_STATE);
  xStateMachine.area(IS_AREA_4_STATE, together(tweenX(centreX(1024), 0.75), rise));
  xStateMachine.setState(IS_AREA_1_STATE);
  holdY(ground(208))();
}

Level2_5_4Camera::Level2_5_4Camera(Level& level) : RoomCamera(level) {
  xStateMachine.area(IS_AREA_1_STATE, lookAhead());
  xStateMachine.area(IS_MELODY_STATE, tweenX(centreX(576), 2)).on(END_ACTION, IS_POST_MELODY_STATE);
  // The lambda reads pre_cutscene_x when the way back begins. A plain tweenX here would keep the 0
  // it has during construction.
  xStateMachine.area(IS_POST_MELODY_STATE, [this] { tweenX(pre_cutscene_x, 1)(); }).then(IS_AREA_1_STATE);

  yStateMachine.area(IS_AREA_1_STATE, holdY(ground(208))).to(IS_AREA_2_STATE, [this] {
    return heroX() >= 336 && heroX() <= 520;
  });
  yStateMachine.area(IS_AREA_2_STATE, tweenY(ground(160), 0.75)).to(IS_AREA_2_1_STATE, [this] {
    return heroX() < 288 || heroX() > 560;
  });
  yStateMachine.area(IS_AREA_2_1_STATE, tweenY(ground(208), 0.75)).then(IS_AREA_1_STATE);
  yStateMachine.area(IS_MELODY_STATE, tweenY(centreY(104), 2)).on(END_ACTION, IS_POST_MELODY_STATE);
  // Area 2 suits both sides of the hill: for a cat at x 600 it leads on through IS_AREA_2_1_STATE
  // to ground(208).
  yStateMachine.area(IS_POST_MELODY_STATE, [this] { tweenY(pre_cutscene_y, 1)(); }).then(IS_AREA_2_STATE);
  xStateMachine.setState(IS_AREA_1_STATE);
  yStateMachine.setState(IS_AREA_1_STATE);
}

void Level2_5_4Camera::startBlueTomoCutscene() {
  // Must come before the states are set, as they start to move x and y away.
  pre_cutscene_x = x, pre_cutscene_y = y;
  xStateMachine.setState(IS_MELODY_STATE);
  yStateMachine.setState(IS_MELODY_STATE);
}

void Level2_5_4Camera::endBlueTomoCutscene() {
  // Both machines need the action, as each one waits in its own IS_MELODY_STATE.
  xStateMachine.performAction(END_ACTION);
  yStateMachine.performAction(END_ACTION);
}
