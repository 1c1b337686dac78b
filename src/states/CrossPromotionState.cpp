/*
 * Decides whether to show the promotion panel and runs the screen around it. Closing the panel or
 * pressing back both end in leave, which raises GET_OUT_FLAG for the owner to read.
 */
#include "states/CrossPromotionState.h"

#include <utility>

#include "Game.h"
#include "orvane/OrvaneServices.h"
#include "platform/MobileServices.h"

bool CrossPromotionState::IsTimeForCrossPromotion() {
  const auto& feed = OrvaneServices::getInstance().crossPromotionXML;
  auto& variables = Utils::Slot.gameVariables;
  if (!feed || !CrossPromotionPanel::IMAGE_LOADED || Utils::CROSS_PROMOTION_SHOWN) return false;
  if (MobileServices::supported && !MobileServices::networkReachable) return false;
  // The limit itself is still too early: with a start of 3, the fourth session is the first to
  // pass.
  if (variables[GameSlot::VARIABLE_GAME_SESSIONS] <= feed->startCrossPromotion) return false;
  if (++variables[GameSlot::VARIABLE_FREQ_CROSS_PROMOTION] > feed->frequencyCrossPromotion) return false;
  variables[GameSlot::VARIABLE_FREQ_CROSS_PROMOTION] = 0;
  return Utils::CROSS_PROMOTION_SHOWN = true;
}

void CrossPromotionState::enterState(Game& game) {
  game.enterCrossPromotionState();
  menuBackground = std::make_unique<MenuBackground>();
  menuBackground->endIntro();
  panel = std::make_unique<CrossPromotionPanel>();
  panel->popUp();
  keys_ = Utils::rootStage->keyPressed.listen([this](KeyEvent& key) {
    if (key.code == Key::back) leave();
  });
}

void CrossPromotionState::updateState(Game& game) {
  menuBackground->update();
  if (panel->GET_OUT_FLAG) leave();
  game.updateCrossPromotionState();
}

void CrossPromotionState::exitState(Game&) {
  // The listener holds this state's address, so it goes first.
  keys_.reset();
  panel.reset();
  menuBackground.reset();
}

void CrossPromotionState::leave() {
  // The panel's flag may be seen on several frames; the exchange lets GET_OUT_FLAG be raised just
  // once.
  if (!std::exchange(hasLeft_, true)) GET_OUT_FLAG = true;
}
