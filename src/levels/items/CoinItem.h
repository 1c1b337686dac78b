#pragma once

#include <string_view>

#include "levels/items/Item.h"

// It stays where it is put, and spins in step with all others of its room.
class SpinningItem : public Item {
 public:
  void update() override {}
  void updateScreenPosition(const ScreenCamera& camera) override;

 protected:
  SpinningItem(Level& level, double x, double y, std::unique_ptr<GameSprite> picture);

  virtual bool spins() const { return sprite->frame == kStand; }
  void sparkle(std::string_view color);
};

// It is gone as soon as it is touched.
class CoinItem : public SpinningItem {
 public:
  CoinItem(Level& level, double x, double y);

  bool IS_FROZEN = false;  // in ice it neither spins nor can be taken

  void postInit() override;
  void checkEntitiesCollision() override;
  void unfreeze() { IS_FROZEN = false; }
  void fakeCollected();  // somebody else takes it: it counts nothing, and is back with the room

 protected:
  void collectedAnimation() override;
  bool spins() const override { return !IS_FROZEN; }
};
