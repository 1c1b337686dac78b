/*
 * Shows soldiers marching into a bazaar while the two cats look on, then has Laal call them into
 * her house. The hero is held in place by update() until the script lets go of him, and then walks
 * to the door by simulated key presses. Camera moves are asked for as actions on the room camera's
 * state machine, and the door that Laal comes out of has the same number as the exit at the end.
 */
#include "levels/cutscenes/world2/BlueGeneralInRamalTownCutscene.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/enemies/EnemiesManager.h"
#include "entities/enemies/SoldierEnemies.h"
#include "entities/npcs/WalkingFolkNPCs.h"
#include "entities/npcs/cats/CatNPCs.h"
#include "entities/npcs/generals/BlueGeneralNPC.h"
#include "game_utils/Cat.h"
#include "interfaces/Hud.h"
#include "levels/cameras/world_2/Level2_5Cameras.h"
#include "levels/collisions/CollisionsManager.h"
#include "levels/collisions/DoorExitCollision.h"

namespace {
constexpr double kStreet = 192, kOtherCatX = 928;
constexpr double kGeneralX = 472, kSoldiersX[] = {440, 416, 392};
constexpr Point kLaalsDoor{1112, 112};
constexpr double kLaalX = 1040, kIntoHouse = 1108;
constexpr int kToLaal = 3;
}  // namespace

void BlueGeneralInRamalTownCutscene::initState() {
  StoryCutscene::initState();
  SoundSystem::StopMusic();
  blueGeneralNPC = &level.npcsManager->add<BlueGeneralNPC>(kGeneralX, kStreet, Entity::RIGHT);
  for (const double x : kSoldiersX) {
    // The enemies manager gets the same pointer as troop, which is kept so that the script can set
    // the soldiers' states and speeds.
    troop.push_back(&level.make<TinSoldierEnemy>(x, kStreet, Entity::RIGHT, SoldierEnemy::kGuard));
    troop.back()->updateScreenPosition(*level.camera);
    level.enemiesManager->enemies.push_back(troop.back());
  }
  laalNPC = &level.npcsManager->add<LaalNPC>(kLaalsDoor.x, kLaalsDoor.y, Entity::LEFT);
  laalNPC->sprite->visible = false;
}

Script BlueGeneralInRamalTownCutscene::play() {
  LaalNPC& laal = *laalNPC;
  auto& view = roomCamera<Level2_5_2Camera>().xStateMachine;

  co_await heroStands(6);
  hero->setEmotionParticle(Entity::EMOTION_SHOCKED);
  view.performAction(GETS_INTO_AREA_2_ACTION);
  co_await frames(31);
  if (hero->DIRECTION == Entity::RIGHT) hero->stateMachine.setState(IS_TURNING_STATE);
  co_await heroStands(11);
  NPC& otherCat = makeOtherCat();
  // The other cat is made at the hero's own position, so the hero is drawn over it until it steps
  // out to the left.
  hero->onTop();
  co_await walkTo(otherCat, kOtherCatX);
  otherCat.setEmotionParticle(Entity::EMOTION_SHOCKED);
  SoundSystem::PlayMusic("tin_army");
  co_await say(otherCat, "world2_cutscene_5_1"_text, 30);

  view.performAction(GETS_INTO_AREA_3_ACTION);
  blueGeneralNPC->stateMachine.setState(IS_WALKING_STATE);
  for (Enemy* soldier : troop) soldier->stateMachine.setState(IS_WALKING_STATE);
  // Set after the change to walking; the soldiers get five times the general's speed and so close
  // up on him.
  setPace(0.1, 0.5);
  co_await frames(180);
  view.performAction(GETS_INTO_AREA_4_ACTION);
  co_await frames(61);
  // They stop by speed alone, without a change of state.
  setPace(0, 0);

  StateMachine& door = laalsDoor();
  door.performAction(OPEN_ACTION);
  co_await until([&] { return door.currentState == IS_OPEN_STATE; });
  laal.sprite->visible = true;
  co_await frames(16);
  co_await walkTo(laal, kLaalX);
  co_await frames(30);
  SoundSystem::PlaySound("laal_voice_1");
  co_await say(laal, "world2_cutscene_5_2"_text);
  co_await say(laal, "world2_cutscene_5_3"_text);

  turn(otherCat);
  hero->stateMachine.setState(IS_TURNING_STATE);
  co_await untilState(*hero, IS_STANDING_STATE);
  // The water cat is Shinji: he is the hero if that cat is played, and otherwise the double made
  // above. The cast gives both branches one type.
  Entity& shinji = Cat::played() == Cat::water ? static_cast<Entity&>(*hero) : otherCat;
  shinji.setEmotionParticle(Entity::EMOTION_SHOCKED);
  co_await say(shinji, "world2_cutscene_5_4"_text, 30);
  co_await say(laal, "world2_cutscene_5_5"_text);

  co_await walkTo(otherCat, hero->xPos);
  otherCat.sprite->visible = false;
  // This must come before the walk, or update() would set the hero back to 960 in each frame.
  isHeroHeld_ = false;
  for (int frame = 1; hero->xPos <= kIntoHouse; ++frame) {
    // The press is renewed in each frame, and the loop ends once the hero is past 1108.
    level.rightPressed = true;
    if (frame % 30 == 0) laal.stateMachine.setState(IS_TURNING_STATE);  // is everybody there?
    co_await nextFrame();
  }
  hero->sprite->visible = false;
  level.hud->showDarkFade(30);
  // One frame longer than the fade, so the scene does not end before it is dark.
  co_await frames(31);
}

void BlueGeneralInRamalTownCutscene::update() {
  // Done before the base update, so the script sees the hero at his place.
  if (isHeroHeld_) hero->xPos = kBeginsAt, hero->xVel = 0;
  StoryCutscene::update();
}

NPC& BlueGeneralInRamalTownCutscene::makeOtherCat() {
  if (Cat::played() == Cat::water) return makeDouble<AlexCatNPC>(hero->xPos, hero->yPos, Entity::LEFT);
  return makeDouble<ShinjiCatNPC>(hero->xPos, hero->yPos, Entity::LEFT);
}

Script::Wait BlueGeneralInRamalTownCutscene::heroStands(int frames) {
  return until([this, frames, stands = 0]() mutable {
    // Any other state starts the count again: with 6 asked for, five standing frames and a turn
    // count for nothing.
    stands = hero->is(IS_STANDING_STATE) ? stands + 1 : 0;
    return stands >= frames;
  });
}

void BlueGeneralInRamalTownCutscene::setPace(double generals, double soldiers) {
  blueGeneralNPC->speed = generals;
  for (Enemy* soldier : troop) soldier->speed = soldiers;
}

StateMachine& BlueGeneralInRamalTownCutscene::laalsDoor() const {
  for (DoorExitCollision& door : level.collisionsManager->collisions.of<DoorExitCollision>())
    if (door.DOOR_ID == kToLaal) return door.stateMachine;
  // Without this door the script could not go on, so a room that lacks it fails loudly.
  throw std::logic_error("The bazaar has no door to Laal's house");
}

void BlueGeneralInRamalTownCutscene::overState() {
  StoryCutscene::overState();
  leaveThrough(kToLaal);
}
