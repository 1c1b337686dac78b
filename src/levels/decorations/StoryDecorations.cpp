/*
 * Moves the set pieces of the story: a cage, a door, train wheels and balloons. Their updates
 * advance a clip or a phase, and updateScreenPosition then lays extra images beside the sprite,
 * after the base class has placed it. That order matters, because the offsets start from the
 * sprite's new place.
 */
#include "levels/decorations/StoryDecorations.h"

#include <cmath>

#include "game_utils/Chance.h"
#include "levels/cameras/ScreenCamera.h"
#include "platform/Container.h"
#include "sprites/collisions/DoorCollisionSprite.h"
#include "sprites/decorations/StoryDecorationSprites.h"

CageDecoration::CageDecoration(Level& level, double x, double y, int withBar, int flip)
    : Decoration(level, x, y) {
  show(std::make_unique<CageDecorationSprite>(), Utils::topWorld);
  mirror(flip > 0);
  image = &addImage("cageDecorationBar"_sprite, Utils::topWorld);
  backImage = &addImage("cageDecorationBackBar"_sprite, Utils::backWorld);
  // Reads the front bar through its pointer, so it must follow the addImage call above.
  setWithBar(withBar >= 1);
}

void CageDecoration::updateScreenPosition(const ScreenCamera& camera) {
  Decoration::updateScreenPosition(camera);
  // A mirrored cage needs another offset for its bars, -18 instead of 12.
  for (Image* bar : {image, backImage}) bar->moveTo(sprite->x + (sprite->scaleX < 0 ? -18 : 12), sprite->y);
}

DoorExitDecoration::DoorExitDecoration(Level& level, double x, double y, int isLeftExit)
    : Decoration(level, x, y), IS_SX_EXIT(isLeftExit > 0) {
  show(std::make_unique<DoorCollisionSprite>());
}

void DoorExitDecoration::openDoor() { play(DoorCollisionSprite::opening); }
void DoorExitDecoration::closeDoor() { play(DoorCollisionSprite::closing); }
void DoorExitDecoration::setOnTop() { Utils::world->addChild(*sprite); }

void DoorExitDecoration::update() {
  if (!clip().isComplete()) return;
  // A finished movement passes into its lasting state; open and closed stay until someone moves
  // the door.
  if (sprite->frame == DoorCollisionSprite::opening) play(DoorCollisionSprite::open);
  if (sprite->frame == DoorCollisionSprite::closing) play(DoorCollisionSprite::closed);
}

void DoorExitDecoration::updateScreenPosition(const ScreenCamera& camera) {
  Decoration::updateScreenPosition(camera);
  sprite->x += IS_SX_EXIT ? 31 : -31;
  sprite->y -= 8;
}

TrainWheelsDecoration::TrainWheelsDecoration(Level& level, double x, double y, int off)
    : Decoration(level, x, y), IS_ON(off < 1) {
  show(std::make_unique<TrainWheelsDecorationSprite>(), Utils::backWorld);
  rod = &addImage("train_wheel_decoration_b"_sprite, Utils::backWorld);
}

void TrainWheelsDecoration::update() {
  // Set anew at each update, so a speed given from outside lasts only on wheels that are off.
  if (IS_ON) speed = 0.75;
  sin_counter = std::fmod(sin_counter + speed, kTurn);
}

void TrainWheelsDecoration::updateScreenPosition(const ScreenCamera& camera) {
  Decoration::updateScreenPosition(camera);
  // The cast cuts towards zero: a phase of 0.75 gives 1.36 and shifts the rod by 1 pixel.
  rod->moveTo(sprite->x + 4 + int(2 * std::sin(sin_counter)), sprite->y - 4);
}

CircusBalloonDecoration::CircusBalloonDecoration(Level& level, double x, double y, int withString, int colour,
                                                 double anchorY)
    : Decoration(level, x, y), anchor_y(anchorY), sin_counter(Chance::phase()) {
  show(std::make_unique<CircusBalloonDecorationSprite>());
  clip().gotoAndStop(colour + 1);
  if (withString == 1) stringImage = &addImage("balloon_string"_sprite, Utils::world);
}

void CircusBalloonDecoration::update() {
  sin_counter = std::fmod(sin_counter + 0.05, kTurn);
  // Counted from the original height, so the bobbing of one pixel either way never adds up to a
  // drift.
  yPos = originalYPos + std::sin(sin_counter);
}

void CircusBalloonDecoration::updateScreenPosition(const ScreenCamera& camera) {
  Decoration::updateScreenPosition(camera);
  if (!stringImage) return;
  // With the anchor at 200, a balloon at 120 has a string of 65 and at 119 one of 66, which keeps
  // the lower end in place. The anchor must lie more than 15 below the balloon.
  stringImage->setHeight(int(anchor_y - yPos - 15));
  stringImage->moveTo(sprite->x + 6, sprite->y + 17);
}
