// What players do to the scenes of the story.
#include "Game.h"
#include "entities/Hero.h"
#include "entities/npcs/NPCsManager.h"
#include "entities/npcs/cats/CatNPCs.h"
#include "game_utils/Cat.h"
#include "game_utils/LevelItems.h"
#include "game_utils/Story.h"
#include "interfaces/panels/Panel.h"
#include "levels/RoomIds.h"
#include "levels/cutscenes/world3/KuroCatJoinsTeamCutscene.h"
#include "states/LevelState.h"
#include "states/MapState.h"
#include "support/MenuPlay.h"

namespace {
struct InterruptedScenes : testing::Test, MenuPlay {
  bool isInScene() { return room()->stateMachine.currentState == IS_CUTSCENE_STATE; }

  // The pause panel gets 30 frames to come up before its flags are set as if the player had chosen
  // to leave. It returns only once the map is running, so the next room can be entered.
  void quit() {
    Utils::PauseOn = true;
    frames(30);
    Panel& pause = *in<LevelState>()->panel;
    pause.CONTINUE_FLAG = false, pause.GET_OUT_FLAG = true;
    waitFor<MapState>();
  }
};

TEST_F(InterruptedScenes, OneThatIsQuitCountsForNothingAndPlaysAgainToItsEnd) {
  // Several rows can share a flag that counts upwards: the first scene of townQuest starts from 0,
  // the second from 1. A triggerX of 0 means that the scene starts on entering the room.
  const struct {
    Story::Flag flag;
    int room, start;
    double triggerX = 0;  // where it does not begin by itself
    int step = 0;         // of the level's own story
    int unseen = 0;       // the flag before it
    double triggerY = 120;
  } scenes[] = {{Story::opening, RoomIds::LEVEL_1_1_1, 0},
                {Story::crashSite, RoomIds::LEVEL_1_2_1, 0},
                {Story::escape, RoomIds::LEVEL_1_2_5, 4, 1200, 2},
                {Story::fallFromTree, RoomIds::LEVEL_1_3_1, 0},
                {Story::catButton, RoomIds::LEVEL_1_3_1, 0},
                {Story::shop, RoomIds::LEVEL_1_5_1, 0, 488},
                {Story::mayorsKey, RoomIds::LEVEL_1_5_3, 2},
                {Story::generalsMeeting, RoomIds::LEVEL_1_6_2, 1},
                {Story::moon, RoomIds::LEVEL_1_7_4, 4},
                {Story::lostKittens, RoomIds::LEVEL_1_1_2, 1, 390, 0, 1},
                {Story::shinjiMet, RoomIds::LEVEL_2_1_1, 0, 260},
                {Story::bigFin, RoomIds::LEVEL_2_1_2, 1},
                {Story::fishAttack, RoomIds::LEVEL_2_1_3, 2},
                {Story::distantShip, RoomIds::LEVEL_2_3_4, 3, 910},
                {Story::ramalTown, RoomIds::LEVEL_2_5_1, 0},
                {Story::townQuest, RoomIds::LEVEL_2_5_3, 3},
                {Story::townQuest, RoomIds::LEVEL_2_5_3, 3, 232, 0, 1},
                {Story::boss2, RoomIds::LEVEL_2_8_6, 5},
                {Story::boss2, RoomIds::LEVEL_2_8_6, 5, 536, 0, 1},
                {Story::laalsFarewell, RoomIds::LEVEL_3_1_4, 0},
                {Story::trainTrip, RoomIds::LEVEL_3_1_5, 4},
                {Story::kuroMet, RoomIds::LEVEL_3_1_3, 3, 290},
                {Story::kurosCave, RoomIds::LEVEL_3_2_2, 2, 1400, 0, 0, 400},
                {Story::trainAttacked, RoomIds::LEVEL_3_3_3, 2, 1732, 0, 0, 80},
                {Story::tavernReached, RoomIds::LEVEL_3_5_2, 1, 232},
                {Story::tavernLeft, RoomIds::LEVEL_3_5_2, 9},
                {Story::bigCatLeft, RoomIds::LEVEL_3_8_1, 0, 720},
                {Story::generalInMine, RoomIds::LEVEL_3_8_8, 4},
                {Story::bigCatSorry, RoomIds::LEVEL_3_8_8, 4, 580},
                {Story::boss3Met, RoomIds::LEVEL_3_8_8, 4, 1390},
                {Story::escapedOnDragon, RoomIds::LEVEL_3_8_9, 5, 240}};
  Utils::Slot.playerInventory[LevelItems::ITEM_PEPPER] = 3;  // for Laal
  Utils::Slot.playerInventory[LevelItems::ITEM_KEY] = 1;     // for the mine
  for (const auto& scene : scenes) {
    SCOPED_TRACE(scene.flag);
    // Sets the flag back, enters the room afresh and plays until the flag changes or the limit is
    // reached. It returns the frames played, so a result of at least most means that the end was
    // not seen. Each run can therefore follow any other.
    const auto framesToItsEnd = [&](int most) {
      Story::set(scene.flag, scene.unseen);
      enterRoom(scene.room, scene.start);
      Utils::LEVEL_LOCAL_PROGRESSION = scene.step;
      if (scene.triggerX) {  // it is knocked there through the air
        until([&] { return !isInScene(); });
        putCat(scene.triggerX, scene.triggerY);
        // The blow comes from 16 pixels to the left of the cat, so that the scene has to begin
        // with a cat in flight that has just been hurt.
        room()->hero->hurt(scene.triggerX - 16, scene.triggerY, nullptr);
      }
      int count = 0;
      // Each round presses one key and waits 10 frames. A shop that opens during the scene has to
      // be left with the back key, as the enter key alone would not lead out of it.
      for (; count < most && Story::get(scene.flag) == scene.unseen; count += 10)
        press(Utils::ShopOn ? Key::back : Key::enter), frames(10);
      return count;
    };
    constexpr int kTooLong = 6000;
    const int length = framesToItsEnd(kTooLong);
    ASSERT_LT(length, kTooLong);
    // The first run has measured the whole scene, and this one stops about halfway: for 810 frames
    // the limit is 405, which the steps of 10 round up to 410.
    framesToItsEnd(length / 2);
    // Without this check a scene that was already over, or had not begun, would make the quitting
    // below prove nothing.
    ASSERT_TRUE(isInScene());
    quit();
    EXPECT_EQ(Story::get(scene.flag), scene.unseen);
    // The third run shows that the scene which was cut off can be played to its end again.
    EXPECT_LT(framesToItsEnd(kTooLong), kTooLong);
  }
}

TEST_F(InterruptedScenes, WhoLeavesTheShipEarlyGivesTheBigCatBack) {
  for (const int isOwned : {0, 1}) {
    Utils::Slot.playerInventory[LevelItems::ITEM_BIG_CAT] = isOwned;
    Utils::Slot.gameVariables[GameSlot::VARIABLE_CAT] = Cat::big;
    // The slot says that the big cat is being played. Preparing the level keeps it only if it is
    // owned, and otherwise falls back to the grey one.
    MapState::prepareLevel(1);
    EXPECT_EQ(Cat::played(), isOwned ? Cat::big : Cat::grey);
  }
}

TEST_F(InterruptedScenes, ADoubleComesDownToTheGroundAndTheHiddenCatCannotBeHurt) {
  enterRoom(RoomIds::LEVEL_1_6_1);
  frames(200);
  putCat(346, 100);
  frames(60);
  // The cat was put in the air at y 100, and its double must have come down to 144 rather than
  // hang where the scene began.
  EXPECT_EQ(room()->npcsManager->last<AlexCatNPC>()->yPos, 144);
  // The blow lands where the double stands, while the hero is hidden. It must not count as a hit,
  // which would end the perfect game.
  room()->hero->hurt(346, 144, nullptr);
  EXPECT_TRUE(Utils::PERFECT_GAME);
}

TEST_F(InterruptedScenes, WhoBrakesOrTurnsAsOneBeginsStillFacesWhomItCameToSee) {
  const struct {
    int room, start;
    double x, floor;
    int side;
  } scenes[] = {{RoomIds::LEVEL_2_5_1, 0, 864, 128, Entity::RIGHT},
                {RoomIds::LEVEL_3_1_3, 3, 290, 160, Entity::LEFT},
                {RoomIds::LEVEL_3_2_2, 2, 1290, 416, Entity::LEFT},
                {RoomIds::LEVEL_3_3_3, 2, 1732, 96, Entity::RIGHT},
                {RoomIds::LEVEL_3_4_4, 3, 300, 176, Entity::RIGHT},
                {RoomIds::LEVEL_3_5_2, 1, 360, 144, Entity::RIGHT},
                {RoomIds::LEVEL_3_5_2, 1, 410, 144, Entity::LEFT},
                {RoomIds::LEVEL_3_8_8, 4, 1380, 240, Entity::RIGHT}};
  // Some of these rooms hold more than one scene, so the flags of earlier ones are set before the
  // first room is entered.
  for (const Story::Flag seen : {Story::ramalTown, Story::kurosCave, Story::tavernReached, Story::tavernLeft,
                                 Story::generalInMine, Story::bigCatSorry})
    Story::set(seen);
  Utils::Slot.gameVariables[GameSlot::VARIABLE_ITEM_EQUIPPED] = LevelItems::ITEM_FLUTE;
  for (const auto& scene : scenes)
    for (const State move : {IS_BRAKING_STATE, IS_TURNING_STATE}) {
      SCOPED_TRACE(testing::Message() << scene.room << " at " << scene.x << " in state " << move);
      // A scene that starts on entry has to be over before the cat is placed, or it would be taken
      // for the one under test.
      enterRoom(scene.room, scene.start), until([&] { return !isInScene(); });
      putCat(scene.x, scene.floor);
      Hero& hero = *room()->hero;
      hero.DIRECTION = scene.side;
      // The state is forced just before the scene begins, so its start interrupts a brake or a
      // turn. After 40 frames the cat must stand and still face the side it was given, as a turn
      // carried on would leave it looking the other way.
      hero.stateMachine.setState(move);
      // This scene is started by hand; the others begin from where the cat was put.
      if (scene.room == RoomIds::LEVEL_3_2_2) room()->startCutscene<KuroCatJoinsTeamCutscene>();
      frames(40);
      EXPECT_TRUE(isInScene());
      EXPECT_TRUE(hero.is(IS_STANDING_STATE));
      EXPECT_EQ(hero.DIRECTION, scene.side);
    }
}
}  // namespace
