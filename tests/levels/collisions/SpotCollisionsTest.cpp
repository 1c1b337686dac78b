/*
 * Moves a hero next to a level-end spot and then onto it, and checks when the level counts as
 * completed. Each row builds its own room from one marker. The hero gets a place and a state, the
 * collisions are updated once, and the state it is left in tells whether the spot took it.
 */
#include "levels/collisions/SpotCollisions.h"

#include <gtest/gtest.h>

#include "entities/Hero.h"
#include "levels/collisions/CollisionsManager.h"
#include "support/TestRoom.h"

namespace {
TEST(CheckeredSpot, EndsTheLevelForWhoStandsOnIt) {
  const struct {
    const char *type, *name;
    bool isSecret, isSeen;
  } spots[] = {{"CheckeredSpotScript", "", false, true},
               {"SecretSpotScript", "", true, true},
               {"SecretSpotScript", "spot_1", true, false}};
  for (const auto& [type, name, isSecret, isSeen] : spots) {
    SCOPED_TRACE(type);
    TestRoom room(marker(type, {201, 113, 48, 16}, name));
    Hero& hero = *room.hero;
    hero.aabb = {0, 0, 16, 16};
    const auto stateAt = [&](double x, State state) {
      hero.xPos = x, hero.yPos = 96;
      hero.stateMachine.setState(state);
      room.collisionsManager->update();
      return hero.stateMachine.currentState;
    };
    EXPECT_EQ(stateAt(200, IS_STANDING_STATE), IS_STANDING_STATE) << "it only touches";
    // The place is right but the hero is falling, so nothing may happen yet; the next call changes
    // only the state.
    EXPECT_EQ(stateAt(201, IS_FALLING_STATE), IS_FALLING_STATE);
    EXPECT_EQ(stateAt(201, IS_STANDING_STATE), IS_LEVEL_COMPLETE_STATE);
    EXPECT_EQ(room.IS_SECRET_EXIT, isSecret);
    EXPECT_EQ(room.collisionsManager->collisions.find<CheckeredSpotCollision>()->sprite->visible, isSeen);
    room.exitLevel();
  }
}
}  // namespace
