#include "levels/collisions/IceBlockCollisions.h"

#include "SoundSystem.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/Chance.h"
#include "game_utils/LevelItems.h"
#include "levels/Level.h"
#include "levels/items/CoinItem.h"
#include "levels/items/ItemsManager.h"
#include "sprites/collisions/BlockCollisionSprites.h"

static constexpr int kMeltFrames = 40, kBlink = 6, kShown = 4;

BigIceBlockCollision::BigIceBlockCollision(Level& level, double x, double y)
    : IceBlockCollision(level, x, y, kBig, std::make_unique<BigIceBlockCollisionSprite>()) {}

SmallIceBlockCollision::SmallIceBlockCollision(Level& level, double x, double y)
    : IceBlockCollision(level, x, y, kSmall, std::make_unique<SmallIceBlockCollisionSprite>()) {}

void IceBlockCollision::checkEntitiesCollision() {
  if (LevelItems::IsEquipped(LevelItems::ITEM_FIRE) && touchesHero()) melt();
}

void IceBlockCollision::melt() {
  if (IS_MELTING) return;
  IS_MELTING = true;
  SoundSystem::PlaySound("ice_melt");
}

void IceBlockCollision::update() {
  if (!IS_MELTING) return;
  if (counter3-- < 0) steam();
  sprite->visible = ++counter1 % kBlink < kShown;
  if (counter1 == kMeltFrames) vanish();
}

void IceBlockCollision::steam() {
  const double x = xPos + Chance::between(0, WIDTH), y = yPos + Chance::between(0, HEIGHT);
  const double phase = Chance::phase();
  Particle& puff =
      level.topParticlesManager->pushBackParticle(VaporParticleSprite, x, y, 0, 0, 1, Moves::Sway{phase});
  puff.clip().gotoAndStop(Chance::oneOf({1, 2}));
  counter3 = (isBig() ? 10 : 15) + Chance::between(0, 10);
}

// Bells notice by themselves that their cell is free.
void IceBlockCollision::vanish() {
  dead = true;
  clearTileValue();
  const Rectangle thawed = isBig() ? Rectangle{xPos, yPos, WIDTH, HEIGHT} : getAABB();
  for (CoinItem& coin : level.itemsManager->items.of<CoinItem>())
    if (thawed.intersects(coin.getAABB())) coin.unfreeze();
}

// A glint sweeps over the blocks as the view moves.
void IceBlockCollision::updateScreenPosition(const ScreenCamera& camera) {
  BlockCollision::updateScreenPosition(camera);
  sprite->gfxHandleClip().gotoAndStop(std::abs(static_cast<int>(sprite->x + sprite->y) % 128) / 8 + 1);
}
