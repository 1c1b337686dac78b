#include "entities/particles/Moves.h"

#include <numbers>

#include "SoundSystem.h"
#include "entities/Entity.h"
#include "entities/particles/ParticlesManager.h"
#include "levels/Level.h"
#include "platform/Runtime.h"
#include "sprites/particles/ParticleSprites.h"

// Who throws new particles ends before that, since they may take the place that it had.

namespace {
constexpr double kQuarterTurn = std::numbers::pi / 2;

void turn(Particle& p, bool clockwise) { p.sprite->rotation += clockwise ? kQuarterTurn : -kQuarterTurn; }

void knock(Particle& p, bool big) {
  p.playOut();
  if (p.counter1 || p.clip().currentFrame()) return;
  p.counter1 = 1;
  p.level->particlesManager->createEnemyHurtStars(p.xPos, p.yPos, big);
}

// Stays hidden until its time has come, then plays. True when it has played.
bool played(Particle& p) {
  --p.foo1;
  if (p.foo1 > 0) p.sprite->visible = false;
  if (p.foo1 == 0) {
    p.DO_NOT_UPDATE = false;
    p.sprite->visible = true;
    p.clip().play();
  }
  return p.foo1 < 0 && p.clip().isComplete();
}

// True while it waits, hidden and at its height.
bool waits(Particle& p) {
  const bool waiting = p.foo2-- > 0;
  p.sprite->visible = !waiting;
  if (waiting) p.yPos = p.originalYPos;
  return waiting;
}

// Faster and faster towards a point; the light is small when it comes near.
void flyTo(Particle& p, Point goal, double fastest, double near, double there) {
  const double x = goal.x - p.xPos, y = goal.y - p.yPos, distance = std::hypot(x, y);
  p.foo3 = std::min(p.foo3 * 1.2, fastest);
  p.dead |= distance <= there;
  if (p.dead) return;
  if (distance < near) p.sprite->gotoAndStop(2);
  p.xPos += x / distance * p.foo3;
  p.yPos += y / distance * p.foo3;
}
}  // namespace

void Moves::question(Particle& p) {
  if (++p.counter1 < 8) --p.yPos;
  p.dead |= p.counter1 > 40;
}

void Moves::worry(Particle& p) {
  p.yPos = std::min(p.yPos + 1, p.originalYPos + 8);
  p.dead |= ++p.counter1 > 60;
}

void Moves::glimpse(Particle& p) {
  const int frame = p.clip().currentFrame();
  const bool blinks = frame == 1 || frame == 3;
  if (blinks && !p.sound_counter) SoundSystem::PlaySound("cat_blink");
  p.sound_counter = blinks;
  p.playOut();
}

void Moves::sleep(Particle& p) {
  p.xPos = p.originalXPos + std::sin(p.foo1 += 0.15);
  p.originalXPos += p.foo3 == 0 ? 0.1 : -0.1;
  p.yPos -= 0.2;
  p.blinkOut(45 - p.foo2, 2, 10);
}

void Moves::icon(Particle& p) {
  constexpr int kShield = 2;
  if (p.clip().frame == kShield) return p.blinkOut(15, 2, 10);
  p.yPos = std::max(p.yPos - 1, -24.0);
  if (p.yPos == -24) p.blinkOut(0);
}

void Moves::sign(Particle& p) {
  --p.yPos;
  p.blinkOut(29);
}

void Moves::reward(Particle& p) {
  sign(p);
  if (p.counter1 == 20) SoundSystem::PlaySound("item_appear");
}

void Moves::afterImage(Particle& p) {
  if (++p.counter1 < 6) return;
  p.counter1 = 3;
  p.sprite->alpha -= 0.3;
  p.dead |= p.sprite->alpha == 0;
}

void Moves::knockOut(Particle& p) { knock(p, false); }
void Moves::bigKnockOut(Particle& p) { knock(p, true); }

void Moves::hurtStar(Particle& p) {
  if (--p.foo2 == 0) {
    p.sprite->visible = true;
    p.DO_NOT_UPDATE = false;
  } else if (p.foo2 < 0) {
    p.dead |= --p.foo1 < 0;
  }
}

void Moves::sparkle(Particle& p) { p.blinkOut(p.foo1 - 1); }

