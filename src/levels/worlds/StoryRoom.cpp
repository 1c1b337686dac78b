/*
 * Sets a room up from the plan its subclass passes and from its entry in the room table, and gives
 * subclasses tools for camera, exits, hints and rewards. The constructor only reads the layout;
 * the subclass calls init() itself. The hold methods each replace the camera's behaviour on one
 * axis and leave the other alone, so they need a camera that already exists.
 */
#include "levels/worlds/StoryRoom.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "game_utils/LevelItems.h"
#include "interfaces/SoundHud.h"
#include "levels/cameras/behaviours/StaticBehaviours.h"
#include "levels/items/ItemsManager.h"
#include "levels/items/SpecialItems.h"
#include "levels/worlds/Rooms.h"
#include "platform/Stage.h"

StoryRoom::StoryRoom(const Plan& plan) : plan_(plan) {
  // The current id must belong to a listed room, because findRoom() gives null for any other.
  const Room& room = *findRoom(RoomIds::current());
  Utils::CurrentSubLevel = room.number;
  readLayout(room.layout, plan.frame);
}

std::unique_ptr<ScreenCamera> StoryRoom::getCamera() {
  return plan_.camera ? plan_.camera(*this) : Level::getCamera();
}

void StoryRoom::playMusic() { SoundSystem::PlayMusic(getMusicName(), -1, false, fadesMusicIn()); }

void StoryRoom::holdGround(double y) {
  camera->changeVerBehaviour(std::make_shared<StaticVerBehaviour>(*this, camera->ground(y)));
}

void StoryRoom::holdMiddle(double y) {
  camera->changeVerBehaviour(std::make_shared<StaticVerBehaviour>(*this, camera->centreY(y)));
}

void StoryRoom::holdCentre(double x) {
  camera->changeHorBehaviour(std::make_shared<StaticHorBehaviour>(*this, camera->centreX(x)));
}

void StoryRoom::exitThrough(int door) {
  if (!isPlaying()) return;  // who is leaving keeps its door
  Utils::Slot.gameVariables[GameSlot::VARIABLE_DOOR] = door;
  exit();
}

void StoryRoom::fadeColours() {
  const ColorFilter faded = ColorFilter().adjustSaturation(-0.9);
  Utils::gameMovie->filter = faded;
  constexpr unsigned kGreySky = 0xB0C9D3;
  // The stage's colour is set apart from the movie's filter, so the same filter is applied to it
  // by hand to keep the sky in tone.
  Utils::rootStage->color = faded.of(kGreySky);  // above all pictures
}

void StoryRoom::hint(int item, bool wouldHelp) {
  if (wouldHelp && !LevelItems::IsEquipped(item)) soundHud->showHint(item);
}

void StoryRoom::hintFeather(double left, double right, double lowest) {
  // y grows downwards, so "no lower" means a y of at most `lowest`.
  hint(LevelItems::ITEM_FEATHER,
       left <= hero->xPos && hero->xPos <= right && hero->yPos <= lowest && hero->is(IS_JUMPING_STATE));
}

BellItem* StoryRoom::offerBell(int slot, Point place, double lowest) {
  // Callers must expect null here: it means that there is no bell to attach or change.
  if (ItemsManager::isRewardTaken()) return nullptr;
  auto& bell = make<BellItem>(place.x, place.y, slot, lowest);
  itemsManager->offerReward(bell);
  return &bell;
}

void StoryRoom::offerBell(int slot, Entity& above) {
  // The bell starts over the middle, 32 above the top: for an entity at x 100 that is 32 wide, at
  // x 116.
  if (BellItem* bell = offerBell(slot, {above.xPos + above.WIDTH * 0.5, above.yPos - 32}))
    bell->entity = &above;
}
