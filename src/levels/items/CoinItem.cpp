#include "levels/items/CoinItem.h"

#include "SoundSystem.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/LevelItems.h"
#include "levels/Level.h"
#include "levels/TileCode.h"
#include "levels/items/ItemsManager.h"
#include "sprites/items/ItemSprites.h"

SpinningItem::SpinningItem(Level& level, double x, double y, std::unique_ptr<GameSprite> picture)
    : Item(level, x, y) {
  aabb = {3, 2, 10, 17};
  stand(std::move(picture));
}

void SpinningItem::updateScreenPosition(const ScreenCamera& camera) {
  Item::updateScreenPosition(camera);
  if (spins()) sprite->gfxHandleClip().gotoAndStop(level.itemsManager->coin_frame + 1);
}

void SpinningItem::sparkle(std::string_view color) {
  level.particlesManager->itemSparkles(color, aabb.x + aabb.width / 2, aabb.y + aabb.height / 2, -1, this);
}

CoinItem::CoinItem(Level& level, double x, double y)
    : SpinningItem(level, x, y, std::make_unique<CoinItemSprite>()) {}

void CoinItem::postInit() {
  IS_FROZEN = tileBehind() == TileCode::ice;
  if (IS_FROZEN) sprite->gfxHandleClip().gotoAndStop(1);
}

void CoinItem::checkEntitiesCollision() {
  if (!IS_FROZEN && !dead) Item::checkEntitiesCollision();
}

void CoinItem::collectedAnimation() {
  Utils::AddCoins(LevelItems::IsEquipped(LevelItems::ITEM_GENIES_LAMP) ? 2 : 1);
  fakeCollected();
}

void CoinItem::fakeCollected() {
  SoundSystem::PlaySound("coin");
  sparkle("yellow");
  dead = true;
}
