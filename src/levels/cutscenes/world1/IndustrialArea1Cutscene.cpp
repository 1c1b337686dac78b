/*
 * Stages a meeting of three generals that the hero watches from his place while the camera
 * travels. initState() hides soldiers of the level that are in the way and adds generals, guards
 * and a truck with two driver images. play() alternates camera moves, talk and the two drives, and
 * the drives steer the truck by changing its speed on each check. overState() removes the actors
 * and shows the hidden soldiers again, while the truck stays until destroy().
 */
#include "levels/cutscenes/world1/IndustrialArea1Cutscene.h"

#include <utility>

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/enemies/EnemiesManager.h"
#include "entities/enemies/HopperEnemies.h"
#include "entities/enemies/SoldierEnemies.h"
#include "entities/npcs/NPCsManager.h"
#include "entities/npcs/generals/BlueGeneralNPC.h"
#include "entities/npcs/generals/GreenGeneralNPC.h"
#include "entities/npcs/generals/YellowGeneralNPC.h"
#include "levels/cameras/world_1/Level1_6Cameras.h"
#include "levels/collisions/CollisionsManager.h"
#include "levels/collisions/vehicles/TruckCollision.h"

namespace {
constexpr Point kTruckStart{-72, 184};
constexpr double kTruckStop = 616, kTruckGone = -48;
constexpr double kViewBehindTruck = 88;
constexpr double kTruckUnseen = 544;  // a view that ends here does not see it turn
constexpr double kCabDoor = 632, kGreensPlace = 680;
constexpr double kOnTheRoad = 224, kGuardPosts[] = {712, 736};
constexpr bool kSideways = true, kUpOrDown = false;

void seat(Image& driver, TruckCollision& truck, Point at) {
  // A pivot in the middle lets the image be mirrored without moving sideways. As a child of the
  // truck's container it rides along, and its position is relative to that container.
  driver.pivotX = driver.width() / 2;
  driver.scaleX = -1;
  driver.moveTo(at.x, at.y);
  truck.driversContainer.addChild(driver);
}
}  // namespace

IndustrialArea1Cutscene::IndustrialArea1Cutscene(Level& level)
    : StoryCutscene(level),
      camera(roomCamera<Level1_6_2Camera>()),
      driver1Image("greenGeneralNpcStandAnim_a"_sprite),
      driver2Image("tinSoldierStandAnim_a"_sprite) {}

template <class Soldier>
void IndustrialArea1Cutscene::hideLastLeftOf(double x) {
  Enemy* last = nullptr;
  // Takes the last match in the order of the list, which need not be the one nearest to x. With no
  // match nothing is hidden. The pointer is kept so that overState() can show the soldier again.
  for (Enemy& soldier : level.enemiesManager->enemies.of<Soldier>())
    if (soldier.xPos < x) last = &soldier;
  if (!last) return;
  last->sprite->visible = false;
  hidden_.push_back(last);
}

void IndustrialArea1Cutscene::initState() {
  StoryCutscene::initState();
  hideLastLeftOf<TinSoldierEnemy>(816);
  hideLastLeftOf<SpringSoldierEnemy>(942);

  yellowNPC = &level.npcsManager->add<YellowGeneralNPC>(824, 192, Entity::LEFT);
  blueNPC = &level.npcsManager->add<BlueGeneralNPC>(768, kOnTheRoad, Entity::RIGHT);
  greenNPC = &level.npcsManager->add<GreenGeneralNPC>(768, kOnTheRoad, Entity::RIGHT);
  greenNPC->sprite->visible = false;

  truckCollision = &level.make<TruckCollision>(kTruckStart.x, kTruckStart.y, Entity::RIGHT);
  level.collisionsManager->collisions.push_back(truckCollision);
  truckCollision->updateScreenPosition(camera);
  seat(driver1Image, *truckCollision, {78, -2});
  seat(driver2Image, *truckCollision, {61, 0});

  for (const double x : kGuardPosts) {
    Enemy& guard =
        level.make<SpringSoldierEnemy>(x, kOnTheRoad, Entity::RIGHT, SpringSoldierEnemy::kStill, 0);
    guard.updateScreenPosition(camera);
    level.enemiesManager->enemies.push_back(guard);
    guards_.push_back(&guard);
  }
}

