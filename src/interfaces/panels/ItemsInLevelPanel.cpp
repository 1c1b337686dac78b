#include "interfaces/panels/ItemsInLevelPanel.h"

#include "SoundSystem.h"
#include "game_utils/LevelItems.h"

namespace {
constexpr int kDelayFrames = 31, kShowFrames = 93;
}  // namespace

ItemsInLevelPanel::ItemsInLevelPanel(int width) : ItemRow(spacingAcross(width)) {
  showItemsOfThisRun();
  ITEMS_IN_POSITION = height() * 0.5 + 4;

  const auto begin = [this] { counter_ = 0, slide_.restart(); };
  stateMachine = {{{IS_OUTSIDE_STATE, ITEM_COLLECTED_ACTION, IS_GETTING_IN_STATE},
                   {IS_GETTING_IN_STATE, END_ACTION, SHOW_ITEM_STATE},
                   {SHOW_ITEM_STATE, END_ACTION, IS_GETTING_OUT_STATE},
                   {IS_GETTING_OUT_STATE, END_ACTION, IS_OUTSIDE_STATE}},
                  {{IS_OUTSIDE_STATE, [this] { y = -ITEMS_IN_POSITION; }},
                   {IS_GETTING_IN_STATE, begin},
                   {SHOW_ITEM_STATE, begin},
                   {IS_GETTING_OUT_STATE, begin}}};
  stateMachine.setState(IS_OUTSIDE_STATE);
}

void ItemsInLevelPanel::update() {
  lookForNewItems();
  switch (stateMachine.currentState) {
    case IS_GETTING_IN_STATE:
      if (++counter_ > kDelayFrames) slide(-ITEMS_IN_POSITION, ITEMS_IN_POSITION);
      break;
    case SHOW_ITEM_STATE:
      if (++counter_ == 1) gottenAnimation(item_index);
      if (counter_ == kShowFrames) stateMachine.performAction(END_ACTION);
      break;
    case IS_GETTING_OUT_STATE: slide(ITEMS_IN_POSITION, -ITEMS_IN_POSITION); break;
    default: break;
  }
}

void ItemsInLevelPanel::lookForNewItems() {
  for (size_t slot = 0; slot < itemsSprite.size(); ++slot) {
    const int bit = 1 << slot;
    if (!((Utils::PlayerItems ^ oldPlayerItems) & bit) || LevelItems::HasItemBeenGot(slot)) continue;
    item_index = slot;
    oldPlayerItems ^= bit;
    stateMachine.performAction(ITEM_COLLECTED_ACTION);
  }
}

void ItemsInLevelPanel::slide(int from, int to) {
  const bool isOver = slide_.advance();
  y = int(slide_.between(from, to, Easings::easeOutSine));
  if (isOver) stateMachine.performAction(END_ACTION);
}

void ItemsInLevelPanel::gottenAnimation(int slot) {
  SoundSystem::PlaySound("hud_item_collected");
  show(slot, beingTaken);
  itemsSprite[slot]->gfxHandleClip().gotoAndPlay(1);
}
