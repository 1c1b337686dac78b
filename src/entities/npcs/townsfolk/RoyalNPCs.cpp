/*
 * Sets up a royal who strolls and a child who stands or rides. The child's own updateState handles
 * riding and turning, and passes the rest to the base. Its first line depends on a snowman, which
 * is looked up once and then watched through a pointer.
 */
#include "entities/npcs/townsfolk/RoyalNPCs.h"

#include <utility>

#include "entities/Hero.h"
#include "levels/Level.h"
#include "levels/RoomIds.h"
#include "levels/decorations/BlowableDecorations.h"
#include "levels/decorations/DecorationsManager.h"
#include "sprites/npcs/TownsfolkSprites.h"

namespace {
using Child = ChildRoyalNPCSprite;
constexpr int kSnowmanLine = 1;
constexpr double kOwnSnowmenEnd = 800;  // those further right are somebody else's
}  // namespace

RoyalNPC::RoyalNPC(Level& level, double x, double y, int direction, int stringId)
    : TownsfolkNPC(level, x, y, direction, stringId, std::make_unique<RoyalNPCSprite>(),
                   "npc_royal_{1..4}"_text,
                   {.facesCat = false, .pace = 0.25, .setsOut = true, .balloon = {12, -36}}) {
  if (RoomIds::current() == RoomIds::LEVEL_3_5_2) stayBehind();
}

RoyalChildNPC::RoyalChildNPC(Level& level, double x, double y, int direction, int stringId, int variant)
    : TownsfolkNPC(level, x, y, direction, stringId, std::make_unique<Child>(), "npc_royal_child_{1..2}"_text,
                   {.pace = 0.2}) {
  addStates({{IS_RIDE_WALKING_STATE, CHANGE_DIR_ACTION, IS_RIDE_TURNING_STATE},
             {IS_RIDE_TURNING_STATE, END_ACTION, IS_RIDE_WALKING_STATE}},
            {{IS_RIDE_WALKING_STATE, [this] { playClip(Child::rideWalk), speed = manner.pace; }},
             {IS_RIDE_TURNING_STATE, [this] { playClip(Child::rideTurn); }}});
  if (variant == 1)
    stateMachine.setState(IS_RIDE_WALKING_STATE);
  else
    path_start_x = 0;  // on foot it goes nowhere
}

void RoyalChildNPC::updateState() {
  if (std::exchange(FETCH_SNOWMAN, false) && stringId == kSnowmanLine) fetchSnowman();
  // While it turns on its ride the base update is skipped. While it rides, the base still runs on
  // updates that reach no end of the path.
  if (is(IS_RIDE_TURNING_STATE))
    finishTurn();
  else if (is(IS_RIDE_WALKING_STATE) && hasPath() && followPath())
    stateMachine.performAction(CHANGE_DIR_ACTION);
  else
    TownsfolkNPC::updateState();
}

void RoyalChildNPC::fetchSnowman() {
  // With several snowmen left of 800 the last one wins; one at exactly 800 is ignored. The pointer
  // is kept, so that decoration has to stay in place as long as the child uses it.
  for (const SnowmanDecoration& one : level.decorationsManager->decorations.of<SnowmanDecoration>())
    if (one.xPos < kOwnSnowmenEnd) snowman = &one;
}

bool RoyalChildNPC::isInteractionAllowed() const {
  const bool waits = stringId == kSnowmanLine && snowman && !snowman->isBlown;
  return !waits && !level.hero->is(IS_RUNNING_STATE);
}

void RoyalChildNPC::heroInteractionStart() {
  TownsfolkNPC::heroInteractionStart();
  if (stringId == kSnowmanLine) setAngry();
}

void RoyalChildNPC::setAngry() {
  // A turn waits for its clip to end, and anger never does.
  if (is(IS_TURNING_STATE, IS_RIDE_TURNING_STATE)) {
    // The turn is completed by hand, so that it ends up facing the way it was turning.
    changeDirection();
    stateMachine.performAction(END_ACTION);
  }
  // Comes last, because END_ACTION can enter IS_RIDE_WALKING_STATE, which plays rideWalk and would
  // replace the anger.
  playClip(Child::angry);
}
