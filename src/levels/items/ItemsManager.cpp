#include "levels/items/ItemsManager.h"

#include "levels/LevelData.h"
#include "levels/ScriptsManager.h"
#include "levels/items/BottleItem.h"
#include "levels/items/DarkCoinItem.h"
#include "levels/items/SpecialItems.h"
#include "levels/scripts/ObjectTable.h"

ItemsManager::ItemsManager(Level& level) : level_(level) {
  start_index = Utils::CurrentSubLevel * Utils::ITEMS_PER_LEVEL;
  for (const GenericScript& record : level.scriptsManager->levelItems) {
    const std::optional<int> slot = nextSlot();
    if (!slot) continue;
    Item* item = itemsScripts.make(level, record);
    item->level_index = slot;
    items.push_back(item);
  }
}

std::optional<int> ItemsManager::nextSlot() {
  const int slot = start_index++;
  return Utils::LEVEL_ITEMS.at(slot) ? std::nullopt : std::optional(slot);
}

void ItemsManager::add(Item& item) {
  item.updateScreenPosition(*level_.camera);
  items.push_back(item);
}

void ItemsManager::leaveReward(Item& item) {
  item.level_index = rewardSlot();
  add(item);
  item.onTop();
}

void ItemsManager::offerReward(Item& item) {
  item.stateMachine.setState(IS_BONUS_STATE);
  leaveReward(item);
}

void ItemsManager::createButterflies() {
  ButterflyItem::CAUGHT_COUNTER = 0;
  for (int number = 0; const Point& place : level_.levelData->butterflyPositions)
    items.push_back(level_.make<ButterflyItem>(place.x, place.y, number++));
}

void ItemsManager::postInit() {
  for (Item& item : items) item.postInit();
}

void ItemsManager::update() {
  if (++coin_frame_counter == 10) coin_frame_counter = 0, coin_frame = (coin_frame + 1) % 4;
  for (Item& item : items) {
    item.update();
    item.checkEntitiesCollision();
    if (item.dead) items.remove(item);
  }
}

void ItemsManager::updateFreeze() {
  for (Item& item : items) item.updateFreeze();
}

void ItemsManager::updateScreenPositions(const ScreenCamera& camera) {
  for (Item& item : items) item.updateScreenPosition(camera);
}
