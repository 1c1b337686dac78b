/*
 * Sets the hero on both sides of the borders in rooms of the first world and reads ground line,
 * margins and states after a counted number of frames. Some views wait before they move, and some
 * margins change only when the view is clear of them. Cameras with scenes also depend on the order
 * of their calls.
 */
#include <gtest/gtest.h>

#include "levels/cameras/world_1/Level1_2Cameras.h"
#include "levels/cameras/world_1/Level1_3Cameras.h"
#include "levels/cameras/world_1/Level1_4Cameras.h"
#include "levels/cameras/world_1/Level1_6Cameras.h"
#include "levels/cameras/world_1/Level1_7Cameras.h"
#include "levels/cameras/world_1/Level1_8Cameras.h"
#include "support/CameraTour.h"

namespace {
struct World1Cameras : CameraTour {};

TEST_F(World1Cameras, GoFromGroundToGroundAtTheirBorders) {
  Utils::SEA_LEVEL = 192;
  enter<Level1_4_1Camera>();
  tour({{0, 199, 60, 176}, {0, 200, 46, 240}, {0, 177, 60, 240}, {0, 176, 46, 176}});
  Utils::SEA_LEVEL = 288;
  enter<Level1_4_2Camera>(1);
  tour({{1569, 300, 60, 272}, {1568, 300, 46, 336}, {1568, 272, 46, 272}});
  // A view at y 0 is 180 pixels high and keeps 48 of them below the ground line, so the line is at
  // 180 - 48 = 132.
  constexpr int kTop = 132;  // the ground line of a view at the top of the room
  enter<Level1_7_1Camera>();
  tour({{639, 128, 40, 240}, {1056, 128, 32, kTop}, {0, 143, 40, kTop}, {0, 144, 32, 240}});
  enter<Level1_7_3Camera>(3);
  tour({{0, 176, 10, 192}, {0, 273, 32, 320}, {560, 273, 1, 320}, {912, 208, 32, 256}});
  enter<Level1_8_3Camera>();
  tour({{0, 279, 60, 224}, {0, 280, 46, 368}, {0, 257, 60, 368}, {0, 256, 46, 224}});
  enter<Level1_3_2Camera>();
  tour({{0, 240, 1, 288}, {0, 0, 60, 288}});
}

TEST_F(World1Cameras, BeginByTheDoorButNotByOneOfAnEarlierLevel) {
  EXPECT_EQ(enter<Level1_2_2Camera>(2, 2).y, 0);
  enter<Level1_2_2Camera>(2, 0);
  EXPECT_EQ(groundLine(), 224);
}

TEST_F(World1Cameras, TheEngineRoomShowsWhoClimbsFromTheEngineToTheShelf) {
  const auto& view = enter<Level1_2_3Camera>();
  tour({{700, 176, 30, 272}});
  stay(620, 112, 120);
  EXPECT_LE(view.y, 96);
  tour({{620, 256, 60, 272}});
}

TEST_F(World1Cameras, TheGreatFallLooksDownAfterASecondAndOpensAtTheBottom) {
  const auto& view = enter<Level1_4_3Camera>(2);
  tour({{256, 300, 62, 176}});
  stay(256, 300, 121);
  // The hero's middle is at 300 + 8, and the middle of the view settles 32 pixels below it.
  EXPECT_DOUBLE_EQ(view.y, 308 + 32 - view.HALF_HEIGHT);
  EXPECT_EQ(view.x, 256 - view.HALF_WIDTH);
  tour({{256, 592, 1, 672}});
  EXPECT_EQ(view.xStateMachine.currentState, IS_AREA_2_STATE);
}

TEST_F(World1Cameras, TheGardenWallOpensAtTheTopAndClosesAgain) {
  const auto& view = enter<Level1_3_4Camera>();
  stay(351, 224, 5);
  EXPECT_EQ(view.x, 96);
  tour({{352, 224, 61, 240}});
  EXPECT_GT(view.x, 96);
  stay(303, 224, 61);
  EXPECT_EQ(view.x, 96);
  EXPECT_EQ(view.yStateMachine.currentState, IS_AREA_1_STATE);
}

TEST_F(World1Cameras, TheLoftClosesOnlyBehindTheView) {
  levelData->LEFT_MARGIN = 192;
  const auto& view = enter<Level1_6_3Camera>();
  stay(200, 176, 60);
  EXPECT_EQ(view.x, 192);
  stay(100, 175, 200);
  EXPECT_EQ(view.x, 32);
  // The view's left edge is at most 272 + 8 - 160 = 120 here, so a margin of 192 would push it.
  // For 500 it is 348, and the loft can close.
  stay(272, 175, 1);
  EXPECT_EQ(view.LEFT_MARGIN, 32);
  stay(500, 175, 200);
  EXPECT_EQ(view.LEFT_MARGIN, 192);
}

TEST_F(World1Cameras, TheArenaIsShownOnlyFromTheTank) {
  auto& view = enter<Level1_8_3Camera>();
  // Without a vehicle this call leaves the state as it is.
  view.startCutscene(true);
  EXPECT_EQ(view.xStateMachine.currentState, IS_AREA_1_STATE);
  view.setVehicle(true);
  view.startCutscene(true);
  // Leaving the tank during the scene does not break it off: the pan goes on, and the end of the
  // scene still leads back to the vehicle state.
  view.setVehicle(false);
  stay(1176, 200, 59);
  EXPECT_FALSE(view.xTween->POSITION_REACHED_FLAG);
  stay(1176, 200, 1);
  EXPECT_DOUBLE_EQ(view.x, 1136);
  view.startCutscene(false);
  EXPECT_EQ(view.xStateMachine.currentState, IS_VEHICLE_STATE);
}
}  // namespace
