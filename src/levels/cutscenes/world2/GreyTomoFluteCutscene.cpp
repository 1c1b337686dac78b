/*
 * Plays the flute, wakes the tomo for two lines and lets him sleep again, with the camera moved to
 * one area before and another after. WOKE_UP is true only during the talk, and overState() brings
 * back the level's music.
 */
#include "levels/cutscenes/world2/GreyTomoFluteCutscene.h"

#include "SoundSystem.h"
#include "entities/npcs/townsfolk/SleeperNPCs.h"
#include "levels/cameras/world_2/Level2_5Cameras.h"

void GreyTomoFluteCutscene::initState() {
  FluteCutscene::initState();
  moveView(IS_AREA_FLUTE_STATE);
}

Script GreyTomoFluteCutscene::play() {
  auto& tomo = *level.npcsManager->last<GreySleepingTomoNPC>();

  co_await playFlute();
  SoundSystem::PlayMusic("outside_sea_background");
  tomo.WOKE_UP = true;
  co_await startle(tomo);
  co_await frames(31);
  co_await say(tomo, "grey_tomo_cutscene_1"_text);
  co_await say(tomo, "grey_tomo_cutscene_2"_text);
  moveView(IS_AREA_FLUTE_1_STATE);
  co_await frames(32);
  tomo.WOKE_UP = false;
}

// He sleeps in a test room too.
void GreyTomoFluteCutscene::moveView(State area) {
  // With any other camera the cast gives null, and the view stays as it is.
  if (auto* camera = dynamic_cast<Level2_5_1Camera*>(level.camera.get()))
    camera->yStateMachine.setState(area);
}

void GreyTomoFluteCutscene::overState() {
  FluteCutscene::overState();
  level.playMusic();
}
