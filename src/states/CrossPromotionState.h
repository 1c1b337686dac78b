#pragma once

#include "interfaces/panels/CrossPromotionPanel.h"
#include "levels/backgrounds/MenuBackground.h"
#include "states/IState.h"

// Between logo and intro, when the feed says so: another game of ours, before the title's sky.
class CrossPromotionState : public IState {
 public:
  static bool IsTimeForCrossPromotion();  // asked once, when the logo ends

  bool GET_OUT_FLAG = false;
  std::unique_ptr<CrossPromotionPanel> panel;

  void enterState(Game& game) override;
  void updateState(Game& game) override;
  void exitState(Game& game) override;

 private:
  void leave();

  std::unique_ptr<MenuBackground> menuBackground;
  bool hasLeft_ = false;
  Subscription keys_;
};
