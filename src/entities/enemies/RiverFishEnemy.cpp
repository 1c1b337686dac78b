/*
 * Adds two ways of life to the base fish, chosen by ai_index, and leaves the swimming of a path to
 * FishEnemy. A fish of the falls flops from ledge to ledge, dives once it reaches the sea level,
 * then swims left and is dead past x 32. One against the current surges around its original place.
 * The extra states are added before startWhereItIs() picks the first.
 */
#include "entities/enemies/RiverFishEnemy.h"

#include "game_utils/Chance.h"
#include "levels/Level.h"
#include "levels/collisions/FallCollisions.h"
#include "sprites/enemies/FishEnemySprites.h"

namespace {
// The room of the falls: from ledge to ledge the fish hop towards this line, or away from it.
constexpr double kFallsMiddle = 256, kLeavesAt = 32;
bool hopsInwardsAt(double y) { return y < 208 || (304 <= y && y < 400) || y >= 480; }
}  // namespace

RiverFishEnemy::RiverFishEnemy(Level& level, double x, double y, int direction, int jumpCounter, int ai)
    : FishEnemy(level, x, y, direction, jumpCounter, ai, std::make_unique<RiverFishEnemySprite>()),
      swim_counter(Chance::between(30, 60)) {
  state(IS_STUCK_STATE).halts().enter([this] { x_friction = 0.8; });
  // Both stranded states need the way into the water, since it may get there lying or in mid flop.
  for (const State stranded : {IS_STUCK_STATE, IS_STUCK_JUMPING_STATE})
    state(stranded).step([this] { slipIntoWater(); }).on(GETS_INTO_WATER_ACTION, IS_SUB_DIVING_STATE);
  state(IS_SUB_DIVING_STATE, FishEnemySprite::swim)
      .enter([this] { xVel = 0, yVel = 0.5; })
      .step([this] { sink(); })
      .then(IS_WALKING_STATE);
  startWhereItIs();
}

void RiverFishEnemy::swim() {
  ai_index == kAgainstTheCurrent ? surge() : FishEnemy::swim();
  if (ai_index == kDownTheFalls && xPos < kLeavesAt) dead = true;
}

// It darts ahead, and the current takes it back to its place.
void RiverFishEnemy::surge() {
  speed_multiplier += IS_SWIMMING ? -0.02 : 0.01;
  if (IS_SWIMMING) xVel += 0.04 * forward();
  // Bursts last 60 to 120 updates and glides 30 to 150.
  if (swim_counter-- < 0) {
    swim_counter = IS_SWIMMING ? Chance::between(60, 120) : Chance::between(30, 150);
    IS_SWIMMING = !IS_SWIMMING;
  }
  // A spring back to its place: 40 pixels ahead gives -0.2 an update. Once behind it, the damping
  // below keeps the swing small.
  xVel += (originalXPos - xPos) * 0.005;
  if ((xPos - originalXPos) * forward() < 0) xVel *= 0.95;
}

void RiverFishEnemy::beatFins() {
  if (ai_index != kAgainstTheCurrent) FishEnemy::beatFins();
}

void RiverFishEnemy::flop() {
  x_friction = 1;
  // Stops canFlop() until groundCollision() finds ground again.
  IS_ON_GROUND = false;
  if (isBigFlopDue()) playSoundInView("enemy_jump");
  FishEnemy::flop();
  if (ai_index != kDownTheFalls) return;
  // At y 350 and x 300 both sides are true, so it hops left, towards 256. At y 250 they differ,
  // and it hops right, away from it.
  const bool hopsLeft = hopsInwardsAt(yPos) == (getMidXPos() > kFallsMiddle);
  xVel = Chance::between(0.5, 1) * (hopsLeft ? -1 : 1);
}

// On the middle of a waterfall it lies still, and sinks through.
void RiverFishEnemy::groundCollision() {
  FishEnemy::groundCollision();
  const auto* fall = dynamic_cast<const WaterfallCollision*>(colliding_platform);
  // The cast gives null on other ground, which counts as ground to flop from.
  IS_ON_GROUND = !fall || std::abs(fall->getMidXPos() - getMidXPos()) > 24;
}

// It comes into view slowly, as a warning.
void RiverFishEnemy::applyGravity() {
  FishEnemy::applyGravity();
  const double above = level.camera->yPos() - yPos;
  if (ai_index == kDownTheFalls && !IS_ON_GROUND && 0 < above && above <= 12) yVel /= 2;
}

void RiverFishEnemy::slipIntoWater() {
  if (ai_index != kDownTheFalls || yPos < Utils::SEA_LEVEL) return;
  DIRECTION = LEFT;
  // The depth at which sink() ends the dive.
  originalYPos = Utils::SEA_LEVEL + 16;
  perform(GETS_INTO_WATER_ACTION);
}

void RiverFishEnemy::sink() {
  yVel += state_time == 1 ? -0.05 : 0.025;
  yPos += yVel;
  if (state_time > 1 && yPos >= originalYPos) perform(END_ACTION);
}
