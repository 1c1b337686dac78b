#pragma once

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
  static bool isUnlocked(const std::string& id);
  static void submitScore(const std::string& leaderboard, int seconds);
  static int score(const std::string& leaderboard);  // the shortest time; 0 for none

  static void showAchievements();
  static void showLeaderboards();
  static inline Signal<> achievementsClosed, leaderboardsClosed;
};
