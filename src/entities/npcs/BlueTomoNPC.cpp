/*
 * Lets the flute player offer his tune as a question, and starts the cutscene only if the answer
 * finds enough coins.
 */
#include "entities/npcs/BlueTomoNPC.h"

#include "game_utils/LevelItems.h"
#include "levels/Level.h"
#include "levels/cutscenes/world2/BlueTomoDesertCutscene.h"
#include "sprites/npcs/StoryFolkSprites.h"

// These serve both as string ids and as line numbers; a visitor with another id gets the ordinary
// talk.
enum { kOffer = 1, kPractises = 3 };  // lines

BlueTomoNPC::BlueTomoNPC(Level& level, double x, double y, int direction, int stringId)
    : NPC(level, x, y, direction, stringId) {
  lines = "npc_blue_tomo_{1..3}"_text;
  appear(std::make_unique<BlueTomoNPCSprite>());
}

void BlueTomoNPC::standingAnimation() { holdClip(NPCSprite::stand); }

void BlueTomoNPC::heroInteractionStart() {
  if (stringId == kOffer)
    ask((*lines)(kOffer), [this] { play(); });
  else
    NPC::heroInteractionStart();
}

// The coins are counted on the answer, not when the question is put.
void BlueTomoNPC::play() {
  if (Utils::Slot.playerInventory[LevelItems::ITEM_COIN] >= BlueTomoDesertCutscene::kPrice)
    level.startCutscene<BlueTomoDesertCutscene>();
  else  // the shop has been quicker
    NPC::say((*lines)(kPractises));
}
