#include "entities/enemies/MonkeyEnemy.h"

#include <utility>

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/bullets/BulletsManager.h"
#include "game_utils/Chance.h"
#include "levels/Level.h"
#include "sprites/enemies/MonkeyEnemySprite.h"

namespace {
using Look = MonkeyEnemySprite;
constexpr double kWalk = 2, kRun = 6, kGravity = 0.8;
constexpr double kNearest = 24, kFarthest = 160;  // at which it throws
constexpr double kThrowerAlarm = 144;
constexpr EnemyBody kBody{.size = {16, 14},
                          .contact = {1, -1, 14, 13},
                          .tiles = {0, 3, 16, 10},
                          .maxXVel = kRun,
                          .maxYVel = INFINITY,
                          .energy = 2,
                          .fliesInFront = false};
}  // namespace

MonkeyEnemy::MonkeyEnemy(Level& level, double x, double y, int direction, int ai, int alarmDistance)
    : Enemy(level, x, y, direction, ai), IS_ATTACKING(ai_index == kThrower), alarm_distance(alarmDistance) {
  appear(std::make_unique<Look>(), kBody);
  gravity_friction = 0;
  state(IS_LAUGHING_STATE, Look::laugh)
      .halts()
      .enter([this] {
        sprite->visible = true, laugh_time = Chance::oneOf({62, 122});
      })
      .step([this] { laugh(); })
      .on(TURN_ACTION, IS_TURNING_STATE)
      .on(WALK_ACTION, IS_WALKING_STATE)
      .on(AIM_ACTION, IS_AIMING_STATE)
      .then(IS_STANDING_LAUGHING_STATE);
  state(IS_STANDING_LAUGHING_STATE, Look::walk)
      .stops()
      .enter([this] { shownClip().loop = false; })
      .step([this] { catchBreath(); })
      .then(IS_LAUGHING_STATE);
  throwerStates();
  flightStates();
  knockOutState(Look::hurt).shotproof();
  start(IS_LAUGHING_STATE);
}

void MonkeyEnemy::throwerStates() {
  state(IS_TURNING_STATE, Look::turn).halts().turnsAbout().then(IS_LAUGHING_STATE);
  state(IS_WALKING_STATE, Look::walk)
      .enter([this] { shownClip().loop = true, x_friction = 0.8; })
      .falls(kGravity)
      .step([this] { walk(); })
      .then(IS_LAUGHING_STATE);
  state(IS_AIMING_STATE, Look::aim)
      .enter([this] {
        attack_counter = Chance::oneOf({60, 120});
      })
      .playsOut()
      .then(IS_TOSSING_STATE);
  state(IS_TOSSING_STATE, Look::toss).enter([this] { toss(); }).playsOut().then(IS_LAUGHING_STATE);
}

void MonkeyEnemy::flightStates() {
  for (const State calm :
       {IS_LAUGHING_STATE, IS_STANDING_LAUGHING_STATE, IS_WALKING_STATE, IS_AIMING_STATE, IS_TOSSING_STATE})
    state(calm).on(SURPRISED_ACTION, IS_SURPRISED_STATE);
  state(IS_SURPRISED_STATE, Look::surprised)
      .halts()
      .step([this] { stare(); })
      .playsOut()
      .then(IS_RUNNING_STATE);
  state(IS_RUNNING_STATE, Look::run)
      .enter([this] {
        SoundSystem::PlaySound("enemy_run");
        if (facesHero()) changeDirection();
      })
      .falls(kGravity)
      .step([this] { xVel = kRun * forward(); })
      .every(4, [this] { kickUpSmoke(); })
      .until([this] { return isBesideView(); })
      .then(IS_GONE_STATE);
  const auto vanish = [this] { sprite->visible = false, setZeroVelocity(); };
  state(IS_GONE_STATE).harmless().shotproof().enter(vanish).step(vanish);
}

void MonkeyEnemy::updateState() {
  Enemy::updateState();
  const bool isHeroAbove = std::abs(heroAhead()) < kThrowerAlarm && level.hero->yPos < yPos - 8;
  if (IS_ATTACKING && (isHeroAbove || isWounded())) perform(SURPRISED_ACTION);
}

bool MonkeyEnemy::isWounded() const { return energy < kBody.energy; }

void MonkeyEnemy::laugh() {
  if (std::exchange(MOVE_ASAP, false)) return perform(WALK_ACTION);
  if (state_time >= laugh_time) perform(END_ACTION);
  if (IS_ATTACKING)
    pester();
  else if (std::abs(heroAhead()) < alarm_distance)
    perform(SURPRISED_ACTION);
}

void MonkeyEnemy::catchBreath() {
  if (shownClip().isComplete())
    perform(END_ACTION);
  else if (!IS_ATTACKING && (std::abs(heroAhead()) < 16 || isWounded()))
    perform(SURPRISED_ACTION);
}

void MonkeyEnemy::pester() {
  const double ahead = heroAhead();
  if (ahead < -16) {
    MOVE_ASAP = true;
    perform(TURN_ACTION);
  } else if (attack_counter-- < 0 && kNearest < ahead && ahead < kFarthest) {
    perform(AIM_ACTION);
  }
}

void MonkeyEnemy::walk() {
  xVel = kWalk * forward();
  stopAtPathEnds();
  if (is(IS_WALKING_STATE) && state_time % 6 == 0 && state_time < 30) kickUpSmoke();
}

void MonkeyEnemy::toss() {
  SoundSystem::PlaySound("throw");
  level.bulletsManager->pushBullet(BaseballBulletSprite, getMidXPos(), yPos, throwSpeed(2, 3));
}

// It blinks twice.
void MonkeyEnemy::stare() {
  const bool blinks = shownFrame() % 2 == 1;
  if (blinks && !hasBlinked) SoundSystem::PlaySound("eye_blink");
  hasBlinked = blinks;
}

bool MonkeyEnemy::isBesideView() const {
  const ScreenCamera& camera = *level.camera;
  return xPos + WIDTH < camera.xPos() || xPos > camera.xPos() + camera.WIDTH;
}
