/*
 * Stages the fight as one coroutine, with the hero hidden. initState gathers the cast and begins
 * in the dark; play() then goes from beat to beat by waiting on walks, spoken lines and frame
 * counts. Some helpers return a wait that watches the actors, others set states and come back at
 * once. Olli is shared: play() puts him into Iridium's hands, and from then on update() places
 * him. At the end overState stores a step for the scene at the mine and leaves the room.
 */
#include "levels/cutscenes/world3/RuVeruVsIridiumCutscene.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/enemies/EnemiesManager.h"
#include "entities/enemies/SoldierEnemies.h"
#include "entities/npcs/WalkingFolkNPCs.h"
#include "entities/npcs/cats/FightingCatNPCs.h"
#include "entities/npcs/cats/RuVeruCatNPC.h"
#include "entities/npcs/generals/RedGeneralNPC.h"
#include "interfaces/Hud.h"
#include "levels/cameras/world_3/Level3_8Cameras.h"
#include "levels/cutscenes/world3/RuVeruLeavesTheTeamCutscene.h"
#include "sprites/npcs/GeneralSprites.h"

namespace {
constexpr double kFloor = 272;
constexpr double kRuVeruX = 880, kOlliX = 920, kSoldierX = 944;
constexpr double kKallioStops = 1432;
constexpr double kTroopsBehind[] = {40, 64}, kTroopsPace = 0.65;  // too slow to hop for joy

constexpr double kIridiumStops = 416, kRuVeruStops = 480, kDash = 20, kFlight = 4;
constexpr double kCrouch = 32;              // below the floor: the leap leads up through him
constexpr double kReach = 20, kLifts = 32;  // where Iridium holds a cat

constexpr double kSky = 0.25;  // where the captions stand
constexpr int kBackToMine = 8;
}  // namespace

RuVeruVsIridiumCutscene::RuVeruVsIridiumCutscene(Level& level)
    : StoryCutscene(level), camera(roomCamera<Level3_8_2Camera>()) {}

void RuVeruVsIridiumCutscene::initState() {
  StoryCutscene::initState();
  hideHero();
  makeRuVeru(kRuVeruX, kFloor, Entity::RIGHT);
  olliNPC = &makeDouble<OlliCatNPC>(kOlliX, kFloor, Entity::LEFT);
  soldierCatNPC = &makeDouble<SoldierCatNPC>(kSoldierX, kFloor, Entity::LEFT);
  kallioNPC = level.npcsManager->last<KallioNPC>();
  kallioNPC->stateMachine.setState(IS_SLOW_WALKING_STATE);
  iridiumNPC = level.npcsManager->last<RedGeneralNPC>();
  // A soldier is held in two places: the enemies of the level, and troops, through which this
  // scene walks, stops and strikes him. They start 40 and 64 to the left of Iridium.
  for (const double behind : kTroopsBehind) {
    auto& soldier = level.make<TinSoldierEnemy>(iridiumNPC->xPos - behind, iridiumNPC->yPos, Entity::RIGHT,
                                                SoldierEnemy::kGuard);
    soldier.updateScreenPosition(camera);
    level.enemiesManager->enemies.push_back(soldier);
    troops.push_back(&soldier);
  }
  camera.xStateMachine.performAction(GETS_INTO_AREA_2_ACTION);
  level.hud->showDarkFade(0);
}

