/*
 * Plays the early story scenes in the house and garden by tapping through their texts, and checks
 * what they leave behind in the saved game, the music and the cast on screen. Story flags are set
 * before a room is entered, and the scenes move them on themselves. Several tests also look at the
 * moment between two flags, where a scene could be broken off.
 */
#include <gtest/gtest.h>

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/npcs/Kitty1NPC.h"
#include "entities/npcs/NPCsManager.h"
#include "entities/npcs/cats/CatNPCs.h"
#include "game_utils/LevelItems.h"
#include "game_utils/Story.h"
#include "interfaces/SoundHud.h"
#include "levels/RoomIds.h"
#include "play/Play.h"

namespace {
struct HouseAndGarden : testing::Test {
  Play play;

  void SetUp() override { play.frames(1); }
  static int story(Story::Flag flag) { return Utils::Slot.gameProgression[flag]; }
  Level& room() { return *play.room(); }

  void readUntil(Story::Flag flag, int value = 1) {
    // Stops at the first tap that brings the flag to its value, or after 300. The assertion below
    // ends only this helper, so the calling test still runs on after a failure.
    for (int taps = 0; taps < 300 && story(flag) != value; ++taps) play.tap(640, 400), play.frames(10);
    ASSERT_EQ(story(flag), value);
    play.frames(2);
  }
  template <class Kind>
  int count() {
    int found = 0;
    // Leaves out those who are dead but still in the list.
    for (const Kind& npc : room().npcsManager->npcs.of<Kind>()) found += !npc.dead;
    return found;
  }
};

TEST_F(HouseAndGarden, TheOpeningCountsOnlyWhenItWasSeenToItsEnd) {
  play.enterRoom(RoomIds::LEVEL_1_1_1);
  // Without a tap, even 2000 frames do not finish the opening, so its flag stays 0.
  play.frames(2000);
  EXPECT_EQ(story(Story::opening), 0);
  EXPECT_FALSE(room().hero->sprite->visible);
  EXPECT_EQ(SoundSystem::LastMusicName, "");
  readUntil(Story::opening);
  EXPECT_TRUE(room().hero->sprite->visible);
  EXPECT_GT(room().level_tick, 0u);
  EXPECT_EQ(SoundSystem::LastMusicName, "outside_background");

  play.enterRoom(RoomIds::LEVEL_1_1_1);
  play.frames(10);
  EXPECT_EQ(count<AlexCatNPC>(), 0);
}

TEST_F(HouseAndGarden, AmyAsksForHerKittensWhicheverCatComes) {
  for (const int cat : {0, 1}) {
    // Set again for each cat, because the scene itself moves this flag on to 2.
    Utils::Slot.gameProgression[Story::lostKittens] = 1;
    Utils::Slot.gameProgression[Story::kittensFound] = 0b0010;
    play.enterRoom(RoomIds::LEVEL_1_1_2, 1);
    play.frames(120);
    play.changeCat(cat);
    EXPECT_EQ(count<Kitty1NPC>(), 1);
    EXPECT_EQ(room().npcsManager->last<AmyCatNPC>()->stringId, 2);

    play.putCat(390, 100);
    play.frames(90);
    EXPECT_EQ(SoundSystem::LastMusicName, "silly");
    // Alex joins the scene only when the player comes as cat 1, and is gone again when it ends.
    EXPECT_EQ(count<AlexCatNPC>(), cat);
    readUntil(Story::lostKittens, 2);
    EXPECT_NEAR(room().hero->xPos, 408, 8);
    EXPECT_EQ(count<AlexCatNPC>(), 0);
    EXPECT_EQ(SoundSystem::LastMusicName, "neko_house");
  }
  // The flag is a mask with a bit for each kitten: 0b0100 removes the one in this room, while 0
  // leaves it there.
  for (const int found : {0b0000, 0b0100}) {
    Utils::Slot.gameProgression[Story::kittensFound] = found;
    play.enterRoom(RoomIds::LEVEL_1_1_5, 3);
    EXPECT_EQ(count<Kitty1NPC>(), !found);
  }
}

TEST_F(HouseAndGarden, TheBigCatJoinsUnderTheTreeAndTheLessonFollows) {
  play.enterRoom(RoomIds::LEVEL_1_3_1);
  // Comes as cat 1 to show that the scene puts the player back to cat 0.
  play.changeCat(1);
  readUntil(Story::fallFromTree);
  EXPECT_EQ(Utils::Slot.playerInventory[LevelItems::ITEM_BIG_CAT], 1);
  EXPECT_EQ(Utils::Slot.gameVariables[GameSlot::VARIABLE_CAT], 0);
  EXPECT_TRUE(room().hero->sprite->visible);
  EXPECT_EQ(story(Story::catButton), 0);
  // The lesson needs no taps: its flag is still 0 just after the fall and is set while these
  // frames pass.
  play.frames(195);
  EXPECT_EQ(story(Story::catButton), 1);
  EXPECT_TRUE(room().soundHud->catButtonPanel.catButton.visible);
  EXPECT_EQ(SoundSystem::LastMusicName, "nature");
}

TEST_F(HouseAndGarden, ALessonThatWasCutShortStartsThePlayItself) {
  // The state after leaving between the two scenes: the fall is done, but catButton is still 0.
  // Merely waiting in the room has to set it and get the level's clock running.
  Utils::Slot.gameProgression[Story::fallFromTree] = 1;
  play.enterRoom(RoomIds::LEVEL_1_3_1);
  play.frames(200);
  EXPECT_EQ(story(Story::catButton), 1);
  EXPECT_GT(room().level_tick, 0u);
}
}  // namespace
