/*
 * Builds the behaviour of the patrolling giants as a table of states, whose steps and entry
 * actions call back into the object. The shared constructor wires resting, walking, turning, stun
 * and defeat from a set of traits but starts nothing, so each derived constructor must do that
 * last, once its own additions are in place. The snowman adds steps to states that are already
 * wired: it never rests for long, and its defeat can throw out two smaller enemies.
 */
#include "entities/enemies/WalkingGiants.h"

#include <numbers>

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/enemies/EnemiesManager.h"
#include "entities/enemies/SnowmanEnemy.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/Chance.h"
#include "levels/Level.h"
#include "sprites/enemies/GiantEnemySprites.h"

namespace {
using Look = WalkingGiantSprite;
constexpr GiantTraits kTurnip{.pace = 0.8,
                              .strolls = true,
                              .stunSound = "big_enemy_hit"_sound,
                              .lastSound = "big_enemy_hurt"_sound,
                              .defeatSound = "giant_turnip_defeat"_sound};
constexpr GiantTraits kSnowman{
    .pace = 0.6, .stunSound = "big_enemy_hurt"_sound, .lastSound = "big_enemy_hurt"_sound};
}  // namespace

WalkingGiant::WalkingGiant(Level& level, double x, double y, int direction,
                           std::unique_ptr<WalkingGiantSprite> look, const GiantTraits& traits)
    : GiantEnemy(level, x, y, direction), traits_(traits) {
  appear(
      std::move(look),
      {.size = {32, 32}, .contact = traits.contact, .tiles = traits.tiles, .maxXVel = 2, .worriesLow = true});
  state(IS_HIDDEN_STATE).harmless().invulnerable();
  // The trait is tested first, so stroll_ is not consulted for a giant that doesn't stroll.
  state(IS_STANDING_STATE, Look::stand)
      .halts()
      .when([this] { return traits_.strolls && stroll_.isTimeToWalk(); }, WALK_ACTION, IS_WALKING_STATE);
  // Pace and friction are set on each entry, because a recoil leaves x_friction at 0.95.
  state(IS_WALKING_STATE, Look::walk)
      .halts()
      .enter([this] { speed = traits_.pace, x_friction = 0.8; })
      .step([this] { walk(); })
      .on(STOP_ACTION, IS_STANDING_STATE)
      .turnsAtWalls();
  state(IS_TURNING_STATE, Look::turn).halts().turnsAbout().then(IS_WALKING_STATE);
  stunState(Look::stunned).enter([this] { recoil(); }).then(IS_STANDING_STATE);
  knockOutState(Look::tumble).enter([this] { SoundSystem::PlaySound(traits_.defeatSound); });
}

// Any value other than kWalker and kHidden starts it standing. The second state given to start is
// the one that a hidden giant takes up after a reset.
void WalkingGiant::startBy(int ai) {
  if (ai == kWalker) return start(IS_WALKING_STATE);
  start(ai == kHidden ? IS_HIDDEN_STATE : IS_STANDING_STATE, IS_STANDING_STATE);
}

// It glides to a halt.
void WalkingGiant::walk() {
  // The velocity is still set on the update that stops it, and this last push is what it glides
  // on.
  if (traits_.strolls && stroll_.isTimeToStop()) perform(STOP_ACTION);
  xVel = speed * forward();
  turnAtPathEnds();
}

// Throws it away from the hero, and to the right if their middles coincide. The weaker gravity
// lasts until groundCollision puts it back to 1.
void WalkingGiant::recoil() {
  xVel = level.hero->getMidXPos() > getMidXPos() ? -2 : 2, yVel = -2;
  gravity_friction = 0.4, x_friction = 0.95;
}

GiantTurnipEnemy::GiantTurnipEnemy(Level& level, double x, double y, int direction, int ai)
    : WalkingGiant(level, x, y, direction, std::make_unique<GiantTurnipEnemySprite>(), kTurnip) {
  startBy(ai);
}

GiantSnowmanEnemy::GiantSnowmanEnemy(Level& level, double x, double y, int direction, int ai)
    : WalkingGiant(level, x, y, direction, std::make_unique<GiantSnowmanEnemySprite>(), kSnowman) {
  // Standing is where a stun ends, so this sends the snowman straight back to its patrol.
  state(IS_STANDING_STATE).step([this] { perform(WALK_ACTION); });
  // The small snowmen come only when a hit led to the defeat. The snow scatters either way.
  state(IS_DEAD_STATE).enter([this] {
    if (stateMachine.lastState == IS_HIT_STATE) spawnSnowmen();
    scatterSnow();
  });
  start(ai == kHidden ? IS_HIDDEN_STATE : IS_WALKING_STATE, IS_WALKING_STATE);
}

// They fly as snowballs.
void GiantSnowmanEnemy::spawnSnowmen() {
  // One flies steeply to the right and the other flatly to the left, each from 16 pixels to its
  // own side of the middle.
  for (const Point way : {Point{2, -4}, Point{-4, -2}}) {
    const bool right = way.x > 0;
    auto& snowman = level.make<SnowmanEnemy>(getMidXPos() + (right ? 16 : -16), getMidYPos(),
                                             right ? RIGHT : LEFT, SnowmanEnemy::kSnowball);
    snowman.xVel = way.x, snowman.yVel = way.y;
    snowman.updateScreenPosition(*level.camera);
    level.enemiesManager->enemies.push_back(snowman);
  }
}

void GiantSnowmanEnemy::scatterSnow() const {
  for (int lumps = Chance::oneOf({4, 5, 5, 6}); lumps > 0; --lumps) {
    // These angles cover the upper half circle, since y grows downwards. At pi and a distance of 6
    // the offset is (0, -6), straight up; at half of pi it is (6, 0), to the right.
    const double angle = Chance::between(0.5, 1.5) * std::numbers::pi, distance = Chance::between(4, 8);
    const Point out{std::sin(angle) * distance, std::cos(angle) * distance};
    const Particle& lump = level.particlesManager->pushBackParticle(
        SnowBigParticleSprite, getMidXPos() + out.x, getMidYPos() + out.y, out.x / 2, out.y / 2,
        Chance::between(0.98, 1));
    lump.clip().gotoAndStop(Chance::oneOf({1, 2}));
  }
}
