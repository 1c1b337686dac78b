/*
 * Tests the games service and the video ads inside a stepped application. The games service keeps
 * its account in a Storage and sends its answers with the next step. An ad is a card on the stage
 * whose time is counted in steps, so the test decides exactly how many frames pass before it
 * looks.
 */
#include <gtest/gtest.h>

#include <sstream>

#include "platform/Application.h"
#include "platform/GamesService.h"
#include "platform/Storage.h"
#include "platform/VideoAds.h"
#include "support/TemporaryFolder.h"

TEST(GamesService, KeepsWhatThePlayerReachedAndAnswersBetweenFrames) {
  const TemporaryFolder folder;
  Application application({.storage = folder, .stepped = true});
  {
    // Written once the application has set the storage folder, but before the first call to the
    // service, which must find this account.
    Storage before("games-service");
    before.content.load_string(
        R"(<account><achievement id="first"/><score id="world 1">300</score></account>)");
    before.write();
  }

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

  EXPECT_TRUE(GamesService::isUnlocked("first"));
  EXPECT_FALSE(GamesService::isUnlocked("second"));
  GamesService::unlockAchievement("second");
  EXPECT_EQ(GamesService::score("world 1"), 300);
  EXPECT_EQ(GamesService::score("world 2"), 0);
  // Lower scores win: 290 replaces the stored 300, and 310 is ignored. A score of 0 stands for a
  // level without an entry, so 500 is still taken for "world 2".
  GamesService::submitScore("world 1", 290);
  GamesService::submitScore("world 1", 310);
  GamesService::submitScore("world 2", 500);
  std::ostringstream kept;
  // A second Storage of the same name reads the account back, which shows that the changes were
  // written without waiting for the end.
  Storage("games-service").content.save(kept);
  for (const char* part : {"signedIn=\"true\"", "id=\"first\"", "id=\"second\"", ">290<", ">500<"})
    EXPECT_NE(kept.str().find(part), std::string::npos) << part;

  GamesService::signOut();
  application.step();
  EXPECT_FALSE(GamesService::isSignedIn());
  EXPECT_EQ(heard, "in achievements leaderboards out ");
}

TEST(VideoAds, ShowACardThatCoversTheGameForThreeSeconds) {
  Application application({.stepped = true});
  int completed = 0;
  const auto note = VideoAds::completed.listen([&] { ++completed; });
  // Without an id this does nothing, as the empty stage below shows.
  VideoAds::show("rewardedVideo");
  EXPECT_FALSE(VideoAds::isReady("rewardedVideo"));  // without the game's id
  VideoAds::gameId = "game";
  EXPECT_TRUE(VideoAds::isReady("rewardedVideo"));
  EXPECT_EQ(application.stage.numChildren(), 0);

  VideoAds::show("rewardedVideo");
  // A second call while the card is up adds neither a card nor a second completion.
  VideoAds::show("rewardedVideo");
  EXPECT_EQ(application.stage.numChildren(), 1);
  EXPECT_NE(application.stage.hitTest({1, 1}), nullptr);
  // Three seconds are 180 frames at 60 a second. After 179 the ad must still run; the three
  // further steps leave a little room for the frame in which it ends.
  for (int frame = 0; frame < 179; ++frame) application.step();
  EXPECT_EQ(completed, 0);
  for (int frame = 0; frame < 3; ++frame) application.step();
  EXPECT_EQ(completed, 1);
  EXPECT_EQ(application.stage.numChildren(), 0);
  EXPECT_TRUE(VideoAds::isReady("rewardedVideo"));
  // Leaves a card on the stage when the application is destroyed, which must work without the ad
  // having been completed.
  VideoAds::show("rewardedVideo");  // the game may end meanwhile
}
