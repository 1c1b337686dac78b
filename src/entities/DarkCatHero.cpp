/*
 * A Hero with a flickering light that is shown while the dark manager is in its on state or the
 * level is complete. Each update sets the light's brightness, direction and visibility, and
 * updateScreenPosition then places it by the clip and frame being shown. The light lives in a
 * layer of its own, so this class adds and removes it.
 */
#include "entities/DarkCatHero.h"

#include "levels/Level.h"
#include "levels/backgrounds/DarkManager.h"
#include "sprites/cats/CatSprites.h"

DarkCatHero::DarkCatHero(Level& level, double x, double y, int direction)
    : Hero(level, x, y, direction, std::make_unique<DarkCatSprite>(),
           {.greeting = "cat_black"_sound, .ropeHangClip = 17, .ropeTurnClip = 18}) {
  light.pivotX = light.pivotY = 8;
  light.visible = false;
  Utils::topWorld->addChild(light);
}

void DarkCatHero::destroy() {
  // The light is a child of topWorld, not of the cat's sprite, and would otherwise stay on the
  // screen.
  light.removeFromParent();
  Hero::destroy();
}

void DarkCatHero::setInvisible() {
  Hero::setInvisible();
  light.visible = false;
}

void DarkCatHero::update() {
  Hero::update();
  // The brightness switches between 0.4 and 0.2 on every third update.
  if (++light_counter > 2) {
    light_counter = 0;
    light.alpha = light.alpha == 0.4 ? 0.2 : 0.4;
  }
  light.scaleX = is(IS_BRAKING_STATE) ? forward() : -forward();
  light.visible = level.darkManager->stateMachine.currentState == IS_ON_STATE || is(IS_LEVEL_COMPLETE_STATE);
  // Comes last, so that game over wins over a dark room.
  if (is(IS_GAME_OVER_STATE)) light.visible = false;
}

// The light hangs at its head, which moves in each frame of a clip.
void DarkCatHero::updateScreenPosition(const ScreenCamera& camera) {
  Hero::updateScreenPosition(camera);
  // Offsets by frame number: a walk or climb clip may have at most 6 frames and a run clip 4.
  // Climbing uses the walk's row sideways instead of downwards.
  static constexpr int kWalk[] = {2, -2, -3, -2, 2, 3}, kRun[] = {2, -3, -2, 3};
  const int frame = shownClip().currentFrame();
  double ahead = 16, down = -1;  // from the cat's back, and from its top
  switch (sprite->gfxHandle().frame) {
    case CatClip::brake: ahead = 3; break;
    case CatClip::climb: ahead = kWalk[frame]; break;
    case CatClip::slide: ahead = 0; break;
    case CatClip::walk: down += kWalk[frame]; break;
    case CatClip::run: down += kRun[frame]; break;
    case CatClip::levelComplete: ahead = DIRECTION == RIGHT ? 10 : 11; break;
  }
  // Mirrored within the cat's 16 pixels: braking puts the light at xPos + 3 facing right and at
  // xPos + 13 facing left.
  const Point place = camera.place(xPos + (DIRECTION == RIGHT ? ahead : 16 - ahead), yPos + down);
  light.moveTo(place.x, place.y);
}
