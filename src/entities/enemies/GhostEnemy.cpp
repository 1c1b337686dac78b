// How a ghost floats and takes fright. GhostGraves.cpp has those that begin behind a grave.
#include "entities/enemies/GhostEnemy.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/bullets/BulletsManager.h"
#include "levels/Level.h"
#include "sprites/enemies/GhostEnemySprite.h"

namespace {
using Look = GhostEnemySprite;
constexpr EnemyBody kBody{
    .contact = {1, -1, 14, 13}, .tiles = {1, 0, 14, 13}, .maxXVel = 2, .screenInset = 0};
constexpr double kDrift = 0.5, kDash = 3.5;
constexpr Point kSight{80, 32};
constexpr int kBoldFor = 60, kScaredFor = 17, kHidesFor = 240;
}  // namespace

// HAS_VASE is declared after HAS_VASE_ORIGINAL, so it can be initialised from it. The original is
// kept for reset().
GhostEnemy::GhostEnemy(Level& level, double x, double y, int direction, int ai)
    : Enemy(level, x, y, direction), HAS_VASE_ORIGINAL(ai == kVaseBearer), HAS_VASE(HAS_VASE_ORIGINAL) {
  appear(std::make_unique<Look>(), kBody);
  gravity_friction = 0, x_friction = 0.8;

  state(IS_WALKING_STATE)
      .halts()
      .enter([this] { beginWalking(); })
      .step([this] { walk(); })
      .turnsAtWalls()
      .on(SEES_HERO_ACTION, IS_SCARED_STATE);
  state(IS_TURNING_STATE)
      .halts()
      .enter([this] { play(HAS_VASE ? Look::turnWithVase : Look::turn); })
      .turnsAbout()
      .then(IS_WALKING_STATE);
  frightStates();
  // Only these two kinds get the grave states, which also shift their position.
  if (ai == kLurker || ai == kPeeker) graveStates();
  knockOutState(Look::hurt);
  start(ai == kLurker   ? IS_BEHIND_GRAVE_STATE
        : ai == kPeeker ? IS_BEHIND_GRAVE_SPECIAL_STATE
                        : IS_WALKING_STATE,
        IS_WALKING_STATE);
}

// A ghost still in backWorld has just left its grave: it is moved to the front and dashes at 3.5.
// On the next entry, such as after a turn, its parent is the world and it slows to 0.5. Visibility
// and opacity are restored because a fade can end on a flicker.
void GhostEnemy::beginWalking() {
  play(HAS_VASE ? Look::walkWithVase : Look::walk);
  sprite->visible = true, sprite->alpha = opacity = 1;
  const bool leavesGrave = sprite->parent() == Utils::backWorld;
  if (leavesGrave) Utils::world->addChild(*sprite);
  speed = leavesGrave ? kDash : kDrift;
}

void GhostEnemy::walk() {
  xVel = speed * forward();
  sinCounter1 += kBob;
  turnAtPathEnds();
  const Hero& hero = *level.hero;
  if (HAS_VASE) {
    // Looks 24 updates ahead: a hero at 100 moving at 1.5 is expected at 136, so the vase falls
    // while the ghost's middle is between 128 and 144, and only on a hero wholly below its top.
    const double heroSoon = hero.getMidXPos() + 24 * hero.xVel;
    if (std::abs(heroSoon - getMidXPos()) < 8 && hero.yPos >= yPos + HEIGHT) dropVase();
  } else if (last_time_invisible_counter++ > kBoldFor && !HAS_VASE_ORIGINAL && isFaceToFace()) {
    perform(SEES_HERO_ACTION);
  }
}

void GhostEnemy::dropVase() {
  HAS_VASE = false;
  // The state is not entered again, so the clip has to be swapped by hand.
  play(is(IS_TURNING_STATE) ? Look::turn : Look::walk);
  level.bulletsManager->pushBullet(VaseBulletSprite, xPos + (DIRECTION == LEFT ? 0 : 11), yPos + 10);
}

void GhostEnemy::frightStates() {
  state(IS_SCARED_STATE, Look::scared)
      .halts()
      .enter([this] {
        SoundSystem::PlaySound("ghost_scared");
        setEmotionParticle(EMOTION_SHOCKED);
      })
      .lasts(kScaredFor)
      .then(IS_DISAPPEARING_STATE);
  state(IS_DISAPPEARING_STATE, Look::scared)
      .harmless()
      .until([this] { return fade(kFadeOut); })
      .then(IS_HIDDEN_STATE);
  state(IS_HIDDEN_STATE)
      .harmless()
      .invulnerable()
      .enter([this] { sprite->visible = false, last_time_invisible_counter = 0; })
      .until([this] { return state_time >= kHidesFor && std::abs(heroAhead()) >= 32; })
      .then(IS_APPEARING_STATE);
  state(IS_APPEARING_STATE, Look::stand)
      .harmless()
      .invulnerable()
      .enter([this] { sprite->visible = true; })
      .until([this] { return fade(kFadeIn); })
      .then(IS_WALKING_STATE);
}

// Opposite directions alone could mean back to back; the hero must also be ahead, at most 80 away,
// and less than 32 above or below.
bool GhostEnemy::isFaceToFace() const {
  const double ahead = heroAhead();
  return level.hero->DIRECTION != DIRECTION && 0 < ahead && ahead <= kSight.x &&
         std::abs(level.hero->yPos - yPos) < kSight.y;
}

// It flickers meanwhile.
bool GhostEnemy::fade(double change) {
  if (++fade_time % 2 == 0) sprite->visible = !sprite->visible;
  opacity += change;
  sprite->alpha = std::clamp(opacity, 0.0, 1.0);
  return change < 0 ? opacity <= 0 : opacity >= 1;
}

// Only its picture bobs.
void GhostEnemy::updateScreenPosition(const ScreenCamera& camera) {
  Enemy::updateScreenPosition(camera);
  sprite->y = camera.place(xPos, yPos + 2 * std::sin(sinCounter1) + offset_y).y;
}

void GhostEnemy::reset() {
  // Restored before the base call, so that a state entered by the reset already finds the vase.
  HAS_VASE = HAS_VASE_ORIGINAL;
  Enemy::reset();
}
