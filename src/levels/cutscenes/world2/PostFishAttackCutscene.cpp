/*
 * Shows the three cats ashore after a spell of darkness, unlocks the water cat and lets the other
 * two walk into Shinji. The hero becomes the water cat in the dark and stays hidden behind
 * Shinji's double until overState() lets him take over. For the walk two tiles of the level are
 * altered, and overState() has to restore them.
 */
#include "levels/cutscenes/world2/PostFishAttackCutscene.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/npcs/cats/CatNPCs.h"
#include "entities/npcs/cats/RuVeruCatNPC.h"
#include "game_utils/Cat.h"
#include "interfaces/Hud.h"
#include "levels/LevelData.h"
#include "levels/cameras/world_2/Level2_1Cameras.h"

namespace {
constexpr double kAlexX = 344, kRuVeruX = 472, kShore = 160;

// The edges of the step on which Shinji stands. The others come up them.
constexpr int kStepRow = 10, kStepLeft = 24, kStepRight = 27;
}  // namespace

void PostFishAttackCutscene::initState() {
  StoryCutscene::initState();
  makeAlex(kAlexX, kShore, Entity::RIGHT).setWet(true);
  makeRuVeru(kRuVeruX, kShore, Entity::LEFT).setWet(true);
  shinjiNPC = &makeDouble<ShinjiCatNPC>(hero->xPos, hero->yPos, Entity::RIGHT);
  // With slopes for edges, the cats from either side can walk up to Shinji.
  level.levelData->setTileValueAt(kStepLeft, kStepRow, TileCode::rising);
  level.levelData->setTileValueAt(kStepRight, kStepRow, TileCode::falling);
  // Comes after Shinji's double has taken the hero's position.
  level.changeCat(Cat::water, false);
  hero->sprite->visible = false;
  level.hud->showDarkFade(0);
}

Script PostFishAttackCutscene::play() {
  AlexCatNPC& alex = *heroNPC;
  RuVeruCatNPC& ruVeru = *ruVeruNPC;
  ShinjiCatNPC& shinji = *shinjiNPC;
  CatUnlocksManager& unlocks = *level.hud->catUnlockManager;

  co_await frames(181);
  level.hud->hideDarkFade(120);
  co_await frames(61);
  turn(shinji);
  co_await frames(30);
  turn(shinji);
  co_await frames(90);
  co_await say(shinji, "world2_cutscene_3_1"_text);
  co_await say(ruVeru, "world2_cutscene_3_2"_text);
  co_await say(shinji, "world2_cutscene_3_3"_text);
  unlocks.showUnlockScene(Cat::water);
  // The script rests until the unlock scene is gone.
  co_await until([&] { return !unlocks.unlockScene; });

  shinji.onTop();
  alex.setWet(false);
  ruVeru.setWet(false);
  const Script::Wait alexWalks = walkTo(alex, shinji.xPos), ruVeruWalks = walkTo(ruVeru, shinji.xPos);
  co_await both(alexWalks, ruVeruWalks);
  // Both now stand where Shinji is, so hiding them leaves one cat to be seen.
  alex.sprite->visible = ruVeru.sprite->visible = false;
  co_await frames(15);
}

void PostFishAttackCutscene::overState() {
  StoryCutscene::overState();
  SoundSystem::PlayMusic("ocean");
  roomCamera<Level2_1_3Camera>().xStateMachine.performAction(END_ACTION);
  takeOverFrom(*shinjiNPC, shinjiNPC->DIRECTION);
  shinjiNPC->dead = true;
  // Both edges become solid again, so the slopes last no longer than the scene.
  for (const int column : {kStepLeft, kStepRight})
    level.levelData->setTileValueAt(column, kStepRow, TileCode::solid);
  Story::set(Story::fishAttack);
}
