#pragma once

#include <array>

#include "platform/Runtime.h"

// All progress of the player. Lists of 300 go by level number minus one, where nothing else is said.
struct GameSlot {
  using Flags = std::array<bool, 300>;
  using Numbers = std::array<int, 300>;

  // Places in gameVariables.
  static constexpr int VARIABLE_CAT = 0;               // 0 grey, 1 big, 2 water, 3 dark, 4 small, 5 glide
  static constexpr int VARIABLE_MAP = 1;               // where the world map is scrolled to
  static constexpr int VARIABLE_LEVEL = 2;             // the room to build next
  static constexpr int VARIABLE_DOOR = 3;              // through which the hero left the last room
  static constexpr int VARIABLE_HERO_POSITION_ID = 4;  // where the hero enters the next room
  static constexpr int VARIABLE_WORLD_MAP_ID = 5;      // the page of the world map, 0 to 2
  static constexpr int VARIABLE_ITEM_EQUIPPED = 6;     // a helper item, or 0
  static constexpr int VARIABLE_RATE_GAME = 11;        // 1 once the player has rated the game
  static constexpr int VARIABLE_DOUBLE_TAP = 12;       // sensitivity: 0 low, 1 normal, 2 high
  static constexpr int VARIABLE_CROSS_PROMOTION_SLOT = 14;  // the next one to show
  static constexpr int VARIABLE_GAME_SESSIONS = 15;         // starts of the game
  static constexpr int VARIABLE_FREQ_CROSS_PROMOTION = 16;  // starts since the cross-promotion was shown
  static constexpr int VARIABLE_GOOGLE_SIGN_IN = 17;        // 0 never tried, 1 signed in, 2 not signed in
  static constexpr int VARIABLE_RATE_REWARD = 21;           // 1 once the coins for rating were given

  Flags levelUnlocked{};          // the level's button has been revealed on the map
  Flags levelSeqUnlocked{true};   // the level is open
  Flags doorUnlocked{};           // by lock number
  Flags worldUnlocked{};          // by world: its bell gate is open
  Numbers levelTime = noTimes();  // best time in seconds, or -1
  Numbers levelItems{};           // bit i: the level's special item i was taken in a won run
  Flags levelPerfect{};           // won without a hit
  Numbers gameProgression{};      // story steps
  std::array<double, 64> gameVariables{};
  Date gameDate1 = longAgo();  // when the hour of the cross-promotion began
  Date gameDate2 = Runtime::now();
  Date gameDate3 = longAgo();
  std::array<int, 64> playerInventory{};  // counts by item of LevelItems

  bool operator==(const GameSlot&) const = default;

  static Date longAgo();  // 19 December 1986, 01:20 local time

 private:
  static Numbers noTimes();
};
