/*
 * Plays the scenes of the first town in the running game: the shop, the lift, the mayor's key and
 * the kitten at the fair. The fixture enters a room and gives it 200 frames to settle; a test then
 * puts the cat at a chosen x and taps the middle of the screen until the story or the room has
 * changed. The story flags are written directly to begin in the middle of the tale.
 */
#include <gtest/gtest.h>

#include "entities/Hero.h"
#include "entities/npcs/Kitty1NPC.h"
#include "entities/npcs/NPCsManager.h"
#include "game_utils/Story.h"
#include "interfaces/SoundHud.h"
#include "levels/Level.h"
#include "levels/RoomIds.h"
#include "levels/items/ItemsManager.h"
#include "levels/items/SpecialItems.h"
#include "play/Play.h"

namespace {
struct Town : testing::Test {
  Play play;

  static auto& story(Story::Flag flag) { return Utils::Slot.gameProgression[flag]; }
  static int roomId() { return Utils::Slot.gameVariables[GameSlot::VARIABLE_LEVEL]; }
  Level& room() { return *play.room(); }

  void enter(int room, int start) { play.enterRoom(room, start), play.frames(200); }
  bool tapUntil(const std::function<bool()>& holds) {
    for (int tap = 0; tap < 300 && !holds(); ++tap) play.tap(640, 360), play.frames(10);
    return holds();
  }
};

TEST_F(Town, TheShopkeeperGivesThePocketAndOpensHisShop) {
  enter(RoomIds::LEVEL_1_5_1, 0);
  // At 487 the shopkeeper does not speak yet, at 492 he does, so the scene begins somewhere
  // between.
  play.putCat(487, 144), play.frames(30);
  EXPECT_EQ(room().stateMachine.currentState, IS_PLAYING_STATE);
  play.putCat(492, 144);
  ASSERT_TRUE(tapUntil([&] { return room().soundHud->HAS_SLOT; }));

  play.frames(100);
  // The scene is still on, and during it neither of the two buttons may open a panel.
  for (const double x : {60, 1220}) play.tap(x, 60), play.frames(2);  // the pocket and the pause button
  EXPECT_FALSE(Utils::isPanelOpen());

  ASSERT_TRUE(tapUntil([] { return Utils::ShopOn; }));
  play.frames(120);
  // With the shop open the flag must still be 0. It is set only after the player has closed the
  // shop and the scene has come to its end.
  EXPECT_EQ(story(Story::shop), 0);
  play.press(Key::back);
  ASSERT_TRUE(tapUntil([] { return story(Story::shop) == 1; }));
  EXPECT_EQ(room().hero->xPos, 488);
}

TEST_F(Town, TheLiftTakesOnlyWhoHasBeenOffIt) {
  story(Story::mayorsKey) = 1;
  enter(RoomIds::LEVEL_1_5_2, 2);
  // In the first room the cat is on the lift up to x 1064, in the second up to 168. It stands
  // there without a ride at first; 1080 and 1065 are off it, and the step back to 1064 takes it
  // up. There it must reach 169 before 120 takes it down.
  const struct {
    double x;
    int room;
  } steps[] = {{1032, RoomIds::LEVEL_1_5_2}, {1080, RoomIds::LEVEL_1_5_2}, {1065, RoomIds::LEVEL_1_5_2},
               {1064, RoomIds::LEVEL_1_5_3}, {168, RoomIds::LEVEL_1_5_3},  {120, RoomIds::LEVEL_1_5_3},
               {169, RoomIds::LEVEL_1_5_3},  {120, RoomIds::LEVEL_1_5_2}};
  for (const auto [x, room] : steps) {
    play.putCat(x, 144), play.frames(300);
    ASSERT_EQ(roomId(), room) << x;
  }
}

TEST_F(Town, TheMayorsKeyWaitsUntilItIsTaken) {
  const auto key = [&] { return room().itemsManager->items.find<KeyItem>(); };
  enter(RoomIds::LEVEL_1_5_3, 2);
  EXPECT_FALSE(key());
  // The key is put into the room by the scene, not by entering, so it is looked for before and
  // after.
  ASSERT_TRUE(tapUntil([] { return story(Story::mayorsKey) == 1; }));
  EXPECT_TRUE(key());
  EXPECT_EQ(room().hero->xPos, 184);
  // The level's clock runs again once the scene is over.
  EXPECT_GT(room().level_tick, 0);

  enter(RoomIds::LEVEL_1_5_3, 2);
  play.putCat(280, 144), play.frames(120);
  EXPECT_EQ(Utils::PlayerItems, 2);
  // 120 is on the lift and leads down, 1080 steps off it, and 1032 steps on again and leads up.
  // Without the step off, the lift would not take the cat back.
  for (const double x : {120, 1080, 1032}) play.putCat(x, 144), play.frames(300);  // down and up again
  ASSERT_EQ(roomId(), RoomIds::LEVEL_1_5_3);
  EXPECT_FALSE(key());
}

TEST_F(Town, AKittenIsAtTheFairWhileAmyLooksForIt) {
  // The kitten is there only while the errand stands at 2 and it has not been found yet.
  for (const auto [errand, found, isThere] : {std::array{0, 0, 0}, {2, 0, 1}, {2, 1, 0}}) {
    story(Story::lostKittens) = errand, story(Story::kittensFound) = found;
    enter(RoomIds::LEVEL_1_5_4, 3);
    EXPECT_EQ(room().npcsManager->last<Kitty1NPC>() != nullptr, isThere);
  }
}
}  // namespace
