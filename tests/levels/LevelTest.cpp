/*
 * Runs a whole level frame by frame and checks what its update loop does about freezing, pausing,
 * music, cat changes, input, cutscenes and clean-up. The fixture is itself the level: it prepares
 * the sounds, calls play(), and the tests then step it with updates() and look at its members.
 * Much of the outcome lies in shared state, in Utils, SoundSystem, ButterflyItem and LevelTimer,
 * so a test sets what it depends on before it steps.
 */
#include "levels/Level.h"

#include <gtest/gtest.h>

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "game_utils/LevelTimer.h"
#include "levels/collisions/CollisionsManager.h"
#include "levels/cutscenes/CutscenesManager.h"
#include "levels/decorations/DecorationsManager.h"
#include "levels/items/ButterflyItem.h"
#include "support/TestRoom.h"

namespace {
struct LevelTest : testing::Test, TestRoom {
  LevelTest() {
    SoundSystem::InitSounds();
    play();
  }
  MusicId getMusicName() const override { return "map"; }
  Hero& cat(int index) { return *heroes[index]; }
};

// Writes its name when it is moved.
struct Clerk : Collision {
  Clerk(Level& level, std::string& book, char name) : Collision(level, 0, 0), book(book), name(name) {}
  // A small letter stands for update(), its capital for the pass after it and a dot for the screen
  // position, so a string shows the order of a frame's passes.
  void update() override { book += name; }
  void checkPostUpdateEntitiesCollision() override { book += char(name + 'A' - 'a'); }
  void updateScreenPosition(const ScreenCamera&) override { book += '.'; }
  std::string& book;
  const char name;
};

TEST_F(LevelTest, FreezesTheWorldForAWhile) {
  std::string book;
  Clerk& clerk = make<Clerk>(book, 'a');
  collisionsManager->collisions.push_back(clerk);
  updates(1);
  EXPECT_EQ(book, "aA.");
  freezeAction(3);
  updates(4);
  EXPECT_EQ(book, "aA....aA.");
  // A negative count freezes without end, and the shorter request after it must not cut that down.
  freezeAction(-1);
  freezeAction(3);  // in the same frame
  updates(100);
  EXPECT_TRUE(Utils::FreezeOn);
}

TEST_F(LevelTest, WhatIsAddedDuringAPassIsReachedByIt) {
  struct Nest : Clerk {
    using Clerk::Clerk;
    void update() override {
      Clerk::update();
      // b is pushed while a is being updated and still gets its own update in the same pass, so
      // the loop has to notice that the list has grown. a has died by then and gets no capital;
      // its slot becomes null while the object itself lives on.
      level.collisionsManager->collisions.push_back(level.make<Clerk>(book, 'b'));
      dead = true;
    }
  };
  std::string book;
  Nest& nest = make<Nest>(book, 'a');
  collisionsManager->collisions.push_back(nest);
  const int slots = collisionsManager->collisions.size();
  updates(1);
  EXPECT_EQ(book, "abB.");
  EXPECT_EQ(collisionsManager->collisions[slots - 1], nullptr);
  EXPECT_TRUE(nest.dead);  // whoever still knows it may look at it
}

TEST_F(LevelTest, PlaysItsMusicSoonAndAgainAfterTheButterflies) {
  SoundSystem::StopMusic();
  updates(3);
  EXPECT_EQ(SoundSystem::LastMusicName, "");
  updates(1);
  EXPECT_EQ(SoundSystem::LastMusicName, "map");

  // The jingle holds for 100 updates, and the next one brings the room's own music back.
  ButterflyItem::CAUGHT_COUNTER = 5;
  restoreLevelMusicAfterButterflies();
  updates(100);
  EXPECT_EQ(SoundSystem::LastMusicName, "butterflies_complete");
  updates(1);
  EXPECT_EQ(SoundSystem::LastMusicName, "map");
}

TEST_F(LevelTest, PausesWhenThePlayerHasLeftUnlessItIsOver) {
  Utils::CheckPause = true;
  updates(1);
  EXPECT_TRUE(Utils::PauseOn);
  Utils::PauseOn = false;
  won();
  EXPECT_EQ(stateMachine.currentState, IS_LEVEL_END_STATE);
  Utils::CheckPause = true;
  updates(1);
  EXPECT_FALSE(Utils::PauseOn || Utils::CheckPause);
}

// The next cat takes over the place, cut to whole pixels, the direction and the stun with its
// count. Speed is not taken over, and flags which that cat kept from its last turn are cleared.
TEST_F(LevelTest, LetsAnotherCatGoOn) {
  Hero& grey = *hero;
  grey.xPos = 100.75, grey.yPos = 50.5;
  grey.DIRECTION = Entity::RIGHT;
  grey.xVel = 2;
  grey.stun();
  grey.stunHandler->stun_counter_1 = 100;
  cat(3).IS_IN_WATER = cat(3).IS_ON_PLATFORM = true;  // where it was left
  changeCat(3, false);
  EXPECT_EQ(hero, &cat(3));
  EXPECT_EQ(Point(hero->xPos, hero->yPos), Point(100, 50));
  EXPECT_EQ(hero->DIRECTION, Entity::RIGHT);
  EXPECT_EQ(hero->xVel, 0);
  EXPECT_FALSE(hero->IS_IN_WATER || hero->IS_ON_PLATFORM);
  EXPECT_EQ(hero->stateMachine.currentState, IS_STANDING_STATE);
  EXPECT_TRUE(hero->stunHandler->IS_STUNNED);
  EXPECT_EQ(hero->stunHandler->stun_counter_1, 100);
  EXPECT_FALSE(grey.stunHandler->IS_STUNNED);  // or it would still be dizzy when it comes back
  EXPECT_FALSE(grey.sprite->visible);
  EXPECT_TRUE(hero->sprite->visible);
  EXPECT_EQ(Point(hero->sprite->x, hero->sprite->y), camera->place(100, 50));  // from its first frame on
  EXPECT_EQ(Utils::Slot.gameVariables[GameSlot::VARIABLE_CAT], 3);

  hero->stunHandler->unstun();
  // The surface at 40 lies above the hero's 50, so the change itself must find it in the water.
  Utils::SEA_LEVEL = 40;
  changeCat(0);
  EXPECT_FALSE(hero->stunHandler->IS_STUNNED);
  EXPECT_TRUE(hero->IS_IN_WATER);

  hero->gameOver();
  changeCat(3);
  EXPECT_EQ(hero, &grey);  // too late
}

// 640 still counts as left and 641 as right. The finger that came down last decides; moving the
// older one changes nothing, but it steers again once the newer is lifted. A finger lifted while
// input is blocked must not steer afterwards.
TEST_F(LevelTest, SteersByTheLastFinger) {
  const auto held = [&] {
    updates(1);
    return std::string(leftPressed ? "left" : "") + (rightPressed ? "right" : "");
  };
  stage.touch(1, TouchPhase::began, {640, 700});
  EXPECT_EQ(held(), "left");
  stage.touch(2, TouchPhase::began, {641, 700});
  EXPECT_EQ(held(), "right");
  stage.touch(1, TouchPhase::moved, {10, 700});
  EXPECT_EQ(held(), "right");
  stage.touch(2, TouchPhase::ended, {641, 700});
  EXPECT_EQ(held(), "left");
  blockInput();
  EXPECT_EQ(held(), "");
  stage.touch(1, TouchPhase::ended, {10, 700});  // lifted meanwhile
  allowInput();
  EXPECT_EQ(held(), "");
}

TEST_F(LevelTest, SteersByKeys) {
  Utils::IS_ON_WINDOWS = true;
  stage.key(Key::a, true);
  updates(1);
  EXPECT_TRUE(leftPressed && !rightPressed);
  stage.key(Key::right, true);
  updates(1);
  EXPECT_TRUE(leftPressed && rightPressed);
  blockInput();
  updates(1);
  EXPECT_FALSE(leftPressed || rightPressed);
  // The release comes while input is blocked and must still be noted, or the cat would run left by
  // itself.
  stage.key(Key::a, false);
  allowInput();
  updates(1);
  EXPECT_TRUE(!leftPressed && rightPressed);  // still held
}

TEST_F(LevelTest, ACutsceneTakesOverFromTheOneThatRuns) {
  struct Scene : Cutscene {
    Scene(Level& level, int length, std::string& book) : Cutscene(level), length(length), book(book) {}
    void initState() override {
      Cutscene::initState();
      book += "init ";
    }
    void update() override {
      if (++counter1 == length) stateMachine.performAction(END_ACTION);
    }
    void overState() override {
      Cutscene::overState();
      book += "over ";
    }
    const int length;
    std::string& book;
  };
  std::string book;
  const auto timerState = [] { return LevelTimer::getInstance().stateMachine.currentState; };
  LevelTimer::getInstance().startTimer();
  startCutscene<Scene>(3, book);
  EXPECT_EQ(stateMachine.currentState, IS_CUTSCENE_STATE);
  EXPECT_TRUE(BLOCK_INPUT);
  EXPECT_EQ(timerState(), IS_PAUSED_STATE);
  // The first scene is replaced before it has had an update, so its overState() is not called: one
  // "over" follows two "init".
  startCutscene<Scene>(2, book);
  updates(1);
  EXPECT_EQ(book, "init init ");
  EXPECT_EQ(stateMachine.currentState, IS_CUTSCENE_STATE);
  updates(1);
  EXPECT_EQ(book, "init init over ");
  EXPECT_EQ(cutscenesManager->getCurrentCutscene(), nullptr);
  EXPECT_EQ(stateMachine.currentState, IS_PLAYING_STATE);
  EXPECT_FALSE(BLOCK_INPUT);
  EXPECT_EQ(timerState(), IS_RUNNING_STATE);
}

TEST_F(LevelTest, CleansUpBehindItself) {
  EXPECT_GT(rootMovie.numChildren(), 1);
  EXPECT_GT(Utils::topWorld->numChildren(), 0);
  exitLevel();
  EXPECT_EQ(rootMovie.numChildren(), 0);
  EXPECT_EQ(Utils::world, nullptr);
  stage.key(Key::space, false);  // nobody listens any more
}

TEST(Level, StartsARunOnlyWhenItIsAskedTo) {
  TestStage stage;
  Utils::PlayerCoins = 7;
  Utils::SEA_LEVEL = 100;
  // The flag serves for one room: the first resets the coins, and the second, built without
  // setting it again, leaves them alone.
  Utils::RESET_LEVEL_STATS = true;
  {
    Level room;
    EXPECT_EQ(Utils::PlayerCoins, 0);
    EXPECT_EQ(Utils::SEA_LEVEL, 0);
    EXPECT_EQ(LevelTimer::getInstance().stateMachine.currentState, IS_RUNNING_STATE);
  }
  Utils::PlayerCoins = 7;
  Level room;
  EXPECT_EQ(Utils::PlayerCoins, 7);
}

TEST_F(LevelTest, TheMusicComesBackAfterAJingleUnlessTheRoomHasEnded) {
  updates(10);
  hero->gameOver();
  hero->revive();
  updates(20);
  changeCat(1);
  updates(70);
  EXPECT_EQ(SoundSystem::LastMusicName, "map");

  // The return to the map music is still due when the hero loses, and 120 updates are long enough
  // for it to come; it must not replace the game-over music.
  ButterflyItem::CAUGHT_COUNTER = 5;
  restoreLevelMusicAfterButterflies();
  hero->gameOver();
  updates(120);
  EXPECT_EQ(SoundSystem::LastMusicName, "game_over");
}
}  // namespace
