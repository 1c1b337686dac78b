/*
 * Moves camera.y toward the hero's middle plus an offset that grows with its movement. Entering
 * takes a fresh reference position, so the first update sees one frame's move and no leap. Each
 * update then measures the move, settles the direction and shifts the view at a limited speed.
 */
#include "levels/cameras/behaviours/TunnelVelShiftVerScrollBehaviour.h"

#include "Utils.h"
#include "entities/Hero.h"
#include "levels/Level.h"

namespace {
constexpr int kShortFall = 20;  // frames
}

void TunnelVelShiftVerScrollBehaviour::enterBehaviour(ScreenCamera& camera) {
  y_focal = 0;
  fall_counter = 0;
  MAX_Y_FOCAL = rounded(camera.HEIGHT * 0.15 / Utils::TILE_HEIGHT) * Utils::TILE_HEIGHT;
  old_hero_y = level.hero->getMidYPos();
  top_y = camera.y;
  IS_GOING_DOWN = false;
}

bool TunnelVelShiftVerScrollBehaviour::isStateAllowed() const {
  const State state = level.hero->stateMachine.currentState;
  // A fall is counted after this test, so one that starts at count 0 is refused for 20 frames
  // (counts 0 to 19), and the 21st may move the view.
  return state != IS_JUMPING_STATE && !(state == IS_FALLING_RUNNING_STATE && fall_counter < kShortFall);
}

void TunnelVelShiftVerScrollBehaviour::updateBehaviour(ScreenCamera& camera) {
  const Hero& hero = *level.hero;
  const State state = hero.stateMachine.currentState;
  const double heroY = hero.getMidYPos(), moved = heroY - old_hero_y;
  old_hero_y = heroY;
  if (heroY > camera.y + camera.HEIGHT - 2 * Utils::TILE_HEIGHT) IS_GOING_DOWN = true;
  if (moved < 0) IS_GOING_DOWN = false;

  const bool allowed = isStateAllowed();
  if ((moved < 0 || IS_GOING_DOWN) && allowed) y_focal += 0.75 * moved;
  y_focal = std::clamp(y_focal, -MAX_Y_FOCAL, MAX_Y_FOCAL);
  const double target = heroY - camera.HALF_HEIGHT + y_focal;
  // Something may carry a cat that has no speed of its own.
  const double pace = std::max(std::abs(hero.yVel), std::abs(moved));
  // On a rope the limit is a flat 2 pixels a frame. Otherwise it is twice the pace, so a hero at
  // rest stops the view too.
  const double limit = 2 * (state == IS_ROPE_CLIMBING_STATE ? 1 : pace);
  if (allowed) camera.y += std::clamp(target - camera.y, -limit, limit);

  if (!IS_GOING_DOWN) camera.y = std::min(camera.y, top_y);
  top_y = camera.y;
  fall_counter = state == IS_FALLING_RUNNING_STATE || state == IS_ROPE_SLIDING_STATE ? fall_counter + 1 : 0;
}
