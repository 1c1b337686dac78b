/*
 * Switches one panel between the credits and the question before a reset. Buttons and the back key
 * go through press() to the state machine, whose entry functions show the page, title and selected
 * button that belong together. update() moves the credits and turns the reset page's answer into
 * END_ACTION.
 */
#include "interfaces/panels/SettingsPanel.h"

#include "SoundSystem.h"
#include "StringsManager.h"

SettingsPanel::SettingsPanel()
    : TitledPanel("panel_settings"_text, PanelLayout::left),
      resetButton(addButton(0, "reset_button_icon"_hud, [this] { press(RESET_ACTION); })),
      continueButton(addButton(2, "back_button_icon"_hud, [this] { press(QUIT_ACTION); })),
      creditsPanel(layout.body_width, layout.page_height),
      resetPanel(layout.body_width, layout.page_height) {
  resetButton.name = "resetButton", continueButton.name = "continueButton";
  creditsPanel.alpha = 0;
  addPage(creditsPanel);
  addPage(resetPanel);
  // Quitting works from both pages, but no row leads out of IS_QUIT_STATE; only popUp() sets
  // another state.
  stateMachine = {{{IS_CREDITS_STATE, RESET_ACTION, IS_RESET_STATE},
                   {IS_RESET_STATE, END_ACTION, IS_CREDITS_STATE},
                   {IS_CREDITS_STATE, QUIT_ACTION, IS_QUIT_STATE},
                   {IS_RESET_STATE, QUIT_ACTION, IS_QUIT_STATE}},
                  {{IS_CREDITS_STATE, [this] { showCredits(); }},
                   {IS_RESET_STATE, [this] { showReset(); }},
                   {IS_QUIT_STATE, [this] { QUIT_FLAG = true, popOut(); }}}};
}

// The state comes first, so the panel slides in with the credits in place, even if it was last
// left from the reset page.
void SettingsPanel::popUp() {
  stateMachine.setState(IS_CREDITS_STATE);
  TitledPanel::popUp();
}

void SettingsPanel::update() {
  if (stateMachine.currentState == IS_CREDITS_STATE) creditsPanel.update();
  // IS_DONE stays up after the return to the credits. The repeated END_ACTION has no row there and
  // changes nothing.
  if (resetPanel.IS_DONE) stateMachine.performAction(END_ACTION);
}

void SettingsPanel::press(Action action) {
  SoundSystem::PlaySound("select");
  stateMachine.performAction(action);
}

void SettingsPanel::showCredits() {
  title.updateText("panel_settings"_text);
  creditsPanel.visible = true, resetPanel.visible = false;
  creditsPanel.reset();
  focus.select(continueButton);
}

// The keyboard waits on "no": a key that is pressed once too often erases nothing.
void SettingsPanel::showReset() {
  title.updateText("panel_reset"_text);
  creditsPanel.visible = false, resetPanel.visible = true;
  // An answer from an earlier visit would otherwise close the page at the next update.
  resetPanel.reset();
  focus.select(resetPanel.noButton);
}
