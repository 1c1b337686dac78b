#include "levels/cutscenes/world1/TownHallElevatorCutscene.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "levels/Level.h"
#include "levels/collisions/CollisionsManager.h"
#include "levels/collisions/CutsceneYellowPlatformCollision.h"

static constexpr int kRideFrames = 62, kDoor = 2;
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
  if ((hero.getMidXPos() >= middle) == (hero.DIRECTION == Entity::RIGHT)) {
    hero.stateMachine.setState(IS_TURNING_STATE);
    co_await untilState(hero, IS_STANDING_STATE);
  }
  co_await nextFrame();
  const bool goesLeft = hero.getMidXPos() >= middle;
  co_await until([&] {
    const bool isThere = goesLeft ? hero.getMidXPos() <= middle : hero.getMidXPos() >= middle;
    (goesLeft ? level.leftPressed : level.rightPressed) = !isThere;
    return isThere;
  });
  hero.stateMachine.setState(IS_STANDING_STATE);
  hero.xVel = 0;

  for (int frame = 0; frame < kRideFrames; ++frame) {
    if (frame > 0) co_await nextFrame();
    SoundSystem::PlaySound("red_platform");
    yellowPlatform.yPos += index == up ? -kSpeed : kSpeed;
  }
}

void TownHallElevatorCutscene::overState() {
  StoryCutscene::overState();
  Utils::Slot.gameVariables[GameSlot::VARIABLE_DOOR] = kDoor;
  level.CHANGE_ROOM_FLAG = true;
}
