#include "entities/enemies/CanyonWalkingMoleEnemy.h"

#include "game_utils/Chance.h"
#include "sprites/enemies/MoleEnemySprites.h"

namespace {
using Look = CanyonWalkingMoleSprite;
constexpr EnemyBody kBody{
    .contact = {1, -1, 14, 13}, .tiles = {1, 0, 14, 13}, .maxYVel = INFINITY, .fliesInFront = false};
constexpr double kWalk = 0.5, kRun = 2.5;
}  // namespace

CanyonWalkingMoleEnemy::CanyonWalkingMoleEnemy(Level& level, double x, double y, int direction)
    : MoleEnemy(level, x, y, direction) {
  appear(std::make_unique<Look>(), kBody);
  x_friction = 0.8, gravity_friction = 1.25;
  state(IS_STANDING_STATE, Look::stand)
      .enter([this] {
        wait_time = Chance::oneOf({60, 120, 180});
      })
      .step([this] { stand(); })
      .on(WALK_ACTION, IS_WALKING_STATE)
      .on(SCARED_ACTION, IS_SCARED_STATE);
  state(IS_WALKING_STATE, Look::walk)
      .halts()
      .step([this] { walk(); })
      .on(TURN_ACTION, IS_TURNING_STATE)
      .on(SCARED_ACTION, IS_SCARED_STATE);
  state(IS_TURNING_STATE, Look::turn).halts().turnsAbout().then(IS_WALKING_STATE);
  state(IS_SCARED_STATE, Look::scared)
      .halts()
      .enter([this] { glimpseAhead(0); })
      .turnsAbout()
      .then(IS_RUNNING_STATE);
  state(IS_RUNNING_STATE, Look::run).step([this] { run(); }).on(TURN_ACTION, IS_TURNING_RUNNING_STATE);
  state(IS_TURNING_RUNNING_STATE)
      .halts()
      .enter([this] {
        changeDirection();
        perform(END_ACTION);
      })
      .then(IS_RUNNING_STATE);
  blinkOutState(Look::hurt).holds();
  start(IS_STANDING_STATE);
}

void CanyonWalkingMoleEnemy::stand() {
  if (state_time >= wait_time)
    perform(WALK_ACTION);
  else if (isOnHeroPlatform())
    perform(SCARED_ACTION);
  fidget({1, 2, 3});
}

void CanyonWalkingMoleEnemy::walk() {
  xVel = kWalk * forward();
  isOnHeroPlatform() ? perform(SCARED_ACTION) : turnAtPathEnds();
}

void CanyonWalkingMoleEnemy::run() {
  xVel = kRun * forward();
  if (++run_time % 8 == 0) kickUpSmoke();
}

void CanyonWalkingMoleEnemy::bulletImpact(const Bullet& bullet) {
  MoleEnemy::bulletImpact(bullet);
  perform(SCARED_ACTION);
}
