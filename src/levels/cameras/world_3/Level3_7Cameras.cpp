/*
 * Opens the right side of one room bit by bit, and follows the hero down another through three
 * vertical areas.
 */
#include "levels/cameras/world_3/Level3_7Cameras.h"

#include "levels/Level.h"
#include "levels/LevelData.h"

namespace {
constexpr int kFoot = 1408, kUpperWay = 1568;  // where it ends
}

Level3_7_1Camera::Level3_7_1Camera(Level& level) : RoomCamera(level) {
  declareMountainAreas(256, kFoot, !startedAt(0));
  if (!startedAt(2)) RIGHT_MARGIN = kUpperWay;
}

void Level3_7_1Camera::updateAreas() {
  RoomCamera::updateAreas();
  // The margin grows by 1 percent an update, 1568 to 1583.68 to 1599.52, so the view slides open
  // up to the level's own margin. It shuts again only while the view ends left of 1568, where the
  // change is not seen.
  if (heroX() >= kFoot && heroY() >= 192)
    RIGHT_MARGIN = std::min<double>(RIGHT_MARGIN * 1.01, level.levelData->RIGHT_MARGIN);
  else if (heroX() < kFoot && xPos() + WIDTH < kUpperWay)
    RIGHT_MARGIN = kUpperWay;
}

Level3_7_4Camera::Level3_7_4Camera(Level& level) : RoomCamera(level) {
  yStateMachine.area(IS_AREA_1_STATE, holdY(ground(208))).to(IS_AREA_2_STATE, [this] {
    return heroY() >= 192;
  });
  yStateMachine.area(IS_AREA_2_STATE, glideToHero(32)).to(IS_AREA_3_STATE, [this] { return heroY() >= 864; });
  yStateMachine.area(IS_AREA_3_STATE, tweenY(ground(928), 0.75)).to(IS_AREA_2_STATE, [this] {
    return heroY() < 832;
  });
  y = centreY(heroY() + 8);
  yStateMachine.setState(startedAt(2) ? IS_AREA_1_STATE : IS_AREA_3_STATE);
  holdX(centreX(256))();
}
