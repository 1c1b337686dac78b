/*
 * Sets up five rooms. In the first two a cutscene runs on actions: one stores the present position
 * and moves the view away, the other brings it back. The last two change area by the cat's depth
 * instead, gliding between the heights. Stored positions are read when an area is entered.
 */
#include "levels/cameras/world_2/Level2_1Cameras.h"

#include "game_utils/Story.h"
#include "levels/Level.h"
#include "levels/LevelData.h"

Level2_1_1Camera::Level2_1_1Camera(Level& level) : RoomCamera(level) {
  constexpr int kBoat = 384;
  const View remember = [this] { pre_cutscene_xPos = x; };
  // Made on entry, as pre_cutscene_xPos is still 0 while the constructor runs.
  const View backToHero = [this] { tweenX(std::trunc(pre_cutscene_xPos), 1)(); };
  xStateMachine.area(IS_AREA_1_STATE, lookAhead()).on(CUTSCENE_ACTION, IS_CUTSCENE_STATE);
  xStateMachine.area(IS_CUTSCENE_STATE, together(remember, tweenX(centreX(kBoat), 1)))
      .on(END_ACTION, IS_CUTSCENE_END_STATE);
  // The way back ends by itself after a second, or at once if END_ACTION comes again meanwhile.
  xStateMachine.area(IS_CUTSCENE_END_STATE, backToHero).then(IS_AREA_1_STATE).on(END_ACTION, IS_AREA_1_STATE);
  xStateMachine.setState(IS_AREA_1_STATE);
  holdY(ground(240))();
}

Level2_1_2Camera::Level2_1_2Camera(Level& level) : RoomCamera(level) {
  const View remember = [this] { pre_cutscene_y = y; };
  const View backToTheBoat = [this] { tweenY(pre_cutscene_y, 0.5)(); };
  yStateMachine.area(IS_AREA_1_STATE, holdY(ground(248))).on(CUTSCENE_ACTION, IS_CUTSCENE_STATE);
  yStateMachine.area(IS_CUTSCENE_STATE, together(remember, tweenY(0, 0.5)))
      .on(END_ACTION, IS_CUTSCENE_END_STATE);
  // No exit is declared, so the view rests at the remembered height.
  yStateMachine.area(IS_CUTSCENE_END_STATE, backToTheBoat);
  yStateMachine.setState(IS_AREA_1_STATE);
  holdX(centreX(544))();
}

void Level2_1_2Camera::updateAreas() {
  RoomCamera::updateAreas();
  sway(0.025, 8);
}

Level2_1_3Camera::Level2_1_3Camera(Level& level) : RoomCamera(level) {
  xStateMachine.area(IS_AREA_1_STATE, holdX(centreX(416))).on(END_ACTION, IS_AREA_2_STATE);
  xStateMachine.area(IS_AREA_2_STATE, lookAhead());
  // Once fishAttack is set in the story, the hold is skipped and the view looks ahead from the
  // start.
  xStateMachine.setState(Story::get(Story::fishAttack) ? IS_AREA_2_STATE : IS_AREA_1_STATE);
  declareWaterAreas(192, 256);
}

Level2_1_4Camera::Level2_1_4Camera(Level& level) : RoomCamera(level) {
  const double atTheWater = 272 - HEIGHT, underWater = 400 - HEIGHT;
  yStateMachine.area(IS_AREA_1_STATE, tweenY(atTheWater, 0.75))
      .to(IS_AREA_2_STATE, [this] { return isUnderWater(); })
      .to(IS_AREA_3_STATE, [this] { return heroY() < 128 && heroX() >= 864; });
  yStateMachine.area(IS_AREA_2_STATE, tweenY(underWater, 0.75)).to(IS_AREA_1_STATE, [this] {
    return isOutOfWater();
  });
  yStateMachine.area(IS_AREA_3_STATE, tweenY(0, 0.75)).to(IS_AREA_1_STATE, [this] { return heroY() >= 152; });
  // With y at its goal already, the first tween has no distance to cover.
  y = atTheWater;
  yStateMachine.setState(IS_AREA_1_STATE);
}

Level2_1_5Camera::Level2_1_5Camera(Level& level) : RoomCamera(level) {
  yStateMachine.area(IS_AREA_1_STATE, holdY(ground(208))).to(IS_AREA_2_STATE, [this] {
    return isUnderWater();
  });
  yStateMachine.area(IS_AREA_2_STATE, together(lookAhead(), glideToHero(), [this] { setDepth(); }))
      .to(IS_AREA_2_1_STATE, [this] { return isOutOfWater(); })
      .to(IS_AREA_3_STATE, [this] { return heroY() > 384; });
  yStateMachine.area(IS_AREA_2_1_STATE, tweenY(ground(208), 0.75)).then(IS_AREA_1_STATE);
  // This moves x alone; the vertical glide begun in IS_AREA_2_STATE goes on.
  yStateMachine.area(IS_AREA_3_STATE, tweenX(centreX(696), 1)).to(IS_AREA_2_STATE, [this] {
    return heroY() < 320;
  });
  yStateMachine.setState(IS_AREA_1_STATE);
}

void Level2_1_5Camera::setDepth() {
  // Chosen on each entry of IS_AREA_2_STATE and not again while it lasts. From x 512 to 880 the
  // room's own margin less 32 applies, elsewhere 368.
  const bool isOverTheShaft = 512 <= heroX() && heroX() <= 880;
  BOTTOM_MARGIN = isOverTheShaft ? level.levelData->BOTTOM_MARGIN - 32 : 368;
}
