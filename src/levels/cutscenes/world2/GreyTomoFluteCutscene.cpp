#include "levels/cutscenes/world2/GreyTomoFluteCutscene.h"

#include "SoundSystem.h"
#include "entities/npcs/townsfolk/SleeperNPCs.h"
#include "levels/cameras/world_2/Level2_5Cameras.h"

void GreyTomoFluteCutscene::initState() {
  FluteCutscene::initState();
  roomCamera<Level2_5_1Camera>().yStateMachine.setState(IS_AREA_FLUTE_STATE);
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
  roomCamera<Level2_5_1Camera>().yStateMachine.setState(IS_AREA_FLUTE_1_STATE);
  co_await frames(32);
  tomo.WOKE_UP = false;
}

void GreyTomoFluteCutscene::overState() {
  FluteCutscene::overState();
  level.playMusic();
}
