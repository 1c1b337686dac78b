#include "interfaces/panels/HudButtonPanels.h"

#include "interfaces/CornerMargin.h"

SoundHudPanel::SoundHudPanel() {
  pauseButton.moveTo(int(Utils::SCREEN_WIDTH * Utils::GFX_INV_SCALE - pauseButton.width() - cornerMargin().x),
                     cornerMargin().y);
  addChild(pauseButton);
}

CatButtonPanel::CatButtonPanel() : additional_y_margin(cornerMargin().y) {
  for (Button* button : {&catButton, &slotButton}) {
    button->moveTo(cornerMargin().x, -catButton.height());
    addChild(*button);
  }
  addChild(itemSprite);
  addChild(hintButton);
  addChild(itemHintSprite);
  itemSprite.visible = hintButton.visible = itemHintSprite.visible = false;
}

void CatButtonPanel::showSlotButton() {
  slotButton.moveTo(cornerMargin().x + 8, 4);
  catButton.x = slotButton.x + slotButton.width();
}
