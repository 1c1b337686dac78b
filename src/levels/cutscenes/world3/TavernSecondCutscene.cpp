/*
 * Lifts the dark, plays the talk and lets the dark fall again, then leaves for the room of the
 * memory.
 */
#include "levels/cutscenes/world3/TavernSecondCutscene.h"

#include "SoundSystem.h"
#include "entities/npcs/WalkingFolkNPCs.h"
#include "entities/npcs/cats/CatNPCs.h"
#include "interfaces/Hud.h"

static constexpr int kToMemory = 8;

Script TavernSecondCutscene::play() {
  AlexCatNPC& alex = *heroNPC;
  KallioNPC& kallio = *kallioNPC;

  co_await frames(121);
  level.hud->hideDarkFade(60);
  co_await say(alex, "world3_cutscene_5_1"_text, 90);
  co_await say(alex, "world3_cutscene_5_2"_text);
  SoundSystem::PlaySound("kallio_voice_1");
  co_await say(kallio, "world3_cutscene_5_3"_text, 30);
  co_await say(kallio, "world3_cutscene_5_4"_text, 30);
  co_await say(kallio, "world3_cutscene_5_5"_text);
  co_await say(kallio, "world3_cutscene_5_6"_text, 30);
  alex.setEmotionParticle(Entity::EMOTION_SHOCKED);
  co_await frames(30);
  level.hud->showDarkFade(90);
  SoundSystem::StopMusic();
  // The fade takes 90 frames, so the view is black for 30 more before the caption comes. Nothing
  // lifts it again here, and the room changes unseen.
  co_await frames(120);
  co_await caption("world3_cutscene_5_7"_text);
}

void TavernSecondCutscene::overState() {
  TavernTalkCutscene::overState();
  leaveThrough(kToMemory);
}
