/*
 * Crawls like its base class and sets flames on the ground that it passes. A step of the walking
 * state watches which cell its middle is in, and the last cell and a counter decide when the next
 * flame is due.
 */
#include "entities/enemies/FireFlameEnemy.h"

#include "entities/bullets/BulletsManager.h"
#include "levels/Level.h"
#include "levels/LevelData.h"
#include "sprites/enemies/CrawlerEnemySprites.h"

namespace {
constexpr double kPace = 0.4;
constexpr int kKindlesFor = 10;

// By side: where in its cell a flame stands, and towards which neighbour it needs ground.
constexpr struct {
  Point at;
  int right, down;
} kFlames[] = {{{8, 13}, 0, 1}, {{13, 8}, 1, 0}, {{8, 3}, 0, -1}, {{3, 9}, -1, 0}};
}  // namespace

FireFlameEnemy::FireFlameEnemy(Level& level, double x, double y, int direction, int rotation)
    : CrawlerEnemy(level, x, y, direction, rotation, std::make_unique<FireFlameEnemySprite>(), kPace) {
  state(IS_WALKING_STATE).step([this] { fireFlamesRoutine(); });
  state(IS_HIT_STATE).holds();
  start(IS_WALKING_STATE);
}

void FireFlameEnemy::fireFlamesRoutine() {
  const int column = getTileX(8), row = getTileY(8);
  if (column == last_flame_x_t && row == last_flame_y_t) return;
  // Counts only in a cell that is not yet dealt with, so the flame comes in the eleventh such
  // update.
  if (++flame_wait_counter <= kKindlesFor) return;
  // Noted before the test for ground, so a cell without any is not tried again. The counter then
  // stays full, and the next cell is tried at once.
  last_flame_x_t = column, last_flame_y_t = row;

  const auto& flame = kFlames[SIDE];
  if (level.levelData->getTileValueAt(column + flame.right, row + flame.down) == 0) return;
  const Point at{column * Utils::TILE_WIDTH + flame.at.x, row * Utils::TILE_HEIGHT + flame.at.y};
  level.bulletsManager->pushBackBullet(FireFlameBulletSprite, at.x, at.y).sprite->rotation = angle();
  flame_wait_counter = 0;
}
