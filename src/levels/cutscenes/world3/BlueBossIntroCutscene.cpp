/*
 * Halts the hero, sends the moon cat off if she is there, shuts the arena and waits for the
 * machine to come down. While play() runs through these steps, update() holds the hero in place.
 * The fight's music and the machine's standing state are set in overState().
 */
#include "levels/cutscenes/world3/BlueBossIntroCutscene.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/enemies/Boss3Enemy.h"
#include "entities/npcs/cats/LunaCatNPC.h"
#include "interfaces/Hud.h"
#include "levels/cameras/world_3/Level3_8Cameras.h"

namespace {
constexpr int kFramesPerBrick = 21;
constexpr double kOutOfView = 32;
}  // namespace

void BlueBossIntroCutscene::initState() {
  Boss3ArenaCutscene::initState();
  SoundSystem::StopMusic();
  camera.startCutscene2();
}

// The belts would carry the hero on, into the moon cat.
void BlueBossIntroCutscene::update() {
  Boss3ArenaCutscene::update();
  if (!hero->is(IS_STANDING_STATE)) return;
  // Zero means that no place has been taken yet. The first frame in which the hero stands fixes
  // it, and later standing frames put the hero back there.
  if (heroX == 0) heroX = hero->xPos;
  hero->xPos = heroX;
}

Script BlueBossIntroCutscene::play() {
  const Script::Wait heroHalts = haltHero(Entity::RIGHT);
  const Script::Wait heroLooks = frames(31);
  // Both waits are made before either is awaited, so they run side by side: at least 31 frames
  // pass, even if the hero halts sooner.
  co_await both(heroHalts, heroLooks);
  if (LunaCatNPC* luna = level.npcsManager->last<LunaCatNPC>()) {
    hero->setEmotionParticle(Entity::EMOTION_SHOCKED);
    co_await say(*hero, "world3_cutscene_9_6"_text);
    SoundSystem::PlaySound("cat_run");
    luna->stateMachine.setState(IS_RUNNING_STATE);
    co_await until([&] { return luna->xPos >= camera.xPos() + camera.WIDTH + kOutOfView; });
    luna->dead = true;
  }
  co_await shut(kBricks, kFramesPerBrick);
  SoundSystem::PlaySound("woosh");
  level.hud->endCutscene();  // its bars would hide the machine
  boss.stateMachine.setState(IS_ENTERING_SCREEN_STATE);
  co_await untilState(boss, IS_WAITING_STATE);
}

void BlueBossIntroCutscene::overState() {
  Boss3ArenaCutscene::overState();
  boss.stateMachine.setState(IS_STANDING_STATE);
  SoundSystem::PlayMusic("boss");
  Story::set(Story::boss3Met);
}
