/*
 * Checks name patterns: number ranges take the value itself, padded like their bounds, and word
 * lists take a position counted from 1.
 */
#include "game_utils/Name.h"

#include <gtest/gtest.h>

#include "StringsManager.h"

TEST(Name, FillsItsRangesAndLists) {
  EXPECT_EQ("plain"_text.text(), "plain");
  EXPECT_EQ("level_name_{1..24,251..253}"_text(252).text(), "level_name_252");
  EXPECT_EQ("door_{01..12}_side_{1..2}"_text(7, 2).text(), "door_07_side_2");
  EXPECT_EQ("{hero,moonCat}{Fall,Swim,Climb}Anim_"_text(2, 3).text(), "moonCatClimbAnim_");
}
