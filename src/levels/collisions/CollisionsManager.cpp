#include "levels/collisions/CollisionsManager.h"

#include "levels/ObjectTable.h"
#include "levels/ScriptsManager.h"
#include "levels/collisions/FenceExitCollision.h"
#include "levels/collisions/TileAreas.h"

static constexpr ObjectRow<Collision> kCollisions[] = {
    {0, object<CollisionAreaCollision, width, height>},
    {1, object<CloudAreaCollision, width, height>},
    {4, object<CloudLeftSlopeAreaCollision, width, height>},
    {5, object<CloudRightSlopeAreaCollision, width, height>},
    {6, object<CloudLeftSlopeWideAreaCollision, width, height>},
    {7, object<CloudRightSlopeWideAreaCollision, width, height>},
    {10, object<TopCollisionAreaCollision, width, height>},
    {13, object<FenceExitCollision, width, height, ai>},
    {29, object<IceAreaCollision, width, height, rotation>},
    {32, object<SmallCollisionAreaCollision, width, height>},
    {44, object<FooCollisionAreaCollision, width, height>},
    {47, object<CollisionNoClimbAreaCollision, width, height>},
    {71, object<CloudLeftIceSlopeWideAreaCollision, width, height>},
    {72, object<CloudRightIceSlopeWideAreaCollision, width, height>},
    {73, object<CloudLeftIceSlopeAreaCollision, width, height>},
    {74, object<CloudRightIceSlopeAreaCollision, width, height>},
};

CollisionsManager::CollisionsManager(Level& level) {
  for (const GenericScript& record : level.scriptsManager->levelCollisions)
    if (Collision* collision = makeObject(kCollisions, level, record)) collisions.push_back(collision);
}

void CollisionsManager::postInit() {
  for (Collision& collision : collisions) collision.postInit();
}

void CollisionsManager::update() {
  for (Collision& collision : collisions) {
    if (!collision.active) continue;
    collision.update();
    collision.checkEntitiesCollision();
    if (collision.dead) collisions.remove(collision);
  }
}

void CollisionsManager::postUpdate() {
  for (Collision& collision : collisions) {
    if (!collision.active) continue;
    collision.checkPostUpdateEntitiesCollision();
    if (collision.dead) collisions.remove(collision);
  }
}

void CollisionsManager::updateScreenPositions(const ScreenCamera& camera) {
  for (Collision& collision : collisions) collision.updateScreenPosition(camera);
}

void CollisionsManager::shake() {
  for (Collision& collision : collisions) collision.shake();
}
