#include "levels/collisions/CollisionsManager.h"

#include <utility>

#include "levels/ObjectTable.h"
#include "levels/ScriptsManager.h"
#include "levels/collisions/AirCollision.h"
#include "levels/collisions/AlarmCollision.h"
#include "levels/collisions/BirdCollision.h"
#include "levels/collisions/BluePlatformCollision.h"
#include "levels/collisions/BrickCollisions.h"
#include "levels/collisions/CannonCollisions.h"
#include "levels/collisions/CannonHeroCollision.h"
#include "levels/collisions/CemeterySkullCollision.h"
#include "levels/collisions/CircularEngineCollision.h"
#include "levels/collisions/ClodCollision.h"
#include "levels/collisions/CoinsCircleCollision.h"
#include "levels/collisions/ConvoyBeltCollision.h"
#include "levels/collisions/CraneBoulderCollision.h"
#include "levels/collisions/CrusherCollision.h"
#include "levels/collisions/CutsceneYellowPlatformCollision.h"
#include "levels/collisions/DarkAreaCollision.h"
#include "levels/collisions/DoorExitCollision.h"
#include "levels/collisions/FallCollisions.h"
#include "levels/collisions/FallingHazards.h"
#include "levels/collisions/FenceExitCollision.h"
#include "levels/collisions/FireCircleCollision.h"
#include "levels/collisions/FlameThrowerCollision.h"
#include "levels/collisions/FloatingIceCollision.h"
#include "levels/collisions/FloatingLogCollision.h"
#include "levels/collisions/FullAreaCollision.h"
#include "levels/collisions/GateCollision.h"
#include "levels/collisions/GeiserRockCollision.h"
#include "levels/collisions/HotBrickCollision.h"
#include "levels/collisions/IceBlockCollisions.h"
#include "levels/collisions/LavaCollision.h"
#include "levels/collisions/LeverCollisions.h"
#include "levels/collisions/MisteryCollision.h"
#include "levels/collisions/MouseCollision.h"
#include "levels/collisions/MudAreaCollision.h"
#include "levels/collisions/MushroomCollision.h"
#include "levels/collisions/PlatformCollisionArea.h"
#include "levels/collisions/PotCollision.h"
#include "levels/collisions/RedPlatformCollision.h"
#include "levels/collisions/RopeAreaCollision.h"
#include "levels/collisions/SpotCollisions.h"
#include "levels/collisions/StreamCollision.h"
#include "levels/collisions/TileAreas.h"
#include "levels/collisions/TutorialCollisions.h"
#include "levels/collisions/WaterCollision.h"
#include "levels/collisions/YellowPlatformCollision.h"
#include "levels/collisions/vehicles/ArmoredCrateCollision.h"
#include "levels/collisions/vehicles/BarrierCollision.h"
#include "levels/collisions/vehicles/TankVehicleCollision.h"
#include "levels/collisions/vehicles/VehicleSpotCollision.h"

static Collision* makeCoinsCircle(Level& level, const GenericScript& record) {
  return &level.make<CoinsCircleCollision>(record.x, record.y, record.width / 2, record.height != 0);
}

static Collision* makeClod(Level& level, const GenericScript& record) {
  return &level.make<ClodCollision>(record.x, record.y, record.width, record.height,
                                    CollisionsManager::start_index++);
}

static Collision* makeTank(Level& level, const GenericScript& record) {
  return &level.make<TankVehicleCollision>(record.x - 6, record.y);
}

static constexpr ObjectRow<Collision> kCollisions[] = {
    {0, object<CollisionAreaCollision, width, height>},
    {1, object<CloudAreaCollision, width, height>},
    {4, object<CloudLeftSlopeAreaCollision, width, height>},
    {5, object<CloudRightSlopeAreaCollision, width, height>},
    {6, object<CloudLeftSlopeWideAreaCollision, width, height>},
    {7, object<CloudRightSlopeWideAreaCollision, width, height>},
    {8, object<TutorialCollision, width>},
    {9, object<CheckeredSpotCollision, width, height>},
    {10, object<TopCollisionAreaCollision, width, height>},
    {11, object<SmallBrickCollision, width, height>},
    {12, object<CatSpotCollision>},
    {13, object<FenceExitCollision, width, height, ai>},
    {14, object<DoorExitCollision, width, height>},
    {15, object<CircularEngineCollision, width, height>},
    {16, object<WaterCollision, width>},
    {17, object<FullAreaCollision, width, height>},
    {18, object<YellowPlatformCollision>},
    {19, object<BluePlatformCollision, width>},
    {20, object<WaterStreamCollision, width, height, rotation>},
    {21, object<WaterVerticalStreamCollision, width, height, rotation>},
    {22, object<FireCircleCollision, width>},
    {23, object<LeverCollision, width, height>},
    {24, object<GateCollision, width, height>},
    {25, object<TimedLeverCollision, width, height, rotation>},
    {26, object<DarkAreaCollision, width, height>},
    {27, object<BigLeverCollision, width, height>},
    {28, object<BigGateCollision, width, height>},
    {29, object<IceAreaCollision, width, height, rotation>},
    {30, object<AirCollision, width, height, rotation>},
    {31, object<BigIcycleCollision>},
    {32, object<SmallCollisionAreaCollision, width, height>},
    {33, object<BigIceBlockCollision>},
    {34, object<SmallIceBlockCollision>},
    {35, object<FloatingIceCollision>},
    {36, object<LavaCollision>},
    {37, object<HotBrickCollision, width, height>},
    {38, object<GeiserRockCollision, width>},
    {39, object<RedPlatformCollision>},
    {40, makeCoinsCircle},
    {41, object<WallCannonCollision, width>},
    {42, object<MudAreaCollision, width, height, rotation>},
    {43, object<BigRockIcicleCollision>},
    {44, object<FooCollisionAreaCollision, width, height>},
    {45, object<MisteryCollision, width, height>},
    {46, object<PotCollision>},
    {47, object<CollisionNoClimbAreaCollision, width, height>},
    {48, object<BirdCollision, width>},
    {49, object<RopeAreaCollision, width, height>},
    {50, makeTank},
    {51, object<ArmoredCrateCollision, width>},
    {52, object<VehicleSpotCollision, width>},
    {53, object<TutorialVehicleCollision, width>},
    {54, object<BarrierCollision, height>},
    {55, object<AlarmCollision>},
    {56, object<PlatformCollisionArea, width, height>},
    {57, object<FloatingLogCollision, width>},
    {58, object<WaterfallCollision, width, height>},
    {59, object<CutsceneYellowPlatformCollision>},
    {60, object<CraneBoulderCollision, width>},
    {61, object<ConvoyBeltCollision, width, height>},
    {62, object<FlameThrowerCollision, width, height>},
    {63, object<CoconutCollision, width, height>},
    {64, object<SandfallCollision, width, height>},
    {65, object<SteamCollision, width, height, rotation, value1>},
    {66, object<MouseCollision, width, height>},
    {67, object<CrusherCollision, width, height, value1, value2>},
    {68, object<MushroomCollision, width>},
    {69, makeClod},
    {70, object<CemeterySkullCollision, width, height>},
    {71, object<CloudLeftIceSlopeWideAreaCollision, width, height>},
    {72, object<CloudRightIceSlopeWideAreaCollision, width, height>},
    {73, object<CloudLeftIceSlopeAreaCollision, width, height>},
    {74, object<CloudRightIceSlopeAreaCollision, width, height>},
    {75, object<CannonCollision, width, height, ai>},
    {76, object<CannonHeroCollision, width, height, rotation, ai>},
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
