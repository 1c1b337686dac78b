/*
 * Runs the cat's frame and draws it. update goes from steering through forces and speed limits to
 * the state's step, and only then moves the cat and lets the tiles answer, so the move uses the
 * speed that all of these have settled. The trail comes after the move because it compares the old
 * position with the new one. updateScreenPosition then adds what depends on the result: the
 * hand-moved frame, the golden glow and the scuba mask.
 */
#include "entities/Hero.h"

#include "SoundSystem.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/Chance.h"
#include "game_utils/LevelItems.h"
#include "levels/Level.h"
#include "levels/LevelData.h"
#include "levels/LevelPhysics.h"
#include "levels/collisions/CannonHeroCollision.h"
#include "levels/collisions/vehicles/VehicleCollision.h"
#include "platform/Runtime.h"

Hero::Hero(Level& level, double x, double y, int direction, std::unique_ptr<CatSprite> cat,
           const CatTraits& traits)
    : Entity(level, x, y, direction), traits(traits), lastStun(Runtime::milliseconds()) {
  WIDTH = HEIGHT = 16;
  aabbPhysics = {4, 0, 8, 16};
  aabb = traits.boxes[kUpright];
  show(std::move(cat));
  stunHandler = std::make_unique<StunHandler>(*this);
  scubaMask.gfxHandleClip().gotoAndStop(traits.mask.frame);
  scubaMask.visible = false;
  Utils::world->addChild(scubaMask);
  declareStates();
  stateMachine.setState(IS_STANDING_STATE);
  // A cat that is created below the sea level starts out as a swimmer. A virtual call in a
  // constructor would not reach a subclass, and the qualified name makes that plain.
  if (Utils::SEA_LEVEL > 0 && yPos >= Utils::SEA_LEVEL) Hero::setInsideWater();
}

void Hero::destroy() {
  scubaMask.destroy();
  if (gameOverSprite) gameOverSprite->destroy();
  Entity::destroy();
}

void Hero::update() {
  Entity::update();
  Utils::DOUBLE_TAP_RATIO = Utils::DOUBLE_TAP_RATIO_NORMAL;  // in rooms the saved sensitivity does not count
  // CURRENT_STATE still holds the state of the last frame here, so the timer is 0 in the first
  // frame of a new state. Swapping these two lines would keep it from ever restarting.
  current_state_timer = is(CURRENT_STATE) ? current_state_timer + 1 : 0;
  CURRENT_STATE = stateMachine.currentState;
  if (same_key_counter > 0) {
    --same_key_counter;
    // The double tap is offered again in each frame of its time window, not just once.
    stateMachine.performAction(SAME_KEY_ACTION);
    if (isInsideVehicle()) vehicleCollision->doubleKeyInputStart();
  }
  if (!is(IS_WALL_JUMPING_STATE)) IS_SUPER_WALL_JUMP = false;
  if (!is(IS_BOUNCING_STATE) && !airCollision) IS_IN_AIR = false;  // a bounce may be cut short

  steer();
  applyForces();
  limitSpeed();
  updateState();
  move();
  if (IS_GOLD) updateGold();
  leaveTrail();
}

void Hero::applyForces() {
  if (IS_IN_MUD && is(IS_RUNNING_STATE, IS_WALL_JUMPING_STATE)) stateMachine.setState(IS_WALKING_STATE);
  if (Utils::SAND_LEVEL > 0 && yPos > Utils::SAND_LEVEL) xVel -= 0.1;

  const bool jumps = is(IS_JUMPING_STATE, IS_FALLING_RUNNING_STATE, IS_WALL_JUMPING_STATE, IS_FALLING_STATE);
  // The locked direction outlasts only jumps, falls and hops.
  if (!jumps && !is(IS_HOPPING_STATE)) LOCK_SPEED = -1;
  if (IS_IN_AIR && std::abs(xVel) < 1) {
    LOCK_SPEED = -1;
    speed = 0.2;
    x_friction = 0.9;
  }

  if (yVel < 0 && is(IS_SLIDING_STATE, IS_ROPE_SLIDING_STATE)) yVel *= 0.8;
  const bool glides = is(IS_FALLING_RUNNING_STATE) && LevelItems::IsEquipped(LevelItems::ITEM_FEATHER);
  // Mud overrides both the feather and gravity_friction; the feather cuts the usual weight to a
  // fifth, and only in a running fall.
  const double weight = IS_IN_MUD ? 0.05 : glides ? 0.2 * gravity_friction : gravity_friction;
  yVel += LevelPhysics::gravity * weight;
  if (IS_IN_WATER) swimOn();

  // Only who brakes, swims or flies is slowed down while the player holds a side.
  const bool brakes = is(IS_BRAKING_STATE), isOffGround = IS_IN_WATER || jumps;
  const bool keepsSpeed = is(IS_HEAD_POUND_STATE, IS_STUN_STATE) || holdsKey();
  const double iceFriction = brakes ? 0.95 : isOffGround ? x_friction : 0.97;
  // Slippery ice replaces x_friction. At 0.97 a frame, a sliding cat still has about 16% of its
  // speed after 60 frames.
  if (brakes || isOffGround || !keepsSpeed) xVel *= slips() ? iceFriction : x_friction;
  if (IS_IN_MUD) xVel *= 0.9;
}

