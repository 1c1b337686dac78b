#include "levels/collisions/ExitCollision.h"

#include <limits>

#include "entities/Hero.h"
#include "levels/Level.h"
#include "levels/ScriptsManager.h"
#include "levels/collisions/CollisionsManager.h"

ExitCollision* ExitCollision::nearest(const Level& level) {
  ExitCollision* nearest = nullptr;
  double least = std::numeric_limits<double>::infinity();
  for (ExitCollision& exit : level.collisionsManager->collisions.of<ExitCollision>()) {
    const double distance = std::hypot(exit.getMidXPos() - level.hero->getMidXPos(),
                                       exit.getMidYPos() - level.hero->getMidYPos());
    if (distance < least) least = distance, nearest = &exit;
  }
  return nearest;
}

void ExitCollision::initDoorId() {
  const auto [x, y, width, height] = markerArea();
  DOOR_ID = level.scriptsManager->getIntersectingNumberId(x, y, width, height);
}

void ExitCollision::initWeatherId() {
  const auto [x, y, width, height] = markerArea();
  IS_SNOW = level.scriptsManager->getIntersectingWeatherId(x, y, width, height) == 1;
}

Rectangle ExitCollision::markerArea() const {
  const Rectangle box = getAABB();
  return {box.x - 16, box.y, box.width + 16, box.height};
}

void ExitCollision::checkEntitiesCollision() {
  // Who is leaving may pass another exit on the way.
  const State state = level.stateMachine.currentState;
  const bool isOpen = !EXIT_FLAG && state != IS_CUTSCENE_STATE && state != IS_EXITING_LEVEL_STATE;
  if (isOpen && touchesHero()) heroCollision();
}

void ExitCollision::leave() {
  EXIT_FLAG = true;
  Utils::Slot.gameVariables[GameSlot::VARIABLE_DOOR] = DOOR_ID;
  exitSound();
  level.exit();
}
