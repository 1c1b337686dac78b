/*
 * Shows the hero a cat that stands in the distance and then dissolves as she walks. play() leads
 * the hero to his place, lets the camera travel to her, runs her exit frame by frame and waits for
 * the camera to return. sparkle() is called on each frame of that walk and keeps its own
 * countdown. overState() removes her and records the event.
 */
#include "levels/cutscenes/world1/IndustrialAreaMoonCutscene.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/npcs/cats/LunaCatNPC.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/Chance.h"
#include "levels/cameras/world_1/Level1_7Cameras.h"

namespace {
constexpr double kHeroStops = 184, kLunaSpeed = 0.5;
constexpr int kFadesAfter = 20, kBlinksAfter = 40, kGone = 120;  // frames of her walk
}  // namespace

Script IndustrialAreaMoonCutscene::play() {
  auto& camera = roomCamera<Level1_7_4Camera>();
  hero->setEmotionParticle(Entity::EMOTION_SHOCKED);
  co_await frames(31);
  co_await walkHeroTo(kHeroStops);
  SoundSystem::PlaySound("crystal_ambience");
  co_await frames(31);

  camera.startCutscene();
  co_await frames(181);
  lunaNPC.stateMachine.setState(IS_STANDING_STATE);
  co_await frames(31);

  SoundSystem::PlaySound("magic_disappear");
  lunaNPC.stateMachine.setState(IS_WALKING_STATE);
  lunaNPC.speed = kLunaSpeed;
  for (int frame = 1; frame <= kGone; ++frame) {
    co_await nextFrame();
    sparkle();
    // Opacity falls in a straight line from frame 21 to 120: 99 / 100 at frame 21, 0.5 at frame 70
    // and 0 at the end.
    if (frame > kFadesAfter) lunaNPC.sprite->alpha = double(kGone - frame) / (kGone - kFadesAfter);
    if (frame > kBlinksAfter && frame % 2 == 0) lunaNPC.sprite->visible = !lunaNPC.sprite->visible;
  }
  // The blinking flips her visibility on 40 frames, an even number, which leaves it as it began.
  // She therefore has to be hidden here.
  lunaNPC.sprite->visible = false;
  co_await frames(31);

  camera.endCutscene();
  co_await until([&] { return camera.yStateMachine.currentState == IS_AREA_1_STATE; });
  hero->setEmotionParticle(Entity::EMOTION_SHOCKED);
  co_await frames(31);
}

void IndustrialAreaMoonCutscene::sparkle() {
  // Counts calls, not time. Starting from 2, the first spark comes on the second call, and each
  // spark draws the wait for the next.
  if (--untilSparkle_ > 0) return;
  untilSparkle_ = Chance::between(7, 17);
  const double y = lunaNPC.yPos + Chance::between(0, lunaNPC.HEIGHT);
  const Particle& spark =
      level.particlesManager->pushBackParticle(LunaCatSparkleParticleSprite, lunaNPC.xPos, y, 0, 0, 0);
  spark.clip().gotoAndStop(Chance::oneOf({1, 2}));
}

void IndustrialAreaMoonCutscene::overState() {
  StoryCutscene::overState();
  lunaNPC.dead = true;
  Story::set(Story::moon);
}
