/*
 * Builds one of two behaviours, fixed at construction: asleep on the ground, or riding a vertical
 * path for any other ai. While afloat, drift() sets yVel and go_up, which spinLeaf() reads to
 * drive the leaf and its puffs. The two behaviours share leaf_frame, and updateScreenPosition()
 * turns it into the picture shown above the body.
 */
#include "entities/enemies/SmallPollenEnemy.h"

#include "entities/particles/ParticlesManager.h"
#include "levels/Level.h"
#include "levels/cameras/ScreenCamera.h"

namespace {
using Look = SmallPollenEnemySprite;
constexpr EnemyBody kBody{
    .size = {16, 10}, .contact = {0, 3, 16, 10}, .tiles = {0, 3, 16, 10}, .maxYVel = INFINITY};
constexpr double kDriftSpeed = 0.5, kSway = 6;
constexpr int kLeafFrames = 5;  // one more shows it at rest
}  // namespace

SmallPollenEnemy::SmallPollenEnemy(Level& level, double x, double y, int direction, int ai)
    : FluffEnemy(level, x, y, direction, ai) {
  addPart(leaf_, Utils::world);
  appear(std::make_unique<Look>(), kBody);
  state(IS_SLEEPING_STATE, Look::sleep).enter([this] { leaf_frame = kLeafFrames; }).step([this] { sleep(); });
  state(IS_FLOATING_STATE, Look::drift)
      .enter([this] { aabb.height = 13, puff_charge = 0; })
      .step([this] { drift(); })
      .step([this] { spinLeaf(); });
  knockOutState(Look::hurt).every(5, [this] { pollenParticle(-forward()); });
  start(ai_index == kAsleep ? IS_SLEEPING_STATE : IS_FLOATING_STATE);
}

void SmallPollenEnemy::sleep() {
  fidget({1, 1.5, 2});
  yVel += 0.2;
  snore_.update(*level.topParticlesManager, {DIRECTION == LEFT ? xPos + WIDTH : xPos, yPos},
                DIRECTION == RIGHT);
}

void SmallPollenEnemy::drift() {
  yVel = std::clamp(yVel + (go_up ? -0.01 : 0.01), -kDriftSpeed, kDriftSpeed);
  // y grows downwards, so path_start_y is the top. Only the direction flips here: yVel still needs
  // 50 updates at 0.01 to fall from 0.5 to 0, so the turn is soft and overshoots the path end by
  // about 12 pixels.
  go_up = yPos > path_start_y && (go_up || yPos >= path_end_y);
  sinCounter1 += 0.04;
  xPos = originalXPos + kSway * std::sin(sinCounter1);
}

// It whirs and puffs at the top of the path.
void SmallPollenEnemy::spinLeaf() {
  if (!go_up) {
    leaf_speed += (kDriftSpeed - std::abs(yVel)) * 0.25;
    if (-0.25 < yVel && yVel <= 0.4) puff_charge += leaf_speed / 2;
    if (puff_charge > 0) {
      // From -3, with gains of at most about 0.31 an update, the next puff is at least ten
      // charging updates away.
      puff_charge = -3;
      level.particlesManager->airParticles(xPos, yPos - 4, WIDTH);
    }
  }
  leaf_speed = std::clamp(leaf_speed * 0.98, 0.1, 0.5);
  // The remainder stays below 5, so afloat the clip shows frames 1 to 5; sleep sets exactly 5,
  // which gives frame 6.
  leaf_frame = std::fmod(leaf_frame + leaf_speed, kLeafFrames);
}

void SmallPollenEnemy::updateScreenPosition(const ScreenCamera& camera) {
  FluffEnemy::updateScreenPosition(camera);
  const bool breathesIn = is(IS_SLEEPING_STATE) && shownFrame() == 2;
  const Point place = camera.place(xPos + (DIRECTION == LEFT ? 8 : 9), yPos + (breathesIn ? 3 : 4));
  leaf_.moveTo(place.x, place.y);
  leaf_.gfxHandleClip().gotoAndStop(1 + static_cast<int>(leaf_frame));
  leaf_.visible = sprite->visible && !is(IS_HIT_STATE);
}
