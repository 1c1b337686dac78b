#include "interfaces/panels/HudButtonPanels.h"

namespace {
int sideMargin() { return Utils::IS_IPHONE_X ? 16 : -4; }
int topMargin() { return Utils::IS_IPHONE_X ? -2 : -3; }
}  // namespace

SoundHudPanel::SoundHudPanel() {
  pauseButton.moveTo(int(Utils::SCREEN_WIDTH * Utils::GFX_INV_SCALE - pauseButton.width() - sideMargin()),
                     topMargin());
  addChild(pauseButton);
}

CatButtonPanel::CatButtonPanel() : additional_y_margin(topMargin()) {
  for (Button* button : {&catButton, &slotButton}) {
    button->moveTo(sideMargin(), -catButton.height());
    addChild(*button);
  }
  addChild(itemSprite);
  addChild(hintButton);
  addChild(itemHintSprite);
  itemSprite.visible = hintButton.visible = itemHintSprite.visible = false;
}

void CatButtonPanel::showSlotButton() {
  slotButton.moveTo(sideMargin() + 8, 4);
  catButton.x = slotButton.x + slotButton.width();
}
