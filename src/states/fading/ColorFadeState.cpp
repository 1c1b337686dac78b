/*
 * Steps the opacity of a screen-sized picture up until the game may change state, then down until
 * the overlay can go. updateState picks the direction from game.fadingOut; covering ends by
 * raising FADE_OUT_FLAG, uncovering by calling removeFader.
 */
#include "states/fading/ColorFadeState.h"

#include "Game.h"
#include "Utils.h"

namespace {
constexpr double kStep = 0.2;
constexpr int kDelay = 2;  // updates that the new state gets before it comes to light
}  // namespace

ColorFadeState::ColorFadeState(const PictureName& color) : fader(color) {
  container.setScale(Utils::GFX_SCALE);
  container.addChild(fader);
  fader.setWidth(Utils::WIDTH);
  fader.setHeight(Utils::HEIGHT);
  fader.alpha = 0;
}

void ColorFadeState::enterState(Game& game) {
  delayCounter = 0;
  Utils::rootMovie->addChild(container);
  if (!game.fadingOut) fader.alpha = 1;
}

void ColorFadeState::updateState(Game& game) {
  Utils::rootMovie->addChild(container);  // above whatever the state has added
  game.fadingOut ? cover(game) : uncover(game);
}

void ColorFadeState::exitState(Game&) { container.removeFromParent(); }

// Opacity rises in every fourth update, so a clear fader is opaque after five steps of 0.2, that
// is 20 updates.
void ColorFadeState::cover(Game& game) {
  if (++alphaCounter <= 3) return;
  alphaCounter = 0;
  fader.alpha += kStep;
  if (fader.alpha == 1) game.FADE_OUT_FLAG = true;
}

void ColorFadeState::uncover(Game& game) {
  if (delayCounter++ < kDelay || ++alphaCounter <= 2) return;
  alphaCounter = 0;
  fader.alpha -= kStep;
  if (fader.alpha == 0) game.removeFader();
}

void WhiteQuickFadeState::cover(Game& game) { game.FADE_OUT_FLAG = true; }

// The counter is compared before it goes up: 0 and 1 pass, and the third update removes the fader.
void WhiteQuickFadeState::uncover(Game& game) {
  if (delayCounter++ == kDelay) game.removeFader();
}
