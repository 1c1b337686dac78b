#pragma once

#include <map>
#include <set>
#include <string>

#include "platform/Signal.h"

// Achievements and leaderboards. This machine has no client for them, so they are kept in a file beside the
// save, and a view that is to be shown counts as closed at once. Every answer comes between frames.
struct GamesService {
  static bool supported() { return true; }

  static bool isSignedIn();
  static void signIn();
  static void signOut();
  static inline Signal<> signInSucceeded, signInFailed, signedOut;

  static void unlockAchievement(const std::string& id);
  static void submitScore(const std::string& leaderboard, int seconds);  // the shortest time counts
  static const std::set<std::string>& achievements();
  static const std::map<std::string, int>& scores();

  static void showAchievements();
  static void showLeaderboards();
  static inline Signal<> achievementsClosed, leaderboardsClosed;
};
