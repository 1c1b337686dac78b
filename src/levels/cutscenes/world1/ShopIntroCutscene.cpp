/*
 * Runs the shopkeeper's first talk, with a pause to point out the new slot button and another to
 * let the player use the shop. The hero is pinned to one spot all the while, and the script gives
 * way to the shop through a shared flag in Utils.
 */
#include "levels/cutscenes/world1/ShopIntroCutscene.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/npcs/NPCsManager.h"
#include "entities/npcs/townsfolk/ShopTomoNPC.h"
#include "interfaces/Hud.h"
#include "interfaces/SoundHud.h"

void ShopIntroCutscene::initState() {
  StoryCutscene::initState();
  spotlight.emplace(std::make_unique<BigDarkCircleSprite>(), Utils::IS_IPHONE_X ? 2 : 1);
}

void ShopIntroCutscene::update() {
  // Reset before the base update in each frame, so no leftover speed can carry the hero off.
  hero->xPos = kHeroX, hero->xVel = 0;
  SpotlightCutscene::update();
}

Script ShopIntroCutscene::play() {
  const Entity& redTomo = *level.npcsManager->last<ShopTomoNPC>();
  SoundHud& buttons = *level.soundHud;

  co_await frames(15);
  hero->setEmotionParticle(Entity::EMOTION_SHOCKED);
  co_await say(redTomo, "shop_cutscene1_0"_text, 15);
  co_await say(redTomo, "shop_cutscene1_2"_text);
  hero->setEmotionParticle(Entity::EMOTION_QUESTION);
  co_await say(*hero, "shop_cutscene1_3"_text, 40);
  co_await say(redTomo, "shop_cutscene1_4"_text);
  co_await say(redTomo, "shop_cutscene1_5"_text);

  // The HUD leaves its cutscene mode only while the button is pointed out, and returns to it for
  // the rest of the talk.
  level.hud->endCutscene();
  buttons.HAS_SLOT = true;
  buttons.catButtonPanel.showSlotButton();
  buttons.showCatButton();
  co_await pointOut(buttons.catButtonPanel.slotButton, "arrowKeyDown"_hud, 181);
  level.hud->startCutscene();
  buttons.hideCatButton();
  spotlight->fadeOut();

  co_await say(redTomo, "shop_cutscene1_6"_text);
  co_await say(redTomo, "shop_cutscene1_7"_text);
  Utils::ShopOn = true;
  // The script sleeps here until the flag is cleared elsewhere.
  co_await until([] { return !Utils::ShopOn; });
  co_await say(redTomo, "shop_cutscene1_8"_text, 20);
}

void ShopIntroCutscene::overState() {
  StoryCutscene::overState();
  SoundSystem::PlayMusic("city");
  Story::set(Story::shop);
}
