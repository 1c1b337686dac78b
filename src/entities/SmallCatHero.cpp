/*
 * Adds states for small passages to what Hero already does. The constructor gives the state
 * machine its rules and pictures, and update, once Hero::update is through, looks at her tile and
 * sends the action that takes her in or out. walk_hole_counter1 holds her still for a moment after
 * she enters.
 */
#include "entities/SmallCatHero.h"

#include "levels/Level.h"
#include "levels/LevelData.h"
#include "sprites/cats/CatSprites.h"

SmallCatHero::SmallCatHero(Level& level, double x, double y, int direction)
    : Hero(level, x, y, direction, std::make_unique<SmallCatSprite>(),
           {.greeting = "cat_small"_sound,
            .greetsInTheDark = true,
            .cheer = "cat_purr"_sound,
            .boxes = {{{2, -1, 12, 17}, {2, -3, 12, 15}, {-3, 1, 14, 14}, {5, 1, 14, 14}}}}) {
  // A turn ends where it began, in standing or in walking. That takes two turning states, though
  // both show the same picture.
  for (const Rule& rule : {Rule{IS_WALKING_STATE, INSIDE_HOLE_ACTION, IS_WALKING_HOLE_STATE},
                           {IS_RUNNING_STATE, INSIDE_HOLE_ACTION, IS_WALKING_HOLE_STATE},
                           {IS_WALKING_HOLE_STATE, ZERO_X_VEL_ACTION, IS_STANDING_HOLE_STATE},
                           {IS_WALKING_HOLE_STATE, OPPOSITE_VEL_ACTION, IS_TURNING_WALKING_HOLE_STATE},
                           {IS_WALKING_HOLE_STATE, OUTSIDE_HOLE_ACTION, IS_WALKING_STATE},
                           {IS_TURNING_WALKING_HOLE_STATE, END_ACTION, IS_WALKING_HOLE_STATE},
                           {IS_STANDING_HOLE_STATE, INCREASE_VEL_ACTION, IS_WALKING_HOLE_STATE},
                           {IS_STANDING_HOLE_STATE, OPPOSITE_VEL_ACTION, IS_TURNING_HOLE_STATE},
                           {IS_TURNING_HOLE_STATE, END_ACTION, IS_STANDING_HOLE_STATE}})
    stateMachine.setRule(rule.from, rule.action, rule.to);

  enum { kStandInHole = 16, kWalkInHole, kTurnInHole };
  stateMachine.setFunctionToState(IS_WALKING_HOLE_STATE, [this] {
    play(kWalkInHole);
    x_friction = 0.8;
    MAX_X_VEL = 0.7;
    xVel = 0;
  });
  stateMachine.setFunctionToState(IS_STANDING_HOLE_STATE, [this] { play(kStandInHole); });
  for (const State turning : {IS_TURNING_HOLE_STATE, IS_TURNING_WALKING_HOLE_STATE})
    stateMachine.setFunctionToState(turning, [this] { play(kTurnInHole); });
}

void SmallCatHero::update() {
  Hero::update();
  if (is(IS_STANDING_HOLE_STATE)) idle();
  // The count goes up only while she walks in the hole, so she is held for nine of those updates
  // and may move in the tenth.
  if (is(IS_TURNING_HOLE_STATE, IS_TURNING_WALKING_HOLE_STATE))
    turn();
  else if (is(IS_WALKING_HOLE_STATE) && ++walk_hole_counter1 < 10)
    xVel = 0;

  const bool isInside = level.levelData->getTileValueAt(getTileX(8), getTileY(8)) == TileCode::smallPassage;
  if (is(IS_WALKING_HOLE_STATE, IS_STANDING_HOLE_STATE, IS_TURNING_HOLE_STATE,
         IS_TURNING_WALKING_HOLE_STATE)) {
    if (!isInside) stateMachine.performAction(OUTSIDE_HOLE_ACTION);
  } else if (isInside) {
    // As long as no rule takes her in, this repeats in each update inside the passage, so the
    // count is 0 when she enters.
    walk_hole_counter1 = 0;
    stateMachine.performAction(INSIDE_HOLE_ACTION);
  }
}
