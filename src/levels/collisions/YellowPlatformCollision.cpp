/*
 * Moves a platform between the two ends of its track in timed legs. The state machine changes
 * between waiting, which counts updates in counter1, and moving, which follows leg; move() turns
 * the direction round on arrival. Riders are carried after the move, and besides those of the base
 * class bullets and items can ride too.
 */
#include "levels/collisions/YellowPlatformCollision.h"

#include "entities/bullets/BulletsManager.h"
#include "levels/Level.h"
#include "levels/items/ItemsManager.h"

YellowPlatformCollision::YellowPlatformCollision(Level& level, double x, double y)
    : CarrierCollision(level, x, y), track(level, x, y) {
  WIDTH = 64, HEIGHT = 8;
  aabb = {-2, -2, 68, 12};
  show(std::make_unique<YellowPlatformCollisionSprite>());
  if (!track.IS_STILL) initPath();

  stateMachine = {
      {{IS_WAITING_STATE, MOVE_ACTION, IS_MOVING_STATE}, {IS_MOVING_STATE, STOP_ACTION, IS_WAITING_STATE}},
      {{IS_WAITING_STATE, [this] { counter1 = 0; }}, {IS_MOVING_STATE, [this] { leg.restart(); }}}};
  // IS_STILL_STATE has no way out and no branch in update(), so a platform without a track only
  // carries.
  stateMachine.setState(track.IS_STILL ? IS_STILL_STATE : IS_WAITING_STATE);
}

// It starts at the nearer end.
void YellowPlatformCollision::initPath() {
  const double place = track.IS_HORIZONTAL ? getMidXPos() : yPos;
  // At equal distances the comparison is false, and the platform starts from the end of the track.
  IS_A_TO_B = startsAToB = std::abs(place - track.start()) < std::abs(place - track.end());
  if (track.IS_HORIZONTAL && !IS_A_TO_B) xPos = track.end();
  // It takes half a second for each whole 32 pixels, but at least one second. The division is
  // between whole numbers: 100 pixels give 3 steps and 1.5 seconds, 40 give 0.5 and so 1.
  leg.seconds = std::max(1.0, (track.end() - track.start()) / 32 * 0.5);
}

void YellowPlatformCollision::destroy() {
  track.destroy();
  stateMachine.destroy();
  CarrierCollision::destroy();
}

void YellowPlatformCollision::update() {
  if (stateMachine.currentState == IS_WAITING_STATE) {
    // The rest lasts 120 updates; entering the waiting state sets the counter back to 0.
    if (++counter1 == 120) stateMachine.performAction(MOVE_ACTION);
  } else if (stateMachine.currentState == IS_MOVING_STATE) {
    move();
  }
  carry();
}

void YellowPlatformCollision::move() {
  const bool hasArrived = leg.advance();
  const double place =
      IS_A_TO_B ? leg.between(track.start(), track.end()) : leg.between(track.end(), track.start());
  (track.IS_HORIZONTAL ? xPos : yPos) = rounded(place);
  if (!hasArrived) return;
  IS_A_TO_B = !IS_A_TO_B;
  stateMachine.performAction(STOP_ACTION);
}

void YellowPlatformCollision::checkEntitiesCollision() {
  CarrierCollision::checkEntitiesCollision();
  for (Bullet& bullet : level.bulletsManager->bullets) checkRider(bullet);
  for (Item& item : level.itemsManager->items) checkRider(item);
}

void YellowPlatformCollision::updateScreenPosition(const ScreenCamera& camera) {
  CarrierCollision::updateScreenPosition(camera);
  track.updateScreenPosition(camera);
}

void YellowPlatformCollision::reset() {
  CarrierCollision::reset();
  // The first direction was kept by initPath(), as the legs since then have turned IS_A_TO_B.
  IS_A_TO_B = startsAToB;
  stateMachine.setState(track.IS_STILL ? IS_STILL_STATE : IS_WAITING_STATE);
}
