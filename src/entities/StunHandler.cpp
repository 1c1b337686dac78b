/*
 * Counts the updates of a stun and draws stars for it in the top layer. stun starts the count,
 * update carries it on and calls unstun at the end, and updateScreenPosition places the stars
 * while it lasts. updateGameOver takes the stars over for good, whether or not the entity is
 * stunned.
 */
#include "entities/StunHandler.h"

#include <numbers>

#include "entities/Hero.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/LevelItems.h"
#include "levels/Level.h"
#include "levels/cameras/ScreenCamera.h"

StunStarsSprite::StunStarsSprite() {
  // The order matters: stun picks these by number, 1 for this one and 2 for the big one.
  add({.frames = "stunSpriteAnim_"_sprite, .at = {-16, -16}, .loop = false});
  add({.frames = "stunBigSpriteAnim_"_sprite, .at = {-32, -32}, .loop = false});  // inside a vehicle
}

StunHandler::StunHandler(Entity& entity) : entity_(entity) {
  sprite.visible = false;
  Utils::topWorld->addChild(sprite);
}

void StunHandler::stun() {
  IS_STUNNED = BAND_AID_JUST_ONCE = true;
  stun_counter_1 = stun_counter_2 = 0;
  sprite.visible = true;
  Utils::topWorld->addChild(sprite);
  sprite.gotoAndStop(entity_.isInsideVehicle() ? 2 : 1);
}

void StunHandler::unstun() {
  IS_STUNNED = false;
  sprite.visible = false;
}

void StunHandler::takeOver(StunHandler& other) {
  // stun comes first because it sets both counters to 0, which would wipe out the copied ones. It
  // also picks the stars that fit this entity.
  stun();
  stun_counter_1 = other.stun_counter_1, stun_counter_2 = other.stun_counter_2;
  frame_counter = other.frame_counter, frame_speed = other.frame_speed;
  other.unstun();
}

void StunHandler::update() {
  if (!IS_STUNNED) return;
  const bool bandAid = dynamic_cast<Hero*>(&entity_) && LevelItems::IsEquipped(LevelItems::ITEM_BAND_AID);
  // A cat is free in update 211. With the band-aid the time is 157.5, so blinking starts in update
  // 113 and the stun ends in 158.
  const double time = (entity_.isInsideVehicle() ? STUN_TIME_VEHICLE : STUN_TIME_CAT) * (bandAid ? 0.75 : 1);
  if (++stun_counter_1 > time - 45) {
    if (bandAid && BAND_AID_JUST_ONCE) createBandAidParticleSprite();
    // The stars change between seen and unseen in every third update.
    if (++stun_counter_2 > 2) {
      stun_counter_2 = 0;
      sprite.visible = !sprite.visible;
    }
    if (stun_counter_1 > time) unstun();
  }
  updateFrames();
}

// frame_counter stays from 0 to below 5, which gives frames 1 to 5. At a speed of 0.2 each lasts
// about five updates.
void StunHandler::updateFrames() {
  frame_counter += frame_speed;
  if (frame_counter >= 5) frame_counter -= 5;
  sprite.gfxHandleClip().gotoAndStop(1 + static_cast<int>(frame_counter));
}

void StunHandler::createBandAidParticleSprite() {
  // Cleared at once, since update asks again in each of the last updates; stun sets it anew.
  BAND_AID_JUST_ONCE = false;
  constexpr int kBandAid = 1;
  const Level& level = entity_.level;
  Particle& icon =
      level.particlesManager->pushParticle(ItemHeroParticleSprite, entity_.WIDTH / 2, entity_.HEIGHT / 2);
  icon.clip().gotoAndStop(kBandAid);
  icon.setEntity(*level.hero);
}

void StunHandler::updateScreenPosition(const ScreenCamera& camera) {
  if (UPDATE_GAME_OVER_FLAG || !IS_STUNNED) return;
  Point place;
  if (entity_.is(IS_CLIMBING_STATE, IS_DRIFTING_STATE, IS_SLIDING_STATE)) {
    // On a wall the stars lie on their side, behind the entity's back.
    const int side = entity_.forward();
    place = camera.place(entity_.xPos + entity_.WIDTH / 2,
                         entity_.yPos + entity_.HEIGHT / 2 - stun_x_offset * side);
    // With side 1 and a width of 16 the stars go 20 to the left of the middle.
    place.x -= (entity_.WIDTH + 4) * side;
    sprite.rotation = 1.5 * std::numbers::pi * side;
  } else {
    const Point offset = entity_.getStunOffset();
    place = camera.place(entity_.xPos + offset.x + entity_.WIDTH / 2, entity_.yPos + offset.y);
    sprite.rotation = 0;
  }
  sprite.moveTo(place.x, place.y);
  sprite.updateScreenPosition();
}

void StunHandler::updateGameOver(const DisplayObject& gameOverSprite, double y) {
  // Nothing here clears this again, so updateScreenPosition can no longer move the stars away from
  // the falling picture.
  UPDATE_GAME_OVER_FLAG = true;
  sprite.rotation = 0;
  sprite.visible = true;
  sprite.moveTo(gameOverSprite.x, std::floor(y - entity_.HEIGHT - entity_.level.camera->yPos()));
  sprite.gotoAndStop(1);
  Utils::topWorld->addChild(sprite);
  sprite.updateScreenPosition();
  updateFrames();
}
