/*
 * Checks the cameras of the mountain, train and chase rooms. Besides resting on ground lines,
 * these views often follow the cat at a fixed height, so the fixture measures the cat's place in
 * the view and the view's middle. Long stays of 200 or 400 frames let a following view settle
 * before it is compared, while stays of 46 or 47 give a tween just time to end. Steps build on the
 * state left by earlier ones; a new enter resets the camera but not the cat or the level's
 * margins.
 */
#include "levels/cameras/world_3/Level3_1Cameras.h"
#include "levels/cameras/world_3/Level3_2Cameras.h"
#include "levels/cameras/world_3/Level3_3Cameras.h"
#include "support/CameraTour.h"
#include "support/Ear.h"

namespace {
constexpr int kTween = 46;

struct MountainCameras : CameraTour {
  // Zero means the view is centred on the cat. Positive values put the view higher, showing more
  // above; negative ones put it lower, so -32 looks down.
  double catInView() const { return camera->centreY(hero->getMidYPos()) - camera->y; }
  double middle() const { return camera->x + camera->HALF_WIDTH; }
};

TEST_F(MountainCameras, GoFromGroundToGroundAtTheirBorders) {
  enter<Level3_1_1Camera>(0, 0);
  tour({{687, 544, 60, 560}});
  stay(600, 400, 400);
  EXPECT_NEAR(catInView(), 32, 1) << "who leaps off the mountain stays in view";
  tour({{600, 544, kTween, 560}});
  // At 688 the view begins to follow, and it still does at 656 on the way back; only 655 gives it
  // back to the ground.
  stay(688, 400, 400);
  EXPECT_NEAR(catInView(), 32, 1);
  stay(656, 400, 60);
  EXPECT_NEAR(catInView(), 32, 1);
  tour({{655, 544, kTween, 560}});

  enter<Level3_1_3Camera>(3, 3);
  tour({{1120, 300, 60, 432}});
  stay(1119, 300, 400);
  EXPECT_NEAR(catInView(), 32, 1);
  tour({{1153, 300, kTween, 432}, {1007, 300, kTween + 1, 368}, {584, 300, 60, 368}});
  stay(583, 200, 400);
  EXPECT_NEAR(catInView(), 32, 1);
  tour({{617, 352, kTween, 368}, {800, 288, 60, 368}});
  stay(800, 240, 400);
  EXPECT_NEAR(catInView(), 32, 1) << "on the roof of the hut";
  tour({{800, 320, kTween + 1, 368}, {1040, 352, 60, 368}});
  // Leaving at 1041 and rising to the roof at 800 both start the following, but by different
  // rules: here x decides, there y.
  stay(1041, 500, 400);
  EXPECT_NEAR(catInView(), 32, 1);

  enter<Level3_2_1Camera>(0, 0);
  tour({{0, 303, 60, 288}, {0, 304, kTween, 368}});
  stay(0, 400, 400);
  EXPECT_NEAR(catInView(), 32, 1);
  stay(0, 281, 60);
  // The wide tolerance only asks that the view still goes with the cat after 60 frames; the next
  // step, one unit higher, returns it to the ground.
  EXPECT_NEAR(catInView(), 32, 30);
  tour({{0, 280, kTween, 288}});
}

TEST_F(MountainCameras, BeginOnWhoComesBack) {
  // Set before entering, because both checks below read the view before its first frame.
  hero->yPos = 300;
  enter<Level3_1_1Camera>(1, 1);
  EXPECT_NEAR(catInView(), 40, 1);
  enter<Level3_1_2Camera>(3, 3);
  EXPECT_NEAR(catInView(), 40, 1);
  enter<Level3_2_2Camera>(2, 2);
  tour({{1700, 384, 1, 400}});
}

TEST_F(MountainCameras, TheChimneyIsHeldAndTheAbyssHasNoFloor) {
  levelData->BOTTOM_MARGIN = 800;
  const auto& view = enter<Level3_1_2Camera>(1, 1);
  tour({{1300, 704, 1, 720}});
  EXPECT_EQ(middle(), 1344);
  // Both conditions count: at x 1231 the view stays held at y 512 and is let go at 511. It is then
  // held again only from x 1265, as 1264 shows.
  stay(1231, 512, 400);
  EXPECT_EQ(middle(), 1344);
  EXPECT_NEAR(catInView(), 32, 1);
  stay(1231, 511, 200);
  EXPECT_LT(middle(), 1344);
  stay(1264, 511, 200);
  EXPECT_LT(middle(), 1344);
  stay(1265, 511, kTween);
  EXPECT_EQ(middle(), 1344);

  stay(559, 440, 1);
  EXPECT_EQ(view.y + view.HEIGHT, 448) << "at once";
  stay(560, 440, 10);
  // The lower edge was at 448, so the margin sank 80 in 10 frames, about 8 a frame, until it meets
  // the level's 800.
  EXPECT_EQ(view.BOTTOM_MARGIN, 528);
  stay(560, 440, 100);
  EXPECT_EQ(view.BOTTOM_MARGIN, 800);
}

TEST_F(MountainCameras, TheStationIsShownAlongTheTrain) {
  auto& view = enter<Level3_1_4Camera>(0, 0);
  tour({{520, 176, 60, 208}});
  view.xStateMachine.performAction(GETS_INTO_AREA_2_ACTION);
  // No frame has passed since the action, so the view must jump to its start at once and only then
  // glide.
  EXPECT_EQ(view.x, 432);
  stay(520, 176, 180);
  EXPECT_FALSE(view.xTween->POSITION_REACHED_FLAG);
  stay(520, 176, 100);
  EXPECT_TRUE(view.xTween->POSITION_REACHED_FLAG);
  EXPECT_EQ(middle(), 360);
}

TEST_F(MountainCameras, TheTrainIsShownFromAboveWhereTheCatClimbs) {
  // Gives the cat a state, runs one frame and tells whether the view has gone up. As going up
  // lasts, the cases that must fail come first, and the cat is put back to 176 before each new
  // entry.
  const auto climbs = [this](double x, double y, State state) {
    hero->stateMachine.setState(state);
    stay(x, y, 1);
    return static_cast<RoomCamera&>(*camera).yStateMachine.currentState == IS_AREA_2_STATE;
  };
  hero->yPos = 176;
  enter<Level3_3_1Camera>(0, 0);
  EXPECT_FALSE(climbs(900, 119, IS_JUMPING_STATE));
  EXPECT_FALSE(climbs(900, 120, IS_STANDING_STATE));
  EXPECT_TRUE(climbs(900, 119, IS_WALKING_STATE));
  hero->yPos = 176;
  enter<Level3_3_1Camera>(0, 0);
  EXPECT_TRUE(climbs(900, 50, IS_JUMPING_STATE)) << "who would leave the view takes it along";
  hero->yPos = 176;
  enter<Level3_3_2Camera>(3, 3);
  EXPECT_FALSE(climbs(480, 100, IS_STANDING_STATE));
  EXPECT_TRUE(climbs(479, 119, IS_JUMPING_STATE));
  hero->yPos = 176;
  auto& engine = enter<Level3_3_3Camera>(2, 2);
  EXPECT_FALSE(climbs(1600, 100, IS_STANDING_STATE));
  EXPECT_FALSE(climbs(1601, 100, IS_JUMPING_STATE));
  // On the engine both are needed: x beyond 1600 and a cat that stands, since a jump at the same
  // place does not count.
  EXPECT_TRUE(climbs(1601, 100, IS_STANDING_STATE));

  hero->stateMachine.setState(IS_GAME_OVER_STATE);  // no jolts
  stay(1700, 136, kTween);
  EXPECT_EQ(engine.y, 0);
  tour({{1700, 137, kTween, 192}, {1700, 176, 1, 192}});
  engine.xStateMachine.performAction(GETS_INTO_AREA_2_ACTION);
  stay(1740, 96, 60);
  // A repeated action must not start the glide anew; one frame later the view is still at its end,
  // 2032.
  engine.xStateMachine.performAction(GETS_INTO_AREA_2_ACTION);
  stay(1740, 96, 1);
  EXPECT_EQ(middle(), 2032);
  hero->stateMachine.setState(IS_STANDING_STATE);
  stay(1740, 96, 57);
  EXPECT_EQ(engine.y, -3) << "the engine jolts at the top of the room too";
}

TEST_F(MountainCameras, TheTrainJoltsTwiceARail) {
  const auto& view = enter<Level3_1_5Camera>(4, 4);
  const int rest = view.ground(208);
  Ear ear;
  // Writes one digit per frame, so the strings below can be read as a timeline.
  const auto ride = [&](int frames) {  // tells how far above its rest the view is
    std::string heights;
    while (frames-- > 0) stay(364, 176, 1), heights += std::to_string(rest - view.yPos());
    return heights;
  };
  const std::string jolt = "33332222222";
  // The jolt has 11 digits, and 29 + 11 + 19 make the 59 frames. It starts in frame 30, again in
  // frame 60, and then in frame 111, where the cycle of 81 frames begins anew; the sound comes
  // once per cycle.
  EXPECT_EQ(ride(59), std::string(29, '0') + jolt + std::string(19, '1'));
  EXPECT_EQ(ear.heard("SoundTrainTrack"), 1);
  EXPECT_EQ(ride(51), jolt + std::string(40, '1'));
  // Zero after a one means that heard counts only what came since it was last asked.
  EXPECT_EQ(ear.heard("SoundTrainTrack"), 0);
  EXPECT_EQ(ride(1), "3");
  EXPECT_EQ(ear.heard("SoundTrainTrack"), 1);
  EXPECT_EQ(middle(), 446);

  hero->stateMachine.setState(IS_GAME_OVER_STATE);
  stay(364, 176, 100);
  EXPECT_EQ(rest - view.yPos(), 3) << "it stands where it was lost";
  EXPECT_EQ(ear.heard("SoundTrainTrack"), 0);
}

TEST_F(MountainCameras, TheChaseLooksUpAtTheThiefAndDownIntoHisCave) {
  levelData->BOTTOM_MARGIN = 688;
  const auto& view = enter<Level3_2_2Camera>(1, 1);
  // The order matters, for the hold has a dead band on both sides: coming from the left it starts
  // at 272 and ends past 480, coming back it starts by 448 and lasts down to 240.
  for (const auto& [x, isHeld] : {std::pair{271, false},
                                  {272, true},
                                  {480, true},
                                  {481, false},
                                  {448, true},
                                  {240, true},
                                  {239, false}}) {
    tour({{double(x), 608, 200, 624}});
    EXPECT_EQ(middle() == 368, isHeld) << x;
  }
  stay(576, 400, 400);
  EXPECT_NEAR(catInView(), 48, 1);

  stay(1345, 112, 400);
  EXPECT_NEAR(catInView(), -32, 1);
  // The cave has its own lower margin of 496; the level's 688 returns once the cat is back at
  // 1311.
  EXPECT_EQ(view.BOTTOM_MARGIN, 496);
  stay(1343, 288, 200);
  EXPECT_NE(middle(), 1296);
  // One unit lower than the stay before, y 289 is what makes the cave hold the view at 1296.
  stay(1343, 289, kTween + 1);
  EXPECT_EQ(middle(), 1296);
  stay(1120, 416, kTween);
  EXPECT_TRUE(view.isInsideScreen(hero->getAABB(), -16)) << "also at the cave's end";
  stay(1376, 416, 200);
  EXPECT_EQ(middle(), 1296);
  EXPECT_EQ(view.y + view.HEIGHT, 496);
  stay(1377, 416, 200);
  EXPECT_NE(middle(), 1296);

  tour({{1697, 384, kTween, 400}, {1648, 300, 60, 400}});
  stay(1647, 300, 400);
  EXPECT_NEAR(catInView(), -32, 1);
  stay(1311, 416, 400);
  EXPECT_EQ(view.BOTTOM_MARGIN, 688);
  tour({{543, 608, kTween + 1, 624}});
}
}  // namespace
