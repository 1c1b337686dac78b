/*
 * Builds the areas of three rooms and overrides updateAreas where the order of updates matters.
 * The first room's cutscenes are started for one axis at a time. The second can change area twice
 * in a frame and moves its left margin. The third lets the horizontal area follow the vertical
 * one.
 */
#include "levels/cameras/world_1/Level1_6Cameras.h"

#include "entities/Hero.h"
#include "levels/Level.h"

Level1_6_2Camera::Level1_6_2Camera(Level& level) : RoomCamera(level) {
  // Read on entry, so the view goes to where the cat is then; std::trunc makes it end on a whole
  // pixel.
  const View backToHero = [this] { tweenY(std::trunc(centreY(this->level.hero->getMidYPos())), 1)(); };
  xStateMachine.area(IS_AREA_1_STATE, lookAhead());
  xStateMachine.area(IS_CUTSCENE_STATE, tweenX(896 - WIDTH, 1));
  xStateMachine.area(IS_CUTSCENE_2_STATE, tweenX(LEFT_MARGIN, 2));
  yStateMachine.area(IS_AREA_1_STATE, followHero()).to(IS_AREA_1_2_TRANSITION_STATE, [this] {
    return heroY() >= 160;
  });
  yStateMachine.area(IS_AREA_1_2_TRANSITION_STATE, tweenY(ground(240), 0.25)).then(IS_AREA_2_STATE);
  yStateMachine.area(IS_AREA_2_STATE, holdY(ground(240)));
  yStateMachine.area(IS_CUTSCENE_STATE, tweenY(ground(240), 1));
  yStateMachine.area(IS_CUTSCENE_2_STATE, backToHero).then(IS_AREA_1_STATE);
  xStateMachine.setState(IS_AREA_1_STATE);
  yStateMachine.setState(IS_AREA_1_STATE);
}

void Level1_6_2Camera::startCutscene(bool horizontal) {
  (horizontal ? xStateMachine : yStateMachine).setState(IS_CUTSCENE_STATE);
}

void Level1_6_2Camera::startCutscene2(bool horizontal) {
  (horizontal ? xStateMachine : yStateMachine).setState(IS_CUTSCENE_2_STATE);
}

void Level1_6_2Camera::updateAreas() {
  // Tested before the update below, which would leave IS_CUTSCENE_2_STATE at the end of the tween
  // and hide that moment from this test.
  if (yStateMachine.currentState == IS_CUTSCENE_2_STATE && yTween->POSITION_REACHED_FLAG)
    xStateMachine.setState(IS_AREA_1_STATE);
  yStateMachine.update();
}

Level1_6_3Camera::Level1_6_3Camera(Level& level) : RoomCamera(level) {
  yStateMachine.area(IS_AREA_1_STATE, holdY(ground(240))).to(IS_AREA_2_STATE, [this] {
    return heroX() > 528 && (heroY() <= 96 || heroY() < yPos() + 32);
  });
  yStateMachine.area(IS_AREA_2_STATE, climb()).to(IS_AREA_2_1_STATE, [this] { return heroY() >= 136; });
  yStateMachine.area(IS_AREA_2_1_STATE, tweenY(ground(240), 0.25)).then(IS_AREA_1_STATE);
  yStateMachine.setState(cameThrough(4) ? IS_AREA_2_STATE : IS_AREA_1_STATE);
}

void Level1_6_3Camera::updateAreas() {
  constexpr int kLoft = 32, kStreet = 192;
  if (yStateMachine.currentState == IS_AREA_1_STATE)
    yStateMachine.update();  // it may pass two borders in a frame
  // This is a second update just when the first one has left IS_AREA_1_STATE; in the other states
  // it is the only one.
  if (yStateMachine.currentState != IS_AREA_1_STATE) yStateMachine.update();
  if (heroX() < 272 && heroY() < 176) LEFT_MARGIN = kLoft;
  // The margin closes when the view is already at 192 or beyond, so closing it does not push the
  // view.
  if (heroX() >= 272 && xPos() >= kStreet) LEFT_MARGIN = kStreet;
}

Level1_6_5Camera::Level1_6_5Camera(Level& level) : RoomCamera(level) {
  xStateMachine.area(IS_AREA_2_STATE, centreOnHero()).to(IS_AREA_1_STATE, [this] {
    return yStateMachine.currentState != IS_AREA_2_STATE;
  });
  xStateMachine.area(IS_AREA_1_STATE, lookAhead());
  yStateMachine.area(IS_AREA_2_STATE, climb()).to(IS_AREA_2_1_STATE, [this] { return heroY() >= 80; });
  // No exit is declared: the view stays at the end of the tween, while the sideways one changes to
  // looking ahead.
  yStateMachine.area(IS_AREA_2_1_STATE, tweenY(ground(192), 0.25));
  yStateMachine.area(IS_AREA_1_STATE, holdY(ground(192)));
  for (Axis* axis : {&xStateMachine, &yStateMachine})
    axis->setState(cameThrough(3) ? IS_AREA_1_STATE : IS_AREA_2_STATE);
}

void Level1_6_5Camera::updateAreas() {
  yStateMachine.update();  // the other one goes by it
  xStateMachine.update();
}
