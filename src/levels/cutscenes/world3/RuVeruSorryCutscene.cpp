/*
 * Walks the hero up to the struck cat for three lines, then brings the other cat, if one is there,
 * to the hero's place; overState adds a story flag to what the base class does.
 */
#include "levels/cutscenes/world3/RuVeruSorryCutscene.h"

#include "entities/Hero.h"
#include "entities/npcs/cats/RuVeruCatNPC.h"

static constexpr double kBesideHim = 624;

Script RuVeruSorryCutscene::play() {
  const RuVeruCatNPC& ruVeru = *level.npcsManager->last<RuVeruCatNPC>();

  co_await walkHeroTo(kBesideHim);
  co_await frames(30);
  hero->setEmotionParticle(Entity::EMOTION_WORRIED);
  co_await say(*hero, "world3_cutscene_9_3"_text, 30);
  co_await say(ruVeru, "world3_cutscene_9_4"_text, 60);
  co_await say(ruVeru, "world3_cutscene_9_5"_text);
  if (!otherCat) co_return;
  hero->onTop();
  co_await walkTo(*otherCat, hero->xPos);
}

void RuVeruSorryCutscene::overState() {
  GreyCatLeadsCutscene::overState();
  Story::set(Story::bigCatSorry);
}
