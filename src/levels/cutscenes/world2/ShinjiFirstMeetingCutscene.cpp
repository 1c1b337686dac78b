/*
 * Plays the meeting at the cabin door with doubles of the cats, and at its end hands over the
 * water cat and leads on to the sea. play() waits in turn on walks, states, spoken lines and the
 * camera's tween, so each step relies on the one before it being over. lookOut() and leapAshore()
 * start a movement at once and return the wait for its end. Story progress is written in
 * overState().
 */
#include "levels/cutscenes/world2/ShinjiFirstMeetingCutscene.h"

#include <numbers>

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/npcs/cats/CatNPCs.h"
#include "entities/npcs/cats/RuVeruCatNPC.h"
#include "game_utils/LevelItems.h"
#include "game_utils/SaveManager.h"
#include "interfaces/Hud.h"
#include "levels/cameras/world_2/Level2_1Cameras.h"
#include "levels/decorations/DecorationsManager.h"
#include "levels/decorations/StoryDecorations.h"
#include "sprites/cats/CatSprite.h"

namespace {
constexpr Point kCabin{440, 228};
constexpr double kInTheDoor = 420, kAshore = 368, kLeapHeight = 24;
constexpr double kBetweenCats = 40, kBeforeRuVeru = 344;
constexpr int kToSea = 1;
}  // namespace

void ShinjiFirstMeetingCutscene::initState() {
  StoryCutscene::initState();
  hero->xPos = kBeginsAt, hero->xVel = 0;
  makeAlex(hero->xPos, hero->yPos, Entity::RIGHT);
  makeRuVeru(hero->xPos, hero->yPos, Entity::RIGHT);
  shinjiNPC = &makeDouble<ShinjiCatNPC>(kCabin.x, kCabin.y, Entity::LEFT);
  // He exists from the start but stays unseen until the door has opened and the view has arrived.
  shinjiNPC->sprite->visible = false;
}

Script ShinjiFirstMeetingCutscene::play() {
  AlexCatNPC& alex = *heroNPC;
  RuVeruCatNPC& ruVeru = *ruVeruNPC;
  ShinjiCatNPC& shinji = *shinjiNPC;
  auto& camera = roomCamera<Level2_1_1Camera>();
  auto& door = *level.decorationsManager->decorations.find<DoorExitDecoration>();

  // The big cat starts from the same spot as the grey one, at 248, and so walks on to 288 before
  // it turns back.
  co_await walkTo(ruVeru, alex.xPos + kBetweenCats);
  turn(ruVeru);
  co_await untilState(ruVeru, IS_STANDING_STATE);
  co_await say(ruVeru, "world2_cutscene_1_1"_text, 15);

  SoundSystem::PlaySound("door_open");
  SoundSystem::StopMusic();
  door.openDoor();
  camera.startCutscene(true);
  co_await until([&] { return camera.xTween->POSITION_REACHED_FLAG; });
  shinji.sprite->visible = true;
  door.setOnTop();
  co_await lookOut();
  ruVeru.setEmotionParticle(Entity::EMOTION_SHOCKED);
  co_await say(shinji, "world2_cutscene_1_2"_text);
  SoundSystem::PlaySound("door_close");
  door.closeDoor();
  turn(ruVeru);
  co_await frames(21);
  co_await leapAshore();
  co_await frames(16);

  SoundSystem::PlayMusic("silly");
  camera.startCutscene(false);
  co_await walkTo(shinji, kBeforeRuVeru);
  // The view travels back while Shinji walks. He speaks only when both are done, whichever takes
  // longer.
  co_await until([&] { return camera.xStateMachine.currentState == IS_AREA_1_STATE; });
  co_await say(shinji, "world2_cutscene_1_3"_text);
  alex.hop();
  co_await say(alex, "world2_cutscene_1_4"_text);
  co_await say(shinji, "world2_cutscene_1_5"_text);

  ruVeru.playClip(CatClip::levelComplete);
  SoundSystem::PlaySound("explosion");
  camera.shake();
  co_await say(ruVeru, "world2_cutscene_1_6"_text);
  ruVeru.playClip(CatClip::stand);
  shinji.setEmotionParticle(Entity::EMOTION_WORRIED);
  co_await say(shinji, "world2_cutscene_1_7"_text);
  co_await say(shinji, "world2_cutscene_1_8"_text);

  SoundSystem::PlayMusic("sleep");
  level.hud->showDarkFade(150);
  co_await frames(400);
}

// His boat lies a little lower than the planks.
Script::Wait ShinjiFirstMeetingCutscene::lookOut() {
  // The walk is already under way when gravity is taken from him, and the caller awaits it. With
  // gravity left on, he would not keep to the height of his cabin.
  Script::Wait walk = walkTo(*shinjiNPC, kInTheDoor);
  shinjiNPC->gravity_friction = 0;
  return walk;
}

Script::Wait ShinjiFirstMeetingCutscene::leapAshore() {
  SoundSystem::PlaySound("cat_jump");
  shinjiNPC->playClip(CatClip::jump);
  return until([this, way = 0.0]() mutable {
    // The leap takes 32 frames. Halfway, at 0.5, he is at x 394 and 24 above the start, at 204; at
    // 1 the sine is back to zero, so he lands at x 368 on the height he left.
    way = std::min(way + 1.0 / 32, 1.0);
    shinjiNPC->xPos = kInTheDoor + (kAshore - kInTheDoor) * way;
    shinjiNPC->yPos = kCabin.y - kLeapHeight * std::sin(std::numbers::pi * way);
    if (way < 1) return false;
    SoundSystem::PlaySound("cat_falls_ground");
    shinjiNPC->playClip(CatClip::stand);
    return true;
  });
}

void ShinjiFirstMeetingCutscene::overState() {
  StoryCutscene::overState();
  // The cat must be in the inventory before it is saved.
  Utils::Slot.playerInventory[LevelItems::ITEM_WATER_CAT] = 1;
  SaveManager::SaveInventory();
  leaveThrough(kToSea);
  Story::set(Story::lostKittens);
  Story::set(Story::shinjiMet);  // the last one, since it keeps the scene from playing again
}
