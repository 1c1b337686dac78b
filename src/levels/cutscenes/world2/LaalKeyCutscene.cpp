/*
 * Holds the hero before Laal, plays their talk and offers a KeyItem as the reward. holdHero() runs
 * in initState() and again before each base update, so the hero neither slides nor turns away
 * while they speak. overState() moves the quest on to keyGiven and gives Laal another stringId.
 */
#include "levels/cutscenes/world2/LaalKeyCutscene.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/npcs/NPCsManager.h"
#include "entities/npcs/WalkingFolkNPCs.h"
#include "levels/items/ItemsManager.h"
#include "levels/items/SpecialItems.h"

static constexpr Point kOverTheTable{280, 112};
static constexpr int kKeySlot = 1, kLaalsAdvice = 2;

void LaalKeyCutscene::initState() {
  StoryCutscene::initState();
  holdHero();
}

void LaalKeyCutscene::update() {
  holdHero();
  StoryCutscene::update();
}

void LaalKeyCutscene::holdHero() { hero->xPos = kHeroX, hero->xVel = 0, hero->DIRECTION = Entity::RIGHT; }

Script LaalKeyCutscene::play() {
  Entity& laal = *level.npcsManager->last<LaalNPC>();

  co_await frames(31);
  SoundSystem::PlaySound("laal_voice_1");
  co_await say(laal, "world2_cutscene_7_1"_text);
  co_await frames(91);
  co_await say(*hero, "world2_cutscene_7_2"_text);
  co_await frames(16);
  laal.setEmotionParticle(Entity::EMOTION_QUESTION);
  co_await frames(31);
  co_await say(*hero, "world2_cutscene_7_3"_text);
  co_await say(laal, "world2_cutscene_7_4"_text);
  SoundSystem::PlaySound("laal_voice_2");
  co_await say(laal, "world2_cutscene_7_5"_text);
  // The key comes only after the last line, and the scene then holds for 31 frames more.
  level.itemsManager->offerReward(level.make<KeyItem>(kOverTheTable.x, kOverTheTable.y, kKeySlot));
  co_await frames(31);
}

void LaalKeyCutscene::overState() {
  StoryCutscene::overState();
  level.npcsManager->last<LaalNPC>()->stringId = kLaalsAdvice;
  Story::set(Story::townQuest, Story::keyGiven);
}
