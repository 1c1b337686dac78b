/*
 * Walks the hero through rooms of the second world and checks where their cameras look. A test
 * enters a camera, moves the hero with tour or stay for a number of frames, then reads the ground
 * line, the margins or the state. The steps of a test build on each other: many borders lie apart
 * for the two directions, so the expected view depends on the one before. Sea level and level
 * margins are set before the camera is entered.
 */
#include "game_utils/Story.h"
#include "levels/cameras/world_2/Level2_1Cameras.h"
#include "levels/cameras/world_2/Level2_2Cameras.h"
#include "levels/cameras/world_2/Level2_3Cameras.h"
#include "levels/cameras/world_2/Level2_4Cameras.h"
#include "support/CameraTour.h"

namespace {
struct SeaCameras : CameraTour {
  // Tells how far the hero's middle is below the middle of the view: 0 is centred, 16 is lower by
  // 16 pixels, a negative value is higher.
  double catInView() const { return camera->centreY(hero->getMidYPos()) - camera->y; }
  double middle() const { return camera->x + camera->HALF_WIDTH; }
};

TEST_F(SeaCameras, GoFromGroundToGroundAtTheirBorders) {
  constexpr int kTween = 46;
  Utils::SEA_LEVEL = 192;
  enter<Level2_1_3Camera>();
  // A stop is the hero's x and y, the frames it stays there and the ground line expected after
  // them. The way down opens at 200 but the way up at 176, so a hero between the two keeps the
  // view it came with.
  tour({{0, 199, 60, 192}, {0, 200, kTween, 256}, {0, 177, 60, 256}, {0, 176, kTween, 192}});
  enter<Level2_3_1Camera>();
  tour({{0, 191, 60, 176}, {0, 192, kTween, 256}, {0, 177, 60, 256}, {0, 176, kTween, 176}});
  enter<Level2_3_4Camera>(3, 3);
  tour({{304, 192, kTween, 208}, {304, 160, 60, 208}, {303, 160, kTween, 176}});
  hero->yPos = 160;
  enter<Level2_3_3Camera>(3, 3);
  tour({{1200, 208, 60, 176}});
  stay(992, 209, 400);
  EXPECT_NEAR(catInView(), 16, 1);
  enter<Level2_4_3Camera>(2, 2);
  tour({{0, 100, 60, 288}});
}

TEST_F(SeaCameras, TheBoatIsShownAndTheCatAgain) {
  auto& view = enter<Level2_1_1Camera>();
  stay(600, 224, 200);
  // The way back ends on a whole pixel, so the place to return to is cut as well.
  const double before = std::trunc(view.x);
  view.startCutscene(false);  // not yet
  view.startCutscene(true);
  stay(600, 224, 60);
  EXPECT_TRUE(view.xTween->POSITION_REACHED_FLAG);
  EXPECT_EQ(middle(), 384);
  view.startCutscene(false);
  stay(600, 224, 60);
  EXPECT_EQ(view.x, before);
  EXPECT_EQ(view.xStateMachine.currentState, IS_AREA_1_STATE);
}

TEST_F(SeaCameras, TheViewLeapsWithTheFishAndStaysOnTheBoat) {
  auto& view = enter<Level2_1_2Camera>();
  tour({{0, 0, 60, 248}});
  // The last pair asks for up again and still expects the lower view: after the fall a further
  // call with true has no effect.
  for (const auto& [isUp, y] : {std::pair{true, 0.}, {false, view.ground(248)}, {true, view.ground(248)}}) {
    view.startYCutscene(isUp);
    stay(0, 0, 31);
    EXPECT_EQ(view.y, y);
  }
}

TEST_F(SeaCameras, TheRockIsHeldUntilItsSceneIsOver) {
  auto& first = enter<Level2_1_3Camera>();
  stay(900, 160, 60);
  EXPECT_EQ(middle(), 416);
  first.xStateMachine.performAction(END_ACTION);
  stay(900, 160, 200);
  EXPECT_GT(middle(), 800);
  Utils::Slot.gameProgression[Story::fishAttack] = 1;
  enter<Level2_1_3Camera>();
  stay(900, 160, 200);
  EXPECT_GT(middle(), 800);
}

TEST_F(SeaCameras, TheWreckHasThreeViews) {
  Utils::SEA_LEVEL = 208;
  const auto& view = enter<Level2_1_4Camera>();
  const auto lowerEdge = [&] { return view.y + view.HEIGHT; };
  stay(0, 176, 1);
  EXPECT_EQ(lowerEdge(), 272);
  stay(0, 216, 46);
  EXPECT_EQ(lowerEdge(), 400);
  // Coming from the lowest view, the hero gets the time of two moves, 2 * 46 = 92 frames, to bring
  // up the top one.
  stay(900, 127, 92);
  EXPECT_EQ(view.y, 0);
  stay(0, 151, 60);
  EXPECT_EQ(view.y, 0);
  stay(0, 152, 46);
  EXPECT_EQ(lowerEdge(), 272);
}

TEST_F(SeaCameras, TheDepthsOpenOnlyOverTheShaft) {
  Utils::SEA_LEVEL = 216;
  for (const auto& [x, isOpen] : {std::pair{511, false}, {512, true}, {880, true}, {881, false}}) {
    const auto& view = enter<Level2_1_5Camera>();
    stay(x, 224, 1);
    stay(x, 380, 400);
    EXPECT_EQ(view.y + view.HEIGHT > 368, isOpen) << x;
  }
  enter<Level2_1_5Camera>();
  stay(700, 224, 1);
  stay(900, 385, 100);
  // Beside the shaft the view stays over its middle, (512 + 880) / 2 = 696, until the hero rises
  // above 320.
  EXPECT_EQ(middle(), 696);
  stay(900, 320, 60);
  EXPECT_EQ(middle(), 696);
  stay(900, 319, 200);
  EXPECT_GT(middle(), 800);
}

TEST_F(SeaCameras, TheLagoonHoldsTheView) {
  Utils::SEA_LEVEL = 176;
  enter<Level2_2_1Camera>();
  tour({{900, 175, 60, 160}});
  stay(900, 176, 47);
  EXPECT_EQ(middle(), 1040);
  tour({{900, 160, 47, 160}});
  EXPECT_LT(middle(), 1040);
}

TEST_F(SeaCameras, TheBayIsDeepOnlyOverItsHole) {
  Utils::SEA_LEVEL = 208;
  levelData->BOTTOM_MARGIN = 384;
  hero->yPos = 232;
  const auto& view = enter<Level2_2_2Camera>(2, 2);
  EXPECT_NEAR(catInView(), 0, 1) << "who comes up from the grotto is in the view at once";
  stay(1184, 232, 1);
  EXPECT_EQ(view.BOTTOM_MARGIN, 384);

  enter<Level2_2_2Camera>(1, 1);
  tour({{1088, 176, 1, 192}});
  EXPECT_EQ(camera->BOTTOM_MARGIN, 272);
  stay(1089, 176, 10);
  // The lower margin sinks by 2 pixels a frame rather than at once, 272 + 10 * 2 = 292, and stops
  // at the level's own 384.
  EXPECT_EQ(camera->BOTTOM_MARGIN, 292);
  stay(1089, 176, 100);
  EXPECT_EQ(camera->BOTTOM_MARGIN, 384);
}

TEST_F(SeaCameras, TheCliffOpensToTheRightStepByStep) {
  levelData->RIGHT_MARGIN = 1400;
  const auto& view = enter<Level2_2_4Camera>(3, 3);
  const auto mostMiddle = [&] { return view.RIGHT_MARGIN - view.HALF_WIDTH; };
  tour({{600, 100, 32, 320}});
  EXPECT_EQ(mostMiddle(), 336);
  stay(240, 300, 10);
  EXPECT_EQ(mostMiddle(), 336);
  stay(241, 241, 10);
  EXPECT_EQ(mostMiddle(), 356);
  // At 2 pixels a frame the last 10 frames led from 336 to 356. A hero this high halts the opening
  // at 352, while at 353 the same height lets it go on.
  stay(352, 100, 10);
  EXPECT_EQ(mostMiddle(), 356);
  stay(353, 100, 10);
  EXPECT_EQ(mostMiddle(), 376) << "who runs off the rock's top stays in view";
  stay(560, 241, 200);
  EXPECT_EQ(mostMiddle(), 528);
  stay(561, 241, 2);
  EXPECT_EQ(mostMiddle(), 532);
  stay(640, 290, 400);
  EXPECT_EQ(view.RIGHT_MARGIN, 1400);
  EXPECT_EQ(view.BOTTOM_MARGIN, 304);
}

TEST_F(SeaCameras, TheShipFollowsWhoClimbs) {
  hero->yPos = 160;
  enter<Level2_4_1Camera>();
  EXPECT_NEAR(catInView(), 0, 1) << "who comes from the ballroom is in the view at once";
  hero->yPos = 304;
  enter<Level2_4_1Camera>();
  tour({{0, 225, 60, 320}});
  stay(0, 224, 400);
  EXPECT_NEAR(catInView(), 0, 1);
  tour({{0, 256, 46, 320}});

  levelData->RIGHT_MARGIN = 1400;
  const auto& laundry = enter<Level2_4_2Camera>(1, 1);
  tour({{335, 400, 60, 416}});
  EXPECT_EQ(laundry.RIGHT_MARGIN - laundry.HALF_WIDTH, 288);
  tour({{336, 208, 47, 224}});
  // Of the 47 frames 46 widen the room by 4 pixels each, 288 + 184 = 472; one frame brings no
  // step.
  EXPECT_EQ(laundry.RIGHT_MARGIN - laundry.HALF_WIDTH, 288 + 4 * 46);
  enter<Level2_4_2Camera>(2, 2);
  tour({{1200, 208, 1, 224}});
  EXPECT_EQ(camera->RIGHT_MARGIN, 1400);

  const auto& deck = enter<Level2_4_4Camera>(3, 3);
  stay(100, 205, 100);
  EXPECT_EQ(deck.yStateMachine.currentState, IS_AREA_1_STATE);
  tour({{100, 206, 46, 272}});
  stay(140, 112, 100);
  EXPECT_NEAR(catInView(), 0, 1) << "who runs back up stays in view";
  stay(100, 206, 1);
  stay(288, 256, 1);
  EXPECT_EQ(deck.yStateMachine.currentState, IS_AREA_3_STATE);
  stay(140, 112, 100);
  EXPECT_NEAR(catInView(), 0, 1);
}
}  // namespace
