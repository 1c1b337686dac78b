#include "interfaces/unlocks/CatUnlocksManager.h"

#include "game_utils/AchievementsManager.h"
#include "interfaces/unlocks/CatUnlockScene.h"

CatUnlocksManager::CatUnlocksManager() = default;
CatUnlocksManager::~CatUnlocksManager() = default;

void CatUnlocksManager::showUnlockScene(int cat) { unlockScene = std::make_unique<CatUnlockScene>(cat); }

void CatUnlocksManager::update() {
  if (!unlockScene) return;
  unlockScene->update();
  if (!unlockScene->DEAD) return;
  // That of the first cat comes later in the story, with the cat button.
  if (unlockScene->ID != 1) AchievementsManager::SubmitAchievement("CAT_" + std::to_string(unlockScene->ID));
  unlockScene.reset();
}
