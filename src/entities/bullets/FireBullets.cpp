// Shots of fire.
#include "SoundSystem.h"
#include "entities/bullets/BulletsManager.h"
#include "entities/particles/ParticlesManager.h"
#include "levels/Level.h"
#include "levels/collisions/CollisionsManager.h"

namespace {
constexpr double kGravity = 0.1;
constexpr int kRises = 11;  // updates before what is spat upwards begins to fall

void sparkOut(Bullet& b) {
  b.dead = true;
  b.fireBulletImpact();
}

void trail(Bullet& b, int period, const ParticleKind& ember, bool lingers = false) {
  // With a period of 4 there is an ember at ages 4, 8, 12 and so on.
  if (b.age % period) return;
  GameMovieClip& clip = b.leave(ember).clip();
  for (int i = 0; lingers && i < 3; ++i) clip.setFrameDuration(i, 0.1);
  b.onTop();
}

// It ends first, for one of the two may take its place.
void split(Bullet& b, const BulletKind& half, const Fireball& own = {}) {
  b.dead = true;
  // A copy, because the first new shot may be put into b itself and then move it before the second
  // is pushed.
  const Point at{b.xPos, b.yPos};
  for (const double xVel : {-1.5, 1.5})
    b.level.bulletsManager->pushBullet(half, at.x, at.y, xVel, -2, 1, own);
}

void flyAsSpark(Bullet& b) {
  // The speed stays as it was up to age 11, and gravity adds to it from 12 on.
  if (b.age > kRises) b.yVel += kGravity;
  const Rectangle view = b.level.camera->getCameraRect(16);
  // Only the sides count, so a spark may rise above the view and come down again.
  if (b.xPos < view.x || b.xPos > view.right()) b.dead = true;
  trail(b, 4, FirePlantBulletParticleSprite);
}

// Its own numbers are those of a Fireball.
void flyAsFireball(Bullet& b) {
  // From a start of 1, foo2 lets the ball fly straight for 11 updates and fall from the twelfth
  // on. It keeps growing, so the fall goes on. With foo2 at 0, foo1 alone decides: 0 falls at
  // once, anything else stays straight.
  const bool falls = b.foo2 > 0 ? b.foo2++ > kRises : b.foo1 == 0;
  if (falls) b.yVel += kGravity;
  trail(b, b.foo1 == 0 ? 2 : 6, FireBallBulletParticleSprite, b.foo1 != 0);
}

void landAsFireball(Bullet& b) {
  if (b.isInsideScreen()) SoundSystem::PlaySound("fire_bullet");
  b.dead = true;
  // The sparks get no own numbers and don't split again, so a big fireball ends as two balls and
  // up to four sparks.
  if (b.foo3 >= 0) split(b, FirePlantBulletSprite);
}

void turnToArena(Bullet& b) {
  constexpr double kMiddle = 1472;  // of the blue general's arena
  // The sign comes from the place and not from the old speed, so touching the wall twice doesn't
  // send it back. At 1500 a speed of 2 becomes -2.
  b.xVel = b.xPos >= kMiddle ? -std::abs(b.xVel) : std::abs(b.xVel);
}

constexpr double kOnUpperFloor = 352, kBelowUpperFloor = 368;  // of the arena

bool isBig(const Bullet& comet) { return comet.clip().frame == 1; }

void plunge(Bullet& comet) {
  comet.yVel = 0;
  SoundSystem::PlaySound("water_splash");
  comet.level.topParticlesManager->pushParticle(
      isBig(comet) ? SplashBigLavaParticleSprite : SplashLavaParticleSprite, comet.xPos, comet.yPos);
  comet.level.collisionsManager->setLavaOnTop();
}

// foo1: 1 while it falls to the lower floor, 2 through all floors. foo3: updates before it begins to fall.
// foo4: updates in the lava, in which it sinks slowly.
void flyAsComet(Bullet& b) {
  // Each comet starts with the box of the big one, so a small one needs its own here.
  if (!isBig(b)) b.aabb = {-8, -8, 16, 16};
  // A comet that landed at 352 or above passes the upper floor with foo1 at 1. From 368 on it
  // meets floors again, and landing there sets foo1 to 2, which stays, so it falls through the
  // rest.
  if (b.foo1 == 1 && b.yPos >= kBelowUpperFloor) b.foo1 = 0;
  b.AVOID_COLLISION_DETECTION = b.foo1 != 0;
  const bool touchesLava = b.yPos >= Utils::SEA_LEVEL;
  // foo4 leaves 0 just below, so the splash comes only once.
  if (b.foo4 == 0 && touchesLava) plunge(b);
  if (b.foo4 > 0 || touchesLava) {
    // It rests for three updates in the lava, then gains 0.02 in each, up to 1.
    if (++b.foo4 > 3) b.yVel = std::min(b.yVel + 0.02, 1.0);
  } else if (b.foo3-- < 0) {
    // The test is made before foo3 goes down, so a big comet with 5 keeps its speed for six
    // updates and gains from the seventh on.
    b.yVel = std::min(b.yVel + kGravity, 4.0);
  }
  // Only the lower edge ends it, so a comet can start above the view.
  b.dead |= b.yPos >= b.level.camera->getCameraRect(64).bottom();
}

void landAsComet(Bullet& b) {
  const bool big = isBig(b);
  b.foo1 = b.yPos <= kOnUpperFloor ? 1 : 2;
  b.foo3 = big ? 5 : 3;
  b.yVel = -2;
  SoundSystem::PlaySound("ground_stomp");
  b.level.camera->shake(big ? 4 : 2);
  const Point foot = big ? Point{8, 16} : Point{4, 11};
  b.level.topParticlesManager->createDust(b.xPos + foot.x, b.yPos + foot.y, Entity::LEFT);
  b.level.topParticlesManager->createDust(b.xPos - foot.x, b.yPos + foot.y, Entity::RIGHT);
}
}  // namespace

