#include "levels/cutscenes/world1/CatButtonCutscene.h"

#include <utility>

#include "SoundSystem.h"
#include "game_utils/AchievementsManager.h"
#include "interfaces/SoundHud.h"
#include "levels/collisions/CollisionsManager.h"
#include "levels/collisions/TutorialCollisions.h"

namespace {
constexpr double kLastSign = 240;
}  // namespace

CatButtonCutscene::CatButtonCutscene(Level& level) : SpotlightCutscene(level) { IS_BLACK_BANDS = false; }

void CatButtonCutscene::initState() {
  StoryCutscene::initState();
  spotlight.emplace(std::make_unique<DarkCircleSprite>(), Utils::IS_IPHONE_X ? 1 : 2);
  level.soundHud->hudPanel.toFront();  // the game can still be paused
  level.soundHud->showCatButton();
  for (TutorialCollision& sign : level.collisionsManager->collisions.of<TutorialCollision>())
    if (sign.xPos < kLastSign) signBox_ = &sign.aabb;
  fullSignBox_ = std::exchange(*signBox_, {});
}

Script CatButtonCutscene::play() {
  co_await frames(14);
  co_await pointOut(level.soundHud->catButtonPanel.catButton, "arrowKeyUp"_hud, 149);
  SoundSystem::StopMusic(false);
  spotlight->fadeOut();
  co_await frames(31);
}

void CatButtonCutscene::overState() {
  StoryCutscene::overState();
  AchievementsManager::SubmitAchievement("CAT_1");
  SoundSystem::PlayMusic("nature");
  *signBox_ = fullSignBox_;
  Story::set(Story::catButton);
}
