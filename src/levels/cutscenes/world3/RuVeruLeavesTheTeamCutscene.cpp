/*
 * Plays the parting at the locked door in two halves, with a memory in between. isMemoryOver
 * chooses the half: sayNo ends in the dark and leaves the level, goAlone takes up the same places,
 * lets Ru Veru knock Alex down, catch the key and go through the door. Actors play all the parts,
 * while the hero stays behind them and takes over from Alex in overState. catchKey only works out
 * the key's place in the level; updateScreenPosition puts its sprite on the screen.
 */
#include "levels/cutscenes/world3/RuVeruLeavesTheTeamCutscene.h"

#include <numbers>

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/npcs/WalkingFolkNPCs.h"
#include "entities/npcs/cats/CatNPCs.h"
#include "entities/npcs/cats/RuVeruCatNPC.h"
#include "game_utils/Cat.h"
#include "game_utils/LevelItems.h"
#include "game_utils/SaveManager.h"
#include "interfaces/Hud.h"
#include "levels/LevelData.h"
#include "levels/collisions/CollisionsManager.h"
#include "levels/collisions/DoorExitCollision.h"
#include "sprites/particles/ParticleSprites.h"

namespace {
constexpr double kAlexX = RuVeruLeavesTheTeamCutscene::kBeginsAt, kRuVeruX = 760, kKallioX = 632;
constexpr double kAtTheDoor = 776, kAtTheLock = 808, kInside = 864;
constexpr double kStepTowardsAlex = 24;
constexpr double kKalliosPace = 0.2, kOutOfView = 24;
constexpr double kKeyFliesUp = 40;
constexpr int kDoorStaysOpen = 32;
constexpr int kToMemory = 8;
}  // namespace

RuVeruLeavesTheTeamCutscene::RuVeruLeavesTheTeamCutscene(Level& level)
    : StoryCutscene(level), isMemoryOver(Utils::LEVEL_LOCAL_PROGRESSION == hasRemembered) {}

void RuVeruLeavesTheTeamCutscene::initState() {
  StoryCutscene::initState();
  // In the first half the cats start from the hero. In the second they stand as sayNo left them:
  // Ru Veru at 760, Kallio at 632, and Alex looking left.
  makeAlex(isMemoryOver ? kAlexX : hero->xPos, hero->yPos, isMemoryOver ? Entity::LEFT : Entity::RIGHT);
  makeRuVeru(isMemoryOver ? kRuVeruX : hero->xPos, hero->yPos, heroNPC->DIRECTION);
  if (Cat::played() != Cat::big) heroNPC->onTop();
  kallioNPC = &level.npcsManager->add<KallioNPC>(kKallioX, hero->yPos, Entity::RIGHT);
  kallioNPC->sprite->visible = isMemoryOver;
  // The second half begins in full darkness, which goAlone lifts after 31 frames.
  if (isMemoryOver) level.hud->showDarkFade(0);
}

// This is no coroutine itself, it hands on the script of the chosen half.
Script RuVeruLeavesTheTeamCutscene::play() { return isMemoryOver ? goAlone() : sayNo(); }

Script RuVeruLeavesTheTeamCutscene::sayNo() {
  AlexCatNPC& alex = *heroNPC;
  RuVeruCatNPC& ruVeru = *ruVeruNPC;
  KallioNPC& kallio = *kallioNPC;

  co_await walkTo(ruVeru, kAtTheDoor);
  co_await say(alex, "world3_cutscene_8_1"_text, 20);
  turn(ruVeru);
  co_await untilState(ruVeru, IS_STANDING_STATE);
  alex.setEmotionParticle(Entity::EMOTION_SHOCKED);
  co_await say(ruVeru, "world3_cutscene_8_2"_text);
  co_await walkTo(ruVeru, kRuVeruX);
  alex.setEmotionParticle(Entity::EMOTION_WORRIED);
  co_await frames(60);

  SoundSystem::PlaySound("kallio_voice_2");
  co_await caption("world3_cutscene_8_3"_text, 0, 0.25, 0.25);
  turn(alex);
  // Kallio has been waiting unseen at the final place and now enters from beyond the left edge.
  kallio.xPos = level.camera->xPos() - kOutOfView;
  kallio.sprite->visible = true;
  co_await walkTo(kallio, kKallioX, kKalliosPace);
  co_await say(kallio, "world3_cutscene_8_4"_text, 15);
  co_await say(alex, "world3_cutscene_8_5"_text);
  co_await frames(15);
  SoundSystem::PlaySound("kallio_voice_1");
  co_await say(kallio, "world3_cutscene_8_6"_text);
  level.hud->showDarkFade(90);
  // The fade takes 90 of these frames, the other 30 stay dark before the scene ends.
  co_await frames(120);
}

