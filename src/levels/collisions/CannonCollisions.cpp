/*
 * Two cannons that rest, play a firing clip and push a bullet into the level's bullets manager.
 * The wall cannon is driven by a counter and a flag, and shoots in the middle of its clip. The
 * other has a state machine whose entry actions start the clips, and it shoots as soon as it
 * enters a shooting state.
 */
#include "levels/collisions/CannonCollisions.h"

#include "SoundSystem.h"
#include "entities/bullets/BulletsManager.h"
#include "levels/Level.h"
#include "sprites/collisions/CannonSprites.h"

WallCannonCollision::WallCannonCollision(Level& level, double x, double y, int right)
    : Mechanism(level, x, y), IS_RIGHT(right != 0) {
  WIDTH = 48, HEIGHT = 8;
  show(std::make_unique<WallCannonCollisionSprite>(), Utils::topWorld);
  if (IS_RIGHT) sprite->scaleX = -1;
  hold(1);
}

void WallCannonCollision::update() {
  constexpr int kRest = 60, kFiringFrame = 4;
  // The equality starts the clip once, on update 60. The counter then runs on past kRest, which is
  // what lets the later updates through to the firing code.
  if (++counter1 == kRest) play(1);
  if (counter1 <= kRest) return;
  // A clip frame can last several updates, so hasFired keeps the round to one fireball. The end of
  // the clip counts only after the shot, and clears both for the next rest.
  if (!hasFired && clip().currentFrame() == kFiringFrame) {
    hasFired = true;
    // Off screen just the sound is dropped; the fireball is pushed all the same.
    if (isInsideScreen()) SoundSystem::PlaySound("fire_ball");
    level.bulletsManager->pushBullet(FireballBulletSprite, xPos, yPos, IS_RIGHT ? 1 : -1, 0, 1,
                                     Fireball{.isStraight = 1});
  } else if (hasFired && clip().isComplete()) {
    counter1 = 0, hasFired = false;
    hold(1);
  }
}

CannonCollision::CannonCollision(Level& level, double x, double y, int flipX, int flipY, int ai)
    : Mechanism(level, x, y), flip_y(flipY), ai_index(ai) {
  using Look = CannonCollisionSprite;
  WIDTH = HEIGHT = 16;
  show(std::make_unique<Look>(), Utils::topWorld);
  if (flip_y > 0) sprite->scaleY = -1;
  // A shooting state has two ways out: END_ACTION goes back to standing on the same side,
  // TURN_ACTION goes through a turn to the other. Standing clears the counter, so every rest has
  // its full length.
  stateMachine = {{{IS_STANDING_SX_STATE, SHOOT_ACTION, IS_SHOOTING_SX_STATE},
                   {IS_SHOOTING_SX_STATE, END_ACTION, IS_STANDING_SX_STATE},
                   {IS_SHOOTING_SX_STATE, TURN_ACTION, IS_TURNING_DX_STATE},
                   {IS_TURNING_DX_STATE, END_ACTION, IS_STANDING_DX_STATE},
                   {IS_STANDING_DX_STATE, SHOOT_ACTION, IS_SHOOTING_DX_STATE},
                   {IS_SHOOTING_DX_STATE, END_ACTION, IS_STANDING_DX_STATE},
                   {IS_SHOOTING_DX_STATE, TURN_ACTION, IS_TURNING_SX_STATE},
                   {IS_TURNING_SX_STATE, END_ACTION, IS_STANDING_SX_STATE}},
                  {{IS_STANDING_SX_STATE, [this] { play(Look::standSx), counter1 = 0; }},
                   {IS_STANDING_DX_STATE, [this] { play(Look::standDx), counter1 = 0; }},
                   {IS_TURNING_DX_STATE, [this] { play(Look::turnDx); }},
                   {IS_TURNING_SX_STATE, [this] { play(Look::turnSx); }},
                   {IS_SHOOTING_SX_STATE, [this] { play(Look::shootSx), shoot(-1); }},
                   {IS_SHOOTING_DX_STATE, [this] { play(Look::shootDx), shoot(1); }}}};
  stateMachine.setState(flipX > 0 ? IS_STANDING_DX_STATE : IS_STANDING_SX_STATE);
}

void CannonCollision::update() {
  constexpr int kRest = 120;
  if (is(IS_STANDING_SX_STATE, IS_STANDING_DX_STATE)) {
    // Tests the value before the increment, so the shot comes on update 122 of a rest.
    if (counter1++ > kRest) perform(SHOOT_ACTION);
  } else if (clip().isComplete()) {
    perform(is(IS_SHOOTING_SX_STATE, IS_SHOOTING_DX_STATE) && ai_index == 0 ? TURN_ACTION : END_ACTION);
  }
}

void CannonCollision::shoot(int forward) {
  playSoundInView("snow_cannon");
  // The snowball starts 16 pixels ahead, 8 below the position, or 8 above it when flipped:
  // shoot(-1) gives xPos - 16 and a speed of -1.5.
  level.bulletsManager->pushBackBullet(SnowballFloatingBulletSprite, xPos + 16 * forward,
                                       yPos + (flip_y > 0 ? -8 : 8), 1.5 * forward);
}
