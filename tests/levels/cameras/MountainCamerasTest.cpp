#include "levels/cameras/world_3/Level3_1Cameras.h"
#include "support/CameraTour.h"
#include "support/Ear.h"

namespace {
constexpr int kTween = 46;

struct MountainCameras : CameraTour {
  double catInView() const { return camera->centreY(hero->getMidYPos()) - camera->y; }
  double middle() const { return camera->x + camera->HALF_WIDTH; }
};

TEST_F(MountainCameras, GoFromGroundToGroundAtTheirBorders) {
  enter<Level3_1_1Camera>(0, 0);
  tour({{687, 544, 60, 560}});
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
  tour({{617, 352, kTween, 368}, {1040, 352, 60, 368}});
  stay(1041, 500, 400);
  EXPECT_NEAR(catInView(), 32, 1);
}

TEST_F(MountainCameras, BeginOnWhoComesBack) {
  hero->yPos = 300;
  enter<Level3_1_1Camera>(1, 1);
  EXPECT_NEAR(catInView(), 40, 1);
  enter<Level3_1_2Camera>(3, 3);
  EXPECT_NEAR(catInView(), 40, 1);
}

TEST_F(MountainCameras, TheChimneyIsHeldAndTheAbyssHasNoFloor) {
  levelData->BOTTOM_MARGIN = 800;
  const auto& view = enter<Level3_1_2Camera>(1, 1);
  tour({{1300, 704, 1, 720}});
  EXPECT_EQ(middle(), 1344);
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
  EXPECT_EQ(view.BOTTOM_MARGIN, 528);
  stay(560, 440, 100);
  EXPECT_EQ(view.BOTTOM_MARGIN, 800);
}

TEST_F(MountainCameras, TheStationIsShownAlongTheTrain) {
  auto& view = enter<Level3_1_4Camera>(0, 0);
  tour({{520, 176, 60, 208}});
  view.xStateMachine.performAction(GETS_INTO_AREA_2_ACTION);
  EXPECT_EQ(view.x, 432);
  stay(520, 176, 180);
  EXPECT_FALSE(view.xTween->POSITION_REACHED_FLAG);
  stay(520, 176, 100);
  EXPECT_TRUE(view.xTween->POSITION_REACHED_FLAG);
  EXPECT_EQ(middle(), 360);
}

TEST_F(MountainCameras, TheTrainJoltsTwiceARail) {
  const auto& view = enter<Level3_1_5Camera>(4, 4);
  const int rest = view.ground(208);
  Ear ear;
  const auto ride = [&](int frames) {  // tells how far above its rest the view is
    std::string heights;
    while (frames-- > 0) stay(364, 176, 1), heights += std::to_string(rest - view.yPos());
    return heights;
  };
  const std::string jolt = "33332222222";
  EXPECT_EQ(ride(59), std::string(29, '0') + jolt + std::string(19, '1'));
  EXPECT_EQ(ear.heard("SoundTrainTrack"), 1);
  EXPECT_EQ(ride(51), jolt + std::string(40, '1'));
  EXPECT_EQ(ear.heard("SoundTrainTrack"), 0);
  EXPECT_EQ(ride(1), "3");
  EXPECT_EQ(ear.heard("SoundTrainTrack"), 1);
  EXPECT_EQ(middle(), 446);

  hero->stateMachine.setState(IS_GAME_OVER_STATE);
  stay(364, 176, 100);
  EXPECT_EQ(rest - view.yPos(), 3) << "it stands where it was lost";
  EXPECT_EQ(ear.heard("SoundTrainTrack"), 0);
}
}  // namespace