Script IndustrialArea1Cutscene::play() {
  NPC &yellow = *yellowNPC, &blue = *blueNPC, &green = *greenNPC;
  TruckCollision& truck = *truckCollision;

  co_await frames(30);
  hero->setEmotionParticle(Entity::EMOTION_SHOCKED);
  co_await frames(16);
  camera.startCutscene(kUpOrDown);
  co_await frames(15);
  co_await driveIn();
  // The engine sound is cut before the skid starts. Speed is set to zero because driveIn() only
  // ever adds to it.
  SoundSystem::StopSound();
  SoundSystem::PlaySound("skid");
  camera.startCutscene(kSideways);
  truck.xVel = 0;
  truck.addForce(5);

  co_await frames(61);
  co_await say(yellow, "intro_cutscene_9_1"_text);
  yell();
  co_await say(yellow, "intro_cutscene_9_2"_text);
  SoundSystem::PlaySound("brick_created");
  truck.addForce(-5);
  yellow.playClip(NPCSprite::stand);
  // The general leaves the cab by a swap: his image in the truck vanishes as the NPC appears at
  // the door. Both must change together, or he would be seen twice or not at all.
  driver1Image.visible = false;
  green.xPos = kCabDoor, green.sprite->visible = true;
  co_await frames(30);
  co_await walkTo(green, kGreensPlace);
  co_await say(yellow, "intro_cutscene_9_3"_text, 30);

  SoundSystem::PlaySound("green_laugh");
  green.playClip(GreenGeneralNPCSprite::standLaugh);
  co_await say(green, "intro_cutscene_9_4"_text);
  green.playClip(NPCSprite::stand);
  green.clip().gotoAndPlay(6);
  turn(blue);
  co_await say(green, "intro_cutscene_9_5"_text);
  co_await frames(29);
  SoundSystem::PlaySound("yellow_laugh");
  co_await say(yellow, "intro_cutscene_9_6"_text);
  SoundSystem::PlaySound("yellow_order");
  yell();
  turn(blue);
  co_await say(yellow, "intro_cutscene_9_7"_text);

  co_await frames(30);
  camera.startCutscene2(kSideways);
  // The truck turns and the driver's image returns only when the right edge of the view is left of
  // 544. The general's NPC, last sent to 680, is then out of sight too, so nobody sees him in both
  // places.
  co_await until([&] { return camera.xPos() + camera.WIDTH < kTruckUnseen; });
  truck.DIRECTION = Entity::LEFT;
  driver1Image.visible = true;
  co_await driveOff();
  camera.startCutscene2(kUpOrDown);
  co_await frames(60);
}

void IndustrialArea1Cutscene::update() {
  if (blueNPC->is(IS_STANDING_STATE)) blueNPC->holdClip(NPCSprite::stand);  // he stands to attention
  StoryCutscene::update();
}

Script::Wait IndustrialArea1Cutscene::driveIn() {
  hasRoared_ = false;
  return until([this] {
    // std::exchange returns the old value and sets the flag, so the first check plays "wroom" and
    // the later ones "car_engine".
    SoundSystem::PlaySound(std::exchange(hasRoared_, true) ? "car_engine" : "wroom");
    truckCollision->xVel += 0.8;
    // The view is tied to the truck, 88 pixels behind it: with the truck at 616, camera.x is 528.
    camera.x = truckCollision->xPos - kViewBehindTruck;
    return truckCollision->xPos >= kTruckStop;
  });
}

Script::Wait IndustrialArea1Cutscene::driveOff() {
  hasRoared_ = false;
  return until([this] {
    truckCollision->xVel -= 2;
    const bool isSeen = truckCollision->xPos < camera.xPos() + camera.WIDTH;
    // Here the flag is touched only once the truck is left of the view's right edge, so the one
    // roar is heard as it comes into sight and not while it starts outside.
    if (isSeen && !std::exchange(hasRoared_, true)) SoundSystem::PlaySound("wroom");
    return truckCollision->xPos < kTruckGone;
  });
}

void IndustrialArea1Cutscene::yell() {
  SoundSystem::PlaySound("explosion_medium");
  level.camera->shake();
  yellowNPC->playClip(YellowGeneralNPCSprite::yell);
}

void IndustrialArea1Cutscene::overState() {
  StoryCutscene::overState();
  // The generals and guards exist for this scene alone and are marked dead. The hidden soldiers
  // belong to the level and only become visible again.
  yellowNPC->dead = blueNPC->dead = greenNPC->dead = true;
  for (Enemy* guard : guards_) guard->dead = true;
  for (Enemy* soldier : hidden_) soldier->sprite->visible = true;
  Story::set(Story::generalsMeeting);
}

void IndustrialArea1Cutscene::destroy() {
  // Both images are members of this scene, so they must leave the truck's container before the
  // scene goes; otherwise the container would be left with children that no longer exist.
  truckCollision->driversContainer.removeChild(driver1Image);
  truckCollision->driversContainer.removeChild(driver2Image);
  truckCollision->dead = true;
  StoryCutscene::destroy();
}
