#include "levels/collisions/CollisionsManager.h"

#include <utility>

#include "levels/ObjectTable.h"
#include "levels/ScriptsManager.h"
#include "levels/collisions/CoinsCircleCollision.h"
#include "levels/collisions/DarkAreaCollision.h"
#include "levels/collisions/DoorExitCollision.h"
#include "levels/collisions/FenceExitCollision.h"
#include "levels/collisions/FullAreaCollision.h"
#include "levels/collisions/LavaCollision.h"
#include "levels/collisions/PlatformCollisionArea.h"
#include "levels/collisions/RopeAreaCollision.h"
#include "levels/collisions/SpotCollisions.h"
#include "levels/collisions/TileAreas.h"
#include "levels/collisions/WaterCollision.h"
#include "levels/collisions/YellowPlatformCollision.h"

static constexpr ObjectRow<Collision> kCollisions[] = {
    {0, object<CollisionAreaCollision, width, height>},
    {1, object<CloudAreaCollision, width, height>},
    {4, object<CloudLeftSlopeAreaCollision, width, height>},
    {5, object<CloudRightSlopeAreaCollision, width, height>},
    {6, object<CloudLeftSlopeWideAreaCollision, width, height>},
    {7, object<CloudRightSlopeWideAreaCollision, width, height>},
    {9, object<CheckeredSpotCollision, width, height>},
    {10, object<TopCollisionAreaCollision, width, height>},
    {12, object<CatSpotCollision>},
    {13, object<FenceExitCollision, width, height, ai>},
    {14, object<DoorExitCollision, width, height>},
    {16, object<WaterCollision, width>},
    {17, object<FullAreaCollision, width, height>},
    {18, object<YellowPlatformCollision>},
    {26, object<DarkAreaCollision, width, height>},
    {29, object<IceAreaCollision, width, height, rotation>},
    {32, object<SmallCollisionAreaCollision, width, height>},
    {36, object<LavaCollision>},
    {40,
     [](Level& level, const GenericScript& ring) -> Collision* {
       return &level.make<CoinsCircleCollision>(ring.x, ring.y, ring.width / 2, ring.height != 0);
     }},
    {44, object<FooCollisionAreaCollision, width, height>},
    {47, object<CollisionNoClimbAreaCollision, width, height>},
    {49, object<RopeAreaCollision, width, height>},
    {56, object<PlatformCollisionArea, width, height>},
    {71, object<CloudLeftIceSlopeWideAreaCollision, width, height>},
    {72, object<CloudRightIceSlopeWideAreaCollision, width, height>},
    {73, object<CloudLeftIceSlopeAreaCollision, width, height>},
    {74, object<CloudRightIceSlopeAreaCollision, width, height>},
};

CollisionsManager::CollisionsManager(Level& level) {
  start_index = Utils::CurrentSubLevel * Utils::ITEMS_PER_LEVEL;
  for (const GenericScript& record : level.scriptsManager->levelCollisions)
    if (Collision* collision = makeObject(kCollisions, level, record)) collisions.push_back(collision);
}

void CollisionsManager::postInit() {
  for (Collision& collision : collisions) collision.postInit();
}

void CollisionsManager::update() {
  PLATFORMS_CHECK = false;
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

void CollisionsManager::openGate(int id) {
  for (Collision& collision : collisions) collision.openGate(id);
}

void CollisionsManager::closeGate(int id) {
  for (Collision& collision : collisions) collision.closeGate(id);
}

void CollisionsManager::lockLevers(int id) {
  for (Collision& collision : collisions) collision.lockLever(id);
}

void CollisionsManager::checkHeroPlatformsCollision() {
  if (std::exchange(PLATFORMS_CHECK, true)) return;
  for (Collision& collision : collisions)
    if (collision.active) collision.checkHeroPlatformCollision();
}

void CollisionsManager::setLavaOnTop() {
  for (LavaCollision& lava : collisions.of<LavaCollision>()) lava.setOnTop();
}
