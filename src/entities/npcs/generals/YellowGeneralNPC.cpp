/*
 * Lets a general hover by adding a sine wave to the height of his picture; yPos is left alone, so
 * his real position doesn't bob.
 */
#include "entities/npcs/generals/YellowGeneralNPC.h"

#include "levels/cameras/ScreenCamera.h"
#include "sprites/npcs/GeneralSprites.h"

static constexpr double kBobStep = 0.05, kBobHeight = 2;

YellowGeneralNPC::YellowGeneralNPC(Level& level, double x, double y, int direction, int stringId)
    : GeneralNPC(level, x, y, direction, stringId) {
  aabbPhysics = {0, 4, 16, 16};
  glimpseAt[LEFT] = {-3, -16}, glimpseAt[RIGHT] = {19, -16};
  appear(std::make_unique<YellowGeneralNPCSprite>());
}

void YellowGeneralNPC::update() {
  GeneralNPC::update();
  // Goes on in whatever state he is; one wave takes about 126 updates, 2 pi / 0.05.
  float_counter = std::fmod(float_counter + kBobStep, kTurn);
}

void YellowGeneralNPC::updateScreenPosition(const ScreenCamera& camera) {
  GeneralNPC::updateScreenPosition(camera);
  sprite->y = camera.place(xPos, yPos + std::sin(float_counter) * kBobHeight).y;
}
