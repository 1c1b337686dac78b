/*
 * Draws the propeller ships and the moored boats of a background. A ship is assembled in two
 * steps: the base constructor puts the propeller into a shared container, then the derived
 * constructor adds the hull, which is therefore drawn in front. Only that container is placed on
 * screen, so both parts move as one. Each ship's own update also runs the base's, which turns the
 * propeller.
 */
#include "levels/backgrounds/elements/BoatElements.h"

#include "game_utils/Chance.h"

PropellerElement::PropellerElement(Level& level, double x, double y, Container& container, int type,
                                   Point propellerAt)
    : BackgroundElement(level, x, y, "", container), propeller(type) {
  container.addChild(sub_container);
  sub_container.addChild(propeller);
  propeller.moveTo(propellerAt.x, propellerAt.y);
  propeller.gfxHandleClip().gotoAndStop(1);
}

void PropellerElement::addHull(DisplayObject& hull, bool flipped, bool flippedVer) {
  hull.scaleX = flipped ? -1 : 1, hull.scaleY = flippedVer ? -1 : 1;
  sub_container.addChild(hull);
}

void PropellerElement::update() {
  constexpr int kFrames = 5;
  // The position is a fraction of a frame: at a speed of 0.2 a frame stays for about five updates.
  // One subtraction wraps it only while the speed is at most 5.
  propeller_anim_frame += propeller_anim_speed;
  if (propeller_anim_frame > kFrames) propeller_anim_frame -= kFrames;
  propeller.gfxHandleClip().gotoAndStop(static_cast<int>(propeller_anim_frame + 1));
}

FlyingBoatElement::FlyingBoatElement(Level& level, double x, double y, Container& container, bool flipped,
                                     bool flippedVer)
    : PropellerElement(level, x, y, container, 0, {29, -1}) {
  addHull(sprite, flipped, flippedVer);
}

void FlyingBoatElement::update() {
  GameMovieClip& hull = sprite.gfxHandleClip();
  if (!IS_WORKING) {
    hull.gotoAndStop(1);
  } else if (counter_1++ > 2) {
    counter_1 = 0;
    hull.gotoAndStop(hull.currentFrame() == 0 ? 2 : 1);
  }
  PropellerElement::update();
}

CruiseBoatElement::CruiseBoatElement(Level& level, double x, double y, Container& container, bool flipped,
                                     bool flippedVer)
    : PropellerElement(level, x, y, container, 1, {-8, 21}) {
  propeller.scaleX = -1;
  image = std::make_unique<Image>("cruiseBackgroundSpriteAnim_a"_background);
  addHull(*image, flipped, flippedVer);
}

void CruiseBoatElement::update() {
  PropellerElement::update();
  xPos += xVel, yPos += yVel;
}

BackgroundBoatElement::BackgroundBoatElement(Level& level, double x, double y, std::string_view imageName,
                                             Container& container, bool flipped)
    : BackgroundElement(level, x, y, imageName, container, flipped), sin_counter(Chance::phase()) {}

// Measured from the original height, so the bobbing never adds up to a drift: 4 pixels either way,
// about 628 updates a cycle, from a random phase.
void BackgroundBoatElement::update() { yPos = originalYPos + std::sin(sin_counter += 0.01) * 4; }
