/*
 * Lets the cat discover two generals and their soldiers, speak up and be struck down from behind.
 * The generals and soldiers are already in the level; initState() collects them and adds the cat's
 * NPC and three boats in the sky. play() runs the scene, while update() carries the hero along
 * during the first walk and, once play() has set the flag, moves the boats. overState() hands over
 * to the hero and leaves the level through an exit.
 */
#include "levels/cutscenes/world1/IntroCrashSiteCutscene.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/enemies/EnemiesManager.h"
#include "entities/npcs/NPCsManager.h"
#include "entities/npcs/cats/CatNPCs.h"
#include "entities/npcs/generals/BlueGeneralNPC.h"
#include "entities/npcs/generals/YellowGeneralNPC.h"
#include "game_utils/Chance.h"
#include "interfaces/Hud.h"
#include "levels/LevelData.h"
#include "levels/backgrounds/Background.h"
#include "levels/backgrounds/BackgroundsManager.h"
#include "levels/backgrounds/elements/BoatElements.h"
#include "levels/cameras/behaviours/VelShiftHorScrollBehaviour.h"
#include "sprites/npcs/GeneralSprites.h"

namespace {
constexpr double kFirstStop = 424, kSecondStop = 728, kArmsLength = 26;
constexpr Point kBoats[] = {{0, 64}, {160, 88}, {240, 64}};  // from the right edge of the view
constexpr double kBoatSpeed = 0.5, kBoatMargin = 32;
constexpr int kGeneralsVoice = Dialog::SOUND_YELLOW_GENERAL;
}  // namespace

void IntroCrashSiteCutscene::initState() {
  StoryCutscene::initState();
  hero->AVOID_COLLISION_DETECTION = true;
  makeAlex(hero->xPos, hero->yPos, Entity::RIGHT);
  yellowGeneralNPC = level.npcsManager->last<YellowGeneralNPC>();
  blueGeneralNPC = level.npcsManager->last<BlueGeneralNPC>();
  for (Enemy& soldier : level.enemiesManager->enemies) soldiers.push_back(&soldier);

  ScreenCamera& camera = *level.camera;
  camera.changeHorBehaviour(std::make_shared<VelShiftHorScrollBehaviour>(level));
  // Keeps the view from running ahead to the generals: its middle can get no further than 432,
  // just past the first stop. play() lifts the limit before it pans.
  camera.RIGHT_MARGIN = kFirstStop + 8 + camera.HALF_WIDTH;

  Background& sky = *level.backgroundsManager->background;
  for (const auto [x, y] : kBoats) {
    auto& boat = sky.add<FlyingBoatElement>(camera.xPos() + camera.WIDTH + x, y, sky.layer_static);
    // Index 0 places each boat behind what the layer already holds.
    sky.layer_static.setChildIndex(boat.sub_container, 0);
    flyingBoats.push_back(&boat);
  }
}

