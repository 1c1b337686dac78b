/*
 * Runs the scene in which the blue general aims at the moon cat, is knocked down by the big cat
 * and then shoots him. play() gives the order of events, while isCharging tells update() to sound
 * and feed the cannon in each frame until play() clears it. The beam takes its place from the
 * general whenever the screen position is updated. burst() and leapBack() start their action when
 * called and return a wait for the rest.
 */
#include "levels/cutscenes/world3/BlueGeneralBossCutscene.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/npcs/cats/LunaCatNPC.h"
#include "entities/npcs/cats/RuVeruCatNPC.h"
#include "entities/npcs/generals/BlueGeneralNPC.h"
#include "interfaces/Hud.h"
#include "levels/cameras/world_3/Level3_8Cameras.h"
#include "sprites/cats/CatSprite.h"
#include "sprites/npcs/GeneralSprites.h"

namespace {
constexpr double kFloor = 240, kLunaX = 712, kRuVeruX = 612, kShaft = 16;  // through which he drops in
constexpr double kGeneralAims = 520, kGeneralShoots = 584, kOutOfView = 32;
constexpr int kAfterShout = 8;  // the clip's last frame, which is for victories
}  // namespace

BlueGeneralBossCutscene::BlueGeneralBossCutscene(Level& level)
    : StoryCutscene(level), camera(roomCamera<Level3_8_8Camera>()) {}

void BlueGeneralBossCutscene::initState() {
  StoryCutscene::initState();
  // The general must already be in the level, while the two cats are added here. The big cat stays
  // hidden until he drops in.
  blueGeneral = level.npcsManager->last<BlueGeneralNPC>();
  lunaNPC = &level.npcsManager->add<LunaCatNPC>(kLunaX, kFloor, Entity::LEFT);
  ruVeruNPC = &level.npcsManager->add<RuVeruCatNPC>(kRuVeruX, kFloor, Entity::LEFT);
  ruVeruNPC->sprite->visible = false;
}

Script BlueGeneralBossCutscene::play() {
  using Blue = BlueGeneralNPCSprite;
  RuVeruCatNPC& ruVeru = *ruVeruNPC;
  BlueGeneralNPC& general = *blueGeneral;
  LunaCatNPC& luna = *lunaNPC;

  co_await frames(31);
  hero->setEmotionParticle(Entity::EMOTION_SHOCKED);
  co_await frames(16);
  camera.startCutscene();
  // The general sets out only once the view has arrived.
  co_await until([&] { return camera.xTween->POSITION_REACHED_FLAG; });
  co_await walkTo(general, kGeneralAims);
  co_await frames(60);
  general.holdClip(Blue::shoot);
  luna.setEmotionParticle(Entity::EMOTION_QUESTION);
  co_await frames(30);
  SoundSystem::PlaySound("beam_start");
  isCharging = true;
  co_await frames(60);

  ruVeru.sprite->visible = true;
  // He is moved up to 16 while his x stays at 612, so he falls straight down between the general
  // at 520 and the moon cat at 712.
  ruVeru.yPos = kShaft;
  SoundSystem::PlaySound("cat_jump_low");
  ruVeru.stateMachine.setState(IS_FALLING_STATE);
  co_await untilState(ruVeru, IS_STANDING_STATE);
  general.setEmotionParticle(Entity::EMOTION_SHOCKED);
  ruVeru.hiss();
  SoundSystem::PlaySound("cat_angry");
  co_await frames(60);
  SoundSystem::PlaySound("cat_run_low");
  ruVeru.stateMachine.setState(IS_RUNNING_STATE);
  ruVeru.speed = 4;
  // The blow lands when he is within 32 pixels: with the general at 520, that is at 552. Charging
  // stops in the same frame, so the cannon falls silent as he is hit.
  co_await until([&] { return ruVeru.xPos <= general.xPos + 32; });
  isCharging = false;
  SoundSystem::PlaySound("enemy_hit");
  camera.shake();
  general.playClip(Blue::fall);
  ruVeru.attackTarget(general.xPos + 8, kFloor);
  co_await frames(16);
  SoundSystem::PlaySound("enemy_hit");
  camera.shake();
  ruVeru.DIRECTION = Entity::RIGHT;
  ruVeru.attackTarget(general.xPos, kFloor - 8);
  co_await frames(6);
  co_await leapBack();
  general.stateMachine.setState(IS_STANDING_STATE);
  // The general is put back on his feet first, since he has to walk again while the big cat
  // shouts.
  co_await burst("world3_cutscene_9_1"_text);

  SoundSystem::PlaySound("cat_ruveru");
  // Neither wait is awaited until both are made, so the general closes in during the shout. The
  // cannon is charged again only when the line and the walk are both over.
  const Script::Wait shout = burst("world3_cutscene_9_2"_text),
                     generalComes = walkTo(general, kGeneralShoots);
  co_await both(shout, generalComes);
  SoundSystem::PlaySound("cat_run");
  general.holdClip(Blue::shoot);
  isCharging = true;
  luna.DIRECTION = Entity::RIGHT;
  luna.stateMachine.setState(IS_RUNNING_STATE);
  // She is removed only once she is 32 pixels past the right edge, so that she isn't seen to
  // vanish.
  co_await until([&] { return luna.xPos >= camera.xPos() + camera.WIDTH + kOutOfView; });
  luna.dead = true;
  ruVeru.stateMachine.setState(IS_TURNING_STATE);
  co_await untilState(ruVeru, IS_STANDING_STATE);
  ruVeru.setEmotionParticle(Entity::EMOTION_SHOCKED);
  co_await frames(15);

  // Charging ends before the beam shows, or its repeating sound would run on under the shot.
  isCharging = false;
  SoundSystem::PlaySound("beam_shoot");
  level.hud->showWhiteFade(0);
  beam.show(true);
  ruVeru.playClip(RuVeruCatNPC::injuredClip);
  co_await frames(10);
  level.hud->hideWhiteFade(10);
  general.playClip(Blue::shoot);
  co_await frames(90);
  general.playClip(Blue::stand);
  beam.show(false);
  co_await frames(90);
  general.stateMachine.setState(IS_WALKING_STATE);
  general.onTop();
  co_await frames(90);
  camera.endCutscene();
  // The scene may end only when the view is back in its usual state, or play would go on with the
  // camera still moving.
  co_await until([&] { return camera.yStateMachine.currentState == IS_AREA_1_STATE; });
}

