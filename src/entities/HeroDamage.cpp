// What harms the hero: hits, death, and the way back.
#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/bullets/Bullet.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/Cat.h"
#include "game_utils/Chance.h"
#include "game_utils/LevelItems.h"
#include "interfaces/SoundHud.h"
#include "levels/Level.h"
#include "levels/RoomIds.h"
#include "levels/collisions/vehicles/VehicleCollision.h"
#include "platform/Runtime.h"
#include "platform/VideoAds.h"

// The first hit stuns, a second one during the stun kills.
void Hero::hurt(double x, double y, const Entity* source) {
  if (is(IS_GAME_OVER_STATE, IS_LEVEL_COMPLETE_STATE) || IS_GOLD) return;
  if (level.stateMachine.currentState == IS_CUTSCENE_STATE) return;  // it could not get out of the way
  if (dynamic_cast<const Bullet*>(source)) level.soundHud->showHint(LevelItems::ITEM_SHIELD);
  if (IS_IN_WATER && RoomIds::current() != RoomIds::LEVEL_2_1_5)
    level.soundHud->showHint(LevelItems::ITEM_SCUBA_MASK);

  const int now = Runtime::milliseconds(), sinceLast = now - lastStun;
  if (source == lastEnemyHurt && sinceLast < 750) return;
  if (vehicleCollision ? vehicleCollision->godMode : sinceLast < 50) return;
  lastEnemyHurt = source;
  lastStun = now;
  Utils::PERFECT_GAME = false;
  leaveCannon();

  if (stunHandler->IS_STUNNED) {
    SoundSystem::PlaySound("cat_hurt_game_over");
    gameOver(x, y);
    return;
  }
  hitPoint = {x, y};
  if (vehicleCollision) {
    stun();
    vehicleCollision->setGodMode(true);
  } else {
    stateMachine.setState(IS_IN_WATER ? IS_STUN_WATER_STATE : IS_STUN_STATE);
  }
  SoundSystem::PlaySound("cat_hurt");
  level.particlesManager->hurtImpactParticle(*this, x, y);
  level.freezeAction(8);
  level.camera->shake(6);
  timePenalty();
}

void Hero::timePenalty() {
  level.topParticlesManager->pushParticle(TimePenaltyParticleSprite, getMidXPos(), yPos);
  Utils::TimerPenalty += 5;
}

// Thrown away from the hit.
void Hero::stunAnimation() {
  play(CatClip::hurt, kAirborne);
  if (!IS_IN_WATER) {
    x_friction = 0.65;
    gravity_friction = 0.25;
  }
  if (!IS_IN_WATER || hitPoint.y >= getMidYPos()) yVel = -2;
  xVel = hitPoint.x > getMidXPos() ? -1 : 1;
  stun();
  counter1 = counter2 = 0;
  stunAirCounter = 0;
}

void Hero::recoverInAir() {
  if (IS_IN_AIR && stunAirCounter++ > 60) stateMachine.performAction(GROUND_COLLISION_ACTION);
}

void Hero::recoverInWater() {
  yPos = std::max(yPos, double(Utils::SEA_LEVEL));
  if (counter2++ > 60) stateMachine.performAction(END_ACTION);
}

// It hits an enemy instead.
void Hero::attack(double, double, const Entity& target) {
  level.camera->shake(4);
  if (isInsideVehicle()) return;
  level.freezeAction(6);
  playSound("cat_attack");
  const double angle = Chance::phase(), speed = Chance::between(6, 8);
  const Particle& star = level.topParticlesManager->pushParticle(
      ImpactInFreezeParticleSprite, (target.getMidXPos() + getMidXPos()) / 2,
      (target.getMidYPos() + getMidYPos()) / 2, std::sin(angle) * speed, std::cos(angle) * speed, 0.7);
  if (Chance::even()) star.sprite->scaleX = -1;
}

// Death.

void Hero::gameOver(double x, double y) {
  if (is(IS_GAME_OVER_STATE, IS_LEVEL_COMPLETE_STATE)) return;
  stateMachine.setState(IS_GAME_OVER_STATE);
  if (x > 0) level.particlesManager->hurtImpactParticle(*this, x, y);
}

void Hero::gameOverAnimation() {
  SoundSystem::StopMusic(true);
  level.soundHud->disablePause();
  level.blockInput();
  setZeroVelocity();
  x_friction = 0.7;
  gravity_friction = 1;
  LOCK_SPEED = -1;
  MAX_X_VEL = 2;
  speed = 0.1;
  counter1 = counter2 = counter3 = 0;
  level.camera->shake(10);
  level.freezeAction(-1);
  if (!stunHandler->IS_STUNNED) stun();  // so the stars stand above it
  stunHandler->sprite.visible = true;

  if (gameOverSprite) gameOverSprite->destroy();
  gameOverSprite = HeroGameOverParticleSprite;
  gameOverSprite->gfxHandleClip().gotoAndStop(Cat::played() + 1);
  gameOverSprite->visible = false;
  Utils::topWorld->addChild(*gameOverSprite);
  gameOverYPos = getMidYPos();
  gameOverYVel = -3;
  AABB_TYPE = kUpright;
}

// The world stands still. The player may go on for a video; else the cat falls out of the picture.
void Hero::updateFreeze() {
  if (!is(IS_GAME_OVER_STATE)) return;
  const int frame = counter1++;
  if (frame == 50 && (!VideoAds::supported() || VideoAds::isReady("rewardedVideo"))) Utils::GameOverOn = true;
  if (frame == 60) SoundSystem::PlayMusic("game_over");
  if (frame <= 60) {
    if (vehicleCollision && frame >= 30 && frame % 10 == 9) vehicleCollision->explosionParticle();
    return;
  }
  sprite->visible = false;
  gameOverSprite->visible = true;
  gameOverYPos += gameOverYVel;
  gameOverYVel += 0.1;
  stunHandler->updateGameOver(*gameOverSprite, gameOverYPos);
  const double bottom = level.camera->yPos() + level.camera->HEIGHT - 64;
  if (gameOverYPos >= bottom && gameOverYVel > 0 && counter1 >= 240) level.gameOver();
}

void Hero::revive() {
  level.playJingle(90);
  Utils::FreezeOn = false;
  setGoldenCat();
  if (level.stateMachine.currentState != IS_CUTSCENE_STATE)
    level.allowInput();  // one may have begun as it died
  level.soundHud->enablePause();
  if (vehicleCollision) return stateMachine.setState(IS_INSIDE_VEHICLE_STATE);
  if (IS_IN_WATER) return setInsideWater();
  stateMachine.setState(IS_STANDING_STATE);
}

void Hero::setGoldenCat() {
  IS_GOLD = true;
  gold_counter_1 = gold_counter_2 = 0;
  gold_sin_1 = 0;
  stunHandler->unstun();
}
