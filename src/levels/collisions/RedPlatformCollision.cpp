/*
 * Lets the hero roll a platform along its track by the side he stands on. On an update his side
 * becomes pressedSide, pressedSide changes xVel, and xVel moves the platform and turns the gear.
 * The riders are carried last, once the new place is known. The second half and the gear take
 * their place on the screen from the sprite of the first half.
 */
#include "levels/collisions/RedPlatformCollision.h"

#include "SoundSystem.h"
#include "entities/Entity.h"
#include "levels/cameras/ScreenCamera.h"

static constexpr double kPush = 0.05, kFriction = 0.99, MAX_VEL = 1.5;
static constexpr int kGearFrames = 3;

RedPlatformCollision::RedPlatformCollision(Level& level, double x, double y)
    : HeroCarrierCollision(level, x, y), track(level, x, y), xxPos(x) {
  WIDTH = 64, HEIGHT = 8;
  aabb = {-4, -2, 72, 12};
  // With both ends at x the range in roll() is empty, so a track that is not horizontal holds the
  // platform at x with no speed.
  if (!track.IS_HORIZONTAL) track.path_start_x = track.path_end_x = x;
  show(std::make_unique<RedPlatformCollisionSprite>());
  spriteDX.scaleX = -1;
  Utils::world->addChild(spriteDX);
  Utils::topWorld->addChild(woodGear);
}

void RedPlatformCollision::destroy() {
  track.destroy();
  spriteDX.destroy();
  woodGear.destroy();
  HeroCarrierCollision::destroy();
}

void RedPlatformCollision::update() {
  press(!entity ? 0 : entity->getMidXPos() >= getMidXPos() ? 1 : -1);
  roll();
  turnGear();
  carry();
}

void RedPlatformCollision::press(int side) {
  if (side == pressedSide) return;
  pressedSide = side;
  sprite->gfxHandleClip().gotoAndStop(1);
  spriteDX.gfxHandleClip().gotoAndStop(1);
  if (side != 0) (side < 0 ? *sprite : spriteDX).gfxHandleClip().play();
}

// xxPos keeps the fraction that xPos loses. The first push from rest moves it by 0.05 * 0.99 =
// 0.0495 pixels, and such steps would be lost if they were added to whole pixels.
void RedPlatformCollision::roll() {
  xVel = (xVel + pressedSide * kPush) * kFriction;
  xxPos += xVel;
  xPos = std::trunc(xxPos);
  xVel = std::abs(xVel) < 0.01 ? 0 : std::clamp(xVel, -MAX_VEL, MAX_VEL);

  // path_end_x itself counts as outside, so arriving there takes the speed away too.
  if (track.path_start_x <= xPos && xPos < track.path_end_x) return;
  xPos = xxPos = std::clamp<double>(xPos, track.path_start_x, track.path_end_x);
  xVel = 0;
}

// It clicks with each step.
void RedPlatformCollision::turnGear() {
  const int before = gearFrame;
  gearFrame += xVel * 0.2;
  if (static_cast<int>(gearFrame) != before && isInsideScreen()) SoundSystem::PlaySound("red_platform");
  if (gearFrame > kGearFrames) gearFrame -= kGearFrames;
  if (gearFrame < 0) gearFrame += kGearFrames;
}

void RedPlatformCollision::updateScreenPosition(const ScreenCamera& camera) {
  HeroCarrierCollision::updateScreenPosition(camera);
  spriteDX.moveTo(sprite->x + WIDTH, sprite->y);
  woodGear.moveTo(sprite->x + WIDTH / 2, sprite->y + HEIGHT / 2);
  woodGear.gfxHandleClip().gotoAndStop(gearFrame + 1);
  track.updateScreenPosition(camera);
}

void RedPlatformCollision::reset() {
  HeroCarrierCollision::reset();
  xxPos = xPos, xVel = 0;
}
