#pragma once

#include "game_utils/Helper.h"
#include "game_utils/StateMachine.h"
#include "interfaces/panels/DialogPanel.h"
#include "interfaces/panels/ShopBuyPanel.h"
#include "interfaces/panels/ShopItemsPanel.h"
#include "interfaces/panels/TitledPanel.h"

// Sells the helpers and equips them. It opens on their list, or on the page that Utils::ShopIndex asks for.
class ShopPanel : public TitledPanel {
 public:
  ShopPanel();

  void popUp() override;
  void update() override;
  void backButtonAndroid() override { press(END_ACTION); }

  GameButton &helperButton, &continueButton;
  ShopItemsPanel helpersPanel;
  ShopBuyPanel buyPanel;
  DialogPanel dialogPanel;
  StateMachine stateMachine;

 private:
  void press(Action action);
  void buy();
  void showList();
  void showPage();
  void showMessage();
  void showView(Container& view, Button& selected);

  const Helper* helper_ = kHelpers;  // the one that was looked at last
  Helper::Reply reply_ = Helper::tooFewCoins;
  Subscription scrolling_;
};
