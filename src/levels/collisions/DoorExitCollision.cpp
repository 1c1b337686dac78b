#include "levels/collisions/DoorExitCollision.h"

#include <numbers>

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/Chance.h"
#include "game_utils/LevelItems.h"
#include "game_utils/SaveManager.h"
#include "levels/Level.h"
#include "levels/LevelData.h"
#include "levels/RoomIds.h"
#include "sprites/collisions/DoorCollisionSprite.h"

namespace {
// The rooms whose door 1 has a lock, by the lock's number.
constexpr int kLockedRooms[] = {RoomIds::LEVEL_1_6_1, RoomIds::LEVEL_2_8_1, RoomIds::LEVEL_3_8_1};
}  // namespace

DoorExitCollision::DoorExitCollision(Level& level, double x, double y, int flip, int disabled)
    : ExitCollision(level, x, y), IS_ENABLED(disabled <= 0) {
  IS_SX_EXIT = flip > 0;
  aabb = IS_SX_EXIT ? Rectangle{0, 0, 48, 48} : Rectangle{-48, 0, 48, 32};
  initDoorId();
  initWeatherId();
  const int room = RoomIds::current();
  if (DOOR_ID == 1)
    for (int lock = 0; lock < 3; ++lock)
      if (room == kLockedRooms[lock]) LOCK_ID = lock;
  IS_TOP_WORLD = room != RoomIds::LEVEL_2_5_2 || DOOR_ID != 3;  // that one is a back door
  show(std::make_unique<DoorCollisionSprite>(), IS_TOP_WORLD ? Utils::topWorld : Utils::world);
  sprite->scaleX = IS_SX_EXIT ? -1 : 1;

  stateMachine = {{{IS_CLOSED_STATE, OPEN_ACTION, IS_OPENING_STATE},
                   {IS_OPENING_STATE, END_ACTION, IS_OPEN_STATE},
                   {IS_OPEN_STATE, CLOSE_ACTION, IS_CLOSING_STATE},
                   {IS_CLOSING_STATE, END_ACTION, IS_CLOSED_STATE},
                   {IS_LOCKED_STATE, UNLOCK_ACTION, IS_UNLOCKING_STATE},
                   {IS_UNLOCKING_STATE, END_ACTION, IS_CLOSED_STATE}},
                  {{IS_CLOSED_STATE, [this] { play(DoorCollisionSprite::closed); }},
                   {IS_OPENING_STATE, [this] { openingAnimation(); }},
                   {IS_OPEN_STATE, [this] { play(DoorCollisionSprite::open); }},
                   {IS_CLOSING_STATE, [this] { closingAnimation(); }},
                   {IS_LOCKED_STATE, [this] { lockedAnimation(); }},
                   {IS_UNLOCKING_STATE, [this] { counter1 = counter2 = 0; }}}};
  const bool isLocked = LOCK_ID >= 0 && !Utils::Slot.doorUnlocked[LOCK_ID];
  stateMachine.setState(isLocked ? IS_LOCKED_STATE : IS_CLOSED_STATE);
}

void DoorExitCollision::destroy() {
  lockImage.reset();
  stateMachine.destroy();
  ExitCollision::destroy();
}

void DoorExitCollision::play(int animation) { sprite->play(animation); }

void DoorExitCollision::openingAnimation() {
  play(DoorCollisionSprite::opening);
  if (IS_SNOW) SoundSystem::PlaySound("wind_breeze");
  SoundSystem::PlaySound("door_open");
}

void DoorExitCollision::closingAnimation() {
  play(DoorCollisionSprite::closing);
  SoundSystem::PlaySound("door_close");
}

void DoorExitCollision::lockedAnimation() {
  play(DoorCollisionSprite::closed);
  writeWall(TileCode::noClimb);
  lockImage = std::make_unique<Image>("door_lock_image_1"_sprite);
  lockImage->touchable = false;
  lockImage->scaleX = sprite->scaleX;
  Utils::topWorld->addChild(*lockImage);
  counter1 = 0;
}