// He said it like that once before, about lunch.
Script::Wait BlueGeneralBossCutscene::burst(TextName text) {
  ruVeruNPC->playClip(CatClip::levelComplete);
  ruVeruNPC->clip().setFrameDuration(kAfterShout, 0);
  SoundSystem::PlaySound("explosion");
  camera.shake();
  return say(*ruVeruNPC, text);
}

Script::Wait BlueGeneralBossCutscene::leapBack() {
  ruVeruNPC->stateMachine.setState(IS_JUMPING_STATE);
  // He goes up at 6 and away from the general at 4.
  ruVeruNPC->xVel = 4, ruVeruNPC->yVel = -6;
  return until([this] {
    // This looks one step ahead, and only on the way down. At height 236 a speed of 3 gives 239
    // and he falls on; a speed of 5 gives 241, past the floor at 240, so he is set on it and
    // stopped.
    if (ruVeruNPC->yVel < 0 || ruVeruNPC->yPos + ruVeruNPC->yVel < kFloor) return false;
    ruVeruNPC->yPos = kFloor;
    ruVeruNPC->setZeroVelocity();
    ruVeruNPC->stateMachine.setState(IS_STANDING_STATE);
    return true;
  });
}

void BlueGeneralBossCutscene::update() {
  StoryCutscene::update();
  // Sound and particles are asked for in each charging frame, so clearing the flag is enough to
  // stop them.
  if (!isCharging) return;
  SoundSystem::PlaySound("beam_repeat");
  blueGeneral->updateEnergyParticles();
}

void BlueGeneralBossCutscene::updateScreenPosition(const ScreenCamera& view) {
  beam.updateScreenPosition(view, *blueGeneral);
}

void BlueGeneralBossCutscene::overState() {
  StoryCutscene::overState();
  // The big cat is left out, since he remains after the scene.
  lunaNPC->dead = blueGeneral->dead = true;
  Story::set(Story::generalInMine);
}

void BlueGeneralBossCutscene::destroy() {
  // The beam belongs to this scene, so it is taken down here, before the base cleans up.
  beam.destroy();
  StoryCutscene::destroy();
}