// With no wall deed given, it gets the common one and turns back at walls.
constinit const BulletKind FirePlantBulletSprite{
    .frames = "firePlantBulletSpriteAnim_"_sprite,
    .half = 6,
    .box = {-3.5, -3.5, 7, 6.5},
    .tileBox = {-1, -1, 2, 2},
    .endsOffScreen = false,
    .step = flyAsSpark,
    .ground = sparkOut,
    .hero = sparkOut,
};

constinit const BulletKind FireballBulletSprite{
    .frames = "fireBallBulletSpriteAnim_"_sprite,
    .half = 8,
    .box = {-6, -6, 12, 12},
    .step = flyAsFireball,
    .ground = landAsFireball,
    .wall = sparkOut,
    .hero = sparkOut,
};

// Its fall comes from the kind's gravity, so the step only has to leave embers. The two halves fly
// straight for a moment before they fall.
constinit const BulletKind FireballBigBulletSprite{
    .frames = "fireBallBigBulletSpriteAnim_"_sprite,
    .half = 12,
    .box = {-12, -12, 24, 24},
    .gravity = kGravity,
    .step = [](Bullet& b) { trail(b, 3, FireBallBigBulletParticleSprite); },
    .ground = [](Bullet& b) { split(b, FireballBulletSprite, {.isStraight = 2, .fallsLate = 1}); },
    .hero = sparkOut,
};

// It has no gravity, so after touching the ground it keeps rising by 1 in each update.
constinit const BulletKind FireballBlueGeneralBulletSprite{
    .frames = "fireBallBulletSpriteAnim_"_sprite,
    .half = 8,
    .box = {-6, -6, 12, 12},
    .step = [](Bullet& b) { trail(b, 11, FireBallBulletParticleSprite, true); },
    .ground = [](Bullet& b) { b.yVel = -1; },
    .wall = turnToArena,
    .hero = sparkOut,
};

// It stays where it was lit, and needs a moment to get hot.
constinit const BulletKind FireFlameBulletSprite{
    .frames = "fireFlameBulletSpriteAnim_"_sprite,
    .half = 6,
    .seconds = {0.1, 0.1},
    .box = {-3, -3, 6, 6},
    .life = 120,
    .passesTiles = BulletKind::kForEver,
    .endsOffScreen = false,
    .step = [](Bullet& b) { b.IS_DISAPPEARING = b.age < 15; },
};

// After it hits the hero its life ends at the present age. The next update marks it as
// disappearing before hits are checked, so it hurts only once while it blinks out.
constinit const BulletKind CometBulletSprite{
    .frames = "cometCollisionSpriteAnim_"_sprite,
    .half = 16,
    .box = {-12, -12, 24, 24},
    .endsOffScreen = false,
    .step = flyAsComet,
    .ground = landAsComet,
    .hero = [](Bullet& b) { b.blinkOutFromNow(); },
};
