/*
 * Adds a fading upward push to the y of the view, in a steady rhythm, after the base update.
 */
#include "levels/cameras/world_3/TrainCamera.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "levels/Level.h"

void TrainCamera::updateAreas() {
  RoomCamera::updateAreas();
  jolt();
}

void TrainCamera::jolt() {
  constexpr int kFirstJoint = 30, kSecondJoint = 60, kNextRail = 80;  // frames
  const bool isRolling = !level.hero->is(IS_GAME_OVER_STATE);
  if (isRolling) ++train_counter_1;
  if (isRolling && train_counter_1 == kFirstJoint) SoundSystem::PlaySound("train_track");
  // The count starts over at 81. One sound at 30 serves both joints; each push begins at -3 and
  // fades to -2.7, then -2.43.
  if (train_counter_1 == kFirstJoint || train_counter_1 == kSecondJoint)
    train_y_shift = -3;
  else if (train_counter_1 > kNextRail)
    train_counter_1 = 0;
  y += train_y_shift;
  train_y_shift *= 0.9;
}
