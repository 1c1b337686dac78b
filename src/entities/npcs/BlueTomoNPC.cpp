#include "entities/npcs/BlueTomoNPC.h"

#include "levels/Level.h"
#include "levels/cutscenes/world2/BlueTomoDesertCutscene.h"
#include "sprites/npcs/StoryFolkSprites.h"

static constexpr int kOffer = 1;

BlueTomoNPC::BlueTomoNPC(Level& level, double x, double y, int direction, int stringId)
    : NPC(level, x, y, direction, stringId) {
  lines = "npc_blue_tomo_{1..3}"_text;
  appear(std::make_unique<BlueTomoNPCSprite>());
}

void BlueTomoNPC::standingAnimation() { holdClip(NPCSprite::stand); }

void BlueTomoNPC::heroInteractionStart() {
  if (stringId == kOffer)
    ask((*lines)(kOffer), [this] { level.startCutscene<BlueTomoDesertCutscene>(); });
  else
    NPC::heroInteractionStart();
}
