/*
 * Gives two light creatures their behaviour, with pollenParticle() as the shared way to shed bits.
 * The dust hovers until isStartled() finds the cat in a room-specific place, then dashes to the
 * nearest marked hole and vanishes, while dirt still puffs up where it began. The pollen either
 * sleeps or floats between the ends of its path, and its vertical speed drives the leaf. That leaf
 * is a sprite of its own, which has to be placed, hidden and destroyed along with the body.
 */
#include "entities/enemies/FluffEnemies.h"

#include <numbers>

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/Chance.h"
#include "levels/Level.h"
#include "levels/RoomIds.h"
#include "levels/cameras/ScreenCamera.h"
#include "sprites/enemies/FluffEnemySprites.h"

namespace {
constexpr EnemyBody kDust{
    .size = {16, 10}, .contact = {0, 3, 16, 13}, .tiles = {0, 3, 16, 10}, .fliesInFront = false};
constexpr double kFleesIn = 0.2;  // seconds

constexpr EnemyBody kPollen{
    .size = {16, 10}, .contact = {0, 3, 16, 10}, .tiles = {0, 3, 16, 10}, .maxYVel = INFINITY};
constexpr double kDriftSpeed = 0.5, kSway = 6;
// leaf_frame runs from 0 to just under 5 and is shown as clips 1 to 5; the value 5 itself gives
// clip 6, the resting leaf.
constexpr int kLeafFrames = 5;  // one more shows it at rest

double anyAngle() { return Chance::between(0, 2 * std::numbers::pi); }
}  // namespace

// The bit starts on a circle of radius 4 inside the body and flies upwards, sideways at 1.25 to
// 1.875.
void FluffEnemy::pollenParticle(int side) const {
  const double angle = anyAngle();
  const Point way{side * 1.25 * Chance::between(1, 1.5), Chance::oneOf({-1.0, -2.0})};
  const double sway = Chance::between(0.01, 0.03), width = Chance::between(4, 8);
  const Particle& puff =
      level.particlesManager->pushParticle(PollenParticleSprite, xPos + 7 + 4 * std::sin(angle),
                                           yPos + 6 + 4 * std::cos(angle), way.x, way.y, 1, sway, width);
  puff.clip().gotoAndStop(Chance::oneOf({1, 2}));
}

// The dust.

DustEnemy::DustEnemy(Level& level, double x, double y, int direction) : FluffEnemy(level, x, y, direction) {
  appear(std::make_unique<DustEnemySprite>(), kDust);
  AVOID_COLLISION_DETECTION = true;
  state(IS_FLOATING_STATE, DustEnemySprite::hover).step([this] { hover(); }).on(HIDE_ACTION, IS_HIDING_STATE);
  state(IS_HIDING_STATE)
      .invulnerable()
      .enter([this] { flee(); })
      .step([this] {
        // The short circuit holds the dash back until the delay has run out: a delay of 2 fails
        // the test at 2, 1 and 0, so the dash first advances in the fourth step.
        if (hide_delay-- < 0 && dash_.advance()) perform(END_ACTION);
      })
      .then(IS_HIDDEN_STATE);
  state(IS_HIDDEN_STATE).invulnerable();
  // Bits fly away from the hero: to the right when the hero is on the left.
  const auto shed = [this, &level] { pollenParticle(level.hero->getMidXPos() < xPos + 8 ? 1 : -1); };
  blinkOutState(DustEnemySprite::hover).enter([this] { shownClip().gotoAndStop(2); }).step([this, shed] {
    if (state_time % 8 == 5) shed();  // whenever it vanishes
  });
  state(IS_DEAD_STATE).enter(shed);
  start(IS_FLOATING_STATE);
}

// The action is sent on every update while the cat is near, but only floating has a transition for
// it. The dirt is counted here and not in a state, so it goes on after the dust is hidden.
void DustEnemy::updateState() {
  if (isStartled()) perform(HIDE_ACTION);
  FluffEnemy::updateState();
  leaveDirt();
}

// The limits belong to the layout of two rooms. In the second, dust at 448 to 631 needs a cat on
// the shelf and no further right than 568, dust up to 712 only one on the shelf, and dust from 952
// on a cat at 872 or beyond; the rest stays put.
bool DustEnemy::isStartled() const {
  const int room = Utils::Slot.gameVariables[GameSlot::VARIABLE_LEVEL];
  const Hero& cat = *level.hero;
  if (room == RoomIds::LEVEL_1_1_2) return cat.xPos >= 672;
  if (room != RoomIds::LEVEL_1_1_3 || xPos < 448) return false;
  const bool isOnShelf = cat.yPos <= 80;
  if (xPos < 632) return isOnShelf && cat.xPos <= 568;
  if (xPos <= 712) return isOnShelf;
  return xPos >= 952 && cat.xPos >= 872;
}

void DustEnemy::hover() {
  if (!shownClip().isComplete()) return;
  fidget({DustEnemySprite::kBreath});
  // Measured from the original height, so the random steps never add up to a drift.
  yPos = originalYPos + Chance::oneOf({-1, 1});
}

