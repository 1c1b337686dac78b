/*
 * Carries a tank through its whole ride: waiting, boarding, driving, firing, parking and standing
 * switched off. Each update() runs the step of the current state and then runEngine(), move() and
 * sway(), in that order: the engine scales xVel, move() turns it into a position, and sway() lets
 * the turret follow that position on a spring. After the update the cat is pinned to the turret,
 * not to the hull, so it rocks along. counter1 serves both the boarding and the reload, so
 * entering either state sets it back to 0.
 */
#include "levels/collisions/vehicles/TankVehicleCollision.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/bullets/BulletsManager.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/Chance.h"
#include "levels/Level.h"
#include "levels/collisions/vehicles/Wreckage.h"

namespace {
constexpr double kPush = 0.5, MAX_X_VEL = 1.6;
constexpr double kSunk = 4;  // the turret of a tank that is off
constexpr double kShellSpeed = 8;
constexpr int kReloading = 30, kCoolOff = 20;
}  // namespace

TankVehicleCollision::TankVehicleCollision(Level& level, double x, double y)
    : VehicleCollision(level, x, y), topXPos(x), top_y_offset(kSunk) {
  WIDTH = 96, HEIGHT = 56;
  aabb = {13, 8, 80, 56};
  hatch = {40, 44}, seat = {40, 17};
  stun_x_offset = -1, stun_y_offset = -20;

  // The order here is the order of drawing: the turret lies behind the hull, and the wheels and
  // the fender lie over it.
  attach(backImage, Utils::world);
  attach(front, Utils::world);
  attach(container, &front);
  attach(gearSprite, &container);
  attach(topSprite, &container);
  attach(*cannonSprite, &container);
  show(std::make_unique<TankBaseCollisionSprite>(TankBaseCollisionSprite::hull), &front);
  for (GameSprite& wheel : wheels) attach(wheel, &front);
  attach(fenderSprite, &front);

  // No row leads to IS_PARKING_STATE, because setParking() forces it from whatever state the tank
  // is in. No row leaves IS_OFF_STATE either, so the ride can't begin again.
  stateMachine = {{{IS_READY_STATE, TURN_ON_ACTION, IS_TURNING_ON_STATE},
                   {IS_TURNING_ON_STATE, END_ACTION, IS_STANDING_STATE},
                   {IS_STANDING_STATE, SHOOT_ACTION, IS_SHOOTING_STATE},
                   {IS_SHOOTING_STATE, END_ACTION, IS_STANDING_STATE},
                   {IS_PARKING_STATE, END_ACTION, IS_OFF_STATE}},
                  {{IS_TURNING_ON_STATE, [this] { turningOnAnimation(); }},
                   {IS_STANDING_STATE, [this] { engine = {1.5}, enginePower = 1; }},
                   {IS_SHOOTING_STATE, [this] { shootingAnimation(); }},
                   {IS_OFF_STATE, [this] { offAnimation(); }}}};
  stateMachine.setState(IS_READY_STATE);
}

void TankVehicleCollision::update() {
  switch (stateMachine.currentState) {
    case IS_READY_STATE: onTop(); break;
    case IS_TURNING_ON_STATE: turnOn(), onTop(); break;
    case IS_STANDING_STATE: steer(); break;
    case IS_SHOOTING_STATE: reload(); break;
    case IS_PARKING_STATE: park(); break;
    default: settle();
  }
  runEngine();
  move();
  sway();
}

void TankVehicleCollision::checkPostUpdateEntitiesCollision() {
  // The base class moves the cat while the tank turns on. After that topXPos decides where it
  // sits.
  VehicleCollision::checkPostUpdateEntitiesCollision();
  if (!IS_ON) return;
  level.hero->setZeroVelocity();
  if (!is(IS_TURNING_ON_STATE)) level.hero->xPos = topXPos + seat.x, level.hero->yPos = yPos + seat.y;
}

// Getting in.

void TankVehicleCollision::startHeroInteraction() {
  VehicleCollision::startHeroInteraction();
  perform(TURN_ON_ACTION);
}

void TankVehicleCollision::turningOnAnimation() {
  level.hero->playSound("jump");
  counter1 = 0;
  getInSprite.visible = false;
}

// Two sequences run side by side. The base class brings the cat from hatch to seat, while this
// raises the turret by 0.2 an update, from 4 to 0 in about 20 updates, then waits and loads the
// cannon. END_ACTION hands over the controls only when both have reached their last step.
void TankVehicleCollision::turnOn() {
  if (counter1++ == 5) SoundSystem::PlaySound("vehicle_turn_on");
  if (HERO_PROGRESSION == kJumpingIn) return;
  top_y_offset = std::max(top_y_offset - 0.2, 0.0);
  // Comparing with 0 exactly works because std::max stops at 0.0 itself.
  if (INIT_PROGRESSION == kRaising && top_y_offset == 0) {
    level.camera->setVehicle(true);
    topXSpringForce = -0.5;
    INIT_PROGRESSION = kRaised;
  }
  if (INIT_PROGRESSION == kRaised && init_counter_1++ > 40) {
    topXSpringForce = 1.5;
    play(TankCannonCollisionSprite::load);
    SoundSystem::PlaySound("vehicle_reload");
    INIT_PROGRESSION = kLoaded;
  } else if (INIT_PROGRESSION == kLoaded && HERO_PROGRESSION == kSeated) {
    perform(END_ACTION);
  }
}

