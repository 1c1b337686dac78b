/*
 * Plays items in a small room built from layout markers: how they are numbered, fall, get taken,
 * count and vanish. The room's helpers put the hero on an item and let frames pass, and the tests
 * then read the global counters, the per-level flags and the sounds heard. A taken item leaves an
 * empty slot in its list, so tests fetch a reference first and go on using it afterwards. The
 * bottle tests add a stretch in which the world is frozen until the butterflies are out.
 */
#include <gtest/gtest.h>

#include "entities/particles/ParticlesManager.h"
#include "game_utils/LevelItems.h"
#include "levels/collisions/CoinsCircleCollision.h"
#include "levels/collisions/CollisionsManager.h"
#include "levels/items/BottleItem.h"
#include "levels/items/DarkCoinItem.h"
#include "levels/items/ItemsManager.h"
#include "levels/items/SpecialItems.h"
#include "sprites/items/ItemSprites.h"
#include "support/Ear.h"
#include "support/HeroRoom.h"

namespace {
std::string item(const std::string& type, double x, double y, const std::string& name = "") {
  return marker(type, {x, y, 16, 16}, name);
}

struct ItemRoom : HeroRoom {
  using HeroRoom::HeroRoom;
  ~ItemRoom() override { exitLevel(); }

  Item& first() const { return *itemsManager->items[0]; }
  // Costs one frame, in which the item may already be gone; framesUntilGone counts from after it.
  // The hero's fall is stopped so that he is still on the item when that frame runs.
  void touch(const Item& item) {
    hero->xPos = item.xPos, hero->yPos = item.yPos, hero->yVel = 0;
    updates(1);
  }
  // Gives 1000 if the item never dies, so a failing test ends instead of hanging.
  int framesUntilGone(const Item& item) {
    int frames = 0;
    for (; !item.dead && frames < 1000; ++frames) updates(1);
    return frames;
  }
};

TEST(Items, WhatWasTakenStaysAwayAndKeepsItsNumber) {
  ItemRoom room(marker("CircularCoinsScript", {300, 50, 30, 30}, "ring_1") + item("CoinScript", 10, 10) +
                item("KeyScript", 30, 10) + item("DarkCoinScript", 50, 10));
  Utils::CurrentSubLevel = 2;
  Utils::LEVEL_ITEMS[101] = Utils::LEVEL_ITEMS[104] = true;
  // Both managers are built anew after the flags are set, because taken items are left out when
  // the lists are filled. Loose items get 100 to 102 and the ring goes on from 103, though its
  // marker stands first in the layout. A missing 101 or 104 does not shift the numbers after it.
  room.itemsManager = std::make_unique<ItemsManager>(room);
  room.collisionsManager = std::make_unique<CollisionsManager>(room);
  room.updates(20);
  const auto slots = [](const ObjectList<Item>& items) {
    std::vector<int> slots;
    for (const Item& item : items) slots.push_back(*item.level_index);
    return slots;
  };
  const auto& ring = room.collisionsManager->collisions.find<CoinsCircleCollision>()->coins;
  EXPECT_EQ(slots(room.itemsManager->items), std::vector({100, 102}));
  EXPECT_EQ(slots(ring), std::vector({103, 105, 106}));
  EXPECT_EQ(ring.find<DarkCoinItem>(), ring[0]);
  // Round about the middle, with a gap between the first two.
  EXPECT_NEAR(ring[0]->getMidXPos() + ring[2]->getMidXPos(), 2 * 315, 0.001);
  // The marker is 30 wide from 300, so the middle is 315 and the radius 15. After 20 frames at
  // 0.015 each the angle is -0.3, which puts the first coin at about 310.57.
  EXPECT_NEAR(ring[0]->getMidXPos(), 315 + 15 * std::sin(-0.015 * 20), 0.001);
}

TEST(Items, ASpecialItemFallsBouncesAndPopsWhenTaken) {
  const struct {
    const char *type, *name, *sound;
    // PlayerItems is a mask: the number in the name picks the bit, so pepper_2 gives 1 << 2 = 4.
    int bit;
  } cases[] = {{"BellScript", "bell_0", "SoundItemBellCollected", 1},
               {"KeyScript", "key_1", "SoundPotCollected", 2},
               {"PepperScript", "pepper_2", "SoundPotCollected", 4}};
  for (const auto& [type, name, sound, bit] : cases) {
    SCOPED_TRACE(type);
    ItemRoom room(item(type, 200, 150, name));
    Utils::ResetGameplay();
    Ear ear;
    Item& special = room.first();
    room.updates(10);
    EXPECT_LT(special.yVel, 0);
    room.updates(60);
    EXPECT_EQ(special.yPos, 224);
    EXPECT_EQ(ear.heard("SoundItemImpact"), 0);
    // The item lies at 224 by now with no impact counted. The sound system is stepped along with
    // the room here, and afterwards both impacts have been heard.
    for (int frame = 0; frame < 300; ++frame) room.updates(1), SoundSystem::Update();
    EXPECT_EQ(ear.heard("SoundItemImpact"), 2) << "one hop";

    room.touch(special);
    EXPECT_EQ(Utils::PlayerItems, bit);
    EXPECT_TRUE(Utils::LEVEL_ITEMS[*special.level_index]);
    EXPECT_EQ(room.framesUntilGone(special), 40);
    // While it pops, it rises 24 pixels from the ground at 224.
    EXPECT_NEAR(special.yPos, 200, 0.5);
    EXPECT_EQ(ear.heard(sound), 1);
    EXPECT_EQ(count(*room.topParticlesManager, ItemExplosionParticleSprite), 1);
  }
}

TEST(Items, ABellWaitsInItsBlockAndIsNotLostByATouch) {
  // The last number in the name is the lowest y the bell may reach. The block covers the same 16
  // by 16 pixels as the bell, which is why the touch does not take it.
  ItemRoom room(marker("FooCollisionArea", {208, 96, 16, 16}) + item("BellScript", 208, 96, "bell_0_120"));
  Item& bell = room.first();
  room.touch(bell);
  EXPECT_EQ(bell.yPos, 96);
  EXPECT_EQ(Utils::PlayerItems, 0);
  EXPECT_FALSE(Utils::LEVEL_ITEMS[*bell.level_index]);

  room.place(100);
  // Empties tile column 13, row 6, which is the block's place: 13 * 16 = 208 and 6 * 16 = 96. The
  // bell is then free to fall from 96 to 120.
  room.fill(0, {13, 6, 1, 1});
  room.updates(60);
  EXPECT_EQ(bell.yPos, 120) << "as low as it may fall";
}

TEST(Items, ARewardHoversOverItsGiverAndAnOldOneIsAShadow) {
  ItemRoom room;
  // The value 2 is bit 1, so bell 1 was already won in this saved game and bell 0 was not. Only
  // the former gets the shadow sprite, yet taking it still sets its bit in PlayerItems.
  Utils::Slot.levelItems[Utils::CurrentLevel - 1] = 2;
  EXPECT_FALSE(dynamic_cast<BellInvisibleItemSprite*>(room.make<BellItem>(0, 0, 0).sprite.get()));
  BellItem& bell = room.make<BellItem>(0, 0, 1);
  EXPECT_TRUE(dynamic_cast<BellInvisibleItemSprite*>(bell.sprite.get()));

  bell.stateMachine.setState(IS_BONUS_STATE);
  bell.entity = room.hero;
  room.itemsManager->add(bell);
  room.hero->yPos = room.camera->yPos() - 50;
  room.updates(1);
  EXPECT_GT(bell.yPos, room.camera->yPos()) << "who is thrown up takes it out of no view";
  room.hero->xPos = 100, room.hero->yPos = 224;
  room.hero->setZeroVelocity();
  room.updates(46);
  // It hovers 32 pixels above its giver: 224 - 32 = 192.
  EXPECT_EQ(Point(bell.xPos, bell.yPos), Point(100, 192));
  EXPECT_TRUE(bell.is(IS_STANDING_STATE));
  room.updates(20);
  EXPECT_EQ(Utils::PlayerItems, 2);
}

TEST(Coins, CountOnceAndTheLampDoublesPlainOnes) {
  const struct {
    const char* type;
    int helper, coins, frames;
  } cases[] = {{"CoinScript", 0, 1, 0},
               {"CoinScript", LevelItems::ITEM_GENIES_LAMP, 2, 0},
               {"DarkCoinScript", LevelItems::ITEM_GENIES_LAMP, 1, 69}};
  for (const auto& [type, helper, coins, frames] : cases) {
    ItemRoom room(item(type, 200, 224));
    Utils::ResetGameplay();
    room.equipItem(helper);
    Item& coin = room.first();
    // Coins turn with the room's tick and not with a clock of their own: ten ticks a picture, four
    // pictures, so tick 25 shows picture 2. This has to be read before the touch, since a plain
    // coin is gone within that frame.
    EXPECT_EQ(coin.sprite->gfxHandleClip().currentFrame(), room.core_tick / 10 % 4);
    room.touch(coin);
    EXPECT_EQ(room.framesUntilGone(coin), frames);
    EXPECT_EQ(Utils::PlayerCoins, coins);
    EXPECT_TRUE(Utils::LEVEL_ITEMS[*coin.level_index]);
  }
}

TEST(Coins, OneThatSomebodyElseTakesCountsNothing) {
  ItemRoom room(item("CoinScript", 200, 224));
  CoinItem& coin = *room.itemsManager->items.find<CoinItem>();
  // Has to come before the touch: from then on the coin still vanishes, but adds nothing and sets
  // no flag.
  coin.fakeCollected();
  room.touch(coin);
  EXPECT_EQ(room.itemsManager->items[0], nullptr);
  EXPECT_EQ(Utils::PlayerCoins, 0);
  EXPECT_FALSE(Utils::LEVEL_ITEMS[*coin.level_index]);
}

TEST(Coins, ARingsDarkCoinPopsOnTheRing) {
  ItemRoom room(marker("CircularCoinsScript", {300, 100, 8, 8}, "ring_1"));
  const auto& ring = room.collisionsManager->collisions.find<CoinsCircleCollision>()->coins;
  Item& coin = *ring[0];
  room.touch(coin);
  EXPECT_EQ(room.framesUntilGone(coin), 68);
  // The marker of 8 by 8 at (300, 100) gives the middle (304, 104) and radius 4. The dark coin is
  // still on that circle when its pop ends.
  EXPECT_NEAR(std::hypot(coin.getMidXPos() - 304, coin.getMidYPos() - 104), 4, 0.001);
  EXPECT_EQ(Utils::PlayerCoins, 1);
  EXPECT_EQ(ring[0], nullptr);
}

struct BottleRoom : ItemRoom {
  // The layout function is static because the base class needs its text before this object's own
  // members exist. The touch must set the freeze within its one frame, or the loop ends at once
  // with zero frames.
  BottleRoom() : ItemRoom(layout()) {
    updates(60);
    touch(first());
    for (; Utils::FreezeOn && frozenFrames < 1000; ++frozenFrames) updates(1);
  }
  static std::string layout() {
    std::string objects = item("BottleScript", 130, 224);
    // The bottle takes slot 0, so butterfly i is in slot i and circles around x = 80 * i + 8.
    for (int i = 1; i <= 5; ++i) objects += item("ButterflyScript" + std::to_string(i), 80 * i, 100);
    return objects;
  }
  // Differs from both butterfly tunes, so a test can tell when the room's own music returns.
  MusicId getMusicName() const override { return "ocean"; }

