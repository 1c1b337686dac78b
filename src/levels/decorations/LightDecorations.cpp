/*
 * Sways shafts of light along a sine around their original place, and flickers a lamp by its
 * opacity. The sea light advances the shared phase by a fixed step, the ice light by the distance
 * the camera has gone. The lamp's glow is a separate image, placed after its sprite.
 */
#include "levels/decorations/LightDecorations.h"

#include <cmath>

#include "game_utils/Chance.h"
#include "levels/Level.h"
#include "sprites/decorations/LightDecorationSprites.h"

namespace {
constexpr double kSwayWidth = 8;  // to each side
constexpr double kBright = 0.5, kDim = 0.47;
constexpr int kFlickerUpdates = 10;
}  // namespace

SwayingLightDecoration::SwayingLightDecoration(Level& level, double x, double y)
    : Decoration(level, x, y), sinCounter1(Chance::phase()) {}

void SwayingLightDecoration::sway(double radians) {
  sinCounter1 = std::fmod(sinCounter1 + radians, kTurn);
  xPos = originalXPos + std::sin(sinCounter1) * kSwayWidth;
}

SeaLightDecoration::SeaLightDecoration(Level& level, double x, double y, int variant)
    : SwayingLightDecoration(level, x, y) {
  show(std::make_unique<SeaLightDecorationSprite>(), Utils::backWorld);
  sprite->gotoAndStop(variant);
  // Column 8 starts on frame 3, so neighbours are not in step.
  clip().gotoAndPlay(column() % kFrames + 1);
}

IceLightDecoration::IceLightDecoration(Level& level, double x, double y, int variant)
    : SwayingLightDecoration(level, x, y), index_offset(column() % kFrames) {
  show(std::make_unique<IceLightDecorationSprite>(), Utils::topWorld);
  sprite->gotoAndStop(variant);
}

void IceLightDecoration::update() {
  const int x = level.camera->xPos(), y = level.camera->yPos();
  // A view that moves 3 across and 4 down has gone 5 pixels and adds 0.025, as much as a sea
  // light's update.
  sway(0.005 * std::hypot(x - oldXPos, y - oldYPos));
  oldXPos = x, oldYPos = y;
  // A step of 5 with an offset of 2 shows frame 2.
  const int step = std::abs(x + y) / Utils::TILE_WIDTH % kFrames;
  clip().gotoAndStop((step + index_offset) % kFrames + 1);
}

StreetLampDecoration::StreetLampDecoration(Level& level, double x, double y, int flip, int theme)
    : Decoration(level, x, y), light(addImage("street_lamp_light_1"_sprite, Utils::backWorld)) {
  light.alpha = kBright;
  show(std::make_unique<StreetLampDecorationSprite>(theme), Utils::backWorld);
  mirror(flip > 0);
}

void StreetLampDecoration::update() {
  // Runs from 0 to 19: ten updates bright, ten dim.
  counter_1 = (counter_1 + 1) % (2 * kFlickerUpdates);
  light.alpha = counter_1 < kFlickerUpdates ? kBright : kDim;
}

void StreetLampDecoration::updateScreenPosition(const ScreenCamera& camera) {
  Decoration::updateScreenPosition(camera);
  light.moveTo(sprite->x - 36, sprite->y - 32);
  // Done at each placing, or what was put at the back since would lie behind the glow.
  Utils::backWorld->setChildIndex(light, 0);
}
