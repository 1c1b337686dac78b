/*
 * Lets sleepers snore until WOKE_UP is set, and gives two of them a light that follows their
 * sprite. The flag only silences the snoring and, for one, unlocks his words; a change of clip
 * needs an action on the state machine.
 */
#include "entities/npcs/townsfolk/SleeperNPCs.h"

#include "game_utils/LevelItems.h"
#include "game_utils/Story.h"
#include "interfaces/SoundHud.h"
#include "levels/Level.h"
#include "levels/backgrounds/DarkManager.h"
#include "levels/cutscenes/world2/GreyTomoFluteCutscene.h"
#include "sprites/npcs/TownsfolkSprites.h"

LitSleeperNPC::LitSleeperNPC(Level& level, double x, double y, int direction, int stringId,
                             std::unique_ptr<GameSprite> look)
    : NPC(level, x, y, direction, stringId), light(std::make_unique<DarkSmallSpotCollisionSprite>()) {
  appear(std::move(look));
  light->gotoAndStop(2);
  level.darkManager->maskContainer.addChild(*light);
}

void LitSleeperNPC::destroy() {
  // The light hangs in the mask container of the darkness and not on the sprite, so it has to be
  // taken away separately.
  light->destroy();
  NPC::destroy();
}

void LitSleeperNPC::update() {
  NPC::update();
  if (!WOKE_UP) snore({0, -2}, LEFT);
}

void LitSleeperNPC::updateScreenPosition(const ScreenCamera& camera) {
  NPC::updateScreenPosition(camera);
  // Reads the sprite's position after the base call has updated it; the other way round the light
  // would trail behind.
  light->moveTo(sprite->x + 8, sprite->y + 8);
  light->updateScreenPosition();
}

GreySleepingTomoNPC::GreySleepingTomoNPC(Level& level, double x, double y, int direction, int stringId)
    : LitSleeperNPC(level, x, y, direction, stringId, std::make_unique<SleepingGreyTomoNPCSprite>()) {}

void GreySleepingTomoNPC::heroInteractionStart() {
  if (LevelItems::IsEquipped(LevelItems::ITEM_FLUTE))
    level.startCutscene<GreyTomoFluteCutscene>();
  else
    level.soundHud->showHint(LevelItems::ITEM_FLUTE);
}

BaburoNPC::BaburoNPC(Level& level, double x, double y, int direction, int stringId)
    : LitSleeperNPC(level, x, y, direction, stringId, std::make_unique<BaburoNPCSprite>()) {
  // Overrides the default of false once the base is built, so after an earlier waking he is silent
  // from the first update and ready to talk.
  WOKE_UP = Story::get(Story::baburoWoken) == 1;
}

void BaburoNPC::heroInteractionStart() {
  if (WOKE_UP) say("world3_cutscene_8_17"_text);
}

DraculaNPC::DraculaNPC(Level& level, double x, double y, int direction, int stringId)
    : NPC(level, x, y, direction, stringId) {
  // The same action moves him on twice: the first END_ACTION makes him stand, the second makes him
  // disappear. No row leads back.
  addStates({{IS_SLEEPING_STATE, END_ACTION, IS_STANDING_STATE},
             {IS_STANDING_STATE, END_ACTION, IS_DISAPPEAR_STATE}},
            {{IS_SLEEPING_STATE, [this] { playClip(DraculaNPCSprite::sleep); }},
             {IS_DISAPPEAR_STATE, [this] { playClip(DraculaNPCSprite::disappear); }}});
  appear(std::make_unique<DraculaNPCSprite>());
  // WOKE_UP got its value from DRACULA_GONE before this body ran, so if he has gone already he
  // starts in the last state.
  stateMachine.setState(WOKE_UP ? IS_DISAPPEAR_STATE : IS_SLEEPING_STATE);
}

void DraculaNPC::update() {
  NPC::update();
  if (is(IS_SLEEPING_STATE) && !WOKE_UP) snore({-2, 24}, LEFT);
}
