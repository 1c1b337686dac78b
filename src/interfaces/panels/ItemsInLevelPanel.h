#pragma once

#include "game_utils/StateMachine.h"
#include "interfaces/TimedMove.h"
#include "interfaces/panels/ItemRow.h"

// The row of the level's special items. It waits above the screen and comes down for a moment whenever the
// player finds one that is new.
class ItemsInLevelPanel : public ItemRow {
 public:
  explicit ItemsInLevelPanel(int width);
  void update();

  StateMachine stateMachine;

 private:
  void lookForNewItems();
  void slide(int from, int to);
  void gottenAnimation(int slot);

  int ITEMS_IN_POSITION;  // as far above the edge it is out of sight
  int oldPlayerItems = Utils::PlayerItems;
  int item_index = 0;
  int counter_ = 0;  // frames in this state
  TimedMove slide_{0.25};
};
