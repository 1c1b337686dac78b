/*
 * Shows a breathing enemy that stays where it was placed, since its movement step is empty; a
 * knockout is the one other state.
 */
#include "entities/enemies/SeaUrchinEnemy.h"

#include "sprites/enemies/SeaEnemySprites.h"

namespace {
using Look = SeaUrchinEnemySprite;
constexpr EnemyBody kBody{
    .size = {0, 0}, .contact = {-6.5, -9.5, 12, 19}, .tiles = {0, 3, 16, 10}, .screenInset = 0};
}  // namespace

SeaUrchinEnemy::SeaUrchinEnemy(Level& level, double x, double y, int direction, int topDown, int ai)
    : Enemy(level, x, y, direction, ai) {
  appear(std::make_unique<Look>(), kBody);
  Utils::topWorld->addChild(*sprite);
  sprite->gfxHandle().scaleY = topDown == 1 ? -1 : 1;
  // Those with a marker breathe out while the others breathe in.
  state(IS_STANDING_STATE, Look::stand).enter([this] { shownClip().gotoAndPlay(1 + ai_index); });
  knockOutState(Look::hurt);
  start(IS_STANDING_STATE, NO_STATE);
}
