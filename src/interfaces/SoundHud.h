#pragma once

#include <optional>

#include "interfaces/WalkingArrows.h"
#include "interfaces/panels/HudButtonPanels.h"
#include "interfaces/panels/ItemsInLevelPanel.h"

// What the player touches over a room. Its buttons ask for panels by the flags of Utils.
class SoundHud {
 public:
  explicit SoundHud(Level& level);
  void update();

  SoundHudPanel hudPanel;
  CatButtonPanel catButtonPanel;
  ScreenLayer itemsContainer;
  ItemsInLevelPanel itemsInLevelPanel;
  std::optional<WalkingArrows> arrows;
  bool HAS_CAT, HAS_SLOT;  // the cat button and the pocket are in use

  void showPause();
  void enablePause() { hudPanel.pauseButton.touchable = true; }
  void disablePause() { hudPanel.pauseButton.touchable = false; }
  bool isPauseEnabled() const { return hudPanel.pauseButton.touchable; }

  // The pocket slides along.
  void showCatButton();
  void hideCatButton();

  void showHint(int item);  // that helper would be of use now; ask as often as you like
  void removeHint();
  bool isHintShown() const { return catButtonPanel.hintButton.visible; }
  static int getFrame(int item);  // a helper's picture among the small icons; 0 for other items

 private:
  void slideCatButton(double goal);
  void updateButtons();
  void updateEquippedIcon();
  void updateHint();
  void pauseClickHandler();
  void catClickHandler();
  void slotClickHandler();
  bool isPlaying() const;

  Level& level;
  std::vector<Subscription> clicks_;
  bool IS_CAT_BUTTON_MOVING = false;
  TimedMove slide_{0.2};
  double start_y = 0, end_y = 0;
  int HINT_INDEX = 0, hint_counter = 0;
};
