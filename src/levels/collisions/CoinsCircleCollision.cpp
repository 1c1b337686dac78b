/*
 * Moves a ring of coins about a centre by one shared angle. The coins are made with the ring,
 * which then updates, checks and draws them itself. A coin's index fixes its place in the ring, so
 * the others keep their spacing when one is missing.
 */
#include "levels/collisions/CoinsCircleCollision.h"

#include "levels/Level.h"
#include "levels/items/DarkCoinItem.h"
#include "levels/items/ItemsManager.h"

static constexpr double kCirclingSpeed = 0.015;

// The number of coins follows the radius: 40 gives 10.
CoinsCircleCollision::CoinsCircleCollision(Level& level, double x, double y, double radius, bool red)
    : Collision(level, x, y), count(rounded(radius / 4)) {
  WIDTH = radius;
  for (int i = 0; i < count; ++i) {
    Item* coin = nullptr;
    if (const std::optional<int> slot = ItemsManager::nextSlot()) {
      const Point place = placeOf(i);
      if (red && i == 0)
        coin = &level.make<DarkCoinItem>(place.x, place.y);
      else
        coin = &level.make<CoinItem>(place.x, place.y);
      coin->level_index = slot;
    }
    // Without a free slot a null goes in, which keeps index and angle in step.
    coins.push_back(coin);
  }
}

void CoinsCircleCollision::destroy() {
  coins.removeAll();
  Collision::destroy();
}

Point CoinsCircleCollision::placeOf(int coin) const {
  const double angle = coin * kTurn / count + sinCounter1;
  return {xPos + std::sin(angle) * WIDTH, yPos + std::cos(angle) * WIDTH};
}

void CoinsCircleCollision::update() {
  // The wrap keeps the angle from 0 up to a full turn, however long the level runs.
  sinCounter1 -= kCirclingSpeed;
  if (sinCounter1 < 0) sinCounter1 += kTurn;
  for (int i = 0; i < count; ++i) {
    Item* coin = coins[i];
    if (!coin) continue;
    coin->update();
    const Point place = placeOf(i);
    // Set after the coin's own update, so the ring has the last word on its place. Half the size
    // is taken off to centre it there.
    coin->xPos = place.x - coin->WIDTH / 2, coin->yPos = place.y - coin->HEIGHT / 2;
  }
}

void CoinsCircleCollision::checkEntitiesCollision() {
  for (Item& coin : coins) {
    coin.checkEntitiesCollision();
    if (coin.dead) coins.remove(coin);
  }
}

void CoinsCircleCollision::updateScreenPosition(const ScreenCamera& camera) {
  for (Item& coin : coins) coin.updateScreenPosition(camera);
}
