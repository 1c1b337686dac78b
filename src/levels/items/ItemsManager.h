#pragma once

#include "levels/ObjectList.h"
#include "levels/items/Item.h"

// What can be collected in a room.
class ItemsManager {
 public:
  explicit ItemsManager(Level& level);
  ~ItemsManager() { items.removeAll(); }

  ObjectList<Item> items;
  int coin_frame = 0;  // of all coins, from 0

  // The room's places in Utils::LEVEL_ITEMS go to its item markers and then to the coins of its circles. The
  // last one is kept for a reward.
  static inline int start_index = 0;     // the next one
  static std::optional<int> nextSlot();  // none when its item has been taken in this run
  static int rewardSlot() { return (Utils::CurrentSubLevel + 1) * Utils::ITEMS_PER_LEVEL - 1; }

  void add(Item& item);  // in the middle of play: it is seen at once
  // What somebody gives lies in the reward's place: it can be taken once in a run.
  void leaveReward(Item& item);
  void offerReward(Item& item);  // the same, with a hop
  static bool isRewardTaken() { return Utils::LEVEL_ITEMS[rewardSlot()]; }
  void createButterflies();

  void postInit();
  void update();
  void updateFreeze();
  void updateScreenPositions(const ScreenCamera& camera);

 private:
  Level& level_;
  int coin_frame_counter = 0;
};
