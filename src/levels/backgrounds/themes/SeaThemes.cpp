/*
 * Runs the backgrounds with a glittering sea and the wasteland, where sand blows past and a storm
 * lifts its level. The glints are updated with the camera's position and placed after the layers.
 * In the wasteland, update moves the sand strips and the level and publishes the level in a global
 * variable; updateScreenPosition then turns it into a height on the screen and brings the sand to
 * the front.
 */
#include "levels/backgrounds/themes/SeaThemes.h"

#include "SoundSystem.h"
#include "entities/Easings.h"
#include "game_utils/Chance.h"
#include "levels/Level.h"
#include "sprites/background/BackgroundSprites.h"

namespace {
constexpr int kStripWidth = 320, kStripHeight = 24, kStripSpeed = 5;
constexpr double kStormRise = 64, kStormSeconds = 3;
constexpr int kStormHigh = 75, kStormCalm = 525;  // updates
}  // namespace

void GlintingBackground::update() {
  Background::update();
  // The factor turns the camera's way into the smaller or larger way of the sea's layer, so the
  // glints keep to the water.
  reflections.update(level.camera->xPos() * seaFactor);
}

void GlintingBackground::updateScreenPosition(const ScreenCamera& camera) {
  Background::updateScreenPosition(camera);
  reflections.updateScreenPosition(camera);
}

BoatBackground::BoatBackground(Level& level) : GlintingBackground(level, 0x8FD9F5) {
  backgroundContainer.addChildAt(clouds, 0);
  glitter<SeaReflectionBackgroundSprite>("BackgroundPalmtree12");
}

void BoatBackground::sendBehindHorizon(DisplayObject& ship) {
  for (const auto& piece : elements)
    if (piece->image && piece->yPos == horizon && &piece->container == &layer_0)
      return layer_0.setChildIndex(ship, layer_0.indexOf(*piece->image));
}

void BoatBackground::update() {
  GlintingBackground::update();
  clouds.update();
}

void BoatBackground::updateScreenPosition(const ScreenCamera& camera) {
  GlintingBackground::updateScreenPosition(camera);
  clouds.y = std::floor(cloud_y_shift);
}

DesertBackground::DesertBackground(Level& level) : GlintingBackground(level, 0xFFA497) {
  glitter<SeaDawnReflectionBackgroundSprite>("DesertBackground1");
}

WastelandBackground::WastelandBackground(Level& level) : Background(level, 0xFFA497) {
  // One strip more than the view needs, because the row slides left by nearly a strip. A view of
  // 400 gets strips at 0, 320 and 640.
  for (int x = 0; x < Utils::WIDTH + kStripWidth; x += kStripWidth) {
    sandContainer.addChild(sandWind.emplace_back("sand_wind_1"_background));
    sandWind.back().x = x;
  }
  sandBaseImage.setWidth(Utils::WIDTH);
  foregroundContainer.addChild(sandContainer);
  foregroundContainer.addChild(sandBaseImage);
}

void WastelandBackground::update() {
  Background::update();
  // The remainder of a negative number is negative or 0 in C++, so the row never slides right of
  // the edge and leaves no gap: -315 is followed by 0.
  sandXPos = (sandXPos - kStripSpeed) % kStripWidth;
  ParticlesManager::GLOBAL_VARIABLE_1 = 2, ParticlesManager::GLOBAL_VARIABLE_2 = 8;
  if (isDue(sand_counter_1, 30, 30, 30)) {
    const ScreenCamera& camera = *level.camera;
    // Sand enters in the lower half of the view, 16 pixels beyond its right edge.
    const double y = camera.yPos() + camera.HALF_HEIGHT * Chance::between(1, 2);
    particlesManager.pushParticle(SandBackgroundParticleSprite, camera.xPos() + camera.WIDTH + 16, y, 0, 0, 1,
                                  Moves::Weather{.gusts = Chance::phase()});
  }
  storm();
  Utils::SAND_LEVEL = static_cast<int>(DESERT_Y_POS);
}

void WastelandBackground::storm() {
  // Rests while the counter runs. The sound comes as the rest ends, only before a rise, and the
  // level starts to move in the next update.
  if (sand_counter_3 >= 0) {
    if (--sand_counter_3 < 0 && !isHigh) SoundSystem::PlaySound("wind_strong_start");
    return;
  }
  // Capped so that the last step lands exactly on the end of the curve. The rise and the fall of
  // 64 then cancel out, and the level doesn't wander from storm to storm.
  t_tick = std::min(t_tick + 1 / 60.0, kStormSeconds);
  // Heights grow downwards, so a rise is negative. The curve swings a little past both ends.
  DESERT_Y_POS = Easings::easeInOutBack(t_tick, t_start, isHigh ? kStormRise : -kStormRise, kStormSeconds);
  if (t_tick < kStormSeconds) return;
  isHigh = !isHigh;
  sand_counter_3 = isHigh ? kStormHigh : kStormCalm;
  t_start = DESERT_Y_POS, t_tick = 0;
}

void WastelandBackground::updateScreenPosition(const ScreenCamera& camera) {
  Background::updateScreenPosition(camera);
  // Rounded down to whole pixels, and the base image hangs from the result, so no seam opens
  // between the two.
  sandContainer.moveTo(sandXPos, std::floor(DESERT_Y_POS - camera.yPos()));
  sandBaseImage.y = sandContainer.y + kStripHeight;
  Utils::topWorld->addChild(foregroundContainer);  // in front of whatever has come since
}
