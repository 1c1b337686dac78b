/*
 * Unlocks each achievement in Settings whose name matches, provided that percent is at least 100
 * and a games service is supported.
 */
#include "game_utils/AchievementsManager.h"

#include "Settings.h"
#include "platform/GamesService.h"

void AchievementsManager::SubmitAchievement(std::string_view name, double percent) {
  if (percent < 100 || !GamesService::supported()) return;
  for (const auto& achievement : Settings::achievements)
    if (achievement.name == name) GamesService::unlockAchievement(achievement.id);
}
