/*
 * Keeps an enemy hovering in place until the hero reaches a spot that startles it, then sends it
 * into the nearest marked hole, where it stays hidden. The constructor ties the methods to states,
 * and updateState() looks for the fright before the state's step and lets dirt fall after it.
 * Entering the hiding state runs flee(), which sets the target and the counters that the following
 * updates use up.
 */
#include "entities/enemies/DustEnemy.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/Chance.h"
#include "levels/Level.h"
#include "levels/RoomIds.h"
#include "sprites/enemies/FluffEnemySprites.h"

namespace {
using Look = DustEnemySprite;
constexpr EnemyBody kBody{
    .size = {16, 10}, .contact = {0, 3, 16, 13}, .tiles = {0, 3, 16, 10}, .fliesInFront = false};
constexpr double kFleesIn = 0.2;  // seconds
}  // namespace

DustEnemy::DustEnemy(Level& level, double x, double y, int direction) : FluffEnemy(level, x, y, direction) {
  appear(std::make_unique<Look>(), kBody);
  AVOID_COLLISION_DETECTION = true;
  state(IS_FLOATING_STATE, Look::hover).step([this] { hover(); }).on(HIDE_ACTION, IS_HIDING_STATE);
  // The && holds the dash back: advance() is not called before the delay has dropped below zero. A
  // delay of 3 waits for four updates (3, 2, 1, 0) and moves in the fifth.
  state(IS_HIDING_STATE)
      .invulnerable()
      .enter([this] { flee(); })
      .until([this] { return hide_delay-- < 0 && dash_.advance(); })
      .then(IS_HIDDEN_STATE);
  state(IS_HIDDEN_STATE).invulnerable();
  const auto shed = [this] { pollenParticle(this->level.hero->getMidXPos() < xPos + 8 ? 1 : -1); };
  // Pollen falls as the blink hides the sprite, at updates 5, 13 and so on up to 45. At 53 the
  // state ends and sets `dead` before this step has its turn, so the last pollen comes from
  // entering IS_DEAD_STATE.
  blinkOutState(Look::hover).enter([this] { shownClip().gotoAndStop(2); }).step([this, shed] {
    if (state_time % EnemyState::kBlinkTime == EnemyState::kBlinkHidesAt) shed();
  });
  state(IS_DEAD_STATE).enter(shed);
  start(IS_FLOATING_STATE);
}

void DustEnemy::updateState() {
  if (isStartled()) perform(HIDE_ACTION);
  FluffEnemy::updateState();
  leaveDirt();
}

// In the first room only the cat's place counts. In the second the enemy's own xPos picks the
// rule, and between 712 and 952 nothing startles it.
bool DustEnemy::isStartled() const {
  const int room = RoomIds::current();
  const Hero& cat = *level.hero;
  if (room == RoomIds::LEVEL_1_1_2) return cat.xPos >= 672;
  if (room != RoomIds::LEVEL_1_1_3 || xPos < 448) return false;
  const bool isOnShelf = cat.yPos <= 80;
  if (xPos < 632) return isOnShelf && cat.xPos <= 568;
  if (xPos <= 712) return isOnShelf;
  return xPos >= 952 && cat.xPos >= 872;
}

void DustEnemy::hover() {
  // fidget() makes the same test, but without this one the height would jump in every update
  // instead of once per breath.
  if (!shownClip().isComplete()) return;
  fidget({Look::kBreath});
  // Counted from the starting height, so the steps never add up to a drift.
  yPos = originalYPos + Chance::oneOf({-1, 1});
}

// Holes are marked like paths.
Point DustEnemy::nearestHole() const {
  // Without a marker the target is its own position.
  Point hole{xPos, yPos};
  double nearest = INFINITY;
  for (const LayoutClip& marker : level.levelMap.children) {
    // Measured from the middle of the place where it started, not from where it is now.
    const double distance = std::hypot(marker.x - originalXPos - 8, marker.y - originalYPos - 8);
    if (marker.type == "HorPathScript" && distance < nearest) hole = {marker.x, marker.y}, nearest = distance;
  }
  return hole;
}

void DustEnemy::flee() {
  SoundSystem::PlaySound("dust");
  dash_.begin(nearestHole(), kFleesIn, Easings::easeInBack);
  hide_delay = Chance::between(0, 10);
  puffsLeft_ = Chance::oneOf({2, 3}), untilPuff_ = 0;
}

void DustEnemy::leaveDirt() {
  // No puffs are left to drop until flee() grants some. A pause of 10 skips eleven updates, since
  // 0 still waits.
  if (puffsLeft_ == 0 || untilPuff_-- >= 0) return;
  --puffsLeft_;
  untilPuff_ = Chance::between(10, 50);
  // The dirt falls from where it used to hover, even when it has already dashed away.
  const double x = originalXPos + Chance::between(-8, 8), phase = Chance::phase();
  const Particle& puff =
      level.particlesManager->pushBackParticle(DirtyDustParticleSprite, x, originalYPos + 4, 0, 0, 0.9,
                                               Moves::DirtyDust{phase, Chance::between(0.1, 0.3)});
  puff.clip().gotoAndStop(Chance::oneOf({1, 2}));
}

void DustEnemy::updateScreenPosition(const ScreenCamera& camera) {
  FluffEnemy::updateScreenPosition(camera);
  sprite->gfxHandle().visible = !is(IS_HIDDEN_STATE);  // whatever blinks or blows do
}
