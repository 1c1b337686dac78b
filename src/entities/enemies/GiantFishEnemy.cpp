/*
 * Drives a big fish through swimming, diving, leaping and crashing down, or leaves it at rest when
 * its ai is not kHunter. swim() steers toward the hero or a random x, depending on CHASE_HERO, and
 * asks for the dive; dive() sinks it out of view, and pounce() aims and launches both the leap and
 * the fall. Velocities are damped by the current friction before they move the fish, so the
 * friction that a state sets changes the speed it reaches.
 */
#include "entities/enemies/GiantFishEnemy.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/Chance.h"
#include "levels/Level.h"
#include "sprites/enemies/GiantFishEnemySprite.h"

namespace {
using Mouth = GiantFishEnemyMouthSprite;
constexpr EnemyBody kBody{
    .size = {40, 40}, .contact = {-26, -26, 52, 52}, .tiles = {0, 3, 16, 10}, .energy = 10};
constexpr double kWestEnd = 208, kEastEnd = 1312, kSafeBeach = 1343, kWandersTo = 1024;
constexpr double kOutOfSight = 64;  // beyond the edge of the view
constexpr int kSwimsFor = 240, kTurnsFor = 5, kLurksBelow = 60, kHangsAbove = 30;
}  // namespace

GiantFishEnemy::GiantFishEnemy(Level& level, double x, double y, int direction, int ai)
    : Enemy(level, x, y, direction, ai), targetRandomX(Chance::between(0, kWandersTo)) {
  appear(std::make_unique<GiantFishEnemySprite>(), kBody);
  Utils::topWorld->addChild(*sprite);
  x_friction = y_friction = 0.8;
  state(IS_SLEEPING_STATE).step([this] { setZeroVelocity(); });
  state(IS_WAITING_STATE).enter([this] { mouth().gotoAndStop(Mouth::shut); });
  state(IS_SWIMMING_STATE)
      .enter([this] { x_friction = 0.99; })
      .step([this] { swim(); })
      .on(TURN_ACTION, IS_TURNING_STATE)
      .on(DIVE_ACTION, IS_DIVING_STATE);
  state(IS_TURNING_STATE)
      .at(kTurnsFor, [this] { changeDirection(); })
      .lasts(kTurnsFor)
      .then(IS_SWIMMING_STATE);
  state(IS_DIVING_STATE)
      .enter([this] {
        SoundSystem::PlaySound("swoosh");
        // Clearing CHASE_HERO makes it wander first once it is back in the water, and the zeroed
        // count keeps the next dive more than 240 swimming updates away.
        CHASE_HERO = false, swim_counter = 0, x_friction = 0.8;
      })
      .step([this] { dive(); })
      .then(IS_JUMPING_STATE);
  state(IS_JUMPING_STATE)
      .step([this] { pounce(kLurksBelow, -6); })
      .until([this] { return yPos < this->level.camera->yPos() - kOutOfSight; })
      .then(IS_FALLING_STATE);
  state(IS_FALLING_STATE)
      .enter([] { SoundSystem::PlaySound("swoosh"); })
      .step([this] { fall(); })
      .then(IS_SWIMMING_STATE);
  start(ai_index == kHunter ? IS_SWIMMING_STATE : IS_SLEEPING_STATE);
}

GiantFishEnemySprite& GiantFishEnemy::look() const { return static_cast<GiantFishEnemySprite&>(*sprite); }
GameSprite& GiantFishEnemy::mouth() const { return look().swimming.mouth; }

void GiantFishEnemy::swim() {
  const Hero& hero = *level.hero;
  if (CHASE_HERO) roarRoutine();
  const double target = std::min(CHASE_HERO ? hero.getMidXPos() : targetRandomX, kEastEnd);
  const double away = std::clamp(target - xPos, -128.0, 128.0);
  // The clamp caps the pull at 128 * 0.0005 = 0.064 per update, which with a friction of 0.99 lets
  // the speed level off near 6.3.
  xVel += away * 0.0005;
  // It turns when it drifts against its facing by more than 0.05; the margin keeps it from
  // flipping to and fro around zero speed.
  if (xVel * forward() < -0.05) perform(TURN_ACTION);
  yVel += (originalYPos - yPos) * 0.025;
  ++swim_counter;

  const bool isHeroAbove = hero.yPos < yPos + 16;
  if (CHASE_HERO) {
    // The chase ends once the hero is no longer above it or has reached x 1343. It is taken up
    // again below, when the fish arrives within 32 of its random target with the hero above.
    CHASE_HERO = isHeroAbove && hero.xPos < kSafeBeach;
    if (CHASE_HERO && std::abs(away) < 96 && swim_counter > kSwimsFor && std::abs(xVel) < 2)
      perform(DIVE_ACTION);
  } else if (std::abs(away) < 32) {
    playRoar();
    targetRandomX = Chance::between(0, kWandersTo);
    CHASE_HERO = isHeroAbove;
  }
}

