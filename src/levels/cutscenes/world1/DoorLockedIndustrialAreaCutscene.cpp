/*
 * Sends ruVeru to a door he cannot open, while alex stays where the hero stood. play() is a
 * coroutine whose waits set the pace: two blows, a walk back, two lines of talk. overState() then
 * hands the hero over at alex's place, facing left.
 */
#include "levels/cutscenes/world1/DoorLockedIndustrialAreaCutscene.h"

#include "entities/Hero.h"
#include "entities/npcs/cats/CatNPCs.h"
#include "entities/npcs/cats/RuVeruCatNPC.h"
#include "game_utils/Cat.h"

namespace {
constexpr double kSeesTheLock = 408, kAtTheDoor = 440, kBackAgain = 400;
constexpr Point kDoor{474, 152};
constexpr int kBeforeBlows[] = {20, 15};  // frames
}  // namespace

void DoorLockedIndustrialAreaCutscene::initState() {
  StoryCutscene::initState();
  makeRuVeru(hero->xPos, hero->yPos, Entity::RIGHT);
  makeAlex(hero->xPos, hero->yPos, Entity::RIGHT);
  if (Cat::played() == Cat::big) ruVeruNPC->onTop();
}

Script DoorLockedIndustrialAreaCutscene::play() {
  AlexCatNPC& alex = *heroNPC;
  RuVeruCatNPC& ruVeru = *ruVeruNPC;

  co_await walkTo(ruVeru, kSeesTheLock);
  ruVeru.setEmotionParticle(Entity::EMOTION_SHOCKED);
  co_await frames(31);
  co_await walkTo(ruVeru, kAtTheDoor);
  // One blow for each entry: 20 frames of waiting before the first, 15 before the second. A
  // further entry would add a further blow.
  for (const int pause : kBeforeBlows) {
    co_await frames(pause);
    co_await batter(kDoor);
  }
  co_await frames(25);
  alex.setEmotionParticle(Entity::EMOTION_WORRIED);

  co_await frames(31);
  turn(ruVeru);
  // The turn has to end in the standing state before walkTo gives him something new to do.
  co_await untilState(ruVeru, IS_STANDING_STATE);
  co_await walkTo(ruVeru, kBackAgain);
  co_await say(ruVeru, "intro_cutscene_8_1"_text);
  co_await say(ruVeru, "intro_cutscene_8_2"_text);
  turn(alex);
  co_await walkTo(ruVeru, alex.xPos);
  co_await nextFrame();
}

void DoorLockedIndustrialAreaCutscene::overState() {
  StoryCutscene::overState();
  takeOverFrom(*heroNPC, Entity::LEFT);
}