void DoorExitCollision::update() {
  switch (stateMachine.currentState) {
    case IS_OPENING_STATE:
      if (sprite->gfxHandleClip().isComplete()) stateMachine.performAction(END_ACTION);
      [[fallthrough]];
    case IS_OPEN_STATE:
      if (IS_SNOW) updateSnow();
      break;
    case IS_CLOSING_STATE:
      if (sprite->gfxHandleClip().isComplete()) stateMachine.performAction(END_ACTION);
      break;
    case IS_LOCKED_STATE:
      if (++counter1 > 30) counter1 = 0, lockYOffset = -1 - lockYOffset;
      break;
    case IS_UNLOCKING_STATE: updateUnlocking(); break;
    default: break;
  }
}

void DoorExitCollision::heroCollision() {
  if (!IS_ENABLED) return;
  if (stateMachine.currentState == IS_LOCKED_STATE) {
    if (LevelItems::HasItem(LevelItems::ITEM_KEY)) openDoor();
  } else if (stateMachine.currentState != IS_UNLOCKING_STATE && !level.hero->is(IS_HEAD_POUND_STATE)) {
    leave();
  }
}

bool DoorExitCollision::isBarred(int lock) {
  return !Utils::Slot.doorUnlocked[lock] && !LevelItems::HasItem(LevelItems::ITEM_KEY);
}

void DoorExitCollision::openDoor() {
  stateMachine.performAction(UNLOCK_ACTION);
  SoundSystem::PlaySound("item_appear");
  level.topParticlesManager->createUseItemParticles(LevelItems::ITEM_KEY);
}

// The padlock blinks; then the key is spent.
void DoorExitCollision::updateUnlocking() {
  if (++counter1 < 3) return;
  counter1 = 0;
  lockImage->visible = !lockImage->visible;
  if (++counter2 < 7) return;
  LevelItems::RemoveItem(LevelItems::ITEM_KEY, 1);
  Utils::Slot.doorUnlocked[LOCK_ID] = true;
  SaveManager::SaveItemsAndDoors();
  stateMachine.performAction(END_ACTION);
  writeWall(TileCode::empty);
}

// A locked door keeps the hero out by two tiles.
void DoorExitCollision::writeWall(int tile) {
  const int column = (xPos + (IS_SX_EXIT ? 8 : -8)) / Utils::TILE_WIDTH,
            row = (yPos + 8) / Utils::TILE_HEIGHT;
  level.levelData->setTileValueAt(column, row, tile);
  level.levelData->setTileValueAt(column, row + 1, tile);
}

void DoorExitCollision::updateScreenPosition(const ScreenCamera& camera) {
  const Point place = camera.place(xPos + (IS_SX_EXIT ? 31 : -31), yPos - 8);
  sprite->moveTo(place.x, place.y);
  sprite->updateScreenPosition();
  if (!IS_TOP_WORLD) Utils::world->addChild(*sprite);
  if (lockImage) lockImage->moveTo(place.x + (IS_SX_EXIT ? -7 : 7), place.y + 17 + lockYOffset);
}

// Every other frame a flake drifts in.
void DoorExitCollision::updateSnow() {
  if (snow_counter_1-- >= 0) return;
  snow_counter_1 = 0;
  const int inwards = IS_SX_EXIT ? 1 : -1;
  auto flake = std::make_unique<ParticleSprite>(SnowSmallParticleSprite);
  flake->gfxHandleClip().gotoAndStop(Chance::of(0.5) ? 1 : 2);
  level.particlesManager->pushParticle(
      std::move(flake), xPos + (IS_SX_EXIT ? 0 : 32), yPos + Chance::between(8, 40),
      inwards * Chance::between(3, 5), 0, Chance::between(0.95, 1),
      Moves::Sway{Chance::between(0, std::numbers::pi), Chance::between(4, 20)});
}