void Moves::blast(Particle& p) { p.dead |= played(p); }

void Moves::impact(Particle& p) {
  if (played(p)) p.blinkOut(0, 2);
}

void Moves::pop(Particle& p) {
  if (p.clip().isComplete()) p.blinkOut(0, 2);
}

void Moves::smoke(Particle& p) {
  if (p.foo3 == 0) return pop(p);
  if (p.foo3 == 1) {
    p.xPos = p.originalXPos + std::sin(p.foo1 += 0.2) * 6;
    p.yVel -= 0.25;
  }
  p.blinkOut(6 - p.foo2, 2);
}

void Moves::charge(Particle& p) { flyTo(p, {p.foo1, p.foo2}, 1, 8, 2); }

void Moves::bigCharge(Particle& p) {
  const ScreenCamera& camera = *p.level->camera;
  const GameSprite& machine = *p.entity->sprite;
  flyTo(p, {camera.x + machine.x + 40, camera.y + machine.y + 72}, 3, 12, 6);
}

void Moves::scrap(Particle& p) {
  p.yVel += 0.1;
  if (p.counter3 > 0) p.blinkOut(p.foo1);
  if (!p.bounce()) return;
  ++p.counter3;  // each bounce makes the blinking shorter
  if (p.is(EmptyShellParticleSprite)) SoundSystem::PlaySound("seed_impact");
}

void Moves::bone(Particle& p) {
  p.yVel += 0.1;
  p.blinkOut(30);
  p.bounce(8);
  if (!p.clip().isComplete()) return;
  turn(p, true);
  p.clip().gotoAndPlay(1);
}

void Moves::glass(Particle& p) {
  p.yVel += 0.1;
  p.blinkOut(60);
  p.bounce(8);
  if (!p.clip().isComplete()) return;
  turn(p, p.xVel > 0);
  p.clip().setFrameDuration(0, Runtime::random() * 0.5);
  p.clip().gotoAndPlay(1);
}

void Moves::egg(Particle& p) {
  p.yVel += 0.1;
  p.blinkOut(20);
  if (++p.foo1 < 6) return;
  p.foo1 = 0;
  turn(p, p.xVel >= 0);
}

void Moves::spark(Particle& p) {
  p.yVel += 0.2;
  p.dead |= p.isInSea() || (p.foo1 > 0 ? p.yVel > 0 && p.yPos >= p.foo1 : p.lands());
}

void Moves::dirt(Particle& p) {
  p.yVel += 0.2;
  p.dead |= p.lands();
}

void Moves::mud(Particle& p) {
  p.yVel += 0.2;
  p.dead |= p.yVel > 0 && p.yPos >= p.foo1;
}

void Moves::grain(Particle& p) {
  p.yVel += 0.2;
  p.blinkOut(60);
  p.dead |= p.isInSea();
}

void Moves::snowball(Particle& p) {
  p.yVel += 0.2;
  if (!p.lands()) return p.blinkOut(60);
  p.dead = true;
  p.level->particlesManager->createSnowParticles(p.xPos, p.yPos);
}

void Moves::drop(Particle& p) {
  p.yVel = std::min(p.yVel + 0.25, 5.0);
  p.dead |= p.lands() || p.isInSea();
}

void Moves::dew(Particle& p) {
  drop(p);
  if (p.dead) p.level->particlesManager->createDewDroplets(p.xPos, p.yPos);
}

void Moves::bubble(Particle& p) {
  if (waits(p)) return;
  p.yVel = std::clamp(p.yVel * 1.05, -2 * p.foo3, -0.2 * p.foo3);
  const bool big = p.clip().currentFrame() == 1;
  p.xPos = p.originalXPos + std::floor(std::sin(p.foo1) * (big ? 4 : 2));
  p.foo1 += big ? 0.125 : 0.25;
  const ScreenCamera& camera = *p.level->camera;
  p.dead |= p.yPos <= Utils::SEA_LEVEL || p.yPos >= camera.yPos() + 1.5 * camera.HEIGHT;
}

void Moves::fallingRock(Particle& p) {
  if (waits(p)) return;
  p.yVel = 5 + p.foo3;
  const ScreenCamera& camera = *p.level->camera;
  p.dead |= p.yPos >= camera.yPos() + camera.HEIGHT + 8;
}
