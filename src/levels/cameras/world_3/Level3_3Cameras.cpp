/*
 * Lets the view rise over a train and come down again. WagonCamera declares the areas once, and
 * each wagon hands it a condition that says when the cat may lift the view. The last one adds a
 * sideways area for its scene and a jolt after each update.
 */
#include "levels/cameras/world_3/Level3_3Cameras.h"

#include "entities/Hero.h"
#include "levels/Level.h"

WagonCamera::WagonCamera(Level& level, Condition mayRise) : TrainCamera(level) {
  constexpr int kRoofs = 120;
  // y is the upper edge of the view: with y at 40, a cat at 80 needs mayRise, one at 30 doesn't.
  // mayRise is copied, as the parameter is gone once the constructor ends.
  yStateMachine.area(IS_AREA_1_STATE, holdY(ground(192))).to(IS_AREA_2_STATE, [this, mayRise] {
    return heroY() < kRoofs && (mayRise() || heroY() < y);
  });
  yStateMachine.area(IS_AREA_2_STATE, tweenY(ground(128), 0.75)).to(IS_AREA_2_1_STATE, [this] {
    return heroY() > 136;
  });
  yStateMachine.area(IS_AREA_2_1_STATE, tweenY(ground(192), 0.75)).then(IS_AREA_1_STATE);
  if (heroY() < kRoofs) {
    y = ground(128);
    yStateMachine.setState(IS_AREA_2_STATE);
  } else {
    yStateMachine.setState(IS_AREA_1_STATE);
    // Must follow setState, whose area would otherwise put the view at ground(192).
    holdY(ground(208))();  // with the rails, until the cat has been up
  }
}

bool WagonCamera::isOnItsFeet() const { return level.hero->is(IS_STANDING_STATE, IS_WALKING_STATE); }

Level3_3_1Camera::Level3_3_1Camera(Level& level) : WagonCamera(level, [this] { return isOnItsFeet(); }) {}

Level3_3_2Camera::Level3_3_2Camera(Level& level) : WagonCamera(level, [this] { return heroX() < 480; }) {}

Level3_3_3Camera::Level3_3_3Camera(Level& level)
    : WagonCamera(level, [this] { return heroX() > 1600 && isOnItsFeet(); }) {
  xStateMachine.area(IS_AREA_1_STATE, lookAhead()).on(GETS_INTO_AREA_2_ACTION, IS_AREA_2_STATE);
  xStateMachine.area(IS_AREA_2_STATE, tweenX(centreX(2032), 1));
  xStateMachine.setState(IS_AREA_1_STATE);
}

void Level3_3_3Camera::update() {
  WagonCamera::update();
  jolt();  // also where the view ends
}
