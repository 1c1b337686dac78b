// What has to be seen on the lowest screen that is common: 343 × 155 logical pixels.
#include <gtest/gtest.h>

#include "Game.h"
#include "interfaces/map/MapLevels.h"
#include "interfaces/map/WorldMap.h"
#include "levels/Level.h"
#include "levels/RoomIds.h"
#include "levels/collisions/CollisionsManager.h"
#include "levels/collisions/CraneBoulderCollision.h"
#include "states/MapState.h"
#include "support/Play.h"

namespace {
struct LongPhone : testing::Test, Play {
  LongPhone() : Play({.width = 2400, .height = 1080, .phone = true}) {}
};

TEST_F(LongPhone, TheMapShowsEveryButtonWhole) {
  game().enterMap();
  frames(1);
  for (const MapLevelButton* button :
       dynamic_cast<const MapState&>(*game().state()).worldMap->mapLevels->buttons)
    EXPECT_TRUE(button->y >= 0 && button->y + button->height() <= Utils::HEIGHT) << button->index;
}

TEST_F(LongPhone, TheBossHoldsHisHandsInSight) {
  enterRoom(+RoomIds::LEVEL_1_8_3);
  frames(1);
  const auto* hand = room()->collisionsManager->collisions.find<CraneBoulderCollision>();
  EXPECT_GE(hand->getAABB().y, room()->camera->yPos());
}
}  // namespace
