/*
 * Lets the boss speak once, or waits 60 frames instead, then ends the explosions and opens the
 * arena; overState() sets Story::boss2 to 3, which skips the speech next time.
 */
#include "levels/cutscenes/world2/Boss2DeadCutscene.h"

#include "entities/enemies/Boss2Enemy.h"
#include "levels/cameras/world_2/Level2_8Cameras.h"

Script Boss2DeadCutscene::play() {
  co_await frames(30);
  if (Story::get(Story::boss2) < 3)
    co_await say(boss, "world2_cutscene_10_10"_text, 30);
  else
    co_await frames(60);
  boss.END_EXPLOSIONS = true;
  co_await frames(120);

  co_await open(kBricks);
  co_await frames(31);
}

void Boss2DeadCutscene::overState() {
  StoryCutscene::overState();
  level.playMusic();
  camera.yStateMachine.setState(IS_AREA_1_STATE);
  Story::set(Story::boss2, 3);
}
