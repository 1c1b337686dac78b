#pragma once

// The rooms of the game. Saves hold these numbers, so they never change: a new room takes the next free one.
struct RoomIds {
  // clang-format off
  enum : int {
    LEVEL_1_1_1 = 0, LEVEL_1_1_2, LEVEL_1_1_3, LEVEL_1_1_4, LEVEL_1_1_5 = 111,
    LEVEL_1_2_1 = 4, LEVEL_1_2_2, LEVEL_1_2_3, LEVEL_1_2_4, LEVEL_1_2_5, LEVEL_1_2_6 = 101,
    LEVEL_1_3_1 = 9, LEVEL_1_3_2, LEVEL_1_3_3, LEVEL_1_3_4,
    LEVEL_1_4_1 = 13, LEVEL_1_4_2, LEVEL_1_4_3, LEVEL_1_4_4, LEVEL_1_4_5 = 113,
    LEVEL_1_5_1 = 17, LEVEL_1_5_2, LEVEL_1_5_3, LEVEL_1_5_4 = 102,
    LEVEL_1_6_1 = 20, LEVEL_1_6_2, LEVEL_1_6_3, LEVEL_1_6_4, LEVEL_1_6_5,
    LEVEL_1_7_1 = 25, LEVEL_1_7_2, LEVEL_1_7_3, LEVEL_1_7_4,
    LEVEL_1_8_1 = 29, LEVEL_1_8_2, LEVEL_1_8_3,
    LEVEL_1_SECRET_1 = 114, LEVEL_1_SECRET_2, LEVEL_1_SECRET_3,
    LEVEL_2_1_1 = 32, LEVEL_2_1_2, LEVEL_2_1_3, LEVEL_2_1_4, LEVEL_2_1_5,
    LEVEL_2_2_1 = 37, LEVEL_2_2_2, LEVEL_2_2_3, LEVEL_2_2_4,
    LEVEL_2_3_1 = 41, LEVEL_2_3_2, LEVEL_2_3_3, LEVEL_2_3_4, LEVEL_2_3_5 = 112,
    LEVEL_2_4_1 = 45, LEVEL_2_4_2, LEVEL_2_4_3, LEVEL_2_4_4,
    LEVEL_2_5_1 = 49, LEVEL_2_5_2, LEVEL_2_5_3, LEVEL_2_5_4,
    LEVEL_2_6_1 = 53, LEVEL_2_6_2, LEVEL_2_6_3, LEVEL_2_6_4,
    LEVEL_2_7_1 = 57, LEVEL_2_7_2, LEVEL_2_7_3, LEVEL_2_7_4, LEVEL_2_7_5,
    LEVEL_2_8_1 = 62, LEVEL_2_8_2, LEVEL_2_8_3, LEVEL_2_8_4, LEVEL_2_8_5, LEVEL_2_8_6, LEVEL_2_8_7,
    LEVEL_2_SECRET_1 = 117, LEVEL_2_SECRET_2, LEVEL_2_SECRET_3,
    LEVEL_3_1_1 = 69, LEVEL_3_1_2, LEVEL_3_1_3, LEVEL_3_1_4, LEVEL_3_1_5,
    LEVEL_3_2_1 = 74, LEVEL_3_2_2, LEVEL_3_2_3, LEVEL_3_2_4,
    LEVEL_3_3_1 = 78, LEVEL_3_3_2, LEVEL_3_3_3,
    LEVEL_3_4_1 = 81, LEVEL_3_4_2, LEVEL_3_4_3, LEVEL_3_4_4 = 110,
    LEVEL_3_5_1 = 84, LEVEL_3_5_2, LEVEL_3_5_3, LEVEL_3_5_4, LEVEL_3_5_5, LEVEL_3_5_6,
    LEVEL_3_6_1 = 90, LEVEL_3_6_2, LEVEL_3_6_3, LEVEL_3_6_4,
    LEVEL_3_7_1 = 94, LEVEL_3_7_2, LEVEL_3_7_3, LEVEL_3_7_4, LEVEL_3_7_5,
    LEVEL_3_8_1 = 99, LEVEL_3_8_2, LEVEL_3_8_3 = 103, LEVEL_3_8_4, LEVEL_3_8_5, LEVEL_3_8_6, LEVEL_3_8_7,
    LEVEL_3_8_8, LEVEL_3_8_9,
    LEVEL_3_SECRET_1 = 120, LEVEL_3_SECRET_2, LEVEL_3_SECRET_3, LEVEL_3_SECRET_4,
  };
  // clang-format on

  static int current();  // the room that is played

  // The level that a room belongs to: 1 to 24, 251 to 253 for the secret ones, 0 for none.
  static int levelOf(int room);
  static constexpr int kFirstSecretLevel = 251;
  static bool isSecret(int level) { return level >= kFirstSecretLevel; }
};
