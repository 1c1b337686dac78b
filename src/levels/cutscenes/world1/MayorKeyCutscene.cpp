#include "levels/cutscenes/world1/MayorKeyCutscene.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/npcs/NPCsManager.h"
#include "entities/npcs/cats/CatNPCs.h"
#include "entities/npcs/cats/RuVeruCatNPC.h"
#include "entities/npcs/townsfolk/TownNPCs.h"
#include "game_utils/Story.h"
#include "interfaces/Hud.h"
#include "levels/collisions/CollisionsManager.h"
#include "levels/collisions/CutsceneYellowPlatformCollision.h"
#include "levels/items/ItemsManager.h"
#include "levels/items/SpecialItems.h"

static constexpr double kAlexX = 184, kRuVeruX = 216, kKeyX = 280;
static constexpr int kKeySlot = 1;

Item& MayorKeyCutscene::createKeyItem(Level& level, double y) {
  auto& key = level.make<KeyItem>(kKeyX, y, kKeySlot);
  key.level_index = ItemsManager::rewardSlot();
  level.itemsManager->add(key);
  key.onTop();
  return key;
}

void MayorKeyCutscene::initState() {
  StoryCutscene::initState();
  heroNPC = &makeDouble(hero.xPos - 12, hero.yPos, Entity::RIGHT);
  ruVeruNPC = &level.npcsManager->add<RuVeruCatNPC>(hero.xPos + 12, hero.yPos, Entity::RIGHT);
  yellowPlatform = level.collisionsManager->collisions.find<CutsceneYellowPlatformCollision>();
  yellowPlatform->yPos = level.camera->yPos() + level.camera->HEIGHT + 32;
  level.hud->showDarkFade(0);
}

void MayorKeyCutscene::ride() {
  for (Entity* cat : {static_cast<Entity*>(heroNPC), ruVeruNPC})
    cat->yPos = yellowPlatform->yPos - cat->HEIGHT, cat->yVel = 0;
}

Script MayorKeyCutscene::play() {
  Entity &alex = *heroNPC, &ruVeru = *ruVeruNPC, &mayor = *level.npcsManager->last<MayorNPC>();

  level.hud->hideDarkFade(60);
  ride();
  co_await frames(121);
  co_await until([&] {
    yellowPlatform->yPos = std::max(yellowPlatform->yPos - 1, yellowPlatform->originalYPos);
    ride();
    return yellowPlatform->yPos == yellowPlatform->originalYPos;
  });
  mayor.setEmotionParticle(Entity::EMOTION_SHOCKED);
  for (Entity* cat : {&alex, &ruVeru})
    cat->stateMachine.setState(IS_WALKING_STATE), cat->gravity_friction = 0;
  co_await until([&] {
    ride();
    const bool isAlexThere = stopsAt(alex, kAlexX);
    return stopsAt(ruVeru, kRuVeruX) && isAlexThere;
  });

  co_await say(ruVeru, "intro_cutscene_7_1"_text);
  SoundSystem::PlaySound("mayor");
  mayor.stateMachine.setState(IS_CRYING_STATE);
  co_await say(mayor, "intro_cutscene_7_2"_text);
  co_await frames(29);
  for (Entity* cat : {&alex, &ruVeru}) cat->setEmotionParticle(Entity::EMOTION_WORRIED);
  co_await frames(30);
  heroNPC->hop();
  co_await say(alex, "intro_cutscene_7_3"_text);
  mayor.stateMachine.setState(IS_STANDING_STATE);
  mayor.setEmotionParticle(Entity::EMOTION_SHOCKED);
  co_await say(mayor, "intro_cutscene_7_4"_text);
  co_await say(mayor, "intro_cutscene_7_5"_text, 10);
  co_await say(mayor, "intro_cutscene_7_6"_text, 30);
  createKeyItem(level, 88).stateMachine.setState(IS_BONUS_STATE);
  co_await say(mayor, "intro_cutscene_7_7"_text, 90);

  // The other cat walks into the one that is played.
  const bool isGreyPlayed = Utils::Slot.gameVariables[GameSlot::VARIABLE_CAT] == 0;
  Entity &stays = isGreyPlayed ? alex : ruVeru, &joins = isGreyPlayed ? ruVeru : alex;
  stays.onTop();
  if (isGreyPlayed) ruVeru.stateMachine.performAction(CHANGE_DIR_ACTION);
  co_await untilState(joins, IS_STANDING_STATE);
  co_await walkTo(joins, stays.xPos);
  joins.sprite->visible = false;
  co_await nextFrame();
}

void MayorKeyCutscene::overState() {
  level.levelStart();  // this scene took the place of the room's intro
  StoryCutscene::overState();
  hero.xPos = heroNPC->xPos, hero.yPos = heroNPC->yPos;
  hero.sprite->visible = true;
  heroNPC->dead = ruVeruNPC->dead = true;
  setStoryFlag(Story::mayorsKey);
}
