#pragma once

#include <string_view>

struct AchievementsManager {
  // Unlocks an achievement by the game's own name for it, as soon as all of it is reached. Names that the
  // games service does not know are ignored.
  static void SubmitAchievement(std::string_view name, double percent = 100);
};
