/*
 * Sets the view for five rooms, from a fixed wagon to a pass with many areas. Where both axes
 * change, each has its own machine, and one start state can serve both. The second room also moves
 * its bottom margin after every run of the areas.
 */
#include "levels/cameras/world_3/Level3_1Cameras.h"

#include "levels/Level.h"
#include "levels/LevelData.h"

Level3_1_1Camera::Level3_1_1Camera(Level& level) : RoomCamera(level) {
  declareMountainAreas(560, 688, !startedAt(0));
}

Level3_1_2Camera::Level3_1_2Camera(Level& level) : RoomCamera(level) {
  constexpr int kChimney = 1344;
  // Both conditions are needed, so that a cat low in the chimney doesn't free the view by going
  // left.
  xStateMachine.area(IS_AREA_1_STATE, holdX(centreX(kChimney))).to(IS_AREA_2_STATE, [this] {
    return heroX() < 1232 && heroY() < 512;
  });
  xStateMachine.area(IS_AREA_2_STATE, lookAhead()).to(IS_AREA_2_1_STATE, [this] { return heroX() > 1264; });
  xStateMachine.area(IS_AREA_2_1_STATE, tweenX(centreX(kChimney), 0.75)).then(IS_AREA_1_STATE);

  yStateMachine.area(IS_AREA_1_STATE, holdY(ground(720))).after(1, IS_AREA_2_STATE);
  yStateMachine.area(IS_AREA_2_STATE, glideToHero(-32));

  y = centreY(heroY() - 32);
  // The same name means different things to the two machines: area 1 holds the chimney in x and
  // the foot in y, area 2 looks ahead in x and glides in y.
  const State start = startedAt(1) ? IS_AREA_1_STATE : IS_AREA_2_STATE;
  xStateMachine.setState(start);
  yStateMachine.setState(start);
}

void Level3_1_2Camera::updateAreas() {
  RoomCamera::updateAreas();
  // Left of 560 the margin is 448 at once. To the right it grows by 8 an update, 448, 456, 464,
  // until the level's own, so the view sinks gently instead of dropping.
  BOTTOM_MARGIN = heroX() < 560 ? 448 : std::min<double>(BOTTOM_MARGIN + 8, level.levelData->BOTTOM_MARGIN);
}

Level3_1_3Camera::Level3_1_3Camera(Level& level) : RoomCamera(level) {
  const Condition isRightOfHut = [this] { return heroX() > 1040; };
  const Condition isLeftOfHut = [this] { return heroX() < 584; };
  yStateMachine.area(IS_AREA_1_STATE, holdY(ground(432))).to(IS_AREA_2_STATE, [this] {
    return heroX() < 1120;
  });
  // Both borders overlap with the neighbours: entered below 1120 but left beyond 1152, left below
  // 1008 but entered again only beyond 1040.
  yStateMachine.area(IS_AREA_2_STATE, glideToHero(-32))
      .to(IS_AREA_2_1_STATE, [this] { return heroX() > 1152; })
      .to(IS_AREA_2_3_STATE, [this] { return heroX() < 1008; });
  // The numbers name the way: 2_1 goes from area 2 to 1, 2_3 from 2 to 3, 4_3 from 4 to 3.
  yStateMachine.area(IS_AREA_2_1_STATE, tweenY(ground(432), 0.75)).then(IS_AREA_1_STATE);
  yStateMachine.area(IS_AREA_2_3_STATE, tweenY(ground(368), 0.75)).then(IS_AREA_3_STATE);
  yStateMachine.area(IS_AREA_3_STATE, holdY(ground(368)))
      .to(IS_AREA_2_STATE, isRightOfHut)
      .to(IS_AREA_4_STATE, isLeftOfHut)
      .to(IS_AREA_5_STATE, [this] { return heroY() < 288; });
  // On its roof
  yStateMachine.area(IS_AREA_5_STATE, glideToHero(-32))
      .to(IS_AREA_2_STATE, isRightOfHut)
      .to(IS_AREA_4_STATE, isLeftOfHut)
      .to(IS_AREA_4_3_STATE, [this] { return heroY() >= 320; });
  yStateMachine.area(IS_AREA_4_STATE, glideToHero(-32)).to(IS_AREA_4_3_STATE, [this] {
    return heroX() > 616;
  });
  // A cat that turns round on the way is caught: below x 584 the tween gives way to the glide of
  // area 4.
  yStateMachine.area(IS_AREA_4_3_STATE, tweenY(ground(368), 0.75))
      .to(IS_AREA_4_STATE, isLeftOfHut)
      .then(IS_AREA_3_STATE);
  yStateMachine.setState(IS_AREA_1_STATE);
}

Level3_1_4Camera::Level3_1_4Camera(Level& level) : RoomCamera(level) {
  xStateMachine.area(IS_AREA_1_STATE, lookAhead()).on(GETS_INTO_AREA_2_ACTION, IS_AREA_2_STATE);
  // holdX comes first, so the slow tween starts at 432 wherever the view was before.
  xStateMachine.area(IS_AREA_2_STATE, together(holdX(432), tweenX(centreX(360), 3)));
  xStateMachine.setState(IS_AREA_1_STATE);
  holdY(ground(208))();
}

Level3_1_5Camera::Level3_1_5Camera(Level& level) : TrainCamera(level) {
  holdX(centreX(446))();
  holdY(ground(208))();
}
