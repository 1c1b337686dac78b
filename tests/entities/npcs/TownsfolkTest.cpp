#include <set>
#include <utility>

#include "entities/npcs/townsfolk/BartenderNPC.h"
#include "entities/npcs/townsfolk/CritterNPCs.h"
#include "entities/npcs/townsfolk/FishNPCs.h"
#include "entities/npcs/townsfolk/GreyRichTomoNPC.h"
#include "entities/npcs/townsfolk/KnightNPCs.h"
#include "entities/npcs/townsfolk/PlainFolk.h"
#include "entities/npcs/townsfolk/RoyalNPCs.h"
#include "entities/npcs/townsfolk/ShopTomoNPC.h"
#include "entities/npcs/townsfolk/SleeperNPCs.h"
#include "entities/npcs/townsfolk/StillNPCs.h"
#include "entities/npcs/townsfolk/TownNPCs.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/LevelItems.h"
#include "game_utils/SaveManager.h"
#include "levels/RoomIds.h"
#include "levels/backgrounds/DarkManager.h"
#include "levels/decorations/BlowableDecorations.h"
#include "levels/decorations/DecorationsManager.h"
#include "support/Ear.h"
#include "support/MenuPlay.h"
#include "support/NPCRoom.h"

namespace {
constexpr int LEFT = Entity::LEFT, RIGHT = Entity::RIGHT;

// Whoever stands at x 400 is on a path from 384 to 448; at x 200 there is none.
struct Town : NPCRoom {
  explicit Town(const std::string& objects = "")
      : NPCRoom(marker("HorPathScript", {384, 224, 64, 16}) + objects) {
    StringsManager::Init();
    putCat(20);
  }
  // Comes from afar, and tells whether that opened a balloon.
  bool visit(NPC& npc) {
    putCat(20);
    const Dialog* before = npc.dialog;
    putCat(npc.xPos);
    return npc.dialog != before;
  }
  int untilEffect(const ParticleKind& kind) {
    return updatesUntil([&] { return count(*particlesManager, kind) > 0; });
  }
};
struct TownsfolkTest : testing::Test, Town {};

TEST(Townsfolk, EveryMarkerMakesSomebodyWhoSaysHisFamilysLine) {
  const struct {
    const char* marker;
    TextName line;  // of one with the number 1
  } kCast[] = {{"MediumAcornScript1", "npc_acorn_1"_text},
               {"SmallAcornScript1", "npc_acorn_1"_text},
               {"SmallAcornScript2", "npc_acorn_1"_text},
               {"BigAcornScript1", "npc_acorn_7"_text},
               {"BigCatScript1", "npc_acorn_1"_text},
               {"GreyTomoScript1", "npc_tomo_1"_text},
               {"GreyTomoScript4", "npc_tomo_1"_text},
               {"RedTomoScript1", "npc_tomo_1"_text},
               {"DesertGreyTomoScript1", "npc_tomo_desert_1"_text},
               {"RichGreyTomoScript2", "npc_tomo_rich_1"_text},
               {"LightFishScript2", "npc_fish_1"_text},
               {"DarkFishScript1", "npc_fish_1"_text},
               {"SellerFishScript1", "npc_fish_1"_text},
               {"SmallFishNPCScript2", "npc_fish_1"_text},
               {"MonkeyNPCScript1", "npc_fish_1"_text},
               {"BellGuyScript1", "npc_bell_guy_1"_text},
               {"PandaScript1", "npc_bell_guy_1"_text},
               {"SmallFarmerScript", "npc_farmer_1"_text},
               {"NormalFarmerScript", "npc_farmer_1"_text},
               {"BigFarmerScript", "npc_farmer_1"_text},
               {"TamedGoatScript", "npc_small_farmer_1"_text},
               {"RedKnightScript1", "npc_knight_1"_text},
               {"BlueKnightScript1", "npc_knight_1"_text},
               {"BlueKnightScript2", "npc_knight_1"_text},
               {"GoldKingScript1", "npc_king_1"_text},
               {"GreenTribeScript1", "npc_tribe_1"_text},
               {"PurpleTribeScript1", "npc_tribe_1"_text},
               {"RedTribeScript1", "npc_tribe_1"_text},
               {"ScientistScript1", "npc_scientist_1"_text},
               {"StargazerScript1", "npc_stargazer_1"_text},
               {"BlacDuckNPCScript1", "npc_black_duck_1"_text},
               {"PigNPCScript1", "npc_pig_1"_text},
               {"MayorNPCScript0", "npc_mayor_1"_text},
               {"DiaryNPCScript1", "npc_diary_1"_text},
               {"RoyalNPCScript1", "npc_royal_1"_text},
               {"RoyalNPCScript3", "npc_royal_child_1"_text},
               {"BartenderNPCScript1", "npc_bartender_1"_text}};
  std::string markers;
  for (const auto& one : kCast) markers += marker(one.marker, {250, 224, 16, 16}, "x_1");
  Town town(markers);
  Utils::Slot.gameVariables[GameSlot::VARIABLE_RATE_GAME] = 1;
  town.putCat(245);
  for (int i = 0; const auto& one : kCast) {
    NPC* npc = town.npcsManager->npcs[i++];
    ASSERT_TRUE(npc) << one.marker;
    EXPECT_TRUE(town.says(*npc, one.line)) << one.marker;
  }
}

TEST_F(TownsfolkTest, WhoTurnsForTheCatAndWhoByHimself) {
  const struct {
    NPC& npc;
    bool forTheCat, byHimself;
  } kCast[] = {{add<PigNPC>(200), true, true},         {add<BigAcornNPC>(200), true, false},
               {add<ShopClownNPC>(200), true, true},   {add<TamedGoatNPC>(200), false, true},
               {add<RoyalNPC>(200), false, true},      {add<MayorNPC>(200), false, false},
               {add<PandaNPC>(200), false, false},     {add<DynaBoyNPC>(200), false, false},
               {add<BartenderNPC>(200), false, false}, {add<BlueUnarmedKnightNPC>(200), false, false}};
  putCat(240);
  updates(60);
  for (const auto& one : kCast) EXPECT_EQ(one.npc.DIRECTION == RIGHT, one.forTheCat) << &one - kCast;
  putCat(20);
  std::set<const NPC*> turned;
  for (int update = 0; update < 610; ++update, updates(1))
    for (const auto& one : kCast)
      if (one.npc.is(IS_TURNING_STATE)) turned.insert(&one.npc);
  for (const auto& one : kCast) EXPECT_EQ(turned.contains(&one.npc), one.byHimself) << &one - kCast;
}

TEST_F(TownsfolkTest, TheBellGuyKeepsStillDuringAScene) {
  const NPC& guy = add<BellGuyNPC>(200);
  stateMachine.setState(IS_CUTSCENE_STATE);
  EXPECT_EQ(updatesUntil(guy, IS_TURNING_STATE), kNever);
  stateMachine.setState(IS_PLAYING_STATE);
  EXPECT_EQ(updatesUntil(guy, IS_TURNING_STATE) % 60, 2);
}

TEST_F(TownsfolkTest, AStrollerTalksOnlyWhenItHasStoppedAndKeepsToItsPath) {
  NPC &tomo = add<GreyTomoNPC>(400, LEFT, 1), &hatted = add<GreyTomoNPC>(400, LEFT, 0, 1);
  hatted.yPos = 200;
  EXPECT_EQ(updatesUntil(tomo, IS_WALKING_STATE), 2);
  updates(10);
  EXPECT_NEAR(tomo.xPos, 399, 0.001);
  putCat(390);
  EXPECT_FALSE(tomo.dialog);
  updatesUntil(tomo, IS_STANDING_STATE);
  EXPECT_TRUE(tomo.dialog);
  EXPECT_EQ(updatesUntil(tomo, IS_WALKING_STATE), kNever);

  putCat(20);
  double left = 400, right = 400;
  for (int update = 0; update < 4000; ++update, updates(1))
    left = std::min(left, tomo.xPos), right = std::max(right, tomo.xPos);
  EXPECT_NEAR(left, 384, 0.11);
  EXPECT_NEAR(right, 432, 0.11);
  EXPECT_EQ(Point(hatted.xPos, hatted.yPos), Point(400, 200));
}

TEST_F(TownsfolkTest, SmallFishNeverRestAndMonkeysRestAtEverySecondEnd) {
  NPC& fish = add<SmallFishNPC>(400, LEFT, 5);
  std::set<double> paces;
  for (int update = 0; update < 3000; ++update, updates(1)) {
    paces.insert(std::abs(fish.xVel));
    ASSERT_FALSE(fish.is(IS_STANDING_STATE));
  }
  EXPECT_EQ(paces, (std::set{0.0, 1.0, 1.5, 2.0}));
  EXPECT_TRUE(visit(fish));

  const NPC& monkey = add<MonkeyNPC>(400);
  for (const double end : {432, 384, 432}) {
    updatesUntil(monkey, IS_STANDING_STATE);
    EXPECT_EQ(monkey.xPos, end);
    EXPECT_EQ(pose(monkey), MonkeyNPCSprite::laugh);
    EXPECT_EQ(updatesUntil(monkey, IS_WALKING_STATE) % 30, 2);
  }
}

TEST_F(TownsfolkTest, TheFirstAnswerIsPaidAndARatingEndsTheAsking) {
  Ear ear;
  auto& acorn = add<SmallAcornNPC>(120, LEFT, 3);
  auto& farmer = add<NormalFarmerNPC>(300, LEFT, 3);
  EXPECT_FALSE(add<NormalFarmerNPC>(500, LEFT, 2).isRateMe);
  EXPECT_FALSE(add<SmallAcornNPC>(550, LEFT, 0).isRateMe);
  const GameSprite& balloon = *acorn.freeCoinsImage;
  updates(5);
  EXPECT_NEAR(balloon.alpha, 0.5, 0.001);
  visit(farmer);
  EXPECT_TRUE(says(farmer, "npc_farmer_3"_text) && farmer.freeCoinsImage->visible);
  visit(acorn);
  EXPECT_FALSE(balloon.visible);
  putCat(20);
  EXPECT_TRUE(balloon.visible) << "unanswered";

  const int coins = Utils::Slot.playerInventory[LevelItems::ITEM_COIN];
  for (const char* sound : {"SoundItemAppear", "SoundSelect"}) {
    visit(acorn);
    answer(acorn);
    EXPECT_TRUE(std::exchange(Utils::RateOn, false));
    EXPECT_EQ(ear.heard(sound), 1);
    EXPECT_EQ(SaveManager::LocalData.slot[0].playerInventory[LevelItems::ITEM_COIN], coins + 50);
    EXPECT_EQ(SaveManager::LocalData.slot[0].gameVariables[GameSlot::VARIABLE_RATE_REWARD], 1);
    putCat(20), updates(60);
    EXPECT_FALSE(balloon.visible || farmer.freeCoinsImage->visible);
  }
  rateAndroid();
  EXPECT_TRUE(says(farmer, "rate_thanks"_text));
  visit(acorn);
  EXPECT_TRUE(says(acorn, "npc_acorn_3"_text));
}

TEST_F(TownsfolkTest, TheTavernsGuestSleepsBehindEverythingUntilHeWasWoken) {
  Utils::Slot.gameVariables[GameSlot::VARIABLE_LEVEL] = RoomIds::LEVEL_3_5_2;
  add<BartenderNPC>(500);
  auto& guest = add<GreyRichTomoNPC>(200, LEFT, 5, 1);
  EXPECT_EQ(untilEffect(ZSleepParticleSprite), 122);
  EXPECT_EQ(Utils::backWorld->childAt(0), guest.sprite.get());
  putCat(200);
  EXPECT_TRUE(says(guest, "npc_tomo_rich_5"_text));
  guest.wakeUp();
  updates(100);
  EXPECT_EQ(untilEffect(ZSleepParticleSprite), kNever);
  EXPECT_TRUE(guest.dialog->dead);

  Utils::Slot.gameProgression[31] = 1;
  const NPC& later = add<GreyRichTomoNPC>(200, LEFT, 3, 1);
  EXPECT_TRUE(later.is(IS_STANDING_STATE) && later.stringId == 4 && !later.isRateMe);
}

TEST_F(TownsfolkTest, SleepersWaitForTheFlute) {
  const int lights = darkManager->maskContainer.numChildren();
  auto& baburo = add<BaburoNPC>(400, LEFT, 1);
  EXPECT_FALSE(visit(baburo));
  baburo.dead = true;
  updates(1);
  EXPECT_EQ(darkManager->maskContainer.numChildren(), lights);
  Utils::Slot.gameProgression[30] = 1;
  EXPECT_TRUE(visit(add<BaburoNPC>(400, LEFT, 1)));

  Utils::DRACULA_GONE = true;
  EXPECT_EQ(pose(add<DraculaNPC>(500)), DraculaNPCSprite::disappear);
  Utils::DRACULA_GONE = false;
  EXPECT_EQ(untilEffect(ZSleepParticleSprite), kNever);
  add<DraculaNPC>(500);
  EXPECT_EQ(untilEffect(ZSleepParticleSprite), 122);

  NPC& tomo = add<GreySleepingTomoNPC>(200, LEFT, 1);
  visit(tomo);
  EXPECT_EQ(stateMachine.currentState, IS_PLAYING_STATE);
  Utils::Slot.gameVariables[GameSlot::VARIABLE_ITEM_EQUIPPED] = LevelItems::ITEM_FLUTE;
  visit(tomo);
  EXPECT_EQ(stateMachine.currentState, IS_CUTSCENE_STATE);
}

TEST_F(TownsfolkTest, ThePandaSleepsAtTheHarbourAndTheMayorCriesOnCue) {
  const int levelBefore = std::exchange(Utils::CurrentLevel, 9);
  NPC& panda = add<PandaNPC>(200, LEFT, 2);
  Utils::CurrentLevel = levelBefore;
  EXPECT_EQ(untilEffect(ZSleepParticleSprite), 122);
  EXPECT_FALSE(visit(panda));

  add<MayorNPC>(300).stateMachine.setState(IS_CRYING_STATE);
  EXPECT_EQ(untilEffect(WaterDropParticleSprite), 11);
}

TEST_F(TownsfolkTest, ScenesDirectTheKnights) {
  NPC& guard = add<BlueKnightNPC>(400, RIGHT);
  guard.stateMachine.setState(IS_CHARGING_STATE);
  updates(100);
  EXPECT_EQ(guard.xPos, 550) << "past the end of his path";
  guard.stateMachine.setState(IS_DEFEATED_STATE);
  guard.xVel = -4, guard.x_friction = 0.86;
  updates(100);
  EXPECT_NEAR(guard.xPos, 550 - 24.6, 0.1);

  auto& boy = add<BlueUnarmedKnightNPC>(400);
  EXPECT_EQ(updatesUntil(boy, IS_WALKING_STATE), kNever);
  boy.standUp();
  EXPECT_EQ(Utils::world->childAt(Utils::world->numChildren() - 1), boy.sprite.get());
  boy.stateMachine.setState(IS_WALKING_STATE);
  boy.speed = 2;
  boy.setFastWalk();
  EXPECT_NE(updatesUntil([&] { return boy.clip().currentFrame() == 3; }, 15), kNever);
  updatesUntil([&] { return boy.xPos <= 100; });
  EXPECT_EQ(boy.xPos, 100);
  boy.DO_NOT_TURN = true;
  boy.stateMachine.setState(IS_STANDING_STATE);
  EXPECT_EQ(updatesUntil([&] { return !boy.is(IS_STANDING_STATE); }), kNever);
}

TEST_F(TownsfolkTest, TheBartenderCleansNowAndThen) {
  const NPC& bartender = add<BartenderNPC>(200);
  EXPECT_EQ(updatesUntil(bartender, IS_CLEANING_STATE) % 60, 2);
  const int cleaning = updatesUntil(bartender, IS_STANDING_STATE);
  EXPECT_TRUE(cleaning == 62 || cleaning == 122) << cleaning;
}

TEST(Townsfolk, TheRoyalChildSpeaksWhenItsSnowmanHasBurstAndTheCatNoLongerRuns) {
  Town town(marker("SnowmanScript", {560, 224, 16, 16}));
  NPC& child = town.add<RoyalChildNPC>(200, LEFT, 1);
  EXPECT_FALSE(town.visit(child));
  town.decorationsManager->decorations.find<SnowmanDecoration>()->isBlown = true;
  town.hero->stateMachine.setState(IS_RUNNING_STATE);
  child.checkHeroCollisionDetection(*town.hero);
  EXPECT_FALSE(child.dialog);
  town.hero->stateMachine.setState(IS_STANDING_STATE);
  child.checkHeroCollisionDetection(*town.hero);
  EXPECT_TRUE(child.dialog);
  EXPECT_EQ(town.pose(child), ChildRoyalNPCSprite::angry);
}

TEST_F(TownsfolkTest, ARiderWhoGetsAngryInATurnDoesNotDriftAway) {
  auto& rider = add<RoyalChildNPC>(400, LEFT, 0, 1);
  updatesUntil(rider, IS_RIDE_TURNING_STATE);
  EXPECT_EQ(rider.xVel, -0.2);
  rider.setAngry();
  updates(100);
  EXPECT_NEAR(rider.xPos, 404, 1);
}

TEST_F(TownsfolkTest, TheShopkeeperGreetsWhenTheCatComesBackAfterHisScene) {
  NPC& keeper = add<ShopTomoNPC>(560);
  EXPECT_FALSE(visit(keeper));
  Utils::Slot.gameProgression[22] = 1;
  EXPECT_FALSE(visit(keeper));
  putCat(689);
  hero->yPos = 224;
  visit(keeper);
  EXPECT_TRUE(says(keeper, "shop_cutscene1_8"_text));
  EXPECT_TRUE(visit(add<ShopTomoNPC>(200)));
}

TEST(Townsfolk, TheDynaBoySpeaksOnceAndOnlyOfABellThatIsThere) {
  for (const bool hasBell : {false, true}) {
    Town town(hasBell ? marker("BellScript", {500, 100, 16, 16}, "x_0") : "");
    NPC& boy = town.add<DynaBoyNPC>(200, LEFT, 1);
    EXPECT_EQ(town.visit(boy), hasBell);
    EXPECT_FALSE(town.visit(boy));
  }
}

TEST_F(TownsfolkTest, TheGreyFishCountsHisBubblesAnew) {
  std::set<std::string> boasts;
  for (int i = 0; i < 60; ++i) boasts.insert(GreyFishNPC::boast());
  ASSERT_EQ(boasts.size(), 4u);
  EXPECT_EQ(*boasts.begin(), "i blew 250 bubbles in one go!");
  Utils::Lang = "_fr";
  EXPECT_EQ(GreyFishNPC::boast(), std::string("npc_fish_2"_text));
  Utils::Lang = "_en";
  EXPECT_TRUE(visit(add<GreyFishNPC>(200, LEFT, 3)));
}

TEST_F(TownsfolkTest, MinionsKeepSilent) {
  for (const int costume : {0, 1, 2}) EXPECT_FALSE(visit(add<MinionEnemyNPC>(200, LEFT, costume)));
}

TEST(Townsfolk, WhoStrollsHasAPathWhereHeLives) {
  MenuPlay play;
  play.frames(1);
  constexpr struct {
    int room;
    size_t strollers;
  } kHomes[] = {{RoomIds::LEVEL_1_5_1, 1}, {RoomIds::LEVEL_1_6_1, 1}, {RoomIds::LEVEL_2_1_4, 3},
                {RoomIds::LEVEL_2_2_1, 1}, {RoomIds::LEVEL_2_4_2, 2}, {RoomIds::LEVEL_3_3_2, 1},
                {RoomIds::LEVEL_3_5_5, 1}};
  for (const auto& [room, strollers] : kHomes) {
    play.enterRoom(room);
    std::set<const NPC*> seen;
    for (int frame = 0; frame < 300; ++frame) {
      play.frames(1);
      for (const NPC& npc : play.room()->npcsManager->npcs)
        if (npc.is(IS_WALKING_STATE)) seen.insert(&npc);
    }
    EXPECT_EQ(seen.size(), strollers) << "in room " << room;
  }
}
}  // namespace
