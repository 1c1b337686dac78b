#include "levels/worlds/SoldierWaves.h"

#include "entities/enemies/EnemiesManager.h"
#include "game_utils/Chance.h"
#include "levels/Level.h"
#include "levels/cameras/ScreenCamera.h"
#include "levels/collisions/AlarmCollision.h"
#include "levels/collisions/CollisionsManager.h"
#include "levels/collisions/vehicles/BarrierCollision.h"

namespace {
constexpr double kGateBefore = 752, kEndOfGate = 704;
constexpr double kEngineLeft = 976, kEngineRight = 1024;  // it hangs where soldiers would appear
constexpr int kMostEnemies = 8;
constexpr int kTinSoldier = 26, kSpringSoldier = 27, kJumps = 2;
}  // namespace

SoldierWaves::SoldierWaves(Level& level) : level(level) {
  for (BarrierCollision& each : level.collisionsManager->collisions.of<BarrierCollision>())
    if (each.xPos < kGateBefore) barrier = &each;
}

void SoldierWaves::update() {
  if (wave == atGate || wave == inHall) sendSoldiers();
  if (wave == none && barrier && barrier->is(IS_DESTROYED_STATE)) raiseAlarm();
}

void SoldierWaves::raiseAlarm() {
  wave = atGate;
  for (AlarmCollision& alarm : level.collisionsManager->collisions.of<AlarmCollision>()) alarm.setOn(true);
}

void SoldierWaves::sendSoldiers() {
  EnemiesManager& enemies = *level.enemiesManager;
  if (enemies_counter_1++ <= 0 || enemies.getEnemiesAlive() >= kMostEnemies) return;
  enemies_counter_1 = -Chance::between(15, 30);
  enemies.enemies.push_back(enemies.createEnemy(nextSoldier()));
  const ScreenCamera& camera = *level.camera;
  if (wave == atGate && camera.xPos() + camera.WIDTH * 0.5 > kEndOfGate)
    wave = inHall;
  else if (wave == inHall && camera.xPos() + camera.WIDTH > kEngineRight)
    wave = over;
}

// On the catwalk above the gate, or just beyond the view. All face left.
GenericScript SoldierWaves::nextSoldier() const {
  const ScreenCamera& camera = *level.camera;
  if (wave == atGate && Chance::of(0.5) && camera.xPos() > 432)
    return {.type = kTinSoldier, .x = Chance::between(712, 728), .y = 144};
  double x = camera.xPos() + camera.WIDTH + Chance::oneOf({16, 24, 32});
  if (wave == inHall && kEngineLeft < x && x < kEngineRight) x = kEngineRight;
  const double y = Chance::between(192, 208);
  if (Chance::of(0.5)) return {.type = kTinSoldier, .x = x, .y = y};
  return {.type = kSpringSoldier, .x = x, .y = y, .ai = kJumps};
}
