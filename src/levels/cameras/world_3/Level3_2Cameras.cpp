/*
 * Follows the cat over the ice and through a long chase. The first room has only heights, with a
 * tween on each way between hold and glide. In the second, xStateMachine centres the waterfall
 * near the start, and further on yStateMachine steers both axes and the bottom margin, so its
 * areas must undo what their neighbours set.
 */
#include "levels/cameras/world_3/Level3_2Cameras.h"

#include "levels/Level.h"
#include "levels/LevelData.h"

Level3_2_1Camera::Level3_2_1Camera(Level& level) : RoomCamera(level) {
  yStateMachine.area(IS_AREA_1_STATE, holdY(ground(288))).to(IS_AREA_1_2_STATE, [this] {
    return heroY() >= 304;
  });
  // Sinks to a fixed height before the glide takes over, and area 2 lasts until the cat is up at
  // 280, not just above 304.
  yStateMachine.area(IS_AREA_1_2_STATE, tweenY(ground(368), 0.75)).then(IS_AREA_2_STATE);
  yStateMachine.area(IS_AREA_2_STATE, glideToHero(-32)).to(IS_AREA_2_1_STATE, [this] {
    return heroY() <= 280;
  });
  yStateMachine.area(IS_AREA_2_1_STATE, tweenY(ground(288), 0.75)).then(IS_AREA_1_STATE);
  yStateMachine.setState(IS_AREA_1_STATE);
}

Level3_2_2Camera::Level3_2_2Camera(Level& level) : RoomCamera(level) {
  constexpr int kWaterfall = 368, kCave = 1296, kCaveEnd = 1232;
  xStateMachine.area(IS_AREA_1_STATE, lookAhead()).to(IS_AREA_2_STATE, [this] {
    return heroX() >= 272 && heroX() <= 448;
  });
  // Wider than the way in: a cat at x 460 stays with the waterfall if it was there, but doesn't
  // call it up.
  xStateMachine.area(IS_AREA_2_STATE, tweenX(centreX(kWaterfall), 0.75)).to(IS_AREA_1_STATE, [this] {
    return heroX() < 240 || heroX() > 480;
  });
  xStateMachine.setState(IS_AREA_1_STATE);

  // Beyond the waterfall the machine of the x axis rests: the areas of the mountain set both.
  const View showFoot = [this] { BOTTOM_MARGIN = this->level.levelData->BOTTOM_MARGIN; };
  const View hideFoot = [this] { BOTTOM_MARGIN = 496; };
  yStateMachine.area(IS_AREA_1_STATE, holdY(ground(624))).to(IS_AREA_2_STATE, [this] {
    return heroX() >= 576;
  });
  // showFoot takes back the margin of 496 for a cat that returns from area 3.
  yStateMachine.area(IS_AREA_2_STATE, together(glideToHero(-48), showFoot))
      .to(IS_AREA_2_1_STATE, [this] { return heroX() < 544; })
      .to(IS_AREA_3_STATE, [this] { return heroX() > 1344; });
  yStateMachine.area(IS_AREA_2_1_STATE, tweenY(ground(624), 0.75)).then(IS_AREA_1_STATE);
  // Between 1312 and 1344 the height decides: at x 1330 a cat at y 300 goes to the cave, one at y
  // 200 stays here. lookAhead frees the view again after the cave has centred it.
  yStateMachine.area(IS_AREA_3_STATE, together(lookAhead(), glideToHero(32), hideFoot))
      .to(IS_AREA_2_STATE, [this] { return heroX() < 1312; })
      .to(IS_AREA_4_STATE, [this] { return heroX() > 1696; })
      .to(IS_AREA_CAVE_STATE, [this] { return heroX() < 1344 && heroY() > 288; });
  // The cave and its end change only x, and between 1152 and 1184 the cat keeps the one it is in.
  yStateMachine.area(IS_AREA_CAVE_STATE, tweenX(centreX(kCave), 0.75))
      .to(IS_AREA_3_STATE, [this] { return heroX() > 1376; })
      .to(IS_AREA_5_STATE, [this] { return heroX() < 1152; });
  yStateMachine.area(IS_AREA_5_STATE, tweenX(centreX(kCaveEnd), 0.75)).to(IS_AREA_CAVE_STATE, [this] {
    return heroX() > 1184;
  });
  yStateMachine.area(IS_AREA_4_STATE, tweenY(ground(400), 0.75)).to(IS_AREA_3_STATE, [this] {
    return heroX() < 1648;
  });
  // For a start in area 4, which tweens to this same height; area 1 sets its own.
  y = ground(400);
  yStateMachine.setState(startedAt(2) ? IS_AREA_4_STATE : IS_AREA_1_STATE);
}
