/*
 * Keeps the genie hidden and harmless to shoot at until the cat is within half a view's width,
 * then puts it above the view and lets it sink in a slow slant. While it drifts, it turns back for
 * a cat left behind, at walls, and before a barred door. Smoke is laid by distance travelled and
 * the bobbing is added only when drawing, so neither touches its course.
 */
#include "entities/enemies/GenieEnemy.h"

#include "entities/particles/ParticlesManager.h"
#include "game_utils/Story.h"
#include "levels/Level.h"
#include "levels/RoomIds.h"
#include "levels/cameras/ScreenCamera.h"
#include "levels/collisions/DoorExitCollision.h"
#include "sprites/enemies/GenieEnemySprite.h"

namespace {
using Look = GenieEnemySprite;
constexpr EnemyBody kBody{.contact = {2, 0, 12, 11}, .tiles = {1, 0, 14, 13}, .maxXVel = 2};
constexpr Point kDrift{0.5, 0.2};
constexpr int kHoldsCourseFor = 121;
constexpr double kTurnsAt = 32;  // when the cat is further behind it
constexpr double kPuffSpacing = 12;

// The room with the locked door of world 2.
constexpr int kDoor = 1;
constexpr double kLimit = 656;
bool isInDoorRoom() { return RoomIds::current() == RoomIds::LEVEL_2_8_1; }

// How far above the view it shows itself. A cat that comes into the door's room from the map gets more time.
double entryHeight() {
  return isInDoorRoom() && Utils::Slot.gameVariables[GameSlot::VARIABLE_HERO_POSITION_ID] == 0 ? 128 : 16;
}
}  // namespace

// The door is looked at once, here: opening it later does not lift the limit for this genie.
GenieEnemy::GenieEnemy(Level& level, double x, double y, int direction)
    : Enemy(level, x, y, direction), LIMIT_X_POS(isInDoorRoom() && DoorExitCollision::isBarred(kDoor)) {
  appear(std::make_unique<Look>(), kBody);
  gravity_friction = 0;
  state(IS_HIDDEN_STATE).invulnerable().shotproof().step([this] { lurk(); }).then(IS_WALKING_STATE);
  state(IS_WALKING_STATE, Look::drift)
      .stops()
      .step([this] { drift(); })
      .step([this] { puff(); })
      .turnsAtWalls();
  state(IS_TURNING_STATE, Look::turn).turnsAbout().then(IS_WALKING_STATE);
  knockOutState(Look::hurt);
  start(IS_HIDDEN_STATE);
  // Once the quest has come this far, the genie is dead from the start.
  dead = Story::get(Story::townQuest) >= Story::spiritSeen;
}

void GenieEnemy::integratePositionAndCollisionDetection() {
  Enemy::integratePositionAndCollisionDetection();
  sinCounter1 += 0.1;
  // Asking only when it heads right keeps it from turning again while still beyond the limit on
  // its way back.
  if (LIMIT_X_POS && xPos >= kLimit && DIRECTION == RIGHT) perform(TURN_ACTION);
}

void GenieEnemy::lurk() {
  // Only the height is changed below, so it appears in the column where it was placed.
  if (std::abs(heroAhead()) >= Utils::WIDTH * 0.5) return;
  yPos = level.camera->yPos() - entryHeight();
  perform(END_ACTION);
}

void GenieEnemy::drift() {
  // Launched anew in each step, which keeps the speed constant. The first 121 steps after a turn
  // are straight, so a cat that runs back and forth cannot make it spin.
  launch(kDrift);
  if (state_time > kHoldsCourseFor && heroAhead() < -kTurnsAt) perform(TURN_ACTION);
}

// Always a step behind it.
void GenieEnemy::puff() {
  // Spaced by distance, not time: the smoke is dropped at the remembered spot, at least 12 pixels
  // from its middle, and only then is the spot moved up.
  if (std::hypot(getMidXPos() - lastPuff_.x, getMidYPos() - lastPuff_.y) < kPuffSpacing) return;
  level.particlesManager->pushBackParticle(GenieParticleSprite, lastPuff_.x, lastPuff_.y);
  lastPuff_ = {getMidXPos(), getMidYPos()};
}

// Only its picture bobs.
void GenieEnemy::updateScreenPosition(const ScreenCamera& camera) {
  Enemy::updateScreenPosition(camera);
  // Overwrites the height set by the base call; collisions go on using the plain yPos.
  sprite->y = camera.place(xPos, yPos + 2 * std::sin(sinCounter1)).y;
  sprite->gfxHandle().visible = !is(IS_HIDDEN_STATE);
}
