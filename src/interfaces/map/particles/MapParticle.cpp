/*
 * Moves one particle a step and decides when it is over. Speed is applied first, and the sprite's
 * kind then corrects the place, counts down or blinks. A finished particle only sets dead; its
 * manager frees the sprite.
 */
#include "interfaces/map/particles/MapParticle.h"

namespace {
constexpr double kSway = 4;
constexpr int kWoodFlight = 16;  // updates before it falls
constexpr double kWoodGravity = 0.1;
constexpr double kDesertEdge = 700;  // sand blows at least to there
}  // namespace

void MapParticle::update() {
  // The speed is damped before it is used, so friction 0 stops a particle at once.
  xPos += xVel *= friction;
  yPos += yVel *= friction;
  ++counter1;
  switch (sprite->motion) {
    case MapParticleSprite::playsOut: dead = sprite->gfxHandleClip().isComplete(); break;
    case MapParticleSprite::smoke: moveSmoke(); break;
    case MapParticleSprite::star: moveStar(); break;
    case MapParticleSprite::sand: moveSand(); break;
    case MapParticleSprite::sparkle:
      if (--foo1 <= 0) blink(3, 7);
      break;
    case MapParticleSprite::wood:
      if (counter1 > kWoodFlight) yVel += kWoodGravity;
      // With a wait of 30, wood changes at updates 32, 35 and 38, and the last one ends it.
      if (--foo1 <= 0) blink(3, 3);
      break;
  }
}

void MapParticle::moveSmoke() {
  if (foo2 == 0) {
    if (counter1 > 3) blink(1, 11);
    return;
  }
  originalXPos += xVel;
  // Replaces the x that update() has just set; originalXPos carries the drift, and the sway is
  // laid over it.
  xPos = originalXPos + std::sin(foo1 += 0.075) * kSway;
  yPos += yVel;
  if (counter1 > 31) blink(4, 11);
}

// A star widens its circle by 2 each update from its starting point. Nothing here ends it, so it
// lasts until its place is taken again.
void MapParticle::moveStar() {
  foo1 -= 0.1, foo2 += 2;
  xPos = originalXPos + std::sin(foo1) * foo2;
  yPos = originalYPos + std::cos(foo1) * foo2;
}

void MapParticle::moveSand() {
  yPos = originalYPos + std::sin(foo1 += 0.1) * kSway;
  // The wait runs only left of the edge, so a grain cannot blink out before it gets there.
  if (xPos < kDesertEdge) --foo2;
  if (foo2 < 0) blink(3, 3);
}

void MapParticle::blink(int period, int changes) {
  if (++counter2 < period) return;
  counter2 = 0;
  sprite->visible = !sprite->visible;
  // The callers pass odd numbers, so a sprite that began visible ends hidden.
  dead = ++counter3 >= changes;
}
