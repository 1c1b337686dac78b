/*
 * Checks the cameras of the mine rooms: where their ground lines change, where the view is held in
 * place, and how scenes move it. The fixture adds the view's middle across and down to the shared
 * tour helpers, because many of these views are held around a fixed point instead of resting on a
 * ground. Tests mostly walk one camera through its areas in order, then enter it again from other
 * entrances to see that it begins in the right area.
 */
#include "levels/cameras/world_3/Level3_8Cameras.h"
#include "support/CameraTour.h"

namespace {
struct MineCameras : CameraTour {
  static constexpr int kTween = 46;

  double middle() const { return camera->x + camera->HALF_WIDTH; }
  double centreLine() const { return camera->y + camera->HALF_HEIGHT; }
};

TEST_F(MineCameras, TheGlowIsReachedInThreeSteps) {
  // The first border is passed at x 224 going right and at 192 going back, the last at 816 and
  // 784, so each has a dead band of 32.
  enter<Level3_8_3Camera>(1, 1);
  tour({{223, 160, 60, 176}});
  stay(224, 304, 400);
  tour({{600, 304, 60, 320}});
  // Kept as a number before the cat moves on, since the border between the two states is the
  // middle of the settled view: one unit below it enters area 3, the line itself leads back to
  // area 2.
  const double middleOfView = centreLine();
  const auto& view = dynamic_cast<Level3_8_3Camera&>(*camera);
  stay(600, middleOfView + 1, 1);
  EXPECT_EQ(view.yStateMachine.currentState, IS_AREA_3_STATE);
  stay(600, middleOfView, 1);
  EXPECT_EQ(view.yStateMachine.currentState, IS_AREA_2_STATE) << "up again with the cat";
  stay(600, 304, 400);
  tour({{815, 304, 60, 320}});
  stay(816, 368, 400);
  tour({{1500, 368, 60, 384}});
  stay(1500, 200, 1);
  tour({{784, 304, kTween + 1, 320}});
  stay(600, 200, 1);
  tour({{192, 160, kTween + 1, 176}});

  for (const auto& [start, ground] : {std::pair{1, 176}, {2, 384}, {4, 320}}) {
    enter<Level3_8_3Camera>(start, start);
    // Read before any frame runs, so the right ground must be set on entry and not reached by a
    // tween.
    EXPECT_EQ(groundLine(), ground);
  }
}

TEST_F(MineCameras, ThePitTakesTheViewAlongAndTheWheelHoldsIt) {
  auto& view = enter<Level3_8_4Camera>(2, 2);
  // Here 479 and 480 serve both ways, without a dead band; the way back may take one frame more.
  tour({{479, 240, 60, 256}, {480, 240, kTween, 224}, {480, 240, 60, 224}, {479, 240, kTween + 1, 256}});
  tour({{719, 208, kTween + 1, 224}});
  stay(720, 208, 1);
  EXPECT_EQ(view.yStateMachine.currentState, IS_AREA_3_STATE);
  tour({{1056, 208, kTween + 1, 224}});
  stay(1360, 208, kTween + 1);
  EXPECT_EQ(middle(), 1480);
  EXPECT_EQ(centreLine(), 256);
  stay(1599, 208, 60);
  EXPECT_EQ(middle(), 1480);
  // Once the cat has reached 1600 the hold is over for good: even at 500, left of where it began,
  // the view follows again.
  for (const double x : {1600, 1700, 500}) {
    stay(x, 208, 200);
    EXPECT_NE(middle(), 1480) << "it goes along again, also with who turns back";
    EXPECT_EQ(centreLine(), 256);
  }
  enter<Level3_8_4Camera>(3, 3);
  EXPECT_EQ(groundLine(), 256);
  stay(1824, 208, kTween);
  EXPECT_EQ(centreLine(), 256);
}

TEST_F(MineCameras, TheLakeKeepsItsSurfaceInView) {
  Utils::SEA_LEVEL = 200;
  const auto& view = enter<Level3_8_5Camera>();
  tour({{0, 192, 60, 208}});
  stay(0, 208, kTween);
  // With the sea level at 200, the surface lies 24 below the top of the view.
  EXPECT_EQ(view.y, 176);
  tour({{0, 184, kTween, 208}});
}

TEST_F(MineCameras, TheBasinOfTheForgeOpensAboveIt) {
  levelData->LEFT_MARGIN = 0, levelData->RIGHT_MARGIN = 1600;
  const auto& view = enter<Level3_8_6Camera>(3, 3);
  const double closed = 224 + view.HALF_WIDTH;
  tour({{300, 337, 60, 400}});
  stay(271, 336, 60);
  EXPECT_EQ(view.RIGHT_MARGIN, closed);
  stay(272, 224, 2);
  // Two frames widen the margin by just a tenth, so the basin opens gradually; the growth must
  // stop at the level's 1600.
  EXPECT_DOUBLE_EQ(view.RIGHT_MARGIN, closed * 1.1);
  tour({{272, 224, kTween, 240}, {1120, 224, 60, 240}});
  EXPECT_EQ(view.RIGHT_MARGIN, 1600);
  stay(1121, 224, kTween + 1);
  EXPECT_EQ(middle(), 1232);
  EXPECT_EQ(centreLine(), 176);
  tour({{1103, 224, kTween + 1, 240}});
  enter<Level3_8_6Camera>(4, 4);
  EXPECT_EQ(camera->RIGHT_MARGIN, 1600);
  stay(1500, 160, 1);
  EXPECT_EQ(centreLine(), 176);
  stay(1344, 160, kTween + 1);
  EXPECT_EQ(middle(), 1232);

  levelData->LEFT_MARGIN = 100;
  EXPECT_EQ(enter<Level3_8_6Camera>(3, 3).RIGHT_MARGIN, 100 + camera->WIDTH) << "never less than a view";
}

TEST_F(MineCameras, AreLedByTheirScenes) {
  auto& memory = enter<Level3_8_2Camera>(8, 8);
  stay(1100, 272, 1);
  EXPECT_EQ(middle(), 1108);
  // The cat stands still at 1100, so only the actions move the view, and they must come in this
  // order. The first jumps within a frame, the others glide.
  for (const auto& [action, frames, x] : {std::tuple{GETS_INTO_AREA_2_ACTION, 1, 1456},
                                          {GETS_INTO_AREA_3_ACTION, 121, 896},
                                          {GETS_INTO_AREA_4_ACTION, 60, 456}}) {
    memory.xStateMachine.performAction(action);
    tour({{1100, 272, frames, 288}});
    EXPECT_EQ(middle(), x);
  }

  auto& hall = enter<Level3_8_8Camera>(4, 4);
  stay(500, 240, 200);
  const double before = hall.x;
  hall.startCutscene();
  stay(500, 240, 60);
  EXPECT_EQ(middle(), 624);
  hall.endCutscene();
  // The return takes 60 frames: after 59 the end state must still hold, and the next frame gives
  // control back to area 1.
  stay(500, 240, 59);
  EXPECT_EQ(hall.yStateMachine.currentState, IS_CUTSCENE_END_STATE);
  stay(500, 240, 1);
  EXPECT_EQ(hall.yStateMachine.currentState, IS_AREA_1_STATE);
  EXPECT_EQ(hall.x, before);
  // The first round starts from the old view and the second from 1472, which is therefore where
  // endCutscene returns to.
  for (int fight = 0; fight < 2; ++fight) {
    hall.startCutscene2();
    stay(1400, 240, 60);
    EXPECT_EQ(middle(), 1472);
  }
  hall.endCutscene();
  stay(1400, 240, 60);
  EXPECT_EQ(middle(), 1472) << "there it was when the last scene began";

  auto& wayOut = enter<Level3_8_9Camera>(5, 5);
  tour({{233, 240, 1, 256}});
  wayOut.yStateMachine.setState(IS_CUTSCENE_3_STATE);
  stay(233, 240, 120);
  // Halfway between 624 and 1744 is 1184, reached after 120 frames only if the speed is constant.
  EXPECT_NEAR(wayOut.x, (624 + 1744) / 2, 0.01) << "evenly";
  EXPECT_EQ(centreLine(), 176);
  stay(233, 240, 121);
  EXPECT_EQ(wayOut.x, 1744);
  EXPECT_TRUE(wayOut.xTween->POSITION_REACHED_FLAG);
}
}  // namespace
