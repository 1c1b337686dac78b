// The scenes of the ancient mine, up to the end of the story.
#include "entities/Hero.h"
#include "entities/enemies/Boss3Enemy.h"
#include "entities/enemies/EnemiesManager.h"
#include "game_utils/Cat.h"
#include "game_utils/LevelItems.h"
#include "game_utils/Story.h"
#include "interfaces/Hud.h"
#include "levels/Level.h"
#include "levels/RoomIds.h"
#include "levels/collisions/BrickCollisions.h"
#include "levels/collisions/CollisionsManager.h"
#include "states/MapState.h"
#include "support/MenuPlay.h"

namespace {
// The parameter is the number of the cat to play with, so each scene runs once for each cat.
struct MineScenes : testing::TestWithParam<int>, MenuPlay {
  // The last cat is seen on the widest screen.
  MineScenes()
      : MenuPlay({.width = GetParam() == Cat::glide ? 2520 : 1280,
                  .height = GetParam() == Cat::glide ? 1080 : 720}) {}

  static int& owned(int item) { return Utils::Slot.playerInventory[item]; }
  static int roomId() { return Utils::Slot.gameVariables[GameSlot::VARIABLE_LEVEL]; }
  bool isPlaying() { return room() && room()->stateMachine.currentState == IS_PLAYING_STATE; }

  // Waits until a scene at the entrance is over before it changes the cat, so that the wanted cat
  // is the one that plays from then on.
  void enter(int id, int start, int cat) {
    enterRoom(id, start);
    until([&] { return isPlaying(); });
    changeCat(cat);
  }
  bool tapUntil(const std::function<bool()>& holds) {
    // Gives up after 600 taps, so a scene that never ends makes this return false. The condition
    // is asked once more afterwards, as the last tap may have fulfilled it.
    for (int tap = 0; tap < 600 && !holds(); ++tap) press(Key::enter), frames(10);
    return holds();
  }
  // It comes there in mid-air.
  void playScenesAt(double x) {
    putCat(x, 200);
    frames(2);
    // A failed ASSERT leaves only this helper. The test that called it goes on with its next line.
    ASSERT_FALSE(isPlaying());
    ASSERT_TRUE(tapUntil([&] { return isPlaying(); }));
    EXPECT_TRUE(room()->hero->is(IS_STANDING_STATE));
    EXPECT_TRUE(room()->hero->sprite->visible);
  }
};
// Range leaves out its end, hence the 1 that is added to have the last cat too.
INSTANTIATE_TEST_SUITE_P(With, MineScenes, testing::Range<int>(Cat::grey, Cat::glide + 1));

TEST_P(MineScenes, TheBigCatOpensTheDoorAndIsGone) {
  owned(LevelItems::ITEM_BIG_CAT) = 1;
  enter(RoomIds::LEVEL_3_8_1, 0, GetParam());
  playScenesAt(740);
  EXPECT_EQ(room()->hero->xPos, 736);
  EXPECT_EQ(Cat::played(), GetParam());

  owned(LevelItems::ITEM_KEY) = 2;  // one of them is for another door
  enter(RoomIds::LEVEL_3_8_1, 0, GetParam());
  putCat(710, 200);
  // The scene goes on in the next room, where the big cat is still owned. It is given up only by
  // the time the scene has brought the cats back.
  ASSERT_TRUE(tapUntil([] { return roomId() == RoomIds::LEVEL_3_8_2; }));
  EXPECT_EQ(owned(LevelItems::ITEM_BIG_CAT), 1);
  // The flag alone would not do: the room must also be given back to the player before the cat and
  // its sprite are checked.
  ASSERT_TRUE(tapUntil([&] { return Story::get(Story::bigCatLeft) && isPlaying(); }));
  EXPECT_EQ(roomId(), RoomIds::LEVEL_3_8_1);
  EXPECT_EQ(owned(LevelItems::ITEM_BIG_CAT), 0);
  EXPECT_EQ(owned(LevelItems::ITEM_KEY), 1);
  EXPECT_EQ(Cat::played(), Cat::grey);
  EXPECT_TRUE(room()->hero->sprite->visible);
  hold(Key::right), frames(240);
  EXPECT_EQ(roomId(), RoomIds::LEVEL_3_8_3);
}

TEST_P(MineScenes, TheMachineIsBeatenAndTheDragonCarriesTheCatsToTheMap) {
  Story::set(Story::bigCatLeft);
  enterRoom(RoomIds::LEVEL_3_8_8, 4);
  // The scene at the entrance needs taps, so the test uses enterRoom and changes the cat only when
  // that scene is over.
  ASSERT_TRUE(tapUntil([&] { return Story::get(Story::generalInMine) && isPlaying(); }));
  changeCat(GetParam());
  playScenesAt(580);
  // The water and the dark cat are exchanged for the grey one here, and the others play on as they
  // are.
  EXPECT_EQ(Cat::played(), GetParam() == Cat::water || GetParam() == Cat::dark ? Cat::grey : GetParam());
  playScenesAt(1380);
  const auto& blocks = room()->collisionsManager->collisions;
  EXPECT_TRUE(blocks.find<BigBrickCollision>());
  // Puts the machine straight into its last state instead of fighting it. The two frames let the
  // scene begin; without them the room would still count as playing and tapUntil would return at
  // once.
  room()->enemiesManager->enemies.find<Boss3Enemy>()->stateMachine.setState(IS_EXPLODING_STATE);
  frames(2);
  ASSERT_TRUE(tapUntil([&] { return isPlaying(); }));
  frames(2);
  EXPECT_FALSE(blocks.find<BigBrickCollision>());

  enter(RoomIds::LEVEL_3_8_9, 5, GetParam());
  // The same number is looked up in levelSeqUnlocked when the map has opened.
  Utils::CurrentLevel = 24;
  putCat(236, 200);
  ASSERT_TRUE(tapUntil([&] { return Story::get(Story::escapedOnDragon) == 1; }));
  waitFor<MapState>(1000);
  EXPECT_TRUE(Utils::Slot.levelSeqUnlocked[24]);
}

TEST(MineScenesInJapanese, TheLastWordsCanBeReadOnTheWhiteScreen) {
  MenuPlay play({.language = "ja-JP"});
  play.enterRoom(RoomIds::LEVEL_3_8_9, 5);
  play.putCat(236, 200);
  std::vector<uint8_t> lastWhite;
  for (int tap = 0; tap < 600 && !Story::get(Story::escapedOnDragon); ++tap) {
    // Each full white frame replaces the one before, so after the loop this holds the last one
    // seen before the story flag was set.
    if (play.room()->hud->whiteFade.alpha >= 1) lastWhite = play.pixels();
    play.press(Key::enter), play.frames(10);
  }
  ASSERT_FALSE(lastWhite.empty());
  // On a plain white screen each byte would be 0xff. A darkest byte below 0x80 shows that there is
  // dark writing on it.
  EXPECT_LT(std::ranges::min(lastWhite), 0x80);
}
}  // namespace
