/*
 * Sets the view for three rooms, mostly its height. The start state follows from where the cat
 * came in, and from there its position leads from area to area. In the second room yStateMachine
 * steers the sideways view too, so that both axes change at the same border.
 */
#include "levels/cameras/world_2/Level2_6Cameras.h"

Level2_6_1Camera::Level2_6_1Camera(Level& level) : RoomCamera(level) {
  // Has no exit: once the cat has climbed to y 184, the lower view of area 2 doesn't come back.
  yStateMachine.area(IS_AREA_1_STATE, holdY(ground(208)));
  yStateMachine.area(IS_AREA_2_STATE, holdY(ground(256))).to(IS_AREA_2_1_STATE, [this] {
    return heroY() <= 184;
  });
  yStateMachine.area(IS_AREA_2_1_STATE, tweenY(ground(208), 0.75)).then(IS_AREA_1_STATE);
  yStateMachine.setState(cameThrough(3) ? IS_AREA_2_STATE : IS_AREA_1_STATE);
}

Level2_6_3Camera::Level2_6_3Camera(Level& level) : RoomCamera(level) {
  constexpr int kUpwards = -40;
  yStateMachine.area(IS_AREA_1_STATE, holdY(ground(336))).to(IS_AREA_2_STATE, [this] {
    return heroX() > 800;
  });
  // lookAhead has to be given again here and in area 4, because area 3 draws the view to x 1224.
  yStateMachine.area(IS_AREA_2_STATE, together(lookAhead(), glideToHero(kUpwards)))
      .to(IS_AREA_2_1_STATE, [this] { return heroX() < 768; })
      .to(IS_AREA_3_STATE, [this] { return heroX() > 1104; });
  yStateMachine.area(IS_AREA_2_1_STATE, tweenY(ground(336), 0.5)).then(IS_AREA_1_STATE);
  // Entered from the left above 1104 and left below 1096. On the right, a cat at x 1340 stays in
  // area 3 or 4, whichever it is in.
  yStateMachine.area(IS_AREA_3_STATE, together(tweenX(centreX(1224), 0.75), glideToHero()))
      .to(IS_AREA_2_STATE, [this] { return heroX() < 1096; })
      .to(IS_AREA_4_STATE, [this] { return heroX() > 1360 && heroY() > 224; });
  yStateMachine.area(IS_AREA_4_STATE, together(lookAhead(), tweenY(ground(384), 0.5)))
      .to(IS_AREA_3_STATE, [this] { return heroX() < 1328; });
  // Fits a start in area 4, whose tween then has no way to go; area 1 holds a height of its own.
  y = ground(384);
  yStateMachine.setState(startedAt(5) ? IS_AREA_4_STATE : IS_AREA_1_STATE);
}

Level2_6_4Camera::Level2_6_4Camera(Level& level) : RoomCamera(level) {
  yStateMachine.area(IS_AREA_1_STATE, holdY(ground(208))).to(IS_AREA_2_STATE, [this] {
    return heroY() < 128;
  });
  // Followed from above 128 until 160, so small hops at the border don't end it.
  yStateMachine.area(IS_AREA_2_STATE, glideToHero()).to(IS_AREA_2_1_STATE, [this] { return heroY() >= 160; });
  yStateMachine.area(IS_AREA_2_1_STATE, tweenY(ground(208), 0.75)).then(IS_AREA_1_STATE);
  yStateMachine.setState(IS_AREA_1_STATE);
}
