#include "levels/cutscenes/world1/ChangeCatPrisonCutscene.h"

#include "entities/Hero.h"
#include "entities/npcs/NPCsManager.h"
#include "entities/npcs/cats/CatNPCs.h"
#include "entities/npcs/cats/RuVeruCatNPC.h"
#include "levels/cameras/RoomCamera.h"

static constexpr int kGreyCat = 0;

StateMachine& ChangeCatPrisonCutscene::cameraHeight() const {
  return static_cast<RoomCamera&>(*level.camera).yStateMachine;
}

void ChangeCatPrisonCutscene::initState() {
  StoryCutscene::initState();
  heroNPC = &makeDouble(hero.xPos, hero.yPos, Entity::RIGHT);
  heroNPC->sprite->visible = false;
  ruVeruNPC = &level.npcsManager->add<RuVeruCatNPC>(hero.xPos, hero.yPos, Entity::RIGHT);
  cameraHeight().setState(IS_CUTSCENE_STATE);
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
  alex.stateMachine.setState(IS_TURNING_STATE);
  co_await say(alex, "intro_cutscene4_2"_text, 15);

  alex.onTop();
  co_await walkTo(ruVeru, alex.xPos);
  ruVeru.sprite->visible = false;
  co_await frames(15);
  alex.stateMachine.setState(IS_TURNING_STATE);
  co_await nextFrame();
}

void ChangeCatPrisonCutscene::overState() {
  StoryCutscene::overState();
  cameraHeight().performAction(END_ACTION);
  heroNPC->dead = ruVeruNPC->dead = true;
  level.changeCat(kGreyCat, false);
  Hero& greyCat = *level.hero;
  greyCat.xPos = heroNPC->xPos, greyCat.DIRECTION = Entity::RIGHT;
  greyCat.sprite->visible = true;
}
