/*
 * Sets the height of its riders by a depth that is kept in their own waterfall_counter. Walking or
 * running brings the counter down to kLeastDepth, other states but NO_STATE let it grow, and
 * release() sets it back to 0 for the next contact.
 */
#include "levels/collisions/SinkingCollision.h"

#include "entities/Entity.h"

static constexpr double kSinking = 0.2, kRising = 0.1, kLeastDepth = 1;

void SinkingCollision::checkPostUpdateEntitiesCollision() {
  forEachRider([this](Entity& rider) {
    if (isFirmUnder(rider))
      rider.waterfall_counter = std::max(rider.waterfall_counter - kRising, kLeastDepth);
    else if (!rider.is(NO_STATE))  // a bullet stays on top
      sink(rider);
    // The feet end at yPos + walkingDepth + counter - 1: with a walkingDepth of 4 they are 4
    // pixels down at a counter of 1, and 6 at a counter of 3.
    rider.yPos = yPos - rider.aabbPhysics.bottom() + walkingDepth + rider.waterfall_counter - kLeastDepth;
  });
}

bool SinkingCollision::isFirmUnder(const Entity& rider) const {
  return rider.is(IS_WALKING_STATE, IS_RUNNING_STATE);
}

void SinkingCollision::sink(Entity& rider) { rider.waterfall_counter += kSinking; }

void SinkingCollision::release(Entity& entity) {
  entity.IS_ON_PLATFORM = false;
  entity.colliding_platform = nullptr;
  entity.waterfall_counter = 0;
}