void Hero::swimOn() {
  yVel *= 0.99;
  if (yVel < 0) stateMachine.performAction(NO_GROUND_ACTION);  // a stream lifts it off the bottom
  // The test comes before the decrement and needs a value below 0, so bubbles are 122 frames
  // apart.
  if (water_counter1-- < 0) {
    water_counter1 = 120;
    level.topParticlesManager->createBreatheWaterBubble(getMidXPos(), yPos + HEIGHT / 4);
  }
  const double floor = level.camera->yPos() + level.camera->HEIGHT - HEIGHT;
  if (yPos > floor && level.level_tick > 5) {
    yPos = floor;
    yVel = std::min(yVel, 0.0);  // a stroke lifts it off again
  }
}

void Hero::limitSpeed() {
  // This uses the limit as it stood before, so a new swimSpeed takes hold one frame later, while
  // yVel is capped below with the limit just chosen. The branches outside water leave MAX_X_VEL
  // and gravity_friction alone.
  xVel = std::clamp(xVel, -MAX_X_VEL, MAX_X_VEL);
  if (IS_IN_AIR) {
    MAX_Y_VEL = is(IS_BOUNCING_STATE) ? 4 : 3;
  } else if (IS_IN_WATER) {
    MAX_X_VEL = traits.swimSpeed;
    MAX_Y_VEL = 2;
    gravity_friction = traits.waterGravity;
  } else {
    MAX_Y_VEL = 4;
  }
  yVel = std::clamp(yVel, -MAX_Y_VEL, MAX_Y_VEL);
}

void Hero::move() {
  oldXPos = xPos, oldYPos = yPos;
  xPos += xVel, yPos += yVel;
  // The wall pose has two boxes: kOnWall is index 2, for a wall to the right, and a cat facing
  // left takes index 3.
  aabb = traits.boxes[AABB_TYPE == kOnWall && DIRECTION == LEFT ? 3 : AABB_TYPE];
  level.levelPhysics->collisionDetectionMap(*this);
}

void Hero::updateGold() {
  gold_sin_1 = std::fmod(gold_sin_1 + 0.1, kTurn);
  if (gold_counter_1-- < 0) {
    gold_counter_1 = 5 + Chance::below(5);
    level.particlesManager->itemSparkles("yellow", WIDTH / 2, HEIGHT / 2, -1, this);
  }
  // The test is for equality, so the counter has to start below 240 or the gold would not end.
  if (++gold_counter_2 == 240) IS_GOLD = false;
}

// Embers or frost behind a cat that carries fire or an ice pop.
void Hero::leaveTrail() {
  const bool fire = LevelItems::IsEquipped(LevelItems::ITEM_FIRE);
  if (!fire && !LevelItems::IsEquipped(LevelItems::ITEM_ICE_POP)) return;
  // Only a change of whole pixels counts: from 3.2 to 3.9 the cat has not moved. The counter below
  // also stands still then, so a trail particle comes with every seventh moving frame.
  const bool moved = int(xPos) != int(oldXPos) || int(yPos) != int(oldYPos);
  if (!moved || p_counter-- >= 0) return;
  p_counter = 5;
  const double x = xPos + Chance::between(-8, 8), y = yPos + Chance::between(-8, 8);
  level.particlesManager
      ->pushBackParticle(fire ? EmberParticleSprite : FreezeParticleSprite, x, y, 0,
                         Chance::between(0.25, 0.5))
      .sprite->gotoAndStop(Chance::oneOf({1, 2}));
}

