/*
 * Moves the squid through a fixed round: three pushes along the ground, a flight, a fall, and a
 * rest that leads to a turn or to new pushes. pushes counts the strokes of one walk and is cleared
 * on each entry to it. In flight fly() writes yPos directly from state_time, and gravity takes
 * over again only with the fall.
 */
#include "entities/enemies/SquidEnemy.h"

#include <numbers>

#include "entities/Easings.h"
#include "sprites/enemies/SquidEnemySprite.h"

namespace {
using Look = SquidEnemySprite;
constexpr EnemyBody kBody{.size = {16, 10},
                          .contact = {1, -1, 14, 13},
                          .tiles = {0, 3, 16, 10},
                          .maxYVel = INFINITY,
                          .fliesInFront = false};
// Reaches two pixels higher than the usual contact box, with the same lower edge at 12.
constexpr Rectangle kStretched{1, -3, 14, 15};
constexpr double kPush = 0.25, kHop = -1.5, kDrift = 0.15, kGravity = 0.2;
constexpr double kRise = -32, kRiseTime = 0.5;
constexpr int kWaveBegins = 32;
constexpr int kPushFrame = 4;  // of its walk
}  // namespace

SquidEnemy::SquidEnemy(Level& level, double x, double y, int direction) : Enemy(level, x, y, direction) {
  appear(std::make_unique<Look>(), kBody);
  gravity_friction = 0;

  state(IS_WALKING_STATE, Look::walk)
      .enter([this] { pushes = 0; })
      .atFrame(kPushFrame, [this] { beginPush(); })
      .step([this] { push(); })
      .falls(kGravity)
      .on(JUMP_ACTION, IS_FLYING_STATE);
  state(IS_FLYING_STATE, Look::jump)
      .enter([this] {
        playSoundNearView("enemy_jump");
        yVel = 0, start_y = yPos;
      })
      .step([this] { fly(); })
      .then(IS_FALLING_STATE);
  state(IS_FALLING_STATE)
      .enter([this] { fell_at_x = xPos; })
      .step([this] { fall(); })
      .falls(kGravity)
      .lands(IS_GROUND_STATE);
  state(IS_GROUND_STATE, Look::ground)
      .stops()
      .step([this] { carryOn(); })
      .on(TURN_ACTION, IS_TURNING_STATE)
      .then(IS_WALKING_STATE);
  state(IS_TURNING_STATE, Look::turn).turnsAbout().falls(kGravity).then(IS_WALKING_STATE);
  knockOutState(Look::hurt);
  start(IS_WALKING_STATE);
}

void SquidEnemy::updateState() {
  // The fall keeps nearly all of its sideways speed, so that it glides; the other states brake
  // hard.
  x_friction = is(IS_FALLING_STATE) ? 0.99 : 0.8;
  Enemy::updateState();
  aabb = is(IS_FLYING_STATE, IS_FALLING_STATE) ? kStretched : kBody.contact;
}

void SquidEnemy::beginPush() {
  // Called as the push frame comes up, so it counts strokes and not updates. The second stroke
  // adds a small hop.
  if (++pushes == 2) yVel = kHop;
}

void SquidEnemy::push() {
  if (shownFrame() != kPushFrame) return;
  // Unlike the count, this acts on each update for which the frame is shown, so a longer frame
  // gives a stronger push.
  xVel += kPush * forward();
  if (pushes == 3) perform(JUMP_ACTION);
}

void SquidEnemy::fly() {
  xVel += kDrift * forward(), yVel = 0;
  // The rise is complete from update 30, so at 32 this stores a height 32 above the start. It must
  // come before yPos is worked out, or the wave would swing about the old height.
  if (state_time == kWaveBegins) start_y = yPos;
  const double wave = 0.125 * (state_time - kWaveBegins);
  yPos = wave < 0 ? Easings::easeOutSine(std::min(state_time / 60.0, kRiseTime), start_y, kRise, kRiseTime)
                  : start_y + 8 * std::sin(wave);
  // The sine dips 8 pixels first and then climbs 8 above the middle. 1.5 pi is that crest, reached
  // at update 70, so the fall begins where the wave has no vertical speed.
  if (wave >= 1.5 * std::numbers::pi) perform(END_ACTION);
}

void SquidEnemy::fall() {
  // Eight pixels from where the fall began the glide ends, and it drops straight down.
  if (std::abs(xPos - fell_at_x) >= 8) xVel = 0;
}

// Without a path it ends up going left.
void SquidEnemy::carryOn() {
  if (shownClip().isComplete()) perform(reachesPathEnd() ? TURN_ACTION : END_ACTION);
}
