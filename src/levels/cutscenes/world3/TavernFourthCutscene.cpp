/*
 * Lifts the dark that the base class has set, plays the talk, and then gives the game back to the
 * player. overState puts the hero in the place of Alex's double, so the player goes on from where
 * the scene has left him.
 */
#include "levels/cutscenes/world3/TavernFourthCutscene.h"

#include "SoundSystem.h"
#include "entities/npcs/WalkingFolkNPCs.h"
#include "entities/npcs/cats/CatNPCs.h"
#include "entities/npcs/cats/RuVeruCatNPC.h"
#include "game_utils/Cat.h"
#include "interfaces/Hud.h"
#include "levels/cameras/world_3/Level3_5Cameras.h"

Script TavernFourthCutscene::play() {
  AlexCatNPC& alex = *heroNPC;
  RuVeruCatNPC& ruVeru = *ruVeruNPC;
  KallioNPC& kallio = *kallioNPC;

  co_await frames(31);
  level.hud->hideDarkFade(60);
  co_await say(kallio, "world3_cutscene_5_20"_text, 90);
  co_await say(kallio, "world3_cutscene_5_21"_text, 30);
  SoundSystem::PlaySound("cat_grey");
  co_await say(alex, "world3_cutscene_5_22"_text);
  co_await say(kallio, "world3_cutscene_5_23"_text);
  SoundSystem::PlaySound("cat_ruveru");
  ruVeru.setEmotionParticle(Entity::EMOTION_SHOCKED);
  co_await say(ruVeru, "world3_cutscene_5_24"_text);
  co_await say(kallio, "world3_cutscene_5_25"_text, 30);

  co_await frames(60);
  SoundSystem::PlaySound("kallio_voice_1");
  co_await say(kallio, "world3_cutscene_5_26"_text);
  ruVeru.setEmotionParticle(Entity::EMOTION_SHOCKED);
  alex.setEmotionParticle(Entity::EMOTION_QUESTION);
  co_await say(kallio, "world3_cutscene_5_27"_text, 120);
  co_await say(alex, "world3_cutscene_5_28"_text);
  alex.onTop();
  // RuVeru comes from 438 to Alex's own spot at 462, so the two overlap, with Alex brought to the
  // front.
  co_await walkTo(ruVeru, alex.xPos);
}

void TavernFourthCutscene::overState() {
  TavernTalkCutscene::overState();
  level.changeCat(Cat::grey, false);
  // The cat is changed first, so the hero is already the grey one when he takes Alex's place.
  takeOverFrom(*heroNPC, heroNPC->DIRECTION);
  roomCamera<Level3_5_2Camera>().xStateMachine.setState(IS_AREA_7_STATE);
  Story::set(Story::tavernLeft);
}