Script RuVeruVsIridiumCutscene::play() {
  RuVeruCatNPC& ruVeru = *ruVeruNPC;
  OlliCatNPC& olli = *olliNPC;
  SoldierCatNPC& soldier = *soldierCatNPC;
  RedGeneralNPC& iridium = *iridiumNPC;

  // After the fall of the castle.
  co_await frames(31);
  level.hud->hideDarkFade(90);
  co_await frames(121);
  // Made by name, the caption comes before kallioLimps() for certain: C++ leaves open in which
  // order the arguments of a call are worked out.
  const Script::Wait castleIsGone = caption("world3_cutscene_8_7"_text, 0, kSky);
  co_await both(castleIsGone, kallioLimps());
  kallioNPC->setEmotionParticle(Entity::EMOTION_SHOCKED);
  co_await caption("world3_cutscene_8_8"_text, 30, kSky);
  camera.xStateMachine.performAction(GETS_INTO_AREA_3_ACTION);
  co_await until([&] { return camera.xTween->POSITION_REACHED_FLAG; });
  SoundSystem::PlaySound("cat_ruveru");
  co_await say(ruVeru, "world3_cutscene_8_9"_text);
  co_await say(ruVeru, "world3_cutscene_8_10"_text);
  SoundSystem::PlaySound("cat_glide");
  co_await say(olli, "world3_cutscene_8_11"_text);
  turn(ruVeru);
  co_await untilState(ruVeru, IS_STANDING_STATE);
  camera.xStateMachine.performAction(GETS_INTO_AREA_4_ACTION);
  co_await walkUpToEachOther();
  SoundSystem::PlaySound("iridium_voice_2");
  co_await say(iridium, "world3_cutscene_8_12"_text);

  // Two rush past him at his soldiers; then all three are upon him.
  SoundSystem::PlaySound("cat_run");
  camera.shake();
  olli.onTop();
  soldier.onTop();
  const Script::Wait olliPasses = walkTo(olli, 320, kDash), soldierPasses = walkTo(soldier, 342, kDash);
  co_await both(olliPasses, soldierPasses);
  olli.DIRECTION = soldier.DIRECTION = Entity::RIGHT;
  SoundSystem::PlaySound("enemy_hit");
  for (TinSoldierEnemy* each : troops) each->hit(each->xPos, each->yPos, true);
  ruVeru.onTop();
  co_await walkTo(ruVeru, 464);
  // RuVeru is now at 464, right of Iridium, who has stopped at 416. The other two come from 320
  // and 342 to 360 and 374 on his left, Olli 32 lower, so he is taken from both sides.
  olli.xPos += 40, olli.yPos += kCrouch;
  soldier.xPos += 32;
  throwToKnees({&ruVeru, &soldier, &olli});
  co_await frames(60);
  iridium.stateMachine.setState(IS_KNEE_STAND_UP_STATE);
  drop(ruVeru, Entity::RIGHT);
  drop(soldier, Entity::LEFT);
  drop(olli, Entity::LEFT);
  co_await frames(30);

  SoundSystem::PlaySound("explosion_medium");
  punch();
  soldier.stateMachine.setState(IS_DEFEATED_STATE);
  soldier.xVel = 5, soldier.x_friction = 0.9;
  co_await frames(61);
  olli.yPos += kCrouch;
  ruVeru.xPos -= 16, ruVeru.yPos += kCrouch;
  throwToKnees({&ruVeru, &olli});
  co_await frames(30);
  drop(ruVeru, Entity::LEFT);
  drop(olli, Entity::RIGHT);
  co_await frames(90);
  SoundSystem::PlaySound("iridium_voice_1");
  co_await say(iridium, "world3_cutscene_8_13"_text);

  // He rises, and takes his time.
  iridium.stateMachine.setState(IS_KNEE_STAND_UP_STATE);
  ruVeru.setEmotionParticle(Entity::EMOTION_SHOCKED);
  co_await untilState(iridium, IS_STANDING_STATE);
  turn(iridium);
  co_await untilState(iridium, IS_STANDING_STATE);
  iridium.onStep();
  olli.setEmotionParticle(Entity::EMOTION_SHOCKED);
  co_await untilState(iridium, IS_STANDING_STATE);
  punch();
  // From here update() sets Olli's place in every frame. Nothing in play() takes him out of this
  // state, so he stays with Iridium through the turn that follows.
  olli.stateMachine.setState(IS_IN_IRIDIUM_HANDS_STATE);
  iridium.onTop();
  SoundSystem::PlaySound("iridium_voice_1");
  co_await say(iridium, "world3_cutscene_8_13"_text);
  co_await walkTo(ruVeru, ruVeru.xPos - 16);
  SoundSystem::PlaySound("cat_ruveru");
  co_await say(ruVeru, "world3_cutscene_8_14"_text);
  iridium.stateMachine.setState(IS_TURNING_STATE);
  co_await untilState(iridium, IS_STANDING_STATE);
  iridium.playClip(RedGeneralNPCSprite::punchA);
  SoundSystem::PlaySound("iridium_voice_2");
  co_await say(iridium, "world3_cutscene_8_15"_text);
  ruVeru.setEmotionParticle(Entity::EMOTION_SHOCKED);
  co_await say(ruVeru, "world3_cutscene_8_17"_text);

  // He runs.
  co_await frames(30);
  SoundSystem::PlaySound("cat_run_low");
  ruVeru.DIRECTION = Entity::RIGHT;
  // The goal is read from where the struck soldier lies now, so it holds however far the push has
  // carried him.
  co_await walkTo(ruVeru, soldier.xPos + 24, kFlight);
  SoundSystem::PlaySound("cat_soldier");
  co_await say(soldier, "world3_cutscene_8_16"_text);
  co_await say(ruVeru, "world3_cutscene_8_17"_text);
  SoundSystem::StopMusic(true);
  SoundSystem::PlaySound("iridium_voice_1");
  SoundSystem::PlaySound("cat_run_low");
  // Nothing waits for this walk: it has no goal, and he goes on running while Iridium speaks and
  // the dark falls.
  ruVeru.stateMachine.setState(IS_WALKING_STATE);
  ruVeru.speed = kFlight;
  co_await say(iridium, "world3_cutscene_8_13"_text);
  SoundSystem::PlaySound("cat_demise");
  level.hud->showDarkFade(90);
  // The fade takes 90 of these 120 frames; the last 30 are black before overState changes the
  // room.
  co_await frames(120);
}

