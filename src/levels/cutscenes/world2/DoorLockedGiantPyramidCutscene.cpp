/*
 * Holds the hero at kHeroX on each update while he is startled, speaks, turns round and speaks
 * again; the second line waits for the turn to end.
 */
#include "levels/cutscenes/world2/DoorLockedGiantPyramidCutscene.h"

#include "entities/Hero.h"

void DoorLockedGiantPyramidCutscene::update() {
  hero->xPos = kHeroX, hero->xVel = 0;
  StoryCutscene::update();
}

Script DoorLockedGiantPyramidCutscene::play() {
  co_await frames(2);
  hero->setEmotionParticle(Entity::EMOTION_SHOCKED);
  co_await frames(29);
  co_await say(*hero, "world2_cutscene_8_1"_text);
  hero->stateMachine.setState(IS_TURNING_STATE);
  co_await untilState(*hero, IS_STANDING_STATE);
  co_await say(*hero, "world2_cutscene_8_2"_text);
}
