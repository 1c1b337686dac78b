/*
 * A crane load that alternates between drops and moves along its path, or hangs until another
 * object orders a drop. It adds its waiting and moving states to the cycle of CraneCollision and
 * leaves the rest to it. A separate solid area follows the load; postInit() creates it, and both
 * update() and reset() rely on it.
 */
#include "levels/collisions/CraneBoulderCollision.h"

#include "entities/Hero.h"
#include "levels/Level.h"
#include "levels/collisions/CollisionsManager.h"
#include "levels/collisions/FullAreaCollision.h"
#include "sprites/particles/ParticleSprites.h"

namespace {
constexpr CraneKind kBoulder{.load = "craneBoulderCollisionSpriteAnim_"_sprite,
                             .size = 48,
                             .rest = IS_WAITING_UP_STATE,
                             .fire = FireSmallExplosionParticleSprite,
                             .firstBurst = 7,
                             .burstPeriod = 7,
                             .bursts = 5,
                             .wreckSpeed = 2};
constexpr int kRestingUp = 30;
constexpr double kMovingSpeed = 96;
}  // namespace

CraneBoulderCollision::CraneBoulderCollision(Level& level, double x, double y, int ai)
    : CraneCollision(level, x, y, kBoulder), ai_index(ai) {
  hangLoad();
  findPaths(level.levelMap, {x - 24, y - 24, 96, 96});
  stateMachine.setRule(IS_WAITING_UP_STATE, MOVE_ACTION, IS_MOVING_STATE);
  stateMachine.setRule(IS_MOVING_STATE, END_ACTION, IS_WAITING_UP_STATE);
  stateMachine.setFunctionToState(IS_MOVING_STATE, [this] {
    // The half of the path on which it hangs decides the direction. On a path from 100 to 200 a
    // load at 100 moves by +100, and one at 200 by -100.
    const bool isAtStart = xPos < (path_start_x + path_end_x) / 2;
    startMove(xPos, xPos + (path_end_x - path_start_x) * (isAtStart ? 1 : -1), kMovingSpeed);
  });
  stateMachine.setState(IS_WAITING_UP_STATE);
}

void CraneBoulderCollision::postInit() {
  const Rectangle box = solidBox();
  collisionArea = &level.make<FullAreaCollision>(box.x, box.y, box.width, box.height);
  level.collisionsManager->collisions.push_back(collisionArea);
}

void CraneBoulderCollision::update() {
  if (is(IS_WAITING_UP_STATE)) {
    if (ai_index == 0 && ++counter1 > kRestingUp) {
      perform(movesNext ? MOVE_ACTION : DROP_ACTION);
      // After a drop this becomes true if the path has a length, and after a move false again.
      // Without a path it stays false, and the load only drops.
      movesNext = !movesNext && path_start_x < path_end_x;
    }
  } else if (is(IS_MOVING_STATE)) {
    move(xPos);
  } else {
    CraneCollision::update();
  }
  collisionArea->cover(solidBox());
  // The area is solid only for a hero on foot, and neither for a boss's crane nor for a wreck.
  collisionArea->ENABLED = !AVOID_FULL_COLLISION && !isWrecked() && !level.hero->vehicleCollision;
}

// What is shot stays shot.
void CraneBoulderCollision::reset() {
  if (isWrecked()) return;
  CraneCollision::reset();
  shake_x_shift = 0;
  collisionArea->cover(solidBox());
  stateMachine.setState(IS_WAITING_UP_STATE);
}
