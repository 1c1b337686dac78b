#include "game_utils/AchievementsManager.h"

#include <gtest/gtest.h>

#include "platform/GamesService.h"
#include "platform/Runtime.h"
#include "support/TemporaryFolder.h"

TEST(AchievementsManagerTest, UnlocksWhatIsReachedInFull) {
  const TemporaryFolder folder;
  Runtime::start({.storage = folder, .stepped = true});
  AchievementsManager::SubmitAchievement("BELLS_1", 98);
  AchievementsManager::SubmitAchievement("SECRET_LEVELS");
  AchievementsManager::SubmitAchievement("CAT_4");
  EXPECT_EQ(GamesService::achievements().size(), 0);
  AchievementsManager::SubmitAchievement("BELLS_1", 102);
  for (const char* name : {"SECRET_1", "SHOVEL", "SHOVEL"}) AchievementsManager::SubmitAchievement(name);
  EXPECT_EQ(GamesService::achievements().size(), 3);
}
