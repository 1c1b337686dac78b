/*
 * Sets the height of the view in three rooms. Each constructor fills yStateMachine with areas, a
 * movement of the view plus the conditions on the cat that lead out of it, and then picks the
 * first state. Larger y is lower.
 */
#include "levels/cameras/world_2/Level2_3Cameras.h"

#include "entities/Hero.h"
#include "levels/Level.h"

Level2_3_1Camera::Level2_3_1Camera(Level& level) : RoomCamera(level) {
  yStateMachine.area(IS_AREA_1_STATE, holdY(ground(176))).to(IS_AREA_2_STATE, [this] {
    return heroY() >= 192;
  });
  yStateMachine.area(IS_AREA_2_STATE, tweenY(ground(256), 0.75)).to(IS_AREA_2_1_STATE, [this] {
    return isOutOfWater();
  });
  yStateMachine.area(IS_AREA_2_1_STATE, tweenY(ground(176), 0.75)).then(IS_AREA_1_STATE);
  yStateMachine.setState(IS_AREA_1_STATE);
}

Level2_3_3Camera::Level2_3_3Camera(Level& level) : RoomCamera(level) {
  constexpr int kUpwards = -16;
  yStateMachine.area(IS_AREA_1_STATE, glideToHero(kUpwards)).to(IS_AREA_2_STATE, [this] {
    return heroX() > 992;
  });
  yStateMachine.area(IS_AREA_2_STATE, tweenY(ground(176), 0.75)).to(IS_AREA_1_STATE, [this] {
    return heroY() > 208;
  });
  // Start height and start state belong together: ground(176) for door 3, otherwise centred 16
  // above the cat's middle, as the glide wants it.
  y = cameThrough(3) ? ground(176) : centreY(level.hero->getMidYPos() + kUpwards);
  yStateMachine.setState(cameThrough(3) ? IS_AREA_2_STATE : IS_AREA_1_STATE);
}

Level2_3_4Camera::Level2_3_4Camera(Level& level) : RoomCamera(level) {
  yStateMachine.area(IS_AREA_1_STATE, holdY(ground(176)))
      .to(IS_AREA_2_STATE, [this] { return heroY() >= 192; })
      .to(IS_AREA_3_STATE, [this] { return heroX() > 800 && heroY() < 120; });
  // Only x leads out of this area, so a jump at x 500 doesn't raise the view.
  yStateMachine.area(IS_AREA_2_STATE, tweenY(ground(208), 0.75)).to(IS_AREA_2_1_STATE, [this] {
    return heroX() < 304 || heroX() > 688;
  });
  yStateMachine.area(IS_AREA_2_1_STATE, tweenY(ground(176), 0.75)).then(IS_AREA_1_STATE);
  // Harder to enter than to keep: at x 780 and y 125 the cat stays in whichever of areas 1 and 3
  // it is in.
  yStateMachine.area(IS_AREA_3_STATE, glideToHero(-32)).to(IS_AREA_2_1_STATE, [this] {
    return heroX() < 768 || heroY() > 128;
  });
  yStateMachine.setState(IS_AREA_1_STATE);
}