// It roars as it rushes past the cat.
void GiantFishEnemy::roarRoutine() {
  // The count returns to 0 whenever the rest runs, so the rest runs on every second call. Set to
  // 120 after a roar, it blocks the next 121 calls.
  if (lastRoar-- >= 0) return;
  lastRoar = 0;
  if (mouth().frame == Mouth::roar) {
    level.camera->shake(2, true);
    if (mouth().gfxHandleClip().isComplete()) mouth().gotoAndStop(Mouth::shut), lastRoar = 120;
  } else if (std::abs(xPos - level.hero->xPos) < 32 && std::abs(xVel) > 4) {
    playRoar();
    roarBubbles();
    mouth().play(Mouth::roar);
  }
}

void GiantFishEnemy::playRoar() const {
  if (isInsideScreen()) SoundSystem::PlaySound("giant_fish_roar");
}

void GiantFishEnemy::roarBubbles() {
  for (int i = 0, bubbles = Chance::oneOf({5, 6, 7}); i < bubbles; ++i) {
    const Point place{xPos + 30 + std::trunc(Chance::between(-8, 8)),
                      yPos + std::trunc(Chance::between(-12, 12))};
    // Steps of 6 plus at most 3 keep the bubbles in sequence: the first gets a delay of 0 to 3,
    // the second 6 to 9.
    const double wobble = Chance::phase(), delay = 6 * i + Chance::oneOf({0, 1, 2, 3});
    Particle& bubble = level.topParticlesManager->pushParticle(
        WaterBigBubbleParticleSprite, place.x, place.y, 0, -0.01, 1,
        Moves::Bubble{wobble, delay, Chance::oneOf({0.8, 0.9, 1.0, 1.1, 1.2})});
    bubble.clip().gotoAndStop(Chance::of(0.7) ? 2 : 1);
  }
}

void GiantFishEnemy::dive() {
  level.camera->shake(3, true);
  yPos += 2;
  if (yPos > level.camera->getCameraRect(kOutOfSight).bottom()) perform(END_ACTION);
}

// Unseen, it keeps to where the cat is about to be. A jolt tells that it has made up its mind.
void GiantFishEnemy::pounce(int after, double speed) {
  // Serves the leap (60 updates, speed -6) and the fall (30 updates, speed 6). Until then it
  // tracks the hero 8 updates ahead, so a hero running at 2 is met 16 further on, within the ends
  // of the sea. Afterwards x is no longer aimed and yVel is renewed on each update, since friction
  // would eat it up; at 0.8 the fish really moves 4.8 per update.
  const Hero& hero = *level.hero;
  if (state_time < after)
    xPos = std::clamp(hero.getMidXPos() + hero.xVel * 8, kWestEnd, kEastEnd);
  else if (state_time == after)
    level.camera->shake();
  else
    yVel = speed;
}

void GiantFishEnemy::fall() {
  pounce(kHangsAbove, 6);
  if (yPos <= Utils::SEA_LEVEL) return;
  level.camera->shake();
  perform(END_ACTION);
  // This replaces the falling speed with a plunge, which friction and the pull of swim() toward
  // originalYPos then bring back.
  yVel = 12;
}

void GiantFishEnemy::integratePositionAndCollisionDetection() {
  // The gain is never negative, so fmod keeps the value from 0 to below 5, and the drawing gets
  // frames 1 to 5. Swimming left gives the smallest gain, 0.05.
  antenna_frame = std::fmod(antenna_frame + std::clamp(xVel * 0.125, 0.05, 0.5), 5);
  xVel *= x_friction, yVel *= y_friction;
  oldXPos = xPos, oldYPos = yPos;
  xPos += xVel, yPos += yVel;
  float_sin += 0.05;
}

void GiantFishEnemy::checkHeroCollisionDetection(Hero& hero) {
  if (isTouchedBy(hero)) hero.hurt(xPos + WIDTH / 2, yPos + HEIGHT / 2, this);
}

// It only loses its count.
void GiantFishEnemy::hit(double, double, bool) {
  SoundSystem::PlaySound("big_enemy_hurt");
  // pounce() counts by state_time, so a hit during the leap or the fall sends it back to aiming
  // and delays the strike.
  state_time = 0;
  BULLET_HIT_FLAG = false;
  sprite->visible = true;
}

void GiantFishEnemy::updateScreenPosition(const ScreenCamera& camera) {
  Enemy::updateScreenPosition(camera);
  GiantFishEnemySprite& fish = look();
  // The bob of 4 pixels is added to the picture alone; yPos, which the collisions and the swimming
  // use, stays free of it.
  fish.y = camera.place(xPos, yPos + 4 * std::sin(float_sin)).y;
  fish.swimming.visible = is(IS_SLEEPING_STATE, IS_WAITING_STATE, IS_SWIMMING_STATE);
  fish.turning.visible = is(IS_TURNING_STATE);
  fish.falling.visible = is(IS_DIVING_STATE, IS_FALLING_STATE);
  fish.jumping.visible = is(IS_JUMPING_STATE);

  constexpr double kFinX[] = {5, 5, 4, 5, 5, 5, 6, 5};  // by the frame of the tail
  fish.swimming.fin.x = kFinX[fish.swimming.tail.currentFrame()];
  for (GameMovieClip* antenna : {&fish.swimming.backAntenna, &fish.swimming.topAntenna})
    antenna->gotoAndStop(1 + static_cast<int>(antenna_frame));
  mouth().updateScreenPosition();
}
