/*
 * Moves the view in four rooms that rock. The constructors declare areas by the cat's position,
 * and ShipCamera::updateAreas lets them run before it adds the sway. An override of updateAreas
 * therefore has to end in ShipCamera's, or its room stands still.
 */
#include "levels/cameras/world_2/Level2_4Cameras.h"

#include "entities/Hero.h"
#include "levels/Level.h"
#include "levels/LevelData.h"

void ShipCamera::updateAreas() {
  RoomCamera::updateAreas();
  sway(0.025, 2);
}

Level2_4_1Camera::Level2_4_1Camera(Level& level) : ShipCamera(level) {
  yStateMachine.area(IS_AREA_1_STATE, holdY(ground(320))).to(IS_AREA_2_STATE, [this] {
    return heroY() <= 224;
  });
  // Between 224 and 256 nothing changes, so a cat at 240 doesn't make the view swing to and fro.
  yStateMachine.area(IS_AREA_2_STATE, glideToHero()).to(IS_AREA_2_1_STATE, [this] { return heroY() >= 256; });
  yStateMachine.area(IS_AREA_2_1_STATE, tweenY(ground(320), 0.75)).then(IS_AREA_1_STATE);
  y = centreY(level.hero->getMidYPos());
  yStateMachine.setState(heroY() <= 224 ? IS_AREA_2_STATE : IS_AREA_1_STATE);
}

Level2_4_2Camera::Level2_4_2Camera(Level& level) : ShipCamera(level) {
  yStateMachine.area(IS_AREA_1_STATE, holdY(ground(416))).after(1, IS_AREA_2_STATE);
  yStateMachine.area(IS_AREA_2_STATE, climb()).to(IS_AREA_3_STATE, [this] { return heroX() >= 336; });
  yStateMachine.area(IS_AREA_3_STATE, tweenY(ground(224), 0.75)).to(IS_AREA_2_STATE, [this] {
    return heroY() >= 216;
  });
  y = ground(224);
  yStateMachine.setState(cameThrough(1) ? IS_AREA_1_STATE : IS_AREA_3_STATE);
  // The right margin lies half a view beyond 288, which keeps the middle of the view from going
  // past x 288 in the shaft.
  if (cameThrough(1)) RIGHT_MARGIN = 288 + HALF_WIDTH;
}

void Level2_4_2Camera::updateAreas() {
  // Opens by 4 an update up to the level's own margin, so the view doesn't jump sideways. Back in
  // the shaft it stays as far open as it got.
  if (yStateMachine.currentState == IS_AREA_3_STATE)
    RIGHT_MARGIN = std::min<double>(RIGHT_MARGIN + 4, level.levelData->RIGHT_MARGIN);
  ShipCamera::updateAreas();
}

Level2_4_3Camera::Level2_4_3Camera(Level& level) : ShipCamera(level) {
  declareVehicleAreas();
  // holdY only makes the movement; the second parentheses run it, once.
  holdY(ground(288))();
}

Level2_4_4Camera::Level2_4_4Camera(Level& level) : ShipCamera(level) {
  // Needs both: a cat at x 250 but y 180 is not back up yet.
  const Condition isBackUp = [this] { return heroX() < 256 && heroY() < 176; };
  yStateMachine.area(IS_AREA_1_STATE, followHero()).to(IS_AREA_2_STATE, [this] { return heroY() >= 206; });
  yStateMachine.area(IS_AREA_2_STATE, tweenY(ground(272), 0.75))
      .to(IS_AREA_3_STATE, [this] { return heroX() >= 288 && heroX() <= 656; })
      .to(IS_AREA_1_STATE, isBackUp);
  yStateMachine.area(IS_AREA_3_STATE, climb()).to(IS_AREA_1_STATE, isBackUp);
  y = centreY(level.hero->getMidYPos());
  yStateMachine.setState(IS_AREA_1_STATE);
}
