/*
 * Plays the deal with Kuro: the talk, the unlocking shown by the HUD, and Kuro's walk into the
 * hero. The lasting effects wait for overState, which removes him and enters the new cat and the
 * payment in the inventory.
 */
#include "levels/cutscenes/world3/KuroCatJoinsTeamCutscene.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/npcs/cats/KuroCatNPC.h"
#include "game_utils/Cat.h"
#include "game_utils/LevelItems.h"
#include "game_utils/SaveManager.h"
#include "interfaces/Hud.h"

static constexpr double kBeforeKuro = 1263;

void KuroCatJoinsTeamCutscene::initState() {
  StoryCutscene::initState();
  SoundSystem::PlayMusic("silly");
  hero->xVel = 0;
}

Script KuroCatJoinsTeamCutscene::play() {
  KuroCatNPC& kuro = *level.npcsManager->last<KuroCatNPC>();
  CatUnlocksManager& unlocks = *level.hud->catUnlockManager;

  // A hero who is already past this point is not sent back.
  if (hero->xPos < kBeforeKuro) co_await walkHeroTo(kBeforeKuro);
  co_await haltHero(hero->DIRECTION);
  if (hero->DIRECTION == Entity::RIGHT) hero->stateMachine.setState(IS_TURNING_STATE);
  co_await say(*hero, "world3_cutscene_2_15"_text, 15);
  kuro.bounce();
  co_await say(kuro, "world3_cutscene_2_16"_text, 15);
  co_await say(kuro, "world3_cutscene_2_17"_text);
  kuro.bounce();
  co_await say(kuro, "world3_cutscene_2_18"_text, 15);
  unlocks.showUnlockScene(Cat::dark);
  // The script rests until the HUD has dropped its unlock scene.
  co_await until([&] { return !unlocks.unlockScene; });

  hero->onTop();
  co_await walkTo(kuro, hero->xPos);
}

void KuroCatJoinsTeamCutscene::overState() {
  StoryCutscene::overState();
  level.npcsManager->last<KuroCatNPC>()->dead = true;
  level.playMusic();
  Utils::Slot.playerInventory[LevelItems::ITEM_DARK_CAT] = 1;
  // The price is simply subtracted, so the scene presupposes that many coins. One save then covers
  // both the cat and the payment.
  Utils::Slot.playerInventory[LevelItems::ITEM_COIN] -= KuroCatNPC::kPrice;
  SaveManager::SaveInventory();
}
