/*
 * Builds one of two separate state graphs at construction: a walker, which may first arrive as a
 * snowball, or a jumper that stays on its spot. The walker is driven by its clip, its path and the
 * tiles beside it. The jumper is driven by jump_counter, which gather() counts up while it stands
 * and which the leap sets back to 0.
 */
#include "entities/enemies/SnowmanEnemy.h"

#include "SoundSystem.h"
#include "sprites/enemies/SnowmanEnemySprite.h"

namespace {
using Look = SnowmanEnemySprite;
constexpr EnemyBody kBody{.size = {16, 10}, .contact = {1, -1, 14, 13}, .tiles = {0, 3, 16, 10}};
constexpr int kLateBy = 90, kPoseFor = 32, kLiesFor = 60;
constexpr int kScootingFrame = 4, kAimingFrame = 7;
}  // namespace

// Any startsLate above 0 gives the same delay of 90 updates; its size does not matter.
SnowmanEnemy::SnowmanEnemy(Level& level, double x, double y, int direction, int ai, int startsLate)
    : Enemy(level, x, y, direction, ai), startDelay_(startsLate > 0 ? kLateBy : 0) {
  appear(std::make_unique<Look>(), kBody);
  x_friction = 0.8;
  knockOutState(Look::hurt).blinksOut();
  ai_index == kJumper ? jumperStates() : walkerStates();
}

void SnowmanEnemy::walkerStates() {
  state(IS_SNOWBALL_STATE, Look::snowball).harmless().invulnerable().lands(IS_EMERGING_STATE);
  state(IS_EMERGING_STATE, Look::emerge)
      .holds()
      .halts()
      .harmless()
      .invulnerable()
      .at(kLiesFor, [this] { emerge(); })
      .playsOut()
      .then(IS_WALKING_STATE);
  state(IS_WALKING_STATE, Look::walk).step([this] { scoot(); }).on(TURN_ACTION, IS_TURNING_STATE);
  state(IS_TURNING_STATE, Look::turn).halts().turnsAbout().then(IS_WALKING_STATE);
  if (ai_index == kSnowball) resetBoundaries();
  start(ai_index == kSnowball ? IS_SNOWBALL_STATE : IS_WALKING_STATE, IS_WALKING_STATE);
}

void SnowmanEnemy::emerge() {
  playSoundInView("enemy_water");
  // The clip is held until now. Setting it going from frame 2 is what lets the state play out and
  // hand over to walking.
  shownClip().gotoAndPlay(2);
}

void SnowmanEnemy::scoot() {
  // The push comes only while this one frame is shown, and friction eats it up in between, which
  // makes the gait jerky.
  if (shownFrame() == kScootingFrame) xVel += 0.2 * forward();
  if (isAtPathEnd()) {
    // Put back exactly on the end, so that it does not begin its way back from beyond the path.
    xPos = pathEnd();
    perform(TURN_ACTION);
  } else if (path_start_x == 0) {
    const int ahead = getTileBeside(5);
    // Without a path the tiles decide. It turns at a tile of 1, or where both the tile ahead and
    // the one below that are 0; a drop of a single tile does not turn it.
    if (ahead == 1 || (ahead == 0 && getTileBeside(5 + Utils::TILE_HEIGHT) == 0)) perform(TURN_ACTION);
  }
}

void SnowmanEnemy::jumperStates() {
  state(IS_STANDING_STATE, Look::walk)
      .holds()
      .enter([this] { xPos = originalXPos, gravity_friction = 1; })
      .step([this] { gather(); })
      .on(JUMP_ACTION, IS_JUMPING_STATE);
  state(IS_JUMPING_STATE, Look::jump)
      .enter([this] {
        SoundSystem::PlaySound("enemy_jump");
        jump_counter = 0, yVel = -2, gravity_friction = 0.1;
      })
      .when([this] { return yVel > 0; }, POSITIVE_Y_VEL_ACTION, IS_FALLING_STATE);
  // It hangs in the air until its somersault is over.
  state(IS_FALLING_STATE, Look::fall)
      .atFrame(kAimingFrame, [this] { playSoundNearView("dig"); })
      .step([this] { yVel = shownClip().isComplete() ? 2 : 0; })
      .lands(IS_GROUND_IMPACT_STATE);
  state(IS_GROUND_IMPACT_STATE, Look::groundImpact)
      .enter([this] { xPos = originalXPos, SoundSystem::PlaySound("snow_bullet_impact"); })
      .step([this] { xPos = originalXPos + std::min(state_time / 2, 5) % 2; })
      .playsOut()
      .then(IS_STANDING_STATE);
  start(IS_STANDING_STATE);
}

void SnowmanEnemy::gather() {
  // From 0 it changes its pose at 32 and jumps at 64. A late starter begins at -90, so its first
  // jump comes after 154 updates and the later ones after 64.
  if (++jump_counter == kPoseFor) hold(Look::walk, 2);
  if (jump_counter == 2 * kPoseFor) perform(JUMP_ACTION);
}

void SnowmanEnemy::reset() {
  Enemy::reset();
  jump_counter = -startDelay_;
}
