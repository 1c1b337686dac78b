/*
 * Derives the view's size from the screen and its scale, and takes its own copy of the level's
 * margins, which a room's camera may change without touching the level data.
 */
#include "levels/cameras/ScreenCamera.h"

#include "Utils.h"
#include "levels/Level.h"
#include "levels/LevelData.h"

ScreenCamera::ScreenCamera(Level& level)
    : WIDTH(Utils::SCREEN_WIDTH * Utils::GFX_INV_SCALE),
      HEIGHT(Utils::SCREEN_HEIGHT * Utils::GFX_INV_SCALE),
      HALF_WIDTH(WIDTH / 2),
      HALF_HEIGHT(HEIGHT / 2),
      LEFT_MARGIN(level.levelData->LEFT_MARGIN),
      RIGHT_MARGIN(level.levelData->RIGHT_MARGIN),
      TOP_MARGIN(level.levelData->TOP_MARGIN),
      BOTTOM_MARGIN(level.levelData->BOTTOM_MARGIN),
      level(level) {}

double ScreenCamera::getMaxXFocal() const {
  // Whole tiles: a width of 320 with tiles of 16 gives 4 tiles, 64 pixels.
  return rounded(WIDTH * 0.2 / Utils::TILE_WIDTH) * Utils::TILE_WIDTH;
}

// Rounded to steps of 8: a height of 180 gives 5.625, so 6 steps, 48 pixels.
int ScreenCamera::getVerticalOffsetFromGroundLevel() { return rounded(Utils::HEIGHT * 0.25 / 8) * 8; }

void ScreenCamera::sway(double step, double pixels) {
  cutscene_sin_counter = std::fmod(cutscene_sin_counter + step, kTurn);
  // Whole pixels, cut towards 0.
  wave_yShift = std::trunc(std::sin(cutscene_sin_counter) * pixels);
}
