/*
 * Lets a sleeper wake when the hero comes near, and then run in one direction until a wall turns
 * it. Sleeping leads to shaking, waking and walking, and the three drowsy states neither hurt nor
 * can be hurt. After waking, the hero's place decides just the first direction; from then on
 * wallCollision() chooses between a hop and a turn.
 */
#include "entities/enemies/SkullEnemy.h"

#include "entities/Hero.h"
#include "game_utils/Chance.h"
#include "levels/Level.h"
#include "sprites/enemies/SkullEnemySprite.h"

namespace {
using Look = SkullEnemySprite;
constexpr EnemyBody kBody{.contact = {1, -1, 14, 13},
                          .tiles = {1, 0, 14, 13},
                          .maxYVel = INFINITY,
                          .energyAfterReset = 2,
                          .screenInset = 0,
                          .fliesInFront = false};
constexpr Point kHearing{48, 64};
constexpr double kSlowest = 2, kFastest = 2.5, kHop = -4;
constexpr int kLeastRattles = 11, kRattleTime = 3;
}  // namespace

SkullEnemy::SkullEnemy(Level& level, double x, double y, int direction)
    : Enemy(level, x, y, direction), wait_time(Chance::between(0, 5)) {
  appear(std::make_unique<Look>(), kBody);
  speed = kFastest, x_friction = 0.8;
  state(IS_SLEEPING_STATE, Look::sleep)
      .when([this] { return isHeroNear(); }, WAKE_UP_ACTION, IS_SHAKING_STATE);
  state(IS_SHAKING_STATE, Look::sleep).step([this] { rattle(); }).then(IS_WAKING_UP_STATE);
  state(IS_WAKING_UP_STATE, Look::wakeUp)
      .enter([this] { xPos = originalXPos, pace_time = kLeastRattles + wait_time; })
      .step([this] {
        const bool isHeroRight = this->level.hero->getMidXPos() > getMidXPos();
        // It walks if it already faces the hero, and turns first if not.
        if (shownClip().isComplete()) perform(isHeroRight == (DIRECTION == RIGHT) ? END_ACTION : TURN_ACTION);
      })
      .on(TURN_ACTION, IS_TURNING_STATE)
      .then(IS_WALKING_STATE);
  for (const State drowsy : {IS_SLEEPING_STATE, IS_SHAKING_STATE, IS_WAKING_UP_STATE})
    state(drowsy).harmless().invulnerable();
  state(IS_WALKING_STATE, Look::walk).halts().step([this] { walk(); }).on(TURN_ACTION, IS_TURNING_STATE);
  state(IS_TURNING_STATE, Look::turn).halts().turnsAbout().then(IS_WALKING_STATE);
  blinkOutState(Look::hurt).holds();
  start(IS_SLEEPING_STATE);
}

bool SkullEnemy::isHeroNear() const {
  const Hero& hero = *level.hero;
  // The reach is 64 downwards, but the last test cuts it to one tile upwards.
  return std::abs(heroAhead()) <= kHearing.x && std::abs(heroBelow()) <= kHearing.y &&
         hero.yPos >= yPos - Utils::TILE_HEIGHT;
}

void SkullEnemy::rattle() {
  const int rattles = state_time / kRattleTime;
  // Counted from the original place, so the 2 pixels backwards do not add up.
  xPos = originalXPos - rattles % 2 * 2 * forward();
  // With a wait_time of 0 this takes 33 updates, with 5 it takes 48.
  if (rattles >= kLeastRattles + wait_time) perform(END_ACTION);
}

void SkullEnemy::walk() {
  if (pace_time-- < 0) {
    pace_time = Chance::oneOf({10, 15, 20, 25, 30});
    // Steps of 0.25 within the limits leave three speeds: 2, 2.25 and 2.5.
    speed = std::clamp(speed + Chance::oneOf({0.25, -0.25}), kSlowest, kFastest);
  }
  // Against a friction of 0.8, a fifth of the speed makes xVel settle near the speed itself.
  xVel += 0.2 * speed * forward();
}

void SkullEnemy::wallCollision(int) {
  // An empty tile one row up and one column ahead means a step that a hop can clear; otherwise it
  // is a wall.
  if (getTileAt({8.0 + Utils::TILE_WIDTH * forward(), 8 - Utils::TILE_HEIGHT}) == 0)
    yVel = kHop;
  else
    perform(TURN_ACTION);
}
