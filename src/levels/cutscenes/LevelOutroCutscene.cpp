#include "levels/cutscenes/LevelOutroCutscene.h"

#include "entities/Hero.h"
#include "levels/Level.h"
#include "levels/cameras/behaviours/StaticBehaviours.h"
#include "levels/collisions/ExitCollision.h"

namespace {
constexpr int kFrames = 30;
constexpr double kFarthest = 96;
}  // namespace

LevelOutroCutscene::LevelOutroCutscene(Level& level) : Cutscene(level), hero(*level.hero) {
  IS_BLACK_BANDS = false;
}

void LevelOutroCutscene::initState() {
  Cutscene::initState();
  hero_original_xPos = hero.xPos;
  exitCollision = ExitCollision::nearest(level);
  level.camera->changeHorBehaviour(std::make_shared<StaticHorBehaviour>(level, level.camera->xPos()));
  if (exitCollision) exitCollision->startOutroCutscene();
}

void LevelOutroCutscene::update() {
  ++counter1;
  if (exitCollision && exitCollision->IS_SX_EXIT) {
    level.leftPressed = true;
    hero.xPos = std::max(hero.xPos, hero_original_xPos - kFarthest);
  } else {
    level.rightPressed = true;
    hero.xPos = std::min(hero.xPos, hero_original_xPos + kFarthest);
  }
  if (counter1 != kFrames) return;
  (exitCollision && exitCollision->DOOR_ID != 0 ? level.CHANGE_ROOM_FLAG : level.EXIT_FLAG) = true;
}
