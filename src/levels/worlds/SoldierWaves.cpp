/*
 * Sends soldiers in from beyond the right edge of the view, spaced by a random pause and held back
 * while too many enemies live. The base class keeps the pause and makes the soldier, and the
 * derived classes decide when waves run and may choose another place. Their update() has to be
 * called regularly, since the pause is counted in calls and a wave moves on only when a soldier
 * has just been sent.
 */
#include "levels/worlds/SoldierWaves.h"

#include "entities/Hero.h"
#include "entities/enemies/EnemiesManager.h"
#include "entities/enemies/HopperEnemies.h"
#include "game_utils/Chance.h"
#include "levels/Level.h"
#include "levels/cameras/ScreenCamera.h"
#include "levels/collisions/AlarmCollision.h"
#include "levels/collisions/CollisionsManager.h"
#include "levels/collisions/vehicles/BarrierCollision.h"
#include "levels/scripts/ObjectTable.h"

namespace {
constexpr double kGateBefore = 752, kEndOfGate = 704;
constexpr double kEngineLeft = 976, kEngineRight = 1024;  // it hangs where soldiers would appear
constexpr double kEndOfFlatCars = 1200;
constexpr int kMostEnemies = 8;
const int kTinSoldier = enemiesScripts.typeOf("TinSoldierScript1"),
          kSpringSoldier = enemiesScripts.typeOf("SpringSoldierScript1");
}  // namespace

bool SoldierWaves::sendSoldier() {
  EnemiesManager& enemies = *level.enemiesManager;
  // The counter climbs from a negative value: after -15, sixteen calls are turned back and the
  // seventeenth may send. While eight enemies live it stays positive, so the next soldier comes as
  // soon as one is gone.
  if (enemies_counter_1++ <= 0 || enemies.getEnemiesAlive() >= kMostEnemies) return false;
  enemies_counter_1 = -Chance::between(15, 30);
  Enemy& soldier = *enemies.createEnemy(nextSoldier());
  enemies.enemies.push_back(soldier);
  soldier.updateScreenPosition(*level.camera);
  return true;
}

// All face left.
GenericScript SoldierWaves::nextSoldier() const {
  const ScreenCamera& camera = *level.camera;
  const double x = camera.xPos() + camera.WIDTH + Chance::oneOf({16, 24, 32});
  const double y = Chance::between(highest_, highest_ + 16);
  if (Chance::of(0.5)) return {.type = kTinSoldier, .x = x, .y = y};
  return {.type = kSpringSoldier, .x = x, .y = y, .ai = HopperEnemy::kForward};
}

GateWaves::GateWaves(Level& level) : SoldierWaves(level, 192) {
  // With several barriers left of that x the last one counts; with none the pointer stays null and
  // the alarm is never raised.
  for (BarrierCollision& each : level.collisionsManager->collisions.of<BarrierCollision>())
    if (each.xPos < kGateBefore) barrier = &each;
}

void GateWaves::update() {
  const ScreenCamera& camera = *level.camera;
  // The stage is left only on a call that sent a soldier, so at least one comes in each stage,
  // however far the view has moved.
  if ((wave == atGate || wave == inHall) && sendSoldier()) {
    if (wave == atGate && camera.xPos() + camera.WIDTH * 0.5 > kEndOfGate)
      wave = inHall;
    else if (wave == inHall && camera.xPos() + camera.WIDTH > kEngineRight)
      wave = over;
  }
  // This stands after the sending, so the first soldier is tried for on a later update than the
  // alarm.
  if (wave == none && barrier && barrier->is(IS_DESTROYED_STATE)) raiseAlarm();
}

void GateWaves::raiseAlarm() {
  wave = atGate;
  for (AlarmCollision& alarm : level.collisionsManager->collisions.of<AlarmCollision>()) alarm.setOn(true);
}

// Some stand on the catwalk above the gate.
GenericScript GateWaves::nextSoldier() const {
  if (wave == atGate && Chance::of(0.5) && level.camera->xPos() > 432)
    return {.type = kTinSoldier, .x = Chance::between(712, 728), .y = 144};
  GenericScript soldier = SoldierWaves::nextSoldier();
  // A soldier due at 984 would appear inside the engine, so he is moved to its right edge at 1024.
  if (wave == inHall && kEngineLeft < soldier.x && soldier.x < kEngineRight) soldier.x = kEngineRight;
  return soldier;
}

void TrainWaves::update() {
  const ScreenCamera& camera = *level.camera;
  // The order of the conditions matters: sendSoldier() counts the pause, so it must run only
  // during the wave, and before the view is checked.
  if (wave == onTrain && sendSoldier() && camera.xPos() + camera.WIDTH * 0.5 > kEndOfFlatCars) wave = over;
  if (wave == none && level.hero->vehicleCollision) wave = onTrain;
}
