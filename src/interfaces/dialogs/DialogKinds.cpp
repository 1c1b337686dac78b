/*
 * Adapts the basic dialog to balloons that keep off the screen's sides and to narration that turns
 * its own pages.
 */
#include "interfaces/dialogs/DialogKinds.h"

#include "interfaces/dialogs/balloons/Balloon.h"

namespace {
constexpr int kScreenMargin = 32;
}

void CharacterDialog::setPosition(double screenX, double screenY) {
  const double beyondRight = screenX + WIDTH * 0.5 - (Utils::WIDTH - kScreenMargin);
  const double beyondLeft = screenX - WIDTH * 0.5 - kScreenMargin;
  // On a screen 320 wide, a balloon of 100 at 270 reaches 32 too far and moves to 238. The anchor
  // moves too, so a second call would shift it again.
  const int shift = beyondRight >= 0 ? beyondRight : std::min(beyondLeft, 0.0);
  moveTo(screenX - shift, screenY);
  xPos -= shift;
  balloon->setOffset(shift);
}

NarrationDialog::NarrationDialog(Level&, DialogContent content, int timeAlive)
    : Dialog({.font = Font::TYPE_SMALL_WHITE, .maxWidth = int(Utils::WIDTH * 0.75), .charRenderTime = 2},
             std::move(content)),
      time_alive(timeAlive) {
  balloon->alpha = 0;
}

void NarrationDialog::update() {
  Dialog::update();
  // A time of 0 or less never matches, and the page would stay.
  if (is(IS_WAITING_INPUT_STATE) && tick_since_complete + 1 == time_alive)
    stateMachine.performAction(INPUT_ACTION);
}
