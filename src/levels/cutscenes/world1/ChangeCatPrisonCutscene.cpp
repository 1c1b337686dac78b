#include "levels/cutscenes/world1/ChangeCatPrisonCutscene.h"

#include "entities/Hero.h"
#include "entities/npcs/cats/CatNPCs.h"
#include "entities/npcs/cats/RuVeruCatNPC.h"
#include "game_utils/Cat.h"
#include "levels/cameras/RoomCamera.h"

void ChangeCatPrisonCutscene::initState() {
  StoryCutscene::initState();
  makeAlex(hero->xPos, hero->yPos, Entity::RIGHT);
  heroNPC->sprite->visible = false;
  makeRuVeru(hero->xPos, hero->yPos, Entity::RIGHT);
  roomCamera<RoomCamera>().yStateMachine.setState(IS_CUTSCENE_STATE);
}

Script ChangeCatPrisonCutscene::play() {
  Entity &alex = *heroNPC, &ruVeru = *ruVeruNPC;

  co_await walkTo(ruVeru, 896);
  ruVeru.setEmotionParticle(Entity::EMOTION_SHOCKED);
  co_await say(ruVeru, "intro_cutscene4_1"_text, 30);

  alex.xPos = ruVeru.xPos, alex.yPos = ruVeru.yPos;
  alex.sprite->visible = true;
  ruVeru.onTop();
  co_await walkTo(alex, ruVeru.xPos + 32);
  co_await frames(45);
  turn(alex);
  co_await say(alex, "intro_cutscene4_2"_text, 15);

  alex.onTop();
  co_await walkTo(ruVeru, alex.xPos);
  ruVeru.sprite->visible = false;
  co_await frames(15);
  turn(alex);
  co_await nextFrame();
}

void ChangeCatPrisonCutscene::overState() {
  StoryCutscene::overState();
  roomCamera<RoomCamera>().yStateMachine.performAction(END_ACTION);
  level.changeCat(Cat::grey, false);
  takeOverFrom(*heroNPC, Entity::RIGHT);
}
