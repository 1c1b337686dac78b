#include "levels/cutscenes/world1/Boss1Cutscene.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "game_utils/Cat.h"
#include "levels/cameras/world_1/Level1_8Cameras.h"
#include "levels/collisions/CraneBossBoulderCollision.h"
#include "levels/collisions/vehicles/TankVehicleCollision.h"

// Until the cabin has risen out of the line of fire. Else two taps too many on his last words would end the
// fight.
static constexpr int kCeasefire = 30;

static constexpr int kFramesPerBrick = 16;

void Boss1Cutscene::initState() {
  StoryCutscene::initState();
  tank.SX_MARGIN = xRef, tank.DX_MARGIN = xRef + kWidth;
}

Script Boss1Cutscene::play() {
  const bool isFirstTime = !Story::get(Story::boss1Met);
  SoundSystem::StopMusic();
  camera.startCutscene(true);
  co_await shut(kBricks, kFramesPerBrick);
  co_await until([&] { return camera.xTween->POSITION_REACHED_FLAG; });

  if (isFirstTime) {
    co_await frames(11);
    SoundSystem::PlaySound("green_laugh");
    hero->setEmotionParticle(Entity::EMOTION_SHOCKED);
    co_await caption("boss_cutscene_1_1"_text, 0, 0.25);
  }
  boss.stateMachine.performAction(WAKE_UP_ACTION);
  co_await until([&] { return boss.is(IS_OPEN_STATE); });
  if (!isFirstTime) {
    co_await frames(31);
    co_return;
  }

  co_await generalSays("boss_cutscene_1_2"_text, 30);
  co_await say(*hero, "boss_cutscene_1_3"_text);
  boss.startLaughing();
  co_await generalSays("boss_cutscene_1_1"_text);
  boss.stopLaughing();
  co_await generalSays("boss_cutscene_1_4"_text);
  co_await generalSays("boss_cutscene_1_5"_text);
  hero->setEmotionParticle(Entity::EMOTION_SHOCKED);
  co_await say(*hero, "boss_cutscene_1_6"_text);
  co_await generalSays("boss_cutscene_1_7"_text);

  camera.shake();
  SoundSystem::PlaySound("explosion_medium");
  if (Cat::played() == Cat::grey) {
    SoundSystem::PlaySound("cat_grey");
    co_await say(*hero, "boss_cutscene_1_8b"_text);
  } else {
    SoundSystem::PlaySound("cat_ruveru");
    co_await say(*hero, "boss_cutscene_1_8"_text);
  }
  boss.startLaughing();
  co_await generalSays("boss_cutscene_1_9"_text, 30);
  boss.stopLaughing();
  co_await frames(19);
}

void Boss1Cutscene::overState() {
  StoryCutscene::overState();
  boss.stateMachine.performAction(START_ATTACK_ACTION);
  tank.holdFire(kCeasefire);
  SoundSystem::PlayMusic("boss");
  Story::set(Story::boss1Met);
}

Script::Wait Boss1Cutscene::generalSays(TextName text, int delay) {
  const GameSprite& driver = boss.greenGeneralNPC;
  return sayAt({camera.xPos() + driver.x + 7, camera.yPos() + driver.y - 32}, text, delay);
}
