/*
 * Runs a wall-like boss through a chain of states: it sleeps, moves in to a fixed x, opens its
 * eyes one by one, roars, chases the hero and finally breaks up. approach() and perish() end their
 * own states, the stare and the roar run out by time, and the sleep and the chase wait for an
 * END_ACTION from outside. state_time paces the staged scenes, while sinCounter1 sways eyes and
 * tentacles as they are drawn. kEyes must keep the order of the sprite's eyes, since the two are
 * paired by index.
 */
#include "entities/enemies/GiantEyeEnemy.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/Chance.h"
#include "levels/Level.h"
#include "sprites/enemies/GiantEyeEnemySprite.h"

namespace {
using Eye = EyeEnemySprite;
constexpr EnemyBody kBody{.size = {120, 120}, .contact = {-26, -26, 52, 52}};
constexpr double kWakesAtX = 528, kReach = 136, kHurriesBeyond = 320;
constexpr int kStaresFor = 161, kRoarsFor = 30;
constexpr int kEyesDieAt = 61, kBurstsFrom = 125, kRetreatsAt = 240;

// One row per eye: its place before swaying, the sway in pixels to either side, a phase in radians
// that keeps the eyes out of step, and the state_time at which it appears.
constexpr struct {
  Point at;
  double sway, phase;
  int opensAt;
} kEyes[] = {{{56, 124}, 4, 0.2, 100}, {{80, 92}, 6, 0, 15},     {{40, 174}, 2, 0.6, 35},
             {{54, 108}, 4, 1, 40},    {{108, 177}, 2, 0.8, 60}, {{84, 192}, 4, 1.2, 80}};

double untilBlink() { return Chance::between(60, 300); }
}  // namespace

GiantEyeEnemy::GiantEyeEnemy(Level& level, double x, double y, int direction)
    : Enemy(level, x, y, direction) {
  appear(std::make_unique<GiantEyeEnemySprite>(), kBody);
  Utils::topWorld->addChild(*sprite);
  sinCounter1 = 0;
  std::ranges::generate(blinkCounters, untilBlink);
  for (GameSprite* eye : look().eyes) eye->visible = false;
  state(IS_SLEEPING_STATE).harmless().then(IS_APPROACHING_STATE);
  state(IS_APPROACHING_STATE)
      .enter([] { SoundSystem::PlaySound("swoosh"); })
      .step([this] { approach(); })
      .then(IS_OPENING_EYES_STATE);
  state(IS_OPENING_EYES_STATE).halts().step([this] { openEyes(); }).lasts(kStaresFor).then(IS_ROARING_STATE);
  state(IS_ROARING_STATE).lasts(kRoarsFor).then(IS_CHASING_STATE);
  state(IS_CHASING_STATE)
      .enter([] { SoundSystem::PlayMusic("boss"); })
      .step([this] { chase(); })
      .step([this] { blinkEyes(); })
      .then(IS_DESTROYED_STATE);
  state(IS_DESTROYED_STATE)
      .halts()
      .harmless()
      .enter([this] { showEyes(Eye::blink); })
      .step([this] { perish(); })
      .then(IS_GAME_OVER_STATE);
  state(IS_GAME_OVER_STATE).enter([this] { dead = true; });
  start(IS_SLEEPING_STATE, NO_STATE);
}

GiantEyeEnemySprite& GiantEyeEnemy::look() const { return static_cast<GiantEyeEnemySprite&>(*sprite); }

void GiantEyeEnemy::approach() {
  xVel = 1;
  if (xPos < kWakesAtX) return level.camera->shake(2, true);
  xPos = kWakesAtX;
  perform(END_ACTION);
}