// Only watches, as initState has set him walking. He comes from the right, and the wait ends in
// the frame that finds him at 1432 or past it. A step may overshoot, say to 1431.6, so he is put
// back on 1432 and his speed cleared.
Script::Wait RuVeruVsIridiumCutscene::kallioLimps() {
  return until([this] {
    KallioNPC& kallio = *kallioNPC;
    if (kallio.xPos > kKallioStops) return false;
    kallio.stateMachine.performAction(STOP_ACTION);
    kallio.xPos = kKallioStops, kallio.xVel = 0;
    return true;
  });
}

Script::Wait RuVeruVsIridiumCutscene::walkUpToEachOther() {
  iridiumNPC->onTop();
  for (TinSoldierEnemy* soldier : troops) {
    soldier->stateMachine.setState(IS_WALKING_STATE);
    soldier->speed = kTroopsPace;
  }
  // The goals keep the cats as far apart as they stood: 480 + 920 - 880 = 520 for Olli and 480 +
  // 944 - 880 = 544 for the soldier.
  const Script::Wait iridium = walkTo(*iridiumNPC, kIridiumStops), ruVeru = walkTo(*ruVeruNPC, kRuVeruStops),
                     olli = walkTo(*olliNPC, kRuVeruStops + kOlliX - kRuVeruX),
                     soldier = walkTo(*soldierCatNPC, kRuVeruStops + kSoldierX - kRuVeruX);
  const Script::Wait all = both(both(iridium, ruVeru), both(olli, soldier));
  // The wait outlives this call, so all is captured by copy; a reference to the local would
  // dangle. The stop comes before the return, so the soldiers halt even when Iridium is the last
  // to arrive.
  return until([this, all] {
    if (iridiumNPC->xPos >= kIridiumStops)
      for (TinSoldierEnemy* soldier : troops) soldier->stateMachine.performAction(STOP_ACTION);
    return all.isOver();
  });
}

// They strike through him.
void RuVeruVsIridiumCutscene::throwToKnees(std::initializer_list<FightingCatNPC*> cats) {
  camera.shake();
  SoundSystem::PlaySound("big_enemy_hurt");
  SoundSystem::PlaySound("enemy_hit");
  iridiumNPC->setToKnees(true, 60);
  // The blow is given Iridium's position at this moment, so the cats have to be put in their
  // places before the call, as play() does.
  for (FightingCatNPC* cat : cats) cat->attackTarget(iridiumNPC->xPos, iridiumNPC->yPos);
}

void RuVeruVsIridiumCutscene::drop(Entity& cat, int direction) {
  cat.DIRECTION = direction;
  cat.stateMachine.setState(IS_FALLING_STATE);
}

void RuVeruVsIridiumCutscene::punch() {
  level.hud->showWhiteFade(0);
  level.hud->hideWhiteFade(20);
  iridiumNPC->punchA();
}

void RuVeruVsIridiumCutscene::update() {
  StoryCutscene::update();
  if (olliNPC->is(IS_IN_IRIDIUM_HANDS_STATE)) holdOlli();
}

// Keeps the two face to face. With Iridium at 416 and facing right, Olli hangs at 436 and looks
// left; with Iridium facing left, he is at 396 and looks right. Taking 32 from y lifts him, as y
// grows downwards.
void RuVeruVsIridiumCutscene::holdOlli() {
  const bool toTheRight = iridiumNPC->DIRECTION == Entity::RIGHT;
  olliNPC->DIRECTION = toTheRight ? Entity::LEFT : Entity::RIGHT;
  olliNPC->xPos = iridiumNPC->xPos + (toTheRight ? kReach : -kReach);
  olliNPC->yPos = iridiumNPC->yPos - kLifts;
}

void RuVeruVsIridiumCutscene::overState() {
  StoryCutscene::overState();
  Utils::LEVEL_LOCAL_PROGRESSION = RuVeruLeavesTheTeamCutscene::hasRemembered;
  leaveThrough(kBackToMine);
}
