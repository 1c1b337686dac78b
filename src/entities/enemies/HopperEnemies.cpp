/*
 * Moves small enemies that stand, tremble, leap and land in a loop, with the timing given by a
 * Rhythm. HopperEnemy builds the common states; the two derived enemies add their own turning,
 * sounds and floor to them and then call start(), which the base constructor leaves to them.
 */
#include "entities/enemies/HopperEnemies.h"

#include "entities/enemies/TinEnemy.h"
#include "sprites/enemies/HopperEnemySprites.h"
#include "sprites/particles/ParticleSprites.h"

namespace {
using Look = HopperSprite;
constexpr EnemyBody kBody{
    .size = {16, 10}, .contact = {1, -1, 14, 13}, .tiles = {0, 3, 16, 10}, .fliesInFront = false};
constexpr Point kLeap{0.5, -1.8};
constexpr int kImpactFor = 6;
}  // namespace

HopperEnemy::HopperEnemy(Level& level, double x, double y, int direction, int ai, int delay,
                         std::unique_ptr<GameSprite> look, Rhythm rhythm)
    : Enemy(level, x, y, direction, ai), jump_delay_original_value(delay) {
  appear(std::move(look), kBody);
  state(IS_STANDING_STATE, Look::stand)
      .holds()
      .enter([this] { counter1 = 0, x_friction = 0.8; })
      .step([this, rhythm] {
        // The order of the tests matters: standing time is counted only after jump_delay has run
        // out. With a delay of 10 and standsFor 17, the first jump comes on the 28th update. The
        // delay stays negative from then on, so later jumps wait 17 updates, until reset()
        // restores it.
        if (ai_index != kStill && jump_delay-- < 0 && ++counter1 >= rhythm.standsFor) perform(JUMP_ACTION);
      })
      .on(TURN_ACTION, IS_TURNING_STATE)
      .on(JUMP_ACTION, IS_READY_TO_JUMP_STATE);
  state(IS_TURNING_STATE, Look::turn).turnsAbout().then(IS_STANDING_STATE);
  state(IS_READY_TO_JUMP_STATE, Look::ground)
      .holds()
      .enter([this] { pre_jump_x_pos = xPos; })
      .step([this] { tremble(); })
      .lasts(rhythm.tremblesFor)
      .then(IS_JUMPING_STATE);
  state(IS_JUMPING_STATE, Look::jump).enter([this] { leap(); }).lands(IS_GROUND_IMPACT_STATE);
  state(IS_GROUND_IMPACT_STATE, Look::ground)
      .holds()
      .enter([this] { gravity_friction = 1, x_friction = 0.8; })
      .lasts(kImpactFor)
      .then(IS_STANDING_STATE);
  knockOutState(Look::hurt);
}

void HopperEnemy::tremble() {
  // The offset changes at every third update: 1 at 3, 0 at 6, 1 at 9. It is taken from the stored
  // x, so it can't add up.
  if (state_time % 3 == 0) xPos = pre_jump_x_pos + state_time / 3 % 2;
}

void HopperEnemy::leap() {
  // Takes back a tremble that may have ended one pixel off, or the enemy would creep with each
  // jump.
  xPos = pre_jump_x_pos;
  launch({ai_index == kForward ? kLeap.x : 0, kLeap.y});
  gravity_friction = 0.1, x_friction = 1;
}

void HopperEnemy::reset() {
  Enemy::reset();
  jump_delay = jump_delay_original_value;
}

SpringSoldierEnemy::SpringSoldierEnemy(Level& level, double x, double y, int direction, int ai, int delay,
                                       int floor)
    : HopperEnemy(level, x, y, direction, ai, delay, std::make_unique<SpringSoldierEnemySprite>(),
                  {.standsFor = 17, .tremblesFor = 16}),
      floor_forced_y(floor) {
  state(IS_STANDING_STATE).step([this] {
    if (!isWaiting()) turnAtPathEnds();
  });
  state(IS_JUMPING_STATE).enter([this] { playSoundInView("enemy_metal_jump"); }).step([this] {
    // A forced floor need not have tiles, so the landing is reported here to end the jump.
    if (isBelowFloor()) groundCollision();
  });
  start(IS_STANDING_STATE);
}

void SpringSoldierEnemy::hit(double sourceX, double sourceY, bool byAttack) {
  HopperEnemy::hit(sourceX, sourceY, byAttack);
  TinEnemy::scatterPieces(*this, sourceX, MetalNutParticleSprite);
}

void SpringSoldierEnemy::updateState() {
  HopperEnemy::updateState();
  // Only a downward speed is stopped, so a leap can still leave the floor. With a floor at 200 and
  // a box bottom of 13, yPos becomes 187.
  if (yVel > 0 && isBelowFloor()) yPos = floor_forced_y - aabbPhysics.bottom(), yVel = 0;
}

ScarecrowEnemy::ScarecrowEnemy(Level& level, double x, double y, int direction, int ai, int delay)
    : HopperEnemy(level, x, y, direction, ai, delay, std::make_unique<ScarecrowEnemySprite>(),
                  {.standsFor = 62, .tremblesFor = 31}) {
  // It looks for the end of its path on entering the stand, once per landing, rather than on each
  // standing update.
  state(IS_STANDING_STATE).enter([this] { turnAtPathEnds(); });
  state(IS_JUMPING_STATE).enter([this] { playSoundNearView("enemy_jump"); });
  start(IS_STANDING_STATE);
}
