#include "levels/collisions/ExitCollision.h"

#include <gtest/gtest.h>

#include "entities/Hero.h"
#include "levels/collisions/CollisionsManager.h"
#include "support/TestRoom.h"

namespace {
// At the left side an exit to door 3. The number at the right side lies just too far from its exit.
const std::string kFences = marker("ExitScript", {32, 96, 16, 16}) + marker("NumberScript3", {13, 100}) +
                            marker("ExitScript", {560, 96, 16, 16}, "", true) +
                            marker("NumberScript5", {580, 100});

TEST(ExitCollision, LetsTheHeroLeaveOnce) {
  const struct {
    bool isLeft;
    double edge, step;  // there the hero only touches the exit's box; a step further it is inside
    int door;
  } exits[] = {{true, 64, -1, 3}, {false, 528, 1, 0}};
  for (const auto& [isLeft, edge, step, door] : exits) {
    SCOPED_TRACE(edge);
    TestRoom room(kFences);
    room.updates(2);
    room.hero->aabb = {0, 0, 16, 16};
    room.hero->xPos = edge, room.hero->yPos = 96;
    EXPECT_EQ(ExitCollision::nearest(room)->IS_SX_EXIT, isLeft);

    double& leftBy = Utils::Slot.gameVariables[GameSlot::VARIABLE_DOOR] = 9;
    const auto leavesIn = [&](State state) {
      leftBy = 9;
      room.stateMachine.setState(state);
      room.collisionsManager->update();
      return leftBy != 9;
    };
    EXPECT_FALSE(leavesIn(IS_PLAYING_STATE));
    room.hero->xPos += step;
    EXPECT_FALSE(leavesIn(IS_CUTSCENE_STATE));
    EXPECT_FALSE(leavesIn(IS_EXITING_LEVEL_STATE)) << "by another exit";
    EXPECT_TRUE(leavesIn(IS_PLAYING_STATE));
    EXPECT_EQ(leftBy, door);
    EXPECT_EQ(room.stateMachine.currentState, IS_EXITING_LEVEL_STATE);
    EXPECT_FALSE(leavesIn(IS_PLAYING_STATE));
    room.exitLevel();
  }
}
}  // namespace
