#include "levels/cutscenes/world1/AmyCutscene1.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/npcs/NPCsManager.h"
#include "entities/npcs/cats/CatNPCs.h"
#include "game_utils/Cat.h"

namespace {
constexpr double kBeforeAmy = 408;
}

void AmyCutscene1::initState() {
  StoryCutscene::initState();
  SoundSystem::PlayMusic("silly");
  holdHero();
}

Script AmyCutscene1::play() {
  AmyCatNPC& amy = *level.npcsManager->last<AmyCatNPC>();

  co_await until([&] { return holdHero(); });
  if (Cat::played() == Cat::grey) {
    co_await walkHeroTo(kBeforeAmy);
  } else {
    otherCat = &makeDouble<AlexCatNPC>(hero->xPos, hero->yPos, Entity::RIGHT);
    hero->onTop();
    co_await walkTo(*otherCat, kBeforeAmy);
  }
  Entity& alex = otherCat ? static_cast<Entity&>(*otherCat) : *hero;

  co_await frames(16);
  alex.setEmotionParticle(Entity::EMOTION_SHOCKED);
  co_await say(amy, "amy_custscene_1"_text);
  co_await say(amy, "amy_custscene_2"_text);
  amy.setEmotionParticle(Entity::EMOTION_SHOCKED);
  co_await say(alex, "amy_custscene_3"_text);
  co_await say(amy, "amy_custscene_4"_text, 30);
  co_await say(amy, "amy_custscene_5"_text);
  SoundSystem::PlaySound("cat_grey");
  co_await say(alex, "amy_custscene_6"_text);
  if (otherCat) co_await walkHeroTo(kBeforeAmy);
}

bool AmyCutscene1::holdHero() {
  hero->xPos = kBeginsAt, hero->xVel = 0;
  return hero->is(IS_STANDING_STATE);
}

void AmyCutscene1::overState() {
  StoryCutscene::overState();
  SoundSystem::PlayMusic("neko_house");
  if (otherCat) otherCat->dead = true;
  Story::set(Story::lostKittens, 2);
}
