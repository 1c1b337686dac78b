/*
 * Walks a cat through the desert rooms and checks where each camera comes to rest. A test enters a
 * camera, with the entrance as argument where it matters, then moves the cat by tour or stay. A
 * tour step reads as cat x, cat y, frames and the ground line expected after them; stay only
 * passes frames, and the test then looks at the view itself. Camera state carries over from step
 * to step, so the order of steps is part of each check, and a new enter starts afresh.
 */
#include "levels/cameras/world_2/Level2_5Cameras.h"
#include "levels/cameras/world_2/Level2_6Cameras.h"
#include "levels/cameras/world_2/Level2_7Cameras.h"
#include "levels/cameras/world_2/Level2_8Cameras.h"
#include "support/CameraTour.h"

namespace {
struct DesertCameras : CameraTour {};

// Borders are tested one unit to either side, and many differ by direction: the first room goes
// down at y 224 but comes back only at 208, so 209 still shows ground 304. This keeps a cat at a
// border from flipping the view.
TEST_F(DesertCameras, GoFromGroundToGroundAtTheirBorders) {
  constexpr int kTween = 46;
  Utils::SEA_LEVEL = 224;
  enter<Level2_5_1Camera>();
  tour({{0, 223, 60, 208}, {0, 224, kTween, 304}, {0, 209, 60, 304}, {0, 208, kTween, 208}});
  enter<Level2_5_4Camera>();
  tour({{335, 192, 60, 208}, {336, 192, kTween, 160}, {560, 192, 60, 160}, {561, 192, kTween, 208}});
  // From entrance 3 the change at y 184 is for good, as y 300 afterwards keeps ground 208;
  // entrance 4 starts on that ground.
  enter<Level2_6_1Camera>(3);
  tour({{0, 185, 60, 256}, {0, 184, kTween, 208}, {0, 300, 60, 208}});
  enter<Level2_6_1Camera>(4);
  tour({{0, 300, 60, 208}});
  enter<Level2_7_1Camera>(1);
  tour({{0, 300, 60, 192}});
  enter<Level2_7_5Camera>(3);
  tour({{1440, 176, 60, 192}, {1441, 176, kTween, 160}, {1409, 176, 60, 160}, {1408, 176, kTween, 192}});
}

// Above the cat, or in its middle.
TEST_F(DesertCameras, FollowTheCatWhereItClimbs) {
  // Tells how far the view lies above one centred on the cat: 0 is centred, and 32 means the view
  // is 32 higher and shows more of what is overhead.
  const auto catOnScreen = [&] { return camera->centreY(hero->getMidYPos()) - camera->y; };
  enter<Level2_6_4Camera>(5);
  tour({{0, 128, 60, 208}});
  stay(0, 100, 400);
  EXPECT_NEAR(catOnScreen(), 0, 1);
  tour({{0, 160, 46, 208}});

  // Placed before entering, because the next check comes before a single frame has passed.
  hero->yPos = 320;
  enter<Level2_7_1Camera>(2);
  EXPECT_NEAR(catOnScreen(), 32, 1) << "it begins on the cat";
  tour({{0, 184, 46, 192}, {0, 320, 60, 192}});
}

TEST_F(DesertCameras, TheGorgeIsHeldInTheMiddle) {
  const auto& view = enter<Level2_6_3Camera>(4);
  tour({{800, 320, 10, 336}});
  stay(1000, 200, 400);
  EXPECT_NEAR(view.y, view.centreY(208 - 40), 1);
  stay(1105, 200, 400);
  EXPECT_EQ(view.x, view.centreX(1224));
  EXPECT_NEAR(view.y, view.centreY(208), 1);
  // Same x as the tour step after it, so that y 225 against 224 is what lets go of the held view.
  stay(1361, 224, 60);
  EXPECT_EQ(view.x, view.centreX(1224)) << "not before the foot";
  tour({{1361, 225, 32, 384}});
  stay(1361, 368, 60);
  EXPECT_GT(view.x, view.centreX(1224));
  stay(1095, 200, 2);  // all the way back, a border at a time
  tour({{700, 200, 33, 336}});

  enter<Level2_6_3Camera>(5, 5);
  tour({{1500, 368, 1, 384}});
}

TEST_F(DesertCameras, TheShaftIsShownFromWhereTheCatComesIn) {
  const auto& view = enter<Level2_7_2Camera>(1);
  tour({{256, 300, 62, 176}});
  stay(256, 300, 121);
  EXPECT_EQ(view.y, view.centreY(308));

  // From here the checks go through camera, since view still refers to the camera of the first
  // entry.
  enter<Level2_7_2Camera>(4);
  tour({{256, 448, 62, 464}});
  stay(256, 591, 300);
  EXPECT_EQ(camera->x, camera->centreX(256));
  EXPECT_NEAR(camera->y, camera->centreY(599), 1);
  // One unit below the last stay: 591 still follows the cat in the shaft, 592 belongs to the foot.
  stay(256, 592, 2);
  tour({{600, 592, 300, 672}});
  EXPECT_GT(camera->x, camera->centreX(256)) << "the foot is open to the sides";

  hero->xPos = 1300;
  enter<Level2_7_2Camera>(3);
  tour({{1300, 656, 1, 672}});
  EXPECT_TRUE(camera->isInsideScreen(hero->getAABB())) << "who comes back sees itself";
}

TEST_F(DesertCameras, TheStairsOfThePyramidShutTheUpperWay) {
  levelData->LEFT_MARGIN = 16;
  const auto& view = enter<Level2_8_3Camera>(2);
  tour({{1153, 224, 60, 240}});
  EXPECT_EQ(view.LEFT_MARGIN, 16);
  // Past x 1153 the view's own left margin moves from the level's 16 to 592, and it returns to 16
  // only after the way back further down.
  stay(1154, 300, 400);
  EXPECT_EQ(view.LEFT_MARGIN, 592);
  stay(1100, 700, 400);
  EXPECT_EQ(groundLine(), 448) << "no deeper";
  stay(1392, 300, 60);
  EXPECT_EQ(view.x, view.centreX(1480));
  tour({{1568, 224, 46, 240}});
  stay(1536, 224, 60);
  EXPECT_EQ(view.x, view.centreX(1480));
  stay(1360, 300, 1);
  tour({{1120, 271, 47, 240}});
  EXPECT_EQ(view.LEFT_MARGIN, 16);

  enter<Level2_8_3Camera>(3);
  tour({{1900, 224, 1, 240}});
}

TEST_F(DesertCameras, TheLiftLooksAroundAndThenClimbsWithTheCat) {
  for (const auto& [door, ground] : {std::pair{3, 800}, {4, 144}, {5, 144}}) {
    const auto& view = enter<Level2_8_4Camera>(door);
    // The casts to double are needed because braces refuse to narrow an int variable. After these
    // 16 frames the lift must still wait, and the one frame that follows sets it off.
    tour({{200, ground - 16., 16, double(ground)}});
    EXPECT_NE(view.yStateMachine.currentState, IS_AREA_2_STATE);
    stay(200, ground - 16, 1);
    EXPECT_EQ(view.yStateMachine.currentState, IS_AREA_2_STATE);
    EXPECT_EQ(view.x, view.centreX(288));
  }
}

TEST_F(DesertCameras, ScenesLeadTheViewAwayAndBack) {
  auto& shore = enter<Level2_5_1Camera>();
  shore.startCutscene();
  stay(0, 232, 60);
  EXPECT_EQ(shore.y, 32);
  shore.yStateMachine.setState(IS_CUTSCENE_2_STATE);
  stay(0, 232, 200);
  shore.yStateMachine.setState(IS_CUTSCENE_3_STATE);
  tour({{160, 192, 46, 208}});
  shore.endCutscene();
  shore.yStateMachine.setState(IS_AREA_FLUTE_STATE);
  tour({{880, 144, 121, 144}});
  shore.yStateMachine.setState(IS_AREA_FLUTE_1_STATE);
  tour({{880, 144, 46, 208}});
  EXPECT_EQ(shore.yStateMachine.currentState, IS_AREA_1_STATE);

  auto& bazaar = enter<Level2_5_2Camera>();
  // Area 4 can be reached only from area 3, so this early call must change nothing: the view goes
  // to 960 and not to 1024.
  bazaar.xStateMachine.performAction(GETS_INTO_AREA_4_ACTION);  // not yet
  bazaar.xStateMachine.performAction(GETS_INTO_AREA_2_ACTION);
  stay(960, 192, 46);
  EXPECT_EQ(bazaar.x, bazaar.centreX(960));
  bazaar.xStateMachine.performAction(GETS_INTO_AREA_3_ACTION);
  stay(960, 192, 91);
  EXPECT_EQ(bazaar.x, 400);
  bazaar.xStateMachine.performAction(GETS_INTO_AREA_4_ACTION);
  tour({{960, 192, 46, 192}});
  EXPECT_EQ(bazaar.x, bazaar.centreX(1024));

  auto& hill = enter<Level2_5_4Camera>();
  // A long stay lets the view settle, so that before is a resting place the scene can return to
  // exactly.
  stay(440, 144, 200);
  const double before = hill.x;
  hill.startBlueTomoCutscene();
  stay(440, 144, 121);
  EXPECT_EQ(hill.x, hill.centreX(576));
  // Clamped to 0, as the view may not rise above the top of the room.
  EXPECT_EQ(hill.y, std::max(0., hill.centreY(104)));
  hill.endBlueTomoCutscene();
  stay(440, 144, 60);
  EXPECT_EQ(hill.x, before);
  EXPECT_EQ(hill.xStateMachine.currentState, IS_AREA_1_STATE);
  EXPECT_EQ(hill.yStateMachine.currentState, IS_AREA_2_STATE);

  auto& arena = enter<Level2_8_6Camera>(5);
  stay(400, 192, 200);
  const double entrance = arena.x;
  arena.startCutscene();
  stay(400, 192, 60);
  EXPECT_TRUE(arena.xTween->POSITION_REACHED_FLAG);
  EXPECT_EQ(arena.x, arena.centreX(640));
  arena.endCutscene();
  stay(400, 192, 60);
  EXPECT_EQ(arena.x, entrance);
  EXPECT_EQ(arena.yStateMachine.currentState, IS_AREA_1_STATE);
}
}  // namespace
