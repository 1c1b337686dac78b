/*
 * Switches a figure between standing and cleaning. standingAnimation and the entry of
 * IS_CLEANING_STATE each load counter1, and updateState counts it down and fires the action that
 * leads to the other state. The base updateState is not called from here, so whatever he does
 * while waiting has to be written in this override.
 */
#include "entities/npcs/townsfolk/BartenderNPC.h"

#include "entities/particles/ParticlesManager.h"
#include "levels/Level.h"
#include "sprites/npcs/TownsfolkSprites.h"

BartenderNPC::BartenderNPC(Level& level, double x, double y, int direction, int stringId)
    : TownsfolkNPC(level, x, y, direction, stringId, std::make_unique<BartenderNPCSprite>(),
                   "npc_bartender_{1..1}"_text, {.balloon = {2, -14}}) {
  aabb = {-32, 0, 80, 16};
  outerAABB = {-48, -16, 112, 32};
  Utils::backWorld->addChild(*sprite);  // before the shelves, behind the bar
  addStates(
      {{IS_STANDING_STATE, CLEAN_ACTION, IS_CLEANING_STATE},
       {IS_CLEANING_STATE, END_ACTION, IS_STANDING_STATE}},
      {{IS_CLEANING_STATE, [this] { playClip(BartenderNPCSprite::clean), counter1 = roll(1, 2) * 60; }}});
  stateMachine.setState(IS_STANDING_STATE);
}

void BartenderNPC::standingAnimation() {
  playClip(NPCSprite::stand);
  counter1 = roll(2, 5) * 60;
}

void BartenderNPC::updateState() {
  if (is(IS_STANDING_STATE)) blink(1, 2);
  // Compares before it decrements: a roll of 2 loads 120, and the action fires on the 122nd
  // update, when counter1 stands at -1.
  if (counter1-- < 0) stateMachine.performAction(is(IS_STANDING_STATE) ? CLEAN_ACTION : END_ACTION);
}

void BartenderNPC::setEmotionParticle(int kind) {
  ParticlesManager& particles = *level.particlesManager;
  if (kind == EMOTION_WORRIED)
    particles.pushParticle(WorriedParticleSprite, DIRECTION == LEFT ? 7 : 1, 2).entity = this;
  else if (kind == EMOTION_QUESTION)
    particles.pushParticle(QuestionMarkParticleSprite, 5, -5).entity = this;  // without a sound
  else
    TownsfolkNPC::setEmotionParticle(kind);
}
