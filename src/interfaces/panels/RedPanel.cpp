/*
 * Draws a curtain from a column of edge pieces and one stretched quad, and moves both as one
 * container. A state machine alternates between resting and sweeping: startAnimation() leaves a
 * resting state, and the end of the tween leaves a sweeping one. The owner has to keep calling
 * update(), since the end of a sweep takes effect there.
 */
#include "interfaces/panels/RedPanel.h"

#include <utility>

#include "TextureManager.h"
#include "Utils.h"
#include "platform/Stage.h"

namespace {
constexpr int kEdgeWidth = 16, kPieceHeight = 24;
}

RedPanel::RedPanel(Side side, double coverSeconds, double uncoverSeconds) : full("redQuad"_hud) {
  // Mirroring the whole panel about the screen lets one set of positions serve both directions.
  if (side == RIGHT_LEFT) scaleX = -1, x = Utils::WIDTH;
  // The extra piece covers the remainder of the division. A height of 240 gives 11 pieces, 264 in
  // all, and the container starts at -12 to share the surplus between top and bottom.
  const int pieces = Utils::HEIGHT / kPieceHeight + 1;
  for (int i = 0; i < pieces; ++i) {
    container.addChild(images.emplace_back("faderElement1"_hud));
    images.back().moveTo(-kEdgeWidth, i * kPieceHeight);
  }
  full.setWidth(Utils::WIDTH);
  full.setHeight(pieces * kPieceHeight);
  full.x = -Utils::WIDTH - kEdgeWidth;
  container.addChild(full);
  container.y = -(pieces * kPieceHeight - Utils::HEIGHT) / 2;
  addChild(container);

  stateMachine = {{{IS_FADE_OUT_STATE, START_ACTION, IS_ENTERING_STATE},
                   {IS_ENTERING_STATE, END_ACTION, IS_FADE_IN_STATE},
                   {IS_FADE_IN_STATE, START_ACTION, IS_EXITING_STATE},
                   {IS_EXITING_STATE, END_ACTION, IS_FADE_OUT_STATE}},
                  {{IS_FADE_OUT_STATE, [this] { container.scaleX = 1, container.x = 0; }},
                   {IS_ENTERING_STATE, [=, this] { sweep(Utils::WIDTH + kEdgeWidth, coverSeconds); }},
                   {IS_FADE_IN_STATE,
                    [this] {
                      // Turned round at -kEdgeWidth, the quad still covers 0 to WIDTH, but the
                      // edge now waits left of the screen and trails in the second sweep.
                      container.scaleX = -1, container.x = -kEdgeWidth;
                      full.scaleX *= -1, full.x = -kEdgeWidth;  // its folds stay where they are
                    }},
                   {IS_EXITING_STATE, [=, this] { sweep(Utils::WIDTH, uncoverSeconds); }}}};
  stateMachine.setState(IS_FADE_OUT_STATE);
}

void RedPanel::startAnimation() { stateMachine.performAction(START_ACTION); }

void RedPanel::sweep(double goal, double seconds) {
  Utils::rootStage->clock.tween(container, seconds,
                                {.x = goal, .wholePixels = true, .done = [this] { TWEEN_COMPLETE = true; }});
}

// The flag is cleared before the action runs, so one finished tween gives one END_ACTION.
void RedPanel::update() {
  if (std::exchange(TWEEN_COMPLETE, false)) stateMachine.performAction(END_ACTION);
}
