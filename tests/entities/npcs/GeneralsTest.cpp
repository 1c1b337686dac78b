#include "entities/npcs/generals/BlueGeneralNPC.h"
#include "entities/npcs/generals/GreenGeneralNPC.h"
#include "entities/npcs/generals/RedGeneralNPC.h"
#include "entities/npcs/generals/YellowGeneralNPC.h"
#include "entities/particles/ParticlesManager.h"
#include "support/Ear.h"
#include "support/NPCRoom.h"

namespace {
struct GeneralsTest : testing::Test, NPCRoom {
  Ear ear;
  int footfallsIn(int frames) {
    int count = 0;
    while (frames--) updates(1), count += ear.heard("SoundImpactBig");
    return count;
  }
};

TEST_F(GeneralsTest, AWalkSettlesAtFourTimesItsPushAndATurnEndsStanding) {
  for (NPC* general : std::initializer_list<NPC*>{&add<BlueGeneralNPC>(400), &add<GreenGeneralNPC>(400)}) {
    general->stateMachine.performAction(WALK_ACTION);
    updates(40);
    EXPECT_NEAR(general->xVel, -1, 0.001);
    general->speed = 0.1;
    general->stateMachine.performAction(CHANGE_DIR_ACTION);  // not while he walks
    updates(40);
    EXPECT_NEAR(general->xVel, -0.4, 0.001);
    general->stateMachine.performAction(STOP_ACTION);
    EXPECT_EQ(general->xVel, 0);
    general->stateMachine.performAction(CHANGE_DIR_ACTION);
    updatesUntil(*general, IS_STANDING_STATE);
    EXPECT_EQ(Point(general->DIRECTION, general->yPos), Point(Entity::RIGHT, 224));
  }
}

TEST_F(GeneralsTest, BrokenBlueLimpsSmokesWhileSeenAndFallsThroughTheFloor) {
  NPC& blue = add<BlueGeneralNPC>(200, Entity::RIGHT, 0, true);
  blue.sprite->visible = false;
  blue.stateMachine.setState(IS_WALKING_STATE);
  updates(10);
  EXPECT_NEAR(blue.xVel, 0.1, 0.001);
  updates(35);
  EXPECT_NEAR(blue.xVel, 0.5, 0.001);
  EXPECT_EQ(count(*particlesManager, DarkGreySmokeParticleSprite), 0);
  blue.sprite->visible = true;
  updates(21);
  EXPECT_EQ(count(*particlesManager, DarkGreySmokeParticleSprite), 1);

  blue.stateMachine.setState(IS_FALLING_STATE);
  blue.xVel = 2, blue.yVel = -5;
  updates(100);
  EXPECT_EQ(blue.xVel, 2);
  EXPECT_NEAR(blue.yPos, 224 - 500 + 0.2 * 5050, 0.001);
}

TEST_F(GeneralsTest, EnergyGathersBeforeTheCannon) {
  auto& blue = add<BlueGeneralNPC>(200);
  blue.updateEnergyParticles();
  EXPECT_EQ(count(*particlesManager, EnergyParticleSprite), 0);
  blue.updateEnergyParticles();
  const Particle& orb =
      *std::ranges::find(particlesManager->particles, &EnergyParticleSprite, &Particle::kind);
  EXPECT_LT(orb.xPos, 191 - 11);
  updatesUntil([&] { return !orb.sprite; });
  EXPECT_LT(std::hypot(orb.xPos - 191, orb.yPos - 229), 3);
}

TEST_F(GeneralsTest, YellowHoversAndKnowsNoQuestions) {
  NPC& yellow = add<YellowGeneralNPC>(200);
  yellow.yPos = 200;
  updates(94);  // three quarters of a round
  EXPECT_EQ(yellow.yPos, 220);
  EXPECT_EQ(yellow.sprite->y, camera->place(0, 218).y);
  yellow.setEmotionParticle(Entity::EMOTION_QUESTION);
  yellow.setEmotionParticle(Entity::EMOTION_SHOCKED);
  EXPECT_EQ(count(*particlesManager, QuestionMarkParticleSprite), 0);
  EXPECT_EQ(count(*particlesManager, GlimpseParticleSprite), 1);
}

TEST_F(GeneralsTest, RedsSingleStepThumpsAtItsEndAndHisWalkAtEachFoot) {
  auto& red = add<RedGeneralNPC>(500);
  red.onStep();
  EXPECT_EQ(footfallsIn(70), 0);
  EXPECT_EQ(footfallsIn(30), 1);
  EXPECT_TRUE(red.is(IS_STANDING_STATE));
  EXPECT_NEAR(red.xPos, 476, 3);

  red.stateMachine.setState(IS_WALKING_STATE);
  EXPECT_EQ(footfallsIn(1), 1);
  EXPECT_EQ(footfallsIn(200), 3);
  EXPECT_TRUE(red.is(IS_WALKING_STATE));
}

TEST_F(GeneralsTest, RedTremblesOnHisKneesAndGetsUpWhenTold) {
  auto& red = add<RedGeneralNPC>(500);
  red.setToKnees(true, 58);
  EXPECT_EQ(updatesUntil([&] { return red.xPos == 501; }), 3);
  updates(54);
  EXPECT_EQ(red.xPos, 501);
  updates(1);
  EXPECT_EQ(updatesUntil([&] { return red.xPos != 500 || !red.is(IS_KNEE_STATE); }), kNever);
  red.stateMachine.performAction(END_ACTION);
  EXPECT_NEAR(updatesUntil(red, IS_STANDING_STATE), 45, 1);
}
}  // namespace
