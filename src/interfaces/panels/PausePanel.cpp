/*
 * Runs the pause: the constructor picks a body by type, and the buttons then change the settings,
 * resume or leave. Each music or sound switch sets its value in Utils and passes through
 * saveSettings(), which redraws the buttons and stores both values. Resuming lets the panel slide
 * out first, while quitting ends it at once.
 */
#include "interfaces/panels/PausePanel.h"

#include "SoundSystem.h"
#include "game_utils/SaveManager.h"
#include "interfaces/panels/PauseBodies.h"

namespace {
std::unique_ptr<BluePanel> makeBody(PausePanel::Type type, int width, int height) {
  if (type == PausePanel::onMap) return std::make_unique<InventoryPanel>(width, height);
  return std::make_unique<ItemsAndTimerPanel>(width, height);
}
}  // namespace

// The on and off buttons of a setting share one slot, 0 for music and 1 for sound, so
// showSettings() has to run before the panel is seen.
PausePanel::PausePanel(Type type)
    : TitledPanel("panel_pause"_text, PanelLayout::both),
      continueButton("play_button_icon"_hud, layout.column_width, layout.body_height),
      musicOnButton(addButton(0, "music_on_icon"_hud, [this] { setMusic(false); })),
      musicOffButton(addButton(0, "music_off_icon"_hud, [this] { setMusic(true); })),
      soundOnButton(addButton(1, "sound_on_icon"_hud, [this] { setSound(false); })),
      soundOffButton(addButton(1, "sound_off_icon"_hud, [this] { setSound(true); })),
      levelSelectButton(addButton(2, "level_select_icon"_hud, [this] { quitPanel(); })),
      body(makeBody(type, layout.body_width, layout.page_height)) {
  const int edge = Utils::SCREEN_WIDTH * Utils::GFX_INV_SCALE;
  continueButton.y = layout.outer_y_margin;
  addSliding(continueButton, {.x = edge - layout.column_width - layout.outer_x_margin}, {.x = edge});
  onPress(continueButton, [this] { continuePanel(); });
  addPage(*body);
  showSettings();
  focus.select(continueButton);
}

// The button and the Android back key both end here. The flag makes a second call do nothing, so
// the sound is not played again during the way out.
void PausePanel::continuePanel() {
  if (CONTINUE_FLAG) return;
  SoundSystem::PlaySound("selectGo");
  CONTINUE_FLAG = true;
  popOut();
}

void PausePanel::quitPanel() {
  if (GET_OUT_FLAG) return;
  SoundSystem::PlaySound("selectBack");
  QUIT_FLAG = true;
  getOut();
}

void PausePanel::setMusic(bool on) {
  Utils::MusicOn = on;
  on ? SoundSystem::PlayLastMusic(true) : SoundSystem::StopMusic(true, true);
  saveSettings();
}

void PausePanel::setSound(bool on) {
  Utils::SoundOn = on;
  saveSettings();
}

// Callers change Utils first: the buttons, the sound and the saved copy all follow the new values.
void PausePanel::saveSettings() {
  showSettings();
  SoundSystem::PlaySound("selectGo");
  SaveManager::LocalData.MusicOn = Utils::MusicOn;
  SaveManager::LocalData.SoundOn = Utils::SoundOn;
  SaveManager::Save();
}

// Of each pair one button is visible, the one that tells the present state; pressing it asks for
// the opposite.
void PausePanel::showSettings() {
  musicOnButton.visible = Utils::MusicOn, musicOffButton.visible = !Utils::MusicOn;
  soundOnButton.visible = Utils::SoundOn, soundOffButton.visible = !Utils::SoundOn;
}
