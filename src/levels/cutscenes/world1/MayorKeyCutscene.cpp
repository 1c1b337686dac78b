/*
 * Plays the arrival of two cats on a lift, their talk with the mayor, and the handing over of a
 * key. The lift and the cats start below the view, and the script then moves the platform itself
 * and sets the cats back on it after each step. At the end the cat that is not played walks into
 * the other and vanishes, so that the hero can take over from one spot.
 */
#include "levels/cutscenes/world1/MayorKeyCutscene.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/npcs/NPCsManager.h"
#include "entities/npcs/cats/CatNPCs.h"
#include "entities/npcs/cats/RuVeruCatNPC.h"
#include "entities/npcs/townsfolk/TownNPCs.h"
#include "game_utils/Cat.h"
#include "interfaces/Hud.h"
#include "levels/collisions/CollisionsManager.h"
#include "levels/collisions/CutsceneYellowPlatformCollision.h"
#include "levels/items/ItemsManager.h"
#include "levels/items/SpecialItems.h"

static constexpr double kAlexX = 184, kRuVeruX = 216, kKeyX = 280;
static constexpr int kKeySlot = 1;

Item& MayorKeyCutscene::createKeyItem(Level& level, double y) {
  auto& key = level.make<KeyItem>(kKeyX, y, kKeySlot);
  level.itemsManager->leaveReward(key);
  return key;
}

void MayorKeyCutscene::initState() {
  StoryCutscene::initState();
  makeAlex(hero->xPos - 12, hero->yPos, Entity::RIGHT);
  makeRuVeru(hero->xPos + 12, hero->yPos, Entity::RIGHT);
  yellowPlatform = level.collisionsManager->collisions.find<CutsceneYellowPlatformCollision>();
  // It starts 32 below the lower edge of the view, out of sight until the script raises it.
  yellowPlatform->yPos = level.camera->yPos() + level.camera->HEIGHT + 32;
  level.hud->showDarkFade(0);
}

void MayorKeyCutscene::ride() {
  // The fall speed is cleared as well, or it could pull the cats off the height just set.
  for (Entity* cat : std::array<Entity*, 2>{heroNPC, ruVeruNPC})
    cat->yPos = yellowPlatform->yPos - cat->HEIGHT, cat->yVel = 0;
}

Script MayorKeyCutscene::play() {
  Entity &alex = *heroNPC, &ruVeru = *ruVeruNPC, &mayor = *level.npcsManager->last<MayorNPC>();

  level.hud->hideDarkFade(60);
  ride();
  co_await frames(121);
  co_await until([&] {
    // Smaller y is higher. The clamp makes the last step land exactly on the original height,
    // which the equality test below relies on.
    yellowPlatform->yPos = std::max(yellowPlatform->yPos - 1, yellowPlatform->originalYPos);
    ride();
    return yellowPlatform->yPos == yellowPlatform->originalYPos;
  });
  mayor.setEmotionParticle(Entity::EMOTION_SHOCKED);
  const Script::Wait alexWalks = walkTo(alex, kAlexX), ruVeruWalks = walkTo(ruVeru, kRuVeruX);
  alex.gravity_friction = ruVeru.gravity_friction = 0;  // only the hero is carried by lifts
  co_await until([&] {
    ride();
    // Asked before the return, so that both walks are polled in each frame; a plain && would skip
    // the second while the first goes on.
    const bool isAlexThere = alexWalks.isOver();
    return ruVeruWalks.isOver() && isAlexThere;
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
  const bool isGreyPlayed = Cat::played() == Cat::grey;
  Entity &stays = isGreyPlayed ? alex : ruVeru, &joins = isGreyPlayed ? ruVeru : alex;
  stays.onTop();
  if (isGreyPlayed) turn(ruVeru);
  co_await untilState(joins, IS_STANDING_STATE);
  co_await walkTo(joins, stays.xPos);
  joins.sprite->visible = false;
  co_await nextFrame();
}

void MayorKeyCutscene::overState() {
  StoryCutscene::overState();
  // Alex's place serves for either cat: if he was the one to join, he has already walked to where
  // the other stands.
  takeOverFrom(*heroNPC, hero->DIRECTION);
  Story::set(Story::mayorsKey);
}
