#include "levels/cutscenes/world1/ShopIntroCutscene.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/npcs/NPCsManager.h"
#include "entities/npcs/townsfolk/ShopTomoNPC.h"
#include "game_utils/Story.h"
#include "interfaces/Hud.h"
#include "interfaces/SoundHud.h"

static constexpr int kBlinks = 4, kHalfBlink = 11, kSpotlightFrames = 181;

void ShopIntroCutscene::initState() {
  StoryCutscene::initState();
  spotlight_.emplace(std::make_unique<BigDarkCircleSprite>(), Utils::IS_IPHONE_X ? 2 : 1);
}

void ShopIntroCutscene::update() {
  hero.xPos = kHeroX, hero.xVel = 0;
  StoryCutscene::update();
  spotlight_->update();
}

Script ShopIntroCutscene::play() {
  const Entity& redTomo = *level.npcsManager->last<ShopTomoNPC>();
  SoundHud& buttons = *level.soundHud;
  Button& pocket = buttons.catButtonPanel.slotButton;

  co_await frames(15);
  hero.setEmotionParticle(Entity::EMOTION_SHOCKED);
  co_await say(redTomo, "shop_cutscene1_0"_text, 15);
  co_await say(redTomo, "shop_cutscene1_2"_text);
  hero.setEmotionParticle(Entity::EMOTION_QUESTION);
  co_await say(hero, "shop_cutscene1_3"_text, 40);
  co_await say(redTomo, "shop_cutscene1_4"_text);
  co_await say(redTomo, "shop_cutscene1_5"_text);

  level.hud->endCutscene();
  buttons.HAS_SLOT = true;
  buttons.catButtonPanel.showSlotButton();
  buttons.showCatButton();
  pocket.visible = true;
  spotlight_->fadeIn();
  for (int blink = 0; blink < kBlinks; ++blink) {
    co_await frames(kHalfBlink);
    pocket.visible = false;
    co_await frames(kHalfBlink);
    pocket.visible = true;
    SoundSystem::PlaySound("blip");
  }
  co_await frames(kSpotlightFrames - kBlinks * 2 * kHalfBlink);
  level.hud->startCutscene();
  buttons.hideCatButton();
  spotlight_->fadeOut();

  co_await say(redTomo, "shop_cutscene1_6"_text);
  co_await say(redTomo, "shop_cutscene1_7"_text);
  Utils::ShopOn = true;
  co_await until([] { return !Utils::ShopOn; });
  co_await say(redTomo, "shop_cutscene1_8"_text, 20);
}

void ShopIntroCutscene::overState() {
  StoryCutscene::overState();
  SoundSystem::PlayMusic("city");
  setStoryFlag(Story::shop);
}

void ShopIntroCutscene::destroy() {
  spotlight_.reset();
  StoryCutscene::destroy();
}
