#include <gtest/gtest.h>

#include "entities/Hero.h"
#include "levels/Level.h"
#include "levels/backgrounds/DarkManager.h"
#include "play/Play.h"

namespace {
// Over the pool of the test room by platform, into the dark cave, and out by its door.
TEST(Terrain, CanBeCrossed) {
  Play play;
  play.enterRoom(-1, 8);
  const Level& room = *play.room();
  const Hero& hero = *room.hero;
  const auto walkTo = [&](double x) {
    play.hold(Key::right);
    for (int frame = 0; frame < 300 && hero.xPos < x; ++frame) play.frames(1);
    play.release(Key::right);
  };
  play.frames(200);
  walkTo(2490);
  play.frames(280);  // the platform comes
  walkTo(2540);
  play.frames(60);
  EXPECT_TRUE(hero.IS_ON_PLATFORM);
  const double aboard = hero.xPos;
  play.frames(200);
  EXPECT_NEAR(hero.xPos - aboard, 160, 0.01);

  walkTo(2900);
  EXPECT_EQ(room.darkManager->stateMachine.currentState, IS_ON_STATE);
  walkTo(3130);
  EXPECT_EQ(room.stateMachine.currentState, IS_EXITING_LEVEL_STATE);
  play.frames(60);
  EXPECT_EQ(Utils::Slot.gameVariables[GameSlot::VARIABLE_DOOR], 1);
}
}  // namespace