// Holes are marked like paths.
Point DustEnemy::nearestHole() const {
  // Without a marker the result is its own place, and the dash leads nowhere. Distance is taken
  // from the middle of where it began, and of two equally near markers the first wins.
  Point hole{xPos, yPos};
  double nearest = INFINITY;
  for (const LayoutClip& marker : level.levelMap.children) {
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
  // The count is tested before it drops: from 0 the second call puffs, from 10 the twelfth.
  if (puffsLeft_ == 0 || untilPuff_-- >= 0) return;
  --puffsLeft_;
  untilPuff_ = Chance::between(10, 50);
  const double x = originalXPos + Chance::between(-8, 8), phase = anyAngle();
  const Particle& puff = level.particlesManager->pushBackParticle(
      DirtyDustParticleSprite, x, originalYPos + 4, 0, 0, 0.9, phase, Chance::between(0.1, 0.3));
  puff.clip().gotoAndStop(Chance::oneOf({1, 2}));
}

void DustEnemy::updateScreenPosition(const ScreenCamera& camera) {
  FluffEnemy::updateScreenPosition(camera);
  // Has to follow the base call, to have the last word on visibility.
  sprite->gfxHandle().visible = !is(IS_HIDDEN_STATE);  // whatever blinks or blows do
}

// The pollen.

SmallPollenEnemy::SmallPollenEnemy(Level& level, double x, double y, int direction, int ai)
    : FluffEnemy(level, x, y, direction, ai), leaf_(std::make_unique<SmallPollenLeafSprite>()) {
  using Look = SmallPollenEnemySprite;
  Utils::world->addChild(*leaf_);
  appear(std::make_unique<Look>(), kPollen);
  state(IS_SLEEPING_STATE, Look::sleep).enter([this] { leaf_frame = kLeafFrames; }).step([this] { sleep(); });
  state(IS_FLOATING_STATE, Look::drift)
      .enter([this] { aabb.height = 13, puff_charge = 0; })
      .step([this] { drift(); })
      .step([this] { spinLeaf(); });
  // The bits trail behind its facing, one every fifth step.
  knockOutState(Look::hurt).step([this] {
    if (state_time % 5 == 0) pollenParticle(-forward());
  });
  start(ai_index == kAsleep ? IS_SLEEPING_STATE : IS_FLOATING_STATE);
}

void SmallPollenEnemy::sleep() {
  fidget({1, 1.5, 2});
  // Fluff has no gravity of its own, so the sleeper is pressed to the ground by hand.
  yVel += 0.2;
  snore_.update(*level.topParticlesManager, {DIRECTION == LEFT ? xPos + WIDTH : xPos, yPos},
                DIRECTION == RIGHT);
}

void SmallPollenEnemy::drift() {
  yVel = std::clamp(yVel + (go_up ? -0.01 : 0.01), -kDriftSpeed, kDriftSpeed);
  // The direction is kept between the ends: with a path from 100 to 160, it turns upwards at 160
  // and stays so until yPos is 100 or less. Since yVel changes by 0.01, it takes 50 updates to
  // brake from full speed and overshoots each end.
  go_up = yPos > path_start_y && (go_up || yPos >= path_end_y);
  sinCounter1 += 0.04;
  // Set from the original x, so the sway stays within 6 pixels either side; one full swing takes
  // about 157 updates.
  xPos = originalXPos + kSway * std::sin(sinCounter1);
}

// It whirs and puffs at the top of the path.
void SmallPollenEnemy::spinLeaf() {
  if (!go_up) {
    // The slower it falls, the harder the leaf is driven: by 0.125 at a standstill, by nothing at
    // full speed.
    leaf_speed += (kDriftSpeed - std::abs(yVel)) * 0.25;
    if (-0.25 < yVel && yVel <= 0.4) puff_charge += leaf_speed / 2;
    if (puff_charge > 0) {
      // Starting below zero spaces the puffs: at a leaf speed of 0.5 each update adds 0.25, so the
      // thirteenth brings the next.
      puff_charge = -3;
      level.particlesManager->airParticles(xPos, yPos - 4, WIDTH);
    }
  }
  // The lower bound keeps the leaf turning on the way up, when nothing drives it.
  leaf_speed = std::clamp(leaf_speed * 0.98, 0.1, 0.5);
  leaf_frame = std::fmod(leaf_frame + leaf_speed, kLeafFrames);
}

void SmallPollenEnemy::updateScreenPosition(const ScreenCamera& camera) {
  FluffEnemy::updateScreenPosition(camera);
  const bool breathesIn = is(IS_SLEEPING_STATE) && shownClip().currentFrame() == 1;
  // The leaf sinks with the breath: one pixel higher while the sleeper shows its first frame.
  const Point place = camera.place(xPos + (DIRECTION == LEFT ? 8 : 9), yPos + (breathesIn ? 3 : 4));
  leaf_->moveTo(place.x, place.y);
  leaf_->gfxHandleClip().gotoAndStop(1 + static_cast<int>(leaf_frame));
  leaf_->visible = sprite->visible && !is(IS_HIT_STATE);
}

void SmallPollenEnemy::destroy() {
  // The leaf is a child of the world and not of the body, so it needs its own removal.
  leaf_->destroy();
  FluffEnemy::destroy();
}
