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

void LevelIntroCutscene::initState() {
  Cutscene::initState();
  if (isUnderWater()) return;
  if (TYPE == StartPosition::FENCE) exitCollision = ExitCollision::nearest(level);
  script_ = exitCollision ? runIn() : stand();
  if (!exitCollision) return;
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

// Who is in the water swims at once.
void LevelIntroCutscene::update() {
  if (!isUnderWater()) script_.update();
  if (isUnderWater() || script_.isOver()) stateMachine.performAction(END_ACTION);
}

bool LevelIntroCutscene::isUnderWater() const {
  return Utils::SEA_LEVEL > 0 && level.hero->yPos >= Utils::SEA_LEVEL;
}

Script LevelIntroCutscene::stand() {
  co_await frames(IS_FROM_MAP ? kStandingFromMap : 1);
  Hero& hero = *level.hero;
  const bool isInAir = level.levelData->getTileValueAt(hero.getTileX(8), hero.getTileY(24)) == 0;
  hero.stateMachine.setState(isInAir ? IS_FALLING_STATE : IS_LEVEL_START_STATE);
  co_await until([this] { return !level.hero->is(IS_LEVEL_START_STATE); });
}

Script LevelIntroCutscene::runIn() {
  const bool toRight = exitCollision->IS_SX_EXIT;
  const auto wayLeft = [&] { return (level.hero->originalXPos - level.hero->xPos) * (toRight ? 1 : -1); };
  if (IS_FROM_MAP) co_await frames(kRunningFromMap);
  level.hero->stateMachine.setState(IS_RUNNING_STATE);
  co_await until([&] {
    level.hero->MAX_X_VEL = kSpeed;
    level.hero->speed = 1;
    (toRight ? level.rightPressed : level.leftPressed) = true;
    return wayLeft() <= kBrakingWay;
  });
  level.hero->stateMachine.setState(IS_BRAKING_STATE);
  // A cat that has just taken over stands still.
  co_await until([&] { return wayLeft() <= 0 || std::abs(level.hero->xVel) <= 0.1; });
  level.hero->xPos = level.hero->originalXPos;
  level.hero->xVel = 0;
  co_await nextFrame();
  level.hero->DIRECTION = toRight ? Entity::RIGHT : Entity::LEFT;
  if (IS_FROM_MAP) level.hero->stateMachine.setState(IS_LEVEL_START_STATE);
  co_await until([this] { return !level.hero->is(IS_LEVEL_START_STATE); });
}

void LevelIntroCutscene::overState() {
  for (const Cell& cell : openedCells) level.levelData->setTileValueAt(cell.x, cell.y, cell.code);
  if (exitCollision) exitCollision->endIntroCutscene();
  level.levelStart();
  Cutscene::overState();
}
