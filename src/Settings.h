#pragma once

#include <string_view>

// What a build of the game is given from outside: names and addresses at the services that it talks to.
struct Settings {
  // The storage objects that hold the player's progress. Changing a name starts everybody over.
  static constexpr const char* dataName = "tindera2";
  static constexpr const char* dataName_Android = "tindera2-android";
  static constexpr const char* backupDataName = "tindera2-backup";

  // What the games service calls the game's achievements and the leaderboard of each world.
  struct Achievement {
    std::string_view name;
    const char* id;
  };
  static constexpr Achievement achievements[] = {
      {"BOSS_1", "achievement_boss_1"},     {"BOSS_2", "achievement_boss_2"},
      {"BOSS_3", "achievement_boss_3"},     {"CAT_1", "achievement_cat_1"},
      {"CAT_2", "achievement_cat_2"},       {"CAT_3", "achievement_cat_3"},
      {"SHOVEL", "achievement_shovel"},     {"SECRET_1", "achievement_secret_1"},
      {"SECRET_2", "achievement_secret_2"}, {"SECRET_3", "achievement_secret_3"},
      {"BELLS_1", "achievement_bells"},     {"LOST_KITTENS", "achievement_lost_kittens"},
  };
  static constexpr const char* leaderboards[] = {"leaderboard_world_1", "leaderboard_world_2",
                                                 "leaderboard_world_3"};

  // The game's name at the rewarded-video service.
  static constexpr const char* videoAdsGameId = "tindera2";

  // The maker's service, the game's page in the store and the address for feedback. None of them exists yet,
  // and names below "example" never lead anywhere.
  static constexpr const char* serviceAddress = "https://services.orvane.example";
  static constexpr const char* storePage = "https://store.orvane.example/tindera2";
  static constexpr const char* feedbackAddress = "feedback@orvane.example";
};
