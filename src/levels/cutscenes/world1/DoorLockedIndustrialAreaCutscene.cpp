#include "levels/cutscenes/world1/DoorLockedIndustrialAreaCutscene.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/npcs/NPCsManager.h"
#include "entities/npcs/cats/CatNPCs.h"
#include "entities/npcs/cats/RuVeruCatNPC.h"

namespace {
constexpr double kSeesTheLock = 408, kAtTheDoor = 440, kBackAgain = 400;
constexpr Point kDoor{474, 152};
constexpr int kBeforeBlows[] = {20, 15};  // frames
constexpr int kLunge = 10;                // until a blow is heard
constexpr int kBigCat = 1;
}  // namespace

void DoorLockedIndustrialAreaCutscene::initState() {
  StoryCutscene::initState();
  ruVeruNPC = &level.npcsManager->add<RuVeruCatNPC>(hero.xPos, hero.yPos, Entity::RIGHT);
  heroNPC = &makeDouble(hero.xPos, hero.yPos, Entity::RIGHT);
  if (Utils::Slot.gameVariables[GameSlot::VARIABLE_CAT] == kBigCat) ruVeruNPC->onTop();
}

Script DoorLockedIndustrialAreaCutscene::play() {
  AlexCatNPC& alex = *heroNPC;
  RuVeruCatNPC& ruVeru = *ruVeruNPC;

  co_await walkTo(ruVeru, kSeesTheLock);
  ruVeru.setEmotionParticle(Entity::EMOTION_SHOCKED);
  co_await frames(31);
  co_await walkTo(ruVeru, kAtTheDoor);
  for (const int pause : kBeforeBlows) {
    co_await frames(pause);
    ruVeru.hitTarget(kDoor.x, kDoor.y);
    co_await frames(kLunge);
    SoundSystem::PlaySound("brick_destroyed");
  }
  co_await frames(25);
  alex.setEmotionParticle(Entity::EMOTION_WORRIED);

  co_await frames(31);
  ruVeru.stateMachine.performAction(CHANGE_DIR_ACTION);
  co_await untilState(ruVeru, IS_STANDING_STATE);
  co_await walkTo(ruVeru, kBackAgain);
  co_await say(ruVeru, "intro_cutscene_8_1"_text);
  co_await say(ruVeru, "intro_cutscene_8_2"_text);
  alex.stateMachine.performAction(CHANGE_DIR_ACTION);
  co_await walkTo(ruVeru, alex.xPos);
  co_await nextFrame();
}

void DoorLockedIndustrialAreaCutscene::overState() {
  StoryCutscene::overState();
  hero.xPos = heroNPC->xPos, hero.yPos = heroNPC->yPos;
  hero.sprite->visible = true;
  hero.DIRECTION = Entity::LEFT;
  heroNPC->dead = ruVeruNPC->dead = true;
}
