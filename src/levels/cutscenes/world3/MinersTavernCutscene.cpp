/*
 * Plays the refusal at the tavern's door: the hero is halted, hears two lines and is walked off
 * again. No story flag is set, so the scene can be played again.
 */
#include "levels/cutscenes/world3/MinersTavernCutscene.h"

#include "entities/npcs/MoleNPCs.h"

static constexpr double kSentBackTo = 272;

void MinersTavernCutscene::initState() {
  StoryCutscene::initState();
  brownMole = level.npcsManager->last<BrownMoleNPC>();
  if (brownMole->dialog) brownMole->heroInteractionEnd();  // he was speaking to it
}

Script MinersTavernCutscene::play() {
  co_await haltHeroAt(kHeroX, Entity::LEFT);
  brownMole->setEmotionParticle(Entity::EMOTION_SHOCKED);
  co_await say(*brownMole, "world3_cutscene_6_1"_text);
  brownMole->setEmotionParticle(Entity::EMOTION_SHOCKED);
  co_await say(*brownMole, "world3_cutscene_6_2"_text);
  // This ends 32 pixels to the right of kHeroX, away from where the scene begins.
  co_await walkHeroTo(kSentBackTo);
}

// He would turn after the cat.
void MinersTavernCutscene::update() {
  StoryCutscene::update();
  brownMole->DIRECTION = Entity::RIGHT;
}
