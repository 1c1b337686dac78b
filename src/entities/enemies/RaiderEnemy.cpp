/*
 * Gives three bandits their behaviour on top of shared standing, turning and knockout states. The
 * constructor sets up the shared states, then one of the three helpers adds to them by asking for
 * the standing state again, and start() comes last. The lookout waits and then leaps out of view,
 * the thrower alternates between strolling and aiming, and the jumper throws from the top of its
 * jump. Both throwers end in throwBone(), which sends the bone the way they face.
 */
#include "entities/enemies/RaiderEnemy.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/bullets/BulletsManager.h"
#include "game_utils/Chance.h"
#include "levels/Level.h"
#include "levels/cameras/ScreenCamera.h"
#include "sprites/enemies/RaiderEnemySprite.h"

namespace {
using Look = RaiderEnemySprite;
constexpr EnemyBody kBody{.size = {16, 14},
                          .contact = {1, -1, 14, 13},
                          .tiles = {0, 3, 16, 10},
                          .maxYVel = 2,
                          .energy = 2,
                          .fliesInFront = false};
constexpr double kWalkingGravity = 0.8;  // on top of the usual
constexpr int kPatience = 90, kHangsFor = 22, kRestAtPathEnd = 120;
constexpr double kShyness = 32, kNearestAim = 24, kFarthestAim = 112, kBoneSpeed = 2;
}  // namespace

RaiderEnemy::RaiderEnemy(Level& level, double x, double y, int direction, int ai, int jumpPhase)
    : Enemy(level, x, y, direction, ai), jumpPhase_(jumpPhase) {
  appear(std::make_unique<Look>(), kBody);
  state(IS_STANDING_STATE, Look::stand)
      .stops()
      .enter([this] { gravity_friction = 1; })
      .on(TURN_ACTION, IS_TURNING_STATE);
  state(IS_TURNING_STATE, Look::turn).turnsAbout().then(IS_STANDING_STATE);
  // An ai that is neither lookout nor thrower makes a jumper.
  ai_index == kLookout ? lookoutStates() : ai_index == kThrower ? throwerStates() : jumperStates();
  knockOutState(Look::hurt).shotproof();
  start(IS_STANDING_STATE);
}

void RaiderEnemy::lookoutStates() {
  // Either side counts: the hero within 32 pixels, in front or behind, is enough.
  const auto losesNerve = [this] { return state_time > kPatience + 1 || std::abs(heroAhead()) < kShyness; };
  state(IS_STANDING_STATE).when(losesNerve, RUN_AWAY_ACTION, IS_RUNNING_AWAY_STATE);
  state(IS_RUNNING_AWAY_STATE, Look::preJump).invulnerable().shotproof().step([this] { runAway(); });
}

// Always to the right.
void RaiderEnemy::runAway() {
  // The shown frame tells the two phases apart. While the crouch plays, the second branch waits
  // for its end and launches the leap once; from then on the jump frame shows, and this branch
  // waits until the bandit is past the right edge of the view.
  if (sprite->gfxHandle().frame == Look::jump) {
    if (xPos > level.camera->xPos() + level.camera->WIDTH) dead = true;
  } else if (shownClip().isComplete()) {
    play(Look::jump);
    SoundSystem::PlaySound("enemy_jump");
    xVel = 4, yVel = -2.5, gravity_friction = 0.2;
  }
}

void RaiderEnemy::throwerStates() {
  x_friction = 0.8;
  state(IS_STANDING_STATE)
      .step([this] { keepWatch(); })
      .on(WALK_ACTION, IS_WALKING_STATE)
      .on(AIM_ACTION, IS_AIMING_STATE);
  state(IS_WALKING_STATE, Look::walk).falls(kWalkingGravity).step([this] { walk(); }).then(IS_STANDING_STATE);
  state(IS_AIMING_STATE, Look::aim)
      .enter([this] {
        // The count runs down in keepWatch(), and there only on updates that do not start a walk
        // or a turn, so strolling does not use it up.
        attack_counter = Chance::oneOf({60, 120});
      })
      .playsOut()
      .then(IS_TOSSING_STATE);
  state(IS_TOSSING_STATE, Look::toss)
      .enter([this] { SoundSystem::PlaySound("throw"), throwBone(0); })
      .playsOut()
      .then(IS_STANDING_STATE);
}

void RaiderEnemy::keepWatch() {
  if (!stroll_.isTimeToWalk()) {
    const bool isInRange = kNearestAim < heroAhead() && heroAhead() <= kFarthestAim;
    // The decrement stands first so that it runs even while the hero is out of range. From 60 the
    // test passes on the 62nd try, and after that as soon as the hero is in range.
    if (attack_counter-- < 0 && isInRange && isHeroAboveSand()) perform(AIM_ACTION);
  } else if (isAtPathEnd()) {
    perform(TURN_ACTION);
    // Without this it would stand out another rest after the turn.
    stroll_.walk_counter = -1;  // and off at once
  } else {
    perform(WALK_ACTION);
  }
}

bool RaiderEnemy::isHeroAboveSand() const {
  // A level of 0 or less means that there is no sand to hide the hero.
  return Utils::SAND_LEVEL <= 0 || level.hero->yPos <= Utils::SAND_LEVEL;
}

void RaiderEnemy::walk() {
  if (stroll_.isTimeToStop()) return perform(END_ACTION);
  xVel = forward();
  if (state_time % 6 == 0 && state_time < 30) kickUpSmoke();
  if (path_start_x != 0) stopAtPathEnds();
  // The path's end may just have switched it to standing, and then it rests for 120 updates
  // instead of the usual stroll pause.
  if (is(IS_STANDING_STATE)) stroll_.walk_counter = kRestAtPathEnd;
}

void RaiderEnemy::jumperStates() {
  state(IS_STANDING_STATE)
      .when([this] { return jump_delay++ > kPatience; }, JUMP_ACTION, IS_READY_TO_JUMP_STATE)
      .when([this] { return heroAhead() < -8; }, TURN_ACTION, IS_TURNING_STATE);
  state(IS_READY_TO_JUMP_STATE, Look::preJump)
      .shotproof()
      .enter([this] { jump_delay = 0; })
      .playsOut()
      .then(IS_JUMPING_STATE);
  state(IS_JUMPING_STATE, Look::jump)
      .shotproof()
      .enter([this] { playSoundInView("enemy_jump"), yVel = -3, gravity_friction = 0.2; })
      .when([this] { return yVel > 0; }, AIM_ACTION, IS_MID_AIR_STATE);
  // Speed and gravity are both cleared, or it would not hang. The bone leaves when the fall
  // begins, at the end of these 22 updates.
  state(IS_MID_AIR_STATE, Look::aim)
      .shotproof()
      .enter([this] { yVel = 0, gravity_friction = 0; })
      .lasts(kHangsFor)
      .then(IS_FALLING_STATE);
  state(IS_FALLING_STATE, Look::jump)
      .shotproof()
      .enter([this] { gravity_friction = 1, throwBone(1); })
      .lands(IS_STANDING_STATE);
}

void RaiderEnemy::throwBone(double downwards) const {
  level.bulletsManager->pushBullet(BoneBulletSprite, getMidXPos(), yPos, kBoneSpeed * forward(), downwards);
}

void RaiderEnemy::reset() {
  Enemy::reset();
  // Back to the phase and not to 0, so that the jumpers stay staggered after a reset.
  jump_delay = jumpPhase_;
}
