#include <gtest/gtest.h>

#include "entities/Hero.h"
#include "levels/Level.h"
#include "levels/RoomIds.h"
#include "levels/items/ItemsManager.h"
#include "platform/Stage.h"
#include "play/Play.h"

namespace {
// In the real game, with each cat in turn.
TEST(TerrainRooms, CanBeWalkedInto) {
  const struct {
    const char* room;
    int start;
    double reaches;  // in cells
  } walks[] = {{"TestItems", 0, 30}, {"TestPlatforms", 0, 25}, {"TestPlatforms", 3, 72},
               {"TestRiver", 1, 40}, {"TestBlocks", 1, 34},    {"TestMachines", 0, 10}};
  Play play;
  for (int cat = 0; const auto& [room, start, reaches] : walks) {
    play.enterRoom(room, start);
    play.frames(150);
    play.changeCat(cat++);
    play.hold(Key::right);
    for (int frame = 0; frame < 600 && play.room()->hero->xPos < reaches * 16; ++frame) play.frames(1);
    play.release(Key::right);
    EXPECT_GE(play.room()->hero->xPos, reaches * 16) << room << ": " << play.state();
  }
}

// With more, taking a coin would take away the room's reward, or an item of the next room.
TEST(StoryRooms, HaveNoMoreItemsThanTheRunRemembers) {
  constexpr int kIds = 1000;
  Play play;
  for (int room = 0; room < kIds; ++room) {
    if (RoomIds::levelOf(room) == 0) continue;
    play.enterRoom(room);
    EXPECT_LE(ItemsManager::start_index, ItemsManager::rewardSlot()) << "room " << room;
  }
}
}  // namespace
