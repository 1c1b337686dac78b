#include "entities/npcs/MoleNPCs.h"

#include "levels/RoomIds.h"
#include "sprites/npcs/StoryFolkSprites.h"

static constexpr TextName kLines = "npc_mole_{1..5}"_text;

BrownMoleNPC::BrownMoleNPC(Level& level, double x, double y, int direction, int stringId)
    : TownsfolkNPC(level, x, y, direction, stringId, std::make_unique<BrownMoleNPCSprite>(), kLines) {}

GreyMoleNPC::GreyMoleNPC(Level& level, double x, double y, int direction, int stringId)
    : TownsfolkNPC(level, x, y, direction, stringId, std::make_unique<GreyMoleNPCSprite>(), kLines),
      IS_BACK_WORLD(isInRoom(RoomIds::LEVEL_3_5_6)) {
  if (IS_BACK_WORLD) Utils::backWorld->addChild(*sprite);
}

void GreyMoleNPC::updateStanding() {
  blink();
  if (IS_BACK_WORLD)
    Utils::backWorld->setChildIndex(*sprite, 0);
  else
    lookAround();
}
