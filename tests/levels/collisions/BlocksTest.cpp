/*
 * Takes blocks that break, glow, melt or are dug up through their changes and reads the result
 * from the room's tiles, where a cleared cell is 0. A test sets the hero, its state or its gear,
 * runs a counted number of updates and then looks at tiles, states, coins or sounds. Several
 * counts are checked on both sides, one update before the effect and at it.
 */
#include <gtest/gtest.h>

#include "entities/bullets/BulletsManager.h"
#include "game_utils/LevelItems.h"
#include "levels/collisions/BrickCollisions.h"
#include "levels/collisions/ClodCollision.h"
#include "levels/collisions/HotBrickCollision.h"
#include "levels/collisions/IceBlockCollisions.h"
#include "levels/items/CoinItem.h"
#include "levels/items/ItemsManager.h"
#include "support/CollisionRoom.h"
#include "support/Ear.h"

namespace {
constexpr Rectangle kCell{208, 224, 16, 16};

TEST(SmallBrick, BreaksOnlyUnderARunTowardsIt) {
  // At 194 the body ends at 194 + 12 = 206, and at 222 it begins at 226, in both cases 2 pixels
  // from the brick's sides at 208 and 224. So the brick gives way before it is touched.
  const struct {
    State state;
    double x;
    int direction;
    bool breaks;
  } cases[] = {{IS_RUNNING_STATE, 194, Entity::RIGHT, true},
               {IS_RUNNING_STATE, 222, Entity::LEFT, true},
               {IS_RUNNING_STATE, 194, Entity::LEFT, false},
               {IS_WALKING_STATE, 194, Entity::RIGHT, false},
               {IS_FALLING_RUNNING_STATE, 194, Entity::RIGHT, false}};
  for (const auto& [state, x, direction, breaks] : cases) {
    CollisionRoom room(marker("SmallBrickScript", kCell));
    room.put(x, 224, state).hero->DIRECTION = direction;
    room.passes(1);
    EXPECT_EQ(room.tileAt(208, 224), breaks ? 0 : 1) << nameOf(state);
    EXPECT_EQ(Utils::FreezeOn, breaks);
  }
}

TEST(SmallBrick, EachCatRunsOnThroughIt) {
  CollisionRoom room(marker("SmallBrickScript3", kCell) + marker("SmallBrickScript2", {0, 0, 16, 16}) +
                     marker("SmallBrickScript5", {16, 0, 16, 16}, "top_1"));
  EXPECT_EQ(Point(room.tileAt(0, 0), room.tileAt(16, 0)), Point(10, 10));
  for (int cat = 0; cat < 6; ++cat) {
    // The last cat has broken the brick, so the next one needs the room built anew.
    room.rebuild();
    room.changeCat(cat);
    room.place(140);
    room.doubleTap(HeroRoom::right);
    room.hold(HeroRoom::right, 70);
    EXPECT_EQ(room.tileAt(208, 224), 0) << cat;
    EXPECT_GT(room.hero->xPos, 224) << cat;
  }
}

TEST(BigBrick, StopsShellsUntilItIsBlownUp) {
  CollisionRoom room;
  BigBrickCollision& brick = room.make<BigBrickCollision>(208, 208);
  Bullet& shot = room.make<Bullet>();
  shot.assignNewValues(TankBulletSprite, {100, 220}, {}, 1);
  EXPECT_FALSE(brick.isBulletCollision(shot));
  shot.xPos = 206;
  EXPECT_TRUE(brick.isBulletCollision(shot));
  brick.bulletCollision(shot);
  EXPECT_TRUE(shot.dead);

  // The hit used up the shell but left the tiles. It is explode that clears them, and the two
  // cells looked at are opposite corners.
  EXPECT_EQ(room.tileAt(224, 224), 1);
  brick.explode();
  EXPECT_EQ(room.tileAt(208, 208) + room.tileAt(224, 224), 0);
}

TEST(HotBrick, WarnsAndThenHurtsWhoStandsOnIt) {
  for (const int late : {0, 1}) {
    CollisionRoom room(marker("HotMediumBrickScript", {208, 208, 32, 32}, late ? "hot_1" : ""));
    HotBrickCollision& brick = room.the<HotBrickCollision>();
    const auto until = [&](State state) { return room.updatesUntil(brick, state); };
    room.put(220, 192);
    // The ending of the name puts off the first glow to 250 updates, but after a reset this brick
    // too starts with 120.
    EXPECT_EQ(until(IS_TURNING_ON_STATE), late ? 250 : 120);
    until(IS_WAITING_TO_GLOW_STATE);
    room.updates(59);
    EXPECT_FALSE(room.hero->stunHandler->IS_STUNNED);
    room.updates(1);
    EXPECT_TRUE(room.hero->stunHandler->IS_STUNNED);
    room.put(20, 224);
    EXPECT_EQ(until(IS_TURNING_OFF_STATE), 8 + 120);
    brick.reset();
    EXPECT_EQ(until(IS_TURNING_ON_STATE), 120);
  }
}

TEST(IceBlock, MeltsByFireAndFreesItsCoins) {
  for (const char* type : {"IceSmallBlockCollisionScript", "IceBigBlockCollisionScript"}) {
    CollisionRoom room(marker(type, {208, 208, 16, 16}) + marker("CoinScript", {208, 208, 16, 16}));
    Utils::PlayerCoins = 0;
    Ear ear;
    const Collision& block = room.the<IceBlockCollision>();
    room.put(208, 192).updates(10);
    EXPECT_FALSE(block.IS_MELTING);
    room.equipItem(LevelItems::ITEM_FIRE);
    // After 1 + 39 updates the block still shows its melting tile and holds the coin; the next one
    // clears the cells, and the hero then gets the coin.
    room.updates(1 + 39);
    EXPECT_EQ(room.tileAt(208, 208), 13);
    EXPECT_TRUE(room.itemsManager->items.find<CoinItem>()->IS_FROZEN);
    EXPECT_GE(count(*room.topParticlesManager, VaporParticleSprite), 2);
    room.updates(1);
    EXPECT_TRUE(block.dead);
    EXPECT_EQ(room.tileAt(208, 208) + room.tileAt(224, 224), 0);
    room.updates(30);
    EXPECT_EQ(Utils::PlayerCoins, 1);
    EXPECT_EQ(ear.heard("SoundIceMelt"), 1);
  }
}

TEST(Clod, PaysOnceInARun) {
  // The first number in a name picks what comes out, an item, coins or nothing; the second tells
  // which item or how many coins. Item 2 is counted as 4, which is 1 << 2, and a 0 for coins still
  // pays one.
  const struct {
    const char* name;
    int items, coins;
  } clods[] = {{"clod_0_2", 4, 0}, {"clod_1_3", 0, 3}, {"clod_1_0", 0, 1}, {"clod_2_3", 0, 0}};
  for (const auto& [name, items, coins] : clods) {
    SCOPED_TRACE(name);
    CollisionRoom room(marker("ClodScript1", {400, 224, 16, 16}) + marker("ClodScript1", kCell, name));
    Utils::ResetGameplay();
    // The named clod is the second one in the room, hence index 1 within the slots of the
    // sublevel.
    const int slot = Utils::CurrentSubLevel * Utils::ITEMS_PER_LEVEL + 1;
    room.put(208, 224).updates(60);
    EXPECT_FALSE(Utils::LEVEL_CLOD_ITEMS[slot]) << "without a shovel";

    room.equipItem(LevelItems::ITEM_SHOWEL);
    EXPECT_NEAR(room.updatesUntil([&] { return Utils::LEVEL_CLOD_ITEMS[slot]; }), 25, 1);
    room.updates(28);
    // Coins come one after the other: of three, two are in after 28 updates and the third with the
    // next.
    EXPECT_EQ(Utils::PlayerCoins, std::min(coins, 2));
    room.updates(1);
    room.rebuild();
    room.updates(100);
    // The rebuilt room finds the slot taken, so its 100 updates add nothing.
    EXPECT_EQ(Point(Utils::PlayerItems, Utils::PlayerCoins), Point(items, coins));
  }
}
}  // namespace
