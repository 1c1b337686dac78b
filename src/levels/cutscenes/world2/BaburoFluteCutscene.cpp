/*
 * Plays the flute, wakes Baburo, and after his three lines offers a bell as a reward. The story
 * flag is set only when the scene is over.
 */
#include "levels/cutscenes/world2/BaburoFluteCutscene.h"

#include "SoundSystem.h"
#include "entities/npcs/townsfolk/SleeperNPCs.h"
#include "levels/items/ItemsManager.h"
#include "levels/items/SpecialItems.h"

Script BaburoFluteCutscene::play() {
  BaburoNPC& baburo = *level.npcsManager->last<BaburoNPC>();

  co_await playFlute();
  // The flute has to finish first, or this music would start over its tune.
  SoundSystem::PlayMusic("underwater_background");
  baburo.WOKE_UP = true;
  co_await startle(baburo);
  co_await frames(31);
  SoundSystem::PlaySound("baburu");
  co_await say(baburo, "baburo_cutscene_1"_text);
  co_await say(baburo, "baburo_cutscene_2"_text);
  co_await frames(30);
  co_await say(baburo, "baburo_cutscene_3"_text);
  level.itemsManager->offerReward(level.make<BellItem>(kBell.x, kBell.y, kBellSlot));
  co_await frames(31);
}

void BaburoFluteCutscene::overState() {
  FluteCutscene::overState();
  Story::set(Story::baburoWoken);
}
