/*
 * Gives moving things their common frame work: timers for water and walking, the grip on the
 * ground, the sprite's place, landing on platforms, stun and emotion particles. update picks
 * ground_friction_time from the surface, and removeGroundFriction and addGroundFriction then move
 * a shared tick within that time to get ground_friction. The stunHandler is optional except in
 * getStunOffset, which uses it unchecked.
 */
#include "entities/Entity.h"

#include "SoundSystem.h"
#include "entities/Easings.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/LevelItems.h"
#include "levels/Level.h"
#include "levels/cameras/ScreenCamera.h"
#include "levels/collisions/Collision.h"

Entity::Entity(Level& level, double x, double y, int direction)
    : LevelObject(level, x, y), oldXPos(x), oldYPos(y), DIRECTION(direction) {
  // This takes the default box. A subclass that changes aabbPhysics in its own constructor does so
  // later and has to set aabb too, as Hero does.
  aabb = aabbPhysics;
}

void Entity::destroy() {
  stateMachine.destroy();
  if (stunHandler) stunHandler->destroy();
  LevelObject::destroy();
}

void Entity::update() {
  if (stunHandler) stunHandler->update();
  // Only the counter of the present surroundings grows; the other keeps its value until the next
  // change of water resets it.
  int& waterTime = IS_IN_WATER ? timeInsideWater : timeOutsideWater;
  waterTime = std::min(waterTime + 1, 100);
  const bool walks = is(IS_WALKING_STATE, IS_WALKING_HOLE_STATE);
  walking_counter = std::clamp(walking_counter + (walks ? 1 : -1), 0, 60);
  // Ice takes precedence over mud when both flags are set.
  ground_friction_time = IS_ON_ICE ? getIceFrictionTime() : IS_IN_MUD ? 0.6 : getGroundFrictionTime();
}

void Entity::updateScreenPosition(const ScreenCamera& camera) {
  const Point place = camera.place(xPos, yPos);
  sprite->moveTo(place.x, place.y);
  // Frames count from 1 and children from 0.
  if (sprite->numChildren()) sprite->childAt(sprite->frame - 1)->scaleX = DIRECTION == LEFT ? 1 : -1;
  if (stunHandler) stunHandler->updateScreenPosition(camera);
  sprite->updateScreenPosition();
}

void Entity::onTop() {
  if (Container* layer = sprite->parent()) layer->addChild(*sprite);
}

bool Entity::allowPlatformCollision(const Collision& platform) const {
  if (yVel < 0 || is(IS_HURT_STATE, IS_GAME_OVER_STATE, IS_HIT_STATE)) return false;
  // The 3 pixels let feet that have sunk in a little still land. With the default box, yPos = 90
  // puts the feet at 103, so a platform at 104 carries it.
  const double feet = platform.isSinking() ? yPos + 6 : yPos + aabbPhysics.bottom() - 3;
  return feet < platform.yPos;
}

void Entity::setOnPlatform(Collision& platform) {
  groundCollision();
  colliding_platform = &platform;
  IS_ON_PLATFORM = true;
}

void Entity::setInsideWater() {
  IS_IN_WATER = true;
  timeInsideWater = 0;
}

void Entity::setOutsideWater() {
  IS_IN_WATER = false;
  timeOutsideWater = 0;
}

void Entity::stun() {
  if (stunHandler && !dead) stunHandler->stun();
}

Point Entity::getStunOffset() const {
  return {double(stunHandler->stun_x_offset), double(stunHandler->stun_y_offset)};
}

void Entity::setEmotionParticle(int kind) {
  ParticlesManager& particles = *level.particlesManager;
  const bool left = DIRECTION == LEFT;
  if (kind == EMOTION_WORRIED) {
    particles.pushParticle(WorriedParticleSprite, left ? 8 : 1, -4).entity = this;
  } else if (kind == EMOTION_SHOCKED) {
    Particle& glimpse = particles.pushParticle(GlimpseParticleSprite, left ? 1 : 15, 2);
    if (!left) glimpse.sprite->scaleX = -1;
    glimpse.setEntity(*this);
  } else if (kind == EMOTION_QUESTION) {
    SoundSystem::PlaySound("blink");
    particles.pushParticle(QuestionMarkParticleSprite, 5, -5).entity = this;
  }
}

bool Entity::isInsideScreen() const { return level.camera->isInsideScreen(getAABBPhysics(), 48); }

bool Entity::isInsideInnerScreen() const { return level.camera->isInsideScreen(getAABBPhysics(), -32); }

void Entity::removeGroundFriction() {
  ground_friction_tick += 1 / 60.0;
  if (ground_friction_tick >= ground_friction_time) {
    ground_friction_tick = ground_friction_time;
  } else if (IS_ON_ICE) {
    constexpr int kRedGoo = 1;
    if (Utils::ICE_TYPE == kRedGoo)
      SoundSystem::PlaySound("mud_slide");
    else if (!IS_IN_AIR)
      playIceSlideSound();
  }
  // The fourth power keeps the grip weak for long: 0.1 of 0.2 seconds gives only 0.0625.
  ground_friction = Easings::easeInQuart(ground_friction_tick, 0, 1, ground_friction_time);

  // Only a run starts slowly on firm ground.
  const bool isFirm = IS_ON_ICE ? LevelItems::IsEquipped(LevelItems::ITEM_ICE_POP) : !IS_IN_MUD;
  if (isFirm && !is(IS_RUNNING_STATE)) ground_friction = 1;
}

void Entity::addGroundFriction() {
  // It may come from ice, where the way to a firm grip is longer.
  ground_friction_tick = std::clamp(ground_friction_tick - 1 / 60.0, 0.0, ground_friction_time);
  // The same tick runs backwards here and the result is turned round, so 0.1 of 0.2 seconds gives
  // 0.9375 and an empty tick gives 1.
  ground_friction = 1 - Easings::easeInQuart(ground_friction_tick, 0, 1, ground_friction_time);
}

void Entity::playIceSlideSound() { SoundSystem::PlaySound("ice_slide"); }
