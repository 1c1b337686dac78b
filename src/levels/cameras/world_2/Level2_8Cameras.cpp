/*
 * Leads the view through three rooms, with yStateMachine also in charge of sideways movement and
 * margins where these belong to an area. Margins are set before the first state, so that it
 * already starts within them. The last room adds a scene that borrows the view and brings it back
 * to where it was.
 */
#include "levels/cameras/world_2/Level2_8Cameras.h"

#include "levels/Level.h"
#include "levels/LevelData.h"

Level2_8_3Camera::Level2_8_3Camera(Level& level) : RoomCamera(level) {
  const View openLeft = [this] { LEFT_MARGIN = this->level.levelData->LEFT_MARGIN; };
  const View closeLeft = [this] { LEFT_MARGIN = 592; };
  // The lower edge of a view that stands at ground(448), so it can't sink deeper.
  BOTTOM_MARGIN = ground(448) + HEIGHT;
  yStateMachine.area(IS_AREA_1_STATE, together(holdY(ground(240)), openLeft)).to(IS_AREA_2_STATE, [this] {
    return heroX() > 1153;
  });
  // The way back needs y below 272 as well: a cat at x 1100 and y 300 is still on the lower way.
  // The left margin stays at 592 until area 1 opens it.
  yStateMachine.area(IS_AREA_2_STATE, together(lookAhead(), goDownStairs(), closeLeft))
      .to(IS_AREA_3_STATE, [this] { return heroX() >= 1392; })
      .to(IS_AREA_2_1_STATE, [this] { return heroX() < 1121 && heroY() < 272; });
  yStateMachine.area(IS_AREA_2_1_STATE, tweenY(ground(240), 0.75)).then(IS_AREA_1_STATE);
  yStateMachine.area(IS_AREA_3_STATE, together(tweenX(centreX(1480), 0.74), climb()))
      .to(IS_AREA_2_STATE, [this] { return heroX() <= 1360; })
      .to(IS_AREA_4_STATE, [this] { return heroX() >= 1568; });
  yStateMachine.area(IS_AREA_4_STATE, together(lookAhead(), tweenY(ground(240), 0.75)))
      .to(IS_AREA_3_STATE, [this] { return heroX() <= 1536; });
  y = ground(240);
  yStateMachine.setState(cameThrough(3) ? IS_AREA_4_STATE : IS_AREA_1_STATE);
}

Level2_8_4Camera::Level2_8_4Camera(Level& level) : RoomCamera(level) {
  BOTTOM_MARGIN = ground(800) + HEIGHT;
  // Each entrance holds its end of the lift for a count of 17, and then both go over to the same
  // climb, which has no exit.
  yStateMachine.area(IS_AREA_1_STATE, holdY(ground(800))).after(17, IS_AREA_2_STATE);
  yStateMachine.area(IS_AREA_3_STATE, holdY(ground(144))).after(17, IS_AREA_2_STATE);
  yStateMachine.area(IS_AREA_2_STATE, climb());
  yStateMachine.setState(cameThrough(3) ? IS_AREA_1_STATE : IS_AREA_3_STATE);
  // Once is enough, as no area of this room touches x.
  holdX(centreX(288))();
}

Level2_8_6Camera::Level2_8_6Camera(Level& level) : RoomCamera(level) {
  const View remember = [this] { old_x = x; };
  yStateMachine.area(IS_AREA_1_STATE, lookAhead());
  // remember stands first, to take x before the tween changes it.
  yStateMachine.area(IS_CUTSCENE_STATE, together(remember, tweenX(centreX(640), 1)));
  // This machine moves the other axis here, so it asks xTween whether the way back is done.
  yStateMachine.area(IS_CUTSCENE_END_STATE, [this] { tweenX(old_x, 1)(); }).to(IS_AREA_1_STATE, [this] {
    return xTween->POSITION_REACHED_FLAG;
  });
  yStateMachine.setState(IS_AREA_1_STATE);
  holdY(ground(208))();
}
