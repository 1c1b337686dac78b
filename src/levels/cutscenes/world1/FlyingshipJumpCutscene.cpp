/*
 * Runs two cats to the end of a ship and off it, one after the other, under a ringing alarm.
 * play() brings in ruVeru after alex has stopped, and uses leap() for both jumps. update() keeps
 * the alarm going until the general has arrived, and overState() records the escape and wins the
 * level.
 */
#include "levels/cutscenes/world1/FlyingshipJumpCutscene.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/npcs/NPCsManager.h"
#include "entities/npcs/cats/CatNPCs.h"
#include "entities/npcs/cats/RuVeruCatNPC.h"
#include "entities/npcs/generals/BlueGeneralNPC.h"
#include "levels/LevelData.h"
#include "levels/cameras/RoomCamera.h"

namespace {
constexpr double kTakeOff = 1352;
constexpr Rectangle kBridge{1152, 256, 32, 16};  // over the hatch, for the general
}  // namespace

void FlyingshipJumpCutscene::initState() {
  StoryCutscene::initState();
  makeAlex(hero->xPos, hero->yPos, Entity::RIGHT);
  roomCamera<RoomCamera>().xStateMachine.setState(IS_CUTSCENE_STATE);
  level.levelData->setTileValueToArea(kBridge, TileCode::solid);
}

Script FlyingshipJumpCutscene::play() {
  Entity& alex = *heroNPC;

  SoundSystem::StopMusic();
  co_await walkTo(alex, 1264);
  co_await frames(11);
  alex.setEmotionParticle(Entity::EMOTION_SHOCKED);
  co_await frames(31);

  SoundSystem::PlayMusic("inside_flyingship", -1, false, true);
  // He is made at alex's position and alex is moved to the front, so he seems to come out from
  // behind him.
  Entity& ruVeru = makeRuVeru(alex.xPos, alex.yPos, Entity::RIGHT);
  alex.onTop();
  co_await walkTo(ruVeru, 1336);
  co_await frames(16);
  turn(ruVeru);
  co_await say(ruVeru, "intro_cutscene5_1"_text, 30);
  co_await walkTo(alex, 1280);
  co_await say(alex, "intro_cutscene5_2"_text, 15);
  co_await say(ruVeru, "intro_cutscene5_3"_text);

  turn(ruVeru);
  co_await untilState(ruVeru, IS_STANDING_STATE);
  co_await leap(ruVeru, "cat_run_low"_sound, "cat_jump_low"_sound);
  co_await frames(48);
  alex.yVel = -2;
  co_await leap(alex, "cat_run"_sound, "cat_jump"_sound);
  co_await frames(61);

  // Placed 24 pixels left of the view, so that he walks into the picture.
  Entity& general = level.npcsManager->add<BlueGeneralNPC>(level.camera->xPos() - 24, 240, Entity::RIGHT);
  co_await walkTo(general, 1302);
  isAlarmRinging_ = false;
  co_await frames(61);
}

Script::Wait FlyingshipJumpCutscene::leap(Entity& cat, SoundId runSound, SoundId jumpSound) {
  SoundSystem::PlaySound(runSound);
  cat.stateMachine.setState(IS_RUNNING_STATE);
  // The wait outlives this call, so the sound is captured by value; the cat is held by reference
  // and must live until the jump. A running cat can overshoot the edge within a frame, so x is set
  // back to 1352 and both cats leave from the same point with the same speed.
  return until([&cat, jumpSound] {
    if (cat.xPos < kTakeOff) return false;
    SoundSystem::PlaySound(jumpSound);
    cat.stateMachine.setState(IS_JUMPING_STATE);
    cat.xPos = kTakeOff, cat.xVel = 8, cat.yVel = -4;
    return true;
  });
}

void FlyingshipJumpCutscene::update() {
  StoryCutscene::update();
  // Requested on each update while the flag is set; play() clears it once the general has reached
  // his place.
  if (isAlarmRinging_) SoundSystem::PlaySound("alarm");  // it is heard once a second
}

void FlyingshipJumpCutscene::overState() {
  StoryCutscene::overState();
  Story::set(Story::escape);
  level.won();
}
