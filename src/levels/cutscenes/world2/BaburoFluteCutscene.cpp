#include "levels/cutscenes/world2/BaburoFluteCutscene.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/npcs/townsfolk/SleeperNPCs.h"
#include "entities/particles/ParticlesManager.h"
#include "levels/items/ItemsManager.h"
#include "levels/items/SpecialItems.h"

static constexpr int kFluteIcon = 3;

void BaburoFluteCutscene::initState() {
  StoryCutscene::initState();
  SoundSystem::StopMusic();
  hero->DIRECTION = Entity::RIGHT;
}

Script BaburoFluteCutscene::play() {
  BaburoNPC& baburo = *level.npcsManager->last<BaburoNPC>();

  co_await frames(31);
  showFlute();
  SoundSystem::PlayMusic("flute");
  co_await frames(240);
  SoundSystem::PlayMusic("underwater_background");
  baburo.WOKE_UP = true;
  for (int jolt = 0; jolt < 4; ++jolt) {
    co_await frames(4);
    SoundSystem::PlaySound("blue_platform");
    baburo.xPos += 2;
    co_await frames(4);
    baburo.xPos -= 2;
  }

  co_await frames(31);
  SoundSystem::PlaySound("baburu");
  co_await say(baburo, "baburo_cutscene_1"_text);
  co_await say(baburo, "baburo_cutscene_2"_text);
  co_await frames(30);
  co_await say(baburo, "baburo_cutscene_3"_text);
  leaveBell();
  co_await frames(31);
}

void BaburoFluteCutscene::showFlute() {
  Particle& icon = level.particlesManager->pushParticle(ItemHeroParticleSprite, hero->WIDTH / 2,
                                                        hero->HEIGHT / 2, 0, 0, 0);
  icon.clip().gotoAndStop(kFluteIcon);
  icon.setEntity(*hero);
}

void BaburoFluteCutscene::leaveBell() {
  auto& bell = level.make<BellItem>(kBell.x, kBell.y, kBellSlot);
  bell.level_index = ItemsManager::rewardSlot();
  bell.stateMachine.setState(IS_BONUS_STATE);
  level.itemsManager->add(bell);
  bell.onTop();
}

void BaburoFluteCutscene::overState() {
  StoryCutscene::overState();
  Story::set(Story::baburoWoken);
}
