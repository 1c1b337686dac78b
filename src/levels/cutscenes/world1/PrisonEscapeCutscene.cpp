/*
 * Stages a breakout from two cages: RuVeru batters his own bar away, walks over to free Alex, and
 * the two merge into one playable cat. The room's setup finds the cages and bars them. The script
 * then times each opening to the end of a blow, and the closing step changes the hero to the big
 * cat before putting him in RuVeru's place.
 */
#include "levels/cutscenes/world1/PrisonEscapeCutscene.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/npcs/cats/CatNPCs.h"
#include "entities/npcs/cats/RuVeruCatNPC.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/Cat.h"
#include "interfaces/Hud.h"
#include "levels/decorations/DecorationsManager.h"
#include "levels/decorations/StoryDecorations.h"

namespace {
constexpr Point kLeftBar{135, 201}, kRightBar{283, 171};
constexpr double kPace = 1.5;
constexpr int kBetweenBlows[] = {53, 14, 8};  // frames: he loses his patience
}  // namespace

void PrisonEscapeCutscene::initState() {
  StoryCutscene::initState();
  makeAlex(114, 195, Entity::RIGHT);
  heroNPC->holdClip(AlexCatNPC::sleepClip);
  makeRuVeru(288, 165, Entity::LEFT);
  for (CageDecoration& cage : level.decorationsManager->decorations.of<CageDecoration>()) {
    // The lower cage is told by its height alone, the other by lying between x 232 and 396. Cages
    // that fit neither test are passed over, but the room must hold one of each, as both pointers
    // are used right after the loop.
    if (cage.yPos > 178)
      sxCage = &cage;
    else if (232 < cage.xPos && cage.xPos < 396)
      dxCage = &cage;
  }
  sxCage->setWithBar(true);
  dxCage->setWithBar(true);
  level.hud->showDarkFade(0);
}

Script PrisonEscapeCutscene::play() {
  AlexCatNPC& alex = *heroNPC;
  RuVeruCatNPC& ruVeru = *ruVeruNPC;

  co_await frames(181);
  co_await caption("intro_cutscene3_1"_text);
  co_await caption("intro_cutscene3_2"_text, 60);
  level.hud->hideDarkFade(120);
  co_await frames(120);
  co_await say(alex, "intro_cutscene3_3"_text);
  alex.stateMachine.setState(IS_WAKING_UP_STATE);
  co_await untilState(alex, IS_STANDING_STATE);
  turn(alex);
  co_await frames(30);
  turn(alex);
  co_await frames(15);
  co_await say(alex, "intro_cutscene3_4"_text);
  co_await say(ruVeru, "intro_cutscene3_5"_text);
  co_await say(ruVeru, "intro_cutscene3_6"_text, 30);
  co_await say(ruVeru, "intro_cutscene3_7"_text);
  alex.setEmotionParticle(Entity::EMOTION_SHOCKED);
  co_await say(alex, "intro_cutscene3_8"_text, 60);

  co_await frames(19);
  for (const int pause : kBetweenBlows) {
    co_await batter(kRightBar);
    co_await frames(pause);
  }
  // The fourth blow is the one that breaks the bar, so the script waits just for the end of the
  // hit and opens the cage at that moment.
  ruVeru.hitTarget(kRightBar.x, kRightBar.y);
  co_await untilState(ruVeru, IS_HITTING_END_STATE);
  SoundSystem::StopMusic();
  breakOpen(*dxCage, {281, kRightBar.y}, -1);
  co_await frames(30);
  co_await stepOut(ruVeru, 273);
  SoundSystem::PlayMusic("base_mission");
  SoundSystem::PlaySound("cat_ground_impact");
  // Two turns, so he looks round and faces the same way as before.
  for (int look = 0; look < 2; ++look) {
    turn(ruVeru);
    co_await frames(16);
  }

  co_await walkTo(ruVeru, 160, kPace);
  co_await frames(15);
  ruVeru.hitTarget(kLeftBar.x, kLeftBar.y);
  co_await untilState(ruVeru, IS_HITTING_END_STATE);
  breakOpen(*sxCage, kLeftBar, 1);
  co_await frames(30);
  alex.setEmotionParticle(Entity::EMOTION_SHOCKED);
  co_await say(alex, "intro_cutscene3_9"_text, 30);
  co_await say(alex, "intro_cutscene3_10"_text, 15);
  co_await say(ruVeru, "intro_cutscene3_11"_text);

  co_await stepOut(alex, 133);
  co_await walkTo(alex, ruVeru.xPos, kPace);
  alex.sprite->visible = false;
  co_await frames(15);
  turn(ruVeru);
  co_await untilState(ruVeru, IS_STANDING_STATE);
}

void PrisonEscapeCutscene::breakOpen(CageDecoration& cage, Point bar, int flight) {
  level.camera->shake(6);
  cage.setWithBar(false);
  SoundSystem::PlaySound("brick_destroyed_echo");
  // A flight of -1 gives a sideways value of -4 and a scale of 1; a flight of 1 gives 4 and a
  // mirrored picture.
  level.particlesManager->pushParticle(MetalRodParticleSprite, bar.x, bar.y, 4 * flight, -2, 0.9)
      .sprite->scaleX = -flight;
}

// A cage's floor is only a picture: the cat weighs nothing until it is past the edge.
Script::Wait PrisonEscapeCutscene::stepOut(Entity& cat, double edge) {
  cat.stateMachine.setState(IS_WALKING_STATE);
  cat.speed = kPace, cat.gravity_friction = 0;
  // The cat is held by reference, so it must outlive the wait. Which side counts as past the edge
  // follows its direction: facing right it is x 133 or more for Alex, facing left 273 or less for
  // RuVeru.
  return until([&cat, edge] {
    if (cat.DIRECTION == Entity::RIGHT ? cat.xPos >= edge : cat.xPos <= edge) cat.gravity_friction = 0.25;
    return cat.is(IS_STANDING_STATE);
  });
}

void PrisonEscapeCutscene::overState() {
  StoryCutscene::overState();
  level.changeCat(Cat::big, false);
  takeOverFrom(*ruVeruNPC, Entity::RIGHT);
}
