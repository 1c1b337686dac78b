/*
 * Keeps a sleeper afloat, throws it off when hit, and lets the empty float bob on. Height is
 * worked out afresh in updateState() from the sea level, a sine and lighter_y_diff, whereas
 * sideways drift is handed to xVel. The hit state spawns the thrown monkey as a particle of its
 * own and passes on to the missing state, which isDead() counts as dead.
 */
#include "entities/enemies/MonkeyRedEnemy.h"

#include "entities/Hero.h"
#include "entities/particles/ParticlesManager.h"
#include "levels/Level.h"
#include "sprites/enemies/MonkeyEnemySprite.h"
#include "sprites/enemies/SeaEnemySprites.h"

namespace {
using Look = MonkeyRedEnemySprite;
constexpr EnemyBody kBody{
    .size = {16, 10}, .contact = {0, -3, 16, 16}, .tiles = {0, 0, 16, 16}, .fliesInFront = false};
constexpr double kDrift = 0.02;  // of the water's sway
}  // namespace

MonkeyRedEnemy::MonkeyRedEnemy(Level& level, double x, double y, int direction, int color)
    : Enemy(level, x, y, direction) {
  appear(std::make_unique<Look>(color), kBody);
  gravity_friction = 0, x_friction = 0.95;
  // A random phase, so that floats side by side do not bob in step.
  sinCounter1 = Utils::random.nextMax(6);
  snore_ = Snore::outOfStep();
  state(IS_FLOATING_STATE, Look::sleep).holds().enter([this] { lighter_y_diff = 0; }).step([this] {
    snore_.update(*this->level.particlesManager, {xPos + WIDTH, yPos - 2});
  });
  state(IS_HIT_STATE)
      .enter([this] { fallOff(); })
      .step([this] { flyAway(); })
      .lasts(1)
      .then(IS_MISSING_STATE);
  state(IS_MISSING_STATE).harmless().invulnerable().shotproof().step([this] {
    // Sinks from 0 to -1 in 20 updates, which lifts the float by one pixel, since y grows
    // downwards.
    lighter_y_diff = std::max(lighter_y_diff - 0.05, -1.0);
  });
  start(IS_FLOATING_STATE);
}

void MonkeyRedEnemy::updateState() {
  Enemy::updateState();
  sinCounter1 += 0.05;
  yPos = Utils::SEA_LEVEL - HEIGHT + 1.5 * std::sin(sinCounter1) + lighter_y_diff;
  // The change in shift matters, not the shift itself: 10 more gives xVel 0.2. So oldShift has to
  // be stored after this.
  xVel += (Utils::SEA_X_SHIFT - oldShift) * kDrift;
  oldShift = Utils::SEA_X_SHIFT;
}

void MonkeyRedEnemy::fallOff() {
  hold(Look::hurt, Look::kEmptyFloat);
  setHitVariables();
  auto monkey = std::make_unique<MonkeyEnemySprite>();
  monkey->gfxHandle().gotoAndStop(MonkeyEnemySprite::hurt);
  const double away = getMidXPos() > level.hero->getMidXPos() ? 2 : -2;
  level.particlesManager->pushParticle(std::move(monkey), xPos, yPos, away, -2, 0.9);
}
