#include "entities/npcs/BlueTomoNPC.h"
#include "entities/npcs/DragonSellerNPC.h"
#include "entities/npcs/GiantFireDragonNPC.h"
#include "entities/npcs/Kitty1NPC.h"
#include "entities/npcs/MoleNPCs.h"
#include "entities/npcs/WalkingFolkNPCs.h"
#include "entities/npcs/cats/CatNPCs.h"
#include "entities/npcs/generals/RedGeneralNPC.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/LevelItems.h"
#include "levels/RoomIds.h"
#include "sprites/hud/HudSprites.h"
#include "sprites/npcs/StoryFolkSprites.h"
#include "support/NPCRoom.h"

namespace {
struct NPCTest : testing::Test, NPCRoom {};

// Shows what only subclasses see.
struct Anybody : NPC {
  Anybody(Level& level, double x, double y, int direction) : NPC(level, x, y, direction) {
    appear(std::make_unique<LaalNPCSprite>());
    questBalloon = std::make_unique<QuestBalloonSprite>();
    Utils::gameMovie->addChild(*questBalloon);
    fetchScripts();
  }
  using NPC::integratePositionAndCollisionDetection, NPC::questBalloon;
  Rectangle paths() const { return {path_start_x, path_start_y, path_end_x, path_end_y}; }
};

TEST_F(NPCTest, ATalkStartsNearAndEndsFurtherAway) {
  NPC& mole = add<BrownMoleNPC>(300, Entity::LEFT, 0);
  putCat(290);
  EXPECT_FALSE(mole.dialog) << "without a line";
  mole.stringId = 1;
  putCat(261);  // the boxes only touch
  EXPECT_FALSE(mole.dialog);
  putCat(262);
  const Dialog* first = mole.dialog;
  ASSERT_TRUE(first);

  putCat(246);
  updates(120);
  EXPECT_FALSE(first->dead);
  putCat(262);
  EXPECT_EQ(mole.dialog, first);
  putCat(245);
  updates(60);
  EXPECT_TRUE(first->dead);
  putCat(262);
  EXPECT_NE(mole.dialog, first);
}

TEST_F(NPCTest, EverybodySaysHisOwnLine) {
  StringsManager::Init();
  const std::pair<NPC&, TextName> cast[] = {
      {add<BrownMoleNPC>(300, Entity::LEFT, 2), "npc_mole_2"_text},
      {add<GreyMoleNPC>(300, Entity::LEFT, 5), "npc_mole_5"_text},
      {add<DragonSellerNPC>(300, Entity::LEFT, 1), "npc_dragon_seller_1"_text},
      {add<GiantFireDragonNPC>(300, Entity::LEFT, 3), "npc_dragon_seller_3"_text},
      {add<BlueTomoNPC>(300, Entity::LEFT, 2), "npc_blue_tomo_2"_text},
      {add<LaalNPC>(300, Entity::LEFT, 2), "npc_laal_2"_text},
      {add<KallioNPC>(300, Entity::LEFT, 1), "npc_kallio_1"_text},
      {add<AmyCatNPC>(300, Entity::LEFT, 4), "npc_amy_4"_text}};
  const NPC& general = add<RedGeneralNPC>(300, Entity::LEFT, 3);
  updates(60);
  putCat(290);
  for (const auto& [npc, line] : cast) {
    EXPECT_TRUE(says(npc, line)) << line.text();
    EXPECT_FALSE(says(npc, "rate_thanks"_text)) << line.text();
  }
  EXPECT_FALSE(general.dialog);
  putCat(100);  // and he has nothing to close
}

TEST_F(NPCTest, TheLastWhoAsksForARatingThanksInPlaceOfHisLine) {
  StringsManager::Init();
  NPC &first = add<BrownMoleNPC>(500), &last = add<BrownMoleNPC>(110, Entity::LEFT, 1);
  add<BrownMoleNPC>(400);
  first.isRateMe = last.isRateMe = true;
  updates(30);
  rateAndroid();
  EXPECT_TRUE(says(last, "rate_thanks"_text));
  updates(1);
  EXPECT_EQ(balloons(), 1);
  EXPECT_FALSE(first.dialog);
}

TEST_F(NPCTest, TheQuestBalloonFadesInSixteenUpdatesAndGoesWithItsOwner) {
  auto& npc = add<Anybody>(300);
  const GameSprite& balloon = *npc.questBalloon;
  EXPECT_EQ(Point(balloon.x, balloon.y), camera->place(308, 208));
  npc.fadeQuestBalloon();
  updates(10);
  npc.fadeQuestBalloon();  // goes on
  EXPECT_EQ(updatesUntil([&] { return !balloon.visible; }), 6);
  npc.appearQuestBalloon();
  EXPECT_EQ(updatesUntil([&] { return balloon.alpha == 1; }), 16);
  EXPECT_TRUE(balloon.visible);
  npc.dead = true;
  updates(1);
  EXPECT_FALSE(balloon.parent() || npc.sprite->parent() || npcsManager->last<Anybody>());
}

TEST_F(NPCTest, DripsWhileItIsWet) {
  NPC& npc = add<Anybody>(300);
  const auto drips = [&] { return count(*particlesManager, WaterDropParticleSprite) > 0; };
  npc.setWet(true);
  EXPECT_EQ(updatesUntil(drips), 11);
  npc.setWet(false);
  updates(60);
  EXPECT_EQ(updatesUntil(drips), kNever);
}

TEST_F(NPCTest, TheGravityStepHasItsLimitsAndEndsOnTheGround) {
  auto& npc = add<Anybody>(300);
  npc.yPos = 100, npc.xVel = -9;
  for (int i = 0; i < 20; ++i) npc.integratePositionAndCollisionDetection();
  EXPECT_EQ(Point(npc.xPos, npc.yVel), Point(220, 4));
  for (int i = 0; i < 30; ++i) npc.integratePositionAndCollisionDetection();
  EXPECT_EQ(npc.yPos, 224);
}

TEST(NPCMarkersTest, TheLastPathWithinReachCounts) {
  NPCRoom room(marker("HorPathScript", {200, 224, 96, 16}) + marker("HorPathScript", {320, 224, 64, 16}) +
               marker("HorPathScript", {340, 224, 32, 16}) + marker("VerPathScript", {300, 100, 16, 101}));
  EXPECT_EQ(room.add<Anybody>(300).paths(), Rectangle(320, 100, 384, 201));
  EXPECT_EQ(room.add<Anybody>(500).paths(), Rectangle());
}

TEST(NPCMarkersTest, MarkersGiveClassFacingAndNumber) {
  NPCRoom room(marker("KallioNPCScript1", {300, 224, 16, 16}, "x_2", true) +
               marker("Kitty3NPCScript", {400, 224, 16, 16}) +
               marker("KallioNPCScript1", {500, 224, 16, 16}));
  const NPC& kallio = *room.npcsManager->npcs.find<KallioNPC>();
  EXPECT_EQ(Point(kallio.DIRECTION, kallio.stringId), Point(Entity::RIGHT, 2));
  EXPECT_EQ(room.npcsManager->last<KallioNPC>()->xPos, 500);
  const Kitty1NPC& kitten = *room.npcsManager->last<Kitty1NPC>();
  EXPECT_EQ(Point(kitten.INDEX, kitten.stringId), Point(3, 0));
}

TEST_F(NPCTest, TownsfolkTurnToACatBehindThemAndElseNowAndThen) {
  NPC& mole = add<BrownMoleNPC>(300);
  putCat(316);
  EXPECT_EQ(updatesUntil(mole, IS_TURNING_STATE), kNever);
  putCat(364);  // no longer close
  const int waited = updatesUntil(mole, IS_TURNING_STATE) + 1;
  EXPECT_TRUE(waited >= 362 && waited <= 602 && waited % 60 == 2) << waited;
  EXPECT_EQ(mole.DIRECTION, Entity::LEFT);
  updatesUntil(mole, IS_STANDING_STATE);
  EXPECT_EQ(mole.DIRECTION, Entity::RIGHT);
  putCat(283);
  EXPECT_TRUE(mole.is(IS_TURNING_STATE));
}

TEST_F(NPCTest, TheGreyMoleKeepsToTheBackOfOneRoom) {
  Utils::Slot.gameVariables[GameSlot::VARIABLE_LEVEL] = RoomIds::LEVEL_3_5_6;
  NPC& mole = add<GreyMoleNPC>(70);
  EXPECT_EQ(updatesUntil(mole, IS_TURNING_STATE), kNever);
  EXPECT_EQ(Utils::backWorld->indexOf(*mole.sprite), 0);
}

TEST_F(NPCTest, TheSellerStaysScaredInASceneAndSmokesAfterwards) {
  auto& seller = add<DragonSellerNPC>(70);
  seller.stateMachine.setState(IS_CUTSCENE_STATE);
  seller.setScared();
  updates(700);
  EXPECT_EQ(Point(pose(seller), seller.DIRECTION), Point(DragonSellerNPCSprite::scared, Entity::LEFT));
  seller.stateMachine.setState(IS_DUST_STATE);
  const auto puffs = [&] { return count(*topParticlesManager, DarkGreySmokeParticleSprite); };
  EXPECT_EQ(updatesUntil(puffs), 1);
  updates(60);
  EXPECT_EQ(puffs(), 1);
}

TEST_F(NPCTest, TheBlueTomoIsStillAndPlaysOnlyWhenAnswered) {
  NPC& tomo = add<BlueTomoNPC>(300, Entity::LEFT, 2);
  putCat(290);
  EXPECT_FALSE(tomo.dialog->questionButton);
  putCat(100);
  tomo.stringId = 1;
  putCat(290);
  updates(100);
  EXPECT_EQ(tomo.clip().currentFrame(), 0);
  EXPECT_EQ(stateMachine.currentState, IS_PLAYING_STATE);
  Utils::Slot.playerInventory[LevelItems::ITEM_COIN] = 5;
  answer(tomo);
  EXPECT_EQ(stateMachine.currentState, IS_CUTSCENE_STATE);
}

TEST_F(NPCTest, LaalSpeaksOnlyWhileSheStandsBetweenScenes) {
  NPC& laal = add<LaalNPC>(110, Entity::LEFT, 1);
  EXPECT_EQ(updatesUntil([&] { return laal.dialog; }), 60);

  putCat(400);
  laal.dialog = nullptr;
  stateMachine.setState(IS_CUTSCENE_STATE);
  putCat(110);
  EXPECT_FALSE(laal.dialog);
  stateMachine.setState(IS_PLAYING_STATE);
  laal.stateMachine.performAction(CHANGE_DIR_ACTION);
  updatesUntil([&] { return laal.dialog; });
  EXPECT_TRUE(laal.dialog && laal.DIRECTION == Entity::RIGHT);
}

TEST_F(NPCTest, KallioTurnsOnHisStoolWhenToldAndLimps) {
  NPC& kallio = add<KallioNPC>(400);
  kallio.stateMachine.setState(IS_CHILLING_BACK_STATE);
  EXPECT_EQ(updatesUntil(kallio, IS_CHILLING_STATE), kNever);
  kallio.clip().gotoAndPlay(1);
  EXPECT_NEAR(updatesUntil(kallio, IS_CHILLING_STATE), 27, 1);

  kallio.stateMachine.setState(IS_SLOW_WALKING_STATE);
  EXPECT_NEAR(updatesUntil([&] { return kallio.xPos < 400; }), 15, 1);
  updates(40);
  EXPECT_NEAR(kallio.xVel, -0.4, 0.01);
  kallio.stateMachine.performAction(STOP_ACTION);
  const double x = kallio.xPos;
  updates(30);
  EXPECT_TRUE(kallio.is(IS_STANDING_HURT_STATE) && kallio.xPos == x && kallio.clip().currentFrame() == 0);
}
}  // namespace
