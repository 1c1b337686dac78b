// Rooms are built to these measures: assets/rooms/README.md has them as a table.
#include "game_utils/LevelItems.h"
#include "support/HeroRoom.h"

namespace {
struct ReachTest : testing::Test, HeroRoom {
  static constexpr int kLedge = 9, kEdge = 12;  // the row that the cat runs on, and the first column beyond

  void build(int code, const Rectangle& cells) {
    fill(0, {0, 0, 40, 15});
    fill(code, cells);
  }

  // Onto a thin floor, which offers nothing to cling to.
  int widestGap(int rowsLower) {
    for (int gap = 1;; ++gap) {
      build(2, {double(kEdge + gap), double(kLedge + rowsLower), 40, 1});
      fill(1, {0, kLedge, kEdge, 1});
      for (double start = 64; start < 67.5; start += 0.5) {  // wherever the last step falls
        place(start, (kLedge - 1) * 16);
        doubleTap(right);
        holdUntil(IS_FALLING_RUNNING_STATE, right);
        holdUntil(IS_RUNNING_STATE, right);
        if (hero->yPos != (kLedge + rowsLower - 1) * 16) return gap - 1;
      }
    }
  }

  int highestWall(int code) {
    for (int rows = 1;; ++rows) {
      build(code, {kEdge, 15.0 - rows, 28, double(rows)});
      place(128);
      hold(right, 150);
      if (hero->xPos < kEdge * 16) return rows - 1;
    }
  }
};

TEST_F(ReachTest, IsWhatTheRoomsCountOn) {
  using Measures =
      std::vector<int>;  // gaps: a row higher, level, one to three rows lower; with the feather; walls
  const Measures grey = {6, 7, 7, 8, 9, 11, 12, 14, 15, 6, 2}, big = {4, 5, 6, 6, 7, 9, 10, 11, 12, 3, 2},
                 others = {6, 7, 7, 8, 9, 11, 12, 14, 15, 3, 2};
  for (int cat = 0; cat < 6; ++cat) {
    changeCat(cat);
    Measures measures;
    for (const int rowsLower : {-1, 0, 1, 2, 3}) measures.push_back(widestGap(rowsLower));
    equipItem(LevelItems::ITEM_FEATHER);
    for (const int rowsLower : {0, 1, 2, 3}) measures.push_back(widestGap(rowsLower));
    equipItem(0);
    for (const int code : {1, 13}) measures.push_back(highestWall(code));
    EXPECT_EQ(measures, cat == 0 ? grey : cat == 1 ? big : others) << "cat " << cat;
  }
}
}  // namespace
