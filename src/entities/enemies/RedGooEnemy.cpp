/*
 * Repeats a round of standing, hiding, walking and unhiding. A timer ends the stand, a finished
 * clip ends the hiding and the unhiding, and the end of the path ends the walk. A touch hurts
 * while it stands or sinks, but not while it walks or comes up.
 */
#include "entities/enemies/RedGooEnemy.h"

#include "sprites/enemies/SlimeEnemySprites.h"

namespace {
using Look = RedGooEnemySprite;
constexpr EnemyBody kBody{.contact = {2, 0, 12, 11},
                          .tiles = {1, 0, 14, 13},
                          .maxXVel = 2,
                          .screenInset = 0,
                          .fliesInFront = false};
constexpr double kGlide = 1.6;
constexpr int kRestsFor = 62;
}  // namespace

RedGooEnemy::RedGooEnemy(Level& level, double x, double y, int direction) : Enemy(level, x, y, direction) {
  appear(std::make_unique<Look>(), kBody);
  const auto squelch = [this] { playSoundInView("mud"); };
  state(IS_STANDING_STATE, Look::stand).halts().lasts(kRestsFor).then(IS_HIDING_STATE);
  state(IS_HIDING_STATE, Look::hide).enter(squelch).playsOut().then(IS_WALKING_STATE);
  state(IS_WALKING_STATE, Look::walk)
      .harmless()
      .step([this] {
        xVel = kGlide * forward();
        turnAtPathEnds();
      })
      .on(TURN_ACTION, IS_UNHIDING_STATE);
  // Both enter handlers run, and the turn is made here, so the clip already shows it facing back.
  state(IS_UNHIDING_STATE, Look::unhide)
      .harmless()
      .halts()
      .enter(squelch)
      .enter([this] { changeDirection(); })
      .playsOut()
      .then(IS_STANDING_STATE);
  knockOutState(Look::hurt);
  start(IS_STANDING_STATE);
}
