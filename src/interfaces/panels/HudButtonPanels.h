#pragma once

#include "interfaces/ScreenLayer.h"
#include "platform/Button.h"
#include "sprites/hud/HudSprites.h"

// The buttons that hang from the upper edge of a room. SoundHud moves them and listens to them.

// The right corner.
struct SoundHudPanel : ScreenLayer {
  SoundHudPanel();
  Button pauseButton{"pauseButton1"_hud, "pauseButton2"_hud};
};

// The left corner: the cats, the pocket with the helper in it, and a balloon that hints at another helper.
struct CatButtonPanel : ScreenLayer {
  CatButtonPanel();
  void showSlotButton();  // the pocket takes the corner, and the cat button moves aside

  const int additional_y_margin;  // of buttons that are in sight
  Button catButton{"catButton1"_hud, "catButton2"_hud};
  Button slotButton{"itemSlotButton1"_hud, "itemSlotButton2"_hud};
  Button hintButton{"hud_item_hint_balloon"_hud, "hud_item_hint_balloon"_hud};
  ItemSmallIconHudSprite itemSprite, itemHintSprite;
};
