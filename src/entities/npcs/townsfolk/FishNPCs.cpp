/*
 * Moves a small fish between the ends of its path at a speed drawn anew for each stretch, and
 * gives a grey one a boast whose number is made up on the spot.
 */
#include "entities/npcs/townsfolk/FishNPCs.h"

#include "entities/npcs/Lines.h"
#include "game_utils/Chance.h"
#include "sprites/npcs/TownsfolkSprites.h"

SmallFishNPC::SmallFishNPC(Level& level, double x, double y, int direction, int stringId, int colour)
    : TownsfolkNPC(level, x, y, direction, stringId, std::make_unique<SmallFishNPCSprite>(colour),
                   Lines::fish, {.pace = 1, .talksOnTheWay = true}) {
  if (hasPath()) stateMachine.setState(IS_WALKING_STATE);
}

void SmallFishNPC::walkingAnimation() {
  TownsfolkNPC::walkingAnimation();
  // Scales the speed that the base call leaves, so that call has to come first. 1.5 fills two of
  // the four places.
  speed *= Chance::oneOf({1.0, 1.5, 1.5, 2.0});
}

void SmallFishNPC::updateWalking() {
  if (followPath()) stateMachine.performAction(CHANGE_DIR_ACTION);
}

GreyFishNPC::GreyFishNPC(Level& level, double x, double y, int direction, int stringId)
    : TownsfolkNPC(level, x, y, direction, stringId, std::make_unique<GreyFishNPCSprite>(), {}) {}

std::string GreyFishNPC::boast() {
  std::string text = "npc_fish_2"_text;
  const int factor = Utils::Lang == "_en" ? 50 : Utils::Lang == "_it" ? 1 : 0;
  // Only the first x is replaced, so no word before the number may contain one. English gets 250
  // to 400, Italian 5 to 8.
  if (const size_t x = text.find('x'); factor && x != std::string::npos)
    text.replace(x, 1, std::to_string(roll(5, 8) * factor));
  return text;
}
