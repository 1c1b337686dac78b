#include "levels/items/SpecialItems.h"

#include "sprites/items/ItemSprites.h"

template <class Plain, class Invisible>
static std::unique_ptr<GameSprite> lookOf(const Item& item) {
  if (item.got_already) return std::make_unique<Invisible>();
  return std::make_unique<Plain>();
}

BellItem::BellItem(Level& level, double x, double y, int index, double forcedMaxY)
    : Item(level, x, y, index), forced_max_y_pos(forcedMaxY) {
  stateMachine.setRule(IS_FROZEN_STATE, END_ACTION, IS_STANDING_STATE);
  stateMachine.setFunctionToState(IS_FROZEN_STATE, [this] { sprite->gfxHandleClip().gotoAndStop(1); });
  stand(lookOf<BellItemSprite, BellInvisibleItemSprite>(*this));
}

void BellItem::postInit() {
  if (tileBehind() != 0) stateMachine.setState(IS_FROZEN_STATE);
}

void BellItem::update() {
  Item::update();
  if (is(IS_FROZEN_STATE) && tileBehind() == 0) stateMachine.performAction(END_ACTION);
  if (forced_max_y_pos > 0) yPos = std::min(yPos, forced_max_y_pos);
}

KeyItem::KeyItem(Level& level, double x, double y, int index) : Item(level, x, y, index) {
  stand(lookOf<KeyItemSprite, KeyInvisibleItemSprite>(*this));
}

PepperItem::PepperItem(Level& level, double x, double y, int index) : Item(level, x, y, index) {
  stand(lookOf<PepperItemSprite, PepperInvisibleItemSprite>(*this));
}