void TankVehicleCollision::onTop() {
  // Front comes last so that the cat, once it is inside, is drawn between the two pictures.
  Utils::world->addChild(backImage);
  if (HERO_PROGRESSION != kJumpingIn) level.hero->onTop();
  Utils::world->addChild(front);
}

// Driving.

void TankVehicleCollision::steer() {
  // It counts down only while standing, so the cool-off starts after the reload: from 20 it takes
  // 21 updates to reach -1, where doubleKeyInputStart() lets a shot through.
  shooting_cool_off_timer = std::max(shooting_cool_off_timer - 1, -1);
  xVel += level.leftPressed ? -kPush : level.rightPressed ? kPush : 0;
  if (hero_impact_cool_off_timer-- < 0) level.hero->sprite->gfxHandle().gotoAndStop(CatClip::stand);
}

// Who changes direction without letting go starts from rest.
void TankVehicleCollision::leftInputStart() {
  // LAST_INPUT has to be read before the base class overwrites it. runEngine() clears it when
  // neither button is held, so a press after a pause doesn't restart the engine.
  if (LAST_INPUT == Entity::RIGHT) engine.restart();
  VehicleCollision::leftInputStart();
}

void TankVehicleCollision::rightInputStart() {
  if (LAST_INPUT == Entity::LEFT) engine.restart();
  VehicleCollision::rightInputStart();
}

// The longer it runs, the more of its speed the tank keeps from one update to the next.
void TankVehicleCollision::runEngine() {
  const double speed = std::abs(xVel);
  const bool isDriven = level.leftPressed || level.rightPressed;
  if (IS_ON && speed >= 1.5) SoundSystem::PlaySound("vehicle_engine_up");
  // The flag lets each sound play once per start or stop, and the gap between 0.75 and 0.25 keeps
  // a wavering speed from setting them off in turn.
  if (IS_ON && isDriven == SOUND_ENGINE_MOVE && (isDriven ? speed >= 0.75 : speed <= 0.25)) {
    SoundSystem::PlaySound(isDriven ? "vehicle_move_forward" : "vehicle_stop");
    SOUND_ENGINE_MOVE = !isDriven;
  }
  if (!isDriven) LAST_INPUT = kNone;
  // With the 1.5 seconds set on standing, full power takes 180 driven updates, and 45 without a
  // button use it up again.
  engine.tick = std::clamp(engine.tick + (isDriven ? 0.5 : -2) / 60, 0.0, engine.seconds);
  // Until the tank first stands or parks, enginePower is 0, which holds it still while the cat
  // climbs in.
  xVel = std::clamp(xVel * engine.between(0, enginePower, Easings::easeOutExpo), -MAX_X_VEL, MAX_X_VEL);
}

void TankVehicleCollision::move() {
  // A shot sets this to -2, so the tank is thrown back by 1.2, then 0.72, then 0.432, about 3 in
  // all.
  cannonXForce *= 0.6;
  const double wanted = xPos + xVel + cannonXForce;
  xPos = std::max(wanted, originalXPos);
  // A margin of -1 means that there is none. DX_MARGIN limits the right edge, hence the WIDTH, and
  // it has the last word if the limits conflict.
  if (SX_MARGIN != kNone) xPos = std::max(xPos, SX_MARGIN);
  if (DX_MARGIN != kNone) xPos = std::min(xPos, DX_MARGIN - WIDTH);
  if (xPos != wanted) xVel = 0;
}

void TankVehicleCollision::sway() {
  const double lag = xPos - topXPos;
  // The pull grows with the lag and a tenth of the force is lost in each update, so the turret
  // swings past the hull and comes to rest over it.
  topXSpringForce = (topXSpringForce + 0.05 * lag) * 0.9;
  topXPos += topXSpringForce;
  bob = std::clamp(lag, -5.0, 5.0) / 2.5;
  // In the other states turnOn() and settle() move the turret up and down, and this would undo
  // their work. A lag of 3 gives a bob of 1.2 and an offset of 0.6.
  if (is(IS_STANDING_STATE, IS_SHOOTING_STATE)) top_y_offset = bob / 2;

  caterpillar_frame_speed = (caterpillar_frame_speed + 0.275 * xVel) * 0.6;
  for (TurningSprite& wheel : wheels) wheel.turnBy(caterpillar_frame_speed);
  // Speed counts without its sign, so the key turns the same way in both directions, and it runs
  // down by only 2% an update.
  gear_frame_speed = (gear_frame_speed + std::abs(0.005 * xVel)) * 0.98;
  gearSprite.turnBy(gear_frame_speed);
}

