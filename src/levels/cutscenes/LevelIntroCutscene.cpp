#include "levels/cutscenes/LevelIntroCutscene.h"

#include "Utils.h"
#include "entities/Hero.h"
#include "levels/Level.h"
#include "levels/LevelData.h"
#include "levels/StartPosition.h"
#include "levels/collisions/ExitCollision.h"

namespace {
constexpr int kStandingFromMap = 90, kRunningFromMap = 60;  // frames before the cat moves
constexpr double kOutside = 24;                             // from the exit to where it starts to run
constexpr double kBrakingWay = 16;
constexpr double kSpeed = 3;
}  // namespace

LevelIntroCutscene::LevelIntroCutscene(Level& level, int type)
    : Cutscene(level),
      TYPE(type),
      IS_FROM_MAP(Utils::Slot.gameVariables[GameSlot::VARIABLE_HERO_POSITION_ID] == 0) {
  IS_BLACK_BANDS = false;
}

bool LevelIntroCutscene::isUnderWater() const {
  return Utils::SEA_LEVEL > 0 && level.hero->yPos >= Utils::SEA_LEVEL;
}

void LevelIntroCutscene::initState() {
  Cutscene::initState();
  if (isUnderWater() || TYPE != StartPosition::FENCE) return;
  exitCollision = ExitCollision::nearest(level);
  if (!exitCollision) return;  // then it stands at its place
  exitCollision->startIntroCutscene();
  Hero& hero = *level.hero;
  hero.xPos = exitCollision->xPos + (exitCollision->IS_SX_EXIT ? -kOutside : kOutside);
  const int x = hero.getTileX(8), y = hero.getTileY(8);
  // It comes through the wall in which a door stands.
  const int exitColumn = exitCollision->xPos / Utils::TILE_WIDTH;
  for (int column = std::min(x, exitColumn); column <= x + 1; ++column) {
    openedCells.push_back({column, y, level.levelData->getTileValueAt(column, y)});
    level.levelData->setTileValueAt(column, y, TileCode::empty);
  }
}

void LevelIntroCutscene::update() {
  ++counter1;
  if (isUnderWater()) {
    if (PROGRESSION != 0) return;
    PROGRESSION = 1;
    stateMachine.performAction(END_ACTION);
  } else {
    exitCollision ? updateRunningIn() : updateStanding();
  }
}

void LevelIntroCutscene::updateStanding() {
  Hero& hero = *level.hero;
  switch (PROGRESSION) {
    case 0:
      if (counter1 <= (IS_FROM_MAP ? kStandingFromMap : 1)) return;
      PROGRESSION = 1;
      hero.stateMachine.setState(level.levelData->getTileValueAt(hero.getTileX(8), hero.getTileY(24)) == 0
                                     ? IS_FALLING_STATE
                                     : IS_LEVEL_START_STATE);
      return;
    case 1:
      if (hero.is(IS_LEVEL_START_STATE)) return;
      PROGRESSION = 2;
      stateMachine.performAction(END_ACTION);
  }
}

void LevelIntroCutscene::updateRunningIn() {
  Hero& hero = *level.hero;
  const bool toRight = exitCollision->IS_SX_EXIT;
  const double way = (hero.originalXPos - hero.xPos) * (toRight ? 1 : -1);  // that is left
  bool& pressed = toRight ? level.rightPressed : level.leftPressed;
  switch (PROGRESSION) {
    case 0:
      if (counter1 <= (IS_FROM_MAP ? kRunningFromMap : 0)) return;
      PROGRESSION = 1;
      hero.stateMachine.setState(IS_RUNNING_STATE);
      return;
    case 1:
      hero.MAX_X_VEL = kSpeed;
      hero.speed = 1;
      pressed = true;
      if (way > kBrakingWay) return;
      hero.stateMachine.setState(IS_BRAKING_STATE);
      PROGRESSION = 3;
      return;
    case 3:
      if (way > 0 && std::abs(hero.xVel) > 0.1) return;  // a cat that has just taken over stands still
      pressed = false;
      hero.xPos = hero.originalXPos;
      hero.xVel = 0;
      PROGRESSION = 4;
      return;
    case 4:
      hero.DIRECTION = toRight ? Entity::RIGHT : Entity::LEFT;
      if (IS_FROM_MAP) hero.stateMachine.setState(IS_LEVEL_START_STATE);
      PROGRESSION = 5;
      return;
    case 5:
      if (hero.is(IS_LEVEL_START_STATE)) return;
      for (const Cell& cell : openedCells) level.levelData->setTileValueAt(cell.x, cell.y, cell.code);
      PROGRESSION = 6;
      stateMachine.performAction(END_ACTION);
  }
}

void LevelIntroCutscene::overState() {
  if (exitCollision) exitCollision->endIntroCutscene();
  level.levelStart();
  Cutscene::overState();
}
