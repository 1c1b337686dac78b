#pragma once

#include <deque>

#include "interfaces/texts/GameText.h"
#include "sprites/GameSprite.h"

// Small panels that show how much of something the player owns.

// The coin and the number of coins.
class CoinsPanel : public Container {
 public:
  CoinsPanel();
  void updateAmount();

  static constexpr int HEIGHT = 16;
  int WIDTH;

 private:
  Image coinImage{"coin_icon_1"_hud};
  GameText coinText;
};

// An item and its number, around the origin.
class SingleItemPanel : public Container {
 public:
  explicit SingleItemPanel(int itemIndex);

 private:
  std::unique_ptr<GameSprite> itemSprite;
  GameText itemText;
};

// The bells, in the corner of the map.
class MapItemsPanel : public Container {
 public:
  MapItemsPanel();

 private:
  Image bellImage{"bell_map_icon"_hud};
  std::deque<Image> digits;
};

// The balloon over Kuro: how many of the coins that he asks for are there.
class KuroCoinsPanel : public Container {
 public:
  KuroCoinsPanel();
  void update();

 private:
  Image balloon{"empty_large_balloon"_hud};
  GameText text{"", GameText::TYPE_SMALL_DARK, {.coin = true}};
  int last_coin_value = -1;
};
