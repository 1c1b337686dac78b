#include "entities/npcs/MoleNPCs.h"

#include "game_utils/Cat.h"
#include "levels/RoomIds.h"
#include "sprites/npcs/StoryFolkSprites.h"

static constexpr TextName kLines = "npc_mole_{1..5}"_text;
static constexpr int kAsksIn = 5;

BrownMoleNPC::BrownMoleNPC(Level& level, double x, double y, int direction, int stringId)
    : TownsfolkNPC(level, x, y, direction, stringId, std::make_unique<BrownMoleNPCSprite>(), kLines) {}

bool BrownMoleNPC::isInteractionAllowed() const {
  return TownsfolkNPC::isInteractionAllowed() && (stringId != kAsksIn || Cat::played() == Cat::dark);
}

GreyMoleNPC::GreyMoleNPC(Level& level, double x, double y, int direction, int stringId)
    : TownsfolkNPC(level, x, y, direction, stringId, std::make_unique<GreyMoleNPCSprite>(), kLines) {
  if (RoomIds::current() == RoomIds::LEVEL_3_5_6) stayBehind();
}
