/*
 * Drives the yeti through walking, standing, leaping and thawing. One counter times both its walks
 * and its rests, drawn afresh on entering either. The leaping kind checks for the hero in both and
 * rises, hovers and falls, after which a cool-down holds back the next leap. A yeti found in ice
 * after construction is moved to the frozen state, and once free it joins the fall that also ends
 * a leap.
 */
#include "entities/enemies/YetiEnemy.h"

#include "entities/Hero.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/Chance.h"
#include "levels/Level.h"
#include "levels/TileCode.h"
#include "levels/collisions/CollisionsManager.h"
#include "levels/collisions/IceBlockCollisions.h"
#include "sprites/enemies/YetiEnemySprite.h"

namespace {
using Look = YetiEnemySprite;
constexpr double kPace = 0.75, kSight = 64, kBrakesAbove = 40;
constexpr int kStaresFor = 30, kPullsFaceAt = 6, kHoversFor = 60, kCoolDown = 120;
constexpr Point kMiddle{8, 8};
}  // namespace

// A walker gets a floor of 0, which switches the floor limit off.
YetiEnemy::YetiEnemy(Level& level, double x, double y, int direction, int floorY, int ai)
    : Enemy(level, x, y, direction), floorY_(ai == kLeaper ? floorY : 0) {
  appear(std::make_unique<Look>(), kWalkerBody);
  ai_index = ai;
  x_friction = 0.8;
  const auto takeTime = [this] { walk_counter = Chance::oneOf({60, 90, 120, 150}); };
  state(IS_STANDING_STATE, Look::stand)
      .halts()
      .enter(takeTime)
      .step([this] { stand(); })
      .on(WALK_ACTION, IS_WALKING_STATE)
      .on(JUMP_ACTION, IS_PRE_JUMPING_STATE);
  state(IS_WALKING_STATE, Look::walk)
      .halts()
      .enter(takeTime)
      .enter([this] { stride(0), WALK_FLAG = false; })
      .step([this] { walk(); })
      .turnsAtWalls()
      .on(STOP_ACTION, IS_STANDING_STATE)
      .on(JUMP_ACTION, IS_PRE_JUMPING_STATE);
  state(IS_TURNING_STATE, Look::turn).halts().turnsAbout().then(IS_WALKING_STATE);
  leapStates();
  iceStates();
  knockOutState(Look::hurt);
  start(IS_WALKING_STATE);
}

void YetiEnemy::stand() {
  // A walker comes to stand here after a thaw, and only WALK_FLAG lets it count down and leave.
  if (ai_index != kLeaper && !WALK_FLAG) return;
  if (walk_counter-- < 0) perform(WALK_ACTION);
  // While the flag is set, a thawed leaper doesn't look for the hero. Entering the walk clears it.
  if (!WALK_FLAG) jumpCheck();
}

void YetiEnemy::walk() {
  xVel = kPace * forward();
  stride(0.2);
  turnAtPathEnds();
  if (ai_index != kLeaper) return;
  if (walk_counter-- < 0) perform(STOP_ACTION);
  jumpCheck();
}

void YetiEnemy::jumpCheck() {
  // The hero may be at any height above but at most 32 pixels below, and must be in front, up to
  // 64 pixels away.
  const bool seesHero = level.hero->yPos <= yPos + 32 && 0 < heroAhead() && heroAhead() <= kSight;
  if (seesHero && jump_cool_down_counter == 0) perform(JUMP_ACTION);
}

void YetiEnemy::leapStates() {
  state(IS_PRE_JUMPING_STATE, Look::stand)
      .enter([this] { setEmotionParticle(EMOTION_SHOCKED); })
      .lasts(kStaresFor)
      .then(IS_JUMPING_STATE);
  state(IS_JUMPING_STATE, Look::jump)
      .halts()
      .enter([this] {
        playSoundInView("enemy_jump");
        yVel = -2, gravity_friction = 0, jumpAtYPos = yPos, hover_time = 0;
      })
      .at(kPullsFaceAt, [this] { playSoundInView("tongue"); })
      .step([this] { hover(); })
      .on(POSITIVE_Y_VEL_ACTION, IS_FALLING_STATE);
  // The cool-down starts with the fall, not with the leap, so the hovering doesn't use it up.
  state(IS_FALLING_STATE)
      .enter([this] { gravity_friction = 0.5, jump_cool_down_counter = kCoolDown; })
      .lands(IS_STANDING_STATE);
}

// A low ceiling ends its rise as well.
void YetiEnemy::hover() {
  // From a start at 100 it brakes once it reaches 60. A speed of 2 drops below 0.1 after 29 such
  // updates, and it then hangs for 61 more before it falls.
  if (yPos <= jumpAtYPos - kBrakesAbove) yVel *= 0.9;
  if (std::abs(yVel) < 0.1 && ++hover_time > kHoversFor) perform(POSITIVE_Y_VEL_ACTION);
}

void YetiEnemy::iceStates() {
  state(IS_FROZEN_STATE, Look::frozen)
      .stops()
      .until([this] { return iceBlock && iceBlock->IS_MELTING; })
      .then(IS_UNFREEZING_STATE);
  state(IS_UNFREEZING_STATE, Look::frozen).step([this] { thaw(); }).then(IS_FALLING_STATE);
}

void YetiEnemy::postInit() {
  if (getTileAt(kMiddle) != TileCode::ice) return;
  stateMachine.setState(IS_FROZEN_STATE);
  yPos += 6;
  const auto distance = [this](const Collision& block) {
    return std::hypot(block.getMidXPos() - getMidXPos(), block.getMidYPos() - getMidYPos());
  };
  // Keeps a pointer to the nearest block without owning it, so the block must stay in place while
  // the yeti is frozen. The first one is taken whatever its distance.
  for (const Collision& block : level.collisionsManager->collisions.of<BigIceBlockCollision>())
    if (!iceBlock || distance(block) < distance(*iceBlock)) iceBlock = &block;
}

void YetiEnemy::thaw() {
  // Trembles on every second update: from 100 it goes to 101, then 99, then 101.
  if (state_time % 2 == 0) xPos = originalXPos + (xPos <= originalXPos ? 1 : -1);
  if (getTileAt(kMiddle) == 0) perform(END_ACTION), WALK_FLAG = true;
}

void YetiEnemy::integratePositionAndCollisionDetection() {
  // In the ice it neither moves nor collides, but the cool-down and the floor limit below still
  // apply.
  if (!is(IS_FROZEN_STATE, IS_UNFREEZING_STATE)) Enemy::integratePositionAndCollisionDetection();
  jump_cool_down_counter = std::max(jump_cool_down_counter - 1, 0);
  if (floorY_ <= 0 || yPos < floorY_) return;
  yPos = floorY_, yVel = 0;
  // The snow must come before groundCollision, which can end the fall and so change the state
  // tested here.
  if (is(IS_FALLING_STATE)) level.particlesManager->snowParticlesEntity(*this);
  groundCollision();
}

void YetiEnemy::reset() {
  // A reset in mid-leap would otherwise leave it without gravity.
  Enemy::reset();
  jump_cool_down_counter = 0, gravity_friction = 1;
}
