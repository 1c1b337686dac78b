/*
 * Sets up figures that stay in one state from the constructor on: a diary, a sleeping cat and a
 * crying acorn. Where there is a sound or a tear to show, update adds it after the base call.
 */
#include "entities/npcs/townsfolk/StillNPCs.h"

#include "entities/npcs/Lines.h"
#include "sprites/cats/CatSprites.h"
#include "sprites/npcs/TownsfolkSprites.h"

// A clip number of BigCatHeroSprite, so it has to change along with the clips there.
static constexpr int kBigCatSleeps = 16;

DiaryNPC::DiaryNPC(Level& level, double x, double y, int direction, int stringId)
    : NPC(level, x, y, direction, stringId) {
  lines = "npc_diary_{1..2}"_text;
  appear(std::make_unique<DiaryNPCSprite>(), Utils::topWorld);
}

BigCatNPC::BigCatNPC(Level& level, double x, double y, int direction, int stringId)
    : NPC(level, x, y, direction, stringId) {
  lines = Lines::acorn;
  addStates({}, {{IS_SLEEPING_STATE, [this] { playClip(kBigCatSleeps); }}});
  appear(std::make_unique<BigCatHeroSprite>());
  // Entering the state plays a clip, so both the state and the sprite have to be in place first.
  stateMachine.setState(IS_SLEEPING_STATE);
}

void BigCatNPC::update() {
  NPC::update();
  snore({0, -2}, LEFT);
}

SmallAcornBalloonNPC::SmallAcornBalloonNPC(Level& level, double x, double y, int direction, int stringId)
    : NPC(level, x, y, direction, stringId) {
  lines = Lines::acorn;
  appear(std::make_unique<SmallAcornBalloonNPCSprite>());
  stateMachine.setState(IS_CRYING_STATE);
}

void SmallAcornBalloonNPC::update() {
  NPC::update();
  weep({8, 40}, 8);
}
