/*
 * Walks the hero to the middle of a lift, moves the lift up or down for a fixed time, and leaves
 * through the arrival door.
 */
#include "levels/cutscenes/world1/TownHallElevatorCutscene.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "levels/collisions/CollisionsManager.h"
#include "levels/collisions/CutsceneYellowPlatformCollision.h"

static constexpr int kRideFrames = 62, kArrivalDoor = 2;
static constexpr double kSpeed = 2;

TownHallElevatorCutscene::TownHallElevatorCutscene(Level& level, Way index)
    : StoryCutscene(level), index(index) {
  IS_BLACK_BANDS = false;
}

void TownHallElevatorCutscene::initState() {
  StoryCutscene::initState();
  SoundSystem::StopMusic();
}

Script TownHallElevatorCutscene::play() {
  auto& yellowPlatform = *level.collisionsManager->collisions.find<CutsceneYellowPlatformCollision>();
  const double middle = yellowPlatform.getMidXPos();

  co_await nextFrame();
  // True when he faces away from the middle: right of it and facing right, or left of it and
  // facing left.
  if ((hero->getMidXPos() >= middle) == (hero->DIRECTION == Entity::RIGHT)) {
    hero->stateMachine.setState(IS_TURNING_STATE);
    co_await untilState(*hero, IS_STANDING_STATE);
  }
  co_await nextFrame();
  co_await walkHeroTo(middle - hero->WIDTH * 0.5);

  // 62 steps of 2 move the lift by 124. The wait comes before each step but the first, so the
  // scene ends in the frame of the last step.
  for (int frame = 0; frame < kRideFrames; ++frame) {
    if (frame > 0) co_await nextFrame();
    SoundSystem::PlaySound("red_platform");
    yellowPlatform.yPos += index == up ? -kSpeed : kSpeed;
  }
}

void TownHallElevatorCutscene::overState() {
  StoryCutscene::overState();
  leaveThrough(kArrivalDoor);
}
