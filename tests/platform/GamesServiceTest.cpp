/*
 * Runs the games service against a text file in a temporary folder. The file is written before the
 * application starts, so that the service finds an earlier run's results. Calls that answer
 * through signals are followed by application.step(), which delivers the answers, while
 * achievements and scores can be read back at once.
 */
#include "platform/GamesService.h"

#include <gtest/gtest.h>

#include <filesystem>
#include <fstream>
#include <sstream>

#include "platform/Application.h"

TEST(GamesService, KeepsWhatThePlayerReachedAndAnswersBetweenFrames) {
  const auto folder = std::filesystem::path(testing::TempDir()) / "games-service-test";
  std::filesystem::remove_all(folder);
  std::filesystem::create_directories(folder);
  // A file from an earlier run, with a line that was cut off.
  std::ofstream(folder / "games-service.txt") << "achievement first one\nscore 300 world 1\nscore 1";
  Application application({.storage = folder, .stepped = true});

  std::string heard;
  const Subscription subscriptions[] = {
      GamesService::signInSucceeded.listen([&] { heard += "in "; }),
      GamesService::signedOut.listen([&] { heard += "out "; }),
      GamesService::achievementsClosed.listen([&] { heard += "achievements "; }),
      GamesService::leaderboardsClosed.listen([&] { heard += "leaderboards "; }),
  };
  EXPECT_FALSE(GamesService::isSignedIn());
  GamesService::signIn();
  GamesService::showAchievements();
  GamesService::showLeaderboards();
  EXPECT_EQ(heard, "");
  application.step();
  EXPECT_EQ(heard, "in achievements leaderboards ");
  EXPECT_TRUE(GamesService::isSignedIn());

  GamesService::unlockAchievement("second");
  GamesService::submitScore("world 1", 290);
  GamesService::submitScore("world 1", 310);
  EXPECT_EQ(GamesService::achievements(), (std::set<std::string>{"first one", "second"}));
  // The lower score is the better one: 290 replaces the 300 from the file, and 310 changes
  // nothing.
  EXPECT_EQ(GamesService::scores(), (std::map<std::string, int>{{"world 1", 290}}));
  std::stringstream kept;
  kept << std::ifstream(folder / "games-service.txt").rdbuf();
  EXPECT_EQ(kept.str(), "signed-in\nachievement first one\nachievement second\nscore 290 world 1\n");

  GamesService::signOut();
  application.step();
  EXPECT_FALSE(GamesService::isSignedIn());
  EXPECT_EQ(heard, "in achievements leaderboards out ");
}
