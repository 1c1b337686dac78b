/*
 * Makes the lights of a background twinkle, flicker and sway: stars, beams, lanterns, the sun on
 * the water, the moon and cave diamonds. Flicker comes from counting updates and switching between
 * two alphas, while clips are restarted once they are complete. The sun and the moon overwrite
 * their coordinates in each update from the size of the view, so a position given to them from
 * outside doesn't last.
 */
#include "levels/backgrounds/elements/LightElements.h"

#include "game_utils/Chance.h"
#include "levels/Level.h"
#include "levels/backgrounds/BackgroundIds.h"

StarElement::StarElement(Level& level, double x, double y, Container& container,
                         std::unique_ptr<GameSprite> stars, int type, bool isBig)
    : SpriteElement(level, x, y, container, std::move(stars)), isBig(isBig) {
  // The outer sprite picks the star's clip by type, and the inner clip plays the twinkle. Big
  // stars start at a random frame from 1 to 4 so that they don't twinkle in step.
  sprite->gotoAndStop(type + 1);
  if (isBig) sprite->gfxHandleClip().gotoAndPlay(Chance::below(4) + 1);
}

void StarElement::update() {
  GameMovieClip& clip = sprite->gfxHandleClip();
  if (clip.isComplete()) isBig ? clip.gotoAndPlay(1) : clip.gotoAndStop(1);
}

void BackgroundLightElement::update() {
  static constexpr double kBright[] = {0.25, 0.2}, kFaint[] = {0.14, 0.12};
  // Two updates in three change nothing. The third gives phase 1 and the fainter alpha, the sixth
  // phase 0 and the brighter one.
  if (++updates % 3) return;
  const int phase = updates / 3 % 2;
  image->alpha = level.getBackgroundId() == BackgroundIds::MINERAL_CAVE ? kFaint[phase] : kBright[phase];
}

NightLampBackgroundElement::NightLampBackgroundElement(Level& level, double x, double y, Container& container)
    : SpriteElement(level, x, y, container, std::make_unique<NightLampBackgroundSprite>(),
                    "mountainNightBackgroundLight"_background.pattern) {
  image->alpha = 0.2;
}

// The glow dims to 0.17 for updates 10 to 19, is back at 0.2 for 20 to 29, and so on.
void NightLampBackgroundElement::update() { image->alpha = ++updates / 10 % 2 ? 0.17 : 0.2; }

void NightLampBackgroundElement::updateScreenPosition(const ScreenCamera& camera) {
  SpriteElement::updateScreenPosition(camera);
  place(*image, -28, -20);
}

DesertSunBackgroundElement::DesertSunBackgroundElement(Level& level, double x, double y,
                                                       std::string_view imageName, Container& container,
                                                       bool flipped)
    : BackgroundElement(level, x, y, imageName, container, flipped) {
  // One alpha for each of the 12 lines, from the top down. The loop reads an entry per line
  // without a check, so this table must grow with the array.
  constexpr double kAlphas[] = {1, 1, 1, 1, 1, 1, 0.8, 0.8, 0.6, 0.5, 0.2, 0.2};
  for (int i = 0; Image & line : lines) {
    line.picture = "desert_bg_16"_background;
    line.setWidth(156), line.setHeight(1);
    line.alpha = kAlphas[i++];
    container.addChild(line);
  }
}

void DesertSunBackgroundElement::update() {
  sin_counter1 += 0.025;
  // 80 is the middle of the lines as well: at rest they begin at 2 and are 156 wide, and 2 + 78 =
  // 80.
  xPos = level.camera->WIDTH * 0.5 - 80;
}

void DesertSunBackgroundElement::updateScreenPosition(const ScreenCamera&) {
  place(*image);
  // The swing widens from nothing at the top line to about 10.6 pixels at the last, so the
  // reflection stays joined to the sun.
  for (int i = 0; i < std::ssize(lines); ++i)
    place(lines[i], 2 + std::sin(sin_counter1 + 0.8 * i) * 24 * i / 25, 65 + i);
}

void MoonBackgroundElement::update() {
  // Centres 64 pixels at three quarters of the view's width.
  xPos = level.camera->WIDTH * 0.75 - 32;
  yPos = level.getBackgroundId() == BackgroundIds::GRAVEYARD ? 32 : 0;
}

CaveDiamondBackgroundElement::CaveDiamondBackgroundElement(Level& level, double x, double y,
                                                           Container& container, int type, bool flipped)
    : SpriteElement(level, x, y, container, std::make_unique<CaveDiamondBackgroundSprite>()) {
  sprite->gotoAndStop(type + 1);
  sprite->scaleX = flipped ? -1 : 1;
}

void CaveDiamondBackgroundElement::update() {
  GameMovieClip& clip = sprite->gfxHandleClip();
  if (!clip.isComplete()) return;
  // Frame 0 gets a new random length before each replay, so diamonds that started together drift
  // apart.
  clip.setFrameDuration(0, Chance::between(1, 2));
  clip.gotoAndPlay(1);
}