  Ear ear;
  int frozenFrames = 0;
};

TEST(Bottle, HoldsTheWorldUntilItsButterfliesAreOutToBeCaught) {
  BottleRoom room;
  EXPECT_GT(room.frozenFrames, 100);
  EXPECT_LT(room.frozenFrames, 200);
  EXPECT_EQ(room.ear.heard("SoundBottlePop"), 1);
  EXPECT_EQ(SoundSystem::LastMusicName, "butterflies");

  room.touch(*room.itemsManager->items[1]);
  EXPECT_EQ(ButterflyItem::CAUGHT_COUNTER, 0) << "it has not appeared yet";
  room.hero->xPos = 20;
  room.updates(31);
  for (int number = 1; ButterflyItem & butterfly : room.itemsManager->items.of<ButterflyItem>()) {
    EXPECT_LE(std::hypot(butterfly.xPos - 80 * number - 8, butterfly.yPos - 108), 8.001);
    room.touch(butterfly);
    // The sound follows the count of catches, so the number goes up only after each check.
    EXPECT_EQ(room.ear.heard("SoundButterflyCollected" + std::to_string(number++)), 1);
  }
  EXPECT_EQ(SoundSystem::LastMusicName, "butterflies_complete");
}

TEST(Bottle, StaysClosedForACatThatDiesOnIt) {
  struct Trap : Collision {
    using Collision::Collision;
    void update() override { level.hero->gameOver(); }
  };
  ItemRoom room(item("BottleScript", 130, 224));
  room.updates(60);
  room.collisionsManager->collisions.push_back(room.make<Trap>(0, 0));
  // Places the hero without letting a frame pass, unlike touch, so that reaching the bottle and
  // dying fall into the same frame. If the bottle froze the world now, the game over might never
  // come.
  room.hero->xPos = room.first().xPos, room.hero->yPos = room.first().yPos;
  EXPECT_NE(room.updatesUntil([&] { return room.GAME_OVER_FLAG; }), ItemRoom::kNever);
}

TEST(Bottle, ItsButterfliesLastFifteenSeconds) {
  BottleRoom room;
  // 900 frames at 60 a second, counted from the end of the freeze.
  EXPECT_EQ(room.framesUntilGone(*room.itemsManager->items[5]), 900);
  EXPECT_EQ(room.itemsManager->items.find<Item>(), nullptr);
  EXPECT_EQ(SoundSystem::LastMusicName, "ocean");
}
}  // namespace
