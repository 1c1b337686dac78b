/*
 * Sets the view for three rooms whose entrances call for different beginnings. cameThrough picks
 * the first state in two of them, and yStateMachine goes on by the cat's height, by its x or after
 * a wait. Some areas have no exit, so the view settles there for the rest of the visit.
 */
#include "levels/cameras/world_2/Level2_7Cameras.h"

#include "entities/Hero.h"
#include "levels/Level.h"

Level2_7_1Camera::Level2_7_1Camera(Level& level) : RoomCamera(level) {
  constexpr int kUpwards = -32;
  yStateMachine.area(IS_AREA_1_STATE, holdY(ground(192)));
  yStateMachine.area(IS_AREA_2_STATE, glideToHero(kUpwards)).to(IS_AREA_2_1_STATE, [this] {
    return heroY() <= 184;
  });
  yStateMachine.area(IS_AREA_2_1_STATE, tweenY(ground(192), 0.75)).then(IS_AREA_1_STATE);
  // Puts the glide of area 2 at its goal from the start, 32 above the cat's middle.
  y = centreY(level.hero->getMidYPos() + kUpwards);
  yStateMachine.setState(cameThrough(2) ? IS_AREA_2_STATE : IS_AREA_1_STATE);
}

Level2_7_2Camera::Level2_7_2Camera(Level& level) : RoomCamera(level) {
  constexpr int kHighestLowerEdge = 208;
  // Lets the view go up until its lower edge is at 208: with a HEIGHT of 240 the margin would be
  // -32.
  TOP_MARGIN = kHighestLowerEdge - HEIGHT;
  // Measures the cat when the look begins, not at construction. It needs this->level, as plain
  // level is the constructor's parameter, which the lambda doesn't capture.
  const View lookDown = [this] { tweenY(centreY(this->level.hero->getMidYPos()), 2)(); };
  yStateMachine.area(IS_AREA_1_STATE, together(holdX(centreX(256)), holdY(ground(176))))
      .after(62, IS_AREA_1_2_TRANSITION_STATE);
  yStateMachine.area(IS_AREA_1_2_TRANSITION_STATE, lookDown).then(IS_AREA_2_STATE);
  yStateMachine
      .area(IS_AREA_4_STATE, together(holdX(centreX(256)), holdY(ground(464))))  // the tunnels
      .after(62, IS_AREA_2_STATE);
  yStateMachine.area(IS_AREA_2_STATE, glideToHero()).to(IS_AREA_3_STATE, [this] { return heroY() >= 592; });
  // No way leads back from here, so a cat that climbs above 592 again is no longer followed.
  yStateMachine.area(IS_AREA_3_STATE, together(lookAhead(), holdY(ground(672))));
  yStateMachine.setState(cameThrough(1)   ? IS_AREA_1_STATE
                         : cameThrough(3) ? IS_AREA_3_STATE
                                          : IS_AREA_4_STATE);
}

Level2_7_5Camera::Level2_7_5Camera(Level& level) : RoomCamera(level) {
  yStateMachine.area(IS_AREA_1_STATE, holdY(ground(192))).to(IS_AREA_2_STATE, [this] {
    return heroX() > 1440;
  });
  // Kept down to x 1408, though entered only beyond 1440.
  yStateMachine.area(IS_AREA_2_STATE, tweenY(ground(160), 0.75)).to(IS_AREA_2_1_STATE, [this] {
    return heroX() <= 1408;
  });
  yStateMachine.area(IS_AREA_2_1_STATE, tweenY(ground(192), 0.75)).then(IS_AREA_1_STATE);
  yStateMachine.setState(IS_AREA_1_STATE);
}
