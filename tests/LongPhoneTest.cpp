// What has to be seen on the lowest screen that is common: 343 × 155 logical pixels.
#include <gtest/gtest.h>

#include "Game.h"
#include "entities/Hero.h"
#include "interfaces/map/MapLevels.h"
#include "interfaces/map/WorldMap.h"
#include "levels/Level.h"
#include "levels/RoomIds.h"
#include "levels/cameras/RoomCamera.h"
#include "levels/collisions/CollisionsManager.h"
#include "levels/collisions/CraneBoulderCollision.h"
#include "play/Play.h"
#include "states/MapState.h"

namespace {
// A scale of 7 gives this size: 2400 / 7 and 1080 / 7, both rounded up.
struct LongPhone : testing::Test, Play {
  LongPhone() : Play({.width = 2400, .height = 1080, .phone = true}) {}
};

// The cast to a reference throws if the game is not in the map state, so the test cannot pass
// without looking at a button.
TEST_F(LongPhone, TheMapShowsEveryButtonWhole) {
  game().enterMap();
  frames(1);
  for (const MapLevelButton* button :
       dynamic_cast<const MapState&>(*game().state()).worldMap->mapLevels->buttons)
    EXPECT_TRUE(button->y >= 0 && button->y + button->height() <= Utils::HEIGHT) << button->index;
}

// The top of the hand may touch the upper edge of the view but not lie above it.
TEST_F(LongPhone, TheBossHoldsHisHandsInSight) {
  enterRoom(+RoomIds::LEVEL_1_8_3);
  frames(1);
  const auto* hand = room()->collisionsManager->collisions.find<CraneBoulderCollision>();
  EXPECT_GE(hand->getAABB().y, room()->camera->yPos());
}

TEST_F(LongPhone, LaalIsNotHiddenByWhatSheSays) {
  constexpr int kEars = 98, kTwoLines = 32;
  enterRoom(+RoomIds::LEVEL_2_5_2, 1);
  StateMachine& view = dynamic_cast<RoomCamera&>(*room()->camera).xStateMachine;
  // Walks the camera through its areas in order; the 60 frames after that give it time to move.
  for (const Action next : {GETS_INTO_AREA_2_ACTION, GETS_INTO_AREA_3_ACTION, GETS_INTO_AREA_4_ACTION})
    view.performAction(next);
  frames(60);
  // Ears at 98 with the camera at 66 leave 32 pixels above them, just enough for two lines of
  // text.
  EXPECT_GE(kEars - room()->camera->y, kTwoLines);
}

TEST_F(LongPhone, WhoComesIntoTheMountainsIsInViewAtOnce) {
  for (const auto& [id, start] :
       {std::pair{RoomIds::LEVEL_3_1_1, 2}, {RoomIds::LEVEL_3_3_2, 3}, {RoomIds::LEVEL_3_7_2, 5}}) {
    enterRoom(+id, start);
    // A single frame, so the camera has to start in the right place and cannot scroll there first.
    frames(1);
    const double height = room()->hero->getMidYPos() - room()->camera->y;
    // The hero's middle must be more than 16 pixels from the upper and lower edges.
    EXPECT_TRUE(height > 16 && height < room()->camera->HEIGHT - 16) << +id << " at " << height;
  }
}
}  // namespace
