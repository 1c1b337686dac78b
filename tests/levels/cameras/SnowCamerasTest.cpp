/*
 * Leads the hero through rooms of the third world and compares the view with a ground line or with
 * the hero's own height. Views either rest on a ground or follow the hero, with a distance from
 * the middle that differs by place. Rooms are entered by two numbers, and the second can decide
 * the margins. Steps within a test go on from the view the last one left.
 */
#include "levels/cameras/world_3/Level3_4Cameras.h"
#include "levels/cameras/world_3/Level3_5Cameras.h"
#include "levels/cameras/world_3/Level3_6Cameras.h"
#include "levels/cameras/world_3/Level3_7Cameras.h"
#include "support/CameraTour.h"

namespace {
struct SnowCameras : CameraTour {
  static constexpr int kTween = 46;

  double catInView() const { return camera->centreY(hero->getMidYPos()) - camera->y; }
  double middle() const { return camera->x + camera->HALF_WIDTH; }
};

TEST_F(SnowCameras, GoFromGroundToGroundAtTheirBorders) {
  hero->yPos = 256;
  enter<Level3_5_1Camera>(0, 0);
  tour({{0, 232, 60, 272}});
  stay(0, 160, 400);
  EXPECT_NEAR(catInView(), 32, 1);
  tour({{0, 248, kTween + 1, 272}});

  enter<Level3_5_5Camera>(3, 3);
  // Left of 416 the grounds 192 and 272 are changed in one move of 46 frames. Farther right there
  // is 240 as well, and a change that passes it over, as at 500 or 864, is given one frame more.
  // Going up needs 183 and going down 216; in between the ground stays.
  tour({{300, 184, 60, 272},
        {300, 183, kTween, 192},
        {415, 215, 60, 192},
        {415, 216, kTween, 272},
        {500, 183, kTween + 1, 192},
        {943, 183, 60, 192},
        {416, 216, kTween, 240},
        {863, 184, 60, 240},
        {600, 183, kTween, 192},
        {944, 183, 1, 192},
        {864, 240, kTween + 1, 272},
        {848, 240, 60, 272},
        {847, 240, kTween, 240}});

  enter<Level3_6_1Camera>(0, 0);
  tour({{1487, 256, 60, 272}});
  stay(1488, 128, 400);
  EXPECT_NEAR(catInView(), 32, 1);
  tour({{1455, 256, kTween + 1, 272}});
}

TEST_F(SnowCameras, TheTombHasAWayThroughItAndOneOverIt) {
  const auto& view = enter<Level3_4_2Camera>(1, 1);
  tour({{656, 250, 60, 400},
        {657, 336, kTween, 368},
        {657, 304, 60, 368},
        {1183, 352, 60, 368},
        {1184, 384, kTween + 1, 400},
        {1168, 200, 60, 400}});
  for (const double begin : {352., 303.}) {  // from inside, and from the stairs
    // These 120 frames before the tomb bring both rounds to the same start; without them the
    // second would begin with the view the first one left over the tomb.
    stay(640, 384, 120);
    stay(680, begin, kTween);
    stay(703, 271, 1);
    EXPECT_EQ(view.yStateMachine.currentState, IS_AREA_3_STATE) << "the cat stays in view";
    stay(704, 207, 1);
    tour({{704, 192, kTween, 208}});
    stay(640, 208, 1);
    EXPECT_EQ(view.yStateMachine.currentState, IS_AREA_3_STATE);
  }
  tour({{640, 304, kTween + 1, 400}});
}

TEST_F(SnowCameras, TheTavernIsLedByItsScenes) {
  auto& tavern = enter<Level3_5_2Camera>(1, 1);
  stay(232, 144, 400);
  EXPECT_NEAR(middle(), hero->getMidXPos(), 1);
  const struct {
    Action action;
    int frames;
    double x;
  } pans[] = {{GETS_INTO_AREA_2_ACTION, 60, tavern.centreX(288)},
              {GETS_INTO_AREA_3_ACTION, 241, tavern.centreX(544)},
              {GETS_INTO_AREA_4_ACTION, 60, 24},
              {GETS_INTO_AREA_5_ACTION, 91, tavern.centreX(544)}};
  // The hero is kept at 240 meanwhile, so the view moves by the state alone, and a pan starts
  // where the last one ended.
  for (const auto& pan : pans) {
    tavern.xStateMachine.performAction(pan.action);
    tour({{240, 0, pan.frames, 160}});
    EXPECT_EQ(tavern.x, pan.x);
  }
  tavern.xStateMachine.setState(IS_AREA_6_STATE);
  EXPECT_EQ(middle(), 496);
  tavern.xStateMachine.setState(IS_AREA_7_STATE);
  stay(438, 144, 10);
  EXPECT_GT(middle(), 480) << "slowly at first";
  stay(438, 144, 200);
  EXPECT_NEAR(middle(), 446, 1);

  auto& castle = enter<Level3_5_3Camera>(8, 8);
  tour({{400, 272, 1, 288}});
  EXPECT_EQ(middle(), 408);
  castle.xStateMachine.setState(IS_AREA_2_STATE);
  stay(400, 272, 240);
  // The pan runs from 48 to 856 - 160 = 696, not from the 248 the view had before: it is at 372
  // after 240 frames, at 534 after 360, and has arrived after 481.
  EXPECT_NEAR(castle.x, (48 + castle.centreX(856)) / 2, 0.1) << "half way in half the time";
  stay(400, 272, 120);
  EXPECT_NEAR(castle.x, 48 + (castle.centreX(856) - 48) * 0.75, 0.1) << "evenly";
  stay(400, 272, 121);
  EXPECT_TRUE(castle.xTween->POSITION_REACHED_FLAG);
  EXPECT_EQ(middle(), 856);
}

TEST_F(SnowCameras, ShowWhereTheCatComesIn) {
  for (const auto& [start, ground] : {std::pair{1, 592}, {2, 256}}) {
    const auto& hill = enter<Level3_6_2Camera>(2, start);
    // The entrance is shown for 16 frames, and the next one hands the view on to the second state.
    // The other 16 is the hero's height, which puts its feet on the ground.
    tour({{300, ground - 16., 16, double(ground)}});
    EXPECT_NE(hill.yStateMachine.currentState, IS_AREA_2_STATE);
    stay(300, ground - 16, 1);
    EXPECT_EQ(hill.yStateMachine.currentState, IS_AREA_2_STATE);
    EXPECT_EQ(middle(), 256);
  }
  hero->yPos = 144;
  enter<Level3_5_1Camera>(3, 3);
  // No stay comes in between, so the camera has to begin at this height instead of moving there.
  EXPECT_NEAR(catInView(), 40, 1);
  enter<Level3_5_5Camera>(3, 3);
  tour({{64, 144, 1, 192}});
  hero->yPos = 700;
  for (const int start : {1, 2}) {
    enter<Level3_7_1Camera>(0, start);
    EXPECT_NEAR(catInView(), 40, 1);
  }
  enter<Level3_7_4Camera>(2, 3);
  EXPECT_NEAR(catInView(), 0, 1);
  enter<Level3_7_4Camera>(3, 2);
  tour({{256, 191, 60, 208}});
}

TEST_F(SnowCameras, ThePocketClosesBehindTheCat) {
  levelData->LEFT_MARGIN = 16;
  hero->yPos = 200;
  const auto& view = enter<Level3_6_3Camera>(2, 4);
  EXPECT_NEAR(catInView(), 40, 1);
  stay(64, 200, 200);
  EXPECT_EQ(view.x, 16);
  stay(304, 200, 400);
  EXPECT_EQ(view.LEFT_MARGIN, 16);
  // At 304 the view's left edge is about 304 + 8 - 160 = 152, past the new margin of 128, so the
  // pocket closes without a jump.
  stay(305, 200, 1);
  EXPECT_EQ(view.LEFT_MARGIN, 128);
  enter<Level3_6_3Camera>(4, 2);
  EXPECT_EQ(camera->LEFT_MARGIN, 128);

  stay(671, 300, 400);
  EXPECT_NEAR(catInView(), 32, 1);
  tour({{672, 448, kTween + 1, 464}, {640, 448, 60, 464}, {1232, 448, 60, 464}});
  stay(1233, 448, 400);
  EXPECT_NEAR(catInView(), 56, 1);
  tour({{1409, 400, kTween + 1, 416}, {1376, 400, 60, 416}});
  stay(1375, 400, 400);
  EXPECT_NEAR(catInView(), 56, 1);
  stay(639, 300, 400);
  EXPECT_NEAR(catInView(), 32, 1);
}

TEST_F(SnowCameras, TheLowerWayIntoThePeakOpensForWhoStandsBeforeIt) {
  levelData->RIGHT_MARGIN = 1760;
  const auto& view = enter<Level3_7_1Camera>(0, 0);
  tour({{1407, 240, 60, 256}});
  EXPECT_EQ(view.RIGHT_MARGIN, 1568);
  stay(1408, 191, 60);
  EXPECT_EQ(view.RIGHT_MARGIN, 1568);
  stay(1408, 192, 1);
  EXPECT_DOUBLE_EQ(view.RIGHT_MARGIN, 1568 * 1.01);
  stay(1700, 240, 800);
  EXPECT_EQ(view.RIGHT_MARGIN, 1760);
  stay(1407, 240, 1);
  // Around 1407 the view's right edge is 1407 + 8 + 160 = 1575, beyond 1568, so closing now would
  // push the view back. At 1300 it is 1468 and the margin can return.
  EXPECT_EQ(view.RIGHT_MARGIN, 1760) << "never into the view";
  stay(1300, 240, 800);
  EXPECT_EQ(view.RIGHT_MARGIN, 1568);
  enter<Level3_7_1Camera>(0, 2);
  EXPECT_EQ(camera->RIGHT_MARGIN, 1760);
}

TEST_F(SnowCameras, TheLongWayDownLooksBelowTheCat) {
  enter<Level3_7_4Camera>(2, 2);
  stay(256, 192, 1);
  stay(256, 863, 400);
  // The hero is 32 pixels above the middle here, which leaves more of the room beneath it in view.
  EXPECT_NEAR(catInView(), -32, 1);
  tour({{256, 864, kTween, 928}, {256, 832, 60, 928}});
  stay(256, 831, 400);
  EXPECT_NEAR(catInView(), -32, 1);
}
}  // namespace
