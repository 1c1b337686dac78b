/*
 * Two of the constructors fill yStateMachine with vertical views, name the hero positions or
 * delays that switch between them, and pick the first area, by startedAt where entrances differ.
 * The third camera also works on each update, to shut off the left end of its room.
 */
#include "levels/cameras/world_3/Level3_6Cameras.h"

Level3_6_1Camera::Level3_6_1Camera(Level& level) : RoomCamera(level) {
  declareMountainAreas(272, 1488, startedAt(1));
}

Level3_6_2Camera::Level3_6_2Camera(Level& level) : RoomCamera(level) {
  // Both entrances begin on a fixed ground and pass on to climb() after a count of 17. Nothing
  // leads back.
  yStateMachine.area(IS_AREA_1_STATE, holdY(ground(592))).after(17, IS_AREA_2_STATE);
  yStateMachine.area(IS_AREA_3_STATE, holdY(ground(256))).after(17, IS_AREA_2_STATE);
  yStateMachine.area(IS_AREA_2_STATE, climb());
  yStateMachine.setState(startedAt(1) ? IS_AREA_1_STATE : IS_AREA_3_STATE);
  holdX(centreX(256))();
}

namespace {
constexpr int kPocket = 128;  // where it ends
}

Level3_6_3Camera::Level3_6_3Camera(Level& level) : RoomCamera(level) {
  yStateMachine.area(IS_AREA_1_STATE, glideToHero(-32)).to(IS_AREA_2_STATE, [this] {
    // Going back needs 32 more than going in: a hero at 650 keeps the area he is in, so the view
    // does not flip at the border.
    return heroX() >= 672;
  });
  yStateMachine.area(IS_AREA_2_STATE, tweenY(ground(464), 0.75))
      .to(IS_AREA_1_STATE, [this] { return heroX() < 640; })
      .to(IS_AREA_3_STATE, [this] { return heroX() > 1232; });
  yStateMachine.area(IS_AREA_3_STATE, glideToHero(-56))
      .to(IS_AREA_2_STATE, [this] { return heroX() < 1200; })
      .to(IS_AREA_4_STATE, [this] { return heroX() > 1408; });
  yStateMachine.area(IS_AREA_4_STATE, tweenY(ground(416), 0.75)).to(IS_AREA_3_STATE, [this] {
    return heroX() < 1376;
  });
  yStateMachine.setState(IS_AREA_1_STATE);
  y = centreY(heroY() - 32);
  if (startedAt(2)) LEFT_MARGIN = kPocket;
}

void Level3_6_3Camera::updateAreas() {
  // It waits until the view itself is past 128, as the picture would jump otherwise.
  if (xPos() >= kPocket && heroX() > 304) LEFT_MARGIN = kPocket;
  RoomCamera::updateAreas();
}
