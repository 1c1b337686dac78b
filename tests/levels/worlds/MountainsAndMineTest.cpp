#include <gtest/gtest.h>

#include <cstdlib>

#include "entities/Hero.h"
#include "entities/enemies/EnemiesManager.h"
#include "entities/enemies/SnowmanEnemy.h"
#include "entities/enemies/WalkingGiants.h"
#include "entities/npcs/Kitty1NPC.h"
#include "entities/npcs/NPCsManager.h"
#include "entities/npcs/WalkingFolkNPCs.h"
#include "entities/npcs/cats/KuroCatNPC.h"
#include "entities/npcs/cats/LunaCatNPC.h"
#include "entities/npcs/cats/RuVeruCatNPC.h"
#include "entities/npcs/generals/BlueGeneralNPC.h"
#include "game_utils/LevelItems.h"
#include "game_utils/Story.h"
#include "interfaces/SoundHud.h"
#include "levels/LevelData.h"
#include "levels/RoomIds.h"
#include "levels/ScriptsManager.h"
#include "levels/backgrounds/BackgroundsManager.h"
#include "levels/collisions/CollisionsManager.h"
#include "levels/collisions/SpotCollisions.h"
#include "levels/collisions/vehicles/TankVehicleCollision.h"
#include "levels/items/ItemsManager.h"
#include "levels/items/SpecialItems.h"
#include "play/Play.h"

namespace {
struct MountainsAndMine : testing::Test, Play {
  void SetUp() override { frames(1); }
  void TearDown() override { Utils::DRACULA_GONE = false; }

  static int& story(Story::Flag flag) { return Utils::Slot.gameProgression[flag]; }
  static int& owned(int item) { return Utils::Slot.playerInventory[item]; }
  // All that was told before that, so that no scene begins.
  static void tellEverything() {
    for (int flag = Story::kuroMet; flag <= Story::guestWoken; ++flag) Utils::Slot.gameProgression[flag] = 1;
  }
  void visit(int id, int start) {
    enterRoom(id, start);
    frames(120);
  }

