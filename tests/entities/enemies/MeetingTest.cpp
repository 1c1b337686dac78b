#include <gtest/gtest.h>

#include "entities/Hero.h"
#include "entities/enemies/EnemiesManager.h"
#include "levels/Level.h"
#include "play/Play.h"

namespace {
struct Meeting : testing::TestWithParam<const char*> {};

// In the real game: every cat beats each enemy of a test room, and their groups bring them back.
TEST_P(Meeting, EveryCatBeatsEveryEnemy) {
  Play play;
  for (int cat = 0; cat < 6; ++cat) {
    play.enterRoom(GetParam());
    play.frames(120);
    play.changeCat(cat);
    play.frames(60);
    Hero& hero = *play.room()->hero;
    const auto& enemies = play.room()->enemiesManager->enemies;
    const int count = enemies.size();
    const Point home{hero.xPos, hero.yPos};
    for (int slot = 0; slot < count; ++slot) {
      const Enemy* enemy = enemies[slot];
      for (int frame = 0; enemy && !enemy->isDead() && frame < 600; ++frame) {
        hero.setGoldenCat();
        hero.xPos = enemy->getAABB().x - 4, hero.yPos = enemy->getAABB().y - 4;
        play.frames(1);
      }
      EXPECT_TRUE(!enemies[slot] || enemies[slot]->isDead()) << "cat " << cat << ", enemy " << slot;
    }
    hero.xPos = home.x, hero.yPos = home.y;
    play.frames(120);
    EXPECT_GT(enemies.size(), count);
  }
}

// A mole never dies, so its group has to put it back.
TEST(Hideouts, AnEmptyHoleFillsWhileTheCatIsAway) {
  Play play;
  play.enterRoom("TestHideouts");
  play.frames(60);
  Enemy& mole = *play.room()->enemiesManager->enemies[0];
  EXPECT_EQ(mole.yPos + 13, 9 * 16) << "its hole lies on the ground";
  mole.hit();
  play.frames(60);
  EXPECT_TRUE(mole.is(IS_MISSING_STATE));
  play.room()->hero->xPos = 900;
  play.frames(400);
  EXPECT_TRUE(mole.is(IS_STANDING_STATE));
}

INSTANTIATE_TEST_SUITE_P(Rooms, Meeting,
                         testing::Values("TestSoldiers", "TestGiants", "TestBurrowers", "TestPond",
                                         "TestGarden", "TestSlimes", "TestMountains", "TestSnow",
                                         "TestCanyon", "TestBeach", "TestReef", "TestBelfry"));
}  // namespace
