#include "entities/Entity.h"

#include <gtest/gtest.h>

#include <cmath>

#include "game_utils/LevelItems.h"
#include "levels/collisions/Collision.h"
#include "support/TestRoom.h"

namespace {
struct Walker : Entity {
  explicit Walker(Level& level) : Entity(level, 100, 50, LEFT) { WIDTH = HEIGHT = 16; }
  using Entity::addGroundFriction, Entity::ground_friction, Entity::removeGroundFriction;
  void groundCollision() override { ++landings; }
  int landings = 0;
};

struct Raft : Collision {
  using Collision::Collision;
  bool isSinking() const override { return sinks; }
  bool sinks = false;
};

struct EntityTest : testing::Test, TestRoom {
  Walker& walker = make<Walker>();
};

TEST_F(EntityTest, GetsItsGripInTime) {
  const auto grip = [&](State state, int frames) {
    Walker& runner = make<Walker>();
    runner.stateMachine.setState(state);
    runner.IS_ON_ICE = walker.IS_ON_ICE;
    while (frames-- > 0) {
      runner.update();
      runner.removeGroundFriction();
    }
    return runner.ground_friction;
  };
  EXPECT_EQ(grip(IS_WALKING_STATE, 1), 1);
  EXPECT_NEAR(grip(IS_RUNNING_STATE, 6), std::pow(0.5, 4), 1e-9);
  EXPECT_LT(grip(IS_RUNNING_STATE, 12), 1);
  EXPECT_EQ(grip(IS_RUNNING_STATE, 13), 1);
  walker.IS_ON_ICE = true;
  EXPECT_NEAR(grip(IS_WALKING_STATE, 18), std::pow(0.5, 4), 1e-9);
  Utils::Slot.gameVariables[GameSlot::VARIABLE_ITEM_EQUIPPED] = LevelItems::ITEM_ICE_POP;
  EXPECT_EQ(grip(IS_WALKING_STATE, 1), 1);
  EXPECT_LT(grip(IS_RUNNING_STATE, 1), 1);
}

TEST_F(EntityTest, LosesItsGripWhenItComesFromIce) {
  walker.IS_ON_ICE = true;
  for (int frame = 0; frame < 40; ++frame) {
    walker.update();
    walker.removeGroundFriction();
  }
  walker.IS_ON_ICE = false;
  walker.update();
  walker.addGroundFriction();
  EXPECT_GE(walker.ground_friction, 0);
}

TEST_F(EntityTest, LandsOnPlatformsFromAboveOnly) {
  Raft& raft = make<Raft>(100, 100);
  const struct {
    double y, speed;
    State state;
    bool sinks, allowed;
  } cases[] = {
      {86.5, 0, IS_STANDING_STATE, false, true},    {87, 0, IS_STANDING_STATE, false, false},
      {80, -0.01, IS_STANDING_STATE, false, false}, {80, 1, IS_HURT_STATE, false, false},
      {93.5, 0, IS_STANDING_STATE, true, true},     {94, 0, IS_STANDING_STATE, true, false},
  };
  for (const auto& [y, speed, state, sinks, allowed] : cases) {
    walker.yPos = y, walker.yVel = speed;
    walker.stateMachine.setState(state);
    raft.sinks = sinks;
    EXPECT_EQ(walker.allowPlatformCollision(raft), allowed) << y;
  }
  walker.setOnPlatform(raft);
  EXPECT_EQ(walker.landings, 1);
  EXPECT_EQ(walker.colliding_platform, &raft);
}

TEST_F(EntityTest, KnowsWhetherItCanBeSeen) {
  camera->x = 200, camera->y = 0;
  const struct {
    double x;
    bool screen, innerScreen;
  } cases[] = {{136, false, false}, {137, true, false}, {216, true, false}, {217, true, true}};
  for (const auto& [x, screen, innerScreen] : cases) {
    walker.xPos = x;
    EXPECT_EQ(walker.isInsideScreen(), screen) << x;
    EXPECT_EQ(walker.isInsideInnerScreen(), innerScreen) << x;
  }
}

TEST_F(EntityTest, TheStunEndsInTimeWithBlinkingStars) {
  walker.stunHandler = std::make_unique<StunHandler>(walker);
  StunHandler& handler = *walker.stunHandler;
  walker.stun();
  for (int frame = 1; frame <= 211; ++frame) {
    ASSERT_TRUE(handler.IS_STUNNED) << frame;
    walker.update();
    const bool shown = frame < 168 || (frame < 210 && (frame - 168) / 3 % 2 == 1);
    EXPECT_EQ(handler.sprite.visible, shown) << frame;
  }
  EXPECT_FALSE(handler.IS_STUNNED);
}

TEST_F(EntityTest, CanBeLookedAtAfterItsEnd) {
  walker.stunHandler = std::make_unique<StunHandler>(walker);
  walker.sprite = std::make_unique<StunStarsSprite>();
  Utils::world->addChild(*walker.sprite);
  const auto shown = [] { return Utils::world->numChildren() + Utils::topWorld->numChildren(); };
  const int before = shown();
  walker.destroy();
  walker.stun();
  walker.onTop();
  EXPECT_EQ(shown(), before - 2);
  walker.update();
  walker.stateMachine.performAction(END_ACTION);
  walker.updateScreenPosition(*camera);
}
}  // namespace
