// The scenes of the journey north, up to the graveyard.
#include "entities/Hero.h"
#include "entities/npcs/NPCsManager.h"
#include "entities/npcs/cats/CatNPCs.h"
#include "entities/npcs/cats/KuroCatNPC.h"
#include "entities/npcs/cats/RuVeruCatNPC.h"
#include "game_utils/Cat.h"
#include "game_utils/LevelItems.h"
#include "game_utils/SaveManager.h"
#include "game_utils/Story.h"
#include "levels/Level.h"
#include "levels/RoomIds.h"
#include "levels/items/CoinItem.h"
#include "levels/items/ItemsManager.h"
#include "support/MenuPlay.h"

namespace {
// The scenes here are watched through their story flags: a test places the cat, taps until the
// flag is set and then looks at what the scene has left in the room.
struct MountainScenes : testing::Test, MenuPlay {
  static int& owned(int item) { return Utils::Slot.playerInventory[item]; }
  static int roomId() { return Utils::Slot.gameVariables[GameSlot::VARIABLE_LEVEL]; }
  bool isInScene() { return room()->stateMachine.currentState == IS_CUTSCENE_STATE; }

  // Gives no taps, so it suits only rooms whose entrance scene, if there is one, ends by itself.
  void enter(int id, int start) {
    enterRoom(id, start), until([&] { return !isInScene(); });
  }
  bool tapUntil(const std::function<bool()>& holds) {
    for (int tap = 0; tap < 600 && !holds(); ++tap) press(Key::enter), frames(10);
    return holds();
  }
  int countCoins() {
    int count = 0;
    // Only the number matters, so the coin itself stays unused.
    for ([[maybe_unused]] CoinItem& coin : room()->itemsManager->items.of<CoinItem>()) ++count;
    return count;
  }
};

TEST_F(MountainScenes, TheTrainTakesTheCatsFromLaalToTheMountains) {
  // Uses enterRoom directly, because these scenes run from the moment of entry and need the taps
  // of tapUntil, which enter does not give.
  enterRoom(RoomIds::LEVEL_3_1_4);
  ASSERT_TRUE(tapUntil([] { return roomId() == RoomIds::LEVEL_3_1_5; }));
  EXPECT_TRUE(Story::get(Story::laalsFarewell));
  ASSERT_TRUE(tapUntil([] { return roomId() == RoomIds::LEVEL_3_1_1; }));
  EXPECT_TRUE(Story::get(Story::trainTrip));
}

TEST_F(MountainScenes, EndWithEveryCatHoweverItArrives) {
  owned(LevelItems::ITEM_BIG_CAT) = 1;
  // The floor is the yPos of a cat that stands there, and the flag is the one the scene sets at
  // its end.
  const struct {
    int room, start;
    double x, floor;
    Story::Flag flag;
  } scenes[] = {{RoomIds::LEVEL_3_1_3, 3, 290, 160, Story::kuroMet},
                {RoomIds::LEVEL_3_2_2, 2, 1400, 416, Story::kurosCave},
                {RoomIds::LEVEL_3_2_2, 2, 1130, 416, Story::kurosCave},
                {RoomIds::LEVEL_3_3_3, 2, 1732, 96, Story::trainAttacked}};
  enum Arrival { standing, falling, knockedLeft, knockedRight };
  for (const auto& scene : scenes)
    for (int cat = Cat::grey; cat <= Cat::glide; ++cat) {
      // Spreads the four arrivals over the cats instead of trying each pair: cat 0 stands, 1
      // falls, 2 is knocked to the left and 3 to the right, and then it starts over.
      const Arrival arrival = Arrival(cat % 4);
      SCOPED_TRACE(testing::Message() << scene.room << " at " << scene.x << " with cat " << cat);
      // Set by the cat before, and by the other cave scene, which shares its flag. It must be
      // cleared or the scene would not play again.
      Story::set(scene.flag, 0);
      enter(scene.room, scene.start);
      changeCat(cat);
      putCat(scene.x, scene.floor - (arrival == standing ? 0 : 24));
      // The blow comes from 16 pixels beside the cat and throws it the other way: at x 290 a blow
      // from 306 knocks it to the left, one from 274 to the right.
      if (arrival >= knockedLeft)
        room()->hero->hurt(scene.x + (arrival == knockedLeft ? 16 : -16), scene.floor - 24, nullptr);
      frames(2);
      ASSERT_TRUE(isInScene());
      ASSERT_TRUE(tapUntil([&] { return Story::get(scene.flag); }));
      const NPCsManager& npcs = *room()->npcsManager;
      // This scene ends by winning the level, so the cat is not given back to the player and the
      // checks below do not apply.
      if (scene.flag == Story::trainAttacked) {
        EXPECT_TRUE(room()->LEVEL_WON_FLAG);
        continue;
      }
      frames(2);
      EXPECT_TRUE(room()->hero->sprite->visible);
      EXPECT_TRUE(room()->hero->is(IS_STANDING_STATE));
      EXPECT_EQ(room()->hero->yPos, scene.floor);
      // The doubles that act in a scene must be gone, or they would stand in the room beside the
      // real cat.
      EXPECT_FALSE(npcs.last<AlexCatNPC>() || npcs.last<RuVeruCatNPC>());
    }
}

TEST_F(MountainScenes, WhoLeapsIntoTheCaveAgainstItsWallStillMeetsKuro) {
  for (const int cat : {Cat::grey, Cat::big}) {
    Story::set(Story::kurosCave, 0);
    enter(RoomIds::LEVEL_3_2_2, 2);
    changeCat(cat);
    putCat(1410, 330);
    // The direction and the running state come before the jump, so that the leap carries the cat
    // to the left.
    room()->hero->DIRECTION = Entity::LEFT;
    room()->hero->stateMachine.setState(IS_RUNNING_STATE);
    room()->hero->stateMachine.performAction(JUMP_ACTION);
    EXPECT_TRUE(tapUntil([] { return Story::get(Story::kurosCave); }));
  }
}

TEST_F(MountainScenes, KuroTakesThreeCoinsAlongAndTheyWereNotThePlayers) {
  enter(RoomIds::LEVEL_3_1_3, 3);
  // The coins that lie in the room and those the player has are counted apart: three must vanish
  // from the room without being added to the player's.
  const int coins = countCoins(), saved = Utils::PlayerCoins;
  putCat(290, 160);
  ASSERT_TRUE(tapUntil([] { return Story::get(Story::kuroMet); }));
  EXPECT_EQ(countCoins(), coins - 3);
  EXPECT_EQ(Utils::PlayerCoins, saved);
  EXPECT_FALSE(room()->npcsManager->last<KuroCatNPC>());
}

TEST_F(MountainScenes, KuroJoinsWhoStillHasHisPriceAtTheAnswer) {
  Story::set(Story::kurosCave);
  // The price is 500, as 730 - 230 shows below, so 499 is one coin short. The poor round comes
  // first, since Kuro is no longer there to be asked once he has joined.
  for (const int left : {499, 730}) {
    owned(LevelItems::ITEM_COIN) = 730;
    enter(RoomIds::LEVEL_3_2_2, 2);
    putCat(1216, 416);
    frames(200);
    // Changed only after 200 frames, when the question is out, so it is the coins at the moment of
    // the answer that decide.
    owned(LevelItems::ITEM_COIN) = left;  // the shop was open meanwhile
    press(Key::enter);
    frames(5);
    EXPECT_EQ(isInScene(), left == 730);
    tapUntil([&] { return !isInScene(); });
  }
  // Empties the slot in memory first, so that the coins and the cat checked below can come only
  // from what was saved.
  Utils::Slot = {};
  SaveManager::LoadSlot();
  EXPECT_EQ(owned(LevelItems::ITEM_COIN), 230);
  EXPECT_EQ(owned(LevelItems::ITEM_DARK_CAT), 1);
  frames(2);
  EXPECT_FALSE(room()->npcsManager->last<KuroCatNPC>());
}

TEST_F(MountainScenes, DraculaFliesFromTheFluteAndHisBellLiesThereUntilItIsTaken) {
  const auto isBellThere = [&] {
    // The bell is known by its number: the item in the reward slot is the one that the scene has
    // left.
    for (Item& item : room()->itemsManager->items)
      if (item.level_index == ItemsManager::rewardSlot()) return true;
    return false;
  };
  enter(RoomIds::LEVEL_3_4_4, 3);
  // Without the flute nothing happens at this place, and equipping it there is what starts the
  // scene.
  putCat(300, 176), frames(5);
  EXPECT_FALSE(isInScene());
  room()->equipItem(LevelItems::ITEM_FLUTE);
  frames(5);
  ASSERT_TRUE(isInScene());
  ASSERT_TRUE(tapUntil([&] { return !isInScene(); }));
  EXPECT_TRUE(isBellThere());
  // On a second visit the bell must still lie there, though the same place starts no scene any
  // more.
  enter(RoomIds::LEVEL_3_4_4, 3);
  EXPECT_TRUE(isBellThere());
  putCat(300, 176), frames(5);
  EXPECT_FALSE(isInScene());
  putCat(376, 150), frames(30);
  EXPECT_TRUE(ItemsManager::isRewardTaken());
  // This flag is global and outlives the test, so it is set back for the tests that follow.
  Utils::DRACULA_GONE = false;
}
}  // namespace