Script RuVeruLeavesTheTeamCutscene::goAlone() {
  AlexCatNPC& alex = *heroNPC;
  RuVeruCatNPC& ruVeru = *ruVeruNPC;
  KallioNPC& kallio = *kallioNPC;

  co_await frames(31);
  level.hud->hideDarkFade(90);
  co_await frames(151);
  co_await say(kallio, "world3_cutscene_8_18"_text, 15);
  turn(alex);
  co_await untilState(alex, IS_STANDING_STATE);
  co_await say(alex, "world3_cutscene_8_19"_text, 30);
  co_await say(ruVeru, "world3_cutscene_8_17"_text);
  co_await walkTo(ruVeru, kRuVeruX - kStepTowardsAlex);
  co_await say(ruVeru, "world3_cutscene_8_20"_text);
  level.camera->shake();
  SoundSystem::PlaySound("explosion_medium");
  SoundSystem::PlaySound("cat_grey");
  co_await say(alex, "world3_cutscene_8_21"_text);

  ruVeru.hitTarget(alex.getMidXPos(), alex.yPos);
  kallio.setEmotionParticle(Entity::EMOTION_SHOCKED);
  co_await frames(10);
  SoundSystem::PlaySound("cat_hurt");
  // Alex lies there until the standing state is set again, after the door has closed.
  alex.holdClip(AlexCatNPC::sleepClip);
  co_await catchKey();
  co_await frames(30);

  // The level must have such a door, as the result of the search is used unchecked.
  DoorExitCollision& door = *level.collisionsManager->collisions.find<DoorExitCollision>();
  const auto doorIs = [&](State state) { return door.stateMachine.currentState == state; };
  ruVeru.DIRECTION = Entity::RIGHT;
  co_await walkTo(ruVeru, kAtTheLock);
  hero->xPos = ruVeru.xPos, hero->yPos = ruVeru.yPos;  // the key is seen over him
  door.openDoor();
  // Both states have to be excluded: a test for unlocking alone would also let a door pass that is
  // still locked.
  co_await until([&] { return !doorIs(IS_LOCKED_STATE) && !doorIs(IS_UNLOCKING_STATE); });
  // The big cat leaves the inventory once the lock is open, before he is seen to go.
  leaveTeam();
  door.stateMachine.setState(IS_OPENING_STATE);
  co_await until([&] { return doorIs(IS_OPEN_STATE); });
  co_await frames(kDoorStaysOpen);
  SoundSystem::PlaySound("cat_run_low");
  co_await walkTo(ruVeru, kInside);
  ruVeru.sprite->visible = false;
  door.stateMachine.setState(IS_CLOSING_STATE);
  co_await frames(60);

  alex.stateMachine.setState(IS_STANDING_STATE);
  alex.setEmotionParticle(Entity::EMOTION_SHOCKED);
  co_await say(kallio, "world3_cutscene_8_22"_text, 60);
  turn(alex);
  co_await say(kallio, "world3_cutscene_8_23"_text, 15);
  co_await say(alex, "world3_cutscene_8_24"_text, 30);
  SoundSystem::PlaySound("kallio_voice_2");
  co_await say(kallio, "world3_cutscene_8_25"_text);
  turn(kallio);
  co_await untilState(kallio, IS_STANDING_STATE);
  co_await walkTo(kallio, level.camera->xPos() - kOutOfView);
  turn(alex);
  co_await untilState(alex, IS_STANDING_STATE);
}