Script IntroCrashSiteCutscene::play() {
  NPC &cat = *heroNPC, &yellow = *yellowGeneralNPC, &blue = *blueGeneralNPC;
  ScreenCamera& camera = *level.camera;

  co_await frames(91);
  SoundSystem::PlaySound("cat_run");
  co_await walkTo(cat, kFirstStop);
  co_await frames(11);
  cat.setEmotionParticle(Entity::EMOTION_SHOCKED);
  co_await frames(22);
  // The level's own margin must be back before the pan, because the target is worked out from it.
  camera.RIGHT_MARGIN = level.levelData->RIGHT_MARGIN;
  panTo(camera.RIGHT_MARGIN - camera.WIDTH, 1);
  co_await frames(60);

  SoundSystem::PlaySound("explosion_medium");
  SoundSystem::PlaySound("yellow_order");
  camera.shake(6);
  yellow.playClip(YellowGeneralNPCSprite::yell);
  co_await say(yellow, "intro_cutscene2_1"_text, 0, kGeneralsVoice);
  co_await say(yellow, "intro_cutscene2_2"_text, 0, kGeneralsVoice);

  areBoatsDrifting_ = true;
  yellow.playClip(NPCSprite::stand);
  for (Enemy* soldier : guard()) soldier->setEmotionParticle(Entity::EMOTION_WORRIED);
  for (int tremble = 0; tremble < 9; ++tremble) {
    co_await frames(tremble == 0 ? 3 : 4);
    for (Enemy* soldier : guard()) {
      // Each pass flips a soldier between his post and one pixel to the right, as the bool counts
      // as 0 or 1: from 820 to 821 and back to 820. The sound is played only on the way out.
      const bool isAtPost = soldier->xPos == soldier->originalXPos;
      if (isAtPost) SoundSystem::PlaySound("blue_platform");
      soldier->xPos = soldier->originalXPos + isAtPost;
    }
  }
  co_await frames(26);
  startleGeneral(IS_BACK_STATE);
  co_await frames(59);
  SoundSystem::PlaySound("yellow_laugh");
  co_await say(yellow, "intro_cutscene2_3"_text, 0, kGeneralsVoice);
  co_await say(yellow, "intro_cutscene2_4"_text, 0, kGeneralsVoice);

  // While the view is on the generals, the cat is moved to 48 pixels left of it, so that he walks
  // in from the edge.
  cat.xPos = camera.xPos() - 48;
  co_await walkTo(cat, kSecondStop);
  SoundSystem::PlaySound("cat_grey");
  co_await say(cat, "intro_cutscene2_5"_text, 0, Dialog::SOUND_CAT);

  startleGeneral(IS_STANDING_STATE);
  // One delay for each soldier, at the same index, so that they do not turn in step. The loop
  // below runs for 60 frames, well past the longest delay, and so each of them turns once.
  std::vector<int> turningDelays(soldiers.size());
  for (int& delay : turningDelays) delay = Chance::between(0, 10);
  for (int frame = 0; frame < 60; ++frame) {
    for (size_t i = 0; i < soldiers.size(); ++i)
      if (turningDelays[i] == frame) soldiers[i]->stateMachine.setState(IS_TURNING_STATE);
    co_await nextFrame();
  }
  cat.setEmotionParticle(Entity::EMOTION_WORRIED);
  co_await frames(90);
  blue.xPos = camera.xPos() - 24, blue.DIRECTION = Entity::RIGHT;
  co_await say(cat, "intro_cutscene2_6"_text);

  // He stops 26 pixels behind the cat, at 702 if the cat stands at 728, which is within reach of
  // the punch.
  co_await walkTo(blue, cat.xPos - kArmsLength, 0.5);
  co_await frames(10);
  // Holds the raised arm for 42 frames. The next frame of the clip comes together with the cry,
  // the cat's fall and the shake, so that they read as one blow.
  blue.holdClip(BlueGeneralNPCSprite::punch, 1);
  co_await frames(42);
  SoundSystem::StopMusic(true);
  SoundSystem::PlaySound("cat_hurt");
  blue.holdClip(BlueGeneralNPCSprite::punch, 2);
  cat.holdClip(AlexCatNPC::sleepClip);
  camera.shake(6);
  co_await frames(10);
  level.hud->showDarkFade(0);
  co_await frames(30);
}

void IntroCrashSiteCutscene::update() {
  StoryCutscene::update();
  // Past the first stop the hero stays behind, and the cat's later jump to the edge of the view
  // does not pull him along unless it lands left of 424.
  if (heroNPC->xPos < kFirstStop) hero->xPos = heroNPC->xPos, hero->yPos = heroNPC->yPos;  // the view follows
  if (!areBoatsDrifting_) return;
  // The step is taken inside the test. A boat that goes from -32 to -32.5 is put 32 pixels beyond
  // the right edge and drifts in again.
  for (BackgroundElement* boat : flyingBoats)
    if ((boat->xPos -= kBoatSpeed) < -kBoatMargin) boat->xPos = level.camera->WIDTH + kBoatMargin;
}

std::vector<Enemy*> IntroCrashSiteCutscene::guard() const {
  // Works on a copy, so erasing leaves the full list for the later turn. Only soldiers strictly
  // between 808 and 840 remain, judged by where they are at the moment of the call.
  auto guard = soldiers;
  std::erase_if(guard, [](Enemy* soldier) { return soldier->xPos <= 808 || soldier->xPos >= 840; });
  return guard;
}

void IntroCrashSiteCutscene::startleGeneral(State state) {
  yellowGeneralNPC->stateMachine.setState(state);
  yellowGeneralNPC->setEmotionParticle(Entity::EMOTION_SHOCKED);
  yellowGeneralNPC->yVel = -2;
}

void IntroCrashSiteCutscene::overState() {
  StoryCutscene::overState();
  takeOverFrom(*heroNPC, Entity::RIGHT);
  leaveThrough(1);
  Story::set(Story::crashSite);
}
