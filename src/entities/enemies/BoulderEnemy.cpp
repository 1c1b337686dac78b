#include "entities/enemies/BoulderEnemy.h"

#include "levels/Level.h"
#include "sprites/enemies/BoulderEnemySprite.h"

namespace {
using Look = BoulderEnemySprite;
constexpr EnemyBody kBody{.size = {24, 23},
                          .contact = {1, 0, 22, 23},
                          .tiles = {1, 0, 22, 23},
                          .maxYVel = INFINITY,
                          .energyAfterReset = 2,
                          .fliesInFront = false};
constexpr double kWalk = 1, kRoll = 0.5, kGravity = 0.5, kBounceGravity = 0.1;
constexpr int kStandsFor = 22, kRestsFor = 4, kUncurlsFor = 42;
constexpr int kHighestBounce = 3;
}  // namespace

BoulderEnemy::BoulderEnemy(Level& level, double x, double y, int direction) : Enemy(level, x, y, direction) {
  resetBoundaries();
  fetchScripts({x, y});
  appear(std::make_unique<Look>(), kBody);
  gravity_friction = 0;

  state(IS_STANDING_STATE, Look::stand).falls(kGravity).lasts(kStandsFor).then(IS_WALKING_STATE);
  state(IS_WALKING_STATE, Look::walk)
      .step([this] { walk(); })
      .falls(kGravity)
      .on(TURN_ACTION, IS_TURNING_STATE)
      .on(ON_TOP_ACTION, IS_TRANSFORM_START_STATE);
  state(IS_TURNING_STATE, Look::turn)
      .halts()
      .turnsAbout()
      .step([this] {
        if (is(IS_WALKING_STATE) && isAtTheTop()) perform(ON_TOP_ACTION);
      })
      .falls(kGravity)
      .then(IS_WALKING_STATE);
  state(IS_TRANSFORM_START_STATE, Look::transformStart).shotproof().stops().playsOut().then(IS_SLIDING_STATE);
  state(IS_SLIDING_STATE, Look::roll)
      .enter([this] { bounce_amount = 0, yVel = 0, slide_y_pos = yPos; })
      .step([this] { slide(); })
      .falls(kGravity)
      .then(IS_IMPACT_STATE);
  state(IS_IMPACT_STATE)
      .enter([this] { thud(2), counter1 = 0; })
      .step([this] { rest(); })
      .on(TRANSFORM_ACTION, IS_TRANSFORM_END_STATE)
      .then(IS_ROLLING_STATE);
  state(IS_ROLLING_STATE)
      .enter([this] {
        launch({kRoll, -1.0 * std::min(++bounce_amount, kHighestBounce)});
      })
      .falls(kBounceGravity)
      .step([this] {
        if (DIRECTION == LEFT && xPos <= path_start_x) xVel *= 0.985;
      })
      .on(GROUND_ACTION, IS_IMPACT_STATE);
  for (const State ball : {IS_SLIDING_STATE, IS_IMPACT_STATE, IS_ROLLING_STATE})
    state(ball).invulnerable().shotproof();
  state(IS_TRANSFORM_END_STATE, Look::transformEnd)
      .enter([this] { thud(4); })
      .falls(kGravity)
      .lasts(kUncurlsFor)
      .then(IS_WALKING_STATE);
  knockOutState(Look::hurt).shotproof().enter([this] { this->level.camera->shake(6); });
  start(IS_STANDING_STATE);
}

void BoulderEnemy::walk() {
  xVel = kWalk * forward();
  if (DIRECTION == LEFT ? xPos < path_start_x : xPos + WIDTH > path_end_x) perform(TURN_ACTION);
}

bool BoulderEnemy::isAtTheTop() const {
  return ORIGINAL_DIRECTION == LEFT ? xPos <= path_start_x + 32 : xPos >= path_start_x + 32;
}

// Until it tips over an edge.
void BoulderEnemy::slide() {
  if (yPos >= slide_y_pos + 2) perform(END_ACTION);
  xVel = kRoll * forward();
}

// Between two bounces. A touch makes it wait anew.
void BoulderEnemy::rest() {
  if (DIRECTION == LEFT ? xPos <= path_start_x : xPos >= path_end_x)
    perform(TRANSFORM_ACTION);
  else if (++counter1 >= kRestsFor)
    perform(END_ACTION);
}

void BoulderEnemy::thud(double power) {
  setZeroVelocity();
  if (isInsideScreen()) level.camera->shake(power);
}

void BoulderEnemy::groundCollision() {
  if (yVel < 0 || !is(IS_ROLLING_STATE)) return;
  playSoundNearView("ground_stomp");
  raiseDust(4);
  perform(GROUND_ACTION);
}

bool BoulderEnemy::isInsideScreen() const { return level.camera->isInsideScreen(getAABBPhysics(), 8); }
