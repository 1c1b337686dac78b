#include "entities/npcs/MoleNPCs.h"

#include "levels/RoomIds.h"
#include "sprites/npcs/StoryFolkSprites.h"

static constexpr TextName kLines = "npc_mole_{1..5}"_text;

BrownMoleNPC::BrownMoleNPC(Level& level, double x, double y, int direction, int stringId)
    : TownsfolkNPC(level, x, y, direction, stringId, std::make_unique<BrownMoleNPCSprite>(), kLines) {}

GreyMoleNPC::GreyMoleNPC(Level& level, double x, double y, int direction, int stringId)
    : TownsfolkNPC(level, x, y, direction, stringId, std::make_unique<GreyMoleNPCSprite>(), kLines) {
  if (RoomIds::current() == RoomIds::LEVEL_3_5_6) stayBehind();
}