  template <class Kind>
  Kind* npc() {
    return room()->npcsManager->npcs.find<Kind>();
  }
  bool hasGoal() {
    frames(1);
    return room()->collisionsManager->collisions.find<CheckeredSpotCollision>();
  }
  int countRewards() {
    int found = 0;
    for (const BellItem& bell : room()->itemsManager->items.of<BellItem>())
      found += bell.level_index == ItemsManager::rewardSlot();
    return found;
  }
};

TEST_F(MountainsAndMine, WaysOutWithoutADoor) {
  tellEverything();
  constexpr struct {
    int room, start;
    double x, y;
    int next, position;
  } kWays[] = {
      {RoomIds::LEVEL_3_1_2, 3, 400, 336, RoomIds::LEVEL_3_1_1, 2},
      {RoomIds::LEVEL_3_2_3, 2, 840, 460, RoomIds::LEVEL_3_2_4, 3},
      {RoomIds::LEVEL_3_2_4, 3, 280, 80, RoomIds::LEVEL_3_2_3, 3},
      {RoomIds::LEVEL_3_3_1, 1, 304, 210, RoomIds::LEVEL_3_3_1, 0},
      {RoomIds::LEVEL_3_4_2, 1, 900, 400, RoomIds::LEVEL_3_4_4, 3},
      {RoomIds::LEVEL_3_6_2, 1, 100, 70, RoomIds::LEVEL_3_6_4, 1},
      {RoomIds::LEVEL_3_8_3, 1, 580, 90, RoomIds::LEVEL_3_8_7, 3},
      {RoomIds::LEVEL_3_8_4, 2, 900, 310, RoomIds::LEVEL_3_8_5, 4},
      {RoomIds::LEVEL_3_8_5, 4, 200, 90, RoomIds::LEVEL_3_8_3, 4},
      {RoomIds::LEVEL_3_8_7, 3, 160, 400, RoomIds::LEVEL_3_8_1, 3},
      {RoomIds::LEVEL_3_SECRET_1, 1, 540, 210, RoomIds::LEVEL_3_SECRET_2, 1},
      {RoomIds::LEVEL_3_SECRET_2, 1, 240, 100, RoomIds::LEVEL_3_SECRET_1, 1},
      {RoomIds::LEVEL_3_SECRET_2, 1, 240, 544, RoomIds::LEVEL_3_SECRET_3, 2},
      {RoomIds::LEVEL_3_SECRET_3, 2, 240, 100, RoomIds::LEVEL_3_SECRET_2, 2},
      {RoomIds::LEVEL_3_SECRET_3, 2, 240, 544, RoomIds::LEVEL_3_SECRET_4, 3},
      {RoomIds::LEVEL_3_SECRET_4, 3, 240, 100, RoomIds::LEVEL_3_SECRET_3, 3},
  };
  for (const auto& way : kWays)
    EXPECT_EQ(leadsTo(way.room, way.start, way.x, way.y), std::pair(way.next, way.position))
        << "from room " << way.room << " at " << way.x << ", " << way.y;
}

TEST_F(MountainsAndMine, WhoIsThereFollowsTheStory) {
  for (const auto& [quest, found, isHere] : {std::tuple{1, 0, false}, {2, 0b111, true}, {2, 0b1000, false}}) {
    story(Story::lostKittens) = quest, story(Story::kittensFound) = found;
    enterRoom(RoomIds::LEVEL_3_1_2, 1);
    EXPECT_EQ(npc<Kitty1NPC>() != nullptr, isHere);
  }
  for (const int isMet : {0, 1}) {
    story(Story::kuroMet) = isMet;
    enterRoom(RoomIds::LEVEL_3_1_3, 3);
    EXPECT_EQ(npc<KuroCatNPC>() != nullptr, !isMet);
  }

  constexpr struct {
    int reached, bigCatLeft, keys;
    State kallio;  // or he is away
    int line;
  } kTavern[] = {
      {0, 0, 0, IS_CHILLING_BACK_STATE, 0}, {1, 0, 1, NO_STATE, 0}, {1, 1, 1, IS_STANDING_STATE, 2}};
  for (const auto& visit : kTavern) {
    story(Story::tavernReached) = visit.reached, story(Story::tavernLeft) = visit.reached;
    story(Story::bigCatLeft) = visit.bigCatLeft;
    owned(LevelItems::ITEM_KEY) = visit.keys;
    enterRoom(RoomIds::LEVEL_3_5_2, 9);
    const KallioNPC* kallio = npc<KallioNPC>();
    ASSERT_TRUE(kallio);
    EXPECT_EQ(kallio->dead, visit.kallio == NO_STATE);
    if (kallio->dead) continue;
    EXPECT_EQ(kallio->stateMachine.currentState, visit.kallio);
    if (visit.line) {
      EXPECT_EQ(kallio->stringId, visit.line);
    }
  }

  for (int told = 0; told <= 3; ++told) {
    story(Story::generalInMine) = told > 0, story(Story::bigCatSorry) = told > 1;
    story(Story::boss3Met) = told > 2;
    enterRoom(RoomIds::LEVEL_3_8_8, 4);
    EXPECT_EQ(npc<BlueGeneralNPC>() != nullptr, told == 0);
    EXPECT_EQ(npc<RuVeruCatNPC>() != nullptr, told == 1);
    EXPECT_EQ(npc<LunaCatNPC>() != nullptr, told < 3);
  }
  for (const int isTold : {0, 1}) {
    story(Story::escapedOnDragon) = isTold;
    enterRoom(RoomIds::LEVEL_3_8_9, 5);
    EXPECT_EQ(npc<LunaCatNPC>() != nullptr, !isTold);
    EXPECT_EQ(hasGoal(), isTold);
  }
}

TEST_F(MountainsAndMine, TheTownChangesWhileTheCatsSitInItsTavern) {
  for (const auto& [isLeft, theme, music] : {std::tuple{0, BackgroundsManager::MOUNTAIN_NIGHT, "dark"},
                                             {1, BackgroundsManager::MOUNTAIN_SNOW_NIGHT, "snow"}}) {
    story(Story::tavernReached) = story(Story::tavernLeft) = isLeft;
    visit(RoomIds::LEVEL_3_5_1, 0);
    EXPECT_EQ(room()->getBackgroundId(), theme);
    EXPECT_TRUE(state().ends_with(std::string("music=") + music));
  }
}

// Stepped time begins at noon of UTC.
TEST_F(MountainsAndMine, TheGhostsHaveTheirPartyInTheFirstHourOfTheDay) {
  const auto things = [](const LayoutClip& layout) {
    std::vector<std::string> types;
    for (const LayoutClip& thing : layout.children) types.push_back(thing.type);
    return types;
  };
  const auto party = things(LayoutClip::load("rooms/Map3_4_2.tmx", ScriptsManager::pointOf, 2));
  for (const auto& [zone, isParty] : {std::pair{"UTC", false}, {"Etc/GMT-12", true}, {"Etc/GMT-13", false}}) {
    setenv("TZ", zone, 1);
    enterRoom(RoomIds::LEVEL_3_4_2, 1);
    EXPECT_EQ(things(room()->levelMap) == party, isParty) << zone;
  }
  unsetenv("TZ");
}

TEST_F(MountainsAndMine, TheThiefRunsFromTheCatOnceARun) {
  tellEverything();
  story(Story::kurosCave) = 0;
  owned(LevelItems::ITEM_DARK_CAT) = 1;
  visit(RoomIds::LEVEL_3_2_2, 1);
  const KuroCatNPC* thief = npc<KuroCatNPC>();
  ASSERT_TRUE(thief);
  putCat(1240, 112);
  frames(5);
  EXPECT_EQ(Utils::LEVEL_LOCAL_PROGRESSION, 0);
  hold(Key::right);
  frames(30);
  const double startled = room()->hero->xPos;
  EXPECT_LT(startled, 1270) << "the sight stops the cat";
  frames(5);
  release(Key::right);
  for (int frame = 0; npc<KuroCatNPC>() && frame < 600; ++frame) frames(1);
  EXPECT_GT(thief->xPos, 1400);
  EXPECT_FALSE(npc<KuroCatNPC>());
  EXPECT_EQ(Utils::LEVEL_LOCAL_PROGRESSION, 1);
  restartRoom();
  EXPECT_FALSE(npc<KuroCatNPC>());
  owned(LevelItems::ITEM_DARK_CAT) = 0;
  restartRoom();
  ASSERT_TRUE(npc<KuroCatNPC>());
  EXPECT_EQ(npc<KuroCatNPC>()->stringId, 1) << "he waits in his cave, and asks for coins";
}

TEST_F(MountainsAndMine, TheRailsRunAwayBelowTheTrain) {
  enterRoom(RoomIds::LEVEL_3_3_1, 1);
  const Image* rail = nullptr;
  for (const auto& tile : room()->backgroundsManager->tiles.images)
    if (tile && tile->y == 193) rail = tile.get();
  ASSERT_TRUE(rail);
  const double x = rail->x;
  for (const int shift : {-3, -6}) {
    frames(1);
    EXPECT_EQ(rail->x, x + shift);
  }
  frames(19);
  EXPECT_EQ(rail->x, x - 63);
  frames(1);
  EXPECT_EQ(rail->x, x - 2);
  room()->hero->stateMachine.setState(IS_GAME_OVER_STATE);
  frames(1);
  EXPECT_EQ(rail->x, x - 2);
}

TEST_F(MountainsAndMine, TheGeneralWalksAheadOnceARunAndThenWaitsForTheDragon) {
  enterRoom(RoomIds::LEVEL_3_3_3, 2);
  BlueGeneralNPC* general = npc<BlueGeneralNPC>();
  EXPECT_TRUE(general->sprite->visible);
  EXPECT_FALSE(hasGoal());
  for (int frame = 0; general->xPos < 1000 && frame < 1200; ++frame) frames(1);
  EXPECT_EQ(general->xPos, 1936);
  EXPECT_TRUE(general->sprite->visible);
  restartRoom();
  EXPECT_FALSE(npc<BlueGeneralNPC>()->sprite->visible);
  story(Story::trainAttacked) = 1;
  enterRoom(RoomIds::LEVEL_3_3_3, 2);
  EXPECT_FALSE(npc<BlueGeneralNPC>()->sprite->visible);
  EXPECT_TRUE(hasGoal());
}

TEST_F(MountainsAndMine, SoldiersComeAtTheTankUntilTheEndOfTheFlatCars) {
  tellEverything();
  visit(RoomIds::LEVEL_3_3_3, 2);
  EnemiesManager& soldiers = *room()->enemiesManager;
  const int before = soldiers.enemies.size();
  frames(60);
  EXPECT_EQ(soldiers.enemies.size(), before);
  room()->hero->vehicleCollision = room()->collisionsManager->collisions.find<TankVehicleCollision>();
  frames(2);
  EXPECT_EQ(soldiers.enemies.size(), before);
  frames(1);
  ASSERT_EQ(soldiers.enemies.size(), before + 1);
  const Enemy& first = *soldiers.enemies[before];
  EXPECT_GT(first.xPos, room()->camera->xPos() + room()->camera->WIDTH);
  EXPECT_EQ(first.DIRECTION, Entity::LEFT);
}

TEST_F(MountainsAndMine, BellsForWhoOvercomesAGiantOrDraculasSleep) {
  tellEverything();
  for (const bool isTaken : {false, true}) {
    visit(RoomIds::LEVEL_3_6_1, 0);
    Utils::LEVEL_ITEMS[49] = isTaken;
    auto& giant = *room()->enemiesManager->enemies.find<GiantSnowmanEnemy>();
    giant.stateMachine.setState(IS_HURT_STATE);
    frames(2);
    EXPECT_EQ(countRewards(), 0) << "one blow is not enough";
    giant.stateMachine.setState(IS_HIT_STATE);
    frames(2);
    EXPECT_EQ(countRewards(), !isTaken);
    frames(60);
    giant.stateMachine.setState(IS_HIT_STATE);
    frames(2);
    EXPECT_EQ(countRewards(), !isTaken) << "and there is only one";
  }
  for (const bool isGone : {false, true}) {
    Utils::DRACULA_GONE = isGone;
    enterRoom(RoomIds::LEVEL_3_4_4, 3);
    EXPECT_EQ(countRewards(), isGone);
  }
}

TEST_F(MountainsAndMine, ThoseWhoGuardTheDoorOfTheHillLetInWhoComesBack) {
  for (const int start : {1, 2}) {
    enterRoom(RoomIds::LEVEL_3_6_2, start);
    int guards = 0;
    for (const Enemy& enemy : room()->enemiesManager->enemies)
      guards += !enemy.dead && enemy.xPos > 272 && 212 < enemy.yPos && enemy.yPos < 272;
    EXPECT_EQ(guards > 0, start == 1);
  }
}

TEST_F(MountainsAndMine, HintsTellWhichHelperIsOfUse) {
  tellEverything();
  constexpr struct {
    int room, start;
    double x, y;
    bool isOnIce;
    bool isShown;
  } kPlaces[] = {
      {RoomIds::LEVEL_3_4_4, 3, 287, 176, false, false}, {RoomIds::LEVEL_3_4_4, 3, 300, 176, false, true},
      {RoomIds::LEVEL_3_6_1, 1, 96, 256, true, true},    {RoomIds::LEVEL_3_7_1, 1, 1340, 240, false, false},
      {RoomIds::LEVEL_3_7_1, 1, 1380, 240, false, true}, {RoomIds::LEVEL_3_7_4, 3, 220, 912, false, true}};
  for (const auto& place : kPlaces) {
    visit(place.room, place.start);
    Utils::HintCounter = 0;
    putCat(place.x, place.y);
    if (place.isOnIce) room()->levelData->setTileValueAt(place.x / 16, place.y / 16 + 1, TileCode::ice);
    frames(3);
    EXPECT_EQ(room()->soundHud->isHintShown(), place.isShown) << place.room << " at " << place.x;
  }
}
}  // namespace
