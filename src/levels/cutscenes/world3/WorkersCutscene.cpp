#include "levels/cutscenes/world3/WorkersCutscene.h"

#include "SoundSystem.h"
#include "entities/npcs/MoleNPCs.h"

static constexpr double kWorkersX = 1616;  // the other moles of the street stand further left
static constexpr double kSentBackTo = 1680;

void WorkersCutscene::initState() {
  StoryCutscene::initState();
  for (GreyMoleNPC& mole : level.npcsManager->npcs.of<GreyMoleNPC>())
    if (mole.xPos > kWorkersX) greyMole = &mole;
  for (BrownMoleNPC& mole : level.npcsManager->npcs.of<BrownMoleNPC>())
    if (mole.xPos > kWorkersX) brownMole = &mole;
}

Script WorkersCutscene::play() {
  co_await haltHeroAt(kHeroX, Entity::RIGHT);
  co_await frames(4);
  SoundSystem::PlaySound("explosion_medium");
  level.camera->shake(4);
  greyMole->setEmotionParticle(Entity::EMOTION_SHOCKED);
  co_await say(*greyMole, "world3_cutscene_3_1"_text);
  co_await say(*brownMole, "world3_cutscene_3_2"_text);
  co_await say(*greyMole, "world3_cutscene_3_3"_text);
  co_await walkHeroTo(kSentBackTo);
}

// They would turn after the cat.
void WorkersCutscene::update() {
  StoryCutscene::update();
  greyMole->DIRECTION = brownMole->DIRECTION = Entity::LEFT;
}
