/*
 * Submits achievement names and progress counts on a stepped runtime with its own storage folder,
 * then asks the games service which ids got unlocked.
 */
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
  EXPECT_FALSE(GamesService::isUnlocked("achievement_bells"));
  // Progress of 98 left the bells locked and 102 opens them, so a count may overshoot its goal.
  AchievementsManager::SubmitAchievement("BELLS_1", 102);
  for (const char* name : {"SECRET_1", "SHOVEL", "SHOVEL"}) AchievementsManager::SubmitAchievement(name);
  for (const char* id : {"achievement_bells", "achievement_secret_1", "achievement_shovel"})
    EXPECT_TRUE(GamesService::isUnlocked(id)) << id;
}
