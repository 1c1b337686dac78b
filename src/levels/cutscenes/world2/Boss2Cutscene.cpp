/*
 * Shuts the arena with bricks, plays a talk on the first visit and brings the boss in.
 * Story::boss2 decides on the talk: below 2 it is played, and overState() then raises the value to
 * 2, so a second try goes straight to the boss. The boss stands ready only once overState() has
 * set its state.
 */
#include "levels/cutscenes/world2/Boss2Cutscene.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/enemies/Boss2Enemy.h"
#include "entities/npcs/NPCsManager.h"
#include "entities/npcs/generals/YellowGeneralNPC.h"
#include "interfaces/Hud.h"
#include "levels/cameras/world_2/Level2_8Cameras.h"
#include "sprites/npcs/GeneralSprites.h"

namespace {
constexpr int kFramesPerBrick = 21, kImpactFrames = 40;
constexpr double kFaceToFace = 692;
}  // namespace

void Boss2Cutscene::initState() {
  StoryCutscene::initState();
  SoundSystem::StopMusic();
}

void Boss2Cutscene::update() {
  // Pinned before the base update on each frame, so the hero stays put however long the talk
  // lasts.
  hero->xPos = kHeroX, hero->xVel = 0;
  StoryCutscene::update();
}

Script Boss2Cutscene::play() {
  YellowGeneralNPC& yellow = *level.npcsManager->last<YellowGeneralNPC>();
  using Yellow = YellowGeneralNPCSprite;
  const bool isFirstTime = Story::get(Story::boss2) < 2;
  yellow.DIRECTION = Entity::RIGHT;
  // On later visits he is hidden from the start, and the script goes from the bricks to the boss.
  yellow.sprite->visible = isFirstTime;

  camera.startCutscene();
  co_await shut(kBricks, kFramesPerBrick);

  if (isFirstTime) {
    yellow.setEmotionParticle(Entity::EMOTION_SHOCKED);
    co_await frames(21);
    turn(yellow);
    co_await untilState(yellow, IS_STANDING_STATE);
    co_await say(yellow, "world2_cutscene_10_1"_text);
    co_await say(*hero, "world2_cutscene_10_2"_text);
    // Moves him left a pixel at a time and tests the result in one step. max() lands exactly on
    // 692, even from a fraction: 692.4 gives 692, not 691.4, so the comparison is sure to succeed.
    co_await until([&] { return (yellow.xPos = std::max(yellow.xPos - 1, kFaceToFace)) == kFaceToFace; });
    co_await say(yellow, "world2_cutscene_10_3"_text);
    co_await say(*hero, "world2_cutscene_10_4"_text);
    co_await say(yellow, "world2_cutscene_10_5"_text);
    co_await frames(30);
    SoundSystem::PlaySound("yellow_laugh");
    co_await say(yellow, "world2_cutscene_10_6"_text);
    hero->setEmotionParticle(Entity::EMOTION_SHOCKED);
    co_await say(*hero, "world2_cutscene_10_7"_text);
    yellow.setEmotionParticle(Entity::EMOTION_SHOCKED);
    co_await say(yellow, "world2_cutscene_10_8"_text, 30);
    SoundSystem::PlaySound("yellow_order");
    SoundSystem::PlaySound("explosion_medium");
    camera.shake();
    yellow.playClip(Yellow::yell);
    co_await say(yellow, "world2_cutscene_10_9"_text);
    level.hud->showWhiteFade(0);
    co_await frames(10);
    level.hud->hideWhiteFade(10);
    // Hidden in the same step in which the white begins to lift, so he is not seen to vanish.
    yellow.sprite->visible = false;
    hero->setEmotionParticle(Entity::EMOTION_SHOCKED);
  }
  boss.stateMachine.setState(IS_ENTERING_SCREEN_STATE);
  co_await untilState(boss, IS_IMPACT_STATE);
  co_await frames(kImpactFrames);
}

void Boss2Cutscene::overState() {
  StoryCutscene::overState();
  boss.stateMachine.setState(IS_STANDING_STATE);
  SoundSystem::PlayMusic("boss");
  // The test keeps a 3, set after the boss's defeat, from falling back to 2.
  if (Story::get(Story::boss2) < 2) Story::set(Story::boss2, 2);
}
