#include "interfaces/panels/ItemsInLevelPanel.h"

#include "SoundSystem.h"
#include "game_utils/LevelItems.h"

namespace {
constexpr int kWaitFrames = 31, kShowFrames = 93;
constexpr int kHidden = 1, kGet = 2, kVisible = 3;  // the faces of an item
}  // namespace

ItemsInLevelPanel::ItemsInLevelPanel(int width) {
  const int spacing = rounded(width * 0.144);
  for (const int item : LevelItems::Items[Utils::CurrentLevel - 1]) {
    const int slot = itemsSprite.size();
    GameSprite& icon = *itemsSprite.emplace_back(LevelItems::GetItemSprite(item));
    icon.gotoAndStop(LevelItems::HasItemBeenGot(slot) || Utils::PlayerItems >> slot & 1 ? kVisible : kHidden);
    icon.updateScreenPosition();
    icon.x = slot * spacing;
    item_container.x = -spacing / 2 * slot;
    item_container.addChild(icon);
  }
  addChild(item_container);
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
      if (++counter_ > kWaitFrames) slide(-ITEMS_IN_POSITION, ITEMS_IN_POSITION);
      break;
    case SHOW_ITEM_STATE:
      if (++counter_ == 1) gottenAnimation(item_index);
      if (counter_ == kShowFrames) stateMachine.performAction(END_ACTION);
      break;
    case IS_GETTING_OUT_STATE: slide(ITEMS_IN_POSITION, -ITEMS_IN_POSITION); break;
    default: break;
  }
  for (const auto& icon : itemsSprite) icon->updateScreenPosition();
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
  itemsSprite[slot]->gotoAndStop(kGet);
  itemsSprite[slot]->gfxHandleClip().gotoAndPlay(1);
}
