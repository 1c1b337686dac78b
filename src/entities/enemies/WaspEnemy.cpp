/*
 * Runs the wasp as a cycle of patrol, aim, dive, rest and return. Patrol and aiming steer it
 * through its velocity, while the dive and the return hand its movement to one shared dash, which
 * works because the two never overlap. The dash is begun on entering a state and followed until it
 * ends, which leads on to the next state.
 */
#include "entities/enemies/WaspEnemy.h"

#include "entities/Hero.h"
#include "levels/Level.h"
#include "sprites/enemies/WaspEnemySprite.h"

namespace {
using Look = WaspEnemySprite;
constexpr EnemyBody kBody{.contact = {-6.5, -6.5, 14, 13},
                          .tiles = {0, 3, 16, 10},
                          .maxXVel = 1.5,
                          .energy = 2,
                          .energyAfterReset = 3,
                          .fliesInFront = false};
constexpr Point kSight{64, 80};
constexpr int kAimsFor = 20, kRestsFor = 20;
constexpr double kSecondsPerPixel = 0.004, kReturnsIn = 0.3;
constexpr int kLead = 3;  // updates of the cat's way
}  // namespace

WaspEnemy::WaspEnemy(Level& level, double x, double y, int direction, int radiusInTiles)
    : Enemy(level, x, y, direction), RADIUS(radiusInTiles * Utils::TILE_WIDTH) {
  appear(std::make_unique<Look>(), kBody);
  gravity_friction = 0, AVOID_COLLISION_DETECTION = true;
  x_friction = 0.95, sinCounter1 = 0;
  const auto wave = [this] { bob(8, 0.1); };
  const auto brake = [this] { xVel *= 0.9; };

  // Only here is the aiming time cleared, so a turn made while aiming keeps what has been counted.
  state(IS_FLYING_STATE, Look::fly)
      .enter([this] { aim_time = 0; })
      .step([this] { patrol(); })
      .step(wave)
      .on(TURN_ACTION, IS_TURNING_STATE)
      .on(SEES_HERO_ACTION, IS_WAITING_STATE);
  state(IS_TURNING_STATE, Look::turn).turnsAbout().step(wave).step(brake).then(IS_FLYING_STATE);
  state(IS_WAITING_STATE, Look::fly)
      .step(wave)
      .step([this] { takeAim(); })
      .on(TURN_ACTION, IS_TURNING_WAITING_STATE)
      .then(IS_ATTACKING_STATE);
  state(IS_TURNING_WAITING_STATE, Look::turn).turnsAbout().step(wave).step(brake).then(IS_WAITING_STATE);
  state(IS_ATTACKING_STATE).enter([this] { dive(); }).follows(dash_).then(IS_POST_ATTACK_STATE);
  state(IS_POST_ATTACK_STATE).lasts(kRestsFor).then(RESTORE_POSITION_STATE);
  state(RESTORE_POSITION_STATE)
      .enter([this] {
        dash_.begin({originalXPos, originalYPos}, kReturnsIn);
      })
      .follows(dash_)
      .then(IS_FLYING_STATE);
  blinkOutState(Look::hurt);
  start(IS_FLYING_STATE);
}

void WaspEnemy::patrol() {
  xVel += forward();
  // The offset from home counts as positive in the direction of flight. With a radius of 48,
  // flying left at 48 pixels left of home gives 48 and it turns; after the turn it gives -48, so
  // it doesn't turn back.
  if ((xPos - originalXPos) * forward() >= RADIUS)
    perform(TURN_ACTION);
  else if (0 < heroAhead() && heroAhead() < kSight.x && std::abs(yPos - level.hero->yPos) <= kSight.y)
    perform(SEES_HERO_ACTION);
}

// A turn does not start the wait again.
void WaspEnemy::takeAim() {
  ++aim_time;
  // Turning comes first, so it never dives at a cat behind it, even when the time is up.
  if (heroAhead() < 0)
    perform(TURN_ACTION);
  else if (aim_time >= kAimsFor)
    perform(END_ACTION);
}

void WaspEnemy::dive() {
  const Hero& cat = *level.hero;
  const double distance =
      std::hypot(cat.xPos - cat.WIDTH / 2 - xPos, cat.yPos - cat.HEIGHT / 2 - getMidYPos());
  // It aims where the cat will be in three updates if it keeps its speed: 6 pixels ahead at a
  // speed of 2. Only the horizontal movement is foreseen.
  dash_.begin({cat.xPos + kLead * cat.xVel, cat.yPos}, distance * kSecondsPerPixel);
}
