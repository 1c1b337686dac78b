/*
 * Draws a log from two ends, a stretched middle and veins, and lets it bob and roll under a load.
 * Riders, bullets among them, spin it up through sink, and update turns that speed into
 * log_rotation and brakes it. The same speed paces the creaking, and the rotation decides which
 * veins are in front.
 */
#include "levels/collisions/FloatingLogCollision.h"

#include <numbers>

#include "SoundSystem.h"
#include "entities/bullets/BulletsManager.h"
#include "game_utils/Chance.h"
#include "levels/Level.h"
#include "sprites/collisions/FloatingCollisionSprites.h"

// With one call to sink per update, friction alone would let the speed settle near 0.25, so it is
// kMaxSpeed that limits a steady roll.
static constexpr double kSpinUp = 0.005, kSpinFriction = 0.98, kMaxSpeed = 0.2;
static constexpr double kEnd = 16;  // the width of each end, and the distance of the veins

FloatingLogCollision::FloatingLogCollision(Level& level, double x, double y, double width)
    : SinkingCollision(level, x, y, 2) {
  WIDTH = width, HEIGHT = 8;
  aabb = {-2, 0, width + 4, 12};

  using Piece = FloatingLogCollisionSprite;
  picture.put<Piece>({}, Piece::end);
  picture.put<Piece>({kEnd, 0}, Piece::middle).setWidth(width - 2 * kEnd);
  picture.put<Piece>({width, 0}, Piece::end).scaleX = -1;
  // Veins stay on the middle piece. A width of 64 gives two, at 16 and 32, since one at 48 would
  // lie on the right end.
  for (double left = kEnd; left + 2 * kEnd <= width; left += kEnd)
    veins.push_back({&picture.put<FloatingLogVeinCollisionSprite>({left, 0}), Chance::phase()});
  Utils::world->addChild(picture);
}

void FloatingLogCollision::destroy() {
  // The veins only point to sprites that were put into the picture, so they go before it does.
  veins.clear();
  picture.destroy();
  SinkingCollision::destroy();
}

void FloatingLogCollision::update() {
  floatSinCounter = std::fmod(floatSinCounter + 0.075, kTurn);
  // The upper swing is cut off: for a whole originalYPos the log moves between 1 above and 2 below
  // it.
  yPos = std::max(std::floor(originalYPos + 2 * std::sin(floatSinCounter)), originalYPos - 1);
  log_speed = std::min(log_speed * kSpinFriction, kMaxSpeed);
  log_rotation = std::fmod(log_rotation + log_speed, kTurn);
}

void FloatingLogCollision::checkEntitiesCollision() {
  SinkingCollision::checkEntitiesCollision();
  for (Bullet& bullet : level.bulletsManager->bullets) checkRider(bullet);
}

// A bullet without a picture is not in use.
bool FloatingLogCollision::carries(const Entity& entity) const {
  return entity.sprite && SinkingCollision::carries(entity);
}

void FloatingLogCollision::sink(Entity& rider) {
  SinkingCollision::sink(rider);
  log_speed += kSpinUp;
}

void FloatingLogCollision::checkPostUpdateEntitiesCollision() {
  SinkingCollision::checkPostUpdateEntitiesCollision();
  // At the top speed of 0.2 this is reached about every five updates. The sum starts over out of
  // view too, just without the sound.
  if ((sound_counter += log_speed) < 1) return;
  sound_counter = 0;
  if (isInsideScreen()) SoundSystem::PlaySound("red_platform");
}

void FloatingLogCollision::updateScreenPosition(const ScreenCamera& camera) {
  picture.placeAt(camera.place(xPos, yPos));
  for (const auto& [vein, phase] : veins) {
    // way runs from 0 to 2 over a full turn, and the front half is spread over the clip: with 8
    // frames, 0.5 gives frame 5.
    const double way = std::fmod(phase + log_rotation, kTurn) / std::numbers::pi;  // from 1 on it is behind
    vein->visible = way < 1;
    vein->gfxHandleClip().gotoAndStop(1 + way * vein->gfxHandleClip().numFrames());
  }
}