bool Hero::holdsKey() const { return level.leftPressed || level.rightPressed; }
bool Hero::holdsForward() const { return DIRECTION == LEFT ? level.leftPressed : level.rightPressed; }

bool Hero::slips() const { return IS_ON_ICE && !LevelItems::IsEquipped(LevelItems::ITEM_ICE_POP); }
void Hero::playIceSlideSound() {
  if (slips()) Entity::playIceSlideSound();
}

// What is seen.

void Hero::play(int clip) { sprite->gfxHandle().play(clip); }

// The pose only selects an index; move turns it into the box. The overload without a pose keeps
// the present one.
void Hero::play(int clip, Pose pose) {
  play(clip);
  AABB_TYPE = pose;
}

void Hero::updateScreenPosition(const ScreenCamera& camera) {
  Entity::updateScreenPosition(camera);
  if (is(IS_WALKING_STATE, IS_RUNNING_STATE, IS_DRIFTING_STATE)) shownClip().gotoAndStop(frame_counter + 1);
  if (gameOverSprite) {
    // Only y is taken from the camera here, so the 0 for x has no effect; sideways the sprite
    // follows the cat.
    gameOverSprite->moveTo(sprite->x + WIDTH / 2, camera.place(0, gameOverYPos).y);
    gameOverSprite->updateScreenPosition();
  }
  // Clearing the filter each time lets the glow vanish as soon as IS_GOLD ends.
  sprite->filter.reset();
  if (IS_GOLD) {
    const double glow = std::sin(gold_sin_1);
    sprite->filter.emplace()
        .adjustBrightness(std::min(std::abs(glow), 0.6))
        .tint(0xFFFF00, std::min(glow, 0.5));
  }
  scubaMask.visible = IS_IN_WATER && sprite->visible && LevelItems::IsEquipped(LevelItems::ITEM_SCUBA_MASK);
  if (scubaMask.visible) wearScubaMask();
}

void Hero::wearScubaMask() {
  const CatTraits::Mask& mask = traits.mask;
  scubaMask.scaleX = sprite->gfxHandle().scaleX;
  // With the default mask, x is 6 pixels from the cat's corner, or 10 when the sprite is mirrored.
  scubaMask.moveTo(sprite->x + mask.x + (scubaMask.scaleX < 0 ? mask.mirrored : 0),
                   sprite->y + (is(IS_STANDING_WATER_STATE)  ? mask.standing
                                : is(IS_STUN_WATER_STATE)    ? mask.stunned
                                : is(IS_JUMPING_WATER_STATE) ? mask.stroke
                                                             : mask.other));
  Container& layer = *sprite->parent();
  layer.removeChild(scubaMask);
  // The mask goes right above the cat. The cat's index is read after the removal, which would
  // shift it if the mask had been below.
  layer.addChildAt(scubaMask, layer.indexOf(*sprite) + 1);
  scubaMask.updateScreenPosition();
}

// The mask follows by itself, as updateScreenPosition shows it only with a visible sprite.
void Hero::setInvisible() {
  sprite->visible = false;
  stunHandler->sprite.visible = false;
}

void Hero::playSound(std::string_view key) const {
  static constexpr struct {
    std::string_view key;
    SoundId sound, low;
  } kSounds[] = {{"jump", "cat_jump"_sound, "cat_jump_low"_sound},
                 {"super_jump", "cat_super_jump"_sound, "cat_super_jump_low"_sound},
                 {"falls_ground", "cat_falls_ground"_sound, "cat_falls_ground_low"_sound},
                 {"hop", "cat_grey_victory_jump"_sound, "cat_hop_low"_sound},
                 {"cat_attack", "enemy_hit"_sound, "enemy_hit"_sound},
                 {"brake", "cat_brake"_sound, "cat_brake_low"_sound},
                 {"run", "cat_run"_sound, "cat_run_low"_sound}};
  // A key that is not in the table plays nothing.
  for (const auto& row : kSounds)
    if (row.key == key) SoundSystem::PlaySound(traits.hasLowVoice ? row.low : row.sound);
}
