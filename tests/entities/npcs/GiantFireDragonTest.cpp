#include "entities/npcs/GiantFireDragonNPC.h"
#include "levels/RoomIds.h"
#include "support/Ear.h"
#include "support/NPCRoom.h"

namespace {
struct Dragon : GiantFireDragonNPC {
  using GiantFireDragonNPC::dxWingSprite, GiantFireDragonNPC::GiantFireDragonNPC,
      GiantFireDragonNPC::passengerSprites;
};

struct GiantFireDragonTest : testing::Test, NPCRoom {
  Ear ear;
};

TEST_F(GiantFireDragonTest, RoarsWhenAllowedAndIsHeardOnlyNearby) {
  auto& dragon = add<Dragon>(200);
  const int waited = updatesUntil(dragon, IS_ROARING_STATE);
  EXPECT_TRUE(waited >= 182 && waited <= 422) << waited;
  EXPECT_EQ(ear.heard("SoundDragonScreech"), 1);
  dragon.IS_RANDOM_ROAR_ALLOWED = false;
  updatesUntil(dragon, IS_STANDING_STATE);
  EXPECT_EQ(updatesUntil(dragon, IS_ROARING_STATE), kNever);
  dragon.xPos = 600;
  dragon.IS_RANDOM_ROAR_ALLOWED = true;
  EXPECT_EQ(updatesUntil(dragon, IS_ROARING_STATE), 1);
  EXPECT_EQ(ear.heard("SoundDragonScreech") + ear.heard("SoundDragonWing"), 0);
}

TEST_F(GiantFireDragonTest, EachBeatIsHeardInFlightAndTheWingsHideInATurn) {
  auto& dragon = add<Dragon>(200);
  dragon.IS_FLYING = true;
  int beats = 0;
  for (int frame = 0; frame < 3 * 24; ++frame) updates(1), beats += ear.heard("SoundDragonWing");
  EXPECT_EQ(beats, 3);

  dragon.stateMachine.setState(IS_TURNING_STATE);
  updates(1);
  EXPECT_FALSE(dragon.dxWingSprite.visible);
  updatesUntil(dragon, IS_STANDING_STATE);
  EXPECT_TRUE(dragon.dxWingSprite.visible);
  EXPECT_EQ(Point(dragon.dxWingSprite.x - dragon.sprite->x, dragon.dxWingSprite.scaleX), Point(-3, -1));
}

TEST_F(GiantFireDragonTest, CarriesCatsBehindItsBodyAndLeavesNothingBehind) {
  EXPECT_FALSE(add<Dragon>(500).chainImage1);
  Utils::Slot.gameVariables[GameSlot::VARIABLE_LEVEL] = RoomIds::LEVEL_2_8_6;
  const auto pictures = [] { return Point(Utils::world->numChildren(), Utils::topWorld->numChildren()); };
  const Point before = pictures();
  auto& dragon = add<Dragon>(200, Entity::RIGHT, 0, false);
  dragon.setPassenger(Dragon::moonCat, 1);
  updates(20);
  const GameSprite& luna = *dragon.passengerSprites[1];
  EXPECT_EQ(pictures(), Point(before.x + 6, before.y));
  EXPECT_EQ(Point(luna.x, luna.y), Point(dragon.sprite->x - 11, dragon.sprite->y - 5));
  EXPECT_EQ(luna.gfxHandle().scaleX, -1);
  EXPECT_LT(Utils::world->indexOf(luna), Utils::world->indexOf(*dragon.sprite));
  dragon.dead = true;
  updates(1);
  EXPECT_EQ(pictures(), before);
}
}  // namespace
