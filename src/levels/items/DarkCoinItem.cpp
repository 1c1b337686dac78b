#include "levels/items/DarkCoinItem.h"

#include "SoundSystem.h"
#include "sprites/items/ItemSprites.h"

static constexpr int kFramesAloft = 30;

DarkCoinItem::DarkCoinItem(Level& level, double x, double y)
    : SpinningItem(level, x, y, std::make_unique<DarkCoinItemSprite>()) {}

void DarkCoinItem::collectedAnimation() {
  SoundSystem::PlaySound("red_coin");
  Utils::AddCoins(1);
  sparkle("red");
  play(kTaken);
}

void DarkCoinItem::update() {
  if (is(IS_COLLECTED_STATE) && rise(kTaken) && ++counter_2 == kFramesAloft) pop(isInsideSoundScreen(), 8);
}
