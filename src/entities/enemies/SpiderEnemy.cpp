/*
 * Runs a ring of four states: wait above, drop, wait below, climb. The moves belong to dash_
 * alone, since the usual integration is overridden to do nothing, so neither gravity nor tiles can
 * disturb them. The web is drawn from the original position down to wherever the dash has brought
 * the body.
 */
#include "entities/enemies/SpiderEnemy.h"

#include "levels/cameras/ScreenCamera.h"
#include "sprites/enemies/CaveEnemySprites.h"

namespace {
using Look = SpiderEnemySprite;
constexpr EnemyBody kBody{.contact = {-6.5, -6.5, 14, 13}, .tiles = {0, 3, 16, 10}, .energyAfterReset = 2};
constexpr int kWaitsFor = 60;
constexpr double kSecondsPerTile = 0.25;
}  // namespace

SpiderEnemy::SpiderEnemy(Level& level, double x, double y, int rangeInTiles, bool startsFromTop)
    : Enemy(level, x, y, LEFT) {
  appear(std::make_unique<Look>(), kBody);
  const Point top{x, y}, bottom{x, y + rangeInTiles * Utils::TILE_HEIGHT - 8};
  // The time grows with the distance, so the average speed is the same for each range: 4 tiles
  // take one second.
  const double seconds = rangeInTiles * kSecondsPerTile;

  state(IS_STANDING_UP_STATE, Look::stand).lasts(kWaitsFor).then(IS_GOING_DOWN_STATE);
  state(IS_GOING_DOWN_STATE, Look::move)
      .enter([=, this] { dash_.begin(bottom, seconds, Easings::easeOutQuad); })
      .follows(dash_)
      .then(IS_STANDING_DOWN_STATE);
  state(IS_STANDING_DOWN_STATE, Look::stand).lasts(kWaitsFor).then(IS_GOING_UP_STATE);
  state(IS_GOING_UP_STATE, Look::move)
      .enter([=, this] { dash_.begin(top, seconds); })
      .follows(dash_)
      .then(IS_STANDING_UP_STATE);
  knockOutState(Look::hurt).blinksOut();
  start(startsFromTop ? IS_STANDING_UP_STATE : IS_STANDING_DOWN_STATE);

  spider_web_base.pivotX = 4, spider_web_body.pivotX = 2;
  addPart(spider_web_base, Utils::topWorld);
  addPart(spider_web_body, Utils::topWorld);
}

void SpiderEnemy::updateState() {
  // Kept before the update, so that it holds the height from before this update's move.
  oldYPos = yPos;
  Enemy::updateState();
}

void SpiderEnemy::updateScreenPosition(const ScreenCamera& camera) {
  Enemy::updateScreenPosition(camera);
  const Point anchor = camera.place(originalXPos, originalYPos);
  spider_web_base.moveTo(anchor.x, anchor.y - 9);
  spider_web_body.moveTo(anchor.x, anchor.y - 6);
  // Length in whole pixels over the picture's height: 34.6 below the start gives 32. The lower
  // bound of 0 keeps the thread from turning upside down near the top.
  spider_web_body.scaleY =
      std::max(0.0, std::floor(yPos - originalYPos - 2)) / spider_web_body.picture.height;
  // The web blinks along with the body only in the hit state.
  spider_web_base.visible = spider_web_body.visible = sprite->visible || !is(IS_HIT_STATE);
}
