#include "interfaces/panels/CounterPanels.h"

#include "game_utils/LevelItems.h"

namespace {
constexpr int kKurosPrice = 500;
constexpr int kDigitAdvances[] = {14, 11, 14, 14, 14, 14, 14, 13, 14, 14};

int owned(int item) { return std::max<int>(Utils::Slot.playerInventory[item], 0); }

std::string withZeros(int number, size_t digits) {
  const std::string text = std::to_string(number);
  return std::string(digits - std::min(digits, text.size()), '0') + text;
}
}  // namespace

CoinsPanel::CoinsPanel()
    : coinText(std::to_string(owned(LevelItems::ITEM_COIN)), GameText::TYPE_SMALL_WHITE) {
  coinText.moveTo(coinImage.width() + 4, int(coinImage.height() - coinText.HEIGHT) / 2);
  addChild(coinImage);
  addChild(coinText);
  WIDTH = 17 + coinText.WIDTH;
}

void CoinsPanel::updateAmount() {
  coinText.updateText(std::to_string(owned(LevelItems::ITEM_COIN)));
  WIDTH = 15 + coinText.WIDTH;
}

SingleItemPanel::SingleItemPanel(int itemIndex)
    : itemSprite(LevelItems::GetItemSprite(itemIndex)), itemText(withZeros(owned(itemIndex), 2)) {
  itemSprite->gotoAndStop(3);
  itemSprite->updateScreenPosition();
  itemSprite->x = 16 - (36 + itemText.WIDTH) / 2;
  itemText.moveTo(itemSprite->x + int(itemSprite->width() / 2 + 4), -itemText.HEIGHT / 2);
  addChild(*itemSprite);
  addChild(itemText);
}

MapItemsPanel::MapItemsPanel() {
  touchable = false;
  addChild(bellImage);
  int pen = 20;
  for (const char character : withZeros(owned(LevelItems::ITEM_BELL), 2)) {
    const int digit = character - '0';
    addChild(digits.emplace_back("map_digit_{0..9}"_hud(digit)));
    digits.back().moveTo(pen, 1);
    pen += kDigitAdvances[digit];
  }
}

KuroCoinsPanel::KuroCoinsPanel() {
  touchable = false;
  addChild(balloon);
  addChild(text);
  text.moveTo(30, 5);
  update();
}

void KuroCoinsPanel::update() {
  const int coins = std::min(owned(LevelItems::ITEM_COIN), kKurosPrice);
  if (coins == last_coin_value) return;
  last_coin_value = coins;
  text.updateText(withZeros(coins, 3) + "/" + std::to_string(kKurosPrice));
  text.pivotX = text.WIDTH / 2;
}
