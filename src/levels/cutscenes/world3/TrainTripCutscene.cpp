#include "levels/cutscenes/world3/TrainTripCutscene.h"

#include "SoundSystem.h"
#include "entities/npcs/cats/CatNPCs.h"
#include "entities/npcs/cats/RuVeruCatNPC.h"
#include "interfaces/Hud.h"
#include "levels/backgrounds/Background.h"
#include "levels/backgrounds/BackgroundsManager.h"

namespace {
constexpr double kWagon = 176, kShinjiX = 364, kAlexX = 416, kRuVeruX = 456;
constexpr double kWagonsEdge = 360;
constexpr double kRockY = 104, kRockSpeed = 5;
constexpr int kToMountains = 4;
}  // namespace

void TrainTripCutscene::initState() {
  StoryCutscene::initState();
  shinjiNPC = &makeDouble<ShinjiCatNPC>(kShinjiX, kWagon, Entity::LEFT);
  shinjiNPC->stateMachine.setState(IS_BACK_STATE);
  makeAlex(kAlexX, kWagon, Entity::LEFT);
  makeRuVeru(kRuVeruX, kWagon, Entity::LEFT);
  catRockImage.touchable = catRockImage.visible = false;
  level.backgroundsManager->background->backgroundContainer.addChild(catRockImage);
  level.hud->showDarkFade(0);
}

Script TrainTripCutscene::play() {
  AlexCatNPC& alex = *heroNPC;
  RuVeruCatNPC& ruVeru = *ruVeruNPC;
  ShinjiCatNPC& shinji = *shinjiNPC;

  co_await snore({ruVeru.xPos + ruVeru.WIDTH, ruVeru.yPos - 2}, 181);
  level.hud->hideDarkFade(120);
  co_await frames(241);
  co_await say(ruVeru, "world3_cutscene_0_10"_text);
  turn(alex);
  co_await untilState(alex, IS_STANDING_STATE);
  co_await say(alex, "world3_cutscene_0_11"_text, 30);
  co_await say(ruVeru, "world3_cutscene_0_12"_text);
  SoundSystem::StopMusic();
  co_await say(alex, "world3_cutscene_0_13"_text);
  SoundSystem::PlayMusic("emotional");
  co_await say(alex, "world3_cutscene_0_14"_text, 30);
  turn(alex);
  co_await untilState(alex, IS_STANDING_STATE);
  co_await say(alex, "world3_cutscene_0_15"_text, 30);
  co_await say(alex, "world3_cutscene_0_16"_text);
  co_await say(ruVeru, "world3_cutscene_0_17"_text, 30);
  turn(alex);
  co_await untilState(alex, IS_STANDING_STATE);
  co_await say(alex, "world3_cutscene_0_18"_text);
  co_await say(ruVeru, "world3_cutscene_0_19"_text, 60);
  co_await say(ruVeru, "world3_cutscene_0_20"_text);
  alex.setEmotionParticle(Entity::EMOTION_SHOCKED);
  co_await say(alex, "world3_cutscene_0_21"_text);

  catRockImage.visible = true;
  co_await frames(31);
  shinji.setEmotionParticle(Entity::EMOTION_SHOCKED);
  co_await frames(40);
  shinji.stateMachine.setState(IS_STANDING_STATE);
  shinji.DIRECTION = Entity::RIGHT;
  SoundSystem::PlaySound("cat_blue");
  co_await say(shinji, "world3_cutscene_0_22"_text);
  turn(alex);
  co_await say(shinji, "world3_cutscene_0_23"_text);
  turn(shinji);
  co_await untilState(shinji, IS_STANDING_STATE);
  SoundSystem::PlaySound("cat_run");
  co_await runToEdge(shinji);
  leap(shinji);
  co_await frames(31);

  turn(alex);
  SoundSystem::PlaySound("cat_ruveru");
  co_await say(ruVeru, "world3_cutscene_0_24"_text);
  turn(alex);
  SoundSystem::PlaySound("cat_run_low");
  co_await runToEdge(ruVeru);
  SoundSystem::PlaySound("cat_jump_low");
  leap(ruVeru);
  co_await runToEdge(alex);
  leap(alex);
  co_await frames(11);
  SoundSystem::StopMusic();
  level.hud->showDarkFade(30);
  co_await frames(31);
}

Script::Wait TrainTripCutscene::runToEdge(Entity& cat) {
  cat.DIRECTION = Entity::LEFT;  // even if the player was faster than its turn
  cat.stateMachine.setState(IS_RUNNING_STATE);
  return until([&cat] { return cat.xPos < kWagonsEdge; });
}

void TrainTripCutscene::leap(Entity& cat) {
  SoundSystem::PlaySound("cat_jump");
  cat.stateMachine.setState(IS_JUMPING_STATE);
  cat.xVel = -8, cat.yVel = -4;
}

void TrainTripCutscene::update() {
  StoryCutscene::update();
  rails.roll();
  if (catRockImage.visible) catRockXPos = std::max(catRockXPos - kRockSpeed, -catRockImage.width());
}

void TrainTripCutscene::updateScreenPosition(const ScreenCamera& camera) {
  catRockImage.moveTo(int(catRockXPos), int(kRockY - camera.yPos()));
}

void TrainTripCutscene::overState() {
  StoryCutscene::overState();
  leaveThrough(kToMountains);
  Story::set(Story::trainTrip);
}

void TrainTripCutscene::destroy() {
  catRockImage.removeFromParent();
  StoryCutscene::destroy();
}
