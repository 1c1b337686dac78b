#include "interfaces/WalkingArrows.h"

#include "levels/Level.h"

namespace {
constexpr int kMargin = 48, kFadeFrames = 4;
}

WalkingArrows::WalkingArrows() {
  sxArrow.moveTo(kMargin, Utils::HEIGHT - kMargin);
  dxArrow.moveTo(Utils::WIDTH - kMargin, Utils::HEIGHT - kMargin);
  dxArrow.scaleX = -1;
  dxArrow.gfxHandleClip().gotoAndPlay(2);
  addChild(sxArrow);
  addChild(dxArrow);
  alpha = 0.5;
  visible = false;
}

void WalkingArrows::update(const Level& level) {
  if (level.stateMachine.currentState != IS_PLAYING_STATE) {
    visible = false;
    return;
  }
  if (counter1 == 0) {
    visible = true;
    if (!level.leftPressed && !level.rightPressed) return;
    counter1 = 1;
  }
  if (visible && ++counter1 % kFadeFrames == 0) alpha -= 0.3;
  if (alpha == 0) visible = false;
}
