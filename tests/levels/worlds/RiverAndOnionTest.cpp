#include <gtest/gtest.h>

#include "entities/Hero.h"
#include "entities/enemies/EnemiesManager.h"
#include "entities/enemies/RiverFishEnemy.h"
#include "levels/Level.h"
#include "levels/RoomIds.h"
#include "levels/cameras/ScreenCamera.h"
#include "play/Play.h"

namespace {
struct RiverAndOnion : testing::Test {
  Play play;

  void SetUp() override { play.frames(1); }
  Level& room() { return *play.room(); }
  std::vector<const Enemy*> fish() {
    std::vector<const Enemy*> found;
    for (const Enemy& one : room().enemiesManager->enemies.of<RiverFishEnemy>()) found.push_back(&one);
    return found;
  }
};

TEST_F(RiverAndOnion, FishFollowACatIntoTheFallAndFindTheirWayOut) {
  play.enterRoom(RoomIds::LEVEL_1_4_3, 2);
  play.frames(300);
  play.putCat(112, 336);
  play.frames(53);
  EXPECT_EQ(fish().size(), 0u);
  play.frames(1);
  EXPECT_EQ(fish().size(), 1u);
  play.frames(181);
  EXPECT_EQ(fish().size(), 1u);
  play.frames(1);
  ASSERT_EQ(fish().size(), 2u);

  play.putCat(880, 656);
  const auto both = fish();
  play.frames(60 * 60);
  EXPECT_TRUE(fish().empty());
  for (const Enemy* one : both) EXPECT_LT(one->xPos, 32) << "it stays at y " << one->yPos;
}

TEST_F(RiverAndOnion, TheViewBeginsAtTheEndOfTheFloorWhereTheCatComesIn) {
  constexpr struct {
    int room, start, ground;
  } kWaysIn[] = {{RoomIds::LEVEL_1_SECRET_1, 0, 864},
                 {RoomIds::LEVEL_1_SECRET_1, 1, 208},
                 {RoomIds::LEVEL_1_SECRET_2, 1, 864},
                 {RoomIds::LEVEL_1_SECRET_2, 2, 208},
                 {RoomIds::LEVEL_1_SECRET_3, 2, 864}};
  for (const auto& [id, start, ground] : kWaysIn) {
    play.enterRoom(id, start);
    play.frames(120);
    EXPECT_TRUE(room().IS_SECRET_LEVEL);
    EXPECT_EQ(room().camera->y, room().camera->ground(ground)) << id << ", start " << start;
  }
}
}  // namespace
