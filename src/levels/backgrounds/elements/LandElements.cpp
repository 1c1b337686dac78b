/*
 * Animates the cabin smoke, the pacing guards and the fog banks behind a level. Update methods
 * change only positions, phases and states, and updateScreenPosition then turns these into places
 * on the screen. The guard is a small state machine in which each change goes through start, which
 * sets the timer and the clip together. Fog banks are reused: one that leaves the view on the left
 * comes back on the right.
 */
#include "levels/backgrounds/elements/LandElements.h"

#include "entities/Entity.h"
#include "game_utils/Chance.h"
#include "levels/Level.h"
#include "levels/backgrounds/BackgroundIds.h"

SnowCabinElement::SnowCabinElement(Level& level, double x, double y, std::string_view imageName,
                                   Container& container, bool flipped)
    : BackgroundElement(level, x, y, imageName, container, flipped),
      sin_counter1(Chance::phase()),
      chimneyX(flipped ? -20 : 19) {
  for (int i = 0; Image & row : smokeImages) {
    row.picture = "background_snow_smoke"_background;
    row.pivotY = 1;
    // Rows 0 to 11 are opaque, 12 and 13 fade to 0.7, and the last two to 0.35. The increment in
    // setWidth comes after this test, so row 0 is 1 pixel wide and row 15 is 16.
    row.alpha = i >= 14 ? 0.35 : i >= 12 ? 0.7 : 1;
    row.setWidth(++i);
    container.addChild(row);
  }
}

void SnowCabinElement::updateScreenPosition(const ScreenCamera&) {
  place(*image);
  // The sway grows with height: row 0 stays on the chimney while row 15 swings up to 8.4 pixels.
  // The step of 0.4 between rows bends the column into a wave.
  for (int i = 0; i < std::ssize(smokeImages); ++i)
    place(smokeImages[i], chimneyX + std::sin(sin_counter1 + 0.4 * i) * 0.56 * i, -2 - i);
}

NightCastleTroopBackgroundElement::NightCastleTroopBackgroundElement(Level& level, double x, double y,
                                                                     Container& container, int facing)
    : SpriteElement(level, x, y, container,
                    std::make_unique<CastleGuardBackgroundSprite>(level.getBackgroundId() ==
                                                                  BackgroundIds::MOUNTAIN_SNOW_NIGHT)),
      counter_1(Chance::below(30)),
      way(facing == Entity::LEFT ? -1 : 1) {}

void NightCastleTroopBackgroundElement::start(Status status) {
  // Must be read before STATUS is overwritten. A clip that follows a turn isn't sent back to frame
  // 1.
  const bool hasTurned = STATUS == turning;
  STATUS = status;
  // Standing lasts 60 to 180 updates and walking 180 to 300. A turn ignores the timer and ends
  // with its clip.
  counter_1 = (Chance::below(3) + (status == walking ? 3 : 1)) * 60;
  sprite->gotoAndStop(status + 1);
  if (status != standing && !hasTurned) sprite->gfxHandleClip().gotoAndPlay(1);
}

void NightCastleTroopBackgroundElement::update() {
  constexpr double kPace = 0.05, kBeat = 8;
  switch (STATUS) {
    case standing:
      if (--counter_1 <= 0) start(walking);
      break;
    case walking:
      xPos += way * kPace;
      // Multiplying by way makes one test serve both ends of the beat. At the right end the
      // product is 8; once way has flipped it is -8, so he can walk the 16 pixels back before he
      // turns again.
      if ((xPos - originalXPos) * way >= kBeat)
        start(turning);
      else if (counter_1-- < 0)
        start(standing);
      break;
    case turning:
      if (!sprite->gfxHandleClip().isComplete()) break;
      way = -way;
      start(Chance::even() ? standing : walking);
  }
}

void NightCastleTroopBackgroundElement::updateScreenPosition(const ScreenCamera& camera) {
  SpriteElement::updateScreenPosition(camera);
  sprite->scaleX = -way;
}

PurpleFogBackgroundElement::PurpleFogBackgroundElement(Level& level, double x, double y, Container& container)
    : SpriteElement(level, x, y, container, std::make_unique<PurpleFogBackgroundSprite>()) {
  chooseLook();
  // Draws again until the height differs from that of the bank made before, which may belong to an
  // earlier room as the value is static. The initial -1 accepts any first draw.
  for (const int taken = last_height; last_height == taken;) last_height = Chance::below(3);
  yPos -= 16 * last_height;
  xVel = -Chance::between(0.25, 0.5);
}

void PurpleFogBackgroundElement::chooseLook() {
  sprite->gfxHandleClip().gotoAndStop(Chance::below(3) + 1);
  sprite->scaleX = Chance::even() ? 1 : -1;
}

void PurpleFogBackgroundElement::update() {
  const int viewLeft = level.camera->xPos();
  xPos += xVel;
  // The margin of 64 pixels keeps the jump to the right side out of sight. The height stays, but
  // speed and look are drawn anew.
  if (xPos >= viewLeft - 64) return;
  xPos = std::trunc(viewLeft + Utils::WIDTH + Chance::between(32, 64));
  xVel = -Chance::between(0.5, 1);
  chooseLook();
}

void PurpleFogBackgroundElement::updateScreenPosition(const ScreenCamera& camera) {
  // The layer doesn't follow the camera, so the bank subtracts the camera's position itself.
  place(*sprite, -camera.xPos(), -camera.yPos());
}
