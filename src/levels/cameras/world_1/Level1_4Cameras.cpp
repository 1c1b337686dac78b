/*
 * Sets up river rooms whose view changes height with the cat's place and with the water, gliding
 * between resting areas. In the third room the axes are linked: the view looks ahead sideways once
 * the vertical machine has reached its last area.
 */
#include "levels/cameras/world_1/Level1_4Cameras.h"

#include "entities/Hero.h"
#include "levels/Level.h"

namespace {
constexpr int kHighestLowerEdge = 208;
}

Level1_4_1Camera::Level1_4_1Camera(Level& level) : RoomCamera(level) { declareWaterAreas(176, 240); }

Level1_4_2Camera::Level1_4_2Camera(Level& level) : RoomCamera(level) {
  // The margin is for the top of the view: with a HEIGHT of 224 it would be -16, and the lower
  // edge could rise to 208.
  TOP_MARGIN = kHighestLowerEdge - HEIGHT;
  yStateMachine.area(IS_AREA_1_STATE, holdY(ground(272)))
      .to(IS_AREA_3_STATE, [this] { return heroX() > 1568 && heroY() < 191; })
      .to(IS_WATER_AREA_STATE, [this] { return heroX() <= 1568 && isUnderWater(); });
  yStateMachine.area(IS_AREA_3_STATE, climb()).to(IS_AREA_3_1_STATE, [this] { return heroY() >= 224; });
  yStateMachine.area(IS_AREA_3_1_STATE, tweenY(ground(272), 0.75)).then(IS_AREA_1_STATE);
  yStateMachine.area(IS_WATER_AREA_STATE, tweenY(ground(336), 0.75)).to(IS_WATER_1_STATE, [this] {
    return isOutOfWater();
  });
  yStateMachine.area(IS_WATER_1_STATE, tweenY(ground(272), 0.75)).then(IS_AREA_1_STATE);
  yStateMachine.setState(cameThrough(1) ? IS_AREA_1_STATE : IS_AREA_3_STATE);
}

Level1_4_3Camera::Level1_4_3Camera(Level& level) : RoomCamera(level) {
  constexpr double kBelowHero = 32;
  TOP_MARGIN = kHighestLowerEdge - HEIGHT;
  // Wrapped in a function because the hero's position is needed when the area is entered, not when
  // the camera is built.
  const View lookDown = [this] { tweenY(centreY(this->level.hero->getMidYPos() + kBelowHero), 2)(); };
  xStateMachine.area(IS_AREA_1_STATE, holdX(centreX(256))).to(IS_AREA_2_STATE, [this] {
    return yStateMachine.currentState == IS_AREA_3_STATE;
  });
  xStateMachine.area(IS_AREA_2_STATE, lookAhead());
  yStateMachine.area(IS_AREA_1_STATE, holdY(ground(176))).after(62, IS_AREA_1_2_TRANSITION_STATE);
  yStateMachine.area(IS_AREA_1_2_TRANSITION_STATE, lookDown).then(IS_AREA_2_STATE);
  yStateMachine.area(IS_AREA_2_STATE, glideToHero(kBelowHero)).to(IS_AREA_3_STATE, [this] {
    return heroY() >= 592;
  });
  yStateMachine.area(IS_AREA_3_STATE, holdY(ground(672)));
  // Coming through 2 starts at the top with both axes held. Any other way in starts in the last
  // areas, which have no exit.
  xStateMachine.setState(cameThrough(2) ? IS_AREA_1_STATE : IS_AREA_2_STATE);
  yStateMachine.setState(cameThrough(2) ? IS_AREA_1_STATE : IS_AREA_3_STATE);
}

void Level1_4_3Camera::updateAreas() {
  // In the other order the sideways view would react to IS_AREA_3_STATE one update late.
  yStateMachine.update();  // the other one goes by it
  xStateMachine.update();
}
