/*
 * Stages the fight on the engine's roof: initState sets the general, the dragon and an acting big
 * cat in their places, play runs the timeline as a coroutine, and overState records trainAttacked
 * and wins the level. leapOver and dragonFliesOff are waits that move their actors themselves,
 * frame by frame, while strike happens in a single instant. isCharging_ is the switch between play
 * and update: as long as it is set, update repeats the beam's sound and feeds the energy
 * particles.
 */
#include "levels/cutscenes/world3/DragonTrainCutscene.h"

#include <numbers>

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/npcs/GiantFireDragonNPC.h"
#include "entities/npcs/cats/RuVeruCatNPC.h"
#include "entities/npcs/generals/BlueGeneralNPC.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/Cat.h"
#include "interfaces/TimedMove.h"
#include "levels/cameras/RoomCamera.h"
#include "sprites/npcs/GeneralSprites.h"

namespace {
constexpr double kRoof = 96;  // the y of who stands on the engine
constexpr double kGeneralX = 1936;
constexpr double kTakeOff = 1808, kLanding = 1888, kLookout = 1936;
constexpr double kLeapHeight = 24;
constexpr int kLeapFrames = 32, kLungeFrames = 15;

constexpr Point kDragon{2096, 64}, kSky{1776, -64};
constexpr double kFlightSeconds = 1.5;
}  // namespace

void DragonTrainCutscene::initState() {
  StoryCutscene::initState();
  SoundSystem::StopMusic();
  blueGeneralNPC = level.npcsManager->last<BlueGeneralNPC>();
  blueGeneralNPC->xPos = kGeneralX, blueGeneralNPC->yPos = kRoof;  // even if the cat has been quicker
  dragonNPC = &level.npcsManager->add<GiantFireDragonNPC>(kDragon.x, kDragon.y, Entity::LEFT);
  dragonNPC->IS_RANDOM_ROAR_ALLOWED = false;
  makeRuVeru(hero->xPos, hero->yPos, Entity::RIGHT);
  // The actor made above stands on the hero's spot, so a played big cat would otherwise be seen
  // twice.
  if (Cat::played() == Cat::big) hideHero();
}

Script DragonTrainCutscene::play() {
  RuVeruCatNPC& ruVeru = *ruVeruNPC;
  BlueGeneralNPC& general = *blueGeneralNPC;
  GiantFireDragonNPC& dragon = *dragonNPC;

  const Script::Wait heroHalts = haltHero(Entity::RIGHT);
  const Script::Wait ruVeruWalks = walkTo(ruVeru, kTakeOff);
  co_await both(heroHalts, ruVeruWalks);
  ruVeru.setEmotionParticle(Entity::EMOTION_SHOCKED);
  co_await frames(31);
  roomCamera<RoomCamera>().xStateMachine.performAction(GETS_INTO_AREA_2_ACTION);
  co_await frames(92);
  dragon.roar();
  co_await frames(31);
  SoundSystem::PlaySound("beam_start");
  general.holdClip(BlueGeneralNPCSprite::shoot);
  isCharging_ = true;
  co_await frames(61);

  co_await leapOver();
  general.setEmotionParticle(Entity::EMOTION_SHOCKED);
  co_await frames(31);
  isCharging_ = false;
  turn(general);
  co_await untilState(general, IS_STANDING_STATE);
  // The blow is timed and not tested for contact: strike follows kLungeFrames after the lunge
  // begins.
  ruVeru.hitTarget(ruVeru.xPos + 16, general.yPos);
  co_await frames(kLungeFrames);
  strike();
  co_await frames(41);

  dragon.roar();
  dragon.IS_FLYING = true;
  const Script::Wait ruVeruLooks = walkTo(ruVeru, kLookout);
  const Script::Wait dragonRises = frames(29);
  co_await both(ruVeruLooks, dragonRises);
  co_await dragonFliesOff();
  co_await frames(61);
}

void DragonTrainCutscene::update() {
  hero->xVel = 0;
  StoryCutscene::update();
  if (!isCharging_) return;
  SoundSystem::PlaySound("beam_repeat");
  blueGeneralNPC->updateEnergyParticles();
}

Script::Wait DragonTrainCutscene::leapOver() {
  ruVeruNPC->stateMachine.setState(IS_JUMPING_STATE);
  // The arc below sets the height itself, so gravity must not pull as well.
  ruVeruNPC->gravity_friction = 0;
  return until([this, frame = 0]() mutable {
    // Half a turn of the angle makes one leap. At frame 16 it is pi/2, which gives x 1848 and y
    // 72, the top; at frame 32 it is pi, which gives x 1888 and y 96, back on the roof.
    const double angle = std::numbers::pi * ++frame / kLeapFrames;
    ruVeruNPC->xPos = kTakeOff + (kLanding - kTakeOff) * (1 - std::cos(angle)) / 2;
    ruVeruNPC->yPos = kRoof - std::sin(angle) * kLeapHeight;
    if (frame < kLeapFrames) return false;
    ruVeruNPC->stateMachine.setState(IS_STANDING_STATE);
    return true;
  });
}

void DragonTrainCutscene::strike() {
  BlueGeneralNPC& general = *blueGeneralNPC;
  SoundSystem::PlaySound("enemy_big_metal_hurt");
  level.particlesManager->hurtImpactParticle(general, general.xPos, general.yPos + 8);
  level.freezeAction(20);
  general.stateMachine.setState(IS_FALLING_STATE);
  general.xVel = 2, general.yVel = -5;
  level.camera->shake();
}

// The big cat looks after it.
Script::Wait DragonTrainCutscene::dragonFliesOff() {
  return until([this, flight = TimedMove{kFlightSeconds}]() mutable {
    // IS_FLYING also ends the wait: the step that completes the flight clears it, and the dragon
    // still gets its last place in that frame.
    dragonNPC->IS_FLYING = !flight.advance();
    dragonNPC->xPos = flight.between(kDragon.x, kSky.x);
    dragonNPC->yPos = flight.between(kDragon.y, kSky.y, Easings::easeInCubic);
    // The dragon passes the cat at kLookout, 160 of its 320 pixels along. The test of DIRECTION
    // keeps a cat that already looks left from turning again.
    if (dragonNPC->xPos < ruVeruNPC->xPos && ruVeruNPC->DIRECTION == Entity::RIGHT) turn(*ruVeruNPC);
    return !dragonNPC->IS_FLYING;
  });
}

void DragonTrainCutscene::overState() {
  StoryCutscene::overState();
  Story::set(Story::trainAttacked);
  level.won();
}
