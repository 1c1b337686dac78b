/*
 * Gives the explosions 120 frames before ending them, waits 120 more, then opens the bricks and
 * returns music and view to the level.
 */
#include "levels/cutscenes/world3/Boss3DeadCutscene.h"

#include "entities/enemies/Boss3Enemy.h"
#include "levels/cameras/world_3/Level3_8Cameras.h"

Script Boss3DeadCutscene::play() {
  co_await frames(120);
  boss.END_EXPLOSIONS = true;
  co_await frames(120);
  co_await open(kBricks);
  co_await frames(31);
}

void Boss3DeadCutscene::overState() {
  Boss3ArenaCutscene::overState();
  level.playMusic();
  camera.yStateMachine.setState(IS_AREA_1_STATE);
}
