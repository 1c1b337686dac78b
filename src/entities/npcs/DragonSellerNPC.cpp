/*
 * Adds a cutscene state and a burnt state to the ordinary townsfolk behaviour. The first list
 * gives the transitions, the second what runs on entering a state.
 */
#include "entities/npcs/DragonSellerNPC.h"

#include "entities/npcs/Lines.h"
#include "levels/Level.h"
#include "sprites/npcs/StoryFolkSprites.h"

using SellerLook = DragonSellerNPCSprite;

DragonSellerNPC::DragonSellerNPC(Level& level, double x, double y, int direction, int stringId)
    : TownsfolkNPC(level, x, y, direction, stringId, std::make_unique<SellerLook>(), Lines::dragonSeller) {
  addStates(
      {{IS_CUTSCENE_STATE, END_ACTION, IS_STANDING_STATE}, {IS_STANDING_STATE, DUST_ACTION, IS_DUST_STATE}},
      {{IS_CUTSCENE_STATE, [this] { playClip(SellerLook::stand); }},
       {IS_DUST_STATE, [this] { playClip(SellerLook::dust), counter1 = 0; }}});
}

void DragonSellerNPC::update() {
  TownsfolkNPC::update();
  if (is(IS_CUTSCENE_STATE)) blink();
  if (is(IS_DUST_STATE) && ++counter1 > 0) {
    // The first puff comes at once, as the counter starts at 0. A roll of 3 then sets it to -90,
    // so the next comes 91 updates later.
    counter1 = -30 * roll(2, 4);
    puffSmoke(*level.topParticlesManager, true);
  }
}

void DragonSellerNPC::setScared() { playClip(SellerLook::scared); }