void TankVehicleCollision::addForce(double xForce) {
  if (std::abs(xForce) >= 1) joltDriver(), hero_impact_cool_off_timer = 30;
  topXSpringForce += xForce;
}

void TankVehicleCollision::joltDriver() {
  level.hero->play(CatClip::run);
  level.hero->shownClip().gotoAndStop(1);
}

// Shooting.

void TankVehicleCollision::doubleKeyInputStart() {
  // The timer starts at 0, so a double tap does nothing before the first steer().
  if (shooting_cool_off_timer >= 0) return;
  perform(SHOOT_ACTION);
  level.camera->horShake(32);
}

void TankVehicleCollision::shootingAnimation() {
  SoundSystem::PlaySound("vehicle_cannon");
  shooting_cool_off_timer = kCoolOff;
  counter1 = 0;
  topXSpringForce = cannonXForce = -2;
  joltDriver();
  play(TankCannonCollisionSprite::shoot);
  level.bulletsManager->pushBullet(TankBulletSprite, xPos + 96, yPos + 40, kShellSpeed);
  level.particlesManager->pushParticle(TankShootExplosionParticleSprite, xPos + 116, yPos);
}

void TankVehicleCollision::reload() {
  // The old value is compared, so 31 calls pass and the 32nd ejects the shell and ends the state.
  if (counter1++ <= kReloading) return;
  SoundSystem::PlaySound("vehicle_reload");
  const Point velocity{-Chance::between(0, 1.5), -Chance::between(1, 1.5)};
  Particle& shell = level.particlesManager->pushParticle(EmptyShellParticleSprite, xPos + 70, yPos + 38,
                                                         velocity.x, velocity.y);
  shell.clip().gotoAndPlay(Chance::oneOf({1, 2, 3}));
  level.hero->play(CatClip::stand);
  perform(END_ACTION);
}

void TankVehicleCollision::explosionParticle() {
  SoundSystem::PlaySound("explosion");
  level.particlesManager->burst(FireExplosionParticleSprite, {xPos + WIDTH / 2, yPos + HEIGHT / 2}, 32, 48);
}

// Getting out.

void TankVehicleCollision::setParking(const Collision& spot) {
  VehicleCollision::setParking(spot);
  enginePower = 1;  // also when the spot lies where the tank starts
  stateMachine.setState(IS_PARKING_STATE);
}

void TankVehicleCollision::park() {
  // The tank parks by holding down the right button itself, which also keeps runEngine() powered.
  // Its middle is xPos + 53 and that of a VehicleSpotCollision is xPos + 48, so it stops once it
  // is no more than 5 short of the spot. It never backs up.
  level.rightPressed = getMidXPos() < spotCollision->getMidXPos();
  xVel = level.rightPressed ? xVel + kPush : 0;
  if (!level.rightPressed) perform(END_ACTION);
}

void TankVehicleCollision::offAnimation() {
  SoundSystem::PlaySound("vehicle_turn_off");
  level.hero->setVehicle(nullptr);
  level.camera->setVehicle(false);
  IS_ON = false;
  // If the tank is still blinking, the next blink() sees the time run out and leaves tank and cat
  // visible.
  godModeCounter = 0;
}

void TankVehicleCollision::settle() {
  top_y_offset = std::min(top_y_offset + 0.4, kSunk);
  // std::min makes the turret land on kSunk exactly. From then on it is locked to the hull and the
  // spring is still.
  if (top_y_offset == kSunk) cannonXForce = topXSpringForce = 0, topXPos = xPos;
}

// Its picture.

void TankVehicleCollision::updateScreenPosition(const ScreenCamera& camera) {
  place(backImage, camera, topXPos + 32, yPos + top_y_offset + 26);
  place(container, camera, topXPos, yPos + top_y_offset);
  gearSprite.moveTo(2, std::trunc(16 - bob));
  topSprite.moveTo(10, 0);
  cannonSprite->moveTo(68, std::trunc(27 + bob));
  cannonSprite->updateScreenPosition();
  place(*sprite, camera, xPos, yPos + 40);
  for (int i = 0; GameSprite & wheel : wheels) place(wheel, camera, xPos + 23 + 16 * i++, yPos + 57);
  place(fenderSprite, camera, xPos, yPos + 40 + bob / 2);
  place(getInSprite, camera, xPos + 48, yPos - 20);
  if (godMode) blink();
}

void TankVehicleCollision::blink() {
  if (!Utils::FreezeOn) --godModeCounter;
  // Shown for five calls, hidden for three. A freeze stops the countdown of godModeCounter but not
  // the flicker.
  if (++godCounter1 > (front.visible ? 4 : 2)) godCounter1 = 0, front.visible = !front.visible;
  if (godModeCounter <= 0) godMode = false, front.visible = true;
  backImage.visible = level.hero->sprite->visible = front.visible;
}
