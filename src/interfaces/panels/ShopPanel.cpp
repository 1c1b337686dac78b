/*
 * Leads from the list of helpers to the page of one, and from there to a purchase and its message.
 * Presses become actions of the state machine, and entering a state shows the matching view and
 * sets what the keyboard can reach. helper_ and reply_ carry the choice and the outcome from one
 * state to the next, so they have to be set before the action that reads them.
 */
#include "interfaces/panels/ShopPanel.h"

#include <utility>

#include "SoundSystem.h"
#include "game_utils/AnalyticsManager.h"

ShopPanel::ShopPanel()
    : TitledPanel("panel_shop"_text, PanelLayout::left),
      helperButton(addButton(0, "helper_icon"_hud, [this] { press(ITEM_BUTTON_ACTION); })),
      continueButton(addButton(2, "back_button_icon"_hud, [this] { press(END_ACTION); })),
      helpersPanel(layout.body_width, layout.page_height),
      buyPanel(layout.body_width, layout.page_height) {
  addPage(helpersPanel);
  addPage(buyPanel);
  addChild(dialogPanel);
  for (ShopItemButton& tile : helpersPanel.itemButtons)
    onPress(tile, [this, item = tile.index] {
      if (stateMachine.currentState != IS_ITEM_LIST_STATE) return;  // a second finger
      helper_ = Helper::find(item);
      press(SHOW_ITEM_ACTION);
    });
  onPress(buyPanel.buyButton, [this] { buy(); });
  scrolling_ = focus.moved.listen([this](Button& button) { helpersPanel.bringIntoView(button); });

  // END_ACTION goes one step back, to the list or from it out of the shop, while QUIT_ACTION
  // leaves from a page or message directly. ITEM_BUTTON_ACTION has no row in the list, where its
  // button only makes a sound.
  stateMachine = {{{IS_ITEM_LIST_STATE, SHOW_ITEM_ACTION, IS_ITEM_STATE},
                   {IS_ITEM_LIST_STATE, END_ACTION, IS_QUIT_STATE},
                   {IS_ITEM_STATE, ITEM_BUTTON_ACTION, IS_ITEM_LIST_STATE},
                   {IS_ITEM_STATE, END_ACTION, IS_ITEM_LIST_STATE},
                   {IS_ITEM_STATE, QUIT_ACTION, IS_QUIT_STATE},
                   {IS_ITEM_STATE, MESSAGE_ACTION, IS_MESSAGE_ITEM_STATE},
                   {IS_MESSAGE_ITEM_STATE, END_ACTION, IS_ITEM_LIST_STATE},
                   {IS_MESSAGE_ITEM_STATE, QUIT_ACTION, IS_QUIT_STATE}},
                  {{IS_ITEM_LIST_STATE, [this] { showList(); }},
                   {IS_ITEM_STATE, [this] { showPage(); }},
                   {IS_MESSAGE_ITEM_STATE, [this] { showMessage(); }},
                   {IS_QUIT_STATE, [this] {
                      QUIT_FLAG = true;
                      // Leaving from a message would otherwise keep the dialog in sight while the
                      // panel slides out.
                      dialogPanel.visible = false;
                      popOut();
                    }}}};
}

// A wanted helper opens on its own page, once: the exchange puts ShopIndex back to -1, so the next
// visit starts with the list. Without one, helper_ falls back to the first, because showList()
// needs a valid pointer.
void ShopPanel::popUp() {
  const Helper* wanted = Helper::find(std::exchange(Utils::ShopIndex, -1));
  helper_ = wanted ? wanted : kHelpers;
  helpersPanel.resetMenus();
  stateMachine.setState(wanted ? IS_ITEM_STATE : IS_ITEM_LIST_STATE);
  focus.waitsForArrow = true;
  Panel::popUp();
  AnalyticsManager::TrackScreenView("screen_shop");
}

// Once the message is dismissed, a purchase closes the shop and a refusal returns to the list.
void ShopPanel::update() {
  helpersPanel.update();
  if (stateMachine.currentState == IS_MESSAGE_ITEM_STATE && dialogPanel.DONE)
    stateMachine.performAction(reply_ == Helper::bought ? QUIT_ACTION : END_ACTION);
}

void ShopPanel::press(Action action) {
  SoundSystem::PlaySound("select");
  stateMachine.performAction(action);
}

// The state check stops a second press from buying again once a message is up. An equipped helper
// needs no message and closes the shop; the other replies are kept for showMessage() and update().
void ShopPanel::buy() {
  if (stateMachine.currentState != IS_ITEM_STATE) return;
  reply_ = helper_->buy();
  if (reply_ == Helper::equipped) return press(QUIT_ACTION);
  SoundSystem::PlaySound(reply_ == Helper::bought ? "purchase" : "error");
  stateMachine.performAction(MESSAGE_ACTION);
}

// The tiles were made in the order of kHelpers, so the distance from its start is the tile's
// index: the third helper gives 2. Coins and tiles are refreshed here because a purchase may have
// changed them.
void ShopPanel::showList() {
  helpersPanel.updateListAndCoins();
  // The keyboard goes on where it was, unless that tile is out of sight.
  ShopItemButton& tile = helpersPanel.itemButtons[helper_ - kHelpers];
  showView(helpersPanel, helpersPanel.nearestInView(tile));
}

void ShopPanel::showPage() {
  buyPanel.showItem(*helper_);
  showView(buyPanel, continueButton);  // nobody buys by pressing once too often
}

// Hides all three views before showing one, so callers need not know which was open. The
// keyboard's area goes back to the whole panel, as showMessage() may have narrowed it to the
// dialog.
void ShopPanel::showView(Container& view, Button& selected) {
  helpersPanel.visible = buyPanel.visible = dialogPanel.visible = false;
  view.visible = true;
  view.alpha = 1;
  focus.area = this;
  focus.select(selected);
}

// Does not go through showView(): the helper's page stays visible with the dialog, and only the
// keyboard is confined to the dialog.
void ShopPanel::showMessage() {
  dialogPanel.setText(reply_ == Helper::bought ? "panel_purchase_ok"_text : "panel_purchase_bad_1"_text);
  dialogPanel.visible = true;
  focus.area = &dialogPanel;
}