// It flies from Alex to him, slowly over the top, and there he jumps for it.
Script::Wait RuVeruLeavesTheTeamCutscene::catchKey() {
  spinningKey = std::make_unique<ParticleSprite>(SpinningKeyParticleSprite);
  Utils::world->addChild(*spinningKey);
  heroNPC->onTop();
  // The way is an angle from 0 to pi, and the top is at pi/2. The wait needs both ends, the key
  // caught and Ru Veru back on his feet, whichever comes last.
  return until([this, way = 0.0]() mutable {
    constexpr double kHalfWay = std::numbers::pi / 2;
    AlexCatNPC& alex = *heroNPC;
    RuVeruCatNPC& ruVeru = *ruVeruNPC;
    const bool wasRising = way < kHalfWay;
    // Within 0.3 of the top the key is three times slower. That makes 17 quick steps up to 1.275,
    // 24 slow ones to 1.875 and 17 quick ones to 3.15, so 58 frames in all, with the jump in the
    // 29th.
    way += std::abs(way - kHalfWay) <= 0.3 ? 0.025 : 0.075;
    if (wasRising && way >= kHalfWay) {
      ruVeru.stateMachine.setState(IS_JUMPING_STATE);
      ruVeru.xVel = 0, ruVeru.yVel = -4;
    } else if (ruVeru.is(IS_JUMPING_STATE) && ruVeru.yPos + ruVeru.yVel >= alex.yPos) {
      // Alex's height serves as the floor: when the next step would reach it, Ru Veru is set down
      // exactly there.
      ruVeru.yPos = alex.yPos;
      ruVeru.stateMachine.setState(IS_STANDING_STATE);
    }
    // With the cats at 700 and 760 the key is at 700 for an angle of 0, at 730 and 40 pixels up
    // for pi/2, and at 760 for pi.
    const double from = alex.getMidXPos(), to = ruVeru.getMidXPos();
    spinKey = {(from + to) / 2 - std::cos(way) * (to - from) / 2,
               alex.getMidYPos() - std::sin(way) * kKeyFliesUp};
    // The angle goes on growing while he lands, so the key's visibility makes sure that the sound
    // comes once.
    if (way >= std::numbers::pi && spinningKey->visible) {
      spinningKey->visible = false;
      SoundSystem::PlaySound("pot_collected");
    }
    return !spinningKey->visible && ruVeru.is(IS_STANDING_STATE);
  });
}

void RuVeruLeavesTheTeamCutscene::leaveTeam() {
  Utils::Slot.playerInventory[LevelItems::ITEM_BIG_CAT] = 0;
  level.changeCat(Cat::grey, false);
  // Hidden after the change, so that the hero, now the grey cat, isn't seen beside the actor of
  // Alex.
  hideHero();
  SaveManager::SaveInventory();
  Story::set(Story::bigCatLeft);
}

void RuVeruLeavesTheTeamCutscene::update() {
  StoryCutscene::update();
  // Set again in every frame, this keeps the view at the right end of the level for the whole
  // second half.
  if (isMemoryOver) level.camera->setXPos(level.levelData->RIGHT_MARGIN - level.camera->WIDTH);
}

void RuVeruLeavesTheTeamCutscene::updateScreenPosition(const ScreenCamera& camera) {
  // There is no key before catchKey.
  if (!spinningKey) return;
  const Point place = camera.place(spinKey.x, spinKey.y);
  spinningKey->moveTo(place.x, place.y);
}

void RuVeruLeavesTheTeamCutscene::overState() {
  StoryCutscene::overState();
  takeOverFrom(*heroNPC, Entity::RIGHT);
  kallioNPC->dead = true;
  // Only the first half leaves for the memory. After the second the grey cat goes on from Alex's
  // place.
  if (isMemoryOver) return;
  leaveThrough(kToMemory);
}

void RuVeruLeavesTheTeamCutscene::destroy() {
  // The scene owns the sprite and gives it up here, even if it ends in the middle of the flight.
  spinningKey.reset();
  StoryCutscene::destroy();
}
