/*
 * Moves the view once a frame: the behaviours set x and y, the margins clamp them, and then
 * leaning and shaking are worked out. Those two are kept as offsets beside x and y, so they never
 * build up in the corner itself. Behaviours are swapped through one helper, which leaves the old
 * before it enters the new.
 */
#include "levels/cameras/GameCamera.h"

#include "entities/Hero.h"
#include "game_utils/Chance.h"
#include "levels/Level.h"
#include "levels/cameras/behaviours/CenteredBehaviours.h"
#include "levels/cameras/behaviours/VelShiftHorScrollBehaviour.h"

namespace {
constexpr double kShakeFriction = 0.85;
}

GameCamera::GameCamera(Level& level) : ScreenCamera(level) {
  changeHorBehaviour(std::make_shared<VelShiftHorScrollBehaviour>(level));
  changeVerBehaviour(std::make_shared<CenteredVerScrollBehaviour>(level));
  // Starts with the hero in the middle, so the level must have its hero before its camera.
  x = level.hero->xPos - WIDTH * 0.5;
}

void GameCamera::update() {
  updateBehaviours();
  boundariesCheck();
}

void GameCamera::updateBehaviours() {
  if (horBehaviour) horBehaviour->updateBehaviour(*this);
  if (verBehaviour) verBehaviour->updateBehaviour(*this);
}

void GameCamera::boundariesCheck() {
  // A view that is larger than the room begins with it. On some screens part of a pixel lies beyond WIDTH and
  // HEIGHT: it shows the room, too.
  x = std::max(std::min(x, RIGHT_MARGIN - Utils::WIDTH), LEFT_MARGIN);
  y = std::max(std::min(y, BOTTOM_MARGIN - Utils::HEIGHT), TOP_MARGIN);
  // Comes after the clamping, because its limits measure how much room is left between y and the
  // margins.
  lean();
  if (IS_SHAKING) IS_HOR_SHAKE ? swing() : shakeRandomly();
  // Last, so that a locked view may lie outside the margins.
  if (lock_camera) x = x_lock, y = y_lock;
}

// Rooms are drawn for a view of 180 pixels. A lower one shows what it lacks while the cat is at its edge.
void GameCamera::lean() {
  constexpr int kUsualHeight = 180, kOverHead = 20, kBelowFeet = 16;
  constexpr double kEase = 0.25;
  const Hero& cat = *level.hero;
  const double above = y + kOverHead - cat.yPos, below = cat.yPos + cat.HEIGHT + kBelowFeet - (y + HEIGHT);
  // With a height of 160, 20 pixels are lacking. A cat 10 pixels below the upper edge gives above
  // = 10, so the goal is -10 if the room goes on that far, and leaning runs -2.5, -4.375 and so
  // on. From a height of 180 on, the goal stays 0.
  const double lacking = std::max(kUsualHeight - HEIGHT, 0);
  const bool isPlaying = level.stateMachine.currentState == IS_PLAYING_STATE;
  double goal = 0;
  if (isPlaying && above > 0)
    goal = -std::min({above, lacking, std::max(y - TOP_MARGIN, 0.0)});
  else if (isPlaying && below > 0)
    goal = std::min({below, lacking, std::max(BOTTOM_MARGIN - HEIGHT - y, 0.0)});
  leaning += (goal - leaning) * kEase;
}

void GameCamera::shakeRandomly() {
  // Every second frame gets a new offset; the frame between keeps the last one.
  if (shakeCounter1++ <= 0) return;
  shakeCounter1 = 0;
  const double angle = Chance::phase();
  xShake = std::sin(angle) * shakePower;
  yShake = std::cos(angle) * shakePower;
  // Power fades only once quakeTime is below 0. With power 6 and time 2, four offsets have full
  // strength and the fifth has 5.1.
  if (quakeTime-- < 0) shakePower *= kShakeFriction;
  if (std::abs(shakePower) < 1) endShake();
}

void GameCamera::swing() {
  sinCounter1 += hor_shake_sin_increase;
  xShake = std::sin(sinCounter1) * shakePower;
  // Fades every frame: power 6 with friction 0.85 drops below 1 in the 12th, which ends the swing.
  shakePower *= hor_shake_friction;
  if (std::abs(shakePower) < 1) endShake();
}

void GameCamera::endShake() {
  IS_SHAKING = IS_HOR_SHAKE = false;
  shakePower = xShake = yShake = 0;
}

void GameCamera::shake(double power, bool keepCounter, int time) {
  IS_SHAKING = true;
  IS_HOR_SHAKE = false;
  shakePower = power;
  quakeTime = time;
  // A caller that renews the shake every frame has to keep the counter. Set back to 0 each time,
  // it would make shakeRandomly return before it ever picks an offset.
  if (!keepCounter) shakeCounter1 = 0;
}

void GameCamera::horShake(double power, double friction, double sinIncrease) {
  IS_SHAKING = IS_HOR_SHAKE = true;
  shakePower = power;
  hor_shake_friction = friction;
  hor_shake_sin_increase = sinIncrease;
  shakeCounter1 = sinCounter1 = 0;
}

void GameCamera::lockCameraDebug(double lockX, double lockY) {
  // Each call switches between locked and free; the place is stored either way.
  lock_camera = !lock_camera;
  x_lock = lockX;
  y_lock = lockY;
}

void GameCamera::changeHorBehaviour(std::shared_ptr<CameraBehaviour> behaviour) {
  change(horBehaviour, std::move(behaviour));
}

void GameCamera::changeVerBehaviour(std::shared_ptr<CameraBehaviour> behaviour) {
  change(verBehaviour, std::move(behaviour));
}

// The next behaviour must not be null, as it is entered at once. It may be the current one, which
// is then left and entered again.
void GameCamera::change(std::shared_ptr<CameraBehaviour>& current, std::shared_ptr<CameraBehaviour> next) {
  if (current) current->exitBehaviour(*this);
  current = std::move(next);
  current->enterBehaviour(*this);
}
