#include "Story.h"

#include <numeric>

#include "entities/Hero.h"
#include "entities/enemies/BossEnemy.h"
#include "entities/enemies/EnemiesManager.h"
#include "entities/enemies/GiantEnemy.h"
#include "levels/Level.h"
#include "levels/collisions/CollisionsManager.h"
#include "levels/collisions/CraneCollision.h"
#include "levels/collisions/GateCollision.h"
#include "levels/collisions/IceBlockCollisions.h"
#include "levels/collisions/LeverCollisions.h"
#include "levels/decorations/BlowableDecorations.h"
#include "levels/decorations/DecorationsManager.h"
#include "levels/items/ButterflyItem.h"
#include "levels/items/ItemsManager.h"

size_t storyOf(const Level& level) {
  size_t story = 0;
  const auto add = [&](size_t number) { story = story * 1000003 + number; };
  add(Utils::LEVEL_LOCAL_PROGRESSION);
  add(std::accumulate(Utils::Slot.gameProgression.begin(), Utils::Slot.gameProgression.end(), 0));
  for (const LeverCollision& lever : level.collisionsManager->collisions.of<LeverCollision>())
    add(lever.IS_ON);
  for (const GateCollision& gate : level.collisionsManager->collisions.of<GateCollision>())
    add(gate.is(IS_OPEN_STATE));
  add(level.hero->isInsideVehicle());
  add(ButterflyItem::CAUGHT_COUNTER);
  // What was added since the room began: rewards, butterflies.
  add(level.itemsManager->items.size());
  for (const GiantEnemy& giant : level.enemiesManager->enemies.of<GiantEnemy>()) add(giant.is(IS_HURT_STATE));
  for (const CraneCollision& crane : level.collisionsManager->collisions.of<CraneCollision>())
    add(crane.is(IS_EXPLODING_STATE, IS_DESTROYED_STATE));
  // Ice that melts opens a way. A castle without a coin is there to be left standing.
  int blocks = 0, castles = 0;
  for ([[maybe_unused]] const auto& block : level.collisionsManager->collisions.of<IceBlockCollision>())
    ++blocks;
  for (const SandCastleDecoration& castle : level.decorationsManager->decorations.of<SandCastleDecoration>())
    castles += !castle.HAS_COIN && !castle.isBlown;
  add(blocks), add(castles);
  // In a fight the cat gets on by lasting.
  for (const Enemy& enemy : level.enemiesManager->enemies) {
    const auto* boss = dynamic_cast<const BossEnemy*>(&enemy);
    if (boss ? !boss->is(IS_OUTSIDE_SCREEN_STATE) : enemy.fearsBigSnowballs()) add(level.level_tick / 120);
    if (boss) add(boss->HITS_AMOUNT);
  }
  return story;
}
