// Snowballs.
#include "SoundSystem.h"
#include "entities/bullets/Bullet.h"
#include "entities/enemies/EnemiesManager.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/Chance.h"
#include "levels/Level.h"

namespace {
int pieces() { return Chance::of(0.2) ? 6 : 5; }

// Each piece flies further to that side than the last.
void fan(const Bullet& b, const ParticleKind& snow, int count, double spread, double side) {
  for (int i = 0; i < count; ++i) {
    const Point from{b.xPos + Chance::between(-spread, spread), b.yPos + Chance::between(-spread, spread)};
    const Point way{side * (0.5 * i + Chance::between(1, 2)), -Chance::between(2, 3)};
    Particle& piece = b.level.particlesManager->pushParticle(snow, from.x, from.y, way.x, way.y, 0.98,
                                                             Moves::Sway{(i + Chance::oneOf({1, 2})) * 0.1});
    piece.clip().gotoAndStop(1 + i % 2);
  }
}

void blow(Bullet& b) {
  fan(b, SnowParticleSprite, pieces(), 8, b.xVel < 0 ? -1 : 1);
  b.dead = true;
}

void blowBack(Bullet& b) {
  BulletKind::reverse(b);
  blow(b);
}

void blowBig(Bullet& b) {
  const int count = pieces();
  for (const double side : {0.5, -0.5}) fan(b, SnowBigParticleSprite, count, 6, side);
  b.dead = true;
}

void burstAfterTwoBounces(Bullet& b) {
  if (b.bounces > 1) blow(b);
}

void splat(Bullet& b) {
  SoundSystem::PlaySound("snow_bullet_impact");
  blowBack(b);
}

// The dragon's hall; its floor is the lower edge of the view. foo2: updates since a bounce has counted.
void roamHall(Bullet& b) {
  constexpr double kRadius = 12, kLeft = 2400 + kRadius, kRight = 2624 - kRadius, kTop = 48 + kRadius;
  const double bottom = b.level.camera->yPos() + b.level.camera->HEIGHT - kRadius;
  const auto rebound = [&](double& place, double& speed, double limit, int away) {
    place = limit, speed = away * std::abs(speed);
    b.clip().gotoAndPlay(1);
    SoundSystem::PlaySound("giant_bullet_impact");
    if (b.foo2 > 60) ++b.bounces, b.foo2 = 0;
  };
  ++b.foo2;
  if (b.xVel < 0 && b.xPos < kLeft)
    rebound(b.xPos, b.xVel, kLeft, 1);
  else if (b.xVel >= 0 && b.xPos > kRight)
    rebound(b.xPos, b.xVel, kRight, -1);
  if (b.yVel < 0 && b.yPos < kTop)
    rebound(b.yPos, b.yVel, kTop, 1);
  else if (b.yPos >= bottom)
    rebound(b.yPos, b.yVel, bottom, -1);
  if (b.bounces >= 2) blowBig(b);
}

void strikeThrower(Bullet& b) {
  if (b.age <= 60) return;
  for (Enemy& enemy : b.level.enemiesManager->enemies) {
    if (!enemy.fearsBigSnowballs() || !enemy.getAABB().intersects(b.getAABB())) continue;
    blowBig(b);
    enemy.stateMachine.performAction(HIT_ACTION);
  }
}
}  // namespace

constinit const BulletKind SnowballBulletSprite{
    .frames = "snowballBulletSpriteAnim_"_sprite,
    .half = 8,
    .box = {-8, -8, 16, 15},
    .gravity = 0.1,
    .step = burstAfterTwoBounces,
    .ground = [](Bullet& b) { b.bounce(3.5 - 0.5 * ++b.bounces, "snow_bullet_impact"_sound); },
    .hero = blowBack,
};

constinit const BulletKind SnowballFloatingBulletSprite{
    .frames = "snowballFloatingBulletSpriteAnim_"_sprite,
    .half = 9,
    .seconds = {0.1, 0.1, 0.1, 0.1},
    .box = {-6, -6, 12, 12},
    .wall = splat,
    .hero = blowBack,
};

constinit const BulletKind SnowballBigBulletSprite{
    .frames = "snowballBigBulletSpriteAnim_"_sprite,
    .half = 16,
    .seconds = {0.1, 0.15, 0.2, 0.25},
    .loop = false,
    .box = {-12, -12, 24, 24},
    .endsOffScreen = false,
    .step = roamHall,
    .hero = blowBig,
    .afterHits = strikeThrower,
};