// The big one comes last, and the room trembles under its stare.
void GiantEyeEnemy::openEyes() {
  // By opensAt the eyes appear in the order 1, 2, 3, 4, 5, 0, at 15, 35, 40, 60, 80 and 100. Eye 0
  // gives no jolt of its own, as the lasting tremor below starts one update later.
  for (size_t i = 0; i < std::size(kEyes); ++i) {
    if (state_time != kEyes[i].opensAt) continue;
    look().eyes[i]->visible = true;
    look().eyes[i]->gfxHandleClip().gotoAndPlay(1);
    if (i > 0) level.camera->shake(2);
  }
  if (state_time > kEyes[0].opensAt) level.camera->shake(6, true);
}

void GiantEyeEnemy::chase() {
  const Hero& hero = *level.hero;
  xVel = std::abs(hero.xPos - xPos) > kHurriesBeyond ? 2 : 1;
  // It stops level with the hero, or 128 behind a golden one: for a hero at 1000 the limits are
  // 1000 and 872.
  const double limit = hero.xPos - (hero.IS_GOLD ? 128 : 0);
  if (xPos >= limit) xPos = limit, xVel = 0;
}

void GiantEyeEnemy::blinkEyes() {
  for (size_t i = 0; i < blinkCounters.size(); ++i) {
    GameSprite& eye = *look().eyes[i];
    // The count is tested before it is lowered, so a count of 60 starts the blink on the 62nd
    // update.
    if (blinkCounters[i]-- < 0) {
      blinkCounters[i] = untilBlink();
      eye.play(Eye::blink);
    }
    if (eye.gfxHandleClip().isComplete()) eye.gotoAndStop(Eye::open);
  }
}

void GiantEyeEnemy::showEyes(int clip) {
  for (GameSprite* eye : look().eyes) eye->gotoAndStop(clip);
}

void GiantEyeEnemy::perish() {
  // The strength climbs by one per 30 updates up to a cap: 2 at state_time 1, 3 at 31, 4 from 61
  // on.
  level.camera->shake(std::min(2 + (state_time - 1) / 30, 4), true);
  if (state_time == kEyesDieAt) showEyes(Eye::dead);
  if (state_time >= kBurstsFrom && state_time % 5 == 0) {
    SoundSystem::PlaySound("brick_destroyed");
    const double y = yPos + Chance::between(0, 320);
    level.topParticlesManager->pushParticle(DarkExplosionParticleSprite, xPos + 160, y, Chance::between(2, 5),
                                            0, 0.98);
  }
  // From 240 on it flickers by flipping its visibility on each update and backs off to the left,
  // until xPos + 200 is left of the camera's edge.
  if (state_time < kRetreatsAt) return;
  sprite->visible = !sprite->visible;
  xVel = -1;
  if (xPos + 200 >= level.camera->xPos()) return;
  level.camera->shake(8);
  perform(END_ACTION);
}

void GiantEyeEnemy::checkHeroCollisionDetection(Hero& hero) {
  // No height is compared here: once canTouch() agrees, a hero anywhere left of xPos + 136 is
  // hurt.
  if (canTouch(hero) && hero.xPos < xPos + kReach) hero.hurt(getMidXPos(), getMidYPos(), this);
}

void GiantEyeEnemy::updateScreenPosition(const ScreenCamera& camera) {
  LevelObject::updateScreenPosition(camera);
  // sinCounter1 grows by 0.1 per integration, so a full sway takes about 63 of them. The floor
  // keeps the parts on whole pixels.
  const auto swayed = [&](double x, double pixels, double phase) {
    return std::floor(x + pixels * std::sin(sinCounter1 + phase));
  };
  for (GameMovieClip* tentacle : look().tentaclesBig) tentacle->x = swayed(128, 16, 0);
  for (GameMovieClip* tentacle : look().tentaclesSmall) tentacle->x = swayed(131, 12, 0.4);
  for (int i = 0; GameSprite * eye : look().eyes) {
    const auto& place = kEyes[i++];
    eye->moveTo(swayed(place.at.x, place.sway, place.phase), place.at.y);
    eye->updateScreenPosition();
  }
}
