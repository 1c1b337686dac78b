/*
 * Lets doubles of the cats act before the locked mine while the real hero waits hidden at 736. The
 * big cat tries the lock, turns, speaks and comes back, and overState() passes control back from
 * the other double.
 */
#include "levels/cutscenes/world3/DoorLockedAncientMineCutscene.h"

#include "entities/Hero.h"
#include "entities/npcs/cats/CatNPCs.h"
#include "entities/npcs/cats/KuroCatNPC.h"
#include "entities/npcs/cats/RuVeruCatNPC.h"
#include "game_utils/Cat.h"

static constexpr double kAtTheLock = 784;

void DoorLockedAncientMineCutscene::initState() {
  StoryCutscene::initState();
  hideHero();
  hero->xPos = kHeroX;
  makeRuVeru(kHeroX, hero->yPos, Entity::RIGHT);
  // The big cat is in the scene in any case, so when he is the one played, the grey cat takes the
  // other part.
  switch (Cat::played()) {
    case Cat::grey:
    case Cat::big: otherCatNPC = &makeDouble<AlexCatNPC>(kHeroX, hero->yPos, Entity::RIGHT); break;
    case Cat::water: otherCatNPC = &makeDouble<ShinjiCatNPC>(kHeroX, hero->yPos, Entity::RIGHT); break;
    default: otherCatNPC = &makeDouble<KuroCatNPC>(kHeroX, hero->yPos, Entity::RIGHT);
  }
  if (Cat::played() == Cat::big) ruVeruNPC->onTop();
}

void DoorLockedAncientMineCutscene::update() {
  // The hero is put back before the base update, so that no leftover speed carries it from where
  // the doubles began.
  hero->xPos = kHeroX, hero->xVel = 0;
  StoryCutscene::update();
}

Script DoorLockedAncientMineCutscene::play() {
  RuVeruCatNPC& ruVeru = *ruVeruNPC;

  co_await walkTo(ruVeru, kAtTheLock);
  ruVeru.setEmotionParticle(Entity::EMOTION_SHOCKED);
  co_await frames(31);
  turn(ruVeru);
  co_await untilState(ruVeru, IS_STANDING_STATE);
  co_await say(ruVeru, "world3_cutscene_7_1"_text);
  co_await say(*otherCatNPC, "world3_cutscene_7_2"_text, 15);
  turn(*otherCatNPC);
  co_await walkTo(ruVeru, kHeroX);
}

void DoorLockedAncientMineCutscene::overState() {
  StoryCutscene::overState();
  // The hero takes over from the double before it is removed, so that one cat replaces the other
  // in place.
  takeOverFrom(*otherCatNPC, Entity::LEFT);
  otherCatNPC->dead = true;
}
